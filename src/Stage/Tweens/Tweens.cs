namespace Corvanta.Stage;

/// <summary>
/// Finds living tweens, within a scope or by their target: <c>Tweens.In(Object.Scene).Named(Hint.Pulse).Kill()</c>.
/// Waits and delayed calls are no tweens, and are never among them.
/// </summary>
public static class Tweens
{
    /// <summary>Those whose target is in this scene, unless they belong to a group.</summary>
    public static List<Tween> In(Scene scene) => Where(tween => tween.Group == null && tween.Scene == scene);

    public static List<Tween> In(string group) => Where(tween => tween.Group == group);

    /// <summary>For an object, those of its components too; for a component, those that move its object too.</summary>
    public static List<Tween> Of(IMortal target) =>
        Where(tween => tween.Target == target || IsOn(tween.Target, target) || IsOn(target, tween.Target));

    public static List<Tween> Named(this List<Tween> tweens, object id) => tweens.FindAll(tween => id.Equals(tween.Id));

    /// <inheritdoc cref="Tween.Kill"/>
    public static void Kill(this List<Tween> tweens) => tweens.ForEach(tween => tween.Kill());

    /// <inheritdoc cref="Tween.Complete"/>
    public static void Complete(this List<Tween> tweens) => tweens.ForEach(tween => tween.Complete());

    static bool IsOn(IMortal part, IMortal whole) =>
        part is Component { IsAttached: true } component && component.Object == whole;

    static List<Tween> Where(Predicate<Tween> wanted)
    {
        var found = new List<Tween>();
        foreach (var tween in Theatre.Keep<TweenDesk>().Running)
            Gather(tween);
        return found;

        void Gather(Tween tween)
        {
            if (tween.IsOver)
                return;
            if (wanted(tween))
                found.Add(tween);
            foreach (var member in tween.Members)
                Gather(member);
        }
    }
}
