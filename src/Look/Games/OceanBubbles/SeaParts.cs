namespace Corvanta.Look.Games.OceanBubbles;

/// <summary>
/// Under water: shell, bubbles and plants (also for the crab and for the bugs).
/// </summary>
public static class SeaParts
{
    /// <summary>
    /// Bubble of thin pale paper on a thread. `inside` draws around its middle; num = counted aloud.
    /// </summary>
    public static void Bubble(
        SKCanvas c,
        float x,
        float y,
        float r,
        Action? inside = null,
        string num = "",
        float top = -40,
        string col = "#DDF2E6"
    )
    {
        if (top < y)
            Thread(c, x, top, y - r);
        Cut(c, Oval(x, y, r), Tone(col, -.04f), 7);
        Cut(c, Oval(x, y, r * .9f), col, 1.5f);
        if (inside != null)
            At(c, x, y, 1, inside);
        Fill(
            c,
            Strip(
                D($"M{x - r * .72f} {y - r * .2f} Q{x - r * .64f} {y - r * .62f} {x - r * .24f} {y - r * .74f}"),
                r * .1f
            ),
            Colour.Cream,
            .95f
        );
        Fill(c, Oval(x + r * .56f, y + r * .56f, r * .07f), Colour.Cream, .9f);
        if (num != "")
        {
            Cut(c, Scallop(x + r * .62f, y + r * .66f, r * .42f, 12, .05f), Colour.Marigold, 5);
            Word(c, num, x + r * .62f, y + r * .66f + r * .17f, r * .5f);
        }
    }

    /// <summary>
    /// The shell that blows bubbles; open 0..1. (x, y) = middle of the foot, 620 wide. num = number that is to
    /// be counted. 630 × 240.
    /// </summary>
    public static void Shell(
        SKCanvas c,
        float x,
        float y,
        float s,
        float open,
        Pose p,
        string num = "",
        string col = Colour.Coral
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 640);
                float up = -40 - open * 120;
                SKPath Fan(float h)
                {
                    var p = new SKPath();
                    p.MoveTo(-96, 0);
                    for (int i = 0; i <= 6; i++)
                    {
                        float a0 = (200 + i * 20) / 57.3f;
                        float a1 = (220 + i * 20) / 57.3f;
                        float r = 330;
                        p.QuadTo(
                            r * 1.13f * MathF.Cos((a0 + a1) / 2),
                            h * 1.13f * MathF.Sin((a0 + a1) / 2),
                            r * MathF.Cos(a1),
                            h * MathF.Sin(a1)
                        );
                        if (i == 0) { }
                    }
                    p.LineTo(96, 0);
                    p.Close();
                    return p;
                }
                void Ribs(SKCanvas k, float h)
                {
                    for (int i = 1; i <= 6; i++)
                    {
                        float a = (200 + i * 20) / 57.3f;
                        Ink(
                            k,
                            Line(70 * MathF.Cos(a), 20 * MathF.Sin(a), 318 * MathF.Cos(a), h * .97f * MathF.Sin(a)),
                            Tone(col, -.28f),
                            7,
                            .5f
                        );
                        Ink(
                            k,
                            Line(
                                74 * MathF.Cos(a) + 6,
                                20 * MathF.Sin(a),
                                318 * MathF.Cos(a) + 7,
                                h * .97f * MathF.Sin(a)
                            ),
                            Tone(col, .4f),
                            5,
                            .5f
                        );
                    }
                }
                float fh = 350 * MathF.Min(1, .48f + .86f * open);
                At(
                    c,
                    0,
                    up,
                    1,
                    () =>
                    {
                        Cut(c, Fan(fh), col, 12, (k, b) => Ribs(k, fh));
                        if (num != "" && open > .4f)
                        {
                            Cut(c, Scallop(0, -196 * fh / 350, 104, 18, .03f), Colour.Cream, 6);
                            Word(c, num, 0, -196 * fh / 350 + 56, 164, Colour.Coral);
                        }
                    }
                );
                Cut(
                    c,
                    D($"M-284 -92 Q-250 {up - 4} 0 {up + 6} Q250 {up - 4} 284 -92 Q200 -20 0 -10 Q-200 -20 -284 -92Z"),
                    "#6B2F4C",
                    4
                );
                Cut(
                    c,
                    Blob(-220, -84, -120, -128, 0, -136, 120, -128, 220, -84, 130, -30, -130, -30),
                    Tone(Colour.Rose, .2f),
                    5
                );
                Cut(
                    c,
                    D(
                        "M-312 -112 Q-276 -66 -234 -94 Q-196 -54 -150 -82 Q-104 -44 -54 -74 Q0 -40 54 -74 Q104 -44 150 -82 Q196 -54 234 -94 Q276 -66 312 -112 Q320 6 0 12 Q-320 6 -312 -112Z"
                    ),
                    Tone(col, .12f),
                    9,
                    (k, b) =>
                    {
                        for (int i = -4; i <= 4; i++)
                            Ink(k, Line(i * 66, -90, i * 44, 10), Tone(col, -.25f), 6, .4f);
                    }
                );
                Faces.WideFace(c, 0, -124 - open * 6, 23, p, 66, 1.3f, 1.1f);
            }
        );

    /// <summary>Sea plants. kind 0 ribbon weed, 1 branching coral, 2 fan. 160 × 320.</summary>
    public static void Weed(SKCanvas c, float x, float y, float s, string col, int kind = 0, float sway = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                if (kind == 0)
                    for (int i = 0; i < 4; i++)
                    {
                        float a = (i - 1.5f) * 34;
                        float h = 210 + i * 53 % 130;
                        Cut(
                            c,
                            D(
                                $"M{a - 14} 4 C{a - 50 + sway} {-h * .3f} {a + 50 + sway} {-h * .6f} {a + sway} {-h} C{a + 76 + sway} {-h * .6f} {a - 14 + sway} {-h * .3f} {a + 16} 4Z"
                            ),
                            Tone(col, -.12f + i % 3 * .12f),
                            5
                        );
                    }
                else if (kind == 1)
                    Cut(
                        c,
                        Join(
                            Strip(D("M0 6 Q-4 -90 6 -170"), 36),
                            Strip(D("M0 -50 Q-60 -80 -64 -160"), 29),
                            Strip(D("M4 -80 Q64 -96 76 -190"), 28),
                            Strip(D("M-60 -110 Q-96 -120 -104 -160"), 22),
                            Strip(D("M70 -130 Q104 -140 112 -170"), 21),
                            Strip(D("M4 -130 Q-20 -170 -18 -214"), 23)
                        ),
                        col,
                        7,
                        Dots(Tone(col, .45f), 4, 20, .6f)
                    );
                else
                {
                    Cut(
                        c,
                        Scallop(0, -120, 112, 9, .06f),
                        col,
                        7,
                        (k, b) =>
                        {
                            for (int i = -5; i <= 5; i++)
                                Ink(k, D($"M0 0 Q{i * 14} -90 {i * 26} -220"), Tone(col, .4f), 5, .6f);
                        }
                    );
                    Cut(c, Strip(D("M0 6 V-30"), 26), Tone(col, -.2f), 4);
                }
            }
        );

    /// <summary>Light falling through water.</summary>
    public static void Beams(SKCanvas c, string col = Colour.Cream, float a = .16f)
    {
        foreach (var (x, w) in new[] { (180f, 150f), (520f, 230f), (930f, 130f), (1270f, 260f), (1700f, 170f) })
        {
            using var p = new SKPath();
            p.MoveTo(x + 150, -20);
            p.LineTo(x + 150 + w * .6f, -20);
            p.LineTo(x - 120 + w, 1240);
            p.LineTo(x - 260, 1240);
            p.Close();
            Fill(c, p, col, a, 3);
        }
    }
}
