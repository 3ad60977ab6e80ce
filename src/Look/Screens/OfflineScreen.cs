namespace Corvanta.Look.Screens;

/// <summary>Rain and a broken string telephone: no connection.</summary>
public static class OfflineScreen
{
    public const string Rain = "#7489AE";
    public const string Overcast = "#E3DDE4";

    public static IEnumerable<(float X, float Y, float Size, bool IsTeal)> Drops =>
        Enumerable.Range(0, 20).Select(i => (50f + i * 97, 300f + i * 173 % 300, .95f + i % 3 * .2f, i % 4 == 0));

    public static IEnumerable<(float X, float Y, float Size)> Clouds =>
        [(250, 170, 1.25f), (700, 120, .95f), (1180, 150, 1.3f), (1660, 130, 1.15f)];

    /// <summary>A drop on a thread. 30 × 45.</summary>
    public static void RainDrop(SKCanvas c, float x, float y, float s, float top, string col)
    {
        c.Thread(x, top, y - 20 * s);
        c.Cut(Move(D("M0 -24 Q20 4 14 14 Q0 28 -14 14 Q-20 4 0 -24Z"), x, y, s), col, 4);
    }

    /// <summary>Paper cup of the string telephone; the string leaves at its bottom. 80 × 95.</summary>
    public static void CanPhone(SKCanvas c, float x, float y, float s, float rot, string col)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Poly(5, -40, -42, 40, -42, 28, 42, -28, 42), col, 6, Stripes(Colour.Cream, 10, 26, 90, .75f));
        c.Cut(Oval(0, -42, 41, 10), Tone(col, -.35f), 1.5f);
        c.Brad(0, 34, 6);
    }

    /// <summary>All that stands still behind the two callers.</summary>
    public static void Town(SKCanvas c)
    {
        Backdrop.Sky(c, "#8FA3BC", "#D9DCD8", 900);
        c.Torn(Backdrop.HillShape(200, 760, 600, 700, 1000, 770, 1400, 700, 1750, 760), "#A9B7C2", 8, 8);
        foreach (
            var (x, w, h, k) in new[]
            {
                (640f, 150f, 190f, 0),
                (800f, 130f, 240f, 1),
                (960f, 170f, 170f, 0),
                (1120f, 120f, 220f, 1),
                (1270f, 160f, 180f, 0),
            }
        )
            Props.House(c, x, 980, w, h, k == 0 ? "#B9BFCB" : "#A6B2C2", "#8C95AE", k);
        c.Torn(
            Backdrop.HillShape(300, 960, 900, 980, 1500, 960),
            "#8793AA",
            10,
            8,
            (k, b) =>
            {
                for (int i = 0; i < 26; i++)
                    k.Ink(Oval(i * 83 % 1900, 1010 + i * 47 % 150, 34, 8), "#D9DCD8", 4, .5f);
            }
        );
        Props.House(c, 270, 1240, 560, 400, "#C98F7E", Colour.Plum, 2, Stripes(Colour.Cream, 12, 46, 90, .2f));
        Props.House(c, 1670, 1260, 520, 470, "#8FB3AB", Colour.Bark, 2, Check(Colour.Cream, 50, .14f));
        foreach (var (x, y) in new[] { (270f, 1040f), (1670f, 1030f) })
        {
            c.Cut(Oval(x, y, 82), Colour.Cream, 5);
            using var _ = c.InHole(Oval(x, y, 64), "#FFDD92", 7);
            c.Ink(Line(x - 80, y, x + 80, y), Colour.Cream, 9);
            c.Ink(Line(x, y - 80, x, y + 80), Colour.Cream, 9);
        }
        string f1 = "#2C3A55";
        string f2 = "#2A2A4C";
        foreach (var (x, r, k) in new[] { (-10f, 120f, 1), (1930f, 130f, 3), (560f, 74f, 5), (1420f, 80f, 6) })
            c.Cut(Leafy(x, 1220, r * 1.2f, r * .7f, 9, k), k % 2 == 0 ? f1 : f2, 14, Leaves("#5C7590", 44, .4f));
    }

    /// <summary>The notice, still without words, on its two posts.</summary>
    public static void Board(SKCanvas c)
    {
        foreach (var x in (float[])[640, 1252])
            c.Cut(Box(x, 900, 28, 320, 5), Colour.Kraft, 7, Wood(Colour.Bark, 7, .4f, true));
        c.Cut(Box(616, 1068, 688, 30, 8), Colour.Kraft, 8, Wood(Colour.Bark, 8, .4f));
        c.Cut(Controls.Plate(960, 884, 860, 196, 44, 34, 4), Colour.Cream, 12);
    }

    /// <summary>A cup at the origin, and its half of the string.</summary>
    public static void LeftPhone(SKCanvas c)
    {
        CanPhone(c, 0, 0, 1, -76, Colour.Coral);
        BrokenString(
            c,
            "M40 10 C152 26 212 100 254 160 C284 204 344 190 340 144 C336 106 286 110 288 150 C290 184 324 212 364 212",
            0
        );
    }

    /// <inheritdoc cref="LeftPhone"/>
    public static void RightPhone(SKCanvas c)
    {
        CanPhone(c, 0, 0, 1, 78, Colour.Coral);
        BrokenString(
            c,
            "M-40 8 C-152 22 -214 90 -256 152 C-286 198 -346 186 -342 142 C-338 106 -292 110 -294 148 C-296 180 -324 210 -362 218",
            172
        );
    }

    static void BrokenString(SKCanvas c, string way, float frayedTowards)
    {
        var line = D(way);
        using (c.At(5, 9))
            c.Ink(line, "#23163A", 9, .2f);
        c.Ink(line, Colour.Marigold, 10);
        using var twist = new SKPaint
        {
            Color = Rgb(Colour.Coral),
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 10,
            IsAntialias = true,
            PathEffect = SKPathEffect.CreateDash([9, 15], 0),
        };
        c.DrawPath(line, twist);
        var end = line.LastPoint;
        for (var fibre = -1; fibre <= 1; fibre++)
        {
            var (down, across) = MathF.SinCos(float.DegreesToRadians(frayedTowards + fibre * 36));
            c.Ink(
                Line(end.X, end.Y, end.X + 30 * across, end.Y + 30 * down),
                fibre == 0 ? Colour.Coral : Colour.Marigold,
                5
            );
        }
    }
}
