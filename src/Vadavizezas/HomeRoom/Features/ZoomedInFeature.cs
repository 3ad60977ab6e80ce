namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A feature's close-up. While one is open the room behind it waits, and the back button only closes it.</summary>
public abstract class ZoomedInFeature : Component
{
    public static ref Action<ZoomedInFeature>? OnFeatureZoomIn =>
        ref Theatre.Keep<State>().Of<Action<ZoomedInFeature>?>(null);

    public static ref Action<ZoomedInFeature>? OnFeatureZoomOut =>
        ref Theatre.Keep<State>().Of<Action<ZoomedInFeature>?>(null);

    public Animator? featureAnimator { get; init; }

    public virtual Animator? Animator => featureAnimator;

    public virtual void FeatureZoomIn() => Guard.Raise(OnFeatureZoomIn, this, this);

    public virtual void FeatureZoomOut() => Guard.Raise(OnFeatureZoomOut, this, this);

    sealed class State : Pigeonholes;
}
