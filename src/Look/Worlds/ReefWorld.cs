using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "reef" and everything in it. Colours: turquoise, coral.</summary>
public static class ReefWorld
{
    /// <summary>A sea fan; t sways it. 350 × 270.</summary>
    public static void SeaFan(SKCanvas c, float x, float y, float s, string col, float t = 0) =>
        At(
            c,
            x,
            y,
            s,
            7 * MathF.Sin(t * 6),
            () =>
            {
                SKPath Fan(int o)
                {
                    var ps = new List<SKPath>();
                    for (int i = -3; i <= 3; i++)
                    {
                        float a = i * 24 + o;
                        float r = a / 57.3f;
                        float l = 215 - MathF.Abs(i) * 14;
                        float ex = MathF.Sin(r) * l;
                        float ey = -40 - MathF.Cos(r) * l;
                        ps.Add(Strip(D($"M0 0 Q{ex * .12f} {ey * .5f} {ex} {ey}"), 15));
                        foreach (int m in new[] { -1, 1 })
                        foreach (float f in new[] { .5f, .76f })
                        {
                            float q = r + m * .42f;
                            ps.Add(
                                Strip(
                                    Line(
                                        ex * f * .92f,
                                        ey * f,
                                        ex * f * .92f + MathF.Sin(q) * l * .26f,
                                        ey * f - MathF.Cos(q) * l * .26f
                                    ),
                                    10
                                )
                            );
                        }
                    }
                    return Join(ps.ToArray());
                }
                Cut(c, Fan(6), Tone(col, -.2f), 5);
                Cut(c, Fan(-4), col, 5);
                Cut(c, D("M-40 10 Q0 -40 40 10Z"), Tone(col, -.3f), 4);
            }
        );

    /// <summary>A staghorn coral; t sways it. 200 × 220.</summary>
    public static void StaghornCoral(SKCanvas c, float x, float y, float s, string col, float t = 0) =>
        At(
            c,
            x,
            y,
            s,
            5 * MathF.Sin(t * 6),
            () =>
            {
                foreach (
                    var (d, k) in new[]
                    {
                        ("M-10 0 Q-34 -60 -26 -130 M-26 -70 Q-70 -84 -74 -140 M-30 -110 Q-8 -140 -8 -172", -.15f),
                        (
                            "M10 0 Q30 -50 50 -96 Q60 -140 52 -190 M44 -90 Q90 -100 100 -150 M54 -140 Q78 -160 80 -196 M18 -40 Q4 -80 14 -124",
                            0f
                        ),
                    }
                )
                    Cut(c, Strip(D(d), 23), Tone(col, k), 5, Dots(Tone(col, .4f), 3, 14, .8f));
            }
        );

    /// <summary>A brain coral. 240 × 120.</summary>
    public static void BrainCoral(SKCanvas c, float x, float y, float s, string col) =>
        At(
            c,
            x,
            y,
            s,
            () =>
                Cut(
                    c,
                    D("M-120 6 C-130 -70 -70 -116 0 -114 C76 -112 128 -66 118 6Z"),
                    col,
                    7,
                    (k, b) =>
                    {
                        for (int i = 0; i < 7; i++)
                            Ink(
                                k,
                                D($"M{-130 + i * 38} 10 q18 -26 2 -44 q-16 -20 6 -40 q20 -18 8 -44"),
                                Tone(col, .38f),
                                6,
                                .6f
                            );
                    }
                )
        );

    /// <summary>The clownfish comes out of its anemone. 320 × 190.</summary>
    public static void Anemone(SKCanvas c, float x, float y, float s, float t = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                for (int i = 0; i < 9; i++)
                {
                    float a = (i - 4) * 24;
                    Cut(
                        c,
                        Strip(
                            D(
                                $"M{a * .7f} -20 Q{a} -90 {a * 1.5f + 10 * MathF.Sin(i + t * 5)} {-158 + MathF.Abs(a) * .3f}"
                            ),
                            23
                        ),
                        i % 2 == 0 ? Colour.Lilac : Tone(Colour.Lilac, -.15f),
                        4
                    );
                }
                Zoo.Fish(c, -10 + 60 * t, -108 - 90 * t, .86f, Colour.Marigold, Colour.Cream, "band", t);
                for (int i = 0; i < 8; i++)
                {
                    float a = (i - 3.5f) * 27;
                    Cut(
                        c,
                        Strip(
                            D(
                                $"M{a * .8f} 0 Q{a} -50 {a * 1.35f + 8 * MathF.Sin(i * 2 + t * 5)} {-98 + MathF.Abs(a) * .25f}"
                            ),
                            24
                        ),
                        i % 2 == 0 ? Tone(Colour.Lilac, .22f) : Colour.Lilac,
                        4
                    );
                }
                Cut(c, D("M-84 -8 Q0 -34 84 -8 L70 20 H-70Z"), Colour.Plum, 5);
            }
        );

    /// <summary>Giant clam: opens and shows its pearl. 260 × 230.</summary>
    public static void GiantClam(SKCanvas c, float x, float y, float s, float t = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                SKPath Half(float h) =>
                    D(
                        $"M-130 0 C-130 {-h} -100 {-h * 1.1f} -84 {-h * .8f} C-70 {-h * 1.3f} -30 {-h * 1.3f} -20 {-h * .9f} C-4 {-h * 1.4f} 40 {-h * 1.3f} 46 {-h * .86f} C66 {-h * 1.2f} 100 {-h * 1.1f} 104 {-h * .7f} C126 {-h * .8f} 132 {-h * .3f} 130 0Z"
                    );
                At(
                    c,
                    0,
                    -66,
                    1,
                    -16 * t,
                    () => Cut(c, Half(120), Tone(Colour.Cream, -.08f), 7, Stripes(Colour.Rose, 6, 34, 0, .5f))
                );
                Cut(
                    c,
                    Blob(-112, -48, -60, -66 - 20 * t, 0, -56 - 26 * t, 60, -68 - 20 * t, 112, -46, 60, -30, -60, -30),
                    Colour.Teal,
                    4,
                    Dots(Colour.Egg, 5, 22)
                );
                if (t > .2f)
                {
                    Cut(c, Oval(0, -74, 26), Colour.Cream, 5);
                    Fill(c, Oval(-8, -82, 7), Colour.Rose, .6f);
                }
                At(
                    c,
                    0,
                    -52,
                    1,
                    () =>
                    {
                        c.Scale(1, -1);
                        Cut(c, Half(58), Colour.Cream, 7, Stripes(Colour.Rose, 6, 34, 0, .5f));
                    }
                );
            }
        );

    /// <summary>A ray; t beats its fins. 310 × 270.</summary>
    public static void Stingray(SKCanvas c, float x, float y, float s, float t = 0, string col = "#54668F") =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Strip(D("M-20 30 Q-110 60 -200 30"), 8), col, 3);
                Cut(
                    c,
                    D(
                        $"M110 -6 Q60 -50 10 -46 Q-40 {-130 - 50 * t} -110 {-150 - 50 * t} Q-96 -60 -70 0 Q-80 70 -60 {120 - 60 * t} Q10 {90 - 40 * t} 40 34 Q84 30 110 -6Z"
                    ),
                    col,
                    10,
                    Dots(Colour.Cream, 5, 44, .7f)
                );
                Cut(c, D("M96 -10 Q70 -30 36 -28 Q40 10 60 22 Q84 18 96 -10Z"), Tone(col, .3f), 2);
                Faces.Eye(c, 66, -14, 11, t > .5f ? "happy" : "open");
                Faces.Lips(c, 86, 4, 9, "smile");
            }
        );

    static void Beams(SKCanvas c, string col, float a)
    {
        for (int i = 0; i < 5; i++)
            Fill(
                c,
                D($"M{300 + i * 190} -20 L{360 + i * 200} -20 L{i * 360 - 100} 1200 L{i * 360 - 330} 1200Z"),
                col,
                a,
                10
            );
    }

    public static WorldScene Scene =>
        new(
            "AustraliaReef",
            "Great Barrier Reef",
            "turquoise to deep teal, coral and rose",
            [
                Sky("#B4E3D6", "#1F6577", 1150),
                Sheet(c =>
                {
                    Beams(c, Colour.Cream, .16f);
                    Craft.TornWide(
                        c,
                        Blob(
                            "-80 620, 120 470, 330 430, 470 560, 640 700, 900 760, 1250 720, 1430 560, "
                                + "1600 380, 1800 330, 2000 420, 2000 1320, -80 1320"
                        ),
                        "#5DA9AB",
                        9,
                        7,
                        Dots("#7DBDB8", 7, 70, .5f)
                    );
                    SeaFan(c, 380, 520, .6f, "#7CB3B8");
                    StaghornCoral(c, 1640, 430, .8f, "#7CB3B8");
                    BrainCoral(c, 190, 520, .6f, "#6DA8B0");
                    Craft.TornWide(
                        c,
                        Blob(
                            "-80 800, 160 720, 420 760, 640 900, 980 960, 1300 900, 1500 740, 1760 680, "
                                + "2000 700, 2000 1320, -80 1320"
                        ),
                        "#2F7F88",
                        12,
                        8,
                        Dots("#4B979A", 6, 60, .5f)
                    );
                }),
                Tap(
                    "sea fans",
                    "sway",
                    (c, t) =>
                    {
                        SeaFan(c, 290, 790, 1f, Colour.Rose, t);
                        SeaFan(c, 150, 800, .74f, Colour.Lilac, -t);
                    }
                ),
                Tap("manta ray", "flaps", (c, t) => Stingray(c, 1180, 300, 1.05f, t)),
                Tap(
                    "small fish",
                    "swim off",
                    (c, t) =>
                    {
                        foreach (
                            var (x, y, i) in new[]
                            {
                                (560f, 250f, 0),
                                (660f, 320f, 1),
                                (520f, 360f, 2),
                                (760f, 230f, 3),
                            }
                        )
                            Zoo.Fish(
                                c,
                                x + 120 * t,
                                y - 20 * t,
                                .5f,
                                i % 2 == 0 ? Colour.Marigold : Colour.Coral,
                                Colour.Cream,
                                i == 1 ? "round" : "long",
                                t
                            );
                    }
                ),
                Game(
                    "turtle",
                    "rows towards you",
                    (c, t) =>
                    {
                        PlaySign(c, 740, 430, 1, 130, t, -6);
                        Zoo.Turtle(c, 800, 660, 1.75f, t);
                    }
                ),
                Tap(
                    "octopus",
                    "looks out of its cave",
                    (c, t) =>
                    {
                        Cut(
                            c,
                            Blob(1380, 820, 1400, 640, 1560, 560, 1730, 620, 1780, 830),
                            "#3C6E86",
                            8,
                            Dots("#5A8A9E", 6, 44, .6f)
                        );
                        Hole(
                            c,
                            Blob(1480, 800, 1490, 690, 1580, 650, 1670, 700, 1680, 800),
                            "#203A56",
                            12,
                            () => Zoo.Octopus(c, 1580, 880 - 50 * t, .84f, Colour.Coral, t)
                        );
                    }
                ),
                Sheet(c =>
                {
                    Craft.TornWide(
                        c,
                        Blob(
                            "-80 960, 240 900, 560 960, 860 1060, 1180 1050, 1420 930, 1700 850, 2000 840, "
                                + "2000 1320, -80 1320"
                        ),
                        "#E7D3A8",
                        13,
                        9,
                        Flecks(Colour.Kraft, 170, 4)
                    );
                    BrainCoral(c, 120, 990, 1, Colour.Marigold);
                    StaghornCoral(c, 1330, 990, .8f, Colour.Marigold);
                }),
                Tap("anemone", "the clownfish comes out", (c, t) => Anemone(c, 470, 1060, 1.3f, t)),
                Tap("giant clam", "opens on a pearl", (c, t) => GiantClam(c, 1010, 1110, 1.05f, t)),
                Sheet(c => StaghornCoral(c, 1790, 1010, 1.3f, Colour.Coral)),
                Fact(1620, 1010, 200, 110),
                Fact(250, 960, 150, 100, 2),
                Sheet(c =>
                {
                    string f = "#163F50";
                    string g = "#2A2A4C";
                    StaghornCoral(c, 1850, 1240, 1.6f, f);
                    SeaFan(c, 40, 1260, 1.2f, f);
                    BrainCoral(c, 260, 1230, .9f, g);
                    BrainCoral(c, 1640, 1240, .8f, g);
                }),
            ],
            .42f,
            .05f
        );
}
