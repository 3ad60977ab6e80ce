namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The news by which the home room and the mission area hand the child to each other.</summary>
/// <remarks>Put on an object, it also sounds and tells of taps on that.</remarks>
public sealed class HomeRoomPortal(
    SingleInteractable interactable,
    SoundSource tappedAudio,
    ParticleInteractable loadingScreenInteractable
) : Component
{
    public event Action? OnPortalTap;

    /// <summary>The child is through the door, and the screen is covered.</summary>
    public static ref Action? OnLoadMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    /// <summary>The mission area has opened beside the room, which is about to go.</summary>
    public static ref Action? OnTransitionToMissionArea => ref Theatre.Keep<State>().Of<Action?>(null);

    /// <summary>Raised by whoever has opened the home room and asked for the mission area to be unloaded.</summary>
    public static ref Action? OnTransitionToHomeRoom => ref Theatre.Keep<State>().Of<Action?>(null);

    public static ref Action? OnLoadingComplete => ref Theatre.Keep<State>().Of<Action?>(null);

    protected override void OnCreated() => loadingScreenInteractable.Object.IsOn = false;

    protected override void OnEnabled() => interactable.OnTap += AnswerTap;

    protected override void OnDisabled() => interactable.OnTap -= AnswerTap;

    protected override void OnDestroyed() => OnPortalTap = null;

    void AnswerTap()
    {
        tappedAudio.Play();
        Guard.Raise(OnPortalTap, this);
    }

    sealed class State : Pigeonholes;
}
