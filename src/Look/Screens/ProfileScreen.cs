namespace Corvanta.Look.Screens;

/// <summary>A train whose wagons carry the players.</summary>
public static class ProfileScreen
{
    internal static void Axle(SKCanvas c, float x, float r, string col, float turn)
    {
        using var _ = c.At(x, -r, rot: turn);
        c.Cut(Oval(0, 0, r), Colour.Ink, 6);
        c.Cut(Oval(0, 0, r * .8f), col, 2);
        for (int i = 0; i < 3; i++)
            c.Cut(Move(Box(-r * .74f, -4, r * 1.48f, 8, 3), 0, 0, 1, i * 60), Tone(col, -.3f), 1);
        c.Brad(0, 0, r * .24f);
    }

    /// <summary>
    /// One railway wagon, 270 wide, standing on the rail at (x, y). `rider` is drawn behind its front wall, (0,
    /// 0) being the top edge of the wall. kind: crate, cup, basket, boat, flat. 310 × 170.
    /// </summary>
    public static void Wagon(
        SKCanvas c,
        float x,
        float y,
        float s,
        string kind,
        string col,
        string name,
        Action rider,
        float turn = 0,
        float rot = 0,
        bool hasWheels = true
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Strip(D("M128 -56 H172"), 11), Colour.Ink, 3);
        c.Save();
        c.Translate(0, -196);
        rider();
        c.Restore();
        c.Cut(Box(-132, -74, 264, 24, 8), Colour.Bark, 5, Wood(Colour.Ink, 8, .3f));
        switch (kind)
        {
            case "crate":
                for (int i = 0; i < 3; i++)
                    c.Cut(
                        Box(-128 + i % 2 * 3, -204 + i * 45, 254, 41, 6),
                        Tone(col, i * -.06f),
                        5,
                        Wood(Tone(col, -.35f), 13, .4f)
                    );
                foreach (int k in new[] { -1, 1 })
                    c.Cut(Box(k * 108 - 13, -212, 26, 146, 6), Tone(col, -.24f), 4);
                break;
            case "cup":
                c.Cut(Minus(Oval(136, -136, 42), Oval(136, -136, 23)), Tone(col, -.15f), 5);
                c.Cut(
                    D("M-130 -206 H130 Q130 -74 60 -66 H-60 Q-130 -74 -130 -206Z"),
                    col,
                    7,
                    Dots(Colour.Cream, 7, 40, .75f)
                );
                c.Cut(Strip(D("M-126 -200 H126"), 15), Colour.Cream, 3);
                break;
            case "basket":
                c.Cut(D("M-136 -200 Q0 -180 136 -200 L114 -68 Q0 -58 -114 -68Z"), col, 7, Check(Colour.Bark, 26, .45f));
                c.Cut(
                    Strip(D("M-134 -200 Q0 -180 134 -200"), 20),
                    Tone(col, .25f),
                    4,
                    Stripes(Colour.Bark, 5, 17, 24, .5f)
                );
                break;
            case "boat":
                c.Cut(
                    D("M-152 -210 Q-120 -176 0 -176 Q120 -176 152 -210 Q150 -86 92 -66 H-92 Q-150 -86 -152 -210Z"),
                    col,
                    7,
                    Stripes(Tone(col, -.25f), 5, 30, 90, .5f)
                );
                c.Cut(Strip(D("M-146 -198 Q-116 -166 0 -166 Q116 -166 146 -198"), 14), Colour.Marigold, 3);
                break;
            default:
                c.Cut(Box(-126, -112, 252, 44, 8), col, 6, Wood(Colour.Bark, 12, .35f));
                break;
        }
        if (name != "")
        {
            float w = MathF.Max(Controls.Width(name, 54) + 56, 130);
            c.Cut(Controls.Plate(0, -122, w, 78, 30, 26, 3), Colour.Cream, 5);
            c.Word(name, 0, -104, 54, lift: 1);
        }
        if (!hasWheels)
            return;
        Axle(c, -76, 34, Colour.Marigold, turn);
        Axle(c, 76, 34, Colour.Marigold, turn + 25);
    }

    /// <summary>
    /// Locomotive; the driver looks out of the cab, (0, 0) being the window's lower edge. 470 × 420.
    /// </summary>
    public static void Loco(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        Action driver,
        float turn = 0,
        bool hasWheels = true
    )
    {
        using var _ = c.At(x, y, s);
        c.Cut(Box(-186, -400, 200, 330, 12), Tone(col, -.1f), 8, Stripes(Tone(col, -.28f), 4, 25, 0, .4f));
        using (c.InHole(D("M-160 -214 V-312 Q-160 -366 -86 -366 Q-12 -366 -12 -312 V-214Z"), "#FFE3A6", 9))
        {
            c.Save();
            c.Translate(-86, -214);
            driver();
            c.Restore();
        }
        c.Cut(Box(-172, -222, 172, 18, 7), Colour.Cream, 4);
        c.Cut(
            D("M-214 -384 Q-86 -448 42 -384 L34 -362 Q-86 -408 -206 -362Z"),
            Colour.Marigold,
            8,
            Stripes(Tone(Colour.Marigold, -.25f), 5, 20, 0, .5f)
        );
        c.Cut(Poly(6, 96, -330, 150, -330, 138, -214, 108, -214), Colour.Ink, 6);
        c.Cut(Box(84, -352, 78, 30, 9), Colour.Marigold, 5);
        c.Cut(D("M38 -212 Q40 -262 66 -262 Q92 -262 94 -212Z"), Colour.Marigold, 5);
        c.Cut(
            D("M0 -236 H160 Q206 -236 206 -156 Q206 -76 160 -76 H0Z"),
            col,
            9,
            Stripes(Tone(col, -.25f), 7, 52, 0, .5f)
        );
        c.Cut(Oval(196, -156, 36, 44), Colour.Cream, 5);
        c.Cut(Oval(198, -156, 22, 28), "#FFE9B0", 2);
        c.Cut(Box(-196, -84, 412, 28, 9), Colour.Ink, 6);
        c.Cut(Poly(6, 196, -60, 256, 0, 176, 0, 168, -60), Colour.Coral, 6, Stripes(Colour.Cream, 8, 20, 0, .7f));
        if (!hasWheels)
            return;
        Axle(c, -120, 50, Colour.Marigold, turn);
        Axle(c, 14, 50, Colour.Marigold, turn + 30);
        Axle(c, 128, 34, Colour.Marigold, turn);
        c.Cut(Strip(D("M-120 -34 L14 -66"), 12), Colour.Cream, 4);
        c.Brad(-120, -34, 7);
        c.Brad(14, -66, 7);
    }

    /// <summary>Stone bridge with arches; top edge at y.</summary>
    public static void Viaduct(SKCanvas c, float y, string col, int n = 5)
    {
        var p = Box(-60, y, 2040, 420, 4);
        float w = 2040f / n;
        for (int i = 0; i < n; i++)
        {
            float x = -60 + (i + .5f) * w;
            p = Minus(
                p,
                D(
                    $"M{x - w * .36f} {y + 440} V{y + 74 + w * .36f} Q{x - w * .36f} {y + 74} {x} {y + 74} Q{x + w * .36f} {y + 74} {x + w * .36f} {y + 74 + w * .36f} V{y + 440}Z"
                )
            );
        }
        c.Cut(
            p,
            col,
            14,
            (q, b) =>
            {
                for (int j = 0; j < 9; j++)
                for (float x = -60 + j % 2 * 36; x < 1980; x += 74)
                    q.Fill(
                        Box(x, y + 8 + j * 36, 62 + 6 * MathF.Sin(x), 27, 8),
                        (int)(x * 7 + j) % 3 == 0 ? Tone(col, .35f) : Tone(col, -.16f),
                        .4f
                    );
            }
        );
        c.Cut(Box(-60, y - 14, 2040, 26, 5), Tone(col, .3f), 7);
    }
}
