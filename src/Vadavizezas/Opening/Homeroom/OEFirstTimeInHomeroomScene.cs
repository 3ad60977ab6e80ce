using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>A new child meets Robin, reads its name on the board, and hears whom there is to find.</summary>
[Scene(OEDataUtility.OE_FIRSTTIMEINHOMEROOM)]
[NeedsNewcomer(OpeningExperienceEventType.FirsttimeInHR)]
public sealed class OEFirstTimeInHomeroomScene : Storyboard
{
    protected override IEnumerable<Asset> Needs => [.. RoomWithHooks.Needs, .. HomeRoomOEIntroEventHandler.Needs];

    protected override void Cast()
    {
        var room = new RoomWithHooks(Object);
        NameOnTheBoard.PutIn(room.Room);
        var story = Object.Add(new HomeRoomOEIntroEventHandler(room, ShyRurizu.PutIn(room)));
        OEBackButtonController.Await(room.Bindings.backButtons.canvasBackButton, story);
    }
}
