namespace Corvanta.Look.Classic.PyramidWriting;

/// <summary>Pyramid writing game: number blocks, carving block, cat.</summary>
public static class PyramidParts
{
    public static readonly Figure Cat = MakeCat();

    /// <summary>
    /// Sitting cat with a broad collar, 330 high; pops up from behind a wall. Shell = fur. Joints: body, head,
    /// earL, earR, pawL, pawR, tail.
    /// </summary>
    static Figure MakeCat()
    {
        string F(Pose p) => p.Shell == Colour.Marigold ? "#6A5A8C" : p.Shell;
        void Paw(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 V66"), 34), Tone(F(p), -.1f), 4);
            Cut(c, Oval(0, 78, 22, 19), Tone(F(p), .35f), 3);
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "tail",
                "body",
                66,
                -6,
                -3,
                (c, p) =>
                {
                    Cut(
                        c,
                        Strip(D("M0 0 C70 10 110 -40 92 -110 C84 -140 104 -160 126 -158"), 24),
                        Tone(F(p), -.12f),
                        4,
                        Stripes(Colour.Marigold, 7, 40, 20, .7f)
                    );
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
                    Cut(
                        c,
                        Blob(0, -176, 48, -160, 84, -60, 74, 2, 0, 10, -74, 2, -84, -60, -48, -160),
                        F(p),
                        7,
                        Leaves(Tone(F(p), -.25f), 34, .3f)
                    );
                    Cut(c, Blob(0, -100, 34, -80, 40, -20, 0, 0, -40, -20, -34, -80), Tone(F(p), .4f), 3);
                    var m = D("M-64 -164 Q0 -130 64 -164 Q86 -92 0 -70 Q-86 -92 -64 -164Z");
                    Cut(c, m, Colour.Marigold, 4);
                    c.Save();
                    c.ClipPath(m, SKClipOperation.Intersect, true);
                    for (int i = 0; i < 3; i++)
                        Ink(
                            c,
                            D($"M-90 {-160 + i * 20} Q0 {-100 + i * 22} 90 {-160 + i * 20}"),
                            i == 1 ? Colour.Coral : Colour.Teal,
                            10,
                            .95f
                        );
                    c.Restore();
                    Cut(c, Oval(0, -72, 12), Colour.Coral, 3);
                }
            )
            .Add("pawL", "body", -56, -110, 3, Paw, 14)
            .Add("pawR", "body", 56, -110, 4, Paw, -14)
            .Add(
                "earL",
                "head",
                -60,
                -118,
                4,
                (c, p) =>
                {
                    Cut(c, Poly(12, -38, 24, -26, -78, 40, 0), F(p), 4);
                    Cut(c, Poly(8, -20, 10, -18, -48, 20, 0), Colour.Rose, 2);
                }
            )
            .Add(
                "earR",
                "head",
                60,
                -118,
                4,
                (c, p) =>
                {
                    Cut(c, Poly(12, 38, 24, 26, -78, -40, 0), F(p), 4);
                    Cut(c, Poly(8, 20, 10, 18, -48, -20, 0), Colour.Rose, 2);
                    Cut(c, Minus(Oval(36, -34, 15), Oval(36, -34, 8)), Colour.Marigold, 2);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -150,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -142, 64, -132, 112, -66, 82, -8, 0, 8, -82, -8, -112, -66, -64, -132),
                        F(p),
                        7,
                        Leaves(Tone(F(p), -.25f), 38, .25f)
                    );
                    Cut(c, D("M0 -150 L16 -122 L0 -94 L-16 -122Z"), Colour.Marigold, 3);
                    float x = p.Lx * 8;
                    float y = p.Ly * 6;
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(
                            c,
                            D(
                                $"M{x + k * 14} {y - 62} Q{x + k * 44} {y - 106} {x + k * 78} {y - 72} L{x + k * 96} {y - 78} L{x + k * 80} {y - 56} Q{x + k * 46} {y - 28} {x + k * 14} {y - 62}Z"
                            ),
                            Colour.Egg,
                            2
                        );
                        Faces.Blush(c, x + k * 72, y - 34, 12);
                        Faces.Eye(c, x + k * 45, y - 66, 17, p.Eyes);
                    }
                    Cut(
                        c,
                        Blob(x, y - 50, x + 34, y - 28, x + 22, y + 0, x, y + 4, x - 22, y + 0, x - 34, y - 28),
                        Tone(F(p), .5f),
                        2
                    );
                    Faces.Lips(c, x, y - 20, 14, p.Mouth);
                    Cut(c, Poly(5, x - 13, y - 44, x + 13, y - 44, x, y - 30), Colour.Coral, 2, null, .2f);
                    foreach (int k in new[] { -1, 1 })
                        Ink(
                            c,
                            D($"M{x + k * 42} {y - 26} l{k * 44} -8 M{x + k * 42} {y - 16} l{k * 42} 6"),
                            Colour.Cream,
                            3,
                            .7f
                        );
                }
            );
    }

    /// <summary>
    /// Stone block. `blank` = places still to carve ("L", "R", "A" = all, "" = none). state 0 plain, 1 right
    /// now, 2 done.
    /// </summary>
    public static void Block(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string t,
        string blank = "",
        int state = 0,
        string col = "#E9C88E",
        float lift = 8,
        float rot = 0
    ) =>
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                if (state == 1)
                    Cut(c, Box(-w / 2 - 10, -h / 2 - 10, w + 20, h + 20, 20), "#FFF3CF", 5);
                Cut(
                    c,
                    Poly(14, -w / 2, -h / 2, w / 2, -h / 2 + 2, w / 2 - 2, h / 2, -w / 2 + 2, h / 2 - 1),
                    col,
                    lift,
                    Flecks(Tone(col, -.22f), 26, 6, (int)(x + y) & 63)
                );
                Ink(c, D($"M{-w * .44f} {h * .36f} V{-h * .38f} H{w * .42f}"), Tone(col, .55f), 4, .6f);
                if (t == "")
                    return;
                float z = h * .74f;
                using var f = Font(z);
                float tw = f.MeasureText(t);
                float a = -tw / 2;
                for (int i = 0; i < t.Length; i++)
                {
                    float cw = f.MeasureText(t[i].ToString());
                    bool gone = blank == "A" || blank == "L" && i == 0 || blank == "R" && i == t.Length - 1;
                    if (gone)
                        Hole(c, Box(a + 5, -h * .3f, cw - 10, h * .6f, 10), Mix(col, Colour.Bark, .5f), 5);
                    else
                    {
                        using var p = f.GetTextPath(t[i].ToString(), new SKPoint(a, z * .36f));
                        Hole(c, p, state == 1 ? Colour.Coral : "#7A4A3A", 4, null, .2f);
                    }
                    a += cw;
                }
            }
        );

    /// <summary>Chisel whose tip is at (x, y). 65 × 230.</summary>
    public static void Chisel(SKCanvas c, float x, float y, float s, float rot) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Poly(4, -14, -6, 14, -6, 18, -96, -18, -96), "#C9C3D2", 8, Stripes(Colour.Cream, 4, 11, 0, .6f));
                Cut(c, Poly(3, -15, 2, 15, 2, 14, -16, -14, -16), Colour.Cream, 2);
                Cut(
                    c,
                    Poly(10, -22, -92, 22, -92, 27, -206, -27, -206),
                    Colour.Coral,
                    8,
                    Stripes(Colour.Cream, 8, 30, 90, .8f)
                );
                Cut(c, Box(-31, -226, 62, 28, 10), Colour.Kraft, 5, Wood(Colour.Bark, 6));
            }
        );

    /// <summary>A date palm. 350 × 510.</summary>
    public static void Date(SKCanvas c, float x, float y, float s, bool flip = false) =>
        At(
            c,
            x,
            y,
            s,
            0,
            flip,
            () =>
            {
                Ground(c, 0, 0, 110);
                Cut(
                    c,
                    D("M-17 4 Q-2 -160 -26 -320 H6 Q24 -160 22 4Z"),
                    "#A9714A",
                    6,
                    Stripes(Colour.Bark, 6, 26, 82, .5f)
                );
                for (int i = -3; i <= 3; i++)
                    Cut(
                        c,
                        Move(Faces.Feather(190 - MathF.Abs(i) * 6, 28), -10, -320, 1, 180 + i * 38),
                        i % 2 == 0 ? Colour.Moss : Tone(Colour.Moss, .2f),
                        6,
                        Stripes(Tone(Colour.Moss, -.25f), 3, 18, 90, .4f)
                    );
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Oval(-10 + k * 16, -296, 15, 18), Colour.Coral, 4);
            }
        );

    /// <summary>Stepped pyramid with a stair; (x, y) = middle of the foot.</summary>
    public static void Steps(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string col,
        int n = 5,
        float lift = 10,
        bool gate = true
    )
    {
        for (int i = 0; i < n; i++)
        {
            float ww = w * (1 - i * .72f / n);
            float yy = y - h * i / n;
            Cut(
                c,
                Poly(
                    8,
                    $"{x - ww / 2} {yy + 4}, {x - ww / 2 + 22} {yy - h / n}, {x + ww / 2 - 22} {yy - h / n}, "
                        + $"{x + ww / 2} {yy + 4}"
                ),
                Tone(col, i % 2 * .07f - .03f),
                lift,
                Prints.Bricks(Tone(col, .2f), 80, 38, .4f)
            );
        }
        Cut(
            c,
            Poly(4, x - w * .15f, y + 4, x - w * .09f, y - h, x + w * .09f, y - h, x + w * .15f, y + 4),
            Tone(col, .22f),
            7,
            Stripes(Tone(col, -.25f), 5, h / n / 3, 90, .55f)
        );
        if (gate)
        {
            Cut(
                c,
                Box(x - w * .13f, y - h * 1.3f, w * .26f, h * .31f, 6),
                Tone(col, .1f),
                8,
                Prints.Bricks(Tone(col, .3f), 60, 30, .4f)
            );
            Cut(c, Box(x - w * .16f, y - h * 1.36f, w * .32f, h * .08f, 6), Tone(col, -.12f), 7);
            Hole(c, Box(x - w * .05f, y - h * 1.22f, w * .1f, h * .22f, 4), "#FFE2A0", 8);
        }
    }
}
