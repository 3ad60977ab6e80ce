namespace Corvanta.Look.Games.LetterTracing;

/// <summary>Pilot, flying carpet and domes.</summary>
public static class CarpetParts
{
    public static readonly Figure Pilot = MakePilot();

    /// <summary>Carpet pilot: a jerboa with ears like sails.</summary>
    static Figure MakePilot()
    {
        void Ear(SKCanvas c, Pose p)
        {
            Cut(c, D("M-16 6 C-56 -60 -46 -170 2 -206 C48 -168 54 -56 18 8Z"), p.Shell, 5);
            Cut(
                c,
                D("M-8 -6 C-32 -60 -26 -140 2 -172 C30 -138 32 -56 10 -4Z"),
                Colour.Rose,
                2.5f,
                Stripes(Tone(Colour.Rose, .25f), 3, 14, 0, .5f)
            );
        }
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q6 26 0 50"), 19), Tone(p.Shell, -.1f), 3);
            Cut(c, Oval(0, 56, 13), Tone(p.Shell, .4f), 3);
            Brad(c, 0, 0, 4.5f);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "root",
                40,
                -20,
                -3,
                (c, p) =>
                {
                    Cut(c, Strip(D("M0 0 C60 30 120 0 130 -60"), 9), p.Shell, 3);
                    Cut(c, Move(Faces.Feather(70, 20), 130, -50, 1, 186), Colour.Plum, 3);
                    Cut(c, Move(Faces.Feather(36, 12), 130, -90, 1, 186), Colour.Cream, 2);
                }
            )
            .Add(
                "feet",
                "root",
                0,
                0,
                2,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Oval(k * 38, -8, 34, 15), Tone(p.Shell, .25f), 4);
                }
            )
            .Add(
                "body",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    Cut(c, Blob(0, -122, 40, -106, 58, -50, 48, -6, 0, 2, -48, -6, -58, -50, -40, -106), p.Shell, 6);
                    Cut(c, Oval(3, -48, 34, 44), Colour.Cream, 2.5f);
                    Cut(
                        c,
                        D("M-56 -60 Q-60 -110 -28 -116 L-14 -8 Q-46 -2 -54 -22Z"),
                        Colour.Teal,
                        4,
                        Dots(Colour.Marigold, 3, 17, .9f)
                    );
                    Cut(
                        c,
                        D("M56 -60 Q60 -110 28 -116 L18 -8 Q48 -2 54 -22Z"),
                        Colour.Teal,
                        4,
                        Dots(Colour.Marigold, 3, 17, .9f)
                    );
                }
            )
            .Add("armL", "body", -46, -88, 3, Arm, 30)
            .Add("armR", "body", 46, -88, 4, Arm, -30)
            .Add("earL", "head", -44, -104, 4, Ear, -24)
            .Add("earR", "head", 44, -104, 4, Ear, 24)
            .Add(
                "head",
                "body",
                0,
                -104,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -124, 56, -112, 92, -62, 74, -14, 0, 6, -74, -14, -92, -62, -56, -112),
                        p.Shell,
                        6,
                        Dots(Tone(p.Shell, .25f), 3, 24, .5f)
                    );
                    Cut(c, Join(Oval(-20, -26, 32, 25), Oval(20, -26, 32, 25)), Colour.Cream, 2);
                    Faces.Face(c, 0, -64, 17, p, 2.1f, 2.6f, .8f);
                    float x = p.Lx * 8;
                    float y = p.Ly * 6;
                    Cut(
                        c,
                        D(
                            $"M{x - 9} {y - 44} Q{x} {y - 50} {x + 9} {y - 44} Q{x + 7} {y - 33} {x} {y - 32} Q{x - 7} {y - 33} {x - 9} {y - 44}Z"
                        ),
                        Colour.Coral,
                        1.5f,
                        null,
                        0
                    );
                    foreach (int k in new[] { -1, 1 })
                        Ink(
                            c,
                            D($"M{k * 34} -30 Q{k * 62} -36 {k * 88} -28 M{k * 34} -24 Q{k * 60} -22 {k * 84} -10"),
                            Colour.Bark,
                            2.2f,
                            .7f
                        );
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -112,
                6,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(-56, 4, -50, -34, 0, -54, 50, -34, 56, 4, 0, 14),
                        Colour.Coral,
                        5,
                        Stripes(Tone(Colour.Coral, .35f), 8, 22, 62, .6f)
                    );
                    Cut(c, Strip(D("M-52 0 Q0 -26 54 -2"), 19), Colour.Cream, 3, Stripes(Colour.Sand, 4, 14, 20, .7f));
                    Cut(c, Move(Faces.Feather(58, 15), 4, -30, 1, 190), Colour.Marigold, 4);
                    Cut(c, Oval(2, -16, 11, 12), Colour.Teal, 3);
                }
            );
    }

    /// <summary>The flying carpet: w x h of its cream field; wave bends its edges. `write` draws on it.</summary>
    public static void Carpet(SKCanvas c, float x, float y, float w, float h, float wave, string col, Action write) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                SKPath Sheet(float g)
                {
                    float a = w / 2 + g * 1.5f;
                    float b = h / 2 + g;
                    float q = wave;
                    return D(
                        $"M{-a} {-b + q} C{-a * .6f} {-b - q * 1.6f} {-a * .3f} {-b - q * 1.2f} 0 {-b} C{a * .3f} {-b + q * 1.2f} {a * .62f} {-b + q * 1.2f} {a} {-b - q} L{a - 12} {b - q} C{a * .62f} {b + q * 1.2f} {a * .3f} {b + q * 1.2f} 0 {b} C{-a * .3f} {b - q * 1.2f} {-a * .6f} {b - q * 1.6f} {-a + 12} {b + q}Z"
                    );
                }
                foreach (int k in new[] { -1, 1 })
                    for (int i = 0; i < 9; i++)
                    {
                        float ty = -h / 2 - 20 + i * (h + 40) / 8f - k * wave;
                        float tx = k * (w / 2 + 128);
                        Cut(
                            c,
                            Strip(
                                D($"M{tx - k * 24} {ty} Q{tx + k * 18} {ty + 4} {tx + k * 34} {ty + 18 + i % 2 * 8}"),
                                11
                            ),
                            i % 2 == 0 ? Colour.Marigold : Colour.Cream,
                            5
                        );
                    }
                Cut(c, Sheet(82), col, 22, Stripes(Tone(col, -.18f), 6, 40, 0, .35f));
                Cut(c, Sheet(62), Colour.Marigold, 2, null, .5f);
                Cut(
                    c,
                    Sheet(52),
                    Colour.Teal,
                    2,
                    (k, b) =>
                    {
                        using var m = new SKPathMeasure(Sheet(28));
                        int n = (int)(m.Length / 48);
                        for (int i = 0; i < n; i++)
                        {
                            m.GetPositionAndTangent(m.Length * (i + .5f) / n, out var p, out var d);
                            At(
                                k,
                                p.X,
                                p.Y,
                                1,
                                MathF.Atan2(d.Y, d.X) * 57.3f,
                                () =>
                                {
                                    Fill(k, Poly(2, 0, -16, 15, 0, 0, 16, -15, 0), Colour.Cream, .95f);
                                    Fill(k, Poly(2, 0, -8, 7, 0, 0, 8, -7, 0), Colour.Coral);
                                }
                            );
                        }
                    }
                );
                Cut(c, Sheet(5), Colour.Coral, 2);
                Cut(c, Sheet(-6), Colour.Cream, 2);
                write();
            }
        );

    /// <summary>Onion dome with its tower. kind 0 onion, 1 half round, 2 slim minaret.</summary>
    public static void Dome(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string roof,
        int kind,
        bool lit = true
    ) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                Cut(
                    c,
                    Box(-w / 2, -h, w, h + 60, 4),
                    wall,
                    8,
                    kind == 2 ? Stripes(Tone(wall, .2f), 8, 46, 90, .4f) : Prints.Bricks(Tone(wall, -.12f), 50, 26, .3f)
                );
                Cut(c, Box(-w / 2 - 8, -h - 8, w + 16, 18, 4), Tone(wall, .25f), 4);
                var d =
                    kind == 1
                        ? D(
                            $"M{-w * .5f} {-h - 4} C{-w * .52f} {-h - w * .5f} {-w * .2f} {-h - w * .62f} 0 {-h - w * .7f} C{w * .2f} {-h - w * .62f} {w * .52f} {-h - w * .5f} {w * .5f} {-h - 4}Z"
                        )
                        : D(
                            $"M{-w * .36f} {-h - 4} C{-w * .78f} {-h - w * .42f} {-w * .3f} {-h - w * .72f} 0 {-h - w * 1.12f} C{w * .3f} {-h - w * .72f} {w * .78f} {-h - w * .42f} {w * .36f} {-h - 4}Z"
                        );
                Cut(
                    c,
                    d,
                    roof,
                    8,
                    (k, b) =>
                    {
                        for (int i = -2; i <= 2; i++)
                            Ink(
                                k,
                                D($"M0 {b.Top} Q{i * w * .3f} {b.MidY} {i * w * .17f} {b.Bottom}"),
                                Tone(roof, .3f),
                                5,
                                .5f
                            );
                    }
                );
                float t = kind == 1 ? w * .7f : w * 1.1f;
                Cut(c, Strip(D($"M0 {-h - t} v-26"), 6), Colour.Marigold, 2);
                Cut(c, Oval(0, -h - t - 30, 8), Colour.Marigold, 2);
                if (lit)
                {
                    int n = kind == 2 ? 1 : Math.Max(1, (int)(w / 70));
                    for (int i = 0; i < n; i++)
                    {
                        float wx = (i - (n - 1) / 2f) * 58;
                        Cut(c, Craft.Arch(wx, -h + 96, 40, 66), Tone(wall, .3f), 3);
                        Hole(c, Craft.Arch(wx, -h + 92, 28, 52), "#FFDD92", 4);
                    }
                }
            }
        );
}
