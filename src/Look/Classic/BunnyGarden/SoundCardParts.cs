namespace Corvanta.Look.Classic.BunnyGarden;

/// <summary>The machine that reads word cards: cards, horn, bulbs and wires.</summary>
public static class SoundCardParts
{
    /// <summary>Outline of a plate with a scalloped edge.</summary>
    public static SKPath ScallopedPlate(float x, float y, float w, float h, float bump = 30, float deep = 4)
    {
        using var rr = Box(x - w / 2, y - h / 2, w, h, 46);
        using var m = new SKPathMeasure(rr, true);
        int n = (int)(m.Length / bump);
        var a = new float[n * 8];
        for (int i = 0; i < n * 4; i++)
        {
            m.GetPositionAndTangent(m.Length * i / (n * 4), out var p, out var t);
            float k = deep * MathF.Cos(i * MathF.PI / 2);
            a[2 * i] = p.X + t.Y * k;
            a[2 * i + 1] = p.Y - t.X * k;
        }
        return Blob(a);
    }

    /// <summary>The horn that swallows the card: its mouth looks to the right at (x, y). 410 × 560.</summary>
    public static void Funnel(SKCanvas c, float x, float y, float s, string col = Colour.Teal)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            Strip(D("M-190 -10 C-270 0 -300 -60 -300 -150 V-330"), 74, false),
            Tone(col, -.2f),
            8,
            Stripes(Tone(col, .2f), 8, 40, 90, .5f)
        );
        c.Cut(
            D("M0 -210 C-60 -120 -130 -60 -220 -56 V50 C-130 54 -60 120 0 210Z"),
            col,
            12,
            Stripes(Tone(col, .25f), 10, 44, 90, .4f)
        );
        c.Cut(Oval(0, 0, 66, 226), Colour.Marigold, 7, Stripes(Tone(Colour.Marigold, -.2f), 6, 26, 90, .5f));
        c.Hole(Oval(4, 0, 46, 196), "#43283A", 14);
    }

    /// <summary>Light of the panel: one for each card; state 0 off, 1 on, 2 the present one. 80 × 110.</summary>
    public static void Bulb(SKCanvas c, float x, float y, float s, int state)
    {
        using var _ = c.At(x, y, s);
        if (state == 2)
            GardenParts.Halo(c, 0, 20, 68, Colour.Marigold);
        c.Cut(Box(-18, -52, 36, 34, 6), Colour.Bark, 4, Stripes(Colour.Kraft, 4, 10, 90, .8f));
        c.Cut(
            D("M-18 -22 C-50 0 -46 56 0 58 C46 56 50 0 18 -22Z"),
            state == 0 ? "#A98C86"
                : state == 2 ? Colour.Cream
                : Colour.Marigold,
            6
        );
        if (state > 0)
            c.Cut(Star(0, 20, state == 2 ? 24 : 17, 5, .52f, -90, 3), state == 2 ? Colour.Marigold : Colour.Cream, 2);
    }

    /// <summary>Gallery frame; pic "" = still empty. 190 × 210.</summary>
    public static void PictureFrame(
        SKCanvas c,
        float x,
        float y,
        float s,
        string pic,
        string word,
        string col = Colour.Coral,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(
            Box(-92, -106, 184, 212, 16),
            pic == "" ? Tone(Colour.Bark, -.1f) : Colour.Marigold,
            8,
            Wood(Colour.Bark, 12, .4f)
        );
        if (pic == "")
        {
            c.Hole(Box(-74, -88, 148, 176, 8), "#5A3634", 7);
            return;
        }
        c.Cut(Box(-74, -88, 148, 176, 8), Colour.Cream, 2);
        c.Sticker(pic, 0, -24, 96, 0, 4);
        c.Word(word, 0, 70, 54, col);
    }

    /// <summary>Power button of the gallery: a lightning flower.</summary>
    public static void Power(SKCanvas c, float x, float y, float r, bool on = true) =>
        c.Button(
            x,
            y,
            r,
            on ? Colour.Coral : "#8A6A66",
            k =>
            {
                k.Scale(r / 74);
                k.Cut(
                    Poly(4, 10, -46, -28, 8, -4, 8, -12, 46, 30, -12, 5, -12, 22, -46),
                    on ? Colour.Marigold : Colour.Sand,
                    4
                );
            },
            10
        );
}
