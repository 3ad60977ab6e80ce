namespace Corvanta.Look.Games.LetterRun;

/// <summary>What stands in the runners' way: letters, stands, hurdles.</summary>
public static class RunnerParts
{
    /// <summary>Round answer with letter, number or (shape) figure. state 0 waiting, 1 glowing, 2 grey.</summary>
    public static void Token(
        SKCanvas c,
        string look,
        float x,
        float y,
        float r,
        string t,
        string shape = "",
        int state = 0,
        float lift = 8,
        string col = Colour.Coral
    ) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                if (state == 1)
                    Cut(c, Star(0, 0, r * 1.42f, 20, .85f, -84, 5), "#FFF0C0", 6);
                string rim = look switch
                {
                    "pirate" or "rainbow" => Colour.Marigold,
                    "farm" => "#E9C267",
                    "snow" => Colour.Egg,
                    _ => RunnerFigures.Dough,
                };
                if (state == 2)
                    rim = Mix(rim, "#A79CB0", .7f);
                Cut(
                    c,
                    look is "pirate" or "rainbow" ? Oval(0, 0, r) : Scallop(0, 0, r, look == "snow" ? 8 : 15, .05f),
                    rim,
                    lift,
                    look == "kitchen"
                        ? Flecks(Tone(rim, -.25f), 26, r * .07f)
                        : Stripes(Tone(rim, .25f), r * .08f, r * .3f, 45, .4f)
                );
                Cut(c, Oval(0, 0, r * .8f), look == "kitchen" ? Colour.Cream : Tone(rim, .3f), 3);
                Cut(c, Oval(0, 0, r * .7f), Colour.Cream, 1.5f, null, .4f);
                if (shape != "")
                    GameParts.Symbol(c, shape, 0, 0, r * .42f, col, 3);
                else
                {
                    float z = r * (t.Length > 1 ? .84f : 1.16f);
                    Word(c, t, 0, z * .29f, z, state == 1 ? Colour.Coral : Colour.Ink);
                }
            }
        );

    /// <summary>What the answer rests on; (x, y) = foot, h = height of its top.</summary>
    public static void Stand(SKCanvas c, string look, float x, float y, float w, float h)
    {
        Ground(c, x, y, w);
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                switch (look)
                {
                    case "pirate":
                        for (float k = 0; k < h - 20; k += 104)
                            At(
                                c,
                                0,
                                -k,
                                w / 210,
                                () =>
                                {
                                    Cut(
                                        c,
                                        D("M-78 -108 Q-104 -54 -78 0 Q0 14 78 0 Q104 -54 78 -108 Q0 -94 -78 -108Z"),
                                        Colour.Kraft,
                                        8,
                                        Both(Wood(Colour.Bark, 8, .3f, true), Stripes(Colour.Bark, 3, 32, 0, .4f))
                                    );
                                    foreach (float v in new[] { -88f, -20f })
                                        Cut(c, Strip(D($"M-88 {v} Q0 {v + 16} 88 {v}"), 12), Colour.Plum, 2);
                                }
                            );
                        break;
                    case "farm":
                        for (float k = 0; k < h - 10; k += 96)
                        {
                            Cut(
                                c,
                                Box(-w / 2 + k * .1f, -k - 96, w - k * .2f, 96, 14),
                                "#E5B94E",
                                9,
                                Both(Stripes("#C4933A", 4, 13, 84, .4f), Stripes("#F3D98E", 3, 19, 96, .5f))
                            );
                            foreach (int i in new[] { -1, 1 })
                                Cut(c, Box(i * w * .24f - 6, -k - 97, 12, 98, 3), Colour.Coral, 2);
                        }
                        break;
                    case "snow":
                        Cut(c, Box(-11, -h, 22, h, 5), Colour.Plum, 6);
                        Cut(c, D($"M-{w * .36f} 6 Q-{w * .3f} -44 0 -48 Q{w * .3f} -44 {w * .36f} 6Z"), "#F4F3EE", 6);
                        Cut(c, D($"M-44 {-h + 26} Q0 {-h + 60} 44 {-h + 26} L34 {-h + 2} H-34Z"), Colour.Plum, 5);
                        break;
                    case "rainbow":
                        Cut(
                            c,
                            D(
                                $"M{-w * .3f} 0 Q{-w * .56f} {-h * .5f} {-w * .4f} {-h + 20} H{w * .4f} Q{w * .56f} {-h * .5f} {w * .3f} 0Z"
                            ),
                            Colour.Ink,
                            8,
                            Dots(Colour.Plum, 5, 30, .7f)
                        );
                        Cut(c, Box(-w * .46f, -h - 2, w * .92f, 30, 12), Colour.Plum, 5);
                        for (int i = 0; i < 6; i++)
                            Cut(
                                c,
                                Oval(-w * .32f + i * w * .13f, -h - 6 - i % 2 * 10, 22),
                                Colour.Marigold,
                                3,
                                null,
                                .3f
                            );
                        break;
                    default:
                        Cut(
                            c,
                            D(
                                $"M-{w * .26f} 0 Q-10 -10 -10 {-h * .4f} V{-h + 20} H10 V{-h * .4f} Q10 -10 {w * .26f} 0Z"
                            ),
                            Colour.Cream,
                            7
                        );
                        Cut(
                            c,
                            D(
                                $"M-{w / 2} {-h} H{w / 2} V{-h + 14} q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0 q-{w / 16} 22 -{w / 8} 0Z"
                            ),
                            Tone(Colour.Rose, .2f),
                            6
                        );
                        Cut(c, Box(-w / 2 - 6, -h - 10, w + 12, 18, 8), Colour.Cream, 4);
                        break;
                }
            }
        );
    }

    /// <summary>Things to jump over. 340 × 70.</summary>
    public static void Hurdle(SKCanvas c, string look, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 220);
                switch (look)
                {
                    case "pirate":
                        foreach (
                            var (a, b) in new[] { (-52f, -34f), (20f, -34f), (92f, -34f), (-16f, -92f), (56f, -92f) }
                        )
                        {
                            Cut(c, Oval(a, b, 36), Colour.Ink, 6, Dots(Colour.Plum, 3, 22, .6f));
                            Fill(c, Oval(a - 12, b - 14, 8, 6), Colour.Lilac, .7f);
                        }
                        break;
                    case "farm":
                        Cut(
                            c,
                            Poly(8, -74, -104, 74, -104, 58, 0, -58, 0),
                            "#8FB3C4",
                            8,
                            Stripes(Colour.Cream, 7, 40, 0, .4f)
                        );
                        Cut(c, Oval(0, -104, 74, 15), Colour.Cream, 4);
                        Cut(c, Strip(D("M-74 -100 Q0 -196 74 -100"), 8), Colour.Plum, 4);
                        break;
                    case "snow":
                        foreach (
                            var (a, b, r) in new[]
                            {
                                (-60f, -38f, 42f),
                                (26f, -42f, 46f),
                                (100f, -32f, 36f),
                                (-14f, -104f, 38f),
                                (56f, -104f, 34f),
                                (22f, -158f, 28f),
                            }
                        )
                            Cut(c, Oval(a, b, r), "#F4F3EE", 6, Flecks("#C9D8E2", 8, 6));
                        break;
                    case "rainbow":
                        foreach (var (a, r) in new[] { (-50f, 54f), (50f, 66f) })
                        {
                            Cut(c, D($"M{a - 14} 0 V-60 H{a + 14} V0Z"), Colour.Cream, 4);
                            Cut(
                                c,
                                D(
                                    $"M{a - r} -54 Q{a - r} -120 {a} -124 Q{a + r} -120 {a + r} -54 Q{a} -40 {a - r} -54Z"
                                ),
                                Colour.Coral,
                                6,
                                Dots(Colour.Cream, 8, 38, .9f)
                            );
                        }
                        break;
                    default:
                        Cut(c, Box(-168, -46, 70, 30, 14), Colour.Coral, 5);
                        Cut(c, Box(98, -46, 70, 30, 14), Colour.Coral, 5);
                        Cut(c, Box(-112, -66, 224, 66, 26), "#E3B777", 8, Wood(Colour.Bark, 10, .35f));
                        Fill(c, Box(-92, -58, 184, 9, 4), Colour.Cream, .5f);
                        break;
                }
            }
        );

    /// <summary>
    /// Tray for the answers already caught; n places, `got` = what lies in them. It hangs on two threads unless
    /// top is NaN.
    /// </summary>
    public static void Tray(
        SKCanvas c,
        string look,
        float x,
        float y,
        float r,
        int n,
        string[] got,
        string shape = "",
        float top = -40,
        string col = Colour.Coral
    )
    {
        float g = r * 2.3f;
        float w = n * g + r * .5f;
        if (!float.IsNaN(top))
            foreach (int k in new[] { -1, 1 })
                Thread(c, x + k * w * .4f, top, y - r * 1.2f);
        string m = look switch
        {
            "pirate" => Colour.Bark,
            "farm" => "#C98B4E",
            "snow" => Colour.Teal,
            "rainbow" => "#3F8A52",
            _ => "#8E86A4",
        };
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        Box(k * (w / 2 + r * .14f) - r * .3f, -r * .4f, r * .6f, r * .8f, r * .25f),
                        Tone(m, -.2f),
                        6
                    );
                Cut(
                    c,
                    Box(-w / 2, -r * 1.25f, w, r * 2.5f, r * .4f),
                    m,
                    11,
                    look is "pirate" or "farm" ? Wood(Colour.Ink, 11, .3f) : Stripes(Tone(m, .2f), 5, 40, 45, .25f)
                );
                for (int i = 0; i < n; i++)
                {
                    float px = (i - (n - 1) / 2f) * g;
                    Hole(c, Oval(px, 0, r * .98f), Tone(m, -.36f), 7);
                    if (i < got.Length)
                        Token(c, look, px, 0, r * .92f, got[i], shape, 0, 3, col);
                }
            }
        );
    }

    /// <summary>Parcel with a word picture, for the pattern version. 200 × 220.</summary>
    public static void Parcel(SKCanvas c, float x, float y, float s, string pic, string col, int state = 0) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                if (state == 1)
                    Cut(c, Star(0, -86, 158, 20, .85f, -84, 5), "#FFF0C0", 6);
                if (state == 2)
                    col = Mix(col, "#A79CB0", .7f);
                Cut(c, Poly(8, -92, -166, 92, -166, 88, 0, -88, 0), col, 9, Stripes(Tone(col, .25f), 6, 30, 45, .4f));
                Cut(c, Box(-100, -182, 200, 40, 8), Tone(col, -.14f), 5);
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Move(Faces.Feather(74, 24), 0, -180, 1, 180 + k * 62), Colour.Marigold, 5);
                Cut(c, Oval(0, -184, 15), Tone(Colour.Marigold, -.2f), 3);
                Cut(c, Scallop(0, -72, 62, 14, .04f), Colour.Cream, 4);
                Sticker(c, pic, 0, -72, 84, 0, 4);
            }
        );

    /// <summary>A hen in any colour. 210 × 190.</summary>
    public static void Hen(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        bool flip = false,
        string eyes = "open"
    ) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                Ground(c, 0, 0, 130);
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        Join(Strip(D($"M{k * 20} -34 V-4"), 8), Strip(D($"M{k * 20 - 12} -2 H{k * 20 + 14}"), 8)),
                        Colour.Marigold,
                        2
                    );
                foreach (var (a, l) in new[] { (100f, 66f), (122f, 74f), (142f, 62f) })
                    Cut(c, Move(Faces.Feather(l, 20), -52, -90, 1, a), Tone(col, -.2f), 4);
                Cut(
                    c,
                    Blob(-74, -100, -20, -86, 20, -160, 62, -150, 72, -100, 60, -42, 0, -24, -56, -44),
                    col,
                    6,
                    Leaves(Tone(col, -.2f), 26, .45f)
                );
                Cut(c, Join(Oval(24, -166, 13), Oval(42, -174, 15), Oval(60, -164, 12)), Colour.Coral, 3);
                Cut(c, Move(Faces.Feather(66, 25), -22, -92, 1, 62), Tone(col, -.14f), 4);
                Faces.Eye(c, 46, -134, 10, eyes);
                Faces.Blush(c, 40, -114, 8);
                Cut(c, D("M66 -138 L96 -126 L66 -116Z"), Colour.Marigold, 3);
                Cut(c, Oval(70, -104, 8, 12), Colour.Coral, 2);
            }
        );
}
