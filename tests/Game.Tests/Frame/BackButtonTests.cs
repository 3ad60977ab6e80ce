using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Game.Tests;

public sealed class BackButtonTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_childs_tap_fades_the_sound_and_the_next_room_has_it_back(bool isTapped)
    {
        using var bench = new FrameBench();
        var game = bench.Begin();
        var leavings = 0;
        FrameBench.Back.Leaving += () => leavings++;

        if (isTapped)
            bench.Tap("back");
        FrameBench.Back.OnBackToMissionArea();
        bench.Show.Play(1.15f);
        Assert.Equal((true, isTapped, 1), (game.IsLoaded, FrameBench.Levels[0] < -10, leavings));

        bench.Show.PlayUntil(() => !game.IsLoaded, atMost: 0.3f);
        Assert.Contains(Find.All<PaperCover>(), cover => cover.Opening < 0.1f);
        bench.Show.Play(1);
        Assert.Equal((0, true), (FrameBench.Levels[0], Scenes.IsLoaded(FrameBench.Room)));
        Assert.Empty(Find.All<PaperCover>());
    }

    [Theory]
    [InlineData("completed", "preload load")]
    [InlineData("skipped", "skip load")]
    [InlineData("without questions", "skip load")]
    [InlineData("given up", "preload selection")]
    public void In_the_opening_experience_there_is_no_button_and_the_end_decides_the_way(string end, string way)
    {
        using var bench = new FrameBench(game: GameRehearsal.WithFamily());
        OEDataUtility.SetCheckpoint((OpeningExperienceEventType)9);
        List<string> steps = [];
        OEMissionAreaManager.PreloadMissionArea += () => steps.Add("preload");
        OEMissionAreaManager.PreloadMissionAreaForSkippedGame += () => steps.Add("skip");
        OEMissionAreaManager.LoadMissionArea += () => steps.Add("load");
        Scenes.Loaded += scene => steps.AddRange(scene.Name == "ChildProfileSelectionScn" ? ["selection"] : []);
        var template = end == "without questions" ? "Plum" : "GameOnly";
        DataHandler.Instance.SetData(null, null, null, new GameData { Game = "_Empty", Template = template });

        bench.Begin(seconds: 0.5f);
        Assert.Null(Find.Named("back"));
        FrameBench.Back.IsGameSkipped = end == "skipped";
        if (end == "completed")
            Find.First<MiniGame>()!.Analytics.CompleteGame();
        // Only the pause has a way out.
        if (end == "given up")
        {
            bench.Show.Play(2);
            bench.Pause();
            bench.Tap("back");
        }
        else
            FrameBench.Back.OnBackToMissionArea();
        bench.Show.Play(4);

        Assert.Equal(way, string.Join(' ', steps));
    }

    [Theory]
    [InlineData(BackButton.QAKey, "QAScreen")]
    [InlineData(BackButton.OpeningQAKey, "OpeningExperienceGames")]
    public void A_testers_game_returns_to_the_testers_screen_once(string flag, string screen)
    {
        using var bench = new FrameBench();
        if (!App.Game.Repertoire.Names.Contains(screen))
            bench.Show.Write(screen, () => { });
        Settings.SetInt(flag, 1);
        bench.Begin();

        bench.Tap("back");
        bench.Show.PlayUntil(() => Scenes.IsLoaded(screen), atMost: 2);

        Assert.Equal((0, 0), (Settings.GetInt(flag), FrameBench.Levels[0]));
    }

    [Theory]
    [InlineData("_Empty", true)]
    [InlineData("EyeExercise2", false)]
    public void What_was_opened_by_itself_still_finds_the_mission_area(string scene, bool isLeft)
    {
        using var game = new GameRehearsal();
        game.Open(scene);

        if (isLeft)
            FrameBench.Back.OnBackToMissionArea();

        game.Show.PlayUntil(() => Scenes.IsLoaded("MissionArea"));
        Assert.Empty(game.Show.Take(Severity.Warning));
    }
}
