using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Screens;
using Corvanta.MissionArea;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;
using static Corvanta.Dovodizudud.PellixRobin.PellixRobinAudioDB.NAME;

namespace Corvanta.Dovodizudud.Homeroom;

/// <summary>Brings the door to the mission area, has that area ready behind it, and takes the child through.</summary>
public sealed partial class HRMissionAreaDoorHandler(Doorway doorway) : Component
{
    const float SecondsToTheDoor = 2.5f;
    const float SecondsOfTheWay = 2;
    const float SecondsOfCover = 0.5f;

    SceneLoad? missionArea;
    bool isShowing;

    public Doorway Doorway => doorway;

    /// <summary>The mission area has opened beside the room.</summary>
    public bool HasLedOut => missionArea?.Scene != null;

    HomeRoomBindings Bindings => field ??= Object.Need<HomeRoomBindings>();

    public bool IsMissionAreaDoorShowing() => isShowing;

    /// <param name="showShortTimeline">The frame stands already, and only opens.</param>
    public Story ShowMissionAreaDoor(bool showShortTimeline)
    {
        var robin = Bindings.robinHandler;
        PreloadMissionArea();
        InputController.DisableInput();
        var lines = HomeRoom.AudioHandler.PellixRobinAudio.RobinGivesDoorDialogues;
        robin.SayDialogue(Array.FindAll(lines, IsNews).Random());
        robin.robinAnimator.Play(RobinMoves.GivesDoor);
        var opens = Wait.Seconds(SecondsToTheDoor);
        if (!showShortTimeline)
        {
            SFX_RobinSnapMovement.Play();
            yield return Wait.Seconds(1.5f);
            PopDown.Play();
            doorway.FoldUp();
        }
        yield return opens;
        isShowing = true;
        PipeOut.Play();
        yield return doorway.Leaf.Play(Doorway.SlideDown);

        ShowMissionAreaInstantly();
        SFX_PortalDoorParticles.Play();
        InputController.EnableInput();
        StartRoutine(RunScaffolding());
    }

    // Whoever has just been told that bots are hiding need not hear it again.
    bool IsNews(PellixRobinAudioDB.NAME line) =>
        Bindings.Voice.LastLine is not { } last
        || (last is RobinScatterbotHint or RobinHidingAgain ? line != RobinGivesDoor5 : line != last);

    public void ShowMissionAreaInstantly()
    {
        isShowing = true;
        Show();
        doorway.Leaf.Play(Doorway.Open);
        doorway.Glow.Play();
        EnableDoor();
    }

    /// <summary>It shuts behind a child who has come home.</summary>
    public Story ShowDoorClosing()
    {
        Show();
        // Behind the closed gate it takes a knock, and leads nowhere.
        EnableDoor();
        var closing = doorway.Leaf.Fire(Doorway.SlideUp);
        yield return Wait.Seconds(1);
        SFX_MADoorClose.Play();
        yield return closing;
    }

    public void Show() => doorway.Stand();

    public void EnableDoor() => doorway.Reach.Enabled = doorway.Interactable.Enabled = true;

    public void DisableDoor() => doorway.Reach.Enabled = doorway.Interactable.Enabled = false;

    public void PreloadMissionArea()
    {
        if (missionArea is not { Failed: false })
            missionArea = Bundles.SceneManager.LoadSceneAsync(
                MissionAreaManager.SceneName,
                LoadMode.Additive,
                null,
                activateOnLoad: false
            );
    }

    /// <summary>Afterwards either <see cref="HasLedOut"/>, or the child is back in the room and can try again.</summary>
    public Story OnDoorTapped()
    {
        InputController.DisableInput();
        StopRoutine(nameof(RunScaffolding));
        ClearCollectedScatterbots();
        PortalScaleUp.Play();
        MissionAreaManager.SetTransitionState(TransitionStates.FromHomeRoom);
        yield return Wait.For(TransitionToMissionArea());
    }

    public static void ClearCollectedScatterbots() => Trip.Forget();

    public static void FadeOutMusicAndSFX(float seconds)
    {
        foreach (var clip in Enum.GetValues<HomeroomAudioDB.NAME>())
            if (clip is not (PortalScaleUp or SFX_RobinWave) && clip.IsPlaying())
                clip.FadeOut(seconds);
    }

    public Beat UnloadHomeroom(string sceneName)
    {
        Bindings.sceneTransitionHandler.UncoverWhenGone().Forget();
        Bundles.SceneManager.UnloadScene(CommonScene.SceneName);
        return Bundles.SceneManager.UnloadScene(sceneName) ?? Wait.Frame;
    }

    Story TransitionToMissionArea()
    {
        var settings = Bindings.settings;
        FadeOutMusicAndSFX(0.5f);
        yield return Wait.Seconds(settings.missionAreaPreviewPreScaleDelay);
        doorway
            .ScaleTo(settings.missionAreaPreviewScaleAmount, settings.missionAreaPreviewScaleTime)
            .Eased(Ease.InQuad);
        Bindings.homeRoomCamera.LookAt(
            DoorwayScenery.Threshold + Doorway.Middle,
            2.4f,
            settings.missionAreaPreviewScaleTime + 0.3f
        );
        yield return Wait.Seconds(SecondsOfTheWay - SecondsOfCover - settings.missionAreaPreviewPreScaleDelay);
        yield return Wait.While(() => Bindings.Voice.SecondsLeft > SecondsOfCover);
        yield return Bindings.sceneTransitionHandler.Cover();
        HomeRoomPortal.Events.Raise(nameof(HomeRoomPortal.OnLoadMissionArea), this);

        for (var tries = 0; tries < 2 && !HasLedOut; tries++)
        {
            PreloadMissionArea();
            yield return missionArea?.Activate() ?? Wait.Frame;
        }
        if (!HasLedOut)
        {
            yield return Wait.For(TurnBack());
            yield break;
        }
        Bindings.Room.IsOn = false;
        Scenes.Active = missionArea!.Scene!;
        HomeRoomPortal.Events.Raise(nameof(HomeRoomPortal.OnTransitionToMissionArea), this);
    }

    Story TurnBack()
    {
        Log.Warning("The mission area does not open: the child stays at home.");
        Tweens.Of(Bindings.homeRoomCamera).Kill();
        Bindings.cameraController.FocusOnHomeroomInstantly();
        doorway.ScaleTo(1);
        Background.Play();
        SFX_HomeroomAmbience.Play();
        yield return Bindings.sceneTransitionHandler.Uncover();
        InputController.EnableInput();
        StartRoutine(RunScaffolding());
    }
}
