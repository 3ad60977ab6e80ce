namespace Corvanta.Look.Screens;

/// <summary>Choosing an accent: four little stages with their speakers.</summary>
public static class AccentScreen
{
    /// <summary>
    /// Small paper flag on a stick: "us", "uk", "au". (x, y) is the foot of the stick. 130 × 130.
    /// </summary>
    public static void CountryFlag(SKCanvas c, float x, float y, float s, string k)
    {
        using var _ = c.At(x, y, s);
        string blue = Colour.Lapis;
        string red = Colour.Coral;
        string w = Colour.Cream;
        c.Cut(Box(-4, -116, 8, 118, 4), Colour.Kraft, 4);
        c.Cut(Oval(0, -118, 8), Colour.Marigold, 3);
        var f = D("M4 -108 Q34 -118 62 -108 T124 -110 V-36 Q92 -28 62 -36 T4 -34Z");
        void Jack(SKCanvas q, SKRect b)
        {
            void L(float x0, float y0, float x1, float y1, string col, float ww)
            {
                using var l = Line(x0, y0, x1, y1);
                using var p = new SKPaint
                {
                    Color = Rgb(col),
                    Style = SKPaintStyle.Stroke,
                    StrokeWidth = ww,
                    IsAntialias = true,
                };
                q.DrawPath(l, p);
            }
            float h = b.Height;
            L(b.Left, b.Top, b.Right, b.Bottom, w, h * .2f);
            L(b.Right, b.Top, b.Left, b.Bottom, w, h * .2f);
            L(b.Left, b.Top, b.Right, b.Bottom, red, h * .08f);
            L(b.Right, b.Top, b.Left, b.Bottom, red, h * .08f);
            L(b.MidX, b.Top, b.MidX, b.Bottom, w, h * .34f);
            L(b.Left, b.MidY, b.Right, b.MidY, w, h * .34f);
            L(b.MidX, b.Top, b.MidX, b.Bottom, red, h * .2f);
            L(b.Left, b.MidY, b.Right, b.MidY, red, h * .2f);
        }
        c.Cut(
            f,
            k == "us" ? w : blue,
            6,
            (q, b) =>
            {
                if (k == "us")
                {
                    for (int i = 0; i < 4; i++)
                        q.Fill(Box(0, -112 + i * 21, 130, 11, 0), red);
                    q.Fill(Box(0, -122, 56, 54, 0), blue);
                    for (int i = 0; i < 6; i++)
                        q.Fill(Star(16 + i % 3 * 15, -98 + i / 3 * 17, 7, 5, .5f, -90, .5f), w);
                }
                else if (k == "uk")
                    Jack(q, new SKRect(0, -112, 128, -32));
                else
                {
                    q.Save();
                    q.ClipRect(new SKRect(0, -120, 58, -70));
                    Jack(q, new SKRect(2, -114, 58, -70));
                    q.Restore();
                    q.Fill(Star(30, -50, 11, 7, .5f, -90, .5f), w);
                    foreach (
                        var (a, e, r) in new[] { (92f, -98f, 7f), (76f, -74f, 7f), (108f, -78f, 7f), (92f, -50f, 8f) }
                    )
                        q.Fill(Star(a, e, r, 7, .5f, -90, .5f), w);
                }
            },
            .5f
        );
    }

    /// <summary>
    /// A toy stage: striped booth, curtains (0 shut .. 1 open), roof, bulbs when chosen. The inside is drawn
    /// with (0, 0) at the middle of its floor. 560 × 760.
    /// </summary>
    public static void Booth(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string curtain,
        float open,
        bool lit,
        Action inside,
        Action front,
        int roof = 0
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 4, 640);
        float w = 250;
        c.Cut(Box(-w, -640, 2 * w, 644, 10), Tone(col, -.12f), 14, Stripes(Tone(col, .3f), 26, 62.5f, 0, .7f));
        using (c.InHole(D("M-204 -190 V-500 Q-204 -612 0 -612 Q204 -612 204 -500 V-190Z"), "#FBE3B4", 16))
        {
            c.Save();
            c.Translate(0, -190);
            inside();
            c.Restore();
            foreach (int k in new[] { -1, 1 })
            {
                c.Save();
                c.Scale(k, 1);
                float e = 204 - 196 * (1 - open);
                c.Cut(
                    D(
                        $"M230 -640 H{e - 30} Q{e + 30} -480 {e + 16 * open} -380 Q{e + 44 * open} -290 {e + 12} -170 H230Z"
                    ),
                    curtain,
                    9,
                    Stripes(Tone(curtain, -.28f), 8, 24, 3, .5f)
                );
                if (open > .5f)
                    c.Cut(Strip(D($"M{e + 6} -376 Q{e + 30} -362 220 -376"), 14), Colour.Marigold, 3);
                c.Restore();
            }
        }
        if (roof == 0)
            c.Cut(
                Poly(8, -w, -600, -w, -630, 0, -728, w, -630, w, -600),
                Tone(col, .12f),
                6,
                Dots(Tone(col, .5f), 5, 30, .6f)
            );
        if (lit)
            for (int i = 0; i < 17; i++)
            {
                float t = (-180 + i * 11.25f) / 57.3f;
                float bx = 227 * MathF.Cos(t);
                float by = -492 + 140 * MathF.Sin(t);
                c.Fill(Oval(bx, by, 21), "#FFE6A0", .5f, 9);
                c.Cut(Oval(bx, by, 12.5f), "#FFF0BE", 3, null, 0);
            }
        c.Cut(Box(-w - 22, -204, 2 * w + 44, 34, 9), Colour.Kraft, 9, Wood(Colour.Bark, 8, .45f));
        front();
        if (roof == 0)
            c.Cut(
                Poly(10, -w - 30, -622, 0, -742, w + 30, -622, w + 18, -590, 0, -690, -w - 18, -590),
                Colour.Marigold,
                10,
                Stripes(Tone(Colour.Marigold, -.25f), 5, 20, 0, .5f)
            );
        else if (roof == 1)
        {
            var a = new List<float> { -w - 26, -606, -w - 20, -650 };
            c.Cut(
                D(
                    $"M{-w - 28} -604 Q{-w} -736 -120 -716 Q-60 -800 0 -800 Q60 -800 120 -716 Q{w} -736 {w + 28} -604 Q0 -700 {-w - 28} -604Z"
                ),
                Colour.Marigold,
                10,
                Stripes(Tone(Colour.Marigold, -.25f), 5, 20, 0, .5f)
            );
            c.Cut(Star(0, -736, 34), Colour.Cream, 4);
        }
        else
            c.Cut(
                D(
                    $"M{-w - 26} -600 Q{-w - 10} -690 -170 -676 Q-130 -740 -64 -712 Q0 -770 64 -712 Q130 -740 170 -676 Q{w + 10} -690 {w + 26} -600 Q0 -690 {-w - 26} -600Z"
                ),
                Colour.Marigold,
                10,
                Stripes(Tone(Colour.Marigold, -.25f), 5, 20, 0, .5f)
            );
    }

    /// <summary>
    /// Spectators seen from behind, as dark frame at the lower edge. kind: bot, bird, bear, girl, rabbit. 280 ×
    /// 280.
    /// </summary>
    public static void Viewer(SKCanvas c, float x, float y, float s, string kind, string col, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(D("M-130 160 Q-128 30 0 26 Q128 30 130 160Z"), Tone(col, -.06f), 12);
        switch (kind)
        {
            case "bot":
                c.Save();
                c.Translate(4, -86);
                Faces.Curl(c, Tone(col, .1f), 1.25f);
                c.Restore();
                c.Cut(
                    Blob(0, -88, 70, -72, 104, -8, 76, 60, 0, 76, -76, 60, -104, -8, -70, -72),
                    col,
                    13,
                    Stripes(Tone(col, .1f), 4, 22, 90, .8f)
                );
                break;
            case "bird":
                c.Cut(Oval(0, 0, 96, 86), col, 13, Leaves(Tone(col, .16f), 30, .7f));
                c.Cut(Poly(5, -112, -66, 0, -150, 110, -70, 84, -34, -84, -32), Tone(col, .14f), 7);
                break;
            case "bear":
                foreach (int k in new[] { -1, 1 })
                    c.Cut(Oval(k * 68, -66, 36), Tone(col, .06f), 10);
                c.Cut(Oval(0, 0, 98, 88), col, 13);
                break;
            case "rabbit":
                c.Cut(D("M-60 -50 Q-86 -210 -44 -220 Q-4 -206 -14 -60Z"), Tone(col, .06f), 10);
                c.Cut(D("M10 -60 Q6 -190 44 -196 Q84 -184 58 -46Z"), Tone(col, .06f), 10);
                c.Cut(Oval(0, 0, 90, 82), col, 13);
                break;
            default:
                foreach (int k in new[] { -1, 1 })
                {
                    c.Cut(Leafy(k * 82, -60, 50, 48, 9, 3), Tone(col, .08f), 10);
                    c.Cut(Oval(k * 60, -44, 15), Colour.Coral, 3);
                }
                c.Cut(Oval(0, 0, 92, 86), col, 13);
                break;
        }
    }

    /// <summary>A cactus in a pot. 110 × 220.</summary>
    public static void Cactus(SKCanvas c, float x, float y, float s, string col = Colour.Moss)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 80);
        c.Cut(Strip(D("M-4 -56 H-42 V-96"), 24), Tone(col, -.12f), 4);
        c.Cut(Strip(D("M4 -76 H44 V-130"), 22), Tone(col, .08f), 4);
        c.Cut(Strip(D("M0 0 V-170"), 38), col, 5, Stripes(Tone(col, .35f), 3, 12, 0, .6f));
        WelcomeScreen.Blossom(c, 4, -188, 14, Colour.Rose);
    }

    /// <summary>A raccoon in the desert, who speaks while its booth is lit. (0, 0) is the foot. 520 × 840.</summary>
    public static void American(SKCanvas c, string word, bool lit)
    {
        CountryFlag(c, 0, -678, 1.02f, "us");
        Booth(
            c,
            0,
            0,
            .93f,
            Colour.Coral,
            Colour.Plum,
            lit ? .9f : .66f,
            lit,
            () =>
            {
                Shade("#BFE0D2", "#FBDDAF", -420, -120)(c, default);
                Props.Sun(c, -92, -318, 34, -500);
                c.Torn(
                    Poly(
                        10,
                        "-300 -120, -160 -130, -140 -214, -20 -220, 0 -130, 90 -134, 104 -250, 220 -254, "
                            + "300 -90, 300 60, -300 60"
                    ),
                    "#D98A63",
                    6,
                    5,
                    Stripes(Tone(Colour.Coral, .2f), 7, 26, 90, .35f)
                );
                c.Torn(Blob(-300, -70, -100, -92, 100, -70, 300, -90, 300, 80, -300, 80), "#EDB977", 6, 5);
                Cactus(c, 128, -40, .7f);
                Cactus(c, -140, -50, .5f);
                Folk.Bust(c, -14, 12, 1.3f, 16, new Pose { Mouth = lit ? "open" : "smile", Lx = .5f });
                Hold(c, 112, -206, 8);
                Folk.Arm(c, 66, -44, 1.15f, -146, Colour.Coral, "#8C8296", 50);
            },
            () => Plate(c, word),
            0
        );
    }

    /// <summary>A koala on the beach, who speaks while its booth is lit. (0, 0) is the foot. 520 × 840.</summary>
    public static void Australian(SKCanvas c, string word, bool lit)
    {
        CountryFlag(c, 0, -682, 1.02f, "au");
        Booth(
            c,
            0,
            0,
            .93f,
            Colour.Lilac,
            Colour.Coral,
            lit ? .9f : .66f,
            lit,
            () =>
            {
                Shade("#9BD2CB", "#FFF0CC", -420, -120)(c, default);
                Props.Cloud(c, 70, -340, .5f, -500);
                c.Torn(
                    Blob(-300, -170, -100, -186, 100, -172, 300, -186, 300, 80, -300, 80),
                    Colour.Teal,
                    5,
                    5,
                    (k, b) =>
                    {
                        for (int i = 0; i < 9; i++)
                            k.Ink(
                                D($"M{-200 + i * 47} {-140 + i % 3 * 16} q12 -9 24 0 q12 9 24 0"),
                                Colour.Cream,
                                3,
                                .6f
                            );
                    }
                );
                c.Torn(
                    Blob(-300, -86, -100, -108, 100, -76, 300, -96, 300, 80, -300, 80),
                    "#E59A5E",
                    6,
                    5,
                    Dots(Colour.Coral, 3, 22, .5f)
                );
                Props.Tree(c, -128, -50, .72f, Tone(Colour.Leaf, .1f), 0, Colour.Cream);
                Folk.Bust(c, 0, 12, 1.3f, 17, new Pose { Mouth = lit ? "open" : "smile", Lx = .5f });
                Hold(c, 118, -200, 9);
                Folk.Arm(c, 72, -44, 1.15f, -146, Colour.Marigold, Mix(Colour.Lilac, "#A79F9B", .6f), 50);
            },
            () => Plate(c, word),
            2
        );
    }

    /// <summary>A hedgehog in the rain, who speaks while its booth is lit. (0, 0) is the foot. 520 × 840.</summary>
    public static void British(SKCanvas c, string word, bool lit)
    {
        CountryFlag(c, 0, -720, 1.02f, "uk");
        Booth(
            c,
            0,
            0,
            .93f,
            Colour.Teal,
            Colour.Coral,
            lit ? .9f : .66f,
            lit,
            () =>
            {
                Shade("#C7CFE0", "#F2ECD2", -420, -120)(c, default);
                Props.Cloud(c, -66, -330, .62f, -500, "#DCD6E2");
                for (int i = 0; i < 7; i++)
                    c.Cut(
                        Move(D("M0 -12 Q9 4 0 10 Q-9 4 0 -12Z"), -124 + i * 21, -272 + i * 37 % 40),
                        Colour.Teal,
                        2,
                        null,
                        .2f
                    );
                c.Torn(Blob(-300, -170, -120, -220, 60, -170, 300, -210, 300, 80, -300, 80), "#A9CDBD", 5, 5);
                c.Torn(
                    Blob(-300, -100, -60, -130, 130, -100, 300, -140, 300, 80, -300, 80),
                    Colour.Leaf,
                    6,
                    5,
                    Leaves(Colour.Moss, 34, .3f)
                );
                using (c.At(128, -108, .34f))
                {
                    Props.House(c, 0, 0, 300, 220, Colour.Cream, Colour.Bark, 0, Check(Colour.Coral, 30, .2f));
                    c.Cut(D("M-46 6 V-96 Q-46 -150 0 -150 Q46 -150 46 -96 V6Z"), Colour.Coral, 5);
                }
                Folk.Bust(
                    c,
                    -16,
                    12,
                    1.36f,
                    15,
                    new Pose
                    {
                        Mouth = lit ? "open" : "smile",
                        Eyes = "open",
                        Lx = .4f,
                    }
                );
                using (c.At(-18, -268, rot: -5))
                {
                    c.Cut(D("M-62 10 Q0 26 62 8 L50 -2 Q52 -58 0 -60 Q-52 -58 -50 0Z"), Colour.Ink, 5);
                    c.Cut(D("M-51 -14 Q0 4 51 -16 L51 -2 Q0 16 -50 0Z"), Colour.Coral, 2);
                }
                Hold(c, 124, -210, 9);
                Folk.Arm(c, 66, -50, 1.2f, -146, Colour.Moss, Colour.Sand, 52);
            },
            () => Plate(c, word),
            1
        );
    }

    /// <summary>The hall in which the booths stand, with its spectators.</summary>
    public static void Hall(SKCanvas c)
    {
        c.Cut(
            Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            "#27605F",
            0,
            Both(Stripes("#2F6E6B", 46, 96, 0, .55f), Leaves(Colour.Egg, 96, .13f)),
            0,
            .5f
        );
        c.Cut(
            Box(-20, 900, Screen.Width + 40, 340, 0),
            "#7A4A48",
            10,
            (k, b) =>
            {
                for (int i = -12; i <= 12; i++)
                    k.Ink(D($"M{960 + i * 120} 890 L{960 + i * 230} 1220"), Colour.Ink, 3, .3f);
                Wood(Colour.Ink, 22, .12f)(k, b);
            }
        );
        c.Cut(Box(-20, 884, Screen.Width + 40, 22, 4), Tone(Colour.Teal, .3f), 5);
        foreach (
            var (x, y, s, k, q, r) in new[]
            {
                (60f, 1150f, 1.05f, "bear", "#1F3F4A", 4f),
                (300f, 1170f, .86f, "bot", "#2A2A4C", 0f),
                (520f, 1180f, .8f, "rabbit", "#1F3F4A", 5f),
                (1336f, 1176f, .84f, "girl", "#2A2A4C", -4f),
                (1560f, 1180f, .74f, "bot", "#1F3F4A", -3f),
            }
        )
            Viewer(c, x, y, s, k, q, r);
    }

    static void Hold(SKCanvas c, float x, float y, float rot)
    {
        using var _ = c.At(x, y, rot: rot);
        c.Cut(Box(-5, 20, 10, 130, 4), Colour.Kraft, 4);
        c.Sticker("banana", 0, 0, 118, -rot, 5);
    }

    static void Plate(SKCanvas c, string t)
    {
        c.Cut(Controls.Plate(0, -88, 372, 112, 44, 27, 3.4f), Colour.Cream, 8);
        c.Word(t, 0, -70, 58, lift: 1.2f);
    }
}
