namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Watching"/>
sealed class WatchingMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    public override string Lack => "It waits for somebody to do it.";

    // Whatever moves on is a step forward.
    public override void Watch() => Headway.NoteAnswer();

    protected override Story Consider()
    {
        yield break;
    }
}
