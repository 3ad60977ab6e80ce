using Corvanta.Look.Areas;
using Corvanta.Look.Worlds.Travel;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "moon" and everything in it. Colours: ink, cream.</summary>
public static class MoonWorld
{
    static readonly Fur mouse = new("#9C8CB4", Colour.Rose, Colour.Plum, "mouse", "small");

    /// <summary>A rocket that has landed; t opens its hatch. 300 × 570.</summary>
    public static void MoonRocket(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y - 70 * t, s);
        c.Ground(0, 70 * t, 300, .42f * (1 - t * .6f));
        if (t > 0)
            for (int i = 0; i < 3; i++)
                c.Cut(
                    D(
                        $"M{-40 + i * 12} -20 Q{-50 + i * 18} {60 + 50 * t - i * 16} 0 {130 * t + 30 - i * 30} Q{50 - i * 18} {60 + 50 * t - i * 16} {40 - i * 12} -20Z"
                    ),
                    new[] { Colour.Coral, Colour.Marigold, Colour.Cream }[i],
                    3
                );
        c.BothSides(() =>
            c.Cut(
                D("M70 -190 Q160 -120 150 10 Q110 -30 66 -40Z"),
                Colour.Coral,
                7,
                Stripes(Tone(Colour.Coral, -.2f), 5, 26, 90, .4f)
            )
        );
        c.Cut(
            D(
                "M0 -560 C90 -480 116 -330 104 -200 C100 -130 84 -70 70 -30 H-70 C-84 -70 -100 -130 -104 -200 C-116 -330 -90 -480 0 -560Z"
            ),
            Colour.Cream,
            11,
            Stripes(Colour.Sand, 5, 40, 90, .6f)
        );
        c.Cut(D("M0 -560 C52 -514 82 -446 94 -376 Q0 -404 -94 -376 C-82 -446 -52 -514 0 -560Z"), Colour.Teal, 5);
        c.Cut(Oval(0, -290, 66), Colour.Marigold, 5);
        using (c.InHole(Oval(0, -290, 53), "#33406E", 8))
            Zoo.Head(c, 0, -276 + 20 * (1 - t), .7f, Zoo.Bunny, t > .5f ? "happy" : "open");
        string[] k = [Colour.Coral, Colour.Teal, Colour.Marigold];
        string d = "472";
        for (int i = 0; i < 3; i++)
        {
            c.Cut(Box(-78 + i * 54, -176, 48, 60, 8), k[i], 4);
            c.Word(d[i].ToString(), -54 + i * 54, -132, 46, Colour.Cream);
        }
        c.Cut(Poly(6, -70, -40, 70, -40, 56, 0, -56, 0), Colour.Plum, 5);
    }

    // A crescent, upright about its middle; the strings go from horn to horn.
    static void HarpOfMoonlight(SKCanvas c, float t)
    {
        const float hollow = 108;
        const float middle = 47;
        for (int i = 0; i < 6; i++)
        {
            float x = -38 + i * 23;
            float half = MathF.Sqrt(hollow * hollow - (x - middle) * (x - middle)) + 6;
            float swing = 9 * t * (i % 2 == 0 ? 1 : -1);
            c.Cut(Strip(D($"M{x} {-half} Q{x + swing} 0 {x} {half}"), 4), Colour.Cream, 3);
        }
        c.Cut(Minus(Oval(0, 0, 132), Oval(middle, 0, hollow)), Colour.Marigold, 8, Dots(Colour.Cream, 4, 26, .7f));
        c.Cut(Star(84, -104, 24), Colour.Coral, 4);
    }

    public static WorldScene Scene =>
        new(
            "Moon",
            "On the moon",
            "ink sky, cream dust, one small blue Earth",
            [
                Sky("#241D40", "#4A3F74", 800, Flecks(Colour.Cream, 160, 4)),
                Sheet(c =>
                {
                    foreach (
                        var (x, y, r) in new[]
                        {
                            (480f, 120f, 15f),
                            (700f, 260f, 12f),
                            (1250f, 110f, 16f),
                            (1680f, 330f, 13f),
                            (280f, 330f, 12f),
                        }
                    )
                    {
                        c.Thread(x, -40, y - r);
                        c.Cut(Star(x, y, r), Colour.Marigold, 5);
                    }
                }),
                Tap(
                    "earth",
                    "turns",
                    (c, t) =>
                    {
                        c.Thread(1420, -40, 150);
                        c.Cut(Oval(1420, 300, 158), "#CFE6E4", 10);
                        Globe.Ball(c, 1420, 300, 148, 20 + 120 * t, 20);
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(
                            "-80 800, 200 690, 520 640, 960 620, 1400 640, 1740 700, 2000 810, 2000 1320, " + "-80 1320"
                        ),
                        "#C9BDC6",
                        11,
                        9,
                        Dots("#B3A4B6", 6, 80, .5f),
                        Colour.Cream
                    );
                    foreach (var (x, y, r) in new[] { (110f, 810f, 74f), (1360f, 790f, 64f), (680f, 710f, 46f) })
                    {
                        c.Cut(Oval(x, y, r, r * .26f), Colour.Cream, 3);
                        c.Hole(Oval(x, y + 2, r * .86f, r * .2f), "#9A8CA8", 5);
                    }
                }),
                Tap(
                    "greenhouse",
                    "flowers grow",
                    (c, t) =>
                    {
                        using var _ = c.At(420, 850, 1.05f);
                        c.Ground(0, 0, 400);
                        for (int i = 0; i < 5; i++)
                            using (c.At(-120 + i * 60, -20, .9f + .5f * t * (i % 2 == 0 ? 1 : .6f)))
                                Props.Flower(
                                    c,
                                    0,
                                    0,
                                    1.5f,
                                    new[] { Colour.Coral, Colour.Marigold, Colour.Rose }[i % 3]
                                );
                        c.Fill(D("M-190 0 C-190 -250 190 -250 190 0Z"), "#CDEDE4", .4f);
                        for (int i = -2; i <= 2; i++)
                            c.Ink(D($"M{i * 30} -186 Q{i * 86} -110 {i * 84} 0"), Colour.Cream, 6);
                        c.Ink(D("M-190 0 C-190 -250 190 -250 190 0 M-176 -84 Q0 -60 176 -84"), Colour.Cream, 8);
                        c.Cut(Box(-204, -24, 408, 34, 8), Colour.Teal, 7, Dots(Colour.Egg, 4, 30));
                    }
                ),
                Tap(
                    "moon buggy",
                    "drives on",
                    (c, t) =>
                    {
                        using var _ = c.At(1600 - 60 * t, 890, 1.1f);
                        c.Ground(0, 0, 340);
                        c.Cut(Strip(Line(110, -100, 130, -210), 8), Colour.Kraft, 3);
                        c.Cut(D("M84 -214 Q130 -170 190 -214 Q170 -250 130 -246 Q96 -246 84 -214Z"), Colour.Cream, 5);
                        Zoo.Sit(c, -30, -70, .74f, Zoo.Squirrel, t, -.3f);
                        c.Fill(Oval(-30, -194, 78, 74), "#DDF1EC", .32f);
                        c.Ink(Oval(-30, -194, 78, 74), Colour.Cream, 6);
                        c.Cut(Box(-150, -92, 310, 50, 14), Colour.Coral, 8, Stripes(Colour.Cream, 14, 50, 0, .6f));
                        foreach (int k in new[] { -110, 4, 118 })
                            AreaParts.Wheel(c, k, -30, 36, Colour.Ink, -t * 90, 6);
                    }
                ),
                Sheet(c =>
                    c.TornWide(
                        Blob(-80, 970, 300, 930, 760, 960, 1100, 980, 1500, 960, 2000, 930, 2000, 1320, -80, 1320),
                        "#E6DCD8",
                        13,
                        9,
                        Dots("#C9BDC6", 8, 90, .5f),
                        "#FFFBF2"
                    )
                ),
                Game(
                    "number rocket",
                    "lifts off",
                    (c, t) =>
                    {
                        PlaySign(c, 1180, 760, 1, 240, t, 6);
                        MoonRocket(c, 930, 1060, 1.28f, t);
                    }
                ),
                Tap(
                    "crater mice",
                    "look out",
                    (c, t) =>
                    {
                        c.Cut(Oval(420, 1110, 210, 50), "#FFFBF2", 4);
                        c.Hole(Oval(420, 1112, 180, 38), "#8C7E9E", 8);
                        c.Save();
                        c.ClipRect(new SKRect(0, 0, W, 1120));
                        for (int i = 0; i < 3; i++)
                            Zoo.Head(
                                c,
                                320 + i * 100,
                                1140 - 76 * (i == 1 ? 1 : MathF.Max(.55f, t)),
                                .72f,
                                mouse,
                                "open",
                                "smile",
                                i - 1
                            );
                        c.Restore();
                        c.Cut(D("M240 1112 Q420 1150 600 1112 Q590 1166 420 1166 Q250 1166 240 1112Z"), "#E6DCD8", 2);
                    }
                ),
                Tap(
                    "star harp",
                    "plays",
                    (c, t) =>
                    {
                        using var _ = c.At(1330, 1136, 1f);
                        c.Ground(0, 0, 170);
                        using (c.At(0, -130, rot: -20))
                            HarpOfMoonlight(c, t);
                        Notes(c, 20, -290, t);
                    }
                ),
                Tap(
                    "cheese",
                    "a mouse looks out of its hole",
                    (c, t) =>
                    {
                        using var _ = c.At(1640, 1120, 1.4f);
                        c.Ground(0, 0, 190);
                        c.Cut(D("M-100 0 V-70 L70 -130 Q110 -110 104 -70 V0Z"), Colour.Marigold, 7);
                        c.Cut(D("M-100 -66 L70 -130 Q110 -110 104 -66Z"), Tone(Colour.Marigold, .4f), 2);
                        foreach (var (a, b, r) in new[] { (-66f, -28f, 12f), (78f, -18f, 10f), (76f, -50f, 8f) })
                            c.Hole(Oval(a, b, r), Tone(Colour.Marigold, -.3f), 4);
                        using (c.InHole(Oval(14, -36, 29), Tone(Colour.Marigold, -.45f), 5))
                            Zoo.Head(c, 14, 24 - 58 * t, .29f, mouse, t > .8f ? "happy" : "open");
                    }
                ),
                Fact(680, 1130, 140, 70),
                Fact(1100, 1140, 120, 60, 3),
                Sheet(c =>
                {
                    c.Cut(
                        Blob(-80, 1320, -60, 1190, 60, 1160, 190, 1230, 230, 1320),
                        "#2F2850",
                        13,
                        Dots("#4A3F74", 8, 50)
                    );
                    c.Cut(
                        Blob(1760, 1320, 1800, 1200, 1900, 1160, 2000, 1180, 2000, 1320),
                        "#2F2850",
                        13,
                        Dots("#4A3F74", 8, 50)
                    );
                }),
            ],
            .3f,
            .24f,
            .7f
        );
}
