using Corvanta.OriginDataSystem;
using Corvanta.PetRoom;
using Zadarid.GameData.WorldData;
using Mission = Corvanta.Zadarid.MiniMission.Mission;

namespace Corvanta.HQ;

/// <summary>What Pellix calls the child to next: out into the world, and after a few flights to something quieter.</summary>
static class NextIdea
{
    public const string Flight = "Map door";

    /// <summary>The passport, if a friend's ticket is in it.</summary>
    public const string Ticket = "Passport";

    /// <summary>The basket, which opens once the child has a bunny.</summary>
    public const string Bunnies = "Basket";

    const int FlightsInARow = 2;

    static readonly (string Thing, string Scene)[] quietOnes =
    [
        ("Easel", "ArtAppWorldMenu"),
        ("Books", "GameStoryBook"),
        (Ticket, "PassportScene"),
        (Bunnies, "PetRoomTransition"),
    ];

    /// <summary>The name of the thing that leads there.</summary>
    public static string Now =>
        IsPlaceToSee
            ? Flight
            : After(
                ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() ?? [],
                Settings.GetInt(FirstTurn),
                but:
                [
                    .. PetSaveManager.LoadPetSaveData().AvailableBunnies > 0 ? (string[])[] : [Bunnies],
                    .. Mission.Next != null ? (string[])[] : [Ticket],
                ]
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
    /// <param name="but">Where nothing waits for the child.</param>
    internal static string After(IReadOnlyList<string> scenes, int first, params string[] but)
    {
        var last = quietOnes.Max(idea => LastVisit(idea.Scene));
        if (scenes.Skip(last + 1).Count(scene => scene.StartsWith("HQ")) <= FlightsInARow)
            return Flight;
        return Enumerable
            .Range(0, quietOnes.Length)
            .Select(turn => quietOnes[(first + turn) % quietOnes.Length])
            .Where(idea => !but.Contains(idea.Thing))
            .MinBy(idea => LastVisit(idea.Scene))
            .Thing;

        int LastVisit(string name) => Enumerable.Range(0, scenes.Count).LastOrDefault(i => scenes[i] == name, -1);
    }
}
