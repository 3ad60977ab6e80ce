/*
 * Paints a bay with hills, beach and patterned pavement on a Skia canvas, together with the things
 * on it that move. The drawing methods work in local coordinates set by c.At and take their pose
 * from t, with 0 as rest; they hold no state, so a frame depends on its arguments alone. Scene
 * puts them in order from the sky to the leaves in front, and later entries cover earlier ones.
 * Several places are tied to each other by plain numbers, such as the rope and the car that rides
 * on it, and must be changed together.
 */
using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "rio" and everything in it. Colours: lemon, coral, black waves.</summary>
public static class RioWorld
{
    /// <summary>A cable car; t swings it. 130 × 120.</summary>
    public static void CableCar(SKCanvas c, float x, float y, float s, float t = 0, string col = Colour.Coral)
    {
        // Turns about the local origin, in degrees. Scene passes 0 here and moves x and y instead,
        // so its car glides without swinging.
        using var _ = c.At(x, y, s, 6 * MathF.Sin(t * 6));
        // The hanger ends at -20, a little below the roof at -24. As the body is cut afterwards,
        // it hides that end and no gap shows.
        c.Cut(Strip(D("M0 -66 V-20"), 8), Colour.Plum, 2);
        c.Cut(Box(-26, -74, 52, 15, 7), Colour.Plum, 3);
        c.Cut(D("M-62 -24 H62 Q74 20 50 46 H-50 Q-74 20 -62 -24Z"), col, 7, Stripes(Tone(col, -.2f), 4, 26, 90, .3f));
        // Windows 28 wide at a spacing of 34, which leaves bars of 6 between them.
        foreach (float u in new[] { -34f, 0f, 34f })
        {
            c.Hole(Box(u - 14, -12, 28, 26, 6), "#FFE9B8", 3);
        }
    }

    /// <summary>A coconut stall; t opens a nut. 380 × 350.</summary>
    public static void CoconutStall(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 360);
        foreach (int k in new[] { -150, 150 })
            c.Cut(Box(k - 8, -300, 16, 304, 4), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f, true));
        // Nuts at -96, -32, 32 and 96. Straw and opening are placed from the same u and v as the
        // nut, so they hop along with it.
        for (int i = 0; i < 4; i++)
        {
            float u = -96 + i * 64;
            // The sine of i + 1 gives the nuts different hops: at t = 1 about 29, 31, 5 and 26.
            // The absolute value keeps the fourth, whose sine is negative, from sinking into the
            // counter.
            float v = -150 - 34 * t * MathF.Abs(MathF.Sin(i + 1));
            c.Cut(Strip(Line(u + 6, v - 30, u + 22, v - 74), 8), i % 2 == 0 ? Colour.Coral : Colour.Cream, 2);
            c.Cut(Oval(u, v, 37, 35), Tone(Colour.Leaf, i % 2 * -.14f), 5);
            c.Cut(Oval(u + 2, v - 25, 19, 9), Colour.Cream, 2);
        }
        // Cut after the nuts, as is the counter top at -124, so that the lowest part of a resting
        // nut, which ends at -115, disappears behind it.
        c.Cut(
            Poly(6, -170, -116, 170, -116, 158, 4, -158, 4),
            Colour.Marigold,
            8,
            Stripes(Colour.Cream, 18, 48, 0, .7f)
        );
        c.Cut(Box(-178, -124, 356, 18, 6), Colour.Kraft, 5);
        AreaParts.Awning(c, 0, -336, 380, 60, Colour.Teal, Colour.Cream, 8, .16f);
    }

    /// <summary>A rubber stamp as tall as a child prints postcards. 510 × 470.</summary>
    public static void Stamper(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 480);
        c.Cut(Box(-250, -58, 500, 62, 14), Tone(Colour.Ink, .2f), 8);
        // The upper edge of this pad, -72, is where the stamp rests. Move it and the starting
        // height of the stamp below must move with it.
        c.Cut(Box(-232, -72, 464, 26, 10), Colour.Coral, 4, Dots(Tone(Colour.Coral, -.2f), 4, 22, .5f));
        // Block, letter and grip share this scope and so lift and tilt as one. At t = 0 the
        // underside is at -74 + 2 = -72, right on the pad; at t = 1 it is 110 higher and turned by
        // 5 degrees.
        using (c.At(0, -74 - 110 * t, rot: 5 * t))
        {
            c.Cut(Box(-112, -26, 224, 28, 6), Colour.Coral, 4);
            c.Cut(Box(-124, -136, 248, 114, 14), Colour.Kraft, 9, Wood(Colour.Bark, 12, .35f));
            c.Cut(Box(-52, -126, 104, 94, 12), Colour.Cream, 3);
            c.Word("A", 0, -48, 92, Colour.Coral);
            // A turned grip, as wide as a fist.
            c.Cut(
                D(
                    "M-40 -134 Q-30 -176 -34 -206 Q-92 -226 -84 -282 Q-70 -336 0 -336 Q70 -336 84 -282 Q92 -226 34 -206 Q30 -176 40 -134Z"
                ),
                Colour.Bark,
                9,
                Wood(Colour.Ink, 12, .3f)
            );
            // The ring goes on last, over the neck where the grip widens at -206.
            c.Cut(Box(-44, -216, 88, 16, 8), Colour.Marigold, 3);
        }
    }

    /// <summary>A tambourine; t shakes it.</summary>
    public static void Tambourine(SKCanvas c, float x, float y, float r, float t = 0)
    {
        // Takes a radius instead of a scale, so the parts below are sized as shares of r while the
        // paper settings stay fixed.
        using var _ = c.At(x, y, rot: 22 * MathF.Sin(t * 7));
        c.Cut(Oval(0, 0, r * 1.1f), Colour.Kraft, 7, Wood(Colour.Bark, 8));
        c.Cut(Oval(0, 0, r * .9f), Colour.Cream, 2);
        c.Cut(Star(0, 0, r * .4f), Colour.Leaf, 1.5f);
        // 1.047 radians is 60 degrees, so six jingles go once round. Their centres lie at r,
        // inside the frame's 1.1 r, and their edges stick out to 1.16 r.
        for (int i = 0; i < 6; i++)
            c.Cut(Oval(MathF.Cos(i * 1.047f) * r, MathF.Sin(i * 1.047f) * r, r * .16f), Colour.Marigold, 2);
    }

    /// <summary>
    /// Builds a new scene on each read. An entry's place in the list is its depth.
    /// </summary>
    public static WorldScene Scene =>
        new(
            "Brazil",
            "Rio de Janeiro",
            "lime sky, hot coral sun, black-and-cream waves in the pavement",
            [
                Sky("#F6E58C", "#F4B183", 700),
                Sheet(c =>
                {
                    Props.Sun(c, 480, 330, 118);
                }),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(
                            "-80 560, 240 500, 460 540, 700 480, 940 560, 1160 560, 1500 500, 2000 470, "
                                + "2000 900, -80 900"
                        ),
                        "#E8B08E",
                        8,
                        7
                    );
                    // The tall rock, with its top at 1330, 236. The rope further down is tied to
                    // this point and to the top of the lower hill at 960, 474.
                    c.TornWide(
                        D("M1110 700 C1150 460 1200 250 1330 236 C1470 230 1530 470 1600 700Z"),
                        "#7E9C6C",
                        11,
                        8,
                        Leaves("#9DB97F", 48, .5f)
                    );
                    c.TornWide(
                        D("M760 700 C800 560 870 470 960 474 C1060 480 1110 590 1160 700Z"),
                        "#93AE74",
                        10,
                        8,
                        Leaves("#B2C98A", 44, .5f)
                    );
                    c.TornWide(
                        D("M1480 700 C1560 560 1660 500 1780 520 C1880 540 1940 620 2000 660 V720Z"),
                        "#8CA870",
                        10,
                        8
                    );
                    // The cable car follows this curve by numbers of its own, moving from 1130,
                    // 478 to 1220, 416. Its pulley hangs about 80 above its origin, at 398 and
                    // then 336, where the rope is at about 396 and 334. Bend or move the rope and
                    // the car leaves it.
                    c.Ink(D("M960 470 Q1150 420 1330 236"), Colour.Plum, 4, .8f);
                    // The same rope again, thinner, paler and shifted by a few units, as a gleam
                    // along its edge.
                    c.Ink(D("M966 474 Q1160 428 1336 242"), Colour.Cream, 1.6f, .5f);
                }),
                Tap("cable car", "glides up the rope", (c, t) => CableCar(c, 1130 + 90 * t, 478 - 62 * t, 1.2f, 0)),
                Sheet(c =>
                {
                    // Two rows of water, the nearer one lower down; the beach is torn over them
                    // and hides their lower part.
                    Waves(c, 680, "#59ABA4", 30, 170, 18);
                    Waves(c, 750, "#7CC3B2", 110, 200, 20);
                    c.TornWide(
                        Blob(-80, 850, 300, 830, 800, 846, 1300, 830, 2000, 850, 2000, 1320, -80, 1320),
                        "#F7DFA9",
                        11,
                        8,
                        Flecks(Colour.Kraft, 160, 3)
                    );
                }),
                Tap(
                    "sailing boat",
                    "rocks",
                    (c, t) =>
                    {
                        // The last argument draws mast and sails in the boat's own coordinates, so
                        // they rock with the hull.
                        Boat(
                            c,
                            560,
                            770,
                            .62f,
                            Colour.Coral,
                            Colour.Cream,
                            t,
                            () =>
                            {
                                c.Cut(Box(-4, -330, 8, 290, 2), Colour.Bark, 3);
                                c.Cut(
                                    D("M10 -326 Q130 -220 150 -90 H10Z"),
                                    Colour.Cream,
                                    6,
                                    Stripes(Colour.Leaf, 22, 60, 90, .6f)
                                );
                                c.Cut(D("M-10 -290 Q-90 -190 -100 -90 H-10Z"), Colour.Marigold, 6);
                            }
                        );
                    }
                ),
                Sheet(c =>
                {
                    // The cream ground for the pavement. The dark bands are cut on top, and what
                    // stays bare between them makes the light waves.
                    c.Cut(Box(-40, 1010, 2000, 300, 0), Colour.Cream, 11, null, .6f);
                    // Three bands, 66 apart and about 32 thick, so dark and light come out nearly
                    // equal.
                    for (int j = 0; j < 3; j++)
                    {
                        using var p = new SKPathBuilder();
                        float y = 1036 + j * 66;
                        p.MoveTo(-120, y);
                        // The upper edge: nine waves of 250 from x = -120 to 2130, beyond both
                        // sides of the view.
                        for (int i = 0; i < 9; i++)
                            p.CubicTo(
                                -120 + i * 250 + 70,
                                y - 56,
                                -120 + i * 250 + 130,
                                y + 62,
                                -120 + (i + 1) * 250,
                                y
                            );
                        // The lower edge runs back from right to left, so that the outline closes
                        // without crossing itself. Counted from a wave's left end, its control
                        // points are again at 130 and 70, but 30 and 34 lower, and its ends 32
                        // lower. The band therefore keeps nearly the same thickness; change one
                        // edge and the other has to follow.
                        for (int i = 9; i > 0; i--)
                            p.CubicTo(
                                -120 + i * 250 - 120,
                                y + 92,
                                -120 + i * 250 - 180,
                                y - 22,
                                -120 + (i - 1) * 250,
                                y + 32
                            );
                        p.Close();
                        c.Cut(p.Detach(), "#3A2F52", 2, null, .6f);
                    }
                }),
                Tap("coconut stall", "the coconuts hop", (c, t) => CoconutStall(c, 330, 1010, 1.1f, t)),
                Game(
                    "giant rubber stamp",
                    "stamps a postcard",
                    (c, t) =>
                    {
                        // The sign is drawn first so that the stamp stands in front of it.
                        PlaySign(c, 1170, 690, 1, 300, t, 5);
                        Stamper(c, 930, 1030, 1.22f, t);
                    }
                ),
                Tap("drum", "beats", (c, t) => Drum(c, 1400, 1110, 1.2f, Colour.Leaf, Colour.Marigold, t, 120, 78)),
                Tap("tambourine", "shakes", (c, t) => Tambourine(c, 1562, 1056, 62, t)),
                Tap(
                    "marmoset",
                    "waves",
                    (c, t) => Zoo.Sit(c, 1752, 1130, 1.1f, Zoo.Marmoset with { Tail = "" }, t, -.4f)
                ),
                Tap(
                    "football",
                    "bounces",
                    (c, t) =>
                    {
                        // The shadow is drawn before the canvas moves with the ball, so it stays
                        // on the ground while the ball rises by 120 and rolls 160 degrees.
                        c.Ground(640, 1126, 110);
                        using var _ = c.At(640, 1062 - 120 * t, 1.36f, 160 * t);
                        c.Cut(Oval(0, 0, 52), Colour.Cream, 6);
                        c.Cut(Star(0, 0, 21, 5, .82f, -90, 2), Colour.Plum, 1);
                        // Five patches, 1.257 radians or 72 degrees apart, round the one in the
                        // middle. Centred 47 out with a radius of 17, they would reach 64, so And
                        // keeps just the part inside a circle of 51, one unit within the ball's
                        // edge.
                        for (int i = 0; i < 5; i++)
                            c.Cut(
                                And(
                                    Oval(0, 0, 51),
                                    Star(
                                        MathF.Cos(i * 1.257f - .94f) * 47,
                                        MathF.Sin(i * 1.257f - .94f) * 47,
                                        17,
                                        5,
                                        .82f,
                                        54,
                                        2
                                    )
                                ),
                                Colour.Plum,
                                1
                            );
                    }
                ),
                Fact(1500, 880, 130, 60),
                Fact(1270, 900, 130, 70, 3),
                Sheet(c =>
                {
                    // A mirrored pair: the same leaf beyond either edge, tilted 34 and -34 degrees
                    // so that both lean into the picture.
                    Props.BigLeaf(c, -40, 1270, .9f, 34, "#24474A");
                    Props.BigLeaf(c, 1960, 1270, .9f, -34, "#24474A");
                }),
            ],
            .25f,
            .28f
        );
}
