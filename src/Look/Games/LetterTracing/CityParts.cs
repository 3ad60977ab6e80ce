namespace Corvanta.Look.Games.LetterTracing;

/// <summary>Painter, billboards, houses and cars.</summary>
public static class CityParts
{
    public static readonly Figure Painter = MakePainter();

    /// <summary>
    /// Sign painter: a chameleon whose stripes take the colour he paints with (Costume = colour).
    /// </summary>
    static Figure MakePainter()
    {
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q10 40 0 84"), 25), Tone(p.Shell, -.1f), 4, Stripes(p.Costume, 7, 22, 90, .7f));
            Cut(
                c,
                Join(Oval(0, 92, 17, 16), Strip(D("M-6 96 L-12 114"), 13), Strip(D("M7 96 L13 113"), 13)),
                Tone(p.Shell, .3f),
                3
            );
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                50,
                -20,
                -4,
                (c, p) =>
                {
                    var q = new SKPath();
                    q.MoveTo(0, 0);
                    q.QuadTo(60, 24, 116, -6);
                    for (int i = 0; i <= 44; i++)
                    {
                        float t = i * .22f + .5f;
                        float r = 54 - i * 1.06f;
                        q.LineTo(92 + r * MathF.Cos(t - .6f), -50 + r * MathF.Sin(t + 0.3f));
                    }
                    Cut(c, Strip(q, 20), Tone(p.Shell, -.16f), 4, Stripes(p.Costume, 8, 30, 30, .55f));
                }
            )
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
                        Cut(c, Strip(D($"M{k * 30} -40 V-10"), 30), Tone(p.Shell, -.2f), 3);
                        Cut(
                            c,
                            D($"M{k * 32 - 30} 2 Q{k * 32 - 28} -22 {k * 32} -22 Q{k * 32 + 28} -22 {k * 32 + 30} 2Z"),
                            Colour.Plum,
                            3
                        );
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -34,
                0,
                (c, p) =>
                {
                    var b = Blob(0, -146, 48, -130, 70, -62, 58, 0, 0, 12, -58, 0, -70, -62, -48, -130);
                    Cut(c, b, p.Shell, 6, Stripes(p.Costume, 13, 34, 90, .7f));
                    Cut(
                        c,
                        And(b, D("M-90 -70 H-34 V-104 Q0 -92 34 -104 V-70 H90 V40 H-90Z")),
                        Colour.Cream,
                        4,
                        (k, r) =>
                        {
                            foreach (
                                var (x, y, q, col) in new[]
                                {
                                    (-30f, -30f, 9f, Colour.Coral),
                                    (22f, -64f, 7f, Colour.Teal),
                                    (34f, -16f, 11f, Colour.Marigold),
                                    (-8f, -6f, 6f, Colour.Lilac),
                                    (-16f, -76f, 5f, Colour.Marigold),
                                }
                            )
                                Fill(k, Scallop(x, y, q, 5, .2f), col, .9f);
                        }
                    );
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Strip(D($"M{k * 30} -98 L{k * 46} -138"), 12, false), Tone(Colour.Cream, -.08f), 2);
                        Brad(c, k * 30, -92, 5);
                    }
                }
            )
            .Add("armL", "body", -56, -112, 3, Arm, 20)
            .Add("armR", "body", 56, -112, 4, Arm, -20)
            .Add(
                "head",
                "body",
                0,
                -128,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        D(
                            "M-92 -34 C-104 -92 -70 -118 -40 -128 C-20 -176 30 -188 58 -150 C96 -120 104 -84 92 -34 C74 2 40 10 0 10 C-40 10 -74 2 -92 -34Z"
                        ),
                        p.Shell,
                        6,
                        Stripes(p.Costume, 12, 52, 0, .45f)
                    );
                    Cut(c, D("M-78 -22 Q0 6 78 -22 Q62 8 0 9 Q-62 8 -78 -22Z"), Tone(p.Shell, .45f), 2);
                    float x = p.Lx * 6;
                    float y = p.Ly * 5;
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 56, -70, 42, 41), Tone(p.Shell, -.14f), 5);
                        Cut(
                            c,
                            Oval(k * 56, -70, 31, 31),
                            Tone(p.Shell, .2f),
                            2,
                            Dots(Tone(p.Shell, -.15f), 2.4f, 12, .7f)
                        );
                        if (p.Eyes is "open" or "wide")
                            Cut(c, Oval(k * 56 + x, -70 + y, 21, 22), Colour.Cream, 2, null, .3f);
                        Faces.Eye(c, k * 56 + x * 1.4f, -70 + y, 14.5f, p.Eyes == "wide" ? "open" : p.Eyes);
                        Faces.Blush(c, k * 74, -22, 11);
                    }
                    if (p.Mouth == "open")
                    {
                        var m = D("M-38 -30 Q0 -18 40 -31 Q36 6 0 7 Q-36 6 -38 -30Z");
                        Cut(c, m, "#7A2B3C", 1.5f, null, 0);
                        Fill(c, And(m, Oval(2, 6, 24, 14)), Colour.Coral);
                    }
                    else
                        Ink(c, D("M-46 -24 Q0 0 48 -26"), Colour.Ink, 4.6f);
                }
            )
            .Add(
                "hat",
                "head",
                4,
                -138,
                6,
                (c, p) =>
                {
                    Cut(c, Strip(D("M10 -34 Q16 -50 28 -52"), 8), Tone(Colour.Coral, -.25f), 2);
                    Cut(
                        c,
                        Blob(-66, -4, -56, -32, 0, -46, 66, -30, 78, 0, 30, 12, -30, 14),
                        Colour.Coral,
                        5,
                        Dots(Tone(Colour.Coral, .25f), 4, 26, .5f)
                    );
                    Cut(c, Strip(D("M-48 8 Q0 20 54 4"), 13), Tone(Colour.Coral, -.25f), 2);
                },
                -6
            );
    }

    /// <summary>
    /// Billboard on legs; (x, y) = middle of its foot. `write` draws on the sheet, (0, 0) = its middle.
    /// </summary>
    public static void Billboard(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string frame,
        Action write,
        float leg = 60,
        bool lamps = true,
        string sheet = Colour.Cream
    ) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                foreach (float k in new[] { -.36f, -.06f, .24f })
                {
                    Cut(c, Strip(D($"M{w * k} 0 L{w * k + w * .12f} {-leg - 12}"), 11), Colour.Plum, 4);
                    Cut(c, Strip(D($"M{w * k + w * .12f} 0 V{-leg - 12}"), 13), Tone(Colour.Plum, -.2f), 4);
                }
                float t = -leg - h;
                Cut(
                    c,
                    Box(-w / 2 - 22, t - 22, w + 44, h + 44, 12),
                    frame,
                    13,
                    Stripes(Tone(frame, -.22f), 6, 26, 45, .4f)
                );
                Cut(c, Box(-w / 2, t, w, h, 6), sheet, 4);
                foreach (int i in new[] { -1, 1 })
                foreach (int j in new[] { 0, 1 })
                    Brad(c, i * (w / 2 + 9), t - 9 + j * (h + 18), 6);
                if (lamps)
                    for (int i = 0; i < 3; i++)
                    {
                        float lx = -w * .32f + i * w * .32f;
                        Fill(
                            c,
                            D(
                                $"M{lx - 16} {t - 34} L{lx - w * .13f} {t + h * .5f} H{lx + w * .13f} L{lx + 16} {t - 34}Z"
                            ),
                            "#FFE6A8",
                            .22f,
                            16
                        );
                        Cut(c, Strip(D($"M{lx + 26} {t - 18} Q{lx + 26} {t - 62} {lx} {t - 56}"), 7), Colour.Plum, 3);
                        Cut(
                            c,
                            D(
                                $"M{lx - 27} {t - 30} Q{lx - 24} {t - 64} {lx} {t - 64} Q{lx + 24} {t - 64} {lx + 27} {t - 30}Z"
                            ),
                            Colour.Marigold,
                            5
                        );
                    }
                At(c, 0, t + h / 2, 1, write);
            }
        );

    /// <summary>A tall house with window rows. kind 0 flat, 1 stepped, 2 spire, 3 water tank.</summary>
    public static void Tower(
        SKCanvas c,
        float x,
        float w,
        float top,
        string col,
        int kind,
        int seed,
        float low = 1260,
        bool far = false
    )
    {
        float lift = far ? 7 : 12;
        string win = far ? Tone(col, .32f) : "#FFE0A0";
        string dark = Tone(col, -.3f);
        if (kind == 1)
        {
            Cut(
                c,
                Box(x - w * .28f, top - 130, w * .56f, 200, 5),
                Tone(col, .08f),
                lift,
                Stripes(Tone(col, -.12f), 5, 26, 0, .5f)
            );
            Cut(c, Strip(D($"M{x} {top - 130} V{top - 210}"), 8), dark, 3);
        }
        if (kind == 2)
        {
            Cut(
                c,
                Poly(5, x - w * .42f, top + 10, x, top - w * .95f, x + w * .42f, top + 10),
                Tone(col, -.18f),
                lift,
                Stripes(dark, 4, 20, 90, .35f)
            );
            Cut(c, Oval(x, top - w * .95f, 9), Colour.Marigold, 3);
        }
        if (kind == 3 && !far)
        {
            foreach (int k in new[] { -1, 1 })
                Cut(c, Strip(D($"M{x + k * w * .14f} {top + 4} V{top - 60}"), 10), Colour.Plum, 3);
            Cut(c, Box(x - w * .2f, top - 140, w * .4f, 90, 8), Colour.Kraft, 6, Wood(Colour.Bark, 9, .5f, true));
            Cut(c, Poly(4, x - w * .24f, top - 136, x, top - 200, x + w * .24f, top - 136), Colour.Teal, 5);
        }
        var r = new Random(seed);
        Cut(
            c,
            Box(x - w / 2, top, w, low - top, 5),
            col,
            lift,
            (k, b) =>
            {
                int n = Math.Max(2, (int)(w / (far ? 44 : 74)));
                float g = w / n;
                float h = g * 1.15f;
                for (float y = top + g * .5f; y < low; y += h)
                for (int i = 0; i < n; i++)
                {
                    float wx = x - w / 2 + g * (i + .24f);
                    int q = r.Next(6);
                    Fill(
                        k,
                        Box(wx, y, g * .52f, h * .56f, 4),
                        q < 3 ? win
                            : q < 5 ? dark
                            : Colour.Rose,
                        q < 3 ? .9f : .42f
                    );
                    if (!far)
                    {
                        Fill(k, Box(wx + g * .24f, y, 3.6f, h * .56f, 0), Colour.Cream, .85f);
                        Fill(k, Box(wx - 5, y + h * .56f, g * .52f + 10, 6, 2), Colour.Cream, .8f);
                    }
                }
            }
        );
        Cut(c, Box(x - w / 2 - 9, top - 9, w + 18, 22, 5), Tone(col, .25f), 5);
    }

    /// <summary>Small street car: 0 bus, 1 taxi, 2 van. 230 × 130.</summary>
    public static void Auto(SKCanvas c, float x, float y, float s, int kind, string col) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 2, 200);
                float w = kind == 0 ? 230 : 170;
                float h = kind == 1 ? 50 : 104;
                if (kind == 1)
                    Cut(c, D("M-54 -60 Q-46 -108 -16 -108 H24 Q52 -106 62 -60Z"), Tone(col, .3f), 4);
                Cut(
                    c,
                    Box(-w / 2, -h - 16, w, h, 18),
                    col,
                    7,
                    kind == 0 ? Stripes(Tone(col, -.2f), 4, 40, 90, .3f) : null
                );
                if (kind != 1)
                    for (float k = -w / 2 + 16; k < w / 2 - 30; k += 50)
                        Cut(c, Box(k, -h - 2, 38, 40, 6), "#DDF0EA", 2);
                Cut(c, Box(-w / 2 + 4, -46, w - 8, 10, 3), Colour.Cream, 2);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Oval(k * w * .3f, -12, 23), Colour.Ink, 4);
                    Cut(c, Oval(k * w * .3f, -12, 11), Colour.Cream, 2);
                }
            }
        );
}
