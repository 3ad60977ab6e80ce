namespace Corvanta.Look.Classic.WordRace;

/// <summary>Seven bats for the night race.</summary>
public static class BatParts
{
    static readonly (string fur, string wing)[] cols =
    [
        ("#8A5A9C", Colour.Coral),
        (Colour.Teal, Colour.Marigold),
        ("#B4556A", Colour.Rose),
        (Colour.Kraft, Colour.Teal),
        (Colour.Lilac, Colour.Plum),
        (Colour.Moss, Colour.Leaf),
        ("#6E7BA8", Colour.Egg),
    ];

    /// <summary>
    /// Middle of the body at (x, y); flap -1..1; upside down when it sleeps. 420 wide at s = 1. 480 × 240.
    /// </summary>
    public static void Bat(
        SKCanvas c,
        int kind,
        float x,
        float y,
        float s,
        Pose p,
        float flap = 0,
        float top = float.NaN,
        float rot = 0
    )
    {
        if (!float.IsNaN(top))
        {
            Thread(c, x - 40 * s, top, y - 60 * s);
            Thread(c, x + 40 * s, top, y - 60 * s);
        }
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                var (fur, w) = cols[kind];
                foreach (int k in new[] { -1, 1 })
                    At(
                        c,
                        k * 44,
                        -14,
                        1,
                        k * flap * 24,
                        () =>
                        {
                            c.Scale(k, 1);
                            Cut(
                                c,
                                D(
                                    "M0 -14 C40 -70 110 -92 182 -72 C176 -34 184 -8 196 20 C172 10 150 16 138 40 C118 20 94 24 80 50 C62 30 34 30 8 46Z"
                                ),
                                w,
                                8,
                                (q, b) =>
                                {
                                    foreach (var l in new[] { "M0 0 L138 40", "M0 0 L80 50", "M0 -4 L196 20" })
                                        Ink(q, D(l), Tone(w, -.25f), 5, .5f);
                                }
                            );
                            Cut(c, Strip(D("M0 -10 C40 -66 110 -88 180 -70"), 13), Tone(fur, -.1f), 4);
                            Brad(c, 4, 0, 6);
                        }
                    );
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(Line(k * 20, 70, k * 22, 96), 10), Tone(fur, -.25f), 3);
                    if (kind % 3 == 0)
                    {
                        Cut(c, Poly(9, k * 18, -62, k * 84, -64, k * 78, -142), fur, 5);
                        Cut(c, Poly(6, k * 34, -70, k * 70, -72, k * 70, -116), Colour.Rose, 2);
                    }
                    else if (kind % 3 == 1)
                    {
                        Cut(c, Oval(k * 60, -88, 38, 40), fur, 5);
                        Cut(c, Oval(k * 62, -86, 22, 24), Colour.Rose, 2);
                    }
                    else
                    {
                        Cut(
                            c,
                            D(
                                $"M{k * 14} -60 C{k * 10} -120 {k * 40} -160 {k * 62} -158 C{k * 84} -130 {k * 80} -90 {k * 70} -52Z"
                            ),
                            fur,
                            5
                        );
                        Cut(
                            c,
                            D(
                                $"M{k * 30} -72 C{k * 30} -110 {k * 46} -134 {k * 58} -134 C{k * 70} -112 {k * 66} -90 {k * 62} -68Z"
                            ),
                            Colour.Rose,
                            2
                        );
                    }
                }
                Cut(
                    c,
                    Blob(0, -92, 62, -78, 86, -20, 66, 48, 0, 82, -66, 48, -86, -20, -62, -78),
                    fur,
                    8,
                    Leaves(Tone(fur, -.2f), 26, .35f)
                );
                Cut(c, Blob(0, 18, 34, 24, 34, 56, 0, 72, -34, 56, -34, 24), Tone(fur, .5f), 3);
                Faces.Face(c, 0, -26, 17, p, 1.9f, 1.75f);
                foreach (int k in new[] { -1, 1 })
                    if (p.Mouth == "smile")
                        Cut(c, Poly(1, k * 9 - 4, 10, k * 9 + 4, 10, k * 9, 20), Colour.Cream, 1, null, 0);
                if (kind is 1 or 4)
                {
                    Cut(
                        c,
                        D("M-56 40 Q0 70 56 40 L48 66 Q0 92 -48 66Z"),
                        Colour.Coral,
                        4,
                        Stripes(Colour.Cream, 6, 18, 0, .7f)
                    );
                }
                if (kind is 2 or 6)
                {
                    Cut(c, Scallop(48, -74, 20, 6, .2f), Colour.Marigold, 4);
                    Cut(c, Oval(48, -74, 7), Colour.Coral, 1);
                }
                if (kind is 3 or 5)
                {
                    Cut(
                        c,
                        Poly(5, 0, -150, 30, -84, -30, -84),
                        Colour.Marigold,
                        5,
                        Stripes(Colour.Cream, 6, 18, 60, .7f)
                    );
                    Cut(c, Oval(0, -150, 9), Colour.Coral, 2);
                }
            }
        );
    }

    /// <summary>Word plate that hangs from the bat's feet.</summary>
    public static void Carry(SKCanvas c, string t, float x, float y, float size, float fromY, int hi = 0)
    {
        using var f = Font(size);
        float w = f.MeasureText(t) + size;
        foreach (int k in new[] { -1, 1 })
            Ink(c, Line(x + k * 26, fromY, x + k * w * .36f, y - size * .6f), Colour.Cream, 4);
        Cut(c, Box(x - w / 2 - 12, y - size * .76f, w + 24, size * 1.52f, size * .4f), Colour.Marigold, 11);
        Cut(c, Box(x - w / 2, y - size * .64f, w, size * 1.28f, size * .32f), Colour.Cream, 3);
        Word(c, t, x, y + size * .33f, size, hi: hi, lift: 2);
    }
}
