using System.Diagnostics.CodeAnalysis;

namespace Corvanta;

/// <summary>A component of which a scene has one, and which everybody can reach.</summary>
public abstract class SingletonBehavior<T> : Component
    where T : Component
{
    /// <summary>The one on stage; if there is none, a new one, which goes with the active scene.</summary>
    [SuppressMessage("Design", "CA1000", Justification = "It is asked of the deriving class, without a type argument.")]
    public static T Instance
    {
        get
        {
            var kept = Theatre.Keep<State>();
            return kept.Instance = kept.Instance.OrNone() ?? FindOrMake();
        }
    }

    static T FindOrMake()
    {
        var found = Find.All<T>();
        if (found.Count == 0)
            return new StageObject($"(singleton) {typeof(T).FullName}").Add(Activator.CreateInstance<T>());
        if (found.Count == 1)
            Log.Info($"[Singleton] Using instance already created: {found[0].Object.Name}");
        else
            Log.Error(
                "[Singleton] Something went really wrong  - there should never be more than 1 singleton! Reopening the scene might fix it."
            );
        return found[0];
    }

    sealed class State
    {
        public T? Instance { get; set; }
    }
}
