namespace Corvanta.Game.Tests;

/// <summary>
/// A child that knows everything else chooses something wrong now and then, and lays things where others belong. A game
/// that is content too easily is soon over, and pretend children like that.
/// </summary>
sealed class Mistakes(GameRehearsal game)
{
    const int QuestionsTried = 2;
    const int FramesOfADrag = 40;
    const int TapsOfABurst = 14;
    const int FramesBetweenTaps = 6;
    const float UntilJudged = 8;
    const float Near = 0.5f;

    readonly PlayedGame played = Find.First<PlayedGame>()!;

    // What was missed may so be written down of the one before.
    readonly Question? first = Find.First<PlayedGame>()!.Taught.ToList() is [var one, _, ..] ? one : null;
    readonly HashSet<Question> chosen = [];
    readonly HashSet<Question> laid = [];
    Question? asked;
    int carriedAtFirst;

    public List<string> Faults { get; } = [];

    /// <summary>With these it erred.</summary>
    public List<Question> Missed { get; } = [];

    /// <summary>Each of them counted at once, and for what was asked.</summary>
    public bool AreClear { get; private set; } = true;

    bool IsOver => played.IsDestroyed || played.IsLeaving;

    /// <summary>With two questions of each kind, if they let it. In some games there is never anything wrong to choose.</summary>
    public void Make()
    {
        // Where a child begins with what it likes, that is asked from then on, and what lies there belongs to neither.
        Theatre.Keep<Attendance>().IsAway = played.Has(Habit.LetsChoose);
        while (true)
        {
            Sighting? wrong = null;
            (Sighting Thing, StageObject Place)? misfit = null;
            game.Show.LetPlay(
                Temper.Clever,
                until: () => IsOver || CanTouch() && ((wrong = FindWrong()) ?? (misfit = FindMisfit())?.Thing) != null
            );
            if (wrong is { } choice)
                Choose(choice);
            else if (misfit is var (thing, place))
                Lay(thing, place);
            else
                return;
        }
    }

    bool CanTouch() => played.AskedNow != null && InputController.InputAvailable && !Input.IsPressed;

    Sighting? FindWrong() =>
        IsTried(chosen) || played.AskedNow == first
            ? null
            : Sighting
                .All(cue =>
                    cue is { Role: CueRole.Wrong, Gesture: Gesture.Press or Gesture.Drag } && !IsRight(cue.Object)
                )
                .Cast<Sighting?>()
                .FirstOrDefault();

    bool IsTried(HashSet<Question> tried) => tried.Count == QuestionsTried || tried.Contains(played.AskedNow!);

    // It may have been wrong for the question before, and nobody has asked the next one yet.
    bool IsRight(StageObject thing) =>
        thing.Components.ToArray().OfType<IChoice>().Any(choice => choice.Means == played.AskedNow?.Wanted);

    void Choose(Sighting thing)
    {
        var (question, errors, mustCount, deed) = (played.AskedNow!, played.Errors, played.IsChoosing, $"{thing}");
        var finger = new Finger(game.Show);
        chosen.Add(question);
        finger.Press(thing.OnScreen);
        if (thing.Cue.Gesture is Gesture.Drag { To: var place })
            finger.MoveTo(Sight.Centre(place), FramesOfADrag);
        finger.Release();
        // Whoever then hammers on has erred no more than once.
        for (var tap = 1; thing.Cue.Gesture is Gesture.Press && chosen.Count > 1 && tap < TapsOfABurst; tap++)
        {
            game.Show.Step(FramesBetweenTaps);
            finger.Tap(thing.OnScreen);
        }
        game.Show.Play(UntilJudged);
        AreClear &= mustCount;
        if (played.Errors > errors + 1)
            Complain($"{deed} counts {played.Errors - errors} times.");
        if (played.Errors > errors)
            Missed.Add(question);
        // What is judged with a whole row may still be put right.
        else if (mustCount)
            Complain($"{deed} does not count as wrong, where \"{question}\" is asked.");
        else if (played.AskedNow != question)
            Complain($"{deed} is taken for \"{question}\".");
    }

    // Where nothing lies yet, any place may be right.
    (Sighting, StageObject)? FindMisfit()
    {
        if (IsTried(laid))
            return null;
        if (asked != played.AskedNow)
            (asked, carriedAtFirst) = (played.AskedNow, 0);
        var carried = Sighting.All(cue => cue is { Role: CueRole.Wanted, Gesture: Gesture.Drag });
        carriedAtFirst = Math.Max(carriedAtFirst, carried.Count);
        if (carried.Count == carriedAtFirst)
            return null;
        foreach (var one in carried)
        foreach (var other in carried)
            if (PlaceOf(one) != PlaceOf(other) && LookOf(one) != LookOf(other))
                return (one, PlaceOf(other));
        return null;
    }

    void Lay(Sighting thing, StageObject place)
    {
        var (question, errors, deed, home) = (
            played.AskedNow!,
            played.Errors,
            $"{thing} on {place.Path}",
            PlaceOf(thing)
        );
        laid.Add(question);
        AreClear = false;
        new Finger(game.Show).Drag(thing.OnScreen, Sight.Centre(place));
        game.Show.Play(UntilJudged);
        if (thing.Cue.IsDestroyed || !Lies())
            return;
        // Some rows are judged when they are full, and until then the child may put it right.
        game.Show.LetPlay(
            Temper.Clever,
            until: () =>
                IsOver || played.AskedNow != question || played.Errors > errors || !thing.Cue.IsDestroyed && !Lies()
        );
        if (played.AskedNow != question && played.Errors == errors)
            Complain($"{deed} is taken for \"{question}\".");

        // It may have slipped into its own place beside that.
        bool Lies() => DistanceTo(place) < Math.Min(Near, DistanceTo(home));

        float DistanceTo(StageObject goal) =>
            Vector2.Distance(thing.Cue.Object.Position.AsVector2(), goal.Position.AsVector2());
    }

    void Complain(string fault) => Faults.Add($"At {Clock.Time:0} s {fault}");

    static StageObject PlaceOf(Sighting thing) => ((Gesture.Drag)thing.Cue.Gesture!).To;

    // Twins may change places.
    static string LookOf(Sighting thing) =>
        string.Concat(thing.Cue.Object.AllInChildren<TextRenderer>().Select(text => text.Plain)) is { Length: > 0 } text
            ? text
            : string.Join(' ', thing.Cue.Object.AllInChildren<SpriteRenderer>().Select(paper => paper.Sprite?.Name));
}
