using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Words.Windows;

/// <summary>Windows with shutters for the two pair games; eight designs.</summary>
static class WindowParts
{
    static readonly (string frame, string leaf)[] cols =
    [
        (Colour.Cream, Colour.Teal),
        (Colour.Marigold, Colour.Coral),
        (Colour.Cream, Colour.Moss),
        (Colour.Rose, Colour.Plum),
        (Colour.Egg, Colour.Marigold),
        (Colour.Cream, "#A8445A"),
        (Colour.Marigold, Colour.Pine),
        (Colour.Lilac, Colour.Teal),
    ];

    static SKPath FrameShape(int d, float x, float y, float w, float h)
    {
        float l = x - w / 2;
        float r = x + w / 2;
        float t = y - h / 2;
        float b = y + h / 2;
        return d switch
        {
            0 or 5 => Arch(x, b, w, h),
            1 or 6 => Box(l, t, w, h, 10),
            2 => Poly(14, l, b, l, t + h * .2f, l + w * .24f, t, r - w * .24f, t, r, t + h * .2f, r, b),
            3 => D(
                $"M{l} {b} V{t + h * .4f} Q{l} {t + h * .12f} {x} {t - h * .03f} Q{r} {t + h * .12f} {r} {t + h * .4f} V{b}Z"
            ),
            4 => D(
                $"M{l} {b} V{t + h * .18f} Q{l + w * .02f} {t} {l + w * .25f} {t + 4} Q{x - 8} {t + 6} {x} {t + h * .12f} Q{x + 8} {t + 6} {r - w * .25f} {t + 4} Q{r - w * .02f} {t} {r} {t + h * .18f} V{b}Z"
            ),
            _ => Poly(w * .3f, l, b, l, t, r, t, r, b),
        };
    }

    /// <summary>
    /// (x, y) = middle; open 0..1; `inside` draws in the room; glow = the pair has been found. Touch target = w
    /// x h.
    /// </summary>
    public static void Window(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        int design,
        float open,
        Action? inside = null,
        bool lit = false,
        bool glow = false,
        string wall = "#F7D58F",
        float wiggle = 0
    ) =>
        At(
            c,
            x,
            y,
            1,
            wiggle,
            () =>
            {
                var (fr, lf) = cols[design];
                float m = w * .075f;
                if (glow)
                {
                    Cut(
                        c,
                        FrameShape(design, 0, 0, w + m * 4.4f, h + m * 4.4f),
                        Colour.Marigold,
                        12,
                        Dots(Colour.Cream, 5, 26, .8f)
                    );
                }
                Cut(
                    c,
                    FrameShape(design, 0, 0, w + m * 2, h + m * 2),
                    fr,
                    7,
                    design % 2 == 0 ? Stripes(Tone(fr, -.12f), 3, 16, 90, .5f) : null
                );
                var f = FrameShape(design, 0, 0, w, h);
                Hole(
                    c,
                    f,
                    wall,
                    12,
                    () =>
                    {
                        if (design % 3 == 0)
                            Stripes(Tone(wall, .35f), 12, 34, 0, .5f)(c, f.Bounds);
                        else if (design % 3 == 1)
                            Dots(Tone(wall, .4f), 6, 34, .6f)(c, f.Bounds);
                        else
                            Check(Tone(wall, .5f), 40, .4f)(c, f.Bounds);
                        if (lit)
                            Fill(c, Oval(0, 0, w * .44f, h * .46f), Tone(wall, .5f), .6f);
                        inside?.Invoke();
                    }
                );
                float k = 1 - 1.46f * open;
                foreach (int s in new[] { -1, 1 })
                {
                    using var half = And(f, s < 0 ? Box(-w, -h, w - .5f, 2 * h, 0) : Box(.5f, -h, w - .5f, 2 * h, 0));
                    using var q = new SKPath(half);
                    float hx = s * w / 2;
                    q.Transform(SKMatrix.CreateTranslation(-hx, 0));
                    q.Transform(SKMatrix.CreateScale(k, 1));
                    q.Transform(SKMatrix.CreateSkew(0, s * (open > .5f ? .16f : .1f) * (open > 0 ? 1 : 0)));
                    q.Transform(SKMatrix.CreateTranslation(hx, 0));
                    Cut(
                        c,
                        q,
                        s < 0 ? lf : Tone(lf, -.06f),
                        open > 0 ? 10 : 5,
                        design switch
                        {
                            0 or 3 or 6 => Stripes(Tone(lf, -.28f), 5, h * .085f, 90, .55f),
                            1 or 4 => Wood(Tone(lf, -.4f), 15, .4f, true),
                            _ => Stripes(Tone(lf, .2f), 6, 26, 45, .45f),
                        }
                    );
                    if (MathF.Abs(k) > .8f)
                    {
                        float cx = s * w * .25f;
                        var deco = design switch
                        {
                            0 or 4 => RoundShape("heart", cx, 0, w * .085f),
                            1 or 5 => Star(cx, 0, w * .1f, 5, .52f, -90, 3),
                            2 or 7 => Oval(cx, 0, w * .075f),
                            _ => RoundShape("diamond", cx, 0, w * .09f),
                        };
                        Cut(c, deco, Tone(lf, .55f), 2, null, .3f);
                        Cut(c, Oval(s * w * .06f, h * .16f, w * .03f), Colour.Marigold, 2, null, .2f);
                    }
                }
                Cut(c, Box(-w / 2 - m * 2, h / 2 + m * .5f, w + m * 4, m * 1.5f, 5), Tone(fr, -.1f), 7);
                if (design is 1 or 5)
                {
                    for (int i = 0; i < 5; i++)
                    {
                        float a = -w * .36f + i * w * .18f;
                        Cut(c, Strip(Line(a, h / 2, a + 3, h / 2 - w * .12f), 4), Colour.Moss, 1.5f);
                        Cut(
                            c,
                            Scallop(a + 3, h / 2 - w * .14f, w * .065f, 6, .2f),
                            i % 2 == 0 ? Colour.Coral : Colour.Cream,
                            3,
                            null,
                            .3f
                        );
                        Fill(c, Oval(a + 3, h / 2 - w * .14f, w * .022f), Colour.Marigold);
                    }
                    Cut(
                        c,
                        Poly(
                            5,
                            $"{-w * .46f} {h / 2 - 6}, {w * .46f} {h / 2 - 6}, {w * .41f} {h / 2 + w * .15f}, "
                                + $"{-w * .41f} {h / 2 + w * .15f}"
                        ),
                        Colour.Kraft,
                        6,
                        Wood(Colour.Bark, 8, .4f)
                    );
                }
            }
        );

    static SKPath RoundShape(string k, float x, float y, float r) => GameParts.SymbolShape(k, x, y, r);

    /// <summary>Word card that hangs in a window.</summary>
    public static void WordCard(SKCanvas c, string t, float w, float h)
    {
        Thread(c, -w * .24f, -h * .6f, -h * .12f);
        Thread(c, w * .24f, -h * .6f, -h * .12f);
        using var f = Font(w * .4f);
        float z = w * .4f * MathF.Min(1, w * .68f / f.MeasureText(t));
        Cut(c, Box(-w * .43f, -h * .2f, w * .86f, h * .4f, 10), Colour.Cream, 6);
        Word(c, t, 0, z * .3f, z, lift: 2);
    }

    /// <summary>Somebody says the word: head and shoulders from the avatars, with sound arcs.</summary>
    public static void Speaker(SKCanvas c, int id, float w, float h, bool says = true, float lx = 0)
    {
        Folk.Bust(
            c,
            0,
            h * .52f,
            w / 226,
            id,
            new Pose
            {
                Eyes = says ? "happy" : "open",
                Mouth = says ? "open" : "smile",
                Lx = lx,
            }
        );
    }

    /// <summary>
    /// Lizard of the street with straw hat; its tail curls behind. Pose joints: armL, armR, head.
    /// </summary>
    public static readonly Figure Lizard = new Figure()
        .Add("root", null, 0, 0, 0, (c, p) => { })
        .Add(
            "tail",
            "body",
            20,
            -14,
            -3,
            (c, p) =>
                Cut(
                    c,
                    Strip(D("M0 0 C70 16 120 -16 112 -60 C104 -94 60 -84 70 -58"), 21),
                    Tone(p.Shell, -.14f),
                    4,
                    Stripes(Tone(p.Shell, .3f), 7, 22, 30, .5f)
                )
        )
        .Add(
            "legs",
            "root",
            0,
            0,
            -1,
            (c, p) =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(Line(k * 26, -44, k * 34, -10), 20), Tone(p.Shell, -.1f), 3);
                    Cut(
                        c,
                        Join(
                            Strip(Line(k * 34, -8, k * 62, -4), 12),
                            Strip(Line(k * 34, -8, k * 46, 4), 12),
                            Strip(Line(k * 34, -8, k * 20, 2), 12)
                        ),
                        p.Shell,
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
                Cut(
                    c,
                    Blob(0, -130, 34, -116, 52, -50, 36, 2, 0, 12, -36, 2, -52, -50, -34, -116),
                    p.Shell,
                    6,
                    Dots(Tone(p.Shell, -.22f), 6, 26, .5f)
                );
                Cut(c, Oval(0, -50, 30, 46), Tone(p.Shell, .5f), 2.5f, Stripes(Tone(p.Shell, .2f), 3, 16, 90, .5f));
            }
        )
        .Add(
            "armL",
            "body",
            -38,
            -98,
            3,
            (c, p) =>
            {
                Cut(c, Strip(D("M0 0 Q6 26 0 52"), 17), Tone(p.Shell, -.1f), 3);
                Maraca(c, 0, 60, Colour.Coral);
                Brad(c, 0, 0, 5);
            },
            30
        )
        .Add(
            "armR",
            "body",
            38,
            -98,
            3,
            (c, p) =>
            {
                Cut(c, Strip(D("M0 0 Q-6 26 0 52"), 17), Tone(p.Shell, -.1f), 3);
                Maraca(c, 0, 60, Colour.Marigold);
                Brad(c, 0, 0, 5);
            },
            -30
        )
        .Add(
            "head",
            "body",
            0,
            -112,
            4,
            (c, p) =>
            {
                Cut(
                    c,
                    Blob(0, -92, 40, -88, 66, -66, 84, -26, 46, 6, 0, 12, -46, 6, -84, -26, -66, -66, -40, -88),
                    p.Shell,
                    6,
                    Dots(Tone(p.Shell, -.22f), 5, 30, .4f)
                );
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Oval(k * 40 + p.Lx * 3, -62, 28), Tone(p.Shell, .3f), 3);
                Faces.Blush(c, -56, -22, 12);
                Faces.Blush(c, 56, -22, 12);
                Faces.Eye(c, -40 + p.Lx * 8, -62 + p.Ly * 6, 14, p.Eyes);
                Faces.Eye(c, 40 + p.Lx * 8, -62 + p.Ly * 6, 14, p.Eyes);
                Faces.Lips(c, 0, -20, 19, p.Mouth);
                Cut(
                    c,
                    D("M-92 -86 Q0 -60 92 -88 Q60 -112 40 -112 Q30 -160 0 -160 Q-30 -160 -40 -112 Q-64 -112 -92 -86Z"),
                    Tone(Colour.Marigold, .2f),
                    6,
                    Check(Tone(Colour.Marigold, -.25f), 14, .4f)
                );
                Cut(c, D("M-42 -112 Q0 -96 42 -112 L39 -98 Q0 -82 -40 -98Z"), Colour.Coral, 3);
            }
        );

    /// <summary>The box at the end of the street; open 0..1 lets the dancers out. 480 × 240.</summary>
    public static void FinaleBox(SKCanvas c, float x, float y, float s, float open, string col = Colour.Coral) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 500);
                Cut(c, Box(-210, -190, 420, 90, 8), Tone(col, -.5f), 4);
                if (open > .1f)
                {
                    float u = -50 - 100 * open;
                    Folk.Bust(c, -130, u + 30, .86f, 14, new Pose { Eyes = "happy", Mouth = "open" }, false, -8);
                    Folk.Bust(c, 130, u + 30, .86f, 15, new Pose { Eyes = "happy", Mouth = "open" }, false, 8);
                    Lizard.Draw(
                        c,
                        0,
                        u + 10,
                        .92f,
                        new Pose
                        {
                            Shell = Colour.Leaf,
                            Eyes = "happy",
                            Mouth = "open",
                        }
                            .Turn("armL", 100)
                            .Turn("armR", -100)
                    );
                }
                Cut(
                    c,
                    Poly(10, -226, -176, 226, -176, 204, 0, -204, 0),
                    col,
                    11,
                    Stripes(Tone(col, .2f), 22, 56, 0, .5f)
                );
                Cut(c, Box(-240, -190, 480, 34, 10), Colour.Marigold, 7, Dots(Colour.Cream, 5, 26, .8f));
                Cut(c, Star(0, -84, 56, 5, .52f, -90, 6), Colour.Cream, 6);
                Cut(c, Star(0, -84, 34, 5, .52f, -90, 4), Colour.Marigold, 2);
                if (open < .5f)
                    Cut(c, Box(-232, -226, 464, 46, 12), Tone(col, .1f), 9);
            }
        );

    static void Maraca(SKCanvas c, float x, float y, string col)
    {
        Cut(c, Strip(Line(x, y - 4, x, y + 30), 10), Colour.Kraft, 3);
        Cut(c, Oval(x, y + 50, 24, 28), col, 5, Stripes(Colour.Cream, 6, 18, 90, .7f));
    }
}
