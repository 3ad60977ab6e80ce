namespace Corvanta.OriginDataSystem;

// The scenes by their kind.
public static partial class Data
{
    public const string Headquarters = "HQ-3in1";
    public const string Introduction = "LostCompassIntro";
    public const string Memories = "Memories";

    public static IReadOnlyList<string> GameScenes { get; } =
    [
        "GameAirDrop",
        "GameFroggie",
        "GameTurtleSwim",
        "GameWormy",
        "GameBarrio",
        "GameFlashCard",
        "GameDaderIravi",
        "GameDuzOzo",
        "Vedud",
        "VedudMenu",
        "GameDamBeavers",
        "GameStamper",
        "DiviDeduruduv",
        "GameDibbaa",
        "GameDivAdo",
        "GameBatRacer",
        "GameMyReved",
        "GameMyReved1",
        "GameMyReved2",
        "GameRacer",
        "ZoraZovezOdu",
        "GameRevoVer",
        "GameRevoVerMenu",
        "GameShopping_UK",
        "GameShopping_USA",
    ];

    public static IReadOnlyList<string> WorldScenes { get; } =
    [
        "WorldIndia",
        "WorldMexico",
        "WorldCanada",
        "WorldUK",
        "WorldBrazil",
        "WorldUSA",
        "WorldUnderground",
        "WorldSouthAfrica",
        "WorldAustralia",
        "WorldBrazilAmazon",
        "WorldZeridodoz",
        "WorldAustraliaReef",
        "WorldChina",
        "WorldIndiaKerala",
        "WorldUSACanyons",
        "WorldUndergroundCave",
        "WorldUKLondonCity",
    ];

    /// <summary>What reports call each of <see cref="WorldScenes"/>.</summary>
    public static IReadOnlyList<string> WorldScenes_Proper { get; } =
    [
        "WorldIndiaTajMahal",
        "WorldMexicoVillage",
        "WorldCanadaWinter",
        "WorldUKCountryside",
        "WorldBrazilBeach",
        "WorldUSACity",
        "WorldUndergroundLayers",
        "WorldSouthAfricaPlains",
        "WorldAustraliaOutback",
        "WorldBrazilAmazon",
        "WorldZeridodoz",
        "WorldAustraliaReef",
        "WorldChinaBambooForest",
        "WorldIndiaKerala",
        "WorldUSACanyons",
        "WorldUndergroundCave",
        "WorldUKLondon",
    ];

    public static IReadOnlyList<string> ArtScenes { get; } =
    [
        "_Menu",
        "_Gallery",
        "_ActivityScreen_AUS_Dot",
        "_ActivityScreen_Brazil_Shapes",
        "_ActivityScreen_Canada_Tissue",
        "_ActivityScreen_India_Mandala",
        "_ActivityScreen_Mexico_Skull",
        "_ActivityScreen_UK_Found",
        "_ActivityScreen_UND_Mud",
        "_ActivityScreen_USA_Graffiti",
        "_ActivityScreen_SA_Dolls",
        "_ActivityScreen_China_Umbrella",
        "AUS_Dot",
        "Brazil_Shapes",
        "Canada_Tissue",
        "India_Mandala",
        "Mexico_Skull",
        "UK_Found",
        "UND_Mud",
        "USA_Graffiti",
        "SA_Dolls",
        "China_Umbrella",
        "ArtAppLoading",
    ];

    /// <summary>What reports call each of <see cref="ArtScenes"/>.</summary>
    public static IReadOnlyList<string> ArtScenes_Proper { get; } =
    [
        "ArtApp_LoadingScreen",
        "ArtApp_Gallery",
        "ArtApp_Australia_ActivityScreen_DotPainting",
        "ArtApp_Brazil_ActivityScreen_Shapes",
        "ArtApp_Canada_ActivityScreen_Tissue",
        "ArtApp_India_ActivityScreen_Mandala",
        "ArtApp_Mexico_ActivityScreen_SkullPainting",
        "ArtApp_UK_ActivityScreen_FoundObjects",
        "ArtApp_Underground_ActivityScreen_MudPainting",
        "ArtApp_USA_ActivityScreen_Graffiti",
        "ArtApp_SouthAfrica_ActivityScreen_Dolls",
        "ArtApp_China_ActivityScreen_Umbrella",
        "ArtApp_Australia_DotPainting",
        "ArtApp_Brazil_Shapes",
        "ArtApp_Canada_Tissue",
        "ArtApp_India_Mandala",
        "ArtApp_Mexico_SkullPainting",
        "ArtApp_UK_FoundObjects",
        "ArtApp_Underground_MudPainting",
        "ArtApp_USA_Graffiti",
        "ArtApp_SouthAfrica_Dolls",
        "ArtApp_China_Umbrella",
        "ArtApp_Loading",
    ];

    public static IReadOnlyList<string> ReadingScenes { get; } = ["StoryBookLoading", "GameStoryBook"];

    public static IReadOnlyList<string> VideoScenes { get; } = ["ZeridodozIntro", "ZeridodozVideo", "GameRevoVerVideo"];

    public static IReadOnlyList<string> PlatformScenes { get; } =
    [
        "ChildProfileSelectionScn",
        "EmptyScene",
        "Loading",
        "PellixIntroduction",
        "EarthAnimation",
        "WorldToWorldLoading",
        "ManualRecord",
        "AutomaticRecord",
        "HQ-3in1",
        "AvoidClouds",
        "BackgroundChange",
        "CatchingFireworks",
        "CollectingStars",
        "TracingLines",
        "Park",
        "ParkLanding",
        "HeroPointsTimeline",
        "DaderIraviResourceCheck",
        "ResourceCheckBeforeMapRoom",
        "UnlockMapRoomIntroInWorldUK_TImeline",
        "UnlockingMapRoomEvent_Timeline",
        "DummyMapRoom",
    ];

    /// <summary>Visits to these are not logged.</summary>
    public static IReadOnlyList<string> AvoidSceneForLoggingAnalytics { get; } =
    [
        "DaderIraviResourceCheck",
        "Loading",
        "GameRevoVerMenu",
        "GameRevoVerVideo",
        "WorldToWorldLoading",
        "VedudMenu",
        "PellixIntroduction",
        "_Menu",
        "StoryBookLoading",
        "ResourceCheckBeforeMapRoom",
    ];

    /// <summary>Visits to these post nothing.</summary>
    public static IReadOnlyList<string> AvoidSceneForPostingAnalytics { get; } =
    [.. AvoidSceneForLoggingAnalytics, "GameStoryBook"];
}
