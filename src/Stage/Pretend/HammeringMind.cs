namespace Corvanta.Stage;

/// <inheritdoc cref="Temper.Hammering"/>
sealed class HammeringMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const int Taps = 14;
    const float BetweenTaps = 0.05f;
    const float SecondsOfRest = 1.7f;
    const float Tug = 50;

    // Each kind of thing while others still speak, when something is asked, and when it is what is asked for.
    readonly HashSet<(string Thing, CueRole Role, bool IsAsked)> hammered = [];
    bool isLeaning;

    protected override Story Consider()
    {
        if (!isLeaning)
            yield return Hand.Lean();
        isLeaning = true;
        yield return Wait.For(NextToHammer() is { } thing ? Hammer(thing) : DoAsAsked());
    }

    Story Hammer(Sighting thing)
    {
        yield return Hand.Reach(() => thing.Cue.IsShown ? thing.OnScreen : null);
        if (!thing.StillHolds)
            yield break;
        Note($"hammering on {thing}");
        // There may be a dozen new things to hammer on at each question.
        Headway.BeginAnew();
        for (var tap = 0; tap < Taps && !LeadsOut(); tap++)
        {
            yield return Hand.Tap();
            yield return Hand.Rest(BetweenTaps);
        }
        var isToCarry = thing.Cue.Gesture is Gesture.Drag;
        if (isToCarry && thing.StillHolds)
            yield return Hand.DragTo(Hand.Position + new Vector2(Tug, 0), speed: 10 * Tug);
        yield return Hand.Rest(SecondsOfRest);
        // What was tapped last would follow to whatever is tapped next.
        if (isToCarry)
            yield return Wait.For(DoAsAsked());
    }

    Sighting? NextToHammer()
    {
        var isAsked = AnyOf(CueRole.Wanted) != null;
        return Sighting
            .All(cue => cue.Role is CueRole.Toy or CueRole.Wanted && !hammered.Contains(KindOf(cue)))
            .Cast<Sighting?>()
            .FirstOrDefault(each => hammered.Add(KindOf(each!.Value.Cue)));

        // Things of one kind are numbered.
        (string, CueRole, bool) KindOf(Cue cue) =>
            (string.Concat(cue.Object.Path.Where(static letter => !char.IsDigit(letter))), cue.Role, isAsked);
    }
}
