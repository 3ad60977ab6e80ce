/*
 * Paints five paper-cut dolls, numbered from 1 to 5 by activity, and a laughing face that can be
 * laid over the painted one. Draw works from back to front, from ground and dress through bead
 * strings, arms, neck rings and hair to the head and its features, so later pieces hide the ends
 * of earlier ones. The strings are taken from BeadRow.All, which keeps them in step with the
 * places of the beads.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Five dolls whose beads are still white.</summary>
static class DollSketches
{
    /// <summary>
    /// Read at activity - 1, like the two arrays below, so a further doll needs an entry in all
    /// three.
    /// </summary>
    static readonly string[] grounds = ["#F3B94A", "#E58C5A", "#9FC08A", "#8FB8C6", "#E59AA0"];
    static readonly string[] skins = ["#7A4632", "#5E3428", "#8A5540", "#6B3D2C", "#7A4632"];
    static readonly string[] dresses = ["#3A2440", "#23404A", "#5C2350", "#2A2A5C", "#7A2E3A"];

    public static Sketches All { get; } = new("SA_Dolls", "#F3B94A", Draw);

    /// <summary>Over her usual face.</summary>
    public static void DrawGlad(SKCanvas c, int activity)
    {
        // A patch in the doll's own skin colour hides the eyes and mouth that Draw made. It starts
        // at -312, under the fringe, so the hair stays as it was.
        c.Cut(
            Blob(0, -312, 76, -300, 84, -256, 54, -194, 0, -184, -54, -194, -84, -256, -76, -300),
            skins[activity - 1],
            0
        );
        c.BothSides(() => Look.Cast.Faces.Blush(c, 74, -236, 18));
        c.BothSides(() => Look.Cast.Faces.Eye(c, 45, -276, 19, "happy"));
        Look.Cast.Faces.Lips(c, 0, -226, 24, "open");
    }

    static void Draw(SKCanvas c, int activity)
    {
        var (ground, skin, dress) = (grounds[activity - 1], skins[activity - 1], dresses[activity - 1]);
        c.Cut(Box(-530, -530, 1060, 1060, 0), ground, 0, Dots(Tone(ground, .2f), 8, 70, .6f), 0);
        c.Cut(Oval(0, -120, 400), Tone(ground, .28f), 0);
        Zigzag(c);
        c.Cut(D("M-110 -130 L-344 424 Q0 488 344 424 L110 -130Z"), dress, 10);
        // The middle of such a curve lies halfway to its control point, so 2 * Sag there gives a
        // sag of 18. Row 0 runs from -72 down to -54, 8 above its middle bead's place at -46.
        foreach (var row in BeadRow.All)
            c.Ink(
                D(
                    $"M{-row.HalfWidth - 14} {row.Y - 8} Q0 {row.Y + 2 * BeadRow.Sag - 8} {row.HalfWidth + 14} {row.Y - 8}"
                ),
                Colour.Cream,
                4,
                .8f
            );
        c.BothSides(() => Arm(c, skin));
        // Rings are 24 high but only 20 apart, so each lower, wider one overlaps the last by 4.
        // Adding the activity shifts the colours: doll 1 starts with cream.
        for (var i = 0; i < 3; i++)
            c.Cut(
                Box(-70 - i * 14, -182 + i * 20, 140 + i * 28, 24, 11),
                new[] { Colour.Coral, Colour.Cream, Colour.Teal }[(i + activity) % 3],
                4
            );
        Hair(c, activity);
        c.Cut(Blob(0, -416, 98, -384, 124, -290, 86, -196, 0, -170, -86, -196, -124, -290, -98, -384), skin, 7);
        c.Cut(
            D("M-124 -296 C-130 -404 -64 -424 0 -424 C64 -424 130 -404 124 -296 Q74 -362 0 -366 Q-74 -362 -124 -296Z"),
            "#2E1C2E",
            4
        );
        c.BothSides(() => Look.Cast.Faces.Blush(c, 74, -236, 18));
        c.BothSides(() => Look.Cast.Faces.Eye(c, 45, -276, 19, "open"));
        Look.Cast.Faces.Lips(c, 0, -222, 19, "smile");
    }

    static void Arm(SKCanvas c, string skin)
    {
        // The shoulder becomes the origin until the method ends, so bracelets and hand turn with
        // the arm.
        using var _ = c.At(104, -116, 1.1f, -50);
        c.Cut(Strip(D("M0 0 Q8 60 0 130"), 44), skin, 5);
        for (var i = 0; i < 3; i++)
            c.Cut(Box(-27, 66 + i * 20, 54, 16, 6), new[] { Colour.Marigold, Colour.Coral, Colour.Egg }[i], 3);
        c.Cut(Oval(0, 146, 26), skin, 3);
    }

    // Plaits, a hat, a knot, curls, feathers: each doll has her own head.
    static void Hair(SKCanvas c, int activity)
    {
        const string Black = "#2E1C2E";
        switch (activity)
        {
            case 2:
                c.Cut(Box(-112, -470, 224, 90, 18), Colour.Marigold, 6, Stripes(Colour.Coral, 16, 44, 90, .8f));
                break;
            case 3:
                c.Cut(Oval(0, -450, 74, 62), Black, 6);
                c.Cut(Box(-56, -420, 112, 26, 10), Colour.Coral, 4);
                break;
            case 4:
                // Nine curls in an arch: 16 - i * i lifts the middle one to about -434, while the
                // outer two stay at -392.
                for (var i = -4; i <= 4; i++)
                    c.Cut(Oval(i * 34, -392 - (16 - i * i) * 2.6f, 34), Black, 4);
                break;
            case 5:
                for (var i = -2; i <= 2; i++)
                    using (c.At(0, -280, rot: i * 17))
                        c.Cut(Look.Cast.Faces.Feather(230, 40), i % 2 == 0 ? Colour.Coral : Colour.Marigold, 5);
                break;
            default:
                for (var i = -5; i <= 5; i++)
                    using (c.At(0, -280, rot: i * 15))
                    {
                        c.Cut(Strip(D("M0 -90 V-160"), 24), Black, 4);
                        c.Cut(Oval(0, -170, 15), i % 2 == 0 ? Colour.Marigold : Colour.Egg, 3);
                    }
                break;
        }
    }

    static void Zigzag(SKCanvas c)
    {
        // One pair of strokes is 72 wide, so 15 of them span 1080, from -540 to 540, just past
        // both edges of the ground.
        for (var i = 0; i < 3; i++)
            c.Ink(
                D($"M-540 {456 + i * 26} {string.Concat(Enumerable.Repeat("l36 -30 l36 30 ", 15))}"),
                new[] { Colour.Coral, Colour.Cream, Colour.Teal }[i],
                11,
                .9f
            );
    }
}
