namespace Corvanta.Look.Screens;

/// <summary>Name and age of a new player, with a birthday cake.</summary>
public static class SignUpScreen
{
    /// <summary>Birthday cake with n candles: shows an age without reading. 200 × 100.</summary>
    public static void Cake(SKCanvas c, float x, float y, float s, int n)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 200);
        string[] k = [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Lilac, Colour.Leaf, Colour.Coral, Colour.Teal];
        for (int i = 0; i < n; i++)
        {
            float a = (i - (n - 1) / 2f) * 116 / MathF.Max(n - 1, 4);
            c.Cut(Box(a - 5, -126, 10, 46, 3), k[i % k.Length], 2, Stripes(Colour.Cream, 4, 11, 60, .7f));
            c.Cut(D($"M{a} -152 Q{a + 11} -132 {a} -126 Q{a - 11} -132 {a} -152Z"), Colour.Marigold, 1.5f);
        }
        c.Cut(Box(-78, -86, 156, 82, 16), Colour.Rose, 5, Stripes(Tone(Colour.Rose, -.12f), 5, 20, 90, .5f));
        c.Cut(
            D(
                "M-80 -66 Q-80 -92 -56 -92 H56 Q80 -92 80 -66 Q78 -42 62 -50 Q48 -28 30 -48 Q14 -26 -4 -48 Q-22 -30 -36 -48 Q-56 -32 -62 -50 Q-80 -44 -80 -66Z"
            ),
            Colour.Cream,
            3
        );
        c.Cut(Box(-98, -9, 196, 14, 7), Colour.Teal, 3);
    }

    /// <summary>A green room, still empty.</summary>
    public static void Room(SKCanvas c)
    {
        string wall = Mix(Colour.Leaf, Colour.Cream, .52f);
        c.Cut(
            Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            wall,
            0,
            Both(Stripes(Tone(wall, .45f), 44, 104, 0, .5f), Leaves(Colour.Moss, 104, .2f)),
            0,
            .4f
        );
        c.Cut(Box(-20, 968, Screen.Width + 40, 140, 0), Colour.Moss, 8, Stripes(Colour.Pine, 4, 70, 0, .4f));
        c.Cut(Box(-20, 954, Screen.Width + 40, 24, 4), Colour.Cream, 6);
        c.Cut(Box(-20, 1090, Screen.Width + 40, 140, 0), "#8A5A4A", 8, Wood(Colour.Ink, 22, .2f));
    }
}
