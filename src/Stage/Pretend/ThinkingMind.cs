namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Thinking"/>
sealed class ThinkingMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const float SecondsToThink = 10;

    protected override Story Consider()
    {
        if (AnyOf(CueRole.Wanted) == null)
            yield break;
        yield return Hand.Rest(SecondsToThink);
        yield return Wait.For(DoAsAsked());
    }
}
