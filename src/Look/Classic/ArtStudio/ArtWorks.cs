namespace Corvanta.Look.Classic.ArtStudio;

/// <summary>
/// One picture for each of the eleven techniques, drawn round (0, 0), about 760 x 760. `done` 0..1 = how far
/// the child has come.
/// </summary>
public static partial class ArtWorks
{
    public static readonly string[] World =
    [
        "Australia",
        "Brazil",
        "Canada",
        "India",
        "Mexico",
        "Britain",
        "Underground",
        "America",
        "South Africa",
        "China",
        "Egypt",
    ];
    public static readonly string[] Grounds =
    [
        Colour.Egg,
        "#F7DFA0",
        "#DDEBF0",
        "#8E2F63",
        "#2F8F8F",
        "#8C9A86",
        "#D9C7A8",
        "#C9603F",
        "#F3B94A",
        "#C8DCC8",
        "#EBCF94",
    ];

    /// <summary>A finished or half-finished work on its sheet. 780 × 640.</summary>
    public static void Draw(SKCanvas c, int id, float x, float y, float s, float done = 1, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        switch (id)
        {
            case 0:
                Turtle(c, done);
                break;
            case 1:
                Toucan(c, done);
                break;
            case 2:
                Fox(c, done);
                break;
            case 3:
                Mandala(c, done);
                break;
            case 4:
                Skull(c, done);
                break;
            case 5:
                Owl(c, done);
                break;
            case 6:
                Lion(c, done);
                break;
            case 7:
                Sneaker(c, done);
                break;
            case 8:
                Doll(c, done < 1 ? 3 : -1);
                break;
            case 9:
                Parasol(c, done);
                break;
            default:
                Cat(c, done);
                break;
        }
    }

    /// <summary>Powder mandala; done fills it from the middle.</summary>
    public static void Mandala(SKCanvas c, float done)
    {
        c.Cut(Scallop(0, 0, 384, 16, .035f), "#5C2350", 12);
        int n = 0;
        int all = 58;
        bool On() => n++ < done * all;
        void Ring(int k, float off, SKPath p, string col, float lift = 3)
        {
            for (int i = 0; i < k; i++)
                Piece(c, Move(p, 0, 0, 1, off + i * 360f / k), col, On(), lift);
        }
        Ring(8, 0, D("M0 -196 C-92 -236 -104 -318 0 -372 C104 -318 92 -236 0 -196Z"), Colour.Coral);
        Ring(8, 0, D("M0 -222 C-44 -248 -48 -290 0 -330 C48 -290 44 -248 0 -222Z"), Colour.Marigold);
        Ring(8, 22.5f, Oval(0, -322, 32), Colour.Teal);
        Ring(8, 22.5f, D("M0 -186 C-34 -216 -34 -250 0 -280 C34 -250 34 -216 0 -186Z"), Colour.Rose);
        c.Cut(Oval(0, 0, 196), "#5C2350", 3);
        Ring(12, 15, D("M0 -116 L-36 -168 Q0 -194 36 -168Z"), Colour.Egg, 2);
        Ring(8, 0, D("M0 -40 C-36 -66 -36 -100 0 -122 C36 -100 36 -66 0 -40Z"), Colour.Marigold);
        Piece(c, Scallop(0, 0, 46, 8, .09f), Colour.Coral, On());
        Piece(c, Oval(0, 0, 20), Colour.Cream, true);
    }

    /// <summary>Cat of coloured regions; done fills them.</summary>
    public static void Cat(SKCanvas c, float done)
    {
        int n = 0;
        int all = 16;
        bool On() => n++ < done * all;
        string b = "#5B4334";
        SKPath o(SKPath p) => Join(Strip(p, 14), p);
        var sun = Oval(-220, -220, 96);
        c.Cut(o(sun), b, 5);
        Piece(c, sun, Colour.Coral, On());
        Piece(c, Oval(-220, -220, 52), Colour.Marigold, On(), 2);
        var tail = Strip(D("M180 270 C330 270 330 120 250 120 C210 120 210 170 240 176"), 42);
        var body = D("M-110 290 C-120 130 -60 40 -20 -30 L120 -30 C190 60 220 180 200 290Z");
        var head = Blob(-60, -190, 60, -210, 150, -150, 140, -60, 40, -20, -60, -50, -110, -110);
        var e1 = Poly(8, -40, -180, -50, -310, 40, -200);
        var e2 = Poly(8, 70, -200, 130, -310, 140, -160);
        c.Cut(o(Join(tail, body, head, e1, e2)), b, 8);
        Piece(c, tail, Colour.Teal, On());
        Piece(c, body, Colour.Teal, On());
        Piece(c, D("M-60 290 C-60 200 -40 130 0 90 C30 140 40 220 30 290Z"), Colour.Egg, On());
        Piece(c, e1, Colour.Teal, On());
        Piece(c, e2, Colour.Teal, On());
        Piece(c, head, Colour.Teal, On());
        foreach (var (i, k) in new[] { (0, Colour.Marigold), (1, Colour.Coral), (2, Colour.Lapis) })
            Piece(
                c,
                Strip(D($"M{-34 - i * 13} {-6 + i * 30} Q50 {34 + i * 30} {134 + i * 15} {-14 + i * 30}"), 24),
                k,
                On()
            );
        Faces.Eye(c, -24, -120, 19, "open");
        Faces.Eye(c, 74, -126, 19, "open");
        c.Cut(Poly(4, 10, -88, 40, -90, 26, -72), Colour.Coral, 2);
        Faces.Lips(c, 26, -62, 13, "smile");
        var wat = Box(-370, 310, 740, 56, 8);
        c.Cut(o(wat), b, 5);
        for (int i = 0; i < 5; i++)
            Piece(c, Box(-366 + i * 147, 314, 140, 48, 6), i % 2 == 0 ? Colour.Lapis : Colour.Egg, On());
    }

    /// <summary>Mirrored skull with flowers; done paints it.</summary>
    public static void Skull(SKCanvas c, float done)
    {
        c.Cut(
            D(
                "M0 -330 C220 -330 330 -190 316 -40 C310 60 250 100 230 150 C220 250 180 320 0 326 C-180 320 -220 250 -230 150 C-250 100 -310 60 -316 -40 C-330 -190 -220 -330 0 -330Z"
            ),
            Colour.Cream,
            12
        );
        void M(Action f)
        {
            f();
            c.Save();
            c.Scale(-1, 1);
            f();
            c.Restore();
        }
        void S(string d, string k, float w = 15) => c.Ink(D(d), k, w, .95f);
        M(() =>
        {
            c.Cut(Scallop(118, -30, 90, 9, .1f), Colour.Coral, 4);
            c.Cut(Oval(118, -30, 62), Colour.Marigold, 3);
            c.Cut(Oval(118, -30, 46), Colour.Cream, 2);
            Faces.Eye(c, 116, -28, 36, "open");
            Faces.Blush(c, 206, 96, 26);
        });
        c.Cut(D("M0 50 C-30 50 -44 100 -24 108 Q0 100 0 84 Q0 100 24 108 C44 100 30 50 0 50Z"), Colour.Plum, 2);
        c.Cut(Strip(D("M-132 176 Q0 268 132 176"), 13), Colour.Plum, 1.5f);
        for (int i = -3; i < 4; i++)
            c.Cut(Box(i * 34 - 4, 222 - i * i * 4.2f - 19, 8, 38, 4), Colour.Plum, 1, null, .2f);
        M(() => c.Cut(Oval(136, 172, 13), Colour.Coral, 2));
        M(() =>
        {
            S("M20 -270 C70 -300 120 -260 96 -220 C80 -196 50 -216 64 -238", Colour.Teal);
            S("M150 -240 C210 -230 250 -180 262 -120", Colour.Lapis, 13);
            if (done > .5f)
            {
                S("M236 -30 C290 -20 288 50 240 56 C210 56 212 20 238 24", Colour.Leaf, 13);
                foreach (
                    var (x, y, k) in new[]
                    {
                        (170f, -190f, Colour.Coral),
                        (206f, -158f, Colour.Marigold),
                        (230f, -118f, Colour.Coral),
                        (46f, 300f, Colour.Teal),
                        (92f, 290f, Colour.Coral),
                        (136f, 268f, Colour.Marigold),
                    }
                )
                    Dot(c, x, y, 13, k);
            }
        });
        c.Cut(Scallop(0, -180, 44, 8, .14f), Colour.Rose, 3);
        c.Cut(Oval(0, -180, 17), Colour.Marigold, 1.5f);
    }

    const string Clay = "#6B4031";

    /// <summary>Graffiti sneaker; done sprays the stencils.</summary>
    public static void Sneaker(SKCanvas c, float done)
    {
        var sh = D("M-250 90 V-210 Q-190 -240 -90 -216 Q-84 -120 0 -96 Q80 -76 130 -30 Q310 -20 320 90Z");
        var sole = Box(-280, 84, 616, 72, 34);
        Spray(c, Join(Strip(sh, 60), Strip(sole, 60), sh, sole), Colour.Cream, 3, 12);
        if (done > .6f)
            for (int i = 0; i < 4; i++)
                using (c.At(-190, -20, rot: 98 + i * 22))
                    Spray(
                        c,
                        Faces.Feather(300 - i * 46, 50),
                        i == 0 ? Colour.Lilac
                            : i == 1 ? Colour.Egg
                            : i == 2 ? Colour.Rose
                            : Colour.Marigold,
                        11 + i,
                        6
                    );
        Spray(c, sh, Colour.Coral, 5);
        Spray(c, D("M130 -30 Q310 -20 320 90 H170 Q176 10 130 -30Z"), Colour.Marigold, 9, 4);
        Spray(c, sole, Colour.Egg, 7);
        c.Ink(D("M-70 -150 L-10 -176 M-50 -110 L30 -138 M-10 -78 L74 -108 M50 -52 L126 -76"), Colour.Cream, 17);
        foreach (var (x, l) in new[] { (-220f, 90f), (-90f, 56f), (140f, 104f), (270f, 60f) })
            Drip(c, x, 150, l, Colour.Egg);
        Spray(c, Star(-150, -40, 74), Colour.Marigold, 15, 5);
        c.Ink(D("M-176 -50 q10 -14 20 0 M-144 -50 q10 -14 20 0 M-164 -26 q14 16 28 0"), Colour.Ink, 7);
    }

    static readonly string[] beadColours =
    [
        Colour.Coral,
        Colour.Cream,
        Colour.Teal,
        Colour.Marigold,
        Colour.Lapis,
        Colour.Rose,
        Colour.Leaf,
    ];

    /// <summary>Bead doll; row number `out_` has been pulled off.</summary>
    public static void Doll(SKCanvas c, int out_ = -1)
    {
        string skin = "#7A4632";
        c.Cut(D("M-90 -130 L-250 330 Q0 380 250 330 L90 -130Z"), "#3A2440", 9);
        for (int r = 0; r < 6; r++)
        {
            float y = -66 + r * 70;
            float w = 98 + r * 27;
            float q = 27 + r * .6f;
            int n = (int)(2 * w / (q * 1.9f)) + 1;
            c.Ink(D($"M{-w} {y - 8} Q0 {y + 34} {w} {y - 8}"), r == out_ ? "#8A7490" : Colour.Cream, 4, .8f);
            if (r != out_)
                for (int i = 0; i < n; i++)
                {
                    float t = n == 1 ? 0 : 2f * i / (n - 1) - 1;
                    Bead(
                        c,
                        t * w,
                        y + 13 * (1 - t * t) - 4,
                        q,
                        beadColours[(i % 2 == 0 ? r : r + 2 + i % 4 / 2) % 7],
                        r % 3
                    );
                }
        }
        foreach (int k in new[] { -1, 1 })
        {
            using var _ = c.At(k * 92, -112, rot: k * -52);
            c.Cut(Strip(D("M0 0 Q8 60 0 130"), 44), skin, 5);
            for (int i = 0; i < 3; i++)
                c.Cut(Box(-27, 70 + i * 20, 54, 16, 6), beadColours[i], 3);
            c.Cut(Oval(0, 146, 26), skin, 3);
        }
        for (int i = 0; i < 3; i++)
            c.Cut(Box(-64 - i * 13, -172 + i * 18, 128 + i * 26, 22, 10), beadColours[i * 2 % 7], 4);
        for (int i = -5; i < 6; i++)
            using (c.At(0, -260, rot: i * 15))
            {
                c.Cut(Strip(D("M0 -80 V-150"), 22), "#2E1C2E", 4);
                Bead(c, 0, -158, 14, beadColours[(i + 5) % 7]);
            }
        c.Cut(Blob(0, -382, 94, -350, 118, -262, 80, -182, 0, -160, -80, -182, -118, -262, -94, -350), skin, 6);
        c.Cut(
            D("M-118 -268 C-124 -370 -60 -390 0 -390 C60 -390 124 -370 118 -268 Q70 -330 0 -334 Q-70 -330 -118 -268Z"),
            "#2E1C2E",
            4
        );
        Faces.Blush(c, -70, -222, 17);
        Faces.Blush(c, 70, -222, 17);
        Faces.Eye(c, -42, -256, 18, "open");
        Faces.Eye(c, 42, -256, 18, "open");
        Faces.Lips(c, 0, -208, 18, "smile");
    }

    /// <summary>Painted paper parasol; done adds ribs and blossoms.</summary>
    public static void Parasol(SKCanvas c, float done, string col = "#F3D6C4")
    {
        using (c.At(0, 0, rot: -28))
            c.Cut(Box(-13, 0, 26, 470, 8), Colour.Kraft, 6, Wood(Colour.Bark, 6, .4f, true));
        var p = Scallop(0, 0, 370, 20, .016f);
        c.Cut(
            p,
            col,
            14,
            (k, b) =>
            {
                for (int i = 0; i < 20; i += 2)
                {
                    float t = (i + .5f) * MathF.Tau / 20;
                    float u = (i + 1.5f) * MathF.Tau / 20;
                    k.Fill(
                        D(
                            $"M0 0 L{420 * MathF.Cos(t)} {420 * MathF.Sin(t)} L{420 * MathF.Cos(u)} {420 * MathF.Sin(u)}Z"
                        ),
                        Tone(col, .35f),
                        .75f
                    );
                }
                for (int i = 0; i < 20; i++)
                    k.Ink(
                        D(
                            $"M0 0 L{400 * MathF.Cos((i + .5f) * MathF.Tau / 20)} {400 * MathF.Sin((i + .5f) * MathF.Tau / 20)}"
                        ),
                        "#A8624E",
                        4,
                        .5f
                    );
                k.Ink(Oval(0, 0, 330), Colour.Coral, 12, .85f);
            }
        );
        void Koi(float x, float y, float r, string a, float s)
        {
            using var _ = c.At(x, y, s, r);
            c.Fill(D("M-20 90 C-70 130 -60 180 -30 190 C-20 160 10 150 20 186 C60 170 50 120 16 90Z"), a, .8f);
            c.Fill(D("M0 -130 C56 -110 56 30 10 110 H-14 C-56 30 -54 -110 0 -130Z"), a, .95f);
            foreach (int k in new[] { -1, 1 })
                c.Fill(D($"M{k * 34} -40 C{k * 92} -40 {k * 96} 10 {k * 70} 30 Q{k * 50} 6 {k * 34} -4Z"), a, .75f);
            c.Fill(Blob(-24, -60, 10, -84, 28, -40, 4, -14), Colour.Cream, .9f);
            c.Fill(Blob(-18, 30, 8, 16, 18, 50, 0, 70), Colour.Cream, .9f);
            foreach (int k in new[] { -1, 1 })
                c.Fill(Oval(k * 20, -102, 6), Colour.Ink);
        }
        Koi(-130, -70, -32, Colour.Coral, 1.05f);
        if (done > .5f)
            Koi(150, 80, 150, Colour.Marigold, .9f);
        foreach (
            var (x, y, r) in new[]
            {
                (170f, -190f, 1f),
                (230f, -120f, .7f),
                (-190f, 170f, 1f),
                (-110f, 220f, .74f),
                (60f, -250f, .6f),
            }
        )
            Blossom(c, x, y, r, "#D9587A");
        c.Cut(Scallop(0, 0, 44, 10, .06f), Colour.Plum, 6);
        c.Cut(Oval(0, 0, 17), Colour.Marigold, 3);
    }
}
