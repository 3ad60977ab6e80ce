namespace Corvanta.Look.Classic.TempleStones;

/// <summary>Stone game: quetzal, carved stones, temple door.</summary>
public static class TempleParts
{
    public static readonly Figure Quetzal = MakeQuetzal();
    public static readonly string[] Signs = ["sun", "water", "corn", "paw", "moon", "snake", "leaf", "eye", "mountain"];

    /// <summary>
    /// Sits with its feet at (0, 0); the two long plumes hang 520 below. Joints: body, head, crest, wingL,
    /// wingR, plume1, plume2.
    /// </summary>
    static Figure MakeQuetzal()
    {
        string G(Pose p) => p.Shell == Colour.Marigold ? "#2E9A76" : p.Shell;
        void Plume(SKCanvas c, Pose p, float l, float w, int k)
        {
            var f = D(
                $"M-8 0 C{k * 50 - w} {l * .3f} {-k * 50 - w} {l * .6f} {k * 30 - w * .4f} {l} Q{k * 44} {l + 26} {k * 40 + w * .3f} {l - 20} C{-k * 36 + w} {l * .62f} {k * 66 + w} {l * .3f} 10 0Z"
            );
            Cut(c, f, k > 0 ? G(p) : Tone(G(p), -.18f), 6, Stripes(Tone(G(p), .3f), 3, 20, 62 * k, .4f));
        }
        void Wing(SKCanvas c, Pose p)
        {
            foreach (
                var (a, l, k) in new[]
                {
                    (22f, 126f, Colour.Pine),
                    (8f, 134f, Tone(Colour.Pine, .12f)),
                    (-8f, 122f, Colour.Teal),
                }
            )
                Cut(c, Move(Faces.Feather(l, 27), 0, 0, 1, a), k, 3);
            Cut(c, Move(Faces.Feather(86, 34), 0, -6, 1, 4), Tone(G(p), .14f), 4, Leaves(Tone(G(p), -.25f), 24, .4f));
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("plume1", "body", 16, -10, -4, (c, p) => Plume(c, p, 520, 26, 1))
            .Add("plume2", "body", -14, -10, -5, (c, p) => Plume(c, p, 450, 25, -1))
            .Add(
                "tail",
                "body",
                0,
                -8,
                -3,
                (c, p) =>
                {
                    foreach (var (a, k) in new[] { (-14f, Colour.Cream), (14f, Colour.Cream), (0f, Colour.Ink) })
                        Cut(c, Move(Faces.Feather(150, 26), 0, 0, 1, a), k, 4);
                }
            )
            .Add(
                "body",
                "root",
                0,
                -18,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -196, 56, -176, 84, -92, 54, -10, 0, 8, -54, -10, -84, -92, -56, -176),
                        G(p),
                        8,
                        Leaves(Tone(G(p), -.25f), 30, .35f)
                    );
                    Cut(
                        c,
                        Blob(0, -110, 52, -96, 60, -44, 34, -4, 0, 4, -34, -4, -60, -44, -52, -96),
                        Colour.Coral,
                        4,
                        Leaves(Tone(Colour.Coral, -.25f), 28, .5f)
                    );
                }
            )
            .Add(
                "feet",
                "root",
                0,
                0,
                1,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                        for (int i = -1; i <= 1; i++)
                            Cut(c, Strip(D($"M{k * 24 + i * 10} -8 v14"), 10), Colour.Marigold, 2);
                }
            )
            .Add("wingL", "body", -72, -128, 3, Wing, 14)
            .Add("wingR", "body", 72, -128, 4, Wing, -14)
            .Add(
                "crest",
                "head",
                0,
                -122,
                4,
                (c, p) =>
                {
                    for (int i = -3; i <= 3; i++)
                        Cut(
                            c,
                            Move(Faces.Feather(74 - MathF.Abs(i) * 6, 15), 0, 24, 1, 180 + i * 19),
                            Tone(G(p), i % 2 == 0 ? .22f : 0),
                            3
                        );
                }
            )
            .Add(
                "head",
                "body",
                0,
                -150,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -134, 62, -120, 96, -66, 74, -6, 0, 10, -74, -6, -96, -66, -62, -120),
                        G(p),
                        7,
                        Leaves(Tone(G(p), -.25f), 32, .25f)
                    );
                    Cut(
                        c,
                        Blob("0 -92, 34 -110, 74 -90, 76 -46, 34 -10, 0 -4, -34 -10, -76 -46, -74 -90, " + "-34 -110"),
                        Tone(G(p), .56f),
                        2
                    );
                    float x = p.Lx * 8;
                    float y = p.Ly * 6;
                    Faces.Blush(c, x - 56, y - 38, 12);
                    Faces.Blush(c, x + 56, y - 38, 12);
                    Faces.Eye(c, x - 38, y - 64, 16, p.Eyes);
                    Faces.Eye(c, x + 38, y - 64, 16, p.Eyes);
                    if (p.Mouth is "open" or "o")
                    {
                        Cut(
                            c,
                            D($"M{x - 19} {y - 42} Q{x} {y + 18} {x + 19} {y - 42}Z"),
                            Tone(Colour.Marigold, -.2f),
                            2,
                            null,
                            0
                        );
                        Cut(c, D($"M{x - 13} {y - 42} Q{x} {y + 6} {x + 13} {y - 42}Z"), "#7A2B3C", 1, null, 0);
                    }
                    Cut(
                        c,
                        D(
                            $"M{x - 21} {y - 44} Q{x - 8} {y - 64} {x} {y - 66} Q{x + 8} {y - 64} {x + 21} {y - 44} Q{x} {y - 28} {x - 21} {y - 44}Z"
                        ),
                        Colour.Marigold,
                        3,
                        null,
                        .2f
                    );
                }
            );
    }

    static SKPath Mark(int k) =>
        k switch
        {
            0 => Join(Oval(0, 0, 26), Minus(Star(0, 0, 56, 8, .74f, -90, 5), Oval(0, 0, 35))),
            1 => Join(
                Strip(D("M-48 -24 q12 -18 24 0 t24 0 t24 0 t24 0"), 13),
                Strip(D("M-48 6 q12 -18 24 0 t24 0 t24 0 t24 0"), 13),
                Strip(D("M-48 36 q12 -18 24 0 t24 0 t24 0 t24 0"), 13)
            ),
            2 => Join(
                Oval(0, -10, 21, 42),
                Minus(D("M-52 -20 Q-50 50 0 54 Q50 50 52 -20 Q24 -6 22 30 H-22 Q-24 -6 -52 -20Z"), Oval(0, -10, 29, 50))
            ),
            3 => Join(
                Oval(0, 20, 30, 25),
                Oval(-38, -6, 12, 16),
                Oval(-14, -32, 12, 17),
                Oval(14, -32, 12, 17),
                Oval(38, -6, 12, 16)
            ),
            4 => Minus(Oval(-6, 0, 50), Oval(18, -12, 42)),
            5 => Strip(D("M-46 44 H20 Q46 44 46 22 Q46 0 20 0 H-16 Q-40 0 -40 -20 Q-40 -42 -14 -42 H34"), 17),
            6 => Minus(
                Move(D("M-80 80 C-100 -40 -10 -100 90 -90 C100 20 40 100 -60 70 L-84 96Z"), 0, 0, .58f),
                Strip(D("M-40 40 L30 -30"), 7)
            ),
            7 => Join(Minus(D("M-58 0 Q0 -58 58 0 Q0 58 -58 0Z"), Oval(0, 0, 26)), Oval(0, 0, 15)),
            _ => Minus(Poly(5, -60, 42, -20, -44, 6, 4, 24, -20, 60, 42), Strip(D("M-34 20 H30"), 7)),
        };

    /// <summary>
    /// Carved stone with one of nine signs; 168 wide. state 0 free, 1 locked and lit, 2 wrong (pale), 3 asleep
    /// (no colour). 160 × 160.
    /// </summary>
    public static void Stone(
        SKCanvas c,
        float x,
        float y,
        float s,
        int k,
        int state = 0,
        float rot = 0,
        float lift = 9
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                string[] ink =
                [
                    Colour.Coral,
                    Colour.Teal,
                    "#D08A1E",
                    Colour.Bark,
                    Colour.Plum,
                    Colour.Moss,
                    Colour.Pine,
                    Colour.Lapis,
                    "#9A4F6A",
                ];
                string st = state == 1 ? "#FFE6A8" : "#D6D3C2";
                if (state == 1)
                    Cut(c, Star(0, 0, 118, 22, .88f, -84, 5), "#FFF3CF", 4);
                Cut(
                    c,
                    Poly(30, -80, -78, 76, -84, 84, 74, -74, 82),
                    Tone(st, -.22f),
                    lift,
                    Flecks(Colour.Cream, 26, 5)
                );
                Cut(c, Poly(26, -70, -70, 66, -74, 73, 63, -64, 70), st, 3, Flecks("#A9A897", 22, 4));
                if (state == 3)
                    Hole(c, Mark(k), "#8E9284", 4, null, .3f);
                else
                    Hole(c, Mark(k), ink[k], 4, null, .3f);
            }
        );

    /// <summary>Temple wall: big uneven blocks.</summary>
    public static void Wall(SKCanvas c, float x, float y, float w, float h, string col, int seed = 1, float rowH = 96)
    {
        var r = new Random(seed);
        Cut(c, Box(x, y, w, h, 6), Tone(col, -.3f), 10);
        for (float yy = y + 5; yy < y + h - 10; yy += rowH)
        {
            float hh = MathF.Min(rowH, y + h - yy) - 5;
            for (float xx = x + 5; xx < x + w - 10; )
            {
                float ww = MathF.Min(90 + r.Next(100), x + w - 5 - xx);
                if (x + w - 5 - xx - ww < 60)
                    ww = x + w - 5 - xx;
                Cut(
                    c,
                    Poly(13, xx, yy, xx + ww - 5, yy + 1, xx + ww - 6, yy + hh, xx + 1, yy + hh - 1),
                    Tone(col, (r.Next(5) - 2) * .05f),
                    3,
                    r.Next(3) == 0 ? Flecks(Colour.Cream, 16, 5, r.Next(99)) : null
                );
                xx += ww;
            }
        }
    }

    /// <summary>Rope-hung tray for loose stones; returns their middles.</summary>
    public static float[] Tray(
        SKCanvas c,
        float x,
        float y,
        int n,
        float g = 196,
        string col = "#7A5A4C",
        float top = -40
    )
    {
        float w = n * g + 70;
        foreach (int k in new[] { -1, 1 })
        {
            var l = Line(x + k * (w / 2 - 34), top, x + k * (w / 2 - 34), y + 60);
            Cut(c, Strip(l, 13), Colour.Kraft, 7, Stripes(Colour.Bark, 4, 11, 40, .6f));
        }
        Cut(
            c,
            Poly(22, x - w / 2, y + 50, x + w / 2, y + 44, x + w / 2 - 18, y + 118, x - w / 2 + 16, y + 122),
            col,
            14,
            Wood(Colour.Ink, 14, .35f)
        );
        foreach (int k in new[] { -1, 1 })
            Cut(c, Oval(x + k * (w / 2 - 34), y + 84, 19), Colour.Kraft, 5, Stripes(Colour.Bark, 4, 11, 10, .6f));
        var r = new float[n];
        for (int i = 0; i < n; i++)
            r[i] = x + (i - (n - 1) / 2f) * g;
        return r;
    }

    /// <summary>Stepped pyramid with a stair; (x, y) = middle of the foot.</summary>
    public static void Steps(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col,
        int n = 5,
        float lift = 10,
        bool gate = true
    )
    {
        for (int i = 0; i < n; i++)
        {
            float ww = w * (1 - i * .72f / n);
            float yy = y - h * i / n;
            Cut(
                c,
                Poly(
                    8,
                    $"{x - ww / 2} {yy + 4}, {x - ww / 2 + 22} {yy - h / n}, {x + ww / 2 - 22} {yy - h / n}, "
                        + $"{x + ww / 2} {yy + 4}"
                ),
                Tone(col, i % 2 * .07f - .03f),
                lift,
                Prints.Bricks(Tone(col, .2f), 80, 38, .4f)
            );
        }
        Cut(
            c,
            Poly(4, x - w * .15f, y + 4, x - w * .09f, y - h, x + w * .09f, y - h, x + w * .15f, y + 4),
            Tone(col, .22f),
            7,
            Stripes(Tone(col, -.25f), 5, h / n / 3, 90, .55f)
        );
        if (gate)
        {
            Cut(
                c,
                Box(x - w * .13f, y - h * 1.3f, w * .26f, h * .31f, 6),
                Tone(col, .1f),
                8,
                Prints.Bricks(Tone(col, .3f), 60, 30, .4f)
            );
            Cut(c, Box(x - w * .16f, y - h * 1.36f, w * .32f, h * .08f, 6), Tone(col, -.12f), 7);
            Hole(c, Box(x - w * .05f, y - h * 1.22f, w * .1f, h * .22f, 4), "#FFE2A0", 8);
        }
    }
}
