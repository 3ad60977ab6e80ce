using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>The mission area's director: it owns the layers, sets the area up, and knows what stands on which screen.</summary>
public sealed class MissionAreaManager : Component
{
    public const string SceneName = "MissionArea";

    bool isInitialized;

    /// <summary>Makes the empty layers below <paramref name="parent"/>.</summary>
    public MissionAreaManager(StageObject parent, VariableSettings settings)
    {
        (MissionAreaParent, VariableSettings) = (parent, settings);
        backLayer = parent.Put("BackGround", new ParallaxLayer { speed = settings.BackgroundScrollAmount });
        GroundParent = new StageObject("Ground", parent);
        PatternParent = new StageObject("Pattern", parent);
        midLayer = parent.Put(
            MissionAreaPostProcessor.MIDGROUND,
            new ParallaxLayer { speed = settings.MidgroundScrollAmount }
        );
        foreLayer = parent.Put("ForeGround", new ParallaxLayer { speed = settings.ForegroundScrollAmount });
        ScreenSegmenter = new ScreenSegmenter(this, new StageObject("Segment").Add(new SegmenterArea()));
    }

    public event Action<AreaGenerator>? MissionAreaGenerated;

    /// <summary>The child is going through the door.</summary>
    public event Action? PortalEntered;

    /// <summary>None while no director is on the stage.</summary>
    public static ref Func<Dictionary<int, List<SpriteRenderer>>>? GetHidingSpots =>
        ref Theatre.Keep<State>().Of<Func<Dictionary<int, List<SpriteRenderer>>>?>(null);

    /// <inheritdoc cref="GetHidingSpots"/>
    public static ref Func<(ScatterbotDistribution Bots, int PuzzleBots)>? GetBotDistribution =>
        ref Theatre.Keep<State>().Of<Func<(ScatterbotDistribution, int)>?>(null);

    public VariableSettings VariableSettings { get; }
    public ScreenSegmenter ScreenSegmenter { get; }
    public MissionAreaDifficulties Difficulties { get; init; } = new();

    /// <summary>Without one, the scene brings its own scenery and music.</summary>
    public AreaLoader? AreaLoader { get; set; }

    public StageObject MissionAreaParent { get; }
    public StageObject GroundParent { get; }
    public StageObject PatternParent { get; }
    public ParallaxLayer foreLayer { get; }
    public ParallaxLayer midLayer { get; }
    public ParallaxLayer backLayer { get; }

    /// <summary>What is on the stage; none before it is set up.</summary>
    public GeneratedAreaData? Area { get; internal set; }

    /// <summary>Its x says how far the area has scrolled. It and the next three are there with the <see cref="Area"/>.</summary>
    public AreaObject aoBase { get; internal set; } = null!;

    public AreaObject aoGradientTop { get; internal set; } = null!;
    public AreaObject aoGradientBottom { get; internal set; } = null!;
    public AreaObject aoGround { get; internal set; } = null!;
    public IReadOnlyList<AreaPattern> apGround { get; internal set; } = [];
    public IReadOnlyList<StageObject> ExtendedMidgroundElements { get; internal set; } = [];

    public Vector3 BasePostion => Area == null ? GroundParent.Position : aoBase.Object.Position;

    /// <summary>Where in the world a bot can stand free of all pieces, from left to right.</summary>
    public IEnumerable<Vector2> OpenSpots =>
        Area?.OpenSpots.Select(spot => spot + midLayer.Object.Position.AsVector2()) ?? [];

    public static TransitionStates GetTransitionState() =>
        VadavizezasProgressionDataUtility.Load<TransitionData>().TransitionState;

    public static void SetTransitionState(TransitionStates state) =>
        VadavizezasProgressionDataUtility.Save(new TransitionData { TransitionState = state });

    /// <summary>Only the first call counts. The gate stays closed until the search opens it.</summary>
    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        InputController.DisableInput();
        AudioPlayer.Initialize().SetParent(Object);
        if (AreaLoader == null)
            return;
        SpotTheBotAudioDB.NAME.BGM.Play();
        AreaLoader.LoadArea();
    }

    /// <summary>For trying out a recipe: lays it out and bakes it while the game stands still.</summary>
    public void Generate(AreaGenerator generator)
    {
        var area = generator.Initialize();
        foreach (var sheet in area.Sheets)
            Object.Hold(sheet);
        Object.Hold(area.Moves);
        area.LoadData(this);
        MissionAreaGenerated?.Invoke(generator);
    }

    public void ClearObjects()
    {
        foreach (var layer in MissionAreaParent.Children)
        foreach (var element in layer.Children)
            element.Destroy();
        Area = null;
    }

    public void EnterPortal()
    {
        FadeOutBGM();
        PortalEntered?.Invoke();
    }

    public static void FadeOutBGM() => SpotTheBotAudioDB.NAME.BGM.FadeOut(1);

    public List<SpriteRenderer> GetSpriteRenderersInForground() => foreLayer.Object.AllInChildren<SpriteRenderer>();

    /// <summary>From left to right, with the key -1 for the first. What spans two screens belongs to the left one.</summary>
    public Dictionary<int, List<SpriteRenderer>> GetMidgroundElementsByScreenSegment()
    {
        var left = midLayer.Object.AllInChildren<TagData>().ConvertAll(tags => tags.SpriteRenderer);
        var bots = VariableSettings.TotalScatterbots + VariableSettings.TotalPuzzlebots;
        var byScreen = new Dictionary<int, List<SpriteRenderer>>();
        for (var key = -1; key <= bots + 1; key++)
        {
            var middle = ScreenSegmenter.GetScreenOffset(key - (bots + 1) / 2);
            byScreen[key] = left.FindAll(picture => IsInSegment(picture, middle));
            left.RemoveAll(byScreen[key].Contains);
        }
        return byScreen;
    }

    public (ScatterbotDistribution Bots, int PuzzleBots) GetAreaBotDistribution() =>
        (
            Difficulties.GetDifficulty(AreaDifficulties.Easy).Share(VariableSettings.TotalScatterbots),
            VariableSettings.TotalPuzzlebots
        );

    protected override void OnEnabled() =>
        (GetHidingSpots, GetBotDistribution) = (GetMidgroundElementsByScreenSegment, GetAreaBotDistribution);

    protected override void OnFirstFrame() => Initialize();

    protected override void OnDisabled() => (GetHidingSpots, GetBotDistribution) = (null, null);

    bool IsInSegment(SpriteRenderer picture, float middle) =>
        MathF.Abs(picture.Object.Position.X - middle) < (ScreenSegmenter.Width + picture.Bounds.Width) / 2
        && MathF.Abs(picture.Bounds.Centre.Y) < ScreenSegmenter.Height / 2;

    sealed class State : Pigeonholes;
}
