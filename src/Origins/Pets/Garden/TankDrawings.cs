/*
 * Draws the barrel, its lid, water, hose and trough as separate sprites on a sheet of their own,
 * and says where each goes. The places are measured from the barrel's foot, in units with y
 * upwards, while drawings are in pixels with y downwards. They repeat numbers from the drawings,
 * so whoever moves a spout, a hole or a nozzle has to move its place too.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.PetRoom;

/// <summary>The barrel on legs from which a trough is filled. Its foot is at the origin, the trough to its left.</summary>
static class TankDrawings
{
    /// <summary>
    /// Shared by the hole in the barrel, the pane that fits it, and PaneHeight, which stops 8
    /// pixels below the top.
    /// </summary>
    const float PanePixels = 138;

    static readonly string[] colours = ["#EE9C86", Tone(Colour.Egg, -.08f), Tone(Colour.Marigold, .16f)];

    public static readonly Sheet Sheet = new("pet-tank");

    public static readonly Sprite[] Barrels =
    [
        .. colours.Select(colour => Sheet.Add($"barrel {colour}", c => DrawBarrel(c, colour))),
    ];

    /// <summary>The lid, from its hinge on the right.</summary>
    public static readonly Sprite Lid = Sheet.Add("lid", DrawLid, lift: 7);

    /// <summary>The board on the barrel: who taps it paints it anew.</summary>
    public static readonly Sprite Board = Sheet.Add("board", ShedDrawings.DrawBoard, lift: 4);

    public static readonly Sprite Pane = Sheet.Add(
        "pane",
        c => c.Fill(Box(-46, -PanePixels, 92, PanePixels, 44), "#FFFFFF")
    );
    public static readonly Sprite Water = Sheet.Add("water", DrawWater);
    public static readonly Sprite Hose = Sheet.Add("hose", DrawHose, lift: 6);
    public static readonly Sprite Trough = Sheet.Add("trough", c => DrawTrough(c, isFull: false));
    public static readonly Sprite FullTrough = Sheet.Add("full trough", c => DrawTrough(c, isFull: true));

    /// <summary>
    /// The lower edge of the hole in DrawBarrel: -330 + 138 = -192, with the sign turned.
    /// </summary>
    public static readonly Vector2 PanePlace = new Vector2(0, 192) / Screen.PixelsPerUnit;
    /// <summary>
    /// The lid reaches from -248 to 4 around its hinge, so here from -126 to 126: 14 more than the
    /// barrel's top on either side.
    /// </summary>
    public static readonly Vector2 LidPlace = new Vector2(122, 372) / Screen.PixelsPerUnit;
    public static readonly Vector2 BoardPlace = new Vector2(0, 96) / Screen.PixelsPerUnit;
    /// <summary>
    /// Right below the spout, whose mouth is centred on x = -196.
    /// </summary>
    public static readonly Vector2 TroughPlace = new Vector2(-196, -6) / Screen.PixelsPerUnit;
    public static readonly Vector2 HosePlace = new Vector2(150, 240) / Screen.PixelsPerUnit;
    /// <summary>
    /// Measured from the tank's foot, not from the hose. With the hose at HosePlace its nozzle
    /// turns about (4, 496), and its lower end comes out near this point.
    /// </summary>
    public static readonly Vector2 HoseMouth = new Vector2(-4, 470) / Screen.PixelsPerUnit;

    /// <summary>The height of the full water.</summary>
    public const float PaneHeight = (PanePixels - 8) / Screen.PixelsPerUnit;

    static void DrawBarrel(SKCanvas c, string colour)
    {
        c.Ground(0, 0, 300);
        // Mirrored by the sign of side. The legs start at -170, above the barrel's lower edge, so
        // that the barrel drawn later covers their tops.
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(4, side * 70 - 12, -170, side * 70 + 12, -170, side * 104 + 10, 2, side * 104 - 10, 2),
                Colour.Bark,
                6,
                Wood(Colour.Ink, 7, .3f, true)
            );
        c.Cut(Strip(D("M-88 -76 L88 -20 M88 -76 L-88 -20"), 12), Tone(Colour.Bark, .15f), 4);
        c.Cut(
            Strip(D("M-112 -206 Q-190 -214 -196 -160"), 20),
            Colour.Leaf,
            5,
            Stripes(Tone(Colour.Leaf, -.3f), 4, 13, 90, .5f)
        );
        c.Cut(Box(-212, -160, 32, 20, 5), Colour.Marigold, 3);
        var barrel = D("M-112 -372 Q-136 -270 -112 -158 Q0 -140 112 -158 Q136 -270 112 -372Z");
        c.Cut(barrel, colour, 10, Stripes(Tone(colour, -.22f), 4, 40, 0, .5f));
        // The strips are wider than the barrel and are cut to its bulging outline.
        foreach (var hoop in (float[])[-352, -182])
            c.Cut(And(barrel, Box(-150, hoop, 300, 18, 0)), Colour.Marigold, 3, null, .3f);
        c.Hole(Box(-46, -330, 92, PanePixels, 44), "#FFF0D2", 7);
    }

    static void DrawLid(SKCanvas c)
    {
        c.Cut(D("M-248 2 L-122 -74 L4 2Z"), Colour.Teal, 7, Stripes(Tone(Colour.Teal, -.25f), 4, 20, 0, .5f));
        c.Cut(Oval(-122, -76, 12), Colour.Marigold, 3);
    }

    /// <summary>From its surface down.</summary>
    static void DrawWater(SKCanvas c)
    {
        // Wider and deeper than the pane, 120 by 150 against 92 by 138. Raised by PaneHeight, 130
        // pixels, it still reaches 20 below the pane's lower edge.
        c.Cut(D("M-60 0 Q-45 -9 -30 0 T0 0 T30 0 T60 0 V150 H-60Z"), Colour.Egg, 3);
        c.Cut(D("M-60 18 Q-42 9 -24 18 T12 18 T60 18 V150 H-60Z"), Colour.Teal, 3);
    }

    /// <summary>It comes up beside the barrel and bends over it.</summary>
    static void DrawHose(SKCanvas c)
    {
        c.Cut(
            Strip(D("M20 210 Q40 -60 -10 -210 Q-50 -292 -140 -262"), 22),
            Colour.Leaf,
            6,
            Stripes(Tone(Colour.Leaf, -.3f), 4, 14, 90, .5f)
        );
        using var _ = c.At(-146, -256, rot: 24);
        c.Cut(Box(-18, -14, 34, 40, 6), Colour.Marigold, 4);
    }

    /// <summary>
    /// Full and empty differ only in the oval, so one can replace the other without a jump. The
    /// front comes last and covers the oval's near edge.
    /// </summary>
    static void DrawTrough(SKCanvas c, bool isFull)
    {
        c.Ground(0, 0, 190);
        if (isFull)
            c.Cut(Oval(0, -34, 82, 14), Tone(Colour.Teal, .3f), 2, Prints.Ripples(Colour.Cream, 24, .8f));
        else
            c.Cut(Oval(0, -34, 82, 14), Tone(Colour.Kraft, -.3f), 2);
        c.Cut(D("M-88 -34 Q0 -13 88 -34 L73 0 Q0 10 -73 0Z"), Colour.Kraft, 6, Wood(Colour.Bark, 9, .4f));
    }
}
