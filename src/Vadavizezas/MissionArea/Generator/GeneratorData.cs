namespace Corvanta.MissionArea;

/// <summary>The generator's tuning, in units.</summary>
public sealed record GeneratorData
{
    /// <summary>Half the area's width.</summary>
    public float loopSize { get; init; } = 88;

    /// <summary>The ground's share of the screen's height.</summary>
    public float baseRatio { get; init; } = 0.275f;

    public float bottomForegroundY { get; init; } = -4.7f;

    /// <summary>From one dark tuft to the next.</summary>
    public MinMax frequencyBottomForeground { get; init; } = new(7, 12);

    /// <summary>The room between two pieces.</summary>
    public MinMax frequencyMidground { get; init; } = new(0.1f, 0.7f);

    /// <summary>From one small thing on the ground to the next.</summary>
    public MinMax frequencyBits { get; init; } = new(2.2f, 4.4f);

    /// <summary>From one tree at the far edge of the ground to the next.</summary>
    public MinMax frequencyBackground { get; init; } = new(4, 9);

    public MinMax elementsSizeRange { get; init; } = new(0.97f, 1.05f);

    /// <summary>So many pieces of a second theme come visiting.</summary>
    public int guests { get; init; } = 4;

    /// <summary>No more than so many pieces follow each other in one row.</summary>
    public int limitRepetition { get; init; } = 2;
}
