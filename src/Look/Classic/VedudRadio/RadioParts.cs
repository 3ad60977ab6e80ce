using Corvanta.Look.Classic.BunnyGarden;

namespace Corvanta.Look.Classic.VedudRadio;

/// <summary>
/// The listening robot: a cardboard radio with horns for ears; its button with cable, boards, steps and
/// gems.
/// </summary>
public static class RadioParts
{
    /// <summary>
    /// Joints: head, body, armL, armR, earL, earR (scale them from 0 to 1 to let them out), legs. Costume
    /// "listen" shows waves on the belly, "think" turning cogs.
    /// </summary>
    public static readonly Figure Vedud = MakeVedud();

    static Figure MakeVedud()
    {
        const string k = "#D9A066";
        string d = Tone(k, -.28f);
        Print corr = Stripes(Tone(k, -.16f), 3, 13, 0, .5f);
        void Arm(SKCanvas c, Pose p)
        {
            for (int i = 0; i < 4; i++)
                Cut(c, Box(-14, i * 15 - 4, 28, 15, 6), i % 2 == 0 ? Colour.Teal : Tone(Colour.Teal, .25f), 2);
            Cut(c, Join(Oval(0, 72, 19, 19), Strip(D("M6 66 L23 56"), 12)), Colour.Cream, 3);
            Brad(c, 0, 0, 6);
        }
        void Ear(SKCanvas c, float s)
        {
            Cut(c, Strip(Line(0, 0, s * 34, -8), 20), Colour.Teal, 3);
            Cut(
                c,
                D($"M{s * 30} -20 Q{s * 62} -30 {s * 92} -74 L{s * 92} 58 Q{s * 62} 14 {s * 30} 4Z"),
                Colour.Marigold,
                6,
                Stripes(Tone(Colour.Marigold, -.18f), 4, 18, 90, .5f)
            );
            Cut(c, Oval(s * 92, -8, 22, 68), Tone(Colour.Marigold, .35f), 4);
            Hole(c, Oval(s * 93, -8, 14, 54), "#8A4A3C", 7);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "legs",
                "root",
                0,
                0,
                -2,
                (c, p) =>
                {
                    foreach (int u in new[] { -1, 1 })
                    {
                        Cut(
                            c,
                            Box(u * 40 - 15, -56, 30, 40, 6),
                            Colour.Teal,
                            3,
                            Stripes(Tone(Colour.Teal, .25f), 6, 13, 90, .6f)
                        );
                        Cut(
                            c,
                            D($"M{u * 42 - 36} 0 Q{u * 42 - 36} -28 {u * 42} -30 Q{u * 42 + 38} -28 {u * 42 + 37} 0Z"),
                            Colour.Coral,
                            4
                        );
                    }
                }
            )
            .Add(
                "body",
                "root",
                0,
                -44,
                0,
                (c, p) =>
                {
                    Cut(c, Poly(22, -92, 6, -98, -166, 98, -166, 92, 6), k, 8, corr);
                    Cut(c, Box(-98, -166, 196, 20, 6), d, 3);
                    Cut(c, Scallop(0, -74, 70, 18, .03f), Colour.Coral, 5);
                    Hole(
                        c,
                        Oval(0, -74, 52),
                        p.Costume == "listen" ? "#FFE6A8" : "#5A4058",
                        6,
                        () =>
                        {
                            if (p.Costume == "listen")
                                for (int i = -3; i <= 3; i++)
                                {
                                    float h = 12 + 24 * MathF.Abs(MathF.Cos(i * 1.3f));
                                    Cut(c, Box(i * 14 - 4.5f, -74 - h, 9, h * 2, 4), Colour.Coral, 1.5f, null, 0);
                                }
                            else if (p.Costume == "think")
                            {
                                GameParts.Cog(c, -16, -84, 27, 8, Colour.Marigold, 10, 3);
                                GameParts.Cog(c, 20, -54, 20, 7, Colour.Egg, 0, 3);
                            }
                            else
                                Dots(Colour.Rose, 4.4f, 17, 1)(c, new SKRect(-60, -134, 60, -14));
                        }
                    );
                    foreach (int u in new[] { -1, 1 })
                        Brad(c, u * 78, -8, 6);
                }
            )
            .Add("armL", "body", -100, -138, 3, Arm, 16)
            .Add("armR", "body", 100, -138, 4, Arm, -16)
            .Add(
                "neck",
                "body",
                0,
                -164,
                1,
                (c, p) =>
                {
                    for (int i = 0; i < 3; i++)
                        Cut(
                            c,
                            Box(-30 + i % 2 * 4, -10 - i * 11, 60 - i % 2 * 8, 13, 6),
                            i % 2 == 0 ? Colour.Teal : Tone(Colour.Teal, .25f),
                            2
                        );
                }
            )
            .Add("earL", "head", -108, -76, 5, (c, p) => Ear(c, -1))
            .Add("earR", "head", 108, -76, 5, (c, p) => Ear(c, 1))
            .Add(
                "head",
                "neck",
                0,
                -30,
                6,
                (c, p) =>
                {
                    At(c, 44, -150, 1, () => Faces.Curl(c, Colour.Coral, 1.2f));
                    Cut(c, Poly(30, -112, 4, -118, -154, 118, -154, 112, 4), k, 8, corr);
                    Cut(c, Box(-92, -160, 184, 18, 8), d, 3);
                    Cut(c, Box(-98, -134, 196, 120, 52), Colour.Teal, 3);
                    Hole(
                        c,
                        Box(-88, -124, 176, 100, 44),
                        Colour.Cream,
                        7,
                        () =>
                        {
                            float x = p.Lx * 14;
                            float y = p.Ly * 9;
                            Faces.Blush(c, x - 62, -58 + y, 12);
                            Faces.Blush(c, x + 62, -58 + y, 12);
                            Faces.Eye(c, x - 34, -80 + y, 16, p.Eyes);
                            Faces.Eye(c, x + 34, -80 + y, 16, p.Eyes);
                            Faces.Lips(c, x, -50 + y, 13, p.Mouth);
                        }
                    );
                }
            );
    }

    /// <summary>
    /// The big button the child holds down while speaking: a mouth with waves. pressed lies flat. Cable ends at
    /// its plug (x, y + r).
    /// </summary>
    public static void Talk(SKCanvas c, float x, float y, float r, bool pressed = false)
    {
        Cut(
            c,
            Scallop(x, y, r * 1.22f, 20, .03f),
            pressed ? Colour.Marigold : Colour.Cream,
            pressed ? 5 : 12,
            pressed ? Dots(Colour.Cream, 5, 24, .8f) : null
        );
        Cut(c, Oval(x, y, r), Colour.Coral, pressed ? 2 : 6, Dots(Tone(Colour.Coral, .22f), 5, 28, .45f));
        At(
            c,
            x - r * .2f,
            y,
            r / 100,
            () =>
            {
                Cut(c, D("M-56 -10 Q-28 -44 -2 -28 Q24 -44 50 -10 Q20 50 -2 50 Q-28 50 -56 -10Z"), Colour.Cream, 5);
                Cut(c, D("M-36 -6 Q-2 -18 32 -6 Q14 28 -2 28 Q-20 28 -36 -6Z"), "#7A2B3C", 1, null, .3f);
                Fill(c, Oval(-2, 20, 16, 8), Colour.Rose);
                for (int i = 0; i < 2; i++)
                    Cut(
                        c,
                        Strip(D($"M{64 + i * 20} {-18 - i * 12} Q{80 + i * 22} 4 {64 + i * 20} {26 + i * 12}"), 9),
                        Colour.Cream,
                        3,
                        null,
                        .3f
                    );
            }
        );
    }

    /// <summary>A cable along a line.</summary>
    public static void Cable(SKCanvas c, SKPath l, string col = Colour.Teal)
    {
        Ink(c, Move(l, 6, 12), "#23163A", 18, .22f);
        Cut(c, Strip(l, 17), col, 4, Stripes(Colour.Cream, 5, 20, 30, .55f));
        using var m = new SKPathMeasure(l);
        m.GetPositionAndTangent(m.Length, out var p, out var t);
        At(
            c,
            p.X,
            p.Y,
            1,
            MathF.Atan2(t.Y, t.X) * 57.3f,
            () =>
            {
                Cut(c, Box(-46, -21, 50, 42, 11), Colour.Marigold, 6);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Box(2, k * 11 - 4, 24, 8, 3), Colour.Kraft, 2);
            }
        );
    }

    /// <summary>Task board: a picture or a word between two turned side pieces; w follows the task.</summary>
    public static void Board(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        Action inside,
        string edge = Colour.Teal,
        float top = -40
    )
    {
        Thread(c, x - w * .3f, top, y - h / 2);
        Thread(c, x + w * .3f, top, y - h / 2);
        Cut(c, Box(x - w / 2, y - h / 2, w, h, 14), Colour.Cream, 11);
        Ink(c, Box(x - w / 2 + 20, y - h / 2 + 18, w - 40, h - 36, 10), edge, 5, .35f);
        foreach (int k in new[] { -1, 1 })
        {
            Cut(
                c,
                Box(x + k * w / 2 - 21, y - h / 2 - 16, 42, h + 32, 18),
                edge,
                8,
                Stripes(Tone(edge, .25f), 9, 30, 90, .5f)
            );
            foreach (int j in new[] { -1, 1 })
                Cut(c, Oval(x + k * w / 2, y + j * (h / 2 + 24), 21), Colour.Marigold, 6);
        }
        At(c, x, y, 1, inside);
    }

    /// <summary>One of the prize gems, or its empty place. 85 × 85.</summary>
    public static void Gem(SKCanvas c, float x, float y, float s, int kind, bool won = false)
    {
        string k = new[] { Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Egg, Colour.Lilac, Colour.Rose }[
            kind % 6
        ];
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                if (won)
                    GardenParts.Halo(c, 0, 0, 78);
                Cut(c, Poly(5, -44, -14, -24, -42, 24, -42, 44, -14, 0, 46), k, 7);
                Fill(c, Poly(2, -24, -38, -40, -14, -12, -14), Tone(k, .5f), .9f);
                Fill(c, Poly(2, -10, -38, 10, -38, 12, -14, -12, -14), Tone(k, .3f), .9f);
                Fill(c, Poly(2, -12, -12, 12, -12, 0, 40), Tone(k, -.12f), .8f);
            }
        );
    }

    /// <summary>Rack for the won gems. 660 × 130.</summary>
    public static void Rack(SKCanvas c, float x, float y, float s, int won, int n = 6, float top = -40)
    {
        Thread(c, x - n * 30 * s, top, y - 50 * s);
        Thread(c, x + n * 30 * s, top, y - 50 * s);
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Box(-n * 52 - 18, -66, n * 104 + 36, 132, 26), Colour.Kraft, 10, Wood(Colour.Bark, 14, .4f));
                for (int i = 0; i < n; i++)
                {
                    float a = (i - (n - 1) / 2f) * 104;
                    Hole(c, Oval(a, 0, 43), "#7A4F3A", 6);
                    if (i < won)
                        Gem(c, a, 0, .78f, i, false);
                }
            }
        );
    }

    /// <summary>A turning lamp globe. 310 × 390.</summary>
    public static void Globe(SKCanvas c, float x, float y, float s, float turn = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 240);
                Cut(c, Poly(8, -80, 2, -50, -34, 50, -34, 80, 2), Colour.Bark, 7, Wood(Colour.Ink, 8, .3f));
                Cut(c, Box(-11, -74, 22, 46, 4), Colour.Marigold, 4);
                Cut(c, Minus(Oval(0, -210, 156), Oval(0, -210, 136)), Colour.Marigold, 6);
                Cut(
                    c,
                    Oval(0, -210, 124),
                    "#7FB3B5",
                    9,
                    (k, b) =>
                    {
                        foreach (
                            var (a, e, w, h) in new[]
                            {
                                (-60f, -260f, 50f, 44f),
                                (30f, -220f, 44f, 60f),
                                (-30f, -150f, 34f, 26f),
                                (90f, -150f, 40f, 30f),
                            }
                        )
                            Fill(
                                k,
                                Blob(
                                    $"{a + turn - w} {e}, {a + turn} {e - h}, {a + turn + w} {e - h * .2f}, "
                                        + $"{a + turn + w * .3f} {e + h}"
                                ),
                                "#C9B36A"
                            );
                    }
                );
                Brad(c, 0, -372, 10);
            }
        );
}
