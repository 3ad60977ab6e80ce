namespace Corvanta.Look.Classic.ArtStudio;

/// <summary>Tools and controls of the art app.</summary>
public static class StudioTools
{
    /// <summary>Sign: one step back.</summary>
    public static void Undo(SKCanvas c) =>
        c.Cut(
            Join(Strip(D("M-22 -16 H10 C44 -16 44 34 8 34 H-16"), 14), Poly(4, -46, -16, -14, -42, -14, 10)),
            Colour.Cream,
            3
        );

    /// <summary>Sign: a fresh sheet.</summary>
    public static void Fresh(SKCanvas c)
    {
        c.Cut(D("M-28 -40 H12 L30 -22 V40 H-28Z"), Colour.Cream, 3);
        c.Cut(D("M12 -40 L30 -22 H12Z"), Colour.Sand, 2);
        c.Cut(Star(0, 12, 17), Colour.Coral, 1.5f);
    }

    /// <summary>Sign: the gallery.</summary>
    public static void Picture(SKCanvas c)
    {
        c.Cut(Box(-40, -32, 80, 64, 6), Colour.Cream, 3);
        c.Cut(Box(-31, -23, 62, 46, 3), Colour.Egg, 1);
        c.Cut(Poly(3, -28, 22, -8, -6, 6, 10, 14, 2, 28, 22), Colour.Moss, 1);
        c.Cut(Oval(16, -12, 8), Colour.Marigold, 1);
    }

    /// <summary>Pot of paint, 120 wide; chosen = lifted, with a marigold collar. 130 × 120.</summary>
    public static void Pot(SKCanvas c, float x, float y, float s, string col, bool on = false, string glass = "#F6E8D0")
    {
        using var _ = c.At(x, on ? y - 16 * s : y, s);
        c.Ground(0, on ? 16 : 0, 140);
        if (on)
            c.Cut(Oval(0, -98, 78, 24), Colour.Marigold, 4);
        c.Cut(Poly(16, -62, -92, 62, -92, 54, 0, -54, 0), glass, 7);
        c.Cut(Poly(12, -58, -66, 58, -66, 51, -5, -51, -5), col, 2, Dots(Tone(col, .3f), 4, 24, .5f));
        c.Cut(Box(-66, -104, 132, 20, 8), Tone(glass, -.15f), 4);
        c.Cut(Oval(0, -102, 56, 11), col, 1.5f);
    }

    /// <summary>Boards on two ropes, so far apart; (x, y) is the middle of the uppermost one. 600 wide.</summary>
    public static void HangingShelf(SKCanvas c, float x, float y, int boards, float apart)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Strip(Line(x + side * 276, -40, x + side * 276, y + (boards - 1) * apart + 10), 8), Colour.Sand, 3);
        for (var board = 0; board < boards; board++)
            c.Cut(Box(x - 300, y + board * apart, 600, 26, 6), Colour.Kraft, 9, Wood(Colour.Bark, 8, .4f));
    }

    /// <summary>Bowl of colour powder or beads, 170 wide. 180 × 110.</summary>
    public static void Bowl(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string clay = Colour.Bark,
        bool on = false,
        int beads = 0
    )
    {
        using var _ = c.At(x, on ? y - 14 * s : y, s);
        c.Ground(0, on ? 14 : 0, 180);
        if (beads == 0)
            c.Cut(D("M-72 -50 Q-50 -98 0 -108 Q50 -98 72 -50Z"), col, 4, Flecks(Tone(col, .35f), 40, 4));
        else
            for (int i = 0; i < 9; i++)
                ArtWorks.Bead(
                    c,
                    -56 + i % 5 * 28 + i / 5 * 14,
                    -56 - i / 5 * 24,
                    19,
                    i % 3 == 1 ? Tone(col, .2f) : col,
                    beads - 1
                );
        c.Cut(D("M-88 -54 Q0 -30 88 -54 Q80 2 0 4 Q-80 2 -88 -54Z"), clay, 7, Stripes(Tone(clay, .3f), 6, 22, 90, .5f));
        if (on)
            c.Cut(Strip(D("M-88 -54 Q0 -30 88 -54"), 13), Colour.Marigold, 3);
    }

    /// <summary>Cork stamp that prints n dots (1, 2, 3, 4, 7 or 14). 150 × 200.</summary>
    public static void Stamp(SKCanvas c, float x, float y, float s, int n, string col, bool on = false)
    {
        using var _ = c.At(x, on ? y - 20 * s : y, s);
        c.Ground(0, on ? 20 : 0, 150);
        c.Cut(Poly(10, -36, -196, 36, -196, 50, -110, -50, -110), Colour.Kraft, 6, Flecks(Colour.Bark, 26, 5));
        c.Cut(Box(-72, -124, 144, 122, 30), on ? Colour.Marigold : Tone(Colour.Kraft, .2f), 6);
        c.Cut(Oval(0, -62, 54), Colour.Cream, 3);
        (float, float)[] p = n switch
        {
            1 => [(0, 0)],
            2 => [(-16, 0), (16, 0)],
            3 => [(0, -16), (-16, 12), (16, 12)],
            4 => [(-33, 0), (-11, 0), (11, 0), (33, 0)],
            7 => Enumerable
                .Range(0, 7)
                .Select(i => i == 6 ? (0f, 0f) : (23 * MathF.Cos(i * 1.0472f), 23 * MathF.Sin(i * 1.0472f)))
                .ToArray(),
            _ => Enumerable
                .Range(0, 14)
                .Select(i => ((i % 4 - 1.5f) * 18 + (i / 4 % 2) * 6 - 3, (i / 4 - 1.5f) * 17))
                .ToArray(),
        };
        foreach (var (a, b) in p)
            ArtWorks.Dot(
                c,
                a,
                b - 62,
                n == 1 ? 19
                    : n < 4 ? 13
                    : n == 4 ? 9.5f
                    : n == 7 ? 10
                    : 7,
                col
            );
    }

    /// <summary>Spray can, 110 wide, 260 high. 110 × 260.</summary>
    public static void Can(SKCanvas c, float x, float y, float s, string col, bool on = false, float rot = 0)
    {
        using var _ = c.At(x, on ? y - 22 * s : y, s, rot);
        c.Ground(0, on ? 22 : 0, 130);
        c.Cut(Box(-17, -256, 34, 34, 8), Colour.Cream, 4);
        c.Cut(D("M-46 -196 Q-40 -230 -20 -232 H20 Q40 -230 46 -196Z"), Tone(col, -.25f), 4);
        c.Cut(Box(-54, -202, 108, 202, 12), col, 7, Stripes(Tone(col, .25f), 12, 60, 0, .5f));
        c.Cut(Box(-54, -150, 108, 92, 0), Colour.Cream, 2);
        c.Cut(Star(0, -104, 33), col, 2);
        if (on)
            c.Cut(Box(-60, -30, 120, 18, 7), Colour.Marigold, 3);
    }

    /// <summary>Rubber stamp with a picture on its handle. 150 × 220.</summary>
    public static void Seal(
        SKCanvas c,
        float x,
        float y,
        float s,
        string wood,
        Action pic,
        bool on = false,
        float top = float.NaN
    )
    {
        if (!float.IsNaN(top))
            c.Thread(x, top, y - 150 * s);
        using var _ = c.At(x, y, s);
        c.Cut(Join(Oval(0, -128, 24, 27), Box(-13, -126, 26, 70, 8)), wood, 5, Wood(Colour.Bark, 7, .4f));
        c.Cut(Box(-76, -66, 152, 132, 24), on ? Colour.Marigold : wood, 7, Wood(Colour.Bark, 11, .35f));
        c.Cut(Box(-58, -48, 116, 96, 16), Colour.Cream, 3);
        pic();
    }

    /// <summary>
    /// Easel; `work` draws round the middle of its sheet (w x h). A cloth hides what is still locked. 70 × 220.
    /// </summary>
    public static void Easel(
        SKCanvas c,
        float x,
        float y,
        float s,
        float w,
        float h,
        string sheet,
        Action? work,
        string? cloth = null
    )
    {
        using var _ = c.At(x, y, s);
        foreach (int k in new[] { -1, 1 })
            c.Ground(k * w * .46f, 0, 70);
        foreach (int k in new[] { -1, 1 })
            c.Cut(
                Poly(
                    4,
                    $"{k * 20 - 10} {-h - 210}, {k * 20 + 10} {-h - 210}, {k * w * .46f + 11} 2, "
                        + $"{k * w * .46f - 11} 2"
                ),
                Colour.Kraft,
                7,
                Wood(Colour.Bark, 6, .4f, true)
            );
        c.Cut(Box(-w / 2 - 12, -h - 152, w + 24, h + 24, 6), Colour.Cream, 9);
        c.Cut(Box(-w / 2, -h - 140, w, h, 3), sheet, 2);
        c.Save();
        c.ClipRect(new SKRect(-w / 2, -h - 140, w / 2, -140));
        using (c.At(0, -140 - h / 2))
            work?.Invoke();
        c.Restore();
        c.Cut(Box(-w / 2 - 34, -134, w + 68, 24, 6), Tone(Colour.Kraft, -.15f), 8, Wood(Colour.Bark, 6, .4f));
        if (cloth != null)
        {
            c.Cut(
                D(
                    $"M{-w / 2 - 20} {-h - 164} Q0 {-h - 186} {w / 2 + 20} {-h - 164} L{w / 2 + 34} -150 Q{w * .36f} -110 {w * .24f} -146 Q{w * .1f} -112 0 -146 Q{-w * .14f} -108 {-w * .26f} -146 Q{-w * .4f} -112 {-w / 2 - 32} -152Z"
                ),
                cloth,
                10,
                Dots(Tone(cloth, .35f), 5, 34, .6f)
            );
            foreach (int k in new[] { -1, 0, 1 })
                c.Ink(
                    D($"M{k * w * .24f} {-h - 120} Q{k * w * .28f + 8} {-h * .5f - 140} {k * w * .3f} -160"),
                    Tone(cloth, -.3f),
                    5,
                    .35f
                );
            using (c.At(0, -h * .5f - 140, 1.2f))
            {
                c.Cut(Oval(0, 0, 58), Colour.Cream, 6);
                c.Cut(Oval(0, 0, 49), Tone(cloth, -.2f), 2);
                Signs.Lock(c);
            }
        }
    }

    /// <summary>Framed picture on a wall with its nail.</summary>
    public static void Frame(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string frame,
        string sheet,
        Action work,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, rot: rot);
        c.Ink(Line(-w * .3f, -h / 2 - 10, 0, -h / 2 - 66, w * .3f, -h / 2 - 10), Colour.Cream, 3, .8f);
        c.Brad(0, -h / 2 - 66, 8);
        c.Cut(Box(-w / 2 - 30, -h / 2 - 30, w + 60, h + 60, 10), frame, 12, Leaves(Tone(frame, -.2f), 30, .4f));
        c.Cut(Box(-w / 2 - 12, -h / 2 - 12, w + 24, h + 24, 4), Colour.Cream, 4);
        using (c.InHole(Box(-w / 2, -h / 2, w, h, 2), sheet, 7))
            work();
    }
}
