using Corvanta.Game.Tests;

namespace Corvanta.Games.Castle.SplitMessengerGame;

public sealed class SplitMessengerTests
{
    [Fact]
    public void Equal_sounds_may_change_places()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Split Messenger", row => row.Competency == "Phoneme Segmentation", set: ["dad"]);
        Assert.Equal("dad", Find.First<SplitMessenger>()!.Lesson.Questions[0].Wanted.Text);
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3 && InputController.InputAvailable, atMost: 60);
        var (first, last) = (Find.All<Card>()[0], Find.Named("Horse 2")!.Need<Horse>());

        new Finger(game.Show).Drag(first.Object, last.Saddle.Object);
        game.Show.Play(1);
        Assert.Equal(first, last.Tile);
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(1, Find.First<SplitMessenger>()!.Analytics.Questions[0].QuestionCompleted);
    }

    [Fact]
    public void Of_several_messages_one_is_enough_to_complete_the_game()
    {
        using var game = new GameRehearsal();
        game.OpenLesson(
            "Split Messenger",
            row => row.Competency == "Phoneme Segmentation",
            set: ["cat", "hen"],
            change: row => row.NumberOfQuestions.SetCurrentData("2")
        );
        Assert.Equal(2, Find.First<SplitMessenger>()!.Lesson.Questions.Count);

        game.Show.LetPlay(Temper.Clever);

        Assert.All(Find.First<SplitMessenger>()!.Analytics.Questions, each => Assert.Equal(1, each.QuestionCompleted));
    }

    [Fact]
    public void Who_taps_a_piece_and_then_a_horse_is_told_once_what_to_do()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Split Messenger", row => row.Competency == "Phoneme Segmentation", set: ["cat"]);
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3 && InputController.InputAvailable, atMost: 60);
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        var (finger, told) = (new Finger(game.Show), game.Show.Lines.Count);

        finger.Tap(Find.All<Card>()[0]);
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        finger.Tap(Find.Named("Horse 1")!);
        game.Show.Play(8);

        Assert.Single(game.Show.Lines.Skip(told), line => line.Text.Contains("Rosalind:"));
    }

    [Fact]
    public void Nobody_explains_to_a_child_that_sends_a_piece_to_its_horse_by_taps()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Split Messenger", row => row.Competency == "Phoneme Segmentation", set: ["cat"]);
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3 && InputController.InputAvailable, atMost: 60);
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        var (finger, tile) = (new Finger(game.Show), Find.All<Card>()[0]);
        finger.Tap(tile);
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        var told = game.Show.Lines.Count;

        finger.Tap(Find.Named("Horse 0")!);
        game.Show.PlayUntil(() => tile.Place != null);

        Assert.DoesNotContain(game.Show.Lines.Skip(told), line => line.Text.Contains("Rosalind:"));
    }

    [Fact]
    public void Who_carries_a_piece_to_another_horse_again_and_again_is_shown_the_way()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Split Messenger", row => row.Competency == "Phoneme Segmentation", set: ["cat"]);
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3 && InputController.InputAvailable, atMost: 60);
        var other = Find.Named("Horse 2")!.Need<Horse>();

        for (var carried = 0; carried < 3; carried++)
        {
            new Finger(game.Show).Drag(Find.All<Card>()[0].Object, other.Saddle.Object);
            game.Show.Play(3);
        }

        game.Show.PlayUntil(() => Find.First<FUEHand>()!.IsShowing, atMost: 5);
    }

    [Fact]
    public void A_piece_in_the_wrong_place_goes_back_to_its_horse_and_whatever_belongs_there_need_not_wait()
    {
        using var game = new GameRehearsal();
        var gaps = GoToBanner(game);
        var first = Find.All<Card>().Single(card => card.Says(gaps[0].Part));
        var second = Find.All<Card>().Single(card => card.Says(gaps[1].Part));
        var home = first.Home;

        new Finger(game.Show).Drag(first.Object, gaps[1].Object);
        game.Show.PlayUntil(() => first.Place == gaps[1]);
        new Finger(game.Show).Drag(second.Object, gaps[1].Object);
        game.Show.Play(1);

        Assert.Equal((null, gaps[1]), (first.Place, second.Place));
        Assert.Equal(home.X, first.Object.Position.X, 0.1f);
        // Nor is it told what it knows by now.
        game.Show.Take(Severity.Info);
        game.Show.Play(4);
        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => line.Contains("Curriculum: "));
    }

    [Fact]
    public void Nothing_is_spelled_to_a_child_that_carries_the_next_piece()
    {
        using var game = new GameRehearsal();
        var gaps = GoToBanner(game);
        var wrong = Find.All<Card>().Single(card => card.Says(gaps[1].Part));
        var next = Find.All<Card>().Single(card => card.Says(gaps[0].Part));
        var finger = new Finger(game.Show);
        finger.Drag(wrong.Object, gaps[0].Object);
        game.Show.PlayUntil(() => wrong.Place == gaps[0]);

        finger.Press(next.Object);
        finger.MoveTo(Aim.World(0, 0));
        game.Show.Take(Severity.Info);
        game.Show.PlayUntil(() => wrong.Place == null);
        game.Show.Play(3);

        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => line.Contains("Curriculum: "));
    }

    [Fact]
    public void A_piece_that_is_caught_on_its_way_back_says_its_own_sound()
    {
        using var game = new GameRehearsal();
        var gaps = GoToBanner(game);
        var second = Find.All<Card>().Single(card => card.Says(gaps[1].Part));
        var finger = new Finger(game.Show);
        finger.Drag(second.Object, gaps[0].Object);
        game.Show.PlayUntil(() => second.Place == gaps[0]);
        game.Show.PlayUntil(() => second.Place == null);
        game.Show.Play(0.2f);

        finger.Press(second.Object);

        Assert.True(AudioHandler.IsSaying(second.Item.Audio));
    }

    [Fact]
    public void A_race_goes_on_where_the_child_has_left_it()
    {
        using var game = new GameRehearsal();
        game.Open("Split Messenger");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Horse>().Sum(horse => horse.Runs) == 3);
        var runs = Find.All<Horse>().ConvertAll(horse => horse.Runs);

        game.Open("Split Messenger");
        game.Show.PlayUntil(() => InputController.InputAvailable && Clock.Time > 3);

        Assert.Equal(runs, Find.All<Horse>().Select(horse => horse.Runs));
        game.Show.LetPlay(Temper.Clever);
    }

    [Fact]
    public void For_a_child_that_has_gone_one_horse_runs_once()
    {
        using var game = new GameRehearsal();
        game.Open("Split Messenger");
        game.Show.LetPlay(Temper.Clever, until: () => Runs() == 1);

        game.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Equal(2, Runs());

        static int Runs() => Find.All<Horse>().Sum(horse => horse.Runs);
    }

    [Fact]
    public void Who_lets_the_horses_wait_is_told_once_what_they_carry()
    {
        using var game = new GameRehearsal();
        game.Open("Split Messenger");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Horse>().Exists(horse => horse.Role == CueRole.Wanted));

        game.Show.PlayUntil(() => Find.All<Horse>().Exists(horse => horse.Runs > 0), atMost: 200);

        Assert.Single(game.Show.Lines, line => line.Text.Contains("Each horse carries a piece"));
    }

    [Fact]
    public void What_was_laid_on_the_banner_lies_there_when_the_child_comes_back_and_the_rest_is_on_the_horses()
    {
        using var game = new GameRehearsal();
        game.Open("Split Messenger");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Card>().Exists(card => card.Place is Gap));
        var laid = Find.All<Card>().Find(card => card.Place is Gap)!;
        var (word, place) = (laid.Item.Text, laid.Place!.Object.Name);

        game.Open("Split Messenger");
        var tiles = Find.All<Card>();
        Assert.Equal([(word, place)], tiles.Where(Lies).Select(tile => (tile.Item.Text, tile.Place!.Object.Name)));
        game.Show.PlayUntil(() => Find.First<SplitMessenger>()!.Guide.HasSaid(Moment.Task), atMost: 20);

        Assert.All(
            tiles.Where(tile => !Lies(tile)),
            tile =>
                Assert.Equal(tile.Home.X, Find.All<Horse>().Find(horse => horse.Tile == tile)!.Saddle.Middle.X, 0.2f)
        );
        game.Show.LetPlay(Temper.Clever);

        static bool Lies(Card tile) => tile.Place is Gap;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whichever_way_it_goes_a_word_is_read_from_left_to_right_and_comes_with_its_picture(int way)
    {
        using var game = new GameRehearsal();
        Settings.SetInt("LEVEL", way);
        game.OpenLesson("Split Messenger", row => row.Competency == "Phoneme Segmentation", set: ["cat"]);
        var word = Find.First<SplitMessenger>()!.Lesson.Questions[0].Wanted;
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3 && InputController.InputAvailable);
        Assert.Equal("cat", ReadTiles());

        // As the horses arrive, so their pieces are read.
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Horse>().Exists(horse => horse.Role == CueRole.Wanted));
        foreach (var horse in Find.All<Horse>().OrderBy(horse => horse.Object.Name))
            while (horse.Runs < 2)
            {
                new Finger(game.Show).Tap(horse.Tile!);
                game.Show.Play(2);
            }
        game.Show.PlayUntil(() => Find.First<Gap>() != null);
        Assert.Equal("cat", ReadTiles());

        game.Show.LetPlay(Temper.Clever, until: () => Find.Named("Message") != null);

        Assert.Equal("cat", ReadTiles());
        var card = Find.Named("Message")!;
        Assert.Contains("cat", card.AllInChildren<TextRenderer>().Select(text => text.Plain));
        Assert.Contains(word.Image, card.AllInChildren<SpriteRenderer>().Select(paper => paper.Sprite));
        game.Show.LetPlay(Temper.Clever);
        Assert.Equal(1, Find.First<SplitMessenger>()!.Analytics.Questions[0].QuestionCompleted);

        static string ReadTiles() =>
            string.Concat(Find.All<Card>().OrderBy(tile => tile.Object.Position.X).Select(tile => tile.Item.Text));
    }

    // As far as there, somebody else plays.
    static List<Gap> GoToBanner(GameRehearsal game)
    {
        game.Open("Split Messenger");
        var helper = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => Find.All<Gap>().Count > 1 && !InputController.InputAvailable, atMost: 120);
        helper.Object.Destroy();
        game.Show.PlayUntil(() => InputController.InputAvailable);
        return [.. Find.All<Gap>().OrderBy(gap => gap.Object.Position.X)];
    }
}
