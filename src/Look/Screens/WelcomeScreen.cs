namespace Corvanta.Look.Screens;

/// <summary>The first screen: sign up or log in, between singing birds.</summary>
public static class WelcomeScreen
{
    /// <summary>A small blossom.</summary>
    public static void Blossom(SKCanvas c, float x, float y, float r, string col)
    {
        c.Cut(Scallop(x, y, r, 5, .2f), col, 3);
        c.Cut(Oval(x, y, r * .34f), Colour.Marigold, 1, null, 0);
    }

    /// <summary>A bough along `l` with leaves and blossoms; what hangs or sits on it uses `OnLine`.</summary>
    public static void Bough(SKCanvas c, SKPath l, float w, string wood, string bloom, int n = 26, int seed = 4)
    {
        using var m = new SKPathMeasure(l);
        var r = new Random(seed);
        for (int i = 0; i < n; i++)
        {
            float t = (i + .5f) / n;
            m.GetPositionAndTangent(m.Length * t, out var p, out var d);
            float up = i % 2 == 0 ? -1 : 1;
            float len = 46 + r.Next(46);
            float a = up * (38 + r.Next(34));
            using var _ = c.At(p.X, p.Y, rot: a + MathF.Atan2(d.Y, d.X) * 57.3f);
            c.Cut(Strip(D($"M0 0 Q{len * .5f} -6 {len} 0"), 10), Tone(wood, .08f), 3);
            c.Cut(
                Move(D("M0 6 C-16 -8 -14 -36 0 -48 C14 -36 16 -8 0 6Z"), len * .6f, 0, 1, 60 * up),
                i % 3 == 0 ? Colour.Leaf : Colour.Moss,
                3
            );
            Blossom(c, len, 0, 17 + i * 7 % 8, i % 3 == 1 ? Colour.Cream : bloom);
        }
        c.Cut(Strip(l, w), wood, 10, Wood(Colour.Ink, 9, .3f));
    }

    /// <summary>The height of a line at x.</summary>
    public static SKPoint OnLine(SKPath l, float x)
    {
        using var m = new SKPathMeasure(l);
        float a = 0;
        float b = m.Length;
        for (int i = 0; i < 22; i++)
        {
            float k = (a + b) / 2;
            m.GetPosition(k, out var p);
            if (p.X < x)
                a = k;
            else
                b = k;
        }
        m.GetPosition(a, out var q);
        return q;
    }

    /// <summary>Egg with a hatching chick: "new here". 230 × 230.</summary>
    public static void Hatch(SKCanvas c, float x, float y, float s, string shell = Colour.Cream)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 190);
        c.Save();
        c.ClipRect(new SKRect(-200, -300, 200, -28));
        Folk.Bird(c, 2, -34, 1.06f, Colour.Marigold, "sing", Tone(Colour.Marigold, -.2f), 1);
        c.Restore();
        c.Cut(
            D("M-80 -66 L-54 -92 L-30 -62 L-4 -90 L24 -60 L50 -90 L80 -64 Q78 2 0 4 Q-78 2 -80 -66Z"),
            shell,
            6,
            Dots(Colour.Coral, 7, 38, .8f)
        );
        using (c.At(4, -176, rot: 9))
            c.Cut(
                D("M-52 12 Q-46 -42 0 -46 Q46 -42 52 12 L28 -2 L4 16 L-22 -2Z"),
                shell,
                5,
                Dots(Colour.Coral, 7, 34, .8f)
            );
    }

    /// <summary>Bird house whose owner looks out: "I live here". 230 × 220.</summary>
    public static void BirdHome(SKCanvas c, float x, float y, float s, string col, string roof, string bird)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 190);
        c.Cut(Poly(7, -80, -112, 0, -196, 80, -112, 72, 2, -72, 2), col, 7, Wood(Tone(col, -.3f), 14, .4f));
        using (c.InHole(Oval(0, -82, 50), "#3A2540", 9))
            Folk.Bird(c, 0, -12, .86f, bird, "sit", Colour.Plum, 0);
        c.Cut(Strip(D("M-104 -94 L0 -204 L104 -94"), 25), roof, 6, Stripes(Tone(roof, -.3f), 4, 16, 0, .5f));
        c.Cut(Box(-34, -28, 68, 13, 6), Colour.Kraft, 4, Wood(Colour.Bark, 5));
    }

    /// <summary>Hanging picture sign, the big choice for those who cannot read: plate, picture, word.</summary>
    public static void PictureSign(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col,
        string word,
        Action pic,
        float top,
        float topL = 0,
        float topR = 0,
        float rot = 0
    )
    {
        c.Thread(x - w * .34f, top + topL, y - h / 2 + 14);
        c.Thread(x + w * .34f, top + topR, y - h / 2 + 14);
        using var _ = c.At(x, y, rot: rot);
        c.Cut(Controls.Plate(0, 0, w, h, 56, 48, 6), Colour.Cream, 14);
        c.Cut(Box(-w / 2 + 24, -h / 2 + 24, w - 48, h - 134, 36), col, 3, Stripes(Tone(col, .2f), 18, 46, 24, .35f));
        c.Word(word, 0, h / 2 - 40, 68, lift: 1.2f);
        c.Brad(-w * .34f, -h / 2 + 14, 8);
        c.Brad(w * .34f, -h / 2 + 14, 8);
        using (c.At(0, h / 2 - 132))
            pic();
    }
}
