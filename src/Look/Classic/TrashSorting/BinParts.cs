namespace Corvanta.Look.Classic.TrashSorting;

/// <summary>
/// Helpers of the rubbish land: talking bins, toucan, flying vacuum, number board, clock, sock creature.
/// </summary>
public static class BinParts
{
    public static readonly Figure Toucan = MakeToucan();

    /// <summary>
    /// Talking bin, foot at (0, 0), about 250 wide and 330 high. kind 0 flap, 1 barrel, 2 crate, 3 ribbed can, 4
    /// dome, 5 sack. open 0..1. sign = what it wants, drawn round (0, 0) on its label. inside looks out of the
    /// top. step lifts a foot. 320 × 370.
    /// </summary>
    public static void Bin(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string col,
        Pose p,
        float open,
        Action? sign = null,
        Action? inside = null,
        float step = 0,
        float rot = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Ground(c, 0, 2, 230);
                string d = Tone(col, -.3f);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, D($"M{k * 52 - 34} {(k < 0 ? -step : 0) + 2} q-2 -32 34 -34 q36 2 35 34Z"), d, 4);
                float top = -292;
                float w = 112;
                if (open > 0)
                {
                    Cut(c, Oval(0, top, w - 4, 25), Tone(col, -.6f), 3);
                    inside?.Invoke();
                }
                SKPath body = kind switch
                {
                    1 => D("M-108 -290 Q0 -262 108 -290 Q138 -160 104 -22 Q0 4 -104 -22 Q-138 -160 -108 -290Z"),
                    2 => Poly(6, -116, -290, 116, -290, 112, -20, -112, -20),
                    4 => D(
                        "M-114 -290 Q0 -264 114 -290 Q124 -200 122 -40 Q110 -18 0 -18 Q-110 -18 -122 -40 Q-124 -200 -114 -290Z"
                    ),
                    5 => Blob(-96, -288, 0, -266, 96, -288, 130, -130, 108, -26, 0, -14, -108, -26, -130, -130),
                    _ => D("M-116 -292 Q0 -264 116 -292 L96 -26 Q0 -8 -96 -26Z"),
                };
                Cut(
                    c,
                    body,
                    col,
                    9,
                    kind switch
                    {
                        0 => Stripes(Tone(col, .2f), 12, 48, 0, .4f),
                        1 => Stripes(d, 9, 84, 90, .4f),
                        2 => Wood(d, 19, .4f),
                        3 => Stripes(Tone(col, -.18f), 7, 26, 0, .6f),
                        4 => Dots(Tone(col, .28f), 7, 42, .5f),
                        _ => Check(Tone(col, .3f), 40, .25f),
                    }
                );
                Cut(c, Strip(D("M-112 -288 Q0 -260 112 -288"), 20), Tone(col, .22f), 5);
                float fx = p.Lx * 8;
                float fy = p.Ly * 6;
                Faces.Blush(c, -72 + fx, -186 + fy, 14);
                Faces.Blush(c, 72 + fx, -186 + fy, 14);
                Faces.Eye(c, -42 + fx, -212 + fy, 18, p.Eyes);
                Faces.Eye(c, 42 + fx, -212 + fy, 18, p.Eyes);
                Faces.Lips(c, fx, -178 + fy, 20, p.Mouth);
                if (sign != null)
                {
                    Cut(c, Box(-62, -146, 124, 116, 22), Colour.Cream, 5);
                    c.Save();
                    c.Translate(0, -88);
                    sign();
                    c.Restore();
                }
                foreach (int k in new[] { -1, 1 })
                {
                    c.Save();
                    c.Translate(k * 112, -170);
                    c.RotateDegrees(p[k < 0 ? "armL" : "armR"].Rot - k * 26);
                    Cut(c, Strip(D("M0 0 V56"), 21), Tone(col, -.15f), 4);
                    Cut(c, Join(Oval(0, 68, 20), Strip(Line(0, 66, -k * 20, 54), 12)), Colour.Cream, 3);
                    Brad(c, 0, 0, 5);
                    c.Restore();
                }
                c.Save();
                c.Translate(-112, -296);
                c.RotateDegrees(-open * 76);
                var lid =
                    kind is 1 or 4 ? D("M-8 6 Q6 -70 112 -74 Q218 -70 232 6 Q112 30 -8 6Z")
                    : kind == 5 ? D("M-6 6 Q60 -30 90 -64 L70 -84 H154 L134 -64 Q164 -30 230 6 Q112 28 -6 6Z")
                    : D("M-10 4 L8 -36 Q112 -54 216 -36 L234 4 Q112 30 -10 4Z");
                Cut(c, lid, Tone(col, .1f), 8, kind == 2 ? Wood(d, 14, .4f) : null);
                Cut(c, Strip(D(kind is 1 or 4 ? "M88 -70 Q112 -96 136 -70" : "M88 -44 Q112 -70 136 -44"), 12), d, 3);
                c.Restore();
            }
        );

    /// <summary>
    /// Toucan in a safety waistcoat, speaks the questions. 330 high. Joints: body, wingL, wingR, head, jaw,
    /// tail.
    /// </summary>
    static Figure MakeToucan()
    {
        const string ink = "#3E3560";
        void Wing(SKCanvas c, Pose p)
        {
            Cut(c, Move(Faces.Feather(126, 32), 0, 0, 1, 12), "#332B52", 3);
            Cut(c, Move(Faces.Feather(124, 32), 0, 0, 1, -8), Tone(ink, .1f), 3);
            Cut(c, Move(Faces.Feather(84, 34), 0, -6, 1, 2), Tone(ink, .2f), 3, Leaves(ink, 22, .5f));
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "legs",
                "root",
                0,
                0,
                -1,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            Join(Strip(D($"M{k * 26} -40 V-4"), 12), Strip(D($"M{k * 26 - 20} 0 H{k * 26 + 20}"), 13)),
                            "#6FA3B8",
                            3
                        );
                }
            )
            .Add(
                "tail",
                "body",
                40,
                -10,
                -3,
                (c, p) =>
                {
                    foreach (var (a, k) in new[] { (-46f, 0f), (-34f, .12f) })
                        Cut(c, Move(Faces.Feather(130, 28), 0, 0, 1, a), Tone(ink, k), 4);
                }
            )
            .Add(
                "body",
                "root",
                0,
                -26,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -180, 56, -164, 86, -84, 60, -8, 0, 8, -60, -8, -86, -84, -56, -164),
                        ink,
                        8,
                        Leaves("#332B52", 34, .4f)
                    );
                    foreach (int k in new[] { -1, 1 })
                        Cut(
                            c,
                            D($"M{k * 14} -160 L{k * 62} -168 Q{k * 92} -90 {k * 70} -22 L{k * 22} -12Z"),
                            "#F08A3C",
                            5
                        );
                    Cut(c, Strip(D("M-84 -70 L-20 -64 M20 -64 L84 -70"), 15), "#FBE9B0", 2);
                }
            )
            .Add("wingL", "body", -74, -120, 3, Wing, 16)
            .Add("wingR", "body", 74, -120, 4, Wing, -16)
            .Add(
                "head",
                "body",
                0,
                -150,
                5,
                (c, p) =>
                {
                    Cut(c, Blob(0, -150, 66, -134, 96, -70, 74, -8, 0, 8, -74, -8, -96, -70, -66, -134), ink, 8);
                    Cut(
                        c,
                        Blob(-66, -82, -34, -112, 20, -112, 62, -84, 60, -34, 20, -2, -34, -2, -66, -34),
                        Colour.Cream,
                        3
                    );
                    float x = p.Lx * 6;
                    float y = p.Ly * 5;
                    foreach (var (ex, r) in new[] { (-38f, 15f), (36f, 17f) })
                    {
                        Cut(c, Oval(ex + x, -74 + y, r * 1.6f), "#7CC3D0", 2);
                        Faces.Eye(c, ex + x, -74 + y, r, p.Eyes);
                    }
                    Faces.Blush(c, 56 + x, -38 + y, 12);
                    for (int i = -1; i <= 1; i++)
                        Cut(c, Move(Faces.Feather(50, 14), i * 14, -136, 1, 180 + i * 28), ink, 3);
                }
            )
            .Add(
                "jaw",
                "head",
                4,
                -38,
                6,
                (c, p) => Cut(c, D("M14 2 Q-90 36 -176 4 Q-150 46 -60 46 Q0 42 14 2Z"), "#D9652E", 4),
                0
            )
            .Add(
                "beak",
                "head",
                4,
                -38,
                7,
                (c, p) =>
                {
                    var b = D("M26 -12 Q20 -58 -60 -62 Q-180 -62 -214 14 Q-216 30 -198 26 Q-120 6 10 12 Q26 8 26 -12Z");
                    Cut(c, b, "#F5B13D", 7);
                    c.Save();
                    c.ClipPath(b, SKClipOperation.Intersect, true);
                    Cut(c, D("M-150 -80 Q-130 -20 -160 40 H-240 V-80Z"), Colour.Coral, 1.5f);
                    Cut(c, D("M-186 -80 Q-170 -10 -188 40 H-240 V-80Z"), Colour.Ink, 1.5f);
                    Fill(c, D("M-130 -46 Q-60 -58 0 -42 Q-60 -50 -130 -34Z"), Colour.Cream, .6f);
                    c.Restore();
                    Cut(c, Oval(-6, -26, 6, 4), Colour.Bark, .5f);
                }
            );
    }

    /// <summary>
    /// The flying vacuum: hangs on a thread, sucks or shoots through its nozzle (which ends at (x, y + 190 s)).
    /// 270 × 350.
    /// </summary>
    public static void Vacuum(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        float spin = 0,
        string col = "#D9573F",
        float top = -40,
        float rot = 0
    )
    {
        Thread(c, x, top, y - 130 * s);
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Box(-8, -146, 16, 44, 4), Colour.Kraft, 3);
                foreach (int k in new[] { -1, 1 })
                {
                    float l = 130 * MathF.Cos(spin);
                    Cut(c, Oval(k * l * .55f, -146, MathF.Abs(l) * .5f, 13), Colour.Cream, 4);
                }
                Ink(c, Oval(0, -146, 140, 17), Colour.Cream, 3, .4f);
                Brad(c, 0, -146, 9);
                Cut(c, Strip(D("M0 60 Q4 90 0 120"), 62), "#5B5478", 5, Stripes("#7A7398", 7, 17, 90, .8f));
                Cut(c, D("M-44 116 H44 L84 190 H-84Z"), "#F0B040", 7, Stripes(Tone("#F0B040", -.2f), 4, 22, 0, .5f));
                Cut(
                    c,
                    Blob(0, -104, 90, -92, 130, -20, 92, 58, 0, 76, -92, 58, -130, -20, -90, -92),
                    col,
                    10,
                    Stripes(Tone(col, -.15f), 5, 30, 90, .4f)
                );
                Hole(c, Oval(0, -16, 82, 62), Colour.Cream, 7, () => Faces.WideFace(c, 0, -24, 17, p, 32, 2f, 1.1f));
                At(c, 74, -88, .8f, () => Faces.Curl(c, Tone(col, -.15f)));
            }
        );
    }

    /// <summary>Board with number plates and a tick to say "done". right = plate that turned coral.</summary>
    public static void Numbers(
        SKCanvas c,
        float x,
        float y,
        string[] n,
        int right = -1,
        string col = Colour.Plum,
        bool done = true,
        float top = -40
    )
    {
        float w = (n.Length + (done ? 1 : 0)) * 184 + 40;
        foreach (int k in new[] { -1, 1 })
            Thread(c, x + k * w * .4f, top, y - 90);
        Cut(c, Box(x - w / 2, y - 104, w, 208, 44), col, 13, Dots(Tone(col, .16f), 5, 42, .5f));
        for (int i = 0; i < n.Length; i++)
        {
            float px = x - w / 2 + 112 + i * 184;
            if (i == right)
                Cut(c, Star(px, y, 100, 20, .86f, -84, 5), "#FFE6A8", 3);
            GameParts.LetterDisc(c, n[i], px, y, 78, i == right, 7);
        }
        if (done)
            Button(
                c,
                x + w / 2 - 108,
                y,
                80,
                Colour.Leaf,
                k => Cut(k, Strip(D("M-32 2 L-10 28 L36 -28"), 19), Colour.Cream, 4),
                9
            );
    }

    /// <summary>Time as a cake: left 1..0. Turns coral in the last quarter.</summary>
    public static void Timer(SKCanvas c, float x, float y, float r, float left, float top = -40)
    {
        Thread(c, x, top, y - r);
        foreach (int k in new[] { -1, 1 })
            Cut(c, Oval(x + k * r * .62f, y - r * .96f, r * .3f, r * .24f), Colour.Marigold, 4);
        Cut(c, Oval(x, y, r), Colour.Teal, 9);
        Cut(c, Oval(x, y, r * .82f), Colour.Cream, 3);
        var p = new SKPath();
        p.MoveTo(x, y);
        p.ArcTo(new SKRect(x - r * .7f, y - r * .7f, x + r * .7f, y + r * .7f), -90, 359.9f * left, false);
        p.Close();
        Cut(c, p, left < .25f ? Colour.Coral : Colour.Leaf, 2);
        Brad(c, x, y, r * .08f);
    }

    /// <summary>
    /// A lost sock that lives in the heaps; comes out of the ground at (x, y). tongue 0..1. 200 × 290.
    /// </summary>
    public static void Sock(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        float tongue = 0,
        string col = Colour.Lilac,
        float rot = 0
    ) =>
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
                    D("M-44 20 V-150 Q-50 -236 40 -240 H96 Q152 -232 150 -184 Q146 -140 96 -140 Q50 -138 48 -100 V20Z"),
                    col,
                    8,
                    Stripes(Colour.Cream, 15, 44, 90, .75f)
                );
                Cut(c, D("M96 -240 Q152 -236 150 -184 Q146 -140 96 -140 Q120 -190 96 -240Z"), Tone(col, -.3f), 3);
                if (tongue > 0)
                    Cut(
                        c,
                        D(
                            $"M76 -158 Q82 {-150 + 52 * tongue} 98 {-146 + 50 * tongue} Q114 {-150 + 50 * tongue} 106 -160Z"
                        ),
                        Colour.Coral,
                        3
                    );
                Faces.Eye(c, 24, -204, 15, p.Eyes);
                Faces.Eye(c, 74, -206, 15, p.Eyes);
                Faces.Blush(c, 14, -172, 11);
                Faces.Lips(c, 62, -172, 17, p.Mouth);
                for (int i = -1; i <= 1; i++)
                    Cut(c, Strip(Line(20 + i * 10, -234, 14 + i * 22, -268), 7), Colour.Marigold, 2);
            }
        );

    /// <summary>A heap of rubbish as far scenery: pale, round, with single things standing out.</summary>
    public static void Heap(SKCanvas c, float x, float y, float w, float h, string col, int seed = 1, float lift = 8)
    {
        Cut(
            c,
            D(
                $"M{x - w / 2} {y} Q{x - w * .36f} {y - h * .8f} {x - w * .1f} {y - h} Q{x + w * .24f} {y - h * 1.04f} {x + w / 2} {y}Z"
            ),
            col,
            lift,
            (k, b) =>
            {
                var r = new Random(seed);
                for (int i = 0; i < 26; i++)
                {
                    float a = b.Left + r.NextSingle() * b.Width;
                    float q = b.Top + r.NextSingle() * b.Height;
                    float z = 18 + r.Next(26);
                    var sh = (i % 4) switch
                    {
                        0 => Box(a, q, z * 1.5f, z, 5),
                        1 => Oval(a, q, z * .7f),
                        2 => Poly(4, a, q, a + z, q + z * .3f, a + z * .4f, q + z * 1.2f),
                        _ => Box(a, q, z * .6f, z * 1.5f, 8),
                    };
                    Fill(
                        k,
                        sh,
                        Tone(
                            col,
                            i % 3 == 0 ? .3f
                                : i % 3 == 1 ? -.12f
                                : .12f
                        ),
                        .8f
                    );
                }
            }
        );
    }
}
