/*
 * Builds the room with hooks, then the pouch controller, then the story's event handler, which is
 * given both. The back button is tied to the story last, since it needs the finished room and the
 * story alike.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>All six bots are home, and the next adventure giggles behind the door.</summary>
[Scene(OEDataUtility.OE_HOMEROOMWRAPUP)]
[NeedsNewcomer(OpeningExperienceEventType.HRWrapUpSequence)]
public sealed class OEHomeroomWrapUpScene : Storyboard
{
    const int HeartSketch = 19;

    protected override IEnumerable<Asset> Needs => [.. RoomWithHooks.Needs, .. HomeRoomOEWrapUpEventHandler.Needs];

    protected override void Cast()
    {
        // Set before the room is built, so that the choice already stands while the board and the
        // rest are put up.
        SketchesDatabase.Force(HeartSketch);
        var room = new RoomWithHooks(Object);
        var story = Object.Add(new HomeRoomOEWrapUpEventHandler(room, Object.Add(new HRWrapupPouchController(room))));
        OEBackButtonController.Await(room.Bindings.backButtons.canvasBackButton, story);
    }
}
