/*
 * Holds the people and props from which the story's pages are put together. Each person is a
 * Fellow whose delegates paint hair and clothes about a middle line at x 0; the larger props enter
 * their place with c.At and draw about their own origin. Pinata builds its star from Arm, Arm
 * takes its paper rows from Fringe, and Hat is a smaller Arm, so a change to Arm shows in the
 * star, the loose arms and the hats. Nothing is kept between calls, but order matters within them:
 * what is cut later lies on top.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// A family, a star, and a dog who can use everything.
public static partial class CarlasStar
{
    const string Red = "#D8412F";
    const string Tan = "#C88B60";
    const string Hair = "#2B2029";
    const string Ochre = "#E8A94F";
    const string Sea = "#2E8C92";
    const string Gray = "#6C6484";

    static readonly Fellow Carla = new(Tan)
    {
        Sleeve = Colour.Cream,
        Leg = Tan,
        Shoe = Colour.Rose,
        Behind = (c, back) =>
        {
            if (!back)
                c.Cut(Oval(0, -10, 85, 72), Hair, 4);
            foreach (var side in new[] { -1, 1 })
            {
                for (var i = 0; i < 3; i++)
                    c.Cut(Oval(side * (78 + i * 9), 10 + i * 27, 19, 17), Hair, 3);
                c.Cut(Oval(side * 102, 86, 11), Colour.Teal, 2);
            }
        },
        Nape = c => c.Cut(Oval(0, -6, 82, 72), Hair, 3),
        Top = c =>
        {
            c.Cut(D("M0 -74 Q-84 -76 -80 18 Q-66 -20 -8 -38 L0 -60 L8 -38 Q66 -20 80 18 Q84 -76 0 -74Z"), Hair, 3);
            c.Cut(Scallop(48, -56, 19, 6, .26f), Colour.Rose, 3);
            c.Fill(Oval(48, -56, 6), Colour.Marigold);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Cream, 2);
            c.Cut(And(trunk, Box(-90, -86, 180, 90, 0)), Colour.Marigold, 3, Stripes(Colour.Rose, 5, 22, 90, .8f));
            // Math.Abs makes an arch: y is -112 in the middle and -104 at x -40 and 40. For i = -1
            // the remainder is -1, not 0, so the odd flowers come out teal on both sides.
            for (var i = -2; i <= 2; i++)
                c.Cut(Scallop(i * 20, -112 + Math.Abs(i) * 4, 8, 5, .3f), i % 2 == 0 ? Colour.Rose : Colour.Teal, 1);
        },
    };

    static readonly Fellow Marco = new("#B97A52")
    {
        Sleeve = Colour.Teal,
        Leg = "#3B4F7A",
        Shoe = Colour.Cream,
        Top = c =>
            c.Cut(
                Poly(
                    5,
                    -82,
                    2,
                    -84,
                    -60,
                    -56,
                    -60,
                    -50,
                    -96,
                    -20,
                    -76,
                    4,
                    -108,
                    26,
                    -78,
                    58,
                    -92,
                    60,
                    -56,
                    86,
                    -50,
                    80,
                    4,
                    60,
                    -26,
                    30,
                    -22,
                    4,
                    -32,
                    -26,
                    -20,
                    -62,
                    -26
                ),
                Hair,
                3
            ),
        Behind = (c, back) =>
        {
            // The tone is written out again because this delegate gets no Fellow to ask; if the
            // one in Marco's constructor changes, this one must follow.
            foreach (var side in new[] { -1, 1 })
                c.Cut(Oval(side * 78, 4, 14, 18), "#B97A52", 2);
        },
        Nape = c => c.Cut(Oval(0, -10, 80, 66), Hair, 3),
        Clothes = (c, trunk) => c.Cut(trunk, Colour.Teal, 2, Stripes(Colour.Cream, 9, 30, 90, .9f)),
    };

    static readonly Fellow Luz = new("#D69D72")
    {
        Sleeve = Colour.Plum,
        Leg = "#D69D72",
        Shoe = Colour.Marigold,
        Eye = 11,
        Behind = (c, back) => c.Cut(Oval(0, 6, 94, 74), "#4A2E2A", 4),
        Nape = c => c.Cut(Oval(0, 0, 92, 76), "#4A2E2A", 3),
        Top = c =>
        {
            c.Cut(D("M0 -76 Q-90 -76 -86 10 Q-70 6 -66 -22 H66 Q70 6 86 10 Q90 -76 0 -76Z"), "#4A2E2A", 3);
            // Each ring has radius 23 about x 25 or -25, so its inner edge stops at 2 or -2; the
            // short line from -3 to 3 closes that gap and makes one pair of glasses.
            foreach (var side in new[] { -1, 1 })
                c.Ink(Oval(side * 25, 5, 23), Colour.Coral, 5);
            c.Ink(Line(-3, 4, 3, 4), Colour.Coral, 5);
        },
        Clothes = (c, trunk) => c.Cut(trunk, Colour.Plum, 2, Dots(Colour.Rose, 6, 28, .9f)),
    };

    static readonly Fellow Beto = new("#A86C48")
    {
        Tall = .78f,
        Eye = 15,
        Sleeve = Colour.Marigold,
        Leg = Colour.Leaf,
        Shoe = Colour.Coral,
        Top = c =>
        {
            for (var i = 0; i < 7; i++)
                c.Cut(Oval(-62 + i * 21, -48 - 18 * MathF.Sin(i * .52f), 21), "#3A2420", 3);
        },
        Nape = c => c.Cut(Leafy(0, -10, 84, 70, 11, 3), "#3A2420", 3),
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Marigold, 2);
            c.Cut(And(trunk, Join(Box(-70, -70, 140, 80, 0), Box(-26, -104, 52, 50, 4))), Colour.Leaf, 2);
        },
    };

    static readonly Fellow Rosa = new("#C4875C")
    {
        Tall = 1.75f,
        Eye = 11,
        Sleeve = Colour.Rose,
        Leg = "#C4875C",
        Shoe = Colour.Coral,
        Behind = (c, back) =>
        {
            c.Cut(Oval(0, -86, 46, 38), Hair, 4);
            c.Cut(Scallop(36, -102, 24, 6, .26f), Colour.Coral, 3);
            if (!back)
                c.Cut(Oval(0, -14, 84, 68), Hair, 4);
        },
        Nape = c => c.Cut(Oval(0, -8, 80, 70), Hair, 3),
        Top = c =>
        {
            c.Cut(D("M0 -74 Q-84 -74 -78 4 Q-60 -40 0 -46 Q60 -40 78 4 Q84 -74 0 -74Z"), Hair, 3);
            foreach (var side in new[] { -1, 1 })
                c.Cut(Minus(Oval(side * 82, 44, 18), Oval(side * 82, 44, 10)), Colour.Marigold, 2);
        },
        Clothes = (c, trunk) =>
            c.Cut(trunk, Colour.Rose, 2, Both(Dots(Colour.Cream, 7, 40, .8f), Stripes(Colour.Coral, 5, 60, 90, .7f))),
    };

    static readonly Fellow Lupe = new("#B87B50")
    {
        Tall = 1.15f,
        Wide = 1.55f,
        Eye = 11,
        Sleeve = "#6C8F3E",
        Leg = "#B87B50",
        Shoe = Colour.Teal,
        Behind = (c, back) =>
        {
            if (!back)
                c.Cut(Oval(0, 0, 96, 82), "#6A5A62", 4);
        },
        Nape = c => c.Cut(Oval(0, -2, 92, 80), "#6A5A62", 3),
        Top = c =>
        {
            c.Cut(D("M-6 -76 Q-94 -70 -86 12 Q-70 -10 -20 -62 Q40 -22 84 12 Q92 -76 -6 -76Z"), "#6A5A62", 3);
            foreach (var side in new[] { -1, 1 })
                c.Cut(Oval(side * 86, 40, 10, 15), Colour.Teal, 2);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#6C8F3E", 2);
            c.Cut(And(trunk, Box(-60, -110, 120, 100, 20)), Colour.Cream, 3, Check(Colour.Coral, 20, .5f));
        },
    };

    /// <summary>Five arms, all of them once paper strips. Ropes at its middle; reaches 260 in each direction.</summary>
    static void Pinata(SKCanvas c, float x, float y, float s, float rot = 0, float wet = 0)
    {
        using var _ = c.At(x, y, s, rot);
        for (var i = 0; i < 5; i++)
        {
            // what is wet hangs
            var a = i * 72f;
            // Each arm but the first turns part of the way towards 180, straight down. With wet =
            // 1 the angles 72, 144, 216 and 288 become 131.4, 163.8, 196.2 and 228.6; with wet = 0
            // they stay. The first keeps its angle of 0 because the star hangs from it.
            a += (180 - a) * wet * (i == 0 ? .0f : .55f);
            using (c.At(0, 0, rot: a))
            {
                // The three streamers are cut before the arm, so that its cone covers their lower
                // ends. They start 246 out, just short of the dry tip at 252, and come in by 20 at
                // wet = 1, because the soaked tip is lower.
                for (var k = -1; k <= 1; k++)
                    c.Cut(
                        Strip(D($"M0 {-246 + wet * 20} q{k * 20} -30 {k * 26} -66"), 8),
                        k == 0 ? Colour.Marigold
                            : k < 0 ? Colour.Teal
                            : Colour.Rose,
                        2
                    );
                Arm(c, wet);
            }
        }
        // The discs must follow the arms: the cones begin 50 from the middle, and the largest
        // disc, about 104 in radius, hides those raw ends. Largest first, or the smaller ones
        // would vanish.
        c.Cut(Scallop(0, 0, 104, 22, .09f), Red, 10);
        c.Cut(Scallop(0, 0, 78, 18, .1f), Colour.Marigold, 4);
        c.Cut(Scallop(0, 0, 52, 14, .1f), Colour.Rose, 4);
        c.Cut(Scallop(0, 0, 27, 10, .1f), Colour.Cream, 4);
    }

    /// <summary>A cone with fringes. 250 high; without the star, it is something else.</summary>
    static void Arm(SKCanvas c, float wet = 0)
    {
        // Here wet picks an outline and does not blend: the .15 of the rain page already gives the
        // same bent cone as a full 1.
        c.Cut(
            wet > 0
                ? D("M-66 -50 Q-50 -170 10 -236 Q20 -250 26 -230 Q50 -150 66 -50Z")
                : D("M-66 -50 L0 -252 L66 -50Z"),
            Red,
            6
        );
        for (var i = 0; i < 4; i++)
        {
            // The rows follow the cone's slant: y runs -82, -126, -170, -214 while the half width
            // falls from 55 through 41.6 and 28.2 to 14.8, and the teeth from 7 to 4. The steps
            // are fitted to the straight cone, so a new outline above needs new numbers here.
            var (y, w) = (-82 - i * 44f, 55 - i * 13.4f);
            c.Cut(Fringe(w, y, 7 - i), i % 2 == 0 ? "#EE6A50" : Red, 3);
        }
    }

    /// <summary>
    /// Gives a closed strip from -w to w with n points along its lower edge. The teeth run from
    /// right to left: with w = 55 and n = 7 the first tip is at x 47.1, the first notch at 39.3,
    /// and the last notch lands on -55, where Z goes up the left side. With n = 0 the loop is
    /// skipped and a plain wedge remains.
    /// </summary>
    static SKPath Fringe(float w, float y, int n)
    {
        var way = $"M{-w} {y - 14} H{w} V{y + 8}";
        for (var i = 0; i < n; i++)
            way += $" L{w - (i + .5f) * 2 * w / n} {y + 24} L{w - (i + 1) * 2 * w / n} {y + 8}";
        return D(way + "Z");
    }

    /// <summary>Around a head's middle.</summary>
    static void Hat(SKCanvas c, float s = 1, float rot = 0)
    {
        using var _ = c.At(0, -34, s, rot);
        // Arm starts at y -50, so shrinking it by .82 and moving it down 40 puts its rim at about
        // -1 and its tip at about -167, right where the ball is cut at -170.
        using (c.At(0, 40, .82f))
            Arm(c);
        c.Cut(Oval(0, -170, 17), Colour.Marigold, 3);
    }

    /// <summary>A dog without a coat, and therefore a collector. Looks right; about 300 × 230.</summary>
    static void Dog(
        SKCanvas c,
        float x,
        float y,
        float s,
        bool flip = false,
        bool sits = false,
        string eyes = "open",
        Action? mouth = null,
        Action? hat = null
    )
    {
        // A flipped dog is a negative scale. The mouth and hat delegates run inside this
        // placement, so what they draw is turned and sized with the dog.
        using var _ = c.At(x, y, flip ? -s : s);
        if (sits)
        {
            c.Cut(Strip(D("M-60 -20 Q-120 -10 -116 -60"), 14), Gray, 3);
            c.Cut(Blob(-76, 0, -80, -60, -30, -120, 30, -150, 66, -110, 50, -40, 40, 0), Gray, 6);
            foreach (var lx in new[] { 14f, 44f })
                c.Cut(Strip(D($"M{lx} -70 V-8 h10"), 21), Tone(Gray, .06f), 4);
            c.Cut(Blob(-70, 0, -60, -50, -14, -44, 4, 0), Tone(Gray, .05f), 3);
        }
        else
        {
            c.Cut(Strip(D("M-96 -110 Q-150 -130 -146 -186"), 13), Gray, 3);
            foreach (var lx in new[] { -86f, 44f })
                c.Cut(Strip(D($"M{lx} -90 L{lx - 20} -46 L{lx - 8} -8 h14"), 19), Tone(Gray, -.1f), 3);
            c.Cut(Blob(-110, -100, -70, -146, 20, -140, 78, -150, 84, -90, 20, -66, -60, -74), Gray, 6);
            foreach (var lx in new[] { -60f, 60f })
                c.Cut(Strip(D($"M{lx} -90 L{lx + 10} -46 L{lx} -8 h14"), 21), Tone(Gray, .05f), 4);
        }
        var (hx, hy) = sits ? (44f, -176f) : (100f, -176f);
        c.Cut(Strip(Line(hx - 24, hy + 60, hx, hy + 6), 46), Gray, 3);
        c.Cut(And(Strip(Line(hx - 26, hy + 56, hx - 14, hy + 26), 52), Box(hx - 90, hy, 180, 90, 0)), Colour.Coral, 2);
        using (c.At(hx, hy))
        {
            foreach (var (ex, r) in new[] { (-26f, -18f), (14f, 10f) })
            {
                c.Cut(Move(D("M-22 10 L0 -72 L22 10Z"), ex, -34, 1, r), Gray, 4);
                c.Cut(Move(D("M-10 4 L0 -46 L10 4Z"), ex, -34, 1, r), "#E3A6A0", 1);
            }
            for (var i = 0; i < 4; i++)
                c.Cut(Strip(D($"M{-14 + i * 7} -38 q{i * 5 - 8} -24 {i * 9 - 12} -34"), 6), "#F3D9A0", 1);
            c.Cut(Blob(-48, -4, -34, -42, 16, -46, 44, -22, 96, -8, 100, 14, 40, 34, -20, 36), Gray, 5);
            c.Cut(Oval(96, -6, 13, 10), Colour.Ink, 2);
            Faces.Eye(c, 22, -12, 11, eyes);
            c.Ink(D("M0 -34 Q12 -40 22 -32"), Tone(Gray, -.3f), 4);
            c.Ink(D("M94 10 Q70 24 44 14"), Colour.Ink, 4);
            // mouth draws with its origin at (70, 18) from the head's middle, hat from the head's
            // middle itself. For a standing dog at (830, 1190) with s = .95 that puts the mouth
            // near (992, 1040) on the page. Both run last, so they lie over the face.
            if (mouth != null)
                using (c.At(70, 18))
                    mouth?.Invoke();
            hat?.Invoke();
        }
    }

    /// <summary>Flags of cut paper on a line.</summary>
    static void Picado(SKCanvas c, float x0, float y0, float x1, float y1, float sag, int n, float s = 1)
    {
        string[] tones = [Colour.Rose, Colour.Marigold, Colour.Teal, Colour.Coral, Colour.Lilac];
        // The control point is twice sag below the straight line between the ends, because a
        // quadratic curve goes only half the way to it; at its middle the string hangs exactly sag
        // lower.
        c.Ink(D($"M{x0} {y0} Q{(x0 + x1) / 2} {(y0 + y1) / 2 + sag * 2} {x1} {y1}"), Colour.Cream, 4);
        for (var i = 0; i < n; i++)
        {
            var t = (i + .5f) / n;
            var x = x0 + (x1 - x0) * t;
            // The same curve worked out at t, which keeps the flags on the string; change one and
            // the other must follow. x may be linear since the control point is midway. For the
            // first of 8 flags from (-40, 330) to (980, 330) with sag 60, t is .0625, x is 23.75
            // and y about 344.
            var y = (1 - t) * (1 - t) * y0 + 2 * t * (1 - t) * ((y0 + y1) / 2 + sag * 2) + t * t * y1;
            // The tilt stays under 7 degrees, positive on the left half and negative on the right,
            // as the string slopes. The placement ends with each turn of the loop, so the flags'
            // shifts do not add up.
            using var _ = c.At(x, y, s, (.5f - t) * 14);
            var holes =
                i % 2 == 0
                    ? Join(
                        Scallop(0, 42, 20, 6, .3f),
                        Oval(-34, 22, 7),
                        Oval(34, 22, 7),
                        Oval(-34, 66, 7),
                        Oval(34, 66, 7)
                    )
                    : Join(Star(0, 44, 26, 5, .5f), Oval(-36, 44, 6, 12), Oval(36, 44, 6, 12));
            c.Cut(
                Minus(D("M-52 0 H52 V84 L39 100 L26 84 L13 100 L0 84 L-13 100 L-26 84 L-39 100 L-52 84Z"), holes),
                tones[i % 5],
                4
            );
        }
    }

    static void Cactus(SKCanvas c, float x, float y, float s)
    {
        using var _ = c.At(x, y, s);
        foreach (var (d, w) in new[] { ("M0 0 V-260", 84f), ("M-20 -110 H-84 V-190", 46f), ("M20 -80 H88 V-150", 44f) })
            c.Cut(Strip(D(d), w), "#5C9150", 7, Stripes("#7DB06C", 4, 20, 0, .8f));
        c.Cut(Scallop(0, -304, 23, 6, .28f), Colour.Rose, 3);
        c.Cut(D("M-78 -40 H78 L60 50 H-60Z"), "#C9643C", 7, Zig(Colour.Cream, 12, 30));
    }

    static Print Zig(string colour, float high, float wide) => Stripes(colour, high * .5f, wide, 90, .7f);

    /// <summary>
    /// Shares its name with the page Stick(SKCanvas); the second argument tells them apart, and a
    /// call with a path comes here.
    /// </summary>
    static void Stick(SKCanvas c, SKPath way) =>
        c.Cut(Strip(way, 21), "#8A5A3C", 7, Stripes(Colour.Coral, 9, 40, 60, .9f));

    static void Slipper(SKCanvas c) =>
        c.Cut(Minus(Blob(-50, 12, -44, -14, 10, -20, 54, -6, 56, 14), Oval(-16, -10, 24, 10)), Colour.Coral, 4);

    static void Treat(SKCanvas c, float x, float y, float s, int kind, float rot)
    {
        using var _ = c.At(x, y, s, rot);
        // Callers may pass a running number, as the page of falling treats does: 57 gives case 2.
        // A negative remainder ends in default.
        switch (kind % 5)
        {
            case 0:
                c.Cut(Oval(0, 0, 36), "#F08A2C", 6, Dots("#F7A95A", 3, 14));
                c.Cut(Move(Backdrop.LeafShape(40, 12), 4, -32, 1, 50), Colour.Leaf, 2);
                break;
            case 1:
                c.Cut(
                    Join(Oval(-16, 0, 21), Oval(18, 0, 23), Box(-16, -15, 34, 30, 8)),
                    "#D9A566",
                    5,
                    Check("#B98448", 12, .5f)
                );
                break;
            case 2:
                foreach (var side in new[] { -1, 1 })
                    c.Cut(D($"M{side * 22} 0 L{side * 60} -24 L{side * 50} 0 L{side * 60} 24Z"), Colour.Rose, 4);
                c.Cut(Oval(0, 0, 30, 25), Colour.Rose, 5, Stripes(Colour.Cream, 7, 20, 30, .9f));
                break;
            case 3:
                c.Cut(Oval(0, 0, 32, 36), Colour.Plum, 5);
                c.Fill(Oval(-10, -12, 7, 10), Colour.Cream, .5f, 2);
                break;
            default:
                c.Cut(Box(-32, -28, 64, 56, 6), Colour.Teal, 5);
                c.Cut(Join(Box(-6, -28, 12, 56, 0), Box(-32, -6, 64, 12, 0)), Colour.Marigold, 2);
                break;
        }
    }

    /// <summary>A wall of the yard with a door and a porch at its left, in any light.</summary>
    static void Yard(SKCanvas c, string sky, string low, string wall, string floor)
    {
        // Back to front: the wall runs down to 980, but the floor starts at 900 and covers its
        // foot. The boxes begin at -20 and are 1960 wide, to pass both edges of a page 1920 wide.
        Backdrop.Sky(c, sky, low, 520);
        c.Cut(Box(-20, 420, 1960, 560, 0), wall, 10, Flecks(Tone(wall, .2f), 60, 9));
        c.Cut(Box(-20, 400, 1960, 44, 6), Tone(wall, -.2f), 6);
        c.Cut(Box(-20, 900, 1960, 340, 0), floor, 8, FloorTiles(Tone(floor, .12f), 160, 6, .7f));
    }
}
