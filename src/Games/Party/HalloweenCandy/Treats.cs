/*
 * Holds the pictures of sweets, biscuits and sticks, together with the leaf and the tag that go
 * with them. They are registered on one shared sheet when the class is first used. Most go through
 * Add, which builds the name from shape and colour and hands the colour to the Draw method.
 * Biscuits and sticks are made by crossing shapes or lengths with the same list of icings, so
 * equal places in those rows have equal colours.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>All that can come along the belt. The middle of each is at (0, 0).</summary>
static class Treats
{
    /// <summary>
    /// Must stay the first static field, since the ones below add to it as they are set.
    /// </summary>
    public static readonly Sheet Sheet = new("candy-treats") { Zoom = 1.2f };

    /// <summary>Each has room for a word in its middle.</summary>
    public static readonly Sprite[] Sweets =
    [
        Add("ball", Colour.Coral, DrawBall),
        Add("lollipop", Colour.Teal, DrawLollipop),
        Add("bonbon", Colour.Leaf, DrawBonbon),
        Add("star", Colour.Marigold, DrawStar),
        Add("ball", Colour.Lilac, DrawBall),
        Add("cake", Colour.Rose, DrawCake),
        Add("bonbon", Colour.Egg, DrawBonbon),
        Add("lollipop", Colour.Coral, DrawLollipop),
    ];

    /// <summary>By their shapes, each with icings of several colours.</summary>
    public static readonly Sprite[][] Biscuits =
    [
        .. new (string Name, Func<float, SKPath> Shape)[]
        {
            ("circle", size => Oval(0, 0, size)),
            ("square", size => Box(-size * .9f, -size * .9f, size * 1.8f, size * 1.8f, 14)),
            ("triangle", size => Poly(14, 0, -size * 1.12f, size * 1.1f, size * .82f, -size * 1.1f, size * .82f)),
            ("heart", size => Move(D("M0 84 C-150 -6 -84 -104 0 -46 C84 -104 150 -6 0 84Z"), 0, 0, size / 88)),
        }.Select(shape =>
            Icings.Select(icing => Add(shape.Name, icing, (c, colour) => DrawBiscuit(c, shape.Shape, colour))).ToArray()
        ),
    ];

    /// <summary>
    /// Both rows follow the order of Icings, so LongSticks[2] and ShortSticks[2] have the same
    /// colour and differ only in length.
    /// </summary>
    public static readonly Sprite[] LongSticks = Sticks(300);
    public static readonly Sprite[] ShortSticks = Sticks(120);

    /// <summary>In the jungle, everything comes along on one.</summary>
    public static readonly Sprite Leaf = Sheet.Add("leaf", DrawLeaf);

    /// <summary>Under a letter or a word.</summary>
    public static readonly Sprite Tag = Sheet.Add("tag", c => c.Cut(Oval(0, 0, 78, 70), Colour.Cream, 3), lift: 3);

    /// <summary>
    /// A property, because Biscuits and the sticks read it while the static fields are being set.
    /// As a field at this place it would still be null then.
    /// </summary>
    static string[] Icings => [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Lilac];

    /// <summary>
    /// Shape and colour together make the name, so a pair may be used only once. Two balls are
    /// possible among the sweets because one is coral and one lilac.
    /// </summary>
    static Sprite Add(string name, string colour, Action<SKCanvas, string> draw) =>
        Sheet.Add($"{name} {colour}", c => draw(c, colour), lift: 9);

    /// <summary>
    /// The length is part of the name, or long and short sticks of one colour would be called the
    /// same.
    /// </summary>
    static Sprite[] Sticks(int length) =>
        [.. Icings.Select(colour => Add($"stick {length}", colour, (c, tone) => DrawStick(c, tone, length)))];

    static void DrawBall(SKCanvas c, string colour)
    {
        var light = Tone(colour, .4f);
        // The twisted ends are mirrored by the sign of side. They start 70 from the middle, and
        // the ball, cut later and 98 wide to each side, hides where they join.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Poly(
                    7,
                    [side * 70, 0, side * 142, -58, side * 130, -22, side * 152, 0, side * 130, 22, side * 142, 58]
                ),
                Tone(colour, .14f),
                5,
                Stripes(light, 6, 18, 90, .6f)
            );
        c.Cut(Oval(0, 0, 98, 92), colour, 9, Stripes(light, 16, 44, 35, .6f));
    }

    static void DrawLollipop(SKCanvas c, string colour)
    {
        // The stick runs from 70 to 140 and is cut first, so the disc of 104 covers its upper end.
        c.Cut(Box(-10, 70, 20, 70, 8), Colour.Cream, 5);
        c.Cut(Scallop(0, 0, 104, 16, .02f), colour, 9, Prints.Sunburst(0, 0, Tone(colour, .4f), 8, .7f));
    }

    /// <summary>
    /// Both ends are notched, going in from 118 to 104 at their middle corners, like a torn
    /// wrapper.
    /// </summary>
    static void DrawBonbon(SKCanvas c, string colour) =>
        c.Cut(
            Poly(
                4,
                "-118 -78, -104 -70, -92 -80, 92 -80, 104 -70, 118 -78, 118 78, 104 70, 92 80, -92 80, -104 70, -118 78"
            ),
            colour,
            9,
            Dots(Tone(colour, .4f), 8, 40, .6f)
        );

    static void DrawStar(SKCanvas c, string colour) =>
        c.Cut(Star(0, 4, 130, 5, .64f, -90, 26), colour, 9, Flecks(Colour.Cream, 60, 6));

    static void DrawCake(SKCanvas c, string colour)
    {
        c.Cut(Poly(8, -78, 30, 78, 30, 58, 108, -58, 108), Colour.Kraft, 6, Stripes(Colour.Bark, 6, 20, 0, .5f));
        // Joined into one outline, so the icing is cut as a single piece without edges between the
        // ovals. It reaches down to 62 and covers the top of the case, which starts at 30.
        c.Cut(
            Join(
                Oval(-56, 18, 50, 40),
                Oval(58, 18, 50, 40),
                Oval(0, 0, 84, 62),
                Oval(-26, -44, 48, 40),
                Oval(30, -46, 42, 38),
                Oval(2, -80, 32, 28)
            ),
            colour,
            9,
            Flecks(Colour.Marigold, 30, 8)
        );
    }

    /// <summary>
    /// The shape is a function of its size, so dough and icing come from the same outline at 108
    /// and 84. For a circle this leaves a rim of 24, for a square 21.6, as its half side is 0.9 of
    /// the size.
    /// </summary>
    static void DrawBiscuit(SKCanvas c, Func<float, SKPath> shape, string icing)
    {
        c.Cut(shape(108), Colour.Kraft, 9, Flecks(Colour.Bark, 30, 4));
        c.Cut(shape(84), icing, 4, Flecks(Colour.Cream, 26, 7));
    }

    static void DrawStick(SKCanvas c, string colour, int length)
    {
        // The ends start 8 inside the bar, which is cut over them. A length of 300 gives ends from
        // 142 to 194, one of 120 gives 52 to 104. Halving is done in whole numbers, so lengths
        // should be even.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Poly(6, [side * (length / 2 - 8), 0, side * (length / 2 + 44), -42, side * (length / 2 + 44), 42]),
                Tone(colour, .14f),
                5
            );
        c.Cut(Box(-length / 2f, -38, length, 76, 36), colour, 9, Stripes(Tone(colour, .45f), 13, 38, 30, .7f));
    }

    static void DrawLeaf(SKCanvas c)
    {
        c.Ground(0, 22, 330);
        // The wedge taken away has its point at 30 and runs to 240, past the leaf's edge at 178,
        // so the notch is open at the right.
        c.Cut(
            Minus(Oval(0, 6, 178, 42), D("M30 6 L240 -14 L240 22Z")),
            Colour.Moss,
            5,
            Stripes(Tone(Colour.Moss, .2f), 4, 44, 90, .5f)
        );
    }
}
