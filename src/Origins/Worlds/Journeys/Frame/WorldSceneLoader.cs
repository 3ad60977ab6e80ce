using Corvanta.LoadingScreens;
using Zadarid.GameData.WorldData;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.MapRoom;

/// <summary>Sends the child off to a world. What the journeys there need is cut out while the child is still choosing.</summary>
public sealed class WorldSceneLoader : Component
{
    readonly string[] loadingScenes = ["AvoidClouds", "BackgroundChange", "CatchingFireworks", "TracingLines"];
    readonly List<int> loadingScreensIndex = [];

    static string Location => ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<WorldData>().Location;

    static IReadOnlyList<string> JourneysTo(string? worldName) =>
        BuiltIn.Need<GameAccordingToWorldsDB>().JourneysTo(worldName ?? Location);

    /// <summary>The scene of one of the journeys to a location: without a name, to the one that is saved.</summary>
    public static string ShowInteractiveLoadingScreen(string? worldName = null) => Chance.Pick(JourneysTo(worldName));

    /// <summary>The child looks at a location, and may soon want to go there.</summary>
    public static void PrepareFor(string worldName)
    {
        foreach (var journey in JourneysTo(worldName))
            Bakery.Shared.BakeAhead(Scenes.NeedsOf(journey));
    }

    public void LoadWorld(string? worldName = null)
    {
        var least = loadingScreensIndex.IndexOf(loadingScreensIndex.Min());
        Settings.SetInt(loadingScenes[least], ++loadingScreensIndex[least]);
        DataSystem.IsComingFromProfileSelection = false;
        LoadNextSceneWithCanvasFade(
            ShowInteractiveLoadingScreen(worldName),
            isFadeContinueUntilNextScene: true,
            fadeColor: BLUE
        );
    }

    /// <summary>How often each of the usual journeys has been counted.</summary>
    public void SetLoadingScreenIndecies()
    {
        loadingScreensIndex.Clear();
        loadingScreensIndex.AddRange(loadingScenes.Select(scene => Settings.GetInt(scene)));
    }

    protected override void OnCreated() => SetLoadingScreenIndecies();

    protected override void Update()
    {
        if (DevKeys.WasReleased(Key.B))
            LoadWorld();
    }
}
