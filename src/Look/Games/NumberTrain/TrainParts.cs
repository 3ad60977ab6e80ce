namespace Corvanta.Look.Games.NumberTrain;

/// <summary>The number train. x = middle, y = top of the rail.</summary>
public static class TrainParts
{
    /// <summary>A wheel of radius r.</summary>
    public static void Wheel(SKCanvas c, float x, float y, float r, string col = Colour.Coral, float turn = 0)
    {
        using var _ = c.At(x, y, rot: turn);
        c.Cut(Oval(0, 0, r), Colour.Ink, 5);
        c.Cut(Oval(0, 0, r * .82f), col, 2);
        for (int i = 0; i < 4; i++)
            c.Cut(
                Strip(
                    D($"M0 0 L{r * .68f * MathF.Cos(i * 1.5708f + .4f)} {r * .68f * MathF.Sin(i * 1.5708f + .4f)}"),
                    r * .16f
                ),
                Colour.Cream,
                1.5f,
                null,
                .2f
            );
        c.Cut(Oval(0, 0, r * .3f), Colour.Cream, 2);
        c.Brad(0, 0, r * .14f);
    }

    /// <summary>The engine; driver draws who looks out. 530 × 440.</summary>
    public static void Engine(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string trim,
        Action? driver = null,
        float turn = 0
    )
    {
        using var _ = c.At(x, y, s);
        c.Cut(Box(-196, -104, 430, 44, 8), Colour.Plum, 6, Wood(Colour.Ink, 9, .3f));
        c.Cut(Poly(4, 224, -100, 292, -6, 214, -6), Colour.Marigold, 6, Stripes(Colour.Bark, 7, 20, 0, .5f));
        c.Cut(
            D("M92 -280 L84 -396 L66 -420 H158 L140 -396 L132 -280Z"),
            Colour.Plum,
            7,
            Stripes(Colour.Ink, 4, 18, 0, .35f)
        );
        c.Cut(Box(58, -436, 108, 24, 8), Colour.Marigold, 4);
        c.Cut(D("M-10 -270 Q-4 -330 30 -330 Q62 -330 66 -270Z"), Colour.Marigold, 6);
        c.Cut(Box(-70, -290, 300, 200, 60), col, 10, Stripes(Tone(col, -.25f), 5, 46, 0, .4f));
        c.Cut(Box(10, -288, 20, 196, 6), trim, 3);
        c.Cut(Box(136, -286, 20, 192, 6), trim, 3);
        c.Cut(Oval(212, -190, 62, 78), Tone(col, .2f), 6);
        c.Cut(Oval(214, -190, 40, 52), Colour.Cream, 3);
        c.Cut(Star(214, -190, 30), trim, 2);
        c.Cut(Oval(236, -278, 24), "#FFE9B0", 5);
        c.Cut(Oval(236, -278, 13), Colour.Marigold, 1);
        c.Cut(Poly(10, -206, -410, -44, -410, -44, -88, -206, -88), Tone(col, -.14f), 10);
        using (c.InHole(Box(-184, -384, 118, 148, 18), "#FBE0AE", 9))
            driver?.Invoke();
        c.Cut(Box(-188, -222, 126, 100, 10), Tone(col, .1f), 3, Dots(Colour.Cream, 4, 22, .5f));
        c.Cut(
            D("M-236 -396 Q-126 -456 -12 -396 L-18 -376 Q-126 -420 -230 -376Z"),
            trim,
            8,
            Stripes(Tone(trim, -.3f), 4, 22, 0, .4f)
        );
        Wheel(c, -128, -62, 64, trim, turn);
        Wheel(c, 30, -62, 64, trim, turn + 20);
        Wheel(c, 170, -42, 44, trim, turn);
        c.Cut(Strip(D("M-128 -44 L30 -44"), 15), Colour.Marigold, 5);
        c.Brad(-128, -44, 7);
        c.Brad(30, -44, 7);
    }

    /// <summary>A bridge with arches across the stage; shift scrolls it.</summary>
    public static void Viaduct(SKCanvas c, float y, string col, float arch = 330, float shift = 0)
    {
        var p = Box(-60, y, 2040, 460, 0);
        for (float x = -400 + shift; x < 2200; x += arch + 90)
            p = Minus(
                p,
                D(
                    $"M{x} {y + 600} V{y + 90 + arch * .44f} Q{x} {y + 90} {x + arch / 2} {y + 90} Q{x + arch} {y + 90} {x + arch} {y + 90 + arch * .44f} V{y + 600}Z"
                )
            );
        c.Cut(
            p,
            col,
            16,
            (k, b) =>
            {
                int j = 0;
                for (float v = y + 14; v < 1240; v += 30, j++)
                for (float u = -40 + j % 2 * 34; u < 1960; u += 68)
                    k.Fill(Box(u, v, 60, 23, 4), (int)(u + v * 3) % 4 == 0 ? Tone(col, .35f) : Tone(col, -.16f), .4f);
            }
        );
        for (float x = -400 + shift; x < 2200; x += arch + 90)
            c.Cut(
                Minus(
                    D(
                        $"M{x - 22} {y + 100 + arch * .44f} Q{x - 22} {y + 68} {x + arch / 2} {y + 68} Q{x + arch + 22} {y + 68} {x + arch + 22} {y + 100 + arch * .44f}Z"
                    ),
                    D(
                        $"M{x} {y + 130 + arch * .44f} V{y + 90 + arch * .44f} Q{x} {y + 90} {x + arch / 2} {y + 90} Q{x + arch} {y + 90} {x + arch} {y + 90 + arch * .44f} V{y + 130 + arch * .44f}Z"
                    )
                ),
                Tone(col, .5f),
                5
            );
        for (float x = -20; x < 1960; x += 58)
            c.Cut(Box(x, y - 6, 34, 20, 4), Colour.Bark, 4);
        c.Cut(Box(-40, y - 12, 2000, 11, 3), "#8C86A0", 5);
        c.Cut(Box(-40, y + 14, 2000, 26, 4), Tone(col, .45f), 7);
    }
}
