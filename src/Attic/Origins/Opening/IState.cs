namespace Corvanta.Zadarid.Platform.OX;

/// <summary>One step of a story that is put together from parts. It names the step that follows.</summary>
public interface IState
{
    /// <summary>It has done its work, or what it waits for has come.</summary>
    bool IsDone { get; }

    string GetStateName();

    string GetNextStateName();

    void Enter();

    void Execute();

    void Exit();
}
