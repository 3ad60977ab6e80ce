namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>What can wiggle as a hint: its animator knows "TapOnMe" and "Interrupt", and holds "Idle" while it rests.</summary>
public interface IAnimated
{
    Animator Animator { get; }
}

/// <summary>Something that comes into view as the room opens, and whose tap opens a <see cref="ZoomedInFeature"/>.</summary>
public abstract class HomeRoomFeature : Component, IAnimated
{
    /// <summary>It has finished appearing.</summary>
    public event Action? OnFeatureInitalized;

    public event Action? OnFeatureDisabled;

    public static event Action<HomeRoomFeature>? OnFeatureTapped
    {
        add => Events.Of<Action<HomeRoomFeature>?>(null) += value;
        remove => Events.Of<Action<HomeRoomFeature>?>(null) -= value;
    }

    public required Animator featureAnimator { get; init; }

    public RoomInteractable? featureInteractable { get; init; }

    public virtual Animator Animator => featureAnimator;

    /// <summary>An override appears, at once or with its animation, and then calls this.</summary>
    public virtual void InitalizeFeature(bool instantly) => Guard.Raise(OnFeatureInitalized, this);

    public virtual void FeatureTapped() => Events.Tell<HomeRoomFeature>(nameof(OnFeatureTapped), this, this);

    public virtual void DisableFeature()
    {
        Object.IsOn = false;
        Guard.Raise(OnFeatureDisabled, this);
    }

    protected override void OnEnabled() => featureInteractable?.OnTap += FeatureTapped;

    protected override void OnDisabled() => featureInteractable?.OnTap -= FeatureTapped;

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
