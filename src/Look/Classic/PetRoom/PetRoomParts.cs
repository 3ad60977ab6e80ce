namespace Corvanta.Look.Classic.PetRoom;

/// <summary>Furniture of the pet room. Standing things have their foot at (x, y).</summary>
public static class PetRoomParts
{
    /// <summary>Eight foods, about 90 wide, middle at (x, y). bites 0..2. 50 × 110.</summary>
    public static void Food(SKCanvas c, float x, float y, float s, int kind, float rot = 0, int bites = 0) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                void Piece(SKPath p, string col, float lift, Print? pr = null)
                {
                    for (int i = 0; i < bites; i++)
                        p = Minus(
                            p,
                            Join(Oval(38 - i * 24, -26, 15), Oval(48 - i * 24, -8, 13), Oval(22 - i * 24, -40, 12))
                        );
                    Cut(c, p, col, lift, pr);
                }
                switch (kind)
                {
                    case 0:
                        foreach (float a in new[] { -24f, 4f, 30f })
                            At(
                                c,
                                0,
                                -22,
                                1,
                                a,
                                () => Cut(c, Backdrop.LeafShape(34, 9), a == 4 ? Colour.Leaf : Colour.Moss, 2)
                            );
                        Piece(
                            D("M-24 -22 Q0 -34 24 -22 Q22 14 4 48 Q0 54 -4 48 Q-22 14 -24 -22Z"),
                            Tone(Colour.Coral, .16f),
                            5
                        );
                        Ink(c, D("M-16 -6 h12 M14 4 h-10 M-10 20 h8"), Tone(Colour.Coral, -.2f), 3, .6f);
                        break;
                    case 1:
                        Cut(c, Strip(D("M0 -26 Q4 -40 12 -46"), 6), Colour.Bark, 2);
                        At(c, 4, -36, 1, 66, () => Cut(c, Backdrop.LeafShape(30, 9), Colour.Leaf, 2));
                        Piece(
                            Blob(0, -24, 26, -34, 42, -8, 28, 32, 0, 36, -28, 32, -42, -8, -26, -34),
                            Colour.Coral,
                            5
                        );
                        Fill(c, Oval(-18, -10, 7, 10), Colour.Cream, .4f);
                        break;
                    case 2:
                        Piece(D("M-42 -18 C-30 20 14 32 42 -26 L50 -20 C44 42 -26 56 -52 -8Z"), Colour.Marigold, 5);
                        Ink(c, D("M-40 -6 C-20 30 20 28 42 -16"), Tone(Colour.Marigold, -.25f), 3, .5f);
                        Cut(c, Oval(46, -24, 6), Colour.Bark, 2);
                        break;
                    case 3:
                        Piece(Leafy(0, 2, 44, 40, 10, 6), Colour.Leaf, 5);
                        Cut(c, Leafy(4, 8, 27, 25, 8, 3), Tone(Colour.Leaf, .4f), 3);
                        Ink(c, D("M4 32 V-8 M4 14 L-14 -2 M4 14 L20 0"), Colour.Cream, 3.4f, .8f);
                        break;
                    case 4:
                        foreach (float a in new[] { -20f, 14f })
                            At(c, 0, -16, 1, a, () => Cut(c, Backdrop.LeafShape(42, 13), Colour.Moss, 2));
                        Piece(Blob(0, -20, 28, -10, 28, 18, 4, 42, 0, 54, -4, 42, -28, 18, -28, -10), "#D9587A", 5);
                        Cut(c, D("M-17 28 Q0 20 17 28 L3 44 L0 54 L-3 44Z"), Colour.Cream, 1.5f);
                        break;
                    case 5:
                        Piece(D("M-50 -10 C-20 -44 30 -40 52 -14 C34 22 -24 32 -50 -10Z"), Colour.Moss, 5);
                        foreach (var (a, r) in new[] { (-24f, 11f), (0f, 13f), (25f, 11f) })
                            Cut(c, Oval(a, -8, r), Tone(Colour.Leaf, .25f), 3);
                        break;
                    case 6:
                        Piece(
                            D("M0 44 C-44 10 -40 -30 -16 -30 Q0 -34 16 -30 C40 -30 44 10 0 44Z"),
                            "#C93F4E",
                            5,
                            Dots(Colour.Sand, 3, 15)
                        );
                        Cut(c, Star(0, -28, 24, 6, .45f, -90, 3), Colour.Leaf, 2.5f);
                        break;
                    default:
                        Piece(
                            D("M-18 30 Q-28 -10 0 -44 Q28 -10 18 30Z"),
                            Colour.Marigold,
                            5,
                            Check("#C98A2A", 11, .35f)
                        );
                        Cut(c, D("M0 44 C-36 32 -36 -6 -26 -18 C-16 4 -6 20 0 44Z"), Colour.Leaf, 3);
                        Cut(c, D("M0 44 C36 32 36 -6 26 -18 C16 4 6 20 0 44Z"), Colour.Moss, 3);
                        break;
                }
            }
        );

    /// <summary>Slot of the shed: a little crate with its food; full 0 = empty. 120 × 100.</summary>
    public static void Slot(SKCanvas c, float x, float y, float s, int kind, bool full = true) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(c, Box(-58, -44, 116, 30, 4), Tone(Colour.Kraft, -.3f), 3);
                if (full)
                {
                    Food(c, -25, -52, .62f, kind, -14);
                    Food(c, 27, -54, .62f, kind, 12);
                    Food(c, 0, -60, .74f, kind);
                }
                Cut(c, Poly(5, -62, -36, 62, -36, 56, 0, -56, 0), Colour.Kraft, 5, Wood(Colour.Bark, 10, .4f));
                Cut(c, Oval(0, -18, 12), Colour.Cream, 1.5f);
            }
        );

    /// <summary>
    /// The shed: 8 crates behind a shutter. open 0..1 rolls the shutter up. 700 wide, 560 high. 800 × 550.
    /// </summary>
    public static void Shed(
        SKCanvas c,
        float x,
        float y,
        float s,
        float open = 1,
        string wall = Colour.Teal,
        string roof = Colour.Coral,
        bool night = false
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 800);
                Cut(
                    c,
                    Poly(6, -330, -420, 330, -420, 322, 2, -322, 2),
                    wall,
                    12,
                    Wood(Tone(wall, -.3f), 26, .4f, true)
                );
                Hole(
                    c,
                    Box(-296, -392, 592, 352, 10),
                    night ? "#FFD483" : "#4A3352",
                    14,
                    () =>
                    {
                        for (int r = 0; r < 2; r++)
                        {
                            float yy = -226 + r * 178;
                            Cut(c, Box(-300, yy, 600, 20, 3), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f));
                            for (int i = 0; i < 4; i++)
                                Slot(c, -222 + i * 148, yy, 1.17f, r * 4 + i);
                        }
                        if (open < 1)
                        {
                            float h = 352 * (1 - open);
                            Cut(
                                c,
                                Box(-300, -400, 600, h + 10, 4),
                                Tone(Colour.Marigold, night ? -.3f : .1f),
                                10,
                                Stripes(Colour.Cream, 22, 56, 90, night ? .25f : .6f)
                            );
                            Cut(c, Box(-300, -402 + h, 600, 18, 6), Colour.Bark, 5);
                            Cut(c, Oval(0, -420 + h, 18), Colour.Coral, 4);
                        }
                    }
                );
                Cut(c, Box(-340, -40, 680, 22, 5), Tone(wall, .2f), 6, Wood(Tone(wall, -.3f), 8, .3f));
                var rf = D("M-392 -408 L-316 -540 H316 L392 -408Z");
                Cut(
                    c,
                    rf,
                    roof,
                    14,
                    (k, b) =>
                    {
                        for (int i = 0; i < 5; i++)
                        for (int j = 0; j < 15; j++)
                            Ink(
                                k,
                                D($"M{-400 + j * 56 + i % 2 * 28} {-540 + i * 28} q28 30 56 0"),
                                Tone(roof, -.32f),
                                3.4f,
                                .5f
                            );
                    }
                );
                Cut(c, Box(-398, -418, 796, 24, 8), Tone(roof, .2f), 6);
                Cut(c, Scallop(0, -478, 52, 14, .04f), Colour.Cream, 5);
                Food(c, 0, -480, .82f, 0, 16);
            }
        );

    /// <summary>Broom on its hook, or in the hand (rot). 110 × 290.</summary>
    public static void Broom(SKCanvas c, float x, float y, float s, float rot = 0) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Box(-7, -270, 14, 200, 5), Colour.Kraft, 6, Wood(Colour.Bark, 5, .4f, true));
                Cut(c, Oval(0, -268, 11), Colour.Coral, 3);
                Cut(
                    c,
                    D("M-22 -84 H22 Q40 -40 56 0 L38 -8 L22 6 L6 -6 L-10 6 L-26 -8 L-54 2 Q-38 -44 -22 -84Z"),
                    Colour.Marigold,
                    6,
                    (k, b) =>
                    {
                        for (int i = -4; i < 5; i++)
                            Ink(k, Line(i * 4, -80, i * 12, 4), Colour.Bark, 2.4f, .5f);
                    }
                );
                Cut(c, Box(-28, -88, 56, 18, 6), Colour.Teal, 3);
                Cut(c, Box(-32, -68, 64, 10, 5), Colour.Cream, 2);
            }
        );

    /// <summary>What the broom is for. A paper roll-up with a fly. 100 × 70.</summary>
    public static void Pile(SKCanvas c, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 110);
                foreach (
                    var (a, b, r, k) in new[]
                    {
                        (-34f, -13f, 15f, 0f),
                        (34f, -13f, 15f, .06f),
                        (0f, -14f, 17f, .12f),
                        (-17f, -34f, 15f, .1f),
                        (17f, -35f, 15f, .18f),
                        (1f, -54f, 14f, .24f),
                    }
                )
                {
                    Cut(c, Oval(a, b, r, r * .9f), Tone(Colour.Bark, k), 3);
                    Fill(c, Oval(a - 5, b - 5, 4, 3), Colour.Sand, .5f);
                }
            }
        );

    /// <summary>
    /// Water barrel on legs with a window; level 0..1; hose = 0 hidden .. 1 out and pouring. Trough at its foot.
    /// 410 × 470.
    /// </summary>
    public static void Tank(
        SKCanvas c,
        float x,
        float y,
        float s,
        float level = .6f,
        float hose = 0,
        string col = Colour.Rose
    ) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 300);
                foreach (int k in new[] { -1, 1 })
                    Cut(
                        c,
                        Poly(4, k * 70 - 12, -170, k * 70 + 12, -170, k * 104 + 10, 2, k * 104 - 10, 2),
                        Colour.Bark,
                        6,
                        Wood(Colour.Ink, 7, .3f, true)
                    );
                Cut(c, Strip(D("M-88 -76 L88 -20 M88 -76 L-88 -20"), 12), Tone(Colour.Bark, .15f), 4);
                var b = D("M-112 -372 Q-136 -270 -112 -158 Q0 -140 112 -158 Q136 -270 112 -372Z");
                Cut(c, b, col, 10, Stripes(Tone(col, -.22f), 4, 40, 0, .5f));
                foreach (float v in new[] { -352f, -182f })
                    Cut(c, And(b, Box(-150, v, 300, 18, 0)), Colour.Marigold, 3, null, .3f);
                Hole(
                    c,
                    Box(-46, -330, 92, 138, 44),
                    "#FFF0D2",
                    7,
                    () =>
                    {
                        float yy = -194 - 130 * level;
                        Backdrop.WaveEdge(c, yy, Colour.Egg, 60, 5, 12, 3, null, -60, 60, -180);
                        Backdrop.WaveEdge(c, yy + 16, Colour.Teal, 70, 5, 40, 3, null, -60, 60, -180);
                    }
                );
                Cut(
                    c,
                    D("M-126 -372 L0 -446 L126 -372Z"),
                    Colour.Teal,
                    7,
                    Stripes(Tone(Colour.Teal, -.25f), 4, 20, 0, .5f)
                );
                Cut(c, Oval(0, -448, 12), Colour.Marigold, 3);
                if (hose > 0)
                {
                    Cut(
                        c,
                        Strip(D($"M-112 -206 Q-190 -214 -196 {-206 + 60 * hose}"), 20),
                        Colour.Leaf,
                        5,
                        Stripes(Tone(Colour.Leaf, -.3f), 4, 13, 90, .5f)
                    );
                    Cut(c, Box(-212, -150, 32, 20, 5), Colour.Marigold, 3);
                    for (int i = 0; i < 5; i++)
                        Cut(
                            c,
                            D($"M-196 {-122 + i * 22} q11 15 0 21 q-11 -6 0 -21Z"),
                            i % 2 == 0 ? Colour.Egg : Tone(Colour.Egg, .4f),
                            2
                        );
                }
                Trough(c, -196, 6, .92f);
            }
        );

    /// <summary>An empty feeding trough. 180 × 55.</summary>
    public static void Trough(SKCanvas c, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 190);
                Cut(c, Oval(0, -34, 86, 15), Tone(Colour.Teal, .3f), 2, Prints.Ripples(Colour.Cream, 24, .8f));
                Cut(c, D("M-92 -36 Q0 -14 92 -36 L76 0 Q0 10 -76 0Z"), Colour.Kraft, 6, Wood(Colour.Bark, 9, .4f));
            }
        );

    /// <summary>
    /// A round burrow door in a wall. sleeper = number of the bunny inside at night, -1 nobody. 180 × 140.
    /// </summary>
    public static void Burrow(
        SKCanvas c,
        float x,
        float y,
        float s,
        bool night = false,
        int sleeper = -1,
        Action? inside = null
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
                    D("M-88 4 V-46 Q-88 -124 0 -126 Q88 -124 88 -46 V4Z"),
                    Colour.Kraft,
                    5,
                    Wood(Colour.Bark, 9, .45f)
                );
                Hole(
                    c,
                    D("M-66 4 V-42 Q-66 -102 0 -104 Q66 -102 66 -42 V4Z"),
                    night ? "#FFCF7C" : "#432B45",
                    11,
                    () =>
                    {
                        if (night)
                            Backdrop.SoftGlow(c, 0, -50, 90, "#FFF3C8", .9f);
                        if (sleeper >= 0)
                            PetBunny.Asleep(c, 0, 0, .62f, sleeper);
                        inside?.Invoke();
                    }
                );
                for (int i = 0; i < 3; i++)
                    Cut(
                        c,
                        Scallop(-76 + i * 76, i == 1 ? -122 : -70, 11, 5, .2f),
                        i == 1 ? Colour.Marigold : Colour.Cream,
                        2
                    );
            }
        );

    /// <summary>
    /// Terrace: a lawn with a cut grass edge in front of an earth wall. Lawn from `top` to `edge`, wall down to
    /// `foot`.
    /// </summary>
    public static void Terrace(
        SKCanvas c,
        float x0,
        float x1,
        float top,
        float edge,
        float foot,
        string grass,
        string soil,
        Action? wall = null,
        float bend = 16
    )
    {
        Cut(
            c,
            Poly(14, x0 + 14, edge - 20, x1 - 14, edge - 20, x1 - 4, foot, x0 + 4, foot),
            soil,
            10,
            (k, b) =>
            {
                var r = new Random((int)x0 + 9);
                for (int i = 0; i < (x1 - x0) / 24; i++)
                {
                    float px = x0 + r.NextSingle() * (x1 - x0);
                    float py = edge + 14 + r.NextSingle() * (foot - edge);
                    float q = 7 + r.Next(13);
                    Fill(k, Oval(px, py, q, q * .66f), Tone(soil, i % 2 == 0 ? .25f : -.14f), .75f);
                }
            }
        );
        wall?.Invoke();
        Torn(
            c,
            Blob(
                $"{x0 - 8} {edge - 10}, {x0 + 10} {top + 26}, {x0 + (x1 - x0) * .3f} {top - bend * .4f}, "
                    + $"{x0 + (x1 - x0) * .7f} {top + bend}, {x1 - 10} {top + 20}, {x1 + 8} {edge - 10}, "
                    + $"{x0 + (x1 - x0) * .5f} {edge + 2}"
            ),
            grass,
            6,
            5,
            Leaves(Tone(grass, -.18f), 46, .4f)
        );
        using var l = Backdrop.LaceEdge(x0 - 8, x1 + 8, edge - 8, 17, 12);
        Cut(c, l, Tone(grass, -.08f), 6, null, .6f);
    }

    /// <summary>Patched ball; roll in degrees.</summary>
    public static void Ball(SKCanvas c, float x, float y, float r, float roll = 0)
    {
        Ground(c, x, y + r, r * 2);
        At(
            c,
            x,
            y,
            r / 50,
            roll,
            () =>
            {
                Cut(c, Oval(0, 0, 50), Colour.Cream, 6);
                for (int i = 0; i < 3; i++)
                    At(
                        c,
                        0,
                        0,
                        1,
                        i * 120,
                        () =>
                            Cut(
                                c,
                                D("M0 0 Q-24 -22 -22 -44 Q0 -56 22 -44 Q24 -22 0 0Z"),
                                i == 0 ? Colour.Coral
                                    : i == 1 ? Colour.Teal
                                    : Colour.Marigold,
                                1.5f
                            )
                    );
                Cut(c, Oval(0, 0, 10), Colour.Cream, 1.5f);
            }
        );
    }

    /// <summary>A sleepy cloud face for night, a merry one by day. 230 × 110.</summary>
    public static void Cloud(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        string col = Colour.Cream,
        float top = -40
    )
    {
        Props.Cloud(c, x, y, s, top, col);
        At(
            c,
            x - 20 * s,
            y + 4 * s,
            s,
            () =>
            {
                Faces.Blush(c, -34, 16, 9);
                Faces.Blush(c, 34, 16, 9);
                Faces.Eye(c, -18, 4, 8, eyes);
                Faces.Eye(c, 18, 4, 8, eyes);
                Faces.Lips(c, 0, 18, 8, "smile");
            }
        );
    }
}
