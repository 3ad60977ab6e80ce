namespace Corvanta.Look.Games.GameEndings;

/// <summary>Celebrations: every one works in any rectangle.</summary>
public static class PartyParts
{
    static readonly string[] Mix5 = [Colour.Coral, Colour.Cream, Colour.Teal, Colour.Marigold, Colour.Lilac];

    /// <summary>Cut-paper confetti. t moves the pieces down and turns them.</summary>
    public static void Confetti(
        SKCanvas c,
        SKRect b,
        int n,
        int seed = 1,
        float size = 1,
        float t = 0,
        string[]? cols = null
    )
    {
        var r = new Random(seed);
        cols ??= Mix5;
        for (int i = 0; i < n; i++)
        {
            float x = b.Left + r.NextSingle() * b.Width;
            float y = b.Top + (r.NextSingle() * b.Height + t * (60 + i % 5 * 22)) % b.Height;
            float s = size * (.7f + r.NextSingle() * .7f);
            int k = r.Next(5);
            var col = cols[r.Next(cols.Length)];
            At(
                c,
                x,
                y,
                s,
                r.Next(360) + t * 90,
                () =>
                {
                    c.Scale(1, .55f + .45f * MathF.Abs(MathF.Cos(t * 3 + i)));
                    Cut(
                        c,
                        k switch
                        {
                            0 => Box(-9, -6, 18, 12, 2),
                            1 => Oval(0, 0, 9),
                            2 => Poly(1, -10, 8, 0, -10, 10, 8),
                            3 => Star(0, 0, 12, 5, .5f, -90, 1),
                            _ => Strip(D("M-16 4 q8 -14 16 0 q8 14 16 0"), 6),
                        },
                        col,
                        5,
                        null,
                        .3f
                    );
                }
            );
        }
    }

    /// <summary>A paper cone that shoots confetti and streamers. 250 × 360.</summary>
    public static void Popper(SKCanvas c, float x, float y, float s, float rot, string col = Colour.Coral) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                foreach (
                    var (a, k, q) in new[] { (-30f, Colour.Cream, -1f), (4f, Colour.Teal, 1f), (34f, Colour.Lilac, 1f) }
                )
                    At(
                        c,
                        0,
                        -110,
                        1,
                        a,
                        () =>
                            Cut(
                                c,
                                Strip(
                                    D(
                                        $"M0 0 C{30 * q} -40 {-40 * q} -70 {6 * q} -110 C{40 * q} -150 {-34 * q} -170 {12 * q} -212"
                                    ),
                                    9
                                ),
                                k,
                                5
                            )
                    );
                Cut(c, Oval(0, -112, 52, 13), Tone(col, -.4f), 3);
                Cut(c, Poly(6, -53, -114, 53, -114, 0, 40), col, 8, Stripes(Colour.Cream, 12, 34, 40, .85f));
            }
        );

    /// <summary>A balloon; its string runs to (toX, toY).</summary>
    public static void Balloon(SKCanvas c, float x, float y, float s, string col, float toX, float toY)
    {
        var l = D($"M{x} {y + 70 * s} Q{x + 16} {(y + toY) / 2} {toX} {toY}");
        Ink(c, l, Colour.Cream, 3, .85f);
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Poly(3, -12, 82, 12, 82, 0, 62), Tone(col, -.15f), 4);
                Cut(
                    c,
                    Blob(0, -74, 46, -58, 62, -8, 34, 46, 0, 68, -34, 46, -62, -8, -46, -58),
                    col,
                    9,
                    Stripes(Tone(col, .25f), 5, 30, 0, .4f)
                );
                Fill(c, Oval(-24, -34, 11, 17), Colour.Cream, .6f);
            }
        );
    }

    /// <summary>Theatre curtains in a box x, y, w, h; open 0..1.</summary>
    public static void Curtains(SKCanvas c, float x, float y, float w, float h, float open, string col = Colour.Coral)
    {
        foreach (int k in new[] { -1, 1 })
            At(
                c,
                x + w / 2,
                y,
                1,
                0,
                k < 0,
                () =>
                {
                    float o = w * (.5f - .5f * open * .66f);
                    float i = w * .5f - o;
                    var p = D(
                        $"M{w / 2 + 30} -20 H{i * .7f} Q{i * .74f} {h * .3f} {i + (w * .5f - i) * .46f * open} {h * .6f} Q{i + (w * .5f - i) * .3f * open} {h * .8f} {i + (w * .5f - i) * .36f * open} {h + 10} H{w / 2 + 30}Z"
                    );
                    Cut(c, p, col, 13, Stripes(Tone(col, -.34f), 15, 42, 2, .42f));
                    if (open > .3f)
                        Cut(
                            c,
                            Strip(
                                D(
                                    $"M{i + (w * .5f - i) * .44f * open} {h * .6f} Q{w * .46f} {h * .66f} {w / 2 + 20} {h * .56f}"
                                ),
                                20
                            ),
                            Colour.Marigold,
                            6
                        );
                }
            );
    }

    /// <summary>Shell-shaped footlight at the edge of the stage. 70 × 45.</summary>
    public static void Footlight(SKCanvas c, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Fill(c, D("M-30 -20 L-90 -190 H90 L30 -20Z"), "#FFE6A8", .2f, 16);
                Cut(
                    c,
                    D("M-34 0 Q-38 -38 0 -42 Q38 -38 34 0Z"),
                    Colour.Marigold,
                    6,
                    (k, b) =>
                    {
                        for (int i = -2; i <= 2; i++)
                            Ink(k, D($"M0 6 L{i * 17} -46"), Tone(Colour.Marigold, -.3f), 3, .6f);
                    }
                );
            }
        );

    /// <summary>The cat of the roofs, sits on y and looks up; side -1 = tail to the right. 160 × 180.</summary>
    public static void Cat(SKCanvas c, float x, float y, float s, string col, int side = 1, string eyes = "open") =>
        At(
            c,
            x,
            y,
            s,
            0,
            side < 0,
            () =>
            {
                Cut(c, Strip(D("M-34 -8 Q-88 -4 -84 -52 Q-80 -84 -100 -92"), 15), Tone(col, .16f), 4);
                Cut(c, D("M-46 2 C-58 -60 -30 -112 4 -112 C40 -108 50 -50 42 2Z"), Tone(col, .16f), 5);
                Cut(c, Oval(6, -24, 20, 26), Tone(col, .3f), 2);
                Cut(
                    c,
                    Join(
                        Oval(6, -126, 46, 38),
                        Poly(4, -36, -132, -30, -182, 2, -156),
                        Poly(4, 48, -132, 44, -182, 10, -156)
                    ),
                    Tone(col, .22f),
                    5
                );
                Cut(c, Poly(3, -27, -146, -25, -168, -10, -154), Colour.Rose, 1);
                Cut(c, Poly(3, 39, -146, 38, -168, 22, -154), Colour.Rose, 1);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Oval(8 + k * 18, -132, 12, 13), "#FFE9B0", 1.5f, null, .2f);
                    Fill(c, Oval(10 + k * 18, -135, 5.4f, 9), Colour.Ink);
                    Faces.Blush(c, 8 + k * 30, -112, 6);
                }
                Cut(c, Poly(2, 3, -120, 13, -120, 8, -113), Colour.Rose, 1, null, 0);
                Cut(c, Strip(D("M-22 -92 Q6 -78 34 -92"), 10), Colour.Coral, 3);
            }
        );

    /// <summary>Sign on the roof ridge with the letter of the game.</summary>
    public static void RoofSign(SKCanvas c, float x, float y, float r, string t, string col, bool hi = true)
    {
        foreach (int k in new[] { -1, 1 })
            Cut(c, Strip(D($"M{x + k * r * .4f} {y} L{x + k * r * .3f} {y - r}"), 11), Colour.Kraft, 4);
        Cut(c, Scallop(x, y - r * 1.7f, r, 14, .05f), col, 9);
        GameParts.LetterDisc(c, t, x, y - r * 1.7f, r * .76f, hi, 3);
    }

    /// <summary>Paper lantern on a string of lights.</summary>
    public static void Lantern(SKCanvas c, float x, float y, float r, string col, float top = -40)
    {
        Thread(c, x, top, y - r);
        Cut(
            c,
            Oval(x, y, r, r * .84f),
            col,
            8,
            (k, b) =>
            {
                for (int i = -3; i <= 3; i++)
                    Ink(
                        k,
                        D($"M{x - r} {y + i * r * .24f} Q{x} {y + i * r * .24f + 12} {x + r} {y + i * r * .24f}"),
                        Tone(col, -.35f),
                        2.4f,
                        .5f
                    );
                Fill(k, Oval(x, y, r * .5f), Colour.Cream, .35f, 10);
            }
        );
        Cut(c, Box(x - r * .3f, y - r * .94f, r * .6f, 10, 3), Colour.Plum, 2);
        Cut(c, Box(x - r * .3f, y + r * .82f, r * .6f, 10, 3), Colour.Plum, 2);
    }
}
