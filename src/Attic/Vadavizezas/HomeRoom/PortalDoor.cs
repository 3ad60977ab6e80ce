/*
 * Passes the taps of its interactable on as OnPortalTap, after playing a sound. It listens only
 * while enabled, and lets go of its own listeners when destroyed.
 */
namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A way through the <see cref="HomeRoomPortal"/> that sounds and tells of taps.</summary>
public sealed class PortalDoor(
    SingleInteractable interactable,
    SoundSource tappedAudio,
    ParticleInteractable loadingScreenInteractable
) : Component
{
    public event Action? OnPortalTap;

    /// <summary>
    /// The paper effect starts switched off; nothing in this class switches it on.
    /// </summary>
    protected override void OnCreated() => loadingScreenInteractable.Object.IsOn = false;

    protected override void OnEnabled() => interactable.OnTap += AnswerTap;

    protected override void OnDisabled() => interactable.OnTap -= AnswerTap;

    protected override void OnDestroyed() => OnPortalTap = null;

    void AnswerTap()
    {
        tappedAudio.Play();
        Guard.Raise(OnPortalTap, this);
    }
}
