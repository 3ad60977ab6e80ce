namespace Corvanta.Look.Paper;

/// <summary>
/// Scenery. A hiding place takes `hide`, which draws the bot between its back and front sheets (or inside
/// its hole).
/// </summary>
public static partial class Props
{
    static Print Veins(string col) => Leaves(col, 44, .4f);

    /// <summary>A cloud on two threads. 230 × 110.</summary>
    public static void Cloud(SKCanvas c, float x, float y, float s, float top = -40, string col = Colour.Cream)
    {
        c.Thread(x - 46 * s, top, y - 20 * s);
        c.Thread(x + 40 * s, top, y - 26 * s, x + 34 * s);
        using var _ = c.At(x, y, s);
        c.Cut(
            Join(
                Oval(-58, 4, 46, 34),
                Oval(-14, -22, 52, 46),
                Oval(46, -6, 50, 40),
                Oval(90, 14, 34, 24),
                Box(-96, 4, 214, 34, 17)
            ),
            Tone(col, -.1f),
            9
        );
        c.Cut(
            Join(Oval(-66, 18, 34, 22), Oval(-20, 6, 44, 32), Oval(30, 14, 40, 26), Box(-92, 14, 150, 28, 14)),
            col,
            4
        );
    }

    /// <summary>A sun on a thread.</summary>
    public static void Sun(SKCanvas c, float x, float y, float r, float top = -40)
    {
        if (top < y)
            c.Thread(x, top, y - r);
        c.Cut(Star(x, y, r * 1.5f, 16, .78f, -84, 6), Tone(Colour.Marigold, .25f), 8);
        c.Cut(
            Oval(x, y, r),
            Colour.Marigold,
            4,
            (k, b) =>
            {
                for (int i = 3; i > 0; i--)
                    k.Ink(Oval(x, y, r * i * .27f), Colour.Cream, 3, .35f);
            }
        );
    }

    /// <summary>A palm. 370 × 460.</summary>
    public static void Palm(SKCanvas c, float x, float y, float s, string leaf, string trunk = Colour.Bark)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 90);
        c.Cut(
            D("M-22 4 Q4 -140 -26 -300 L8 -306 Q42 -150 26 4Z"),
            trunk,
            6,
            Stripes(Tone(trunk, -.3f), 6, 30, 90, .6f)
        );
        foreach (
            var (r, l) in new[]
            {
                (76f, 190f),
                (-76f, 180f),
                (112f, 200f),
                (-112f, 196f),
                (150f, 170f),
                (-150f, 176f),
                (20f, 120f),
            }
        )
            c.Cut(Move(Faces.Feather(l, 44), -8, -304, 1, r), Tone(leaf, r * .0012f), 6);
    }

    /// <summary>A tree: round, fir or leaf-shaped. 250 × 320.</summary>
    public static void Tree(
        SKCanvas c,
        float x,
        float y,
        float s,
        string leaf = Colour.Moss,
        int kind = 0,
        string trunk = Colour.Bark
    )
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 110);
        c.Cut(
            D("M-17 4 Q-8 -60 -13 -150 L14 -150 Q8 -60 22 4 Q4 -4 -17 4Z"),
            trunk,
            5,
            Wood(Colour.Ink, 9, .25f, true)
        );
        c.Cut(Strip(D("M2 -96 Q28 -110 42 -146"), 9), trunk, 2);
        if (kind == 0)
        {
            c.Cut(Leafy(36, -200, 74, 76, 8, 3), Tone(leaf, -.2f), 6, Veins(Tone(leaf, .2f)));
            c.Cut(Leafy(-26, -222, 84, 86, 9, 5), leaf, 8, Veins(Tone(leaf, .4f)));
            c.Cut(Leafy(-42, -206, 46, 44, 7, 9), Tone(leaf, .2f), 5, Veins(Tone(leaf, -.2f)));
        }
        else if (kind == 1)
            for (int i = 0; i < 4; i++)
            {
                float w = 104 - i * 21;
                float yy = -84 - i * 58;
                c.Cut(
                    Poly(8, -w, yy, -w * .5f, yy + 12, 0, yy + 2, w * .45f, yy + 13, w, yy - 3, 3, yy - 98),
                    Tone(leaf, -.1f + i * .1f),
                    7,
                    Stripes(Tone(leaf, .35f), 2.5f, 18, 0, .3f)
                );
            }
        else
        {
            c.Cut(
                D("M0 -330 C58 -280 78 -180 40 -118 C20 -92 -24 -92 -42 -118 C-78 -180 -56 -280 0 -330Z"),
                leaf,
                8,
                (k, b) =>
                {
                    k.Ink(
                        D(
                            "M0 -310 V-96 M0 -250 L28 -276 M0 -250 L-28 -274 M0 -200 L42 -232 M0 -200 L-42 -230 M0 -150 L42 -180 M0 -150 L-42 -180"
                        ),
                        Tone(leaf, .45f),
                        4,
                        .6f
                    );
                }
            );
        }
    }

    /// <summary>A flowering bush; hide draws who sits in it. 290 × 170.</summary>
    public static void Bush(SKCanvas c, float x, float y, float s, string col = Colour.Leaf, Action? hide = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 250);
        c.Cut(And(Leafy(4, -30, 126, 104, 10, 4), Box(-118, -300, 244, 304, 40)), Tone(col, -.28f), 6, Veins(col));
        hide?.Invoke();
        c.Cut(And(Leafy(-66, -8, 84, 66, 9, 8), Box(-146, -300, 166, 308, 34)), col, 7, Veins(Tone(col, .4f)));
        c.Cut(
            And(Leafy(66, -2, 80, 58, 8, 12), Box(-14, -300, 158, 312, 34)),
            Tone(col, .14f),
            7,
            Veins(Tone(col, -.25f))
        );
        for (int i = 0; i < 5; i++)
        {
            float a = -100 + i * 52;
            float b = -30 - (i * 37 % 22);
            c.Cut(Scallop(a, b, 9, 5, .2f), i % 2 == 0 ? Colour.Cream : Colour.Rose, 2);
            c.Cut(Oval(a, b, 3.4f), Colour.Marigold, .6f, null, 0);
        }
    }

    /// <summary>An old tree; hide draws who sits in its hollow. 570 × 650.</summary>
    public static void Hollow(SKCanvas c, float x, float y, float s, Action? hide = null, string inside = "#3A2540")
    {
        using var _ = c.At(x, y, s); // old tree with a hollow
        c.Ground(0, 0, 300);
        var t = D(
            "M-132 6 Q-86 -22 -92 -140 Q-96 -270 -128 -372 L-84 -368 Q-62 -420 -58 -470 L56 -480 Q54 -430 76 -376 L118 -404 Q92 -290 98 -150 Q104 -30 146 4 Q96 -8 66 8 Q10 -12 -40 10 Q-84 -6 -132 6Z"
        );
        c.Cut(t, Colour.Bark, 10, Wood(Colour.Ink, 17, .32f, true));
        c.Cut(
            Blob(0, -270, 58, -236, 72, -160, 54, -86, 0, -62, -56, -88, -72, -160, -56, -238),
            Tone(Colour.Kraft, -.06f),
            4,
            Wood(Colour.Bark, 12, .5f)
        );
        using (
            c.InHole(Blob(0, -248, 44, -220, 55, -160, 42, -100, 0, -82, -44, -102, -55, -160, -44, -222), inside, 13)
        )
            hide?.Invoke();
        c.Cut(Leafy(96, -470, 176, 108, 10, 21), Tone(Colour.Moss, -.2f), 10, Veins(Colour.Moss));
        c.Cut(Leafy(-78, -478, 186, 124, 11, 6), Colour.Moss, 12, Veins(Colour.Leaf));
        c.Cut(Leafy(66, -540, 128, 80, 9, 15), Tone(Colour.Moss, .16f), 8, Veins(Colour.Pine));
        c.Cut(Leafy(-104, -508, 110, 66, 9, 2), Tone(Colour.Leaf, -.06f), 8, Veins(Colour.Moss));
    }

    /// <summary>A mushroom; hide draws who stands behind it. 220 × 200.</summary>
    public static void Mushroom(SKCanvas c, float x, float y, float s, string cap = Colour.Coral, Action? hide = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 120);
        hide?.Invoke();
        c.Cut(
            D("M-34 4 Q-22 -50 -28 -96 L30 -96 Q24 -44 40 3 Q4 12 -34 4Z"),
            Colour.Cream,
            5,
            Stripes(Colour.Sand, 4, 12, 0, .7f)
        );
        c.Cut(D("M-62 -84 Q0 -66 66 -86 L44 -100 H-40Z"), Tone(Colour.Cream, -.22f), 3);
        c.Cut(
            D("M-108 -84 Q-112 -176 0 -190 Q116 -176 108 -86 Q58 -74 2 -78 Q-60 -72 -108 -84Z"),
            cap,
            8,
            (k, b) =>
            {
                foreach (
                    var (a, q, r) in new[]
                    {
                        (-62f, -120f, 17f),
                        (-8f, -150f, 22f),
                        (52f, -114f, 15f),
                        (84f, -140f, 11f),
                        (-30f, -92f, 9f),
                    }
                )
                    k.Fill(Oval(a, q, r, r * .84f), Colour.Cream, .95f);
            }
        );
    }

    /// <summary>A striped tent; hide draws who looks out. 350 × 320.</summary>
    public static void Tent(SKCanvas c, float x, float y, float s, Action? hide = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 330);
        c.Cut(Strip(D("M-6 -262 L14 -226 M22 -264 L2 -226"), 9), Colour.Kraft, 2);
        c.Cut(Poly(8, 8, -238, 172, 2, -152, 4), "#3A2540", 6);
        hide?.Invoke();
        c.Cut(
            D("M6 -240 Q-60 -120 -166 4 L-60 6 Q-20 -70 8 -238Z"),
            Colour.Marigold,
            7,
            Stripes(Colour.Cream, 18, 46, 24, .85f)
        );
        c.Cut(
            D("M6 -240 Q70 -120 186 4 L76 6 Q34 -80 6 -238Z"),
            Tone(Colour.Marigold, -.12f),
            7,
            Stripes(Colour.Cream, 18, 46, -24, .8f)
        );
        c.Cut(Strip(D("M8 -262 V-306"), 6), Colour.Kraft, 2);
        c.Cut(Poly(3, 11, -308, 62, -292, 11, -274), Colour.Coral, 3);
    }

    /// <summary>Three rocks; hide draws who sits behind them. 230 × 130.</summary>
    public static void Rocks(SKCanvas c, float x, float y, float s, Action? hide = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 220);
        c.Cut(Poly(22, -50, 2, -40, -96, 10, -126, 66, -104, 92, 2), "#8F86A8", 6, Flecks(Colour.Lilac, 30, 5));
        hide?.Invoke();
        c.Cut(Poly(20, -116, 4, -106, -52, -64, -82, -16, -60, 8, 4), "#A79CBB", 7, Flecks(Colour.Cream, 26, 5));
        c.Cut(Poly(16, 6, 6, 24, -42, 70, -56, 116, -30, 122, 6), "#9A8FB2", 6, Flecks(Colour.Cream, 20, 4));
        c.Cut(Blob(-108, -44, -66, -86, -14, -62, -40, -56, -62, -66, -84, -40), Colour.Leaf, 3);
    }

    /// <summary>A basket; hide draws who sits in it. 190 × 180.</summary>
    public static void Basket(SKCanvas c, float x, float y, float s, Action? hide = null)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 180);
        c.Cut(Strip(D("M-74 -96 Q0 -230 76 -96"), 13), Tone(Colour.Kraft, -.2f), 4);
        c.Cut(Oval(0, -96, 84, 17), "#4A2D3E", 2);
        hide?.Invoke();
        c.Cut(D("M-88 -98 Q0 -76 88 -98 L68 2 Q0 12 -66 2Z"), Colour.Kraft, 7, Check(Colour.Bark, 22, .45f));
        c.Cut(Strip(D("M-88 -96 Q0 -74 88 -96"), 14), Tone(Colour.Kraft, .2f), 3, Stripes(Colour.Bark, 4, 14, 24, .5f));
    }

    /// <summary>A letter box on a post. 150 × 240.</summary>
    public static void PostBox(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 80);
        c.Cut(Box(-9, -130, 18, 134, 4), Colour.Kraft, 4, Wood(Colour.Bark, 6, .4f, true));
        c.Cut(D("M-64 -124 V-178 Q-64 -216 -22 -216 H34 Q70 -214 70 -176 V-124Z"), Colour.Teal, 7);
        c.Hole(D("M-52 -134 V-176 Q-50 -204 -22 -204 Q8 -202 8 -176 V-134Z"), "#2E2446", 6);
        c.Cut(Strip(D("M48 -168 V-228"), 7), Colour.Cream, 2);
        c.Cut(Box(48, -236, 34, 22, 3), Colour.Coral, 2);
    }

    /// <summary>
    /// Example of a ten-minute prop: shadow on the ground, three overlapping sheets, one print, one bright
    /// accent. 190 × 190.
    /// </summary>
    public static void Blocks(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 230);
        void Block(float bx, float by, float r, string col, string t)
        {
            c.Save();
            c.Translate(bx, by);
            c.RotateDegrees(r);
            c.Cut(Poly(7, -44, -88, 44, -88, 44, 0, -44, 0), col, 6, Wood(Colour.Bark, 12, .18f));
            c.Cut(Poly(5, -31, -75, 31, -75, 31, -13, -31, -13), Colour.Cream, 2);
            c.Word(t, 0, -22, 58, Tone(col, -.2f));
            c.Restore();
        }
        Block(-48, 0, 0, Colour.Coral, "b");
        Block(50, 2, 3, Colour.Marigold, "c");
        Block(-4, -89, -6, Colour.Teal, "a");
    }

    /// <summary>A flower on its stalk. 50 × 60.</summary>
    public static void Flower(SKCanvas c, float x, float y, float s, string col)
    {
        using var _ = c.At(x, y, s);
        c.Cut(Strip(D("M0 0 Q4 -18 0 -34"), 5), Colour.Pine, 2);
        c.Cut(D("M1 -8 Q18 -26 28 -16 Q18 -4 1 -8Z"), Colour.Leaf, 2);
        c.Cut(Scallop(0, -42, 17, 6, .2f), col, 4);
        c.Cut(Oval(0, -42, 6.5f), col == Colour.Marigold ? Colour.Coral : Colour.Marigold, 1.5f, null, 0);
    }

    /// <summary>A tuft of n blades. 95 × 80.</summary>
    public static void Grass(SKCanvas c, float x, float y, float s, string col = Colour.Moss, int n = 5)
    {
        using var _ = c.At(x, y, s);
        for (int i = 0; i < n; i++)
        {
            float a = (i - n / 2f + .5f) * 17;
            float h = 46 + (i * 31 % 34);
            float b = a * .9f;
            c.Cut(
                D($"M{a - 8} 4 Q{a - 2} {-h * .5f} {a + b * .5f} {-h} Q{a + 12} {-h * .4f} {a + 9} 4Z"),
                Tone(col, -.1f + i % 3 * .12f),
                3,
                null,
                .5f
            );
        }
    }

    /// <summary>A fern frond leaning by rot. 220 × 370.</summary>
    public static void Fern(SKCanvas c, float x, float y, float s, float rot, string col, float lift = 10, int n = 9)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        c.Scale(s);
        for (int i = 0; i < n; i++)
        {
            float t = i / (float)n;
            float yy = -40 - t * 300;
            float l = 110 * (1 - t * .75f);
            foreach (int k in new[] { -1, 1 })
            {
                c.Cut(
                    D(
                        $"M0 {yy} Q{k * l * .5f} {yy - 46} {k * l} {yy - 34 - l * .2f} Q{k * l * .55f} {yy + 8} 0 {yy + 12}Z"
                    ),
                    Tone(col, i % 2 * .06f),
                    lift * .5f
                );
            }
        }
        c.Cut(Strip(D("M0 10 Q8 -180 0 -350"), 9), Tone(col, .12f), lift * .3f);
        c.Restore();
    }

    /// <summary>A large dark leaf for the frame. 150 × 340.</summary>
    public static void BigLeaf(SKCanvas c, float x, float y, float s, float rot, string col, float lift = 14)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        c.Scale(s);
        c.Cut(
            D("M0 10 C-100 -60 -96 -230 0 -330 C92 -230 104 -70 0 10Z"),
            col,
            lift,
            (k, b) =>
                k.Ink(
                    D(
                        "M0 0 V-310 M0 -70 L-52 -120 M0 -70 L54 -122 M0 -140 L-60 -196 M0 -140 L60 -196 M0 -212 L-36 -250 M0 -212 L38 -252"
                    ),
                    Tone(col, .22f),
                    5,
                    .7f
                )
        );
        c.Restore();
    }
}
