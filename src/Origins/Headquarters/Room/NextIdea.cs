using Corvanta.OriginDataSystem;
using Corvanta.PetRoom;
using Zadarid.GameData.WorldData;

namespace Corvanta.HQ;

/// <summary>What Pellix calls the child to next: out into the world, and after a few flights to something quieter.</summary>
static class NextIdea
{
    public const string Flight = "Map door";

    const int FlightsInARow = 2;

    static readonly (string Thing, string Scene)[] quietOnes =
    [
        ("Easel", "ArtAppWorldMenu"),
        ("Books", "GameStoryBook"),
        ("Basket", "PetRoomTransition"),
    ];

    /// <summary>The name of the thing that leads there.</summary>
    public static string Now =>
        IsPlaceToSee
            ? Flight
            : After(
                ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() ?? [],
                Settings.GetInt(FirstTurn),
                PetSaveManager.LoadPetSaveData().AvailableBunnies > 0
            );

    // It has opened on the globe, and the child has not seen that yet.
    static bool IsPlaceToSee =>
        ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<WorldData>().IsNewLocationUnlocked;

    static string FirstTurn => $"{nameof(NextIdea)}{DataSystem.ChildID}";

    /// <summary>The child has been called there. Not every day begins with the same: next time, another comes first.</summary>
    public static void Note(string thing)
    {
        var turn = Array.FindIndex(quietOnes, idea => idea.Thing == thing);
        if (turn >= 0)
            Settings.SetInt(FirstTurn, turn + 1);
    }

    /// <param name="scenes">Where it has been since the game was started, and at last here.</param>
    /// <param name="first">Whose turn it is among those where it has not been.</param>
    internal static string After(IReadOnlyList<string> scenes, int first, bool hasBunnies)
    {
        var last = quietOnes.Max(idea => LastVisit(idea.Scene));
        if (scenes.Skip(last + 1).Count(scene => scene.StartsWith("HQ")) <= FlightsInARow)
            return Flight;
        var ideas = quietOnes[..(hasBunnies ? quietOnes.Length : ^1)];
        return Enumerable
            .Range(0, ideas.Length)
            .Select(turn => ideas[(first + turn) % ideas.Length])
            .MinBy(idea => LastVisit(idea.Scene))
            .Thing;

        int LastVisit(string name) => Enumerable.Range(0, scenes.Count).LastOrDefault(i => scenes[i] == name, -1);
    }
}
