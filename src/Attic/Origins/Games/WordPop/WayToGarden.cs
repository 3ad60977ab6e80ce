using Corvanta.LoadingScreens;
using Corvanta.OriginDataSystem;
using DataSystem = Corvanta.OriginDataSystem.DataSystem;

namespace Corvanta.Games.Town.WordPop;

/// <summary>From the film after the flight on to the bunnies' garden. It is a stop on the way there, too.</summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class WayToGarden : Storyboard
{
    const string SceneName = "GameRevoVerVideo_RamCleaningBeforeFB";
    const string Garden = "GameDaderIravi";
    const int FirstLevelOfGarden = 3;

    /// <summary>What is missing is fetched first. Younger children go to the map room.</summary>
    public static void LaunchGameDaderIravi()
    {
        var isMissing = DataSystem.ShouldDownloadResourceForBucketGrading();
        if (Constants.CURRENT_LEVEL < FirstLevelOfGarden)
        {
            FadeTo(isMissing ? "ResourceCheckBeforeMapRoom" : GameRevoVer.MapRoom);
            return;
        }
        (Constants.LAUNCH_WORLD_SCREEN, Constants.CURRENT_GAME_SCENE) = (false, Garden);
        DataSystem.SetCurrentGameData(Garden);
        if (isMissing)
            FadeTo("DaderIraviResourceCheck");
        else
            Scenes.Load(SceneName);
    }

    protected override void Cast() => Object.Add(new Intermission());

    protected override Story Play()
    {
        yield return Wait.Seconds(0.5f);
        Intermission.GoOnTo(Garden);
    }

    static void FadeTo(string scene) =>
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(scene, LoadSceneWithCanvasFading.BLUE);
}
