using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "mayan" and everything in it. Colours: jungle green, sandstone.</summary>
public static class MayanWorld
{
    /// <summary>A step pyramid with a sun inside; t lights it up. 900 × 690.</summary>
    public static void StepPyramid(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        string k = "#E6C794";
        string[] painted = [Colour.Coral, Colour.Teal, Colour.Marigold];
        for (int i = 0; i < 7; i++)
        {
            float w = 900 - i * 108;
            float h = 78;
            c.Cut(
                Poly(5, -w / 2, -i * h, w / 2, -i * h, w / 2 - 34, -i * h - h, -w / 2 + 34, -i * h - h),
                Mix(k, "#CF9F6E", i % 2 * .5f),
                9,
                AreaParts.SmallBricks("#F6E4BE", 58, 25, .55f)
            );
            for (float u = 160 - i * 6; u < w / 2 - 50; u += 74)
                foreach (int side in new[] { -1, 1 })
                    c.Cut(Box(side * u - 17, -i * h - 54, 34, 34, 6), painted[i % 3], 3);
            c.Cut(Box(-w / 2 + 26, -i * h - h - 7, w - 52, 13, 4), Tone(k, .35f), 3);
        }
        c.Cut(
            Poly(4, -100, -546, 100, -546, 100, -666, -100, -666),
            k,
            8,
            AreaParts.SmallBricks("#F6E4BE", 46, 24, .6f)
        );
        c.Cut(Box(-122, -690, 244, 30, 6), Colour.Coral, 5);
        using (c.InHole(Box(-34, -636, 68, 92, 4), "#3A3550", 8))
            c.Cut(Star(0, -590, 20 + 9 * t, 12, .7f), Mix("#B98A5C", Colour.Marigold, t), 2);
        c.Cut(Poly(4, -116, 2, 116, 2, 74, -546, -74, -546), Tone(k, .3f), 6, Stripes("#B98A5C", 5, 26, 90, .55f));
    }

    /// <summary>Stone door with a row of carved stones: the quetzal's riddle. 480 × 420.</summary>
    public static void StoneDoor(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        string k = "#B5B09C";
        c.Ground(0, 0, 480);
        c.Cut(
            Poly(14, -230, 6, -214, -330, -150, -390, 150, -390, 214, -330, 230, 6),
            k,
            12,
            AreaParts.SmallBricks("#D6D1BC", 80, 44, .55f)
        );
        c.Cut(Leafy(-190, -366, 60, 26, 8, 2), Colour.Moss, 4);
        c.Cut(Leafy(170, -380, 46, 20, 8, 5), Colour.Leaf, 4);
        using (c.InHole(Box(-160, -250, 320, 256, 10), "#3A3550", 11))
        {
            c.Cut(Box(-160, -250 - 190 * t, 320, 262, 8), Tone(k, -.18f), 4, AreaParts.SmallBricks(k, 60, 40, .6f));
            c.Cut(Oval(0, -120 - 190 * t, 74), k, 5);
            c.Cut(Star(0, -120 - 190 * t, 56, 12, .7f), Colour.Marigold, 3);
            AreaParts.Face(c, 0, -126 - 190 * t, 9);
        }
        string[] q = [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Teal, Colour.Coral];
        for (int i = 0; i < 5; i++)
        {
            float u = -146 + i * 73;
            c.Cut(Box(u - 31, -354, 62, 62, 12), Tone(k, .35f), 5);
            if (i % 2 == 0)
                c.Cut(Star(u, -323, 21, 4 + i, .55f), q[i], 2);
            else
                c.Cut(Craft.Minus(Oval(u, -323, 20), Oval(u, -323, 9)), q[i], 2);
        }
    }

    public static WorldScene Scene =>
        new(
            "MexicoMayan",
            "Mayan city in the forest",
            "clear morning, painted sandstone, quetzal red",
            [
                Sky("#A9DAD6", "#FBE6BC", 700),
                Sheet(c =>
                {
                    Props.Sun(c, 700, 250, 70);
                    Props.Cloud(c, 790, 300, .8f, col: "#F1F4E6");
                    Props.Cloud(c, 1740, 190, 1.1f, col: "#F1F4E6");
                    using var _ = c.Far("#BFE0C4", .24f);
                    for (int i = 0; i < 9; i++)
                        c.Cut(
                            Leafy(60 + i * 230, 560 + i * 53 % 90, 190, 190, 11, i + 3),
                            i % 2 == 0 ? Colour.Moss : Tone(Colour.Moss, .15f),
                            7,
                            Leaves(Colour.Pine, 50, .4f)
                        );
                }),
                Tap("pyramid", "the sun lights up in the temple", (c, t) => StepPyramid(c, 1170, 850, 1f, t)),
                Sheet(c =>
                {
                    foreach (
                        var (a, b, r) in new[]
                        {
                            (130f, 700f, 250f),
                            (430f, 800f, 170f),
                            (1800f, 700f, 250f),
                            (1600f, 830f, 150f),
                        }
                    )
                        c.Cut(
                            Leafy(a, b, r, r * .8f, 12, (int)r),
                            a is < 300 or > 1700 ? "#3F7E68" : "#57967A",
                            9,
                            Leaves("#7DB397", 50, .45f)
                        );
                    c.TornWide(
                        Blob(-80, 850, 300, 830, 800, 850, 1300, 840, 2000, 850, 2000, 1320, -80, 1320),
                        "#6FA27C",
                        11,
                        8,
                        Leaves("#578A68", 48, .45f)
                    );
                }),
                Sheet(c => c.Cut(Strip(D("M-20 420 Q180 380 420 430"), 34), "#4A4054", 9, Wood(Colour.Ink, 10, .35f))),
                Tap("quetzal", "its tail streams", (c, t) => Zoo.Bird(c, 350, 408, 1.36f, Zoo.Quetzal, t)),
                Game(
                    "stone door",
                    "lifts a little",
                    (c, t) =>
                    {
                        PlaySign(c, 950, 740, .95f, 250, t, 6);
                        StoneDoor(c, 640, 1050, 1.08f, t);
                    }
                ),
                Tap("jaguar", "purrs", (c, t) => Zoo.Sit(c, 1120, 1040, 1.2f, Zoo.Jaguar, t, -.3f)),
                Tap(
                    "cacao tree",
                    "a pod opens",
                    (c, t) =>
                    {
                        using var _ = c.At(1660, 1040, 1.12f);
                        c.Ground(0, 0, 150);
                        c.Cut(
                            Join(Strip(D("M0 0 Q-8 -160 4 -320"), 38), Strip(D("M0 -200 Q60 -260 90 -330"), 20)),
                            "#6E4B56",
                            7,
                            Wood(Colour.Ink, 11, .3f, true)
                        );
                        foreach (var (a, b, r) in new[] { (-70f, -380f, 104f), (90f, -390f, 110f), (10f, -440f, 110f) })
                            c.Cut(
                                Leafy(a, b, r, r * .7f, 10, (int)r),
                                Tone(Colour.Moss, (a + 70) / 600),
                                7,
                                Leaves(Colour.Leaf, 36, .5f)
                            );
                        foreach (
                            var (a, b, k) in new[]
                            {
                                (-34f, -230f, Colour.Marigold),
                                (36f, -180f, Colour.Coral),
                                (-32f, -110f, Colour.Coral),
                            }
                        )
                            using (c.At(a, b))
                            {
                                c.Cut(
                                    D("M0 -40 C34 -30 36 26 0 48 C-36 26 -34 -30 0 -40Z"),
                                    k,
                                    5,
                                    Stripes(Tone(k, -.25f), 4, 13, 0, .5f)
                                );
                                if (t > .3f)
                                {
                                    c.Cut(Oval(0, 2, 19, 28 * t), Colour.Cream, 2);
                                    for (int i = 0; i < 3; i++)
                                        c.Cut(Oval(0, -12 + i * 15, 8, 6), Colour.Bark, 1);
                                }
                            }
                    }
                ),
                Sheet(c =>
                {
                    c.Cut(Oval(1210, 1210, 470, 112), Tone("#C9C3B4", -.1f), 8, Flecks(Colour.Cream, 60, 6));
                    c.Cut(
                        Oval(1210, 1216, 430, 94),
                        "#3F97A0",
                        2,
                        AreaParts.Rings(Colour.Cream, 1210, 1216, 430, 94, 4, .35f)
                    );
                }),
                Tap(
                    "iguana",
                    "sticks out its tongue",
                    (c, t) =>
                    {
                        using var _ = c.At(1500, 1140);
                        string g = "#8CBF72";
                        c.Ground(0, 0, 240);
                        c.Cut(Strip(D("M40 -30 Q120 -10 190 -20"), 20), g, 4, Stripes(Colour.Moss, 9, 22, 0, .8f));
                        for (int i = 0; i < 6; i++)
                            c.Cut(Poly(2, -40 + i * 17, -58, -28 + i * 17, -84, -18 + i * 17, -56), Colour.Coral, 2);
                        c.Cut(Oval(0, -34, 66, 28), g, 6, Dots(Colour.Moss, 5, 22));
                        foreach (int k in new[] { -34, 34 })
                            c.Cut(Strip(D($"M{k} -20 L{k - 12} -2 H{k - 30}"), 12), Tone(g, -.12f), 3);
                        if (t > .3f)
                            c.Cut(Strip(Line(-100, -52, -100 - 60 * t, -60), 7), Colour.Coral, 2);
                        c.Cut(Blob(-40, -74, -80, -86, -116, -58, -104, -38, -50, -34), g, 5);
                        Faces.Eye(c, -78, -62, 9, "open");
                        Faces.Lips(c, -100, -50, 7, "smile");
                    }
                ),
                Tap(
                    "clay flutes",
                    "whistle",
                    (c, t) =>
                    {
                        ZuluWorld.ClayPot(c, 250, 1130, .9f, "#C4603F", 1);
                        using var _ = c.At(390, 1140);
                        c.Ground(0, 0, 130);
                        c.Cut(
                            D("M-60 -30 Q-50 -80 10 -74 Q40 -100 70 -84 Q60 -56 56 -30 Q40 4 -10 2 Q-56 2 -60 -30Z"),
                            "#D98A5E",
                            6
                        );
                        for (int i = 0; i < 4; i++)
                            c.Fill(Oval(-34 + i * 22, -36 + i % 2 * 12, 6), Colour.Ink, .8f);
                        Faces.Eye(c, 44, -68, 5, "open");
                        Notes(c, 30, -100, t);
                    }
                ),
                Fact(1370, 1010, 120, 70),
                Fact(1010, 1130, 150, 70, 3),
                LeafFrame("#1F4444", "#2C3454", false),
            ],
            .4f,
            .18f,
            .85f
        );
}
