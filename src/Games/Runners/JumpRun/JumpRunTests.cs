using Corvanta.Game.Tests;

namespace Corvanta.Games.Runners.JumpRun;

public sealed class JumpRunTests
{
    static RunGame Game => Find.First<RunGame>()!;

    [Fact]
    public void Each_question_has_taken_its_time()
    {
        using var game = new GameRehearsal();
        game.Open("Pirate Jump");

        game.Show.LetPlay(Temper.Clever);

        Assert.All(
            Game.Analytics.Questions,
            question => Assert.True(question.DurationPerQuestionFirstGameCompletion > 0)
        );
    }

    [Theory]
    [InlineData("Gingerbread Jump", 1)]
    [InlineData("Farm Jump", 1)]
    [InlineData("Snowman Jump", 1)]
    public void Whoever_has_erred_is_told_what_is_to_be_caught_next(string scene, int seed)
    {
        using var game = new GameRehearsal(seed: seed);
        game.Open(scene);
        var (errors, checks) = (0, 0);
        List<string> faults = [];
        List<Encounter> before = [];
        HashSet<SoundClip?>? told = null;
        Theatre.Current.On(FrameStage.EndOfFrame, Listen);

        game.Show.LetPlay(Temper.Guessing);

        Assert.True(checks > 0, "Nobody was told anything.");
        Assert.Empty(faults);

        // From the error on, until the next thing comes and says its own name.
        void Listen()
        {
            if (Find.First<RunGame>() is not { } run)
                return;
            if (run.Errors > errors)
                (errors, before, told) = (run.Errors, Find.All<Encounter>(), []);
            if (told == null)
                return;
            var coming = Find.All<Encounter>().Except(before).ToList();
            if (coming is [])
                foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                    told.Add(playback.Clip);
            if (coming.OfType<Token>().FirstOrDefault(token => token.Kind == Kind.Answer) is not { } right)
                return;
            told.ExceptWith(before.OfType<Token>().Select(token => token.Item.Audio));
            told.IntersectWith(run.Taught.Select(question => question.Wanted.Audio));
            if (told.Count > 0)
            {
                checks++;
                if (!told.Contains(right.Item.Audio))
                    faults.Add($"{string.Join(' ', told.Select(word => word?.Name))} before {right.Item.Text}");
            }
            told = null;
        }
    }

    // Only with some dice do two errors come without a right one in between.
    [Fact]
    public void What_is_right_glows_after_two_errors()
    {
        using var game = new GameRehearsal(seed: 6);
        game.Open("Gingerbread Jump");
        HashSet<Kind> glowing = [];
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
            {
                foreach (var token in Find.All<Token>())
                    if (token.Middle.Object.Child("Glow") is { IsOn: true })
                        glowing.Add(token.Kind);
            }
        );

        game.Show.LetPlay(Temper.Guessing);

        Assert.Equal([Kind.Answer], glowing);
    }

    [Fact]
    public void Only_the_first_one_waits_or_nobody_would_have_to_look()
    {
        using var game = new GameRehearsal();
        game.Open("Farm Jump");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.Task));
        finger.Tap(Find.First<Runner>()!);
        var first = Find.First<Token>()!;
        game.Show.Play(4);
        Assert.True(first.SecondsAhead > 0);
        finger.Tap(first);

        Token? next = null;
        game.Show.PlayUntil(() => (next = Find.All<Token>().Find(egg => egg.SecondsAhead > 1)) != null);

        game.Show.PlayUntil(() => next!.SecondsAhead < 0, atMost: 6);
    }

    [Fact]
    public void Of_two_packages_the_child_says_which_and_who_has_erred_takes_the_other()
    {
        using var game = new GameRehearsal();
        game.Open("Gingerbread Pattern");
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Token>() != null);
        var finger = new Finger(game.Show);
        var pair = Find.All<Token>();
        game.Show.Play(3);

        finger.Tap(Aim.World(2, -4.5f));
        game.Show.Play(3);
        Assert.All(pair, token => Assert.True(token.SecondsAhead > 0));
        finger.Tap(pair.Single(token => token.Kind == Kind.Other));
        game.Show.PlayUntil(() => Game.Errors == 1);
        game.Show.Play(8);
        finger.Tap(pair.Single(token => token.Kind == Kind.Answer));

        game.Show.PlayUntil(() => Find.First<Tray>()!.Slots[0].IsFull, atMost: 3);
    }

    [Fact]
    public void The_hen_has_the_colour_of_the_eggs_that_she_looks_for()
    {
        using var game = new GameRehearsal();
        game.Open("Farm Jump");
        HashSet<(string Egg, string Feathers)> seen = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.True(seen.Count > 1, "There was one colour only.");
        Assert.All(seen, static each => Assert.Equal(each.Egg, each.Feathers));

        void Look()
        {
            if (Find.All<Token>().Find(egg => egg is { Kind: Kind.Answer, SecondsAhead: > 0 and < 1 }) is { } egg)
                seen.Add(
                    (
                        Hen.LookOf(egg.Middle.Object.Need<SpriteRenderer>().Colour),
                        Find.First<Runner>()!.Paper.LookOf("body")
                    )
                );
        }
    }

    [Fact]
    public void Who_waits_in_front_of_a_hurdle_is_told_to_tap()
    {
        using var game = new GameRehearsal();
        game.Open("Leprechaun Jump");
        game.Show.PlayUntil(static () => Find.First<RunGame>()?.Guide?.HasSaid(Moment.First) == true);
        game.Show.Play(3);
        new Finger(game.Show).Tap(Aim.World(0, -4));
        game.Show.PlayUntil(static () => Game.Guide.IsHeldBack, atMost: 20);
        var before = game.Show.Lines.Count;

        game.Show.PlayUntil(() => game.Show.Lines.Skip(before).Any(line => line.Text.Contains("Clover: ")), atMost: 15);
    }

    [Fact]
    public void Who_thinks_about_which_package_to_open_is_not_told_to_tap_anywhere()
    {
        const string scene = "Gingerbread Pattern";
        using var game = new GameRehearsal();
        game.Open(scene);
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Slot>().Exists(slot => slot.Role == CueRole.Wanted));
        game.Show.Take(Severity.Info);

        game.Show.Play(15);

        var begin = Guide.TableOf(scene)!.Find($"{Moment.First}")!.Takes.Select(take => take.Text!).ToList();
        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => begin.Exists(line.Contains));
    }

    [Fact]
    public void Whoever_leaves_early_has_answered_what_it_has_caught_and_nothing_else()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Gingerbread Jump", change: row => row.GameFunction.SetCurrentData("T"));
        var mark = Game.Lesson.Game.Mark;
        game.Show.LetPlay(Temper.Clever, until: () => mark.Notebook.Deeds.Count == 1);
        var caught = mark.Notebook.Deeds.Values.Single().Split(' ')[^1];

        Game.Back.OnBackToMissionArea();

        Assert.Equal(
            Game.Taught.Select(question => question.Wanted.Text == caught ? (1, "1") : (0, "")),
            Game.Analytics.Questions.Select(question => (question.QuestionCompleted, question.Accuracy))
        );
    }

    [Fact]
    public void Which_of_two_packages_the_hand_has_shown_was_not_known()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Gingerbread Pattern", change: row => row.GameFunction.SetCurrentData("T"));
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Token>() is { Rival: not null, SecondsAhead: < 2 });
        game.Show.PlayUntil(() => Game.Hand.IsShowing, atMost: 90);
        game.Show.Play(3);

        game.Show.LetPlay(Temper.Clever, until: () => Game.Lesson.Game.Mark.Notebook.Deeds.Count == 1);
        Game.Back.OnBackToMissionArea();

        Assert.Equal(["0"], Game.Analytics.Questions.Select(question => question.Accuracy).Where(share => share != ""));
    }

    [Fact]
    public void Who_has_erred_with_two_packages_and_is_called_away_has_not_known_the_other_one()
    {
        using var game = new GameRehearsal();
        Open(game);
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Token>() is { Rival: not null, SecondsAhead: < 2 });
        new Finger(game.Show).Tap(Find.All<Token>().Single(token => token.Kind == Kind.Other));
        game.Show.PlayUntil(() => Game.Errors == 1);

        Open(game.Restart());
        game.Show.LetPlay(Temper.Clever, until: () => Game.Lesson.Game.Mark.Notebook.Deeds.Count == 1);
        Game.Back.OnBackToMissionArea();

        Assert.Equal(["0"], Game.Analytics.Questions.Select(question => question.Accuracy).Where(share => share != ""));

        static void Open(GameRehearsal game) =>
            game.OpenLesson("Gingerbread Pattern", change: row => row.GameFunction.SetCurrentData("T"));
    }

    [Fact]
    public void Each_wish_has_wrong_answers_of_its_own()
    {
        using var game = new GameRehearsal();
        game.Open("Snowman Jump");

        List<string> others = [.. Game.Taught.SelectMany(question => question.Others).Select(other => other.Text)];

        Assert.Equal(Game.Lesson.Questions[0].Others.Select(other => other.Text), others);
    }

    [Theory]
    [InlineData(1.2f)]
    [InlineData(0.6f)]
    [InlineData(0.1f)]
    [InlineData(-0.1f)]
    public void Early_and_late_taps_land_on_the_egg(float secondsAhead)
    {
        using var game = new GameRehearsal();
        game.Open("Farm Jump");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.Task));
        var runner = Find.First<Runner>()!;
        finger.Tap(runner);
        // The first one waits for the child. Whoever has caught that meets the next one in full run.
        Catch(secondsAhead: 1);

        Catch(secondsAhead);

        void Catch(float secondsAhead)
        {
            Token? egg = null;
            game.Show.PlayUntil(() => (egg = Find.All<Token>().Find(each => each.SecondsAhead > 1.5f)) != null);
            game.Show.PlayUntil(() => egg!.SecondsAhead < secondsAhead);
            finger.Tap(Aim.World(2, -4.5f));
            game.Show.PlayUntil(() => Vector2.Distance(runner.Object.Position.AsVector2(), egg!.Top) < 0.2f);
        }
    }

    [Fact]
    public void A_tap_at_the_moment_of_landing_leaves_nobody_in_the_air()
    {
        using var game = new GameRehearsal();
        game.Open("Snowman Jump");
        var finger = new Finger(game.Show);
        var field = Aim.World(2, -4.5f);
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.Task));
        var runner = Find.First<Runner>()!;
        finger.Tap(runner);
        Token? token = null;
        while (token?.Kind != Kind.Other)
        {
            game.Show.Play(1.5f);
            game.Show.PlayUntil(() =>
                (token = Find.All<Token>().Find(each => each.SecondsAhead is > 0 and < 0.5f)) != null
            );
            finger.Tap(field);
        }
        game.Show.PlayUntil(() => runner.IsOnFoot);
        game.Show.Play(0.1f);

        game.Show.PlayUntil(() => runner.IsOnFoot);
        finger.Tap(field);
        game.Show.Play(1);

        Assert.Equal(Runner.Home.Y, runner.Object.Position.Y, 0.01f);
    }

    [Fact]
    public void The_ground_never_has_a_gap_whichever_way_it_goes()
    {
        using var show = new Rehearsal();
        var track = new StageObject("Track").Add(new Track());
        var strip = new StageObject("Strip");
        const float length = 2.7f;
        strip.Add(new Strip(track, [new Sprite("a"), new Sprite("b"), new Sprite("c")], length, share: 1, order: 0));
        foreach (var move in new Func<Tween>[] { track.Run, () => track.SlideBack(40) })
        {
            move();
            for (var frame = 0; frame < 300; frame++)
            {
                show.Step(1);
                var edges = strip.Children.Select(piece => piece.Position.X).Order().ToList();
                Assert.InRange(edges[0], float.MinValue, Screen.Spot(0, 0).X);
                Assert.InRange(edges[^1] + length, Screen.Spot(Screen.Width, 0).X, float.MaxValue);
                Assert.All(edges.Zip(edges.Skip(1)), pair => Assert.Equal(length, pair.Second - pair.First, 0.001f));
            }
        }
    }

    [Fact]
    public void Whoever_has_trouble_meets_less_of_it()
    {
        using var show = new Rehearsal();
        var plan = new MixedPlan();
        Assert.Equal([Kind.Hurdle, Kind.Answer, Kind.Answer], Draw(3));

        var drawn = Draw(200).FindAll(kind => kind != Kind.Other);
        Assert.DoesNotContain((Kind.Hurdle, Kind.Hurdle), drawn.Zip(drawn.Skip(1)));

        plan.Bumps = 3;
        Assert.DoesNotContain(Kind.Hurdle, Draw(100));
        plan.Misses = 3;
        Assert.All(Draw(100), kind => Assert.Equal(Kind.Answer, kind));

        List<Kind> Draw(int count) => [.. Enumerable.Range(0, count).Select(_ => plan.Next())];
    }

    [Fact]
    public void Whoever_leaps_at_everything_soon_meets_something_else()
    {
        using var show = new Rehearsal();
        var plan = new EvenPlan(hasHurdles: true);

        var drawn = Enumerable.Range(0, 200).Select(_ => plan.Next()).Where(kind => kind != Kind.Hurdle);

        var row = string.Join(' ', drawn);
        Assert.DoesNotContain("Answer Answer Answer", row);
        Assert.DoesNotContain("Other Other", row);
    }
}
