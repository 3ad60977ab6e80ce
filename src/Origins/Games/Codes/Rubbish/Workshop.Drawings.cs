/*
 * Draws the workshop's pictures in cut paper and registers them on one sheet, from which the game
 * takes them as sprites. The fields run from top to bottom when the class is initialised, and the
 * Draw methods paint from back to front, each later cut covering the earlier ones. Each drawing
 * has its own origin, with y growing downwards, and other code relies on it: the lever turns about
 * its foot, the funnel's origin is its mouth, and a display is measured from the robot's feet.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

// What is drawn there.
static partial class Workshop
{
    /// <summary>
    /// Has to stay first, since the fields below call it while they are being initialised. For the
    /// same reason programs, funnels and codes stand before the dictionaries made from them.
    /// </summary>
    public static readonly Sheet Sheet = new("workshop");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Lever = Sheet.Add("lever", DrawLever, lift: 8);
    public static readonly Sprite Glow = Sheet.Add("glow", c => c.Cut(Star(0, 0, 118, 18, .84f, -84, 5), "#FFF1C4", 3));
    public static readonly Sprite Dark = Sheet.Add("dark display", c => DrawDisplay(c, 3, 1, isOn: false));
    public static readonly Sprite Cursor = Sheet.Add("cursor", c => c.Cut(Box(-46, -8, 92, 16, 8), Colour.Egg, 2));
    public static readonly Sprite Fast = Sheet.Add("fast", DrawFast, lift: 5);
    public static readonly Sprite Post = Sheet.Add("post", DrawPost, lift: 5);
    public static readonly Sprite Arrow = Sheet.Add("arrow", DrawArrow, lift: 7);
    public static readonly Sprite Question = Sheet.Add("question mark", DrawQuestion, lift: 9);
    public static readonly Sprite Shelf = Sheet.Add("shelf", DrawShelf);
    public static readonly Sprite Stage = Sheet.Add("stage", DrawStage, lift: 14);
    public static readonly Sprite Close = Sheet.Add("close", DrawClose, lift: 9);
    public static readonly Sprite Peephole = Sheet.Add("peephole", DrawPeephole);

    /// <summary>
    /// The shapes ZovoTask can make: counting takes three blocks, sorting and piles take four, and
    /// those two may have a second row. A new shape needs an entry here, or Displays has no picture
    /// for it.
    /// </summary>
    static readonly (int Columns, int Rows)[] programs = [(3, 1), (4, 1), (4, 2)];

    public static readonly IReadOnlyDictionary<(int Columns, int Rows), Sprite> Displays = programs.ToDictionary(
        size => size,
        size => Sheet.Add($"display of {size.Columns} by {size.Rows}", c => DrawDisplay(c, size.Columns, size.Rows))
    );

    public static readonly IReadOnlyList<Sprite> Toys =
    [
        .. ToyDrawings.All.Select(toy => Sheet.Add(toy.Name, toy.Draw, lift: 6)),
    ];

    /// <summary>
    /// The names must agree with the colours in ZovoTask, whose ColourOf yields one of these four.
    /// They serve as blocks too, through codes.
    /// </summary>
    static readonly (string Name, string Paper)[] funnels =
    [
        ("red", Crayon.Red),
        ("green", Crayon.Green),
        ("blue", Crayon.Blue),
        ("purple", Crayon.Purple),
    ];

    public static readonly IReadOnlyDictionary<string, Sprite> Funnels = funnels.ToDictionary(
        funnel => funnel.Name,
        funnel => Sheet.Add($"{funnel.Name} funnel", c => DrawFunnel(c, funnel.Paper), lift: 6)
    );

    /// <summary>
    /// Each name is a key in Codes, so a duplicate would throw while the class is initialised.
    /// Every block a task can use must be here, the things in ZovoTask included; numbers reach 12,
    /// while its decoys go up to 11.
    /// </summary>
    static readonly string[] codes =
    [
        ZovoTask.Find,
        ZovoTask.Pile,
        ZovoTask.Same,
        ZovoTask.Count,
        ZovoTask.Into,
        ZovoTask.Loop,
        .. funnels.Select(funnel => funnel.Name),
        "newspaper",
        "box",
        "egg box",
        "water bottle",
        "toothbrush",
        "broken duck",
        "drink can",
        "key",
        "spoon",
        "apple core",
        "banana peel",
        "fish bone",
        .. Enumerable.Range(1, 12).Select(number => $"{number}"),
    ];

    public static readonly IReadOnlyDictionary<string, Sprite> Codes = codes.ToDictionary(
        code => code,
        code => Sheet.Add($"block {code}", c => BlockDrawings.Draw(c, code), lift: 8)
    );

    /// <summary>
    /// Measured in screen pixels, as Workshop.At is. The crescent is one oval less another, shifted
    /// one.
    /// </summary>
    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#3D5A80", "#98B4C8", 760, Flecks(Colour.Cream, 40, 4, 9));
        c.Thread(700, -40, 40);
        c.Cut(Minus(Oval(700, 110, 74), Oval(734, 88, 62)), "#F6E3B8", 7);
        HeapDrawings.Draw(c, 1720, 800, 700, 300, "#6685A6", 7, 7);
        Backdrop.Hills(c, "#52708F", 11, 8, Dots("#64829F", 6, 60, .5f), 640, 634, 646, 636, 640, 634, 640);
        // The table for the blocks.
        c.Cut(Poly(20, 250, 1000, 1450, 996, 1462, 1240, 240, 1240), "#E9D3A8", 14, Dots(Colour.Kraft, 5, 52, .5f));
        // The glow comes last, so that it falls on the table as well as on the sky and hills.
        c.LampGlow(1920, 1200);
    }

    /// <summary>
    /// The foot is at the origin, so turning the lever swings it about that point. The knob's
    /// centre (72, -112) answers to headOfLever in Zovo, (0.6, 0.93), at about 120 to a unit; the
    /// glow hangs there, so move both together.
    /// </summary>
    static void DrawLever(SKCanvas c)
    {
        c.Cut(Strip(Line(0, 0, 62, -96), 21), "#C9C3D2", 5);
        c.Cut(Oval(72, -112, 66), Colour.Coral, 9);
        c.Cut(Oval(72, -112, 45), Tone(Colour.Coral, .2f), 2);
        c.Fill(Oval(52, -134, 14, 10), Colour.Cream, .8f);
    }

    // In the robot's own measures, from its feet.
    static void DrawDisplay(SKCanvas c, int columns, int rows, bool isOn = true)
    {
        // Two rows shrink the blocks to 0.8, so sockets lie 178 * 0.8 = 142.4 apart. Four columns
        // by two rows then give an opening of 619.6 by 326.8. Workshop.Socket reckons with the
        // same step and the same -396, and blocks would miss their holes if only one of them
        // changed.
        var (size, apart) = (BlockSize(rows), BetweenSockets * BlockSize(rows));
        var (width, height) = (columns * apart + 50, rows * apart + 42);
        c.Cut(Box(-width / 2 - 26, -420 - height / 2, width + 52, height + 48, 40), Colour.Cream, 11);
        c.Hole(Box(-width / 2, -396 - height / 2, width, height, 24), "#1F4350", 10);
        // Row by row, as in ZovoTask.Code: with four columns, place 5 is the second socket of the
        // second row. A dark display skips the loop and keeps a bare screen.
        for (var i = 0; isOn && i < columns * rows; i++)
        {
            var (x, y) = ((i % columns).CenterAlign(columns) * apart, (i / columns).CenterAlign(rows) * apart - 396);
            c.Hole(Box(x - 76 * size, y - 76 * size, 152 * size, 152 * size, 24), "#0F2A38", 5);
        }
    }

    static void DrawFunnel(SKCanvas c, string paper)
    {
        // The spout reaches up to 76 and the cone, painted over it, down to 92, so no gap shows
        // between them.
        c.Cut(Box(-22, 76, 44, 100, 9), Tone(paper, -.25f), 5, Stripes(Tone(paper, .1f), 6, 20, 90, .5f));
        c.Cut(D("M-92 0 H92 L25 92 H-25Z"), paper, 8, Stripes(Tone(paper, .2f), 9, 36, 0, .4f));
        c.Cut(Box(-102, -15, 204, 27, 12), Tone(paper, .2f), 6);
    }

    static void DrawFast(SKCanvas c)
    {
        c.Cut(Box(-62, -38, 124, 76, 26), Colour.Marigold, 7);
        foreach (var x in (int[])[-34, 6])
            c.Cut(Poly(4, x, -22, x + 32, 0, x, 22), Colour.Cream, 2);
    }

    static void DrawPost(SKCanvas c)
    {
        c.Ground(0, 0, 70);
        c.Cut(Box(-9, -190, 18, 192, 5), Colour.Bark, 5, Wood(Colour.Ink, 7, .3f, true));
    }

    // Turned about its brad; drawn, it points to Zovo.
    static void DrawArrow(SKCanvas c)
    {
        c.Cut(Poly(7, -42, -25, 40, -25, 74, 0, 40, 25, -42, 25), Colour.Marigold, 7, Wood(Colour.Kraft, 9, .4f));
        c.Brad(0, 0, 6);
    }

    static void DrawQuestion(SKCanvas c) =>
        c.Button(0, 0, 72, Colour.Teal, sign => sign.Word("?", 0, 34, 96, Colour.Cream, lift: 2));

    // A cabinet without doors, on long threads.
    static void DrawShelf(SKCanvas c)
    {
        // The threads end at -640, below the cabinet's top edge at -680, so that the cabinet
        // covers their ends.
        foreach (var side in (int[])[-560, 560])
            c.Cut(Strip(Line(side, -2200, side, -640), 9), Colour.Cream, 3);
        c.Cut(Box(-710, -680, 1420, 740, 44), Colour.Kraft, 12, Wood(Colour.Bark, 12, .4f));
        // The lower opening begins at -300 and is painted after the upper board, which ends 36
        // below its line. With BetweenBoards under 336 it would cut into that board; over 380 the
        // upper opening would pass the cabinet's top.
        foreach (var y in (float[])[-ToyShelf.BetweenBoards, 0])
        {
            c.Hole(Box(-672, y - 300, 1344, 300, 16), "#6A4A6E", 12);
            c.Cut(Box(-690, y, 1380, 36, 12), Tone(Colour.Kraft, .2f), 7);
        }
    }

    // Here the blocks are explained.
    static void DrawStage(SKCanvas c)
    {
        c.Cut(Box(-700, -430, 1400, 860, 60), Colour.Cream, 14);
        c.Hole(Box(-650, -380, 1300, 520, 34), "#2F5A63", 9);
        // The ground on which Tutorial sets its things: Floor, -0.62, comes to about 74 at 120 to
        // a unit, just at the strip's upper edge.
        c.Cut(Box(-650, 76, 1300, 64, 10), "#3F7078", 5);
    }

    static void DrawClose(SKCanvas c) =>
        c.Button(
            0,
            0,
            72,
            Colour.Coral,
            sign => sign.Cut(Strip(D("M-22 -22 L22 22 M22 -22 L-22 22"), 16), Colour.Cream, 3)
        );

    // A sheet with a round hole.
    static void DrawPeephole(SKCanvas c) =>
        c.Cut(Minus(Box(-620, -560, 1240, 1120, 0), Oval(0, 0, 176)), "#2A2A4C", 10, Dots("#3A3A60", 5, 44, .5f));
}
