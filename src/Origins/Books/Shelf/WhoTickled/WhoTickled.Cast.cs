/*
 * Provides the figures and props from which scenes are put together: Mo, worm, beetle, pea,
 * skeleton, bed, roots and more. Many of them move the canvas to their place with At, draw around
 * an origin of their own and let the using undo the move on return. The order of calls is the
 * depth, as later parts cover the ends of earlier ones. Callers add what differs through the
 * actions hat, holds and sleeper, which run while the canvas is still moved and so draw in the
 * figure's own coordinates.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Who lives down there, and what lies there without being looked for.
public static partial class WhoTickled
{
    const string Fur = "#57506E";
    const string Pink = "#F2A7A0";
    const string Blue = "#3E6FA8";
    const string Rosy = "#E58C86";
    const string Pea = "#8CBB4A";
    const string Soil = "#6E4A3E";
    const string Deep = "#4C3440";
    const string Root = "#FBF3DC";

    /// <summary>
    /// Beetle picks from these by index, from 0 to 4, so at least five entries are needed, and
    /// their order decides which limb wears which colour.
    /// </summary>
    static readonly string[] boots =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Teal,
        Colour.Plum,
        Colour.Leaf,
        Colour.Rose,
    ];

    /// <summary>
    /// Gives only what sets Mo apart. Snout, Top and Clothes are steps that draw when called; Snout
    /// also reads the pose, so that mouth and nose follow the mood.
    /// </summary>
    static readonly Fellow Mo = new(Fur)
    {
        Eye = 8,
        Gap = 3.2f,
        Wide = 1.2f,
        Hand = Pink,
        Shoe = Pink,
        Sleeve = Colour.Cream,
        Snout = (c, p) =>
        {
            // The mouth sits at y 37 and the muzzle ends at 30, so the mouth shows beneath it. The
            // whiskers start 30 from the middle, inside the muzzle's 37, and therefore also have
            // to be drawn before it, or their roots would show.
            Faces.Lips(c, 0, 37, 12, p.Mouth);
            foreach (var side in new[] { -1, 1 })
                for (var i = -1; i <= 1; i++)
                    c.Ink(Line(side * 30, 4 + i * 6, side * 66, i * 14), Tone(Fur, .4f), 3);
            c.Cut(Blob(0, -26, 32, -10, 37, 16, 0, 30, -37, 16, -32, -10), Tone(Fur, .18f), 4);
            // Nose and highlight shift by 5 for each unit of Lx, while the muzzle stays in place.
            c.Cut(Oval(p.Lx * 5, 3, 23, 18), Pink, 4);
            c.Fill(Oval(p.Lx * 5 - 7, -3, 6, 5), Colour.Cream, .8f);
        },
        Top = c => Nightcap(c, Colour.Teal),
        Clothes = (c, trunk) => c.Cut(trunk, Colour.Cream, 2, Stripes(Colour.Teal, 5, 20, 90, .8f)),
    };

    /// <summary>
    /// Made for a head around the origin. The brim follows the cap to cover its lower edge, and the
    /// bobble comes last, over the tip near (122, -50).
    /// </summary>
    static void Nightcap(SKCanvas c, string colour)
    {
        c.Cut(
            D("M-66 -34 Q-50 -120 20 -126 Q90 -120 122 -50 Q70 -84 64 -34Z"),
            colour,
            4,
            Dots(Colour.Cream, 5, 26, .8f)
        );
        c.Cut(Strip(D("M-70 -34 Q0 -54 70 -34"), 22), Colour.Cream, 3);
        c.Cut(Oval(122, -44, 17), Colour.Coral, 3);
    }

    /// <summary>A big foot from below, toes up. 220 × 260.</summary>
    static void Sole(SKCanvas c, float x, float y, float s, float rot = 0, bool flip = false)
    {
        // The origin lies in the middle of the sole. The sign of the scale carries flip, so s
        // itself has to be positive.
        using var _ = c.At(x, y, flip ? -s : s, rot);
        foreach (
            var (tx, ty, r) in new[]
            {
                (-78f, -110f, 33f),
                (-26f, -140f, 30f),
                (24f, -138f, 28f),
                (66f, -116f, 26f),
                (98f, -80f, 24f),
            }
        )
        {
            // The nail goes under its toe. With r 33 it reaches from 20 to 56 above the toe's
            // centre while the toe covers up to 33, so about 23 is left to see. The factor 1.1
            // makes the nails lean outwards.
            c.Cut(Strip(Line(tx, ty - r * .6f, tx * 1.1f, ty - r * 1.7f), r * .5f), Colour.Cream, 3);
            c.Cut(Oval(tx, ty, r), Pink, 5);
        }
        // Has to follow the toes, whose lower parts it covers.
        c.Cut(Blob(0, -116, 84, -84, 92, -10, 50, 110, 0, 126, -50, 110, -88, -10, -84, -84), Pink, 7);
        c.Fill(Oval(0, -44, 52, 34), "#F7C4BA", .8f, 8);
        c.Fill(Oval(0, 74, 34, 30), "#F7C4BA", .8f, 8);
    }

    /// <summary>Along a line; the face is at its end. Which end speaks has to be known.</summary>
    static void Worm(
        SKCanvas c,
        string way,
        float width,
        string eyes = "open",
        string mouth = "smile",
        float lx = 0,
        Action? hat = null
    )
    {
        using var line = D(way);
        // The measure reads from line. The usings let go in reverse order, so the measure is gone
        // before its path.
        using var measure = new SKPathMeasure(line);
        using var body = Strip(line, width);
        c.Cut(body, Rosy, width * .12f);
        // Turning the tangent by a right angle gives (-t.Y, t.X), which lays each ring across the
        // body, .8 of its width long. At width 50 the first ring is at 25 and the next 31 further
        // on. They stop one width before the end, where the face goes, and a line of no more than
        // one and a half widths gets none.
        for (var at = width * .5f; at < measure.Length - width; at += width * .62f)
            if (measure.GetPositionAndTangent(at, out var p, out var t))
                c.Ink(
                    Line(
                        p.X - t.Y * width * .4f,
                        p.Y + t.X * width * .4f,
                        p.X + t.Y * width * .4f,
                        p.Y - t.X * width * .4f
                    ),
                    Tone(Rosy, -.12f),
                    width * .06f,
                    .7f
                );
        // The saddle is a straight piece along the tangent, one width long. At 1.1 widths it is a
        // little broader than the body and stands out.
        measure.GetPositionAndTangent(measure.Length * .72f, out var ring, out var along);
        c.Cut(
            Strip(
                Line(
                    ring.X - along.X * width * .5f,
                    ring.Y - along.Y * width * .5f,
                    ring.X + along.X * width * .5f,
                    ring.Y + along.Y * width * .5f
                ),
                width * 1.1f
            ),
            "#D06E74",
            width * .05f
        );
        var end = measure.GetPosition(measure.Length);
        // From here on 100 units are one body width, so the head, 124 across, is broader than any
        // body it sits on. At gets no turn, which keeps the face upright whichever way the line
        // ends.
        using var _ = c.At(end.X, end.Y, width / 100);
        c.Cut(Oval(0, 0, 62, 58), Rosy, 5);
        var x = lx * 8;
        Faces.Blush(c, x - 36, 14, 10);
        Faces.Blush(c, x + 36, 14, 10);
        Faces.Eye(c, x - 19, -6, 12, eyes);
        Faces.Eye(c, x + 19, -6, 12, eyes);
        Faces.Lips(c, x, 22, 13, mouth);
        hat?.Invoke();
    }

    /// <summary>Six feet, six boots, one pea less than he should have. Feet at (x, y), 280 high.</summary>
    static void Beetle(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        string mouth = "smile",
        float lx = 0,
        float up = 20,
        bool flip = false,
        Action? holds = null,
        Action? hat = null
    )
    {
        using var _ = c.At(x, y, flip ? -s : s);
        foreach (var side in new[] { -1, 1 })
            Limb(c, D($"M{side * 26} -40 V-10"), boots[side + 1], side * 32, -6);
        // Covers the upper ends of the legs, so those are drawn first.
        c.Cut(
            Blob(0, -196, 84, -160, 96, -90, 60, -26, 0, -16, -60, -26, -96, -90, -84, -160),
            Blue,
            8,
            Dots(Colour.Marigold, 13, 62, .95f)
        );
        c.Cut(
            Blob(0, -170, 50, -140, 54, -80, 34, -36, 0, -30, -34, -36, -54, -80, -50, -140),
            "#C9DDF0",
            3,
            Stripes("#9FC0E0", 5, 26, 90, .8f)
        );
        foreach (var side in new[] { -1, 1 })
        {
            var hands = up;
            foreach (var (i, sy) in new[] { -128f, -88f }.Index())
            {
                // The lower hand is turned 26 degrees further down than the upper one. Since y
                // grows downwards, the sine is subtracted: with up at 20 the upper right hand
                // lands near (126, -151) and the lower one, at -6 degrees, near (130, -81).
                var a = MathF.PI / 180 * (hands - i * 26);
                var (hx, hy) = (side * (64 + 66 * MathF.Cos(a)), sy - 66 * MathF.Sin(a));
                // The index gives boots 1 and 2 to the upper left and right hands, and 3 and 4 to
                // the lower ones.
                Limb(
                    c,
                    D($"M{side * 50} {sy} Q{side * 86} {sy + 6} {hx} {hy}"),
                    boots[i * 2 + (side > 0 ? 1 : 0) + 1],
                    hx,
                    hy
                );
            }
        }
        // This spot is fixed and meets the upper right hand when up is 20. It comes before the
        // head, so the head covers whatever reaches that far.
        if (holds != null)
            using (c.At(128, -150))
                holds?.Invoke();
        foreach (var side in new[] { -1, 1 })
        {
            c.Ink(D($"M{side * 20} -270 Q{side * 26} -320 {side * 60} -330"), Colour.Ink, 7);
            c.Cut(Oval(side * 62, -330, 11), Colour.Marigold, 2);
        }
        // Cut after the feelers, whose roots at y -270 it hides.
        c.Cut(Blob(0, -286, 58, -270, 72, -224, 46, -182, 0, -172, -46, -182, -72, -224, -58, -270), "#2F4F80", 6);
        c.Cut(Blob(0, -258, 46, -248, 56, -220, 38, -190, 0, -182, -38, -190, -56, -220, -46, -248), "#F3D9B8", 2);
        Faces.Face(c, lx * 8, -226, 12, Mood(eyes, mouth, lx: lx), 1.9f, 1.7f, .9f);
        hat?.Invoke();
    }

    /// <summary>
    /// The boot is not found from the path, so the caller has to give a point at or near the path's
    /// end. It covers the cut end of the limb.
    /// </summary>
    static void Limb(SKCanvas c, SKPath way, string boot, float x, float y)
    {
        c.Cut(Strip(way, 11), "#2F4F80", 3);
        c.Cut(Oval(x, y, 17, 15), boot, 3);
    }

    /// <summary>
    /// Places and sizes are shares of r, so the pea keeps its look when small. Without a face it
    /// ends after the highlight.
    /// </summary>
    static void Ball(SKCanvas c, float x, float y, float r, bool face = false)
    {
        c.Cut(Oval(x, y, r), Pea, r * .16f);
        c.Fill(Oval(x - r * .34f, y - r * .38f, r * .24f, r * .18f), Colour.Cream, .7f, 2);
        if (!face)
            return;
        Faces.Eye(c, x - r * .3f, y, r * .16f, "open");
        Faces.Eye(c, x + r * .3f, y, r * .16f, "open");
        Faces.Lips(c, x, y + r * .36f, r * .24f, "smile");
    }

    /// <summary>Have you seen this pea?</summary>
    static void Poster(SKCanvas c, float x, float y, float s, float rot = 0, bool found = false)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Box(-60, -76, 120, 152, 4), Colour.Cream, 5);
        Ball(c, 0, -16, 36);
        foreach (var (w, dy) in new[] { (80f, 40f), (50f, 56f) })
            c.Ink(Line(-w / 2, dy, w / 2, dy), Colour.Ink, 6, .6f);
        c.Fill(Oval(0, -68, 7), Colour.Coral);
        // Comes last, so that the tick runs across the pea.
        if (found)
            c.Ink(D("M-40 -10 L-10 26 L48 -50"), Colour.Coral, 13);
    }

    /// <summary>Layers of earth, and who or what lies in them.</summary>
    static void Earth(SKCanvas c, float top)
    {
        // Each layer covers the lower part of the one before, so they have to go from the surface
        // down. With top at 300 the second edge waves between 570 and 640 and the third between
        // 860 and 940.
        c.Cut(
            Backdrop.HillShape(0, top + 20, 500, top - 10, 1000, top + 16, 1500, top - 16, 1920, top + 12),
            Soil,
            12,
            Flecks(Tone(Soil, .25f), 140, 9)
        );
        c.Cut(
            Backdrop.HillShape(0, top + 270, 500, top + 330, 1000, top + 280, 1500, top + 340, 1920, top + 290),
            Mix(Soil, Deep, .5f),
            10,
            Flecks(Tone(Soil, .15f), 130, 11)
        );
        c.Cut(
            Backdrop.HillShape(0, top + 620, 500, top + 560, 1000, top + 640, 1500, top + 580, 1920, top + 630),
            Deep,
            10,
            Flecks(Tone(Deep, .2f), 120, 13)
        );
    }

    /// <summary>
    /// The kind is passed on for the outline and also picks the colour, one for even numbers and
    /// another for odd.
    /// </summary>
    static void Stone(SKCanvas c, float x, float y, float s, int kind = 0) =>
        c.Cut(Leafy(x, y, 46 * s, 30 * s, 5, kind), kind % 2 == 0 ? "#9A8A8E" : "#B8A08C", 6);

    static void Ammonite(SKCanvas c, float x, float y, float s, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        // Joined into one outline, so that no edge runs between the coil and the part that leaves
        // it.
        c.Cut(
            Join(Oval(0, 0, 70), Blob(40, 20, 110, 40, 96, 90, 30, 66)),
            "#D9BE98",
            5,
            Rays(0, 0, "#B99A72", 26, .7f)
        );
        c.Ink(D("M70 30 Q60 -56 -4 -50 Q-52 -40 -44 8 Q-30 44 10 30 Q34 10 12 -10 Q-6 -20 -12 0"), "#8E6F52", 7);
    }

    /// <summary>Somebody who has been asleep for longer. 1000 × 360, head to the right.</summary>
    static void Dinosaur(SKCanvas c, float x, float y, float s, float rot = 0, Action? hat = null)
    {
        using var _ = c.At(x, y, s, rot);
        const string bone = "#E9D8BC";
        using var spine = D("M-480 60 Q-330 130 -190 30 Q-60 -60 90 0 Q190 40 250 -60 Q290 -130 360 -130");
        using var along = new SKPathMeasure(spine);
        // A vertebra every 34 along the spine. Half a sine wave takes r from 9 at the ends to 21
        // in the middle.
        for (var at = 0f; at < along.Length; at += 34)
            if (along.GetPositionAndTangent(at, out var p, out var t))
            {
                var r = 9 + 12 * MathF.Sin(at / along.Length * MathF.PI);
                c.Cut(Oval(p.X, p.Y, r + 3, r), bone, 3);
                // Ribs hang only between -170 and 90, whose middle is -40. There they go 116 down,
                // and near either border only about 77, because 130 * .3 takes off 39.
                if (p.X is > -170 and < 90)
                    c.Cut(Strip(D($"M{p.X} {p.Y + 14} q34 70 -10 {116 - Math.Abs(p.X + 40) * .3f}"), 11), bone, 3);
            }
        foreach (var (hx, hy) in new[] { (-170f, 60f), (70f, 40f) })
        {
            // The knee disc lies where the thigh ends, at (hx - 26, hy + 80), and the foot starts
            // beside the end of the shin. It all hangs on hx and hy, so a leg moves as a whole.
            c.Cut(
                Join(
                    Strip(D($"M{hx} {hy} l-26 80 l40 70"), 17),
                    Oval(hx - 26, hy + 80, 15),
                    Strip(D($"M{hx + 10} {hy + 150} h46"), 14)
                ),
                bone,
                4
            );
        }
        // Minus takes the eye and the nostril out of the skull, so that what lies behind shows
        // through them.
        c.Cut(
            Minus(
                Blob(330, -196, 410, -214, 520, -150, 530, -110, 440, -84, 350, -80, 316, -130),
                Join(Oval(400, -152, 20), Oval(500, -134, 8, 5))
            ),
            bone,
            6
        );
        c.Cut(D("M352 -76 Q440 -50 520 -88 L512 -66 Q430 -26 346 -54Z"), bone, 4);
        // The origin is still that of the whole skeleton, unlike in Worm. A hat has to find its
        // own way to the skull, near (420, -150).
        hat?.Invoke();
    }

    /// <summary>A bed of leaves, and Mo in it. Head to the left, feet out at the right. 640 × 260.</summary>
    static void Bed(SKCanvas c, float x, float y, float s, int layers, Action? sleeper = null)
    {
        using var _ = c.At(x, y, s);
        string[] tones = ["#B9653F", "#D08A3E", "#8C9A4A", "#C2553E", "#E0A84E"];
        // Each leaf lies 44 above the last and is 62 broad, so the pile has no gaps. Half of 690
        // centres the leaf, and remainders shift it by 0 or 8 and tilt it by up to 1.4 degrees.
        // After five leaves the tones start again.
        for (var i = 0; i < layers; i++)
            c.Cut(
                Move(Backdrop.LeafShape(690, 62), -345 + i % 2 * 8, -26 - i * 44, 1, 90 + (i % 3 - 1) * 1.4f),
                tones[i % 5],
                6,
                Stripes(Tone(tones[i % 5], .16f), 5, 34, 30, .6f)
            );
        // Puts the origin on top of the pile: at -240 for five layers, at -20 for none. Whoever
        // sleeps there rises with the leaves and needs no height of his own.
        using (c.At(0, -20 - layers * 44))
        {
            // A sleeper that is passed in replaces pillow, feet, head and blanket together, so it
            // has to bring its own bedding.
            if (sleeper != null)
                sleeper();
            else
            {
                c.Cut(Blob(-270, 10, -290, -50, -200, -80, -100, -56, -90, 10), Colour.Cream, 5);
                foreach (var side in new[] { 0, 1 })
                    using (c.At(262 + side * 44, -46 + side * 16, .42f, 14 + side * 18))
                        Sole(c, 0, 0, 1);
                Mo.Head(c, -170, -70, .95f, Mood("shut", "sleep"), rot: -14);
                // Must come last: only a head and two feet have been drawn, and the blanket covers
                // the space between them.
                c.Cut(
                    Blob(-116, 14, -130, -40, -40, -120, 120, -116, 236, -70, 262, 14),
                    Colour.Coral,
                    8,
                    Check(Colour.Marigold, 44, .7f)
                );
            }
        }
    }

    /// <summary>What everybody overlooks: it grows from page to page.</summary>
    static void String(SKCanvas c, string way, float width = 9)
    {
        using var line = D(way);
        c.Cut(Strip(line, width), Root, 3);
        using var measure = new SKPathMeasure(line);
        // Root hairs every 86, starting at 50 and ending 60 before the tip; a line of 110 or less
        // gets none.
        for (var at = 50f; at < measure.Length - 60; at += 86)
            if (measure.GetPositionAndTangent(at, out var p, out var t))
            {
                // Cut to a whole number, at / 86 counts the hairs: 50 gives 0 and 136 gives 1, so
                // the sides alternate.
                var side = (int)(at / 86) % 2 == 0 ? 1 : -1;
                // Each hair ends 30 to the side and 16 further along the line, so it leans towards
                // the end of the path. The direction in which the path is written therefore
                // matters.
                c.Ink(
                    D(
                        $"M{p.X} {p.Y} q{-t.Y * side * 16 + t.X * 14} {t.X * side * 16 + t.Y * 14} {-t.Y * side * 30 + t.X * 16} {t.X * side * 30 + t.Y * 16}"
                    ),
                    Root,
                    width * .42f
                );
            }
    }

    /// <summary>A glow-worm in a glass: light for those who want to read.</summary>
    static void Jar(SKCanvas c, float x, float y, float s)
    {
        // The glow comes before At and is still in the caller's coordinates, so it is scaled by
        // hand: with s .5 it sits 30 above the foot of the jar, with a size of 130.
        Backdrop.SoftGlow(c, x, y - 60 * s, 260 * s, "#FFE9A0", .6f);
        using var _ = c.At(x, y, s);
        c.Fill(Box(-44, -110, 88, 112, 18), "#FDF6D8", .5f);
        c.Cut(Strip(D("M-20 -30 Q0 -60 20 -34"), 18), Colour.Marigold, 2);
        // The outline follows the worm, so that the worm appears to be behind the glass.
        c.Ink(Box(-44, -110, 88, 112, 18), "#FFFDF0", 5, .8f);
        c.Cut(Box(-38, -126, 76, 20, 5), Colour.Bark, 3);
    }
}
