namespace Corvanta;

// Its fingertip is a finger like the child's.
public sealed partial class FUEHand
{
    // Things glide into their places, and games take a breath before they answer.
    const float UntilAnswered = 1.5f;

    bool isTouching;
    bool isFelt;
    double actedAt = double.NegativeInfinity;

    /// <summary>
    /// It finishes what it shows: what it taps is tapped, and what it carries stays where it belongs. If not, a thing
    /// that it has taken along goes home.
    /// </summary>
    public bool Acts { get; set; }

    /// <summary>What happens now is its doing, and not the child's.</summary>
    public bool HasJustActed => isTouching && Acts || Clock.Time - actedAt < UntilAnswered;

    Vector2 Fingertip => OnScreen(Object) ?? default;

    static Vector2? OnScreen(StageObject thing) =>
        DrawOrder.ViewOf(thing) is { } view ? Vector2.Transform(thing.Position.AsVector2(), view) : null;

    void Touch() => Touch(isReal: true);

    // Where a game moves the thing itself, nothing else shall feel the finger.
    void Touch(bool isReal)
    {
        (isTouching, isFelt) = (true, isReal);
        if (isReal)
            Input.Feed(new PointerDown(Fingertip, Input.HelpingFinger));
    }

    void Slide()
    {
        if (isFelt)
            Input.Feed(new PointerMove(Fingertip, Input.HelpingFinger));
    }

    void Lift(bool isDone)
    {
        if (isFelt)
            Input.Feed(new PointerUp(Fingertip, Input.HelpingFinger) { IsInterrupted = !isDone });
        if (isDone && Acts)
            actedAt = Clock.Time;
        isTouching = isFelt = false;
    }
}
