using Corvanta.Dovodizudud.FrontDoor;
using static Corvanta.Dovodizudud.FrontDoor.FrontDoorAudioDB.AudioClips;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The front door. A touch anywhere on it knocks.</summary>
public sealed class DoorInteractable : InteractableObject
{
    public DoorInteractable(Animator animator, Animator buttonAnimator) =>
        (Animator, this.buttonAnimator, Draggable, Role) = (animator, buttonAnimator, false, CueRole.Wanted);

    /// <summary>The knocker has come to rest.</summary>
    public event Action? OnTap;

    public static event Action? OnDoorHalfOpened
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public Animator Animator { get; }

    public Animator buttonAnimator { get; }

    /// <summary>The light that falls out of the open door.</summary>
    public StageObject? doorGlow { get; init; }

    /// <summary>What invites the knock.</summary>
    public StageObject? doorAffordance { get; init; }

    public bool IsKnocked { get; private set; }

    public Story DoorButtonPressed()
    {
        IsKnocked = true;
        InputController.DisableInput();
        Animator.Fire(DoorMoves.ButtonTap);
        yield return Wait.Frame;
        yield return buttonAnimator.Fire(DoorMoves.ButtonTap);
        Guard.Raise(OnTap, this);
    }

    public void OnInvited() => StartRoutine(DoorOpen(() => Events.Raise(nameof(OnDoorHalfOpened), this)));

    /// <summary>Opens it halfway.</summary>
    public Story DoorOpen(Action? callback = null)
    {
        DoorOpenHalf.Play();
        Animator.Fire(DoorMoves.Open);
        doorGlow?.IsOn = true;
        doorAffordance?.IsOn = false;
        yield return Wait.Until(() => Animator.Bool(DoorMoves.DoorOpened));
        yield return Wait.Seconds(0.5f);
        callback?.Invoke();
    }

    public static void OnDoorHandleGlow() => SFX_DoorHandleGlow.Play();

    protected override void OnStartPointerDown()
    {
        SFX_DoorKnock.Play();
        StartRoutine(DoorButtonPressed());
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
