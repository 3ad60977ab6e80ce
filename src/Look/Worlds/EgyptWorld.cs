using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "egypt" and everything in it. Colours: butter yellow, turquoise.</summary>
public static class EgyptWorld
{
    /// <summary>A pyramid, w × h.</summary>
    public static void Pyramid(SKCanvas c, float x, float y, float w, float h, string col)
    {
        using var _ = c.At(x, y);
        c.Cut(Poly(5, -w / 2, 4, 0, -h, w / 2, 4), col, 12, AreaParts.SmallBricks(Tone(col, .4f), 66, 30, .5f));
        c.Cut(
            Poly(4, w * .12f, 4, 0, -h, w / 2, 4),
            Tone(col, -.2f),
            2,
            AreaParts.SmallBricks(Tone(col, .1f), 66, 30, .5f)
        );
        c.Cut(Poly(3, -w * .07f, -h * .86f, 0, -h, w * .07f, -h * .86f), "#FFD98A", 3);
    }

    /// <summary>A sailing boat; t rocks it. 360 × 470.</summary>
    public static void Felucca(SKCanvas c, float x, float y, float s, float t = 0) =>
        Boat(
            c,
            x,
            y,
            s,
            "#D08A4C",
            Colour.Teal,
            t,
            () =>
            {
                c.Cut(Box(44, -250, 12, 210, 3), Colour.Bark, 4);
                c.Cut(
                    D("M-40 -70 Q30 -260 150 -420 Q150 -200 120 -64 Q40 -50 -40 -70Z"),
                    Colour.Cream,
                    8,
                    Stripes(Colour.Sand, 6, 44, 20, .7f)
                );
                c.Cut(Strip(D("M-70 -50 L160 -440"), 9), Colour.Bark, 4);
            }
        );

    static void Mummy(SKCanvas c, float x, float y, float t)
    {
        using var _ = c.At(x, y, rot: 6 * MathF.Sin(t * 6));
        using (c.At(38, -70, rot: 30 - 120 * t))
            c.Cut(Strip(D("M0 0 Q16 20 14 44"), 18), Colour.Cream, 4);
        c.Cut(
            Blob(0, -158, 38, -146, 48, -100, 44, -20, 30, 0, -30, 0, -44, -20, -48, -100, -38, -146),
            Colour.Cream,
            6,
            Stripes(Tone(Colour.Kraft, .3f), 4, 17, 84, .8f)
        );
        c.Cut(Box(-38, -130, 76, 34, 15), "#4A3348", 2);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Oval(m * 17, -113, 12), Colour.Cream, 1);
        AreaParts.Face(c, 0, -113, 8, t > .8f ? "happy" : "open", "smile", 2.1f);
    }

    public static WorldScene Scene =>
        new(
            "Egypt",
            "Egypt on the Nile",
            "clear noon, golden stone, turquoise river",
            [
                Sky("#9ED6D0", "#FDEBB8", 700),
                Sheet(c =>
                {
                    Props.Sun(c, 1330, 200, 84);
                    c.TornWide(
                        Blob(-80, 700, 300, 660, 700, 690, 1100, 670, 1500, 690, 2000, 650, 2000, 1320, -80, 1320),
                        "#F2C877",
                        9,
                        8,
                        (p, b) => Desert.Waves(p, b, "#E2AC5A")
                    );
                }),
                Sheet(c =>
                {
                    Pyramid(c, 1500, 720, 620, 380, "#EAB868");
                    Pyramid(c, 1800, 740, 380, 230, "#E3AA62");
                }),
                Game(
                    "great pyramid",
                    "the door slides open, and a mummy waves",
                    (c, t) =>
                    {
                        Pyramid(c, 760, 830, 1080, 690, "#E9B25A");
                        c.Cut(
                            Poly(6, 590, 834, 606, 600, 800, 600, 816, 834),
                            "#D69A4C",
                            7,
                            AreaParts.SmallBricks("#F2CF8C", 50, 30, .6f)
                        );
                        using (c.InHole(Craft.Arch(703, 834, 140, 190), "#8A5A3C", 12))
                        {
                            Mummy(c, 703, 850, t);
                            c.Cut(
                                Craft.Arch(703, 834 - 130 * t, 150, 196),
                                Colour.Teal,
                                4,
                                Stripes(Tone(Colour.Teal, .3f), 6, 30, 0, .5f)
                            );
                            c.Cut(Oval(703, 740 - 130 * t, 40), Colour.Marigold, 3);
                            AreaParts.Face(c, 703, 734 - 130 * t, 7);
                        }
                        PlaySign(c, 910, 640, 1, 190, t, 6);
                    }
                ),
                Tap(
                    "sphinx",
                    "winks",
                    (c, t) =>
                    {
                        using var _ = c.At(1370, 850, 1.06f);
                        string k = "#C47F42";
                        c.Ground(0, 0, 520);
                        c.Cut(Strip(D("M220 -40 Q290 -40 280 -110 Q272 -150 240 -140"), 20), k, 6);
                        c.Cut(Oval(238, -142, 20, 17), Tone(k, -.25f), 4);
                        c.Cut(
                            D("M-140 4 Q-160 -150 -40 -170 Q60 -176 120 -140 Q190 -160 230 -96 Q252 -40 236 4Z"),
                            k,
                            9,
                            AreaParts.SmallBricks(Tone(k, .3f), 64, 30, .5f)
                        );
                        c.Cut(
                            D("M110 4 Q96 -90 170 -104 Q240 -96 240 4Z"),
                            Tone(k, .08f),
                            5,
                            AreaParts.SmallBricks(Tone(k, .34f), 50, 26, .4f)
                        );
                        c.Cut(
                            Box(-270, -56, 290, 62, 26),
                            Tone(k, .14f),
                            7,
                            AreaParts.SmallBricks(Tone(k, .4f), 64, 30, .4f)
                        );
                        for (int i = 0; i < 3; i++)
                            c.Ink(Line(-262 + i * 17, -30, -262 + i * 17, 0), Tone(k, -.3f), 4, .6f);
                        c.Cut(
                            D("M-180 -110 Q-190 -290 -80 -300 Q30 -290 20 -110 L-8 -84 H-152Z"),
                            Colour.Teal,
                            7,
                            Stripes(Colour.Marigold, 15, 34, 90, .9f)
                        );
                        c.Cut(
                            Blob(
                                "-80 -262, -34 -248, -20 -190, -40 -136, -80 -118, -120 -136, " + "-140 -190, -126 -248"
                            ),
                            "#E6B070",
                            4
                        );
                        c.Cut(Box(-128, -262, 96, 22, 9), Colour.Marigold, 3);
                        c.Cut(Oval(-80, -258, 13), Colour.Coral, 2);
                        c.Cut(Box(-90, -124, 20, 40, 8), Colour.Marigold, 3);
                        AreaParts.Face(c, -80, -196, 12, "open", t > .5f ? "open" : "smile", 2);
                        if (t > .3f)
                        {
                            c.Cut(Oval(-56, -196, 17, 18), "#E6B070", 1);
                            Faces.Eye(c, -56, -196, 12, "happy");
                        }
                    }
                ),
                Tap(
                    "date palms",
                    "dates fall",
                    (c, t) =>
                    {
                        Palm(c, 160, 850, .84f, t, "#6E9A4E", 50, Colour.Coral);
                        Palm(c, 1760, 860, .9f, t, "#6E9A4E", -50, Colour.Coral);
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(-80, 860, 300, 836, 900, 850, 1400, 846, 2000, 856, 2000, 1320, -80, 1320),
                        "#9CB85E",
                        11,
                        8,
                        Leaves("#7E9C48", 44, .5f)
                    );
                    Waves(c, 930, "#46ABA8", 20, 190, 20);
                }),
                Tap("felucca", "sails on", (c, t) => Felucca(c, 420 + 80 * t, 1040, 1.2f, t)),
                Tap(
                    "hippo",
                    "opens its mouth",
                    (c, t) =>
                    {
                        float y = 1010 - 86 * t;
                        c.Save();
                        c.ClipRect(new SKRect(0, 0, W, 1060));
                        Zoo.Head(c, 1010, y, 1.5f, Zoo.Hippo, t > .5f ? "happy" : "open");
                        if (t > .3f)
                        {
                            c.Cut(Oval(1010, y + 88, 60, 32 * t), "#7A2B3C", 2);
                            foreach (int m in new[] { -1, 1 })
                                c.Cut(Box(1000 + m * 30, y + 88 - 31 * t, 20, 22 * t, 6), Colour.Cream, 2);
                        }
                        c.Restore();
                    }
                ),
                Sheet(c =>
                {
                    Waves(c, 1040, "#2F8F98", 100, 210, 24);
                    c.TornWide(
                        Blob(1180, 1320, 1230, 1130, 1400, 1050, 1700, 1030, 2000, 1030, 2000, 1320),
                        "#E9BF74",
                        11,
                        8,
                        Flecks("#C98F4E", 70, 5)
                    );
                }),
                Tap(
                    "lute",
                    "plays",
                    (c, t) =>
                    {
                        using var _ = c.At(1462, 1126, .88f, 8);
                        c.Ground(0, 0, 150);
                        c.Cut(Poly(4, -12, -250, 12, -250, 12, -130, -12, -130), Colour.Bark, 4);
                        c.Cut(Strip(D("M0 -250 L44 -282"), 18), Colour.Bark, 4);
                        c.Cut(
                            D("M0 -160 C80 -130 110 -60 70 -14 C40 10 -40 10 -70 -14 C-110 -60 -80 -130 0 -160Z"),
                            "#D98C45",
                            8,
                            Stripes(Colour.Bark, 3, 20, 0, .35f)
                        );
                        foreach (var (a, b, r) in new[] { (0f, -78f, 20f), (-32f, -46f, 10f), (32f, -46f, 10f) })
                            c.Hole(Oval(a, b, r), "#3A2540", 4);
                        foreach (int k in new[] { -2, 0, 2 })
                            c.Ink(Line(k * 3, -240, k * 5, -18), Colour.Cream, 2, .9f);
                        Notes(c, 0, -300, t);
                    }
                ),
                Tap("cat", "waves", (c, t) => Zoo.Sit(c, 1660, 1120, 1.2f, Zoo.Cat, t, -.2f)),
                Tap("ibis", "opens its wings", (c, t) => Zoo.Bird(c, 1290, 1100, .9f, Zoo.Ibis, t)),
                Sheet(c =>
                {
                    for (int i = 0; i < 7; i++)
                    {
                        float x = 30 + i * 52;
                        c.Cut(
                            Strip(D($"M{x} 1240 Q{x + 8} 1120 {x + i % 3 * 8} {1040 + i * 31 % 60}"), 9),
                            "#2C5A50",
                            6
                        );
                        for (int j = 0; j < 7; j++)
                            using (c.At(x + i % 3 * 8, 1040 + i * 31 % 60, rot: -72 + j * 24))
                                c.Cut(D("M-5 4 Q-8 -34 0 -56 Q8 -34 5 4Z"), "#2C5A50", 3);
                    }
                    Props.BigLeaf(c, 1960, 1270, .8f, -34, "#2C4A58");
                }),
                Fact(1810, 1110, 130, 70),
                Fact(330, 900, 140, 70, 4),
            ],
            .6f,
            .14f
        );
}
