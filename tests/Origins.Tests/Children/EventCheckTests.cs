using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.Origins.Tests.Children;

/// <summary>A child leaves the art room again and again.</summary>
public sealed class EventCheckTests : ClassicTest, IZoreCollectionEventView
{
    static string Record => Path.Combine(DataSystemUtility.GetChildIDPath(), "ProgressionSystemData.json");

    readonly List<int> shown = [];
    ZoreCollectionView room = null!;
    Action? end;

    [Fact]
    public void New_points_are_shown_among_clouds_and_the_first_of_all_lead_to_a_comic()
    {
        LoadChild();
        OpenRoom();
        Assert.False(Leave().IsRunning);
        Progression.SetStarted();
        Assert.False(Leave().IsRunning);

        ActivityProgressRecorder.RecordArtAppCompletion("MEXICO_SKULL");
        Leave();
        Game.Show.PlayUntil(() => shown.Count == 1);
        Assert.NotNull(CloudTransitionHandlerInUICanvas.cloudTransitionHandlerInUICanvas);
        end!();
        Game.Show.PlayUntil(() => Scenes.Active.Name == "Comic");
        Assert.True(Rewards.Stories.IsFirstZoreStoryAvailable);

        OpenRoom();
        ActivityProgressRecorder.RecordArtAppCompletion("EGYPT_MASK");
        var leaving = Leave();
        Game.Show.PlayUntil(() => shown.Count == 2);
        Assert.True(leaving.IsRunning);
        end!();
        Game.Show.PlayUntil(() => !leaving.IsRunning);
        Assert.Null(CloudTransitionHandlerInUICanvas.cloudTransitionHandlerInUICanvas);
        Assert.True(shown[0] < shown[1]);
    }

    [Fact]
    public void Each_sibling_gets_the_comic_of_its_first_points()
    {
        for (var child = 0; child < 2; child++)
        {
            LoadChild(child);
            OpenRoom();
            Progression.SetStarted();
            ActivityProgressRecorder.RecordArtAppCompletion("MEXICO_SKULL");
            Leave();
            Game.Show.PlayUntil(() => shown.Count == child + 1);
            end!();
            Game.Show.PlayUntil(() => Scenes.Active.Name == "Comic");
        }
    }

    [Fact]
    public void A_child_that_is_gone_before_the_clouds_have_closed_keeps_what_its_level_gives()
    {
        ReachFirstLevel();
        Game.Show.Step();

        Assert.Equal((0, 1), (shown.Count, Rewards.Locations.LocationRewardLevel));
    }

    [Fact]
    public void A_level_is_on_the_disk_no_sooner_than_what_it_gives()
    {
        ReachFirstLevel();
        Assert.Equal(0, LevelOnDisk());
        Game.Show.Step();

        Assert.Equal(1, LevelOnDisk());
        Assert.True(
            File.GetLastWriteTimeUtc(Path.Combine(Folders.Settings, "settings.json"))
                <= File.GetLastWriteTimeUtc(Record)
        );
    }

    void IZoreCollectionEventView.ShowPointCollectionProgress(PointCollectionResponse response, Action ended)
    {
        shown.Add(response.Info.PointsAfter);
        end = ended;
    }

    void OpenRoom()
    {
        Game.Show.Write("Comic", () => { });
        Game.Show.Write("Room", Build, ZoreCollectionView.Needs);
        Game.Open("Room");

        void Build()
        {
            var check = new ProgressEventCheckHandler
            {
                ZoreCollectionEventView = this,
                FirstZoreCollectedComic = new(new SceneReference("Comic")),
                IsManual = true,
            };
            room = new StageObject("Room").Add(check).Object.Add(new ZoreCollectionView(check));
        }
    }

    static int LevelOnDisk() => RecordJson.Read<ProgressionSystemData>(Files.ReadText(Record)!)!._level;

    void ReachFirstLevel()
    {
        LoadChild();
        OpenRoom();
        Progression.SetStarted();
        for (var game = 0; game < 6; game++)
            ActivityProgressRecorder.RecordMinigameCompletion($"Game {game}");
        Game.Show.Step();
        Leave();
    }

    Routine Leave() => room.StartRoutine(room.CheckForZoreProgressEventAndResolve());
}
