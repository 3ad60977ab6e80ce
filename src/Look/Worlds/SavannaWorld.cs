using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "savanna" and everything in it. Colours: honey, wine.</summary>
public static class SavannaWorld
{
    /// <summary>An umbrella acacia; t shakes it. 550 × 440.</summary>
    public static void Acacia(SKCanvas c, float x, float y, float s, string leaf, string bark = "#6B4350", float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 150);
        c.Cut(
            Join(
                Strip(D("M0 0 Q-10 -120 4 -200"), 34),
                Strip(D("M0 -150 Q-60 -230 -150 -270 M2 -190 Q-10 -250 -40 -300 M4 -170 Q60 -240 160 -280"), 20)
            ),
            bark,
            7,
            Wood(Colour.Ink, 10, .3f, true)
        );
        foreach (
            var (a, b, w, k) in new[]
            {
                (-130f, -284f, 130f, -.12f),
                (140f, -296f, 140f, -.05f),
                (0f, -330f, 170f, .06f),
            }
        )
            c.Cut(
                And(Leafy(a, b, w, 56, 11, (int)w), Box(a - 220, b - 100, 440, 120, 10)),
                Tone(leaf, k),
                7,
                Leaves(Tone(leaf, .25f), 36, .5f)
            );
    }

    /// <summary>Weaver birds' nests hang from a branch; birds look out. 220 × 220.</summary>
    public static void WeaverNests(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        foreach (var (a, l, i) in new[] { (-76f, 60f, 0), (0f, 112f, 1), (78f, 46f, 2) })
            using (c.At(a, 0, rot: 8 * MathF.Sin(t * 6 + i)))
            {
                c.Ink(Line(0, 0, 0, l), Colour.Bark, 4);
                c.Cut(
                    D($"M0 {l - 6} C54 {l + 6} 56 {l + 100} 0 {l + 104} C-56 {l + 100} -54 {l + 6} 0 {l - 6}Z"),
                    "#D9A860",
                    6,
                    (k, b) =>
                    {
                        for (int n = 0; n < 9; n++)
                            k.Ink(D($"M-50 {l + n * 13} q50 {n % 2 * 26 - 12} 100 0"), Colour.Bark, 3, .4f);
                    }
                );
                using (c.InHole(Oval(0, l + 62, 24), "#3A2540", 5))
                {
                    if (i == 1 || t > 0)
                    {
                        float u = l + 92 - 24 * (i == 1 ? MathF.Max(.7f, t) : t);
                        c.Cut(Oval(0, u, 22, 24), Colour.Marigold, 2);
                        Faces.Eye(c, -8, u - 6, 5, "open");
                        Faces.Eye(c, 8, u - 6, 5, "open");
                        c.Cut(Poly(2, -5, u, 5, u, 0, u + 8), Colour.Ink, 1);
                    }
                }
            }
    }

    // Below the lion's nose.
    static void Yawn(SKCanvas c, float t)
    {
        c.Cut(Oval(0, 24 + 6 * t, 26, 4 + 16 * t), "#7A2B3C", 2);
        c.Cut(Oval(0, 28 + 12 * t, 15, 1 + 6 * t), Colour.Rose, 1);
    }

    public static WorldScene Scene =>
        new(
            "SouthAfrica",
            "South African plains",
            "honey and wine evening behind one huge sun",
            [
                Sky("#F5C26B", "#F0906A", 760),
                Sheet(c =>
                {
                    c.Thread(760, -40, 200);
                    c.Thread(1160, -40, 200);
                    c.Cut(
                        Oval(960, 470, 330),
                        "#FBE3A0",
                        12,
                        AreaParts.Rings(Colour.Cream, 960, 470, 330, 330, 5, .6f)
                    );
                    Props.Cloud(c, 1420, 230, .9f, -40, "#F7CBA0");
                    Props.Cloud(c, 430, 210, .8f, -40, "#F7CBA0");
                    c.TornWide(
                        Poly(
                            20,
                            "-80 690, 120 600, 420 596, 470 660, 900 680, 1300 650, 1360 560, 1660 560, "
                                + "1720 640, 2000 660, 2000 1000, -80 1000"
                        ),
                        "#B96A6E",
                        9,
                        7
                    );
                    c.TornWide(
                        Blob(-80, 740, 300, 700, 800, 720, 1300, 700, 2000, 730, 2000, 1320, -80, 1320),
                        "#D98A4E",
                        10,
                        8,
                        Stripes("#E9A963", 5, 30, 90, .4f)
                    );
                    foreach (var (x, s) in new[] { (620f, .36f), (1300f, .42f) })
                        Acacia(c, x, 742, s, "#8A4A50", "#6B3A50");
                }),
                Tap("elephant", "trumpets", (c, t) => Zoo.Stand(c, 780, 850, 1.2f, Zoo.Elephant, t, 0, 66)),
                Tap(
                    "zebras",
                    "nod",
                    (c, t) =>
                    {
                        Zoo.Stand(c, 330, 770, .58f, Zoo.Zebra, t);
                        Zoo.Stand(c, 150, 790, .66f, Zoo.Zebra, t * .6f);
                    }
                ),
                Sheet(c =>
                    c.TornWide(
                        Blob(-80, 900, 300, 880, 700, 900, 1100, 930, 1500, 880, 2000, 860, 2000, 1320, -80, 1320),
                        "#C2703F",
                        12,
                        8,
                        Stripes("#D98A4E", 5, 32, 90, .4f)
                    )
                ),
                Game(
                    "giraffe",
                    "bends down to you",
                    (c, t) =>
                    {
                        PlaySign(c, 1480, 560, 1, 330, t, 6);
                        Zoo.Stand(c, 1240, 990, 1.3f, Zoo.Giraffe, 2 * t, 250, 170);
                    }
                ),
                Sheet(c =>
                {
                    c.Cut(
                        Join(
                            Strip(D("M2000 700 Q1900 560 1890 300 Q1886 170 1800 70"), 60),
                            Strip(D("M1890 340 Q1800 280 1600 300"), 30)
                        ),
                        "#5A3348",
                        10,
                        Wood(Colour.Ink, 14, .35f, true)
                    );
                    foreach (var (a, b, w) in new[] { (1800f, 90f, 240f), (1640f, 270f, 130f) })
                        c.Cut(
                            And(Leafy(a, b, w, 70, 12, (int)w), Box(a - 300, b - 120, 600, 142, 12)),
                            "#6B6A48",
                            9,
                            Leaves("#94904F", 44, .5f)
                        );
                }),
                Tap("weaver nests", "birds look out", (c, t) => WeaverNests(c, 1650, 300, 1.06f, t)),
                Tap(
                    "lion",
                    "yawns",
                    (c, t) =>
                    {
                        Zoo.Stand(c, 340, 1090, 1.26f, Zoo.Lion, t, 0, 54);
                        if (t > .3f)
                            using (c.At(462, 909, 1.2f, 14 * t))
                                Yawn(c, t);
                    }
                ),
                Tap(
                    "meerkats",
                    "stand up one by one",
                    (c, t) =>
                    {
                        for (int i = 0; i < 3; i++)
                        {
                            float up = i == 1 ? 1 : .62f + .38f * t;
                            c.Save();
                            c.ClipRect(new SKRect(0, 0, W, 1080));
                            Zoo.Sit(
                                c,
                                800 + i * 110,
                                1080 + 130 * (1 - up),
                                .88f + i % 2 * .1f,
                                Zoo.Meerkat,
                                i == 1 ? t : 0,
                                (i - 1) * .6f
                            );
                            c.Restore();
                        }
                        c.TornWide(
                            Blob(620, 1320, 660, 1120, 760, 1060, 910, 1050, 1060, 1064, 1150, 1130, 1200, 1320),
                            "#A85A3C",
                            10,
                            7,
                            Flecks(Colour.Marigold, 60, 6)
                        );
                    }
                ),
                Tap(
                    "penny whistle",
                    "plays a tune",
                    (c, t) =>
                    {
                        using var _ = c.At(1570, 1088, 1.62f, -8);
                        c.Ground(0, 6, 220);
                        c.Cut(Box(-120, -14, 240, 28, 9), Colour.Marigold, 6);
                        c.Cut(Box(-126, -16, 40, 32, 6), Colour.Coral, 3);
                        for (int i = 0; i < 6; i++)
                            c.Fill(Oval(-56 + i * 28, -1, 7, 6), Colour.Ink, .85f);
                        Notes(c, 100, -30, t);
                    }
                ),
                Fact(1290, 1110, 160, 90),
                Fact(1790, 930, 130, 80, 3),
                Sheet(c =>
                {
                    for (int i = 0; i < 9; i++)
                    {
                        Props.Grass(c, 20 + i * 66, 1230 + i % 2 * 16, 1.5f, "#5A2F4A", 4);
                        Props.Grass(c, 1380 + i * 66, 1240 + i % 2 * 16, 1.6f, "#5A2F4A", 4);
                    }
                }),
            ],
            .5f,
            .34f,
            .8f
        );
}
