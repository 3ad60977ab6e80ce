namespace Corvanta.Look.Games.MonsterNumbers;

/// <summary>Shaggy and the hands that count.</summary>
public static class FingerParts
{
    public static readonly Figure Shaggy = MakeShaggy();

    /// <summary>Fur: a soft shape with a cut fringe.</summary>
    static SKPath Fur(float x, float y, float rx, float ry, int n, float deep = .09f)
    {
        var a = new float[n * 4];
        for (int i = 0; i < n * 2; i++)
        {
            float t = i * MathF.PI / n - .3f;
            float q = i % 2 == 0 ? 1 : 1 - deep;
            float w = i % 2 == 0 ? .05f : 0;
            a[2 * i] = x + MathF.Cos(t + w) * rx * q;
            a[2 * i + 1] = y + MathF.Sin(t + w) * ry * q;
        }
        return Poly(9, a);
    }

    /// <summary>Costume = number of eyes. Shell = fur. Horns and feet included; 380 high.</summary>
    static Figure MakeShaggy()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q14 44 0 92"), 38), Tone(p.Shell, -.12f), 4);
            Cut(
                c,
                Join(Oval(0, 104, 26, 24), Oval(-18, 122, 11), Oval(2, 128, 11), Oval(20, 120, 11)),
                Tone(p.Shell, .25f),
                4
            );
            Brad(c, 0, 0, 6);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "feet",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(
                            c,
                            D($"M{k * 62 - 50} 4 Q{k * 62 - 52} -44 {k * 62} -46 Q{k * 62 + 52} -44 {k * 62 + 50} 4Z"),
                            Tone(p.Shell, -.25f),
                            5
                        );
                        for (int i = -1; i <= 1; i++)
                            Cut(c, Oval(k * 62 + i * 26, -4, 11, 10), Colour.Cream, 2, null, .3f);
                    }
                }
            )
            .Add(
                "hornL",
                "body",
                -78,
                -290,
                -1,
                (c, p) =>
                    Cut(
                        c,
                        D("M-30 20 C-60 -10 -70 -60 -40 -104 C-34 -60 0 -40 30 8Z"),
                        Colour.Marigold,
                        5,
                        Stripes(Colour.Cream, 11, 26, 70, .8f)
                    )
            )
            .Add(
                "hornR",
                "body",
                78,
                -290,
                -1,
                (c, p) =>
                    Cut(
                        c,
                        D("M30 20 C60 -10 70 -60 40 -104 C34 -60 0 -40 -30 8Z"),
                        Colour.Marigold,
                        5,
                        Stripes(Colour.Cream, 11, 26, -70, .8f)
                    )
            )
            .Add(
                "body",
                "root",
                0,
                -30,
                0,
                (c, p) =>
                {
                    Cut(c, Fur(0, -152, 160, 176, 22), p.Shell, 8, Leaves(Tone(p.Shell, -.2f), 40, .4f));
                    Cut(c, Fur(6, -76, 96, 82, 16, .07f), Tone(p.Shell, .42f), 3, Leaves(Tone(p.Shell, .15f), 34, .5f));
                    float x = p.Lx * 10;
                    float y = p.Ly * 8;
                    int n = p.Costume == "" ? 2 : p.Costume[0] - '0';
                    for (int i = 0; i < n; i++)
                    {
                        float ex = (i - (n - 1) / 2f) * (n == 3 ? 72 : 92);
                        float r =
                            n == 1 ? 44
                            : n == 2 ? 33
                            : 27;
                        float ey = -216 - (n == 3 && i == 1 ? 18 : 0);
                        if (p.Eyes is "open" or "wide")
                            Cut(c, Oval(ex, ey, r * 1.12f, r * 1.16f), Colour.Cream, 3, null, .3f);
                        Faces.Eye(c, ex + x, ey + y, r * .68f, p.Eyes == "wide" ? "open" : p.Eyes);
                    }
                    foreach (int k in new[] { -1, 1 })
                        Faces.Blush(c, k * 104, -164, 17);
                    if (p.Mouth == "open")
                    {
                        var m = D("M-62 -160 Q0 -144 64 -162 Q60 -86 0 -84 Q-60 -86 -62 -160Z");
                        Cut(c, m, "#7A2B3C", 2, null, 0);
                        Fill(c, And(m, Oval(4, -84, 40, 28)), Colour.Coral);
                        foreach (float k in new[] { -34f, 34f })
                            Cut(c, Poly(5, k - 13, -156, k + 13, -156, k, -128), Colour.Cream, 2);
                    }
                    else
                    {
                        Cut(c, Strip(D("M-58 -150 Q0 -112 60 -152"), 8), "#7A2B3C", 1, null, .2f);
                        foreach (float k in new[] { -30f, 30f })
                            Cut(c, Poly(5, k - 11, -138, k + 11, -138, k, -116), Colour.Cream, 2);
                    }
                    Cut(c, Oval(x * .6f, -178 + y * .5f, 20, 15), Colour.Coral, 3);
                    Fill(c, Oval(x * .6f - 6, -183 + y * .5f, 6, 4), Colour.Cream, .7f);
                }
            )
            .Add("armL", "body", -138, -140, 3, Arm, 22)
            .Add("armR", "body", 138, -140, 4, Arm, -22);
    }

    /// <summary>
    /// A big hand, wrist at (x, y), fingers up. t = one label per finger; `open` fingers are out, the rest
    /// folded. hot = finger that sounds now. skin "monster" or "alien". 260 × 230.
    /// </summary>
    public static void CountingHand(
        SKCanvas c,
        float x,
        float y,
        float s,
        string skin,
        string col,
        string[] t,
        int open,
        float rot = 0,
        int hot = -1,
        int thumb = 1,
        float wrist = -70
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                bool al = skin == "alien";
                int n = t.Length;
                float fan =
                    n <= 3 ? 28
                    : n == 4 ? (al ? 25 : 22)
                    : 20;
                float L = al ? 220 : 178;
                float fw = al ? 46 : 92;
                string dark = Tone(col, -.2f);
                string pale = Tone(col, .34f);
                Cut(
                    c,
                    Strip(D($"M0 {wrist} V-20"), al ? 74 : 118),
                    dark,
                    6,
                    al ? Stripes(Tone(col, .1f), 12, 34, 90, .5f) : Leaves(Tone(col, -.35f), 40, .4f)
                );
                void Turned(float a, float bx, float by, Action f)
                {
                    c.Save();
                    c.Translate(bx, by);
                    c.RotateDegrees(a);
                    f();
                    c.Restore();
                }
                if (open > 0)
                    Turned(
                        thumb * 66,
                        thumb * 84,
                        -70,
                        () =>
                        {
                            Cut(c, Strip(D($"M0 20 V{(open == 0 ? -40 : -84)}"), fw * .9f), dark, 5);
                            if (al)
                                Cut(c, Oval(0, -92, 35), pale, 4);
                        }
                    );
                for (int i = n - 1; i >= 0; i--)
                {
                    float a = (i - (n - 1) / 2f) * fan;
                    float bx = (i - (n - 1) / 2f) * (al ? 50 : 62);
                    float by = -150 + MathF.Abs(i - (n - 1) / 2f) * 16;
                    if (i < open)
                        Turned(
                            a,
                            bx,
                            by,
                            () =>
                            {
                                var f = Strip(D($"M0 50 V{-L}"), fw);
                                Cut(c, f, i == hot ? Tone(col, .16f) : col, 7, al ? null : Leaves(dark, 36, .35f));
                                if (!al)
                                    Cut(
                                        c,
                                        D($"M-26 {-L - 26} Q0 {-L - 84} 26 {-L - 26} Q0 {-L - 14} -26 {-L - 26}Z"),
                                        Colour.Marigold,
                                        4
                                    );
                                if (i == hot)
                                    Cut(c, Star(0, -L, 98, 18, .84f, -84, 5), "#FFE9B0", 5);
                                if (al)
                                    Cut(c, Oval(0, -L, 68), pale, 6, Dots(Tone(col, .1f), 3, 20, .6f));
                                Turned(
                                    -a - rot,
                                    0,
                                    -L + (al ? 0 : 16),
                                    () => GameParts.LetterDisc(c, t[i], 0, 0, al ? 50 : 58, i == hot, 4)
                                );
                            }
                        );
                }
                Cut(
                    c,
                    al
                        ? Blob(0, -170, 84, -150, 104, -80, 66, -6, 0, 10, -66, -6, -104, -80, -84, -150)
                        : Fur(0, -84, 132, 112, 18, .07f),
                    col,
                    9,
                    al ? Dots(Tone(col, .25f), 4, 28, .5f) : Leaves(dark, 40, .35f)
                );
                for (int i = open; i < n; i++)
                {
                    float bx = (i - (n - 1) / 2f) * (al ? 46 : 58);
                    Cut(c, Box(bx - fw * .4f, -172, fw * .8f, 96, fw * .38f), Tone(col, .1f), 6);
                    Cut(c, Oval(bx, -98, fw * .25f, fw * .22f), al ? pale : Colour.Marigold, 2.5f);
                }
                if (open > 0)
                    Cut(c, Oval(-thumb * 8, -54, 62, 42), pale, 3, Dots(col, 4, 22, .5f));
                else
                {
                    Cut(c, Strip(D($"M{thumb * 96} -36 Q{thumb * 60} -40 {thumb * 14} -52"), fw * .74f), dark, 6);
                    Cut(c, Oval(thumb * 12, -52, fw * .22f, fw * .2f), al ? pale : Colour.Marigold, 2.5f);
                }
            }
        );
}
