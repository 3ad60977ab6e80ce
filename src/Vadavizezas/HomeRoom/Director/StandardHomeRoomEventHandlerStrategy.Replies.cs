using Corvanta.Vadavizeza.TimeOut;

namespace Corvanta.Dovodizudud.HomeRoom;

// What taps do.
public partial class StandardHomeRoomEventHandlerStrategy
{
    protected bool IsFeatureZoomedIn { get; private set; }

    public override Story HandleRobinTap()
    {
        if (IsFeatureZoomedIn)
            yield break;
        Hints.StopClockCalendarScaffoldingRoutine();
        yield return Wait.For(Door.IsMissionAreaDoorShowing() ? Robin.Tickle() : ShowDoor(isShort: false));
        Hints.ResumeClockCalendarScaffoldingRoutine();
    }

    public override Story HandleTableTap()
    {
        if (!IsFeatureZoomedIn && !Door.IsMissionAreaDoorShowing())
            yield return Wait.For(ShowDoor(isShort: false));
    }

    public override Story HandlePortalDoorTap()
    {
        if (IsFeatureZoomedIn || !Door.IsMissionAreaDoorShowing())
            yield break;
        // Whoever was invited in time may still go.
        if (Countdown.instance is { IsTooLate: true })
        {
            TimeOut.EndTheDay();
            yield break;
        }
        var analytics = AnalyticsSystem.AnalyticsManager.Instance;
        analytics.OnHomeRoomEnded();
        analytics.OnMissionAreaEnter();
        bindings.BackButton.IsOn = false;
        bindings.pellixIdleController.StopPellixIdleRoutine();
        InputController.DisableInput();
        Robin.SayGoodBye();
        yield return Wait.For(Door.OnDoorTapped());
        if (Door.HasLedOut)
            yield return Door.UnloadHomeroom(Object.Scene.Name);

        // Only a child whose way was barred is still here.
        analytics.OnHomeRoomEnter();
        bindings.BackButton.IsOn = true;
        Idle(PellixIdleType.PostDoorIdle);
    }

    public override void HandlerFeatureZoomIn(ZoomedInFeature feature)
    {
        Hints.SetZoomedInFeature(feature);
        Door.DisableDoor();
        IsFeatureZoomedIn = true;
    }

    public override void HandlerFeatureZoomOut(ZoomedInFeature feature)
    {
        if (Door.IsMissionAreaDoorShowing())
            Door.EnableDoor();
        Hints.ResetZoomedInFeature(feature);
        IsFeatureZoomedIn = false;
    }

    /// <summary>Or night falls, and there is no door.</summary>
    Story ShowDoor(bool isShort)
    {
        if (TimeOut.EndsTheDayWhenLate())
            yield break;
        AskForRobin(false);
        bindings.pellixIdleController.StopPellixIdleRoutine();
        yield return Wait.For(Door.ShowMissionAreaDoor(isShort));
        Idle(PellixIdleType.PostDoorIdle);
    }

    void AskForRobin(bool isWanted) =>
        Robin.interactable.Role = Robin.tableInteractable.Role = isWanted ? CueRole.Wanted : CueRole.Toy;
}
