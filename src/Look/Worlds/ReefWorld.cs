/*
 * Paints a coral reef on a Skia canvas as layered pieces of cut paper. A motif method moves the
 * canvas to x, y and scale s through c.At, draws around a local origin where y is negative
 * upwards, and gets the canvas back when the using scope ends. Motion comes from t alone: 0 is the
 * pose at rest and 1 the end of the movement, and nothing is remembered between calls. Scene lists
 * the layers from the sky at the back to dark shapes in front, so within a method and within the
 * list, what comes later covers what came before.
 */
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds;

/// <summary>The world "reef" and everything in it. Colours: turquoise, coral.</summary>
public static class ReefWorld
{
    /// <summary>A sea fan; t sways it. 350 × 270.</summary>
    public static void SeaFan(SKCanvas c, float x, float y, float s, string col, float t = 0)
    {
        // The fourth argument is a turn in degrees. Because the sine is odd, a negative t leans
        // the fan the other way, which Scene uses to sway two fans against each other. At t = 1
        // the angle is 7 · sin 6, about -2 degrees, so the fan ends close to upright.
        using var _ = c.At(x, y, s, 7 * MathF.Sin(t * 6));
        // Builds a whole fan as one path. The offset o turns its ribs by that many degrees, so
        // calling it with 6 and -4 gives two layers whose ribs lie 10 degrees apart and show
        // through each other's gaps.
        SKPath Fan(int o)
        {
            var ps = new List<SKPath>();
            for (int i = -3; i <= 3; i++)
            {
                // Seven ribs, 24 degrees apart: from -72 to 72 before the offset is added.
                float a = i * 24 + o;
                // Dividing by 57.3 turns degrees into radians for MathF.
                float r = a / 57.3f;
                // The middle rib is 215 long and the outermost 215 - 3 · 14 = 173, which rounds
                // off the top of the fan.
                float l = 215 - MathF.Abs(i) * 14;
                float ex = MathF.Sin(r) * l;
                // Angle 0 points straight up, hence the minus before the cosine. The extra -40
                // lifts the tips: with no offset the middle one stands at -255.
                float ey = -40 - MathF.Cos(r) * l;
                // The control point has gone half the height but just 12 % of the way sideways, so
                // a rib leaves the foot nearly upright and bends outwards later.
                ps.Add(Strip(D($"M0 0 Q{ex * .12f} {ey * .5f} {ex} {ey}"), 15));
                // Two twigs, left and right, at two heights make four to a rib. With the rib
                // itself that is 7 · 5 = 35 strips in a fan.
                foreach (int m in new[] { -1, 1 })
                foreach (float f in new[] { .5f, .76f })
                {
                    // A twig leans .42 radians, about 24 degrees, away from its rib, and is 26 %
                    // of the rib's length.
                    float q = r + m * .42f;
                    ps.Add(
                        Strip(
                            Line(
                                ex * f * .92f,
                                ey * f,
                                ex * f * .92f + MathF.Sin(q) * l * .26f,
                                ey * f - MathF.Cos(q) * l * .26f
                            ),
                            10
                        )
                    );
                }
            }
            // Joined into one path, the strips are cut as a single sheet; cut one by one, they
            // would lie on top of each other as separate pieces.
            return Join(ps.ToArray());
        }
        c.Cut(Fan(6), Tone(col, -.2f), 5);
        c.Cut(Fan(-4), col, 5);
        // Comes last because the ribs meet at 0, 0. The foot arches from y = 10 up to -15 and
        // hides that knot.
        c.Cut(D("M-40 10 Q0 -40 40 10Z"), Tone(col, -.3f), 4);
    }

    /// <summary>A staghorn coral; t sways it. 200 × 220.</summary>
    public static void StaghornCoral(SKCanvas c, float x, float y, float s, string col, float t = 0)
    {
        using var _ = c.At(x, y, s, 5 * MathF.Sin(t * 6));
        // Two groups of branches, the toned one first so that it lies behind. In a path, the M
        // commands after the first start side branches on the curve of their trunk: the one at -26
        // -70 sits on the trunk that ends at -26 -130. Whoever bends a trunk has to move those
        // starting points too.
        foreach (
            var (d, k) in new[]
            {
                ("M-10 0 Q-34 -60 -26 -130 M-26 -70 Q-70 -84 -74 -140 M-30 -110 Q-8 -140 -8 -172", -.15f),
                (
                    "M10 0 Q30 -50 50 -96 Q60 -140 52 -190 M44 -90 Q90 -100 100 -150 M54 -140 Q78 -160 80 -196 M18 -40 Q4 -80 14 -124",
                    0f
                ),
            }
        )
            c.Cut(Strip(D(d), 23), Tone(col, k), 5, Dots(Tone(col, .4f), 3, 14, .8f));
    }

    /// <summary>A brain coral. 240 × 120.</summary>
    public static void BrainCoral(SKCanvas c, float x, float y, float s, string col)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            D("M-120 6 C-130 -70 -70 -116 0 -114 C76 -112 128 -66 118 6Z"),
            col,
            7,
            (k, b) =>
            {
                // Seven grooves, 38 apart. They start at y = 10, below the base of the outline at
                // 6, and their relative curves climb 44 + 40 + 44 to -118, just above the crest at
                // -114, so no bare rim is left at top or bottom.
                for (int i = 0; i < 7; i++)
                    k.Ink(
                        D($"M{-130 + i * 38} 10 q18 -26 2 -44 q-16 -20 6 -40 q20 -18 8 -44"),
                        Tone(col, .38f),
                        6,
                        .6f
                    );
            }
        );
    }

    /// <summary>The clownfish comes out of its anemone. 320 × 190.</summary>
    public static void Anemone(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        // The order makes the hiding place: nine tentacles at the back, then the fish, then eight
        // in front, then the base.
        for (int i = 0; i < 9; i++)
        {
            float a = (i - 4) * 24;
            // The tip swings by 10 to either side. Adding i to the phase keeps neighbours out of
            // step, so the tentacles ripple instead of moving as a block. The middle tip stands at
            // -158, the outer ones, with a = ±96, about 29 lower.
            c.Cut(
                Strip(
                    D($"M{a * .7f} -20 Q{a} -90 {a * 1.5f + 10 * MathF.Sin(i + t * 5)} {-158 + MathF.Abs(a) * .3f}"),
                    23
                ),
                i % 2 == 0 ? Colour.Lilac : Tone(Colour.Lilac, -.15f),
                4
            );
        }
        // The fish climbs from y = -108, behind the front row, to -198 at t = 1, which is clear of
        // the highest back tip at -158.
        Zoo.Fish(c, -10 + 60 * t, -108 - 90 * t, .86f, Colour.Marigold, Colour.Cream, "band", t);
        for (int i = 0; i < 8; i++)
        {
            // Half steps leave no front tentacle in the middle: the inner two have a = ±13.5, on
            // either side of the back one at 0. This row is shorter too, with tips near -95.
            float a = (i - 3.5f) * 27;
            c.Cut(
                Strip(
                    D($"M{a * .8f} 0 Q{a} -50 {a * 1.35f + 8 * MathF.Sin(i * 2 + t * 5)} {-98 + MathF.Abs(a) * .25f}"),
                    24
                ),
                i % 2 == 0 ? Tone(Colour.Lilac, .22f) : Colour.Lilac,
                4
            );
        }
        // Laid over the front tentacles' feet at y = 0, so the strips seem to grow out of the
        // base.
        c.Cut(D("M-84 -8 Q0 -34 84 -8 L70 20 H-70Z"), Colour.Plum, 5);
    }

    /// <summary>A giant clam; t folds its front half down, and there is the pearl. 330 × 190.</summary>
    public static void GiantClam(SKCanvas c, float x, float y, float s, float t = 0)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 260);
        // The back half and its smaller lining come first, then the pearl, and the front half
        // last, so that a closed clam hides the pearl.
        Shell(c, Tone(Colour.Rose, .25f), Tone(Colour.Rose, .6f));
        using (c.At(0, -6, .82f))
            Shell(c, Colour.Teal, Colour.Egg);
        c.Cut(Oval(0, -62, 36), Colour.Cream, 6);
        c.Fill(Oval(-11, -74, 9), "#FFFFFF", .9f);
        // The face changes at t > .8, shortly after the front half has passed flat at about t =
        // .74 and no longer covers it.
        Faces.Eye(c, -13, -60, 6, t > .8f ? "happy" : "open");
        Faces.Eye(c, 13, -60, 6, t > .8f ? "happy" : "open");
        Faces.Lips(c, 0, -48, 6, "smile");
        // Scale changes the canvas itself, so Save and Restore keep it from squashing the hinge
        // piece that follows.
        c.Save();
        // Folds by squeezing the height about the hinge at y = 0. At t = 0 the front half is 1.04
        // times as large as the back and covers it; at t = .74 it is flat; at t = 1 the factor is
        // -.36, which turns it over so that it hangs below the hinge.
        c.Scale(1.04f, 1.04f - 1.4f * t);
        Shell(c, Colour.Cream, Colour.Rose);
        c.Restore();
        // Reaches from y = -16 to 10 and covers the narrow ends of the shells, which stop at y =
        // 6.
        c.Cut(Box(-40, -16, 80, 26, 12), Tone(Colour.Rose, -.1f), 5);
    }

    // A fan of six ribs about its hinge.
    static void Shell(SKCanvas c, string col, string ribs)
    {
        const float reach = 150;
        const float rib = .42f;
        // A point on the rim, seen from the hinge: step runs from 0 to 6 with 3 straight up, and
        // far is a share of the reach. Edge(0, 1) is 3 · .42 = 1.26 radians to the left, at about
        // -143, -46.
        SKPoint Edge(float step, float far) =>
            new(MathF.Sin((step - 3) * rib) * reach * far, -MathF.Cos((step - 3) * rib) * reach * far);
        using var fan = new SKPathBuilder();
        fan.MoveTo(-36, 6);
        fan.LineTo(Edge(0, 1));
        // Six scallops. The control point lies half a step on and 24 % beyond the rim; a quadratic
        // curve goes about halfway towards it, so the bulge reaches roughly 166 where the notches
        // stay at 150.
        for (int i = 0; i < 6; i++)
            fan.QuadTo(Edge(i + .5f, 1.24f), Edge(i + 1, 1));
        fan.LineTo(36, 6);
        fan.Close();
        c.Cut(
            fan.Detach(),
            col,
            7,
            (k, _) =>
            {
                // Lines run to the notches 1 to 5, between the scallops. Steps 0 and 6 are the
                // straight sides of the shell and get none.
                for (int i = 1; i < 6; i++)
                    k.Ink(Line(Edge(i, .2f).X, Edge(i, .2f).Y, Edge(i, 1).X, Edge(i, 1).Y), ribs, 7, .7f);
            }
        );
    }

    /// <summary>A manta ray that swims towards you; t beats its wings. 430 × 270.</summary>
    public static void MantaRay(SKCanvas c, float x, float y, float s, float t = 0, string col = "#54668F")
    {
        using var _ = c.At(x, y, s);
        // Height of both wing tips: 2 at rest, -98 at t = 1. The lower edge follows at half that
        // rate through tip · .5 + 8, so the wings bend rather than tilt stiffly.
        float tip = 2 - 100 * t;
        c.Cut(Strip(D("M0 -50 Q10 -110 70 -128 Q110 -134 130 -112"), 8), col, 3);
        c.Cut(
            D(
                $"M0 -74 C60 -74 120 -64 212 {tip} C150 {tip * .5f + 8} 110 52 52 56 Q0 66 -52 56 C-110 52 -150 {tip * .5f + 8} -212 {tip} C-120 -64 -60 -74 0 -74Z"
            ),
            col,
            10,
            Dots(Colour.Cream, 5, 44, .7f)
        );
        // Just the right-hand shape is written out; BothSides adds its mirror image.
        c.BothSides(() => c.Cut(D("M26 40 Q62 34 58 62 Q54 88 36 90 Q42 66 22 58Z"), Tone(col, -.15f), 4));
        c.Cut(D("M-66 8 Q0 -26 66 8 Q60 56 0 60 Q-60 56 -66 8Z"), Tone(col, .42f), 3);
        c.BothSides(() => Faces.Blush(c, 46, 34, 9));
        foreach (int m in new[] { -1, 1 })
            Faces.Eye(c, m * 40, 14, 12, t > .5f ? "happy" : "open");
        Faces.Lips(c, 0, 30, 14, t > .5f ? "open" : "smile");
    }

    static void Beams(SKCanvas c, string col, float a)
    {
        // The tops move 190 to 200 to the right with each beam, the feet 360, so the beams spread:
        // the first slants to the left, the last to the right.
        for (int i = 0; i < 5; i++)
            c.Fill(
                D($"M{300 + i * 190} -20 L{360 + i * 200} -20 L{i * 360 - 100} 1200 L{i * 360 - 330} 1200Z"),
                col,
                a,
                10
            );
    }

    /// <summary>
    /// Builds a new scene each time it is read. Sheet callbacks receive no t, so what they draw
    /// stands still; Tap and Game callbacks receive it and pass it on.
    /// </summary>
    public static WorldScene Scene =>
        new(
            "AustraliaReef",
            "Great Barrier Reef",
            "turquoise to deep teal, coral and rose",
            [
                Sky("#B4E3D6", "#1F6577", 1150),
                Sheet(c =>
                {
                    Beams(c, Colour.Cream, .16f);
                    c.TornWide(
                        Blob(
                            "-80 620, 120 470, 330 430, 470 560, 640 700, 900 760, 1250 720, 1430 560, "
                                + "1600 380, 1800 330, 2000 420, 2000 1320, -80 1320"
                        ),
                        "#5DA9AB",
                        9,
                        7,
                        Dots("#7DBDB8", 7, 70, .5f)
                    );
                    // Small scales and muted blues, unlike the bright paper colours nearer the
                    // front, make these corals look far away.
                    SeaFan(c, 380, 520, .6f, "#7CB3B8");
                    StaghornCoral(c, 1640, 430, .8f, "#7CB3B8");
                    BrainCoral(c, 190, 520, .6f, "#6DA8B0");
                    c.TornWide(
                        Blob(
                            "-80 800, 160 720, 420 760, 640 900, 980 960, 1300 900, 1500 740, 1760 680, "
                                + "2000 700, 2000 1320, -80 1320"
                        ),
                        "#2F7F88",
                        12,
                        8,
                        Dots("#4B979A", 6, 60, .5f)
                    );
                }),
                Tap(
                    "sea fans",
                    "sway",
                    (c, t) =>
                    {
                        SeaFan(c, 290, 790, 1f, Colour.Rose, t);
                        SeaFan(c, 150, 800, .74f, Colour.Lilac, -t);
                    }
                ),
                Tap("manta ray", "flaps", (c, t) => MantaRay(c, 1210, 290, 1, t)),
                Tap(
                    "small fish",
                    "swim off",
                    (c, t) =>
                    {
                        // The third value picks the look: even numbers are marigold, odd ones
                        // coral, and number 1 alone is round.
                        foreach (
                            var (x, y, i) in new[]
                            {
                                (560f, 250f, 0),
                                (660f, 320f, 1),
                                (520f, 360f, 2),
                                (760f, 230f, 3),
                            }
                        )
                            Zoo.Fish(
                                c,
                                x + 120 * t,
                                y - 20 * t,
                                .5f,
                                i % 2 == 0 ? Colour.Marigold : Colour.Coral,
                                Colour.Cream,
                                i == 1 ? "round" : "long",
                                t
                            );
                    }
                ),
                Game(
                    "turtle",
                    "rows towards you",
                    (c, t) =>
                    {
                        PlaySign(c, 740, 430, 1, 130, t, -6);
                        Zoo.Turtle(c, 800, 660, 1.75f, t);
                    }
                ),
                Tap(
                    "octopus",
                    "looks out of its cave",
                    (c, t) =>
                    {
                        c.Cut(
                            Blob(1380, 820, 1400, 640, 1560, 560, 1730, 620, 1780, 830),
                            "#3C6E86",
                            8,
                            Dots("#5A8A9E", 6, 44, .6f)
                        );
                        // Stays in force until the callback ends, so the octopus has to be drawn
                        // after it. Its origin rises from 880, below the hole's lowest points at
                        // 800, to 830.
                        using var _ = c.InHole(
                            Blob(1480, 800, 1490, 690, 1580, 650, 1670, 700, 1680, 800),
                            "#203A56",
                            12
                        );
                        Zoo.Octopus(c, 1580, 880 - 50 * t, .84f, Colour.Coral, t);
                    }
                ),
                Sheet(c =>
                {
                    c.TornWide(
                        Blob(
                            "-80 960, 240 900, 560 960, 860 1060, 1180 1050, 1420 930, 1700 850, 2000 840, "
                                + "2000 1320, -80 1320"
                        ),
                        "#E7D3A8",
                        13,
                        9,
                        Flecks(Colour.Kraft, 170, 4)
                    );
                    BrainCoral(c, 120, 990, 1, Colour.Marigold);
                    StaghornCoral(c, 1330, 990, .8f, Colour.Marigold);
                }),
                Tap("anemone", "the clownfish comes out", (c, t) => Anemone(c, 470, 1060, 1.3f, t)),
                Tap("giant clam", "opens on a pearl", (c, t) => GiantClam(c, 1010, 1110, 1.05f, t)),
                Sheet(c => StaghornCoral(c, 1790, 1010, 1.3f, Colour.Coral)),
                Fact(1620, 1010, 200, 110),
                Fact(250, 960, 150, 100, 2),
                Sheet(c =>
                {
                    // Two dark colours for the shapes nearest the viewer. They stand at the bottom
                    // edge, so they frame the view and cover little of what can be tapped.
                    string f = "#163F50";
                    string g = "#2A2A4C";
                    StaghornCoral(c, 1850, 1240, 1.6f, f);
                    SeaFan(c, 40, 1260, 1.2f, f);
                    BrainCoral(c, 260, 1230, .9f, g);
                    BrainCoral(c, 1640, 1240, .8f, g);
                }),
            ],
            .42f,
            .05f
        );
}
