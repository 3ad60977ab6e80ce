using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class FrontDoor
{
    static void Hall(SKCanvas c)
    {
        Stripes("#F7CF88", 26, 58, 0, .5f)(c, new SKRect(-160, -570, 160, 0));
        c.Thread(-74, -570, -440, -74);
        c.Cut(
            D("M-116 -370 Q-112 -436 -74 -440 Q-36 -436 -32 -370 Q-74 -386 -116 -370Z"),
            Colour.Marigold,
            6,
            Stripes(Colour.Coral, 6, 22, 0, .5f)
        );
        c.Cut(Oval(-74, -370, 14), Colour.Cream, 1);
        c.Cut(Box(-170, -70, 340, 90, 0), "#B57A5C", 4, Wood(Colour.Bark, 18, .3f));
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(26 + m * 74 - 7, -110, 14, 84, 3), Colour.Bark, 4);
        c.Cut(Box(-74, -122, 200, 20, 7), Colour.Kraft, 6, Wood(Colour.Bark, 7));
    }

    internal static void Leaf(SKCanvas c, string col)
    {
        c.Cut(Arch(0, 0, 306, 562), col, 5, Stripes(Tone(col, -.25f), 5, 61, 0, .55f));
        c.Cut(Scallop(0, -404, 76, 14, .05f), Colour.Cream, 6);
        c.Hole(Oval(0, -404, 56), GlowColour("#FFE2A0"), 6);
        c.Cut(Join(Box(-4, -460, 8, 112, 1), Box(-56, -408, 112, 8, 1)), Colour.Cream, 2);
        c.Cut(Scallop(0, -222, 84, 12, .07f), Colour.Marigold, 7);
        c.Cut(Oval(0, -222, 66), Tone(Colour.Marigold, .35f), 2);

        c.Cut(Box(-100, -84, 200, 44, 8), Tone(col, -.18f), 3);
        c.Cut(Box(-46, -70, 92, 15, 6), Colour.Marigold, 3);
    }

    internal static void Knocker(SKCanvas c, float knock)
    {
        c.Cut(Minus(Oval(0, 46, 46), Oval(0, 46, 27)), Colour.Teal, 7 + 8 * knock, Dots(Colour.Egg, 3, 16));
        c.Brad(0, 2, 13);
    }

    internal static void Doorway(SKCanvas c)
    {
        using var _ = c.InHole(Arch(0, 0, 306, 562), "#FFE2A0", 16);
        Hall(c);
    }

    internal static void Frame(SKCanvas c) =>
        c.Cut(Arch(0, 0, 372, 600), Colour.Cream, 10, Stripes(Colour.Sand, 5, 26, 90, .6f));

    internal static void Steps(SKCanvas c)
    {
        c.Cut(Box(-216, -8, 432, 26, 7), Colour.Kraft, 8, Wood(Colour.Bark, 8));
        c.Cut(Box(-250, 14, 500, 30, 8), Tone(Colour.Kraft, -.14f), 8, Wood(Colour.Bark, 9));
    }

    /// <summary>It lies flat: far edge short, near edge long, with fringes on both sides.</summary>
    internal static void Doormat(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 5; i++)
                c.Cut(
                    Strip(Line(side * (140 + i * 5), -26 + i * 13, side * (162 + i * 5), -24 + i * 13), 7),
                    Colour.Cream,
                    2
                );
        c.Cut(
            Poly(8, -142, -36, 142, -36, 168, 36, -168, 36),
            Colour.Teal,
            5,
            Stripes(Tone(Colour.Teal, -.25f), 4, 15, 0, .5f)
        );
        c.Cut(Poly(5, -112, -25, 112, -25, 130, 23, -130, 23), Colour.Egg, 2);
        c.Save();
        c.Scale(1, .42f);
        c.Cut(Star(0, 0, 48), Colour.Marigold, 2);
        c.Restore();
    }

    internal static void Land(SKCanvas c)
    {
        c.TornWide(
            Blob(
                "-80 640, 160 560, 380 620, 700 560, 1200 600, 1560 560, 1800 590, 2000 540, 2000 1300, " + "-80 1300"
            ),
            "#B9CFC6",
            9,
            8
        );
        c.TornWide(
            Blob(-80, 730, 200, 690, 460, 720, 900, 700, 1500, 720, 1760, 680, 2000, 700, 2000, 1300, -80, 1300),
            "#93BC9C",
            10,
            8,
            Leaves("#7FAE8C", 50, .4f)
        );
        Props.Tree(c, 120, 800, .86f, Tone(Colour.Moss, .16f), 2);
        Props.Tree(c, 250, 810, .66f, Tone(Colour.Leaf, -.06f), 0);
        Props.Tree(c, 1800, 800, 1f, Tone(Colour.Moss, .12f), 1);
        c.TornWide(
            Blob(-80, 850, 300, 820, 900, 830, 1500, 820, 2000, 840, 2000, 1300, -80, 1300),
            Tone(Colour.Leaf, .08f),
            12,
            8,
            Leaves(Colour.Moss, 50, .35f)
        );
    }

    internal static void House(SKCanvas c)
    {
        c.Cut(Box(1290, 70, 92, 250, 6), "#C98A72", 9, SmallBricks(Colour.Sand, 34, 20, .6f));
        c.Cut(Box(1276, 56, 120, 26, 7), Colour.Cream, 5);
        using (c.At(1336, 58))
            Faces.Curl(c, Colour.Cream, 1.9f);
        c.Ground(1000, 986, 1180, .3f);
        c.Cut(
            Poly(8, 440, 984, 440, 470, 1000, 40, 1560, 470, 1560, 984),
            "#F4DDB2",
            16,
            (k, b) =>
            {
                for (float v = 60; v < 990; v += 44)
                {
                    k.Fill(Box(400, v, 1200, 4, 0), Colour.Kraft, .34f);
                }
            }
        );
        c.Cut(Box(440, 906, 1120, 80, 4), "#B9A4BE", 6, SmallBricks(Colour.Cream, 74, 36, .45f));
        c.Cut(Strip(D("M356 520 L1000 26 L1644 520"), 88), Colour.Teal, 14, RoofTiles(Tone(Colour.Teal, -.35f), 36));
        c.Cut(Strip(D("M384 566 L1000 94 L1616 566"), 13), Colour.Cream, 5);
        c.Cut(Scallop(1000, 232, 66, 14, .05f), Colour.Coral, 6);
        using (c.InHole(Oval(1000, 232, 48), GlowColour("#FFE2A0"), 6))
            c.Cut(Star(1000, 233, 36), Colour.Marigold, 2);
    }

    internal static void SteppingStones(SKCanvas c)
    {
        foreach (
            var (x, y, r) in new[]
            {
                (1014f, 1030f, 100f),
                (950f, 1074f, 112f),
                (1050f, 1118f, 126f),
                (940f, 1172f, 150f),
            }
        )
        {
            c.Cut(
                Blob(
                    $"{x - r} {y}, {x - r * .6f} {y - r * .17f}, {x + r * .2f} {y - r * .2f}, "
                        + $"{x + r} {y - r * .04f}, {x + r * .7f} {y + r * .17f}, {x - r * .3f} {y + r * .2f}"
                ),
                "#E5D3C2",
                5,
                Flecks(Colour.Kraft, 24, 3)
            );
        }
    }

    internal static void Flowers(SKCanvas c)
    {
        foreach (
            var (x, y, k) in new[]
            {
                (150f, 1050f, Colour.Rose),
                (190f, 1070f, Colour.Cream),
                (640f, 1100f, Colour.Marigold),
                (1580f, 1100f, Colour.Cream),
                (1616f, 1088f, Colour.Rose),
            }
        )
            Props.Flower(c, x, y, 1.05f, k);
    }
}
