using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.Homeroom.Rurizu;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The director of the room. It chooses the story of this visit, and hands it all that happens.</summary>
public sealed class HomeRoomEventHandler(HomeRoomBindings bindings) : Component
{
    EventHandlerStrategy strategy = null!;
    StageObject? gate;
    bool isCloseUpOpen;
    bool isLeaving;

    /// <summary>The tuning of the room that is open.</summary>
    public static ref HomeRoomSettings? Settings => ref Theatre.Keep<State>().Of<HomeRoomSettings?>(null);

    /// <summary>An open close-up closes on this.</summary>
    public static event Action? OnBackButtonPressed
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public HomeRoomBindings Bindings => bindings;

    public required EventHandlerStrategy StandardEventHandlerStrategy { get; init; }

    public RurizuHomeRoomEventHandlerStrategy? RurizuEventsEventHandlerStrategy { get; init; }

    /// <summary>Opened by itself, the room acts as if the child came back from a trip.</summary>
    public bool debugHomeRoomReturn { get; init; }

    /// <summary>How many bots come home when the settings force that.</summary>
    public int debugCollectedBots { get; init; } = 5;

    public static void PlayAmbientSFX() => HomeroomAudioDB.NAME.SFX_HomeroomAmbience.Play();

    public void FromFrontDoor() => Arrive(strategy.HandleEnterHomeroomFromFrontDoorEvent(this));

    public void FromMissionArea()
    {
        AnalyticsManager.Instance.OnMissionAreaEnded();
        Arrive(strategy.HandleEnterHomeroomFromMissionAreaEvent(this));
    }

    public void OnEnterHomeRoomComplete(bool fromMissionArea)
    {
        if (fromMissionArea)
            strategy.HandleFeaturesInitialized();
        StartRoutine(strategy.HandleEnterHomeroomComplete());
    }

    /// <summary>Out of a close-up, or else out of the room to the choice of children.</summary>
    public void GoBack()
    {
        if (!isCloseUpOpen && !isLeaving && !Theatre.Keep<Burst>().IsSpent)
            Leave().Start(this);
        Events.Raise(nameof(OnBackButtonPressed), this);
    }

    public void EnableInputController()
    {
        if (gate != null)
            return;
        gate = Object.Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false }).Object;
        // The gate knows nothing of this one: behind it, whatever is touched still bounces.
        gate.Add(new ColliderCaster());
    }

    protected override void OnCreated()
    {
        Settings = bindings.settings;
        bindings.backButtons.canvasBackButton.Clicked.Add(GoBack);
        bindings.backButtons.worldSpaceBackButton.Clicked.Add(GoBack);
        bindings.missionAreaDoorHandler.Doorway.Interactable.OnTap += OnMissionAreaDoorTapped;
    }

    protected override void OnEnabled()
    {
        AnalyticsManager.Instance.OnHomeRoomEnter();
        strategy = SelectStrategy();
        ScatterbotCollectionHandler.OnCollectionComplete += strategy.HandleFeaturesInitialized;
        HomeRoomPortal.OnTransitionToHomeRoom += FromMissionArea;
        FrontDoorSceneTransition.OnFrontDoorUnloaded += FromFrontDoor;
        HomeRoomFeatureHandler.OnFeaturesInitialized += OnFeaturesInitialized;
        PellixRobinHandler.OnRobinTap += OnRobinTapped;
        PellixRobinHandler.OnTableTap += OnTableTapped;
        ZoomedInFeature.OnFeatureZoomIn += SetZoomedInFeature;
        ZoomedInFeature.OnFeatureZoomOut += ResetZoomedInFeature;
    }

    protected override void OnFirstFrame()
    {
        if (gate == null && WasHomeRoomRunDirectly())
            StartRoutine(ArriveFromNowhere());
    }

    protected override void OnDisabled()
    {
        ScatterbotCollectionHandler.OnCollectionComplete -= strategy.HandleFeaturesInitialized;
        HomeRoomPortal.OnTransitionToHomeRoom -= FromMissionArea;
        FrontDoorSceneTransition.OnFrontDoorUnloaded -= FromFrontDoor;
        HomeRoomFeatureHandler.OnFeaturesInitialized -= OnFeaturesInitialized;
        PellixRobinHandler.OnRobinTap -= OnRobinTapped;
        PellixRobinHandler.OnTableTap -= OnTableTapped;
        ZoomedInFeature.OnFeatureZoomIn -= SetZoomedInFeature;
        ZoomedInFeature.OnFeatureZoomOut -= ResetZoomedInFeature;
    }

    protected override void OnDestroyed()
    {
        if (Settings == bindings.settings)
            Settings = null;
    }

    EventHandlerStrategy SelectStrategy() =>
        RurizuEventsEventHandlerStrategy is { rurizuEventHandler.ShouldShowRurizuEvent: true } withRurizu
            ? withRurizu
            : StandardEventHandlerStrategy;

    /// <summary>No scene is open beside it that would announce the child.</summary>
    bool WasHomeRoomRunDirectly() =>
        Scenes.All.All(scene => scene == Object.Scene || scene.Name == CommonScene.SceneName);

    Story ArriveFromNowhere()
    {
        var hasSounds = false;
        bindings.Room.IsOn = true;
        bindings.cameraController.FocusOnRobin();
        if (debugHomeRoomReturn)
            bindings.sceneTransitionHandler.ShowTransitionScreen();
        HomeRoomSceneTransition.LoadCommonHomeroomAssets(() => hasSounds = true);
        var curriculum = DataSystem.InitializeDummyUser();
        yield return Wait.Until(() => hasSounds && curriculum.IsCompleted);
        if (debugHomeRoomReturn)
            FromMissionArea();
        else
            FromFrontDoor();
    }

    void Arrive(Story arrival)
    {
        Scenes.Active = Object.Scene;
        Theatre.Keep<Burst>().Spend();
        EnableInputController();
        InputController.DisableInput();
        StartRoutine(arrival);
    }

    Story Leave()
    {
        isLeaving = true;
        StopAllRoutines();
        strategy.StopAllRoutines();
        InputController.DisableInput();
        bindings.Voice.Hush();
        HRMissionAreaDoorHandler.FadeOutMusicAndSFX(0.5f);
        // Who stops by itself in the evening is on its way to bed, too.
        if (Clock.Now.Hour >= 18)
            yield return bindings.robinHandler.SayGoodNight();
        yield return bindings.sceneTransitionHandler.Cover();
        InputController.EnableInput();
        OriginsTransitions.BeginTransitionToProfileSelection();
    }

    void OnFeaturesInitialized(List<HomeRoomFeature> _) => strategy.HandleFeaturesInitialized();

    void OnRobinTapped() => StartRoutine(strategy.HandleRobinTap());

    void OnTableTapped() => StartRoutine(strategy.HandleTableTap());

    void OnMissionAreaDoorTapped() => StartRoutine(strategy.HandlePortalDoorTap());

    void SetZoomedInFeature(ZoomedInFeature feature)
    {
        isCloseUpOpen = true;
        strategy.HandlerFeatureZoomIn(feature);
    }

    void ResetZoomedInFeature(ZoomedInFeature feature)
    {
        isCloseUpOpen = false;
        Theatre.Keep<Burst>().Spend();
        strategy.HandlerFeatureZoomOut(feature);
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
