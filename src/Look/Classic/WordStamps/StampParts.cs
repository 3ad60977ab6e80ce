namespace Corvanta.Look.Classic.WordStamps;

/// <summary>Word stamping on the beach.</summary>
public static class StampParts
{
    public static readonly Figure Coach = MakeCoach();

    /// <summary>
    /// Coach crab with cap, whistle and stamp; 330 high, 420 wide. Joints: body, clawL, clawR (holds the stamp),
    /// legs, eyes. Costume = letters on the stamp.
    /// </summary>
    static Figure MakeCoach()
    {
        string F(Pose p) => p.Shell == Colour.Marigold ? Colour.Coral : p.Shell;
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "legs",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        for (int i = 0; i < 3; i++)
                        {
                            Cut(
                                c,
                                Strip(
                                    D(
                                        $"M{k * 90} {-76 + i * 8} Q{k * (172 - i * 20)} {-100 + i * 22} {k * (176 - i * 34)} -6"
                                    ),
                                    20
                                ),
                                Tone(F(p), -.24f),
                                4
                            );
                        }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -40,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        D("M-150 -60 Q-140 -170 0 -176 Q140 -170 150 -60 Q120 22 0 26 Q-120 22 -150 -60Z"),
                        F(p),
                        10,
                        Dots(Tone(F(p), .3f), 7, 46, .6f)
                    );
                    Cut(c, D("M-96 -18 Q0 6 96 -18 Q70 22 0 22 Q-70 22 -96 -18Z"), Tone(F(p), .45f), 3);
                    float x = p.Lx * 8;
                    float y = p.Ly * 6;
                    Faces.Blush(c, -92 + x, -62 + y, 19);
                    Faces.Blush(c, 92 + x, -62 + y, 19);
                    Faces.Lips(c, x, -64 + y, 28, p.Mouth);
                    Cut(c, Strip(D("M-62 -6 Q0 34 62 -6"), 8), Colour.Lapis, 2);
                    Cut(c, Join(Oval(4, 32, 19), Box(4, 14, 36, 17, 4)), Colour.Marigold, 4);
                    Cut(c, Oval(4, 33, 7), Tone(Colour.Marigold, -.4f), 1);
                }
            )
            .Add(
                "eyes",
                "body",
                0,
                -160,
                2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Strip(D($"M{k * 50} 14 V-40"), 17), Tone(F(p), -.1f), 3);
                        Cut(c, Oval(k * 50, -62, 38), Colour.Cream, 5);
                        Faces.Eye(c, k * 50 + p.Lx * 10, -62 + p.Ly * 9, 23, p.Eyes);
                    }
                    Cut(
                        c,
                        D("M-34 -12 Q-30 -50 0 -52 Q30 -50 34 -12 Q0 -24 -34 -12Z"),
                        Colour.Teal,
                        5,
                        Stripes(Colour.Cream, 6, 18, 0, .7f)
                    );
                    Cut(c, D("M-40 -12 Q0 -28 40 -12 Q56 4 0 2 Q-56 4 -40 -12Z"), Tone(Colour.Teal, -.2f), 3);
                }
            )
            .Add(
                "clawL",
                "body",
                -140,
                -84,
                3,
                (c, p) =>
                {
                    Cut(c, Strip(D("M0 0 Q-50 -6 -60 -62"), 30), Tone(F(p), -.1f), 5);
                    Cut(
                        c,
                        Minus(
                            Blob(-62, -60, -116, -100, -112, -164, -62, -186, -16, -160, -16, -98),
                            D("M-64 -120 L-86 -200 L-36 -200Z")
                        ),
                        F(p),
                        7
                    );
                    Brad(c, 0, 0, 6);
                }
            )
            .Add(
                "clawR",
                "body",
                140,
                -84,
                4,
                (c, p) =>
                {
                    Cut(c, Strip(D("M0 0 Q50 -6 60 -62"), 30), Tone(F(p), -.1f), 5);
                    if (p.Costume != "")
                        At(
                            c,
                            66,
                            -140,
                            1,
                            -10,
                            () =>
                            {
                                Cut(c, Box(-14, -20, 28, 110, 10), Colour.Kraft, 5, Wood(Colour.Bark, 7, .4f, true));
                                Cut(c, Oval(0, -30, 28, 24), Colour.Kraft, 5);
                                Cut(c, Box(-70, 76, 140, 34, 10), Colour.Bark, 6);
                                Cut(c, Box(-64, 104, 128, 76, 10), Colour.Marigold, 5);
                                Cut(c, Box(-54, 112, 108, 60, 8), Colour.Cream, 2);
                                Word(c, p.Costume, 0, 162, 62, Colour.Coral, lift: 2);
                            }
                        );
                    Cut(
                        c,
                        Minus(
                            Blob(62, -60, 116, -100, 112, -164, 62, -186, 16, -160, 16, -98),
                            D("M64 -120 L86 -200 L36 -200Z")
                        ),
                        F(p),
                        7
                    );
                    Brad(c, 0, 0, 6);
                }
            );
    }

    /// <summary>
    /// A word laid out on wet sand with a gap for the letter group. state 0 waiting, 1 stamped (group coral), 2
    /// wrong.
    /// </summary>
    public static void Strand(
        SKCanvas c,
        float x,
        float y,
        string before,
        string group,
        string after,
        int state = 0,
        float rot = 0,
        float size = 76,
        bool hot = false
    ) =>
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                using var f = Font(size);
                float a = f.MeasureText(before);
                float g = f.MeasureText(group) + 26;
                float b = f.MeasureText(after);
                float w = a + g + b + 56;
                float h = size * 1.6f;
                var plank = Blob(
                    $"{-w / 2} {-h * .42f}, {-w * .1f} {-h / 2}, {w / 2 - 10} {-h * .44f}, {w / 2} {h * .3f}, "
                        + $"{w * .1f} {h / 2}, {-w / 2 + 6} {h * .42f}"
                );
                if (hot)
                    Cut(c, Strip(plank, 26), "#FFF6D8", 4);
                Cut(c, plank, state == 2 ? "#C9BEC6" : Tone(Colour.Cream, -.02f), 8, Wood("#D9B48C", 17, .4f));
                float x0 = -w / 2 + 28;
                if (before != "")
                    Word(c, before, x0 + a / 2, size * .33f, size, lift: 2);
                if (state == 1)
                    Word(c, group, x0 + a + g / 2, size * .33f, size, Colour.Coral, lift: 2);
                else
                    Hole(c, Box(x0 + a + 5, -size * .5f, g - 10, size * .98f, 15), "#DDB58E", 6);
                Word(c, after, x0 + a + g + b / 2, size * .33f, size, lift: 2);
            }
        );

    /// <summary>Picture on driftwood posts, covered by three folding screens.</summary>
    public static void Picture(SKCanvas c, float x, float y, float w, string pic, int shown, string shut = Colour.Teal)
    {
        float h = w;
        foreach (int k in new[] { -1, 1 })
        {
            Ground(c, x + k * w * .38f, y + w * .82f, 90);
            Cut(
                c,
                Box(x + k * w * .38f - 13, y + w * .4f, 26, w * .43f, 6),
                Colour.Kraft,
                6,
                Wood(Colour.Bark, 7, .4f, true)
            );
        }
        Cut(c, Box(x - w / 2 - 24, y - h / 2 - 24, w + 48, h + 48, 22), Colour.Kraft, 13, Wood(Colour.Bark, 13, .4f));
        GameParts.Shutters(
            c,
            x - w / 2,
            y - h / 2,
            w,
            h,
            pic,
            [shown > 0 ? 1 : 0, shown > 1 ? 1 : 0, shown > 2 ? 1 : 0],
            shown,
            shut,
            "#FFEBC0"
        );
    }

    /// <summary>A scallop shell. 95 × 90.</summary>
    public static void Shell(SKCanvas c, float x, float y, float s, string col = Colour.Rose, float rot = 0) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(
                    c,
                    D("M0 40 L-46 -4 Q-52 -30 -34 -36 Q-26 -52 -10 -46 Q0 -58 10 -46 Q26 -52 34 -36 Q52 -30 46 -4Z"),
                    col,
                    5,
                    (k, b) =>
                    {
                        foreach (int i in new[] { -30, -14, 0, 14, 30 })
                            Ink(k, Line(0, 36, i, -44), Tone(col, -.25f), 3, .5f);
                    }
                );
            }
        );
}
