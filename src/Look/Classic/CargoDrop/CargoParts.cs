namespace Corvanta.Look.Classic.CargoDrop;

/// <summary>
/// Air-drop: clothes-peg plane with its banner, letter crate on a parachute, hay wagons, the pony in the
/// last one.
/// </summary>
public static class CargoParts
{
    /// <summary>
    /// Flies to the right; nose at about x + 250. `pilot` draws at its seat (clipped by the body). 600 × 270.
    /// </summary>
    public static void Plane(
        SKCanvas c,
        float x,
        float y,
        float s,
        float spin = 20,
        Action? pilot = null,
        string col = Colour.Coral
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(
                    c,
                    D("M-70 -6 L-190 -128 L-108 -132 L60 -10Z"),
                    Tone(col, -.24f),
                    6,
                    Stripes(Tone(col, .1f), 8, 34, 60, .4f)
                );
                Cut(
                    c,
                    Poly(10, -262, -20, -300, -122, -236, -126, -170, -28),
                    Colour.Teal,
                    6,
                    Stripes(Colour.Cream, 9, 26, 0, .5f)
                );
                At(c, 34, -44, 1, () => pilot?.Invoke());
                Cut(
                    c,
                    D(
                        "M-280 -34 Q-120 -66 -66 -62 Q-40 -30 34 -28 Q108 -30 128 -64 Q236 -56 244 4 Q238 66 120 70 Q-120 62 -280 6 Q-292 -14 -280 -34Z"
                    ),
                    col,
                    11,
                    Both(Stripes(Tone(col, .16f), 12, 300, 90, .5f), Dots(Tone(col, -.18f), 5, 36, .4f))
                );
                Cut(c, D("M150 -62 Q240 -54 244 4 Q238 62 150 69 Q174 2 150 -62Z"), Colour.Cream, 4);
                Cut(c, Oval(-152, 4, 25), Colour.Cream, 3);
                Cut(c, Star(-152, 4, 20, 5, .52f, -90, 3), Colour.Marigold, 2);
                Cut(
                    c,
                    D("M56 6 L-96 120 L-4 124 L140 12Z"),
                    Tone(col, .12f),
                    13,
                    Stripes(Colour.Cream, 12, 40, 60, .55f)
                );
                At(
                    c,
                    256,
                    4,
                    1,
                    spin,
                    () =>
                    {
                        foreach (int k in new[] { 0, 180 })
                            Cut(
                                c,
                                Move(D("M-9 0 C-26 -40 -22 -100 0 -112 C22 -100 26 -40 9 0Z"), 0, 0, 1, k),
                                Colour.Marigold,
                                8,
                                Stripes(Tone(Colour.Marigold, -.2f), 4, 14, 0, .5f)
                            );
                        Cut(c, Oval(0, 0, 20), Colour.Bark, 4);
                        Brad(c, 0, 0, 7);
                    }
                );
                foreach (float w in new[] { -20f, 70f })
                {
                    Cut(c, Strip(Line(w, 60, w + 8, 106), 9), Colour.Bark, 3);
                    Cut(c, Oval(w + 8, 114, 24), Colour.Ink, 5);
                    Cut(c, Oval(w + 8, 114, 10), Colour.Cream, 2);
                }
            }
        );

    /// <summary>
    /// Cloth behind the plane: rope, two poles, the word; hi = letters that have just been dropped.
    /// </summary>
    public static void Banner(
        SKCanvas c,
        string word,
        float x,
        float y,
        float w,
        float h,
        int hi,
        float ropeX,
        float ropeY,
        string edge = Colour.Coral
    )
    {
        foreach (int k in new[] { -1, 1 })
        {
            var l = D(
                $"M{x + w / 2} {y + k * h * .48f} Q{(x + w / 2 + ropeX) / 2} {(y + ropeY) / 2 + k * h * .2f} {ropeX} {ropeY}"
            );
            Ink(c, Move(l, 3, 6), "#23163A", 4, .2f);
            Ink(c, l, Colour.Bark, 5);
        }
        var sheet = D(
            $"M{x - w / 2 - 70} {y - h / 2 + 8} L{x - w / 2 - 24} {y} L{x - w / 2 - 70} {y + h / 2 + 8} Q{x - w * .2f} {y + h / 2 - 26} {x} {y + h / 2} Q{x + w * .25f} {y + h / 2 + 24} {x + w / 2} {y + h / 2 - 2} V{y - h / 2} Q{x + w * .25f} {y - h / 2 + 26} {x} {y - h / 2} Q{x - w * .2f} {y - h / 2 - 26} {x - w / 2 - 70} {y - h / 2 + 8}Z"
        );
        Cut(c, sheet, edge, 12, Stripes(Tone(edge, .2f), 8, 30, 45, .4f));
        var inner = D(
            $"M{x - w / 2 - 30} {y - h / 2 + 24} L{x - w / 2 + 4} {y} L{x - w / 2 - 30} {y + h / 2 - 14} Q{x - w * .2f} {y + h / 2 - 46} {x} {y + h / 2 - 22} Q{x + w * .25f} {y + h / 2 + 2} {x + w / 2 - 18} {y + h / 2 - 22} V{y - h / 2 + 22} Q{x + w * .25f} {y - h / 2 + 46} {x} {y - h / 2 + 22} Q{x - w * .2f} {y - h / 2 - 4} {x - w / 2 - 30} {y - h / 2 + 24}Z"
        );
        Cut(c, inner, Colour.Cream, 3);
        Word(c, word, x, y + h * .24f, h * .82f, Colour.Ink, hi, lift: 3);
        Cut(c, Box(x + w / 2 - 8, y - h / 2 - 12, 18, h + 24, 8), Colour.Kraft, 7, Wood(Colour.Bark, 6, .4f, true));
    }

    /// <summary>Letter crate under its parachute; sway in degrees. Touch target 200 wide. 350 × 490.</summary>
    public static void Crate(
        SKCanvas c,
        string t,
        float x,
        float y,
        float s,
        float sway = 4,
        string col = Colour.Marigold
    ) =>
        At(
            c,
            x,
            y,
            s,
            sway,
            () =>
            {
                foreach (float k in new[] { -1f, -.36f, .36f, 1f })
                    Ink(c, Line(k * 150, -268, k * 62, -90), Colour.Cream, 4);
                Cut(
                    c,
                    D(
                        "M-176 -262 C-170 -420 170 -420 176 -262 Q146 -292 118 -262 Q88 -292 59 -262 Q30 -292 0 -262 Q-30 -292 -59 -262 Q-88 -292 -118 -262 Q-146 -292 -176 -262Z"
                    ),
                    Colour.Cream,
                    11
                );
                Cut(
                    c,
                    D("M-118 -262 C-118 -350 -60 -378 0 -380 C-40 -360 -58 -320 -59 -262 Q-88 -292 -118 -262Z"),
                    col,
                    3
                );
                Cut(
                    c,
                    D("M118 -262 C118 -350 60 -378 0 -380 C40 -360 58 -320 59 -262 Q88 -292 118 -262Z"),
                    Tone(col, -.1f),
                    3
                );
                Cut(c, D("M0 -380 Q-4 -398 4 -404"), col, 0, null, 0);
                Cut(c, Box(-92, -96, 184, 176, 12), Colour.Kraft, 10, Wood(Colour.Bark, 13, .4f));
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Box(k * 80 - 14, -102, 28, 188, 5), Tone(Colour.Kraft, -.16f), 3);
                GameParts.LetterDisc(c, t, 0, -8, 76, true, 5);
            }
        );

    /// <summary>
    /// Open wagon with straw; the text stands on its side. lit = "put it here". 330 wide at s = 1, rails at y.
    /// 430 × 270.
    /// </summary>
    public static void Wagon(
        SKCanvas c,
        string t,
        float x,
        float y,
        float s,
        string col,
        bool lit = false,
        Action? load = null,
        float turn = 0
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 330);
                Cut(c, Box(150, -66, 90, 16, 6), Colour.Bark, 3);
                Cut(c, Poly(8, -172, -236, 172, -236, 158, -190, -158, -190), Tone(col, -.45f), 3);
                load?.Invoke();
                var hay = new List<float> { -150, -200 };
                for (int i = 0; i <= 12; i++)
                {
                    hay.Add(-150 + i * 25);
                    hay.Add(-236 - i * 41 % 23 - (i % 2) * 9);
                }
                hay.AddRange([150, -200]);
                Cut(
                    c,
                    Poly(3, hay.ToArray()),
                    Tone(Colour.Marigold, .3f),
                    4,
                    Stripes(Tone(Colour.Marigold, -.1f), 3, 11, 24, .6f)
                );
                if (lit)
                    Cut(c, Poly(16, -190, -228, 190, -228, 166, -42, -166, -42), Colour.Marigold, 9);
                Cut(
                    c,
                    Poly(10, -176, -216, 176, -216, 154, -54, -154, -54),
                    col,
                    9,
                    Stripes(Tone(col, -.2f), 4, 44, 90, .5f)
                );
                Cut(c, Box(-184, -226, 368, 24, 8), Tone(col, .2f), 5);
                Cut(c, Box(-112, -196, 224, 124, 22), Colour.Cream, 4);
                using (var f = Font(112))
                {
                    float k = MathF.Min(1, 196 / f.MeasureText(t));
                    Word(c, t, 0, -104, 108 * k, lit ? Colour.Coral : Colour.Ink, lift: 2);
                }
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 96,
                        -34,
                        1,
                        turn,
                        () =>
                        {
                            Cut(c, Oval(0, 0, 39), Colour.Ink, 6);
                            Cut(c, Oval(0, 0, 28), Colour.Rose, 3);
                            foreach (var (a, b) in new[] { (-8f, -8f), (8f, -8f), (-8f, 8f), (8f, 8f) })
                                Fill(c, Oval(a, b, 4.4f), Colour.Ink);
                        }
                    );
            }
        );

    /// <summary>The pony looks over the edge of the last wagon; chin at y. 160 × 250.</summary>
    public static void Pony(SKCanvas c, float x, float y, float s, Pose p, string col = Colour.Kraft) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                string d = Colour.Bark;
                Cut(c, D("M-66 20 Q-80 -60 -40 -110 H40 Q80 -60 66 20Z"), Tone(col, -.1f), 5);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, D($"M{k * 30} -170 Q{k * 46} -236 {k * 74} -232 Q{k * 84} -190 {k * 58} -150Z"), col, 5);
                    Cut(
                        c,
                        D($"M{k * 42} -172 Q{k * 52} -216 {k * 68} -216 Q{k * 72} -188 {k * 56} -162Z"),
                        Colour.Rose,
                        2
                    );
                }
                Cut(
                    c,
                    Blob("0 -196, 52 -180, 70 -124, 56 -60, 60 -18, 0 12, -60 -18, -56 -60, -70 -124, -52 -180"),
                    col,
                    6
                );
                Cut(c, Blob(0, -56, 50, -44, 60, -10, 34, 14, 0, 18, -34, 14, -60, -10, -50, -44), Tone(col, .42f), 3);
                foreach (int k in new[] { -1, 1 })
                    Fill(c, Oval(k * 22, -22, 6, 8), Tone(d, .05f));
                Faces.Blush(c, -50, -78, 12);
                Faces.Blush(c, 50, -78, 12);
                Faces.Eye(c, -32 + p.Lx * 5, -106, 15, p.Eyes);
                Faces.Eye(c, 32 + p.Lx * 5, -106, 15, p.Eyes);
                Faces.Lips(c, 0, -4, 13, p.Mouth);
                Cut(
                    c,
                    D("M-8 -120 C-34 -140 -40 -190 -18 -222 C-6 -206 18 -222 30 -206 C38 -180 26 -136 -8 -120Z"),
                    d,
                    4,
                    Stripes(Tone(d, .2f), 4, 14, 14, .6f)
                );
            }
        );
}
