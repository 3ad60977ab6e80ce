using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.MissionArea;
using Corvanta.Vadavizeza.Certificate;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;
using Flow = Corvanta.ProfileToGameFlow.ProfileToGameFlow;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The usual visit. Here are its two arrivals.</summary>
public partial class StandardHomeRoomEventHandlerStrategy(HomeRoomBindings bindings) : EventHandlerStrategy
{
    public HomeRoomBindings Bindings => bindings;

    protected bool FromMissionArea { get; set; }

    protected PellixRobinHandler Robin => bindings.robinHandler;

    HRMissionAreaDoorHandler Door => bindings.missionAreaDoorHandler;

    HomeRoomFeatureHandler Features => bindings.featureHandler;

    HomeroomScaffoldingHandler Hints => bindings.scaffoldingHandler;

    ScatterbotCollectionHandler Collection => bindings.scatterbotCollectionHandler;

    HomeRoomSettings Tuning => bindings.settings;

    public override Story HandleFrontDoorTransitionCompleteEvent()
    {
        yield break;
    }

    public override Story HandleEnterHomeroomFromFrontDoorEvent(HomeRoomEventHandler eventHandler)
    {
        FromMissionArea = false;
        InitializeHomeroom();
        Features.SetActiveFeatures(warmUp: false);
        bindings.cameraController.FocusOnRobin();
        yield return Wait.Seconds(0.5f);
        // Somebody in the table wants to come out.
        foreach (var push in (float[])[0.06f, 0.13f])
        {
            Tap.Play();
            yield return bindings.TableAnimator.Punch(new Vector2(0.02f, push), 0.5f, 8);
        }
        yield return Wait.For(Robin.HandleRobinIntro(fromMissionArea: false));
        eventHandler.OnEnterHomeRoomComplete(fromMissionArea: false);
    }

    public override Story HandleEnterHomeroomFromMissionAreaEvent(HomeRoomEventHandler eventHandler)
    {
        var hasSounds = false;
        FromMissionArea = true;
        bindings.cameraController.FocusOnHomeroomInstantly();
        bindings.sceneTransitionHandler.ShowTransitionScreen();
        HomeRoomSceneTransition.LoadCommonHomeroomAssets(() => hasSounds = true);
        yield return Wait.Until(() => hasSounds && !Scenes.IsLoaded(MissionAreaManager.SceneName));

        InitializeHomeroom();
        Features.SetActiveFeatures(warmUp: true);
        bindings.environmentHandler.WarmUpEnvironment();
        Idle(PellixIdleType.PreDoorIdle);
        StartRoutine(Door.ShowDoorClosing());
        // A knock asks for the next trip.
        Door.Doorway.Interactable.OnTouch += Collection.Hurry;
        Collection.ShowRurizu();
        yield return Wait.For(Robin.HandleRobinIntro(fromMissionArea: true));
        yield return Wait.For(bindings.sceneTransitionHandler.FadeIntoHomeroom());

        SFX_HomeroomReturnCameraZoomOut.Play();
        yield return Wait.For(
            Collection.HandleScatterbotCollection(Tuning.ForceCollectScatterbots ? eventHandler.debugCollectedBots : 0)
        );
        HighlightHomeroomFeatures(playAudio: false);
        Certificates.RenewLearningPlan().Forget(this);
        Certificates.SendDueLetters().Forget();
        if (!ShouldTransition())
        {
            yield return Wait.For(ShowDoor(isShort: true));
            if (!Door.IsMissionAreaDoorShowing())
                yield break;
            Hints.RunHomeroomElementsScaffoldingRoutine(Features.ActiveFeatures, bindings.TableAnimator, bindings.Door);
        }
        eventHandler.OnEnterHomeRoomComplete(fromMissionArea: true);
    }

    public override Story HandleEnterHomeroomComplete()
    {
        if (!FromMissionArea)
            yield return Wait.For(OpenTheRoom());
        yield return Wait.For(CheckAndTransitionToOrigins());
    }

    public override void HandleFeaturesInitialized()
    {
        if (FromMissionArea)
            return;
        HighlightHomeroomFeatures(playAudio: true);
        Robin.StopLookingAtFeatures();
    }

    public void HighlightHomeroomFeatures(bool playAudio)
    {
        bindings.outlineComponents.ForEach(outline => outline.ShowOutline(playAudio));
        bindings.TableAnimator.Fire(RobinsTable.Enter);
    }

    /// <summary>Until there is a classic half, a child who has played it all stays and revises.</summary>
    public bool ShouldTransition() =>
        Tuning.ForceTransitionToOrigins || (Flow.ClassicHalf != null && DataSystem.CheckForGraduation());

    /// <summary>A child who has played all of this half is fetched by Pellix.</summary>
    public Story CheckAndTransitionToOrigins()
    {
        if (!ShouldTransition())
            yield break;
        InputController.DisableInput();
        bindings.BackButton.IsOn = false;
        bindings.pellixIdleController.StopPellixIdleRoutine();
        yield return Wait.For(Graduation.Play(bindings));
        yield return bindings.sceneTransitionHandler.FadeIntoOrigins();
        AnalyticsManager.Instance.AnalyticsSystemEvent(AnalyticsEventCodes.VadavizezasEnded, duration: -1);
        OriginsTransitions.BeginTransitionToOriginsAfterVadavizezasComplete();
    }

    /// <summary>The room shows and sounds, and takes no touch yet. The next trip is chosen.</summary>
    protected void InitializeHomeroom()
    {
        bindings.Room.IsOn = bindings.BackButton.IsOn = true;
        InputController.DisableInput();
        if (!Background.IsPlaying())
            Background.Play();
        SFX_HomeroomAmbience.Play();
        bindings.HrMissionAreaPreview.SelectAndLoadArea().Forget(this);
    }

    Story OpenTheRoom()
    {
        InputController.DisableInput();
        StartRoutine(Robin.SnapFingersRoutine());
        yield return Wait.Seconds(Tuning.preZoomOutDelay);
        yield return bindings.cameraController.FocusOnHomeroom(Tuning.robinZoomOutTime);
        bindings.environmentHandler.StartEnvironment();
        yield return Wait.Seconds(Tuning.delayBeforeRevealFeatures);
        StartRoutine(Features.RevealFeatures());
        yield return Wait.For(Robin.WaitForFeaturesToReveal());

        ScatterbotCollectionHandler.HandleScatterbotCollectionAfterFrontDoor();
        Idle(PellixIdleType.PreDoorIdle);
        Hints.RunHomeroomElementsScaffoldingRoutine(Features.ActiveFeatures, bindings.TableAnimator, bindings.Door);
        AskForRobin(true);
        InputController.EnableInput();
        // Those that the child brought home last time are gone.
        if (Trip.HasBroughtAny && !ShouldTransition() && !Countdown.IsTooLateToInvite)
            Robin.SayDialogue(PellixRobinAudioDB.NAME.RobinHidingAgain);
    }

    void Idle(PellixIdleType type) => bindings.pellixIdleController.InitializePellixIdleRoutine(type);
}
