namespace Corvanta;

// Its fingertip is a finger like the child's.
public sealed partial class FUEHand
{
    bool isFelt;

    /// <summary>
    /// It finishes what it shows: what it taps is tapped, and what it carries stays where it belongs. If not, a thing
    /// that it has taken along goes home.
    /// </summary>
    public bool Acts { get; set; }

    Vector2 Fingertip => OnScreen(Object) ?? default;

    static Vector2? OnScreen(StageObject thing) =>
        DrawOrder.ViewOf(thing) is { } view ? Vector2.Transform(thing.Position.AsVector2(), view) : null;

    void Touch() => Touch(isReal: true);

    // Where a game moves the thing itself, nothing else shall feel the finger.
    void Touch(bool isReal)
    {
        isFelt = isReal;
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
        isFelt = false;
    }
}
