namespace Corvanta.Managers.DelayedCommand;

/// <summary>Something to be done later.</summary>
public interface IDelayedCommand
{
    void Execute();
}

/// <summary>Runs commands later, whatever scenes come and go meanwhile.</summary>
public interface IDelayedCommandManager
{
    /// <summary>After so many seconds of game time, and never before the next frame.</summary>
    void ExecuteAfterDelay(IDelayedCommand command, float duration);
}
