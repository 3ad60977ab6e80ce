namespace Corvanta.Look.Classic.BirdMelody;

/// <summary>Melody game: song bird, chameleon, marimba, note tiles.</summary>
public static class MelodyParts
{
    public static readonly Figure Bird = MakeBird();
    public static readonly Figure Zizu = MakeZizu();
    public static readonly string[] Tones =
    [
        Colour.Plum,
        Colour.Teal,
        Colour.Leaf,
        Colour.Marigold,
        "#EE8A4A",
        Colour.Coral,
        Colour.Rose,
    ];
    static readonly string[] sign = ["moon", "drop", "leaf", "sun", "shell", "heart", "star"];

    /// <summary>
    /// The song bird, feet at (0, 0), 300 high. Shell = body. Joints: body, wingL, wingR, head, crest, tail.
    /// </summary>
    static Figure MakeBird()
    {
        string B(Pose p) => p.Shell == Colour.Marigold ? Colour.Coral : p.Shell;
        void Wing(SKCanvas c, Pose p)
        {
            Cut(c, Move(Faces.Feather(112, 30), 0, 0, 1, 14), Colour.Plum, 3);
            Cut(c, Move(Faces.Feather(110, 30), 0, 0, 1, -10), Colour.Teal, 3);
            Cut(c, Move(Faces.Feather(76, 28), 0, -4, 1, 2), Tone(B(p), -.16f), 3, Dots(Colour.Cream, 3, 18, .5f));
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
                            Join(Strip(D($"M{k * 20} -34 V-4"), 9), Strip(D($"M{k * 20 - 13} 0 H{k * 20 + 13}"), 10)),
                            Colour.Marigold,
                            3
                        );
                }
            )
            .Add(
                "tail",
                "body",
                0,
                -20,
                -3,
                (c, p) =>
                {
                    foreach (
                        var (a, l, k) in new[]
                        {
                            (-26f, 150f, Colour.Teal),
                            (24f, 146f, Colour.Plum),
                            (0f, 190f, Colour.Marigold),
                        }
                    )
                    {
                        Cut(c, Move(Faces.Feather(l, 24), 0, 0, 1, a), k, 4);
                        Cut(
                            c,
                            Oval(-MathF.Sin(a / 57.3f) * (l - 30), MathF.Cos(a / 57.3f) * (l - 30), 11),
                            Colour.Cream,
                            2
                        );
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -22,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -158, 58, -140, 84, -70, 58, -8, 0, 6, -58, -8, -84, -70, -58, -140),
                        B(p),
                        7,
                        Leaves(Tone(B(p), -.25f), 30, .3f)
                    );
                    Cut(
                        c,
                        Blob(0, -104, 46, -82, 50, -34, 0, -4, -50, -34, -46, -82),
                        Tone(Colour.Marigold, .4f),
                        3,
                        Leaves(Colour.Marigold, 26, .6f)
                    );
                }
            )
            .Add("wingL", "body", -70, -96, 3, Wing, 18)
            .Add("wingR", "body", 70, -96, 4, Wing, -18)
            .Add(
                "crest",
                "head",
                0,
                -106,
                4,
                (c, p) =>
                {
                    foreach (
                        var (a, l, k) in new[]
                        {
                            (-36f, 66f, Colour.Teal),
                            (36f, 66f, Colour.Plum),
                            (-14f, 82f, Colour.Marigold),
                            (14f, 80f, Tone(Colour.Marigold, -.12f)),
                        }
                    )
                        Cut(c, Move(Faces.Feather(l, 17), 0, 10, 1, 180 + a), k, 3);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -116,
                5,
                (c, p) =>
                {
                    Cut(c, Blob(0, -120, 56, -106, 86, -58, 66, -4, 0, 10, -66, -4, -86, -58, -56, -106), B(p), 7);
                    Cut(
                        c,
                        Blob(0, -84, 30, -98, 66, -80, 68, -40, 30, -8, 0, -2, -30, -8, -68, -40, -66, -80, -30, -98),
                        Colour.Cream,
                        2
                    );
                    float x = p.Lx * 7;
                    float y = p.Ly * 6;
                    Faces.Blush(c, x - 50, y - 32, 11);
                    Faces.Blush(c, x + 50, y - 32, 11);
                    Faces.Eye(c, x - 34, y - 56, 14.5f, p.Eyes);
                    Faces.Eye(c, x + 34, y - 56, 14.5f, p.Eyes);
                    bool o = p.Mouth is "open" or "o";
                    if (o)
                    {
                        Cut(
                            c,
                            D($"M{x - 18} {y - 36} Q{x} {y + 22} {x + 18} {y - 36}Z"),
                            Tone(Colour.Marigold, -.2f),
                            2,
                            null,
                            0
                        );
                        Cut(c, D($"M{x - 12} {y - 36} Q{x} {y + 10} {x + 12} {y - 36}Z"), "#7A2B3C", 1, null, 0);
                    }
                    Cut(
                        c,
                        D(
                            $"M{x - 20} {y - 38} Q{x - 8} {y - 56} {x} {y - 58} Q{x + 8} {y - 56} {x + 20} {y - 38} Q{x} {y - 24} {x - 20} {y - 38}Z"
                        ),
                        Colour.Marigold,
                        3,
                        null,
                        .2f
                    );
                }
            );
    }

    /// <summary>The bird seen from the side while it sings over its shoulder; (x, y) = feet. 370 × 340.</summary>
    public static void BirdSide(SKCanvas c, float x, float y, float s, Pose p, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                foreach (
                    var (a, l, k) in new[]
                    {
                        (66f, 180f, Colour.Plum),
                        (54f, 210f, Colour.Teal),
                        (42f, 170f, Colour.Marigold),
                    }
                )
                    Cut(c, Move(Faces.Feather(l, 24), -50, -66, 1, a), k, 4);
                foreach (int k in new[] { 0, 1 })
                    Cut(
                        c,
                        Join(Strip(D($"M{k * 26 - 4} -30 V-4"), 9), Strip(D($"M{k * 26 - 12} 0 h24"), 10)),
                        Colour.Marigold,
                        3
                    );
                Cut(
                    c,
                    Blob(-84, -84, -30, -138, 50, -130, 78, -70, 36, -22, -34, -26),
                    Colour.Coral,
                    7,
                    Leaves(Tone(Colour.Coral, -.25f), 30, .3f)
                );
                Cut(c, Blob(20, -110, 64, -96, 66, -58, 30, -32, 0, -40), Tone(Colour.Marigold, .4f), 3);
                Cut(c, Move(Faces.Feather(118, 34), 0, -104, 1, 62), Colour.Plum, 4);
                Cut(c, Move(Faces.Feather(92, 34), 4, -106, 1, 66), Colour.Teal, 4, Dots(Colour.Cream, 3, 18, .5f));
                foreach (var (a, k) in new[] { (150f, Colour.Teal), (172f, Colour.Marigold), (194f, Colour.Plum) })
                    Cut(c, Move(Faces.Feather(74, 17), 26, -206, 1, a), k, 3);
                Cut(c, Blob(32, -236, 84, -208, 92, -160, 50, -118, -8, -128, -30, -170, -14, -220), Colour.Coral, 7);
                Cut(c, Blob(50, -206, 84, -196, 86, -158, 54, -136, 22, -146, 20, -190), Colour.Cream, 2);
                Cut(
                    c,
                    D(
                        p.Mouth == "open"
                            ? "M78 -176 Q128 -216 156 -214 Q136 -186 100 -172 Q136 -158 146 -136 Q110 -132 78 -160Z"
                            : "M78 -182 Q120 -186 146 -166 Q116 -154 80 -160Z"
                    ),
                    Colour.Marigold,
                    4
                );
                Faces.Blush(c, 40, -150, 11);
                Faces.Eye(c, 52, -178, 14, p.Eyes);
            }
        );

    /// <summary>Chameleon with two mallets. Shell = skin. Joints: body, armL, armR, head, tail.</summary>
    static Figure MakeZizu()
    {
        string S(Pose p) => p.Shell == Colour.Marigold ? Colour.Leaf : p.Shell;
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q10 44 0 88"), 27), Tone(S(p), -.14f), 4);
            Cut(c, Strip(D("M-6 96 L-40 190"), 9), Colour.Kraft, 4);
            Cut(c, Oval(-43, 198, 21), Colour.Coral, 4, Stripes(Colour.Cream, 4, 13, 20, .7f));
            Cut(c, Join(Oval(-6, 98, 17), Oval(8, 92, 12)), Tone(S(p), .2f), 3);
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                60,
                -30,
                -4,
                (c, p) =>
                    Cut(
                        c,
                        Strip(D("M0 0 C90 30 170 -30 150 -110 C132 -176 46 -166 54 -106 C60 -70 108 -76 104 -108"), 25),
                        Tone(S(p), -.18f),
                        5,
                        Stripes(Tone(S(p), .2f), 8, 26, 40, .5f)
                    )
            )
            .Add(
                "body",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -190, 52, -176, 88, -90, 76, -6, 0, 16, -76, -6, -88, -90, -52, -176),
                        S(p),
                        7,
                        Dots(Tone(S(p), .3f), 7, 40, .6f)
                    );
                    Cut(
                        c,
                        Blob(0, -150, 44, -120, 52, -40, 0, 4, -52, -40, -44, -120),
                        Tone(S(p), .5f),
                        3,
                        Stripes(Tone(S(p), .25f), 4, 22, 90, .6f)
                    );
                    Cut(c, Poly(8, -64, -176, -6, -150, -62, -122), Colour.Coral, 4);
                    Cut(c, Poly(8, 64, -176, 6, -150, 62, -122), Colour.Coral, 4);
                    Cut(c, Oval(0, -150, 13), Tone(Colour.Coral, -.2f), 3);
                }
            )
            .Add("armL", "body", -70, -136, 3, Arm, 34)
            .Add(
                "armR",
                "body",
                70,
                -136,
                4,
                (c, p) =>
                {
                    c.Scale(-1, 1);
                    Arm(c, p);
                },
                -34
            )
            .Add(
                "head",
                "body",
                0,
                -166,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        D("M-36 -120 C-40 -190 0 -214 40 -204 C36 -176 54 -150 56 -116Z"),
                        Tone(S(p), -.18f),
                        5,
                        Stripes(Tone(S(p), .15f), 5, 20, 0, .5f)
                    );
                    Cut(
                        c,
                        Blob(0, -148, 66, -132, 112, -70, 76, -10, 0, 8, -76, -10, -112, -70, -66, -132),
                        S(p),
                        8,
                        Dots(Tone(S(p), .3f), 6, 44, .5f)
                    );
                    Cut(c, D("M-90 -38 Q0 -8 90 -38 Q70 4 0 8 Q-70 4 -90 -38Z"), Tone(S(p), .45f), 3);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 66, -88, 39), Tone(S(p), .25f), 5);
                        Cut(c, Oval(k * 66, -88, 27), Colour.Cream, 2);
                        Faces.Eye(c, k * 66 + p.Lx * 8, -88 + p.Ly * 8, 17, p.Eyes);
                        Faces.Blush(c, k * 82, -36, 13);
                    }
                    Faces.Lips(c, p.Lx * 5, -38, 20, p.Mouth);
                    foreach (int k in new[] { -7, 7 })
                        Fill(c, Oval(k, -62, 3.4f), Tone(S(p), -.45f));
                }
            );
    }

    static SKPath Sign(int k, float r) =>
        sign[k] switch
        {
            "moon" => Minus(Oval(0, 0, r), Oval(r * .5f, -r * .3f, r * .8f)),
            "drop" => Move(
                D("M0 -110 C40 -50 74 -14 74 30 C74 74 40 100 0 100 C-40 100 -74 74 -74 30 C-74 -14 -40 -50 0 -110Z"),
                0,
                0,
                r / 104
            ),
            "leaf" => Move(D("M-80 80 C-100 -40 -10 -100 90 -90 C100 20 40 100 -60 70 L-84 96Z"), 0, 0, r / 100),
            "sun" => Star(0, 0, r * 1.1f, 9, .66f, -90, r * .1f),
            "shell" => Move(
                D("M0 90 L-96 -10 Q-104 -54 -66 -64 Q-50 -96 -20 -84 Q0 -108 20 -84 Q50 -96 66 -64 Q104 -54 96 -10Z"),
                0,
                0,
                r / 98
            ),
            "heart" => Move(
                D("M0 88 C-60 40 -104 6 -100 -40 C-96 -92 -28 -100 0 -46 C28 -100 96 -92 100 -40 C104 6 60 40 0 88Z"),
                0,
                r * .06f,
                r / 98
            ),
            _ => Star(0, r * .06f, r * 1.12f, 5, .52f, -90, r * .12f),
        };

    /// <summary>
    /// Note tile 0 (deep) to 6 (high): each has its own sign. state 0 free, 1 right, 2 wrong. 150 × 150.
    /// </summary>
    public static void Tile(
        SKCanvas c,
        float x,
        float y,
        float s,
        int k,
        int state = 0,
        float rot = 0,
        float lift = 8
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                string col = state == 2 ? "#A99BB0" : Tones[k];
                if (state == 1)
                    Cut(c, Star(0, 0, 116, 20, .86f, -84, 5), "#FFF1C4", 4);
                Cut(c, Box(-76, -76, 152, 152, 34), col, lift, Wood(Tone(col, -.3f), 15, .3f));
                Cut(c, Box(-62, -62, 124, 124, 26), Tone(col, .16f), 1.5f);
                Cut(c, Sign(k, 44), Colour.Cream, 4);
            }
        );

    /// <summary>
    /// Marimba with n bars; tones[i] = tile lying on bar i, -1 = taken away. up = how far it has risen.
    /// </summary>
    public static void Marimba(
        SKCanvas c,
        float x,
        float y,
        int[] tones,
        float g = 176,
        int hot = -1,
        string wood = Colour.Bark
    )
    {
        int n = tones.Length;
        float w = n * g;
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Poly(
                    8,
                    $"{x + k * w * .46f - 18} {y}, {x + k * w * .46f + 18} {y}, "
                        + $"{x + k * w * .52f + 18} {y + 330}, {x + k * w * .52f - 18} {y + 330}"
                ),
                Tone(wood, -.2f),
                8,
                Wood(Colour.Ink, 9, .3f, true)
            );
        for (int i = 0; i < n; i++)
        {
            float bx = x + (i - (n - 1) / 2f) * g;
            float l = 150 - i * 12;
            Cut(
                c,
                Blob(
                    $"{bx} {y + 36}, {bx + 36} {y + 60}, {bx + 50 - i * 2} {y + 150 - i * 6}, "
                        + $"{bx} {y + 206 - i * 9}, {bx - 50 + i * 2} {y + 150 - i * 6}, {bx - 36} {y + 60}"
                ),
                i % 2 == 0 ? Colour.Kraft : Tone(Colour.Kraft, -.14f),
                7,
                Leaves(Colour.Bark, 30, .35f)
            );
        }
        Cut(
            c,
            Poly(14, x - w / 2 - 40, y - 86, x + w / 2 + 40, y - 56, x + w / 2 + 36, y - 26, x - w / 2 - 36, y - 46),
            Tone(wood, -.1f),
            8,
            Wood(Colour.Ink, 9, .3f)
        );
        Cut(
            c,
            Poly(14, x - w / 2 - 40, y + 60, x + w / 2 + 40, y + 26, x + w / 2 + 36, y + 58, x - w / 2 - 36, y + 100),
            Tone(wood, .05f),
            8,
            Wood(Colour.Ink, 9, .3f)
        );
        for (int i = 0; i < n; i++)
        {
            float bx = x + (i - (n - 1) / 2f) * g;
            float l = 148 - i * 11;
            float h = i == hot ? 10 : 0;
            string col = Tones[i * 6 / Math.Max(1, n - 1)];
            Cut(
                c,
                Box(bx - g * .44f, y - l + h, g * .88f, l * 2, 22),
                Tone(col, -.12f),
                i == hot ? 3 : 9,
                Wood(Tone(col, -.45f), 15, .35f, true)
            );
            Brad(c, bx, y - l + 17 + h, 7);
            Brad(c, bx, y + l - 17 + h, 7);
            if (tones[i] >= 0)
                Tile(c, bx, y + h, .95f, tones[i], i == hot ? 1 : 0);
            else
                GameParts.Slot(c, bx, y, 136, 136, Tone(col, -.45f), false, 30);
        }
    }
}
