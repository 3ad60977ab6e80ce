namespace Corvanta.Look.Games.LetterChoir;

/// <summary>
/// The choir. Every singer is a puppet: Shell = colour, Costume = colour of scarf, crown or scarf, Mouth
/// "open" = singing. They sit on y = 0.
/// </summary>
public static class Singers
{
    static string Acc(Pose p, string d) => p.Costume.StartsWith('#') ? p.Costume : d;

    static void Sing(SKCanvas c, float x, float y, float w, string kind)
    {
        if (kind == "open")
        {
            var m = Oval(x, y + w * .3f, w * .72f, w * .86f);
            c.Cut(m, "#7A2B3C", 1, null, 0);
            c.Fill(And(m, Oval(x, y + w * 1.1f, w * .6f, w * .5f)), Colour.Coral);
        }
        else
            Faces.Lips(c, x, y, w, kind);
    }

    public static readonly Figure Seal = MakeSeal();
    public static readonly Figure Frog = MakeFrog();
    public static readonly Figure Octopus = MakeOctopus();

    static Figure MakeSeal()
    {
        void Fin(SKCanvas c, Pose p)
        {
            c.Cut(Faces.Feather(88, 27), Tone(p.Shell, -.14f), 4);
            c.Brad(0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "root",
                66,
                -22,
                -2,
                (c, p) =>
                    c.Cut(
                        Join(Move(Faces.Feather(78, 22), 0, 0, 1, -64), Move(Faces.Feather(74, 22), 0, 0, 1, -104)),
                        Tone(p.Shell, -.2f),
                        4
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
                    c.Cut(
                        Blob(0, -172, 44, -156, 76, -96, 88, -36, 66, 2, 0, 8, -66, 2, -88, -36, -76, -96, -44, -156),
                        p.Shell,
                        6,
                        Dots(Tone(p.Shell, .25f), 3.6f, 30, .6f)
                    );
                    c.Cut(
                        Blob(4, -140, 38, -100, 48, -44, 30, -6, 2, 0, -28, -6, -42, -44, -32, -100),
                        Tone(p.Shell, .62f),
                        2.5f
                    );
                }
            )
            .Add("finL", "body", -66, -100, 3, Fin, 26)
            .Add("finR", "body", 66, -100, 3, Fin, -26)
            .Add(
                "head",
                "body",
                0,
                -140,
                4,
                (c, p) =>
                {
                    c.Cut(Blob(0, -124, 52, -112, 84, -66, 74, -18, 0, 4, -74, -18, -84, -66, -52, -112), p.Shell, 6);
                    float x = p.Lx * 7;
                    float y = p.Ly * 7 - (p.Mouth == "open" ? 7 : 0);
                    c.Save();
                    c.Translate(x, y);
                    Faces.Blush(c, -58, -40, 11);
                    Faces.Blush(c, 58, -40, 11);
                    Faces.Eye(c, -36, -68, 14, p.Eyes);
                    Faces.Eye(c, 37, -68, 14, p.Eyes);
                    Sing(c, 0, -22, 17, p.Mouth);
                    c.Cut(Join(Oval(-19, -44, 24, 19), Oval(19, -44, 24, 19)), Tone(p.Shell, .68f), 3);
                    c.Cut(D("M-13 -62 Q0 -70 13 -62 Q10 -48 0 -46 Q-10 -48 -13 -62Z"), Colour.Ink, 1.5f, null, 0);
                    c.Fill(Oval(-4, -61, 3.4f, 2.4f), Colour.Cream, .8f);
                    foreach (int k in new[] { -1, 1 })
                    {
                        c.Ink(
                            D($"M{k * 30} -44 Q{k * 48} -50 {k * 64} -46 M{k * 30} -38 Q{k * 48} -38 {k * 62} -32"),
                            Colour.Ink,
                            2,
                            .5f
                        );
                        for (int i = 0; i < 3; i++)
                            c.Fill(Oval(k * (14 + i * 7), -42 + i % 2 * 6, 1.7f), Colour.Ink, .5f);
                    }
                    c.Restore();
                }
            )
            .Add(
                "scarf",
                "body",
                0,
                -136,
                5,
                (c, p) =>
                {
                    var a = Acc(p, Colour.Coral);
                    c.Cut(D("M24 8 L54 12 L50 74 L20 70Z"), Tone(a, -.15f), 4, Stripes(Colour.Cream, 8, 22, 90, .8f));
                    c.Cut(
                        Blob(-66, -12, -30, 6, 30, 8, 68, -14, 62, 16, 0, 34, -62, 16),
                        a,
                        5,
                        Stripes(Colour.Cream, 8, 26, 12, .8f)
                    );
                }
            );
    }

    static Figure MakeFrog()
    {
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(Strip(D("M0 0 Q4 24 0 44"), 19), Tone(p.Shell, -.14f), 3);
            c.Cut(
                Join(
                    Oval(0, 50, 12),
                    Strip(D("M0 48 L-14 62"), 9),
                    Strip(D("M0 48 L1 66"), 9),
                    Strip(D("M0 48 L15 60"), 9)
                ),
                Tone(p.Shell, .22f),
                3
            );
            c.Brad(0, 0, 4.5f);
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
                    {
                        c.Cut(
                            Move(Oval(0, 0, 40, 31), k * 66, -28, 1, k * 24),
                            Tone(p.Shell, -.2f),
                            5,
                            Dots(Tone(p.Shell, -.4f), 4, 24, .5f)
                        );
                        c.Cut(
                            Join(Strip(D($"M{k * 52} 0 H{k * 112}"), 15), Strip(D($"M{k * 80} 0 L{k * 104} -12"), 11)),
                            Tone(p.Shell, .1f),
                            3
                        );
                    }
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
                    c.Cut(Blob(0, -132, 48, -116, 70, -60, 58, -8, 0, 4, -58, -8, -70, -60, -48, -116), p.Shell, 6);
                    c.Cut(
                        Blob(2, -110, 36, -88, 46, -44, 32, -6, 0, 0, -32, -6, -44, -44, -34, -88),
                        Tone(p.Shell, .66f),
                        2.5f,
                        Stripes(Tone(p.Shell, .4f), 3, 16, 90, .5f)
                    );
                }
            )
            .Add("armL", "body", -54, -92, 3, Arm, 30)
            .Add("armR", "body", 54, -92, 3, Arm, -30)
            .Add(
                "head",
                "body",
                0,
                -108,
                4,
                (c, p) =>
                {
                    if (p.Mouth == "open")
                        c.Cut(Oval(0, 4, 50, 34), Tone(Colour.Rose, .3f), 5, Dots(Colour.Rose, 3, 16, .7f)); // throat bag
                    c.Cut(
                        Join(
                            Blob(0, -92, 60, -88, 104, -48, 84, -6, 0, 8, -84, -6, -104, -48, -60, -88),
                            Oval(-50, -92, 34),
                            Oval(50, -92, 34)
                        ),
                        p.Shell,
                        6,
                        Dots(Tone(p.Shell, -.2f), 4.4f, 34, .35f)
                    );
                    float x = p.Lx * 5;
                    float y = p.Ly * 4;
                    foreach (int k in new[] { -1, 1 })
                    {
                        if (p.Eyes is "open" or "wide")
                            c.Cut(Oval(k * 50, -94, 24, 25), Colour.Cream, 2, null, .3f);
                        Faces.Eye(
                            c,
                            k * 50 + x,
                            -92 + y,
                            p.Eyes is "open" or "wide" ? 14.5f : 16,
                            p.Eyes == "wide" ? "open" : p.Eyes
                        );
                        Faces.Blush(c, k * 76, -34, 11);
                        c.Fill(Oval(k * 7, -60, 2.4f, 3.2f), Colour.Ink, .7f);
                    }
                    if (p.Mouth == "open")
                    {
                        var m = D("M-40 -46 Q0 -34 42 -47 Q40 -2 0 -1 Q-40 -2 -40 -46Z");
                        c.Cut(m, "#7A2B3C", 1.5f, null, 0);
                        c.Fill(And(m, Oval(2, 2, 26, 17)), Colour.Coral);
                    }
                    else if (p.Mouth != "none")
                        c.Ink(D("M-48 -40 Q0 -8 50 -42"), Colour.Ink, 4.6f);
                }
            )
            .Add(
                "crown",
                "head",
                0,
                -93,
                5,
                (c, p) =>
                {
                    if (p.Costume != "")
                    {
                        var a = Acc(p, Colour.Marigold);
                        c.Cut(Poly(3, -27, 4, -33, -38, -15, -20, 0, -48, 15, -20, 33, -38, 27, 4), a, 4);
                        foreach (var (x, y) in new[] { (-33f, -40f), (0f, -50f), (33f, -40f) })
                            c.Cut(Oval(x, y, 5.4f), Colour.Coral, 1.5f, null, 0);
                    }
                }
            );
    }

    static SKPath Tentacle(float x, float len, float curl, float w = 30)
    {
        var a = D(
            $"M{x} -34 C{x * 1.15f} {len * .2f} {x * 1.12f - curl * .3f} {len * .7f} {x * 1.15f + curl * .3f} {len * .9f} Q{x * 1.15f + curl * .9f} {len * 1.06f} {x * 1.15f + curl} {len * .74f}"
        );
        return Join(
            Strip(a, w * .62f),
            Strip(
                D(
                    $"M{x} -34 C{x * 1.12f} {len * .1f} {x * 1.13f - curl * .15f} {len * .4f} {x * 1.12f - curl * .1f} {len * .55f}"
                ),
                w
            )
        );
    }

    static Figure MakeOctopus()
    {
        void Wave(SKCanvas c, Pose p)
        {
            c.Cut(
                Join(Strip(D("M0 0 Q-10 34 4 62 Q16 84 30 66"), 19), Strip(D("M0 0 Q-8 20 -2 40"), 28)),
                Tone(p.Shell, -.08f),
                4,
                Dots(Tone(p.Shell, .5f), 3, 15, .8f)
            );
            c.Brad(0, 0, 4.5f);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "back",
                "root",
                0,
                -20,
                -2,
                (c, p) =>
                {
                    foreach (var (x, l, k) in new[] { (-70f, 50f, -26f), (72f, 54f, 26f) })
                        c.Cut(Tentacle(x, l, k), Tone(p.Shell, -.24f), 4);
                }
            )
            .Add("armL", "root", -74, -54, 3, Wave, 62)
            .Add("armR", "root", 74, -54, 3, Wave, -62)
            .Add(
                "body",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    foreach (
                        var (t, l, k) in new[]
                        {
                            (-58f, 62f, -24f),
                            (60f, 58f, 24f),
                            (-20f, 74f, -20f),
                            (22f, 72f, 20f),
                        }
                    )
                        c.Cut(Tentacle(t, l, k), Tone(p.Shell, -.1f), 5, Dots(Tone(p.Shell, .5f), 3, 15, .7f));
                    c.Cut(
                        Blob(
                            "0 -214, 66 -196, 98 -136, 84 -76, 88 -30, 44 -8, 0 -16, -44 -8, -88 -30, -84 -76, "
                                + "-98 -136, -66 -196"
                        ),
                        p.Shell,
                        7,
                        Dots(Tone(p.Shell, .3f), 5, 38, .45f)
                    );
                    float x = p.Lx * 8;
                    float y = p.Ly * 6;
                    c.Save();
                    c.Translate(x, y);
                    Faces.Blush(c, -62, -66, 13);
                    Faces.Blush(c, 62, -66, 13);
                    Faces.Eye(c, -34, -92, 16, p.Eyes);
                    Faces.Eye(c, 36, -92, 16, p.Eyes);
                    Sing(c, 1, -60, 18, p.Mouth);
                    c.Restore();
                }
            )
            .Add(
                "hat",
                "body",
                0,
                -150,
                4,
                (c, p) =>
                {
                    var a = Acc(p, Colour.Coral);
                    c.Cut(
                        Join(
                            Move(Faces.Feather(54, 17), 82, -12, 1, -52),
                            Move(Faces.Feather(48, 15), 82, -10, 1, -88)
                        ),
                        Tone(a, -.2f),
                        4
                    );
                    c.Cut(
                        D("M-92 -8 Q-70 -74 2 -78 Q74 -74 92 -10 Q0 -46 -92 -8Z"),
                        a,
                        5,
                        Dots(Colour.Cream, 5, 26, .9f)
                    );
                    c.Cut(Oval(86, -12, 12), a, 3);
                }
            );
    }

    /// <summary>Seat of the seal, with a letter. 260 × 220.</summary>
    public static void IceBlock(
        SKCanvas c,
        float x,
        float y,
        float s,
        string t,
        bool hi = false,
        string ice = Colour.Egg
    )
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            Poly(16, -128, 34, -122, -140, -84, -168, 96, -166, 128, -136, 134, 34),
            Tone(ice, .35f),
            9,
            (k, b) =>
            {
                k.Fill(D("M-140 -180 L-60 -180 L-96 60 H-150Z"), Colour.Cream, .4f);
                k.Fill(D("M84 -180 L150 -180 V60 H104Z"), Colour.Teal, .26f);
                k.Ink(D("M-84 -60 l-18 26 l8 22 M102 -100 l-14 22 l10 16"), Colour.Cream, 3, .8f);
            }
        );
        c.Cut(
            D(
                "M-128 -146 Q-112 -182 -70 -178 Q0 -186 74 -178 Q122 -180 132 -142 Q128 -112 112 -116 Q98 -118 94 -132 Q80 -146 62 -132 Q50 -112 34 -130 Q0 -146 -30 -132 Q-44 -96 -62 -130 Q-80 -144 -94 -128 Q-118 -104 -128 -146Z"
            ),
            Colour.Cream,
            5
        );
        if (t != "")
            GameParts.LetterDisc(c, t, 2, -56, 66, hi);
    }

    /// <summary>Seat of the frog. 340 × 90.</summary>
    public static void LilyPad(SKCanvas c, float x, float y, float s, string col = Colour.Leaf)
    {
        using var _ = c.At(x, y, s);
        c.Scale(1, .27f);
        c.Cut(
            Minus(Oval(0, -30, 170), D("M0 -30 L120 -260 L200 -200Z")),
            col,
            12,
            (k, b) =>
            {
                for (int i = 0; i < 14; i++)
                    k.Ink(
                        D($"M0 -30 L{170 * MathF.Cos(i * .449f)} {-30 + 170 * MathF.Sin(i * .449f)}"),
                        Tone(col, -.35f),
                        7,
                        .5f
                    );
            }
        );
    }

    /// <summary>Water lily that carries a letter. 190 × 140.</summary>
    public static void Lotus(
        SKCanvas c,
        float x,
        float y,
        float s,
        string t,
        bool hi = false,
        string petal = Colour.Rose
    )
    {
        using var _ = c.At(x, y, s);
        foreach (
            var (r, l, k) in new[]
            {
                (-82f, 96f, -.2f),
                (82f, 96f, -.2f),
                (-56f, 104f, -.05f),
                (56f, 104f, -.05f),
                (-30f, 106f, .1f),
                (30f, 106f, .1f),
            }
        )
            c.Cut(
                Move(Faces.Feather(l, 31), 0, 46, 1, 180 + r),
                Tone(petal, k),
                4,
                Stripes(Tone(petal, .4f), 3, 14, 0, .4f)
            );
        if (t != "")
            GameParts.LetterDisc(c, t, 0, 8, 62, hi);
        c.Cut(D("M-70 48 Q-40 78 0 80 Q44 78 72 46 Q40 66 0 66 Q-40 66 -70 48Z"), Tone(petal, -.12f), 4);
    }

    /// <summary>Seat of the octopus, with a letter. 240 × 230.</summary>
    public static void Barrel(
        SKCanvas c,
        float x,
        float y,
        float s,
        string t,
        bool hi = false,
        string hoop = Colour.Plum
    )
    {
        using var _ = c.At(x, y, s);
        c.Cut(Oval(0, -198, 96, 20), Tone(Colour.Kraft, -.35f), 4);
        var b = D("M-96 -200 Q-136 -100 -98 2 Q0 20 98 2 Q136 -100 96 -200 Q0 -178 -96 -200Z");
        c.Cut(b, Colour.Kraft, 10, Both(Wood(Colour.Bark, 9, .3f, true), Stripes(Colour.Bark, 4, 42, 0, .4f)));
        foreach (float v in new[] { -172f, -26f })
            c.Cut(And(b, Strip(D($"M-160 {v - 8} Q0 {v + 26} 160 {v - 8}"), 21, false)), hoop, 3, null, .3f);
        foreach (int k in new[] { -1, 1 })
        {
            c.Brad(k * 92, -168, 4);
            c.Brad(k * 92, -22, 4);
        }
        if (t != "")
            GameParts.LetterDisc(c, t, 0, -96, 66, hi);
    }
}
