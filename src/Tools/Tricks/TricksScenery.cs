/*
 * Draws the sprites of the workbench, each added to one Sheet with the method that paints it.
 * Static fields are set from top to bottom, so Sheet must stay first, and Letter before the slate
 * that shows it. TricksShow lets the same Letter be traced, which keeps the dots and the tracing
 * together.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Letters = Corvanta.Look.Strokes.Letter;
using World = Corvanta.Look.Worlds.Travel.Globe;

namespace Corvanta.Tools;

/// <summary>The workbench of the <see cref="TricksShow"/>: a slate to write on, a window into the sky, and a shelf.</summary>
static class TricksScenery
{
    public static readonly Sheet Sheet = new("tricks-show");

    /// <summary>The way of the letter on the slate, in units around the slate's middle.</summary>
    public static readonly Vector2[] Letter = [.. Letters.All['e'].Pattern()[0].Select(ToSlate)];

    public static readonly Sprite Bench = Sheet.Add("bench", DrawBench, area: Sheet.WholeScreen);
    public static readonly Sprite Slate = Sheet.Add("slate", DrawSlate);
    public static readonly Sprite Kite = Sheet.Add("kite", DrawKite, lift: 16);
    /// <summary>
    /// The area repeats the size given to the texture, so the two change together.
    /// </summary>
    public static readonly Sprite Map = Sheet.Add(
        "map",
        c => World.Texture(c, 2048, 1024),
        area: new(0, 0, 2048, 1024)
    );
    public static readonly Sprite Pin = Sheet.Add("pin", DrawPin, lift: 5);
    public static readonly Sprite Stem = Sheet.Add("stem", DrawStem, lift: 4);
    public static readonly Sprite Blossom = Sheet.Add(
        "blossom",
        c => Props.Flower(c, 0, 0, 1.4f, Colour.Coral),
        lift: 6
    );

    /// <summary>
    /// Moves the middle of the pattern to zero and enlarges it: (0.5, 0.5) becomes (0, 0), and (1,
    /// 1) becomes (2.1, 2.1).
    /// </summary>
    static Vector2 ToSlate(Vector2 point) => (point - new Vector2(.5f)) * 4.2f;

    static void DrawBench(SKCanvas c)
    {
        // Reaches 20 beyond the screen on each side, so its edge stays out of sight.
        c.Cut(Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Kraft, 0, Wood(Colour.Bark, 20, .4f));
        // The middle of this window is (1440, 430), the spot around which TricksShow flies the
        // kite; move both together.
        c.Hole(Box(1020, 50, 840, 760, 60), Colour.Ink, 12);
        // The remainders scatter the stars alike at each drawing and keep them within the window.
        // Star 3 lies at (1281, 713) with a radius of 2.
        for (var star = 0; star < 40; star++)
            c.Fill(Oval(1050 + star * 337 % 780, 80 + star * 211 % 700, 2 + star % 3), Tone(Colour.Lilac, -.2f));
        // The shelf, whose top at 1090 lies just above the 1100 at which TricksShow stands the bot
        // and the flowers.
        c.Cut(Box(40, 1090, Screen.Width - 80, 70, 14), Colour.Bark, 12, Wood(Colour.Ink, 14, .2f));
    }

    static void DrawSlate(SKCanvas c)
    {
        c.Cut(Box(-450, -380, 900, 760, 40), Colour.Marigold, 12, Wood(Colour.Bark, 22, .15f));
        // Leaves a frame of 36 all round: 900 - 72 is 828, and 760 - 72 is 688. The collider in
        // TricksShow has numbers of its own and must follow a change of size.
        c.Cut(Box(-414, -344, 828, 688, 22), Colour.Pine, 4, Flecks(Colour.Egg, 60, 2));
        // Every second point gets a dot. Y changes its sign because the drawing counts downwards
        // and the letter's units upwards.
        foreach (var dot in Letter.Where((_, i) => i % 2 == 0))
            c.Fill(Oval(dot.X * Screen.PixelsPerUnit, -dot.Y * Screen.PixelsPerUnit, 5), Tone(Colour.Pine, .35f));
    }

    static void DrawKite(SKCanvas c)
    {
        c.Cut(Poly(6, 0, -70, 48, -10, 0, 66, -48, -10), Colour.Coral, 0, Dots(Colour.Marigold, 5, 22));
        c.Cut(Poly(3, 0, -56, 34, -10, 0, -10), Colour.Rose, 2);
        c.Brad(0, -10, 6);
    }

    static void DrawPin(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 30, 10, .06f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 19), Colour.Coral, 2);
    }

    /// <summary>
    /// Grows upwards from a foot at the origin, about which the clips in Flowers swing it.
    /// </summary>
    static void DrawStem(SKCanvas c) => c.Cut(Strip(Line(0, 0, 4, -50, 0, -104), 12), Colour.Moss, 0);
}
