using Corvanta.Game.Tests;

namespace Corvanta.Games.Castle;

public sealed class PieceTests
{
    [Theory]
    [InlineData("Castle Bells")]
    [InlineData("Martian Bells")]
    [InlineData("Split Messenger")]
    public void Who_has_gone_finds_one_piece_in_its_place_tomorrow_too_and_leaves_the_next_to_somebody_who_is_there(
        string scene
    )
    {
        using var game = new GameRehearsal();
        Open();
        game.Show.PlayUntil(() => Find.First<MiniGame>()!.Guide.HasSaid(Moment.Task) && InputController.InputAvailable);
        var before = PiecesInPlace();

        game.Show.PlayUntil(() => Find.First<Nap>() != null, atMost: 200);

        Assert.Equal(before + 1, PiecesInPlace());
        game.Restart();
        Open();
        game.Show.PlayUntil(() =>
            InputController.InputAvailable && Find.All<Piece>().Exists(piece => piece.Place == null)
        );
        Assert.Equal(before + 1, PiecesInPlace());

        // Who repeats a lesson may fill a whole saucer with one.
        void Open() => game.OpenLesson(scene, change: row => row.GameFunction.SetCurrentData("T"));
    }

    [Theory]
    [InlineData("Knight Keys")]
    [InlineData("Alien Keys")]
    public void Whoever_has_half_a_key_has_it_tomorrow_too(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        game.Show.LetPlay(Temper.Clever, until: () => PiecesInPlace() == 1);

        game.Restart();
        game.Open(scene);
        game.Show.PlayUntil(() =>
            InputController.InputAvailable && Find.All<Piece>().Exists(piece => piece.Place == null)
        );

        Assert.Equal(1, PiecesInPlace());
    }

    static int PiecesInPlace() => Find.All<Piece>().Count(piece => piece.Place != null);
}
