namespace Corvanta.Stage;

/// <summary>Gives waiting routines their cue, in the order in which they began to wait.</summary>
sealed class Prompter
{
    readonly Roster<Routine> waiting = new();
    readonly Roster<Routine> waitingForEndOfFrame = new();

    public Prompter()
    {
        Awaiters = new Routines("A task", this);
        Theatre.Current.On(FrameStage.Routines, CueWaiting);
        Theatre.Current.On(FrameStage.EndOfFrame, CueEndOfFrame);
    }

    /// <summary>Stands in for tasks that await a beat.</summary>
    public Routines Awaiters { get; }

    public void Remember(Routine routine, bool atEndOfFrame) =>
        (atEndOfFrame ? waitingForEndOfFrame : waiting).Add(routine);

    public void Forget(Routine routine)
    {
        waiting.Remove(routine);
        waitingForEndOfFrame.Remove(routine);
    }

    void CueWaiting()
    {
        var frame = Clock.Frame;
        foreach (var routine in waiting)
            routine.ResumeIfDue(frame);
    }

    void CueEndOfFrame()
    {
        foreach (var routine in waitingForEndOfFrame)
            routine.Resume();
    }
}
