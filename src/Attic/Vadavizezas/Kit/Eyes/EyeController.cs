namespace Corvanta.Dovodizudud;

/// <summary>A pupil that stays near its centre.</summary>
/// <param name="LookRadius">In units of the world.</param>
public sealed record Eye(StageObject Pupil, StageObject PupilCenter, float LookRadius = 0.06f)
{
    /// <summary>Where the pupil rests, in its parent's space.</summary>
    public Vector3 OriginalPosition { get; set; }
}

/// <summary>Lets loose pupils follow something, and glide back. A puppet has <c>LookAt</c> for that.</summary>
public sealed class EyeController : Component
{
    const float ReturnSeconds = 0.3f;

    readonly List<Tween> returning = [];
    StageObject? target;

    /// <summary>The share of the way to the target that a pupil would go in a second.</summary>
    public float EyeLookSpeed { get; set; } = 0.1f;

    public List<Eye> Eyes { get; } = [];

    /// <summary>Ignored while they are following something.</summary>
    public void StartEyeTracking(IPlaced thing)
    {
        if (target != null)
            return;
        target = thing.Object;

        // Half way home is no place to rest.
        if (returning.TrueForAll(tween => tween.IsOver))
            Eyes.ForEach(eye => eye.OriginalPosition = eye.Pupil.LocalPosition);
        returning.Kill();
        returning.Clear();
    }

    public void StopEyeTracking()
    {
        if (target != null)
            returning.AddRange(Eyes.Select(eye => eye.Pupil.MoveTo(eye.OriginalPosition, ReturnSeconds, local: true)));
        target = null;
    }

    protected override void Update()
    {
        if (target is { IsDestroyed: true })
            StopEyeTracking();
        if (target != null)
            foreach (var eye in Eyes)
                Follow(eye, target.Position);
    }

    void Follow(Eye eye, Vector3 goal)
    {
        var (centre, pupil) = (eye.PupilCenter.Position, eye.Pupil.Position);
        var offset = Vector3.Lerp(pupil, goal, Clock.Delta * EyeLookSpeed) - centre;
        if (offset.Length() > eye.LookRadius)
            offset *= eye.LookRadius / offset.Length();
        eye.Pupil.Position = (centre + offset) with { Z = pupil.Z };
    }
}
