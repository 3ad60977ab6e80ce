namespace Corvanta.Look.Games.BugDrive;

/// <summary>Driving bugs, leaf roads and sound tiles.</summary>
public static class BugParts
{
    /// <summary>
    /// Bug from above; rot = the way it walks (0 right). Its face stays upright. kind 0 dots, 1 stripes, 2
    /// hearts, 3 sea bug with fins, 4 space bug with jets. open 0..1 lifts the wing covers. 330 × 250.
    /// </summary>
    public static void Bug(
        SKCanvas c,
        float x,
        float y,
        float s,
        float rot,
        int kind,
        string col,
        Pose p,
        float open = 0,
        float step = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        string d = Tone(col, -.45f);
        if (kind == 3)
        {
            foreach (int k in new[] { -1, 1 })
            {
                c.Cut(
                    Move(Faces.Feather(96, 40), 20, k * 60, 1, k < 0 ? 150 + step * 14 : 30 - step * 14),
                    Tone(col, .25f),
                    5,
                    Stripes(Tone(col, .5f), 4, 16, 0, .5f)
                );
                c.Cut(Move(Faces.Feather(70, 30), -70, k * 50, 1, k < 0 ? 130 : 50), Tone(col, .25f), 4);
            }
            c.Cut(
                Join(Move(Faces.Feather(80, 26), -104, 0, 1, 70), Move(Faces.Feather(80, 26), -104, 0, 1, 110)),
                Tone(col, .15f),
                5
            );
        }
        else if (kind == 4)
            foreach (int k in new[] { -1, 1 })
            {
                c.Cut(Star(-136, k * 42, 36, 8, .55f, 180, 5), Colour.Marigold, 3);
                c.Cut(Box(-126, k * 42 - 24, 90, 48, 16), Colour.Cream, 5);
            }
        else
            foreach (int k in new[] { -1, 1 })
                for (int i = 0; i < 3; i++)
                {
                    float a = -62 + i * 56;
                    float q = step * 12 * (i % 2 * 2 - 1) * k;
                    c.Cut(Strip(D($"M{a} {k * 60} Q{a + q} {k * 104} {a - 12 + q + i * 12} {k * 118}"), 14), d, 3);
                }
        if (open > 0)
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    Move(Faces.Feather(190, 52), 0, k * 20, 1, k < 0 ? 130 : 50),
                    Tone(Colour.Egg, .5f),
                    4,
                    Leaves(Colour.Egg, 40, .6f)
                );
        c.Cut(Oval(-10, 0, 116, 88), d, 8);
        foreach (int k in new[] { -1, 1 })
            using (c.At(70, k * 6, rot: k * open * 34))
            {
                var w =
                    k < 0
                        ? D("M20 4 Q-20 -90 -110 -88 Q-204 -76 -206 4Z")
                        : D("M20 -4 Q-20 90 -110 88 Q-204 76 -206 -4Z");
                c.Cut(
                    w,
                    k < 0 ? Tone(col, .08f) : Tone(col, -.06f),
                    6,
                    kind switch
                    {
                        1 => Stripes(Colour.Ink, 22, 60, 0, .75f),
                        2 => (q, b) =>
                        {
                            foreach (float a in new[] { -60f, -130f })
                                q.Fill(
                                    Join(
                                        Oval(a - 9, k * 44 - 5, 12),
                                        Oval(a + 9, k * 44 - 5, 12),
                                        Poly(3, a - 20, k * 44, a + 20, k * 44, a, k * 44 + 22)
                                    ),
                                    Colour.Cream,
                                    .9f
                                );
                        },
                        3 => Dots(Tone(col, .5f), 11, 44, .7f),
                        4 => Stripes(Tone(col, .4f), 8, 40, 45, .6f),
                        _ => (q, b) =>
                        {
                            foreach (
                                var (a, u, r) in new[]
                                {
                                    (-50f, 40f, 16f),
                                    (-110f, 52f, 20f),
                                    (-150f, 24f, 13f),
                                    (-90f, 16f, 11f),
                                }
                            )
                                q.Fill(Oval(a, k * u, r), Colour.Ink, .85f);
                        },
                    }
                );
            }
        using (c.At(104, 0))
        {
            if (kind != 4)
                foreach (int k in new[] { -1, 1 })
                {
                    c.Cut(Strip(D($"M18 {k * 34} Q62 {k * 44} 76 {k * 74}"), 9), d, 3);
                    c.Cut(Oval(78, k * 78, 13), Colour.Marigold, 3);
                }
            c.RotateDegrees(-rot);
            c.Cut(Oval(0, 0, 72, 66), d, 7);
            c.Cut(Oval(0, 4, 58, 52), Tone(Colour.Cream, -.02f), 3);
            Faces.WideFace(c, 0, -6, 14.5f, p, 24);
            if (kind == 4)
            {
                c.Ink(Oval(0, 0, 82, 78), Colour.Cream, 6, .85f);
                c.Fill(Strip(D("M-62 -16 Q-52 -52 -22 -62"), 9), Colour.Cream, .8f);
            }
        }
    }

    /// <summary>
    /// What carries a letter on the way. kind 0 leaf, 1 shell, 2 solar panel. state 0 free, 1 next (rim), 2
    /// nibbled, 3 dark (wrong). 350 × 180.
    /// </summary>
    public static void PathTile(
        SKCanvas c,
        float x,
        float y,
        float s,
        string t,
        int kind,
        string col,
        int state = 0,
        float rot = 0
    )
    {
        void Go()
        {
            using var _ = c.At(x, y, s);
            c.Save();
            c.RotateDegrees(rot);
            SKPath b = kind switch
            {
                1 => Scallop(0, 0, 112, 9, .06f),
                2 => Poly(14, -112, -84, 112, -84, 112, 84, -112, 84),
                _ => D("M-150 0 C-110 -110 60 -124 150 0 C60 124 -110 110 -150 0Z"),
            };
            if (state == 2)
                b = Minus(b, Join(Oval(120, -50, 50), Oval(70, -96, 40), Oval(130, 20, 34)));
            if (state == 1)
                c.Cut(Join(b, Strip(b, 30)), Colour.Marigold, 6, Stripes(Colour.Cream, 9, 28, 45, .6f));
            if (kind == 0)
                c.Cut(Strip(D("M-140 0 Q-176 6 -196 30"), 13), Tone(col, -.25f), 4);
            c.Cut(
                b,
                col,
                9,
                kind switch
                {
                    1 => (k, r) =>
                    {
                        for (int i = 0; i < 9; i++)
                            k.Ink(
                                Line(0, 0, 130 * MathF.Cos(i * .698f), 130 * MathF.Sin(i * .698f)),
                                Tone(col, .35f),
                                7,
                                .5f
                            );
                    },
                    2 => Check(Tone(col, .3f), 56, .5f),
                    _ => (k, r) =>
                        k.Ink(
                            D("M-140 0 H140 M-80 0 L-40 -70 M-80 0 L-40 70 M0 0 L44 -70 M0 0 L44 70"),
                            Tone(col, .3f),
                            6,
                            .6f
                        ),
                }
            );
            c.Restore();
            if (t != "" && state != 2)
                GameParts.WordTag(c, t, 0, 0, t.Length > 2 ? 92 : 74, state == 1, 3);
        }
        if (state == 3)
            GameParts.Faded(c, Go, "#4C4468", .7f);
        else
            Go();
    }

    /// <summary>Leafy hedge seen from above, fills the spaces of the maze.</summary>
    public static void LeafClump(SKCanvas c, float x, float y, float r, string col, int seed, string? bloom = null)
    {
        c.Cut(Leafy(x, y, r, r * .92f, 9, seed), Tone(col, -.16f), 11, Leaves(Tone(col, .1f), 44, .5f));
        c.Cut(Leafy(x - r * .1f, y - r * .1f, r * .66f, r * .6f, 8, seed + 3), col, 7, Leaves(Tone(col, .3f), 40, .5f));
        if (bloom != null)
            for (int i = 0; i < 3; i++)
            {
                float a = x + r * .4f * MathF.Cos(i * 2.1f + seed);
                float b = y + r * .36f * MathF.Sin(i * 2.1f + seed);
                c.Cut(Scallop(a, b, 19, 6, .2f), bloom, 4);
                c.Cut(Oval(a, b, 7), Colour.Marigold, 1, null, 0);
            }
    }
}
