using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "underground" and everything in it. Colours: cocoa, lamp light.</summary>
public static class UndergroundWorld
{
    static void Burrow(SKCanvas c, SKPath p, string col, Action inside)
    {
        using var r = Strip(p, 26);
        c.Cut(r, "#6B4350", 4);
        using var _ = c.InHole(p, col, 13);
        c.Fill(
            Oval(p.Bounds.MidX, p.Bounds.Top + p.Bounds.Height * .3f, p.Bounds.Width * .46f, p.Bounds.Height * .5f),
            "#FFE9B0",
            .5f,
            40
        );
        inside();
    }

    // What lies in the ground: pebbles, and shells of a sea that was here once.
    static void BuriedThings(SKCanvas c)
    {
        string[] stones = ["#C99B7C", "#8C6A78", "#D9B48C", "#A9808A"];
        for (int i = 0; i < 46; i++)
        {
            float x = i * 347 % 1900;
            float y = 320 + i * 211 % 860;
            float r = 9 + i * 7 % 15;
            c.Cut(Oval(x, y, r * 1.4f, r), stones[i % stones.Length], 3);
        }
        foreach (var (x, y, r) in new[] { (1130f, 560f, 46f), (640f, 386f, 34f), (1240f, 1080f, 40f) })
        {
            c.Cut(Scallop(x, y, r, 14, .05f), "#E9C9A0", 5);
            c.Ink(
                D(
                    $"M{x} {y} q{r * .3f} {-r * .3f} {r * .36f} {r * .1f} q{-r * .1f} {r * .5f} {-r * .6f} {r * .3f} "
                        + $"q{-r * .5f} {-r * .5f} {r * .06f} {-r} q{r * .7f} {-r * .1f} {r * .82f} {r * .6f}"
                ),
                "#A8694F",
                5
            );
        }
    }

    static void Lantern(SKCanvas c, float x, float y)
    {
        c.Fill(Oval(x, y, 66), "#FFF3C4", .7f, 24);
        c.Ink(Line(x, y - 120, x, y - 20), Colour.Bark, 4);
        c.Cut(Oval(x, y, 19, 23), Colour.Marigold, 5, Stripes(Colour.Coral, 3, 12, 90, .6f));
        c.Cut(Box(x - 10, y - 27, 20, 8, 3), Colour.Bark, 2);
    }

    // In the dark only its eyes are seen.
    static void OwlAtHome(SKCanvas c, float t)
    {
        if (t > .3f)
        {
            c.Cut(Blob(1466, 440, 1470, 366, 1478, 332, 1508, 346, 1538, 332, 1546, 366, 1550, 440), Colour.Kraft, 4);
            c.Cut(Oval(1508, 416, 24, 26), Colour.Sand, 2, Dots(Colour.Kraft, 3, 12));
        }
        foreach (int side in new[] { -1, 1 })
        {
            c.Cut(Oval(1508 + side * 17, 372, 17), Colour.Cream, 2);
            Faces.Eye(c, 1508 + side * 17, 372, 9, t > .3f ? "open" : "closed");
        }
        if (t > .3f)
            c.Cut(Poly(2, 1500, 384, 1516, 384, 1508, 400), Colour.Marigold, 2);
    }

    /// <summary>An earthworm; t stretches it. 480 × 280.</summary>
    public static void Earthworm(SKCanvas c, float x, float y, float s, string col, float t = 0)
    {
        using var _ = c.At(x, y, s);
        float w = MathF.Sin(t * 8) * 26;
        c.Cut(
            Strip(D($"M-250 60 Q-200 {-40 + w} -130 20 Q-60 {90 - w} 0 10 Q50 -70 110 -70"), 66),
            col,
            7,
            Stripes(Tone(col, -.18f), 7, 34, 14, .5f)
        );
        c.Cut(Oval(136, -92, 62, 58), Tone(col, .08f), 6);
        AreaParts.Face(c, 142, -98, 14, t > .5f ? "happy" : "open", t > .5f ? "open" : "smile", 1.8f);
        c.Cut(D("M84 -136 Q88 -180 140 -182 Q188 -180 192 -136 Q136 -154 84 -136Z"), Colour.Marigold, 5);
        c.Cut(Oval(138, -168, 15), Colour.Cream, 3);
    }

    public static WorldScene Scene =>
        new(
            "Underground",
            "Under the ground",
            "strata of cocoa and terracotta with warm lamp-lit rooms",
            [
                Sky("#A9D6D2", "#E9EFC8", 200),
                Sheet(c =>
                {
                    Props.Cloud(c, 560, 90, .6f);
                    c.TornWide(
                        Blob(-80, 196, 300, 180, 760, 200, 1200, 180, 1600, 196, 2000, 180, 2000, 1320, -80, 1320),
                        "#7FAE5A",
                        12,
                        8,
                        Leaves(Colour.Moss, 40, .5f)
                    );
                    string[] k = ["#B5714F", "#8F5058", "#D08F58", "#7A4A5A", "#B0654C", "#5F3F5C"];
                    float[] y = [238, 400, 560, 730, 890, 1050];
                    for (int i = 0; i < 6; i++)
                        c.TornWide(
                            Blob(
                                -80,
                                y[i],
                                300,
                                y[i] + 26 - i % 2 * 40,
                                800,
                                y[i] - 16 + i % 2 * 34,
                                1300,
                                y[i] + 24 - i % 2 * 40,
                                2000,
                                y[i] - 6,
                                2000,
                                1320,
                                -80,
                                1320
                            ),
                            k[i],
                            8,
                            6,
                            i % 2 == 0 ? Flecks(Tone(k[i], .3f), 130, 8) : Dots(Tone(k[i], .2f), 6, 70, .5f)
                        );
                    BuriedThings(c);
                }),
                Tap(
                    "vegetables",
                    "wiggle",
                    (c, t) =>
                    {
                        for (int i = 0; i < 5; i++)
                            using (c.At(360 + i * 96, 206 + i % 2 * 8, rot: 8 * MathF.Sin(t * 8 + i)))
                            {
                                for (int j = -1; j <= 1; j++)
                                    using (c.At(0, 0, rot: j * 26))
                                        c.Cut(D("M-7 4 Q-14 -40 0 -66 Q14 -40 7 4Z"), Colour.Moss, 3);
                                if (i % 2 == 0)
                                {
                                    c.Cut(
                                        D("M-25 0 Q0 -14 25 0 Q22 70 0 126 Q-22 70 -25 0Z"),
                                        Colour.Coral,
                                        5,
                                        Stripes(Tone(Colour.Coral, -.2f), 4, 22, 90, .5f)
                                    );
                                }
                                else
                                    c.Cut(
                                        D(
                                            "M-36 10 Q-40 -14 0 -14 Q40 -14 36 10 Q34 50 4 62 L0 92 L-4 62 Q-34 50 -36 10Z"
                                        ),
                                        "#D65C88",
                                        5
                                    );
                            }
                    }
                ),
                Tap(
                    "tree root",
                    "the owl's lamp lights",
                    (c, t) =>
                    {
                        using var _ = c.At(130, 0);
                        Props.Tree(c, 1560, 210, .62f, Colour.Moss);
                        c.Cut(
                            Strip(
                                D(
                                    "M1560 196 Q1540 300 1600 400 M1560 200 Q1480 280 1440 300 M1566 220 Q1660 300 1720 310 M1580 340 Q1660 400 1690 470"
                                ),
                                22
                            ),
                            "#6B4350",
                            5
                        );
                        Burrow(c, Oval(1508, 372, 58, 54), t > .3f ? "#FFDF95" : "#4A3146", () => OwlAtHome(c, t));
                    }
                ),
                Tap(
                    "mole's room",
                    "the mole plays the piano",
                    (c, t) =>
                        Burrow(
                            c,
                            Box(110, 440, 470, 300, 110),
                            "#E9B984",
                            () =>
                            {
                                c.Cut(Box(90, 690, 520, 60, 0), "#B4736A", 3, Check(Colour.Cream, 30, .2f));
                                c.Cut(Box(330, 560, 200, 130, 8), Colour.Plum, 6, Wood(Colour.Ink, 12, .3f));
                                c.Cut(Box(320, 616, 220, 26, 4), Colour.Cream, 3, Stripes(Colour.Ink, 7, 20, 0, .9f));
                                Zoo.Sit(c, 244, 694, .84f, Zoo.Mole, t, .5f);
                                Notes(c, 430, 626, t);
                            }
                        )
                ),
                Tap(
                    "ants' larder",
                    "the ants march",
                    (c, t) =>
                        Burrow(
                            c,
                            Box(1300, 480, 500, 230, 110),
                            "#F0C88C",
                            () =>
                            {
                                c.Cut(Box(1280, 664, 540, 60, 0), "#B4736A", 3);
                                c.Cut(Box(1330, 556, 440, 12, 3), Colour.Kraft, 3);
                                for (int i = 0; i < 6; i++)
                                    c.Cut(
                                        i % 2 == 0 ? Oval(1370 + i * 70, 534, 23) : Box(1350 + i * 70, 508, 40, 50, 8),
                                        new[] { Colour.Coral, Colour.Leaf, Colour.Marigold }[i % 3],
                                        4
                                    );
                                for (int i = 0; i < 4; i++)
                                {
                                    float u = 1370 + i * 100 + 40 * t;
                                    float v = 652 - 8 * MathF.Abs(MathF.Sin(t * 12 + i));
                                    foreach (int k in new[] { -18, 0, 18 })
                                        c.Ink(Line(u + k, v, u + k * 1.3f, v + 18), Colour.Ink, 4);
                                    c.Cut(Oval(u - 24, v, 17, 13), "#5F3F4C", 3);
                                    c.Cut(Oval(u, v - 2, 11), "#5F3F4C", 3);
                                    c.Cut(Oval(u + 24, v - 8, 18), "#7A4A5A", 3);
                                    Faces.Eye(c, u + 29, v - 10, 5.5f, "open");
                                    c.Cut(Oval(u - 4, v - 30, 17, 13), i % 2 == 0 ? Colour.Leaf : Colour.Coral, 3);
                                }
                            }
                        )
                ),
                Game(
                    "worm in its tunnel",
                    "wriggles",
                    (c, t) =>
                    {
                        using var r = D("M560 900 Q760 780 960 830 Q1180 880 1360 800");
                        Burrow(
                            c,
                            Strip(r, 250),
                            "#F2CF98",
                            () =>
                            {
                                foreach (var (x, y) in new[] { (668f, 812f), (800f, 776f), (1150f, 800f) })
                                    Lantern(c, x, y);
                                Props.Mushroom(c, 640, 976, .42f);
                                Earthworm(c, 912, 886, .8f, "#E8807A", t);
                            }
                        );
                        PlaySign(c, 1270, 826, .95f, 0, t);
                    }
                ),
                Tap(
                    "fossil",
                    "the old fish winks",
                    (c, t) =>
                    {
                        using var _ = c.At(300, 930, 1.1f);
                        c.Cut(
                            Blob(-150, 0, -110, -84, 0, -100, 120, -80, 160, 0, 110, 76, 0, 92, -110, 76),
                            "#C9A58C",
                            6,
                            Flecks(Colour.Cream, 50, 6)
                        );
                        for (int i = 0; i < 6; i++)
                            c.Ink(D($"M{-50 + i * 22} -38 Q{-60 + i * 22} 0 {-50 + i * 22} 38"), Colour.Cream, 8);
                        c.Ink(Line(-110, 0, 70, 0), Colour.Cream, 9);
                        c.Ink(D("M-110 0 L-140 -30 M-110 0 L-140 30"), Colour.Cream, 9);
                        c.Cut(D("M66 -36 Q126 -34 132 0 Q126 36 66 36Z"), Colour.Cream, 3);
                        if (t > .4f)
                            Faces.Eye(c, 96, -6, 11, "open");
                        else
                            c.Hole(Oval(96, -6, 10), "#7A4A4A", 3);
                    }
                ),
                Tap(
                    "badger",
                    "looks up from its book",
                    (c, t) =>
                        Burrow(
                            c,
                            Box(1330, 900, 470, 240, 110),
                            "#E9B984",
                            () =>
                            {
                                c.Cut(Box(1300, 1096, 540, 60, 0), "#B4736A", 3);
                                c.Cut(Box(1390, 1000, 170, 100, 24), Colour.Teal, 6, Dots(Colour.Egg, 5, 26));
                                Zoo.Sit(
                                    c,
                                    1476,
                                    1100,
                                    .8f,
                                    Zoo.Badger,
                                    t,
                                    .2f,
                                    () =>
                                    {
                                        c.Cut(
                                            Poly(3, -44, -66, 0, -56, 44, -66, 44, -16, 0, -6, -44, -16),
                                            Colour.Coral,
                                            4
                                        );
                                        c.Cut(
                                            Poly(2, -38, -70, 0, -60, 38, -70, 38, -24, 0, -14, -38, -24),
                                            Colour.Cream,
                                            1
                                        );
                                    }
                                );
                                c.Cut(Box(1640, 1010, 12, 90, 2), Colour.Kraft, 3);
                                c.Cut(
                                    Poly(8, 1606, 1016, 1686, 1016, 1668, 960, 1624, 960),
                                    t > .3f ? "#FFE9A0" : Colour.Marigold,
                                    5
                                );
                            }
                        )
                ),
                Tap(
                    "gems",
                    "glint",
                    (c, t) =>
                    {
                        foreach (
                            var (x, y, k, s) in new[]
                            {
                                (700f, 1080f, Colour.Egg, 1f),
                                (790f, 1110f, Colour.Lilac, 1.3f),
                                (890f, 1084f, Colour.Coral, .9f),
                            }
                        )
                            using (c.At(x, y, s * (1 + .14f * t), 8))
                            {
                                c.Cut(Poly(3, -34, -20, -16, -44, 16, -44, 34, -20, 0, 36), k, 5);
                                c.Cut(Poly(2, -16, -20, 0, -44, 16, -20, 0, 36), Tone(k, .4f), 1);
                            }
                    }
                ),
                Fact(1100, 1060, 140, 80),
                Fact(860, 500, 150, 90, 3),
                Sheet(c =>
                {
                    c.Cut(Blob(-80, 1320, -60, 1130, 60, 1100, 190, 1200, 240, 1320), "#3A2A42", 13);
                    c.Cut(Blob(1740, 1320, 1790, 1200, 1890, 1140, 2000, 1140, 2000, 1320), "#3A2A42", 13);
                }),
            ],
            .5f,
            .1f,
            .9f
        );
}
