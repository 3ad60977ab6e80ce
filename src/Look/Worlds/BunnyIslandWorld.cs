using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "bunny-island" and everything in it. Colours: sugar pastels.</summary>
public static class BunnyIslandWorld
{
    /// <summary>A tower like a carrot; t opens it. 220 × 530.</summary>
    public static void CarrotTower(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 190);
        if (t > 0)
            foreach (int m in new[] { -1, 1 })
                c.Fill(Poly(2, m * 40, -356, m * 420, -450, m * 420, -270, m * 40, -320), "#FFF0B8", .6f * t, 4);
        for (int i = -2; i <= 2; i++)
            using (c.At(i * 10, -400, rot: i * 24))
                c.Cut(D("M-12 6 Q-24 -70 0 -120 Q24 -70 12 6Z"), i % 2 == 0 ? Colour.Moss : Colour.Leaf, 4);
        c.Cut(
            D("M-66 0 Q-96 -200 -70 -330 Q-50 -410 0 -412 Q50 -410 70 -330 Q96 -200 66 0Z"),
            Colour.Coral,
            9,
            Stripes(Tone(Colour.Coral, -.18f), 5, 44, 90, .5f)
        );
        c.Hole(Oval(0, -336, 40), "#FFE9A8", 5);
        c.Cut(Box(-84, -288, 168, 16, 6), Colour.Cream, 4);
        c.Cut(Craft.Arch(0, 2, 60, 100), Colour.Teal, 4);
        foreach (float v in new[] { -150f, -216f })
            c.Hole(Oval(0, v, 17), "#FFE9A8", 4);
    }

    /// <summary>Burrow in a green hill with a round door. 380 × 260.</summary>
    public static void Burrow(SKCanvas c, float x, float y, float s, string door, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            D("M-190 10 C-180 -140 -90 -200 0 -200 C90 -200 180 -140 190 10Z"),
            "#8FC48A",
            9,
            Leaves("#6FAE74", 40, .5f)
        );
        c.Cut(Box(60, -240, 30, 70, 6), "#E9A9B4", 4);
        c.Cut(Oval(0, -70, 84), Colour.Cream, 5);
        using (c.InHole(Oval(0, -70, 70), "#FFE2A0", 9))
            Zoo.Sit(c, 0, 60 - 40 * t, .62f, Zoo.Bunny, t);
        using (c.At(-70, -70))
        {
            c.Scale(1 - .8f * t, 1);
            c.Cut(Oval(70, 0, 70), door, 5, Stripes(Tone(door, -.2f), 4, 24, 0, .5f));
            c.Brad(116, 0, 7);
        }
    }

    public static WorldScene Scene =>
        new(
            "BunnyIsland",
            "Bunny island",
            "sugar pastels: mint, peach, lilac water",
            [
                Sky("#F7CFD0", "#FDF0D2", 640),
                Sheet(c =>
                {
                    Props.Cloud(c, 460, 230, 1.1f);
                    Props.Cloud(c, 1560, 260, 1, -40, "#F3E6EE");
                    Props.Sun(c, 820, 170, 64);
                    Waves(c, 600, "#C3B6E0", 30, 170, 16);
                    Waves(c, 690, "#AFA2D6", 110, 190, 18);
                }),
                Tap(
                    "carrot boat",
                    "sails",
                    (c, t) =>
                    {
                        using var _ = c.At(250 + 60 * t, 790, .94f, 4 * MathF.Sin(t * 6));
                        c.Cut(Box(-5, -230, 10, 180, 2), Colour.Bark, 3);
                        c.Cut(D("M8 -226 Q110 -170 130 -76 H8Z"), Colour.Cream, 6, Dots(Colour.Rose, 6, 30));
                        c.Cut(
                            D("M-190 -64 Q0 -76 150 -60 Q190 -40 150 -16 Q40 14 -60 -4 Q-150 -20 -190 -64Z"),
                            Colour.Coral,
                            7,
                            Stripes(Tone(Colour.Coral, -.18f), 4, 34, 0, .5f)
                        );
                        for (int i = -1; i <= 1; i++)
                            using (c.At(164, -40, rot: 90 + i * 28))
                                c.Cut(D("M-6 4 Q-12 -34 0 -60 Q12 -34 6 4Z"), Colour.Leaf, 3);
                    }
                ),
                Sheet(c =>
                {
                    Waves(c, 800, "#9C8FCB", 60, 210, 20);
                    c.TornWide(
                        D(
                            "M330 1320 C300 1040 360 860 560 760 C700 690 760 560 960 540 C1160 530 1230 660 1380 730 C1600 830 1690 1040 1660 1320Z"
                        ),
                        "#BFE0AE",
                        13,
                        9,
                        Leaves("#9CCB94", 46, .5f)
                    );
                }),
                Tap("carrot lighthouse", "shines", (c, t) => CarrotTower(c, 960, 610, .96f, t)),
                Tap("left burrow", "a bunny looks out", (c, t) => Burrow(c, 640, 850, .94f, "#9C8FCB", t)),
                Tap("right burrow", "a bunny looks out", (c, t) => Burrow(c, 1330, 850, .94f, Colour.Marigold, t)),
                Sheet(c =>
                {
                    c.Cut(Oval(960, 1130, 620, 150), "#B98A6E", 6, Stripes("#A0705C", 12, 44, 90, .6f));
                }),
                Game(
                    "garden gate",
                    "opens on the seed packets",
                    (c, t) =>
                    {
                        GardenGate(c, t);
                        PlaySign(c, 1210, 860, .95f, 190, t, 6);
                    }
                ),
                Tap(
                    "cabbages",
                    "open",
                    (c, t) =>
                    {
                        foreach (var (x, y, s) in new[] { (540f, 1110f, 1.1f), (680f, 1150f, .9f) })
                            using (c.At(x, y, s))
                            {
                                c.Ground(0, 0, 130);
                                foreach (int m in new[] { -1, 1 })
                                    using (c.At(m * 20, -10, rot: m * 24 * t))
                                        c.Cut(Leafy(m * 30, -40, 48, 50, 8, 3, .04f), Tone(Colour.Leaf, -.1f), 5);
                                c.Cut(
                                    Oval(0, -44, 46),
                                    Tone(Colour.Leaf, .35f),
                                    5,
                                    (k, b) => k.Ink(D("M0 0 Q-10 -50 -30 -80 M0 -20 Q14 -50 30 -70"), Colour.Leaf, 4)
                                );
                            }
                    }
                ),
                Tap(
                    "bunny with a drum",
                    "drums",
                    (c, t) =>
                    {
                        c.Cut(Oval(1430, 1170, 190, 36), "#96644E", 6, Stripes("#7F5242", 8, 30, 90, .5f));
                        Zoo.Sit(c, 1480, 1160, .98f, Zoo.Bunny, t, -.3f);
                        Drum(c, 1340, 1166, .8f, Colour.Teal, Colour.Coral, t, 90, 58);
                    }
                ),
                Tap(
                    "carrots",
                    "hop out of the soil",
                    (c, t) =>
                    {
                        for (int i = 0; i < 3; i++)
                            using (c.At(800 + i * 96, 1140 - 54 * t * MathF.Abs(MathF.Sin(i + 1))))
                            {
                                c.Cut(D("M-26 0 Q0 -22 26 0 Q18 30 10 40 H-10 Q-18 30 -26 0Z"), Colour.Coral, 5);
                                for (int j = -1; j <= 1; j++)
                                    using (c.At(0, -8, rot: j * 26))
                                        c.Cut(D("M-7 4 Q-14 -38 0 -62 Q14 -38 7 4Z"), Colour.Moss, 3);
                            }
                    }
                ),
                Fact(420, 980, 130, 80),
                Fact(1590, 930, 100, 70, 2),
                Sheet(c =>
                {
                    c.Cut(Leafy(40, 1250, 200, 120, 10, 4), "#5A5A92", 12, Leaves("#7A78B0", 44, .5f));
                    c.Cut(Leafy(1890, 1260, 200, 120, 10, 7), "#5A5A92", 12, Leaves("#7A78B0", 44, .5f));
                }),
            ],
            .36f,
            .14f
        );

    public static void GardenGate(SKCanvas c, float t)
    {
        using (c.InHole(Craft.Arch(960, 1050, 250, 290), "#FFF0C4", 10))
        {
            string[] k = [Colour.Coral, Colour.Teal, Colour.Marigold];
            for (int i = 0; i < 3; i++)
            {
                c.Cut(Box(858 + i * 70, 930, 60, 84, 6), k[i], 4);
                c.Cut(Oval(888 + i * 70, 972, 20), Colour.Cream, 2);
            }
        }
        foreach (int m in new[] { -1, 1 })
            using (c.At(960 + m * 125, 1050))
            {
                c.Scale(-m * (1 - .78f * t), 1);
                c.Cut(
                    Craft.And(Craft.Arch(125, 0, 250, 290), Box(0, -300, 125, 310, 0)),
                    "#E88FA0",
                    6,
                    Stripes(Colour.Cream, 12, 32, 0, .6f)
                );
                c.Brad(104, -120, 8);
            }
        c.Cut(
            Craft.Minus(Craft.Arch(960, 1056, 330, 350), Craft.Arch(960, 1060, 250, 290)),
            Colour.Moss,
            8,
            Leaves(Colour.Leaf, 30, .7f)
        );
        for (int i = 0; i < 9; i++)
        {
            float a = (180 + i * 22.5f) / 57.3f;
            c.Cut(
                Scallop(960 + MathF.Cos(a) * 146, 880 + MathF.Sin(a) * 146, 19, 6, .2f),
                i % 2 == 0 ? Colour.Cream : Colour.Rose,
                4
            );
        }
    }
}
