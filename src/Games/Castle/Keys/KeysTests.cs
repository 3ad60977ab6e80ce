using Corvanta.Game.Tests;

namespace Corvanta.Games.Castle.KeysGame;

public sealed class KeysTests
{
    [Fact]
    public void Three_cards_in_five_moves_are_three_fifths()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Alien Keys", change: row => row.GameFunction.SetCurrentData("T"));
        var played = Find.First<MiniGame>()!;
        game.Show.PlayUntil(() => InputController.InputAvailable && played.Guide.IsHeldBack);
        new Finger(game.Show).Tap(Find.First<Panel>()!.Object);
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var gaps = Find.All<Gap>();

        Lay(0, 1);
        Lay(1, 0);
        Lay(2, 2);
        game.Show.PlayUntil(() => gaps[0].IsFree && InputController.InputAvailable);
        Lay(0, 0);
        Lay(1, 1);

        game.Show.PlayUntil(() => played.Analytics.Questions[0].QuestionCompleted == 1);
        Assert.Equal(0.6f, float.Parse(played.Analytics.Questions[0].Accuracy), 0.01f);

        void Lay(int card, int gap)
        {
            var piece = Find.All<Card>().Single(each => each.Says(gaps[card].Part));
            new Finger(game.Show).Drag(piece.Object, gaps[gap].Object);
            game.Show.PlayUntil(() => piece.Place == gaps[gap]);
        }
    }

    [Fact]
    public void A_piece_of_a_key_that_does_not_fit_flies_back_and_in_the_end_finds_its_place_alone()
    {
        using var game = new GameRehearsal();
        game.OpenLesson(
            "Knight Keys",
            row => row.Competency == "Phoneme Segmentation",
            change: row =>
            {
                row.GameFunction.SetCurrentData("T");
                row.LetterCase.SetCurrentData("T");
            }
        );
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => InputController.InputAvailable && Find.First<MiniGame>()!.Guide.IsHeldBack);
        finger.Tap(Find.First<Chest>()!.Object);
        game.Show.PlayUntil(() => Find.First<MiniGame>()!.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var key = Find.First<BrokenKey>()!;
        var last = key.Pieces[^1];
        Assert.Equal([true, false, false], key.Pieces.Select(piece => char.IsUpper(piece.Item.Text[0])));

        for (var miss = 0; miss < 3; miss++)
        {
            finger.Drag(last.Object, key.Gaps[0].Object);
            game.Show.PlayUntil(() => last.Place != null);
            game.Show.PlayUntil(() => last.Place == null);
        }
        game.Show.PlayUntil(() => key.Loose.Count() == 1);
        Assert.Equal([last], key.Loose);

        game.Show.PlayUntil(() => last.Place == key.Gaps[^1]);
        game.Show.PlayUntil(() => key.Loose.Count() == key.Pieces.Count - 1);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Who_puts_a_piece_down_as_the_others_fall_asleep_can_go_on_and_takes_no_right_one_out(int gap)
    {
        using var game = new GameRehearsal();
        var key = GoToKey(game);
        var last = key.Pieces[^1];
        for (var miss = 0; miss < 2; miss++)
        {
            LayWrong(game, last, key.Gaps[1 - gap]);
            game.Show.PlayUntil(() => last.Place == null);
            game.Show.Play(2);
        }
        LayWrong(game, last, key.Gaps[1 - gap]);
        game.Show.Play(1.6f);

        new Finger(game.Show).Drag(key.Pieces[0].Object, key.Gaps[gap].Object);
        game.Show.Play(8);

        Assert.NotEmpty(key.Loose);
        Assert.All(key.Gaps.Where(each => each.IsRight), each => Assert.False(each.Piece!.Draggable));
    }

    [Fact]
    public void A_stolen_piece_that_was_laid_wrong_flies_back_to_where_it_can_be_taken()
    {
        using var game = new GameRehearsal();
        game.OpenLesson(
            "Knight Keys",
            row => row.Competency == "Phoneme Segmentation",
            change: row => row.GameFunction.SetCurrentData("T")
        );
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Thief>().Count > 1);
        game.Show.PlayUntil(() => InputController.InputAvailable);
        var key = Find.First<BrokenKey>()!;
        var wrong = key.Pieces[^1];

        new Finger(game.Show).Drag(wrong.Object, key.Gaps[0].Object);
        game.Show.PlayUntil(() => wrong.Place != null);
        game.Show.PlayUntil(() => wrong.Place == null);
        game.Show.Play(3);

        Assert.True(Screen.Bounds.Contains(Sight.Centre(wrong.Object)));
    }

    /// <param name="end">So far beside the middle of its place the finger lets it go.</param>
    [Theory]
    [InlineData(-0.8f, 0)]
    [InlineData(0.8f, 0)]
    [InlineData(1.1f, 1.4f)]
    public void Wherever_a_piece_is_gripped_it_comes_to_the_place_under_the_finger_or_under_itself(
        float beside,
        float end
    )
    {
        using var game = new GameRehearsal();
        var key = GoToKey(game);

        foreach (var piece in key.Pieces)
        {
            var (at, gap) = (piece.Object.Position, key.GapFor(piece)!);
            new Finger(game.Show).Drag(Aim.World(at.X + beside, at.Y), Aim.World(gap.Middle.X + end, gap.Middle.Y));
            game.Show.PlayUntil(() => piece.Place != null, atMost: 2);
            Assert.Equal(gap, piece.Place);
        }
    }

    [Fact]
    public void Nobody_talks_to_a_child_that_catches_a_wrong_piece_on_its_way_back()
    {
        using var game = new GameRehearsal();
        var key = GoToKey(game);
        var wrong = key.Pieces[^1];
        LayWrong(game, wrong, key.Gaps[0]);
        game.Show.PlayUntil(() => wrong.Place == null);
        game.Show.Play(0.2f);

        new Finger(game.Show).Press(wrong.Object);
        game.Show.Play(1);

        Assert.False(Find.First<MiniGame>()!.Guide.HasSaid(Moment.Miss));
    }

    [Fact]
    public void Who_lays_the_right_piece_over_a_wrong_one_hears_no_more_about_that()
    {
        using var game = new GameRehearsal();
        var key = GoToKey(game);
        LayWrong(game, key.Pieces[^1], key.Gaps[0]);

        new Finger(game.Show).Drag(key.Pieces[0].Object, key.Gaps[0].Object);
        game.Show.PlayUntil(() => key.Gaps[0].IsRight);
        game.Show.Play(5);

        Assert.False(Find.First<MiniGame>()!.Guide.HasSaid(Moment.Miss));
    }

    [Fact]
    public void Who_carries_the_next_piece_sees_where_the_wrong_one_has_made_room_and_hears_only_its_own()
    {
        using var game = new GameRehearsal();
        var key = GoToKey(game);
        var (wrong, place) = (key.Pieces[^1], key.Gaps[0].Object.Need<SpriteRenderer>());
        var dark = place.Sprite;
        LayWrong(game, wrong, key.Gaps[0]);
        var finger = new Finger(game.Show);

        finger.Press(key.Pieces[0].Object);
        finger.MoveTo(Aim.World(0, -3));
        game.Show.Take(Severity.Info);
        game.Show.PlayUntil(() => wrong.Place == null);
        game.Show.Play(3);

        Assert.NotEqual(dark, place.Sprite);
        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => line.Contains("Curriculum: "));
        Assert.False(Find.First<MiniGame>()!.Guide.HasSaid(Moment.Miss));
    }

    [Theory]
    [InlineData("Knight Keys")]
    [InlineData("Alien Keys")]
    public void Who_only_practises_and_carries_a_piece_to_the_next_gap_again_and_again_is_shown_the_way(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, change: row => row.GameFunction.SetCurrentData("P"));
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Gap>() != null);
        var guide = Find.First<MiniGame>()!.Guide;
        game.Show.PlayUntil(() => guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var gaps = Find.All<Gap>();
        var last = Find.All<Card>().Single(card => card.Says(gaps[^1].Part));
        var (finger, dark) = (new Finger(game.Show), PicturesOf(gaps));

        for (var carried = 0; carried < 3; carried++)
        {
            finger.Press(last.Object);
            Assert.Equal(
                [gaps.Count - 1],
                PicturesOf(gaps).Index().Where(gap => gap.Item != dark[gap.Index]).Select(gap => gap.Index)
            );
            finger.MoveTo(gaps[^2].Object);
            finger.Release();
            game.Show.Play(3);
            Assert.Null(last.Place);
        }

        game.Show.PlayUntil(() => Find.First<FUEHand>()!.IsShowing, atMost: 5);

        static List<Sprite?> PicturesOf(List<Gap> gaps) =>
            gaps.ConvertAll(gap => gap.Object.Need<SpriteRenderer>().Sprite);
    }

    [Fact]
    public void A_key_shows_and_says_what_its_chest_shows_and_so_does_the_open_chest()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Knight Keys", row => row.Competency == "Phoneme Segmentation");
        var played = Find.First<MiniGame>()!;
        game.Show.PlayUntil(() => InputController.InputAvailable && played.Guide.IsHeldBack);
        var chest = Find.All<Chest>()[^1];
        var shown = PicturesOn(chest.Object);

        new Finger(game.Show).Tap(chest.Object);
        game.Show.PlayUntil(() => played.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var (word, key) = (played.AskedNow!.Wanted, Find.First<BrokenKey>()!.Object);

        Assert.NotNull(word.Image);
        Assert.Contains(word.Image, shown);
        Assert.Contains(word.Image, PicturesOn(key));
        Assert.Equal(word.Audio!.Name, SaidBy(key.Child("Metal")!.Child("Head")!));
        game.Show.LetPlay(Temper.Clever, until: () => chest.IsOpen && played.Guide.IsHeldBack);
        Assert.Equal(word.Audio.Name, SaidBy(chest.Object));

        static List<Sprite?> PicturesOn(StageObject thing) =>
            thing.AllInChildren<SpriteRenderer>().Select(paper => paper.Sprite).ToList();

        string SaidBy(StageObject thing)
        {
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard() && InputController.InputAvailable);
            game.Show.Play(1);
            game.Show.Take(Severity.Info);
            new Finger(game.Show).Tap(thing);
            game.Show.Play(1);
            return game.Show.Take(Severity.Info).First(line => line.Contains("Curriculum: ")).Split(": ")[^1];
        }
    }

    [Fact]
    public void Who_just_misses_a_piece_does_not_hear_the_open_chest_behind_it()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Knight Keys", row => row.Competency == "Phoneme Segmentation");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Chest>().Exists(chest => chest.IsOpen));
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<Gap>() != null);
        game.Show.PlayUntil(() => InputController.InputAvailable && !Ducking.IsAnyoneHeard());
        game.Show.Take(Severity.Info);

        new Finger(game.Show).Tap(Find.All<Chest>().Find(chest => chest.IsOpen)!.Object);
        game.Show.Play(1);

        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => line.Contains("Curriculum: "));
    }

    [Fact]
    public void Who_only_touches_the_knight_hears_again_how_to_dress_him()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Knight Keys", row => row.Competency == "Phoneme Segmentation");
        var guide = Find.First<MiniGame>()!.Guide;
        game.Show.LetPlay(Temper.Clever, until: () => guide.Phase == Moment.Paint);
        game.Show.Play(3);
        game.Show.Take(Severity.Info);

        for (var tap = 0; tap < 15; tap++)
        {
            new Finger(game.Show).Tap(Find.First<Hero>()!.Object);
            game.Show.Play(1.5f);
        }

        Assert.Contains(game.Show.Take(Severity.Info), line => line.Contains("Fennel: "));
    }

    static BrokenKey GoToKey(GameRehearsal game)
    {
        game.OpenLesson(
            "Knight Keys",
            row => row.Competency == "Phoneme Segmentation",
            change: row => row.GameFunction.SetCurrentData("T")
        );
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<BrokenKey>() != null);
        var guide = Find.First<MiniGame>()!.Guide;
        game.Show.PlayUntil(() => guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        return Find.First<BrokenKey>()!;
    }

    static void LayWrong(GameRehearsal game, Card piece, Gap gap)
    {
        new Finger(game.Show).Drag(piece.Object, gap.Object);
        game.Show.PlayUntil(() => piece.Place == gap);
    }
}
