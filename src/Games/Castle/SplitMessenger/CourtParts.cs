/*
 * Cuts the horses and queens from paper, part by part. Each Make method builds one Figure of named
 * parts, every part with its parent, its joint, its depth and a drawing that starts from the joint
 * as (0, 0). HorsePuppet and QueenPuppet ask these figures for single parts in their own colours,
 * so one drawing serves all horses and another both queens. They write the same joints down again,
 * so a joint that is moved here has to be moved there as well. The ear trumpet is not in the
 * queen's figure; QueenPuppet hangs it on her head.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.SplitMessengerGame;

/// <summary>Horse messengers: queens, horses, tiles.</summary>
static class CourtParts
{
    public static readonly Figure Horse = MakeHorse();
    public static readonly Figure Queen = MakeQueen();

    /// <summary>Looks to +x. Shell = coat, Costume = colour of the cloth. Joints: head, tail, leg1..4.</summary>
    static Figure MakeHorse()
    {
        // Hangs down from its joint, so that a turn swings it from the top. With the body at -16
        // and the joint at -78, the hoof ends at -16 - 78 + 96 = 2, which is about the ground line
        // of the root.
        void Leg(SKCanvas c, Pose p, float k)
        {
            c.Cut(Strip(D("M0 0 Q4 40 0 74"), 25), Tone(p.Shell, k), 4);
            c.Cut(D("M-17 68 H17 L22 96 H-18Z"), Colour.Ink, 3);
        }
        var r = new Figure().Add("root", null, 0, 0, 0, (c, p) => { });
        // Here n is the name, x the joint, z the depth and k the shade. Legs 1 and 2 lie deepest
        // and have the stronger shade, which makes them the far pair. Each pair has one leg behind
        // and one in front.
        foreach (
            var (n, x, z, k) in new[]
            {
                ("leg1", -98f, -3, -.3f),
                ("leg2", 72f, -3, -.3f),
                ("leg3", -70f, -1, -.1f),
                ("leg4", 100f, -1, -.1f),
            }
        )
            r.Add(n, "body", x, -78, z, (c, p) => Leg(c, p, k));
        return r.Add(
                "body",
                "root",
                0,
                -16,
                0,
                (c, p) =>
                {
                    // The lower edge is six scallops, 46 + 5 × 47 = 281 wide, from 140 back to
                    // -141. They hang down to about -38, well below the leg joints at -78, and so
                    // hide the tops of the legs while these swing.
                    var b = D(
                        "M-138 -186 Q-70 -214 10 -196 Q70 -200 116 -226 L146 -150 Q132 -110 140 -50 q-23 24 -46 0 q-23 24 -47 0 q-23 24 -47 0 q-23 24 -47 0 q-23 24 -47 0 q-23 24 -47 0 Q-158 -120 -138 -186Z"
                    );
                    c.Cut(b, p.Costume, 8, Dots(Tone(p.Costume, .2f), 5, 34, .5f));
                    // And keeps only what lies on the cloth, so the lower edge of the band follows
                    // the scallops.
                    c.Cut(
                        And(b, D("M-200 -76 H200 V-20 H-200Z")),
                        Colour.Marigold,
                        3,
                        Stripes(Tone(Colour.Marigold, -.2f), 5, 19, 0, .5f)
                    );
                }
            )
            .Add(
                "tail",
                "body",
                -136,
                -176,
                -4,
                (c, p) =>
                {
                    // Each feather has its angle, length and shade. The longest is cut first and
                    // lies undermost at 34 degrees; the two shorter ones fan out to either side of
                    // it, at 52 and 18.
                    foreach (var (a, l, k) in new[] { (34f, 130f, -.3f), (52f, 116f, -.16f), (18f, 112f, -.2f) })
                        c.Cut(Move(Faces.Feather(l, 25), 0, 0, 1, a), Tone(p.Shell, k), 4);
                }
            )
            .Add(
                "head",
                "body",
                92,
                -176,
                3,
                (c, p) =>
                {
                    string mane = Tone(p.Shell, -.36f);
                    c.Cut(
                        D(
                            "M52 -184 C10 -190 -34 -160 -40 -118 C-66 -110 -72 -70 -54 -52 C-76 -36 -74 4 -46 14 C-30 30 0 30 16 10 L70 -120Z"
                        ),
                        mane,
                        5,
                        Stripes(Tone(mane, .2f), 4, 17, 64, .4f)
                    );
                    c.Cut(D("M-20 30 C-22 -50 6 -96 50 -116 L118 -70 C84 -40 78 6 72 40 Q26 58 -20 30Z"), p.Shell, 5);
                    c.Cut(
                        D("M-24 18 Q26 44 76 16 L72 46 Q24 66 -24 44Z"),
                        Colour.Marigold,
                        4,
                        Dots(Colour.Coral, 4, 19, .9f)
                    );
                    // The skull is drawn around an origin of its own and enlarged. HorsePuppet
                    // places its eye by the result: 40 + 1.24 × 36 is about 85, -96 - 1.24 × 42 is
                    // about -148, and the size 1.24 × 17 is about 21. If shift or scale change,
                    // that eye has to follow.
                    c.Save();
                    c.Translate(40, -96);
                    c.Scale(1.24f);
                    c.Cut(Poly(6, -4, -66, -12, -124, 30, -84), Tone(p.Shell, -.16f), 3);
                    c.Cut(
                        D(
                            "M-30 -48 C-22 -92 30 -104 62 -80 C98 -64 134 -46 140 -14 C142 24 108 34 74 24 C30 22 -8 14 -22 -10 Q-34 -28 -30 -48Z"
                        ),
                        p.Shell,
                        6
                    );
                    c.Cut(Poly(6, 18, -78, 20, -134, 54, -84), p.Shell, 4);
                    c.Cut(Poly(4, 26, -84, 27, -116, 44, -86), Colour.Rose, 1.5f);
                    c.Cut(Blob(92, -50, 128, -40, 142, -10, 126, 22, 88, 24, 76, -12), Tone(p.Shell, .5f), 3);
                    c.Cut(Strip(D("M70 -76 Q58 -30 72 24"), 9), Colour.Coral, 3);
                    c.Cut(Strip(D("M-26 -26 Q20 4 66 -2"), 8), Colour.Coral, 3);
                    c.Brad(66, -2, 6);
                    Faces.Eye(c, 36, -42, 17, p.Eyes);
                    Faces.Blush(c, 40, -12, 11);
                    c.Fill(Oval(122, -26, 4, 5.6f), Colour.Bark, .8f);
                    // Only "open" opens the mouth; any other value gives the closed line.
                    if (p.Mouth == "open")
                    {
                        var m = D("M92 2 Q112 12 134 0 Q130 28 108 28 Q94 22 92 2Z");
                        c.Cut(m, "#7A2B3C", 1, null, 0);
                        // The oval reaches down to 37 and the mouth only to about 28, so the
                        // tongue is trimmed to the mouth.
                        c.Fill(And(m, Oval(112, 28, 12, 9)), Colour.Coral);
                    }
                    else
                        c.Ink(D("M92 2 Q110 18 130 6"), Colour.Ink, 4);
                    c.Cut(
                        D("M-8 -92 Q16 -112 40 -88 Q52 -62 28 -56 Q24 -74 8 -70 Q-10 -66 -14 -50 Q-30 -74 -8 -92Z"),
                        mane,
                        4,
                        Stripes(Tone(mane, .2f), 4, 15, 30, .4f)
                    );
                    // Back to the units of the joint, or the plumes would be shifted and enlarged
                    // as well.
                    c.Restore();
                    c.Cut(Move(Faces.Feather(84, 20), 50, -196, 1, 168), Colour.Marigold, 4);
                    c.Cut(Move(Faces.Feather(66, 17), 46, -194, 1, 138), Colour.Coral, 4);
                }
            );
    }

    /// <summary>
    /// Shell = gown. Costume "a": copper curls, ruff; "b": silver bun, dark skin, ear trumpet in the right hand.
    /// </summary>
    static Figure MakeQueen()
    {
        // Only "b" is asked for, here and in the head, so any other kind gets the looks of "a".
        string Skin(Pose p) => p.Costume == "b" ? "#9A6446" : "#F6CFA8";
        string Hair(Pose p) => p.Costume == "b" ? "#CFC6D4" : "#C4572F";
        // Both arms share this drawing, with the shoulder at (0, 0) under the brad. Only joint,
        // depth and the angle of 26 or -26 tell them apart, which is why QueenPuppet can make its
        // pair from armL alone.
        void Arm(SKCanvas c, Pose p)
        {
            c.Cut(
                D("M-19 -8 Q0 -24 20 -8 Q38 40 20 74 H-18 Q-34 40 -19 -8Z"),
                Tone(p.Shell, .12f),
                4,
                Stripes(Tone(p.Shell, -.15f), 5, 16, 0, .4f)
            );
            c.Cut(Strip(D("M-18 76 H20"), 13), Colour.Cream, 3);
            c.Cut(Join(Oval(1, 96, 15, 16), Strip(D("M-6 96 L-12 112"), 8), Strip(D("M6 98 L12 112"), 8)), Skin(p), 3);
            c.Brad(0, 0, 5);
        }
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "body",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    var g = D(
                        "M-44 -178 Q0 -196 44 -178 C60 -110 112 -70 132 0 Q0 22 -132 0 C-112 -70 -60 -110 -44 -178Z"
                    );
                    c.Cut(g, p.Shell, 8, Dots(Tone(p.Shell, .22f), 5, 34, .5f));
                    c.Cut(And(g, D("M-20 -200 H20 L52 40 H-52Z")), Tone(p.Shell, .45f), 3, Check(p.Shell, 26, .2f));
                    c.Cut(
                        And(g, D("M-200 -34 Q0 -10 200 -34 V60 H-200Z")),
                        Colour.Marigold,
                        3,
                        Stripes(Tone(Colour.Marigold, -.2f), 5, 20, 0, .5f)
                    );
                }
            )
            .Add("armL", "body", -56, -150, 3, Arm, 26)
            .Add("armR", "body", 56, -150, 4, Arm, -26)
            .Add(
                "ruff",
                "body",
                0,
                -178,
                5,
                (c, p) =>
                {
                    // The scope that At opens ends with this drawing, and the squash ends with it.
                    // At .42, the round ruff of radius 88 becomes an oval that reaches only about
                    // 37 up and down.
                    using var _ = c.At(0, 0);
                    c.Scale(1, .42f);
                    c.Cut(Scallop(0, 0, 88, 14, .09f), Colour.Cream, 6);
                    c.Cut(Scallop(0, -6, 64, 12, .07f), Tone(Colour.Cream, -.1f), 2);
                }
            )
            .Add(
                "head",
                "body",
                0,
                -182,
                6,
                (c, p) =>
                {
                    string h = Hair(p);
                    string s = Skin(p);
                    // The hair goes down before the face, which covers its middle. The fringe
                    // comes after the face, and so lies on the forehead.
                    if (p.Costume == "b")
                    {
                        c.Cut(Oval(0, -168, 50, 44), h, 5, Prints.PegHoles(Tone(h, -.2f), 900));
                        c.Cut(Oval(0, -84, 88, 80), h, 5);
                    }
                    else
                    {
                        foreach (int k in new[] { -1, 1 })
                        {
                            c.Cut(Leafy(k * 80, -62, 44, 54, 9, 5 + k), h, 5);
                            c.Cut(Leafy(k * 66, -118, 44, 40, 8, 7 + k), Tone(h, .1f), 5);
                        }
                        c.Cut(Oval(0, -96, 84, 66), h, 4);
                    }
                    c.Cut(Blob(0, -142, 52, -130, 76, -80, 60, -20, 0, 2, -60, -20, -76, -80, -52, -130), s, 5);
                    Faces.Face(c, 0, -66, 15, p, 1.9f, 1.95f, 1f);
                    c.Fill(Oval(p.Lx * 7, -50, 5, 4), Tone(s, -.25f), .6f);
                    foreach (int k in new[] { -1, 1 })
                        c.Brad(k * 76, -44, 6);
                    c.Cut(
                        D("M-76 -84 Q-72 -142 0 -146 Q72 -142 76 -84 Q50 -118 0 -116 Q-50 -118 -76 -84Z"),
                        Tone(h, .06f),
                        3
                    );
                }
            )
            .Add(
                "hat",
                "head",
                0,
                -138,
                7,
                (c, p) =>
                {
                    c.Cut(
                        Poly(4, -52, 10, -62, -52, -34, -26, -22, -66, 0, -34, 22, -66, 34, -26, 62, -52, 52, 10),
                        Colour.Marigold,
                        5,
                        Stripes(Tone(Colour.Marigold, .2f), 5, 24, 0, .4f)
                    );
                    // These sit within a few units of the four points of the crown, and have to
                    // move with them.
                    foreach (var (x, y) in new[] { (-62f, -54f), (-22f, -68f), (22f, -68f), (62f, -54f) })
                        c.Cut(Oval(x, y, 8), Colour.Coral, 2, null, .2f);
                    c.Cut(Box(-54, -4, 108, 15, 5), Tone(Colour.Marigold, -.18f), 2);
                    c.Cut(Oval(0, -16, 10, 12), Colour.Teal, 2);
                }
            );
    }

    /// <summary>Ear trumpet, narrow end at (x, y). 140 × 110.</summary>
    public static void EarTrumpet(SKCanvas c, float x, float y, float s, float rot)
    {
        // Drawn from the narrow end, so that size and turn work about the point that is held to
        // the ear.
        using var _ = c.At(x, y, s, rot);
        c.Cut(
            D("M0 -7 C60 -8 90 -20 128 -56 Q146 0 128 56 C90 20 60 8 0 7Z"),
            Colour.Marigold,
            6,
            Stripes(Tone(Colour.Marigold, -.22f), 5, 22, 0, .5f)
        );
    }
}
