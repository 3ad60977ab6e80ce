namespace Corvanta.Look.Games.GenieLamp;

/// <summary>Dusty lamps, genie and flying carpets.</summary>
public static class GenieParts
{
    /// <summary>
    /// Oil lamp, 560 wide; foot at (x, y). The plate on its belly shows what it asks for (text or picture). dust
    /// 0..3 patches. 790 × 360.
    /// </summary>
    public static void Lamp(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        string? pic = null,
        int dust = 0,
        string col = Colour.Marigold,
        string trim = Colour.Coral,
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
                if (rot == 0)
                    Ground(c, 0, 0, 420);
                string d = Tone(col, -.24f);
                Cut(
                    c,
                    Minus(Oval(-266, -170, 82, 84), Oval(-258, -170, 48, 52)),
                    d,
                    6,
                    Stripes(Tone(col, -.05f), 8, 26, 45, .5f)
                );
                Cut(
                    c,
                    D("M170 -212 Q296 -196 340 -300 Q366 -352 440 -346 Q458 -326 424 -306 Q384 -100 150 -74Z"),
                    Tone(col, -.08f),
                    8,
                    Stripes(d, 5, 34, 20, .3f)
                );
                Cut(c, D("M-116 0 Q-110 -40 -44 -52 H44 Q110 -40 116 0Z"), d, 7);
                Cut(
                    c,
                    D("M-252 -176 Q-220 -264 0 -270 Q220 -264 252 -186 Q204 -48 64 -42 H-64 Q-204 -48 -252 -176Z"),
                    col,
                    11,
                    Dots(Tone(col, .35f), 6, 44, .45f)
                );
                Cut(
                    c,
                    And(
                        D("M-252 -176 Q-220 -264 0 -270 Q220 -264 252 -186 Q204 -48 64 -42 H-64 Q-204 -48 -252 -176Z"),
                        D("M-270 -104 Q0 -46 270 -104 V0 H-270Z")
                    ),
                    trim,
                    3,
                    Stripes(Tone(trim, .3f), 8, 30, 0, .5f)
                );
                Cut(
                    c,
                    D("M-96 -262 Q-84 -318 0 -322 Q84 -318 96 -262 Q0 -240 -96 -262Z"),
                    trim,
                    6,
                    Stripes(Tone(trim, -.2f), 4, 24, 0, .4f)
                );
                Cut(c, Oval(0, -334, 22), col, 4);
                Cut(c, Scallop(0, -158, 104, 18, .03f), Colour.Cream, 5);
                if (pic != null)
                    Sticker(c, pic, 0, -158, 138, 0, 4);
                else
                {
                    using var f = Font(88);
                    float z = MathF.Min(116, 88 * 150 / f.MeasureText(text));
                    Word(c, text, 0, -158 + z * .31f, z, Colour.Coral);
                }
                for (int i = 0; i < dust; i++)
                    Dust(c, new[] { -150f, 130f, 0f }[i], new[] { -150f, -190f, -300f }[i], .9f);
            }
        );

    /// <summary>Patch of dust to rub off; left 0..1. 230 × 190.</summary>
    public static void Dust(SKCanvas c, float x, float y, float s, float left = 1) =>
        At(
            c,
            x,
            y,
            s * (.4f + .6f * left),
            () =>
            {
                Torn(c, Leafy(0, 0, 104, 72, 9, 6), "#B9A79C", 4, 4, Flecks("#8F7E7C", 90, 5));
                Fill(c, Strip(D("M-50 -10 Q0 20 50 -14"), 9), "#D8C9BC", .6f);
            }
        );

    /// <summary>
    /// Genie made of paper steam: a round puff with a face. (x, y) = the spout he comes from; 780 high.
    /// armL/armR turn (0 hang, 120 up). 650 × 770.
    /// </summary>
    public static void Genie(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose p,
        string col = Colour.Lilac,
        string cloth = Colour.Coral,
        float armL = 100,
        float armR = 60,
        bool flip = false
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
                string l = Tone(col, .3f);
                string d = Tone(col, -.16f);
                Cut(
                    c,
                    D(
                        "M0 0 C70 -50 -66 -92 -74 -160 C-82 -230 -170 -250 -170 -360 L176 -360 C160 -250 54 -236 46 -160 C38 -92 66 -50 0 0Z"
                    ),
                    d,
                    9,
                    (k, b) =>
                    {
                        for (int i = 0; i < 5; i++)
                            Ink(k, D($"M-220 {-30 - i * 66} Q0 {24 - i * 66} 220 {-60 - i * 66}"), l, 15, .5f);
                    }
                );
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 176,
                        -400,
                        1,
                        k < 0 ? armL : -armR,
                        () =>
                        {
                            Cut(c, Strip(D($"M0 0 Q{k * 12} 44 0 84"), 50), d, 6);
                            Cut(c, Box(-30, 66, 60, 30, 12), Colour.Marigold, 4);
                            Cut(
                                c,
                                Join(Oval(0, 122, 34, 33), Strip(D($"M{-k * 6} 116 L{-k * 36} 100"), 22)),
                                Colour.Cream,
                                5
                            );
                            Brad(c, 0, 0, 8);
                        }
                    );
                Cut(
                    c,
                    Join(
                        Oval(0, -470, 186, 156),
                        Oval(-150, -400, 76, 68),
                        Oval(150, -404, 78, 70),
                        Oval(-126, -566, 84, 74),
                        Oval(118, -576, 88, 76),
                        Oval(0, -616, 92, 70),
                        Oval(-60, -366, 96, 62),
                        Oval(70, -364, 92, 60)
                    ),
                    col,
                    11,
                    Dots(l, 7, 52, .35f)
                );
                Cut(
                    c,
                    Blob(0, -584, 92, -566, 132, -474, 88, -388, 0, -370, -88, -388, -132, -474, -92, -566),
                    Tone(Colour.Cream, -.01f),
                    4
                );
                Faces.WideFace(c, 0, -496, 24, p, 54, 1.9f, 1.1f);
                Cut(
                    c,
                    Blob(-164, -372, -60, -342, 60, -342, 166, -374, 158, -326, 0, -286, -158, -324),
                    cloth,
                    7,
                    Stripes(Colour.Cream, 12, 44, 14, .8f)
                );
                Cut(
                    c,
                    D("M40 -320 L92 -330 L112 -232 L62 -220Z"),
                    Tone(cloth, -.12f),
                    6,
                    Stripes(Colour.Cream, 12, 36, 80, .8f)
                );
                At(
                    c,
                    -8,
                    -654,
                    1,
                    -8,
                    () =>
                    {
                        Cut(
                            c,
                            D("M-74 10 L-54 -96 Q0 -112 54 -96 L74 10 Q0 36 -74 10Z"),
                            cloth,
                            7,
                            Dots(Colour.Marigold, 6, 34, .7f)
                        );
                        Cut(c, D("M-76 -14 Q0 14 76 -14 L78 14 Q0 44 -78 14Z"), Colour.Marigold, 4);
                        Cut(c, Oval(0, -104, 13), Colour.Marigold, 3);
                        Ink(c, D("M0 -104 Q60 -112 84 -60"), Colour.Marigold, 6);
                        Cut(c, Move(Faces.Feather(44, 15), 84, -56, 1, 0), Colour.Marigold, 4);
                    }
                );
            }
        );

    /// <summary>Small carpet on two threads; carries an answer. (x, y) = middle of its upper edge.</summary>
    public static void Carpet(
        SKCanvas c,
        float x,
        float y,
        float w,
        string col,
        string trim,
        float top = -40,
        float rot = 0
    )
    {
        if (top < y)
            foreach (int k in new[] { -1, 1 })
                Thread(c, x + k * w * .44f, top, y + 4);
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                    for (int i = 0; i < 4; i++)
                        Cut(
                            c,
                            Strip(Line(k * w * .47f, 12 + i * 13, k * (w * .47f + 30), 16 + i * 14), 6),
                            Colour.Cream,
                            2
                        );
                Cut(
                    c,
                    D($"M{-w / 2} 4 Q{-w / 4} -14 0 4 T{w / 2} 4 V60 Q{w / 4} 78 0 60 T{-w / 2} 60Z"),
                    col,
                    10,
                    Stripes(Tone(col, .3f), 9, 36, 0, .4f)
                );
                Cut(
                    c,
                    D($"M{-w * .42f} 20 Q{-w * .2f} 6 0 20 T{w * .42f} 20 V42 Q{w * .2f} 58 0 42 T{-w * .42f} 42Z"),
                    trim,
                    3,
                    Dots(Colour.Cream, 5, 24, .8f)
                );
            }
        );
    }
}
