using Corvanta.OriginDataSystem;
using Corvanta.PetRoom;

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
        After(
            ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() ?? [],
            DataSystem.Session,
            PetSaveManager.LoadPetSaveData().AvailableBunnies > 0
        );

    /// <param name="scenes">Where it has been since the game was started, and at last here.</param>
    /// <param name="day">So that not every day begins with the same.</param>
    internal static string After(IReadOnlyList<string> scenes, int day, bool hasBunnies)
    {
        var last = quietOnes.Max(idea => LastVisit(idea.Scene));
        if (scenes.Skip(last + 1).Count(scene => scene.StartsWith("HQ")) <= FlightsInARow)
            return Flight;
        var ideas = quietOnes[..(hasBunnies ? quietOnes.Length : ^1)];
        return Enumerable
            .Range(0, ideas.Length)
            .Select(turn => ideas[(day + turn) % ideas.Length])
            .MinBy(idea => LastVisit(idea.Scene))
            .Thing;

        int LastVisit(string name) => Enumerable.Range(0, scenes.Count).LastOrDefault(i => scenes[i] == name, -1);
    }
}
