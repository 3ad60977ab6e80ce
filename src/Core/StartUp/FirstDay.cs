using Corvanta.Look;
using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <summary>The rooms to which a new child comes. Their pictures are cut out while its grown-up is still signing up.</summary>
static class FirstDay
{
    // In the child's order.
    static readonly string[] rooms =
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
    ];

    public static async Task BakeAhead()
    {
        await Wait.Until(() => Scenes.IsLoaded(SignupLoginStateController.SceneName));
        foreach (var room in rooms)
        {
            // Listing a room's pictures can cost a frame, so it is never done twice in a row.
            await Wait.Seconds(1);
            Bakery.Shared.BakeAhead(Scenes.NeedsOf(room));
        }
    }
}
