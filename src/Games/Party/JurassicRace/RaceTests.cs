using Corvanta.Game.Tests;
using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

public sealed class RaceTests : IDisposable
{
    readonly GameRehearsal game = new();

    Finger Finger => field ??= new(game.Show);

    static DinosaurRace Game => Find.First<DinosaurRace>()!;

    static Racer Own => Find.All<Racer>().Single(racer => racer.Draggable);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Temper.Clever, 0)]
    [InlineData(Temper.Guessing, 2)]
    public void Only_who_stands_on_the_first_step_is_told_so(Temper temper, int fewestErrors)
    {
        // Who guesses may be lucky.
        do
        {
            game.Show.Take(Severity.Info);
            game.OpenLesson("Jurassic Race", row => row.Competency == "Sight Words 1");
            game.Show.LetPlay(temper);
        } while (Game.Errors < fewestErrors);

        var highest = Find.All<Racer>().MaxBy(racer => racer.Object.Position.Y)!;
        var isTold = game.Show.Take(Severity.Info).Exists(line => line.Contains("First over the line!"));
        Assert.Equal(highest.Object.Name == "Own dinosaur", isTold);
    }

    [Theory]
    [InlineData(-0.3f, 0, 0)]
    [InlineData(-0.6f, 0, 1)]
    [InlineData(0.6f, 1, 0)]
    [InlineData(-3, 0, 2)]
    public void A_third_of_the_way_is_enough_to_change_the_lane(float push, int from, int expected) =>
        Assert.Equal(expected, Places.LaneAt(Places.Lanes[from] + push, from));

    [Fact]
    public void Nothing_is_decided_for_a_child_that_listens_and_another_word_throws_its_dinosaur_back()
    {
        game.OpenLesson("Jurassic Race", row => row.Competency == "Sight Words 1");
        game.Show.PlayUntil(() => Find.All<Racer>().TrueForAll(racer => racer.Role == CueRole.Wanted));
        Finger.Tap(Find.First<Racer>()!.Object);
        game.Show.PlayUntil(() => Find.All<Racer>().Exists(racer => racer.Draggable));
        while (Find.First<Rock>() == null)
        {
            if (Own.Goal is { } gap)
                Finger.Drag(Own.Chest, gap);
            game.Show.Play(0.1f);
        }

        game.Show.Play(8);
        Assert.Equal(0, Game.Analytics.SessionAnalytics.QuestionInteractionCount);

        Finger.Tap(Own.Chest);
        game.Show.Play(8);
        Assert.Equal(0, Game.Analytics.SessionAnalytics.QuestionInteractionCount);

        PushToAnotherWord();
        game.Show.PlayUntil(() => !InputController.InputAvailable);
        game.Show.PlayUntil(() => InputController.InputAvailable && Own.Goal != null);
        Assert.Equal(1, Game.Analytics.SessionAnalytics.QuestionInteractionCount);
        // It hears once more what is wanted.
        game.Show.Play(10);

        Finger.Drag(Own.Chest, Own.Goal!);
        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1);
        Assert.Equal("0.67", Game.Analytics.Questions[0].Accuracy);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 0)]
    public void What_a_child_has_done_with_its_dinosaur_before_the_words_came_is_no_answer(float on, int lanes)
    {
        PlayToTheRocks();
        game.Show.LetPlay(Temper.Clever, until: () => Game.Done.Count == 1);
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<DarkBackground>()!.Sprite.Colour.A > 0);
        var (lane, place) = (Own.Lane, Own.Chest.Position.X);

        Finger.Press(Own.Chest);
        Finger.MoveTo(InLane(lane == 0 ? lanes : lane - lanes), frames: 20);
        Finger.MoveTo(Aim.World(place + on, Places.Lanes[lane] + Places.Chest), frames: 20);
        game.Show.PlayUntil(() => Find.First<Rock>() != null);
        Finger.Release();
        game.Show.Play(6);

        Assert.Equal((1, 0), (Game.Done.Count, Game.Errors));
    }

    [Fact]
    public void Who_lets_go_on_the_way_and_takes_it_again_has_chosen_nothing()
    {
        PlayToTheRocks();
        game.Show.Play(12);
        var goal = Own.Goal!;

        PushToAnotherWord();
        game.Show.Play(0.5f);
        Finger.Drag(Own.Chest, goal);

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 5);
        Assert.Equal("1", Game.Analytics.Questions[0].Accuracy);
    }

    [Fact]
    public void Who_cannot_wait_for_the_start_begins_in_the_middle_lane_all_the_same()
    {
        game.OpenLesson("Jurassic Race");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Racer>().Exists(racer => racer.Draggable));
        game.Show.Play(1);

        Assert.Equal(1, Own.Lane);
    }

    [Fact]
    public void The_paper_hand_shows_the_gap_and_leaves_it_to_the_child()
    {
        game.OpenLesson("Jurassic Race");
        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Logs") != null);
        var logs = Find.Named("Logs")!;

        game.Show.Play(60);
        Assert.True(logs.IsActive && logs.Position.X > Own.Object.Position.X);

        game.Show.LetPlay(Temper.Clever);
    }

    [Fact]
    public void Who_comes_back_at_the_logs_is_told_of_the_lanes_and_of_no_rock()
    {
        game.OpenLesson("Jurassic Race");
        // The hand finds the rock, and the stage sleeps at the next logs.
        game.Show.LetPlay(Temper.Clever, until: () => Game.Done.Count == 1 && Own.Role == CueRole.Wanted);
        game.Show.PlayUntil(() => Find.First<Nap>() != null, atMost: 400);

        new Finger(game.Show).Tap(Aim.World(0, 4.5f));

        game.Show.PlayUntil(() => Sounds.Dialogues_DragDino.IsPlaying(), atMost: 10);
    }

    [Fact]
    public void Who_is_pulled_back_at_the_last_moment_to_a_rock_that_was_tried_does_not_stand_there_for_good()
    {
        PlayToTheRocks();
        PushToAnotherWord();
        game.Show.PlayUntil(() => Find.All<Rock>().Exists(rock => rock.IsOut), atMost: 30);
        game.Show.PlayUntil(() => InputController.InputAvailable && Own.Goal != null);
        var tried = Own.Lane;

        Finger.Drag(Own.Chest, Own.Goal!);
        game.Show.PlayUntil(() => Find.First<Rock>()!.Object.Position.X - Own.Object.Position.X < Places.Nose + 0.6f);
        Finger.Press(Own.Chest);
        Finger.MoveTo(Aim.World(Own.Object.Position.X, Places.Lanes[tried] + Places.Chest), frames: 3);
        game.Show.Play(1);
        Finger.Release();

        game.Show.LetPlay(Temper.Clever);
    }

    [Fact]
    public void Who_taps_the_dinosaur_and_then_the_rock_gets_it_there()
    {
        PlayToTheRocks();
        game.Show.Play(6);

        Finger.Tap(Own.Chest);
        game.Show.Play(2);
        Finger.Tap(Find.All<Rock>().Find(rock => rock.Means == Game.AskedNow!.Wanted)!.Object);

        game.Show.PlayUntil(() => Game.Analytics.Questions[0].QuestionCompleted == 1, atMost: 10);
        Assert.Equal("1", Game.Analytics.Questions[0].Accuracy);
    }

    [Theory]
    [InlineData("pulls it on")]
    [InlineData("pushes it out and back")]
    [InlineData("taps its rock twice")]
    public void Who_stands_right_by_chance_runs_on_however_the_child_says_so(string child)
    {
        var rock = PlayToARockBeforeTheDinosaur();

        if (child == "pulls it on")
            Finger.Drag(Own.Object, Own.Goal!);
        else if (child == "pushes it out and back")
        {
            Finger.Press(Own.Chest);
            Finger.MoveTo(InLane(rock.Lane == 1 ? 0 : 1), frames: 30);
            Finger.MoveTo(InLane(rock.Lane), frames: 30);
            Finger.Release();
        }
        else
        {
            Finger.Tap(rock);
            game.Show.Play(6);
            Assert.Single(Game.Done);
            Finger.Tap(rock);
        }

        game.Show.PlayUntil(() => Game.Done.Count == 2, atMost: 5);
        Assert.Equal("1", Game.Analytics.Questions[1].Accuracy);
    }

    [Fact]
    public void Who_stands_right_by_chance_runs_on_when_it_is_sent_and_not_when_all_are_tapped()
    {
        var rock = PlayToARockBeforeTheDinosaur();

        Finger.Tap(Own.Chest);
        game.Show.Play(6);
        foreach (var each in Find.All<Rock>().OrderBy(each => each == rock))
        {
            Finger.Tap(each);
            game.Show.Play(3);
        }
        Assert.Single(Game.Done);
        Finger.Tap(Own.Chest);
        game.Show.Play(2);

        // To another word it does not go, and is still the one that the child has chosen.
        for (var tap = 0; tap < 3; tap++)
            Finger.Tap(Find.All<Rock>().Find(each => each != rock)!);
        game.Show.Play(3);
        Finger.Tap(rock);
        game.Show.PlayUntil(() => Game.Done.Count == 2, atMost: 5);
    }

    [Fact]
    public void Without_other_words_any_rock_can_be_tapped_after_the_dinosaur()
    {
        PlayToTheRocks(distractor: "no");

        Finger.Tap(Own.Chest);
        game.Show.Play(2);
        Finger.Tap(Find.All<Rock>().First(rock => rock.Lane != Own.Lane));

        game.Show.PlayUntil(() => Game.Done.Count == 1, atMost: 5);
    }

    void PlayToTheRocks(string distractor = "yes")
    {
        game.OpenLesson(
            "Jurassic Race",
            row => row.Competency == "Sight Words 1",
            change: row => row.Distractor = distractor
        );
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Rock>().Count == 3);
        game.Show.PlayUntil(() => InputController.InputAvailable && Own.Goal != null);
    }

    // From the second word on, it may stand right by chance.
    Rock PlayToARockBeforeTheDinosaur()
    {
        do
        {
            PlayToTheRocks();
            game.Show.LetPlay(Temper.Clever, until: IsAskedAgain);
        } while (Find.All<Rock>().Find(rock => rock.Means == Game.AskedNow!.Wanted)!.Lane != Own.Lane);
        game.Show.Play(12);
        return Find.All<Rock>().Find(rock => rock.Lane == Own.Lane)!;

        static bool IsAskedAgain() => Game is { Done.Count: 1, AskedNow: not null } && Own.Role == CueRole.Wanted;
    }

    void PushToAnotherWord()
    {
        var other = Find.All<Rock>().First(rock => rock.Lane != Own.Lane && rock.Means != Game.AskedNow!.Wanted);
        Finger.Drag(Own.Chest, InLane(other.Lane));
    }

    static Aim InLane(int lane) => Aim.World(Own.Object.Position.X, Places.Lanes[lane] + Places.Chest);
}
