namespace Corvanta.PerfectTracingTool;

/// <summary>Which dots lie in the groove. The end of the present stroke is always marked.</summary>
public enum TraceDots
{
    OfStroke,

    /// <summary>Those of later strokes are pale.</summary>
    OfLetter,

    None,
}
