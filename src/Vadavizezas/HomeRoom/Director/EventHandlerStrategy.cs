namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The story of one kind of visit: what follows each thing that can happen in the room.</summary>
public abstract class EventHandlerStrategy : Component
{
    public abstract Story HandleFrontDoorTransitionCompleteEvent();

    public abstract Story HandleEnterHomeroomFromFrontDoorEvent(HomeRoomEventHandler eventHandler);

    public abstract Story HandleEnterHomeroomFromMissionAreaEvent(HomeRoomEventHandler eventHandler);

    public abstract Story HandleEnterHomeroomComplete();

    public abstract Story HandleRobinTap();

    public abstract Story HandleTableTap();

    public abstract Story HandlePortalDoorTap();

    public abstract void HandlerFeatureZoomIn(ZoomedInFeature feature);

    public abstract void HandlerFeatureZoomOut(ZoomedInFeature feature);

    public abstract void HandleFeaturesInitialized();
}
