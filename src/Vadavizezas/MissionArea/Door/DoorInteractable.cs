using Corvanta.Dovodizudud.Hammock;

namespace Corvanta.MissionArea;

/// <summary>
/// The first tap opens the door, and Robin calls the child in. A second one goes through at once, and so does who waits;
/// behind who turns to something else it shuts again.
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
    public void Open()
    {
        if (isDoorOpen)
            return;
        isDoorOpen = true;
        Cue.Renew();
        Controller.OpenDoor(HammockAudioHandler.Clips.Door_Opens);
        StartRoutine(AutoCloseDoor());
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

    Story AutoCloseDoor()
    {
        var presses = Input.Presses;
        yield return Wait.Seconds(SecondsToCall);
        yield return Wait.While(() => Controller.IsCalling);
        yield return Wait.Seconds(Math.Max(doorAutoShutDuration, Patience.BeforeOpening));
        if (Controller.IsLeaving)
            yield break;
        if (Input.Presses == presses && InputController.InputAvailable)
            GoIn();
        else
            Shut();
    }
}
