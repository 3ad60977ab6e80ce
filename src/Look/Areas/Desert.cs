using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Desert with a caravan: apricot and terracotta dunes, plum shadows, teal cloth.</summary>
public static partial class Desert
{
    public static readonly AreaTheme World = new(
        "desert caravan",
        [Camel, CaravanTent, BloomCactus, DesertWell, ClayJars, RugRack, DatePalm, StoneArch, BreadOven],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "Camel" or "CaravanTent" or "DatePalm" or "StoneArch" or "BloomCactus" ? 900 : 1100
    );

    /// <summary>The camel nods. 430 × 400.</summary>
    public static HidingPlace Camel(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-12, -60, -12, -176, .7f]);
        string a = k.A("#DDA66B");
        string d = Tone(a, -.16f);
        c.Ground(0, 0, 330);
        foreach (var (u, t) in new[] { (-74f, -6f), (78f, 4f) })
            c.Cut(Strip(D($"M{u} -130 Q{u + t} -60 {u} -8"), 24), d, 4);
        c.Cut(Strip(D("M-126 -196 Q-158 -170 -150 -120"), 9), d, 3);
        c.Cut(Oval(-150, -112, 9, 15), Colour.Bark, 2);
        using (c.At(108, -186, rot: 9 * k.T))
        {
            c.Cut(D("M-34 -20 Q20 4 44 -40 Q60 -90 54 -136 L92 -136 Q100 -60 76 -10 Q50 44 -10 44Z"), a, 6);
            c.Cut(
                D(
                    "M34 -132 Q36 -186 82 -188 Q112 -186 122 -166 Q166 -160 166 -134 Q160 -112 116 -114 Q60 -104 34 -132Z"
                ),
                a,
                6
            );
            c.Cut(D("M44 -178 Q26 -200 34 -212 Q54 -204 60 -184Z"), d, 3);
            c.Cut(Leafy(66, -188, 24, 13, 6, 3), Colour.Bark, 3);
            Faces.Eye(c, 98, -152, 11, "open");
            c.Fill(Oval(84, -128, 13, 9), Colour.Coral, .4f);
            c.Ink(D("M116 -128 Q140 -118 154 -132"), Colour.Ink, 4);
            c.Fill(Oval(156, -146, 4, 3), Colour.Ink, .8f);
            c.Cut(Strip(D("M46 -96 Q76 -86 98 -96"), 15), Colour.Teal, 3, Dots(Colour.Marigold, 3, 11));
            foreach (float u in new[] { 56f, 74f, 92f })
                c.Cut(Oval(u, -78, 7, 10), Colour.Coral, 2);
        }
        c.Cut(
            D(
                "M-136 -160 Q-136 -226 -84 -236 Q-50 -244 -34 -290 Q-10 -330 18 -290 Q36 -246 90 -236 Q140 -222 136 -166 Q120 -104 0 -104 Q-120 -104 -136 -160Z"
            ),
            a,
            8,
            Leaves(Tone(a, -.2f), 30, .25f)
        );
        foreach (float u in new[] { -100f, 104f })
        {
            c.Cut(Strip(D($"M{u} -134 Q{u + 4} -60 {u} -10"), 27), a, 4);
            c.Cut(D($"M{u - 20} 2 Q{u - 20} -20 {u} -20 Q{u + 22} -20 {u + 24} 2Z"), Colour.Bark, 3);
        }
        c.Cut(
            D(
                "M-96 -248 Q-60 -256 -40 -292 H26 Q44 -256 80 -246 L86 -122 L66 -106 L46 -122 L26 -106 L6 -122 L-14 -106 L-34 -122 L-54 -106 L-74 -122 L-94 -108Z"
            ),
            k.B(Colour.Teal),
            6,
            Both(Stripes(Colour.Coral, 16, 60, 90, .9f), Dots(Colour.Marigold, 6, 30))
        );
        k.Hide();
        c.Cut(
            D("M-78 -178 Q-12 -162 54 -178 Q56 -100 34 -92 H-58 Q-80 -100 -78 -178Z"),
            Colour.Kraft,
            7,
            Check(Colour.Bark, 17, .45f)
        );
        c.Cut(Strip(D("M-78 -178 Q-12 -162 54 -178"), 12), Tone(Colour.Kraft, .25f), 3);
        return k.Report();
    }

    /// <summary>The flaps open. 590 × 380.</summary>
    public static HidingPlace CaravanTent(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [40, -10, 0, -6, .86f]);
        string a = k.A(Colour.Plum);
        c.Ground(0, 0, 560);
        foreach (int m in new[] { -1, 1 })
        {
            c.Ink(Line(m * 210, -150, m * 292, 0), Colour.Cream, 3.4f);
            c.Cut(Box(m * 292 - 5, -18, 10, 24, 3), Colour.Bark, 2);
        }
        c.Cut(Poly(5, -196, -150, 196, -150, 204, 4, -204, 4), Tone(a, -.3f), 5);
        c.Fill(Oval(0, -60, 90, 80), "#FFD890", .35f, 20);
        k.Hide();
        c.Cut(Poly(5, 100, -8, 130, -56, 172, -8), Colour.Marigold, 3);
        float o = 60 * k.Open;
        foreach (int m in new[] { -1, 1 })
            c.Cut(
                D($"M{m * 204} 4 L{m * 200} -160 H{m * (2 + o * .3f)} Q{m * (8 + o * 1.3f)} -70 {m * (8 + o)} 6Z"),
                k.B(Colour.Coral),
                6,
                Stripes(Colour.Sand, 13, 44, 0, .75f)
            );
        c.Cut(
            D(
                "M-238 -146 Q-150 -190 -96 -286 Q-60 -246 0 -322 Q60 -246 96 -286 Q150 -190 238 -146 L214 -122 L190 -146 L160 -120 L130 -144 L98 -118 L66 -142 L33 -116 L0 -140 L-33 -116 L-66 -142 L-98 -118 L-130 -144 L-160 -120 L-190 -146 L-214 -122Z"
            ),
            a,
            10,
            Both(Stripes(Colour.Marigold, 5, 52, 90, .6f), Dots(Colour.Rose, 4, 52))
        );
        foreach (var (u, v) in new[] { (-96f, -286f), (0f, -322f), (96f, -286f) })
        {
            c.Cut(Box(u - 5, v - 24, 10, 30, 3), Colour.Kraft, 3);
            c.Cut(Oval(u, v - 28, 10), Colour.Marigold, 3);
        }
        LanternGarden.Lamp(c, -150, -88, 19, Colour.Marigold, -130, 2);
        return k.Report();
    }

    /// <summary>It blooms. 240 × 420.</summary>
    public static HidingPlace BloomCactus(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 76, -4, .78f, 10]);
        string a = k.A(Mix(Colour.Moss, Colour.Teal, .25f));
        c.Ground(0, 0, 190);
        k.Hide();
        Print pr = Both(Stripes(Tone(a, -.25f), 4, 21, 0, .5f), Dots(Colour.Cream, 2, 19));
        c.Cut(Strip(D("M-10 -130 H-84 Q-104 -130 -104 -160 V-236"), 44), Tone(a, -.1f), 6, pr);
        c.Cut(Strip(D("M10 -190 H72 Q94 -190 94 -222 V-286"), 38), Tone(a, .1f), 6, pr);
        c.Cut(D("M-44 4 Q-52 -200 -44 -330 Q-40 -386 0 -388 Q42 -386 46 -330 Q52 -200 46 4 Q0 12 -44 4Z"), a, 8, pr);
        foreach (
            var (u, v, z, h) in new[]
            {
                (4f, -392f, 1f, Colour.Coral),
                (-104f, -262f, .8f, Colour.Rose),
                (94f, -308f, .72f, Colour.Marigold),
            }
        )
        {
            float g = z * (.45f + .75f * k.T);
            using var _ = c.At(u, v, g, 40 * k.T);
            c.Cut(Scallop(0, 0, 36, 8, .18f), h, 5);
            c.Cut(Scallop(0, 0, 21, 7, .14f), Tone(h, .4f), 2);
            c.Cut(Oval(0, 0, 9), Colour.Marigold, 2);
        }
        c.Cut(Poly(12, -110, 4, -96, -34, -50, -46, -20, 4), "#B98A78", 5, Flecks(Colour.Sand, 16, 4));
        return k.Report();
    }

    /// <summary>The bucket comes up. 340 × 410.</summary>
    public static HidingPlace DesertWell(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [40, 0, 160, -2, .68f, 8]);
        c.Ground(0, 0, 300);
        k.Hide();
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(m * 116 - 9, -320, 18, 250, 4), Colour.Bark, 5, Wood(Colour.Ink, 7, .3f, true));
        c.Cut(Box(-128, -296, 256, 20, 9), Colour.Kraft, 5, Wood(Colour.Bark, 7));
        using (c.At(132, -286, rot: 300 * k.T))
        {
            c.Cut(Strip(D("M0 0 H24 V-34"), 9), Colour.Kraft, 4);
            c.Cut(Oval(24, -40, 10), Colour.Coral, 3);
        }
        c.Cut(Oval(0, -112, 118, 20), "#3A2540", 2);
        float v = -66 * k.T;
        c.Thread(0, -280, -150 + v, 0);
        c.Cut(
            Poly(8, -62, -162 + v, 62, -162 + v, 50, -96 + v, -50, -96 + v),
            k.B(Colour.Teal),
            5,
            Wood(Colour.Ink, 16, .25f, true)
        );
        c.Cut(Box(-66, -166 + v, 132, 13, 5), Colour.Marigold, 3);
        c.Cut(D("M-130 -112 Q0 -84 130 -112 L120 4 H-120Z"), k.A("#D99A72"), 9, SmallBricks(Colour.Sand, 50, 25, .6f));
        c.Cut(D("M-138 -120 Q0 -92 138 -120 V-98 Q0 -68 -138 -98Z"), Tone("#D99A72", .35f), 5);
        c.Cut(
            D(
                "M-170 -306 Q-60 -330 0 -400 Q60 -330 170 -306 L140 -288 L110 -302 L80 -284 L50 -300 L20 -282 L-12 -300 L-44 -284 L-76 -302 L-108 -286 L-138 -302Z"
            ),
            Tone(Colour.Sand, -.14f),
            8,
            Stripes(Colour.Kraft, 4, 14, 12, .5f)
        );
        return k.Report();
    }

    /// <summary>The lid hops. 350 × 300.</summary>
    public static HidingPlace ClayJars(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-10, 20, -10, -196, .74f]);
        c.Ground(0, 0, 330);
        c.Cut(
            D("M-150 -150 H-100 Q-96 -130 -80 -110 Q-62 -50 -100 4 H-150 Q-190 -50 -170 -110 Q-154 -130 -150 -150Z"),
            Colour.Teal,
            6,
            Both(Stripes(Colour.Cream, 8, 56, 90, .7f), Dots(Colour.Cream, 3, 18))
        );
        c.Cut(Box(-158, -160, 66, 16, 6), Tone(Colour.Teal, -.2f), 3);
        foreach (float r in new[] { -12f, 8f, 26f })
            using (c.At(-124, -156, rot: r))
            {
                c.Cut(Strip(Line(0, 0, 0, -96), 5), Colour.Moss, 2);
                c.Cut(D("M0 -140 Q16 -110 0 -84 Q-16 -110 0 -140Z"), Colour.Kraft, 3);
            }
        if (k.Open > 0)
            c.Cut(Oval(-10, -210, 56, 12), "#4A2D3E", 1);
        k.Hide();
        string a = k.A(Tone(Colour.Coral, .16f));
        foreach (int m in new[] { -1, 1 })
            c.Cut(Minus(Oval(-10 + m * 84, -168, 30, 36), Oval(-10 + m * 84, -168, 17, 22)), Tone(a, -.2f), 4);
        c.Cut(
            D(
                "M-66 -214 Q-10 -198 46 -214 Q50 -190 72 -166 Q110 -100 50 4 Q-10 12 -70 4 Q-130 -100 -92 -166 Q-70 -190 -66 -214Z"
            ),
            a,
            8,
            (p, b) =>
            {
                p.Ink(
                    D("M-120 -120 L-96 -98 L-72 -120 L-48 -98 L-24 -120 L0 -98 L24 -120 L48 -98 L72 -120 L96 -98"),
                    Colour.Cream,
                    8,
                    .85f
                );
                p.Ink(D("M-120 -70 Q-10 -54 120 -70"), Colour.Plum, 8, .8f);
                p.Ink(D("M-120 -150 Q-10 -134 120 -150"), Colour.Plum, 6, .7f);
            }
        );
        if (!k.Busy)
            using (c.At(-10, -216 - 40 * k.T, rot: 14 * k.T))
            {
                c.Cut(D("M-68 4 Q-50 -26 0 -28 Q50 -26 68 4 Q0 20 -68 4Z"), Tone(a, -.16f), 5);
                c.Cut(Oval(0, -34, 13), Colour.Marigold, 3);
            }
        c.Cut(
            D("M104 -96 H150 Q152 -84 166 -70 Q184 -30 152 4 H104 Q72 -30 90 -70 Q104 -84 104 -96Z"),
            Colour.Marigold,
            6,
            Stripes(Colour.Coral, 6, 24, 90, .6f)
        );
        c.Cut(Box(96, -106, 62, 14, 6), Tone(Colour.Marigold, -.2f), 3);
        return k.Report();
    }

    /// <summary>The rug swings. 360 × 310.</summary>
    public static HidingPlace RugRack(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [20, 0, 118, -2, .8f, 8]);
        c.Ground(0, 0, 330);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Strip(D($"M{m * 124} -292 L{m * 150} 0 M{m * 124} -292 L{m * 104} 0"), 12), Colour.Kraft, 4);
        k.Hide();
        c.Cut(Box(-160, -300, 320, 16, 7), Colour.Bark, 5);
        c.Save();
        c.Translate(0, -292);
        c.Skew(-.1f * k.Open, 0);
        c.Cut(
            Poly(4, -112, -6, 100, -6, 96, 236, -108, 240),
            k.A(Colour.Coral),
            8,
            (p, b) =>
            {
                p.Fill(Box(-112, 14, 224, 16, 0), Colour.Teal, .95f);
                p.Fill(Box(-112, 196, 224, 16, 0), Colour.Teal, .95f);
                for (int i = -2; i <= 2; i++)
                {
                    p.Fill(
                        Poly(0, i * 48 - 22, 112, i * 48, 66, i * 48 + 22, 112, i * 48, 158),
                        i % 2 == 0 ? Colour.Marigold : Colour.Cream,
                        .95f
                    );
                    p.Fill(Poly(0, i * 48 - 9, 112, i * 48, 92, i * 48 + 9, 112, i * 48, 132), Colour.Plum, .9f);
                }
                for (int i = -9; i < 10; i++)
                {
                    p.Fill(Oval(i * 13, 46, 3.6f), Colour.Cream);
                    p.Fill(Oval(i * 13, 180, 3.6f), Colour.Cream);
                }
            }
        );
        for (int i = 0; i < 11; i++)
            c.Cut(Strip(Line(-100 + i * 19.4f, 236, -101 + i * 19.4f, 258), 7), Colour.Cream, 2);
        c.Restore();
        using (c.At(-150, 0))
        {
            c.Cut(Box(-38, -34, 76, 36, 17), Colour.Teal, 5, Stripes(Colour.Cream, 5, 17, 0, .6f));
            c.Cut(Oval(-30, -16, 17), Colour.Cream, 3, Rings(Colour.Teal, -30, -16, 17, 17, 2, .8f));
        }
        return k.Report();
    }

    /// <summary>The dates swing. 400 × 520.</summary>
    public static HidingPlace DatePalm(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -4, -70, -4, .76f, -10]);
        c.Ground(0, 0, 190);
        k.Hide();
        for (int i = 0; i < 9; i++)
        {
            float v = -i * 42;
            float u = i * i * .9f;
            float w = 34 - i * 1.6f;
            c.Cut(
                Poly(4, u - w, v - 50, u + w, v - 50, u + w * .72f, v + 4, u - w * .72f, v + 4),
                i % 2 == 0 ? Colour.Kraft : Tone(Colour.Kraft, -.14f),
                4,
                Wood(Colour.Bark, 10, .4f)
            );
        }
        float X = 66;
        float Y = -398;
        string a = k.A(Colour.Moss);
        void Fr(float r, float l, string h)
        {
            using var _ = c.At(X, Y, rot: r + 4 * k.T);
            using var p = new SKPathBuilder();
            p.MoveTo(0, -8);
            p.QuadTo(l * .5f, -58, l, 26);
            for (int i = 7; i >= 0; i--)
            {
                float t = i / 8f;
                float u = l * t;
                float v = -58 * 2 * t * (1 - t) + 26 * t * t;
                p.LineTo(u + 4, v + 40 * (1 - t * .5f));
                p.LineTo(u - l * .02f, v + 12);
            }
            p.Close();
            c.Cut(p.Detach(), h, 7, Stripes(Tone(h, .35f), 2, 14, 20, .4f));
        }
        foreach (
            var (r, l, z) in new[]
            {
                (-62f, 130f, .1f),
                (-118f, 140f, .1f),
                (18f, 190f, -.2f),
                (162f, 190f, -.2f),
                (-20f, 210f, 0f),
                (-160f, 200f, 0f),
            }
        )
        {
            if (MathF.Abs(r) > 90)
            {
                c.Save();
                c.Translate(X * 2, 0);
                c.Scale(-1, 1);
                Fr(r > 0 ? 180 - r : -180 - r, l, Tone(a, z));
                c.Restore();
            }
            else
                Fr(r, l, Tone(a, z));
        }
        foreach (int m in new[] { -1, 1 })
            using (c.At(X + m * 22, Y + 10, rot: m * 14 * k.T))
            {
                c.Cut(Strip(Line(0, 0, m * 8, 40), 5), Colour.Marigold, 2);
                for (int i = 0; i < 7; i++)
                    c.Cut(
                        Oval(m * 8 + (i % 3 - 1) * 14, 40 + i / 3 * 17, 9, 12),
                        i % 2 == 0 ? k.B(Colour.Coral) : Tone(Colour.Coral, -.25f),
                        3
                    );
            }
        return k.Report();
    }

    /// <summary>A lizard looks over the top. 590 × 340.</summary>
    public static HidingPlace StoneArch(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [150, 0, 34, -2, .84f, -8]);
        string a = k.A("#CB7F5E");
        c.Ground(0, 0, 560);
        float d = 16 + 60 * (1 - k.T);
        if (k.T > .05f)
            using (c.At(-30, -330 + d))
            {
                c.Cut(
                    D("M-80 40 Q-60 -10 -10 -16 Q50 -50 74 -20 Q78 6 40 12 Q10 40 -80 40Z"),
                    Colour.Teal,
                    5,
                    Dots(Colour.Marigold, 4, 20)
                );
                Faces.Eye(c, 48, -20, 9, "open");
                c.Ink(D("M40 -2 Q56 2 68 -10"), Colour.Ink, 3);
            }
        k.Hide();
        var p = Minus(
            Poly(34, "-286 6, -268 -150, -210 -262, -80 -318, 60 -300, 196 -276, 262 -170, 250 -60, 290 6"),
            Blob(-140, 40, -128, -90, -70, -180, 20, -206, 104, -170, 134, -80, 130, 40)
        );
        c.Cut(
            p,
            a,
            10,
            (q2, b) =>
            {
                for (int i = 0; i < 6; i++)
                    q2.Ink(
                        D($"M-300 {-290 + i * 50} Q-100 {-320 + i * 52} 0 {-296 + i * 50} T300 {-280 + i * 50}"),
                        i % 2 == 0 ? Colour.Sand : Colour.Plum,
                        9,
                        .22f
                    );
            }
        );
        c.Cut(Poly(14, 210, 6, 226, -44, 276, -50, 306, 4), Tone(a, .2f), 5, Flecks(Colour.Sand, 18, 4));
        c.Cut(Leafy(-232, -6, 46, 26, 7, 4), "#A9A36A", 4, Leaves(Colour.Moss, 20, .4f));
        return k.Report();
    }

    /// <summary>The bread is ready. 350 × 330.</summary>
    public static HidingPlace BreadOven(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [60, 0, 194, -2, .76f, 8]);
        string a = k.A("#E3B48A");
        c.Ground(0, 0, 340);
        k.Hide();
        c.Cut(Box(40, -250, 44, 90, 8), Tone(a, -.15f), 5);
        using (c.At(62, -254, rot: 12 * k.T))
            Faces.Curl(c, Colour.Cream, 1.3f);
        c.Cut(D("M-156 4 Q-170 -216 0 -220 Q170 -216 156 4Z"), a, 9, Flecks(Colour.Bark, 50, 3));
        c.Cut(Arch(0, -44, 156, 134), Colour.Coral, 4, SmallBricks(Colour.Sand, 26, 20, .6f));
        using (c.InHole(Arch(0, -50, 118, 112), GlowColour("#F7B45C"), 10))
            foreach (var (u, h) in new[] { (-36f, 52f), (0f, 70f), (34f, 48f) })
                c.Fill(
                    D($"M{u - 24} -40 Q{u - 18} {-60 - h * .5f} {u} {-50 - h} Q{u + 20} {-60 - h * .5f} {u + 24} -40Z"),
                    Colour.Coral,
                    .55f
                );
        c.Cut(Box(-172, -56, 344, 62, 9), Tone(a, .22f), 7, SmallBricks(Colour.Kraft, 44, 22, .3f));
        foreach (var (u, i) in new[] { (-118f, 0), (-64f, 1), (112f, 2) })
            using (c.At(u, -58 - 30 * MathF.Max(0, MathF.Sin(k.T * 3 - i * .5f))))
                c.Cut(
                    D("M-27 4 Q-30 -26 0 -28 Q30 -26 27 4Z"),
                    Colour.Kraft,
                    4,
                    (p, b) =>
                    {
                        for (int j = -1; j < 2; j++)
                            p.Ink(Line(j * 13 - 4, -16, j * 13 + 4, -8), Colour.Cream, 4, .8f);
                    }
                );
        return k.Report();
    }
}
