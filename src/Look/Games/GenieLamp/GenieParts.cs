namespace Corvanta.Look.Games.GenieLamp;

/// <summary>Dusty lamps, genie and flying carpets.</summary>
public static class GenieParts
{
    /// <summary>
    /// Oil lamp, 560 wide; foot at (x, y). The plate on its belly shows what it asks for (text or picture). dust
    /// 0..3 patches. 790 × 360.
    /// </summary>
    public static void Lamp(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        string? pic = null,
        int dust = 0,
        string col = Colour.Marigold,
        string trim = Colour.Coral,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        if (rot == 0)
            c.Ground(0, 0, 420);
        string d = Tone(col, -.24f);
        c.Cut(
            Minus(Oval(-266, -170, 82, 84), Oval(-258, -170, 48, 52)),
            d,
            6,
            Stripes(Tone(col, -.05f), 8, 26, 45, .5f)
        );
        c.Cut(
            D("M170 -212 Q296 -196 340 -300 Q366 -352 440 -346 Q458 -326 424 -306 Q384 -100 150 -74Z"),
            Tone(col, -.08f),
            8,
            Stripes(d, 5, 34, 20, .3f)
        );
        c.Cut(D("M-116 0 Q-110 -40 -44 -52 H44 Q110 -40 116 0Z"), d, 7);
        c.Cut(
            D("M-252 -176 Q-220 -264 0 -270 Q220 -264 252 -186 Q204 -48 64 -42 H-64 Q-204 -48 -252 -176Z"),
            col,
            11,
            Dots(Tone(col, .35f), 6, 44, .45f)
        );
        c.Cut(
            And(
                D("M-252 -176 Q-220 -264 0 -270 Q220 -264 252 -186 Q204 -48 64 -42 H-64 Q-204 -48 -252 -176Z"),
                D("M-270 -104 Q0 -46 270 -104 V0 H-270Z")
            ),
            trim,
            3,
            Stripes(Tone(trim, .3f), 8, 30, 0, .5f)
        );
        c.Cut(
            D("M-96 -262 Q-84 -318 0 -322 Q84 -318 96 -262 Q0 -240 -96 -262Z"),
            trim,
            6,
            Stripes(Tone(trim, -.2f), 4, 24, 0, .4f)
        );
        c.Cut(Oval(0, -334, 22), col, 4);
        c.Cut(Scallop(0, -158, 104, 18, .03f), Colour.Cream, 5);
        if (pic != null)
            c.Sticker(pic, 0, -158, 138, 0, 4);
        else
        {
            using var f = Font(88);
            float z = MathF.Min(116, 88 * 150 / f.MeasureText(text));
            c.Word(text, 0, -158 + z * .31f, z, Colour.Coral);
        }
        for (int i = 0; i < dust; i++)
            Dust(c, new[] { -150f, 130f, 0f }[i], new[] { -150f, -190f, -300f }[i], .9f);
    }

    /// <summary>Patch of dust to rub off; left 0..1. 230 × 190.</summary>
    public static void Dust(SKCanvas c, float x, float y, float s, float left = 1)
    {
        using var _ = c.At(x, y, s * (.4f + .6f * left));
        c.Torn(Leafy(0, 0, 104, 72, 9, 6), "#B9A79C", 4, 4, Flecks("#8F7E7C", 90, 5));
        c.Fill(Strip(D("M-50 -10 Q0 20 50 -14"), 9), "#D8C9BC", .6f);
    }

    /// <summary>Small carpet on two threads; carries an answer. (x, y) = middle of its upper edge.</summary>
    public static void Carpet(
        SKCanvas c,
        float x,
        float y,
        float w,
        string col,
        string trim,
        float top = -40,
        float rot = 0
    )
    {
        if (top < y)
            foreach (int k in new[] { -1, 1 })
                c.Thread(x + k * w * .44f, top, y + 4);
        using var _ = c.At(x, y, rot: rot);
        foreach (int k in new[] { -1, 1 })
            for (int i = 0; i < 4; i++)
                c.Cut(Strip(Line(k * w * .47f, 12 + i * 13, k * (w * .47f + 30), 16 + i * 14), 6), Colour.Cream, 2);
        c.Cut(
            D($"M{-w / 2} 4 Q{-w / 4} -14 0 4 T{w / 2} 4 V60 Q{w / 4} 78 0 60 T{-w / 2} 60Z"),
            col,
            10,
            Stripes(Tone(col, .3f), 9, 36, 0, .4f)
        );
        c.Cut(
            D($"M{-w * .42f} 20 Q{-w * .2f} 6 0 20 T{w * .42f} 20 V42 Q{w * .2f} 58 0 42 T{-w * .42f} 42Z"),
            trim,
            3,
            Dots(Colour.Cream, 5, 24, .8f)
        );
    }
}
