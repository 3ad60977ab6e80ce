namespace Corvanta.Look.Games.CleanBot;

/// <summary>Cleaning robot: tidy room and winter holiday.</summary>
public static class CleaningParts
{
    /// <summary>
    /// Robot with a skirt of bristles, a feather duster and sound lamps; feet at (x, y), 470 high. heard = lamps
    /// lit out of n. 630 × 500.
    /// </summary>
    public static void Sweeper(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        int n = 3,
        int heard = 0,
        string col = Colour.Coral,
        string trim = Colour.Cream,
        float armL = 30,
        float armR = 60,
        bool duster = true,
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
                Ground(c, 0, 0, 330);
                string d = Tone(col, -.24f);
                for (int i = 0; i < 15; i++)
                {
                    float a = (i - 7) * 21;
                    Cut(
                        c,
                        Strip(Line(a * .86f, -84, a * 1.08f, -4 - MathF.Abs(i - 7)), 17),
                        i % 2 == 0 ? Colour.Marigold : Tone(Colour.Marigold, -.14f),
                        3
                    );
                }
                void Arm(int k, float r, bool dust) =>
                    At(
                        c,
                        k * 138,
                        -270,
                        1,
                        k < 0 ? r : -r,
                        () =>
                        {
                            if (dust)
                            {
                                Cut(c, Box(-8, 60, 16, 170, 5), Colour.Kraft, 4, Wood(Colour.Bark, 5, .3f, true));
                                for (int i = 0; i < 7; i++)
                                    Cut(
                                        c,
                                        Move(Faces.Feather(96, 28), 0, 216, 1, -66 + i * 22),
                                        i % 2 == 0 ? Colour.Rose : Tone(Colour.Rose, .3f),
                                        4
                                    );
                                Cut(c, Oval(0, 220, 17), Colour.Plum, 3);
                            }
                            Cut(c, Strip(D($"M0 0 Q{k * 12} 44 0 84"), 28), d, 5);
                            Cut(c, Join(Oval(0, 98, 26), Strip(D($"M{-k * 4} 94 L{-k * 26} 78"), 17)), Colour.Cream, 4);
                            Brad(c, 0, 0, 8);
                        }
                    );
                Arm(-1, armL, false);
                Cut(
                    c,
                    D(
                        "M-164 -76 Q-176 -300 -120 -372 Q-70 -432 0 -434 Q70 -432 120 -372 Q176 -300 164 -76 Q0 -40 -164 -76Z"
                    ),
                    col,
                    11,
                    Dots(Tone(col, .25f), 6, 46, .35f)
                );
                Cut(c, D("M-166 -110 Q0 -72 166 -110 L166 -70 Q0 -32 -166 -70Z"), d, 4);
                Cut(
                    c,
                    D("M-122 -366 Q-70 -436 0 -438 Q70 -436 122 -366 Q0 -410 -122 -366Z"),
                    trim,
                    4,
                    Stripes(Tone(col, .2f), 12, 36, 0, .7f)
                );
                c.Save();
                c.Translate(-4, -430);
                Faces.Curl(c, d, 1.25f);
                c.Restore();
                Cut(c, Oval(0, -270, 112, 100), trim, 4);
                Hole(c, Oval(0, -270, 98, 86), Tone(Colour.Cream, .2f), 8, () => Faces.WideFace(c, 0, -284, 20, p, 40));
                for (int i = 0; i < n; i++)
                {
                    float a = (i - (n - 1) / 2f) * 62;
                    Cut(c, Oval(a, -132 + MathF.Abs(a) * -.05f, 25), trim, 4);
                    Cut(c, Oval(a, -132 + MathF.Abs(a) * -.05f, 18), i < heard ? Colour.Marigold : Tone(d, -.2f), 2);
                }
                Arm(1, armR, duster);
            }
        );

    /// <summary>
    /// Lift shaft with sliding doors; foot at (x, y), opening 330 x 520. open 0..1; lamp = floor lit.
    /// </summary>
    public static void Lift(
        SKCanvas c,
        float x,
        float y,
        float s,
        float open,
        Action? inside = null,
        string col = Colour.Teal
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Box(-216, -690, 432, 694, 30), Colour.Cream, 9, Stripes(Colour.Sand, 6, 44, 90, .5f));
                Hole(
                    c,
                    Box(-166, -540, 332, 544, 12),
                    "#C2A9BE",
                    14,
                    () =>
                    {
                        Stripes("#AE92AC", 14, 44, 0, .5f)(c, new SKRect(-166, -540, 166, 0));
                        Fill(c, Box(-166, -80, 332, 90, 0), Colour.Plum, .4f);
                        Cut(c, Box(-110, -300, 220, 14, 6), Colour.Marigold, 4);
                        inside?.Invoke();
                        foreach (int k in new[] { -1, 1 })
                        {
                            float w = 168 * (1 - open * .84f);
                            Cut(
                                c,
                                Box(k < 0 ? -168 : 168 - w, -546, w, 556, 4),
                                k < 0 ? col : Tone(col, -.06f),
                                7,
                                Stripes(Tone(col, .22f), 7, 40, 0, .4f)
                            );
                        }
                    }
                );
                for (int i = 0; i < 3; i++)
                {
                    Cut(c, Oval((i - 1) * 84, -612, 30), Colour.Kraft, 4);
                    Cut(c, Oval((i - 1) * 84, -612, 21), i == 1 ? Colour.Marigold : Tone(Colour.Kraft, .4f), 2);
                }
            }
        );

    /// <summary>A bucket with a mop. 170 × 230.</summary>
    public static void Bucket(SKCanvas c, float x, float y, float s, string col = "#7FA9B8") =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 150);
                Cut(c, Strip(D("M-78 -116 Q-96 -216 0 -220 Q96 -216 78 -116"), 10), Colour.Bark, 4);
                Cut(c, Oval(0, -124, 80, 18), Tone(col, -.4f), 3);
                foreach (
                    var (a, b, r) in new[]
                    {
                        (-44f, -134f, 26f),
                        (-6f, -148f, 33f),
                        (40f, -136f, 28f),
                        (14f, -186f, 15f),
                        (-30f, -176f, 11f),
                    }
                )
                {
                    Cut(c, Oval(a, b, r), Colour.Cream, 3);
                    Fill(c, Oval(a - r * .3f, b - r * .3f, r * .22f), Colour.Egg, .8f);
                }
                Cut(c, D("M-80 -124 Q0 -100 80 -124 L60 -4 Q0 8 -60 -4Z"), col, 8);
                Cut(c, D("M-74 -90 Q0 -66 74 -90 L69 -60 Q0 -38 -69 -60Z"), Colour.Cream, 2);
            }
        );

    /// <summary>A picture clipped to a line with a wooden peg; (x, y) = the clip.</summary>
    public static void Clipped(
        SKCanvas c,
        float x,
        float y,
        float size,
        string pic,
        string back,
        float rot = 0,
        bool dark = false
    )
    {
        void Go() =>
            At(
                c,
                x,
                y,
                1,
                rot,
                () =>
                {
                    GameParts.PictureCard(c, pic, 0, size * .52f, size, 0, back);
                    Cut(c, Box(-13, -30, 26, 74, 6), Colour.Kraft, 4, Wood(Colour.Bark, 6, .4f, true));
                    Cut(c, Box(-15, -6, 30, 9, 3), Colour.Marigold, 1.5f);
                }
            );
        if (dark)
            GameParts.Faded(c, Go);
        else
            Go();
    }

    /// <summary>Tree with hooks; n baubles hang from `Spot(i)`. 590 × 860.</summary>
    public static void Tree(
        SKCanvas c,
        float x,
        float y,
        float s,
        string leaf = Colour.Moss,
        string star = Colour.Marigold
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 300);
                Cut(c, Box(-26, -110, 52, 90, 6), Colour.Bark, 5, Wood(Colour.Ink, 8, .3f, true));
                Cut(
                    c,
                    Poly(8, -84, -66, 84, -66, 62, 4, -62, 4),
                    Colour.Coral,
                    8,
                    Stripes(Colour.Cream, 12, 40, 0, .7f)
                );
                for (int i = 0; i < 4; i++)
                {
                    float w = 300 - i * 62;
                    float yy = -96 - i * 142;
                    Cut(
                        c,
                        Poly(
                            12,
                            $"{-w} {yy}, {-w * .6f} {yy + 20}, {-w * .2f} {yy + 2}, {w * .2f} {yy + 22}, "
                                + $"{w * .62f} {yy + 4}, {w} {yy + 16}, 0 {yy - 236}"
                        ),
                        Tone(leaf, -.1f + i * .09f),
                        10,
                        Leaves(Tone(leaf, .3f), 44, .45f)
                    );
                }
                Cut(c, Star(0, -770, 84, 5, .52f), star, 9, Dots(Colour.Cream, 5, 26, .6f));
            }
        );

    /// <summary>Where bauble number i hangs on Tree.</summary>
    public static SKPoint BaublePlace(int i) =>
        new[]
        {
            new SKPoint(-178, -190),
            new(10, -176),
            new(186, -196),
            new(-104, -330),
            new(92, -340),
            new(-30, -470),
            new(30, -590),
        }[i % 7];

    /// <summary>A numbered bauble.</summary>
    public static void Bauble(
        SKCanvas c,
        float x,
        float y,
        float r,
        string num,
        string col,
        bool hi = false,
        float rot = 0,
        float lift = 8
    ) =>
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                Cut(c, Box(-r * .2f, -r * 1.26f, r * .4f, r * .34f, 5), Colour.Marigold, 3);
                Ink(c, D($"M0 {-r * 1.26f} q{r * .2f} {-r * .3f} 0 {-r * .34f}"), Colour.Marigold, 4);
                Cut(c, Oval(0, 0, r), col, lift, Stripes(Tone(col, .35f), r * .16f, r * .5f, 90, .5f));
                if (num != "")
                    GameParts.LetterDisc(c, num, 0, 0, r * .68f, hi, 3);
            }
        );

    /// <summary>Elf: helper of the holiday version; feet at (x, y), 400 high. 280 × 440.</summary>
    public static void Elf(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        string suit = Colour.Leaf,
        string skin = "#F0CBA0",
        float armL = 40,
        float armR = 100
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 170);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        Strip(Line(k * 26, -70, k * 28, -20), 26),
                        Colour.Cream,
                        3,
                        Stripes(Colour.Coral, 8, 20, 90, .9f)
                    );
                    Cut(
                        c,
                        D(
                            $"M{k * 28 - 24} 0 Q{k * 28 - 24} -30 {k * 28} -30 Q{k * 40} -28 {k * 70} -18 Q{k * 88} -34 {k * 76} -42 Q{k * 98} -26 {k * 84} 0Z"
                        ),
                        suit,
                        4
                    );
                    At(
                        c,
                        k * 54,
                        -164,
                        1,
                        k < 0 ? armL : -armR,
                        () =>
                        {
                            Cut(c, Strip(D("M0 0 Q4 32 0 60"), 25), Tone(suit, -.1f), 4);
                            Cut(c, Oval(0, 72, 16), Colour.Coral, 3);
                            Brad(c, 0, 0, 5);
                        }
                    );
                }
                Cut(
                    c,
                    D(
                        "M-52 -186 Q0 -200 52 -186 L82 -62 Q60 -40 40 -58 Q20 -36 0 -56 Q-20 -36 -40 -58 Q-60 -40 -82 -62Z"
                    ),
                    suit,
                    6
                );
                Cut(c, Box(-66, -120, 132, 20, 5), Colour.Bark, 3);
                Cut(c, Box(-15, -125, 30, 30, 5), Colour.Marigold, 3);
                for (int i = -2; i <= 2; i++)
                    Cut(c, Move(Faces.Feather(50, 20), 0, -190, 1, i * 34), Colour.Coral, 3);
                At(
                    c,
                    0,
                    -254,
                    1,
                    () =>
                    {
                        foreach (int k in new[] { -1, 1 })
                            Cut(
                                c,
                                D($"M{k * 62} -14 Q{k * 112} -50 {k * 126} -48 Q{k * 112} 14 {k * 62} 24Z"),
                                skin,
                                4
                            );
                        Cut(c, Blob(0, -70, 58, -54, 76, 4, 54, 50, 0, 62, -54, 50, -76, 4, -58, -54), skin, 6);
                        Faces.WideFace(c, 0, 6, 14, p, 30, 2.1f, .95f);
                        Cut(
                            c,
                            D("M-82 -18 Q-70 -120 40 -176 Q96 -196 130 -150 Q84 -150 84 -18 Q0 -58 -82 -18Z"),
                            suit,
                            6,
                            Stripes(Tone(suit, .25f), 8, 30, 0, .4f)
                        );
                        Cut(c, Blob(-90, -22, 0, -60, 92, -24, 92, 4, 0, -28, -90, 6), Colour.Coral, 4);
                        Cut(c, Oval(134, -142, 22), Colour.Marigold, 5);
                    }
                );
            }
        );
}
