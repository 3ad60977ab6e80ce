namespace Corvanta.Game.Tests;

/// <summary>A game that is content too easily is soon over, and pretend children like that.</summary>
public sealed class WrongAnswerTests
{
    const int QuestionsTried = 2;
    const int FramesOfADrag = 40;
    const float UntilJudged = 8;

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
}
