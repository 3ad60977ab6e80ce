/*
 * Builds three jointed figures, once each when the class is first used, and supplies the running
 * pose they share. Each maker adds named parts to a Figure, giving a parent, a joint position and
 * a painter that draws around that joint from the pose it is handed. The arms and legs have the
 * same names in all three, which is why a single Run can move any of them. The figures are shared
 * by all callers, and the painters keep nothing between drawings: looks and movement come in
 * through the Pose. Run only prepares a pose; the caller then passes it to the figure's Draw.
 */
namespace Corvanta.Look.Games.LetterRun;

/// <summary>Gingerbread man, snowman and clover, and how they run.</summary>
public static class RunnerFigures
{
    public static readonly Figure Ginger = MakeGinger();
    public static readonly Figure Snowman = MakeSnowman();
    public static readonly Figure Clover = MakeClover();
    /// <summary>
    /// Base colour of the gingerbread; its flecks are this same colour darkened by .2, so they
    /// follow a change here.
    /// </summary>
    internal const string Dough = "#C98B4E";

    static SKPath Icing(float x, float y, float w, float h = 7)
    {
        // Four arcs, each a quarter of w wide, bend up and down in turn and come back to the same
        // height, so the line runs level from x - w / 2 to x + w / 2. A quadratic curve rises half
        // as far as its control point, hence h * 2 for a wave of height h. The line is then
        // widened to a strip of 7.
        var q = new SKPath();
        q.MoveTo(x - w / 2, y);
        for (int i = 0; i < 4; i++)
            q.RQuadTo(w / 8, i % 2 == 0 ? -h * 2 : h * 2, w / 4, 0);
        return Strip(q, 7);
    }

    /// <summary>One stride, t = 0..1: turns arms and legs of all three figures.</summary>
    public static Pose Run(Pose p, float t)
    {
        // The swing a goes 0, 1, 0, -1, 0 as t goes from 0 to 1, so the stride ends as it began
        // and can be repeated without a jump. At t = .25 the legs turn 42 and -42, the arms -30
        // and -70.
        float a = MathF.Sin(t * MathF.Tau);
        // The last factor drops to .88 only while that leg's own turn is negative, which is why
        // the two legs test opposite signs of a. At t = .75 the left leg turns -42 with .88, the
        // right one 42 with 1. The body's factor uses the absolute value and so peaks twice in a
        // stride, at 1.03.
        return p.Turn("legL", 42 * a, 1, 1 - .12f * MathF.Max(0, -a))
            .Turn("legR", -42 * a, 1, 1 - .12f * MathF.Max(0, a))
            .Turn("armL", -50 * a + 20)
            .Turn("armR", -50 * a - 20)
            .Turn("body", 5, 1, 1 + .03f * MathF.Abs(a));
    }

    /// <summary>Gingerbread child. Costume "", "pirate", "farm", "baker".</summary>
    static Figure MakeGinger()
    {
        // Drawn downwards from the hip at (0, 0). Both legs use this painter unmirrored. Farm
        // changes leg and boot, pirate only adds a boot, and other costumes get a line of icing at
        // the foot.
        void Leg(SKCanvas c, Pose p)
        {
            Cut(
                c,
                Strip(D("M0 0 Q2 40 0 66"), 50),
                p.Costume == "farm" ? "#4F7FA0" : Dough,
                5,
                p.Costume == "farm" ? Stripes("#6C98B4", 3, 14, 0, .5f) : Flecks(Tone(Dough, -.2f), 14, 4)
            );
            if (p.Costume is "farm" or "pirate")
                Cut(c, D("M-27 54 H25 L27 92 Q0 100 -27 92Z"), p.Costume == "farm" ? Colour.Moss : Colour.Plum, 4);
            else
                Cut(c, Icing(0, 66, 44), Colour.Cream, 2, null, .2f);
        }
        // Sleeves are a little wider than the arm, 44 or 45 against 42, so that no dough shows
        // beside them. They end at 34 or 26 of its length of 64, which leaves the hand bare.
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q4 36 0 64"), 42), Dough, 5, Flecks(Tone(Dough, -.2f), 12, 4));
            if (p.Costume == "pirate")
                Cut(c, Strip(D("M0 0 Q3 20 1 34"), 44), Colour.Cream, 3, Stripes(Colour.Coral, 9, 20, 90, .8f));
            else if (p.Costume == "farm")
                Cut(c, Strip(D("M0 0 Q3 16 1 26"), 45), Colour.Coral, 3, Check(Colour.Cream, 15, .4f));
            else
                Cut(c, Icing(0, 58, 36), Colour.Cream, 2, null, .2f);
        }
        // The root paints nothing and only carries the body. Limbs hang from the body, so turning
        // it tilts the whole figure. They name it as parent before it has been added, so a part
        // may be listed ahead of its parent. Arm positions and their last arguments are mirrored,
        // -62 with 40 and 62 with -40; change them in pairs.
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("legL", "body", -34, -4, -2, Leg)
            .Add("legR", "body", 34, -4, -1, Leg)
            .Add("armL", "body", -62, -108, -1, Arm, 40)
            .Add("armR", "body", 62, -108, 4, Arm, -40)
            .Add(
                "body",
                "root",
                0,
                -86,
                0,
                (c, p) =>
                {
                    // The outline is kept because the clothes are cut by intersecting them with
                    // it. Their own shapes can then be roughly drawn and wider than the body
                    // without sticking out.
                    var b = Blob(0, -150, 52, -134, 72, -74, 62, 0, 0, 16, -62, 0, -72, -74, -52, -134);
                    Cut(c, b, Dough, 6, Flecks(Tone(Dough, -.2f), 34, 4));
                    if (p.Costume == "farm")
                    {
                        Cut(c, And(b, D("M-90 -150 H90 V40 H-90Z")), Colour.Coral, 3, Check(Colour.Cream, 22, .4f));
                        // The bib is 76 wide and reaches up to -94; below -48 the trousers take
                        // the full width. The shirt must come first, since it shows only where
                        // this shape leaves it free.
                        Cut(
                            c,
                            And(b, D("M-90 -48 H-38 V-94 H38 V-48 H90 V40 H-90Z")),
                            "#4F7FA0",
                            4,
                            Stripes("#6C98B4", 3, 14, 0, .5f)
                        );
                        foreach (int k in new[] { -1, 1 })
                        {
                            Cut(c, Strip(D($"M{k * 30} -88 L{k * 44} -136"), 13, false), "#4F7FA0", 2);
                            Brad(c, k * 30, -84, 6);
                        }
                    }
                    else if (p.Costume == "pirate")
                    {
                        // The shirt covers the whole body, then the trousers hide its lower part.
                        // The buckle comes last because it sits across the waistline, from -28 to
                        // -4.
                        Cut(
                            c,
                            And(b, D("M-90 -160 H90 V40 H-90Z")),
                            Colour.Cream,
                            3,
                            Stripes(Colour.Coral, 12, 28, 90, .8f)
                        );
                        Cut(c, And(b, D("M-90 -24 Q0 -10 90 -24 V40 H-90Z")), Colour.Plum, 4);
                        Cut(c, Box(-17, -28, 34, 24, 5), Colour.Marigold, 3);
                    }
                    else
                    {
                        // Also the look for "baker" and for any name not handled above, so an
                        // unknown costume still gives a complete body.
                        Cut(c, GameParts.SymbolShape("heart", 0, -92, 21), Colour.Coral, 3);
                        foreach (float y in new[] { -50f, -16f })
                            Cut(c, Oval(0, y, 11), y < -30 ? Colour.Teal : Colour.Marigold, 3, null, .2f);
                        // Three waves of 28 run down each side from -106 to -22. The sign k turns
                        // the bends round as well as the position, so the two lines mirror each
                        // other.
                        foreach (int k in new[] { -1, 1 })
                            Cut(
                                c,
                                Strip(D($"M{k * 52} -106 q{-k * 12} 14 0 28 q{k * 12} 14 0 28 q{-k * 12} 14 0 28"), 6),
                                Colour.Cream,
                                2,
                                null,
                                .2f
                            );
                    }
                }
            )
            .Add(
                "head",
                "body",
                0,
                -132,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -158, 66, -144, 104, -76, 78, -12, 0, 6, -78, -12, -104, -76, -66, -144),
                        Dough,
                        7,
                        Flecks(Tone(Dough, -.2f), 40, 4)
                    );
                    Faces.Face(c, 0, -78, 18, p, 2.1f, 1.9f, 1.2f);
                    Cut(
                        c,
                        Strip(
                            D(
                                "M-84 -100 Q-78 -130 -54 -122 Q-34 -114 -40 -134 Q-30 -154 -6 -140 Q14 -126 20 -146 Q50 -146 54 -124 Q78 -128 86 -100"
                            ),
                            12
                        ),
                        Colour.Cream,
                        3,
                        null,
                        .3f
                    );
                    // The cherry belongs to the plain figure alone. A baker has the same body but
                    // wears a hat in this place.
                    if (p.Costume == "")
                    {
                        Cut(c, Oval(8, -158, 20, 19), Colour.Coral, 5);
                        Fill(c, Oval(2, -165, 6, 4), Colour.Cream, .8f);
                        Cut(c, Strip(D("M10 -174 Q12 -192 28 -198"), 6), Colour.Moss, 2);
                    }
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -124,
                6,
                (c, p) =>
                {
                    // There is no default case: the plain figure and unknown names get no hat.
                    // Coordinates count from the hat's joint, 124 above that of the head.
                    switch (p.Costume)
                    {
                        case "farm":
                            // Brim first, then the crown over it, then the band over the seam
                            // between the two, and the flower on the band.
                            Cut(
                                c,
                                D("M-132 12 Q-100 -22 0 -24 Q100 -22 134 10 Q60 34 0 32 Q-60 34 -132 12Z"),
                                "#E9C267",
                                6,
                                Stripes("#C99B45", 4, 18, 62, .45f)
                            );
                            Cut(
                                c,
                                D("M-66 -4 Q-64 -74 0 -78 Q64 -74 68 -6 Q0 12 -66 -4Z"),
                                Tone("#E9C267", .1f),
                                4,
                                Stripes("#C99B45", 4, 18, -62, .45f)
                            );
                            Cut(c, D("M-68 -22 Q0 0 69 -24 L69 -4 Q0 18 -67 -2Z"), Colour.Coral, 3);
                            Cut(c, Scallop(48, -8, 18, 6, .2f), Colour.Cream, 3);
                            Cut(c, Oval(48, -8, 7), Colour.Marigold, 1, null, 0);
                            break;
                        case "pirate":
                            // The feathers are fixed near (92, -4) and come first, so that the
                            // scarf and the round knot at (96, -6) hide their ends.
                            Cut(
                                c,
                                Join(
                                    Move(Faces.Feather(66, 19), 92, -4, 1, -56),
                                    Move(Faces.Feather(58, 17), 92, -2, 1, -92)
                                ),
                                Tone(Colour.Teal, -.2f),
                                4
                            );
                            Cut(
                                c,
                                D("M-104 6 Q-88 -56 0 -60 Q88 -56 104 2 Q0 -36 -104 6Z"),
                                Colour.Teal,
                                5,
                                Dots(Colour.Cream, 5, 25, .9f)
                            );
                            Cut(c, Oval(96, -6, 13), Colour.Teal, 3);
                            // An earring, though it is part of the hat: 70 below this joint is -54
                            // in the head's coordinates, at the edge of the cheek.
                            Cut(c, Oval(-92, 70, 12), Colour.Marigold, 3);
                            break;
                        case "baker":
                            // The four ovals are joined before cutting, so the cap has one outer
                            // edge and no seams between its puffs.
                            Cut(
                                c,
                                Join(Oval(-40, -40, 32), Oval(2, -56, 36), Oval(42, -40, 30), Oval(0, -26, 50, 26)),
                                Colour.Cream,
                                5
                            );
                            Cut(
                                c,
                                D("M-52 -18 Q0 4 54 -19 L50 16 Q0 36 -49 17Z"),
                                Tone(Colour.Cream, -.06f),
                                3,
                                Stripes(Colour.Coral, 5, 17)
                            );
                            break;
                    }
                }
            );
    }

    /// <summary>Snowman in boots: ear muffs, scarf, two mittens. Costume = colour of scarf and mittens.</summary>
    static Figure MakeSnowman()
    {
        string snow = "#F4F3EE";
        // Here Costume holds a colour, not the name of an outfit. An empty one gives coral; any
        // other text is handed on as it is, so it must be a colour that Cut and Tone accept.
        // Mittens, ear muff band and scarf all ask here and therefore match.
        string Wool(Pose p) => p.Costume == "" ? Colour.Coral : p.Costume;
        void Leg(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 V30"), 24), Tone(snow, -.16f), 3);
            // The toe reaches to 48 and the heel to -24, for both legs alike, so both boots point
            // right, the way the figure runs.
            Cut(
                c,
                D("M-22 20 H20 L21 54 Q48 56 48 78 H-24Z"),
                Colour.Teal,
                5,
                Stripes(Tone(Colour.Teal, -.2f), 4, 17, 90, .4f)
            );
            Cut(c, Box(-27, 12, 52, 18, 8), Colour.Cream, 3);
        }
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Join(Strip(D("M0 0 Q8 34 0 70"), 12), Strip(D("M3 30 L22 44"), 9)), Colour.Bark, 4);
            // Thumb and mitten are joined into one shape to avoid a cut edge between them. The
            // thumb is on the same side for both arms.
            Cut(c, Join(Oval(0, 86, 22, 23), Strip(D("M6 78 L26 72"), 15)), Wool(p), 4, Dots(Colour.Cream, 3, 15, .8f));
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("legL", "body", -40, -4, -2, Leg)
            .Add("legR", "body", 40, -4, -1, Leg)
            .Add("armL", "body", -88, -104, -1, Arm, 46)
            .Add("armR", "body", 88, -104, 4, Arm, -46)
            .Add(
                "body",
                "root",
                0,
                -70,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -158, 78, -138, 108, -70, 84, 2, 0, 20, -84, 2, -108, -70, -78, -138),
                        snow,
                        7,
                        Flecks("#C9D8E2", 30, 7)
                    );
                    // Buttons sit at -96, -58 and -20, the middle one in a second colour.
                    for (int i = 0; i < 3; i++)
                        Cut(c, Oval(4, -96 + i * 38, 12), i == 1 ? Colour.Marigold : Colour.Teal, 3, null, .2f);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -136,
                5,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -152, 64, -138, 94, -74, 72, -10, 0, 6, -72, -10, -94, -74, -64, -138),
                        snow,
                        7,
                        Flecks("#C9D8E2", 24, 6)
                    );
                    Faces.Face(c, 0, -78, 17, p, 2f, 2.35f, 1f);
                    // The nose follows the gaze, by up to 9 sideways and 7 in height for a look
                    // value of 1. With Lx = .6 and Ly = -.2 it moves 5.4 right and 1.4 up, putting
                    // its tip at about (75, -55). It comes after the face so that it lies over it.
                    float x = p.Lx * 9;
                    float y = p.Ly * 7;
                    Cut(
                        c,
                        D(
                            $"M{x - 12} {y - 66} Q{x + 10} {y - 80} {x + 70} {y - 54} Q{x + 16} {y - 42} {x - 8} {y - 44} Q{x - 20} {y - 54} {x - 12} {y - 66}Z"
                        ),
                        "#EE8A3C",
                        4,
                        Stripes(Tone("#EE8A3C", -.2f), 3, 15, 12, .5f)
                    );
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -120,
                6,
                (c, p) =>
                {
                    // The band ends at 94 on each side, and the muffs, centred at 96, are drawn
                    // afterwards to cover those ends.
                    Cut(c, Strip(D("M-94 44 Q-100 -44 0 -48 Q100 -44 94 44"), 17), Wool(p), 4);
                    foreach (int k in new[] { -1, 1 })
                        Cut(c, Scallop(k * 96, 46, 34, 12, .1f), Colour.Marigold, 5);
                }
            )
            .Add(
                "scarf",
                "body",
                0,
                -140,
                6,
                (c, p) =>
                {
                    // The loose end comes first and is darker, so the wrap drawn next hides where
                    // it begins and stands out in front. It trails to the left, behind a figure
                    // running right. The scarf hangs from the body, so a turn of the head leaves
                    // it in place.
                    Cut(
                        c,
                        D("M-40 8 Q-110 10 -150 44 L-136 76 Q-90 46 -34 40Z"),
                        Tone(Wool(p), -.14f),
                        4,
                        Stripes(Colour.Cream, 11, 32, 16, .85f)
                    );
                    Cut(
                        c,
                        Blob(-78, -16, -36, 8, 36, 10, 78, -16, 72, 20, 0, 40, -72, 20),
                        Wool(p),
                        5,
                        Stripes(Colour.Cream, 11, 30, 12, .85f)
                    );
                }
            );
    }

    /// <summary>Clover collector of the rainbow look.</summary>
    static Figure MakeClover()
    {
        // The three base colours of this figure; lighter and darker shades are made from them with
        // Tone. Its painters read only the look direction from the pose themselves, so Costume
        // changes none of the clothes.
        const string g = "#3F8A52";
        const string skin = "#F3C39B";
        const string hair = "#E07A35";
        void Leg(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 V50"), 26), Colour.Cream, 3, Stripes(g, 8, 20, 90, .9f));
            Cut(c, D("M-18 44 H18 L19 62 Q50 60 54 84 H-20Z"), Colour.Plum, 4);
            Cut(c, Box(-4, 50, 20, 17, 4), Colour.Marigold, 2);
        }
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q6 32 0 60"), 31), g, 4);
            // The cuff lies over the end of the sleeve, and the hand follows below it. The pin
            // comes last because it marks the shoulder joint at (0, 0), on top of the sleeve.
            Cut(c, Strip(D("M-14 60 H14"), 12), Colour.Cream, 2);
            Cut(c, Oval(0, 78, 17), skin, 3);
            Brad(c, 0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add("legL", "body", -28, -2, -2, Leg)
            .Add("legR", "body", 28, -2, -1, Leg)
            .Add("armL", "body", -58, -98, -1, Arm, 34)
            .Add("armR", "body", 58, -98, 4, Arm, -34)
            .Add(
                "body",
                "root",
                0,
                -78,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(0, -130, 48, -118, 70, -60, 66, 0, 0, 16, -66, 0, -70, -60, -48, -118),
                        g,
                        6,
                        Dots(Tone(g, .2f), 4, 26, .5f)
                    );
                    Cut(c, Box(-70, -42, 140, 22, 6), Colour.Bark, 3);
                    // The buckle is taller than the belt, 34 against 22, and stands out by 6 above
                    // and below.
                    Cut(c, Box(-20, -48, 40, 34, 6), Colour.Marigold, 3);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -112,
                5,
                (c, p) =>
                {
                    // The hair has to come before the face, which covers its middle; what is left
                    // shows around the sides and below.
                    Cut(c, Leafy(0, -34, 96, 62, 11, 4), hair, 5, Stripes(Tone(hair, -.18f), 3, 14, 0, .4f));
                    Cut(c, Blob(0, -130, 56, -118, 82, -70, 62, -24, 0, -12, -62, -24, -82, -70, -56, -118), skin, 4);
                    Faces.Face(c, 0, -74, 15.5f, p, 2f, 2f, 1.1f);
                    // The nose moves only sideways with the gaze, by 8 for a look value of 1;
                    // looking up or down does not shift it.
                    Cut(c, Oval(p.Lx * 8, -58, 11, 9), Tone(skin, -.12f), 2, null, .3f);
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -112,
                6,
                (c, p) =>
                {
                    Cut(c, Poly(8, -58, 4, -68, -92, 68, -92, 58, 4), g, 5, Dots(Tone(g, .2f), 4, 26, .5f));
                    Cut(c, D("M-62 -22 H62 L59 4 H-59Z"), Colour.Marigold, 3);
                    // Drawn after crown and band, so the brim covers their lower edges.
                    Cut(c, D("M-104 6 Q0 -18 104 6 Q60 26 0 26 Q-60 26 -104 6Z"), Tone(g, -.14f), 5);
                    // Three hearts turned by 0, 120 and 240 degrees about (0, -46) make the clover
                    // leaf. Each is set 17 above that point before turning, so they spread evenly
                    // around it.
                    for (int i = 0; i < 3; i++)
                        At(
                            c,
                            0,
                            -46,
                            1,
                            i * 120,
                            () => Cut(c, GameParts.SymbolShape("heart", 0, -17, 15), Tone(g, .45f), 2, null, .3f)
                        );
                }
            );
    }
}
