/*
 * Touches something picked at random, with no regard to whether it is right. Misbehave picks a
 * cue, reaches for it and plays its gesture, sending what is dragged to wherever AnyPlace says.
 */
namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Guessing"/>
sealed class GuessingMind(Hand hand, Headway headway) : UnrulyMind(hand, headway)
{
    const float ToyChance = 0.2f;
    const float PlaceChance = 0.85f;

    protected override Story Misbehave()
    {
        // One time in five the answers are passed over; the empty list then falls through to the
        // wider choice, as it does when no answer is in sight.
        var seen = Happens(ToyChance) ? [] : Sighting.All(static cue => cue.Role is CueRole.Wanted or CueRole.Wrong);
        if (seen.Count == 0)
            seen = Sighting.All(static cue => cue.Role is not (CueRole.Exit or CueRole.GrownUp));
        if (seen.Count == 0)
            yield break;
        var choice = Any(seen);
        yield return Hand.Reach(() => choice.Cue.IsShown ? choice.OnScreen : null);
        if (!choice.StillHolds)
            yield break;
        yield return Wait.For(
            choice.Cue.Gesture switch
            {
                Gesture.Drag => DragTo(AnyPlace(), Between(900, 3000), $"{choice}, somewhere"),
                Gesture.Trace => Make(choice, share: Happens(0.5f) ? 1 : Between(0, 0.9f)),
                _ => Make(choice, share: 1),
            }
        );
        // Often at once, while things still fly home.
        yield return Hand.Rest(Happens(0.4f) ? 0 : Between(0, Happens(0.2f) ? 4 : 1));
    }

    // Wherever something may be put down.
    Vector2 AnyPlace()
    {
        // A set counts a place once however many cues lead there; sorting it before the dice fall
        // keeps the choice independent of the set's own order.
        var places = new HashSet<StageObject>();
        foreach (var cue in Cue.All)
            if (cue is { Gesture: Gesture.Drag { To: var place }, IsShown: true } && Sight.IsInView(place))
                places.Add(place);
        return places.Count > 0 && Happens(PlaceChance)
            ? Sight.Centre(Any([.. places.OrderBy(static place => place.HierarchyOrder)]))
            : Anywhere();
    }
}
