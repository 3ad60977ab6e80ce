/*
 * Draws nine stalls, rides and carts for the market square and gathers them in World with the
 * background painters. A piece works in its own coordinates through a PieceDrawing, cuts from the
 * back forwards, and puts k.Hide() between the parts that stand behind the hidden one and those in
 * front of it. k.Busy removes or steadies whatever would be in its way, and lids go behind or in
 * front of it depending on k.Open. k.Report() closes the piece and is what the caller gets. Cup is
 * shared by the cups of the carousel, and takes the hiding call as an argument.
 */
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Market square: everything in yellow light, coral and teal cloth.</summary>
public static partial class Market
{
    /// <summary>
    /// Four names are matched as text and get 900, all others 1096. A renamed method needs its
    /// string changed here by hand.
    /// </summary>
    public static readonly AreaTheme World = new(
        "market square",
        [FruitStall, CupCarousel, Fountain, BarrelOrgan, HatStand, FlowerCart, PumpkinHeap, BalloonCart, BigScales],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "FruitStall" or "CupCarousel" or "BalloonCart" or "BarrelOrgan" ? 900 : 1096
    );

    static void Cup(SKCanvas c, float x, float y, float s, string col, Action? inside = null)
    {
        // The frame stays scaled and shifted until the method returns, so inside also runs in the
        // cup's coordinates.
        using var _ = c.At(x, y, s);
        c.Cut(Minus(Oval(56, -44, 26, 24), Oval(56, -44, 14, 13)), Tone(col, -.15f), 3);
        c.Cut(Oval(0, -74, 56, 10), Tone(col, -.45f), 1.5f);
        // The call comes between the dark mouth and the front of the cup, so whatever it draws
        // sits in the cup with its lower part covered. With null the cup is simply empty.
        inside?.Invoke();
        c.Cut(D("M-58 -76 Q0 -60 58 -76 Q54 -6 22 0 H-22 Q-54 -6 -58 -76Z"), col, 5, Dots(Tone(col, .6f), 5, 26));
        c.Cut(Box(-36, -6, 72, 10, 4), Tone(col, -.2f), 3);
    }

    /// <summary>The apples hop. 420 × 390.</summary>
    public static HidingPlace FruitStall(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 20, 0, -122, .82f]);
        string a = k.A(Colour.Teal);
        c.Ground(0, 0, 430);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(m * 170 - 8, -330, 16, 334, 4), Colour.Kraft, 5, Wood(Colour.Bark, 7, .4f, true));
        c.Cut(Box(-166, -300, 332, 160, 3), Mix(Colour.Plum, Colour.Bark, .4f), 2, Stripes(Colour.Ink, 4, 30, 0, .25f));
        foreach (var (u, h) in new[] { (-104f, Colour.Marigold), (112f, Colour.Leaf) })
        {
            c.Thread(u, -320, -240);
            for (int i = 0; i < 4; i++)
                c.Cut(
                    Strip(D($"M{u} {-244 + i * 4} Q{u - 20 + i * 13} -220 {u - 26 + i * 16} -196"), 14),
                    i % 2 == 0 ? h : Tone(h, -.12f),
                    3
                );
        }
        // The hidden one stands before the dark back wall and the hanging fruit, but behind the
        // crates, the counter and the awning.
        k.Hide();
        foreach (
            var (u, h, r, n) in new[]
            {
                (-112f, Colour.Coral, 19f, 4),
                (0f, Colour.Marigold, 18f, 4),
                (112f, Colour.Leaf, 20f, 4),
            }
        )
        {
            // The middle crate loses its fruit when busy, though the crate itself stays. The test
            // relies on the table entry being exactly 0.
            if (!k.Busy || u != 0)
                for (int j = 0; j < 2; j++)
                for (int i = 0; i < n - j; i++)
                {
                    // The factor j leaves the lower row at rest, and Max stops an apple from
                    // sinking into it. The lag of .5 for each i turns the hops into a wave: at k.T
                    // = 1 the three rise by about 4, 18 and 27.
                    float d = -30 * MathF.Max(0, MathF.Sin(k.T * 3 - i * .5f)) * j;
                    // The offset centres a row on u whatever its length. With four fruits of r =
                    // 19 the first sits 38.76 to the left; the row of three above starts at 25.84
                    // and so rests in the gaps.
                    float px = u + (i - (n - j - 1) / 2f) * r * 1.36f;
                    c.Cut(Oval(px, -138 - j * r * 1.1f + d, r), Tone(h, i % 2 * .14f), 3);
                    c.Cut(
                        Strip(Line(px, -138 - j * r * 1.1f - r + d, px + 4, -138 - j * r * 1.1f - r - 7 + d), 4),
                        Colour.Moss,
                        1
                    );
                }
            // The crate front comes after its fruit and hides the lower part of the bottom row.
            c.Cut(
                Poly(4, u - 56, -138, u + 56, -138, u + 50, -88, u - 50, -88),
                Colour.Kraft,
                5,
                Wood(Colour.Bark, 13, .45f)
            );
        }
        c.Cut(
            Poly(4, -190, -92, 190, -92, 180, 4, -180, 4),
            Colour.Cream,
            6,
            Both(Stripes(a, 12, 42, 0, .55f), Dots(Colour.Coral, 5, 42))
        );
        c.Cut(Box(-196, -98, 392, 15, 5), Colour.Kraft, 5, Wood(Colour.Bark, 6));
        Awning(c, 0, -372, 420, 66, k.B(Colour.Coral), Colour.Cream, 9, .16f);
        c.Cut(Box(-182, -382, 364, 17, 7), Tone(k.B(Colour.Coral), -.25f), 4);
        return k.Report();
    }

    /// <summary>The cups turn. 540 × 640.</summary>
    public static HidingPlace CupCarousel(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 10, 0, -56, .78f]);
        c.Ground(0, 0, 520);
        c.Cut(Box(-20, -430, 40, 400, 6), Colour.Cream, 6, Stripes(Colour.Coral, 14, 44, 45, .8f));
        // The lamp and star hang in the middle of the ride, so they make way when busy.
        if (!k.Busy)
        {
            c.Cut(Scallop(0, -250, 58, 12, .08f), Colour.Marigold, 4);
            Lit(c, Oval(0, -250, 40), "#FFF0C8");
            c.Cut(Star(0, -250, 24), Colour.Coral, 2);
        }
        // The turn is small, about 60 degrees at k.T = 1. X follows the sine of the angle, so cups
        // slow down near the sides, as if on a circle seen from the edge.
        float t = k.T * 1.05f;
        foreach (var (ph, col) in new[] { (2.1f, Colour.Lilac), (4.2f, Colour.Teal), (3.14f, Colour.Marigold) })
        {
            float X = MathF.Sin(ph + t) * 176;
            float z = .82f;
            c.Cut(Box(X - 4, -380, 8, 300, 2), Colour.Kraft, 3);
            // The cup bobs by up to 12 either way, at three times the speed of the turn. The cups
            // come before the platform, whose front edge covers their feet.
            Cup(c, X, -62 - 12 * MathF.Cos(ph * 2 + t * 3), z, col);
        }
        c.Cut(
            D("M-250 -62 Q0 -84 250 -62 L244 -16 Q0 12 -244 -16Z"),
            k.A(Colour.Teal),
            8,
            Stripes(Colour.Cream, 16, 62, 0, .75f)
        );
        c.Cut(Oval(0, -62, 250, 19), Tone(Colour.Teal, .45f), 3);
        // k.Hide is handed over, not called, so Cup runs it between its mouth and its front. That
        // makes this cup the hiding place and gives the single call this piece needs.
        Cup(c, 0, -44, 1.16f, Colour.Coral, k.Hide);
        Awning(c, 0, -404, 540, 26, Colour.Coral, Colour.Cream, 12, .03f);
        c.Cut(
            D("M-262 -396 Q-110 -430 -18 -560 H18 Q110 -430 262 -396 Q0 -372 -262 -396Z"),
            k.B(Colour.Marigold),
            9,
            (p, b) =>
            {
                // The skipped odd numbers leave five cream wedges, 58 wide at the foot with 58 of
                // roof between them.
                for (int i = -4; i <= 4; i++)
                    if (i % 2 == 0)
                        p.Fill(D($"M0 -566 L{i * 58 - 29} -370 L{i * 58 + 29} -370Z"), Colour.Cream, .75f);
            }
        );
        c.Cut(Oval(0, -566, 17), Colour.Coral, 4);
        Flag(c, 0, -574, 62, Colour.Teal, 50);
        return k.Report();
    }

    /// <summary>The water jumps higher. 430 × 320.</summary>
    public static HidingPlace Fountain(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-128, 30, -128, -82, .76f]);
        string a = k.A("#B9A9C4");
        string w = Tone(Colour.Egg, .1f);
        // h stretches the jets from 1 to 1.45. Just the tops use it: the middle jet rises from
        // -304 to -331, while starts and ends stay put, so the water keeps meeting the bowl.
        float h = 1 + .45f * k.T;
        c.Ground(0, 0, 430);
        c.Cut(Oval(0, -104, 186, 22), Tone(Colour.Teal, .1f), 2);
        c.Cut(D("M-26 -60 L-18 -210 H18 L26 -60Z"), a, 5);
        // i = 0 is left out because a curve with no sideways reach would fold onto itself; the
        // straight jet below stands in for it.
        for (int i = -2; i <= 2; i++)
            if (i != 0)
                c.Cut(
                    Strip(
                        D(
                            $"M{i * 4} -214 Q{i * 22} {-214 - 110 * h} {i * 52} {-214 - 20 * h + Math.Abs(i) * 14} Q{i * 60} -190 {i * 58} -176"
                        ),
                        13
                    ),
                    i % 2 == 0 ? w : Tone(w, .45f),
                    4
                );
        c.Cut(Strip(D($"M0 -214 Q-6 -250 0 {-244 - 60 * h}"), 14), Tone(w, .5f), 4);
        // The upper bowl covers the roots of the jets at -214, so it has to follow them.
        c.Cut(D("M-92 -216 Q0 -196 92 -216 Q70 -170 18 -166 H-18 Q-70 -170 -92 -216Z"), a, 7);
        c.Cut(Box(-100, -224, 200, 15, 7), Tone(a, .25f), 4);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Strip(D($"M{m * 84} -206 Q{m * 104} -160 {m * 100} -104"), 12), w, 3);
        // Placed after the water and before the basin wall, the hidden one seems to stand in the
        // pool.
        k.Hide();
        c.Cut(D("M-208 -108 Q0 -84 208 -108 L184 4 H-184Z"), a, 9, SmallBricks(Colour.Cream, 54, 26, .5f));
        c.Cut(D("M-216 -116 Q0 -92 216 -116 L216 -98 Q0 -72 -216 -98Z"), Tone(a, .28f), 5);
        c.Cut(Scallop(0, -44, 28, 8, .1f), Colour.Marigold, 4);
        c.Cut(Oval(0, -44, 12), Colour.Coral, 2);
        return k.Report();
    }

    /// <summary>The crank turns and notes come out. 300 × 280.</summary>
    public static HidingPlace BarrelOrgan(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-6, -60, -6, -180, .72f]);
        string a = k.A(Colour.Coral);
        c.Ground(0, 0, 300);
        // The notes grow with k.T, which is also their scale. Waiting for .1 keeps the scale away
        // from zero.
        if (k.T > .1f)
            foreach (var (u, v, h) in new[] { (-118f, -330f, Colour.Plum), (124f, -356f, Colour.Teal) })
            {
                c.Cut(Strip(Line(u * .6f, -190, u, v), 4), Colour.Kraft, 2);
                using var _ = c.At(u, v, k.T, 8);
                c.Cut(Strip(D("M14 0 V-50 L40 -42"), 9), h, 4);
                c.Cut(Oval(2, 4, 18, 14), h, 4);
            }
        // When busy just the two outer pipes stay, which frees the space from -85 to 80 for the
        // hidden one.
        for (int i = 0; i < 7; i++)
            if (!k.Busy || i is 0 or 6)
            {
                // The pipes step down by 16 from the middle: 270 there and 222 at the sides. Their
                // feet end behind the case, which is cut later.
                float hh = 270 - 16 * MathF.Abs(i - 3);
                c.Cut(
                    Box(-112 + i * 32, -hh, 27, 120, 6),
                    Colour.Marigold,
                    4,
                    Stripes(Tone(Colour.Marigold, .5f), 5, 27, 0, .6f)
                );
                c.Fill(Oval(-98.5f + i * 32, -hh + 30, 8, 5), Colour.Ink, .8f);
            }
        k.Hide();
        c.Cut(Box(-130, -196, 260, 144, 9), a, 9, Stripes(Tone(a, -.2f), 5, 26, 0, .4f));
        c.Cut(Box(-138, -206, 276, 20, 7), Colour.Cream, 4);
        using (c.InHole(Box(-100, -168, 200, 84, 12), Tone(a, -.45f), 5))
        {
            for (int i = 0; i < 5; i++)
                c.Cut(
                    D(
                        $"M{-84 + i * 42} -84 Q{-92 + i * 42} -132 {-68 + i * 42} -160 Q{-48 + i * 42} -132 {-56 + i * 42} -84Z"
                    ),
                    i % 2 == 0 ? Colour.Cream : Colour.Teal,
                    3
                );
        }
        c.Cut(Box(-130, -60, 260, 16, 5), Colour.Kraft, 4);
        foreach (int m in new[] { -1, 1 })
            Wheel(c, m * 78, -36, 40, Colour.Bark, k.T * 40);
        // The origin is the axle on the side of the case, so the crank turns about it, from -40 to
        // 160 degrees at k.T = 1.
        using (c.At(132, -122, rot: -40 + k.T * 200))
        {
            c.Cut(Strip(D("M0 0 H34 V-30"), 10), Colour.Kraft, 4);
            c.Cut(Oval(34, -38, 12), Colour.Teal, 3);
        }
        return k.Report();
    }

    /// <summary>The hats lift. 310 × 470.</summary>
    public static HidingPlace HatStand(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [66, 20, 66, -76, .74f]);
        c.Ground(0, 0, 260);
        c.Cut(Box(-60, -400, 16, 402, 5), Colour.Bark, 6, Wood(Colour.Ink, 6, .3f, true));
        c.Cut(
            Strip(D("M-52 -330 Q10 -334 36 -368 M-52 -250 Q-100 -254 -124 -286 M-52 -196 Q12 -198 40 -230"), 11),
            Colour.Bark,
            4
        );
        // One lift serves the four hats at different strengths, 1, .7, .9 and .5, so at k.T = 1
        // they rise by 30, 21, 27 and 15 and do not move as a block.
        float d = -30 * k.T;
        using (c.At(-52, -398 + d, rot: -6))
        {
            c.Cut(D("M-44 0 Q-46 -66 0 -68 Q46 -66 44 0Z"), Colour.Teal, 5, Stripes(Colour.Cream, 6, 22, 90, .6f));
            c.Cut(Oval(0, 0, 78, 14), Tone(Colour.Teal, -.15f), 5);
        }
        using (c.At(40, -372 + d * .7f, rot: 8))
        {
            c.Cut(D("M-38 4 L-32 -58 H32 L38 4Z"), Colour.Plum, 5);
            c.Cut(Box(-36, -22, 72, 16, 2), Colour.Coral, 2);
            c.Cut(Box(-58, -4, 116, 14, 7), Colour.Plum, 4);
        }
        using (c.At(-128, -290 + d * .9f, rot: -10))
        {
            c.Cut(
                D("M-46 4 Q-40 -50 4 -54 Q44 -48 48 4 Q0 -10 -46 4Z"),
                k.A(Colour.Coral),
                5,
                Dots(Colour.Cream, 5, 22)
            );
            c.Cut(Oval(2, -56, 12), Colour.Cream, 3);
        }
        using (c.At(46, -234 + d * .5f, rot: 6))
        {
            c.Cut(D("M-34 0 Q-30 -40 0 -42 Q30 -40 34 0Z"), Colour.Marigold, 4);
            c.Cut(Oval(0, 2, 64, 12), Colour.Marigold, 4, Stripes(Tone(Colour.Marigold, -.2f), 3, 12, 0, .5f));
            c.Cut(Scallop(24, -8, 13, 6, .2f), Colour.Coral, 3);
        }
        // The open lid leans behind the hidden one and the box. The closed lid is cut after both,
        // further down, so exactly one of the two shows.
        if (k.Open > 0)
            using (c.At(118, -100, rot: 52))
                c.Cut(Box(-60, -14, 124, 28, 8), Tone(Colour.Lilac, -.12f), 4);
        k.Hide();
        c.Cut(Box(6, -104, 120, 108, 9), k.B(Colour.Lilac), 7, Stripes(Colour.Cream, 10, 30, 0, .75f));
        c.Cut(Box(56, -104, 18, 108, 2), Colour.Coral, 2);
        if (k.Open <= 0)
        {
            c.Cut(Box(0, -118, 132, 28, 8), Tone(Colour.Lilac, -.12f), 5);
            c.Cut(Join(Oval(50, -124, 18, 10), Oval(82, -124, 18, 10)), Colour.Coral, 3);
        }
        c.Cut(Box(-108, -12, 112, 16, 7), Colour.Bark, 4);
        return k.Report();
    }

    /// <summary>The flowers nod. 430 × 300.</summary>
    public static HidingPlace FlowerCart(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [46, -60, 46, -156, .76f]);
        c.Ground(0, 0, 400);
        string[] h = [Colour.Coral, Colour.Cream, Colour.Lilac, Colour.Rose, Colour.Marigold];
        c.Cut(Strip(D("M150 -110 Q210 -120 236 -170"), 13), Colour.Bark, 5);
        void Row(float v, int n, float w, float z)
        {
            for (int i = 0; i < n; i++)
            {
                // Spreads n flowers evenly from -w to w. n must be at least 2, as a single flower
                // would divide by zero.
                float u = -w + 2 * w * i / (n - 1);
                // Flowers lean outwards by their place, about 15 degrees at u = 124, and
                // neighbours nod in opposite directions.
                using var _ = c.At(u, v, rot: (u * .12f) + 10 * k.T * (i % 2 == 0 ? 1 : -1));
                // Steps of two through five colours use each colour once before any returns: 1, 3,
                // 0, 2, 4 for both rows.
                Props.Flower(c, 0, 0, z, h[(i * 2 + (int)z) % 5]);
            }
        }
        c.Cut(Leafy(-10, -176, 148, 44, 10, 4), Colour.Moss, 6, Leaves(Colour.Leaf, 28, .5f));
        Row(-196, 8, 124, 1.5f);
        // The hidden one stands between the two rows, so the front leaves and flowers cover its
        // lower part.
        k.Hide();
        c.Cut(Leafy(-10, -134, 158, 30, 11, 7), Tone(Colour.Moss, .14f), 5, Leaves(Colour.Leaf, 28, .5f));
        Row(-126, 9, 138, 1.25f);
        c.Cut(
            Poly(9, -176, -130, 160, -130, 140, -52, -156, -52),
            k.A(Colour.Teal),
            8,
            Stripes(Tone(Colour.Teal, .35f), 5, 34, 0, .6f)
        );
        c.Cut(Box(-182, -138, 350, 16, 6), Colour.Cream, 4);
        c.Cut(Box(116, -56, 11, 60, 3), Colour.Bark, 4);
        Wheel(c, -76, -58, 62, k.B(Colour.Coral), k.T * 50, 10);
        return k.Report();
    }

    /// <summary>The lid of the biggest jumps up. 420 × 200.</summary>
    public static HidingPlace PumpkinHeap(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 10, 0, -130, .8f]);
        c.Ground(0, 0, 380);
        void Pk(float u, float v, float w, float h, string col, bool lid)
        {
            // The segments go from the outside in, so the middle one lies on top, and they darken
            // towards the sides for roundness. v is the foot: an oval centred at v - h with radius
            // h reaches up to v - 2h.
            foreach (float t in new[] { -.62f, .62f, -.32f, .32f, 0f })
                c.Cut(
                    Oval(u + t * w, v - h, w * (.56f - MathF.Abs(t) * .2f), h),
                    Tone(col, t == 0 ? .12f : -MathF.Abs(t) * .28f),
                    4
                );
            if (lid)
            {
                c.Cut(
                    Strip(D($"M{u} {v - h * 1.9f} Q{u + 4} {v - h * 2.2f} {u + 24} {v - h * 2.3f}"), 15),
                    Colour.Moss,
                    4
                );
                c.Cut(Move(D("M0 0 Q28 -30 56 -8 Q32 16 0 0Z"), u - 8, v - h * 1.94f, 1, 200), Colour.Leaf, 3);
            }
        }
        // With the lid off, it floats to the side and a dark opening is laid down, both behind the
        // hidden one. The pumpkin body follows and covers the lower half of the opening.
        if (k.Open > 0)
            using (c.At(96, -186 - 30 * k.Open, rot: 34))
            {
                c.Cut(D("M-64 16 Q-40 -24 0 -26 Q40 -24 64 16 L44 8 L26 20 L6 8 L-14 20 L-34 8Z"), Colour.Marigold, 5);
                c.Cut(Strip(D("M0 -22 Q2 -44 20 -52"), 15), Colour.Moss, 3);
            }
        if (k.Open > 0)
            c.Cut(Oval(0, -160, 74, 18), Tone(Colour.Coral, -.5f), 1);
        k.Hide();
        // lid is false while open, or the stem and leaf would appear twice, once here and once on
        // the raised lid.
        Pk(0, 0, 124, 82, k.A(Colour.Marigold), k.Open <= 0);
        Pk(-150, 4, 66, 46, Colour.Coral, true);
        Pk(146, 6, 54, 36, Tone(Colour.Leaf, .1f), true);
        return k.Report();
    }

    /// <summary>The balloons sway. 350 × 510.</summary>
    public static HidingPlace BalloonCart(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-24, 20, -24, -112, .78f]);
        c.Ground(0, 0, 280);
        string[] h = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Lilac, Colour.Rose, Colour.Leaf, Colour.Cream];
        var at = new[]
        {
            (-96f, -396f),
            (-22f, -450f),
            (60f, -424f),
            (124f, -360f),
            (-142f, -318f),
            (16f, -356f),
            (86f, -290f),
        };
        for (int i = 0; i < 7; i++)
        {
            var (u, v) = at[i];
            // The sine gives the balloons different swings: the first stays still, while the
            // second moves by 25 at k.T = 1. u changes before the string is cut, so string and
            // balloon stay joined.
            u += 26 * k.T * MathF.Sin(i * 1.3f);
            c.Cut(Strip(D($"M{20 + i * 3} -130 Q{u * .4f + 12} -230 {u} {v}"), 4.5f), Colour.Kraft, 2);
            // Numbers 2 and 5 become stars without a pattern; the others are ovals with dots or
            // stripes. Both arrays need an entry for each of the seven balloons.
            var p = i % 3 == 2 ? Star(u, v, 54, 5, .62f, -90 + i * 9, 16) : Oval(u, v, 43, 50);
            c.Cut(
                p,
                h[i],
                7,
                i % 3 == 0 ? Dots(Tone(h[i], .6f), 5, 26)
                    : i % 3 == 1 ? Stripes(Tone(h[i], .5f), 9, 28, 20, .6f)
                    : null
            );
            c.Fill(Oval(u - 15, v - 18, 9, 13), Colour.Cream, .6f);
        }
        k.Hide();
        c.Cut(Box(-96, -128, 200, 96, 9), k.A(Colour.Teal), 8, Check(Colour.Cream, 40, .3f));
        c.Cut(Box(-104, -138, 216, 18, 7), Colour.Cream, 4);
        c.Cut(Scallop(4, -80, 33, 10, .07f), Colour.Marigold, 4);
        c.Cut(Star(4, -80, 18), Colour.Cream, 2);
        foreach (int m in new[] { -1, 1 })
            Wheel(c, 4 + m * 68, -32, 36, Colour.Coral, k.T * 40, 6);
        return k.Report();
    }

    /// <summary>The scales tip. 420 × 400.</summary>
    public static HidingPlace BigScales(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-126, -60, -126, -114, .74f]);
        // r is the tilt in degrees. Undisturbed, it runs from 9 to -11 as k.T goes from 0 to 1, so
        // the left side starts high and ends low. When busy it begins level and tips with k.Open.
        float r = k.Busy ? -11 * k.Open : 9 - 20 * k.T;
        c.Ground(0, 0, 280);
        c.Cut(D("M-14 4 L-9 -350 H9 L14 4Z"), Colour.Marigold, 6, Stripes(Tone(Colour.Marigold, -.25f), 4, 12, 0, .3f));
        c.Cut(
            D("M-88 4 Q-80 -40 -24 -46 H24 Q80 -40 88 4Z"),
            k.A(Colour.Teal),
            7,
            Stripes(Tone(Colour.Teal, .4f), 6, 26, 0, .5f)
        );
        using (c.At(0, -336, rot: r))
        {
            c.Cut(D("M-144 -6 Q0 -40 144 -6 L140 8 Q0 -18 -140 8Z"), Colour.Marigold, 6);
            c.Cut(Poly(3, -8, -20, 8, -20, 0, -64), Colour.Coral, 3);
        }
        c.Brad(0, -344, 10);
        // Turns degrees into radians for Cos and Sin, so that the pans follow the beam, which is
        // rotated in degrees.
        float q2 = r / 57.3f;
        foreach (int m in new[] { -1, 1 })
        {
            // The pan hangs 12 inside the end of the beam on its side. A level beam puts the left
            // one at -126.
            float u = m * 138 * MathF.Cos(q2) + (m < 0 ? 12 : -12);
            float v = -336 + m * 138 * MathF.Sin(q2);
            float b = v + 214;
            // -122 is the height of a level pan, -336 + 214. Holding it there keeps the left pan
            // under the hidden one while the beam tips, and the threads change length instead.
            if (m < 0 && k.Busy)
                b = -122;
            c.Thread(u - 66, v, b, u);
            c.Thread(u + 66, v, b, u);
            // The left pan is the hiding place and the right one holds fruit. Both are filled
            // before the pan is cut, so its rim covers the undersides.
            if (m < 0)
                k.Hide();
            else
                foreach (
                    var (i, h) in new[]
                    {
                        (-30f, Colour.Coral),
                        (6f, Colour.Marigold),
                        (36f, Colour.Coral),
                        (-10f, Colour.Leaf),
                    }
                )
                    c.Cut(Oval(u + i, b - (i == -10 ? 40 : 16), 21), h, 4);
            c.Cut(
                D(
                    $"M{u - 84} {b - 6} Q{u} {b + 12} {u + 84} {b - 6} Q{u + 56} {b + 34} {u} {b + 36} Q{u - 56} {b + 34} {u - 84} {b - 6}Z"
                ),
                Tone(Colour.Marigold, .1f),
                6,
                Stripes(Colour.Kraft, 3, 14, 90, .3f)
            );
        }
        return k.Report();
    }
}
