/*
 * Draws the shed and its tools as paper cut-outs and gathers them as sprites on one sheet, which
 * the foods share. Static fields are filled from top to bottom, so the colours and the sheet have
 * to stand above the sprites that read them. Drawings are in pixels, with y growing downwards from
 * the foot, but places are in units, with y growing upwards. So a height in a drawing comes back
 * in a place with its sign turned, and both have to be changed together.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.PetRoom;

/// <summary>The shed with its crates, and what else hangs in it. Its foot is at the origin.</summary>
static class ShedDrawings
{
    /// <summary>
    /// Each pair gives one wall and one roof at the same index: Walls[1], in rose, goes with
    /// Roofs[1], in plum. The colour is part of the sprite's name and keeps the names apart.
    /// </summary>
    static readonly (string Wall, string Roof)[] colours =
    [
        (Colour.Teal, Colour.Coral),
        (Tone(Colour.Rose, -.06f), Colour.Plum),
        (Tone(Colour.Marigold, .12f), Colour.Moss),
    ];

    public static readonly Sheet Sheet = Foods.AddTo(new("pet-shed"));

    public static readonly Sprite[] Walls =
    [
        .. colours.Select(colour => Sheet.Add($"wall {colour.Wall}", c => DrawWall(c, colour.Wall))),
    ];

    public static readonly Sprite[] Roofs =
    [
        .. colours.Select(colour => Sheet.Add($"roof {colour.Roof}", c => DrawRoof(c, colour.Roof))),
    ];

    /// <summary>The board on the roof: who taps it paints the shed anew.</summary>
    public static readonly Sprite Board = Sheet.Add("board", DrawBoard, lift: 5);

    public static readonly Sprite Shutter = Sheet.Add("shutter", DrawShutter);
    /// <summary>
    /// It reaches from 51 down to 16 above the foot. The front's rim is at 42, so 9 pixels of the
    /// back show over it.
    /// </summary>
    public static readonly Sprite CrateBack = Sheet.Add(
        "crate back",
        c => c.Cut(Box(-68, -51, 136, 35, 4), Tone(Colour.Kraft, -.3f), 3)
    );
    public static readonly Sprite Crate = Sheet.Add("crate", DrawCrate);
    public static readonly Sprite Broom = Sheet.Add("broom", DrawBroom, lift: 7);
    public static readonly Sprite DustPan = Sheet.Add("dust pan", DrawDustPan, lift: 5);

    public static readonly Sprite[] Droppings =
    [
        .. new[] { 0, .1f, .2f }.Select(tone => Sheet.Add($"dropping {tone}", c => DrawDropping(c, tone), lift: 3)),
    ];

    public static readonly Sprite Whiff = Sheet.Add("whiff", DrawWhiff);

    /// <summary>What is seen through the window, in units from the foot.</summary>
    public static readonly Box Window = new(
        new Vector2(-296, 40) / Screen.PixelsPerUnit,
        new Vector2(296, 392) / Screen.PixelsPerUnit
    );

    /// <summary>
    /// Between the eaves at 408 and the ridge at 540, left of the sign that is part of the roof.
    /// </summary>
    public static readonly Vector2 BoardPlace = new Vector2(-236, 470) / Screen.PixelsPerUnit;

    /// <summary>
    /// Four in a row, for slots 0 to 7: slot 5 is in column 1 of row 1, at (-74, 48). The heights
    /// 226 and 48 are the upper edges of the two boards in DrawWall, on which the crates stand.
    /// Rims are 146 wide and 148 apart, so neighbours don't touch.
    /// </summary>
    public static Vector2 CratePlace(int slot) =>
        new Vector2(-222 + slot % 4 * 148, 226 - slot / 4 * 178) / Screen.PixelsPerUnit;

    static void DrawWall(SKCanvas c, string wall)
    {
        c.Ground(0, 40, 800);
        foreach (var post in (float[])[-290, 290])
            c.Cut(Box(post - 22, -20, 44, 64, 5), Colour.Bark, 7, Wood(Colour.Ink, 8, .3f, true));
        c.Cut(Poly(6, -330, -420, 330, -420, 322, 2, -322, 2), wall, 12, Wood(Tone(wall, -.3f), 26, .4f, true));
        // The hole stays open until the method ends, so the boards below are drawn inside it. Its
        // edges are those of Window, with y turned round: -392 to -40 here, 40 to 392 there.
        using var _ = c.InHole(Box(-296, -392, 592, 352, 10), "#4A3352", 14);
        foreach (var board in (float[])[-226, -48])
            c.Cut(Box(-300, board, 600, 20, 3), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f));
    }

    static void DrawRoof(SKCanvas c, string roof)
    {
        c.Cut(D("M-392 -408 L-316 -540 H316 L392 -408Z"), roof, 14, (print, _) => DrawShingles(print, roof));
        c.Cut(Box(-398, -418, 796, 24, 8), Tone(roof, .2f), 6);
        // The sill belongs to the roof's sprite and so takes its colour. It begins at -40, just
        // where the window ends, which holds only if wall and roof are put at the same place.
        c.Cut(Box(-340, -40, 680, 22, 5), Tone(roof, .35f), 6, Wood(Tone(roof, -.1f), 8, .3f));
        DrawSign(c);
    }

    static void DrawShingles(SKCanvas c, string roof)
    {
        // Odd rows are shifted by 28, half a shingle. Row 3 thus starts at -372, still outside the
        // roof, whose slanting edge is at about -364 there.
        for (var row = 0; row < 5; row++)
        for (var shingle = 0; shingle < 15; shingle++)
            c.Ink(
                D($"M{-400 + shingle * 56 + row % 2 * 28} {-540 + row * 28} q28 30 56 0"),
                Tone(roof, -.32f),
                3.4f,
                .5f
            );
    }

    /// <summary>Three pots of paint.</summary>
    internal static void DrawBoard(SKCanvas c)
    {
        // Drawn around its middle and not up from a foot, so that shed and tank can both place it
        // by its centre.
        c.Cut(Scallop(0, 0, 56, 14, .04f), Colour.Cream, 5);
        foreach (
            var (x, y, colour) in ((float, float, string)[])
                [(-18, -14, Colour.Teal), (19, -10, Colour.Rose), (-1, 19, Colour.Marigold)]
        )
            c.Cut(Oval(x, y, 17), colour, 3);
    }

    static void DrawSign(SKCanvas c)
    {
        c.Cut(Scallop(0, -478, 56, 14, .04f), Colour.Cream, 5);
        using var _ = c.At(-6, -476, .8f, 16);
        // Each leaf closes its own turn before the next one, or the tilts would add up.
        foreach (var tilt in (float[])[-24, 4, 30])
            using (c.At(0, -22, rot: tilt))
                c.Cut(Backdrop.LeafShape(34, 9), Colour.Leaf, 2);
        // Comes after the leaves, to cover the ends where they meet at (0, -22).
        c.Cut(D("M-24 -22 Q0 -34 24 -22 Q22 14 4 48 Q0 54 -4 48 Q-22 14 -24 -22Z"), Colour.Coral, 4);
    }

    /// <summary>From its lower edge up.</summary>
    static void DrawShutter(SKCanvas c)
    {
        // Larger than the window, 600 by 362 against 592 by 352, so that no gap is left at the
        // sides when it is down.
        c.Cut(Box(-300, -362, 600, 362, 4), Tone(Colour.Marigold, .1f), 8, Stripes(Colour.Cream, 22, 56, 90, .6f));
        c.Cut(Box(-300, -18, 600, 18, 6), Colour.Bark, 5);
        c.Cut(Oval(0, -34, 18), Colour.Coral, 4);
    }

    static void DrawCrate(SKCanvas c)
    {
        c.Cut(Poly(5, -73, -42, 73, -42, 66, 0, -66, 0), Colour.Kraft, 5, Wood(Colour.Bark, 10, .4f));
        c.Cut(Oval(0, -21, 14), Colour.Cream, 1.5f);
    }

    /// <summary>Its bristles at the origin.</summary>
    static void DrawBroom(SKCanvas c)
    {
        c.Cut(Box(-7, -270, 14, 200, 5), Colour.Kraft, 6, Wood(Colour.Bark, 5, .4f, true));
        c.Cut(Oval(0, -268, 11), Colour.Coral, 3);
        c.Cut(
            D("M-22 -84 H22 Q40 -40 56 0 L38 -8 L22 6 L6 -6 L-10 6 L-26 -8 L-54 2 Q-38 -44 -22 -84Z"),
            Colour.Marigold,
            6,
            (print, _) =>
            {
                // Nine straws that fan out: the last goes from x = 16 at the top to x = 48 at the
                // bottom.
                for (var straw = -4; straw < 5; straw++)
                    print.Ink(Line(straw * 4, -80, straw * 12, 4), Colour.Bark, 2.4f, .5f);
            }
        );
        // Hides the joint of handle and bristles, so it has to be drawn after both.
        c.Cut(Box(-28, -88, 56, 18, 6), Colour.Teal, 3);
        c.Cut(Box(-32, -68, 64, 10, 5), Colour.Cream, 2);
    }

    /// <summary>Open to the left.</summary>
    static void DrawDustPan(SKCanvas c)
    {
        // The handle is first, so that the pan covers its lower end.
        c.Cut(Strip(D("M40 -26 Q84 -40 108 -66"), 16), Tone(Colour.Coral, -.2f), 5);
        c.Cut(D("M-62 4 L-40 -44 Q10 -58 58 -44 L64 4Z"), Tone(Colour.Coral, -.25f), 3);
        c.Cut(D("M-76 10 L-58 -2 H66 L62 18 Q0 26 -76 10Z"), Colour.Coral, 5);
    }

    static void DrawDropping(SKCanvas c, float tone)
    {
        c.Cut(Oval(0, -14, 16, 14.5f), Tone(Colour.Bark, tone), 3);
        c.Fill(Oval(-5, -19, 4, 3), Colour.Sand, .5f);
    }

    static void DrawWhiff(SKCanvas c) =>
        c.Cut(Strip(D("M0 0 C-14 -14 14 -26 0 -42 C-12 -56 10 -62 2 -74"), 8), Tone(Colour.Leaf, .2f), 2);
}
