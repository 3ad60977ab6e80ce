using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "city" and everything in it. Colours: mint, brick.</summary>
public static class CityWorld
{
    /// <summary>A skyscraper, w × h; lit lights its windows.</summary>
    public static void Skyscraper(SKCanvas c, float x, float y, float w, float h, string col, int kind, float lit = 0)
    {
        var p =
            kind == 0
                ? Poly(
                    3,
                    $"{x - w / 2} {y}, {x - w / 2} {y - h * .8f}, {x - w * .36f} {y - h * .8f}, "
                        + $"{x - w * .36f} {y - h * .92f}, {x - w * .2f} {y - h * .92f}, {x - w * .2f} {y - h}, "
                        + $"{x + w * .2f} {y - h}, {x + w * .2f} {y - h * .92f}, {x + w * .36f} {y - h * .92f}, "
                        + $"{x + w * .36f} {y - h * .8f}, {x + w / 2} {y - h * .8f}, {x + w / 2} {y}"
                )
            : kind == 1
                ? Poly(3, x - w / 2, y, x - w / 2, y - h * .84f, x, y - h, x + w / 2, y - h * .84f, x + w / 2, y)
            : Box(x - w / 2, y - h, w, h + 4, 5);
        if (kind == 0)
            c.Cut(Strip(Line(x, y - h + 6, x, y - h - 70), 7), Colour.Marigold, 3);
        c.Cut(
            p,
            col,
            9,
            (k, b) =>
            {
                for (float v = y - h * (kind == 2 ? .95f : .77f); v < y - 20; v += 36)
                for (float u = x - w / 2 + 14; u < x + w / 2 - 18; u += 30)
                {
                    bool on = ((int)(u * 7 + v * 3) % 7) < 2 + 5 * lit;
                    k.Fill(Box(u, v, 18, 24, 3), on ? "#FFE3A0" : Tone(col, -.22f), on ? .95f : .5f);
                }
            }
        );
    }

    /// <summary>A taxi; t makes it bounce. 420 × 250.</summary>
    public static void Taxi(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y - 8 * MathF.Abs(MathF.Sin(t * 9)), s);
        c.Ground(0, 6, 400);
        c.Cut(Box(-36, -222, 72, 26, 6), Colour.Cream, 4);
        c.Cut(D("M-126 -116 Q-110 -196 -70 -200 H66 Q110 -196 136 -116Z"), Crayon.Yellow, 8);
        using (c.InHole(D("M-100 -120 Q-88 -180 -62 -182 H-6 V-120Z"), "#CFE8E4", 5))
            Zoo.Head(c, -52, -126, .44f, Zoo.Dog);
        using (c.InHole(D("M10 -120 V-182 H60 Q92 -180 108 -120Z"), "#CFE8E4", 5))
            Zoo.Head(c, 52, -126, .44f, Zoo.Cat);
        c.Cut(D("M-206 -14 Q-214 -108 -170 -118 H150 Q206 -110 208 -70 L206 -14Z"), Crayon.Yellow, 9);
        c.Cut(
            Box(-206, -84, 412, 20, 2),
            Colour.Cream,
            1.5f,
            (k, b) =>
            {
                for (int i = 0; i < 24; i++)
                    k.Fill(Box(-206 + i * 20, i % 2 == 0 ? -84 : -74, 20, 10, 0), Colour.Ink, .9f);
            }
        );
        c.Cut(Oval(198, -50, 13), Colour.Cream, 3);
        foreach (int k in new[] { -116, 122 })
        {
            c.Cut(Oval(k, -12, 39), Colour.Ink, 5);
            c.Cut(Oval(k, -12, 18), Colour.Cream, 2);
            using (c.At(k, -12, rot: t * 160))
                c.Cut(Box(-13, -3.5f, 26, 7, 2), Colour.Coral, 1);
        }
    }

    /// <summary>A saxophone; t makes it play. 240 × 330.</summary>
    public static void Sax(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(10, 0, 150);
        c.Cut(
            Strip(D("M-74 -300 Q-50 -330 -24 -300 L0 -60 Q10 -8 50 -16 Q84 -30 80 -90"), 30),
            Colour.Marigold,
            7,
            Stripes(Tone(Colour.Marigold, -.2f), 4, 26, 90, .4f)
        );
        c.Cut(D("M58 -96 Q50 -170 24 -196 H142 Q110 -170 104 -96Z"), Colour.Marigold, 6);
        c.Cut(Oval(83, -196, 60, 15), Tone(Colour.Marigold, -.45f), 2);
        for (int i = 0; i < 5; i++)
            c.Cut(Oval(-19 + i * 6, -250 + i * 42, 15), Colour.Cream, 3);
        c.Cut(Box(-100, -306, 36, 17, 6), Colour.Ink, 3);
        Notes(c, 84, -240, t);
    }

    /// <summary>A pretzel cart; t opens it. 340 × 400.</summary>
    public static void PretzelCart(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 330);
        c.Cut(Box(-6, -330, 12, 230, 3), Colour.Kraft, 4);
        c.Cut(
            D(
                "M-170 -300 Q-150 -390 0 -396 Q150 -390 170 -300 Q142 -318 113 -300 Q85 -318 57 -300 Q28 -318 0 -300 Q-28 -318 -57 -300 Q-85 -318 -113 -300 Q-142 -318 -170 -300Z"
            ),
            Colour.Teal,
            8,
            (k, b) =>
            {
                for (int i = -2; i <= 2; i += 2)
                    k.Fill(D($"M0 -400 L{i * 57 - 28} -290 H{i * 57 + 28}Z"), Colour.Cream, .85f);
            }
        );
        for (int i = 0; i < 3; i++)
        {
            float u = -94 + i * 94;
            float v = -186 - 34 * t * MathF.Abs(MathF.Sin(i + 1));
            c.Cut(
                Strip(
                    D(
                        $"M{u - 20} {v + 26} Q{u + 40} {v - 20} {u + 22} {v - 34} Q{u + 4} {v - 44} {u} {v - 16} Q{u - 4} {v - 44} {u - 22} {v - 34} Q{u - 40} {v - 20} {u + 20} {v + 26}"
                    ),
                    14
                ),
                Colour.Bark,
                4,
                Flecks(Colour.Cream, 16, 4)
            );
        }
        c.Cut(Box(-160, -146, 320, 110, 8), Colour.Coral, 8, Stripes(Colour.Cream, 16, 46, 0, .8f));
        c.Cut(Box(-168, -156, 336, 18, 6), Colour.Cream, 4);
        foreach (int k in new[] { -92, 92 })
            AreaParts.Wheel(c, k, -34, 36, Colour.Ink, t * 50);
    }

    public static WorldScene Scene =>
        new(
            "USA",
            "New York street",
            "mint morning between brick-red and plum towers, taxi yellow",
            [
                Sky("#A9DCCB", "#F7EAC2", 700),
                Sheet(c =>
                {
                    Props.Cloud(c, 960, 190, 1);
                    using var _ = c.Far("#CDE3CC", .5f);
                    for (int i = 0; i < 7; i++)
                        Skyscraper(
                            c,
                            690 + i * 92,
                            900,
                            86,
                            340 + i * 67 % 220,
                            i % 2 == 0 ? Colour.Teal : Colour.Plum,
                            i % 3
                        );
                }),
                Tap(
                    "towers",
                    "all windows light up",
                    (c, t) =>
                    {
                        Skyscraper(c, 1240, 900, 190, 690, "#7A86A6", 0, t);
                        Skyscraper(c, 610, 900, 180, 600, "#C98A6A", 1, t);
                        Skyscraper(c, 420, 900, 230, 620, "#A9584E", 2, t);
                        Skyscraper(c, 1440, 900, 230, 540, "#5B8A8A", 2, t);
                    }
                ),
                Tap(
                    "water tower",
                    "a duck bathes in it",
                    (c, t) =>
                    {
                        using var _ = c.At(420, 286, 1.2f);
                        c.Cut(Strip(D("M-50 0 L-40 -60 M50 0 L40 -60 M0 0 V-60"), 9), Colour.Ink, 3);
                        Zoo.Bird(c, 8, -74 - 62 * t, .48f, Zoo.Duck, t);
                        c.Cut(
                            Poly(4, -60, -54, 60, -54, 56, -142, -56, -142),
                            Colour.Bark,
                            6,
                            Wood(Colour.Ink, 12, .35f, true)
                        );
                        using (c.At(-64, -140, rot: -38 * t))
                            c.Cut(Poly(5, -4, 2, 132, 2, 64, -50), Colour.Coral, 5);
                        if (t > 0)
                            c.Cut(D($"M0 {-40 + 90 * t} q12 22 0 32 q-12 -10 0 -32Z"), "#7FBDBF", 3);
                    }
                ),
                Sheet(c =>
                {
                    Skyscraper(c, 150, 960, 330, 600, "#8B4A50", 2);
                    c.Cut(Box(-40, 940, 2000, 90, 0), "#CFC3BE", 8, Stripes("#B3A6AC", 3, 124, 0, .6f));
                    c.Cut(Box(-40, 1020, 2000, 300, 0), "#5F5A78", 9, Flecks("#7A7492", 100, 5));
                    for (int i = 0; i < 8; i++)
                        c.Cut(Box(700 + i * 62, 1036, 36, 170, 3), Colour.Cream, 1.5f);
                }),
                Game(
                    "corner shop",
                    "opens its door",
                    (c, t) =>
                    {
                        LondonWorld.Shop(c, 1590, 990, 1.12f, 1, t);
                        PlaySign(c, 1250, 740, 1, 240, t, -5);
                    }
                ),
                Tap("pretzel cart", "the pretzels hop", (c, t) => PretzelCart(c, 690, 1000, .98f, t)),
                Tap(
                    "fire hydrant",
                    "sprays",
                    (c, t) =>
                    {
                        using var _ = c.At(960, 1014, 1.26f);
                        c.Ground(0, 0, 100);
                        if (t > 0)
                            for (int i = -2; i <= 2; i++)
                                c.Cut(
                                    Strip(D($"M{i * 4} -150 Q{i * 20} {-150 - 120 * t} {i * 50} {-130 - 30 * t}"), 11),
                                    "#8CC9CF",
                                    3
                                );
                        c.Cut(Box(-42, -18, 84, 22, 5), Colour.Coral, 5);
                        c.Cut(D("M-32 -14 V-104 Q-30 -138 0 -140 Q30 -138 32 -104 V-14Z"), Colour.Coral, 7);
                        c.Cut(Box(-42, -108, 84, 14, 5), Tone(Colour.Coral, -.2f), 3);
                        foreach (int k in new[] { -44, 44 })
                            c.Cut(Oval(k, -72, 15), Colour.Marigold, 4);
                        c.Cut(Oval(0, -72, 17), Colour.Cream, 3);
                    }
                ),
                Tap("taxi", "honks", (c, t) => Taxi(c, 420, 1150, 1.16f, t)),
                Tap("saxophone", "plays the blues", (c, t) => Sax(c, 1160, 1120, .9f, t)),
                Tap(
                    "pigeons",
                    "flap",
                    (c, t) =>
                    {
                        Zoo.Bird(c, 1380, 1130, .94f, Zoo.Pigeon, t);
                        using var _ = c.At(1510, 1150);
                        c.Scale(-1, 1);
                        Zoo.Bird(c, 0, 0, .8f, Zoo.Pigeon, t);
                    }
                ),
                Fact(820, 1140, 140, 70),
                Fact(1800, 1110, 130, 80, 2),
                Sheet(c => Props.Valance(c, 1920, 40, "#3A2A50", 17)),
            ],
            .5f,
            .18f
        );
}
