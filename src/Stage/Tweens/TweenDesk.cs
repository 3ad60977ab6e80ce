namespace Corvanta.Stage;

/// <summary>Steps the running tweens in the order in which they were started.</summary>
sealed class TweenDesk
{
    public TweenDesk() => Theatre.Current.On(FrameStage.Tweens, Step);

    public Roster<Tween> Running { get; } = new();

    /// <summary>The wobbles shown in the last step, the topmost first.</summary>
    public Stack<IRider> Riders { get; } = new();

    void Step()
    {
        while (Riders.TryPop(out var rider))
            rider.Lift();
        foreach (var tween in Running)
            tween.Step();
    }
}
