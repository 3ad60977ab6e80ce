namespace Corvanta.Look.Classic.BunnyGarden;

/// <summary>Seeds, vegetables and their shed.</summary>
public static class GardenParts
{
    /// <summary>Light is pale paper: a ragged halo of two sheets behind whatever shines.</summary>
    public static void Halo(SKCanvas c, float x, float y, float r, string col = "#F9DB8C", float lift = 3)
    {
        c.Cut(Star(x, y, r, 18, .86f, -84, 5), col, lift);
        c.Cut(Star(x, y, r * .74f, 14, .88f, -80, 5), Tone(col, .45f), lift * .7f);
    }

    public static readonly string[] Names = ["Cauliflower", "Clovers", "Flowers", "Grass", "Kale", "Radish"];

    /// <summary>One plant, its foot at (x, y); stage 0 seed, 1 sprout, 2 young, 3 grown. 20 × 35.</summary>
    public static void Veg(SKCanvas c, int kind, int stage, float x, float y, float s, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        if (stage == 0)
        {
            c.Cut(D("M0 -24 Q18 -4 0 12 Q-18 -4 0 -24Z"), kind % 2 == 0 ? Colour.Marigold : Colour.Cream, 3);
            return;
        }
        void Leaf(float r, float l, float w, string col) =>
            c.Cut(
                Move(
                    D($"M0 4 C{w} {-l * .25f} {w} {-l * .8f} 0 {-l} C{-w} {-l * .8f} {-w} {-l * .25f} 0 4Z"),
                    0,
                    0,
                    1,
                    r
                ),
                col,
                3,
                (q, b) => q.Ink(Move(D($"M0 0 V{-l * .8f}"), 0, 0, 1, r), Tone(col, .4f), 2.6f, .6f)
            );
        if (stage == 1)
        {
            Leaf(-38, 34, 12, Colour.Leaf);
            Leaf(38, 30, 12, Tone(Colour.Leaf, .2f));
            return;
        }
        float g = stage == 2 ? .62f : 1;
        c.Scale(g);
        switch (kind)
        {
            case 0:
                foreach (float r in new[] { -62f, 62f, -30f, 30f })
                    Leaf(r, 74, 26, MathF.Abs(r) > 40 ? Colour.Moss : Colour.Leaf);
                c.Cut(Leafy(0, -34, 36, 30, 9, 3), Colour.Cream, 5, Dots(Colour.Sand, 4, 14, .8f));
                break;
            case 1:
                c.Cut(Strip(D("M0 0 Q6 -22 0 -40"), 6), Colour.Moss, 2);
                foreach (float r in new[] { 0f, 120f, 240f })
                    c.Cut(
                        Move(
                            D("M0 4 C-16 -12 -34 -22 -26 -40 Q-16 -52 0 -38 Q16 -52 26 -40 C34 -22 16 -12 0 4Z"),
                            0,
                            -44,
                            .82f,
                            r
                        ),
                        r == 0 ? Tone(Colour.Leaf, .16f) : Colour.Leaf,
                        3
                    );
                break;
            case 2:
                c.Cut(Strip(D("M0 0 Q5 -28 0 -52"), 6), Colour.Moss, 2);
                Leaf(56, 36, 12, Colour.Leaf);
                Leaf(-56, 32, 12, Colour.Leaf);
                c.Cut(Scallop(0, -62, 29, 7, .18f), Colour.Coral, 5);
                c.Cut(Oval(0, -62, 11), Colour.Marigold, 2);
                break;
            case 3:
                foreach (float r in new[] { -36f, 34f, -16f, 15f, 0f })
                    Leaf(r, 70 - MathF.Abs(r) * .5f, 9, Tone(Colour.Leaf, r % 2 == 0 ? .14f : -.1f));
                break;
            case 4:
                foreach (float r in new[] { -58f, 58f, -28f, 28f, 0f })
                    c.Cut(
                        Move(Leafy(0, -44, 20, 40, 9, 4 + (int)r), 0, 0, 1, r),
                        r == 0 ? Colour.Leaf
                            : MathF.Abs(r) > 40 ? Colour.Pine
                            : Colour.Moss,
                        4,
                        (q, b) => q.Ink(Move(D("M0 -8 V-68"), 0, 0, 1, r), Colour.Cream, 3.4f, .6f)
                    );
                break;
            default:
                foreach (float r in new[] { -34f, 34f, 0f })
                    using (c.At(0, -40))
                        Leaf(r, 58, 15, r == 0 ? Colour.Leaf : Colour.Moss);
                c.Cut(
                    D("M0 14 C-8 2 -30 -6 -30 -28 C-30 -48 -14 -52 0 -50 C14 -52 30 -48 30 -28 C30 -6 8 2 0 14Z"),
                    "#D8476A",
                    5
                );
                c.Cut(D("M0 14 C-5 6 -16 0 -20 -6 Q0 2 20 -6 C16 0 5 6 0 14Z"), Colour.Cream, 1);
                break;
        }
    }

    /// <summary>Packet of seeds; touch target at s = 1: 180 x 240.</summary>
    public static void Packet(SKCanvas c, int kind, float x, float y, float s, float rot = 0, string? col = null)
    {
        using var _ = c.At(x, y, s, rot);
        string k =
            col ?? new[] { Colour.Teal, Colour.Rose, Colour.Marigold, Colour.Egg, Colour.Coral, Colour.Lilac }[kind];
        c.Cut(
            Poly(
                5,
                "-90 -112, -76 -120, -60 -112, -45 -120, -30 -112, -15 -120, 0 -112, 15 -120, 30 -112, "
                    + "45 -120, 60 -112, 76 -120, 90 -112, 88 122, -88 120"
            ),
            k,
            9,
            Stripes(Tone(k, .22f), 9, 30, 0, .4f)
        );
        c.Cut(Scallop(0, 6, 74, 14, .035f), Colour.Cream, 3);
        Veg(
            c,
            kind,
            3,
            0,
            kind == 4 ? 44
                : kind == 5 ? 48
                : 50,
            kind == 4 ? .9f
                : kind == 5 ? 1.22f
                : 1.14f
        );
        c.Fill(Box(-89, -92, 178, 6, 2), Tone(k, -.3f), .5f);
    }

    /// <summary>A shed with two boards for packets of seeds, its doors open. The middle of its sill is at (x, y). 1000 × 1010.</summary>
    public static void Shed(SKCanvas c, float x, float y, float s, string wood = "#7C8A56")
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 1000, .5f);
        c.Cut(
            Poly(10, -420, 4, -420, -690, 0, -950, 420, -690, 420, 4),
            wood,
            16,
            Stripes(Tone(wood, -.18f), 5, 62, 0, .6f)
        );
        c.Cut(Strip(D("M-474 -660 L0 -956 L474 -660"), 48), "#B5563F", 12, Stripes("#C97055", 9, 34, 0, .5f));
        c.Cut(Scallop(0, -796, 62, 14, .04f), Colour.Cream, 6);
        Veg(c, 5, 3, 0, -762, .98f);
        c.Cut(Box(-372, -704, 744, 690, 12), Colour.Cream, 6);
        using (c.InHole(Box(-346, -678, 692, 642, 6), "#F6D999", 18))
        {
            Stripes("#F0C97E", 8, 86, 0, .45f)(c, new SKRect(-360, -700, 360, 0));
            foreach (float b in new[] { -370f, -52f })
            {
                c.Cut(Box(-360, b, 720, 28, 4), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
            }
        }
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(
                Poly(6, k * 372, -704, k * 372, -14, k * 500, 22, k * 500, -742),
                Tone(wood, .2f),
                13,
                Stripes(Tone(wood, -.05f), 4, 32, 0, .6f)
            );
            foreach (float b in new[] { -600f, -110f })
                c.Cut(Poly(3, k * 374, b, k * 374, b + 30, k * 496, b + 34, k * 496, b - 4), Colour.Kraft, 4);
            c.Brad(k * 480, -350, 12);
        }
        c.Cut(Box(-400, -24, 800, 34, 8), Colour.Kraft, 8, Wood(Colour.Bark, 9, .4f));
    }
}
