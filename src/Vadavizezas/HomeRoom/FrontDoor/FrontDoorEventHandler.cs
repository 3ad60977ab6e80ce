/*
 * Leads the visit through a chain of events, each raised when the step before it is done. The end
 * of the intro lets the door be tapped; the tap raises OnDoorOpen1, the half open door starts a
 * greeting, and the end of the greeting raises OnDoorOpenFull. That leads to EnterHomeRoom, whose
 * OnDoorOpen2 starts both the camera's flight and the paper transition. When the transition is
 * complete, the garden's camera is destroyed.
 */
using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Dovodizudud.FrontDoor.FrontDoorAudioDB.AudioClips;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The director of the front door: from the knock, by way of Robin's greeting, to the open door.</summary>
public sealed class FrontDoorEventHandler(
    Camera frontDoorCamera,
    DoorInteractable door,
    FrontDoorSceneLoader sceneLoader
) : Component, ITimeOutHost
{
    public static event Action? OnFrontDoorStart
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnDoorOpen1
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnDoorOpenFull
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnDoorOpen2
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The first visit loads the other scenes itself.</summary>
    public bool IsOpeningExperience { get; init; }

    public FrontDoorAudioDB.AudioClips[] Greetings { get; init; } =
    [
        RobinGreet1,
        RobinGreet2,
        RobinGreet3,
        RobinGreet4,
        RobinGreet5,
        RobinGreet6,
        RobinGreet7,
        RobinGreet8,
        RobinGreet9,
        RobinGreet10,
    ];

    /// <summary>The intro is over.</summary>
    public bool AwaitsKnock { get; private set; }

    /// <summary>
    /// Only before the knock, so a time out does not come up between the greeting and the flight.
    /// </summary>
    public bool TimeOutCanBeShown => !door.IsKnocked;

    static Pigeonholes Events => Theatre.Keep<State>();

    public void EnableFrontDoor()
    {
        // The scene's own story waits for this flag before it lets Pellix point.
        AwaitsKnock = true;
        InputController.EnableInput();
        door.OnTap += DoorOpened;
    }

    /// <summary>For a child that is not there any more.</summary>
    public void Knock() => StartRoutine(door.DoorButtonPressed());

    public void DoorOpened()
    {
        HomeroomAudioDB.NAME.Background.FadeOut(0.5f);
        // Taken off at the first tap, so that further taps do not start the chain again.
        door.OnTap -= DoorOpened;
        Events.Raise(nameof(OnDoorOpen1), this);
    }

    public void OnDoorOpenHalf() => StartRoutine(Greet());

    public void EnterHomeRoom()
    {
        door.Animator.Fire(DoorMoves.Open);
        SFX_DoorOpen.Play();
        Events.Raise(nameof(OnDoorOpen2), this);
    }

    /// <summary>
    /// OrNone covers a camera that is already gone, since the front door scene is being unloaded
    /// around this time.
    /// </summary>
    public void ExitFrontDoor() => frontDoorCamera.OrNone()?.Object.DestroyNow();

    public void GoBack()
    {
        // The door must not knock by itself behind the closing cover.
        StopAllRoutines();
        OriginsTransitions.BeginTransitionToProfileSelection();
    }

    protected override void OnCreated()
    {
        if (!DataSystem.IsUserInitialized())
            DataSystem.InitializeDummyUser().Forget(this);
    }

    protected override void OnEnabled()
    {
        // These events are static, so each line needs its partner in OnDisabled.
        FrontDoorEnvironmentHandler.OnIntroComplete += EnableFrontDoor;
        OnDoorOpen1 += door.OnInvited;
        DoorInteractable.OnDoorHalfOpened += OnDoorOpenHalf;
        OnDoorOpenFull += EnterHomeRoom;
        FrontDoorSceneTransition.OnTransitionComplete += ExitFrontDoor;
    }

    protected override void OnFirstFrame()
    {
        // Input stays off until EnableFrontDoor, so a tap cannot open the door during the intro.
        InputController.DisableInput();
        if (!IsOpeningExperience)
            StartRoutine(sceneLoader.LoadHomeRoom());
        Events.Raise(nameof(OnFrontDoorStart), this);
    }

    protected override void OnDisabled()
    {
        FrontDoorEnvironmentHandler.OnIntroComplete -= EnableFrontDoor;
        OnDoorOpen1 -= door.OnInvited;
        DoorInteractable.OnDoorHalfOpened -= OnDoorOpenHalf;
        OnDoorOpenFull -= EnterHomeRoom;
        FrontDoorSceneTransition.OnTransitionComplete -= ExitFrontDoor;
    }

    // A greeting that cannot be played is over at once, so the door never stays half open.
    Story Greet()
    {
        yield return Greetings.Random().Play();
        Events.Raise(nameof(OnDoorOpenFull), this);
    }

    sealed class State : Pigeonholes;
}
