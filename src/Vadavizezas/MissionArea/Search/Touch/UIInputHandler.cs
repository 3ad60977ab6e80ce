using Corvanta.MissionArea.SpotTheBot;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.MissionArea;

/// <summary>The area's back button: it scrolls to the door, and with the door in view it leads home.</summary>
public sealed class UIInputHandler(BackgroundScroller scroller) : Component
{
    const float UnitsASecond = 20;
    const float ShortestScroll = .4f;
    const int Invitations = 2;
    const float SecondsBetweenInvitations = 9;

    Routine? waiting;

    /// <summary>The door is open, or the child has asked for it and has not scrolled away since.</summary>
    public bool IsAtTheDoor =>
        waiting is { IsRunning: true } || scroller.Manager.AreaLoader?.ActiveDoor is { Interactable.isDoorOpen: true };

    public void OnBackButtonTapped()
    {
        if (STBState.Instance.SelectedBot != null || !InputController.InputAvailable || Theatre.Keep<Burst>().IsSpent)
            return;
        if (scroller.Manager.AreaLoader is { ActiveDoor: { } door } loader)
            StartRoutine(GoToTheDoor(door, door.IsDoorSprite ? null : loader.HandleEnterDoor));
    }

    protected override void OnEnabled() => BackgroundScroller.OnUserScrollCompleted += Leave;

    protected override void OnDisabled() => BackgroundScroller.OnUserScrollCompleted -= Leave;

    void Leave() => waiting?.Stop();

    Story GoToTheDoor(MADoorController door, Action? enter)
    {
        Sound.DoorButtonTap.Play();
        InputController.DisableInput();
        var way = Camera.Main.Object.Position.X - door.Object.Position.X;
        var longest = scroller.VariableSettings.TimeToReturnToPortal;
        var seconds = Math.Clamp(MathF.Abs(way) / UnitsASecond, ShortestScroll, longest);
        Sound.ScrollTowardsDoor.Play();
        yield return Wait.For(scroller.ScrollToPositionInDuration(scroller.Manager.BasePostion.X + way, seconds));
        Sound.ScrollTowardsDoor.Stop();
        Sound.ScrollEndAtDoor.Play();
        if (enter != null)
        {
            enter();
            yield break;
        }
        InputController.EnableInput();
        waiting = StartRoutine(CallIn(door));
    }

    // Who has found a bot meanwhile has better things to do.
    static Story CallIn(MADoorController door)
    {
        for (var i = 0; i < Invitations && !door.IsLeaving && STBState.Instance.SelectedBot == null; i++)
        {
            door.Interactable.Open(leadsHome: true);
            yield return Wait.Seconds(SecondsBetweenInvitations);
        }
    }
}
