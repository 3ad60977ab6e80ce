using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>
/// Mountain railway: clear blue peaks, fir green, one coral train. Rolling pieces stand on the rail at y.
/// </summary>
public static partial class Railway
{
    public static readonly AreaTheme World = new(
        "mountain railway",
        [Engine, HayWagon, Tunnel, Signal, HillStation, WaterTower, Gondola, GoatRock, Luggage],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n =>
            n is "Engine" or "HayWagon" ? 920
            : n is "GoatRock" or "Luggage" or "Signal" ? 1105
            : 890
    );

    /// <summary>Wheels turn, smoke curls. 480 × 380.</summary>
    public static HidingPlace Engine(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-112, -60, -112, -142, .66f]);
        string a = k.A(Colour.Coral);
        c.Ground(0, 2, 420, .3f);
        c.Cut(Strip(D("M-206 -56 H-240"), 12), Colour.Bark, 3);
        c.Cut(Box(-196, -292, 160, 236, 8), a, 8, Stripes(Tone(a, -.2f), 4, 32, 0, .3f));
        k.Hollow(Arch(-112, -150, 108, 112), "#FFE3A0", 8);
        c.Cut(Box(-176, -154, 128, 15, 5), Colour.Marigold, 4);
        c.Cut(D("M-216 -284 Q-116 -330 -16 -284 L-22 -268 H-210Z"), Tone(Colour.Teal, -.1f), 7);
        for (int i = 0; i < 3; i++)
            if (k.T > .1f || i == 0)
                using (c.At(126 - i * 60, -336 - i * 34, 1 - i * .16f))
                {
                    c.Cut(
                        Join(Oval(-26, 0, 30, 24), Oval(14, -10, 34, 28), Oval(44, 6, 22, 17)),
                        Tone(Colour.Cream, -.05f * i),
                        5
                    );
                }
        c.Cut(Strip(Line(126, -306, 126, -330), 5), Colour.Kraft, 1);
        c.Cut(Poly(5, 102, -190, 150, -190, 164, -296, 88, -296), Colour.Ink, 6);
        c.Cut(Box(80, -306, 92, 18, 6), Colour.Marigold, 4);
        c.Cut(D("M16 -190 Q18 -236 42 -238 Q66 -236 68 -190Z"), Colour.Marigold, 5);
        c.Cut(Box(-44, -200, 232, 138, 26), a, 8, Stripes(Tone(a, -.22f), 9, 62, 0, .55f));
        c.Cut(Oval(186, -132, 26, 68), Colour.Teal, 5);
        Lit(c, Oval(192, -176, 17, 19), "#FFE9B0", 3, 1);
        c.Cut(Poly(5, 176, -56, 236, -8, 176, -8), Colour.Marigold, 5, Stripes(Colour.Coral, 6, 17, 0, .8f));
        c.Cut(Box(-204, -70, 396, 24, 6), Colour.Teal, 5);
        float t = k.T * 70;
        Wheel(c, -128, -42, 42, Colour.Marigold, t, 8);
        Wheel(c, -28, -42, 42, Colour.Marigold, t, 8);
        Wheel(c, 64, -28, 28, Colour.Marigold, t, 6);
        Wheel(c, 134, -28, 28, Colour.Marigold, t, 6);
        using (c.At(-78 + MathF.Cos(t / 57.3f) * 16, -42 + MathF.Sin(t / 57.3f) * 16))
            c.Cut(Box(-66, -6, 132, 12, 6), Colour.Cream, 3);
        return k.Report();
    }

    /// <summary>The hay rustles. 400 × 290.</summary>
    public static HidingPlace HayWagon(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [10, -60, 10, -146, .76f]);
        c.Ground(0, 2, 340, .3f);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Strip(Line(m * 150, -56, m * 196, -56), 12), Colour.Bark, 3);
        string h = k.B(Colour.Marigold);
        Print hay = (p, b) =>
        {
            var r = new Random(5);
            for (int i = 0; i < 90; i++)
            {
                float u = b.Left + r.NextSingle() * b.Width;
                float v = b.Top + r.NextSingle() * b.Height;
                p.Ink(
                    Line(u, v, u + r.Next(-24, 24), v + r.Next(6, 22)),
                    i % 2 == 0 ? Colour.Cream : Colour.Kraft,
                    3,
                    .6f
                );
            }
        };
        using (c.At(0, 0, rot: 2 * k.T))
            c.Cut(
                Blob(-150, -120, -130, -190, -60, -220, 10, -236, 80, -214, 136, -184, 150, -120),
                Tone(h, -.08f),
                6,
                hay
            );
        k.Hide();
        c.Cut(
            Blob(-158, -110, -140, -160, -90, -176, -30, -166, 30, -160, 90, -176, 144, -156, 158, -110),
            Tone(h, .2f),
            6,
            hay
        );
        using (c.At(118, -150, rot: 20))
        {
            c.Cut(Box(-5, -150, 10, 150, 3), Colour.Bark, 3);
        }
        c.Cut(Box(-170, -136, 340, 84, 6), k.A(Colour.Moss), 8, Wood(Colour.Ink, 20, .28f));
        foreach (float u in new[] { -168f, -62f, 46f, 152f })
            c.Cut(Box(u, -142, 16, 96, 4), Tone(k.A(Colour.Moss), -.25f), 3);
        c.Cut(Box(-176, -60, 352, 18, 5), Colour.Bark, 4);
        foreach (int m in new[] { -1, 1 })
            Wheel(c, m * 104, -32, 32, Colour.Coral, k.T * 70, 6);
        return k.Report();
    }

    /// <summary>Two eyes open in the dark. 650 × 440.</summary>
    public static HidingPlace Tunnel(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [4, -200, 4, -386, .8f]);
        string a = k.A("#8791B5");
        c.Ground(0, 0, 620);
        k.Hide();
        c.Cut(
            Poly(
                30,
                "-330 6, -300 -150, -226 -230, -180 -340, -60 -420, 60 -390, 170 -300, 236 -170, " + "300 -110, 330 6"
            ),
            a,
            10,
            (p, b) =>
            {
                for (int i = 0; i < 7; i++)
                    p.Ink(
                        D(
                            $"M-330 {-360 + i * 58} L{-150 + i * 20} {-390 + i * 62} L{60 - i * 12} {-340 + i * 58} L330 {-380 + i * 60}"
                        ),
                        Colour.Cream,
                        3,
                        .25f
                    );
            }
        );
        c.Cut(
            Blob(-190, -330, -60, -424, 66, -396, 150, -318, 80, -340, 20, -316, -40, -350, -110, -310),
            Mix(Snow, Colour.Lilac, .1f),
            5
        );
        c.Cut(Arch(0, 4, 300, 280), "#C3B9D2", 7, SmallBricks("#9A93B5", 34, 26, .5f));
        c.Hole(Arch(0, 4, 226, 236), GlowColour("#2A2044", .85f), 14);
        foreach (int m in new[] { -1, 1 })
        {
            if (k.T > .2f)
            {
                c.Cut(Oval(m * 30, -120, 22, 25 * k.T), Colour.Cream, 0);
                Faces.Eye(c, m * 30, -118, 13 * k.T, "open");
            }
            else
                Faces.Eye(c, m * 30, -116, 12, "shut");
        }
        c.Cut(Poly(5, -22, -296, 22, -296, 17, -248, -17, -248), Colour.Marigold, 4);
        LanternGarden.Lamp(c, 186, -164, 20, Colour.Marigold, -196, 1);
        foreach (var (u, v, z) in new[] { (-262f, 0f, .42f), (268f, -20f, .5f) })
            Props.Tree(c, u, v, z, Colour.Pine, 1);
        return k.Report();
    }

    /// <summary>The arm goes up. 180 × 470.</summary>
    public static HidingPlace Signal(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [46, 20, 46, -74, .74f]);
        c.Ground(20, 0, 190);
        c.Cut(Box(-34, -440, 20, 444, 5), Colour.Cream, 6, Stripes(Colour.Coral, 40, 110, 90, .9f));
        for (int i = 0; i < 8; i++)
            c.Cut(Box(-58, -80 - i * 36, 34, 7, 3), Colour.Bark, 2);
        c.Cut(Box(-60, -350, 7, 352, 3), Colour.Bark, 2);
        using (c.At(-24, -396, rot: -42 * k.T))
        {
            c.Cut(Poly(5, -18, -20, 132, -20, 118, 0, 132, 20, -18, 20), k.A(Colour.Coral), 6);
            c.Cut(Poly(2, 88, -20, 106, -20, 94, 0, 106, 20, 88, 20, 76, 0), Colour.Cream, 1);
        }
        c.Brad(-24, -396, 9);
        c.Cut(Oval(-24, -452, 13), Colour.Marigold, 3);
        Lit(c, Oval(10, -326, 18), k.T > .5f ? "#CFE6A0" : "#FFC890", 4, 1);
        k.Hide();
        c.Cut(Box(-12, -92, 120, 96, 7), k.B(Colour.Teal), 7, Wood(Colour.Ink, 18, .25f, true));
        c.Cut(Box(-20, -102, 136, 17, 6), Tone(k.B(Colour.Teal), .3f), 4);
        c.Cut(Star(48, -42, 24), Colour.Marigold, 2);
        return k.Report();
    }

    /// <summary>The door opens, the bell rings. 520 × 380.</summary>
    public static HidingPlace HillStation(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [56, -14, 4, -16, .8f]);
        string a = k.A(Colour.Sand);
        c.Ground(0, 0, 560);
        c.Cut(Poly(5, -180, 0, -180, -200, 0, -330, 180, -200, 180, 0), a, 9, Wood(Colour.Kraft, 22, .5f));
        c.Cut(Box(-180, -112, 360, 100, 3), "#C3B9D2", 3, SmallBricks("#9A93B5", 44, 24, .35f));
        c.Cut(Scallop(0, -248, 38, 10, .05f), Colour.Coral, 4);
        Lit(c, Oval(0, -248, 28), "#FFF0CC", 2, 1);
        k.Dial = (new(0, -248), 28);
        c.Cut(Arch(4, -10, 122, 186), Colour.Cream, 4);
        k.Hollow(Arch(4, -12, 102, 172), "#FFDF9A", 9);
        float w = 102 * (1 - .76f * k.Open);
        c.Cut(
            k.Open > .1f ? Poly(4, 55 - w, -12 + 14 * k.Open, 55 - w, -160, 55, -170, 55, -12) : Arch(4, -12, 102, 172),
            Colour.Moss,
            4,
            Stripes(Colour.Pine, 4, w / 4 + 3, 0, .5f)
        );
        Pane(c, -112, -140, 62, 64);
        Pane(c, 122, -140, 62, 64);
        foreach (float u in new[] { -112f, 122f })
        {
            c.Cut(Box(u - 42, -104, 84, 18, 4), Colour.Kraft, 4);
            for (int i = 0; i < 4; i++)
                c.Cut(Scallop(u - 30 + i * 20, -108, 11, 5, .2f), i % 2 == 0 ? Colour.Coral : Colour.Cream, 3);
        }
        c.Cut(Strip(D("M-236 -162 L0 -348 L236 -162"), 32), k.B(Colour.Bark), 9, RoofTiles(Colour.Ink, 24, .3f));
        c.Cut(Box(-262, -16, 524, 22, 6), Colour.Kraft, 7, Wood(Colour.Bark, 8));
        using (c.At(196, -160, rot: 26 * MathF.Sin(k.T * 5)))
        {
            c.Thread(0, -16, 8, 0);
            c.Cut(D("M-20 40 Q-14 30 -13 18 Q-10 4 0 4 Q10 4 13 18 Q14 30 20 40Z"), Colour.Marigold, 4);
        }
        return k.Report();
    }

    /// <summary>The spout swings down. 330 × 430.</summary>
    public static HidingPlace WaterTower(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -180, 0, -330, .74f]);
        c.Ground(0, 0, 260);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Poly(3, m * 66 - 9, -170, m * 66 + 9, -170, m * 96 + 9, 4, m * 96 - 9, 4), Colour.Bark, 5);
        c.Cut(Strip(D("M-88 -40 L72 -140 M88 -40 L-72 -140"), 9), Colour.Kraft, 3);
        using (c.At(108, -200, rot: -52 + 62 * k.T))
        {
            c.Cut(Strip(D("M-10 0 H92 Q104 0 104 26"), 19), "#8C8AA8", 5);
        }
        if (k.T > .6f)
            c.Cut(D("M214 -150 Q234 -116 214 -104 Q194 -116 214 -150Z"), Colour.Egg, 2);
        if (k.Open > 0)
            using (c.At(-110, -352, rot: -40 * k.Open))
                c.Cut(
                    D("M-10 0 Q40 -70 120 -84 L160 -20 Q70 -10 -10 0Z"),
                    k.B(Colour.Coral),
                    6,
                    RoofTiles(Tone(Colour.Coral, -.3f), 20)
                );
        k.Hide();
        c.Cut(
            Poly(8, -112, -350, 112, -350, 102, -160, -102, -160),
            k.A(Colour.Kraft),
            8,
            Wood(Colour.Bark, 21, .5f, true)
        );
        foreach (float v in new[] { -328f, -188f })
            c.Cut(Box(-114, v, 228, 15, 4), Colour.Teal, 3);
        c.Cut(Oval(0, -250, 31), Colour.Egg, 3);
        c.Cut(D("M0 -274 Q24 -240 0 -228 Q-24 -240 0 -274Z"), Colour.Teal, 2);
        if (k.Open <= 0)
            c.Cut(
                D("M-130 -342 Q-50 -376 0 -428 Q50 -376 130 -342 Q0 -320 -130 -342Z"),
                k.B(Colour.Coral),
                8,
                RoofTiles(Tone(Colour.Coral, -.3f), 24)
            );
        return k.Report();
    }

    /// <summary>The cabin swings on its cable. 340 × 510.</summary>
    public static HidingPlace Gondola(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 300, 0, 206, .8f]);
        c.Ground(116, 0, 140);
        c.Cut(Poly(4, 98, 4, 108, -460, 126, -460, 138, 4), "#8C8AA8", 6, Stripes(Colour.Cream, 5, 60, 90, .5f));
        c.Cut(Box(-150, -472, 292, 18, 6), Colour.Bark, 6);
        Wheel(c, -36, -458, 22, Colour.Marigold, 60 * k.T, 6);
        using (c.At(-36, -440, rot: 9 * k.T))
        {
            c.Cut(Strip(D("M0 0 V70"), 11), Colour.Bark, 3);
            c.Cut(Box(-98, 62, 196, 20, 9), Tone(k.A(Colour.Coral), -.25f), 5);
            c.Cut(D("M-100 74 H100 L92 200 Q84 236 50 236 H-50 Q-84 236 -92 200Z"), k.A(Colour.Coral), 8, null);
            k.Hollow(Box(-76, 92, 152, 78, 14), "#FFE9B8", 7);
            c.Cut(Box(-100, 176, 200, 18, 4), Colour.Cream, 3);
            if (!k.Busy)
                c.Cut(Box(-4, 92, 8, 80, 2), Colour.Coral, 2);
        }
        c.Cut(Leafy(118, -2, 64, 24, 8, 3), Colour.Moss, 5, Leaves(Colour.Leaf, 24, .4f));
        return k.Report();
    }

    /// <summary>The goat jumps. 380 × 430.</summary>
    public static HidingPlace GoatRock(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [104, 0, 142, -58, .78f, 8]);
        string a = k.A("#9AA0BF");
        c.Ground(0, 0, 380);
        k.Hide();
        using (c.At(-36, -176 - 56 * MathF.Sin(k.T * 2.2f), rot: -6 * k.T))
        {
            foreach (float u in new[] { -52f, -30f, 34f, 54f })
                c.Cut(Box(u - 7, -46, 14, 50, 4), u % 4 == 0 ? Colour.Sand : Tone(Colour.Cream, -.08f), 3);
            c.Cut(Leafy(0, -76, 82, 44, 10, 6), Colour.Cream, 6, RoofTiles(Colour.Sand, 24, .8f));
            using (c.At(76, -118))
            {
                c.Cut(Strip(D("M-10 -34 Q-36 -74 -74 -66"), 13), Colour.Kraft, 4);
                c.Cut(Strip(D("M8 -36 Q-8 -86 -48 -92"), 13), Tone(Colour.Kraft, .15f), 4);
                c.Cut(D("M-34 0 Q-40 -44 0 -46 Q50 -44 60 -8 Q58 20 24 20 Q-20 26 -34 0Z"), Colour.Cream, 5);
                c.Cut(D("M-30 -18 Q-62 -20 -66 -2 Q-46 8 -26 -4Z"), Colour.Rose, 3);
                Faces.Eye(c, 10, -16, 9, "open");
                c.Ink(D("M32 6 Q44 10 54 0"), Colour.Ink, 3.4f);
                c.Fill(Oval(16, 6, 9, 6), Colour.Coral, .4f);
                c.Cut(D("M14 20 Q26 44 10 54 Q2 36 4 20Z"), Colour.Sand, 3);
            }
            c.Cut(Oval(56, -78, 11), Colour.Marigold, 3);
        }
        c.Cut(
            Poly(24, -190, 6, -166, -110, -110, -176, 30, -190, 92, -130, 150, -70, 196, 6),
            a,
            9,
            (p, b) =>
            {
                for (int i = 0; i < 4; i++)
                    p.Ink(
                        D($"M-190 {-150 + i * 42} L-40 {-168 + i * 44} L60 {-140 + i * 40} L200 {-150 + i * 42}"),
                        Colour.Cream,
                        3,
                        .35f
                    );
            }
        );
        c.Cut(Leafy(-130, -8, 62, 30, 8, 5), Colour.Moss, 5, Leaves(Colour.Leaf, 24, .5f));
        foreach (var (u, v) in new[] { (-150f, -26f), (-112f, -34f) })
            c.Cut(Star(u, v, 12, 6, .6f), Colour.Cream, 2.5f);
        return k.Report();
    }

    /// <summary>The top case opens. 410 × 240.</summary>
    public static HidingPlace Luggage(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-8, -40, -8, -176, .76f]);
        c.Ground(0, 0, 330);
        void Case(float u, float v, float w, float h, string col, Print? pr)
        {
            c.Cut(Box(u - w / 2, v - h, w, h, 12), col, 7, pr);
            foreach (int m in new[] { -1, 1 })
                c.Cut(Box(u + m * w * .3f - 7, v - h, 14, h, 2), Tone(col, -.3f), 2);
            c.Cut(Box(u - 22, v - h * .62f, 44, 14, 6), Colour.Kraft, 3);
        }
        if (k.Open > 0)
            using (c.At(-8, -206))
            {
                c.Scale(1, k.Open);
                c.Cut(
                    Poly(9, -96, 0, 96, 0, 88, -74, -88, -74),
                    Tone(k.A(Colour.Teal), .4f),
                    6,
                    Dots(Colour.Cream, 5, 26)
                );
            }
        k.Hide();
        Case(0, 2, 292, 90, Colour.Kraft, Wood(Colour.Bark, 12, .3f));
        Case(-8, -88, 214, 108 - 0, k.A(Colour.Teal), Stripes(Tone(Colour.Teal, .3f), 4, 22, 90, .4f));
        if (k.Open <= 0)
        {
            c.Cut(Strip(D("M-40 -198 Q-38 -224 -8 -224 Q22 -224 24 -198"), 11), Colour.Bark, 4);
        }
        Case(176, 2, 88, 70, Colour.Coral, Dots(Colour.Cream, 5, 24));
        using (c.At(-128, -88, rot: -12))
        {
            c.Cut(D("M-44 2 Q-46 -44 0 -46 Q46 -44 44 2Z"), Colour.Marigold, 4);
            c.Cut(Oval(0, 2, 62, 10), Tone(Colour.Marigold, -.15f), 3);
        }
        c.Cut(Star(60, -50, 16), Colour.Cream, 2);
        c.Cut(Oval(-60, -140, 15), Colour.Rose, 2);
        return k.Report();
    }
}
