using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>The plane from clothes pegs, the cloth that it pulls, and its parcels.</summary>
static class PlaneParts
{
    public static readonly Sheet Sheet = new("parcel plane");

    public static readonly Sprite Behind = Sheet.Add("behind", DrawBehind);
    public static readonly Sprite Hull = Sheet.Add("hull", DrawHull, lift: 10);
    public static readonly Sprite Blades = Sheet.Add("blades", DrawBlades, lift: 6);
    public static readonly Sprite Cloth = Sheet.Add("cloth", DrawCloth, lift: 10);
    public static readonly Sprite Chute = Sheet.Add("chute", DrawChute, lift: 9);
    public static readonly Sprite Crate = Sheet.Add("crate", DrawCrate, lift: 9);
    public static readonly Sprite Lid = Sheet.Add("lid", DrawLid, lift: 6);

    /// <summary>Of the plane, in units.</summary>
    public static readonly Vector2 Nose = new(2.13f, -0.03f);
    public static readonly Vector2 Seat = new(0.28f, -0.35f);
    public static readonly Vector2 Banner = new(-5.5f, 0.1f);
    public static readonly Vector2 Hatch = new(-0.4f, -0.6f);

    /// <summary>For the letters on the cloth.</summary>
    public const float ClothRoom = 3.7f;

    static void DrawBehind(SKCanvas c)
    {
        c.Cut(
            D("M-70 -6 L-190 -128 L-108 -132 L60 -10Z"),
            Tone(Colour.Coral, -.24f),
            6,
            Stripes(Tone(Colour.Coral, .1f), 8, 34, 60, .4f)
        );
        c.Cut(
            Poly(10, -262, -20, -300, -122, -236, -126, -170, -28),
            Colour.Teal,
            6,
            Stripes(Colour.Cream, 9, 26, 0, .5f)
        );
    }

    static void DrawHull(SKCanvas c)
    {
        var coral = Colour.Coral;
        c.Cut(
            D(
                "M-280 -34 Q-120 -66 -66 -62 Q-40 -30 34 -28 Q108 -30 128 -64 Q236 -56 244 4 Q238 66 120 70 Q-120 62 -280 6 Q-292 -14 -280 -34Z"
            ),
            coral,
            0,
            Both(Stripes(Tone(coral, .16f), 12, 300, 90, .5f), Dots(Tone(coral, -.18f), 5, 36, .4f))
        );
        c.Cut(D("M150 -62 Q240 -54 244 4 Q238 62 150 69 Q174 2 150 -62Z"), Colour.Cream, 4);
        c.Cut(Oval(-152, 4, 25), Colour.Cream, 3);
        c.Cut(Star(-152, 4, 20, 5, .52f, -90, 3), Colour.Marigold, 2);
        foreach (var leg in (int[])[-20, 70])
        {
            c.Cut(Strip(Line(leg, 60, leg + 8, 106), 9), Colour.Bark, 3);
            c.Cut(Oval(leg + 8, 114, 24), Colour.Ink, 5);
            c.Cut(Oval(leg + 8, 114, 10), Colour.Cream, 2);
        }
        c.Cut(D("M56 6 L-96 120 L-4 124 L140 12Z"), Tone(coral, .12f), 13, Stripes(Colour.Cream, 12, 40, 60, .55f));
    }

    static void DrawBlades(SKCanvas c)
    {
        foreach (var turn in (int[])[0, 180])
            c.Cut(
                Move(D("M-9 0 C-26 -40 -22 -100 0 -112 C22 -100 26 -40 9 0Z"), 0, 0, 1, turn),
                Colour.Marigold,
                0,
                Stripes(Tone(Colour.Marigold, -.2f), 4, 14, 0, .5f)
            );
        c.Cut(Oval(0, 0, 20), Colour.Bark, 4);
        c.Brad(0, 0, 7);
    }

    // Two ropes, a pole, and cloth that waves a little.
    static void DrawCloth(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Ink(D($"M280 {side * 98} Q360 {side * 40} 430 0"), Colour.Bark, 5);
        c.Cut(
            D("M-350 -95 L-304 0 L-350 111 Q-112 77 0 103 Q140 127 280 101 V-103 Q140 -77 0 -103 Q-112 -129 -350 -95Z"),
            Colour.Coral,
            0,
            Stripes(Tone(Colour.Coral, .2f), 8, 30, 45, .4f)
        );
        c.Cut(
            D("M-310 -79 L-276 0 L-310 89 Q-112 57 0 81 Q140 105 262 81 V-81 Q140 -57 0 -81 Q-112 -107 -310 -79Z"),
            Colour.Cream,
            3
        );
        c.Cut(Box(272, -115, 18, 230, 8), Colour.Kraft, 7, Wood(Colour.Bark, 6, .4f, true));
    }

    static void DrawChute(SKCanvas c)
    {
        foreach (var rope in (float[])[-1, -.36f, .36f, 1])
            c.Ink(Line(rope * 150, -172, rope * 62, 6), Colour.Cream, 4);
        c.Cut(
            D(
                "M-176 -166 C-170 -324 170 -324 176 -166 Q146 -196 118 -166 Q88 -196 59 -166 Q30 -196 0 -166 Q-30 -196 -59 -166 Q-88 -196 -118 -166 Q-146 -196 -176 -166Z"
            ),
            Colour.Cream,
            0
        );
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                D(
                    $"M{side * 118} -166 C{side * 118} -254 {side * 60} -282 0 -284 C{side * 40} -264 {side * 58} -224 {side * 59} -166 Q{side * 88} -196 {side * 118} -166Z"
                ),
                side < 0 ? Colour.Marigold : Tone(Colour.Marigold, -.1f),
                3
            );
    }

    static void DrawCrate(SKCanvas c)
    {
        c.Cut(Box(-92, -88, 184, 176, 12), Colour.Kraft, 0, Wood(Colour.Bark, 13, .4f));
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * 80 - 14, -94, 28, 188, 5), Tone(Colour.Kraft, -.16f), 3);
        c.Cut(Scallop(0, 0, 72, 12, .06f), Colour.Cream, 4);
    }

    static void DrawLid(SKCanvas c) =>
        c.Cut(Box(-104, -14, 208, 28, 8), Tone(Colour.Kraft, .12f), 0, Wood(Colour.Bark, 9, .4f));
}
