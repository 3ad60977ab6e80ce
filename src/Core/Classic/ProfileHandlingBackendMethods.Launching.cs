using Corvanta.ServerSystem;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Core;

// The ways into the classic worlds and games.
public sealed partial class ProfileHandlingBackendMethods
{
    const int FirstWorld = 1;
    const int GradeAfterTheLast = 2;

    public static void LaunchLoadingScene() => Scenes.Load(Loading.SceneName);

    /// <summary>What a child waits for while classic content is fetched.</summary>
    /// <param name="loadingTime">In seconds, like the last.</param>
    public static Task PostLoadingDataToServer(int loadingTime, int percentage, int timeOnCurrentPercentage) =>
        PostInSession(
            ServerAPI.UpdateLoadingData,
            ("loading_screen_time_spent", $"{loadingTime}"),
            ("loading_screen_percent", $"{percentage}"),
            ("time_spent_on_current_percent", $"{timeOnCurrentPercentage}")
        );

    public static Task PostRestartLoadingDataToServer(bool appeared) =>
        PostInSession(ServerAPI.UpdateLoadingData, ("restart_loading_pop_shown", $"{appeared}"));

    /// <summary>Opens a game, or any other classic scene, with a pause for memory before it.</summary>
    public static Story LaunchGame(string sceneName, float delay = 0)
    {
        yield return Wait.Seconds(delay);
        (Constants.CURRENT_GAME_SCENE, Constants.LAUNCH_WORLD_SCREEN) = (sceneName, false);
        LaunchLoadingScene();
    }

    /// <summary>The child comes back to its half after a pause for downloads.</summary>
    public static void LaunchCurrentWorld(int currentWorldIndex)
    {
        (Constants.CURRENT_SELECTED_WORLD, Constants.LAUNCH_WORLD_SCREEN) = (currentWorldIndex, true);
        if (ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform == Constants.PLATFORM_ORIGIN)
            ProfileToGameFlow.ProfileToGameFlow.CheckMapRoomToLaunch();
        else
            ProfileToGameFlow.ProfileToGameFlow.LaunchVadavizezas(fromKidsOnlyScreen: false);
    }

    /// <summary>The menu before the talking robot's game is for developers. With this setting at 0 it goes on by itself.</summary>
    public static void ShowVedud()
    {
        Settings.SetInt("VedudDebug", 0);
        LoadNextSceneWithCanvasFade("VedudMenu", BLUE);
    }

    /// <summary>Shows the popup that offers to begin anew, if the child has been through every level.</summary>
    public static void CheckWhetherLastLevelCompleted()
    {
        if (Constants.CURRENT_LEVEL > Constants.MAX_NO_OF_LEVEL && Find.Named("FinalLevelEnding(Clone)") == null)
            Screens.FinalLevelEndingPrefab?.Copy();
    }

    /// <summary>That popup's button.</summary>
    [Operation]
    public static void PlayAgain()
    {
        UpdateWorldData(Constants.USER_CHILD_PROFILE_ID, FirstWorld).Forget();
        UpdateCurrentLevelDataForChildProfile(Constants.USER_CHILD_PROFILE_ID, GradeAfterTheLast).Forget();
        Find.Named("FinalLevelEnding(Clone)")?.Destroy();
    }
}
