using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Toy meadow: patchwork hills, lilac sky, toys as big as houses.</summary>
public static partial class ToyMeadow
{
    public static readonly AreaTheme World = new(
        "toy meadow",
        [SpinningTop, JackBox, ToyDrum, BlockGate, PullDuck, Pinwheels, RingTower, RockingHorse, PuppetBooth],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "BlockGate" or "Pinwheels" or "RingTower" or "PuppetBooth" ? 905 : 1105
    );

    /// <summary>It spins. 280 × 360.</summary>
    public static HidingPlace SpinningTop(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [60, 0, 144, -4, .78f, 10]);
        string a = k.A(Colour.Coral);
        c.Ground(0, 0, 150);
        k.Hide();
        using (c.At(0, 0, rot: 9 * MathF.Cos(k.T * 5)))
        {
            c.Cut(Box(-8, -330, 16, 120, 5), Colour.Kraft, 5);
            c.Cut(Oval(0, -336, 24), Colour.Marigold, 5);
            c.Cut(Poly(4, -15, -40, 15, -40, 0, 6), Colour.Kraft, 3);
            var b = D(
                "M0 -26 Q-60 -44 -140 -150 Q-150 -176 -120 -184 Q-40 -200 -30 -236 H30 Q40 -200 120 -184 Q150 -176 140 -150 Q60 -44 0 -26Z"
            );
            c.Cut(
                b,
                a,
                9,
                (p, r) =>
                {
                    p.Fill(Box(-160, -178, 320, 30, 0), Colour.Cream, .95f);
                    float o = k.T * 90 % 60;
                    for (int i = -4; i < 5; i++)
                        p.Fill(Star(i * 60 + o, -163, 13), Colour.Teal, 1);
                    p.Fill(Box(-160, -110, 320, 22, 0), Colour.Marigold, .95f);
                    p.Fill(Box(-160, -70, 320, 14, 0), Colour.Cream, .9f);
                    p.Fill(Box(-160, -216, 320, 14, 0), Colour.Marigold, .95f);
                }
            );
        }
        return k.Report();
    }

    /// <summary>The lid flies open. 280 × 220.</summary>
    public static HidingPlace JackBox(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 0, -226, .8f]);
        string a = k.A(Colour.Teal);
        c.Ground(0, 0, 260);
        if (k.Open > 0)
        {
            c.Cut(
                Poly(6, -112, -186, 100, -186, 84, -300, -96, -300),
                Tone(a, -.2f),
                6,
                Stripes(Tone(a, .1f), 7, 32, 0, .6f)
            );
            for (int i = 0; i < 4; i++)
                c.Cut(
                    Strip(D($"M-44 {-182 - i * 16} Q0 {-166 - i * 16} 44 {-182 - i * 16}"), 11),
                    i % 2 == 0 ? Colour.Marigold : Colour.Cream,
                    3
                );
            if (!k.Busy)
            {
                using var _ = c.At(0, -250, rot: 8);
                c.Cut(Scallop(0, -30, 58, 12, .1f), Colour.Coral, 6);
                c.Cut(Oval(0, -30, 42), Colour.Cream, 3);
                Face(c, 0, -34, 8, "happy", "open");
            }
        }
        k.Hide();
        c.Cut(
            Box(-112, -192, 224, 196, 9),
            a,
            9,
            Both(Stripes(Tone(a, .4f), 8, 40, 45, .5f), Dots(Colour.Marigold, 0, 400))
        );
        c.Cut(Box(-112, -192, 224, 20, 5), Colour.Cream, 3);
        c.Cut(Oval(0, -86, 54), Colour.Marigold, 5);
        c.Cut(Star(0, -86, 42, 5, .52f), Colour.Coral, 3);
        if (k.Open <= 0)
            c.Cut(Box(-122, -212, 244, 28, 9), Tone(a, -.2f), 6);
        using (c.At(116, -96, rot: k.T * 200))
        {
            c.Cut(Strip(D("M0 0 H30 V-34"), 10), Colour.Kraft, 4);
            c.Cut(Oval(30, -42, 13), Colour.Coral, 3);
        }
        return k.Report();
    }

    /// <summary>The sticks beat. 430 × 310.</summary>
    public static HidingPlace ToyDrum(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [20, 0, 20, -150, .82f]);
        string a = k.A(Colour.Coral);
        c.Ground(0, 0, 330);
        if (k.Busy)
            c.Cut(Oval(0, -176, 142, 24), "#4A2D3E", 1);
        k.Hide();
        c.Cut(
            D("M-150 -172 Q0 -144 150 -172 V-14 Q0 22 -150 -14Z"),
            a,
            9,
            (p, b) =>
            {
                for (int i = -3; i < 4; i++)
                {
                    p.Ink(Line(i * 50, -170, i * 50 + 25, 10), Colour.Cream, 7, .95f);
                    p.Ink(Line(i * 50 + 50, -170, i * 50 + 25, 10), Colour.Cream, 7, .95f);
                }
            }
        );
        foreach (float v in new[] { -172f, -20f })
            c.Cut(
                D($"M-156 {v - 12} Q0 {v + 18} 156 {v - 12} V{v + 12} Q0 {v + 42} -156 {v + 12}Z"),
                Colour.Marigold,
                5,
                Dots(Colour.Cream, 4, 28)
            );
        if (!k.Busy)
            c.Cut(Oval(0, -182, 150, 26), Colour.Cream, 5, Rings(Colour.Sand, 0, -182, 150, 26, 3));
        foreach (int m in new[] { -1, 1 })
            if (!k.Busy || m < 0)
                using (c.At(m * 118, -196, rot: m * (52 - 20 * MathF.Sin(k.T * 6 + m))))
                {
                    c.Cut(Box(-6, -124, 12, 128, 5), Colour.Kraft, 5);
                    c.Cut(Oval(0, 2, 16, 18), Colour.Teal, 4);
                }
        return k.Report();
    }

    /// <summary>The blocks hop. 430 × 460.</summary>
    public static HidingPlace BlockGate(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [98, 0, 14, -2, .84f, -4]);
        c.Ground(0, 0, 460);
        c.Cut(Box(-96, -236, 192, 238, 4), Mix(Colour.Plum, Colour.Lilac, .25f), 3);
        k.Hide();
        float d(int i) => -34 * MathF.Max(0, MathF.Sin(k.T * 3 - i * .4f));
        void B(SKPath p, string h, Print? pr, int i)
        {
            c.Save();
            c.Translate(0, d(i));
            c.Cut(p, h, 7, pr);
            c.Restore();
        }
        B(Box(-206, -116, 112, 120, 7), k.A(Colour.Teal), Wood(Colour.Ink, 19, .16f), 0);
        B(Box(94, -116, 112, 120, 7), Colour.Marigold, Wood(Colour.Bark, 19, .2f), 0);
        B(Box(-194, -240, 96, 122, 7), Colour.Rose, Dots(Colour.Cream, 6, 28), 0);
        B(Box(100, -240, 96, 122, 7), Colour.Leaf, Stripes(Tone(Colour.Leaf, .4f), 10, 30, 0, .6f), 0);
        B(Minus(Box(-212, -344, 424, 102, 7), Oval(0, -240, 68, 62)), k.B(Colour.Coral), Wood(Colour.Ink, 20, .16f), 1);
        B(
            Poly(9, -206, -348, -146, -450, -86, -348),
            Colour.Marigold,
            Stripes(Tone(Colour.Marigold, .5f), 9, 28, 90, .6f),
            2
        );
        B(Poly(9, 206, -348, 146, -450, 86, -348), Colour.Teal, Stripes(Tone(Colour.Teal, .4f), 9, 28, 90, .6f), 3);
        B(
            And(Oval(0, -348, 62), Box(-80, -430, 160, 82, 0)),
            Colour.Lilac,
            Rings(Colour.Cream, 0, -348, 62, 62, 3, .7f),
            2
        );
        foreach (float u in new[] { -150f, 150f })
            c.Cut(Star(u, -56, 25), Colour.Cream, 2.5f);
        return k.Report();
    }

    /// <summary>The wheels roll, the duck nods. 470 × 410.</summary>
    public static HidingPlace PullDuck(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-70, -60, -70, -156, .76f]);
        string a = k.A(Colour.Marigold);
        c.Ground(0, 0, 390);
        c.Ink(D("M176 -46 Q240 -10 262 -60"), Colour.Cream, 5);
        c.Cut(Oval(264, -68, 14), Colour.Coral, 4);
        using (c.At(74, -180, rot: 8 * k.T))
        {
            c.Cut(D("M-44 20 Q-50 -60 -30 -100 L54 -100 Q60 -40 44 30Z"), a, 5);
            c.Cut(Oval(14, -118, 72, 66), a, 7);
            c.Cut(D("M74 -136 Q130 -136 140 -112 Q120 -92 76 -96Z"), Colour.Coral, 5);
            c.Ink(D("M80 -114 Q108 -108 134 -112"), Tone(Colour.Coral, -.4f), 3.6f);
            Faces.Eye(c, 38, -130, 14, "open");
            c.Fill(Oval(26, -98, 17, 12), Colour.Coral, .42f);
            c.Cut(Strip(D("M6 -180 Q-10 -206 -30 -200 M16 -182 Q16 -212 -2 -220"), 10), Tone(a, -.15f), 3);
            c.Cut(D("M-40 -40 Q10 -20 54 -44 L54 -22 Q8 2 -42 -18Z"), Colour.Teal, 3, Dots(Colour.Cream, 4, 15));
        }
        k.Hide();
        c.Cut(
            D(
                "M-188 -186 Q-130 -166 -70 -178 Q40 -210 118 -186 Q160 -130 110 -78 Q0 -50 -100 -74 Q-176 -110 -188 -186Z"
            ),
            a,
            9,
            Wood(Colour.Kraft, 20, .3f)
        );
        c.Cut(
            D("M-120 -150 Q-40 -186 36 -146 Q10 -96 -50 -96 Q-104 -104 -120 -150Z"),
            Tone(a, -.15f),
            6,
            RoofTiles(Tone(a, .4f), 26)
        );
        c.Cut(Box(-156, -80, 316, 26, 10), Colour.Coral, 6, Wood(Colour.Ink, 10, .2f));
        foreach (int m in new[] { -1, 1 })
        {
            c.Cut(Oval(m * 104, -40, 40), Colour.Teal, 6);
            using var _ = c.At(m * 104, -40, rot: 80 * k.T);
            c.Cut(Scallop(0, 0, 24, 5, .2f), Colour.Cream, 2);
            c.Brad(0, 0, 7);
        }
        return k.Report();
    }

    /// <summary>They turn. 320 × 560.</summary>
    public static HidingPlace Pinwheels(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [16, 20, 16, -66, .78f]);
        c.Ground(0, 0, 210);
        foreach (
            var (u, v, r, h, g, t) in new[]
            {
                (-92f, -262f, 78f, Colour.Teal, Colour.Egg, 10f),
                (84f, -308f, 66f, Colour.Lilac, Colour.Cream, 30f),
                (-4f, -420f, 104f, k.A(Colour.Coral), Colour.Marigold, 0f),
            }
        )
        {
            c.Cut(Strip(D($"M{u * .3f} 0 L{u} {v}"), 11), Colour.Kraft, 4);
            using (c.At(u, v, rot: t + 100 * k.T))
            {
                for (int i = 0; i < 4; i++)
                    using (c.At(0, 0, rot: i * 90))
                    {
                        c.Cut(
                            Poly(4, 0, 0, r * .08f, -r, r * .78f, -r * .78f),
                            h,
                            5,
                            i % 2 == 0 ? Dots(Tone(h, .5f), r * .05f, r * .24f) : null
                        );
                        c.Cut(Poly(4, 0, 0, r * .02f, -r * .98f, -r * .42f, -r * .44f), g, 4);
                    }
            }
            c.Brad(u, v, 9);
        }
        k.Hide();
        c.Cut(Leafy(0, -34, 118, 50, 10, 7), Colour.Leaf, 7, Leaves(Colour.Moss, 30, .5f));
        for (int i = 0; i < 5; i++)
            Props.Flower(c, -84 + i * 42, 4 - i % 2 * 12, .8f, i % 2 == 0 ? Colour.Cream : Colour.Rose);
        return k.Report();
    }

    /// <summary>The rings hop in turn. 270 × 430.</summary>
    public static HidingPlace RingTower(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 144, -4, .8f, 10]);
        c.Ground(0, 0, 290);
        k.Hide();
        c.Cut(Box(-14, -380, 28, 340, 8), Colour.Kraft, 5);
        string[] h = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Teal, Colour.Lilac];
        c.Cut(Box(-134, -30, 268, 34, 15), Tone(Colour.Kraft, .1f), 7, Wood(Colour.Bark, 10));
        for (int i = 0; i < 5; i++)
        {
            float w = 120 - i * 15;
            float v = -30 - i * 62 - 60 * MathF.Max(0, MathF.Sin(k.T * 4 - i * .6f)) * (k.Busy ? .4f : 1);
            c.Cut(
                Box(-w, v - 62, w * 2, 62, 30),
                i == 0 ? k.A(h[0]) : h[i],
                7,
                i % 2 == 0 ? Dots(Tone(h[i], .5f), 5, 28) : Stripes(Tone(h[i], .45f), 7, 30, 90, .5f)
            );
        }
        c.Cut(Oval(0, -378, 42, 40), Colour.Coral, 7);
        c.Fill(Oval(-14, -392, 9, 7), Colour.Cream, .7f);
        return k.Report();
    }

    /// <summary>It rocks. 420 × 410.</summary>
    public static HidingPlace RockingHorse(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-8, -100, -8, -206, .74f]);
        string a = k.A(Colour.Cream);
        c.Ground(0, 0, 330);
        k.Hide();
        using (c.At(0, 0, rot: -3 + 12 * MathF.Sin(k.T * 2)))
        {
            c.Cut(Strip(D("M-130 -214 Q-186 -200 -182 -128 Q-176 -100 -156 -96"), 26), k.B(Colour.Coral), 5);
            foreach (var (u, t) in new[] { (-80f, -118f), (82f, 124f) })
                c.Cut(Strip(Line(u, -140, t, -34), 27), Tone(a, -.1f), 4);
            c.Cut(
                Blob(-134, -190, -96, -236, 0, -222, 86, -236, 132, -190, 104, -130, 0, -122, -104, -130),
                a,
                8,
                Dots(Colour.Lilac, 9, 46)
            );
            c.Cut(D("M60 -170 Q62 -280 110 -330 L164 -310 Q150 -220 128 -160Z"), a, 6);
            c.Cut(D("M96 -322 Q104 -372 146 -366 Q190 -350 224 -306 Q230 -272 196 -268 Q150 -276 118 -280Z"), a, 6);
            c.Cut(Poly(6, 110, -350, 108, -398, 140, -364), a, 4);
            for (int i = 0; i < 5; i++)
                c.Cut(
                    Oval(104 - i * 9, -344 + i * 34, 23),
                    i % 2 == 0 ? k.B(Colour.Coral) : Tone(Colour.Coral, .15f),
                    4
                );
            Faces.Eye(c, 156, -324, 11, "open");
            c.Fill(Oval(166, -296, 13, 9), Colour.Coral, .42f);
            c.Ink(D("M196 -284 Q208 -282 216 -292"), Colour.Ink, 4);
            c.Cut(Strip(D("M128 -286 Q150 -300 160 -356"), 8), Colour.Teal, 2);
            c.Cut(
                D("M-56 -236 Q0 -206 56 -236 L60 -160 Q0 -140 -60 -160Z"),
                Colour.Teal,
                5,
                Stripes(Colour.Marigold, 7, 24, 90, .7f)
            );
            foreach (var (u, t) in new[] { (-56f, -84f), (60f, 92f) })
                c.Cut(Strip(Line(u, -140, t, -30), 29), a, 5);
            c.Cut(Strip(D("M-196 -56 Q0 34 200 -60"), 25), Colour.Coral, 7, Dots(Colour.Cream, 5, 32));
        }
        return k.Report();
    }

    /// <summary>The curtain rises: the bot is the puppet. 300 × 540.</summary>
    public static HidingPlace PuppetBooth(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -60, 0, -186, .84f]);
        string a = k.A(Colour.Coral);
        c.Ground(0, 0, 280);
        c.Cut(Box(-130, -420, 260, 424, 8), a, 9, Stripes(Colour.Cream, 24, 52, 0, .9f));
        k.Hollow(Box(-104, -360, 208, 180, 8), "#46407E", 11);
        if (k.Open > 0 && !k.Busy)
            foreach (int m in new[] { -1, 1 })
                c.Cut(Star(m * 34, -270, 30), m < 0 ? Colour.Marigold : Colour.Egg, 4);
        float w = 104 - 64 * k.Open;
        foreach (int m in new[] { -1, 1 })
            c.Cut(
                D(
                    $"M{m * 106} -364 H{m * (106 - w)} Q{m * (106 - w * .8f)} -280 {m * (k.Open > .3f ? 86 : 1)} -180 H{m * 106}Z"
                ),
                k.B(Colour.Teal),
                5,
                Stripes(Tone(Colour.Teal, -.3f), 5, 19, 0, .5f)
            );
        c.Cut(Box(-142, -192, 284, 26, 8), Colour.Marigold, 7, Wood(Colour.Bark, 9, .3f));
        Awning(c, 0, -420, 300, 38, Colour.Marigold, Colour.Teal, 8, .04f);
        c.Cut(D("M-142 -412 Q-60 -440 0 -506 Q60 -440 142 -412Z"), Tone(a, -.15f), 7, Dots(Colour.Marigold, 5, 30));
        c.Cut(Star(0, -506, 27), Colour.Marigold, 5);
        c.Cut(Scallop(0, -86, 50, 12, .07f), Colour.Cream, 4);
        c.Cut(Star(0, -86, 30), Colour.Coral, 2.5f);
        return k.Report();
    }
}
