using System.Runtime.CompilerServices;

namespace Corvanta.Dovodizudud;

/// <summary>Routines that go on when their owner is hidden, and end with its scene: <c>Cheer().Start(this)</c>.</summary>
public static class RoutineExtensions
{
    static ConditionalWeakTable<Story, Routine> Started => Theatre.Keep<State>().Started;

    /// <summary>It ends with the handler's scene, or without one with the active scene.</summary>
    public static Routine Start(this Story routine, IPlaced? handler = null)
    {
        var running = Scenes.HolderOf(EnsureHolderExists(handler)).Start(routine);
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

    sealed class State
    {
        public ConditionalWeakTable<Story, Routine> Started { get; } = [];
    }
}
