namespace Corvanta.Look.Strokes;

/// <summary>The dots that lie in the groove of a letter until it is painted. They are one unit across.</summary>
public static class TracingDots
{
    public const string Groove = "#DDB27C";

    public static readonly Sheet Sheet = new("tracing-dots");

    public static readonly Sprite Dot = Sheet.Add("dot", c => Draw(c, Oval(0, 0, 60), Colour.Cream, 32), lift: 10);

    /// <summary>Where to set the brush down.</summary>
    public static readonly Sprite Start = Sheet.Add(
        "start",
        c => Draw(c, Scallop(0, 0, 92, 10, .07f), Colour.Marigold, 38),
        lift: 12
    );

    static void Draw(SKCanvas c, SKPath plate, string col, float middle)
    {
        c.Cut(plate, col, 10);
        c.Cut(Oval(0, 0, middle), Colour.Teal, 4);
    }
}
