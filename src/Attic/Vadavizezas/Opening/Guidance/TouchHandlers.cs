using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>The first bot, for whoever wants to hear of its taps.</summary>
public sealed class OERurizuCloneInputHandler : InteractableObject
{
    public OERurizuCloneInputHandler() => Draggable = false;

    public static event Action? OnRurizuTapped
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    protected override void OnStartPointerDown() => Events.Raise(nameof(OnRurizuTapped), this);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}

/// <summary>A bush of the meadow, with the meadow's own rustle.</summary>
public sealed class OEBushInputHandler(Animator bushAnimator, Particles leafParticle)
    : BushInteractable(bushAnimator, leafParticle)
{
    public override void PlayBushSFX() => OEMAAudioDB.AudioEvent.BushShake.Play();
}
