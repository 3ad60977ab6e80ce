namespace Corvanta.Look.Classic.PandaStack;

/// <summary>Panda block game: panda, 23 block shapes in 9 colour sets, bamboo, shelf.</summary>
public static class BambooParts
{
    public static readonly Figure Panda = MakePanda();

    /// <summary>300 high, feet at (0, 0). Joints: body, legL, legR, armL, armR, head.</summary>
    static Figure MakePanda()
    {
        const string k = "#40335A";
        const string w = "#FFF6E6";
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q6 34 0 66"), 44), k, 4);
            Cut(c, Oval(0, 74, 15, 12), Colour.Rose, 1.5f);
            Brad(c, 0, 0, 5);
        }
        void Leg(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 -34 V-16"), 58), Tone(k, .06f), 5);
            Cut(c, Oval(0, -12, 20, 15), Colour.Rose, 2);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("legL", "root", -48, -8, 1, Leg)
            .Add("legR", "root", 48, -8, 2, Leg)
            .Add(
                "body",
                "root",
                0,
                -26,
                0,
                (c, p) =>
                {
                    Cut(c, Blob(0, -140, 62, -122, 92, -54, 62, 10, 0, 20, -62, 10, -92, -54, -62, -122), w, 7);
                    Cut(c, D("M-72 -108 Q0 -70 72 -108 Q84 -136 50 -146 H-50 Q-84 -136 -72 -108Z"), k, 4);
                    Cut(
                        c,
                        Poly(6, -40, -104, 40, -104, 14, -62, 0, -44, -14, -62),
                        Colour.Coral,
                        4,
                        Dots(Colour.Cream, 3, 15, .7f)
                    );
                }
            )
            .Add("armL", "body", -76, -104, 3, Arm, 28)
            .Add("armR", "body", 76, -104, 4, Arm, -28)
            .Add(
                "head",
                "body",
                0,
                -112,
                5,
                (c, p) =>
                {
                    foreach (int j in new[] { -1, 1 })
                    {
                        Cut(c, Oval(j * 80, -136, 34, 33), k, 5);
                        Cut(c, Oval(j * 79, -132, 17), Colour.Plum, 2);
                    }
                    Cut(c, Blob(0, -156, 74, -142, 118, -70, 82, -4, 0, 10, -82, -4, -118, -70, -74, -142), w, 8);
                    float x = p.Lx * 8;
                    float y = p.Ly * 6;
                    foreach (int j in new[] { -1, 1 })
                    {
                        Cut(c, Move(Oval(0, 0, 29, 35), x + j * 46, y - 68, 1, j * 24), "#A491BC", 2);
                        Faces.Blush(c, x + j * 78, y - 34, 14);
                        Faces.Eye(c, x + j * 43, y - 68, 17, p.Eyes);
                    }
                    Cut(c, Oval(x, y - 34, 34, 25), Tone(w, -.05f), 2);
                    Faces.Lips(c, x, y - 24, 15, p.Mouth);
                    Cut(c, Blob(x - 15, y - 48, x, y - 54, x + 15, y - 48, x, y - 36), Colour.Ink, 2, null, .2f);
                }
            );
    }

    /// <summary>Corners in cells, from the lower left; all shapes are convex.</summary>
    public static readonly float[][] Shapes =
    [
        [0, 0, 1, 0, 1, 1, 0, 1],
        [0, 0, 2, 0, 2, 1, 0, 1],
        [0, 0, 3, 0, 3, 1, 0, 1],
        [0, 0, 4, 0, 4, 1, 0, 1],
        [0, 0, 1, 0, 1, 2, 0, 2],
        [0, 0, 1, 0, 1, 3, 0, 3],
        [0, 0, 2, 0, 2, 2, 0, 2],
        [0, 0, 1, 0, 0, 1],
        [0, 0, 1, 0, 1, 1],
        [0, 0, 1, 1, 0, 1],
        [1, 0, 1, 1, 0, 1],
        [0, 0, 2, 0, 0, 2],
        [0, 0, 2, 0, 2, 2],
        [0, 0, 2, 0, 1, 1],
        [0, 0, 1, 0, .5f, 1],
        [0, 0, 2, 0, 1, 2],
        [0, 0, 3, 0, 2, 1, 1, 1],
        [1, 0, 2, 0, 3, 1, 0, 1],
        [0, 0, 2, 0, 1, 1, 0, 1],
        [0, 0, 2, 0, 2, 1, 1, 1],
        [0, 0, 1, 0, 2, 1, 0, 1],
        [1, 0, 2, 0, 2, 1, 0, 1],
        [0, 0, 1, 0, 2, 1, 1, 1],
    ];
    public static readonly (string Col, int Print)[] ColourSets =
    [
        (Colour.Coral, 0),
        (Colour.Marigold, 1),
        (Colour.Teal, 2),
        (Colour.Lilac, 0),
        ("#EE8A4A", 3),
        (Colour.Leaf, 1),
        (Colour.Rose, 2),
        (Colour.Egg, 3),
        (Colour.Plum, 1),
    ];

    static Print BlockPrint(string col, int k)
    {
        string t = Tone(col, .34f);
        return k switch
        {
            0 => Dots(t, 6, 36, .7f),
            1 => Stripes(t, 8, 30, 45, .55f),
            2 => Leaves(t, 46, .7f),
            _ => Wood(Tone(col, -.3f), 15, .35f),
        };
    }

    /// <summary>
    /// Block of shape k; (x, y) = lower left corner, cell = pixels per cell. turn in degrees round the middle.
    /// </summary>
    public static void Piece(
        SKCanvas c,
        int k,
        float x,
        float y,
        float cell,
        int set,
        float turn = 0,
        float lift = 7,
        bool glow = false
    )
    {
        var a = Shapes[k];
        float w = 0;
        float h = 0;
        float mx = 0;
        float my = 0;
        int n = a.Length / 2;
        for (int i = 0; i < n; i++)
        {
            w = MathF.Max(w, a[2 * i]);
            h = MathF.Max(h, a[2 * i + 1]);
            mx += a[2 * i] / n;
            my += a[2 * i + 1] / n;
        }
        var p = new float[a.Length];
        var q = new float[a.Length];
        for (int i = 0; i < n; i++)
        {
            p[2 * i] = (a[2 * i] - w / 2) * cell;
            p[2 * i + 1] = (h / 2 - a[2 * i + 1]) * cell;
            q[2 * i] = (a[2 * i] - w / 2) * cell;
            q[2 * i + 1] = p[2 * i + 1];
            float cx = (mx - w / 2) * cell;
            float cy = (h / 2 - my) * cell;
            float kx = 1 - 30f / (w * cell);
            float ky = 1 - 30f / (h * cell);
            q[2 * i] = cx + (q[2 * i] - cx) * kx;
            q[2 * i + 1] = cy + (q[2 * i + 1] - cy) * ky;
        }
        At(
            c,
            x + w * cell / 2,
            y - h * cell / 2,
            1,
            turn,
            () =>
            {
                var b = Poly(11, p);
                if (glow)
                    Cut(c, Strip(b, 24), "#FFF3CF", 4);
                string col = ColourSets[set].Col;
                Cut(c, b, col, lift, null, .7f);
                Cut(c, Poly(8, q), Tone(col, .12f), 1.5f, BlockPrint(col, ColourSets[set].Print), .5f);
            }
        );
    }

    /// <summary>Bamboo cane with joints.</summary>
    public static void Cane(
        SKCanvas c,
        float x,
        float y0,
        float y1,
        float w,
        string col = "#7FA85A",
        float lift = 7,
        float lean = 0
    )
    {
        int n = Math.Max(1, (int)((y1 - y0) / (w * 3.4f)));
        float h = (y1 - y0) / n;
        for (int i = 0; i < n; i++)
        {
            float y = y0 + i * h;
            float o = lean * (1 - (float)i / n);
            float o2 = lean * (1 - (float)(i + 1) / n);
            Cut(
                c,
                Poly(
                    w * .22f,
                    $"{x + o - w / 2} {y + 3}, {x + o + w / 2} {y + 3}, {x + o2 + w / 2} {y + h - 3}, "
                        + $"{x + o2 - w / 2} {y + h - 3}"
                ),
                Tone(col, i % 2 * .06f),
                lift,
                (k, b) =>
                {
                    Fill(k, Box(b.Left + w * .16f, b.Top, w * .2f, b.Height, 4), Colour.Cream, .25f);
                }
            );
            Cut(c, Box(x + o - w * .58f, y - 5, w * 1.16f, 11, 5), Tone(col, -.2f), 3);
        }
    }

    /// <summary>Clump of leaves the panda wants; (x, y) = middle, w = width. eaten 0..1.</summary>
    public static void Clump(SKCanvas c, float x, float y, float w, float eaten = 0)
    {
        int n = (int)(w / 26 * (1 - eaten));
        Cut(c, Strip(Line(x - w / 2, y - 30, x, y - 14, x + w / 2, y - 34), 15), "#7FA85A", 5);
        for (int i = 0; i < n; i++)
        {
            float t = (i + .5f) / (w / 26);
            float a = -52 + i * 47 % 104;
            Cut(
                c,
                Move(Faces.Feather(106 + i * 29 % 40, 21), x - w / 2 + t * w, y - 24, 1, a),
                i % 3 == 0 ? Tone(Colour.Leaf, .22f)
                    : i % 3 == 1 ? Colour.Leaf
                    : Colour.Moss,
                5,
                Stripes(Tone(Colour.Moss, -.2f), 2, 40, 0, .3f)
            );
        }
    }

    /// <summary>Shelf rack for 3 to 6 kinds of block; counts below. kinds = (shape, set, left).</summary>
    public static void Rack(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        (int k, int set, int left)[] kinds,
        string col = "#8A5A4C"
    )
    {
        int n = kinds.Length;
        float g = h / n;
        Ground(c, x, y + h / 2 + 20, w * 1.1f);
        Cut(c, Box(x - w / 2 - 26, y - h / 2 - 34, w + 52, h + 62, 22), col, 14, Wood(Colour.Ink, 18, .3f, true));
        for (int i = 0; i < n; i++)
        {
            float t = y - h / 2 + i * g;
            Hole(c, Box(x - w / 2, t + 4, w, g - 22, 12), Tone(col, -.45f), 10);
            var s = Shapes[kinds[i].k];
            float bw = 0;
            float bh = 0;
            for (int j = 0; j < s.Length; j += 2)
            {
                bw = MathF.Max(bw, s[j]);
                bh = MathF.Max(bh, s[j + 1]);
            }
            float cell = MathF.Min((w - 90) / bw, (g - 56) / bh);
            cell = MathF.Min(cell, 118);
            if (kinds[i].left > 0)
                Piece(c, kinds[i].k, x - 24 - bw * cell / 2, t + g - 20, cell, kinds[i].set);
            Cut(c, Box(x - w / 2 - 12, t + g - 22, w + 24, 20, 6), Tone(col, .2f), 6, Wood(Colour.Ink, 7, .3f));
            GameParts.LetterDisc(c, kinds[i].left.ToString(), x + w / 2 - 8, t + 44, 34, false, 6);
        }
    }

    /// <summary>A cherry blossom.</summary>
    public static void Blossom(SKCanvas c, float x, float y, float r, string col = "#F3B3B0")
    {
        Cut(c, Scallop(x, y, r, 5, .24f), col, 3);
        Cut(c, Oval(x, y, r * .3f), Colour.Marigold, 1.2f, null, 0);
    }
}
