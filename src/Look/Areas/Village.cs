using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Village street: rose and cream plaster, teal shutters, cobbles.</summary>
public static partial class Village
{
    public static readonly AreaTheme World = new(
        "village street",
        [Bakery, ShutterHouse, ClockTower, StreetLamp, WaterPump, ParcelCart, PosterPillar, WashLine, CatBench],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "Bakery" or "ShutterHouse" or "ClockTower" or "PosterPillar" or "WashLine" ? 886 : 1092
    );

    /// <summary>The awning rolls up, the pretzel swings. 440 × 480.</summary>
    public static HidingPlace Bakery(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-62, 40, -62, -62, .8f]);
        string a = k.A("#F0C3AB");
        c.Ground(0, 0, 400);
        c.Cut(Box(84, -470, 44, 120, 5), Tone(Colour.Coral, -.2f), 6, SmallBricks(Colour.Rose, 22, 13, .5f));
        c.Cut(Poly(6, -172, 4, -172, -330, 172, -330, 172, 4), a, 10, Stripes(Colour.Cream, 12, 34, 0, .4f));
        c.Cut(
            D("M-196 -312 Q-170 -410 -96 -440 H96 Q170 -410 196 -316 Q0 -292 -196 -312Z"),
            k.B(Colour.Teal),
            9,
            RoofTiles(Tone(Colour.Teal, -.35f), 34)
        );
        Pane(c, -10, -372, 46, 52, Colour.Cream, true);
        c.Cut(Box(-150, -208, 182, 156, 6), Colour.Cream, 4);
        k.Hollow(Box(-140, -200, 162, 136, 4), "#F3C987", 8);
        if (!k.Busy)
            foreach (var (u, h) in new[] { (-112f, Colour.Kraft), (-62f, Colour.Marigold), (-12f, Colour.Kraft) })
            {
                c.Cut(
                    D($"M{u - 22} -70 Q{u - 26} -110 {u} -112 Q{u + 26} -110 {u + 22} -70Z"),
                    Tone(h, -.06f),
                    4,
                    (p, b) => p.Ink(Line(u - 9, -98, u + 8, -92), Colour.Cream, 5, .7f)
                );
            }
        c.Cut(Box(-156, -66, 194, 18, 5), Colour.Kraft, 5, Wood(Colour.Bark, 7));
        c.Cut(Arch(100, 2, 96, 186), Colour.Cream, 4);
        c.Cut(Arch(100, 2, 78, 174), Colour.Coral, 3, Stripes(Tone(Colour.Coral, -.25f), 3, 20, 0, .5f));
        Lit(c, Oval(100, -118, 20));
        c.Brad(126, -70, 5);
        Awning(c, -58, -252, 214, 54 - 34 * k.Open, Colour.Coral, Colour.Cream, 7);
        using (c.At(172, -268, rot: -14 * k.T))
        {
            c.Cut(Box(-6, -4, 62, 8, 3), Colour.Bark, 3);
            c.Thread(34, 0, 22, 34);
            c.Cut(
                Minus(
                    Join(Oval(18, 46, 25, 22), Oval(50, 46, 25, 22), Oval(34, 62, 18, 14)),
                    Join(Oval(18, 44, 12, 10), Oval(50, 44, 12, 10))
                ),
                Colour.Kraft,
                5,
                Flecks(Colour.Cream, 16, 4)
            );
        }
        return k.Report();
    }

    /// <summary>The shutters open. 250 × 520.</summary>
    public static HidingPlace ShutterHouse(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -130, 0, -222, .72f]);
        string a = k.A("#A9CDBD");
        c.Ground(0, 0, 270);
        c.Cut(
            Poly(
                6,
                "-116 4, -116 -410, -78 -410, -78 -452, -40 -452, -40 -494, 40 -494, 40 -452, 78 -452, "
                    + "78 -410, 116 -410, 116 4"
            ),
            a,
            10,
            SmallBricks(Tone(a, .4f), 40, 20, .7f)
        );
        foreach (
            var (u, v, w) in new[]
            {
                (0f, -500f, 92f),
                (-59f, -458f, 44f),
                (59f, -458f, 44f),
                (-99f, -416f, 46f),
                (99f, -416f, 46f),
            }
        )
            c.Cut(Box(u - w / 2, v - 6, w, 18, 6), k.B(Colour.Coral), 4);
        Lit(c, Oval(0, -440, 20));
        c.Cut(Arch(0, -232, 116, 160), Colour.Cream, 4);
        k.Hollow(Arch(0, -240, 98, 144), "#3A2540", 9);
        float o = 1 - .66f * k.Open;
        foreach (int m in new[] { -1, 1 })
        {
            float e = m * 50;
            c.Cut(
                o < .7f
                    ? Poly(4, e, -238, e + m * 44, -228, e + m * 44, -352, e, -358)
                    : And(Arch(0, -239, 102, 148), Box(m > 0 ? 1 : -60, -400, 59, 170, 0)),
                Colour.Teal,
                5,
                Stripes(Tone(Colour.Teal, .35f), 4, 13, 90, .6f)
            );
        }
        c.Cut(Box(-66, -244, 132, 30, 6), Colour.Kraft, 6, Wood(Colour.Bark, 8));
        for (int i = 0; i < 5; i++)
            c.Cut(Scallop(-46 + i * 23, -250 + i % 2 * 6, 12, 5, .2f), i % 2 == 0 ? Colour.Coral : Colour.Cream, 3);
        Pane(c, -62, -118, 54, 78);
        c.Cut(Arch(42, 2, 84, 158), Colour.Cream, 4);
        c.Cut(Arch(42, 2, 66, 146), Colour.Plum, 3, Stripes(Colour.Lilac, 3, 17, 0, .35f));
        c.Brad(62, -62, 5);
        Pot(c, -58, 6, .9f, Colour.Marigold, Colour.Coral);
        return k.Report();
    }

    /// <summary>The bell swings and the hands run. 200 × 750.</summary>
    public static HidingPlace ClockTower(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 44, 0, -22, .74f]);
        string a = k.A(Colour.Sand);
        c.Ground(0, 0, 230);
        c.Cut(Poly(5, -96, 4, -82, -420, 82, -420, 96, 4), a, 10, SmallBricks(Colour.Kraft, 50, 24, .4f));
        c.Cut(Box(-66, -540, 132, 130, 5), Tone(a, .3f), 6);
        k.Window = null;
        using (c.InHole(Arch(0, -418, 84, 104), "#4A3458", 7))
        using (c.At(0, -520, rot: 24 * MathF.Sin(k.T * 6)))
        {
            c.Cut(Oval(0, 78, 9), Colour.Bark, 2);
            c.Cut(D("M-30 72 Q-20 62 -20 38 Q-18 14 0 12 Q18 14 20 38 Q20 62 30 72Z"), Colour.Marigold, 4);
        }
        c.Cut(
            D("M-92 -528 Q-30 -560 -10 -690 L10 -690 Q30 -560 92 -528 Q0 -508 -92 -528Z"),
            k.B(Colour.Coral),
            8,
            RoofTiles(Tone(Colour.Coral, -.35f), 26)
        );
        Flag(c, 0, -684, 54, Colour.Marigold, 40, 5);
        c.Cut(Box(-98, -424, 196, 20, 6), Colour.Cream, 5);
        c.Cut(Scallop(0, -320, 74, 12, .05f), Colour.Teal, 5);
        Lit(
            c,
            Oval(0, -320, 58),
            "#FFF0CC",
            2,
            1,
            (p, b) =>
            {
                for (int i = 0; i < 12; i++)
                    p.Fill(
                        Oval(46 * MathF.Cos(i * .5236f), -320 + 46 * MathF.Sin(i * .5236f), i % 3 == 0 ? 5 : 2.6f),
                        Colour.Ink
                    );
            }
        );
        k.Dial = (new(0, -320), 58);
        c.Cut(Arch(0, 0, 132, 190), Colour.Cream, 4, SmallBricks(Colour.Sand, 24, 18, .7f));
        k.Hollow(Arch(0, 0, 104, 172), "#3A2540", 10);
        c.Cut(Poly(4, -52, -62, 52, -62, 52, 4, -52, 4), Colour.Teal, 4, Wood(Colour.Ink, 15, .3f, true));
        c.Cut(Box(-80, -6, 160, 14, 4), Colour.Kraft, 4);
        return k.Report();
    }

    /// <summary>The basket swings. 220 × 540.</summary>
    public static HidingPlace StreetLamp(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 30, -6, -54, .78f]);
        c.Ground(0, 0, 200);
        c.Cut(Box(-8, -400, 16, 402, 5), "#3F5560", 6);
        c.Cut(Strip(D("M0 -320 Q60 -346 82 -306"), 9), "#3F5560", 4);
        using (c.At(82, -302, rot: 16 * k.T))
        {
            c.Thread(-22, 0, 44, 0);
            c.Thread(22, 0, 44, 0);
            c.Cut(Leafy(0, 40, 42, 26, 8, 5), Colour.Moss, 4, Leaves(Colour.Leaf, 20, .5f));
            for (int i = 0; i < 4; i++)
                c.Cut(
                    Scallop(-28 + i * 19, 30 + i % 2 * 12, 10, 5, .2f),
                    i % 2 == 0 ? k.B(Colour.Coral) : Colour.Cream,
                    2.5f
                );
            c.Cut(D("M-38 50 H38 Q28 84 0 86 Q-28 84 -38 50Z"), Colour.Kraft, 4, Check(Colour.Bark, 12, .4f));
        }
        c.Cut(Poly(5, -26, -400, 26, -400, 42, -484, -42, -484), "#3F5560", 6);
        Lit(c, Poly(4, -19, -408, 19, -408, 33, -476, -33, -476), "#FFE3A0", 2, 1);
        c.Cut(Box(-2.5f, -478, 5, 70, 1), "#3F5560", 1);
        c.Cut(D("M-54 -480 Q-20 -494 -10 -520 H10 Q20 -494 54 -480Z"), "#3F5560", 6);
        c.Cut(Oval(0, -524, 9), Colour.Marigold, 3);
        k.Hide();
        c.Cut(Leafy(0, -72, 84, 30, 10, 7), Colour.Moss, 5, Leaves(Colour.Leaf, 26, .5f));
        for (int i = 0; i < 6; i++)
            c.Cut(
                Scallop(-62 + i * 25, -80 + i * 7 % 16, 13, 6, .18f),
                i % 3 == 0 ? Colour.Cream
                    : i % 3 == 1 ? Colour.Lilac
                    : Colour.Coral,
                3
            );
        c.Cut(
            Poly(7, -88, -66, 88, -66, 72, 4, -72, 4),
            k.A(Colour.Teal),
            7,
            Stripes(Tone(Colour.Teal, .4f), 6, 27, 0, .5f)
        );
        c.Cut(Box(-94, -72, 188, 17, 6), Tone(k.A(Colour.Teal), -.2f), 4);
        return k.Report();
    }

    /// <summary>The handle goes, a drop falls. 310 × 370.</summary>
    public static HidingPlace WaterPump(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [74, 30, 74, -64, .78f]);
        string a = k.A(Colour.Coral);
        c.Ground(20, 0, 300);
        using (c.At(-58, -250, rot: -28 + 46 * k.T))
        {
            c.Cut(Strip(D("M0 0 Q-70 6 -92 70"), 14), Colour.Bark, 5);
            c.Cut(Oval(-92, 74, 14), Colour.Marigold, 3);
        }
        c.Cut(Box(-92, -290, 68, 294, 12), a, 8, Stripes(Tone(a, -.25f), 4, 20, 0, .4f));
        c.Cut(D("M-104 -284 Q-100 -330 -58 -346 Q-16 -330 -12 -284Z"), Tone(a, -.2f), 5);
        c.Cut(Oval(-58, -352, 13), Colour.Marigold, 3);
        c.Brad(-58, -250, 8);
        c.Cut(Strip(D("M-30 -206 H26 Q44 -206 44 -176"), 24), Tone(a, -.12f), 5);
        if (k.T > .1f)
            c.Cut(D("M44 -160 Q64 -126 44 -116 Q24 -126 44 -160Z"), Colour.Egg, 2);
        k.Hide();
        c.Cut(Poly(8, -14, -92, 186, -92, 172, 4, 0, 4), "#A79CBB", 8, SmallBricks(Colour.Cream, 44, 22, .5f));
        c.Cut(Box(-22, -104, 216, 20, 8), "#C3B9D2", 5);
        c.Cut(Blob(6, -106, 60, -116, 110, -108, 166, -114, 180, -100, 90, -94, 4, -98), Colour.Egg, 3);
        c.Cut(Box(-110, -12, 104, 18, 5), "#A79CBB", 4);
        return k.Report();
    }

    /// <summary>The wheel turns, the parcels hop. 380 × 280.</summary>
    public static HidingPlace ParcelCart(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [38, -20, 38, -92, .74f]);
        c.Ground(0, 0, 340);
        c.Cut(Strip(D("M120 -92 L224 -148"), 12), Colour.Bark, 4);
        void Parcel(float u, float v, float w, float h, float r, string col, string band)
        {
            using var _ = c.At(u, v - 16 * k.T, rot: r * (1 + k.T));
            c.Cut(Box(-w / 2, -h, w, h, 5), col, 5, Wood(Colour.Bark, 13, .16f));
            c.Cut(Box(-7, -h, 14, h, 1), band, 1.5f);
            c.Cut(Box(-w / 2, -h * .56f, w, 12, 1), band, 1.5f);
            c.Cut(Join(Oval(-12, -h - 6, 13, 8), Oval(12, -h - 6, 13, 8)), band, 2.5f);
        }
        Parcel(-76, -106, 92, 96, -4, Colour.Kraft, Colour.Coral);
        Parcel(-76, -202, 64, 54, 5, Colour.Lilac, Colour.Cream);
        if (!k.Busy)
            Parcel(36, -106, 104, 70, 3, Colour.Marigold, Colour.Teal);
        k.Hide();
        c.Cut(Poly(7, -146, -118, 136, -118, 120, -44, -130, -44), k.A(Colour.Teal), 8, Wood(Colour.Ink, 16, .25f));
        c.Cut(Box(-154, -126, 298, 16, 5), Tone(k.A(Colour.Teal), .3f), 4);
        c.Cut(Move(D("M-30 -19 H30 V19 H-30Z M-30 -19 L0 4 L30 -19"), 62, -80), Colour.Cream, 3);
        c.Cut(Oval(62, -80, 7), Colour.Coral, 1);
        c.Cut(Box(112, -50, 10, 54, 3), Colour.Bark, 3);
        Wheel(c, -44, -50, 54, Colour.Bark, k.T * 60);
        return k.Report();
    }

    /// <summary>The pillar turns and shows other posters. 220 × 410.</summary>
    public static HidingPlace PosterPillar(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 96, -4, .8f, 10]);
        c.Ground(0, 0, 210);
        k.Hide();
        c.Cut(Box(-82, -316, 164, 320, 10), k.A(Tone(Colour.Sand, -.05f)), 9, Stripes(Colour.Kraft, 3, 22, 0, .3f));
        c.Save();
        using (var cl = Box(-80, -300, 160, 276, 6))
            c.ClipPath(cl, SKClipOperation.Intersect, true);
        float o = k.T * 160;
        foreach (
            var (u, v, w, h, col, m) in new[]
            {
                (-72f, -292f, 84f, 124f, Colour.Coral, 0),
                (20f, -280f, 96f, 96f, Colour.Teal, 1),
                (-78f, -160f, 72f, 96f, Colour.Marigold, 2),
                (4f, -174f, 90f, 136f, Colour.Lilac, 3),
                (-232f, -290f, 130f, 116f, Colour.Leaf, 1),
                (-240f, -166f, 140f, 120f, Colour.Rose, 0),
            }
        )
            using (c.At(u + o, v, rot: u % 3 - 1))
            {
                c.Cut(Box(0, 0, w, h, 2), col, 3);
                float X = w / 2;
                float Y = h / 2;
                if (m == 0)
                {
                    c.Cut(Star(X, Y - 8, 28), Colour.Cream, 2);
                    c.Cut(Box(14, h - 24, w - 28, 8, 2), Colour.Cream, 1);
                }
                else if (m == 1)
                {
                    c.Cut(Oval(X, Y, 27), Colour.Cream, 2);
                    c.Cut(Oval(X, Y, 14), Colour.Coral, 1);
                }
                else if (m == 2)
                    c.Cut(D($"M{X - 24} {Y + 24} L{X} {Y - 30} L{X + 24} {Y + 24}Z"), Colour.Cream, 2);
                else
                {
                    c.Cut(Oval(X - 10, Y + 20, 17, 14), Colour.Cream, 2);
                    c.Cut(Strip(D($"M{X + 4} {Y + 20} V{Y - 36} L{X + 26} {Y - 28}"), 8), Colour.Cream, 2);
                }
            }
        c.Restore();
        c.Cut(
            D("M-104 -306 Q-90 -372 0 -380 Q90 -372 104 -306Z"),
            k.B(Colour.Moss),
            8,
            Stripes(Tone(Colour.Moss, .35f), 5, 26, 0, .4f)
        );
        c.Cut(Oval(0, -386, 13), Colour.Marigold, 3);
        c.Cut(Box(-110, -314, 220, 18, 7), Tone(k.B(Colour.Moss), -.2f), 4);
        c.Cut(Box(-96, -26, 192, 30, 7), Tone(k.B(Colour.Moss), -.1f), 5);
        return k.Report();
    }

    /// <summary>The sheet swings aside. 460 × 300.</summary>
    public static HidingPlace WashLine(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 34, 0, .84f, 4]);
        c.Ground(-196, 0, 70);
        c.Ground(196, 0, 70);
        c.Ground(20, 0, 150, .25f);
        foreach (int m in new[] { -1, 1 })
        {
            c.Cut(Box(m * 196 - 8, -292, 16, 296, 5), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
            c.Cut(Box(m * 196 - 32, -290, 64, 13, 5), Colour.Kraft, 4);
        }
        k.Hide();
        c.Ink(D("M-196 -278 Q0 -250 196 -278"), Colour.Cream, 4);
        void Hang(float u, float v, float sw, SKPath p, string col, Print? pr)
        {
            using var _ = c.At(u, v, rot: sw);
            c.Cut(p, col, 6, pr);
            foreach (int m in new[] { -1, 1 })
                c.Cut(Box(m * p.Bounds.Width * .36f - 4, -12, 8, 24, 2), Colour.Marigold, 2);
        }
        Hang(
            -132,
            -268,
            -8 * k.T,
            Poly(5, -46, 0, 46, 0, 66, 40, 42, 56, 38, 120, -38, 120, -42, 56, -66, 40),
            Colour.Coral,
            Dots(Colour.Cream, 4, 22)
        );
        float d = 54 * k.Open;
        c.Save();
        c.Translate(12 - d * .2f, -264);
        c.Skew(.12f * k.Open, 0);
        c.Cut(
            D($"M-70 0 Q0 6 {74 - d * 1.2f} 0 L{72 - d * 1.5f} 236 Q{20 - d} 250 -16 236 Q-46 228 -72 240Z"),
            k.A(Colour.Cream),
            7,
            Stripes(Colour.Teal, 8, 36, 0, .55f)
        );
        c.Restore();
        foreach (float u in new[] { -52f, 62f - d * 1.2f })
            c.Cut(Box(u + 8, -276, 8, 24, 2), Colour.Marigold, 2);
        Hang(
            136,
            -270,
            10 * k.T,
            Poly(8, -14, 0, 18, 0, 18, 62, 46, 78, 40, 100, -14, 96),
            Colour.Marigold,
            Stripes(Colour.Coral, 8, 24, 90, .8f)
        );
        return k.Report();
    }

    /// <summary>The cat wakes up. 360 × 190.</summary>
    public static HidingPlace CatBench(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [86, -40, 86, -150, .76f]);
        string a = k.A(Colour.Moss);
        c.Ground(0, 0, 380);
        k.Hide();
        foreach (int m in new[] { -1, 1 })
            c.Cut(Poly(5, m * 138 - 11, 4, m * 138 - 11, -186, m * 138 + 11, -186, m * 138 + 11, 4), Colour.Bark, 5);
        for (int i = 0; i < 3; i++)
            c.Cut(Box(-172, -184 + i * 30, 344, 23, 8), Tone(a, .12f * i), 5, Wood(Colour.Ink, 9, .2f));
        c.Cut(Box(-180, -84, 360, 28, 9), Tone(a, .3f), 7, Wood(Colour.Ink, 9, .2f));
        using (c.At(-70, -84))
        {
            c.Cut(
                Strip(D("M66 -10 Q116 -12 112 22 Q108 46 86 40"), 15),
                Colour.Marigold,
                4,
                Stripes(Colour.Coral, 7, 20, 60, .5f)
            );
            c.Cut(D("M-66 2 Q-84 -66 0 -72 Q86 -66 80 2Z"), Colour.Marigold, 6, Stripes(Colour.Coral, 9, 27, 12, .45f));
            using (c.At(-46, -34 - 30 * k.T, rot: -8 * k.T))
            {
                c.Cut(
                    D(
                        "M-46 14 Q-54 -18 -44 -52 L-22 -36 Q0 -42 22 -36 L44 -52 Q54 -18 46 14 Q20 34 0 34 Q-20 34 -46 14Z"
                    ),
                    Tone(Colour.Marigold, .12f),
                    6
                );
                Face(c, 0, -8, 7.5f, k.T > .3f ? "open" : "shut", "shy", 2.3f);
            }
        }
        return k.Report();
    }
}
