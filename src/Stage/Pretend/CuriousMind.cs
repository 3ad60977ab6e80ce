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
        yield return Wait.For(ReachFor(choice));
        if (!choice.StillHolds)
            yield break;
        Note($"a question to {choice}");
        // There may be a dozen new things to ask at each word.
        Headway.BeginAnew();
        yield return Hand.Tap();
        yield return Hand.Rest(Between(1.5f, 3));
        if (choice.Cue.Gesture is Gesture.Drag { To: var place } && asked[choice.Cue.Object] == TimesAsked)
            yield return Wait.For(AskAround(place));
    }

    // Whoever has that place on him is listened to once more, and what stands beside him is touched: that brings him nothing.
    // Where a place is nobody's, a tap there may be an answer.
    Story AskAround(StageObject place)
    {
        var toys = Sighting.All(cue =>
            cue.Role == CueRole.Toy && cue.Gesture is Gesture.Press && !IsScenery(cue.Object)
        );
        var asker = toys.FindIndex(each => place.Parent?.IsWithin(each.Cue.Object) == true);
        if (asker < 0)
            yield break;
        var beside = toys.Where(each => !each.Cue.Object.IsWithin(toys[asker].Cue.Object))
            .OrderBy(each => Vector2.Distance(each.OnScreen, toys[asker].OnScreen))
            .Take(1);
        foreach (var toy in beside.Prepend(toys[asker]).ToList())
        {
            yield return Wait.For(ReachFor(toy));
            if (toy.StillHolds)
                yield return Hand.Tap();
            yield return Hand.Rest(Between(1, 2));
        }
    }

    // A press meets what is there at the end of the frame, and that may be an answer that flies past.
    Story ReachFor(Sighting thing)
    {
        yield return Hand.Reach(Place);
        yield return Wait.EndOfFrame;
        yield return Hand.Reach(Place);

        Vector2? Place() => thing.Cue.IsShown ? thing.OnScreen : null;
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
