using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>A visit that begins with the search for Rurizu, in place of Robin's welcome, and goes on as usual.</summary>
public sealed class RurizuHomeRoomEventHandlerStrategy(HomeRoomBindings room, RurizuEventHandler search)
    : StandardHomeRoomEventHandlerStrategy(room)
{
    public RurizuEventHandler rurizuEventHandler => search;

    public override Story HandleEnterHomeroomFromFrontDoorEvent(HomeRoomEventHandler eventHandler)
    {
        // The child has heard the song since Rurizu was chosen.
        if (Countdown.IsTooLateToInvite)
        {
            yield return Wait.For(base.HandleEnterHomeroomFromFrontDoorEvent(eventHandler));
            yield break;
        }
        FromMissionArea = false;
        InitializeHomeroom();
        search.InitializeRurizuEvent();
        Bindings.featureHandler.SetActiveFeatures(warmUp: false);
        Robin.DisableInteractionWithRobin(true);
        Robin.RobinReturn();
        yield return Wait.Seconds(1.5f);
        eventHandler.OnEnterHomeRoomComplete(fromMissionArea: false);
    }

    public override Story HandleEnterHomeroomComplete()
    {
        if (search.Hiding != RurizuEventType.None)
        {
            yield return Wait.For(search.HandleRurizuEvent());
            Robin.DisableInteractionWithRobin(false);
        }
        yield return Wait.For(base.HandleEnterHomeroomComplete());
    }
}
