namespace Corvanta.Game.Tests;

/// <summary>A game that is content too easily is soon over, and pretend children like that.</summary>
public sealed class WrongAnswerTests
{
    const int QuestionsTried = 2;
    const int FramesOfADrag = 40;
    const float UntilJudged = 8;
    const float Near = 0.5f;

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void What_is_wrong_counts_as_that_and_leaves_the_question_open(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var (played, finger) = (Find.First<PlayedGame>()!, new Finger(game.Show));
        List<string> faults = [];
        HashSet<Question?> tried = [];
        while (tried.Count < QuestionsTried && AwaitChoice() is { } wrong)
        {
            var (asked, errors, mustCount, deed) = (played.AskedNow, played.Errors, played.IsChoosing, $"{wrong}");
            tried.Add(asked);
            Choose(wrong);
            if (played.Errors > errors)
                continue;
            // What is judged with a whole row may still be put right.
            if (mustCount)
                faults.Add($"{deed} does not count as wrong, where \"{asked}\" is asked.");
            else if (played.AskedNow != asked)
                faults.Add($"{deed} is taken for \"{asked}\".");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        // A clever child plays until there is something else to choose. In some games there never is.
        Sighting? AwaitChoice()
        {
            Sighting? wrong = null;
            game.Show.LetPlay(
                Temper.Clever,
                until: () => played.IsDestroyed || played.IsLeaving || (wrong = FindWrong()) != null
            );
            return wrong;
        }

        Sighting? FindWrong() =>
            played.AskedNow == null
            || tried.Contains(played.AskedNow)
            || !InputController.InputAvailable
            || Input.IsPressed
                ? null
                : Sighting
                    .All(cue =>
                        cue is { Role: CueRole.Wrong, Gesture: Gesture.Press or Gesture.Drag } && !IsRight(cue.Object)
                    )
                    .Cast<Sighting?>()
                    .FirstOrDefault();

        // It may have been wrong for the question before, and nobody has asked the next one yet.
        bool IsRight(StageObject thing) =>
            thing.Components.ToArray().OfType<IChoice>().Any(choice => choice.Means == played.AskedNow?.Wanted);

        void Choose(Sighting thing)
        {
            finger.Press(thing.OnScreen);
            if (thing.Cue.Gesture is Gesture.Drag { To: var place })
                finger.MoveTo(Sight.Centre(place), FramesOfADrag);
            finger.Release();
            game.Show.Play(UntilJudged);
        }
    }

    [Theory]
    [MemberData(nameof(TaughtTests.Games), MemberType = typeof(TaughtTests))]
    public void What_belongs_elsewhere_is_not_taken_where_it_has_been_laid(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        List<string> faults = [];
        HashSet<Question?> tried = [];
        while (tried.Count < QuestionsTried && AwaitMisfit() is var (thing, place))
        {
            var (asked, errors, deed, home) = (
                played.AskedNow,
                played.Errors,
                $"{thing} on {place.Path}",
                PlaceOf(thing)
            );
            tried.Add(asked);
            new Finger(game.Show).Drag(thing.OnScreen, Sight.Centre(place));
            game.Show.Play(UntilJudged);
            if (thing.Cue.IsDestroyed || !Lies())
                continue;
            // Some rows are judged when they are full, and until then the child may put it right.
            game.Show.LetPlay(
                Temper.Clever,
                until: () => played.AskedNow != asked || played.Errors > errors || !thing.Cue.IsDestroyed && !Lies()
            );
            if (played.AskedNow != asked && played.Errors == errors)
                faults.Add($"{deed} is taken for \"{asked}\".");

            // It may have slipped into its own place beside that.
            bool Lies() => DistanceTo(place) < Math.Min(Near, DistanceTo(home));

            float DistanceTo(StageObject goal) =>
                Vector2.Distance(thing.Cue.Object.Position.AsVector2(), goal.Position.AsVector2());
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        // Where nothing lies yet, any place may be right.
        (Sighting Thing, StageObject Place)? AwaitMisfit()
        {
            (Sighting, StageObject)? misfit = null;
            Question? asked = null;
            var most = 0;
            game.Show.LetPlay(
                Temper.Clever,
                until: () => played.IsDestroyed || played.IsLeaving || (misfit = FindMisfit()) != null
            );
            return misfit;

            (Sighting, StageObject)? FindMisfit()
            {
                if (
                    played.AskedNow == null
                    || tried.Contains(played.AskedNow)
                    || !InputController.InputAvailable
                    || Input.IsPressed
                )
                    return null;
                if (asked != played.AskedNow)
                    (asked, most) = (played.AskedNow, 0);
                var carried = Sighting.All(cue => cue is { Role: CueRole.Wanted, Gesture: Gesture.Drag });
                most = Math.Max(most, carried.Count);
                if (carried.Count == most)
                    return null;
                foreach (var one in carried)
                foreach (var other in carried)
                    if (PlaceOf(one) != PlaceOf(other) && LookOf(one) != LookOf(other))
                        return (one, PlaceOf(other));
                return null;
            }
        }

        static StageObject PlaceOf(Sighting thing) => ((Gesture.Drag)thing.Cue.Gesture!).To;

        // Twins may change places.
        static string LookOf(Sighting thing) =>
            string.Concat(thing.Cue.Object.AllInChildren<TextRenderer>().Select(text => text.Plain))
                is { Length: > 0 } text
                ? text
                : string.Join(
                    ' ',
                    thing.Cue.Object.AllInChildren<SpriteRenderer>().Select(paper => paper.Sprite?.Name)
                );
    }
}
