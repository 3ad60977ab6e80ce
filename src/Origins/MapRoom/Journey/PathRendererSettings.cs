namespace Corvanta.MapRoom;

/// <summary>To which side a way over the globe bends.</summary>
public enum SKEWTYPES
{
    NONE,
    PARABOLA,
    SINE_SINGLE,
    SINE_WAVE,
    CUSTOM,
}

/// <summary>How ways over the globe are laid. Angles are in degrees.</summary>
public sealed record PathRendererSettings
{
    /// <summary>Dots for each unit between start and end.</summary>
    public float segmentCountModifier { get; init; } = 10;

    /// <summary>Dots that every way has besides.</summary>
    public int minimumSegmentCount { get; init; } = 10;

    /// <summary>So far from the centre they lie.</summary>
    public float pathHeight { get; init; } = 5.5f;

    public SKEWTYPES skewType { get; init; }
    public float skewAmplitude { get; init; }

    /// <summary>For <see cref="SKEWTYPES.CUSTOM"/>: the share of the amplitude at a share of the way.</summary>
    public Curve? customSkewCurve { get; init; }

    /// <summary>Keeps ways away from the poles.</summary>
    public bool restrictPoleTravel { get; init; }

    /// <summary>The latitude from which on they are pushed back.</summary>
    public float restrictionMinimumAngle { get; init; } = 30;

    /// <summary>From 0 to 1: less of it.</summary>
    public float restrictionForgiveness { get; init; }
}
