namespace Corvanta.Look.Games.SyllableDrum;

/// <summary>Syllable drum, drumstick and music sheet.</summary>
public static class DrumParts
{
    /// <summary>
    /// Big drum on a stand, seen from the front; (x, y) = middle of the skin, r = radius. hit 0..1 presses the
    /// skin.
    /// </summary>
    public static void Drum(SKCanvas c, float x, float y, float r, string pic, string col = Colour.Teal, float hit = 0)
    {
        foreach (int k in new[] { -1, 1 })
        {
            Ground(c, x + k * r * .78f, y + r * 1.3f, 130);
            Cut(
                c,
                Strip(D($"M{x + k * r * .5f} {y + r * .8f} L{x + k * r * .8f} {y + r * 1.28f}"), 30),
                Colour.Bark,
                7,
                Wood(Colour.Ink, 8, .3f, true)
            );
        }
        Cut(
            c,
            Scallop(x, y, r * 1.2f, 24, .015f),
            Colour.Marigold,
            14,
            Stripes(Tone(Colour.Marigold, -.22f), 6, 26, 0, .4f)
        );
        Cut(c, Oval(x, y, r * 1.1f), col, 4);
        for (int i = 0; i < 12; i++)
        {
            float t = (i * 30 + 15) / 57.3f;
            Cut(
                c,
                Move(
                    Poly(5, -20, -13, 20, -13, 13, 14, -13, 14),
                    x + MathF.Cos(t) * r * 1.1f,
                    y + MathF.Sin(t) * r * 1.1f,
                    r / 260,
                    i * 30 + 105
                ),
                Colour.Cream,
                4
            );
            Brad(c, x + MathF.Cos(t) * r * 1.1f, y + MathF.Sin(t) * r * 1.1f, r * .02f);
        }
        Hole(
            c,
            Oval(x, y, r),
            "#FFF0D2",
            8 + hit * 14,
            () =>
            {
                for (int i = 1; i < 4; i++)
                    Ink(c, Oval(x, y, r * (.3f + i * .17f + hit * .05f)), Colour.Kraft, 5 + hit * 5, .24f + hit * .3f);
            }
        );
        Sticker(c, pic, x, y, r * 1.16f * (1 - hit * .06f), -3, 7);
    }

    /// <summary>
    /// The drumstick host: head up, (x, y) = middle of the felt head. Hangs on a thread. 220 × 580.
    /// </summary>
    public static void Stick(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        float rot = 0,
        float len = 430,
        string felt = Colour.Rose,
        string scarf = Colour.Teal
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Poly(12, -19, 60, 19, 60, 13, len, -13, len), Colour.Kraft, 8, Wood(Colour.Bark, 8, .4f, true));
                Cut(c, Box(-23, len - 90, 46, 70, 12), Colour.Coral, 4, Stripes(Colour.Cream, 7, 20, 45, .8f));
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 18,
                        128,
                        1,
                        k * -70,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q6 26 0 50"), 14), Tone(felt, -.2f), 3);
                            Cut(c, Oval(0, 58, 15), Colour.Cream, 3);
                            Brad(c, 0, 0, 5);
                        }
                    );
                Cut(c, Scallop(0, 0, 108, 18, .02f), felt, 9, Flecks(Tone(felt, .4f), 60, 4));
                Cut(c, D("M-70 78 Q0 116 70 78 L76 104 Q0 148 -76 104Z"), scarf, 4, Dots(Colour.Cream, 5, 22, .8f));
                At(
                    c,
                    0,
                    0,
                    1,
                    () =>
                    {
                        Cut(c, Oval(0, 4, 78, 72), Tone(felt, .55f), 3);
                        Faces.WideFace(c, 0, -8, 18, p);
                    }
                );
                At(c, -8, -98, 1, () => Faces.Curl(c, Tone(felt, -.2f), 1.1f));
            }
        );

    /// <summary>
    /// One sheet of music: staff lines, the word with the syllables beaten so far in coral, and a bar for each
    /// beat.
    /// </summary>
    public static void Music(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string[] parts,
        int done,
        string[] cols,
        float top = -40,
        float rot = 0
    ) =>
        GameParts.PaperScroll(
            c,
            x,
            y,
            w,
            h,
            () =>
            {
                float size = MathF.Min(h * .42f, w * 1.5f / parts.Sum(p => p.Length + .6f));
                using var f = Font(size);
                float gap = size * .2f;
                float tw = parts.Sum(p => f.MeasureText(p)) + gap * (parts.Length - 1);
                float a = -tw / 2;
                for (int i = 0; i < 5; i++)
                    Ink(
                        c,
                        Line(
                            $"{-w * .46f} {h * .16f + i * h * .07f}, 0 {h * .165f + i * h * .07f}, "
                                + $"{w * .46f} {h * .16f + i * h * .07f}"
                        ),
                        Colour.Kraft,
                        3,
                        .45f
                    );
                for (int i = 0; i < parts.Length; i++)
                {
                    float pw = f.MeasureText(parts[i]);
                    Word(c, parts[i], a + pw / 2, h * .02f, size, i < done ? Colour.Coral : Colour.Ink);
                    var b = Box(a + 4, h * .18f, pw - 8, h * .22f, h * .06f);
                    if (i < done)
                        Cut(c, b, cols[i % cols.Length], 6, Dots(Tone(cols[i % cols.Length], .4f), 5, 24, .6f));
                    else
                        Hole(c, b, "#EBD6AE", 4);
                    a += pw + gap;
                }
            },
            Colour.Cream,
            Colour.Marigold,
            top,
            null,
            rot
        );

    /// <summary>One cymbal; a bot holds it at its hand. 55 × 120.</summary>
    public static void Cymbals(SKCanvas c, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Oval(0, 0, 27, 58), Colour.Marigold, 6, Stripes(Tone(Colour.Marigold, -.25f), 3, 14, 90, .5f));
                Cut(c, Oval(0, 0, 11, 21), Colour.Coral, 3);
            }
        );

    /// <summary>Round bandstand; (x, y) = middle of its upper edge.</summary>
    public static void Podium(SKCanvas c, float x, float y, float w, float h, string col, string trim)
    {
        Cut(
            c,
            D($"M{x - w / 2} {y} V{y + h * .7f} Q{x} {y + h * 1.3f} {x + w / 2} {y + h * .7f} V{y}Z"),
            col,
            12,
            Stripes(Tone(col, .3f), 26, 70, 0, .45f)
        );
        Cut(c, Oval(x, y, w / 2 + 22, w * .085f), trim, 8, Wood(Colour.Bark, 14, .25f));
    }
}
