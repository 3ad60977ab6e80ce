using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "zulu" and everything in it. Colours: green, indigo, rose.</summary>
public static class ZuluWorld
{
    static Print BeadPrint(float g = 15) =>
        (c, b) =>
        {
            string[] k = [Colour.Coral, Colour.Cream, Colour.Ink, Colour.Marigold, Colour.Moss, Colour.Cream];
            int j = 0;
            for (float y = b.Top + g / 2; y < b.Bottom; y += g, j++)
            {
                int i = 0;
                for (float x = b.Left + g / 2; x < b.Right; x += g, i++)
                    c.Fill(Oval(x, y, g * .44f), k[(Math.Abs(i % 14 - 7) + Math.Abs(j % 10 - 5)) % 6]);
            }
        };

    /// <summary>Hut woven from grass, like an upturned basket; t opens it, and who lives there looks out. 440 × 300.</summary>
    public static void BeehiveHut(SKCanvas c, float x, float y, float s, float t = 0, Action? guest = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 460);
        c.Cut(
            D("M-220 6 C-226 -150 -110 -262 0 -264 C110 -262 226 -150 220 6Z"),
            "#DDB672",
            10,
            (k, b) =>
            {
                for (int i = 1; i < 7; i++)
                    k.Ink(D($"M-240 {-i * 40} Q0 {-i * 40 - 46} 240 {-i * 40}"), Colour.Bark, 5, .5f);
                for (int i = -6; i <= 6; i++)
                    k.Ink(D($"M0 -270 Q{i * 32} -170 {i * 38} 10"), Colour.Bark, 3, .35f);
            }
        );
        c.Cut(Oval(0, -262, 30, 18), Tone(Colour.Kraft, -.1f), 4);
        c.Cut(Craft.Arch(0, 6, 136, 138), Colour.Bark, 5, Wood(Colour.Ink, 10, .3f));
        using (c.InHole(Craft.Arch(0, 6, 104, 118), "#FFDB92", 9))
            guest?.Invoke();
        using (c.At(-52, 6))
            c.Cut(
                Craft.And(Craft.Arch(52, 0, 104, 118), Box(0, -130, 104 - 84 * t, 132, 2)),
                "#B98450",
                4,
                Check(Colour.Bark, 16, .4f)
            );
    }

    /// <summary>A marimba with n bars; t strikes them. 440 × 190.</summary>
    public static void Marimba(SKCanvas c, float x, float y, float s, float t = 0, int n = 7)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 360, .28f);
        string[] k = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Teal, Colour.Lilac, Colour.Rose, Colour.Cream];
        c.Cut(Strip(D("M-190 -130 L-150 0 M190 -130 L150 0"), 16), Colour.Bark, 5);
        for (int i = 0; i < n; i++)
        {
            float u = -174 + i * 348f / (n - 1);
            c.Cut(
                D($"M{u - 19} -96 Q{u - 25} {-18 - i * 8} {u} {-12 - i * 8} Q{u + 25} {-18 - i * 8} {u + 19} -96Z"),
                "#C98F4E",
                4,
                Stripes(Colour.Bark, 3, 16, 90, .4f)
            );
        }
        c.Cut(Box(-220, -122, 440, 20, 8), Colour.Bark, 5, Wood(Colour.Ink, 7, .3f));
        for (int i = 0; i < n; i++)
        {
            float u = -174 + i * 348f / (n - 1);
            float h = 120 - i * 7;
            float d = 16 * t * MathF.Abs(MathF.Sin(i + t * 6));
            c.Cut(Box(u - 23, -118 - h / 2 + d, 46, h, 8), k[i], 6, Wood(Tone(k[i], -.3f), 10, .3f, true));
        }
        Notes(c, 0, -250, t);
    }

    /// <summary>One of three clay pots. 160 × 130.</summary>
    public static void ClayPot(SKCanvas c, float x, float y, float s, string col, int kind = 0, Action? content = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 130);
        c.Cut(Oval(0, -110, 38, 11), Tone(col, -.35f), 3);
        content?.Invoke();
        c.Cut(
            D("M-34 -110 Q-90 -84 -78 -36 Q-60 4 0 4 Q60 4 78 -36 Q90 -84 34 -110Z"),
            col,
            6,
            kind == 0
                ? (k, b) =>
                {
                    for (int i = 0; i < 9; i++)
                    for (int j = 0; j < 2; j++)
                        k.Fill(
                            Poly(
                                2,
                                $"{-86 + i * 21} {-60 + j * 20}, {-76 + i * 21} {-74 + j * 20}, "
                                    + $"{-66 + i * 21} {-60 + j * 20}"
                            ),
                            Tone(col, .45f),
                            .8f
                        );
                }
                : Stripes(Tone(col, .4f), 7, 26, 90, .6f)
        );
    }

    /// <summary>An aloe; t makes it bloom. 250 × 270.</summary>
    public static void Aloe(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 170);
        foreach (int k in new[] { -1, 0, 1 })
            using (c.At(k * 14, -50, rot: k * 24 + 6 * MathF.Sin(t * 6 + k)))
            {
                c.Cut(Strip(D("M0 0 V-130"), 8), Colour.Moss, 3);
                c.Cut(
                    D("M-17 -110 Q-14 -190 0 -214 Q14 -190 17 -110Z"),
                    k == 0 ? Colour.Coral : Tone(Colour.Coral, .18f),
                    5,
                    Stripes(Colour.Marigold, 5, 13, 60, .5f)
                );
            }
        for (int i = 0; i < 9; i++)
            using (c.At(0, -14, rot: -92 + i * 23))
                c.Cut(D("M-15 6 Q-16 -70 6 -128 Q20 -60 15 6Z"), Tone(Colour.Moss, i % 3 * .14f - .1f), 4);
    }

    static void Guest(SKCanvas c, Fur who, float t) =>
        Zoo.Sit(c, 62 - 48 * t, 22, .46f, who, t, eyes: t > .8f ? "happy" : "open");

    public static WorldScene Scene =>
        new(
            "SouthAfricaZulu",
            "Zulu homestead in the Drakensberg",
            "fresh green ring of huts, indigo cliffs, rose dawn, bead colours",
            [
                Sky("#F3C7C0", "#F8E7C4", 640),
                Sheet(c =>
                {
                    Props.Cloud(c, 560, 190, .9f);
                    Props.Cloud(c, 1330, 150, 1);
                    c.TornWide(
                        Poly(
                            16,
                            "-80 520, 60 380, 200 360, 260 430, 420 330, 560 300, 640 390, 760 360, 900 240, "
                                + "1040 230, 1100 330, 1240 300, 1330 400, 1500 310, 1640 330, 1720 440, 1850 380, "
                                + "2000 430, 2000 900, -80 900"
                        ),
                        "#8580B4",
                        10,
                        9,
                        Stripes("#A19CC8", 8, 44, 0, .4f)
                    );
                    c.TornWide(
                        Blob(-80, 560, 300, 500, 700, 520, 1100, 500, 1500, 520, 2000, 500, 2000, 1320, -80, 1320),
                        "#9DC07C",
                        10,
                        8,
                        Leaves("#84AC64", 46, .4f)
                    );
                    c.TornWide(
                        Blob(
                            "-80 700, 240 620, 620 600, 1000 590, 1400 600, 1760 640, 2000 700, 2000 1320, "
                                + "-80 1320"
                        ),
                        "#83B062",
                        11,
                        8,
                        Leaves("#6C9A52", 46, .4f)
                    );
                }),
                Tap(
                    "far huts",
                    "smoke rises",
                    (c, t) =>
                    {
                        foreach (
                            var (x, y, s) in new[]
                            {
                                (610f, 690f, .5f),
                                (860f, 664f, .46f),
                                (1120f, 668f, .46f),
                                (1370f, 700f, .52f),
                            }
                        )
                        {
                            Steam(c, x, y - 150, .4f, t);
                            BeehiveHut(c, x, y, s, 0);
                        }
                    }
                ),
                Sheet(c =>
                {
                    c.Cut(Oval(980, 930, 720, 236), "#D99C6E", 4, Flecks("#E9BB8E", 120, 6));
                    for (int i = 0; i < 30; i++)
                    {
                        float a = (200 + i * 140f / 29) / 57.3f;
                        float x = 980 + MathF.Cos(a) * 720;
                        float y = 930 + MathF.Sin(a) * 236;
                        c.Cut(
                            Box(x - 8, y - 62 - i * 7 % 16, 17, 74 + i * 7 % 16, 5),
                            i % 2 == 0 ? Colour.Bark : Tone(Colour.Bark, .16f),
                            4
                        );
                    }
                }),
                Tap(
                    "hut",
                    "a dog comes to the door",
                    (c, t) => BeehiveHut(c, 330, 930, 1.16f, t, () => Guest(c, Zoo.Dog, t))
                ),
                Tap(
                    "second hut",
                    "the cow's calf comes to the door",
                    (c, t) => BeehiveHut(c, 1640, 930, 1.16f, t, () => Guest(c, Zoo.Cow with { Marks = "" }, t))
                ),
                Tap("cow", "moos", (c, t) => Zoo.Stand(c, 1250, 880, .94f, Zoo.Cow, t, 0, 56, -.3f)),
                Game(
                    "marimba and bird",
                    "the bird sings along",
                    (c, t) =>
                    {
                        PlaySign(c, 700, 760, .95f, 240, t, -5);
                        Marimba(c, 960, 1070, 1.4f, t);
                        Zoo.Bird(c, 960, 872, .95f, Zoo.Crowned with { Neck = 20, Legs = 14 }, t);
                    }
                ),
                Tap(
                    "bead cloth",
                    "swings",
                    (c, t) =>
                    {
                        foreach (int k in new[] { 330, 590 })
                            c.Cut(Box(k - 8, 950, 16, 190, 4), Colour.Bark, 5);
                        c.Cut(Box(310, 946, 300, 14, 6), Colour.Kraft, 4);
                        using var _ = c.At(460, 954, rot: 5 * MathF.Sin(t * 6));
                        c.Cut(
                            Poly(4, -106, 0, 106, 0, 100, 122, 60, 150, 20, 122, -20, 150, -60, 122, -100, 150),
                            Colour.Cream,
                            7,
                            BeadPrint()
                        );
                    }
                ),
                Tap(
                    "clay pots and maize",
                    "a meerkat looks out of the pot",
                    (c, t) =>
                    {
                        ClayPot(
                            c,
                            1420,
                            1110,
                            1.06f,
                            "#4A3348",
                            content: () =>
                            {
                                Zoo.Head(c, 0, -64 - 74 * t, .46f, Zoo.Meerkat, t > .8f ? "happy" : "open");
                                using var _ = c.At(0, -116 - 62 * t, rot: -14 * t);
                                c.Cut(D("M-44 4 Q0 -30 44 4 Q0 14 -44 4Z"), "#6E5068", 5);
                            }
                        );
                        ClayPot(c, 1570, 1120, .84f, "#B4563C", 1);
                        for (int i = 0; i < 3; i++)
                            using (c.At(1700 + i * 46, 1130, rot: -20 + i * 18 + 8 * t))
                            {
                                c.Cut(
                                    D("M-20 0 Q-26 -80 0 -108 Q26 -80 20 0Z"),
                                    Colour.Marigold,
                                    5,
                                    Dots(Tone(Colour.Marigold, .5f), 5, 13)
                                );
                                c.Cut(D("M-24 4 Q-34 -50 -12 -70 Q-4 -30 2 4Z"), Colour.Leaf, 3);
                                c.Cut(D("M24 4 Q34 -46 14 -64 Q4 -30 -2 4Z"), Colour.Moss, 3);
                            }
                    }
                ),
                Tap("aloe", "sways", (c, t) => Aloe(c, 180, 1130, 1.16f, t)),
                Fact(1180, 1130, 150, 80),
                Fact(760, 1140, 140, 70, 5),
                Sheet(c =>
                {
                    Props.BigLeaf(c, -40, 1280, .8f, 36, "#28484A");
                    for (int i = 0; i < 5; i++)
                        using (c.At(1900, 1230, rot: -74 + i * 30))
                            c.Cut(D("M-24 6 Q-26 -120 8 -230 Q32 -110 24 6Z"), i % 2 == 0 ? "#28484A" : "#2F3A58", 9);
                }),
            ],
            .34f,
            .2f
        );
}
