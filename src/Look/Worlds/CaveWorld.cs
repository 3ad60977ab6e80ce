using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "cave" and everything in it. Colours: violet, honey.</summary>
public static class CaveWorld
{
    /// <summary>A group of n crystals; t lights them. 250 × 240.</summary>
    public static void Crystal(SKCanvas c, float x, float y, float s, string col, float t = 0, int n = 4)
    {
        using var _ = c.At(x, y, s);
        if (t > 0)
            c.Fill(Oval(0, -80, 150, 130), Tone(col, .5f), .45f * t, 40);
        for (int i = 0; i < n; i++)
        {
            float r = -32 + i * 64f / (n - 1);
            float h = 150 + i * 71 % 90;
            using (c.At(r * .9f, 0, rot: r))
            {
                c.Cut(
                    Poly(3, -27, 8, -30, -h * .78f, 0, -h, 30, -h * .78f, 27, 8),
                    Tone(col, t * .4f + i % 2 * .12f),
                    6
                );
                c.Cut(Poly(2, -8, 8, -10, -h * .74f, 0, -h, 30, -h * .78f, 27, 8), Tone(col, -.16f + t * .4f), 1);
            }
        }
    }

    /// <summary>Glow worms on threads; t lights them.</summary>
    public static void GlowWorms(SKCanvas c, float x, float y, float w, float t = 0)
    {
        for (int i = 0; i < 9; i++)
        {
            float u = x + i * w / 8;
            float l = 60 + i * 61 % 130;
            c.Thread(u, -40, y + l);
            for (int j = 0; j < 3; j++)
            {
                float v = y + l - j * 34;
                c.Fill(Oval(u, v, 17), "#FFF0B0", .3f + .5f * t, 7);
                c.Cut(Oval(u, v, 6.5f + 3 * t), "#FFF3C4", 1.5f, null, 0);
            }
        }
    }

    public static WorldScene Scene =>
        new(
            "UndergroundCave",
            "Crystal cave",
            "violet darkness, aqua lake, honey light",
            [
                Sky("#C98BC4", "#6A4E9E", 900),
                Sheet(c =>
                {
                    c.Fill(Oval(960, 360, 460, 300), "#FFC2C4", .75f, 90);
                    using (c.Far("#C98BC4", .35f))
                    {
                        Crystal(c, 560, 800, 1.1f, Colour.Lilac, 0, 4);
                        Crystal(c, 740, 850, .8f, Colour.Marigold, 0, 3);
                        Crystal(c, 1200, 850, .8f, Colour.Teal, 0, 3);
                        Crystal(c, 1370, 800, 1.2f, Colour.Rose, 0, 4);
                    }
                    c.TornWide(
                        Craft.Minus(
                            Box(-80, -80, 2080, 1400, 0),
                            Blob(
                                "520 200, 760 60, 1180 50, 1420 200, 1500 480, 1420 760, 1100 840, 760 830, "
                                    + "480 720, 430 430"
                            )
                        ),
                        "#7568B0",
                        10,
                        8,
                        Dots("#8C80C2", 6, 70, .5f)
                    );
                    c.TornWide(
                        Craft.Minus(
                            Box(-80, -80, 2080, 1400, 0),
                            Blob(
                                "330 160, 620 -10, 1300 -30, 1600 160, 1700 520, 1600 880, 1150 960, 700 950, "
                                    + "300 840, 220 460"
                            )
                        ),
                        "#564A92",
                        12,
                        8,
                        Flecks("#7568B0", 120, 7)
                    );
                }),
                Tap(
                    "glow-worms",
                    "shine",
                    (c, t) =>
                    {
                        GlowWorms(c, 520, 0, 330, t);
                        GlowWorms(c, 1110, 0, 300, t);
                    }
                ),
                Sheet(c =>
                {
                    for (int i = 0; i < 13; i++)
                    {
                        float x = 40 + i * 156;
                        float h = 130 + i * 83 % 170;
                        if (x is > 640 and < 1280)
                            h *= .5f;
                        c.Cut(
                            D($"M{x - 52} -20 Q{x - 20} {h * .5f} {x} {h} Q{x + 22} {h * .5f} {x + 56} -20Z"),
                            i % 2 == 0 ? "#463B80" : "#51458C",
                            10,
                            Stripes("#6A5DA6", 4, 18, 0, .4f)
                        );
                    }
                    c.Cut(
                        D("M300 880 Q620 820 980 830 Q1400 830 1640 890 Q1560 1010 980 1020 Q420 1016 300 880Z"),
                        "#3F9CA6",
                        4,
                        Stripes(Colour.Cream, 4, 26, 90, .4f)
                    );
                }),
                Tap(
                    "cave newt",
                    "dips its nose",
                    (c, t) =>
                    {
                        using var _ = c.At(1020, 926 + 8 * t, 1.2f);
                        c.Cut(Strip(D("M-130 10 Q-70 -14 0 0 Q40 8 70 -4"), 27), "#F5C7C0", 5);
                        c.Cut(Oval(84, -10, 40, 27), "#F5C7C0", 4);
                        foreach (int k in new[] { -1, 1 })
                            for (int i = 0; i < 3; i++)
                                c.Cut(
                                    Strip(Line(54, -12 + k * 14, 30 - i * 8, -12 + k * (30 + i * 5)), 6),
                                    Colour.Coral,
                                    2
                                );
                        Faces.Eye(c, 96, -16, 6, t > .5f ? "happy" : "open");
                        Faces.Lips(c, 108, -2, 7, "smile");
                    }
                ),
                Tap("blue crystals", "light up", (c, t) => Crystal(c, 330, 900, 1.46f, Colour.Egg, t, 5)),
                Game(
                    "bat racer",
                    "loops",
                    (c, t) =>
                    {
                        c.Thread(900, -40, 340);
                        c.Thread(1020, -40, 340);
                        Zoo.Bat(c, 960, 470, 2.1f, "#8A5FA8", t);
                        c.Cut(Strip(D("M878 404 Q960 352 1042 404"), 18), Colour.Coral, 4);
                        foreach (int k in new[] { -1, 1 })
                        {
                            c.Cut(Oval(960 + k * 33, 376, 31), Colour.Marigold, 4);
                            c.Cut(Oval(960 + k * 33, 376, 21), Colour.Egg, 1.5f);
                        }
                        PlaySign(c, 960, 700, 1, 0, t);
                        c.Thread(930, 570, 634);
                        c.Thread(990, 570, 634);
                    }
                ),
                Tap(
                    "little bats",
                    "wake up",
                    (c, t) =>
                    {
                        foreach (
                            var (x, y, k) in new[]
                            {
                                (560f, 260f, "#6E5AA8"),
                                (1600f, 300f, "#A85F8A"),
                                (1720f, 400f, "#6E5AA8"),
                            }
                        )
                            using (c.At(x, y, .8f))
                            {
                                c.Thread(0, -600, -40);
                                c.Scale(1, t > .5f ? 1 : -1);
                                Zoo.Bat(c, 0, 0, 1, k, t, t > .5f ? "open" : "shut");
                            }
                    }
                ),
                Tap("pink crystals", "light up", (c, t) => Crystal(c, 1600, 920, 1.3f, Colour.Rose, t, 4)),
                Sheet(c =>
                    c.TornWide(
                        Blob(
                            "-80 1000, 260 980, 600 1040, 960 1060, 1300 1050, 1660 990, 2000 960, 2000 1320, "
                                + "-80 1320"
                        ),
                        "#3F3576",
                        13,
                        8,
                        Flecks("#6A5DA6", 120, 8)
                    )
                ),
                Tap(
                    "stone chimes",
                    "ring",
                    (c, t) =>
                    {
                        using var _ = c.At(620, 1120, 1.1f);
                        c.Ground(0, 0, 300);
                        c.Cut(Box(-150, -220, 14, 224, 4), Colour.Bark, 5);
                        c.Cut(Box(136, -220, 14, 224, 4), Colour.Bark, 5);
                        c.Cut(Box(-164, -232, 328, 20, 8), Colour.Kraft, 5);
                        string[] k = [Colour.Lilac, Colour.Egg, Colour.Rose, Colour.Marigold, Colour.Cream];
                        for (int i = 0; i < 5; i++)
                            using (c.At(-100 + i * 50, -214, rot: 9 * MathF.Sin(t * 9 + i)))
                            {
                                c.Ink(Line(0, 0, 0, 30), Colour.Cream, 3);
                                c.Cut(Poly(7, -16, 26, 16, 26, 12, 150 - i * 18, -12, 154 - i * 18), k[i], 5);
                            }
                        Notes(c, 0, -260, t);
                    }
                ),
                Tap(
                    "mushrooms",
                    "glow",
                    (c, t) =>
                    {
                        foreach (
                            var (x, s, k) in new[]
                            {
                                (1240f, .8f, Colour.Marigold),
                                (1350f, .58f, Colour.Coral),
                                (1140f, .46f, Colour.Egg),
                            }
                        )
                        {
                            if (t > 0)
                                c.Fill(Oval(x, 1070, 110 * s, 90 * s), k, .5f * t, 30);
                            Props.Mushroom(c, x, 1130, s, k);
                        }
                    }
                ),
                Tap(
                    "lantern",
                    "flares up",
                    (c, t) =>
                    {
                        using var _ = c.At(1560, 1130, 1.56f);
                        c.Fill(Oval(0, -70, 120 + 60 * t, 110 + 50 * t), "#FFDf94", .4f + .25f * t, 34);
                        c.Ground(0, 0, 110);
                        c.Cut(Strip(D("M-30 -130 Q0 -186 30 -130"), 8), Colour.Marigold, 3);
                        c.Cut(Box(-46, -136, 92, 20, 6), Colour.Marigold, 4);
                        c.Cut(Box(-46, -16, 92, 20, 6), Colour.Marigold, 4);
                        using (c.InHole(Box(-36, -116, 72, 100, 6), "#FFF0B8", 4))
                            c.Cut(D($"M0 {-90 - 14 * t} Q26 -50 0 -24 Q-26 -50 0 {-90 - 14 * t}Z"), Colour.Coral, 2);
                    }
                ),
                Fact(900, 1120, 130, 70),
                Fact(360, 1090, 130, 70, 2),
                Sheet(c =>
                {
                    Crystal(c, 60, 1250, 1.6f, "#2C2A5C", 0, 4);
                    Crystal(c, 1860, 1260, 1.7f, "#2C2A5C", 0, 4);
                }),
            ],
            .5f,
            .28f,
            .7f
        );
}
