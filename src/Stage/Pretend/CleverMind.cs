namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Clever"/>
sealed class CleverMind(Hand hand, Patience patience) : Mind(hand, patience)
{
    protected override Story Consider()
    {
        if (AnyOf(CueRole.Wanted) is { } wanted)
            yield return Wait.For(Answer(wanted));
    }
}
