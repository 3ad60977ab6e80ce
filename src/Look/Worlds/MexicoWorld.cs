using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "mexico" and everything in it. Colours: pink, turquoise, marigold.</summary>
public static class MexicoWorld
{
    static readonly Fur[] neighbours = [Zoo.Cat, Zoo.Otter, Zoo.Fox, Zoo.Bunny, Zoo.Koala];

    /// <summary>House front with closed shutters; they open, and somebody laughs behind them.</summary>
    public static void Casa(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string trim,
        int kind,
        float t = 0,
        int rows = 2
    )
    {
        // Nobody has to find a house.
        wall = Mix(wall, Colour.Cream, .5f);
        using var _ = c.At(x, y);
        var top =
            kind == 0 ? Box(-w / 2, -h, w, h + 6, 4)
            : kind == 1
                ? D(
                    $"M{-w / 2} 6 V{-h} H{-w * .3f} Q{-w * .26f} {-h - 70} 0 {-h - 74} Q{w * .26f} {-h - 70} {w * .3f} {-h} H{w / 2} V6Z"
                )
            : Poly(
                4,
                $"{-w / 2} 6, {-w / 2} {-h}, {-w * .3f} {-h}, {-w * .3f} {-h - 34}, "
                    + $"{w * .3f} {-h - 34}, {w * .3f} {-h}, {w / 2} {-h}, {w / 2} 6"
            );
        c.Cut(top, wall, 12, kind == 1 ? Dots(Tone(wall, .25f), 5, 40, .35f) : null);
        c.Cut(Box(-w / 2 - 8, -h - 4, w + 16, 22, 6), trim, 5);
        c.Cut(Box(-w / 2, -86, w, 92, 0), Tone(wall, -.22f), 2);
        float dw = 92;
        for (int r = 0; r < rows; r++)
        for (int i = -1; i <= 1; i += 2)
        {
            if (r == rows - 1 && i == 1)
                continue;
            float u = i * w * .25f;
            float v = -h + 60 + r * 170;
            c.Cut(Craft.Arch(u, v + 122, dw + 16, 136), Colour.Cream, 4);
            using (c.InHole(Craft.Arch(u, v + 114, dw, 118), "#FFE0A0", 7))
            {
                if (i < 0)
                    Zoo.Head(c, u, v + 86 - 10 * t, .44f, neighbours[(int)(w / 20 + r) % 5], "happy", "open");
                else
                    c.Cut(Leafy(u, v + 100, 30, 30, 7, 3), Colour.Moss, 3);
            }
            foreach (int k in new[] { -1, 1 })
            {
                float z = 1 - .72f * t;
                using (c.At(u + k * dw / 2, v))
                {
                    c.Scale(-k * z, 1);
                    c.Cut(
                        Poly(4, 0, 10, dw / 2, 0, dw / 2, 114, 0, 114),
                        trim,
                        4,
                        Stripes(Tone(trim, .3f), 4, 15, 90, .6f)
                    );
                }
            }
            c.Cut(Box(u - 56, v + 114, 112, 14, 4), Colour.Cream, 4);
        }
        c.Cut(Craft.Arch(w * .25f, 6, 116, 196), Colour.Cream, 4);
        c.Cut(Craft.Arch(w * .25f, 6, 92, 180), trim, 3, Stripes(Tone(trim, -.25f), 4, 18, 0, .5f));
        c.Brad(w * .25f + 30, -76, 7);
    }

    /// <summary>Cut paper banners, the art of the country.</summary>
    public static void PapelPicado(SKCanvas c, float x0, float y0, float x1, float y1, float sag, int n, float t = 0)
    {
        string[] k = [Colour.Coral, Colour.Teal, Colour.Marigold, "#D65C88", Colour.Leaf, Colour.Lilac];
        var l = D($"M{x0} {y0} Q{(x0 + x1) / 2} {(y0 + y1) / 2 + sag * 2} {x1} {y1}");
        c.Ink(l, Colour.Cream, 3, .9f);
        using var m = new SKPathMeasure(l);
        for (int i = 0; i < n; i++)
        {
            m.GetPositionAndTangent(m.Length * (i + .5f) / n, out var p, out var q);
            using var _ = c.At(p.X, p.Y, rot: MathF.Atan2(q.Y, q.X) * 57.3f + 6 * MathF.Sin(i + t * 6) * t);
            using var b = new SKPathBuilder();
            b.MoveTo(-58, 0);
            b.LineTo(58, 0);
            b.LineTo(58, 92);
            for (int j = 0; j < 5; j++)
                b.QuadTo(46.4f - j * 23.2f, 116, 34.8f - j * 23.2f, 92);
            b.Close();
            SKPath cut = Join(
                Star(0, 46, 22, 8, .5f),
                Oval(-38, 22, 7),
                Oval(38, 22, 7),
                Oval(-38, 70, 7),
                Oval(38, 70, 7),
                Move(Oval(0, 0, 4, 9), 0, 14),
                Move(Oval(0, 0, 4, 9), 0, 80)
            );
            c.Cut(Craft.Minus(b.Detach(), cut), k[i % 6], 5, null, .5f);
        }
    }

    /// <summary>A piñata on a thread; t breaks it open. 410 × 400.</summary>
    public static void Pinata(SKCanvas c, float x, float y, float s, float top, float t = 0)
    {
        c.Thread(x, top, y - 60 * s);
        using var _ = c.At(x, y, s, 16 * MathF.Sin(t * 6));
        string[] k =
        [
            Colour.Coral,
            Colour.Marigold,
            Colour.Teal,
            "#D65C88",
            Colour.Leaf,
            Colour.Lilac,
            Colour.Marigold,
        ];
        for (int i = 0; i < 7; i++)
            using (c.At(0, 0, rot: i * 360f / 7))
            {
                c.Cut(Poly(5, -36, -60, 36, -60, 0, -168), k[i], 5, Stripes(Colour.Cream, 7, 22, 90, .7f));
                for (int j = -1; j <= 1; j++)
                    c.Cut(Strip(Line(0, -164, j * 13, -202), 5), k[(i + 2) % 7], 2);
            }
        c.Cut(
            Oval(0, 0, 82),
            "#D65C88",
            7,
            (q, b) =>
            {
                for (int j = 0; j < 6; j++)
                    Stripes(Colour.Cream, 8, 30, 90, .35f)(q, b);
            }
        );
        AreaParts.Face(c, 0, -8, 13, t > .5f ? "happy" : "open", t > .5f ? "open" : "smile");
        if (t > 0)
            for (int i = 0; i < 9; i++)
                c.Cut(
                    i % 2 == 0
                        ? Box(-110 + i * 27, 100 + 90 * t + i * 37 % 70, 26, 16, 6)
                        : Oval(-100 + i * 27, 110 + 90 * t + i * 37 % 70, 11),
                    k[i % 7],
                    4
                );
    }

    /// <summary>A potted cactus; t makes it bloom. 200 × 340.</summary>
    public static void Nopal(SKCanvas c, float x, float y, float s, float t = 0, string pot = Colour.Teal)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 150);
        foreach (
            var (a, b, r, z, k) in new[]
            {
                (0f, -120f, 0f, 1f, 0f),
                (-54f, -210f, -34f, .72f, -.12f),
                (50f, -216f, 30f, .78f, .12f),
                (-6f, -262f, -4f, .6f, .04f),
            }
        )
        {
            using (c.At(a, b, z, r + 4 * MathF.Sin(t * 6 + a)))
                c.Cut(
                    Blob(0, 70, 42, 40, 56, -20, 34, -66, 0, -78, -34, -66, -56, -20, -42, 40),
                    Tone(Colour.Moss, k),
                    6,
                    Dots(Colour.Cream, 3, 26, .8f)
                );
        }
        foreach (var (a, b) in new[] { (-84f, -264f), (84f, -276f), (-6f, -314f), (46f, -282f) })
            c.Cut(Scallop(a, b, 15 + 6 * t, 6, .2f), Colour.Coral, 3);
        c.Cut(Poly(6, -62, -62, 62, -62, 48, 4, -48, 4), pot, 6, Stripes(Colour.Cream, 8, 24, 90, .6f));
    }

    /// <summary>A guitar; t makes it sound. 170 × 390.</summary>
    public static void Guitar(SKCanvas c, float x, float y, float s, float t = 0, string col = "#D98C45")
    {
        using var _ = c.At(x, y, s, 10);
        c.Cut(Box(-13, -300, 26, 190, 4), Colour.Bark, 5);
        c.Cut(Poly(5, -24, -346, 24, -346, 18, -296, -18, -296), Tone(Colour.Bark, -.2f), 4);
        c.Cut(
            Join(Oval(0, -100, 62, 52), Oval(0, -26, 86, 74), Box(-48, -106, 96, 70, 20)),
            col,
            8,
            Wood(Colour.Bark, 11, .3f, true)
        );
        c.Hole(Oval(0, -78, 26), "#3A2540", 5);
        c.Cut(Box(-34, -8, 68, 12, 3), Colour.Bark, 2);
        foreach (int k in new[] { -5, -3, -1, 1, 3, 5 })
            c.Ink(Line(k * 1.7f, -330, k * 4, -4), Colour.Cream, 2, .9f);
        Notes(c, 0, -370, t);
    }

    public static WorldScene Scene =>
        new(
            "Mexico",
            "Mexican village square",
            "hot pink, turquoise and marigold walls under cut-paper banners",
            [
                Sky("#7CC8CC", "#DDEBC8", 560),
                Sheet(c =>
                {
                    Props.Cloud(c, 560, 170, .9f);
                    Props.Cloud(c, 1440, 150, .8f);
                    c.TornWide(AreaParts.Ridge(500, W, 420, 60, 14, 420), "#8FAFA0", 8, 7);
                }),
                Sheet(c =>
                {
                    c.Cut(
                        Poly(6, 900, 600, 900, 250, 960, 170, 1020, 250, 1020, 600),
                        "#F6DFA8",
                        8,
                        AreaParts.SmallBricks(Colour.Kraft, 40, 22, .3f)
                    );
                    c.Cut(Star(960, 140, 24, 4, .3f), Colour.Marigold, 4);
                    using var _ = c.InHole(Craft.Arch(960, 340, 56, 76), "#5A4058", 6);
                    c.Cut(D("M938 330 Q940 286 960 284 Q980 286 982 330Z"), Colour.Marigold, 3);
                }),
                Tap(
                    "pink house",
                    "the shutters open",
                    (c, t) => Casa(c, 250, 860, 400, 460, Crayon.Pink, Colour.Teal, 1, t)
                ),
                Tap(
                    "yellow house",
                    "the shutters open",
                    (c, t) => Casa(c, 1670, 860, 420, 440, Crayon.Yellow, Colour.Coral, 2, t)
                ),
                Tap(
                    "lilac house",
                    "the shutters open",
                    (c, t) => Casa(c, 1350, 856, 236, 350, Crayon.Purple, Colour.Marigold, 2, t, 1)
                ),
                Game(
                    "turquoise house",
                    "its windows open on pictures",
                    (c, t) =>
                    {
                        Casa(c, 960, 880, 540, 480, "#57B0AC", "#D65C88", 0, t);
                        PlaySign(c, 1262, 690, 1, 190, t, 5);
                    }
                ),
                Tap(
                    "orange house",
                    "the shutters open",
                    (c, t) => Casa(c, 570, 850, 250, 330, Crayon.Orange, Colour.Plum, 0, t, 1)
                ),
                Sheet(c =>
                {
                    c.Cut(
                        D("M-40 850 H1960 V1300 H-40Z"),
                        "#E9BF92",
                        10,
                        AreaParts.SmallBricks("#F5D8AE", 84, 36, .7f),
                        .6f
                    );
                    c.Cut(Oval(960, 1130, 780, 150), "#D99C78", 2, AreaParts.SmallBricks("#EFC39A", 60, 28, .6f));
                }),
                Tap(
                    "banners",
                    "flutter",
                    (c, t) =>
                    {
                        PapelPicado(c, -20, 230, 930, 230, 80, 8, t);
                        PapelPicado(c, 990, 230, 1464, 410, 30, 4, t);
                    }
                ),
                Tap("piñata", "drops sweets", (c, t) => Pinata(c, 620, 480, .8f, 300, t)),
                Tap("cactus", "blooms", (c, t) => Nopal(c, 150, 1060, 1.06f, t)),
                Tap(
                    "taco cart",
                    "the tacos hop",
                    (c, t) =>
                    {
                        using var _ = c.At(1600, 1090, 1.16f);
                        c.Ground(0, 0, 330);
                        for (int i = 0; i < 4; i++)
                        {
                            float u = -96 + i * 64;
                            float v = -140 - 40 * t * MathF.Abs(MathF.Sin(i + 1));
                            c.Cut(Leafy(u, v - 20, 38, 16, 8, i), Colour.Leaf, 2);
                            c.Cut(Oval(u + 10, v - 24, 10), Colour.Coral, 1.5f);
                            c.Cut(
                                D(
                                    $"M{u - 42} {v + 14} Q{u - 36} {v - 30} {u} {v - 30} Q{u + 36} {v - 30} {u + 42} {v + 14}Z"
                                ),
                                "#F2C46A",
                                4,
                                Dots(Colour.Kraft, 3, 16)
                            );
                        }
                        c.Cut(
                            Poly(7, -160, -126, 160, -126, 144, -40, -144, -40),
                            "#D65C88",
                            8,
                            Dots(Colour.Cream, 6, 34, .8f)
                        );
                        c.Cut(Box(-168, -134, 336, 16, 6), Colour.Cream, 4);
                        foreach (int k in new[] { -86, 86 })
                            AreaParts.Wheel(c, k, -36, 38, Colour.Teal, t * 60);
                    }
                ),
                Tap("guitar", "plays", (c, t) => Guitar(c, 430, 1100, .94f, t)),
                Tap("dog", "wags its tail", (c, t) => Zoo.Sit(c, 760, 1130, 1.12f, Zoo.Dog, t, .3f)),
                Tap(
                    "maracas",
                    "shake",
                    (c, t) =>
                    {
                        foreach (var (x, r, k) in new[] { (1090f, -24f, Colour.Coral), (1190f, 20f, Colour.Teal) })
                            using (c.At(x, 1130, 1.1f, r + 16 * MathF.Sin(t * 14)))
                            {
                                c.Ground(0, 0, 70);
                                c.Cut(Box(-8, -90, 16, 94, 6), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
                                c.Cut(
                                    Oval(0, -126, 44, 52),
                                    k,
                                    7,
                                    Both(Stripes(Colour.Marigold, 10, 34, 90, .9f), Dots(Colour.Cream, 4, 17))
                                );
                            }
                    }
                ),
                Fact(930, 1130, 130, 70),
                Fact(1330, 1100, 130, 70, 2),
                Sheet(c =>
                {
                    c.Cut(Leafy(20, 1250, 180, 110, 10, 4), "#24474A", 12, Leaves("#3C6A62", 44, .5f));
                    c.Cut(Leafy(1900, 1260, 190, 110, 10, 7), "#33305A", 12, Leaves("#55507E", 44, .5f));
                }),
            ],
            .38f,
            .2f
        );
}
