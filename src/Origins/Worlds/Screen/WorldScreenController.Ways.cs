using Corvanta.Onboarding.AppFlow.Controller;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.WorldScreens.Impl;

// The ways into the game, and out of the world.
public abstract partial class WorldScreenController
{
    const string HQ = ProfileSceneSelector.HQ;

    bool isLeaving;

    public virtual bool OnGameLoading()
    {
        StopAffordance();
        menu.SlideUp();
        Constants.CURRENT_GAME_SCENE = GameName;
        Constants.IS_CURRENT_GAME_COMPLETED = false;
        Game.GetGradeDataForCurrentGradeIndex().Started++;
        DataSystem.SaveCurrentGameData(GameName);
        Constants.CURRENT_LEVEL = Child.level;
        PostAnalytics(hasStarted: true);
        return false;
    }

    /// <summary>They stay closed until the game is there.</summary>
    public Story CloseClouds()
    {
        yield return clouds.Close(CloudTransitionHandlerInUICanvas.Seconds);
        Object.Add(Cue.End());
        clouds.OpenOnNextScene();
    }

    /// <summary>The child has chosen the game. False if it is led to something else first.</summary>
    internal bool MayChooseGame()
    {
        LeadToFact();
        return !ShouldStartFactoidUncoverFlow && !Facts.IsScreeenCoveredByFactoid;
    }

    /// <summary>The child is about to leave. Nothing else begins here any more, not even a rest for its eyes.</summary>
    internal void FallSilent()
    {
        eyeRobot.AllowEyeRobot = false;
        VisualTransitionsCount++;
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 1);
    }

    void LeaveBy(string button)
    {
        StartRoutine(GoBack());
        WorldReports.Tapped(button);
    }

    public Story GoBack()
    {
        if (isLeaving)
            yield break;
        isLeaving = true;
        FallSilent();
        yield return Wait.Seconds(1);
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        if (Constants.CURRENT_LEVEL >= 2 && WorldName == "Moon")
            DataSystem.IsComingFromProfileSelection = true;
        LoadNextSceneWithCanvasFade(
            Constants.CURRENT_LEVEL < 2 ? ChildProfileSelectionStateController.SceneName : HQ,
            fadeColor: BLUE
        );
    }

    // By way of the globe. Who has been through all worlds rises a grade, and sees them again.
    Story GoOnToNextWorld()
    {
        menu.VodoButtonForGradeOne.Interactable = false;
        Settings.SetInt("CurrentGameStarted", 0);
        Facts.DestroyFueHand();
        ProfileHandlingBackendMethods.UpdateWorldData(Child.profID, Constants.NEXT_WORLD_ENABLE).Forget(this);
        if (Constants.NEXT_WORLD_ENABLE == 1)
            ProfileHandlingBackendMethods
                .UpdateCurrentLevelDataForChildProfile(Child.profID, Child.level + 1)
                .Forget(this);
        pellix.PopPellixDown();
        yield return Wait.Until(() => pellix.IsPellixOffScreen);
        isLeaving = true;
        FallSilent();
        LoadNextSceneWithCanvasFade(MapRoom.UnlockingMapRoom.SceneName, fadeColor: BLUE);
    }
}
