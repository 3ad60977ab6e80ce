namespace Corvanta.Look.Games.LetterChoir;

/// <summary>What stands on the stages of the letter choir, and in other games.</summary>
public static partial class ChoirParts
{
    /// <summary>An iceberg. 390 × 280.</summary>
    public static void Iceberg(SKCanvas c, float x, float y, float s, string col, int seed = 0)
    {
        using var _ = c.At(x, y, seed % 2 == 1 ? -s : s);
        c.Cut(Poly(10, "-190 10, -150 -90, -96 -110, -50 -230, 16 -270, 60 -170, 110 -150, 170 -40, 210 10"), col, 8);
        c.Cut(
            Poly(8, -50, -230, 16, -270, 60, -170, 20, -120, 36, -40, 6, 10, -110, 10, -60, -110),
            Tone(col, .45f),
            3
        );
        c.Cut(Poly(6, "-50 -230, 16 -270, 60 -170, 34 -188, 12 -146, -16 -184, -42 -142, -76 -162"), Colour.Cream, 3);
    }

    /// <summary>Reeds with cattails. 360 × 400.</summary>
    public static void Reeds(SKCanvas c, float x, float y, float s, string col, bool flip = false)
    {
        using var _ = c.At(x, y, flip ? -s : s);
        foreach (var (a, h, r) in new[] { (-60f, 260f, -6f), (10f, 330f, 2f), (76f, 230f, 9f) })
            using (c.At(a, 0, rot: r))
            {
                c.Cut(Strip(D($"M0 0 V{-h}"), 8), Tone(col, .1f), 6);
                c.Cut(Box(-14, -h - 60, 28, 84, 14), Tone(Colour.Bark, -.3f), 8);
            }
        foreach (var (a, h, r) in new[] { (-90f, 220f, -22f), (-20f, 270f, -9f), (40f, 240f, 12f), (104f, 190f, 26f) })
            using (c.At(a, 0, rot: r))
                c.Cut(D($"M-16 0 Q-14 {-h * .6f} 4 {-h} Q20 {-h * .5f} 16 0Z"), col, 10);
    }
}
