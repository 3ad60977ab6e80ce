using Corvanta.HQ;
using Corvanta.Look.Cast;
using Corvanta.Look.Widgets;
using Zadarid.GameData.WorldData;
using Rooms = Corvanta.HQ.HQRotationController.Scene;

namespace Corvanta.MapRoom;

/// <summary>
/// The room with the globe. It stands in any scene: <c>MapRoomHandler.PutIn(room, back)</c>, with <see cref="Needs"/>
/// among the scene's. Shown and left by whoever turns the headquarters, it lets the child choose where to fly.
/// </summary>
public sealed partial class MapRoomHandler(HQBackButton backButton) : HQControllerBase, ITimeOutHost
{
    // Of the globe, and of the window before it. The rest of the room is on the layer of the scene.
    const int Map = 8;
    const int ZoomedMap = 9;

    internal const float GlobeDistance = 12;
    internal const float FieldOfView = 45.24f;
    const float NearFieldOfView = 36;

    readonly Silence silence = new() { CallsWhoPlays = true };
    readonly List<Camera> _mapCameras = [];
    readonly List<LocationDotController> dots = [];
    readonly List<StageObject> marks = [];
    List<GlobeLocation> named = [];
    readonly Dictionary<string, WorldController> worldsLoaded = [];
    StageObject zoomedWorlds = null!;
    Sphere sphere = null!;
    SpherePathRenderer paths = null!;
    Traveller traveller = null!;
    Vodo vodo = null!;
    Asteroid asteroid = null!;
    MoonHandler moon = null!;
    BunnyIsland bunnies = null!;
    BunnyBasket basket = null!;
    Zipper? zipper;
    Ambience ambience = null!;
    Actor pellix = null!;
    FUEHand hand = null!;

    public static Asset[] Needs =>
        [
            MapRoomScenery.Sheet,
            new Later(CountryScenery.Sheet),
            Widget.Kit,
            SFXPlayer.audioDB,
            DialoguePlayer.audioDB,
            Pellix.Front,
            FUEHand.Template,
            .. Vodo.Needs,
            .. BunnyIsland.Needs,
            .. PetBunnies.All,
        ];

    /// <summary>Pellix stands before the globe and talks: it is not the child's turn.</summary>
    public bool IsPellixOnScreen { get; private set; }

    /// <summary>The child has chosen where to go.</summary>
    public bool IsLeaving { get; set; }

    public GlobeRotationHandler Globe { get; private set; } = null!;

    public MaskController Mask { get; private set; } = null!;

    /// <summary>The child may choose a country.</summary>
    public bool IsOpenToTaps => Globe.IsInteractive && !Mask.IsOpen && !IsPellixOnScreen && !IsLeaving;

    bool ITimeOutHost.TimeOutCanBeShown =>
        !_isDisplayed
        || IsOpenToTaps
        || asteroid.Object.IsOn
        || Mask is { HasSettled: true, IsHeldOpen: false } && !IsLeaving;

    internal static WorldData World => Records.GetGameData<WorldData>();

    /// <summary>The world in which the child is. A beginner's record may name one that is not open yet.</summary>
    internal static string? Here =>
        new[] { World.Location, World.CurrentWorld }
            .Concat(WorldLocationsDB.GetLocationNamesByAny(World.CurrentWorld) ?? [])
            .FirstOrDefault(name => !DataSystem.IsLocationLocked(name, exact: true));

    internal static bool IsMoonToUnlock => World.IsNewLocationUnlocked && DataSystem.CurrentWorldToUnlock() == "Moon";

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    public static MapRoomHandler PutIn(StageObject parent, HQBackButton backButton) =>
        parent.Put("Map room", new MapRoomHandler(backButton));

    public override void OnTransitionedTo(Rooms from)
    {
        base.OnTransitionedTo(from);
        _mapCameras.ForEach(camera => camera.Enabled = true);
        Camera.Main.Layers &= ~(1 << Map | 1 << ZoomedMap);
        if (!IsHeroPopDue)
            Report(AnalyticsSystemEventsConstantOrigins.MapRoomStarted);
        basket.Open();
        isBackFromWorld =
            from == Rooms.MapRoom
            && !DataSystem.IsComingFromProfileSelection
            && SceneBefore.Name == $"World{World.Location}"
            && !Current.IsWithoutMap;
        BeginVisit();
    }

    public override void OnTransitionAway()
    {
        base.OnTransitionAway();
        StopAllRoutines();
        SFXPlayer.Instance!.StopAll(mute: false);
        SFXPlayer.Play("MapDisappears");
        DialoguePlayer.Instance!.StopDialogue();
        DialoguePlayer.Instance!.StopAmbient();
        // Whoever leaves during a close-up must not take it along.
        LookAt(Vector2.Zero, RoomSize, 0.4f);
        vedud?.Drop();
        if (Scenes.IsLoaded(VedudScene))
            Scenes.Unload(VedudScene);
        hand.Hide();
        ClearGlobe();
        sphere.Object.ScaleTo(0, 0.3f).Then(() => _mapCameras.ForEach(camera => camera.Enabled = _isDisplayed));
    }

    // The globe folds away: it would shine through the night.
    void ITimeOutHost.MakeWay()
    {
        if (_isDisplayed)
            OnTransitionAway();
    }

    protected override void OnCreated()
    {
        // The first grade was the way here.
        if (DataSystem.CurrentGrade == 1)
            DataSystem.OriginsGradeUp(isEarned: false);
        Object.Add(new SFXPlayer());
        Object.Add(new DialoguePlayer());
        Object.Add(new WorldSceneLoader());
        Object.Add(silence);
        PutRoom();
        PutWindow();
        PutGlobe();
        var pinch = Object.Add(new Pinch());
        pinch.Apart += SelectNearest;
        pinch.Together += Mask.ZoomOut;
    }

    protected override void Update()
    {
        if (Input.IsPressed)
            hand.Hide();
        traveller.LetsThrough = dots.Exists(dot => dot.IsUp && traveller.Hides(dot.Location));
    }

    protected override void OnDestroyed() => Report(AnalyticsSystemEventsConstantOrigins.MapRoomEnded, hasEnded: true);

    void PutRoom()
    {
        var wall = Object.Put("Wall", new SpriteRenderer(MapRoomScenery.Wall), Screen.Spot(0, 0));
        ambience = wall.Object.Add(new Ambience(wall));
        moon = Object.Put("Moon", new MoonHandler(this), Screen.Spot(1690, 250));
        bunnies = Object.Put("Bunny island", new BunnyIsland(this), Screen.Spot(244, 450));
        basket = Object.Put("Basket", new BunnyBasket(this), Screen.Spot(262, 1100));
        vodo = Object.Put("Vodo", new Vodo(), Screen.Spot(1680, 1020));
        vodo.Pointed += Beckon;
        asteroid = Object.Put("Asteroid", new Asteroid(), Screen.Spot(1540, 560));
        asteroid.Object.LocalScale = new Vector3(1.3f, 1.3f, 1);
        asteroid.Object.IsOn = false;
    }

    void PutGlobe()
    {
        _mapCameras.Add(
            PutCamera(
                "Globe camera",
                new Camera
                {
                    Layers = 1 << Map,
                    Order = 1,
                    Projection = Projection.Perspective,
                    FieldOfView = FieldOfView,
                    Middle = new Vector2(960, 610),
                    HasLamp = false,
                },
                GlobeDistance
            )
        );
        var globe = new StageObject("Globe", Object) { Layer = Map };
        sphere = globe.Add(new Sphere(MapRoomScenery.Map, MapRoomScenery.GlobeRadius));
        // It grows when the child comes in.
        sphere.Object.LocalScale = new Vector3(0, 0, 1);
        Object.Put("Shadow", new GlobeShadow(sphere), GlobeShadow.Place);
        Globe = globe.Add(new GlobeRotationHandler());
        Globe.MayTouch = () => !IsPellixOnScreen;
        Globe.PointerDownGlobe += vodo.ResetCounter;
        paths = globe.Add(new SpherePathRenderer(sphere));
        traveller = new StageObject("Traveller", sphere.Ball).Add(new Traveller(Globe, sphere));
        traveller.OnPathHalfWay += SaveAndLoadWorld;
        traveller.Disappear();
    }

    void PutWindow()
    {
        _mapCameras.Add(
            PutCamera(
                "Zoomed camera",
                new Camera
                {
                    Layers = 1 << ZoomedMap,
                    Order = 2,
                    HasLamp = false,
                },
                GlobeDistance
            )
        );
        var front = new StageObject("Front", Object) { Layer = ZoomedMap };
        zoomedWorlds = new StageObject("Zoomed worlds", front);
        Mask = front.Put("ZoomedWorldMask", new MaskController());
        Mask.OnZoomOutStarted += OnZoomOutStarted;
        Mask.OnZoomOutEnded += OnZoomOutEnded;
        Mask.OnZoomInEnded += () => StartRoutine(openWorld!.Show());
        pellix = front.Put("Pellix", new Actor(Pellix.Front), below);
        pellix.Object.LocalScale = new Vector3(1.5f, 1.5f, 1);
        pellix.Voice = Object.Need<DialoguePlayer>().Voice;
        pellix.Object.IsOn = false;
        hand = FUEHand.Create(front);
        hand.Speaks = false;
    }

    Camera PutCamera(string name, Camera camera, float distance)
    {
        new StageObject(name, Object) { LocalPosition = new Vector3(0, 0, -distance) }.Add(camera);
        camera.Enabled = false;
        return camera;
    }

    static void Report(string eventName, bool hasEnded = false)
    {
        var child = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild;
        var properties = new Dictionary<string, object?>
        {
            ["name"] = eventName,
            ["current_platform"] = child?.CurrentPlatform,
            ["grade"] = AnalyticsSystemManager.GetGradeAccordingToOriginsBucket(),
            ["age"] = child?.age,
        };
        if (hasEnded)
            properties["duration"] = DataSystem.GetActivityDuration();
        AnalyticsSystemManager.LogAnalyticsProperties?.Invoke(properties);
    }
}
