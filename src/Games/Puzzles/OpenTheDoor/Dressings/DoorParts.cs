/*
 * Draws the paper-cut pieces of a door scene straight onto a canvas: arch tablets, climbing
 * plants, towers, crests and a hero's costume. Nothing is stored between calls, so each result
 * depends on the arguments alone. Pieces are laid from back to front, and a later cut covers part
 * of an earlier one, so the order of the calls inside a method is part of the picture. Tablet
 * finishes with Vine while it waits, and Tower fills its wall with CastleStones, so a change to
 * either helper shows up in those pieces too.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>Doors that open when the child writes. Fairy castle, knights, heroes.</summary>
static class DoorParts
{
    /// <summary>What a tablet looks like.</summary>
    public enum TabletState
    {
        /// <summary>
        /// The written text is not drawn in this state: a spiral stands in its place, and two vines
        /// lie over the stone.
        /// </summary>
        Waiting,
        Now,
        Done,
    }

    /// <summary>
    /// Stone tablet of the arch. (x, y) = middle, 230 wide. Waiting = overgrown, Now = coral rim, Done =
    /// shining. 280 × 230.
    /// </summary>
    public static void Tablet(
        SKCanvas c,
        float x,
        float y,
        float s,
        string t,
        TabletState st,
        float rot = 0,
        string stone = "#C9B8DA"
    )
    {
        // All that follows is drawn around (0, 0), with the position, size and tilt applied here.
        using var _ = c.At(x, y, s, rot);
        var b = Poly(24, -128, -104, 128, -104, 102, 106, -102, 106);
        // The rim is the stone's own outline widened by a strip. It has to be cut before the
        // stone, which then covers all but the edge.
        if (st == TabletState.Now)
            c.Cut(Join(b, Strip(b, 30)), Colour.Coral, 6, Stripes(Tone(Colour.Coral, .35f), 9, 28, 45, .5f));
        c.Cut(
            b,
            st == TabletState.Done ? Tone(Colour.Marigold, .2f) : stone,
            10,
            Flecks(st == TabletState.Done ? Colour.Cream : Tone(stone, .4f), 46, 6)
        );
        c.Cut(Scallop(0, 0, 78, 14, .03f), st == TabletState.Waiting ? Tone(stone, -.14f) : Colour.Cream, 4);
        c.Save();
        // Takes the tilt back for the sign only, so a letter stands upright on a leaning stone.
        // The Restore below brings the tilt back for the vines, which must lean with the stone.
        c.RotateDegrees(-rot);
        // Text of more than one character gets size 84 instead of 124, to fit the round field.
        if (st != TabletState.Waiting)
            c.Word(t, 0, 38, t.Length > 1 ? 84 : 124, st == TabletState.Done ? Colour.Coral : Colour.Ink);
        else
            c.Ink(D("M-22 26 Q-34 -32 6 -32 Q34 -30 28 -2 Q18 20 -2 6"), Tone(stone, .5f), 9, .8f);
        c.Restore();
        if (st == TabletState.Waiting)
        {
            Vine(c, D("M-134 60 C-80 -10 -30 110 30 40 C70 -4 100 60 136 20"), 8, Colour.Leaf, 30);
            Vine(c, D("M-120 -96 C-60 -60 40 -120 124 -70"), 6, Colour.Moss, 26);
        }
    }

    /// <summary>A climbing plant along a line; grow 0..1 shortens it (it lets go).</summary>
    public static void Vine(
        SKCanvas c,
        SKPath way,
        int n,
        string col,
        float leaf = 34,
        float grow = 1,
        string? bloom = null,
        float w = 11
    )
    {
        // Stem and leaves are both placed by the length of the line, so a partly grown plant keeps
        // its leaves where the full one has them.
        using var m = new SKPathMeasure(way);
        using var part = new SKPathBuilder();
        m.GetSegment(0, m.Length * grow, part, true);
        c.Cut(Strip(part.Detach(), w), Tone(col, -.3f), 4);
        for (int i = 0; i < n; i++)
        {
            // Leaves sit in the middle of n equal shares. With n = 8 they are at .0625, .1875 and
            // so on; at grow = .5 the fourth (.4375) is drawn, and the fifth (.5625) ends the
            // loop.
            float t = (i + .5f) / n;
            if (t > grow)
                break;
            m.GetPositionAndTangent(m.Length * t, out var p, out var v);
            // The direction of the line, from radians to degrees. Leaves then turn by -20 or -160
            // from it, which puts them on alternating sides of the stem.
            float a = MathF.Atan2(v.Y, v.X) * 57.3f;
            c.Cut(
                Move(Faces.Feather(leaf * 1.5f, leaf * .62f), p.X, p.Y, 1, a + (i % 2 == 0 ? -20 : -160)),
                Tone(col, i % 3 * .1f - .06f),
                4
            );
            // A flower sits on the second leaf of every three: 1, 4 and 7 when n is 9.
            if (bloom != null && i % 3 == 1)
            {
                c.Cut(Scallop(p.X, p.Y, leaf * .62f, 5, .2f), bloom, 4);
                c.Cut(Oval(p.X, p.Y, leaf * .2f), Colour.Marigold, 1, null, 0);
            }
        }
    }

    /// <summary>A castle tower with a flag.</summary>
    public static void Tower(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string wall,
        string roof,
        string flag = Colour.Coral
    )
    {
        // (x, y) is the middle of the foot, and h reaches only to the top of the wall. The box
        // goes 20 further down, so that ground drawn later can hide its edge. Roof and flag come
        // on top: with w = 170 and h = 380 the pole ends about 695 above y.
        c.Cut(Box(x - w / 2, y - h, w, h + 20, 6), wall, 10, CastleStones(Tone(wall, -.12f)));
        c.Cut(Box(x - w * .62f, y - h - 24, w * 1.24f, 62, 10), Tone(wall, .2f), 6);
        c.Cut(
            Poly(10, x - w * .74f, y - h - 20, x, y - h - w * 1.5f, x + w * .74f, y - h - 20),
            roof,
            9,
            Stripes(Tone(roof, .25f), 6, 30, 90, .4f)
        );
        // The pole starts at 1.44 w, a little below the roof's tip at 1.5 w, so no gap shows
        // between them.
        c.Cut(Strip(Line(x, y - h - w * 1.44f, x, y - h - w * 1.44f - 70), 7), Colour.Kraft, 3);
        c.Cut(
            Poly(3, x + 3, y - h - w * 1.44f - 70, x + 64, y - h - w * 1.44f - 50, x + 3, y - h - w * 1.44f - 28),
            flag,
            4
        );
        c.Hole(
            D(
                $"M{x - w * .14f} {y - h * .62f} V{y - h * .74f} Q{x} {y - h * .86f} {x + w * .14f} {y - h * .74f} V{y - h * .62f}Z"
            ),
            "#FFDD92",
            6
        );
    }

    /// <summary>Print: large castle stones.</summary>
    public static Print CastleStones(string col, float w = 110, float h = 52, float a = .4f) =>
        (c, b) =>
        {
            // Counts the rows. Odd rows shift by half a stone, and each row starts one stone left
            // of the area, so the shift leaves no gap at the edge. What is left out depends only
            // on x and the row, so a repeated drawing looks the same. With a whole-numbered left
            // edge and the default w, x * 3 is a multiple of 3, and rows 0, 3, 6 and so on stay
            // bare.
            int j = 0;
            for (float y = b.Top; y < b.Bottom; y += h, j++)
            for (float x = b.Left - w + j % 2 * w / 2; x < b.Right; x += w)
                if ((int)(x * 3 + j * 7) % 3 != 0)
                    c.Fill(Box(x + 4, y + 4, w - 8, h - 8, 9), col, a);
        };

    /// <summary>Crest to be counted. kind 0 lion paw (paw print), 1 tower, 2 star, 3 leaf. 210 × 260.</summary>
    public static void Crest(SKCanvas c, float x, float y, float s, string a, string b, int kind = 2, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        // The same shield at any scale: 1.12 in cream lies behind and leaves a rim around the one
        // at 1.
        SKPath sh(float k) => Move(D("M-92 -100 Q0 -124 92 -100 Q102 40 0 118 Q-102 40 -92 -100Z"), 0, 0, k);
        c.Cut(sh(1.12f), Colour.Cream, 9);
        c.Cut(sh(1), a, 2);
        // The box starts at x = 0, so the second colour fills just the right half, trimmed to the
        // shield's curve.
        c.Cut(And(sh(1), Box(0, -140, 120, 280, 0)), b, 1.5f, Stripes(Tone(b, .25f), 8, 26, 45, .35f), .2f);
        c.Cut(
            kind switch
            {
                0 => Join(
                    Oval(0, 20, 34, 29),
                    Oval(-34, -18, 15, 18),
                    Oval(-12, -36, 15, 19),
                    Oval(14, -36, 15, 19),
                    Oval(36, -16, 15, 18)
                ),
                1 => Poly(
                    3,
                    "-40 44, -34 -20, -46 -20, -46 -52, -24 -52, -24 -38, -11 -38, -11 -52, 11 -52, "
                        + "11 -38, 24 -38, 24 -52, 46 -52, 46 -20, 34 -20, 40 44"
                ),
                2 => Star(0, 0, 52),
                _ => Join(
                    Move(Faces.Feather(90, 32), 0, -46, 1, 0),
                    Move(Faces.Feather(70, 24), 0, 20, 1, 120),
                    Move(Faces.Feather(70, 24), 0, 20, 1, -120)
                ),
            },
            Colour.Cream,
            4
        );
    }

    /// <summary>
    /// A bot in a hero's cape and mask: draw the cape before, the mask after the bot (same x, y, s). 230 × 130.
    /// </summary>
    public static void Cape(SKCanvas c, float x, float y, float s, string col = Colour.Coral, float blow = 0)
    {
        using var _ = c.At(x, y, s);
        // blow is added to the points of the hem, while the shoulders at -50 and 50 stay where
        // they are. With blow = 20 the right corner goes from 120 to 140, and the cape swings
        // without leaving the neck.
        c.Cut(
            D(
                $"M-50 -128 Q0 -112 50 -128 Q{110 + blow} -60 {120 + blow} -6 Q{70 + blow} -22 {44 + blow} -2 Q{10 + blow} -18 {-30 + blow} -2 Q{-70 + blow} -18 {-112 + blow} -4 Q-96 -70 -50 -128Z"
            ),
            col,
            6,
            Stripes(Tone(col, -.2f), 5, 28, 0, .4f)
        );
    }

    /// <summary>A hero's mask. 110 × 40.</summary>
    public static void Mask(SKCanvas c, float x, float y, float s, string col = Colour.Plum)
    {
        using var _ = c.At(x, y, s);
        // The eyes are real holes, so whatever was drawn before the mask looks through them.
        c.Cut(
            Minus(
                D("M-52 -112 Q0 -126 52 -112 Q58 -80 34 -78 Q14 -78 0 -92 Q-14 -78 -34 -78 Q-58 -80 -52 -112Z"),
                Join(Oval(-18, -95, 15, 16), Oval(19, -95, 15, 16))
            ),
            col,
            3,
            null,
            .2f
        );
    }
}
