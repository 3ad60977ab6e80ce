namespace Corvanta.Look.Games.LetterTracing;

/// <summary>Monkey and leaf doors of the tree tops.</summary>
public static class CanopyParts
{
    public static readonly Figure Monkey = MakeMonkey();

    static Figure MakeMonkey()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q12 46 0 100"), 25), Tone(p.Shell, -.1f), 4);
            Cut(c, Join(Oval(0, 110, 18, 20), Strip(D("M6 104 L22 114"), 12)), Colour.Sand, 3);
            Brad(c, 0, 0, 5);
        }
        void Leg(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q-6 30 2 56"), 28), Tone(p.Shell, -.2f), 4);
            Cut(c, Oval(7, 64, 29, 15), Colour.Sand, 3);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                34,
                -22,
                -4,
                (c, p) =>
                    Cut(
                        c,
                        Strip(D("M0 0 C80 26 140 -20 122 -84 C108 -128 54 -120 60 -82 C64 -62 86 -62 90 -78"), 17),
                        Tone(p.Shell, -.22f),
                        4
                    )
            )
            .Add("legL", "body", -30, -14, -2, Leg, 8)
            .Add("legR", "body", 32, -14, -1, Leg, -8)
            .Add(
                "body",
                "root",
                0,
                -70,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -128, 44, -112, 64, -52, 52, 2, 0, 16, -52, 2, -64, -52, -44, -112),
                        p.Shell,
                        6,
                        Stripes(Tone(p.Shell, .18f), 3, 15, 0, .3f)
                    );
                    Cut(c, Oval(4, -46, 38, 46), Colour.Sand, 2.5f);
                }
            )
            .Add("armL", "body", -48, -96, 3, Arm, 18)
            .Add("armR", "body", 48, -96, 4, Arm, -18)
            .Add(
                "head",
                "body",
                0,
                -112,
                5,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 100, -62, 36, 38), p.Shell, 4);
                        Cut(c, Oval(k * 102, -60, 21, 23), Colour.Rose, 2);
                    }
                    Cut(
                        c,
                        Blob(0, -146, 62, -132, 98, -76, 84, -18, 0, 6, -84, -18, -98, -76, -62, -132),
                        p.Shell,
                        6,
                        Stripes(Tone(p.Shell, .18f), 3, 15, 0, .25f)
                    );
                    Cut(c, Join(Oval(-34, -70, 42, 40), Oval(34, -70, 42, 40), Oval(0, -34, 68, 36)), Colour.Sand, 3);
                    float x = p.Lx * 6;
                    float y = p.Ly * 5;
                    Faces.Face(c, 0, -72, 15.5f, p, 2f, 2.7f, 1.1f);
                    Fill(c, Oval(x - 7, y - 48, 3.6f, 3), Colour.Bark);
                    Fill(c, Oval(x + 7, y - 48, 3.6f, 3), Colour.Bark);
                    Cut(
                        c,
                        Join(
                            Strip(D("M-6 -138 Q-26 -170 -40 -160"), 10),
                            Strip(D("M0 -138 Q-2 -176 14 -182"), 10),
                            Strip(D("M8 -138 Q26 -164 40 -156"), 10)
                        ),
                        Tone(p.Shell, -.16f),
                        3
                    );
                }
            )
            .Add(
                "scarf",
                "body",
                0,
                -106,
                6,
                (c, p) =>
                {
                    Cut(c, Poly(5, 14, 2, 48, 62, 16, 52, 4, 72, -10, 6), Tone(Colour.Coral, -.12f), 4);
                    Cut(
                        c,
                        Blob(-52, -8, 0, 12, 54, -8, 46, 16, 0, 30, -46, 16),
                        Colour.Coral,
                        4,
                        Dots(Colour.Cream, 3.4f, 17, .9f)
                    );
                }
            );
    }

    /// <summary>Ring of twigs with a cream sheet to write on, hung on two vines.</summary>
    public static void Hoop(SKCanvas c, float x, float y, float r, float top, float x1, float x2)
    {
        foreach (var (a, b) in new[] { (x1, x - r * .62f), (x2, x + r * .62f) })
        {
            var l = D($"M{a} {top} Q{(a + b) / 2 + 26} {(top + y) / 2 - r * .3f} {b} {y - r * .8f}");
            Cut(c, Strip(l, 13), Colour.Moss, 6);
            using var m = new SKPathMeasure(l);
            for (float t = 30; t < m.Length - 30; t += 54)
            {
                m.GetPosition(t, out var p);
                Cut(c, Move(Faces.Feather(40, 12), p.X, p.Y, 1, (int)t % 4 < 2 ? 70 : -70), Colour.Leaf, 3);
            }
        }
        Cut(c, Oval(x, y, r * 1.07f), Colour.Bark, 14, null, 2);
        Cut(c, Oval(x, y, r * .93f), Colour.Cream, 2);
        for (int j = 0; j < 4; j++)
        {
            var a = new List<float>();
            for (int i = 0; i < 40; i++)
            {
                float t = i * MathF.Tau / 40;
                float q = r * (1 + .045f * MathF.Sin(t * 7 + j * 1.57f));
                a.Add(x + MathF.Cos(t) * q);
                a.Add(y + MathF.Sin(t) * q);
            }
            Cut(
                c,
                Strip(Blob(a.ToArray()), r * .05f),
                Tone(j % 2 == 0 ? Colour.Kraft : Colour.Bark, j * .07f),
                4,
                null,
                1.4f
            );
        }
    }

    /// <summary>Two leaves that open like doors in front of a hollow; `inside` draws what they hide.</summary>
    public static void LeafDoors(
        SKCanvas c,
        float x,
        float y,
        float r,
        float open,
        Action inside,
        string col = Colour.Leaf
    )
    {
        Cut(c, Oval(x, y, r * 1.16f, r * 1.22f), Tone(Colour.Bark, .25f), 5, Wood(Colour.Ink, 11, .25f));
        Hole(c, Oval(x, y, r, r * 1.06f), "#FFE9AE", 12, inside);
        foreach (int k in new[] { -1, 1 })
            At(
                c,
                x + k * r * 1.1f,
                y - r * .1f,
                1,
                k * 16 * open,
                () =>
                {
                    c.Scale(-k * (1 - .62f * open), 1);
                    Cut(
                        c,
                        D(
                            $"M{-r * .1f} {r * 1.2f} C{r * 1.2f} {r * 1.1f} {r * 1.5f} {r * .1f} {r * .9f} {-r * 1.3f} C{r * .2f} {-r * 1.1f} {-r * .2f} {-r * .2f} {-r * .1f} {r * 1.2f}Z"
                        ),
                        k < 0 ? col : Tone(col, -.12f),
                        10,
                        (q, b) =>
                            Ink(
                                q,
                                D(
                                    $"M0 {r * 1.1f} Q{r * .4f} {r * .2f} {r * .84f} {-r * 1.2f} M{r * .2f} {r * .5f} L{r * .9f} {r * .3f} M{r * .36f} 0 L{r * 1.1f} {-r * .2f} M{r * .54f} {-r * .5f} L{r * 1.1f} {-r * .7f}"
                                ),
                                Tone(col, .4f),
                                5,
                                .7f
                            )
                    );
                }
            );
    }
}
