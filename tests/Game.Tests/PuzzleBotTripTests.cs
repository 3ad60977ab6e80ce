using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.PuzzleBot;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Game.Tests;

/// <summary>The puzzle bot as a child meets it: from the mission area to its puzzle, and back.</summary>
public sealed class PuzzleBotTripTests : IDisposable
{
    readonly GameRehearsal game = new();

    static int Pouch => VadavizezasProgressionDataUtility.Load<PouchData>().Count;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_mended_puzzle_bot_rides_home_in_the_pouch()
    {
        MeetPatch();

        game.Show.LetPlay(Temper.Clever, until: () => Pouch == 1);

        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void A_puzzle_that_is_left_half_done_is_as_good_as_new_when_its_bot_comes_again()
    {
        MeetPatch();
        game.Show.LetPlay(Temper.Clever, until: () => Find.First<PuzzleGame>()?.Board.Right == 2);

        new Finger(game.Show).Tap(Find.Named("Back button")!.GetInChildren<Button>()!);
        game.Show.PlayUntil(() => STBState.Instance.SelectedBot == null && InputController.InputAvailable);

        Assert.Equal(0, Pouch);
        game.Show.LetPlay(Temper.Clever, until: () => Pouch == 1);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    void MeetPatch()
    {
        Settings.SetInt(BotManager.ShowPuzzleBotKey, 1);
        game.Open(MissionAreaManager.SceneName);
        game.Show.PlayUntil(() => InputController.InputAvailable);
        Find.First<BotManager>()!.DebugPuzzleBotIntro();
    }
}
