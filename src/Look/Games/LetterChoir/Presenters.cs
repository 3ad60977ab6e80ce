namespace Corvanta.Look.Games.LetterChoir;

/// <summary>They pop up, show the word picture and wave. y = water line (or ledge).</summary>
public static class Presenters
{
    public static void NarwhalBody(SKCanvas c, string col = Colour.Plum)
    {
        var horn = D("M-76 -312 L-330 -628 L-24 -340Z");
        c.Cut(horn, Colour.Marigold, 7, Stripes(Colour.Cream, 10, 30, 50, .85f));
        c.Cut(
            D("M-196 60 C-230 -120 -196 -330 -30 -352 C140 -366 226 -210 214 60Z"),
            col,
            12,
            Both(Dots(Tone(col, .35f), 7, 66, .35f))
        );
        c.Cut(
            D("M-160 60 C-176 -60 -130 -134 -10 -138 C110 -134 160 -60 156 60Z"),
            Tone(col, .66f),
            4,
            Stripes(Tone(col, .5f), 4, 26, 0, .5f)
        );
        Faces.Blush(c, -140, -148, 19);
        Faces.Blush(c, 118, -150, 19);
        c.Cut(Move(Faces.Feather(140, 42), -168, -60, 1, 34), Tone(col, -.12f), 7);
    }

    /// <summary>From the narwhal's side, at (156, -130).</summary>
    public static void NarwhalFin(SKCanvas c, string col = Colour.Plum) =>
        c.Cut(Move(Faces.Feather(150, 44), 0, 0, 1, -112), Tone(col, -.12f), 7);

    /// <summary>A picture card on two threads from (0, 0), the tip of the narwhal's horn.</summary>
    public static void HangingCard(SKCanvas c, string pic = "")
    {
        c.Thread(-41, 0, 168, -3);
        c.Thread(45, 0, 168, 3);
        GameParts.PictureCard(c, pic, 3, 290, 252, 3);
    }

    public static void OtterBody(SKCanvas c, string col = Colour.Bark)
    {
        c.Cut(
            D("M-122 60 C-140 -90 -112 -210 0 -212 C112 -210 140 -90 122 60Z"),
            col,
            9,
            Stripes(Tone(col, -.2f), 3, 22, 0, .25f)
        );
        c.Cut(D("M-78 60 C-88 -70 -60 -170 0 -172 C60 -170 88 -70 78 60Z"), Tone(Colour.Kraft, .45f), 3);
    }

    /// <summary>Raised, from the otter's shoulder at (100, -140).</summary>
    public static void OtterArm(SKCanvas c, string col = Colour.Bark)
    {
        c.Cut(Strip(D("M0 0 Q50 -40 58 -116"), 40), Tone(col, -.08f), 6);
        c.Cut(
            Join(Oval(60, -132, 25), Oval(44, -152, 9), Oval(60, -158, 9), Oval(77, -151, 9)),
            Tone(Colour.Kraft, .3f),
            4
        );
    }

    /// <summary>Without its face, from the otter's neck at (0, -200).</summary>
    public static void OtterHead(SKCanvas c, string col = Colour.Bark)
    {
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Oval(k * 84, -152, 28), Tone(col, -.15f), 4);
            c.Cut(Oval(k * 82, -148, 16), Colour.Rose, 1.5f);
        }
        c.Cut(Blob(0, -200, 80, -182, 122, -106, 104, -22, 0, 12, -104, -22, -122, -106, -80, -182), col, 8);
        c.Cut(Blob(0, -106, 62, -92, 78, -46, 44, -6, 0, 2, -44, -6, -78, -46, -62, -92), Tone(Colour.Kraft, .45f), 3);
        Faces.Blush(c, -88, -68, 14);
        Faces.Blush(c, 88, -68, 14);
        c.Cut(D("M-20 -84 Q0 -96 20 -84 Q16 -62 0 -58 Q-16 -62 -20 -84Z"), Colour.Ink, 2, null, 0);
        c.Fill(Oval(-6, -82, 5, 3), Colour.Cream, .8f);
        foreach (int k in new[] { -1, 1 })
            c.Ink(
                D($"M{k * 44} -58 Q{k * 70} -66 {k * 96} -60 M{k * 44} -48 Q{k * 70} -48 {k * 92} -38"),
                Colour.Ink,
                2.4f,
                .5f
            );
        for (int i = -3; i <= 3; i++)
        {
            float a = i * 26;
            float b = -196 + i * i * 4.4f;
            c.Cut(Move(Faces.Feather(26, 10), a, b, 1, 60 + i * 40), Colour.Leaf, 2);
            c.Cut(Scallop(a, b, 15, 6, .2f), i % 2 == 0 ? Colour.Cream : Colour.Rose, 3);
            c.Cut(Oval(a, b, 5.4f), Colour.Marigold, 1, null, 0);
        }
    }

    /// <summary>In the otter's other arm.</summary>
    public static void OtterCard(SKCanvas c, string pic = "", string col = Colour.Bark)
    {
        GameParts.PictureCard(c, pic, -14, -78, 208, -3, "#FBE3B8", 10);
        c.Cut(Oval(-112, -66, 25, 21), Tone(Colour.Kraft, .3f), 5);
        c.Cut(Strip(D("M-112 -130 Q-140 -100 -122 -74"), 36), Tone(col, -.08f), 5);
        c.Cut(Oval(-114, -62, 23, 20), Tone(Colour.Kraft, .3f), 4);
    }

    public static void PelicanBody(SKCanvas c, string coat = Colour.Plum)
    {
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M{k * 26 - 20} -70 V-8"), 13), Colour.Marigold, 3);
            c.Cut(
                Join(Strip(D($"M{k * 26 - 22} -6 h44"), 14), Strip(D($"M{k * 26 - 20} -8 l26 12"), 12)),
                Colour.Marigold,
                3
            );
        }
        c.Cut(Move(Faces.Feather(130, 36), -96, -130, 1, 62), Tone(Colour.Cream, -.22f), 5);
        c.Cut(Blob(-20, -290, 52, -250, 78, -150, 30, -60, -60, -54, -130, -110, -110, -210), Colour.Cream, 9);
        c.Cut(Strip(D("M-6 -250 C-34 -330 -30 -390 14 -436"), 62), Colour.Cream, 6);
        c.Cut(
            D("M-40 -262 Q52 -270 74 -190 Q92 -110 34 -58 Q-30 -44 -72 -72 Q-10 -150 -40 -262Z"),
            coat,
            5,
            Stripes(Tone(coat, .2f), 4, 26, 0, .35f)
        );
        for (int i = 0; i < 3; i++)
            c.Brad(40 - i * 6, -204 + i * 46, 8);
    }

    /// <summary>Without its eye, from the pelican's neck at (10, -430). `hold` draws what sits in the beak.</summary>
    public static void PelicanHead(SKCanvas c, string coat = Colour.Plum, Action? hold = null)
    {
        using var _ = c.At(-10, 430);
        c.Cut(
            D("M40 -500 Q130 -620 270 -712 Q292 -710 288 -688 Q220 -540 66 -446Z"),
            Colour.Marigold,
            7,
            Stripes(Tone(Colour.Marigold, -.2f), 4, 30, -24, .4f)
        );
        if (hold != null)
            using (c.At(10, -430))
                hold?.Invoke();
        c.Cut(
            D("M34 -448 Q190 -400 372 -414 Q388 -404 376 -392 Q300 -262 164 -290 Q60 -320 34 -448Z"),
            Tone(Colour.Coral, .22f),
            9,
            Stripes(Colour.Coral, 4, 26, 14, .4f)
        );
        c.Cut(Strip(D("M36 -440 Q190 -392 376 -404"), 15), Colour.Marigold, 4);
        c.Cut(Blob(10, -534, 74, -516, 88, -462, 50, -412, -16, -408, -56, -456, -44, -512), Colour.Cream, 7);
        Faces.Blush(c, 22, -434, 13);
        c.Cut(D("M-92 -506 Q-60 -600 14 -606 Q92 -604 116 -520 Q60 -560 8 -548 Q-50 -544 -92 -506Z"), coat, 7);
        c.Cut(
            D("M-104 -500 Q-60 -552 10 -554 Q80 -556 130 -512 Q70 -526 10 -522 Q-56 -518 -104 -500Z"),
            Colour.Marigold,
            4
        );
        c.Cut(Star(10, -572, 19), Colour.Cream, 3);
    }

    /// <summary>From the pelican's shoulder at (-72, -196).</summary>
    public static void PelicanWing(SKCanvas c)
    {
        foreach (
            var (l, w, r, k) in new[] { (176f, 40f, 176f, -.2f), (168f, 42f, 154f, -.12f), (146f, 42f, 130f, -.04f) }
        )
            c.Cut(Move(Faces.Feather(l, w), 0, 0, 1, r), Tone(Colour.Cream, k), 6);
        c.Brad(0, -2, 8);
    }

    /// <summary>Treasure chest; `hide` draws who sits in it. 260 × 270.</summary>
    public static void Chest(SKCanvas c, float x, float y, float s, Action? hide = null, string col = Colour.Bark)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 260);
        c.Cut(
            D("M-118 -110 L-130 -210 Q-120 -262 0 -266 Q122 -262 132 -210 L118 -110Z"),
            Tone(col, -.2f),
            8,
            Wood(Colour.Ink, 14, .3f)
        );
        c.Cut(D("M-104 -112 L-112 -200 Q-100 -236 0 -240 Q102 -236 112 -200 L104 -112Z"), "#3A2540", 3);
        hide?.Invoke();
        for (int i = 0; i < 7; i++)
            c.Cut(Oval(-84 + i * 28, -112 - i * 37 % 16, 19), Colour.Marigold, 3);
        c.Cut(Poly(8, -124, -116, 124, -116, 116, 0, -116, 0), col, 9, Wood(Colour.Ink, 13, .3f));
        foreach (int k in new[] { -84, 84 })
            c.Cut(Box(k - 12, -118, 24, 120, 4), Colour.Marigold, 4);
        c.Cut(Box(-22, -122, 44, 50, 8), Colour.Marigold, 5);
        c.Fill(Oval(0, -98, 7), Colour.Ink);
    }

    /// <summary>Crab porter: claws up, carries what lies at y - 128. 250 × 140.</summary>
    public static void Crab(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col = Colour.Coral,
        string eyes = "open",
        float step = 0
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 2, 210);
        foreach (int k in new[] { -1, 1 })
            for (int i = 0; i < 3; i++)
                c.Cut(
                    Strip(
                        D(
                            $"M{k * 46} {-30 + i * 4} Q{k * (92 + i * 4 + step * (i % 2 * 2 - 1))} {-54 + i * 14} {k * (106 - i * 14 + step * (i % 2 * 2 - 1))} 0"
                        ),
                        11
                    ),
                    Tone(col, -.25f),
                    3
                );
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Strip(D($"M{k * 58} -42 Q{k * 112} -56 {k * 94} -92"), 17), Tone(col, -.1f), 4);
            c.Cut(Minus(Oval(k * 92, -108, 31, 28), D($"M{k * 92} -104 L{k * 78} -150 L{k * 108} -150Z")), col, 5);
            c.Brad(k * 60, -42, 5);
            c.Cut(Strip(D($"M{k * 24} -66 V-88"), 9), Tone(col, -.1f), 3);
        }
        c.Cut(
            D("M-78 -40 Q-70 -84 0 -86 Q70 -84 78 -40 Q62 -4 0 -2 Q-62 -4 -78 -40Z"),
            col,
            7,
            Dots(Tone(col, .3f), 4, 26, .6f)
        );
        foreach (int k in new[] { -1, 1 })
        {
            c.Cut(Oval(k * 24, -94, 17), Colour.Cream, 3);
            Faces.Eye(c, k * 24, -94, 10.5f, eyes);
            Faces.Blush(c, k * 50, -36, 9);
        }
        Faces.Lips(c, 0, -38, 15, "smile");
    }
}
