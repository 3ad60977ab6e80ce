/*
 * Holds the painters for toys, school things and clothes, keyed by the name the shop asks for.
 * Building the table draws nothing: the Goods class merges it into All, and Draw later places the
 * canvas and runs the one painter wanted. A painter works upward from the line y = 0, so heights
 * are negative unless it first moves the origin. Paint order is depth order: what is pasted later
 * covers what came earlier, and many joins are hidden that way.
 */
namespace Corvanta.Look.Classic.WordShop;

public static partial class Goods
{
    /// <summary>
    /// Index entries overwrite, so a name used twice here silently keeps the last painter; the
    /// order of entries has no bearing on lookup.
    /// </summary>
    static Dictionary<string, Action<SKCanvas>> ToysSchoolClothes() =>
        new()
        {
            ["ball"] = c =>
            {
                Paste(c, Oval(0, -54, 54), Colour.Cream, 6);
                // Each panel starts at the centre (0, -54) and overshoots the ball: (-20, -108)
                // lies about 58 away. And trims it to radius 53, one less than the ball, so a thin
                // cream rim stays.
                foreach (
                    var (d, col) in new[]
                    {
                        ("M0 -54 L-20 -108 Q30 -114 50 -76Z", Colour.Coral),
                        ("M0 -54 L52 -40 Q42 -6 4 0Z", Colour.Marigold),
                        ("M0 -54 L-36 -14 Q-64 -46 -50 -78Z", Colour.Teal),
                    }
                )
                    Paste(c, And(D(d), Oval(0, -54, 53)), col, 1.5f);
                Paste(c, Oval(0, -54, 9), Colour.Cream, 1.5f);
            },
            ["teddy"] = c =>
            {
                string b = "#C1814F";
                // j mirrors ear, arm and foot about x = 0. They come before body and head, which
                // then cover their inner edges; pasted later, they would lie on top.
                foreach (int j in new[] { -1, 1 })
                {
                    Paste(c, Oval(j * 34, -122, 17), b, 3);
                    Paste(c, Oval(j * 44, -54, 16, 21), b, 3);
                    Paste(c, Oval(j * 30, -10, 23, 16), Tone(b, .1f), 3);
                }
                Paste(c, Oval(0, -42, 38, 40), b, 4);
                Paste(c, Oval(0, -94, 45, 40), b, 5);
                Paste(c, Oval(0, -82, 21, 16), Colour.Sand, 2);
                Faces.Eye(c, -17, -100, 6, "open");
                Faces.Eye(c, 17, -100, 6, "open");
                c.Fill(Oval(0, -88, 7, 5), Colour.Ink);
                Paste(c, Oval(0, -38, 20), Colour.Sand, 2);
            },
            ["toy car"] = c =>
            {
                Paste(c, D("M-40 -44 Q-30 -84 0 -84 Q32 -84 42 -44Z"), Colour.Egg, 4);
                Paste(c, Craft.Box(-70, -52, 140, 38, 16), Colour.Coral, 6);
                foreach (int j in new[] { -40, 40 })
                {
                    Paste(c, Oval(j, -16, 20), Colour.Ink, 4);
                    Paste(c, Oval(j, -16, 9), Colour.Cream, 1.5f);
                }
                Paste(c, Oval(62, -36, 7), Colour.Marigold, 1.5f);
            },
            ["blocks"] = c =>
            {
                Paste(c, Craft.Box(-62, -56, 58, 56, 7), Colour.Teal, 5);
                Paste(c, Craft.Box(2, -56, 58, 56, 7), Colour.Marigold, 5);
                Paste(c, Craft.Box(-30, -114, 58, 56, 7), Colour.Coral, 5);
                // Letter x values are the middles of the blocks: the first block runs from -62 to
                // -4, middle -33; the others give 31 and -1. Move a block and its letter must move
                // too.
                c.Word("a", -33, -16, 44, Colour.Cream);
                c.Word("b", 31, -14, 44, Colour.Cream);
                c.Word("c", -1, -74, 44, Colour.Cream);
            },
            ["kite"] = c =>
            {
                Paste(c, Strip(D("M0 -20 Q20 -8 44 -14 Q60 -16 62 -2"), 5), Colour.Cream, 2);
                var d = Poly(4, 0, -140, 46, -86, 0, -14, -46, -86);
                Paste(c, d, Colour.Lilac, 5);
                // Two opposite quarters are cut from the kite itself, so their outer edges follow
                // d. The rectangles meet at (0, -86), where the diagonals cross; the other two
                // quarters keep the lilac.
                Paste(c, And(d, D("M0 -150 H60 V-86 H0Z")), Colour.Coral, 1.5f);
                Paste(c, And(d, D("M0 -86 H-60 V0 H0Z")), Colour.Marigold, 1.5f);
            },
            ["book"] = c =>
            {
                // The origin moves to the middle of the cover, so the book tilts about its centre.
                // The cover runs from -56 to 56, which puts its foot on the shop line before the
                // tilt.
                using var _ = c.At(0, -56, rot: -6);
                Paste(c, Craft.Box(-48, -56, 96, 112, 5), Colour.Lapis, 6);
                Paste(c, Craft.Box(-48, -56, 16, 112, 4), Tone(Colour.Lapis, -.25f), 1.5f);
                Paste(c, Star(10, -14, 23), Colour.Marigold, 2);
                Paste(c, Craft.Box(-14, 24, 48, 9, 4), Colour.Cream, 1);
            },
            ["crayons"] = c =>
            {
                foreach (
                    var (x, col) in new[]
                    {
                        (-30f, Colour.Coral),
                        (-10f, Colour.Marigold),
                        (10f, Colour.Leaf),
                        (30f, Colour.Teal),
                    }
                )
                {
                    // Crayons are 16 wide and 20 apart, leaving gaps of 4. They end at -70 while
                    // the box is 80 high, so the box, pasted next, hides their cut ends.
                    Paste(c, Poly(3, x - 8, -70, x - 8, -108, x, -126, x + 8, -108, x + 8, -70), col, 3);
                }
                Box(
                    c,
                    92,
                    80,
                    Colour.Plum,
                    Tone(Colour.Plum, .2f),
                    () => Paste(c, Oval(0, -34, 19), Colour.Cream, 1.5f)
                );
            },
            ["scissors"] = c =>
            {
                using var _ = c.At(0, -64);
                foreach (int j in new[] { -1, 1 })
                {
                    // Both halves turn about the pivot at (0, 0), by -17 and 17. The inner using
                    // ends each turn before the next, otherwise the second half would be turned
                    // from the first.
                    using (c.At(0, 0, rot: j * 17))
                    {
                        Paste(c, Poly(3, -8, 4, 8, 4, 2, -68, -5, -60), "#C9C3D2", 4);
                        Paste(c, Minus(Oval(j * 4, 36, 20, 28), Oval(j * 4, 36, 10, 17)), Colour.Coral, 4);
                    }
                }
                c.Brad(0, 0, 5);
            },
            ["glue"] = c =>
            {
                Paste(c, Craft.Box(-28, -88, 56, 88, 12), Colour.Cream, 6);
                Paste(c, Poly(5, -20, -88, 20, -88, 8, -128, -8, -128), Colour.Coral, 4);
                Paste(c, Craft.Box(-28, -62, 56, 40, 2), Colour.Marigold, 2);
                Heart(c, 0, -42, 14, Colour.Coral);
            },
            ["socks"] = c =>
            {
                // Each shift is undone before the next sock. The second sock starts at about x = 0
                // and the first reaches past 10, so the second overlaps the first one's toe.
                foreach (var (x, col) in new[] { (-30f, Colour.Teal), (22f, Colour.Coral) })
                    using (c.At(x, 0))
                    {
                        Paste(
                            c,
                            D("M-20 -118 H18 V-50 Q20 -40 40 -32 Q52 -20 42 -4 Q20 4 -8 0 Q-24 -8 -22 -34Z"),
                            col,
                            5,
                            Stripes(Colour.Cream, 8, 24, 90, .8f)
                        );
                        Paste(c, Craft.Box(-23, -122, 44, 17, 6), Colour.Cream, 2);
                    }
            },
            ["woolly hat"] = c =>
            {
                Paste(
                    c,
                    D("M-58 -26 Q-60 -104 0 -106 Q60 -104 58 -26Z"),
                    Colour.Coral,
                    6,
                    Stripes(Tone(Colour.Coral, .35f), 8, 26, 0, .7f)
                );
                Paste(c, Craft.Box(-66, -32, 132, 32, 14), Colour.Cream, 4, Stripes(Colour.Sand, 4, 14));
                Paste(c, Scallop(0, -112, 21, 10, .14f), Colour.Cream, 3);
            },
            ["umbrella"] = c =>
            {
                Paste(c, Strip(D("M0 -70 V-16 Q0 0 -14 0 Q-26 0 -25 -13"), 7), Colour.Bark, 3);
                // The hem is four relative scallops of 37, and 4 × 37 = 148 is the full way from
                // 74 back to -74, so Z closes on the start. The cusp at x = 0, y = -66 covers the
                // shaft's top at -70.
                Paste(
                    c,
                    D(
                        "M-74 -66 Q-64 -134 0 -136 Q64 -134 74 -66 q-18 -15 -37 0 q-18 -15 -37 0 q-18 -15 -37 0 q-18 -15 -37 0Z"
                    ),
                    Colour.Teal,
                    6,
                    Stripes(Colour.Cream, 13, 37, 0, .7f)
                );
            },
            ["scarf"] = c =>
            {
                Paste(
                    c,
                    D("M12 -66 H44 L54 -2 H20Z"),
                    Tone(Colour.Marigold, -.1f),
                    4,
                    Stripes(Colour.Coral, 8, 22, 90, .8f)
                );
                // The hole sits 14 above the ring's centre, which makes the near side thick and
                // the far side thin: 35 units at the front, 7 at the back. The ring covers the top
                // of the hanging end.
                Paste(
                    c,
                    Minus(Oval(0, -78, 60, 38), Oval(0, -92, 38, 17)),
                    Colour.Marigold,
                    5,
                    Stripes(Colour.Coral, 8, 24, 0, .8f)
                );
            },
            ["boots"] = c =>
            {
                foreach (int j in new[] { -30, 26 })
                    using (c.At(j, 0))
                    {
                        Paste(c, D("M-22 -92 H16 V-36 Q40 -32 44 -14 V0 H-22Z"), Colour.Marigold, 5);
                        Paste(c, Craft.Box(-24, -10, 70, 11, 4), Colour.Bark, 2);
                        Paste(c, Craft.Box(-24, -98, 42, 15, 5), Colour.Cream, 2);
                    }
            },
            ["flowers"] = c =>
            {
                foreach (
                    var (x, y, col) in new[]
                    {
                        (-28f, -96f, Colour.Coral),
                        (28f, -94f, Colour.Marigold),
                        (0f, -114f, Colour.Lilac),
                    }
                )
                {
                    // Stems meet at (0, -30), below the wrapper's top at -66, so the wrapper
                    // pasted after the loop hides where they join.
                    Paste(c, Strip(D($"M0 -30 L{x} {y}"), 6), Colour.Moss, 2);
                    Paste(c, Scallop(x, y, 23, 6, .2f), col, 4);
                    Paste(c, Oval(x, y, 8), Colour.Cream, 1.5f);
                }
                Paste(c, D("M-38 -66 H38 L10 0 H-10Z"), Colour.Teal, 5, Dots(Colour.Cream, 4, 18, .7f));
            },
            ["bucket"] = c =>
            {
                Paste(c, Minus(Oval(0, -74, 50, 46), Oval(0, -74, 42, 38)), Colour.Kraft, 3);
                Paste(
                    c,
                    Poly(6, -54, -76, 54, -76, 40, 0, -40, 0),
                    Colour.Coral,
                    6,
                    Stripes(Colour.Cream, 13, 42, 90, .8f)
                );
                Paste(c, Oval(0, -77, 54, 11), Tone(Colour.Coral, -.4f), 2);
            },
            ["mittens"] = c =>
            {
                foreach (int j in new[] { -1, 1 })
                    using (c.At(j * 32, 0))
                    {
                        // Join makes thumb and palm one outline, with no seam. The product j * -34
                        // * -1 is j * 34, so for j = -1 the thumb runs from (-14, -44) to (-34,
                        // -66): thumbs point outwards on both mittens.
                        Paste(
                            c,
                            Join(Craft.Box(-24, -104, 48, 84, 24), Strip(D($"M{j * 14} -44 L{j * -34 * -1} -66"), 20)),
                            Colour.Lapis,
                            5
                        );
                        Paste(c, Craft.Box(-27, -26, 54, 26, 7), Colour.Cream, 3, Stripes(Colour.Sand, 4, 11));
                        Heart(c, 0, -70, 11, Colour.Rose);
                    }
            },
            ["pencil"] = c =>
            {
                using var _ = c.At(0, -62, rot: 18);
                // Drawn about its middle, with the point up: the barrel starts at -42 and covers
                // the wood's base at -40, and the rubber covers the barrel's end. The rubber ends
                // at 62, matching the shift of -62.
                Paste(c, Poly(2, -13, -40, 13, -40, 0, -72), Colour.Sand, 4);
                c.Fill(Poly(1, -5, -60, 5, -60, 0, -72), Colour.Ink);
                Paste(
                    c,
                    Craft.Box(-14, -42, 28, 92, 2),
                    Colour.Marigold,
                    5,
                    Stripes(Tone(Colour.Marigold, -.2f), 4, 10, 0, .6f)
                );
                Paste(c, Craft.Box(-15, 46, 30, 16, 5), Colour.Rose, 3);
            },
            ["bath duck"] = c =>
            {
                Paste(
                    c,
                    Blob(-54, -34, -40, -58, 0, -46, 40, -50, 66, -62, 54, -12, 0, 0, -44, -6),
                    Colour.Marigold,
                    6
                );
                Paste(c, Oval(-22, -76, 32, 30), Colour.Marigold, 5);
                Paste(c, Poly(5, -50, -78, -76, -68, -50, -60), Colour.Coral, 3);
                Faces.Eye(c, -30, -80, 6, "open");
                Paste(c, Blob(2, -40, 38, -42, 30, -18, 6, -18), Tone(Colour.Marigold, -.14f), 3);
            },
            ["spinning top"] = c =>
            {
                Paste(c, Craft.Box(-6, -132, 12, 40, 5), Colour.Bark, 3);
                Paste(
                    c,
                    D("M-62 -74 Q-56 -100 0 -102 Q56 -100 62 -74 Q40 -22 0 0 Q-40 -22 -62 -74Z"),
                    Colour.Teal,
                    6,
                    Stripes(Colour.Cream, 11, 30, 90, .8f)
                );
                Paste(c, Oval(0, -134, 11), Colour.Coral, 3);
            },
            ["puzzle"] = c =>
            {
                // Knobs are joined to the square before the socket is cut, giving one outline. The
                // socket's centre is on the left edge, so it bites 17 deep; each knob's centre is
                // 8 outside its edge, so it stays rooted in the square.
                Paste(
                    c,
                    Minus(
                        Join(Craft.Box(-48, -96, 96, 96, 9), Oval(0, -104, 19), Oval(56, -48, 19)),
                        Oval(-48, -48, 17)
                    ),
                    Colour.Leaf,
                    6
                );
                Paste(c, Star(0, -46, 27), Colour.Cream, 2);
            },
            ["spoon"] = c =>
            {
                using var _ = c.At(0, -62, rot: 14);
                Paste(c, Strip(D("M0 -6 V58"), 13), "#B9AFC8", 4);
                Paste(c, Oval(0, -36, 25, 33), "#C9C3D2", 5);
                c.Fill(Oval(-7, -42, 8, 14), Colour.Cream, .7f);
            },
            ["backpack"] = c =>
            {
                Paste(c, Minus(Oval(0, -112, 21, 19), Oval(0, -112, 12, 11)), Colour.Bark, 3);
                Paste(c, Craft.Box(-46, -110, 92, 110, 32), Colour.Plum, 6);
                Paste(c, Craft.Box(-36, -52, 72, 46, 13), Tone(Colour.Plum, .2f), 3);
                Paste(c, Strip(D("M-40 -70 H40"), 7), Colour.Marigold, 2);
                Paste(c, Star(0, -28, 14), Colour.Marigold, 2);
            },
            ["drum"] = c =>
            {
                // The zigzag is passed as a print, drawn on the canvas handed to it as q rather
                // than on c; b is not needed. Its low points at -12 fall under the hoop, which
                // starts at -14 and is pasted last.
                Paste(
                    c,
                    Craft.Box(-56, -78, 112, 78, 10),
                    Colour.Coral,
                    6,
                    (q, b) => q.Ink(D("M-56 -66 L-28 -12 L0 -66 L28 -12 L56 -66"), Colour.Cream, 5)
                );
                Paste(c, Oval(0, -80, 58, 17), Colour.Cream, 3);
                Paste(c, Craft.Box(-60, -14, 120, 14, 6), Colour.Marigold, 3);
            },
        };
}
