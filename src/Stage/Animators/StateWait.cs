namespace Corvanta.Stage;

/// <summary>Waits for an animator's next step, and then for the state it is in to be played or left.</summary>
sealed class StateWait(Animator animator, Outcome outcome, float until) : Beat
{
    bool over;

    public override bool IsOver => over = over || HasStopped || HasPlayed;

    bool HasStopped => !animator.IsRunning || animator.Controller == null;

    bool HasPlayed => outcome.IsSettled && (outcome.Visit is not { HasEnded: false } visit || visit.HasReached(until));
}

/// <summary>Where an animator's next step takes it. All who wait for that step share one.</summary>
sealed class Outcome : IOwnState
{
    public bool IsSettled { get; private set; }

    public Visit? Visit { get; private set; }

    public void Settle(Visit? visit) => (IsSettled, Visit) = (true, visit);
}
