using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The island of rubbish, which gets greener step by step. Colours: mauve, apricot.</summary>
public static partial class RubbishIslandWorld
{
    /// <summary>
    /// One heap; kind 0 tins, 1 tyres and bags, 2 washing machine and TV. 490 × 180.
    /// </summary>
    public static void RubbishItem(SKCanvas c, float x, float y, float s, int kind, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 420);
        c.Cut(
            Blob(-220, 8, -180, -70, -90, -130, 10, -160, 110, -120, 190, -60, 220, 8),
            "#8E7E9C",
            7,
            Flecks("#B9A9C0", 60, 8)
        );
        float j(int i) => -44 * t * MathF.Abs(MathF.Sin(i * 1.7f + 1));
        void Tin(float a, float b, float r, string col, int i)
        {
            using var _ = c.At(a, b + j(i), rot: r);
            c.Cut(Box(-28, -64, 56, 68, 5), "#B8B4BE", 5, Stripes(Colour.Cream, 4, 16, 90, .5f));
            c.Cut(Box(-28, -50, 56, 38, 2), col, 1.5f);
            c.Cut(Oval(0, -64, 28, 8), "#8E8A9C", 2);
            if (i % 2 == 0)
                using (c.At(24, -66, rot: 60))
                    c.Cut(Oval(10, -16, 25, 10), "#C9C6CC", 3);
        }
        void Tyre(float a, float b, float r, int i)
        {
            c.Cut(
                Craft.Minus(Oval(a, b + j(i), r), Oval(a, b + j(i), r * .5f)),
                "#453C56",
                6,
                (k, q) =>
                {
                    for (int n = 0; n < 18; n++)
                        k.Ink(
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
            c.Cut(D("M-170 6 Q-176 -70 -148 -76 V-104 H-130 V-76 Q-104 -66 -110 6Z"), "#8FC4AE", 5);
        }
        else if (kind == 1)
        {
            Tyre(-90, -60, 74, 1);
            Tyre(70, -50, 64, 2);
            c.Cut(D("M-40 4 C-70 -60 -40 -110 0 -122 L-14 -146 L22 -140 L14 -120 C54 -104 66 -50 44 4Z"), "#6B5B86", 7);
            Tin(150, 2, 12, Colour.Marigold, 4);
        }
        else
        {
            using (c.At(-70, 0, rot: -7))
            {
                c.Cut(Box(-76, -168 + j(1), 152, 170, 10), Tone(Colour.Cream, -.08f), 7);
                using (c.InHole(Oval(0, -78 + j(1), 50), "#6C93A8", 8))
                {
                    for (int i = 0; i < 3; i++)
                        c.Cut(
                            Oval(-20 + i * 20, -54 + i % 2 * 8, 17),
                            new[] { Colour.Coral, Colour.Marigold, Colour.Lilac }[i],
                            2
                        );
                }
                c.Brad(-52, -146 + j(1), 7);
                c.Cut(Box(0, -154 + j(1), 56, 14, 4), Colour.Teal, 1.5f);
            }
            using (c.At(90, 0, rot: 8))
            {
                c.Cut(Strip(D("M-10 -100 L-34 -150 M10 -100 L36 -146"), 6), Colour.Kraft, 2);
                c.Cut(Box(-72, -106 + j(2), 144, 108, 12), Colour.Bark, 7, Wood(Colour.Ink, 9, .3f));
                using (c.InHole(Box(-56, -90 + j(2), 92, 76, 12), "#5E7F86", 6))
                {
                    Props.Flower(c, -10, -16 + j(2), 1.2f, Colour.Marigold);
                }
            }
        }
    }

    /// <summary>Three hungry bins sort glass, paper and tins. 600 × 310.</summary>
    public static void Muncher(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 620);
        c.Cut(Box(-300, -52, 600, 44, 12), "#5B4A68", 7, Stripes(Colour.Marigold, 16, 44, 30, .6f));
        foreach (float u in new[] { -220f, 0f, 220f })
            AreaParts.Wheel(c, u, -8, 36, Colour.Ink, t * 70, 6);
        string[] k = [Colour.Teal, Colour.Marigold, Colour.Coral];
        for (int i = 0; i < 3; i++)
        {
            float u = -196 + i * 196;
            float o = t * (i == 1 ? 1 : .7f);
            using (c.At(u, -210 - 46 * o, rot: -9 * o))
            {
                c.Cut(
                    D("M-88 8 Q-84 -62 0 -66 Q84 -62 88 8Z"),
                    Tone(k[i], .1f),
                    6,
                    Stripes(Tone(k[i], -.12f), 5, 24, 0, .4f)
                );
                Faces.Eye(c, -28, -30, 14, t > .5f ? "happy" : "open");
                Faces.Eye(c, 28, -30, 14, t > .5f ? "happy" : "open");
            }
            c.Cut(Box(-80 + u, -206 - 46 * o, 160, 34 + 46 * o, 4), "#7A2B3C", 1);
            c.Cut(Oval(u, -182, 52, 2 + 24 * o), Colour.Rose, 2);
            c.Cut(
                Poly(7, u - 90, -190 + 6 * o, u + 90, -190 + 6 * o, u + 78, -46, u - 78, -46),
                k[i],
                7,
                Stripes(Tone(k[i], -.15f), 5, 26, 0, .4f)
            );
            c.Cut(Oval(u, -116, 44), Colour.Cream, 4);
            if (i == 0)
                c.Cut(
                    D($"M{u - 18} -84 V-122 Q{u - 8} -130 {u - 8} -148 H{u + 8} Q{u + 8} -130 {u + 18} -122 V-84Z"),
                    Colour.Moss,
                    2
                );
            else if (i == 1)
            {
                c.Cut(Poly(3, u - 24, -142, u + 18, -144, u + 24, -90, u - 18, -88), Colour.Egg, 2);
                c.Ink(D($"M{u - 12} -128 h22 M{u - 10} -114 h22 M{u - 8} -102 h18"), Colour.Teal, 3);
            }
            else
            {
                c.Cut(Box(u - 17, -142, 34, 52, 4), "#A7A2B2", 2);
                c.Cut(Box(u - 17, -130, 34, 24, 1), Colour.Coral, 1);
            }
        }
    }
}
