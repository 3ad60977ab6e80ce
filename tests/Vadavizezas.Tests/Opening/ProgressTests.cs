using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Vadavizezas.Tests.Opening;

public sealed class ProgressTests : IDisposable
{
    readonly Rehearsal show = new();

    public ProgressTests() => DataSystem.InitUser();

    static OpeningExperienceSaveData Progress => OpeningExperienceSaveData.GetInstance();

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData(0, OEDataUtility.OE_FRONTDOOR)]
    [InlineData(1, OEDataUtility.OE_FIRSTTIMEINHOMEROOM)]
    [InlineData(2, OEDataUtility.OE_MISSIONAREA_1)]
    [InlineData(8, OEDataUtility.OE_MISSIONAREA_1)]
    [InlineData(9, OEDataUtility.OE_MISSIONAREA_2)]
    [InlineData(40, OEDataUtility.OE_MISSIONAREA_2)]
    [InlineData(41, OEDataUtility.OE_HOMEROOMWRAPUP)]
    public void A_child_goes_on_in_the_room_where_it_stopped(int checkpoint, string room)
    {
        OEDataUtility.SetCheckpoint((OpeningExperienceEventType)checkpoint);
        Assert.Equal(room, OEDataUtility.GetNextSceneToPlayInOpeningExperience());
    }

    [Fact]
    public void A_game_that_has_ended_is_booked_once_with_its_bot()
    {
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.Game01Selected);
        OEDataUtility.Change(progress => (progress.LastPickedGame, progress.LastSelectedBot) = (1, 0));
        OEGameDataController.SaveGameData();
        Assert.Empty(Progress.GamesCompleted);

        OEDataUtility.Change(progress => (progress.LastPickedGame, progress.LastSelectedBot) = (1, 0));
        Assert.Equal(OEDataUtility.OE_MISSIONAREA_2, OEDataUtility.GetNextSceneAfterOEGameCompletion());
        OEGameDataController.SaveGameData();
        OEGameDataController.SaveGameData();
        Assert.Equal([1], Progress.GamesCompleted);
        Assert.Equal([0], Progress.BotsCollected);
    }

    [Fact]
    public void Testers_can_start_in_the_middle()
    {
        OEDataUtility.SetupSaveData(OpeningExperienceEventType.Bot2CollectionSequence);
        Assert.Equal([0, 1], Progress.BotsCollected);
        Assert.Equal([0, 1, 2, 3], Progress.GamesCompleted);
        Assert.Equal((3, 2, true), (Progress.LastPickedGame, Progress.LastSelectedBot, Progress.WasLastGameCompleted));

        OEDataUtility.SetupSaveData(OpeningExperienceEventType.MissionAreaIntro);
        Assert.Empty(Progress.BotsCollected);
        Assert.Equal(-1, Progress.LastPickedGame);
    }

    [Theory]
    [InlineData("A", "Doors Train Frogs")]
    [InlineData("A", "Beetles Doors Frogs", "Beetles")]
    [InlineData("E", "Frogs")]
    public void Each_place_gets_its_first_game_that_is_built_and_no_game_comes_twice(
        string bucket,
        string games,
        params string[] builtLater
    )
    {
        foreach (var game in builtLater.Concat(["Doors", "Train", "Frogs"]))
            show.Write(game, () => { });
        DataUtility.user!.Bucket = bucket;
        OEDataUtility.Initialize();
        DataUtility.AllOpeningExperienceGameData.AddRange(
            OEGameData.Playable([
                Row("1", "1", "Beetles"),
                Row("1", "1", "Doors"),
                Row("1", "2", "Doors"),
                Row("1", "2", "Train"),
                Row("1", "3", "Frogs"),
                Row("1", "4", "Never built"),
                Row("3", "1", "Frogs"),
            ])
        );
        var offers = new OEGameDataController { _numOfGameOptions = 9 };
        Assert.Equal(games.Split(' '), offers.GetGamesToPlay().Select(row => row.Game));
    }

    static OEGameData Row(string bucket, string order, string game) =>
        new()
        {
            Game = game,
            Bucket = GameCellData.Of(bucket),
            GameOrder = GameCellData.Of(order),
        };
}
