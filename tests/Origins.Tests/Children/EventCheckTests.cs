using Corvanta.ProgressionSystem.Impl;
using Corvanta.Zadarid.LostCompass;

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

    /// <summary>The third one gives a bunny.</summary>
    [Fact]
    public void A_level_is_on_the_disk_no_sooner_than_what_it_gives_and_the_server_hears_of_it_last()
    {
        ReachFirstLevel();
        Assert.Equal(0, LevelOnDisk());
        Game.Show.Step();
        Assert.Equal(1, LevelOnDisk());
        List<int> levelsAsTheServerHears = [];
        var (bunnies, record) = (Path.Combine(DataSystemUtility.GetChildIDPath(), "pet_save.txt"), Record);
        Wire.Lay().Passing = path =>
        {
            if (path.Contains("editChildProfile"))
                levelsAsTheServerHears.Add(RecordJson.Read<ProgressionSystemData>(File.ReadAllText(record))!._level);
        };

        for (var level = 2; level <= 3; level++)
        {
            for (var game = 0; game < 6; game++)
                ActivityProgressRecorder.RecordMinigameCompletion($"Game {level} {game}");
            ProgressEventCheckHandler.Ask();
            Game.Show.Play(1);
        }

        Assert.Equal(3, LevelOnDisk());
        Assert.Contains("\"IsItTimeToCatchBunny\":true", File.ReadAllText(bunnies).Replace(" ", ""));
        foreach (var gift in new[] { bunnies, Path.Combine(Folders.Settings, "settings.json") })
            Assert.True(File.GetLastWriteTimeUtc(gift) <= File.GetLastWriteTimeUtc(Record), gift);
        Assert.Equal([2, 3], levelsAsTheServerHears.Distinct());
    }

    [Fact]
    public void A_level_that_is_reached_twice_brings_one_grade()
    {
        ComeBackFromFirstVisit();
        for (var level = 1; level <= 3; level++)
        {
            for (var game = 0; game < 6; game++)
                ActivityProgressRecorder.RecordMinigameCompletion($"Game {level} {game}");
            LosePowerAfter(() => ProgressEventCheckHandler.Ask());

            Assert.Equal((level, 2 + level), (Progression.CurrentLevel, Child.level));
        }
    }

    [Fact]
    public void A_story_that_begins_anew_twice_brings_one_grade()
    {
        ComeBackFromFirstVisit();
        LosePowerAfter(LostCompassEvents.InitiateReplay);

        Assert.Equal((false, 3), (Progression.IsStarted, Child.level));
    }

    // The map room has raised it, and it has played nothing yet.
    void ComeBackFromFirstVisit()
    {
        LoadChild();
        LostCompassEvents.IntroComplete();
        Game.Show.Step();
        DataSystem.OriginsGradeUp(isEarned: false);
        Game.Show.Step();
        LoadChild();
    }

    // The grade is on the disk by then, and the level is not. The child comes back to where it was, and does it again.
    void LosePowerAfter(Action deed)
    {
        Game.Show.Step();
        var before = Files.ReadText(Record)!;
        deed();
        Game.Show.Step();
        Game.Show.Finish(Files.Save(Record, before));
        LoadChild();
        deed();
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
