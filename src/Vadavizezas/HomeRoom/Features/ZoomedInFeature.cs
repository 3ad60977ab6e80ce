namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A feature's close-up. While one is open the room behind it waits, and the back button only closes it.</summary>
public abstract class ZoomedInFeature : Component
{
    public static event Action<ZoomedInFeature>? OnFeatureZoomIn
    {
        add => Events.Of<Action<ZoomedInFeature>?>(null) += value;
        remove => Events.Of<Action<ZoomedInFeature>?>(null) -= value;
    }

    public static event Action<ZoomedInFeature>? OnFeatureZoomOut
    {
        add => Events.Of<Action<ZoomedInFeature>?>(null) += value;
        remove => Events.Of<Action<ZoomedInFeature>?>(null) -= value;
    }

    public Animator? featureAnimator { get; init; }

    public virtual Animator? Animator => featureAnimator;

    public virtual void FeatureZoomIn() => Events.Tell<ZoomedInFeature>(nameof(OnFeatureZoomIn), this, this);

    public virtual void FeatureZoomOut() => Events.Tell<ZoomedInFeature>(nameof(OnFeatureZoomOut), this, this);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
