namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>
/// What events tell of a child's progress in the classic half, which lies further up and registers this as a module.
/// Without it, events that need points are not sent.
/// </summary>
public interface IClassicProgress
{
    /// <summary>The next three may be asked only if this holds.</summary>
    bool HasLoadedData { get; }

    bool IsStarted { get; }

    int CurrentPoints { get; }

    int CurrentLevel { get; }

    /// <summary>There is a current game, and the child has completed its current grade at least once.</summary>
    bool IsCurrentGradeCompleted { get; }
}
