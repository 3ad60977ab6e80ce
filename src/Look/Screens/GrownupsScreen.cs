namespace Corvanta.Look.Screens;

/// <summary>The grown-ups' pages and the check before them.</summary>
public static class GrownupsScreen
{
    /// <summary>
    /// Behind the scenery: raw card, battens, ropes. The look of everything that is for grown-ups.
    /// </summary>
    public static void Backstage(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            "#C99A6B",
            0,
            (k, b) =>
            {
                for (float y = 0; y < 1240; y += 13)
                    k.Ink(D($"M-20 {y} H1940"), y % 26 == 0 ? "#B78655" : "#DBB286", 3, .28f);
            },
            0,
            .8f
        );
    }

    /// <summary>A wooden batten between two points.</summary>
    public static void Batten(SKCanvas c, float x0, float y0, float x1, float y1, float w = 44) =>
        c.Cut(
            Strip(Line(x0, y0, x1, y1), w, false),
            "#E0BC8C",
            9,
            Wood(Colour.Bark, 12, .35f, MathF.Abs(x1 - x0) < MathF.Abs(y1 - y0))
        );

    /// <summary>Rope with a sandbag as counterweight.</summary>
    public static void Sandbag(SKCanvas c, float x, float y, float s, string col)
    {
        c.Cut(Strip(Line(x, -20, x, y), 9), Colour.Sand, 6, Stripes(Colour.Bark, 3, 10, 40, .5f));
        using var _ = c.At(x, y, s);
        c.Cut(
            Blob(-12, 0, 12, 0, 34, 40, 56, 110, 36, 162, 0, 170, -36, 162, -56, 110, -34, 40),
            col,
            9,
            Check(Tone(col, -.2f), 14, .3f)
        );
        c.Cut(Strip(D("M-20 26 Q0 36 20 26"), 12), Colour.Coral, 3);
    }

    /// <summary>A flat cap. 180 × 110.</summary>
    public static void Cap(SKCanvas c, float x, float y, float s, string col, float lean = 1)
    {
        using var _ = c.At(x, y, lean < 0 ? -s : s);
        c.Cut(
            D("M-58 14 Q-60 -48 -8 -66 Q54 -84 92 -24 Q98 -6 88 12 Q62 -24 52 12 Q0 -6 -58 14Z"),
            col,
            5,
            Stripes(Colour.Cream, 11, 30, 62, .75f)
        );
        c.Cut(Scallop(88, 20, 19, 9, .1f), Colour.Cream, 4);
        c.Cut(Strip(D("M-56 10 Q0 -8 54 9"), 21), Colour.Cream, 4);
    }
}
