using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "canada" and everything in it. Colours: violet dusk, mint lights.</summary>
public static class CanadaWorld
{
    /// <summary>Northern lights: a hanging curtain of narrow strips.</summary>
    public static void Aurora(SKCanvas c, float x, float y, float w, float h, float t = 0, int seed = 0)
    {
        int n = (int)(w / 27);
        for (int i = 0; i < n; i++)
        {
            float u = i / (float)n;
            float yy = y + MathF.Sin(u * 7 + seed + t * 3) * h * .34f;
            float hh = h * (.62f + .3f * MathF.Sin(i * 1.7f + seed));
            string k = Mix(Mix("#BFE3A8", Colour.Egg, MathF.Min(1, u * 2)), Colour.Lilac, MathF.Max(0, u * 1.8f - .9f));
            c.Cut(
                Poly(
                    9,
                    $"{x + i * 27} {yy}, {x + i * 27 + 30} {yy + 8 * MathF.Cos(u * 7 + seed)}, "
                        + $"{x + i * 27 + 27} {yy + hh}, {x + i * 27 + 4} {yy + hh - 14}"
                ),
                Tone(k, i % 2 * .12f),
                5,
                Shade(Tone(k, .2f), Mix(k, "#5B6AA6", .62f), yy, yy + hh),
                .6f
            );
        }
    }

    /// <summary>Heap of branches under snow; the beaver looks out. 530 × 250.</summary>
    public static void Lodge(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 520);
        c.Cut(D("M-250 8 C-210 -90 -130 -216 0 -224 C130 -220 220 -90 256 8Z"), Tone(Colour.Bark, -.15f), 9);
        var r = new Random(4);
        for (int i = 0; i < 34; i++)
        {
            float a = -225 + i * 53 % 450;
            float b = -8 - (i * 37 % 100) / 100f * (195 - MathF.Abs(a) * .8f);
            using (c.At(a, b, rot: a * .17f + r.Next(-26, 26)))
            {
                c.Cut(
                    Box(-52, -8, 104, 16, 6),
                    new[] { Colour.Kraft, Colour.Bark, Tone(Colour.Kraft, -.2f), Tone(Colour.Bark, .2f) }[i % 4],
                    4
                );
                c.Cut(Oval(50, 0, 8), Colour.Sand, 1);
            }
        }
        c.Cut(
            D(
                "M-128 -150 C-80 -236 60 -262 132 -160 Q110 -132 84 -152 Q56 -120 30 -150 Q0 -126 -30 -152 Q-60 -122 -84 -150 Q-106 -132 -128 -150Z"
            ),
            AreaParts.Snow,
            7
        );
        using (c.InHole(D("M-82 6 V-62 Q-80 -128 0 -130 Q80 -128 82 -62 V6Z"), "#3A2540", 11))
            Zoo.Sit(c, 0, 60 - 40 * t, .74f, Zoo.Beaver, t);
    }

    /// <summary>A maple; t lets leaves fall. 450 × 610.</summary>
    public static void Maple(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 190);
        c.Cut(
            Join(
                D("M-44 6 Q-22 -120 -26 -330 L28 -330 Q26 -120 52 6Z"),
                Strip(D("M-4 -300 Q-50 -390 -128 -420"), 26),
                Strip(D("M6 -300 Q50 -420 130 -470"), 26),
                Strip(D("M0 -310 Q-6 -440 -30 -520"), 28)
            ),
            "#6E4B56",
            8,
            Wood(Colour.Ink, 13, .3f, true)
        );
        var r = new Random(2);
        for (int i = 0; i < 15; i++)
        {
            float a = -160 + i * 24;
            float b = -390 - (i * 71 % 170) + (t > .3f && i % 3 == 0 ? 130 * t : 0);
            using (c.At(a, b, 1.2f + i % 3 * .2f, r.Next(-34, 34)))
                MapleLeaf(
                    c,
                    i % 3 == 0 ? Colour.Marigold
                        : i % 3 == 1 ? Colour.Coral
                        : Tone(Colour.Coral, -.2f)
                );
        }
        c.Cut(Box(2, -152, 30, 10, 3), Colour.Marigold, 2);
        c.Cut(Poly(4, -8, -136, 66, -136, 58, -56, 0, -56), "#A9B6D4", 6, Stripes(Colour.Cream, 5, 24, 90, .6f));
        c.Cut(Oval(29, -136, 38, 9), "#7283AE", 2);
        c.Cut(D("M28 -142 q9 14 0 20 q-9 -6 0 -20Z"), Colour.Marigold, 2);
    }

    static void MapleLeaf(SKCanvas c, string col)
    {
        c.Cut(Strip(Line(0, 10, 2, 38), 5), Tone(col, -.3f), 2);
        c.Cut(
            Poly(
                1.5f,
                "0 -40, 8 -25, 17 -30, 14 -10, 25 -20, 28 -13, 42 -15, 37 -2, 43 3, 22 17, 24 24, 0 20, "
                    + "-24 24, -22 17, -43 3, -37 -2, -42 -15, -28 -13, -25 -20, -14 -10, -17 -30, -8 -25"
            ),
            col,
            4,
            (k, b) => k.Ink(D("M0 18 V-30 M0 10 L-28 -6 M0 10 L28 -6"), Tone(col, .4f), 2.4f, .7f)
        );
    }

    /// <summary>Fir under snow. 230 × 390.</summary>
    public static void SnowyFir(SKCanvas c, float x, float y, float s, string col = Colour.Pine)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 130);
        c.Cut(Box(-14, -60, 28, 64, 4), Colour.Bark, 4);
        for (int i = 0; i < 4; i++)
        {
            float w = 118 - i * 25;
            float v = -44 - i * 74;
            c.Cut(
                Poly(7, -w, v, -w * .4f, v + 13, w * .3f, v + 9, w, v - 3, 4, v - 116),
                Tone(col, i * .07f),
                7,
                Stripes(Tone(col, .3f), 3, 20, 0, .3f)
            );
            c.Cut(
                D(
                    $"M{-w * .6f} {v - 36} Q{-w * .3f} {v - 80} 4 {v - 118} Q{w * .3f} {v - 80} {w * .56f} {v - 40} Q{w * .36f} {v - 20} {w * .16f} {v - 40} Q0 {v - 14} {-w * .2f} {v - 38} Q{-w * .4f} {v - 16} {-w * .6f} {v - 36}Z"
                ),
                AreaParts.Snow,
                4
            );
        }
    }

    /// <summary>A stack of pancakes; t makes them jump. 200 × 210.</summary>
    public static void Pancakes(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 260);
        c.Cut(D("M-96 4 L-84 -84 H86 L100 4 Q0 18 -96 4Z"), Colour.Bark, 7, Wood(Colour.Ink, 12, .3f, true));
        c.Cut(Oval(0, -84, 92, 17), Colour.Kraft, 3, AreaParts.Rings(Colour.Bark, 0, -84, 92, 17));
        c.Cut(Oval(0, -94, 78, 13), Colour.Cream, 4);
        for (int i = 0; i < 4; i++)
            c.Cut(
                Box(-56 + i % 2 * 5, -122 - i * (17 + 9 * t), 110, 21, 10),
                i % 2 == 0 ? Colour.Kraft : Colour.Marigold,
                4
            );
        float v = -128 - 3 * (17 + 9 * t);
        c.Cut(
            D(
                $"M-44 {v} Q0 {v - 16} 46 {v} Q54 {v + 30} 38 {v + 34} Q30 {v + 12} 18 {v + 14} Q14 {v + 50} 0 {v + 48} Q-8 {v + 12} -24 {v + 14} Q-40 {v + 22} -44 {v}Z"
            ),
            Tone(Colour.Bark, -.05f),
            2
        );
        c.Cut(Box(-13, v - 16, 26, 17, 4), Colour.Sand, 3);
    }

    /// <summary>A fiddle; t moves the bow. 230 × 290.</summary>
    public static void Fiddle(SKCanvas c, float x, float y, float s, float t = 0, string col = "#C2603A")
    {
        using var _ = c.At(x, y, s, 12);
        c.Cut(Box(-9, -210, 18, 130, 4), Colour.Ink, 4);
        c.Cut(Oval(0, -216, 16), Tone(col, -.3f), 3);
        c.Cut(
            Join(Oval(0, -66, 50, 40), Oval(0, 12, 62, 52), Box(-34, -70, 68, 90, 20)),
            col,
            7,
            Wood(Colour.Bark, 10, .25f, true)
        );
        foreach (int k in new[] { -1, 1 })
            c.Ink(D($"M{k * 24} -36 q{k * 9} 10 0 24 q{-k * 9} 14 0 26"), Colour.Ink, 4, .8f);
        c.Cut(Box(-20, -12, 40, 7, 2), Colour.Sand, 2);
        foreach (int k in new[] { -1, 0, 1 })
            c.Ink(Line(k * 5, -190, k * 9, 38), Colour.Cream, 1.8f, .9f);
        using (c.At(34 * t, -30))
        {
            c.Cut(Strip(D("M-104 34 L104 -34"), 7), Colour.Kraft, 4);
            c.Ink(D("M-100 42 L106 -24"), Colour.Cream, 3);
        }
        Notes(c, 0, -230, t);
    }

    public static WorldScene Scene =>
        new(
            "Canada",
            "Canadian winter",
            "violet dusk, mint northern lights, one warm lodge",
            [
                Sky("#3E4A82", "#B5A5D2", 700),
                Sheet(c =>
                {
                    foreach (
                        var (x, y, r) in new[]
                        {
                            (330f, 120f, 12f),
                            (1500f, 90f, 14f),
                            (1640f, 240f, 11f),
                            (250f, 260f, 10f),
                            (980f, 70f, 12f),
                        }
                    )
                    {
                        c.Thread(x, -40, y - r);
                        c.Cut(Star(x, y, r), Colour.Cream, 4);
                    }
                }),
                Tap(
                    "northern lights",
                    "ripple along the sky",
                    (c, t) =>
                    {
                        Aurora(c, 560, 120, 980, 260, t, 2);
                        Aurora(c, 300, 210, 760, 240, -t, 0);
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(AreaParts.Peaks(100, W, 590, 210, 12, 260), "#9C96C6", 8, 10, null, "#F2EEF6");
                    c.TornWide(
                        AreaParts.Ridge(300, W, 650, 26, 9, 300),
                        "#E3E2F2",
                        10,
                        8,
                        Dots("#B9B4D8", 3, 60, .4f),
                        "#FFFEFA"
                    );
                    foreach (
                        var (x, s) in new[]
                        {
                            (60f, .66f),
                            (210f, .46f),
                            (1180f, .4f),
                            (1290f, .56f),
                            (1400f, .42f),
                            (1880f, .6f),
                        }
                    )
                        SnowyFir(c, x, 690, s);
                }),
                Sheet(c =>
                {
                    c.Cut(
                        D("M-40 800 Q300 716 900 716 Q1500 712 1960 790 V1010 Q1500 950 960 980 Q400 1000 -40 960Z"),
                        "#A9C8DC",
                        3,
                        (k, b) =>
                        {
                            Stripes(Colour.Cream, 4, 30, 90, .3f)(k, b);
                            k.Ink(
                                D("M300 830 l70 30 l-20 40 M1260 800 l60 40 l80 -14 M760 760 l50 20"),
                                Colour.Cream,
                                4,
                                .8f
                            );
                        }
                    );
                }),
                Tap("moose", "nods and snorts", (c, t) => Zoo.Stand(c, 390, 830, 1.26f, Zoo.Moose, t, 0, 74)),
                Game(
                    "beaver lodge",
                    "the beaver waves",
                    (c, t) =>
                    {
                        PlaySign(c, 960, 470, 1, 150, t);
                        Lodge(c, 960, 900, 1.3f, t);
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(
                            "-80 960, 220 940, 560 1000, 860 1070, 1240 1060, 1520 960, 1800 900, 2000 900, "
                                + "2000 1320, -80 1320"
                        ),
                        "#F4F1F6",
                        13,
                        10,
                        Dots("#C9C0DE", 3.4f, 64, .5f),
                        "#FFFEFA"
                    );
                }),
                Tap("maple tree", "leaves fall, syrup drips", (c, t) => Maple(c, 1600, 990, 1.24f, t)),
                Tap(
                    "fiddle",
                    "plays by itself",
                    (c, t) =>
                    {
                        c.Cut(Box(264, 1080, 130, 90, 8), Colour.Bark, 7, Wood(Colour.Ink, 12, .3f));
                        c.Cut(Box(256, 1066, 146, 20, 8), AreaParts.Snow, 4);
                        Fiddle(c, 330, 1016, .84f, t);
                    }
                ),
                Tap("pancakes", "the pile jumps", (c, t) => Pancakes(c, 1230, 1120, 1.04f, t)),
                Tap("loon", "spreads its wings", (c, t) => Zoo.Bird(c, 640, 1090, 1.2f, Zoo.Loon, t)),
                Fact(900, 1080, 170, 90),
                Fact(1770, 1010, 150, 90, 3),
                Sheet(c =>
                {
                    SnowyFir(c, -10, 1260, 1.3f);
                    SnowyFir(c, 1930, 1290, 1.2f);
                }),
            ],
            .46f,
            .3f
        );
}
