using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What is drawn for the treetops, and where things hang. Drawings count pixels from the upper left.</summary>
static partial class Treetops
{
    public const float HoopRadius = 372;
    public const float HollowRadius = 128;

    const string Bark = "#8A5A4C";

    public static readonly Sheet Sheet = new("treetops");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Crown = Sheet.Add("crown", DrawCrown, area: Sheet.WholeScreen);
    public static readonly Sprite Vine = Sheet.Add("vine", DrawVine, lift: 6);
    public static readonly Sprite Hoop = Sheet.Add("hoop", DrawHoop, lift: 14);
    public static readonly Sprite Board = Sheet.Add("board", DrawBoard, lift: 12);
    public static readonly Sprite LeftLeaf = Sheet.Add("left leaf", c => DrawLeaf(c, 1, Colour.Leaf), lift: 10);
    public static readonly Sprite RightLeaf = Sheet.Add(
        "right leaf",
        c => DrawLeaf(c, -1, Tone(Colour.Leaf, -0.12f)),
        lift: 10
    );

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 KokosVine = Screen.Spot(196, 190);
    public static readonly Vector2 Koko = new(1.12f, -5.41f);
    public static readonly Vector2 Hollow = Screen.Spot(1694, 700);

    /// <summary>On the bough, above the middle of what hangs there.</summary>
    public static readonly Vector2 Hook = Screen.Spot(880, 190);
    public static readonly Vector2 HoopMiddle = new(0, -4.17f);
    public static readonly Vector2 BoardPicture = new(0, -3.6f);
    public static readonly Vector2 BoardWord = new(0, -5.85f);

    /// <summary>On the plank below the hollow, where the guests sit down.</summary>
    public static readonly Vector2[] Seats =
    [
        Screen.Spot(1330, 1025),
        Screen.Spot(1465, 1025),
        Screen.Spot(1600, 1025),
    ];

    /// <summary>On Koko, as seen from the vine's hook: in its hand, on its feet and on its tail.</summary>
    public static readonly Vector2[] Perches = [new(2.9f, -4.3f), new(1.1f, -6.2f), new(-0.7f, -4.9f)];

    /// <summary>Where Koko comes out of the leaves.</summary>
    public static readonly Vector2 Clearing = Screen.Spot(380, 1040);

    /// <summary>Where they dance at the end.</summary>
    public static readonly Vector2[] DanceFloor =
    [
        Screen.Spot(700, 760),
        Screen.Spot(980, 820),
        Screen.Spot(1260, 760),
    ];

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#CFE08A", "#FBEFB6", 900, Prints.Sunburst(560, 60, "#FBF3C4", 13, 0.55f));
        foreach (
            var (x, y, width, height, seed, green) in new[]
            {
                (120f, 760f, 330f, 230f, 3, "#B5D285"),
                (620f, 900f, 360f, 260f, 5, "#A9CB7C"),
                (1220f, 800f, 340f, 260f, 8, "#B5D285"),
                (1700f, 700f, 330f, 260f, 11, "#A9CB7C"),
                (330f, 1090f, 420f, 240f, 2, "#6FA658"),
                (980f, 1190f, 420f, 200f, 7, "#5E9A55"),
                (1480f, 1090f, 360f, 250f, 13, "#6FA658"),
            }
        )
            c.Cut(Leafy(x, y, width, height, 12, seed), green, 9, Leaves(Tone(green, -0.16f), 62, 0.45f));
        foreach (
            var (x, y, size, petals) in new[]
            {
                (110f, 980f, 19f, Colour.Cream),
                (196f, 1060f, 15f, Colour.Rose),
                (420f, 1110f, 20f, Colour.Cream),
                (560f, 1150f, 15f, Colour.Rose),
                (760f, 1150f, 18f, Colour.Rose),
                (1010f, 1140f, 16f, Colour.Cream),
                (1150f, 1100f, 18f, Colour.Rose),
            }
        )
        {
            c.Cut(Scallop(x, y, size, 5, 0.2f), petals, 3);
            c.Cut(Oval(x, y, size * 0.36f), Colour.Marigold, 1, null, 0);
        }
        DrawTree(c);
        DrawPlank(c);
    }

    // The trunk on the right, and one long bough over the stage.
    static void DrawTree(SKCanvas c)
    {
        var tree = D(
            "M2000 1260 L1470 1260 Q1560 960 1512 690 Q1474 470 1240 372 Q860 262 400 318 Q150 344 -70 300 L-70 232 "
                + "Q200 270 420 236 Q900 168 1280 236 Q1480 268 1560 160 Q1600 80 1590 -40 L1860 -40 "
                + "Q1826 320 1880 640 Q1930 960 2000 1260Z"
        );
        c.Cut(tree, Bark, 16, Wood(Colour.Ink, 24, 0.24f, true));
        c.Cut(Blob(180, 262, 300, 244, 420, 238, 520, 226, 470, 270, 300, 290), Colour.Moss, 4);
        var r = HollowRadius;
        c.Cut(Oval(1694, 700, r * 1.16f, r * 1.22f), Tone(Colour.Bark, 0.25f), 5, Wood(Colour.Ink, 11, 0.25f));
        using var _ = c.InHole(Oval(1694, 700, r, r * 1.06f), "#FFE9AE", 12);
        Prints.Sunburst(1694, 700, Colour.Marigold, 12, 0.3f)(c, default);
    }

    static void DrawPlank(SKCanvas c)
    {
        foreach (var x in new[] { 1400f, 1560f })
            c.Cut(Strip(D($"M{x} 1110 L{x + 90} 1220"), 18), Colour.Bark, 6);
        c.Cut(Box(1240, 1094, 450, 34, 9), Colour.Kraft, 12, Wood(Colour.Bark, 8, 0.45f));
    }

    static void DrawCrown(SKCanvas c)
    {
        foreach (
            var (x, y, width, height, seed, green) in new[]
            {
                (70f, 150f, 250f, 150f, 4, Colour.Moss),
                (420f, 80f, 290f, 130f, 6, "#5E9A5C"),
                (900f, 50f, 330f, 126f, 9, Colour.Moss),
                (1330f, 70f, 270f, 120f, 14, "#5E9A5C"),
                (1830f, 110f, 270f, 190f, 15, Colour.Moss),
            }
        )
            c.Cut(Leafy(x, y, width, height, 11, seed), green, 12, Leaves(Tone(green, 0.28f), 56, 0.45f));
        Backdrop.DarkLeaves(c, 3);
    }
}
