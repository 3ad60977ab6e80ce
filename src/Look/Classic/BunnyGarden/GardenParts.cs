using Corvanta.Look.Games.LetterTracing;

namespace Corvanta.Look.Classic.BunnyGarden;

/// <summary>Bunny, seeds, vegetables and letter furrows of the bunny garden.</summary>
public static partial class GardenParts
{
    /// <summary>Light is pale paper: a ragged halo of two sheets behind whatever shines.</summary>
    public static void Halo(SKCanvas c, float x, float y, float r, string col = "#F9DB8C", float lift = 3)
    {
        Cut(c, Star(x, y, r, 18, .86f, -84, 5), col, lift);
        Cut(c, Star(x, y, r * .74f, 14, .88f, -80, 5), Tone(col, .45f), lift * .7f);
    }

    /// <summary>
    /// Pose.Shell = fur; costumes: "spots" "super" "" (several may stand in one text). Ears are joints "earL",
    /// "earR".
    /// </summary>
    public static readonly Figure Bunny = MakeBunny();
    public static readonly string[] Names = ["Cauliflower", "Clovers", "Flowers", "Grass", "Kale", "Radish"];

    /// <summary>One plant, its foot at (x, y); stage 0 seed, 1 sprout, 2 young, 3 grown. 20 × 35.</summary>
    public static void Veg(SKCanvas c, int kind, int stage, float x, float y, float s, float rot = 0) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                if (stage == 0)
                {
                    Cut(c, D("M0 -24 Q18 -4 0 12 Q-18 -4 0 -24Z"), kind % 2 == 0 ? Colour.Marigold : Colour.Cream, 3);
                    return;
                }
                void Leaf(float r, float l, float w, string col) =>
                    Cut(
                        c,
                        Move(
                            D($"M0 4 C{w} {-l * .25f} {w} {-l * .8f} 0 {-l} C{-w} {-l * .8f} {-w} {-l * .25f} 0 4Z"),
                            0,
                            0,
                            1,
                            r
                        ),
                        col,
                        3,
                        (q, b) => Ink(q, Move(D($"M0 0 V{-l * .8f}"), 0, 0, 1, r), Tone(col, .4f), 2.6f, .6f)
                    );
                if (stage == 1)
                {
                    Leaf(-38, 34, 12, Colour.Leaf);
                    Leaf(38, 30, 12, Tone(Colour.Leaf, .2f));
                    return;
                }
                float g = stage == 2 ? .62f : 1;
                c.Scale(g);
                switch (kind)
                {
                    case 0:
                        foreach (float r in new[] { -62f, 62f, -30f, 30f })
                            Leaf(r, 74, 26, MathF.Abs(r) > 40 ? Colour.Moss : Colour.Leaf);
                        Cut(c, Leafy(0, -34, 36, 30, 9, 3), Colour.Cream, 5, Dots(Colour.Sand, 4, 14, .8f));
                        break;
                    case 1:
                        Cut(c, Strip(D("M0 0 Q6 -22 0 -40"), 6), Colour.Moss, 2);
                        foreach (float r in new[] { 0f, 120f, 240f })
                            Cut(
                                c,
                                Move(
                                    D(
                                        "M0 4 C-16 -12 -34 -22 -26 -40 Q-16 -52 0 -38 Q16 -52 26 -40 C34 -22 16 -12 0 4Z"
                                    ),
                                    0,
                                    -44,
                                    .82f,
                                    r
                                ),
                                r == 0 ? Tone(Colour.Leaf, .16f) : Colour.Leaf,
                                3
                            );
                        break;
                    case 2:
                        Cut(c, Strip(D("M0 0 Q5 -28 0 -52"), 6), Colour.Moss, 2);
                        Leaf(56, 36, 12, Colour.Leaf);
                        Leaf(-56, 32, 12, Colour.Leaf);
                        Cut(c, Scallop(0, -62, 29, 7, .18f), Colour.Coral, 5);
                        Cut(c, Oval(0, -62, 11), Colour.Marigold, 2);
                        break;
                    case 3:
                        foreach (float r in new[] { -36f, 34f, -16f, 15f, 0f })
                            Leaf(r, 70 - MathF.Abs(r) * .5f, 9, Tone(Colour.Leaf, r % 2 == 0 ? .14f : -.1f));
                        break;
                    case 4:
                        foreach (float r in new[] { -58f, 58f, -28f, 28f, 0f })
                            Cut(
                                c,
                                Move(Leafy(0, -44, 20, 40, 9, 4 + (int)r), 0, 0, 1, r),
                                r == 0 ? Colour.Leaf
                                    : MathF.Abs(r) > 40 ? Colour.Pine
                                    : Colour.Moss,
                                4,
                                (q, b) => Ink(q, Move(D("M0 -8 V-68"), 0, 0, 1, r), Colour.Cream, 3.4f, .6f)
                            );
                        break;
                    default:
                        foreach (float r in new[] { -34f, 34f, 0f })
                            At(c, 0, -40, 1, () => Leaf(r, 58, 15, r == 0 ? Colour.Leaf : Colour.Moss));
                        Cut(
                            c,
                            D(
                                "M0 14 C-8 2 -30 -6 -30 -28 C-30 -48 -14 -52 0 -50 C14 -52 30 -48 30 -28 C30 -6 8 2 0 14Z"
                            ),
                            "#D8476A",
                            5
                        );
                        Cut(c, D("M0 14 C-5 6 -16 0 -20 -6 Q0 2 20 -6 C16 0 5 6 0 14Z"), Colour.Cream, 1);
                        break;
                }
            }
        );

    /// <summary>Packet of seeds; touch target at s = 1: 180 x 240.</summary>
    public static void Packet(SKCanvas c, int kind, float x, float y, float s, float rot = 0, string? col = null) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                string k =
                    col
                    ?? new[] { Colour.Teal, Colour.Rose, Colour.Marigold, Colour.Egg, Colour.Coral, Colour.Lilac }[
                        kind
                    ];
                Cut(
                    c,
                    Poly(
                        5,
                        "-90 -112, -76 -120, -60 -112, -45 -120, -30 -112, -15 -120, 0 -112, 15 -120, 30 -112, "
                            + "45 -120, 60 -112, 76 -120, 90 -112, 88 122, -88 120"
                    ),
                    k,
                    9,
                    Stripes(Tone(k, .22f), 9, 30, 0, .4f)
                );
                Cut(c, Scallop(0, 6, 74, 14, .035f), Colour.Cream, 3);
                Veg(
                    c,
                    kind,
                    3,
                    0,
                    kind == 4 ? 44
                        : kind == 5 ? 48
                        : 50,
                    kind == 4 ? .9f
                        : kind == 5 ? 1.22f
                        : 1.14f
                );
                Fill(c, Box(-89, -92, 178, 6, 2), Tone(k, -.3f), .5f);
            }
        );

    /// <summary>
    /// The word in the bed: furrows; finished letters grow, the present one carries seeds. at = letters traced +
    /// part of the present letter. Returns the tip of the trail.
    /// </summary>
    public static SKPoint Rows(
        SKCanvas c,
        string t,
        float x,
        float y,
        float xh,
        float at,
        int kind,
        int stage = 3,
        string furrow = "#4B2C33"
    )
    {
        var tip = new SKPoint();
        var all = LetterPen.Lay(t, x, y, xh, .6f);
        float W = xh * .3f;
        Hole(
            c,
            Join(all.Select(l => Strip(l, W)).ToArray()),
            furrow,
            9,
            () => Flecks("#7D5143", 420, 7)(c, new SKRect(x - 900, y - xh * 1.8f, x + 900, y + xh))
        );
        int i = 0;
        var plants = new List<(float x, float y, int st, float r)>();
        var seeds = new List<SKPoint>();
        for (int n = 0; n < t.Length; n++)
        {
            int m = Strokes.Letter.All[t[n]].Strokes.Count;
            float part = Math.Clamp(at - n, 0, 1) * m;
            for (int k = 0; k < m; k++, i++)
            {
                using var pm = new SKPathMeasure(all[i]);
                float L = pm.Length;
                float gap = W * .62f;
                int q = Math.Max(1, (int)(L / gap));
                for (int j = 0; j <= q; j++)
                {
                    float u = (float)j / q;
                    pm.GetPosition(L * u, out var p);
                    if (part >= m)
                        plants.Add((p.X, p.Y, stage, MathF.Sin(j * 2.3f + i) * 9));
                    else if (part > 0 && u <= part - k)
                        plants.Add((p.X, p.Y, 1, 0));
                    else if (part > 0)
                        seeds.Add(p);
                }
                if (part < m && part - k is > 0 and <= 1)
                {
                    pm.GetPosition(L * (part - k), out tip);
                }
            }
        }
        foreach (var p in seeds)
        {
            Cut(
                c,
                D($"M{p.X} {p.Y - 17} Q{p.X + 13} {p.Y} {p.X} {p.Y + 15} Q{p.X - 13} {p.Y} {p.X} {p.Y - 17}Z"),
                Colour.Cream,
                3,
                null,
                .3f
            );
        }
        foreach (var p in plants.OrderBy(p => p.y))
            Veg(c, kind, p.st, p.x, p.y + xh * .07f, xh * (p.st == 1 ? .0034f : .0026f), p.r);
        return tip;
    }

    /// <summary>What the finger drags: a sprouting seed with a face. 110 × 170.</summary>
    public static void Sprout(SKCanvas c, float x, float y, float s, Pose p) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(
                    c,
                    D("M0 -64 C54 -34 66 14 40 44 C22 62 -22 62 -40 44 C-66 14 -54 -34 0 -64Z"),
                    Colour.Marigold,
                    9,
                    Stripes(Tone(Colour.Marigold, -.18f), 4, 18, 0, .5f)
                );
                Faces.Face(c, 0, 6, 11, p, 1.8f, 1.7f);
                Cut(c, Strip(D("M0 -60 Q-4 -78 2 -90"), 8), Colour.Moss, 2);
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        D($"M2 -88 C{k * 16} -112 {k * 46} -112 {k * 54} -96 C{k * 40} -74 {k * 16} -76 2 -88Z"),
                        k < 0 ? Colour.Leaf : Tone(Colour.Leaf, .2f),
                        4
                    );
            }
        );

    /// <summary>Watering can; pour 0..1 tilts it and lets drops fall. 290 × 190.</summary>
    public static void Can(SKCanvas c, float x, float y, float s, float pour = 0, string col = Colour.Teal)
    {
        At(
            c,
            x,
            y,
            s,
            -34 * pour,
            () =>
            {
                Cut(c, Strip(D("M62 -64 C128 -90 138 10 74 12"), 15), Tone(col, -.25f), 4);
                Cut(c, D("M-60 10 L-142 -74 L-126 -92 L-52 -36Z"), Tone(col, -.12f), 5);
                Cut(c, Poly(7, -166, -66, -128, -110, -112, -96, -150, -52), Colour.Marigold, 4);
                Cut(c, Poly(12, -66, -86, 66, -86, 78, 56, -78, 56), col, 8, Dots(Colour.Cream, 6, 32, .75f));
                Cut(c, Box(-72, -98, 144, 22, 9), Tone(col, .2f), 4);
                Cut(c, Strip(D("M-34 -96 Q0 -150 36 -96"), 13), Tone(col, -.25f), 4);
            }
        );
        if (pour > 0)
            for (int i = 0; i < 9; i++)
                Cut(
                    c,
                    Move(
                        D("M0 -15 Q12 4 0 12 Q-12 4 0 -15Z"),
                        x - (170 + i % 3 * 27) * s,
                        y + (10 + i / 3 * 52 + i % 3 * 16) * s,
                        s
                    ),
                    Colour.Egg,
                    3,
                    null,
                    .2f
                );
    }

    /// <summary>
    /// Seed menu: a shed with six packets on two boards; `lit` = packet that is lifted (-1 none). Middle of its
    /// sill at (x, y), 1000 wide with open doors. 1000 × 1010.
    /// </summary>
    /// <param name="isFull">Otherwise whoever opens it puts the packets on its boards.</param>
    public static void Shed(
        SKCanvas c,
        float x,
        float y,
        float s,
        int lit = -1,
        string wood = "#7C8A56",
        bool isFull = true
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 1000, .5f);
                Cut(
                    c,
                    Poly(10, -420, 4, -420, -690, 0, -950, 420, -690, 420, 4),
                    wood,
                    16,
                    Stripes(Tone(wood, -.18f), 5, 62, 0, .6f)
                );
                Cut(c, Strip(D("M-474 -660 L0 -956 L474 -660"), 48), "#B5563F", 12, Stripes("#C97055", 9, 34, 0, .5f));
                Cut(c, Scallop(0, -796, 62, 14, .04f), Colour.Cream, 6);
                Veg(c, 5, 3, 0, -762, .98f);
                Cut(c, Box(-372, -704, 744, 690, 12), Colour.Cream, 6);
                Hole(
                    c,
                    Box(-346, -678, 692, 642, 6),
                    "#F6D999",
                    18,
                    () =>
                    {
                        Stripes("#F0C97E", 8, 86, 0, .45f)(c, new SKRect(-360, -700, 360, 0));
                        foreach (float b in new[] { -370f, -52f })
                        {
                            Cut(c, Box(-360, b, 720, 28, 4), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
                        }
                    }
                );
                if (lit >= 0)
                    Halo(c, -226 + lit % 3 * 226, (lit < 3 ? -512 : -194) - 18, 172, Colour.Marigold, 5);
                foreach (int i in Enumerable.Range(0, isFull ? 6 : 0).OrderBy(i => i == lit))
                {
                    bool up = i == lit;
                    float px = -226 + i % 3 * 226;
                    float py = (i < 3 ? -512 : -194) - (up ? 18 : 0);
                    Packet(c, i, px, py, up ? 1.22f : 1.12f, up ? -5 : i % 2 * 3 - 1.5f);
                }
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(
                        c,
                        Poly(6, k * 372, -704, k * 372, -14, k * 500, 22, k * 500, -742),
                        Tone(wood, .2f),
                        13,
                        Stripes(Tone(wood, -.05f), 4, 32, 0, .6f)
                    );
                    foreach (float b in new[] { -600f, -110f })
                        Cut(c, Poly(3, k * 374, b, k * 374, b + 30, k * 496, b + 34, k * 496, b - 4), Colour.Kraft, 4);
                    Brad(c, k * 480, -350, 12);
                }
                Cut(c, Box(-400, -24, 800, 34, 8), Colour.Kraft, 8, Wood(Colour.Bark, 9, .4f));
            }
        );
}
