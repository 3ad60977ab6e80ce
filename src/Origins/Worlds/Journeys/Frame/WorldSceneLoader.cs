using Corvanta.LoadingScreens;
using Zadarid.GameData.WorldData;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.MapRoom;

/// <summary>Sends the child off to a world. What the journeys there need is cut out while the child is still choosing.</summary>
public sealed class WorldSceneLoader : Component
{
    static string Location => ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<WorldData>().Location;

    static IReadOnlyList<string> JourneysTo(string? worldName) =>
        BuiltIn.Need<GameAccordingToWorldsDB>().JourneysTo(worldName ?? Location);

    /// <summary>
    /// The scene of one of the journeys to a location: without a name, to the one that is saved. Of several, the child has
    /// not flown this one for the longest time.
    /// </summary>
    public static string ShowInteractiveLoadingScreen(string? worldName = null)
    {
        var flown = (ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() ?? []).ToList();
        var journeys = JourneysTo(worldName).ToLookup(journey => flown.LastIndexOf(journey));
        return Chance.Pick([.. journeys[journeys.Min(equals => equals.Key)]]);
    }

    /// <summary>The child looks at a location, and may soon want to go there.</summary>
    public static void PrepareFor(string worldName)
    {
        foreach (var journey in JourneysTo(worldName))
            Bakery.Shared.BakeAhead(Scenes.NeedsOf(journey));
    }

    public static void LoadWorld(string? worldName = null)
    {
        DataSystem.IsComingFromProfileSelection = false;
        LoadNextSceneWithCanvasFade(
            ShowInteractiveLoadingScreen(worldName),
            isFadeContinueUntilNextScene: true,
            fadeColor: BLUE
        );
    }

    protected override void Update()
    {
        if (DevKeys.WasReleased(Key.B))
            LoadWorld();
    }
}
