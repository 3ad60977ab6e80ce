using Corvanta.Look;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>While somebody is in one room, the pictures of those that can be reached from there are cut out.</summary>
static class RoomsAhead
{
    const string Headquarters = "HQ-3in1";

    // By where one is. What comes first is likely to be needed first.
    static readonly Dictionary<string, string[]> ways = new()
    {
        // A new child's first day, while its grown-up is still signing up.
        [SignupLoginStateController.SceneName] =
        [
            ChildProfileSelectionStateController.SceneName,
            "PellixIntroduction",
            "OE_FrontDoor",
            "OE_FirstTimeInHomeroom",
            "OE_MissionArea_1",
            "OE_MissionArea_2",
            "OE_HomeroomWrapUp",
            "FrontDoor",
            "HomeRoom",
            "MissionArea",
        ],
        [ChildProfileSelectionStateController.SceneName] = ["FrontDoor", "HomeRoom", "MissionArea", Headquarters],
        ["Comic1_Update"] = ["GameDaderIravi", "Comic2_V1", "WorldAustraliaReef_OX"],
        [Headquarters] = ["PassportScene", "PetRoomTransition", "GameStoryBook", "ArtAppWorldMenu", "Memories"],
    };

    static bool HasTravellers =>
        ModuleRegistry
            .Instance.GetModule<IUserDataService>()
            .UserData.AllChildProfiles.Exists(child => child.CurrentPlatform == Constants.PLATFORM_ORIGIN);

    public static void Watch()
    {
        var done = new HashSet<string>();
        Scenes.Loaded += scene =>
        {
            if (ways.TryGetValue(scene.Name, out var rooms) && done.Add(scene.Name))
                BakeAhead(rooms).Forget();
        };
    }

    static async Task BakeAhead(string[] rooms)
    {
        foreach (var room in rooms)
        {
            // Listing a room's pictures can cost a frame, so it is never done twice in a row.
            await Wait.Seconds(1);
            if (room != Headquarters || HasTravellers)
                Bakery.Shared.BakeAhead(Scenes.NeedsOf(room));
        }
    }
}
