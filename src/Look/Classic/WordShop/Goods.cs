/*
 * Draws shop goods by name as layered paper shapes. Before All is first read, six shelves of
 * painters are merged into it, each shelf a method that returns a dictionary of lambdas; nothing
 * is painted then. Draw sets place, scale and turn on the canvas and runs the painter for the
 * name. Painters build paths and hand nearly all of them to Paste, directly or through shared
 * pieces such as Leaf, Stem, Box or Heart, and later pieces cover earlier ones. Nothing but All is
 * kept between calls.
 */
namespace Corvanta.Look.Classic.WordShop;

/// <summary>91 goods for the shop. Each stands on (0, 0), about 130 wide and 140 high.</summary>
public static partial class Goods
{
    /// <summary>
    /// Fixes the last argument of Cut at .7 for the goods, so a change here reaches whatever is
    /// pasted; a direct call to Cut, as in Draw, bypasses it.
    /// </summary>
    static void Paste(SKCanvas c, SKPath p, string col, float l = 4, Print? pr = null) => c.Cut(p, col, l, pr, .7f);

    static void Leaf(SKCanvas c, float x, float y, float rot, string col = Colour.Leaf, float l = 40, float w = 14) =>
        Paste(c, Move(Faces.Feather(l, w), x, y, 1, rot), col, 3);

    static void Stem(SKCanvas c, float x, float y) => Paste(c, Strip(D($"M{x} {y} q2 -14 10 -20"), 7), Colour.Bark, 2);

    /// <summary>
    /// Corners are slightly off square: w 92 and h 80 give (-46, -80), (46, -78), (44, 0) and (-44,
    /// 0). The flap covers the top fifth, here down to -64. sign runs last so it lies on top, and
    /// takes no canvas, so the caller's lambda must capture c; null means no sign.
    /// </summary>
    static void Box(SKCanvas c, float w, float h, string col, string top, Action? sign = null, Print? pr = null)
    {
        Paste(c, Poly(5, -w / 2, -h, w / 2, -h + 2, w / 2 - 2, 0, -w / 2 + 2, 0), col, 6, pr);
        Paste(c, Poly(4, -w / 2, -h, w / 2, -h + 2, w / 2, -h * .8f, -w / 2, -h * .8f), top, 2);
        sign?.Invoke();
    }

    /// <summary>
    /// Size is fixed, so sign must fit the label, which spans x -42 to 42 and y -68 to -22. The lid
    /// overlaps the body's top by 6. Here sign is required, and it runs last.
    /// </summary>
    static void Jar(SKCanvas c, string col, string lid, string label, Action sign)
    {
        Paste(c, Craft.Box(-42, -92, 84, 92, 20), col, 6);
        Paste(c, Craft.Box(-40, -114, 80, 28, 8), lid, 4, Dots(Colour.Cream, 4, 17, .8f));
        Paste(c, Craft.Box(-42, -68, 84, 46, 3), label, 2);
        sign();
    }

    static void Tin(SKCanvas c, string col, Action sign)
    {
        Paste(c, Craft.Box(-40, -100, 80, 100, 9), "#C9C3D2", 6, Stripes(Colour.Cream, 3, 12, 90, .5f));
        // One unit wider than the can on both sides, so the wrapper hides its edge; bare metal
        // shows as a band of 16 above and below.
        Paste(c, Craft.Box(-41, -84, 82, 68, 2), col, 3);
        sign();
    }

    static void Bottle(SKCanvas c, float w, float h, string col, string cap, string label, Action? sign = null)
    {
        // Half the neck's width. With w 60 and h 100, n is 12: the sides rise to -56, the
        // shoulders narrow to the neck at -82, and the cap spans -110 to -86, so the bottle stands
        // 10 higher than h. The label fills -50 to -20. w must exceed 20, or the rounded bottom
        // corners cross.
        float n = w * .2f;
        Paste(
            c,
            D(
                $"M{-w / 2} -10 Q{-w / 2} 0 {-w / 2 + 10} 0 H{w / 2 - 10} Q{w / 2} 0 {w / 2} -10 V{-h * .56f} Q{w / 2} {-h * .74f} {n} {-h * .82f} V{-h} H{-n} V{-h * .82f} Q{-w / 2} {-h * .74f} {-w / 2} {-h * .56f}Z"
            ),
            col,
            6
        );
        Paste(c, Craft.Box(-n - 5, -h - 10, n * 2 + 10, 24, 5), cap, 3);
        Paste(c, Craft.Box(-w / 2, -h * .5f, w, h * .3f, 2), label, 2);
        sign?.Invoke();
    }

    /// <summary>
    /// The path reaches about 100 units to each side of its origin, so r / 98 makes r roughly half
    /// the width: r = 14 scales by 1/7 and puts the tip 88 / 7, about 12.6, below y.
    /// </summary>
    static void Heart(SKCanvas c, float x, float y, float r, string col) =>
        Paste(
            c,
            Move(
                D("M0 88 C-60 40 -104 6 -100 -40 C-96 -92 -28 -100 0 -46 C28 -100 96 -92 100 -40 C104 6 60 40 0 88Z"),
                x,
                y,
                r / 98
            ),
            col,
            2
        );

    /// <summary>
    /// This constructor throws on a repeated key, so a name may stand on one shelf only. Such a
    /// clash would fail the type's initialisation, and with it any call to Draw. Lookup is exact,
    /// case and spaces included.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<SKCanvas>> All = new Dictionary<string, Action<SKCanvas>>(
        new[] { FruitAndVegetables(), Bakery(), Dairy(), Larder(), Household(), ToysSchoolClothes() }.SelectMany(
            shelf => shelf
        )
    );

    static Dictionary<string, Action<SKCanvas>> FruitAndVegetables() =>
        new()
        {
            ["apple"] = c =>
            {
                Paste(
                    c,
                    Blob(0, -92, 36, -104, 58, -66, 40, -8, 0, -2, -40, -8, -58, -66, -36, -104),
                    Colour.Coral,
                    6,
                    Flecks(Colour.Marigold, 12, 4)
                );
                Stem(c, 0, -90);
                Leaf(c, 8, -100, -110);
            },
            ["pear"] = c =>
            {
                Paste(
                    c,
                    Blob(0, -128, 26, -112, 34, -76, 54, -38, 36, 0, 0, 4, -36, 0, -54, -38, -34, -76, -26, -112),
                    Tone(Colour.Leaf, .2f),
                    6,
                    Flecks(Colour.Moss, 16, 3)
                );
                Stem(c, 0, -124);
                Leaf(c, 4, -130, -80);
            },
            ["banana"] = c =>
            {
                // One path is used three times, shifted by -8.4, 0 and 8.4 and turned by r. Each
                // using ends before the next fruit, so the turns don't add up.
                foreach (var (x, r, t) in new[] { (-14f, -14f, -.12f), (0f, 0f, 0f), (14f, 14f, .14f) })
                    using (c.At(x * .6f, 0, rot: r))
                        Paste(
                            c,
                            D("M6 -118 Q-70 -70 -50 -6 Q-42 6 -30 -2 Q-34 -60 22 -104Z"),
                            Tone(Colour.Marigold, t),
                            4
                        );
                Paste(c, Craft.Box(-6, -124, 22, 18, 5), Colour.Bark, 3);
            },
            ["orange"] = c =>
            {
                Paste(c, Oval(0, -50, 52, 50), "#EE8A3C", 6, Dots("#F8B070", 3, 17, .7f));
                Paste(c, Star(2, -96, 11, 5, .5f), Colour.Moss, 2);
                Leaf(c, 6, -96, -110);
            },
            ["lemon"] = c =>
            {
                Paste(
                    c,
                    D(
                        "M-66 -40 Q-56 -50 -46 -62 Q0 -100 46 -62 Q56 -48 68 -40 Q56 -30 46 -18 Q0 20 -46 -18 Q-56 -30 -66 -40Z"
                    ),
                    "#F8D659",
                    6,
                    Dots(Colour.Cream, 3, 18, .6f)
                );
                Leaf(c, 34, -70, -130);
            },
            ["grapes"] = c =>
            {
                // Rows hold 4, 3, 2 and 1 grapes. Subtracting (3 - r) / 2f centres each row: row 0
                // gives x -45, -15, 15, 45 and row 3 just 0. With integer division the rows of 4
                // and 2 would sit off centre. (i + r) % 3 steps the tone through .1, .2 and .3, so
                // neighbours in a row differ.
                for (int r = 0; r < 4; r++)
                for (int i = 0; i < 4 - r; i++)
                    Paste(
                        c,
                        Oval((i - (3 - r) / 2f) * 30, -92 + r * 26, 18),
                        Tone(Colour.Plum, .1f + (i + r) % 3 * .1f),
                        3
                    );
                Stem(c, 0, -108);
                Leaf(c, 4, -112, -110, Colour.Moss, 46, 19);
            },
            ["strawberry"] = c =>
            {
                Paste(
                    c,
                    D("M0 0 C-50 -34 -66 -84 -36 -98 Q0 -108 36 -98 C66 -84 50 -34 0 0Z"),
                    Colour.Coral,
                    6,
                    Flecks("#FBE08A", 26, 6)
                );
                Paste(c, Star(0, -98, 40, 6, .42f, -90, 4), Colour.Moss, 3);
            },
            ["melon"] = c =>
            {
                Paste(c, D("M-78 -70 H78 Q70 0 0 0 Q-70 0 -78 -70Z"), Colour.Moss, 6);
                Paste(c, D("M-66 -70 H66 Q58 -12 0 -12 Q-58 -12 -66 -70Z"), Colour.Cream, 2);
                Paste(c, D("M-59 -70 H59 Q52 -20 0 -20 Q-52 -20 -59 -70Z"), Colour.Coral, 2);
                foreach (float x in new[] { -34f, -10f, 14f, 36f })
                    c.Fill(Oval(x, -50 + MathF.Abs(x) % 17, 4, 6), Colour.Ink);
            },
            ["pineapple"] = c =>
            {
                // Order matters: outer leaves first, the upright 180 one last and on top, in its
                // own colour. The fruit is pasted afterwards and hides their roots.
                foreach (var a in new[] { 150f, 210f, 165f, 195f, 180f })
                    Leaf(c, 0, -80, a, a == 180 ? Colour.Leaf : Colour.Moss, 62, 13);
                Paste(
                    c,
                    Blob(0, -92, 40, -78, 46, -40, 34, -4, 0, 0, -34, -4, -46, -40, -40, -78),
                    Colour.Marigold,
                    6,
                    Both(Stripes("#C98A2E", 4, 18, 45, .5f), Stripes("#C98A2E", 4, 18, -45, .5f))
                );
            },
            ["cherries"] = c =>
            {
                Paste(c, Strip(D("M-26 -40 Q-10 -96 14 -112 Q26 -80 30 -36"), 6), Colour.Moss, 2);
                Leaf(c, 14, -112, -80, Colour.Leaf, 50, 17);
                foreach (int j in new[] { -1, 1 })
                {
                    Paste(c, Oval(j * 28, -28, 28), j < 0 ? Colour.Coral : Tone(Colour.Coral, -.2f), 4);
                    c.Fill(Oval(j * 28 - 8, -38, 6, 5), Colour.Cream, .8f);
                }
            },
            ["carrot"] = c =>
            {
                using var _ = c.At(0, -60, rot: 24);
                foreach (var a in new[] { 150f, 180f, 210f })
                    Leaf(c, 0, -34, a, Colour.Moss, 54, 12);
                Paste(
                    c,
                    D("M-26 -34 Q0 -48 26 -34 Q22 30 0 72 Q-22 30 -26 -34Z"),
                    "#EE8A3C",
                    6,
                    Stripes("#D36F28", 4, 20, 86, .5f)
                );
            },
            ["tomato"] = c =>
            {
                Paste(
                    c,
                    Blob(0, -88, 44, -90, 62, -48, 40, -6, 0, 0, -40, -6, -62, -48, -44, -90),
                    Tone(Colour.Coral, -.06f),
                    6
                );
                Paste(c, Star(0, -86, 30, 5, .36f, -90, 3), Colour.Moss, 3);
                Stem(c, 0, -88);
            },
            ["broccoli"] = c =>
            {
                Paste(c, D("M-22 0 Q-14 -30 -34 -60 H34 Q14 -30 22 0Z"), Tone(Colour.Leaf, .3f), 4);
                // Joined first, so the crown has one outline and its dots run on across the four
                // heads. It hides the stalk's top.
                Paste(
                    c,
                    Join(Oval(-38, -72, 32), Oval(38, -72, 32), Oval(0, -96, 38), Oval(0, -66, 36)),
                    Colour.Moss,
                    6,
                    Dots(Colour.Leaf, 5, 17, .8f)
                );
            },
            ["corn"] = c =>
            {
                Paste(
                    c,
                    D("M0 -134 Q34 -110 32 -50 Q28 -4 0 0 Q-28 -4 -32 -50 Q-34 -110 0 -134Z"),
                    Colour.Marigold,
                    5,
                    Dots("#D99828", 5, 14, .7f)
                );
                foreach (int j in new[] { -1, 1 })
                    Paste(
                        c,
                        D($"M0 0 Q{j * 14} -40 {j * 46} -96 Q{j * 66} -30 0 0Z"),
                        j < 0 ? Colour.Leaf : Colour.Moss,
                        4
                    );
            },
            ["potato"] = c =>
            {
                Paste(
                    c,
                    Blob(-58, -40, -30, -76, 24, -70, 62, -46, 44, -8, -6, 0, -46, -10),
                    "#C99A6A",
                    6,
                    Flecks(Colour.Bark, 16, 6)
                );
            },
            ["mushroom"] = c =>
            {
                Paste(c, D("M-20 0 Q-12 -30 -18 -54 H18 Q12 -30 22 0 Q0 6 -20 0Z"), Colour.Cream, 4);
                Paste(c, D("M-62 -50 Q-58 -108 0 -110 Q58 -108 62 -50 Q0 -36 -62 -50Z"), "#C79072", 6);
            },
            ["aubergine"] = c =>
            {
                using var _ = c.At(0, -62, rot: 28);
                Paste(c, Blob(0, -46, 26, -28, 44, 26, 22, 62, -18, 64, -42, 30, -24, -26), Colour.Plum, 6);
                c.Fill(Oval(-16, 14, 8, 20), Colour.Cream, .35f);
                Paste(c, Star(0, -46, 34, 5, .45f, 90, 4), Colour.Moss, 3);
                Stem(c, 0, -52);
            },
            ["pumpkin"] = c =>
            {
                // Listed from the outside in, so the middle rib is pasted last and overlaps its
                // neighbours.
                foreach (
                    var (x, w, t) in new[]
                    {
                        (-40f, 32f, -.14f),
                        (40f, 32f, -.14f),
                        (-20f, 34f, -.04f),
                        (20f, 34f, -.04f),
                        (0f, 30f, .08f),
                    }
                )
                    Paste(c, Oval(x, -46, w, 46), Tone("#EE8A3C", t), 4);
                Paste(c, Strip(D("M0 -86 Q2 -104 16 -110"), 12), Colour.Moss, 3);
            },
            ["onion"] = c =>
            {
                Paste(
                    c,
                    D("M0 -118 Q8 -88 34 -80 Q66 -62 58 -28 Q44 0 0 0 Q-44 0 -58 -28 Q-66 -62 -34 -80 Q-8 -88 0 -118Z"),
                    "#D99A6C",
                    6,
                    (q, b) =>
                    {
                        // j of -30, 0 and 30 puts the curve's control point at -48, 0 and 48, so
                        // the outer two lines bow and the middle one is straight.
                        foreach (int j in new[] { -30, 0, 30 })
                            q.Ink(D($"M0 -100 Q{j * 1.6f} -50 0 0"), Colour.Bark, 3, .4f);
                    }
                );
            },
            ["peas"] = c =>
            {
                using var _ = c.At(0, -46, rot: -16);
                Paste(c, D("M-78 0 Q0 -62 78 0 Q0 62 -78 0Z"), Colour.Moss, 6);
                // The peas shrink towards the pod's ends: radius 15 in the middle, then 13.6 and
                // 12.2.
                for (int i = -2; i <= 2; i++)
                    Paste(c, Oval(i * 25, 0, 15 - MathF.Abs(i) * 1.4f), Tone(Colour.Leaf, .16f), 3);
            },
        };

    /// <summary>One good, standing on (x, y). state 1 = pulses (rays behind it). 120 × 120.</summary>
    public static void Draw(SKCanvas c, string name, float x, float y, float s = 1, float rot = 0, int state = 0)
    {
        // Opened first so that rays and good share one place, scale and turn; the using disposes
        // it even if the painter throws.
        using var _ = c.At(x, y, s, rot);
        if (state == 1)
            c.Cut(Star(0, -60, 112, 20, .86f, -84, 5), "#FFF3CF", 4);
        // An unknown name throws KeyNotFoundException, by which time any rays are already on the
        // canvas.
        All[name](c);
    }
}
