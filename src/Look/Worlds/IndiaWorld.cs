using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "india" and everything in it. Colours: ivory, rose, plum arch.</summary>
public static class IndiaWorld
{
    /// <summary>Outline of an arch with cusps.</summary>
    public static SKPath CuspArch(float x, float y, float w, float h)
    {
        using var p = new SKPathBuilder();
        float r = w / 2;
        p.MoveTo(x - r, y);
        p.LineTo(x - r, y - h * .52f);
        var pts = new[]
        {
            (-1f, .52f),
            (-.93f, .66f),
            (-.72f, .8f),
            (-.44f, .9f),
            (0f, 1f),
            (.44f, .9f),
            (.72f, .8f),
            (.93f, .66f),
            (1f, .52f),
        };
        for (int i = 1; i < pts.Length; i++)
        {
            var (a, b) = pts[i];
            var (d, e) = pts[i - 1];
            float mx = (a + d) / 2;
            float my = (b + e) / 2;
            p.QuadTo(x + (mx * 1.13f) * r, y - h * (my + .045f), x + a * r, y - h * b);
        }
        p.LineTo(x + r, y);
        p.Close();
        return p.Detach();
    }

    /// <summary>A white marble palace; t lights it. 1120 × 660.</summary>
    public static void Taj(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        string k = "#FBEFE2";
        string d = "#E2CBC6";
        void Dome(float a, float b, float r)
        {
            c.Cut(
                D(
                    $"M{a - r * .8f} {b} C{a - r * 1.3f} {b - r * .7f} {a - r * .6f} {b - r * 1.4f} {a} {b - r * 1.8f} C{a + r * .6f} {b - r * 1.4f} {a + r * 1.3f} {b - r * .7f} {a + r * .8f} {b}Z"
                ),
                k,
                6,
                Stripes(d, 3, r * .35f, 0, .5f)
            );
            c.Cut(Strip(Line(a, b - r * 1.75f, a, b - r * 2.1f), MathF.Max(4, r * .06f)), Colour.Marigold, 2);
            c.Cut(Oval(a, b - r * 1.98f, MathF.Max(4, r * .07f)), Colour.Marigold, 1);
        }
        foreach (int m in new[] { -1, 1 })
        {
            c.Cut(Poly(3, m * 470 - 20, 0, m * 470 - 14, -390, m * 470 + 14, -390, m * 470 + 20, 0), k, 6);
            foreach (int j in new[] { 110, 230, 350 })
                c.Cut(Box(m * 470 - 26, -j - 10, 52, 13, 4), d, 3);
            Dome(m * 470, -390, 22);
        }
        c.Cut(Box(-560, -34, 1120, 42, 3), d, 6, Stripes(k, 16, 48, 0, .7f));
        Dome(-180, -310, 60);
        Dome(180, -310, 60);
        c.Cut(Box(-118, -380, 236, 80, 4), d, 5);
        Dome(0, -378, 130);
        c.Cut(Poly(8, -330, -30, -330, -280, -290, -310, 290, -310, 330, -280, 330, -30), k, 8);
        c.Cut(Box(-124, -354, 248, 326, 4), Tone(k, .3f), 6);
        c.Cut(Box(-112, -342, 224, 312, 2), d, 1.5f);
        using (c.InHole(CuspArch(0, -30, 168, 262), "#C99AA4", 9))
        {
            if (t > 0)
                c.Fill(CuspArch(0, -30, 168, 262), "#FFD577", t);
        }
        foreach (int m in new[] { -1, 1 })
        foreach (int j in new[] { 0, 1 })
        foreach (int a in new[] { 176, 268 })
        {
            var window = CuspArch(m * a, -48 - j * 126, 60, 104);
            using (c.InHole(window, "#D9B0B4", 5))
                c.Fill(window, "#FFD577", t);
        }
    }

    /// <summary>A sitar; t makes it sound. 190 × 400.</summary>
    public static void Sitar(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s, 14);
        c.Cut(Box(-13, -400, 26, 300, 6), Colour.Bark, 6);
        c.Cut(Oval(0, -372, 32, 36), Colour.Kraft, 5);
        for (int i = 0; i < 5; i++)
        {
            c.Cut(Box(-28, -330 + i * 44, 18, 9, 4), Colour.Marigold, 3);
            c.Fill(Box(-11, -310 + i * 38, 22, 4, 1), Colour.Marigold, .9f);
        }
        c.Cut(D("M0 -136 C50 -120 86 -80 80 -36 C70 14 -70 14 -80 -36 C-86 -80 -50 -120 0 -136Z"), Colour.Coral, 8);
        c.Cut(
            D("M0 -120 C40 -106 66 -72 60 -38 C50 -4 -50 -4 -60 -38 C-66 -72 -40 -106 0 -120Z"),
            Colour.Kraft,
            3,
            Wood(Colour.Bark, 9, .3f, true)
        );
        c.Cut(Box(-22, -46, 44, 9, 3), Colour.Cream, 2);
        foreach (int k in new[] { -1, 0, 1 })
            c.Ink(Line(k * 6, -350, k * 8, -44), Colour.Cream, 2, .9f);
        Notes(c, 0, -420, t);
    }

    /// <summary>A pair of drums; t beats them. 230 × 120.</summary>
    public static void Tabla(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        foreach (var (u, w, k) in new[] { (-58f, 56f, Colour.Marigold), (62f, 48f, Colour.Plum) })
        {
            c.Ground(u, 0, w * 2);
            c.Cut(
                D(
                    $"M{u - w * .8f} -84 Q{u - w * 1.4f} -10 {u - w * .6f} 0 H{u + w * .6f} Q{u + w * 1.4f} -10 {u + w * .8f} -84Z"
                ),
                k,
                6,
                Stripes(Colour.Cream, 4, 17, 0, .6f)
            );
            c.Cut(Oval(u, -86, w * .88f, 18), Colour.Cream, 4);
            c.Cut(Oval(u, -87, w * .4f, 8 + 2 * t), Colour.Ink, 1);
            c.Cut(Oval(u, 2, w * .9f, 10), Colour.Coral, 3);
        }
        Notes(c, 0, -130, t);
    }

    /// <summary>A peacock; t spreads its tail. 350 × 280.</summary>
    public static void PeacockFan(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        float o = .34f + .66f * t;
        for (int r = 2; r >= 1; r--)
        for (int i = 0; i < 11; i++)
            using (c.At(-20, -60, rot: (-92 * (1 - o) - 14) * 1f + (i - 5) * 19 * o))
            {
                float l = 130 + r * 46;
                c.Cut(
                    D($"M-8 0 Q{-26} {-l * .7f} 0 {-l} Q26 {-l * .7f} 8 0Z"),
                    r == 2 ? Colour.Moss : Tone(Colour.Teal, .1f),
                    3
                );
                c.Cut(Oval(0, -l + 26, 15, 18), Colour.Marigold, 2);
                c.Cut(Oval(0, -l + 26, 9, 11), "#2C5F9A", 1);
            }
        Zoo.Bird(c, 0, 0, 1, Zoo.Peacock with { Tail = 20 }, 0);
    }

    public static WorldScene Scene =>
        new(
            "India",
            "Taj Mahal",
            "ivory and rose dawn seen through a dark arch; strict symmetry",
            [
                Sky("#EFA79C", "#FBDDBC", 660),
                Sheet(c =>
                {
                    c.Thread(1560, -40, 330);
                    c.Cut(Oval(1560, 400, 74), "#FFE6B4", 7);
                }),
                Tap("taj mahal", "lamps are lit", (c, t) => Taj(c, 960, 720, .94f, t)),
                Tap(
                    "kites",
                    "climb",
                    (c, t) =>
                    {
                        foreach (
                            var (x, y, k, r) in new[]
                            {
                                (330f, 420f, Colour.Coral, -14f),
                                (640f, 330f, Colour.Teal, 10f),
                            }
                        )
                        {
                            c.Ink(D($"M{x} {y - 60 * t + 50} Q{x + 40} {y + 200} {x - 60} 700"), Colour.Cream, 2, .8f);
                            using var _ = c.At(x, y - 60 * t, rot: r);
                            c.Cut(Poly(3, 0, -62, 52, 0, 0, 62, -52, 0), k, 6);
                            c.Cut(Poly(2, 0, -62, 52, 0, 0, 0), Colour.Marigold, 1);
                            c.Cut(Poly(3, -18, 62, 18, 62, 0, 44), k, 3);
                        }
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(-80, 716, 960, 712, 2000, 716, 2000, 1320, -80, 1320),
                        "#A9C795",
                        9,
                        7,
                        Leaves("#8DB27E", 44, .4f)
                    );
                    c.Cut(
                        Poly(3, 800, 716, 1120, 716, 1420, 1010, 500, 1010),
                        "#F6E3D2",
                        7,
                        AreaParts.SmallBricks("#E5C4B8", 66, 28, .5f)
                    );
                    c.Cut(
                        Poly(3, 842, 724, 1078, 724, 1290, 990, 630, 990),
                        "#7FBDBF",
                        2,
                        Stripes(Colour.Cream, 4, 26, 90, .35f)
                    );
                    c.Save();
                    c.ClipPath(Poly(3, 842, 724, 1078, 724, 1290, 990, 630, 990));
                    c.Fill(D("M892 724 C850 800 900 880 960 930 C1020 880 1070 800 1028 724Z"), "#FBEFE2", .55f);
                    c.Fill(Box(820, 724, 280, 46, 2), "#FBEFE2", .5f);
                    c.Restore();
                    for (int i = 0; i < 4; i++)
                        foreach (int m in new[] { -1, 1 })
                        {
                            float z = .34f + i * .13f;
                            Props.Tree(
                                c,
                                960 + m * (200 + i * 92),
                                742 + i * 56,
                                z,
                                i % 2 == 0 ? "#4E8A66" : "#5C9A6E",
                                2
                            );
                        }
                }),
                Sheet(c =>
                {
                    c.Cut(Box(-40, 1000, 2000, 300, 0), "#C9705A", 12, AreaParts.SmallBricks("#DE937A", 110, 44, .5f));
                    c.Cut(
                        Poly(6, 420, 1040, 1500, 1040, 1600, 1172, 320, 1172),
                        "#8F3F56",
                        6,
                        Dots(Colour.Marigold, 6, 44, .8f)
                    );
                    c.Cut(
                        Poly(6, 456, 1052, 1464, 1052, 1540, 1160, 380, 1160),
                        "#B4506A",
                        1,
                        Leaves(Colour.Marigold, 60, .45f)
                    );
                }),
                Game(
                    "story book",
                    "opens its pages",
                    (c, t) =>
                    {
                        PlaySign(c, 1290, 830, .95f, 230, t, 5);
                        using var _ = c.At(960, 1120, 1.3f);
                        c.Ground(0, 0, 320);
                        foreach (
                            var (x, y, w, cover) in new[]
                            {
                                (-132, -36, 270, Colour.Teal),
                                (-104, -68, 230, Colour.Marigold),
                                (-122, -98, 236, Colour.Plum),
                            }
                        )
                            c.Cut(Box(x, y, w, 34, 7), cover, 6, Stripes(Colour.Cream, 6, 62, 0, .7f));
                        foreach (int m in new[] { -1, 1 })
                        {
                            c.Cut(
                                D($"M0 -86 Q{m * 80} -136 {m * 178} -110 V-222 Q{m * 80} -250 0 -196Z"),
                                Colour.Coral,
                                7
                            );
                            c.Cut(
                                D($"M0 -96 Q{m * 80} -142 {m * 166} -118 V-218 Q{m * 80} -244 0 -196Z"),
                                Colour.Cream,
                                3
                            );
                        }
                        c.Cut(
                            D(
                                $"M0 -96 Q{-60 * (1 - 2 * t)} {-150 - 40 * t} {-150 * (1 - 1.6f * t)} {-128 - 30 * t} V{-216 - 40 * t} Q{-60 * (1 - 2 * t)} {-244 - 40 * t} 0 -196Z"
                            ),
                            Tone(Colour.Cream, -.04f),
                            3
                        );
                        using (c.At(-84, -172, .42f))
                            Zoo.Head(c, 0, 0, 1, Zoo.Elephant);
                        for (int i = 0; i < 4; i++)
                            c.Ink(
                                D($"M30 {-196 + i * 20} Q90 {-222 + i * 20} 146 {-206 + i * 20}"),
                                Colour.Plum,
                                5,
                                .6f
                            );
                    }
                ),
                Tap("peacock", "opens its fan", (c, t) => PeacockFan(c, 480, 1110, 1.15f, t)),
                Tap("sitar", "plays", (c, t) => Sitar(c, 1480, 1130, .96f, t)),
                Tap("tabla", "beat", (c, t) => Tabla(c, 1650, 1150, .9f, t)),
                Tap(
                    "sweets",
                    "hop",
                    (c, t) =>
                    {
                        c.Save();
                        c.Translate(700, 1150);
                        c.Scale(1.1f);
                        c.Translate(-700, -1150);
                        c.Ground(700, 1150, 150);
                        for (int i = 0; i < 5; i++)
                            c.Cut(
                                Oval(652 + i * 26, 1108 - i % 2 * 22 - 34 * t * (i % 2), 22),
                                i % 2 == 0 ? Colour.Marigold : Colour.Rose,
                                4,
                                Flecks(Colour.Leaf, 8, 5)
                            );
                        c.Cut(D("M610 1118 Q704 1140 800 1118 L770 1152 H640Z"), Colour.Marigold, 5);
                        c.Restore();
                    }
                ),
                Fact(690, 930, 130, 70),
                Fact(1300, 1150, 130, 60, 2),
                Sheet(c =>
                {
                    var hole = CuspArch(960, 1300, 1640, 1290);
                    c.Cut(
                        Craft.Minus(Box(-60, -60, 2040, 1400, 0), hole),
                        "#4B2F52",
                        16,
                        (k, b) =>
                        {
                            for (int i = 0; i < 12; i++)
                            for (int j = 0; j < 7; j++)
                                foreach (int m in new[] { -1, 1 })
                                    k.Ink(
                                        Star(960 + m * (680 + i * 44), 50 + j * 74 + i % 2 * 37, 24, 8, .6f),
                                        "#8C5A7C",
                                        3.4f,
                                        .7f
                                    );
                        }
                    );
                    using var rim = Strip(hole, 17);
                    c.Cut(rim, Colour.Marigold, 4, Dots(Colour.Cream, 3, 20, .8f));
                }),
                Tap(
                    "marigold garland",
                    "swings",
                    (c, t) =>
                    {
                        for (int j = 0; j < 2; j++)
                        {
                            using var m = new SKPathMeasure(
                                D(
                                    j == 0
                                        ? $"M330 150 Q640 {290 + 30 * t} 960 60"
                                        : $"M960 60 Q1280 {290 + 30 * t} 1590 150"
                                )
                            );
                            for (int i = 0; i < 22; i++)
                            {
                                m.GetPosition(m.Length * i / 21, out var p);
                                c.Cut(Scallop(p.X, p.Y, 21, 9, .1f), i % 3 == 0 ? Colour.Coral : Colour.Marigold, 5);
                            }
                        }
                    }
                ),
            ],
            .5f,
            .2f,
            .9f
        );
}
