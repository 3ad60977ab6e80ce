using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Snowy hills: pale lilac and egg blue, coral wool.</summary>
public static partial class SnowHills
{
    public static readonly AreaTheme World = new(
        "snowy hills",
        [Snowman, Igloo, Sledge, SnowFir, MittenLine, SealHole, LogCabin, SnowFort, SkiStand],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "LogCabin" or "SnowFir" or "Igloo" or "MittenLine" ? 900 : 1100
    );

    /// <summary>Torn snow lying on something.</summary>
    static void Cap(SKCanvas c, SKPath p, float lift = 5) => c.TornWide(p, Snow, lift, 4, null, "#FFFEFA");

    /// <summary>The hat lifts. 300 × 420.</summary>
    public static HidingPlace Snowman(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 128, 0, .78f, 10]);
        c.Ground(0, 0, 230);
        k.Hide();
        foreach (int m in new[] { -1, 1 })
            using (c.At(m * 74, -168, rot: m * (-34 - 24 * k.T)))
            {
                c.Cut(Join(Strip(Line(0, 0, m * 84, 0), 9), Strip(Line(m * 58, 0, m * 80, -22), 6)), Colour.Bark, 4);
            }
        Cap(c, Oval(0, -70, 112, 78), 8);
        Cap(c, Oval(0, -180, 80, 66), 7);
        foreach (float v in new[] { -196f, -160f, -84f })
            c.Cut(Oval(2, v, 8), Colour.Ink, 2);
        using (c.At(0, -238, rot: 6 * k.T))
        {
            Cap(c, Oval(0, -52, 70, 62), 7);
            Face(c, 0, -56, 11, "open", "none", 2.2f);
            c.Cut(D("M-8 -52 Q0 -62 10 -54 L50 -34 Q16 -30 -4 -38Z"), Colour.Marigold, 4);
            c.Ink(D("M-26 -24 Q2 -8 30 -28"), Colour.Ink, 5);
        }
        c.Cut(
            D("M-70 -244 Q0 -216 72 -246 L74 -220 Q0 -188 -72 -218Z"),
            k.A(Colour.Coral),
            5,
            Stripes(Colour.Cream, 7, 22, 0, .8f)
        );
        c.Cut(
            D("M30 -222 L66 -226 L74 -140 L36 -136Z"),
            Tone(k.A(Colour.Coral), -.1f),
            5,
            Stripes(Colour.Cream, 7, 22, 90, .8f)
        );
        using (c.At(0, -336 - 50 * k.T, rot: -8 + 16 * k.T))
        {
            c.Cut(D("M-46 6 L-40 -62 Q0 -74 40 -62 L46 6Z"), k.B(Colour.Teal), 6);
            c.Cut(D("M-46 -2 Q0 10 46 -2 L44 -20 Q0 -8 -44 -20Z"), Colour.Marigold, 2);
            c.Cut(Box(-72, -2, 144, 17, 8), Tone(k.B(Colour.Teal), -.15f), 5);
        }
        return k.Report();
    }

    /// <summary>The curtain lifts. 440 × 310.</summary>
    public static HidingPlace Igloo(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [42, 60, 42, -6, .84f]);
        c.Ground(0, 0, 400);
        string b = Mix(Snow, Colour.Egg, .22f);
        c.Cut(
            D("M-190 4 Q-196 -226 -6 -232 Q186 -226 186 4Z"),
            b,
            9,
            (p, r) =>
            {
                for (int j = 0; j < 5; j++)
                {
                    float v = -46 - j * 46;
                    p.Ink(D($"M-200 {v} Q0 {v - 16} 200 {v}"), "#9FB6CC", 4, .7f);
                    for (int i = 0; i < 8; i++)
                    {
                        float u = -196 + i * 54 + j % 2 * 26;
                        p.Ink(Line(u, v, u + 2, v + 44), "#9FB6CC", 4, .7f);
                    }
                }
            }
        );
        Cap(
            c,
            D(
                "M-140 -142 Q-90 -250 0 -246 Q96 -246 136 -150 Q104 -176 70 -158 Q30 -190 -8 -164 Q-60 -190 -86 -152 Q-110 -168 -140 -142Z"
            )
        );
        c.Cut(Arch(42, 4, 182, 186), Tone(b, .3f), 7, SmallBricks("#9FB6CC", 40, 200, .3f));
        k.Hollow(Arch(42, 4, 138, 158), "#34305E", 11);
        float o = k.Open;
        c.Cut(
            D(
                $"M-30 -92 Q-18 -156 42 -158 Q102 -156 114 -92 L112 {-14 - 92 * o} L94 {2 - 96 * o} L76 {-14 - 92 * o} L58 {2 - 96 * o} L40 {-14 - 92 * o} L22 {2 - 96 * o} L4 {-14 - 92 * o} L-14 {2 - 96 * o} L-30 {-14 - 92 * o}Z"
            ),
            k.A(Colour.Coral),
            4,
            Both(Stripes(Colour.Cream, 8, 38, 90, .8f), Dots(Colour.Marigold, 5, 38))
        );
        Cap(c, D("M-216 8 Q-170 -34 -110 -16 Q-70 -32 -36 8Z"));
        Cap(c, D("M108 8 Q140 -30 180 -16 Q214 -14 226 8Z"));
        Flag(c, -86, -222, 74, Colour.Marigold, 46);
        return k.Report();
    }

    /// <summary>It rocks on its runners. 410 × 180.</summary>
    public static HidingPlace Sledge(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-10, 0, -10, -84, .8f]);
        c.Ground(0, 0, 390);
        using (c.At(0, 0, rot: -5 * k.T))
        {
            c.Cut(Strip(D("M-186 -8 H130 Q196 -10 192 -72 Q186 -108 154 -92"), 13), k.A(Colour.Coral), 5);
            foreach (float u in new[] { -126f, 0, 110f })
                c.Cut(Box(u - 7, -66, 14, 56, 3), Colour.Kraft, 3);
            foreach (var (u, v, r) in new[] { (104f, -110f, 30f), (134f, -92f, 24f), (76f, -94f, 27f) })
            {
                c.Cut(Oval(u, v, r), Colour.Kraft, 4, Rings(Colour.Bark, u, v, r, r, 3, .6f));
            }
            k.Hide();
            c.Cut(D("M-172 -80 Q-184 -150 -150 -164 L-134 -150 L-140 -80Z"), Colour.Kraft, 4);
            c.Cut(Box(-176, -84, 336, 24, 8), Colour.Kraft, 6, Wood(Colour.Bark, 9));
            c.Cut(
                D(
                    "M-130 -108 Q-60 -126 -6 -108 Q30 -124 56 -104 L60 -44 L40 -30 L22 -44 L4 -30 L-14 -44 L-32 -30 L-50 -44 L-68 -30 L-86 -44 L-104 -30 L-126 -44Z"
                ),
                k.B(Colour.Teal),
                6,
                Both(Check(Colour.Cream, 34, .3f), Dots(Colour.Marigold, 4, 34))
            );
        }
        Cap(c, Blob(-210, 6, -120, -8, 0, -2, 110, -8, 180, 4, 100, 14, -120, 14), 4);
        return k.Report();
    }

    /// <summary>It shakes off its snow. 320 × 550.</summary>
    public static HidingPlace SnowFir(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, -104, -6, .78f, -12]);
        string a = k.A(Mix(Colour.Pine, Colour.Teal, .3f));
        c.Ground(0, 0, 180);
        c.Cut(Box(-17, -100, 34, 104, 5), Colour.Bark, 5, Wood(Colour.Ink, 8, .3f, true));
        for (int i = 0; i < 4; i++)
        {
            if (i == 1)
                k.Hide();
            float w = 158 - i * 33;
            float v = -58 - i * 100;
            using var _ = c.At(0, 0, rot: k.T * (i % 2 == 0 ? 2.5f : -2.5f));
            c.Cut(
                D(
                    $"M{-w} {v} Q{-w * .5f} {v + 26} 0 {v + 10} Q{w * .5f} {v + 28} {w} {v - 4} Q{w * .34f} {v - 60} 4 {v - 152} Q{-w * .34f} {v - 60} {-w} {v}Z"
                ),
                Tone(a, i * .07f),
                7,
                Leaves(Tone(a, .4f), 34, .3f)
            );
            if (k.T < .5f)
                Cap(
                    c,
                    D(
                        $"M{-w * .72f} {v - 22} Q{-w * .3f} {v - 66} 4 {v - 152} Q{w * .32f} {v - 70} {w * .66f} {v - 34} Q{w * .46f} {v - 10} {w * .26f} {v - 34} Q{w * .1f} {v - 4} {-w * .1f} {v - 36} Q{-w * .34f} {v + 4} {-w * .46f} {v - 30} Q{-w * .6f} {v - 4} {-w * .72f} {v - 22}Z"
                    ),
                    4
                );
        }
        if (k.T >= .5f)
            for (int i = 0; i < 7; i++)
                Cap(c, Oval(-10 + i * 27, -20 - i * 53 % 120, 17 - i % 3 * 3), 5);
        c.Cut(Star(2, -512, 25, 5, .5f), Colour.Marigold, 4);
        Cap(c, D("M-120 8 Q-70 -22 0 -10 Q70 -24 126 8Z"), 4);
        return k.Report();
    }

    /// <summary>The mittens swing; one is warm and full. 480 × 340.</summary>
    public static HidingPlace MittenLine(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [8, -40, 8, -168, .7f]);
        foreach (int m in new[] { -1, 1 })
        {
            c.Ground(m * 214, 0, 80);
            c.Cut(Box(m * 214 - 9, -324, 18, 328, 5), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f, true));
            Cap(c, Oval(m * 214, -326, 25, 13), 4);
        }
        c.Ink(D("M-214 -306 Q0 -250 214 -306"), Colour.Cream, 4.5f);
        SKPath M(float g) =>
            Join(Box(-50 * g, 0, 100 * g, 150 * g, 48 * g), Strip(Line(-34 * g, 104 * g, -70 * g, 66 * g), 38 * g));
        void Mit(float u, float v, float g, string col, float r, Print pr, bool hide)
        {
            using var _ = c.At(u, v, rot: r);
            if (hide)
            {
                c.Save();
                c.Translate(-u, -v);
                k.Hide();
                c.Restore();
            }
            c.Cut(M(g), col, 7, pr);
            c.Cut(Box(-58 * g, -12 * g, 116 * g, 38 * g, 12 * g), Colour.Cream, 4, Stripes(Colour.Sand, 4, 12, 0, .9f));
            if (!(hide && k.Busy))
                c.Cut(Box(-4, -26, 8, 30, 2), Colour.Marigold, 2);
        }
        Mit(-130, -286, .86f, Colour.Teal, 12 * k.T, Dots(Colour.Cream, 6, 30), false);
        Mit(
            8,
            -196 - (k.Busy ? 0 : 74),
            1.16f,
            k.A(Colour.Coral),
            -7 * k.T,
            Both(Stripes(Colour.Cream, 10, 58, 90, .85f), Dots(Colour.Marigold, 6, 58)),
            true
        );
        if (k.Busy)
        {
            c.Thread(-46, -272, -190, -46);
            c.Thread(60, -272, -190, 60);
        }
        Mit(138, -288, .74f, Colour.Marigold, 14 * k.T, Stripes(Colour.Coral, 6, 24, 45, .5f), false);
        return k.Report();
    }

    /// <summary>A seal looks out. 470 × 190.</summary>
    public static HidingPlace SealHole(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-120, 10, -134, -64, .76f, -6]);
        k.Hide();
        Cap(c, Blob(-210, -12, -190, -66, -110, -78, -60, -40, 60, -58, 150, -44, 216, -8, 130, 30, -110, 30), 7);
        c.Cut(Oval(56, -10, 108, 26), "#34477E", 2);
        float v = 130 - 130 * (.3f + .7f * k.T);
        c.Save();
        c.ClipRect(new(-300, -400, 400, -8));
        using (c.At(56, v))
        {
            c.Cut(D("M-62 20 Q-70 -120 0 -142 Q70 -120 62 20Z"), k.A("#8C8FB8"), 6, Flecks(Colour.Cream, 26, 5));
            c.Cut(Oval(0, -70, 37, 24), Tone("#8C8FB8", .5f), 3);
            Face(c, 0, -92, 9, "open", "none", 2.6f);
            c.Cut(Oval(0, -80, 10, 7), Colour.Ink, 1.5f);
            c.Ink(D("M-10 -68 Q0 -60 0 -72 Q0 -60 10 -68"), Colour.Ink, 3);
            foreach (int m in new[] { -1, 1 })
                c.Ink(D($"M{m * 24} -70 l{m * 26} -5 M{m * 24} -64 l{m * 26} 4"), Colour.Cream, 2);
        }
        c.Restore();
        c.Cut(
            D("M-52 -10 Q56 20 164 -10 Q150 22 56 26 Q-36 22 -52 -10Z"),
            Colour.Egg,
            3,
            Stripes(Colour.Cream, 4, 12, 90, .5f)
        );
        using (c.At(178, -20, rot: 14))
        {
            c.Cut(Box(-4, -120, 8, 124, 2), Colour.Kraft, 3);
            c.Cut(Poly(4, -40, -130, 42, -130, 42, -84, -40, -84), Colour.Coral, 4);
            c.Cut(D("M-24 -107 Q0 -124 18 -107 L30 -117 V-97 L18 -107 Q0 -90 -24 -107Z"), Colour.Cream, 2);
        }
        return k.Report();
    }

    /// <summary>The door opens, smoke curls. 450 × 430.</summary>
    public static HidingPlace LogCabin(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [96, 0, 46, -2, .8f]);
        c.Ground(0, 0, 420);
        c.Cut(Box(72, -340, 48, 120, 5), "#A79CBB", 6, SmallBricks(Colour.Cream, 24, 15, .5f));
        using (c.At(96, -346, rot: 10 * k.T))
            Faces.Curl(c, Colour.Cream, 1.5f);
        for (int i = 0; i < 5; i++)
        {
            c.Cut(
                Box(-166, -44 - i * 38, 332, 42, 20),
                i % 2 == 0 ? Colour.Kraft : Tone(Colour.Kraft, -.12f),
                5,
                Wood(Colour.Bark, 12, .4f)
            );
            foreach (int m in new[] { -1, 1 })
                c.Cut(
                    Oval(m * 156, -24 - i * 38, 19),
                    Tone(Colour.Kraft, .3f),
                    3,
                    Rings(Colour.Bark, m * 156, -24 - i * 38, 20, 20, 2, .6f)
                );
        }
        c.Cut(Poly(4, -170, -196, 0, -318, 170, -196), Tone(Colour.Kraft, .1f), 5, Wood(Colour.Bark, 15, .3f));
        Lit(c, Oval(0, -240, 21));
        c.Cut(Arch(46, 2, 108, 160), Colour.Cream, 4);
        k.Hollow(Arch(46, 2, 92, 150), "#FFDF9A", 8);
        float o = k.Open;
        c.Cut(
            o > .5f ? Poly(5, 92, 2, 92, -146, 136, -134, 136, 16) : Arch(46, 2, 92, 150),
            k.A(Colour.Coral),
            5,
            Stripes(Tone(Colour.Coral, -.25f), 3, o > .5f ? 14 : 23, 0, .5f)
        );
        c.Brad(o > .5f ? 126 : 76, -64, 5);
        Pane(c, -80, -100, 76, 66);
        Cap(
            c,
            D(
                "M-222 -168 Q-232 -204 -196 -214 L-20 -348 Q6 -366 30 -346 L196 -222 Q232 -204 218 -166 Q196 -146 176 -170 L8 -288 L-106 -208 Q-112 -176 -134 -196 L-176 -166 Q-200 -146 -222 -168Z"
            ),
            8
        );
        Cap(c, Oval(96, -340, 36, 13), 4);
        Cap(c, D("M-222 10 Q-170 -26 -100 -10 Q-60 -22 -20 10Z"), 4);
        return k.Report();
    }

    /// <summary>Snowballs hop. 450 × 260.</summary>
    public static HidingPlace SnowFort(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-10, 0, -10, -106, .84f]);
        c.Ground(0, 0, 400);
        Flag(c, 132, -100, 150, k.A(Colour.Coral), 70);
        k.Hide();
        var p = Box(-176, -104, 330, 108, 8);
        for (int i = 0; i < 4; i++)
            p = Join(p, Box(-176 + i * 94, -140, 50, 60, 8));
        Cap(c, p, 8);
        foreach (
            var (u, v) in new[] { (-130f, -62f), (-60f, -36f), (20f, -64f), (96f, -40f), (-96f, -96f), (60f, -100f) }
        )
            c.Ink(D($"M{u - 24} {v} Q{u} {v + 9} {u + 24} {v}"), "#9FB6CC", 4, .7f);
        int n = 0;
        foreach (var (u, v, r) in new[] { (160f, -20f, 28f), (210f, -18f, 25f), (184f, -56f, 25f), (-196f, -16f, 24f) })
        {
            float d = -46 * MathF.Max(0, MathF.Sin(k.T * 2.4f - n++ * .3f));
            Cap(c, Oval(u, v + d, r), 5);
        }
        return k.Report();
    }

    /// <summary>The skis clap together. 290 × 390.</summary>
    public static HidingPlace SkiStand(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [20, 0, 6, -48, .76f]);
        c.Ground(0, 0, 210);
        foreach (
            var (u, r, h, z) in new[]
            {
                (-44f, -9f, k.A(Colour.Coral), 1f),
                (-2f, 5f, Colour.Marigold, .94f),
                (64f, 13f, Colour.Teal, 1.05f),
            }
        )
            using (c.At(u, 0, z, r * (1 - k.T * .7f)))
            {
                c.Cut(
                    D("M-17 4 V-310 Q-18 -356 0 -372 Q18 -356 17 -310 V4Z"),
                    h,
                    6,
                    Stripes(Colour.Cream, 14, 74, 90, .85f)
                );
                c.Cut(Box(-21, -170, 42, 16, 4), Colour.Ink, 3);
            }
        c.Cut(
            D("M-78 -214 Q0 -190 92 -220 L94 -192 Q0 -160 -76 -186Z"),
            k.B(Colour.Lilac),
            5,
            Stripes(Colour.Cream, 6, 20, 0, .7f)
        );
        c.Cut(
            Poly(4, 44, -192, 78, -200, 92, -112, 56, -106),
            Tone(k.B(Colour.Lilac), -.12f),
            4,
            Stripes(Colour.Cream, 6, 20, 90, .7f)
        );
        k.Hide();
        Cap(c, D("M-130 10 Q-124 -66 -56 -74 Q0 -96 66 -72 Q130 -66 140 10Z"), 8);
        return k.Report();
    }
}
