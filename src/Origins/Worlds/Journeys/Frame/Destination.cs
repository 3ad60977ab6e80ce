using Zadarid.GameData.WorldData;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.LoadingScreens;

/// <summary>The place to which a journey leads: the child's saved location, or the moon.</summary>
public sealed class Destination
{
    /// <summary>A stored number: 1 while the moon is the goal.</summary>
    public const string loadMoon = "MoonLoadingStatus";

    const string FirstPlace = "AustraliaReef_OX";
    const string RubbishIsland = "Zeridodoz";
    const string RubbishFilm = "ZeridodozVideo";

    public Destination()
    {
        worldName = Records.GetGameData<WorldData>().Location is { } place and not ("" or "Empty") ? place : FirstPlace;
        Log.Info($"<color=red>World name -- {worldName}</color>");
    }

    public string worldName { get; }

    /// <summary>The world's own scene, whatever is shown before it.</summary>
    public string World => Settings.GetInt(loadMoon) == 1 ? "WorldMoon" : $"World{worldName}";

    /// <summary>What opens next. The island of rubbish is introduced by a film, and so is its end: the film notes it.</summary>
    public string SceneName => World == $"World{RubbishIsland}" && !HasSeenFilm ? RubbishFilm : World;

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    static ZeridodozGameData Island => Records.GetGameData<ZeridodozGameData>();

    static bool HasSeenFilm => Island.IsZeridodozCompleted ? Island.IsZeridodozEnd : Island.IsZeridOdozFirstTime;
}
