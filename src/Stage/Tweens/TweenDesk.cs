namespace Corvanta.Stage;

/// <summary>Steps the running tweens in the order in which they were started.</summary>
sealed class TweenDesk
{
    readonly Stack<IRider> riding = new();

    public TweenDesk()
    {
        // Whoever moves a thing, or notes where it stands, finds it as if it held still.
        Theatre.Current.On(FrameStage.Input, Lift);
        Theatre.Current.On(FrameStage.Tweens, Step);
        Theatre.Current.On(FrameStage.LateUpdate, Mount);
    }

    public Roster<Tween> Running { get; } = new();

    /// <summary>The wobbles to be seen in this frame.</summary>
    public Queue<IRider> Riders { get; } = new();

    void Step()
    {
        foreach (var tween in Running)
            tween.Step();
    }

    void Mount()
    {
        while (Riders.TryDequeue(out var rider))
            if (rider.Mount())
                riding.Push(rider);
    }

    void Lift()
    {
        while (riding.TryPop(out var rider))
            rider.Lift();
    }
}
