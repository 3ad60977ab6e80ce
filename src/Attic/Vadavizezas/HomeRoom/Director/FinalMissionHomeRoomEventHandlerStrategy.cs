using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud.FinalMission;

/// <summary>The usual visit, with a frame's rest after the flight through the front door.</summary>
public sealed class FinalMissionHomeRoomEventHandlerStrategy(HomeRoomBindings bindings)
    : StandardHomeRoomEventHandlerStrategy(bindings)
{
    public override Story HandleFrontDoorTransitionCompleteEvent()
    {
        yield return Wait.Frame;
    }
}
