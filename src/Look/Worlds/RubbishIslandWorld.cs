using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The island of rubbish, dirty or clean. Colours: mauve, apricot.</summary>
public static class RubbishIslandWorld
{
    /// <summary>
    /// One heap; kind 0 tins, 1 tyres and bags, 2 washing machine and TV. clean &gt; 0: grass and flowers
    /// instead. 490 × 180.
    /// </summary>
    public static void RubbishItem(SKCanvas c, float x, float y, float s, int kind, float t = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 420);
                Cut(
                    c,
                    Blob(-220, 8, -180, -70, -90, -130, 10, -160, 110, -120, 190, -60, 220, 8),
                    "#8E7E9C",
                    7,
                    Flecks("#B9A9C0", 60, 8)
                );
                float j(int i) => -44 * t * MathF.Abs(MathF.Sin(i * 1.7f + 1));
                void Tin(float a, float b, float r, string col, int i) =>
                    At(
                        c,
                        a,
                        b + j(i),
                        1,
                        r,
                        () =>
                        {
                            Cut(c, Box(-28, -64, 56, 68, 5), "#B8B4BE", 5, Stripes(Colour.Cream, 4, 16, 90, .5f));
                            Cut(c, Box(-28, -50, 56, 38, 2), col, 1.5f);
                            Cut(c, Oval(0, -64, 28, 8), "#8E8A9C", 2);
                            if (i % 2 == 0)
                                At(c, 24, -66, 1, 60, () => Cut(c, Oval(10, -16, 25, 10), "#C9C6CC", 3));
                        }
                    );
                void Tyre(float a, float b, float r, int i)
                {
                    Cut(
                        c,
                        Craft.Minus(Oval(a, b + j(i), r), Oval(a, b + j(i), r * .5f)),
                        "#453C56",
                        6,
                        (k, q) =>
                        {
                            for (int n = 0; n < 18; n++)
                                Ink(
                                    k,
                                    Line(
                                        a + MathF.Cos(n * .349f) * r * .82f,
                                        b + j(i) + MathF.Sin(n * .349f) * r * .82f,
                                        a + MathF.Cos(n * .349f) * r,
                                        b + j(i) + MathF.Sin(n * .349f) * r
                                    ),
                                    Colour.Lilac,
                                    4,
                                    .4f
                                );
                        }
                    );
                }
                if (kind == 0)
                {
                    Tin(-110, -20, -14, Colour.Coral, 0);
                    Tin(-30, -70, 6, Colour.Teal, 1);
                    Tin(60, -40, 20, Colour.Marigold, 2);
                    Tin(120, -4, 80, Colour.Coral, 3);
                    Cut(c, D("M-170 6 Q-176 -70 -148 -76 V-104 H-130 V-76 Q-104 -66 -110 6Z"), "#8FC4AE", 5);
                }
                else if (kind == 1)
                {
                    Tyre(-90, -60, 74, 1);
                    Tyre(70, -50, 64, 2);
                    Cut(
                        c,
                        D("M-40 4 C-70 -60 -40 -110 0 -122 L-14 -146 L22 -140 L14 -120 C54 -104 66 -50 44 4Z"),
                        "#6B5B86",
                        7
                    );
                    Tin(150, 2, 12, Colour.Marigold, 4);
                }
                else
                {
                    At(
                        c,
                        -70,
                        0,
                        1,
                        -7,
                        () =>
                        {
                            Cut(c, Box(-76, -168 + j(1), 152, 170, 10), Tone(Colour.Cream, -.08f), 7);
                            Hole(
                                c,
                                Oval(0, -78 + j(1), 50),
                                "#6C93A8",
                                8,
                                () =>
                                {
                                    for (int i = 0; i < 3; i++)
                                        Cut(
                                            c,
                                            Oval(-20 + i * 20, -54 + i % 2 * 8, 17),
                                            new[] { Colour.Coral, Colour.Marigold, Colour.Lilac }[i],
                                            2
                                        );
                                }
                            );
                            Brad(c, -52, -146 + j(1), 7);
                            Cut(c, Box(0, -154 + j(1), 56, 14, 4), Colour.Teal, 1.5f);
                        }
                    );
                    At(
                        c,
                        90,
                        0,
                        1,
                        8,
                        () =>
                        {
                            Cut(c, Strip(D("M-10 -100 L-34 -150 M10 -100 L36 -146"), 6), Colour.Kraft, 2);
                            Cut(c, Box(-72, -106 + j(2), 144, 108, 12), Colour.Bark, 7, Wood(Colour.Ink, 9, .3f));
                            Hole(
                                c,
                                Box(-56, -90 + j(2), 92, 76, 12),
                                "#5E7F86",
                                6,
                                () =>
                                {
                                    Props.Flower(c, -10, -16 + j(2), 1.2f, Colour.Marigold);
                                }
                            );
                        }
                    );
                }
            }
        );

    /// <summary>Three hungry bins sort glass, paper and tins. 600 × 310.</summary>
    public static void Muncher(SKCanvas c, float x, float y, float s, float t = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 620);
                Cut(c, Box(-300, -52, 600, 44, 12), "#5B4A68", 7, Stripes(Colour.Marigold, 16, 44, 30, .6f));
                foreach (float u in new[] { -220f, 0f, 220f })
                    AreaParts.Wheel(c, u, -8, 36, Colour.Ink, t * 70, 6);
                string[] k = [Colour.Teal, Colour.Marigold, Colour.Coral];
                for (int i = 0; i < 3; i++)
                {
                    float u = -196 + i * 196;
                    float o = t * (i == 1 ? 1 : .7f);
                    At(
                        c,
                        u,
                        -210 - 46 * o,
                        1,
                        -9 * o,
                        () =>
                        {
                            Cut(
                                c,
                                D("M-88 8 Q-84 -62 0 -66 Q84 -62 88 8Z"),
                                Tone(k[i], .1f),
                                6,
                                Stripes(Tone(k[i], -.12f), 5, 24, 0, .4f)
                            );
                            Faces.Eye(c, -28, -30, 14, t > .5f ? "happy" : "open");
                            Faces.Eye(c, 28, -30, 14, t > .5f ? "happy" : "open");
                        }
                    );
                    Cut(c, Box(-80 + u, -206 - 46 * o, 160, 34 + 46 * o, 4), "#7A2B3C", 1);
                    Cut(c, Oval(u, -182, 52, 2 + 24 * o), Colour.Rose, 2);
                    Cut(
                        c,
                        Poly(7, u - 90, -190 + 6 * o, u + 90, -190 + 6 * o, u + 78, -46, u - 78, -46),
                        k[i],
                        7,
                        Stripes(Tone(k[i], -.15f), 5, 26, 0, .4f)
                    );
                    Cut(c, Oval(u, -116, 44), Colour.Cream, 4);
                    if (i == 0)
                        Cut(
                            c,
                            D(
                                $"M{u - 18} -84 V-122 Q{u - 8} -130 {u - 8} -148 H{u + 8} Q{u + 8} -130 {u + 18} -122 V-84Z"
                            ),
                            Colour.Moss,
                            2
                        );
                    else if (i == 1)
                    {
                        Cut(c, Poly(3, u - 24, -142, u + 18, -144, u + 24, -90, u - 18, -88), Colour.Egg, 2);
                        Ink(c, D($"M{u - 12} -128 h22 M{u - 10} -114 h22 M{u - 8} -102 h18"), Colour.Teal, 3);
                    }
                    else
                    {
                        Cut(c, Box(u - 17, -142, 34, 52, 4), "#A7A2B2", 2);
                        Cut(c, Box(u - 17, -130, 34, 24, 1), Colour.Coral, 1);
                    }
                }
            }
        );

    public static WorldScene Scene(bool clean)
    {
        string g1 = clean ? "#B9D68E" : "#E3C08A";
        string g2 = clean ? "#8DBE6B" : "#C99A7C";
        string g3 = clean ? "#66A268" : "#7C6C8A";
        return new(
            "Zeridodoz",
            "The island that wants tidying",
            clean ? "clean: fresh lime and sky" : "dusty mauve and apricot; every cleaned heap turns green",
            [
                Sky(clean ? "#A9DCDC" : "#C7A9B4", clean ? "#F5F0C8" : "#F7DDA6", 700),
                Sheet(c =>
                {
                    if (clean)
                        Props.Sun(c, 520, 220, 88);
                    foreach (var (x, y, s) in new[] { (700f, 190f, 1f), (1330f, 230f, 1.1f), (360f, 330f, .7f) })
                        Props.Cloud(c, x, y, s, -40, clean ? Colour.Cream : "#CDB9CB");
                    Waves(c, 610, clean ? "#69B7B6" : "#8FA79E", 40, 170, 16);
                    Waves(c, 680, clean ? "#4BA0A6" : "#6F8E8E", 110, 190, 18);
                    Craft.TornWide(
                        c,
                        D(
                            "M60 800 C160 690 360 640 560 560 C720 470 880 400 1000 400 C1130 400 1230 500 1400 580 C1580 640 1760 690 1860 800 L2000 1320 H-80Z"
                        ),
                        g1,
                        12,
                        9,
                        clean ? Leaves(Colour.Leaf, 50, .5f) : Flecks("#C99A7C", 120, 9)
                    );
                }),
                Tap(
                    "newspaper planes",
                    "loop",
                    (c, t) =>
                    {
                        foreach (var (x, y, s, r) in new[] { (1560f, 400f, 1.1f, -14f), (1700f, 520f, .8f, 8f) })
                        {
                            Thread(c, x, -40, y - 20);
                            At(
                                c,
                                x,
                                y - 50 * MathF.Sin(t * 3.1f),
                                s,
                                r + 360 * t,
                                () =>
                                {
                                    Cut(
                                        c,
                                        Poly(3, -110, -30, 100, 0, -70, 34),
                                        "#EFE4CE",
                                        6,
                                        Stripes("#8E8296", 3, 12, 90, .5f)
                                    );
                                    Cut(
                                        c,
                                        Poly(2, -84, 6, 100, 0, -60, 62),
                                        "#D9CBB4",
                                        4,
                                        Stripes("#8E8296", 3, 12, 90, .5f)
                                    );
                                }
                            );
                        }
                    }
                ),
                Tap(
                    "top of the island",
                    clean ? "a squirrel looks out of the tree" : "the tins clatter",
                    (c, t) =>
                    {
                        if (clean)
                        {
                            Zoo.Head(
                                c,
                                1020 + 104 * t,
                                270,
                                .66f,
                                Zoo.Squirrel,
                                t > .8f ? "happy" : "open",
                                rot: 16 * t
                            );
                            Props.Tree(c, 960, 500, 1.15f, Colour.Moss, 0);
                            Props.Flower(c, 860, 500, 1, Colour.Coral);
                        }
                        else
                        {
                            RubbishItem(c, 960, 480, .8f, 0, t);
                            AreaParts.Flag(c, 960, 380, 110, Colour.Teal, 66);
                        }
                    }
                ),
                Tap(
                    "left heap",
                    clean ? "a hedgehog looks over the bush" : "the tyres hop",
                    (c, t) =>
                    {
                        if (clean)
                        {
                            Zoo.Head(c, 500, 676 - 104 * t, .66f, Zoo.Hedgehog, t > .8f ? "happy" : "open");
                            Props.Bush(c, 470, 740, 1, Colour.Leaf);
                            Props.Tree(c, 330, 760, .9f, Tone(Colour.Leaf, -.1f), 2);
                        }
                        else
                            RubbishItem(c, 430, 750, 1.06f, 1, t);
                    }
                ),
                Tap(
                    "right heap",
                    clean ? "the washing swings" : "the machine rumbles",
                    (c, t) =>
                    {
                        if (clean)
                        {
                            Village.WashLine(c, 1470, 760, 1, new PieceLook(t));
                        }
                        else
                            RubbishItem(c, 1490, 750, 1.1f, 2, t);
                    }
                ),
                Sheet(c =>
                    Craft.TornWide(
                        c,
                        Blob(
                            "-80 900, 260 860, 620 850, 960 800, 1300 850, 1660 850, 2000 900, 2000 1320, " + "-80 1320"
                        ),
                        g2,
                        13,
                        9,
                        clean ? Leaves(Colour.Moss, 52, .4f) : Flecks("#E3C08A", 110, 8)
                    )
                ),
                Game(
                    "sorting bins",
                    "open their mouths",
                    (c, t) =>
                    {
                        PlaySign(c, 960, 640, 1, 90, t);
                        Muncher(c, 960, 1010, 1.14f, t);
                    }
                ),
                Tap(
                    "gull",
                    "brings a bottle cap",
                    (c, t) =>
                    {
                        Zoo.Bird(c, 340, 960, 1.2f, Zoo.Gull, t);
                        Cut(c, Scallop(438, 862, 17, 12, .08f), Colour.Coral, 3);
                    }
                ),
                Tap(
                    "guitar made of a tin",
                    "plays",
                    (c, t) =>
                        At(
                            c,
                            1690,
                            1030,
                            1.05f,
                            9,
                            () =>
                            {
                                Ground(c, 0, 0, 130);
                                Cut(c, Box(-11, -330, 22, 210, 4), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
                                Cut(
                                    c,
                                    Box(-62, -134, 124, 138, 16),
                                    Colour.Teal,
                                    8,
                                    Stripes(Colour.Egg, 8, 34, 90, .5f)
                                );
                                Hole(c, Oval(0, -74, 27), "#2E2446", 6);
                                foreach (int k in new[] { -1, 0, 1 })
                                    Ink(c, Line(k * 6, -320, k * 9, -16), Colour.Cream, 2.4f);
                                Notes(c, 0, -350, t);
                            }
                        )
                ),
                Sheet(c =>
                    Craft.TornWide(
                        c,
                        Blob("-80 1090, 300 1060, 700 1110, 1200 1120, 1600 1080, 2000 1060, 2000 1320, " + "-80 1320"),
                        g3,
                        13,
                        9,
                        clean ? Leaves(Colour.Pine, 52, .4f) : Flecks("#A08FAE", 90, 8)
                    )
                ),
                Tap(
                    "crab with a tin house",
                    "has somebody under its house",
                    (c, t) =>
                        At(
                            c,
                            560,
                            1130,
                            1,
                            () =>
                            {
                                Ground(c, 0, 0, 150);
                                BothSides(
                                    c,
                                    () =>
                                    {
                                        Cut(c, Strip(D("M30 -18 L70 2 M26 -24 L78 -16"), 9), Colour.Coral, 3);
                                        Cut(c, Oval(74, -56, 21, 17), Colour.Coral, 4);
                                        Cut(c, Strip(D("M36 -30 L66 -46"), 10), Colour.Coral, 2);
                                    }
                                );
                                Cut(c, Oval(0, -30, 52, 30), Colour.Coral, 5);
                                Cut(c, Oval(-2, -64, 27, 19), Colour.Rose, 3);
                                AreaParts.Face(c, -2, -68, 5, t > .8f ? "happy" : "open");
                                At(
                                    c,
                                    -4,
                                    -44 - 50 * t,
                                    1,
                                    -8 - 14 * t,
                                    () =>
                                    {
                                        Cut(
                                            c,
                                            Box(-42, -72, 84, 74, 8),
                                            "#B8B4BE",
                                            6,
                                            Stripes(Colour.Cream, 4, 16, 90, .5f)
                                        );
                                        Cut(c, Box(-42, -54, 84, 36, 2), Colour.Marigold, 1);
                                    }
                                );
                                AreaParts.Face(c, 0, -24, 8.5f, t > .5f ? "happy" : "open");
                            }
                        )
                ),
                Fact(1330, 1120, 170, 90),
                Fact(240, 1100, 140, 80, 2),
                Sheet(c =>
                {
                    string f = clean ? "#1F4F4A" : "#4A4054";
                    Cut(
                        c,
                        Blob(-80, 1320, -60, 1120, 60, 1090, 170, 1160, 220, 1320),
                        f,
                        14,
                        clean ? Leaves("#3C7A58", 50, .5f) : Flecks("#6E6078", 30, 8)
                    );
                    Cut(
                        c,
                        Blob(1720, 1320, 1760, 1150, 1880, 1080, 2000, 1100, 2000, 1320),
                        f,
                        14,
                        clean ? Leaves("#3C7A58", 50, .5f) : Flecks("#6E6078", 30, 8)
                    );
                }),
            ],
            .4f,
            .14f
        );
    }
}
