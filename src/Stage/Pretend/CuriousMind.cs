namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Curious"/>
sealed class CuriousMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const int TimesAsked = 2;

    readonly Dictionary<StageObject, int> asked = [];

    protected override Story Consider()
    {
        // Before there is something to answer, somebody may still be talking.
        if (AnyOf(CueRole.Wanted) == null)
            yield break;
        if (NextToAsk() is not { } choice)
        {
            yield return Wait.For(DoAsAsked());
            yield break;
        }
        asked[choice.Cue.Object] = asked.GetValueOrDefault(choice.Cue.Object) + 1;
        yield return Hand.Reach(() => choice.Cue.IsShown ? choice.OnScreen : null);
        if (!choice.StillHolds)
            yield break;
        Note($"a question to {choice}");
        // There may be a dozen new things to ask at each word.
        Headway.BeginAnew();
        yield return Hand.Tap();
        yield return Hand.Rest(Between(1.5f, 3));
    }

    // What a tap chooses is no question; and what fills the stage has nothing to tell.
    Sighting? NextToAsk() =>
        Sighting
            .All(cue => cue.Role == CueRole.Toy || cue.Gesture is Gesture.Drag && cue.Role != CueRole.Exit)
            .Where(each => asked.GetValueOrDefault(each.Cue.Object) < TimesAsked)
            .Where(each => !IsScenery(each.Cue.Object))
            .OrderByDescending(each => asked.GetValueOrDefault(each.Cue.Object))
            .ThenBy(each => each.Cue.Object.HierarchyOrder)
            .Cast<Sighting?>()
            .FirstOrDefault();

    static bool IsScenery(StageObject thing) => Sight.Extent(thing).Size.X > Screen.Width / 2f;
}
