namespace Corvanta.Stage;

/// <summary>
/// What all free <see cref="Body"/>s of the theatre have in common. It outlives the scene, so whoever changes it puts it
/// back.
/// </summary>
public static class Bodies
{
    /// <summary>In units a second, for each second.</summary>
    public static Vector2 Gravity
    {
        get => Theatre.Keep<Laws>().Gravity;
        set => Theatre.Keep<Laws>().Gravity = value;
    }

    /// <summary>The speed of their time within game time: 0.5 lets them fall in slow motion, 0 halts them.</summary>
    public static float Pace
    {
        get => Theatre.Keep<Laws>().Pace;
        set => Theatre.Keep<Laws>().Pace = Math.Max(0, value);
    }

    sealed class Laws
    {
        public Vector2 Gravity { get; set; } = new(0, -9.81f);
        public float Pace { get; set; } = 1;
    }
}
