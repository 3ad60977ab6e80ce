namespace Corvanta.Look.Games.OceanBubbles;

/// <summary>
/// Under water: bubbles and plants (also for the crab and for the bugs).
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
            c.Thread(x, top, y - r);
        c.Cut(Oval(x, y, r), Tone(col, -.04f), 7);
        c.Cut(Oval(x, y, r * .9f), col, 1.5f);
        if (inside != null)
            using (c.At(x, y))
                inside?.Invoke();
        c.Fill(
            Strip(
                D($"M{x - r * .72f} {y - r * .2f} Q{x - r * .64f} {y - r * .62f} {x - r * .24f} {y - r * .74f}"),
                r * .1f
            ),
            Colour.Cream,
            .95f
        );
        c.Fill(Oval(x + r * .56f, y + r * .56f, r * .07f), Colour.Cream, .9f);
        if (num != "")
        {
            c.Cut(Scallop(x + r * .62f, y + r * .66f, r * .42f, 12, .05f), Colour.Marigold, 5);
            c.Word(num, x + r * .62f, y + r * .66f + r * .17f, r * .5f);
        }
    }

    /// <summary>Sea plants. kind 0 ribbon weed, 1 branching coral, 2 fan. 160 × 320.</summary>
    public static void Weed(SKCanvas c, float x, float y, float s, string col, int kind = 0, float sway = 0)
    {
        using var _ = c.At(x, y, s);
        if (kind == 0)
            for (int i = 0; i < 4; i++)
            {
                float a = (i - 1.5f) * 34;
                float h = 210 + i * 53 % 130;
                c.Cut(
                    D(
                        $"M{a - 14} 4 C{a - 50 + sway} {-h * .3f} {a + 50 + sway} {-h * .6f} {a + sway} {-h} C{a + 76 + sway} {-h * .6f} {a - 14 + sway} {-h * .3f} {a + 16} 4Z"
                    ),
                    Tone(col, -.12f + i % 3 * .12f),
                    5
                );
            }
        else if (kind == 1)
            c.Cut(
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
            c.Cut(
                Scallop(0, -120, 112, 9, .06f),
                col,
                7,
                (k, b) =>
                {
                    for (int i = -5; i <= 5; i++)
                        k.Ink(D($"M0 0 Q{i * 14} -90 {i * 26} -220"), Tone(col, .4f), 5, .6f);
                }
            );
            c.Cut(Strip(D("M0 6 V-30"), 26), Tone(col, -.2f), 4);
        }
    }

    /// <summary>Light falling through water.</summary>
    public static void Beams(SKCanvas c, string col = Colour.Cream, float a = .16f)
    {
        foreach (var (x, w) in new[] { (180f, 150f), (520f, 230f), (930f, 130f), (1270f, 260f), (1700f, 170f) })
        {
            using var p = new SKPathBuilder();
            p.MoveTo(x + 150, -20);
            p.LineTo(x + 150 + w * .6f, -20);
            p.LineTo(x - 120 + w, 1240);
            p.LineTo(x - 260, 1240);
            p.Close();
            c.Fill(p.Detach(), col, a, 3);
        }
    }
}
