using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Onboarding.AppFlow.State;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Core;

/// <summary>The ways into the classic worlds and games.</summary>
public static class ClassicWays
{
    extension(ProfileHandlingBackendMethods)
    {
        public static void LaunchLoadingScene() => Scenes.Load(Loading.SceneName);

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

        public static void DestroySyncing()
        {
            Find.Named("SyncingUpdatingFolder(Clone)")?.Destroy();
            MainFlow.SwitchTo(new ChildProfileSelectionState(), new ChildProfileSelectionStateController());
        }
    }
}
