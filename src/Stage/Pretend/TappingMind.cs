namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Tapping"/>
sealed class TappingMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const float ToyChance = 0.3f;
    const float PlaceChance = 0.5f;

    public override string Lack => "It only taps.";

    protected override Story Consider()
    {
        yield return Hand.Rest(Between(0.3f, 1.5f));
        var toy = Dice.NextSingle() < ToyChance ? AnyToy() : null;
        if ((toy ?? AnyOf(CueRole.Wanted)) is not { } choice)
            yield break;
        if (choice.Cue.Gesture is Gesture.Press)
            yield return Wait.For(Answer(choice));
        else
            yield return Wait.For(TryTap(choice));
    }

    // It taps the thing, and often its place, too. That may well be what brings the game on, or somebody helps.
    Story TryTap(Sighting choice)
    {
        yield return Hand.Reach(() => choice.Cue.IsShown ? choice.OnScreen : null);
        if (!choice.StillHolds)
            yield break;
        Note($"a tap on {choice}");
        Headway.NoteAnswer();
        yield return Hand.Tap();
        if (choice.Cue.Gesture is not Gesture.Drag { To: var place } || Dice.NextSingle() > PlaceChance)
            yield break;
        yield return Hand.Rest(Between(0.4f, 1));
        yield return Hand.Reach(() => Sight.IsInView(place) ? Sight.Centre(place) : null);
        if (!LeadsOut())
            yield return Hand.Tap();
    }
}
