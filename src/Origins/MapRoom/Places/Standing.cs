namespace Corvanta.MapRoom;

/// <summary>
/// Something that stands on the globe like a picture in a pop-up book: it rises as its place comes round, folds down
/// again before the horizon, and is always seen from the front.
/// </summary>
/// <param name="risesAt">How far its place has turned to the child by then: 0 is the rim, 1 the middle.</param>
sealed class Standing(Sphere globe, Func<bool> mayStand, float risesAt = 0.4f) : Component
{
    const float Seconds = 0.3f;

    // Between rising and folding down, so that it does not flutter.
    const float Leeway = 0.04f;

    float raised;
    bool isUp;

    /// <summary>It has risen, and can be touched.</summary>
    public bool IsUp => raised == 1;

    protected override void LateUpdate()
    {
        var way = Vector3.Normalize(Object.Position - globe.Ball.Position);
        isUp = mayStand() && -way.Z > (isUp ? risesAt - Leeway : risesAt);
        raised = Math.Clamp(raised + (isUp ? Clock.Delta : -Clock.Delta) / Seconds, 0, 1);
        Object.Rotation = Quaternion.Identity;
        Object.LocalScale = raised == 0 ? Vector3.Zero : new Vector3(1, isUp ? Ease.OutBack.At(raised) : raised, 1);
    }
}
