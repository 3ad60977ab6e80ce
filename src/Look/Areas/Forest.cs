using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Forest: deep moss in lilac morning mist, coral berries.</summary>
public static partial class Forest
{
    public static readonly AreaTheme World = new(
        "forest",
        [Stump, FernFan, HollowLog, ShelfTrunk, ConeFir, OwlBirch, LeafHeap, MillWheel, Bramble],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "Stump" or "FernFan" or "HollowLog" or "LeafHeap" ? 1105 : 912
    );

    /// <summary>The lid tips up. 310 × 230.</summary>
    public static HidingPlace Stump(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 0, -124, .8f]);
        c.Ground(0, 0, 290);
        c.Cut(Oval(0, -150, 106, 24), "#4A2D3E", 2);
        void Lid()
        {
            using var _ = c.At(-112, -152, rot: -62 * k.Open);
            c.Cut(
                Blob(0, -6, 60, -34, 124, -38, 206, -24, 236, 2, 206, 24, 116, 32, 30, 24),
                Tone(Colour.Kraft, .12f),
                8,
                Rings(Colour.Bark, 116, -4, 112, 30, 5)
            );
            c.Cut(
                Blob(10, -8, 44, -44, 100, -50, 132, -30, 96, -20, 70, 0, 40, -10),
                Colour.Leaf,
                4,
                Leaves(Colour.Moss, 26, .4f)
            );
        }
        if (k.Open > 0)
            Lid();
        k.Hide();
        c.Cut(
            D(
                "M-106 -150 Q0 -116 106 -150 Q98 -60 152 2 Q104 -14 66 8 Q10 -12 -40 9 Q-92 -10 -150 4 Q-98 -60 -106 -150Z"
            ),
            k.A(Colour.Bark),
            8,
            Wood(Colour.Ink, 17, .32f, true)
        );
        c.Cut(Arch(26, 0, 66, 92), Tone(Colour.Bark, -.3f), 2);
        c.Cut(Arch(26, 0, 54, 84), Colour.Coral, 2.5f, Stripes(Tone(Colour.Coral, -.25f), 3, 14, 0, .5f));
        c.Brad(42, -34, 4.5f);
        Lit(c, Oval(-52, -72, 16));
        c.Cut(Join(Box(-54, -88, 4, 32, 1), Box(-68, -74, 32, 4, 1)), Colour.Kraft, 1);
        if (k.Open <= 0)
            Lid();
        c.Cut(Leafy(-112, -2, 44, 24, 7, 4), Colour.Moss, 4, Leaves(Colour.Leaf, 24, .5f));
        return k.Report();
    }

    /// <summary>The fronds spread. 480 × 410.</summary>
    public static HidingPlace FernFan(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 10, 0, -62, .85f]);
        string a = k.A(Colour.Moss);
        c.Ground(0, 0, 250);
        for (int i = -2; i <= 2; i++)
            Props.Fern(c, i * 12, 10, 1 - MathF.Abs(i) * .1f, i * 22, Tone(a, -.22f), 9);
        k.Hide();
        for (int i = -3; i <= 3; i++)
            if (i != 0)
                Props.Fern(
                    c,
                    i * 16,
                    14,
                    .6f - MathF.Abs(i) * .03f,
                    i * 25 + MathF.Sign(i) * (8 + 16 * k.Open),
                    i % 2 == 0 ? a : Colour.Leaf,
                    8,
                    7
                );
        foreach (int i in new[] { -1, 1 })
        {
            c.Cut(
                Strip(
                    D($"M{i * 16} 0 Q{i * 20} -52 {i * 50} -74 Q{i * 70} -78 {i * 66} -58 Q{i * 58} -52 {i * 58} -62"),
                    9
                ),
                Tone(Colour.Leaf, .2f),
                4
            );
        }
        c.Cut(Leafy(0, -4, 82, 26, 9, 6), Tone(a, -.1f), 5, Leaves(Colour.Leaf, 26, .4f));
        return k.Report();
    }

    /// <summary>It rocks; the hole looks at us. 370 × 260.</summary>
    public static HidingPlace HollowLog(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [136, 34, 104, -20, .66f]);
        c.Ground(0, 0, 420);
        using (c.At(0, 0, rot: 4 * k.T))
        {
            c.Cut(Strip(D("M-74 -120 Q-86 -176 -120 -198"), 22), Colour.Bark, 5);
            c.Cut(Move(D("M0 0 Q30 -34 62 -10 Q36 16 0 0Z"), -120, -196, 1, -110), Colour.Leaf, 4);
            c.Cut(
                D("M-196 -62 Q-200 -134 -150 -136 L104 -142 L112 2 L-150 2 Q-194 4 -196 -62Z"),
                k.A(Colour.Bark),
                9,
                Wood(Colour.Ink, 17, .34f)
            );
            c.Cut(Oval(106, -70, 72, 75), Tone(Colour.Kraft, .1f), 5, Rings(Colour.Bark, 106, -70, 80, 84, 6, .5f));
            k.Hollow(Oval(106, -68, 53, 56));
            c.Cut(
                Blob(
                    "-172 -118, -140 -150, -60 -152, -20 -140, 30 -148, 44 -126, 4 -112, -20 -92, "
                        + "-54 -112, -96 -106, -130 -84"
                ),
                Colour.Leaf,
                5,
                Leaves(Colour.Moss, 28, .45f)
            );
        }
        foreach (var (a, h, r) in new[] { (-128f, 52f, 30f), (-92f, 34f, 22f) })
        {
            c.Cut(Box(a - 6, -h, 12, h + 2, 4), Colour.Cream, 2);
            c.Cut(
                D($"M{a - r} {-h + 4} Q{a - r} {-h - r} {a} {-h - r} Q{a + r} {-h - r} {a + r} {-h + 4}Z"),
                Colour.Coral,
                4,
                Dots(Colour.Cream, 4, 17)
            );
        }
        return k.Report();
    }

    /// <summary>The shelves bob up one after the other. 260 × 440.</summary>
    public static HidingPlace ShelfTrunk(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -120, 80, -116, .74f, 12]);
        c.Ground(0, 0, 190);
        k.Hide();
        int i = 0;
        foreach (
            var (a, b, w, m) in new[]
            {
                (-50f, -300f, 70f, -1),
                (46f, -238f, 74f, 1),
                (-48f, -170f, 88f, -1),
                (46f, -96f, 60f, 1),
                (-52f, -70f, 54f, -1),
            }
        )
        {
            float d = -16 * MathF.Sin(MathF.PI * Math.Clamp(k.T * 2 - i++ * .2f, 0, 1));
            float e = b + d;
            c.Cut(
                D(
                    $"M{a - m * 16} {e - 12} L{a + m * w * .96f} {e - 12} Q{a + m * w * .7f} {e + 14} {a + m * w * .2f} {e + 22} Q{a} {e + 26} {a - m * 16} {e + 34}Z"
                ),
                Colour.Cream,
                6,
                Stripes(Colour.Sand, 3, 12, 0, .8f)
            );
            c.Cut(
                D(
                    $"M{a - m * 16} {e - 4} Q{a + m * w * .5f} {e + 4} {a + m * w} {e - 6} Q{a + m * w * 1.02f} {e - 44} {a + m * w * .45f} {e - 50} Q{a} {e - 52} {a - m * 16} {e - 46}Z"
                ),
                i % 2 == 0 ? Colour.Marigold : k.B(Colour.Rose),
                5,
                Dots(Colour.Cream, 4, 24, .7f)
            );
        }
        c.Cut(
            D(
                "M-78 6 Q-44 -40 -50 -200 Q-54 -330 -60 -390 L-36 -412 L-16 -386 L10 -428 L34 -394 L54 -402 Q44 -300 50 -180 Q48 -50 88 4 Q44 -6 10 8 Q-30 -6 -78 6Z"
            ),
            k.A(Tone(Colour.Bark, -.12f)),
            9,
            Wood(Colour.Ink, 14, .35f, true)
        );
        return k.Report();
    }

    /// <summary>It shakes and the cones swing. 340 × 560.</summary>
    public static HidingPlace ConeFir(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [6, 0, 84, -10, .78f, 12]);
        string a = k.A(Colour.Pine);
        c.Ground(0, 0, 170);
        c.Cut(Box(-19, -110, 38, 114, 6), Colour.Bark, 5, Wood(Colour.Ink, 9, .3f, true));
        for (int i = 0; i < 5; i++)
        {
            if (i == 1)
                k.Hide();
            float w = 168 - i * 27;
            float b = -62 - i * 86;
            int n = 6 - i / 2;
            using var p = new SKPathBuilder();
            p.MoveTo(-w, b);
            for (int j = 0; j < n; j++)
            {
                float l = -w + 2 * w * j / n;
                float r = l + 2 * w / n;
                p.QuadTo((l + r) / 2, b + 46, r, b);
            }
            p.QuadTo(w * .36f, b - 66, 5, b - 150);
            p.QuadTo(-w * .36f, b - 66, -w, b);
            p.Close();
            using var _ = c.At(0, 0, rot: k.T * (i % 2 == 0 ? 2 : -2));
            c.Cut(p.Detach(), Tone(a, .02f + i * .08f), 8, Leaves(Tone(a, .4f), 38, .3f));
        }
        foreach (var (u, v) in new[] { (-112f, -54f), (-48f, -128f), (58f, -212f), (-30f, -296f), (112f, -52f) })
            using (c.At(u, v, rot: 24 * k.T))
            {
                c.Cut(Strip(D("M0 -8 V8"), 4), Colour.Kraft, 1);
                c.Cut(
                    Blob(0, 2, 15, 14, 13, 38, 0, 52, -13, 38, -15, 14),
                    Colour.Kraft,
                    4,
                    RoofTiles(Colour.Bark, 13, .7f)
                );
            }
        return k.Report();
    }

    /// <summary>The owl opens its wings. 410 × 580.</summary>
    public static HidingPlace OwlBirch(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, -74, -2, .78f, -12]);
        c.Ground(0, 0, 190);
        k.Hide();
        c.Cut(
            Strip(D("M4 -236 Q96 -280 134 -396"), 26),
            Tone(Colour.Cream, -.06f),
            6,
            Stripes(Colour.Ink, 4, 46, 60, .3f)
        );
        c.Cut(Strip(D("M0 -300 Q-44 -380 -56 -450"), 26), Colour.Cream, 6);
        c.Cut(
            D("M-52 4 Q-34 -120 -32 -290 Q-30 -350 -8 -390 Q22 -350 28 -290 Q34 -130 58 4 Q4 -8 -52 4Z"),
            Colour.Cream,
            9,
            (q2, b) =>
            {
                var r = new Random(4);
                for (int i = 0; i < 20; i++)
                {
                    float v = -20 - i * 21;
                    float u = (i % 3 - 1) * 26 + r.Next(-8, 8);
                    q2.Fill(D($"M{u - 16} {v} q16 -9 32 0 q-16 7 -32 0Z"), Colour.Ink, .62f);
                }
            }
        );
        c.Cut(Leafy(-66, -478, 110, 74, 9, 6), k.A(Colour.Marigold), 9, Leaves(Colour.Coral, 36, .45f));
        c.Cut(Leafy(116, -424, 96, 64, 8, 9), Tone(Colour.Marigold, -.14f), 8, Leaves(Colour.Cream, 36, .5f));
        c.Cut(Leafy(20, -512, 70, 44, 8, 3), Tone(Colour.Marigold, .25f), 6, Leaves(Colour.Coral, 30, .4f));
        c.Cut(Strip(D("M10 -248 Q80 -254 158 -266"), 14), Tone(Colour.Cream, -.12f), 4);
        using (c.At(92, -266))
        {
            foreach (int m in new[] { -1, 1 })
                using (c.At(m * 34, -62, rot: -m * 78 * k.T))
                    c.Cut(Blob(0, -8, 16, 10, 10, 52, -4, 62, -14, 40, -14, 8), Tone(Colour.Plum, -.05f), 3);
            c.Cut(
                D("M-46 0 Q-58 -60 -44 -104 L-26 -90 Q0 -100 26 -90 L44 -104 Q58 -60 46 0 Q0 14 -46 0Z"),
                Colour.Plum,
                6,
                RoofTiles(Colour.Lilac, 22, .5f)
            );
            c.Cut(Join(Oval(-18, -60, 23), Oval(18, -60, 23)), Colour.Cream, 2);
            Faces.Eye(c, -17, -60, 11, k.T > .3f ? "open" : "shut");
            Faces.Eye(c, 17, -60, 11, k.T > .3f ? "open" : "shut");
            c.Cut(Poly(2, -7, -46, 7, -46, 0, -34), Colour.Marigold, 2);
            c.Cut(Oval(0, -18, 24, 15), Colour.Lilac, 1.5f);
        }
        return k.Report();
    }

    /// <summary>The leaves hop up. 470 × 380.</summary>
    public static HidingPlace LeafHeap(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 20, 0, -84, .85f]);
        c.Ground(0, 0, 330);
        string[] col =
        [
            k.A(Colour.Coral),
            Colour.Marigold,
            Colour.Kraft,
            Tone(Colour.Coral, -.2f),
            Tone(Colour.Marigold, .25f),
            Colour.Rose,
        ];
        var r = new Random(12);
        using (c.At(128, -10, rot: 22))
        {
            c.Cut(Box(-5, -290, 10, 290, 3), Colour.Kraft, 4);
            c.Cut(
                Join(
                    Strip(D("M-44 -296 H44"), 12),
                    Strip(D("M-40 -296 V-330 M-20 -296 V-330 M0 -296 V-330 M20 -296 V-330 M40 -296 V-330"), 7)
                ),
                Colour.Teal,
                4
            );
        }
        void L(float u, float v, float z, float t, string h)
        {
            using var _ = c.At(u, v - 70 * k.T * r.NextSingle(), z, t + 60 * k.T);
            c.Cut(
                D(
                    "M0 34 L-6 18 Q-34 20 -30 2 Q-44 -12 -26 -18 Q-22 -40 0 -46 Q22 -40 26 -18 Q44 -12 30 2 Q34 20 6 18Z"
                ),
                h,
                4,
                (q2, b) => q2.Ink(D("M0 30 V-36 M0 4 L-20 -10 M0 4 L20 -10"), Colour.Cream, 2.4f, .55f)
            );
        }
        c.Cut(D("M-164 4 Q-130 -80 -60 -130 Q0 -160 60 -128 Q136 -80 168 4Z"), Tone(Colour.Bark, -.1f), 5);
        for (int i = 0; i < 9; i++)
        {
            float t = i / 8f;
            L(-118 + t * 236, -64 - 78 * MathF.Sin(t * MathF.PI), 1, r.Next(-50, 50), col[i % 6]);
        }
        k.Hide();
        for (int j = 0; j < 3; j++)
        for (int i = 0; i < 7 + j; i++)
        {
            float t = (i + .5f) / (7 + j) * 2 - 1;
            L(t * (100 + j * 26), -78 + j * 34 + 26 * t * t, .98f, r.Next(-60, 60), col[(i * 2 + j) % 6]);
        }
        return k.Report();
    }

    /// <summary>The wheel turns. 420 × 330.</summary>
    public static HidingPlace MillWheel(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [112, 0, 112, -36, .76f, 6]);
        c.Ground(0, 0, 330);
        c.Cut(Poly(6, 10, 4, 10, -236, 92, -292, 176, -236, 176, 4), Colour.Sand, 8, Wood(Colour.Kraft, 20, .5f));
        c.Cut(Strip(D("M-6 -222 L92 -300 L192 -222"), 26), k.A(Colour.Moss), 6, RoofTiles(Colour.Leaf, 22, .6f));
        Pane(c, 104, -172, 46, 46, Colour.Cream, true);
        k.Hide();
        c.Cut(Box(38, -60, 150, 62, 6), Colour.Kraft, 6, Wood(Colour.Bark, 15, .4f));
        c.Cut(Poly(5, -210, -246, -60, -232, -60, -214, -210, -224), Colour.Kraft, 5, Wood(Colour.Bark, 7, .4f));
        c.Cut(Box(-190, -226, 14, 228, 4), Colour.Bark, 4);
        float t = k.T * 90;
        for (int i = 0; i < 10; i++)
        {
            float a = (i * 36 + t) / 57.3f;
            using var _ = c.At(-60 + MathF.Cos(a) * 98, -114 + MathF.Sin(a) * 98, rot: i * 36 + t);
            c.Cut(Box(-20, -17, 32, 34, 4), Colour.Kraft, 3);
        }
        Wheel(c, -60, -114, 100, Colour.Bark, t, 10);
        c.Cut(
            D("M-76 -240 Q-40 -244 -34 -200 Q-30 -160 -40 -120 Q-52 -170 -60 -206 Q-64 -222 -82 -222Z"),
            Colour.Egg,
            3
        );
        c.Cut(
            Blob(-190, 6, -150, -16, -80, -8, -20, -18, 40, -4, 60, 10, -60, 18),
            Colour.Egg,
            4,
            Stripes(Colour.Cream, 4, 15, 90, .5f)
        );
        return k.Report();
    }

    /// <summary>The berries dance; the little gate opens. 420 × 290.</summary>
    public static HidingPlace Bramble(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 70, 0, -4, .84f]);
        string a = k.A(Colour.Moss);
        c.Ground(0, 0, 350);
        c.Cut(
            And(Leafy(0, -96, 186, 150, 13, 9), Box(-240, -400, 480, 404, 10)),
            Tone(a, -.22f),
            8,
            Leaves(Colour.Moss, 34, .5f)
        );
        foreach (int m in new[] { -1, 1 })
            c.Cut(
                Strip(D($"M{m * 150} 0 Q{m * 176} -170 {m * 40} -250 Q{m * -20} -276 {m * -40} -236"), 12),
                Mix(Colour.Bark, Colour.Plum, .3f),
                4
            );
        c.Cut(Arch(0, 2, 176, 190), Tone(a, .12f), 5, Leaves(Colour.Leaf, 26, .6f));
        k.Hollow(Arch(0, 2, 138, 166), "#33284A", 10);
        float o = k.Open;
        for (int i = 0; i < 4; i++)
            c.Cut(
                Box(-66 + i * 34 * (1 - o * .7f) - o * 30, -84, 26 * (1 - o * .5f), 88, 8),
                Colour.Kraft,
                4,
                Wood(Colour.Bark, 8, .4f, true)
            );
        c.Cut(Box(-70 - o * 28, -60, 140 * (1 - o * .66f), 13, 4), Tone(Colour.Kraft, -.15f), 3);
        var at = new[]
        {
            (-140f, -150f),
            (-104f, -206f),
            (-36f, -226f),
            (44f, -222f),
            (112f, -196f),
            (146f, -132f),
            (-152f, -76f),
            (156f, -60f),
        };
        for (int i = 0; i < 8; i++)
        {
            var (u, v) = at[i];
            v -= 22 * MathF.Max(0, MathF.Sin(k.T * 4 - i * .4f));
            string h = i % 3 == 0 ? Colour.Plum : k.B(Colour.Coral);
            c.Cut(
                Join(Oval(u - 10, v, 12), Oval(u + 10, v, 12), Oval(u, v + 14, 12), Oval(u, v - 8, 12)),
                h,
                4,
                Dots(Tone(h, .5f), 2.4f, 10)
            );
            c.Cut(Star(u, v - 18, 12, 5, .4f), Colour.Leaf, 2);
        }
        return k.Report();
    }
}
