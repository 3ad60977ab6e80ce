namespace Corvanta.Stage;

/// <summary>Where lines stand in a text's box, or, without a box, which point of them lies on its object.</summary>
public enum Align
{
    Centre,
    Left,
    Right,
}

/// <summary>How high a text stands in its box, or, without a box, which height of it lies on its object.</summary>
public enum Level
{
    /// <summary>The middle of its lines' boxes, whatever is written.</summary>
    Middle,
    Top,
    Bottom,

    /// <summary>The first line stands on the middle.</summary>
    Baseline,

    /// <summary>The middle of the ink: a lone "a" or "g" is centred as it is seen.</summary>
    Midline,

    /// <summary>The middle between the top of the capitals and the last baseline.</summary>
    CapLine,
}
