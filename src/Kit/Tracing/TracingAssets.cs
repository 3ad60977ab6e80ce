using Corvanta.Look.Paper;
using Corvanta.Look.Strokes;

namespace Corvanta.PerfectTracingTool;

/// <summary>How a game's letters look while they are traced.</summary>
public sealed record TracingAssets
{
    /// <summary>What the child pulls along, drawn with the point that leaves the line at (0, 0).</summary>
    public required Func<Renderer> Marker { get; init; }

    /// <summary>It is drawn looking to the right, and looks where it goes.</summary>
    public bool MarkerTurns { get; init; }

    /// <summary>So far it rises with each step, as a needle does.</summary>
    public float MarkerHops { get; init; }

    public Rgba Line { get; init; } = Colour.Coral;

    /// <summary>What the line is made of.</summary>
    public TraceGrain Grain { get; init; }

    public Rgba Groove { get; init; } = TracingDots.Groove;

    /// <summary>What lies in the groove until the line has come to it. One unit across.</summary>
    public Sprite Dot { get; init; } = TracingDots.Dot;

    /// <summary>Flies up at the end of each stroke.</summary>
    public ParticleKind Blast { get; init; } = ParticleKind.Stars with { Burst = 7 };

    /// <summary>Of the font: a small letter is less than half as high.</summary>
    public float LargestSize { get; init; } = 6.6f;
}
