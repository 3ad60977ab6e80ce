using Corvanta.Dovodizudud.Hammock;

namespace Corvanta.MissionArea;

/// <summary>
/// The first tap opens the door, and Robin calls the child in. A second one goes through; behind who doesn't it shuts again.
/// Only who has asked to go home is led in without one.
/// </summary>
public sealed class DoorInteractable : InteractableObject
{
    const float SecondsToCall = 1;

    public DoorInteractable() => (Draggable, Role) = (false, CueRole.Exit);

    /// <summary>The child goes through the open door.</summary>
    public event Action? OnTap;

    /// <summary>From Robin's last word on.</summary>
    public float doorAutoShutDuration { get; init; } = 5;
    public bool isDoorOpen { get; private set; }

    MADoorController Controller => Object.Need<MADoorController>();

    /// <summary>At once, and without waiting for its time.</summary>
    public void Shut()
    {
        StopRoutine(nameof(AutoCloseDoor));
        isDoorOpen = false;
        Controller.CloseDoor();
    }

    /// <summary>As at the first tap: Robin calls the child in.</summary>
    /// <param name="leadsHome">Who touches nothing goes through by itself.</param>
    public void Open(bool leadsHome = false)
    {
        if (isDoorOpen)
            return;
        isDoorOpen = true;
        Cue.Renew();
        Controller.OpenDoor(HammockAudioHandler.Clips.Door_Opens);
        StartRoutine(AutoCloseDoor(leadsHome));
    }

    protected override void OnStartPointerDown()
    {
        if (!isDoorOpen)
        {
            Open();
            return;
        }
        GoIn();
    }

    void GoIn()
    {
        InputController.DisableInput();
        OnTap?.Invoke();
    }

    Story AutoCloseDoor(bool leadsHome)
    {
        var presses = Input.Presses;
        yield return Wait.Seconds(SecondsToCall);
        yield return Wait.While(() => Controller.IsCalling);
        yield return Wait.Seconds(leadsHome ? Patience.BeforeOpening : doorAutoShutDuration);
        if (Controller.IsLeaving)
            yield break;
        if (leadsHome && Input.Presses == presses && InputController.InputAvailable)
            GoIn();
        else
            Shut();
    }
}
