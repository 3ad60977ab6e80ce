using System.Reflection;
using System.Runtime.CompilerServices;

namespace Corvanta.Dovodizudud;

/// <summary>Routines that go on when their owner is hidden, and end with its scene: <c>Cheer().Start()</c>.</summary>
public static class RoutineExtensions
{
    static ConditionalWeakTable<Story, Routine> Started => Theatre.Keep<State>().Started;

    /// <summary>
    /// It ends with the handler's scene; without one, with that of the component whose method made the story, or
    /// else with the active scene.
    /// </summary>
    public static Routine Start(this Story routine, IPlaced? handler = null)
    {
        var running = Scenes.HolderOf(EnsureHolderExists(handler.OrNone() ?? AuthorOf(routine))).Start(routine);
        Started.AddOrUpdate(routine, running);
        return running;
    }

    public static void Stop(this Story? routine)
    {
        if (routine != null && Started.TryGetValue(routine, out var running))
            running.Stop();
    }

    /// <summary>The name of the scene with which a handler's routines end.</summary>
    public static string EnsureHolderExists(IPlaced? handler = null) =>
        (handler.OrNone()?.Object.Scene ?? Scenes.Active).Name;

    // The compiler keeps an iterator's "this" in a field of that name.
    static IPlaced? AuthorOf(Story story) =>
        story.GetType().GetField("<>4__this", BindingFlags.Instance | BindingFlags.Public)?.GetValue(story) as IPlaced;

    sealed class State
    {
        public ConditionalWeakTable<Story, Routine> Started { get; } = [];
    }
}
