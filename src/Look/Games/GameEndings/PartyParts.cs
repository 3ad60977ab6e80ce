namespace Corvanta.Look.Games.GameEndings;

/// <summary>Celebrations: every one works in any rectangle.</summary>
public static class PartyParts
{
    /// <summary>A balloon; its string runs to (toX, toY).</summary>
    public static void Balloon(SKCanvas c, float x, float y, float s, string col, float toX, float toY)
    {
        var l = D($"M{x} {y + 70 * s} Q{x + 16} {(y + toY) / 2} {toX} {toY}");
        c.Ink(l, Colour.Cream, 3, .85f);
        using var _ = c.At(x, y, s);
        c.Cut(Poly(3, -12, 82, 12, 82, 0, 62), Tone(col, -.15f), 4);
        c.Cut(
            Blob(0, -74, 46, -58, 62, -8, 34, 46, 0, 68, -34, 46, -62, -8, -46, -58),
            col,
            9,
            Stripes(Tone(col, .25f), 5, 30, 0, .4f)
        );
        c.Fill(Oval(-24, -34, 11, 17), Colour.Cream, .6f);
    }

    /// <summary>Shell-shaped footlight at the edge of the stage. 70 × 45.</summary>
    public static void Footlight(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Fill(D("M-30 -20 L-90 -190 H90 L30 -20Z"), "#FFE6A8", .2f, 16);
        c.Cut(
            D("M-34 0 Q-38 -38 0 -42 Q38 -38 34 0Z"),
            Colour.Marigold,
            6,
            (k, b) =>
            {
                for (int i = -2; i <= 2; i++)
                    k.Ink(D($"M0 6 L{i * 17} -46"), Tone(Colour.Marigold, -.3f), 3, .6f);
            }
        );
    }

    /// <summary>The cat of the roofs, sits on y and looks up; side -1 = tail to the right. 160 × 180.</summary>
    public static void Cat(SKCanvas c, float x, float y, float s, string col, int side = 1)
    {
        using var _ = c.At(x, y, side < 0 ? -s : s);
        c.Cut(Strip(D("M-34 -8 Q-88 -4 -84 -52 Q-80 -84 -100 -92"), 15), Tone(col, .16f), 4);
        c.Cut(D("M-46 2 C-58 -60 -30 -112 4 -112 C40 -108 50 -50 42 2Z"), Tone(col, .16f), 5);
        c.Cut(Oval(6, -24, 20, 26), Tone(col, .3f), 2);
        c.Cut(
            Join(Oval(6, -126, 46, 38), Poly(4, -36, -132, -30, -182, 2, -156), Poly(4, 48, -132, 44, -182, 10, -156)),
            Tone(col, .22f),
            5
        );
        c.Cut(Poly(3, -27, -146, -25, -168, -10, -154), Colour.Rose, 1);
        c.Cut(Poly(3, 39, -146, 38, -168, 22, -154), Colour.Rose, 1);
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Oval(8 + k * 18, -132, 12, 13), "#FFE9B0", 1.5f, null, .2f);
            c.Fill(Oval(10 + k * 18, -135, 5.4f, 9), Colour.Ink);
            Faces.Blush(c, 8 + k * 30, -112, 6);
        }
        c.Cut(Poly(2, 3, -120, 13, -120, 8, -113), Colour.Rose, 1, null, 0);
        c.Cut(Strip(D("M-22 -92 Q6 -78 34 -92"), 10), Colour.Coral, 3);
    }

    /// <summary>Paper lantern on a string of lights.</summary>
    public static void Lantern(SKCanvas c, float x, float y, float r, string col, float top = -40)
    {
        c.Thread(x, top, y - r);
        c.Cut(
            Oval(x, y, r, r * .84f),
            col,
            8,
            (k, b) =>
            {
                for (int i = -3; i <= 3; i++)
                    k.Ink(
                        D($"M{x - r} {y + i * r * .24f} Q{x} {y + i * r * .24f + 12} {x + r} {y + i * r * .24f}"),
                        Tone(col, -.35f),
                        2.4f,
                        .5f
                    );
                k.Fill(Oval(x, y, r * .5f), Colour.Cream, .35f, 10);
            }
        );
        c.Cut(Box(x - r * .3f, y - r * .94f, r * .6f, 10, 3), Colour.Plum, 2);
        c.Cut(Box(x - r * .3f, y + r * .82f, r * .6f, 10, 3), Colour.Plum, 2);
    }
}
