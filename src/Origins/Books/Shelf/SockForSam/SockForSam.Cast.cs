/*
 * Supplies the cast and props of the book about Sam. Duck, Roo and Wombat are Fellow values, whose
 * callbacks add ears, snouts and clothes to a common figure when a page draws them. Sam has no
 * such figure: Body, Knitted and Head build him, the first two along a path that the page chooses,
 * with Part cutting out the stretch they need. Koala, Gum, Sock and Frost are scenery and draw at
 * the place they are given.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Everybody in it, and all that is knitted.
public static partial class SockForSam
{
    const string Skin = "#6FA65A";
    const string Earth = "#C4623E";

    /// <summary>
    /// The first colour is the ground of the knitting, the second that of the rings laid over it.
    /// </summary>
    static readonly string[] wool = [Colour.Cream, Colour.Teal];

    static readonly Fellow Duck = new("#F7EBD2")
    {
        Wide = 1.2f,
        Shoe = Colour.Marigold,
        Leg = Colour.Marigold,
        Behind = (c, _) =>
            c.Cut(Join(Strip(D("M0 -60 Q-6 -84 -22 -88"), 8), Strip(D("M4 -60 Q10 -86 24 -84"), 8)), "#E6D3B0", 2),
        Snout = Ducks.Bill,
        Top = c =>
        {
            // Spectacles: each rim is an oval of 27 less one of 21, which leaves a ring 6 wide,
            // and the small box is the bridge. Joined to one path they are cut as a single piece.
            using var rims = Join(
                Minus(Oval(-28, 6, 27), Oval(-28, 6, 21)),
                Minus(Oval(28, 6, 27), Oval(28, 6, 21)),
                Box(-6, 2, 12, 6, 3)
            );
            c.Cut(rims, Colour.Coral, 2, null, 0);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(
                And(trunk, D("M-90 -160 H90 V-96 Q50 -84 40 -30 H-40 Q-50 -84 -90 -96Z")),
                Colour.Lilac,
                2.5f,
                Stripes(Tone(Colour.Lilac, .4f), 6, 20, 0, .7f)
            );
            c.Cut(Oval(0, -92, 7), Colour.Plum, 1.5f);
        },
        Tail = c => Ducks.Tail(c, "#E6D3B0"),
    };

    static readonly Fellow Roo = new("#D99A62")
    {
        Tall = 1.25f,
        Wide = 1.1f,
        Belly = "#F3D2A4",
        Behind = (c, back) =>
        {
            // side is -1 and then 1, which mirrors place and tilt, so one outline serves for both
            // ears.
            foreach (var side in new[] { -1, 1 })
                using (c.At(side * 40, -44, rot: side * 22))
                {
                    c.Cut(D("M-22 6 Q-34 -60 0 -92 Q34 -60 22 6Z"), "#C98550", 4);
                    if (!back)
                        c.Cut(D("M-10 -8 Q-18 -50 0 -72 Q18 -50 10 -8Z"), Colour.Rose, 1.5f);
                }
        },
        Snout = (c, p) =>
        {
            Faces.Lips(c, 0, 16, 12, p.Mouth);
            c.Cut(Oval(0, -3, 15, 10), Colour.Ink, 2);
        },
        // Somebody small has the best view.
        Clothes = (c, trunk) =>
        {
            // The little one in the pouch is drawn whole, and the pouch comes last to cover its
            // lower part. Ears after the pouch would be fine, but its face has to stay before it.
            c.Cut(Oval(0, -76, 30, 26), "#D99A62", 3);
            foreach (var side in new[] { -1, 1 })
                c.Cut(Move(Backdrop.LeafShape(34, 11), side * 16, -92, 1, side * 20), "#C98550", 2);
            Faces.Eye(c, -11, -80, 6, "open");
            Faces.Eye(c, 11, -80, 6, "open");
            c.Cut(And(trunk, D("M-60 -70 Q0 -46 60 -70 V-20 H-60Z")), "#E9BE8A", 4);
        },
        Tail = c => c.Cut(Strip(D("M0 0 Q90 30 150 44"), 30), "#C98550", 4),
    };

    static readonly Fellow Wombat = new("#8C6A62")
    {
        Wide = 1.5f,
        Tall = .82f,
        Eye = 11,
        Belly = "#A98A7E",
        Behind = (c, _) =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(Oval(side * 58, -44, 22, 24), "#7A5A54", 3);
        },
        Snout = (c, p) =>
        {
            Faces.Lips(c, 0, 20, 11, p.Mouth);
            c.Cut(Oval(0, -2, 26, 17), Colour.Ink, 3);
        },
    };

    /// <summary>He sleeps through it all, in his tree.</summary>
    static void Koala(SKCanvas c, float x, float y, float s, bool flip = false)
    {
        using var _ = c.At(x, y, flip ? -s : s);
        c.Cut(Blob(-52, 40, -62, -30, 0, -70, 60, -30, 54, 40, 0, 56), "#9AA0AE", 5);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Leafy(side * 62, -104, 30, 30, 8, 2), "#9AA0AE", 4);
        c.Cut(Blob(0, -140, 56, -126, 66, -84, 40, -46, -40, -46, -66, -84, -56, -126), "#A9AFBC", 4);
        Faces.Eye(c, -27, -90, 9, "shut");
        Faces.Eye(c, 27, -90, 9, "shut");
        c.Cut(Oval(0, -80, 13, 19), Colour.Ink, 3);
        c.Cut(Strip(D("M-50 -8 Q-74 14 -40 26"), 22), "#8C92A2", 3);
        c.Cut(Strip(D("M50 -8 Q74 14 40 26"), 22), "#8C92A2", 3);
    }

    /// <summary>A gum tree; the koala's place is at its fork.</summary>
    static void Gum(SKCanvas c, float x, float y, float s, bool sleeper = false, string leaf = "#8FAE8B")
    {
        // The ground is drawn before the canvas is scaled, so its width has to be multiplied by s
        // here. All that follows is in the tree's own measure, the koala included: in a tree of .5
        // it is drawn at .45.
        c.Ground(x, y, 150 * s);
        using var _ = c.At(x, y, s);
        c.Cut(
            D("M-34 4 Q-20 -200 -40 -330 L-130 -470 L-104 -486 L-8 -370 L70 -500 L98 -486 L34 -330 Q26 -200 40 4Z"),
            "#E9DCCB",
            7,
            Stripes("#C9B2A0", 7, 40, 80, .5f)
        );
        foreach (var (dx, dy, r) in new[] { (-140f, -500f, 92f), (96f, -530f, 104f), (-20f, -600f, 100f) })
            c.Cut(Leafy(dx, dy, r * 1.2f, r * .7f, 10, (int)r), leaf, 7, Leaves(Tone(leaf, .25f), 34, .6f));
        if (sleeper)
            Koala(c, 0, -380, .9f);
    }

    /// <summary>So much of a line, in shares of its length.</summary>
    static SKPath Part(SKPath line, float from, float to)
    {
        using var measure = new SKPathMeasure(line);
        using var part = new SKPathBuilder();
        measure.GetSegment(measure.Length * from, measure.Length * to, part, true);
        return part.Detach();
    }

    /// <summary>Sam lies along a line that begins under his head.</summary>
    static void Body(SKCanvas c, SKPath line, float width, float from = 0, float to = 1)
    {
        // Shadow and dots are taken from the width, so a thinner Sam keeps the same look. from and
        // to leave out stretches, for instance where he passes behind something.
        using var body = Strip(Part(line, from, to), width);
        c.Cut(body, Skin, width * .16f, Dots("#98C578", width * .13f, width * .62f, .9f));
    }

    /// <summary>Knitted around him: rings of two colours.</summary>
    static void Knitted(SKCanvas c, SKPath line, float width, float from, float to, int rings)
    {
        // The ground colour covers the whole stretch first. It has to come after Body, with the
        // same line, or the skin would lie over the wool.
        using (var whole = Strip(Part(line, from, to), width))
            c.Cut(whole, wool[0], width * .16f);
        for (var ring = 0; ring < rings; ring++)
        {
            // Each ring takes the first half of its share, and the ground shows in the second.
            // From .2 to .6 with 4 rings, they begin at .2, .3, .4 and .5 and are .05 long, so the
            // knitting ends in the ground colour. With no rings the loop is skipped and nothing is
            // divided by zero.
            var (a, b) = (from + (to - from) * ring / rings, from + (to - from) * (ring + .5f) / rings);
            using var part = Strip(Part(line, a, b), width, false);
            c.Cut(part, wool[1], 1.5f, Stripes(Tone(wool[1], .2f), 4, 14, 0, .5f));
        }
    }

    static void Head(SKCanvas c, float x, float y, float s, Pose pose, float rot = 0, bool flip = false)
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        // The forked tongue comes before the head, which hides its root: it begins at y 34, while
        // the chin reaches down to 56.
        if (pose.Mouth == "tongue")
            c.Cut(Join(Strip(D("M0 34 V74"), 7), Strip(D("M0 72 L-11 90 M0 72 L11 90"), 6)), Colour.Coral, 2);
        c.Cut(
            Blob(0, -60, 58, -44, 74, 4, 44, 46, 0, 56, -44, 46, -74, 4, -58, -44),
            Skin,
            7,
            Dots("#98C578", 8, 44, .7f)
        );
        Faces.Face(c, 0, -4, 14, pose, 2.3f, 2f, pose.Mouth == "tongue" ? 0 : 1.1f);
    }

    /// <summary>A sock on a peg, its toe to the right. 130 × 190.</summary>
    static void Sock(SKCanvas c, float x, float y, float s, string colour, string other, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        using var sock = D("M-36 0 H36 V96 Q40 116 76 124 Q104 134 98 160 Q92 182 50 182 H-4 Q-40 178 -38 130Z");
        c.Cut(sock, colour, 6, Stripes(other, 14, 32, 90, .9f));
        // The toe is the sock's own outline cut with a box, so it follows the curve exactly. The
        // cuff comes last and covers the upper edge.
        c.Cut(And(sock, Box(50, 110, 80, 90, 0)), other, 2);
        c.Cut(Box(-42, -6, 84, 26, 8), other, 3);
    }

    static void Frost(SKCanvas c, int flakes, float top)
    {
        // The remainders scatter the flakes without chance, so each drawing gives the same
        // picture. Flake 8 stands at x 2104 % 1920 = 184. Down the page they stay between top and
        // 1200, for which top has to be less than 1200.
        for (var i = 0; i < flakes; i++)
            using (c.At(i * 263 % 1920, top + i * 149 % (1200 - top), .6f + i % 3 * .3f, i * 20))
                c.Ink(D("M-14 0 H14 M-7 -12 L7 12 M7 -12 L-7 12"), "#F4FBFF", 4, .9f);
    }
}
