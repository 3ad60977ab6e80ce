using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.PuzzleBot;

public sealed class PuzzleBotTests : IDisposable
{
    readonly GameRehearsal game = new();

    Finger Finger => field ??= new(game.Show);

    static Tray Tray => Puzzle.Bench.Tray;

    static PuzzleGame Puzzle => Find.First<PuzzleGame>()!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("PuzzleBotGame", "Jigsaw", 9, Temper.Clumsy)]
    [InlineData("PuzzleBot", "Jigsaw", 16, Temper.Clever)]
    [InlineData("PuzzleBot", "Shape Puzzle", 7, Temper.Clever)]
    public void A_picture_may_have_many_pieces(string scene, string competency, int pieces, Temper temper)
    {
        Open(scene, competency, pieces);

        game.Show.LetPlay(temper);

        // After the lesson's own picture, a visitor may have mended that of the little one.
        Assert.Contains(pieces, Find.All<Board>().Select(board => board.Right));
        Assert.Equal(1, Assert.Single(Puzzle.Analytics.Questions).QuestionCompleted);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData("Jigsaw", 4)]
    [InlineData("Jigsaw", 9)]
    [InlineData("Jigsaw", 16)]
    [InlineData("Shape Puzzle", 7)]
    public void A_small_hand_need_not_be_exact(string competency, int pieces)
    {
        Open("PuzzleBotGame", competency, pieces);
        var cell = 6 / MathF.Ceiling(MathF.Sqrt(pieces));

        foreach (var piece in Tray.InSight.Take(3).ToList())
        {
            Drop(piece, piece.Place + new Vector2(0.4f, -0.3f) * cell);
            Assert.Equal(Piece.State.Right, piece.CurrentState);
        }
    }

    [Theory]
    [InlineData(4)]
    [InlineData(16)]
    public void A_tapped_piece_goes_where_its_place_is_tapped_also_beside_the_middle(int pieces)
    {
        Open("PuzzleBotGame", "Jigsaw", pieces);
        var (piece, cell) = (Tray.InSight.First(), 6 / MathF.Sqrt(pieces));
        var at = piece.Place + new Vector2(-0.3f, 0.3f) * cell;

        Finger.Tap(piece);
        game.Show.Play(0.5f);
        Finger.Tap(Aim.World(at.X, at.Y));
        game.Show.Play(2);

        Assert.Equal(Piece.State.Right, piece.CurrentState);
    }

    [Fact]
    public void Who_taps_a_piece_and_then_goes_into_the_pause_and_back_has_tapped_no_place()
    {
        Open("PuzzleBotGame", "Jigsaw", 4);
        var piece = Tray.InSight.First();
        Finger.Tap(piece);
        game.Show.Play(0.5f);

        foreach (var sign in (string[])["pause", "play"])
        {
            Finger.Tap(Find.All<Button>().Last(button => button.Object.Name == sign));
            game.Show.Play(2);
        }

        Assert.Equal(Piece.State.InTray, piece.CurrentState);
    }

    [Theory]
    [InlineData("PuzzleBotGame")]
    [InlineData("PuzzleBot")]
    public void The_last_piece_goes_back_also_from_Patchs_feet(string scene)
    {
        Open(scene, "Jigsaw", 4);
        var child = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => Find.First<Board>() is { Places: > 1 } board && board.Right == board.Places - 1, 300);
        child.Object.DestroyNow();
        game.Show.Play(2);

        Finger.Drag(Tray.InSight.Single(), Sight.Centre(Find.First<Patch>()!.Object));

        game.Show.LetPlay(Temper.Clever);
        Assert.Equal(("1", 4), (Puzzle.Analytics.Questions[0].Accuracy, Puzzle.Analytics.Questions[0].Attempts));
    }

    [Fact]
    public void A_lesson_without_shapes_of_its_own_has_a_few_drawn_by_chance()
    {
        var row = new GameData
        {
            Competency = "Shape Puzzle",
            CurriculumDifficulty = GameCellData.Of("Custom"),
            NumberOfQuestions = GameCellData.Of("6"),
            CurriculumUnits = GameCellData.Of("2"),
        };

        var shapes = PuzzleSettings.Of(new Lesson(row, [])).Blanks.Select(blank => blank.Shape).ToList();

        Assert.Equal((6, 2), (shapes.Count, shapes.Distinct().Count()));
    }

    [Fact]
    public void What_only_fits_stays_until_the_right_piece_comes_and_what_does_not_fit_goes_back()
    {
        Open("PuzzleBotGame", "Jigsaw", 16);
        var pieces = Find.All<Piece>();
        var twins = pieces.GroupBy(piece => piece.Blank.Shape).First(alike => alike.Count() > 1).ToList();
        var corner = pieces.MinBy(piece => piece.Place.X + piece.Place.Y)!;

        Drop(twins[0], twins[1].Place);
        Assert.Equal(Piece.State.Fitting, twins[0].CurrentState);
        Drop(corner, twins[0].Place);
        Assert.Equal(Piece.State.Wrong, corner.CurrentState);
        Drop(twins[1], twins[1].Place);

        Assert.Equal(Piece.State.Right, twins[1].CurrentState);
        Assert.Equal(Piece.State.InTray, twins[0].CurrentState);
        game.Show.PlayUntil(() => corner.CurrentState == Piece.State.InTray);
    }

    [Fact]
    public void A_piece_that_comes_home_while_the_wrong_ones_fly_back_stays_there()
    {
        Open("PuzzleBotGame", "Jigsaw", 16);
        var pieces = Find.All<Piece>();
        var twins = pieces.GroupBy(piece => piece.Blank.Shape).Where(alike => alike.Count() > 1).Take(2);
        var swapped = twins.Select(alike => alike.Take(2).ToList()).ToList();
        foreach (var pair in swapped)
        {
            Drop(pair[0], pair[1].Place);
            Drop(pair[1], pair[0].Place);
        }
        foreach (var piece in pieces.Except(swapped.SelectMany(pair => pair)))
            piece.GoHome();
        game.Show.PlayUntil(() => Puzzle.Board.IsFull);
        var last = Puzzle.Board.Wrong.Last();

        game.Show.PlayUntil(() => !Puzzle.Board.IsFull);
        last.GoHome();
        game.Show.Play(3);

        Assert.Equal(Piece.State.Right, last.CurrentState);
        game.Show.LetPlay(Temper.Clever);
    }

    [Fact]
    public void Who_finds_a_place_after_several_errors_is_left_to_think_about_the_next_one()
    {
        Open("PuzzleBotGame", "Jigsaw", 4);
        var pieces = Tray.InSight.ToList();
        for (var error = 0; error < 3; error++)
            Drop(pieces[0], pieces[1].Place);

        Drop(pieces[1], pieces[1].Place);
        game.Show.Play(7);

        Assert.Equal((1, false), (Puzzle.Board.Right, Puzzle.Hand.IsShowing));
    }

    [Fact]
    public void Who_taps_something_else_need_not_help_and_the_next_visit_begins_anew()
    {
        for (var visit = 0; visit < 2; visit++)
        {
            game.Open("PuzzleBot");
            game.Show.Play(8);
            Finger.Tap(Screen.Size * new Vector2(0.5f, 0.8f));
            game.Show.PlayUntil(() => Puzzle.Back.IsLeaving);

            Assert.Equal(0, Assert.Single(Puzzle.Analytics.Questions).QuestionCompleted);
        }
    }

    // The tray may have to be pulled first, as a child would.
    void Drop(Piece piece, Vector2 at)
    {
        for (var pull = 0; pull < 12 && !Tray.InSight.Contains(piece); pull++)
        {
            var (edge, way) = (piece.Object.Position.X + 1.2f, piece.Object.Position.Y > 0 ? -1.5f : 1.5f);
            Finger.Drag(Aim.World(edge, -way), Aim.World(edge, way));
            game.Show.Play(1);
        }
        Finger.Drag(piece, Aim.World(at.X, at.Y));
        game.Show.Play(0.5f);
    }

    void Open(string scene, string competency, int pieces)
    {
        game.OpenLesson(
            scene,
            row =>
                row.Competency == competency
                && (competency == "Jigsaw" ? row.CurriculumUnits : row.NumberOfQuestions).Equals($"{pieces}"),
            lentBy: "PuzzleBot"
        );
        if (scene == "PuzzleBotGame")
            game.Show.PlayUntil(() => InputController.InputAvailable && Tray.InSight.Any());
    }
}
