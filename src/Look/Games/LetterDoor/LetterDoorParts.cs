namespace Corvanta.Look.Games.LetterDoor;

/// <summary>A large door with a letter to paint, and the painter's things.</summary>
public static class LetterDoorParts
{
    /// <summary>Paint brush, tip at (x, y). 85 × 530.</summary>
    public static void Brush(
        SKCanvas c,
        float x,
        float y,
        float s,
        float rot,
        string paint = Colour.Coral,
        string wood = Colour.Teal
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(
            D("M-17 -150 L-22 -470 Q-20 -520 0 -524 Q20 -520 22 -470 L17 -150Z"),
            wood,
            13,
            Stripes(Colour.Cream, 16, 200, 90, .8f)
        );
        c.Cut(Oval(0, -494, 7), Tone(wood, -.4f), 0);
        c.Cut(
            Poly(4, -33, -152, 33, -152, 27, -96, -27, -96),
            Colour.Marigold,
            9,
            Stripes(Tone(Colour.Marigold, -.3f), 4, 16, 90, .6f)
        );
        c.Cut(
            D("M-30 -98 H30 C48 -60 40 -26 6 6 Q-2 12 -8 4 C-40 -24 -48 -60 -30 -98Z"),
            Colour.Bark,
            8,
            Stripes(Colour.Ink, 2.4f, 9, 0, .4f)
        );
        c.Cut(
            D(
                "M-42 -52 Q-26 -40 -14 -54 Q0 -38 16 -54 Q28 -42 42 -54 C40 -26 30 -14 6 6 Q-2 12 -8 4 C-32 -16 -40 -34 -42 -52Z"
            ),
            paint,
            2
        );
    }

    /// <summary>A pot of paint. 140 × 130.</summary>
    public static void Pot(SKCanvas c, float x, float y, float s, string paint, string tin = "#BFB3C4")
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 150);
        c.Cut(Oval(0, -112, 64, 14), Tone(paint, -.1f), 3);
        c.Cut(Poly(6, -66, -112, 66, -112, 60, 0, -60, 0), tin, 7, Stripes(Colour.Cream, 6, 40, 0, .4f));
        c.Cut(Box(-64, -84, 128, 50, 4), Colour.Cream, 2);
        c.Cut(Oval(0, -59, 17), paint, 1);
        c.Cut(
            D(
                "M-68 -116 Q0 -100 68 -116 V-96 Q58 -92 54 -70 Q46 -60 40 -72 Q36 -92 20 -90 Q10 -88 8 -50 Q0 -40 -8 -52 Q-10 -90 -30 -90 Q-64 -88 -68 -98Z"
            ),
            paint,
            3
        );
    }
}
