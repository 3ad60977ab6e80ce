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
    const int LastGrade = 30;

    public Destination()
    {
        worldName = Records.GetGameData<WorldData>().Location is { } place and not ("" or "Empty") ? place : FirstPlace;
        Log.Info($"<color=red>World name -- {worldName}</color>");
    }

    public string worldName { get; }

    /// <summary>The world's own scene, whatever is shown before it.</summary>
    public string World => Settings.GetInt(loadMoon) == 1 ? "WorldMoon" : $"World{worldName}";

    /// <summary>What opens next. The island of rubbish is introduced by a film, and so is its end.</summary>
    public string SceneName => World == $"World{RubbishIsland}" && !HasSeenFilm ? RubbishFilm : World;

    static IGameDataService Records => ModuleRegistry.Instance.GetModule<IGameDataService>();

    static ZeridodozGameData Island => Records.GetGameData<ZeridodozGameData>();

    static bool IsIslandClean => IsDone(LastGrade);

    static bool HasSeenFilm => IsIslandClean ? Island.IsZeridodozEnd : Island.IsZeridOdozFirstTime;

    /// <summary>The same as <see cref="SceneName"/>, which counts as seen from now on.</summary>
    public string Enter()
    {
        var next = SceneName;
        // The other films are noted by whoever shows them.
        if (next == RubbishFilm && !IsIslandClean && !IsBeginner)
        {
            var island = Island;
            island.IsZeridOdozFirstTime = true;
            Records.Save(island);
        }
        return next;
    }

    static bool IsBeginner => DataSystem.GetCurrentGameData() is { CurrentGrade: 1 } && !IsDone(grade: 1);

    static bool IsDone(int grade) =>
        DataSystem.GetCurrentGameData() is { } game
        && game.CurrentGrade == grade
        && game.GradeList.ElementAtOrDefault(grade - 1) is { Completed: > 0 };
}
