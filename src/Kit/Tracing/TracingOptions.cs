namespace Corvanta.PerfectTracingTool;

/// <summary>How much help a lesson gives: the easiest draws thick lines, which stay when the finger is lifted.</summary>
public sealed record TracingOptions
{
    /// <summary>Otherwise only the end of each stroke is marked.</summary>
    public TraceDots Dots { get; init; }

    /// <summary>
    /// A plain mark rides along with the line, and nobody who wants to be pulled. Lessons do without: all that is said there
    /// speaks of a ladybug, a needle or a roller.
    /// </summary>
    public bool HasIndicator { get; init; }

    /// <summary>A line that is left unfinished goes back to its start.</summary>
    public bool GoesBackOnLift { get; init; }

    /// <summary>Of the line, as a share of the widest.</summary>
    public float Thickness { get; init; } = 1;
}
