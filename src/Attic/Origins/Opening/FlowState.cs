namespace Corvanta.Zadarid.Platform.OX;

/// <summary>What all steps share. Whatever one still waits for ends with its visit, so that no old timer meets the next.</summary>
public abstract class FlowState : Component, IState
{
    public required string StateName { get; init; }

    /// <summary>Without one, or with one that does not exist, the story ends here.</summary>
    public string NextStateName { get; set; } = "";

    public bool IsDone { get; protected set; }

    public string GetStateName() => StateName;

    public string GetNextStateName() => NextStateName;

    public virtual void Enter() => IsDone = false;

    public abstract void Execute();

    public virtual void Exit()
    {
        StopAllRoutines();
        IsDone = true;
    }

    /// <summary>The step is over when the beat is.</summary>
    protected void ExitAfter(Beat beat)
    {
        StartRoutine(Waiting());

        Story Waiting()
        {
            yield return beat;
            Exit();
        }
    }
}

/// <summary>A step whose work is done at once.</summary>
public abstract class InstantState : FlowState
{
    public sealed override void Execute()
    {
        Guard.Run(Do, this);
        Exit();
    }

    protected abstract void Do();
}
