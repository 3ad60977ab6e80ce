using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "australia" and everything in it. Colours: rust, turquoise.</summary>
public static class AustraliaWorld
{
    /// <summary>A wind pump; t turns the wheel. 250 × 570.</summary>
    public static void WindPump(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 170);
        c.Cut(
            Join(
                Strip(D("M-70 0 L-12 -430 M70 0 L12 -430"), 13),
                Strip(D("M-58 -90 L46 -190 M58 -90 L-46 -190 M-44 -200 L34 -300 M44 -200 L-34 -300"), 7)
            ),
            "#8E86A6",
            5
        );
        c.Cut(Poly(4, 20, -444, 130, -484, 130, -404), Colour.Coral, 4);
        for (int i = 0; i < 8; i++)
            using (c.At(0, -444, rot: i * 45 + 200 * t))
                c.Cut(
                    Poly(4, -12, -34, 12, -34, 36, -124, -26, -124),
                    i == 0 ? Colour.Marigold
                        : i % 2 == 0 ? Colour.Cream
                        : "#D5D0DC",
                    4
                );
        c.Cut(Oval(0, -444, 26), Colour.Coral, 4);
        c.Brad(0, -444, 8);
    }

    /// <summary>A robot kangaroo; t makes it hop. 320 × 510.</summary>
    public static void RobotRoo(SKCanvas c, float x, float y, float s, float t = 0, string col = Colour.Teal)
    {
        using var _ = c.At(x, y - 60 * t, s);
        c.Ground(0, 60 * t, 260);
        string d = Tone(col, -.25f);
        c.Cut(Strip(D("M-60 -60 Q-150 -40 -190 -6"), 34), d, 5, Stripes(col, 10, 26, 0, .8f));
        foreach (int k in new[] { 0, 1 })
        {
            c.Cut(
                Join(
                    Strip(D($"M{-34 + k * 46} -70 L{-58 + k * 46} -26"), 30),
                    Strip(D($"M{-58 + k * 46} -14 H{26 + k * 46}"), 24)
                ),
                k == 0 ? d : col,
                5
            );
            c.Brad(-38 + k * 46, -66, 7);
        }
        c.Cut(
            Blob(0, -270, 54, -244, 84, -150, 70, -60, 0, -34, -72, -60, -88, -150, -54, -244),
            col,
            9,
            Stripes(Tone(col, .2f), 4, 30, 90, .5f)
        );
        c.Cut(D("M-58 -150 Q0 -130 58 -150 Q64 -66 0 -54 Q-64 -66 -58 -150Z"), Tone(col, .35f), 5);
        Bots.Front.Draw(c, 0, -84, .001f, new Pose());
        string[] q = [Colour.Coral, Colour.Marigold, Colour.Lilac];
        for (int i = 0; i < 3; i++)
            c.Cut(Box(-46 + i * 32, -124, 27, 27, 6), q[i], 3);
        foreach (int m in new[] { -1, 1 })
            using (c.At(m * 62, -220, rot: m * (-36 - 60 * t)))
            {
                c.Cut(Strip(D("M0 0 V50"), 17), d, 4);
                c.Cut(Oval(0, 58, 16), Colour.Cream, 3);
                c.Brad(0, 0, 6);
            }
        c.BothSides(() =>
        {
            using var _ = c.At(34, -370, rot: 14);
            c.Cut(D("M-16 6 C-34 -50 -20 -120 2 -132 C24 -120 34 -50 18 6Z"), col, 5);
            c.Cut(D("M-7 0 C-16 -40 -10 -88 2 -100 C14 -88 18 -40 9 0Z"), Colour.Coral, 2);
        });
        c.Cut(Blob(0, -414, 62, -398, 88, -336, 66, -274, 0, -258, -66, -274, -88, -336, -62, -398), col, 7);
        c.Cut(Oval(0, -334, 66, 60), Tone(col, .4f), 3);
        using (c.InHole(Oval(0, -334, 56, 50), Colour.Cream, 6))
        {
            AreaParts.Face(c, 0, -344, 13, t > .5f ? "happy" : "open", t > .5f ? "open" : "smile", 1.7f);
        }
        using (c.At(0, -410))
            Faces.Curl(c, d, 1.1f);
    }

    /// <summary>A gum tree; guest draws who sits in it. 570 × 740.</summary>
    public static void GumTree(SKCanvas c, float x, float y, float s, Action? guest = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 190);
        c.Cut(
            Join(
                Strip(D("M0 0 Q-30 -160 10 -330 Q30 -450 10 -560"), 50),
                Strip(D("M6 -300 Q90 -360 150 -450"), 34),
                Strip(D("M-6 -200 Q-90 -250 -150 -350"), 28),
                Strip(D("M-6 -186 Q60 -226 142 -232"), 24)
            ),
            "#EFDCCB",
            8,
            Stripes("#C9A08E", 12, 62, 76, .5f)
        );
        foreach (
            var (a, b, r, k) in new[] { (-150f, -390f, 110f, -.08f), (170f, -480f, 120f, 0f), (10f, -600f, 140f, .1f) }
        )
            c.Cut(Leafy(a, b, r, r * .6f, 10, (int)r), Tone("#7FA58C", k), 8, Leaves("#A9C4A6", 34, .6f));
        guest?.Invoke();
        c.Cut(Leafy(150, -240, 38, 22, 8, 5), Tone("#7FA58C", .1f), 5);
    }

    // It has a heavy beak, and a stripe from the eye to the neck.
    static void Kookaburra(SKCanvas c, float x, float y, float s, float t)
    {
        Zoo.Bird(c, x, y, s, Zoo.Kooka with { Bill = "short" }, t);
        using var _ = c.At(x, y, s);
        c.Cut(D("M34 -110 Q14 -124 -2 -104 Q14 -92 33 -100Z"), Zoo.Kooka.Beak, 1);
        c.Cut(D("M60 -114 L116 -94 Q86 -82 60 -84Z"), Zoo.Kooka.Beak, 3);
        c.Ink(D("M62 -98 L108 -94"), Colour.Sand, 3, .8f);
    }

    public static WorldScene Scene =>
        new(
            "Australia",
            "Australian outback",
            "rust-red earth under a wide turquoise sky",
            [
                Sky("#6FC0C4", "#F6E5BC", 760),
                Sheet(c =>
                {
                    Props.Cloud(c, 520, 190, 1.5f);
                    Props.Cloud(c, 1060, 130, .8f);
                    Props.Cloud(c, 1490, 250, 1.2f);
                    c.TornWide(
                        D("M560 800 C600 660 640 590 740 580 C900 560 1040 566 1180 574 C1290 586 1340 680 1380 800Z"),
                        "#C4553A",
                        10,
                        8,
                        Stripes("#DB7A52", 8, 56, 4, .45f)
                    );
                    c.TornWide(
                        Blob(-80, 790, 300, 770, 800, 780, 1300, 770, 2000, 780, 2000, 1320, -80, 1320),
                        "#D9764A",
                        11,
                        8,
                        Flecks("#F0A06A", 150, 6)
                    );
                    foreach (
                        var (x, y, s) in new[]
                        {
                            (480f, 800f, .9f),
                            (660f, 812f, .7f),
                            (1340f, 806f, .8f),
                            (1460f, 800f, .6f),
                        }
                    )
                        c.Cut(Leafy(x, y, 60 * s, 30 * s, 8, (int)x), "#A9A862", 4, Leaves("#C6C27C", 24, .6f));
                }),
                Tap("wind pump", "turns", (c, t) => WindPump(c, 1270, 830, .9f, t)),
                Tap(
                    "tin house",
                    "the cat wakes on the roof",
                    (c, t) =>
                    {
                        using var _ = c.At(330, 830, .92f);
                        c.Ground(0, 0, 420);
                        c.Cut(Box(-170, -150, 340, 154, 4), "#F0CE98", 8, Stripes(Colour.Kraft, 4, 24, 0, .5f));
                        c.Cut(
                            Poly(5, -226, -146, -150, -250, 150, -250, 226, -146),
                            "#AEB4CC",
                            8,
                            Stripes("#8890B0", 6, 22, 0, .5f)
                        );
                        AreaParts.Pane(c, -100, -86, 62, 60, Colour.Teal);
                        AreaParts.Pane(c, 100, -86, 62, 60, Colour.Teal);
                        c.Cut(Craft.Arch(0, 4, 70, 122), Colour.Coral, 3);
                        foreach (int k in new[] { -206, 206 })
                            c.Cut(Box(k - 5, -146, 10, 150, 2), Colour.Cream, 3);
                        c.Cut(Box(230, -130, 100, 134, 8), "#AEB4CC", 6, Stripes("#8890B0", 5, 22, 90, .5f));
                        Zoo.Head(c, 40, -270 - 16 * t, .5f, Zoo.Cat, t > .3f ? "open" : "shut");
                    }
                ),
                Tap("emu", "runs on the spot", (c, t) => Zoo.Bird(c, 640, 930, 1.14f, Zoo.Emu, t)),
                Sheet(c =>
                    c.TornWide(
                        Blob(-80, 950, 300, 930, 800, 960, 1300, 950, 2000, 920, 2000, 1320, -80, 1320),
                        "#C05A3C",
                        13,
                        8,
                        Flecks("#E08A5A", 130, 7)
                    )
                ),
                Game(
                    "robot kangaroo",
                    "hops",
                    (c, t) =>
                    {
                        PlaySign(c, 1190, 700, 1, 300, t, 5);
                        RobotRoo(c, 960, 1080, 1.26f, t);
                    }
                ),
                Tap(
                    "koala",
                    "opens its eyes",
                    (c, t) =>
                        GumTree(
                            c,
                            1660,
                            1050,
                            1.24f,
                            () =>
                            {
                                using var _ = c.At(44, -250, .84f);
                                Zoo.Sit(c, 0, 0, .94f, Zoo.Koala, t, -.4f, null, t > .3f ? "open" : "shut");
                            }
                        )
                ),
                Tap(
                    "kangaroo",
                    "the joey looks out",
                    (c, t) =>
                    {
                        Zoo.Sit(c, 340, 1120, 1.4f, Zoo.Roo with { Muzzle = "broad" }, 0);
                        c.Cut(D("M280 1050 Q340 1072 400 1050 Q400 1112 340 1116 Q280 1112 280 1050Z"), Colour.Sand, 3);
                        c.Save();
                        c.ClipRect(new SKRect(0, 0, W, 1054));
                        Zoo.Head(c, 340, 1046 - 14 * t, .56f, Zoo.Roo with { Muzzle = "broad" }, "open");
                        c.Restore();
                        c.Cut(
                            D("M276 1048 Q340 1070 404 1048 Q404 1114 340 1118 Q276 1114 276 1048Z"),
                            Tone("#C97B4E", .12f),
                            3
                        );
                    }
                ),
                Tap(
                    "accordion",
                    "plays",
                    (c, t) =>
                    {
                        using var _ = c.At(1370, 1120);
                        c.Ground(0, 0, 260);
                        float w = 60 + 50 * t;
                        for (int i = 0; i < 9; i++)
                            c.Cut(
                                Box(-w + i * w * .25f, -128 + i % 2 * 5, w * .24f, 124 - i % 2 * 10, 4),
                                i % 2 == 0 ? Colour.Cream : Colour.Coral,
                                3
                            );
                        foreach (int m in new[] { -1, 1 })
                        {
                            c.Cut(Box(m > 0 ? w : -w - 60, -140, 60, 146, 10), Colour.Teal, 7);
                            for (int i = 0; i < 5; i++)
                                c.Cut(Box(m * (w + 30) - 18, -124 + i * 25, 36, 17, 4), Colour.Cream, 2);
                        }
                        Notes(c, 0, -180, t);
                    }
                ),
                Sheet(c => c.Cut(Box(716, 1010, 22, 150, 4), Colour.Bark, 5)),
                Tap("kookaburra", "laughs", (c, t) => Kookaburra(c, 726, 1014, 1.05f, t)),
                Fact(560, 1110, 140, 80),
                Fact(1560, 1140, 130, 70, 2),
                Sheet(c =>
                {
                    for (int i = 0; i < 6; i++)
                    {
                        Props.Grass(c, 20 + i * 40, 1240, 1.6f, "#4A3050", 4);
                        Props.Grass(c, 1720 + i * 42, 1240, 1.6f, "#4A3050", 4);
                    }
                }),
            ],
            .36f,
            .14f
        );
}
