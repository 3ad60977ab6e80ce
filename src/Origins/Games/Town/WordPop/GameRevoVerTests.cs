using Corvanta.OriginDataSystem;
using Corvanta.Zadarid;
using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;

namespace Corvanta.Games.Town.WordPop;

public sealed class GameRevoVerTests
{
    [Theory]
    [InlineData(Temper.Clever, TWO_PLAYER, UI_CONTROLL_LEFT_SIDE, 0)]
    [InlineData(Temper.Clumsy, ONE_PLAYER, UI_CONTROLL_RIGHT_SIDE, 1)]
    [InlineData(Temper.Quiet, ONE_PLAYER, UI_CONTROLL_LEFT_SIDE, 0)]
    [InlineData(Temper.Tapping, TWO_PLAYER, UI_CONTROLL_LEFT_SIDE, 2)]
    [InlineData(Temper.Watching, ONE_PLAYER, UI_CONTROLL_LEFT_SIDE, 2)]
    public void Every_child_comes_down_to_the_park(Temper temper, int players, int side, int stagesDone)
    {
        using var game = Prepared(players, side);
        RevoVerStatus.StagesDone = stagesDone;
        game.Show.Open("GameRevoVer");

        game.Show.LetPlay(temper);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
        Assert.Equal((true, 0), (RevoVerStatus.IsPractised, RevoVerStatus.StagesDone));
        Assert.False(Rewards.ShouldTriggerRevoVer);
    }

    [Fact]
    public void Who_leaves_while_the_last_words_float_down_has_won_all_the_same()
    {
        using var game = Prepared(ONE_PLAYER);
        RevoVerStatus.StagesDone = 2;
        game.Show.Open("GameRevoVer");
        PretendChild.Start(Temper.Clever, Scenes.Named("GameRevoVer")!);

        game.Show.PlayUntil(() => RevoVerStatus.StagesDone == 0, atMost: 600);

        Assert.True(InGame.IsWon);
        Assert.False(Rewards.ShouldTriggerRevoVer);
        // Nobody has asked for the second word of the stage.
        Assert.DoesNotContain(
            "GameRevoVer",
            Settings.GetText("PedagogyFields_P" + Constants.USER_CHILD_PROFILE_ID) ?? ""
        );
    }

    static GameRehearsal Prepared(int players, int side = UI_CONTROLL_LEFT_SIDE)
    {
        var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("GameRevoVer"));
        (NO_OF_PLAYER, UI_CONTROLL_SIDE) = (players, side);
        return game;
    }
}
