using Corvanta.Dovodizudud.Hammock;

namespace Corvanta.MissionArea;

/// <summary>The first tap opens the door, a second one goes through. Left alone, it shuts again.</summary>
public sealed class DoorInteractable : InteractableObject
{
    public DoorInteractable() => (Draggable, Role) = (false, CueRole.Exit);

    /// <summary>The open door was tapped.</summary>
    public event Action? OnTap;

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
        InputController.DisableInput();
        OnTap?.Invoke();
    }

    Story AutoCloseDoor()
    {
        yield return Wait.Seconds(doorAutoShutDuration);
        if (!Controller.IsLeaving)
            Shut();
    }
}
