using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>
/// Harbour in the evening: rose sky, deep green water, brick red. Boats and buoys float at y.
/// </summary>
public static partial class Harbour
{
    public static readonly AreaTheme World = new(
        "harbour",
        [Lighthouse, FishingBoat, JibCrane, BarrelStack, BellBuoy, BoatShed, AnchorCoil, PelicanPost, NetRack],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "FishingBoat" or "BellBuoy" ? 1110 : 838
    );

    /// <summary>The light goes round. 340 × 650.</summary>
    public static HidingPlace Lighthouse(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [50, -26, 0, -28, .72f]);
        string a = k.A(Colour.Coral);
        c.Ground(0, 0, 330);
        if (k.T > 0)
            foreach (int m in new[] { -1, 1 })
                c.Fill(D($"M0 -516 L{m * 2200} {-860 + m * 120} V{-300 + m * 120}Z"), "#FFF0C0", Night ? .34f : .5f);
        c.Cut(
            D("M-92 -20 L-60 -470 H60 L92 -20Z"),
            Colour.Cream,
            10,
            (p, b) =>
            {
                for (int i = 0; i < 3; i++)
                    p.Fill(
                        Poly(
                            0,
                            $"-120 {-130 - i * 150}, 120 {-160 - i * 150}, 120 {-84 - i * 150}, "
                                + $"-120 {-54 - i * 150}"
                        ),
                        a,
                        .96f
                    );
            }
        );
        c.Cut(Box(-80, -486, 160, 20, 7), Colour.Teal, 6);
        c.Cut(Box(-46, -560, 92, 80, 5), Tone(Colour.Teal, -.2f), 5);
        Lit(c, Box(-37, -552, 74, 64, 4), "#FFF0BC", 1, 1);
        c.Cut(Box(-3, -552, 6, 66, 1), Colour.Teal, 1);
        c.Cut(D("M-58 -556 Q-40 -612 0 -618 Q40 -612 58 -556Z"), a, 7);
        c.Cut(Oval(0, -624, 12), Colour.Marigold, 3);
        for (int i = -3; i <= 3; i++)
            c.Cut(Box(i * 24 - 2.5f, -512, 5, 30, 1), Colour.Cream, 1.5f);
        Pane(c, 6, -372, 30, 42, Colour.Teal, true);
        Pane(c, -6, -224, 32, 44, Colour.Teal, true);
        c.Cut(Arch(0, -18, 112, 150), Colour.Teal, 4);
        k.Hollow(Arch(0, -20, 92, 138), "#3A2540", 9);
        float w = 92 * (1 - .8f * k.Open);
        c.Cut(
            k.Open > .1f ? Poly(4, 46 - w, -8, 46 - w, -142, 46, -130, 46, -20) : Arch(0, -20, 92, 138),
            Colour.Marigold,
            4,
            Stripes(Tone(Colour.Marigold, -.25f), 3, w / 4 + 3, 0, .5f)
        );
        c.Cut(
            Poly(18, -176, 6, -150, -34, -60, -44, 40, -30, 120, -42, 182, 6),
            "#9A8FB2",
            7,
            Flecks(Colour.Cream, 34, 4)
        );
        return k.Report();
    }

    /// <summary>It rocks. 480 × 410.</summary>
    public static HidingPlace FishingBoat(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-36, -60, -36, -108, .74f]);
        string a = k.A(Colour.Teal);
        using (c.At(0, 0, rot: -3 + 6 * k.T))
        {
            c.Cut(Box(58, -372, 11, 290, 4), Colour.Kraft, 5);
            c.Ink(D("M64 -366 L214 -112 M64 -366 L-150 -130"), Colour.Cream, 2.6f);
            c.Cut(
                D("M74 -350 Q150 -270 164 -170 Q116 -150 74 -156Z"),
                Colour.Marigold,
                6,
                Stripes(Colour.Cream, 12, 44, 90, .7f)
            );
            c.Cut(Box(-112, -262, 152, 170, 8), Colour.Cream, 7, Stripes(Colour.Sand, 4, 22, 90, .6f));
            k.Hollow(Box(-88, -228, 104, 98, 14), "#FFDF9A", 8);
            c.Cut(D("M-130 -254 Q-36 -286 58 -254 L52 -238 H-124Z"), k.B(Colour.Coral), 6);
            c.Cut(Box(-96, -322, 34, 66, 4), k.B(Colour.Coral), 5, Stripes(Colour.Cream, 14, 60, 90, .9f));
            c.Cut(
                Minus(Oval(96, -108, 30), Oval(96, -108, 15)),
                Colour.Coral,
                4,
                Stripes(Colour.Cream, 12, 30, 20, .9f)
            );
            c.Cut(
                D("M-210 -116 Q-60 -92 80 -98 Q170 -106 246 -150 Q230 -40 170 24 H-160 Q-204 -30 -210 -116Z"),
                a,
                9,
                (p, b) =>
                {
                    p.Fill(D("M-230 -30 Q0 -10 260 -44 V60 H-230Z"), k.B(Colour.Coral), .95f);
                    p.Ink(D("M-230 -30 Q0 -10 260 -44"), Colour.Cream, 7);
                }
            );
            c.Cut(
                D("M-216 -122 Q-60 -96 80 -102 Q170 -110 252 -158 L248 -138 Q170 -88 80 -82 Q-60 -76 -212 -102Z"),
                Colour.Cream,
                4
            );
            foreach (float u in new[] { -130f, -60f })
                c.Cut(Oval(u, -58, 14), Colour.Marigold, 3);
        }
        Wash(c, 0, 8, 470);
        return k.Report();
    }

    /// <summary>The crate swings. 340 × 460.</summary>
    public static HidingPlace JibCrane(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [132, -40, 132, -132, .74f]);
        c.Ground(-60, 0, 230);
        c.Cut(Poly(4, -92, 4, -78, -440, -54, -440, -40, 4), Colour.Bark, 7, Wood(Colour.Ink, 8, .3f, true));
        c.Cut(Strip(D("M-66 -270 L70 -432"), 14), Colour.Kraft, 4);
        c.Cut(Box(-120, -448, 300, 24, 6), k.A(Colour.Marigold), 7, Stripes(Colour.Ink, 12, 34, 30, .55f));
        Wheel(c, 132, -420, 19, Colour.Teal, 80 * k.T, 6);
        float r = k.Busy ? 0 : 9 * k.T;
        using (c.At(132, -412, rot: r))
        {
            foreach (int m in new[] { -1, 1 })
                c.Thread(m * 66, 0, 262, 0);
            c.Ink(Line(0, 0, 0, 60), Colour.Cream, 4);
        }
        k.Hide();
        using (c.At(132, -412, rot: r))
        {
            c.Cut(Box(-76, 258, 152, 88, 5), k.B(Colour.Kraft), 7, Wood(Colour.Bark, 22, .5f));
            foreach (int m in new[] { -1, 1 })
                c.Cut(Box(m * 64 - 9, 254, 18, 96, 4), Tone(Colour.Kraft, -.2f), 3);
            c.Cut(D("M-30 302 Q-6 284 18 302 L32 290 V314 L18 302 Q-6 320 -30 302Z"), Colour.Cream, 2);
        }
        c.Cut(Box(-132, -70, 138, 74, 8), Colour.Teal, 7, Wood(Colour.Ink, 16, .25f));
        Wheel(c, -62, -70, 34, Colour.Coral, -140 * k.T, 8);
        return k.Report();
    }

    /// <summary>A lid pops. 330 × 180.</summary>
    public static HidingPlace BarrelStack(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-64, 10, -64, -126, .8f]);
        c.Ground(0, 0, 380);
        void Barrel(float u, float v, float z, string h, bool lid)
        {
            using var _ = c.At(u, v, z);
            c.Cut(
                D("M-66 -156 Q0 -144 66 -156 Q92 -78 66 2 Q0 14 -66 2 Q-92 -78 -66 -156Z"),
                h,
                7,
                Wood(Colour.Ink, 22, .3f, true)
            );
            foreach (float b in new[] { -126f, -34f })
                c.Cut(D($"M-78 {b} Q0 {b + 13} 78 {b} L80 {b + 15} Q0 {b + 28} -80 {b + 15}Z"), Colour.Teal, 3);
            if (lid)
                c.Cut(Oval(0, -156, 66, 12), Tone(h, .3f), 3);
        }
        if (k.Open > 0)
        {
            using (c.At(-64, -226 - 20 * k.Open))
            {
                if (!k.Busy)
                    c.Cut(Oval(0, 0, 66, 13), Tone(Colour.Kraft, .3f), 5);
            }
            c.Cut(Oval(-64, -154, 64, 11), "#3A2540", 1);
        }
        k.Hide();
        Barrel(-64, 0, 1, k.A(Colour.Kraft), k.Open <= 0);
        c.Cut(Box(30, -112, 150, 114, 6), Tone(Colour.Kraft, .12f), 7, Wood(Colour.Bark, 28, .5f));
        c.Cut(Strip(Line(42, -12, 168, -98), 15), Colour.Kraft, 3);
        c.Cut(Box(24, -122, 162, 16, 4), Colour.Kraft, 4);
        foreach (var (u, r, h) in new[] { (70f, -8f, Colour.Egg), (112f, 6f, Colour.Lilac), (146f, -4f, Colour.Egg) })
            using (c.At(u, -130 - 30 * MathF.Max(0, MathF.Sin(k.T * 3 - u * .01f)), rot: r))
            {
                c.Cut(D("M-34 0 Q-8 -22 20 0 L36 -13 V13 L20 0 Q-8 22 -34 0Z"), h, 4, RoofTiles(Colour.Teal, 12, .5f));
                Faces.Eye(c, -18, -2, 4, "open");
            }
        return k.Report();
    }

    /// <summary>It rocks and rings. 330 × 350.</summary>
    public static HidingPlace BellBuoy(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [58, 0, 126, -20, .78f, 10]);
        k.Hide();
        using (c.At(0, 0, rot: -5 + 14 * k.T))
        {
            c.Cut(Strip(D("M-60 -100 L-26 -272 M60 -100 L26 -272"), 13), k.A(Colour.Coral), 5);
            using (c.At(0, -236, rot: -24 * k.T))
                c.Cut(D("M-38 80 Q-26 66 -25 42 Q-22 8 0 6 Q22 8 25 42 Q26 66 38 80Z"), Colour.Marigold, 5);
            c.Cut(Box(-40, -280, 80, 19, 6), k.A(Colour.Coral), 4);
            Lit(c, Oval(0, -298, 20), "#FFE9B0", 4, 1);
            c.Cut(
                D("M-100 -104 H100 L86 20 H-86Z"),
                k.A(Colour.Coral),
                8,
                (p, b) => p.Fill(Box(-120, -66, 240, 36, 0), Colour.Cream, .95f)
            );
            c.Cut(Star(0, -48, 27), Colour.Teal, 2);
            c.Cut(Box(-112, -114, 224, 22, 8), Tone(k.A(Colour.Coral), -.2f), 4);
        }
        Wash(c, 0, 6, 330);
        return k.Report();
    }

    /// <summary>The door rolls up. 470 × 390.</summary>
    public static HidingPlace BoatShed(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-30, 70, -30, -12, .94f]);
        string a = k.A("#B0524A");
        c.Ground(0, 0, 460);
        c.Cut(Poly(5, -196, 4, -196, -232, 0, -352, 196, -232, 196, 4), a, 10, Wood(Colour.Ink, 24, .25f, true));
        c.Cut(Strip(D("M-222 -222 L0 -362 L222 -222"), 25), Colour.Cream, 7);
        c.Cut(Box(-142, -202, 224, 200, 5), Colour.Cream, 4);
        k.Hollow(Box(-130, -192, 200, 190, 3), "#2E3F52", 12);
        float h = 190 - 146 * k.Open;
        c.Cut(Box(-130, -194, 200, h, 4), Colour.Teal, 5, Stripes(Tone(Colour.Teal, .35f), 5, 24, 90, .6f));
        c.Cut(Box(-42, -194 + h - 20, 24, 9, 4), Colour.Marigold, 2);
        c.Cut(Minus(Oval(0, -272, 36), Oval(0, -272, 18)), Colour.Coral, 5, Stripes(Colour.Cream, 14, 36, 45, .95f));
        using (c.At(138, 0, rot: 8))
        {
            c.Cut(Box(-6, -206, 12, 208, 4), Colour.Kraft, 4);
            c.Cut(Box(-17, -248, 34, 70, 15), Colour.Marigold, 4);
        }
        c.Cut(Box(-214, -8, 428, 16, 4), Colour.Kraft, 5, Wood(Colour.Bark, 7));
        return k.Report();
    }

    /// <summary>The rope uncoils a little. 450 × 350.</summary>
    public static HidingPlace AnchorCoil(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [86, 0, 86, -92, .78f]);
        c.Ground(0, 0, 360);
        using (c.At(-58, 0, rot: -17 + 6 * k.T))
        {
            c.Cut(
                Join(
                    Box(-11, -300, 22, 296, 6),
                    Minus(Oval(0, -320, 30), Oval(0, -320, 15)),
                    Box(-62, -262, 124, 19, 8),
                    Strip(D("M-104 -96 Q-86 -6 0 -6 Q86 -6 104 -96"), 24),
                    Poly(4, -126, -88, -104, -136, -80, -84),
                    Poly(4, 126, -88, 104, -136, 80, -84)
                ),
                k.A("#3F5A78"),
                8,
                Flecks(Colour.Egg, 30, 3)
            );
        }
        k.Hide();
        for (int i = 0; i < 4; i++)
        {
            float w = 108 - i * 5;
            float d = i % 2 * 7 + 10 * k.T * (i - 1.5f);
            c.Cut(
                D(
                    $"M{86 - w + d} {-i * 27 - 14} Q{86 - w + d} {-i * 27 - 32} {86 - w + 18 + d} {-i * 27 - 32} H{86 + w - 18 + d} Q{86 + w + d} {-i * 27 - 32} {86 + w + d} {-i * 27 - 14} Q{86 + w + d} {-i * 27 + 4} {86 + w - 18 + d} {-i * 27 + 4} H{86 - w + 18 + d} Q{86 - w + d} {-i * 27 + 4} {86 - w + d} {-i * 27 - 14}Z"
                ),
                i % 2 == 0 ? k.B(Colour.Sand) : Tone(Colour.Sand, -.1f),
                5,
                Stripes(Colour.Kraft, 4, 17, 30, .6f)
            );
        }
        c.Cut(Strip(D("M186 -12 Q230 -14 236 4"), 17), Colour.Sand, 4, Stripes(Colour.Kraft, 4, 17, 30, .6f));
        return k.Report();
    }

    /// <summary>The pelican opens its beak. 310 × 430.</summary>
    public static HidingPlace PelicanPost(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, -92, -2, .76f, -10]);
        c.Ground(0, 0, 200);
        k.Hide();
        c.Cut(Box(-44, -186, 88, 190, 9), Colour.Bark, 8, Wood(Colour.Ink, 15, .35f, true));
        c.Cut(Oval(0, -186, 46, 12), Tone(Colour.Kraft, .1f), 4, Rings(Colour.Bark, 0, -186, 46, 12, 2));
        foreach (float v in new[] { -120f, -100f })
            c.Cut(Strip(D($"M-50 {v} Q0 {v + 14} 50 {v}"), 13), Colour.Sand, 3, Stripes(Colour.Kraft, 4, 13, 30, .6f));
        c.Cut(Box(74, -74, 54, 78, 7), Colour.Kraft, 6, Wood(Colour.Bark, 9, .4f, true));
        c.Cut(Strip(D("M-12 -196 V-214 M14 -196 V-214"), 8), Colour.Marigold, 2);
        c.Cut(
            D("M-92 -258 Q-40 -310 20 -300 Q70 -290 62 -240 Q40 -196 -10 -200 Q-64 -206 -92 -258Z"),
            k.A(Colour.Cream),
            7
        );
        c.Cut(D("M-100 -262 Q-40 -300 22 -262 Q-8 -222 -60 -226Z"), Colour.Lilac, 4, RoofTiles(Colour.Cream, 18, .5f));
        c.Cut(Strip(D("M34 -270 Q74 -300 54 -362"), 31), k.A(Colour.Cream), 5);
        using (c.At(74, -378))
        {
            using (c.At(10, 12, rot: 20 + 16 * k.T))
                c.Cut(D("M-16 -6 H132 Q110 54 30 48 Q-12 38 -16 -6Z"), Colour.Marigold, 4);
            if (k.T > .3f)
                using (c.At(70, 18, rot: -10))
                    c.Cut(D("M-26 0 Q-6 -17 15 0 L28 -10 V10 L15 0 Q-6 17 -26 0Z"), Colour.Teal, 3);
            using (c.At(10, 2, rot: 16 - 22 * k.T))
                c.Cut(D("M-10 -14 Q60 -16 136 2 Q60 12 -12 12Z"), Colour.Coral, 4);
            c.Cut(Oval(0, 0, 39, 36), k.A(Colour.Cream), 5);
            c.Cut(Strip(D("M-16 -30 Q-38 -44 -46 -36"), 8), Colour.Lilac, 3);
            Faces.Eye(c, 8, -8, 9, "open");
            c.Fill(Oval(-6, 10, 10, 7), Colour.Coral, .4f);
        }
        return k.Report();
    }

    /// <summary>The net swings, the floats knock. 390 × 310.</summary>
    public static HidingPlace NetRack(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 0, -2, .86f]);
        c.Ground(-170, 0, 70);
        c.Ground(170, 0, 70);
        c.Ground(10, 0, 170, .25f);
        k.Hide();
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(m * 170 - 9, -300, 18, 304, 5), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
        c.Cut(Box(-194, -302, 388, 15, 6), Colour.Bark, 5);
        c.Save();
        c.Translate(0, -290);
        c.Skew(.08f * k.T, 0);
        var net = D("M-160 0 H160 Q150 90 166 196 Q110 234 60 206 Q0 250 -60 208 Q-120 236 -166 192 Q-150 90 -160 0Z");
        c.Save();
        c.ClipPath(net, SKClipOperation.Intersect, true);
        string a = k.A(Colour.Egg);
        for (int i = -12; i < 13; i++)
        {
            c.Save();
            c.Translate(3, 5);
            c.Ink(Line(i * 34, 0, i * 34 + 250, 250), "#23163A", 4, .2f);
            c.Ink(Line(i * 34, 0, i * 34 - 250, 250), "#23163A", 4, .2f);
            c.Restore();
            c.Ink(Line(i * 34, 0, i * 34 + 250, 250), a, 4.4f);
            c.Ink(Line(i * 34, 0, i * 34 - 250, 250), a, 4.4f);
        }
        c.Restore();
        c.Ink(net, a, 7);
        foreach (
            var (u, v, h) in new[]
            {
                (-164f, 196f, Colour.Coral),
                (-60f, 210f, Colour.Marigold),
                (60f, 208f, Colour.Coral),
                (164f, 198f, Colour.Marigold),
            }
        )
            c.Cut(Oval(u, v, 20), h, 5, Stripes(Colour.Cream, 8, 40, 90, .7f));
        c.Cut(Star(-84, 104, 23, 5, .5f, -70, 6), Colour.Rose, 4);
        c.Restore();
        return k.Report();
    }
}
