namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Tapping"/>
sealed class TappingMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const float ToyChance = 0.3f;

    public override string Lack => "It only taps.";

    protected override Story Consider()
    {
        yield return Hand.Rest(Between(0.3f, 1.5f));
        var toy = Dice.NextSingle() < ToyChance ? AnyOf(CueRole.Toy) : null;
        if ((toy ?? AnyOf(CueRole.Wanted)) is not { } choice)
            yield break;
        if (choice.Cue.Gesture is Gesture.Press)
            yield return Wait.For(Answer(choice));
        else
            yield return Wait.For(TryTap(choice));
    }

    // It may well be what brings the game on: somebody helps.
    Story TryTap(Sighting choice)
    {
        yield return Hand.Reach(() => choice.Cue.IsShown ? choice.OnScreen : null);
        if (!choice.StillHolds)
            yield break;
        Note($"a tap on {choice}");
        Headway.NoteAnswer();
        yield return Hand.Tap();
    }
}
