namespace Corvanta;

/// <summary>An eye that turns as a whole, so that its off-centre pupil points at something.</summary>
/// <param name="pupil">A child of the eye.</param>
/// <param name="parentPupil">Shown in its place while the eye rests.</param>
public sealed class EyeTracker(StageObject pupil, StageObject parentPupil) : Component
{
    public float pupilDisplacementFromCenter { get; set; } = 0.12f;

    public StageObject? trackingObject { get; private set; }

    public void TrackObject(StageObject? obj)
    {
        trackingObject = obj;
        (pupil.IsOn, parentPupil.IsOn) = (obj != null, obj == null);
        pupil.LocalPosition = new Vector3(0, obj == null ? 0 : pupilDisplacementFromCenter, 0);
    }

    public void StopTrackingObject() => TrackObject(null);

    protected override void OnFirstFrame() => TrackObject(trackingObject);

    protected override void Update()
    {
        if (trackingObject is { IsDestroyed: true })
            StopTrackingObject();
        if (trackingObject != null)
            Object.Angle = Angles.Of((trackingObject.Position - Object.Position).AsVector2()) - 90;
    }
}
