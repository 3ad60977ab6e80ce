/*
 * Draws nine paper-cut pieces of a night garden on an SKCanvas and lists them in World, beside the
 * painters for sky, hills and ground. A piece method opens a PieceDrawing named k on the caller's
 * canvas and cuts its shapes from back to front, with upward as negative y. It calls k.Hide()
 * once, at the depth where the hidden one belongs, so whatever is cut later covers it; moving a
 * call therefore changes what hides what. k.T and k.Open drive the movement, while k.Busy clears
 * parts out of the hiding place. The result is whatever k.Report() gives at the end. Lamp is
 * shared by the tree, the pavilion and the tea table.
 */
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Night garden: indigo and pond green; every light is a sheet of pale paper. Day = dusk.</summary>
public static partial class LanternGarden
{
    /// <summary>
    /// The lambda compares names as text, so the compiler will not notice when a method is renamed
    /// but its string here is not. A name that matches none of the four gets 1100.
    /// </summary>
    public static readonly AreaTheme World = new(
        "night garden",
        [LanternTree, StoneLantern, MoonGate, ArchBridge, Moonflower, Pavilion, SnailLamp, TeaTable, LilyFrog],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "LanternTree" or "Pavilion" or "MoonGate" or "StoneLantern" ? 905 : 1100
    );

    /// <summary>A lantern on its thread.</summary>
    public static void Lamp(SKCanvas c, float x, float y, float r, string col, float top, int kind = 0)
    {
        c.Thread(x, top, y - r, x);
        // x and y mark the middle of the lamp, but r is the exact half height only for the box.
        // The oval reaches .86r up and down, and the six-sided shape runs from -.9r to .95r. Any
        // kind other than 0 or 1 gives the six-sided one.
        var p =
            kind == 0 ? Oval(x, y, r, r * .86f)
            : kind == 1 ? Box(x - r * .62f, y - r, r * 1.24f, r * 2, r * .36f)
            : Poly(
                r * .2f,
                $"{x - r * .56f} {y - r * .9f}, {x + r * .56f} {y - r * .9f}, {x + r * .82f} {y + r * .1f}, "
                    + $"{x + r * .4f} {y + r * .95f}, {x - r * .4f} {y + r * .95f}, {x - r * .82f} {y + r * .1f}"
            );
        // Two faint ovals lie over each other, so the halo is stronger near the lamp and fades in
        // one step at 1.4r. They come before the body, which would otherwise be washed out by
        // them.
        c.Fill(Oval(x, y, r * 1.75f), "#FFE9B0", .13f);
        c.Fill(Oval(x, y, r * 1.4f), "#FFE9B0", .15f);
        Lit(
            c,
            p,
            Mix(col, "#FFE9B0", .42f),
            5,
            1,
            (k, b) =>
            {
                // Five ribs sit .34r apart, from -.68r to .68r. The control point hangs .2r lower
                // than the ends, so a rib sags by half of that, .1r, in the middle.
                for (int i = -2; i <= 2; i++)
                    k.Ink(
                        D(
                            $"M{b.Left} {y + i * r * .34f} Q{x} {y + i * r * .34f + r * .2f} {b.Right} {y + i * r * .34f}"
                        ),
                        Tone(col, -.1f),
                        2.6f,
                        .5f
                    );
                k.Fill(Oval(x, y, r * .5f), "#FFF4D0", .55f);
            }
        );
        // The caps must straddle the edge of the body, which differs by kind. The oval starts at
        // -.86r and its cap spans -.98r to -.78r; the box starts at -r, so its cap is lifted to
        // span -1.1r to -.9r.
        c.Cut(Box(x - r * .36f, y - r * (kind == 1 ? 1.1f : .98f), r * .72f, r * .2f, 3), Tone(col, -.35f), 2);
        c.Cut(Box(x - r * .3f, y + r * (kind == 0 ? .76f : .88f), r * .6f, r * .18f, 3), Tone(col, -.35f), 2);
        // The tassel ends 1.46r below the middle. A lamp with r = 40 therefore needs 58.4 of free
        // space below y, not 40.
        c.Cut(Strip(Line(x, y + r, x, y + r * 1.46f), r * .12f), Tone(col, -.1f), 2);
    }

    /// <summary>One of the lanterns is a bot. 490 × 580.</summary>
    public static HidingPlace LanternTree(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        // k stays open until the method ends, and k.Report() is worked out before k is disposed.
        // The other pieces rely on the same order.
        using var k = new PieceDrawing(c, x, y, s, q, [112, -270, 112, -176, .68f]);
        c.Ground(0, 0, 250);
        c.Cut(
            D(
                "M-46 6 Q-20 -60 -40 -150 Q-60 -250 -10 -330 L-60 -420 L-30 -430 L14 -360 L60 -440 L88 -428 L40 -320 Q-6 -240 14 -150 Q30 -50 58 4 Q4 -8 -46 6Z"
            ),
            Mix(Colour.Bark, Colour.Plum, .5f),
            8,
            Wood(Colour.Ink, 12, .35f, true)
        );
        // When busy, the lamp at 112 is left out below and this bare thread hangs in its place, so
        // the hidden one takes over the lamp's spot.
        if (k.Busy)
            c.Thread(112, -400, -300);
        k.Hide();
        string a = k.A(Colour.Lilac);
        float sw = 14 * k.T;
        // The origin moves to the top of the thread at -420, so a lamp swings about its knot and
        // not about its own middle. That is why v + 420 is passed: -262 becomes 158 below the
        // knot. Kind 1 turns against the other kinds. The test for 112 is an exact match with the
        // table entry, so change the entry, the test and the thread above together.
        foreach (
            var (u, v, r, h, z) in new[]
            {
                (-150f, -262f, 36f, Colour.Coral, 0),
                (-66f, -206f, 29f, Colour.Marigold, 2),
                (38f, -236f, 27f, Colour.Rose, 1),
                (112f, -228f, 40f, Colour.Marigold, 0),
                (182f, -292f, 30f, Colour.Coral, 2),
            }
        )
            if (!(k.Busy && u == 112))
                using (c.At(u, -420, rot: sw * (z - 1 == 0 ? 1 : -1)))
                    Lamp(c, 0, v + 420, r, h, 0, z);
        // The leaves come after the lamps because they cover the thread tops at -420, which would
        // otherwise hang from nothing.
        c.Cut(Leafy(104, -424, 126, 70, 10, 3), Tone(a, -.22f), 8, Dots(Colour.Rose, 5, 28));
        c.Cut(Leafy(-96, -430, 142, 82, 11, 8), a, 9, Dots(Colour.Cream, 5, 30));
        c.Cut(Leafy(24, -488, 118, 64, 9, 5), Tone(a, .22f), 7, Dots(Colour.Rose, 5, 28));
        return k.Report();
    }

    /// <summary>The light goes on. 290 × 420.</summary>
    public static HidingPlace StoneLantern(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -150, 0, -186, .6f]);
        string a = k.A("#8E93B8");
        Print g = Flecks(Colour.Cream, 40, 4);
        c.Ground(0, 0, 230);
        c.Cut(Poly(9, -98, 4, -78, -46, 78, -46, 98, 4), Tone(a, -.14f), 6, g);
        c.Cut(D("M-38 -44 Q-26 -100 -34 -152 H34 Q26 -100 38 -44Z"), a, 6, g);
        c.Cut(Poly(9, -96, -150, 96, -150, 70, -178, -70, -178), Tone(a, .12f), 6, g);
        c.Cut(Box(-76, -302, 152, 130, 8), a, 6, g);
        c.Fill(Oval(0, -238, 86), "#FFE9B0", .14f);
        // The same oval serves as k.Window and as the hole, so the two cannot drift apart. The
        // glow does not fade up: it changes colour in one step once k.T passes .5.
        k.Window = Oval(0, -238, 52, 54);
        using (c.InHole(k.Window, GlowColour(k.T > .5f ? "#FFF0BC" : "#FFDD96"), 6))
            k.Hide();
        // The bars fill the window exactly, from -292 to -184 and from -52 to 52, so they must
        // follow any change to its oval. They stay away when busy, as they would cross the hidden
        // one's face.
        if (!k.Busy)
            c.Cut(Join(Box(-3.5f, -292, 7, 108, 1), Box(-52, -242, 104, 7, 1)), Tone(a, -.1f), 2);
        // The roof comes after the housing and covers its top edge: the eaves hang at -295 in the
        // middle, while the housing begins at -302.
        c.Cut(
            D(
                "M-140 -288 Q-150 -314 -126 -318 Q-40 -330 -22 -366 H22 Q40 -330 126 -318 Q150 -314 140 -288 Q0 -302 -140 -288Z"
            ),
            Tone(a, -.08f),
            9,
            g
        );
        c.Cut(D("M-20 -362 Q-24 -390 0 -412 Q24 -390 20 -362Z"), Tone(a, .16f), 5);
        c.Cut(Blob(-120, -312, -80, -334, -40, -330, -50, -318, -84, -304), Colour.Moss, 3);
        return k.Report();
    }

    /// <summary>The moon behind it rises. 610 × 450.</summary>
    public static HidingPlace MoonGate(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [118, 0, 44, 0, .86f, -5]);
        string a = k.A("#A9B0CF");
        c.Ground(0, 0, 560);
        // A long box topped by a round hump: the box rises to -290 and the circle to -404, and
        // both end at 4.
        var wall = Join(Box(-280, -290, 560, 294, 5), Oval(0, -200, 204));
        wall = And(wall, Box(-300, -460, 600, 464, 0));
        // The gap is used three times, as the clip for the view, as the hole in the wall and as
        // the inner edge of the rim. Using one path keeps the view flush with the stone.
        var gap = And(Oval(0, -172, 152), Box(-200, -400, 400, 400, 0));
        // From here to Restore the drawing stays inside the gap, the hidden one included. Without
        // the Restore the wall would be clipped away too.
        c.Save();
        c.ClipPath(gap, SKClipOperation.Intersect, true);
        c.Cut(Oval(0, -172, 170), "#5A6AA6", 0);
        // The moon climbs from -180 to -240 at k.T = 1. Its farthest edge is then about 131 from
        // the middle of the gap, whose radius is 152, so it still shows whole.
        Lit(c, Oval(-36, -180 - 60 * k.T, 54), "#FFF0C8", 4, 1);
        c.TornWide(Blob(-200, -70, -60, -96, 60, -66, 200, -90, 200, 40, -200, 40), "#4E8583", 5, 5);
        Props.Tree(c, -84, -64, .34f, "#3E7377", 2, "#4A4468");
        Props.Tree(c, 92, -60, .4f, "#3E7377", 0, "#4A4468");
        c.Cut(D("M-20 -84 Q20 -50 -30 -20 L-60 10 H70 Q60 -50 4 -84Z"), "#C9BFD8", 2);
        k.Hide();
        c.Restore();
        c.Cut(Minus(wall, gap), a, 10, SmallBricks(Colour.Cream, 56, 27, .28f));
        // The rim is what remains of a circle of radius 176 around a gap of 152, a ring 24 wide.
        // It is laid on top of the cut edge of the bricks.
        c.Cut(
            Minus(And(Oval(0, -172, 176), Box(-220, -420, 440, 424, 0)), gap),
            Tone(a, .35f),
            5,
            Stripes("#8E93B8", 3, 26, 0, .3f)
        );
        // m mirrors the shapes by turning the sign of x. The seed 4 + m gives 3 on the left and 5
        // on the right, so the two bushes are not twins.
        foreach (int m in new[] { -1, 1 })
        {
            c.Cut(
                D($"M{m * 176} -292 Q{m * 230} -326 {m * 292} -284 L{m * 288} -262 H{m * 190}Z"),
                Tone(Colour.Teal, -.25f),
                6,
                RoofTiles(Colour.Ink, 20, .3f)
            );
            c.Cut(Leafy(m * 234, -10, 62, 40, 8, 4 + m), Tone(Colour.Moss, -.15f), 5, Leaves(Colour.Moss, 26, .5f));
            for (int i = 0; i < 3; i++)
                c.Cut(Scallop(m * (200 + i * 32), -30 - i % 2 * 16, 11, 6, .2f), Colour.Cream, 2.5f);
        }
        return k.Report();
    }

    /// <summary>It creaks; paper fish jump below. 550 × 260.</summary>
    public static HidingPlace ArchBridge(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -20, 0, -176, .78f]);
        string a = k.A(Colour.Coral);
        if (k.B("") == "")
            c.Cut(Oval(0, 0, 270, 34), Mix(Colour.Teal, Colour.Lapis, .4f), 2, Stripes(Colour.Egg, 3, 13, 90, .35f));
        // The square term bends the row of posts into an arch: -204 in the middle and -87 at the
        // outer posts, where i * i is 9.
        for (int i = -3; i <= 3; i++)
        {
            float v = -204 + i * i * 13;
            c.Cut(Box(i * 72 - 7, v - 14, 14, 108, 4), Tone(a, -.2f), 3);
        }
        c.Cut(Strip(D("M-250 -80 Q0 -312 250 -80"), 12), Tone(a, -.15f), 4);
        // The hidden one stands on the bridge, before the far railing and behind the deck and the
        // near railing.
        k.Hide();
        c.Cut(
            D("M-276 0 Q-150 -190 0 -190 Q150 -190 276 0 L216 4 Q120 -112 0 -114 Q-120 -112 -216 4Z"),
            a,
            9,
            (p, b) =>
            {
                // The lines lean inwards going down. The outermost runs from 264 to 216, which is
                // where the underside of the arch meets the ground.
                for (int i = -8; i <= 8; i++)
                    p.Ink(Line(i * 33, -200, i * 27, 10), Tone(a, -.35f), 3.4f, .5f);
            }
        );
        // The near posts stand wider apart than the far ones, 78 against 72, and lower, which
        // gives the bridge its depth. The knob is tied to the same v, so it stays on its post.
        for (int i = -3; i <= 3; i++)
        {
            float v = -176 + i * i * 15;
            c.Cut(Box(i * 78 - 8, v - 32, 16, 74, 4), Tone(a, .12f), 4);
            c.Cut(Oval(i * 78, v - 36, 11), Colour.Marigold, 3);
        }
        c.Cut(Strip(D("M-252 -34 Q-130 -208 0 -208 Q130 -208 252 -34"), 11), Tone(a, .2f), 5);
        // The fish shows once k.T passes .1 and climbs with it, to -70 at k.T = 1. That keeps it
        // in the opening, whose crown is at -114.
        if (k.T > .1f)
            using (c.At(20, -30 - 40 * k.T, rot: -20))
            {
                c.Cut(
                    D("M-34 0 Q-10 -24 24 -4 L44 -18 V16 L24 4 Q-10 22 -34 0Z"),
                    Colour.Marigold,
                    4,
                    RoofTiles(Colour.Coral, 13, .5f)
                );
                Faces.Eye(c, -16, -2, 4, "open");
            }
        return k.Report();
    }

    /// <summary>The petals open. 270 × 350.</summary>
    public static HidingPlace Moonflower(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -70, 0, -156, .74f, 0, -116]);
        string a = k.A(Colour.Rose);
        float o = k.Open;
        c.Ground(0, 0, 200);
        c.Cut(Strip(D("M0 4 Q-14 -60 0 -140"), 18), Colour.Moss, 5);
        foreach (int m in new[] { -1, 1 })
            c.Cut(
                D($"M0 0 Q{m * 60} -90 {m * 136} -70 Q{m * 100} 0 0 0Z"),
                Tone(Colour.Moss, m * .1f),
                6,
                (p, b) => p.Ink(D($"M0 -2 Q{m * 70} -40 {m * 120} -62"), Colour.Leaf, 4, .6f)
            );
        // A petal grows upwards from 0, 0, so the caller can fan petals out by rotation alone. The
        // sides bulge towards w but do not reach it, as w only sets the control points.
        SKPath Pt(float l, float w) =>
            D($"M0 0 C{-w} {-l * .3f} {-w * .9f} {-l * .8f} 0 {-l} C{w * .9f} {-l * .8f} {w} {-l * .3f} 0 0Z");
        using (c.At(0, -140))
        {
            // The back petals keep their length and just spread: the outermost leans 21 degrees
            // when closed and 84 at k.Open = 1.
            for (int i = -3; i <= 3; i++)
                using (c.At(0, 0, rot: i * (7 + 21 * o)))
                    c.Cut(
                        Pt(196, 46 + 6 * o),
                        Tone(a, .34f - MathF.Abs(i) * .06f),
                        6,
                        (p, b) => p.Ink(Line(0, -10, 0, -150), Tone(a, -.1f), 3, .35f)
                    );
        }
        // The light sits where the hidden one would appear, so it is lit only when the flower is
        // open enough and not busy.
        if (o > .3f && !k.Busy)
            Lit(c, Oval(0, -196, 40), "#FFE9B0", 4, 1);
        k.Hide();
        using (c.At(0, -134))
        {
            // The front petals uncover the middle in two ways, by spreading from 24 to 74 degrees
            // at the sides and by shrinking from 134 to 72. Going from the outside in leaves the
            // centre petal on top.
            foreach (int i in new[] { -2, 2, -1, 1, 0 })
                using (c.At(0, 0, rot: i * (12 + 25 * o)))
                    c.Cut(
                        Pt(134 - 62 * o, 42),
                        Tone(a, -.04f + Math.Abs(i) * .05f),
                        6,
                        (p, b) => p.Ink(Line(0, -8, 0, -100), Tone(a, -.25f), 3, .35f)
                    );
            c.Cut(D("M-40 -14 Q0 8 40 -14 L26 10 Q0 24 -26 10Z"), Colour.Moss, 4);
        }
        return k.Report();
    }

    /// <summary>The curtains open. 440 × 480.</summary>
    public static HidingPlace Pavilion(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -24, 0, -24, .94f]);
        string a = k.A(Colour.Teal);
        c.Ground(0, 0, 440);
        c.Cut(Box(-150, -300, 300, 280, 4), "#4B4C86", 2, Flecks(Colour.Marigold, 30, 4));
        Lamp(c, 0, -236, 25, Colour.Marigold, -300, 2);
        k.Hide();
        // w is the width of one curtain, 148 when closed and 56 at k.Open = 1. The inner top edge
        // moves from 4 to 96 on its side, so closed curtains leave a slit 8 wide.
        float w = 148 - 92 * k.Open;
        foreach (int m in new[] { -1, 1 })
        {
            // The hem is nearly as wide as the curtain until k.Open passes .3, then snaps to half
            // its width. The tie below uses the same limit, so cloth and tie change together.
            c.Cut(
                D(
                    $"M{m * 152} -304 H{m * (152 - w)} Q{m * (152 - w * .9f)} -140 {m * (152 - w * (k.Open > .3f ? .5f : .98f))} -30 H{m * 152}Z"
                ),
                k.B(Colour.Lilac),
                6,
                Stripes(Tone(Colour.Lilac, -.3f), 6, 22, 0, .4f)
            );
            if (k.Open > .3f)
                c.Cut(Strip(Line(m * 150, -120, m * 96, -112), 12), Colour.Marigold, 3);
        }
        // The posts come after the curtains and cover their outer edges at 152, as the post spans
        // 149 to 171.
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(m * 160 - 11, -306, 22, 290, 5), Colour.Cream, 6, Stripes(Colour.Sand, 4, 11, 0, .7f));
        c.Cut(Box(-196, -28, 392, 32, 7), Tone(a, -.25f), 7, Stripes(Colour.Egg, 3, 40, 0, .3f));
        Awning(c, 0, -318, 372, 16, Colour.Marigold, Colour.Cream, 12, .02f);
        c.Cut(
            D(
                "M-218 -296 Q-232 -322 -200 -326 Q-80 -344 -22 -440 H22 Q80 -344 200 -326 Q232 -322 218 -296 Q0 -324 -218 -296Z"
            ),
            a,
            10,
            RoofTiles(Tone(Colour.Teal, -.4f), 32)
        );
        Lit(c, Oval(0, -452, 19), "#FFE9B0", 4, 1);
        return k.Report();
    }

    /// <summary>The snail puts out its horns. 360 × 270.</summary>
    public static HidingPlace SnailLamp(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-30, -30, -30, -32, .74f]);
        c.Ground(0, 0, 330);
        // The horns start at -90, inside the head, which is cut afterwards and hides their roots.
        // The knob uses the same u, m and h as the tip, so it rides along: at k.T = 1 both are 34
        // higher.
        foreach (int m in new[] { 0, 1 })
        {
            float u = 132 + m * 30;
            float h = 132 + 34 * k.T;
            c.Cut(Strip(D($"M{u} -90 Q{u + 4} {-h + 10} {u + m * 16 - 4} {-h - 20}"), 10), Colour.Rose, 3);
            c.Cut(Oval(u + m * 16 - 4, -h - 22, 10), Colour.Coral, 3);
        }
        c.Cut(
            D("M-176 4 Q-150 -30 -90 -30 H70 Q100 -30 104 -70 Q106 -116 146 -118 Q190 -116 188 -68 Q184 0 120 4Z"),
            Colour.Rose,
            7,
            Dots(Tone(Colour.Rose, .5f), 5, 26)
        );
        Face(c, 146, -76, 9, "open", "smile", 1.8f);
        c.Fill(Oval(-30, -108, 148), "#FFE9B0", .1f);
        c.Cut(Oval(-30, -112, 116, 108), k.A(Colour.Marigold), 9, Stripes(Colour.Coral, 8, 34, 20, .4f));
        k.Window = Oval(-30, -106, 76, 72);
        Lit(c, k.Window, "#FFE9B0", 2, 1);
        // Busy puts the hidden one inside the window hole; otherwise it is called straight over
        // the lit shell. Both branches need the call, so that k.Hide() runs once either way.
        if (k.Busy)
            using (c.InHole(k.Window, GlowColour("#FFE2A0"), 7))
                k.Hide();
        else
            k.Hide();
        // The spiral runs across the window, so it gives way when somebody looks out.
        if (!k.Busy)
            c.Cut(
                Strip(
                    D(
                        "M34 -110 Q30 -168 -30 -168 Q-88 -164 -88 -108 Q-84 -62 -36 -62 Q6 -66 4 -104 Q0 -134 -30 -134 Q-56 -130 -54 -106 Q-50 -90 -34 -92"
                    ),
                    11
                ),
                Colour.Coral,
                3
            );
        c.Cut(Strip(D("M-30 -222 Q-32 -244 -14 -250"), 9), Colour.Kraft, 3);
        return k.Report();
    }

    /// <summary>The lid of the pot lifts. 360 × 280.</summary>
    public static HidingPlace TeaTable(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -60, 0, -200, .66f]);
        c.Ground(0, 0, 300);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Poly(4, m * 96 - 9, -90, m * 96 + 9, -90, m * 120 + 8, 4, m * 120 - 8, 4), Colour.Bark, 5);
        c.Cut(
            D(
                "M-170 -98 H170 L158 -40 Q130 -20 106 -44 Q80 -18 54 -42 Q28 -18 0 -42 Q-28 -18 -54 -42 Q-80 -18 -106 -44 Q-130 -20 -158 -40Z"
            ),
            Colour.Cream,
            7,
            Dots(Colour.Lilac, 6, 32)
        );
        string a = k.A(Colour.Teal);
        c.Cut(Oval(0, -100, 178, 14), Tone(Colour.Cream, -.06f), 4);
        c.Cut(Strip(D("M84 -150 Q140 -150 142 -214"), 20), Tone(a, -.12f), 4);
        c.Cut(Minus(Oval(-92, -160, 36, 40), Oval(-92, -160, 20, 24)), Tone(a, -.12f), 4);
        // The lid is drawn here, behind the hidden one, only while the pot is open. At k.Open = 1
        // it has slid to 84, -254 and tilted by 40 degrees. The closed lid comes after the pot
        // instead.
        using (c.At(k.Open * 84, -224 - 30 * k.Open, rot: 40 * k.Open))
        {
            if (k.Open > 0)
            {
                c.Cut(D("M-52 8 Q-40 -24 0 -26 Q40 -24 52 8 Q0 20 -52 8Z"), Tone(a, .2f), 4);
                c.Cut(Oval(0, -32, 12), Colour.Coral, 3);
            }
        }
        if (k.Open > 0)
            c.Cut(Oval(0, -220, 56, 12), Tone(a, -.5f), 1);
        k.Hide();
        c.Cut(
            D("M-62 -224 Q0 -208 62 -224 Q110 -190 96 -136 Q80 -100 0 -100 Q-80 -100 -96 -136 Q-110 -190 -62 -224Z"),
            a,
            7,
            Both(Stripes(Colour.Egg, 6, 400, 90, .0f), Dots(Colour.Marigold, 6, 34))
        );
        if (k.Open <= 0)
        {
            c.Cut(D("M-58 -220 Q-44 -254 0 -256 Q44 -254 58 -220 Q0 -206 -58 -220Z"), Tone(a, .2f), 4);
            c.Cut(Oval(0, -262, 12), Colour.Coral, 3);
        }
        // top equals y here, so the thread falls within the lamp and is painted over. The lamp
        // seems to stand on the table, its tassel ending at -108.8.
        Lamp(c, -140, -138, 20, Colour.Marigold, -138, 1);
        return k.Report();
    }

    /// <summary>The frog hops up. 480 × 160.</summary>
    public static HidingPlace LilyFrog(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [112, 60, 112, -14, .74f, 4]);
        if (k.B("") == "")
            c.Cut(Oval(0, 0, 240, 40), Mix(Colour.Teal, Colour.Lapis, .35f), 3, Stripes(Colour.Egg, 3, 13, 90, .35f));
        // Only the water lies behind the hidden one; both pads and the frog come later, so it
        // looks out from behind the right pad.
        k.Hide();
        foreach (var (u, v, r, h) in new[] { (112f, -2f, 92f, Colour.Moss), (-90f, 4f, 116f, Tone(Colour.Moss, .15f)) })
        {
            // The outline starts at the middle, leaves it at .5r and returns from .2r, which
            // leaves the wedge-shaped notch of a lily pad. Heights use about .3r to lay the pad
            // flat.
            c.Cut(
                D(
                    $"M{u} {v + 2} L{u + r * .5f} {v - r * .2f} Q{u + r} {v - r * .1f} {u + r} {v + 4} Q{u + r} {v + r * .3f} {u} {v + r * .3f} Q{u - r} {v + r * .3f} {u - r} {v + 2} Q{u - r} {v - r * .24f} {u + r * .2f} {v - r * .26f}Z"
                ),
                h,
                5,
                (p, b) =>
                {
                    for (int i = 0; i < 8; i++)
                        p.Ink(
                            Line(u, v, u + r * MathF.Cos(i * .8f), v + r * .3f * MathF.Sin(i * .8f)),
                            Colour.Leaf,
                            3,
                            .4f
                        );
                }
            );
        }
        for (int i = -2; i <= 2; i++)
            using (c.At(156, -4, rot: i * 27))
                c.Cut(
                    D("M0 4 C-20 -16 -14 -44 0 -56 C14 -44 20 -16 0 4Z"),
                    Tone(Colour.Rose, .3f - Math.Abs(i) * .1f),
                    4
                );
        // The jump peaks at -58 near k.T = .83 and is still at about -55 when k.T is 1, so the
        // frog ends in the air and does not land.
        float d = -58 * MathF.Sin(k.T * MathF.PI * .6f);
        using (c.At(-90, 2 + d))
        {
            string a = k.A(Colour.Leaf);
            // The legs get back a fifth of the jump, 11.6 at the peak, so they trail below the
            // body.
            foreach (int m in new[] { -1, 1 })
                c.Cut(Oval(m * 58, -22 - d * .2f, 27, 30), Tone(a, -.2f), 4);
            c.Cut(
                D("M-62 0 Q-80 -60 -62 -92 Q0 -118 62 -92 Q80 -60 62 0 Q0 14 -62 0Z"),
                a,
                7,
                Dots(Tone(a, -.2f), 5, 28)
            );
            c.Cut(Join(Oval(-38, -98, 25), Oval(38, -98, 25)), a, 4);
            c.Cut(Oval(0, -20, 44, 24), Tone(a, .45f), 2);
            Faces.Eye(c, -38, -98, 14, "open");
            Faces.Eye(c, 38, -98, 14, "open");
            c.Fill(Oval(-54, -58, 13, 9), Colour.Coral, .45f);
            c.Fill(Oval(54, -58, 13, 9), Colour.Coral, .45f);
            c.Ink(D("M-28 -62 Q0 -40 28 -62"), Colour.Ink, 5);
        }
        return k.Report();
    }
}
