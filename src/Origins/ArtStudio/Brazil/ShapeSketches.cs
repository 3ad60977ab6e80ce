/*
 * Draws the five pictures for the scene Brazil_Shapes and lists where shapes from the tray are
 * missing in them. Draw lays the ground, then the picture, then dashes around the places from
 * Gaps; the room gives the same list to its technique. DrawFaces is a second pass for eyes, beak
 * and body, handed to Sketches beside Draw. The origin is the middle of the picture and y grows
 * downwards. Several gaps are fitted to numbers in the drawing methods, so the two have to change
 * together.
 */
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Pictures that have lost some of their shapes. Dashes say where something could be, and nobody minds if it isn't.</summary>
static class ShapeSketches
{
    const string Pale = "#B98F5A";

    public static Sketches All { get; } = new("Brazil_Shapes", "#F9E3A4", Draw, DrawFaces);

    /// <summary>Where a shape from the tray slips in.</summary>
    public static IReadOnlyList<Gap> Gaps(int activity) =>
        activity switch
        {
            1 =>
            [
                new("Circle", new(-360, 190)),
                new("Triangle", new(150, 72), 180),
                new("Kite", new(330, -340), 12),
                new("Circle", new(385, 170)),
            ],
            // Six make a body, and one the tail.
            2 => [.. Enumerable.Range(0, 6).Select(i => Around(new(92, 0), 30 + 60 * i)), Around(new(-68, 0), 90)],
            3 => [new("Circle", new(262, -140)), new("Circle", new(196, 196))],
            4 =>
            [
                new("Square", new(-110, 372)),
                new("Triangle", new(-110, 226)),
                new("Square", new(94, 372)),
                new("Triangle", new(94, 226)),
            ],
            _ =>
            [
                new("Kite", new(0, -28)),
                .. Enumerable
                    .Range(-2, 5)
                    .Select(i => new Gap("Strip", new(i * 112, -318 + Math.Abs(i) * 34), 90 + i * 15)),
            ],
        };

    // A triangle whose tip is there, and which lies so far clockwise from below it.
    static Gap Around(Vector2 tip, float turn)
    {
        // With y downwards, (-sin, cos) points from the tip to the middle of the triangle. For tip
        // (92, 0) and a turn of 30 it is (-.5, .87), times 88 makes (-44, 76), so the middle lies
        // at (48, 76). The corner of the outline is 92 from its middle and so passes the tip by 4.
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new("Triangle", tip + new Vector2(-sin, cos) * 88, turn);
    }

    static void Draw(SKCanvas c, int activity)
    {
        // Both rows hold five colours, so activity has to be 1 to 5; another number throws here,
        // before the switch can fall to its default.
        string[] grounds = ["#F9E3A4", "#BFE3E6", "#F7D3C8", "#BFDDF0", "#5B3C86"];
        string[] prints = ["#F3D48A", "#A6D5DA", "#F2C0B2", "#A9CFE6", "#6C4C9A"];
        c.Cut(Box(-530, -530, 1060, 1060, 0), grounds[activity - 1], 0, Dots(prints[activity - 1], 7, 64, .7f), 0);
        switch (activity)
        {
            case 1:
                Toucan(c);
                break;
            case 2:
                Fish(c);
                break;
            case 3:
                Butterfly(c);
                break;
            case 4:
                Houses(c);
                break;
            default:
                Mask(c);
                break;
        }
        // Dashes come last, over the finished picture, and use the outline at scale 1, the size at
        // which the room stamps it.
        foreach (var gap in Gaps(activity))
            Wanted(c, Move(CutShapes.Outline(gap.Tool), gap.Place.X, gap.Place.Y, 1, gap.Turn));
    }

    // Whoever is there looks out of whatever is laid on it.
    static void DrawFaces(SKCanvas c, int activity)
    {
        switch (activity)
        {
            case 1:
                Beak(c);
                break;
            case 2:
                c.Cut(Oval(300, -26, 26), Colour.Cream, 3);
                Look.Cast.Faces.Eye(c, 302, -26, 13, "open");
                break;
            case 3:
                c.BothSides(() => c.Ink(D("M8 -150 C20 -250 70 -290 110 -300"), Colour.Ink, 9));
                c.Cut(Box(-30, -130, 60, 360, 30), Colour.Ink, 7, Stripes(Colour.Plum, 12, 40, 90, .8f));
                c.Cut(Oval(0, -150, 54), Colour.Marigold, 6);
                c.BothSides(() => Look.Cast.Faces.Eye(c, 19, -156, 11, "open"));
                Look.Cast.Faces.Lips(c, 0, -128, 9, "smile");
                break;
            case 5:
                // The eye holes begin 84 from the middle and the Kite for the nose reaches 66, so
                // the nose leaves them open.
                c.BothSides(() => c.Hole(D("M84 -20 Q190 -110 300 -20 Q190 60 84 -20Z"), "#3B2A55", 8));
                break;
        }
    }

    // The toucan's, and its eye, cut out of its picture with a rim.
    static void Beak(SKCanvas c)
    {
        var outline = Join(
            D("M-120 -238 H-170 A200 200 0 0 0 -370 -38 L-350 0 L-300 10 L-120 -56Z"),
            Oval(-52, -150, 58)
        );
        // The same shift and scale as in Toucan, so that this beak falls on the one already drawn.
        // Change both together.
        using var _ = c.At(30, 10, 1.26f);
        // The rim is the outline joined with a strip along its edge. It has to be cut before the
        // clip below, which would take its outer half away.
        c.Cut(Join(outline, Strip(outline, 12)), Colour.Cream, 6);
        c.ClipPath(outline, SKClipOperation.Intersect, antialias: true);
        ArtWorks.Draw(c, 1, 0, 0, 1, .6f);
    }

    static void Wanted(SKCanvas c, params SKPath[] shapes)
    {
        foreach (var shape in shapes)
        {
            c.Fill(shape, Colour.Cream, .55f);
            GameParts.Dashes(c, shape, Pale, 6, 20);
        }
    }

    static void Toucan(SKCanvas c)
    {
        ArtWorks.Draw(c, 1, 30, 10, 1.26f, .6f);
        // The string of a kite.
        c.Ink(D("M350 -244 q30 60 -6 110 t20 100"), Pale, 5, .7f);
    }

    static void Fish(SKCanvas c)
    {
        // Five waves, 190 apart, run from x -540 to 540 in nine arcs of 120. In the path, t
        // mirrors the bend before it, so crests and troughs take turns.
        for (var i = 0; i < 5; i++)
            c.Ink(
                D($"M-540 {-330 + i * 190} q60 -46 120 0 t120 0 t120 0 t120 0 t120 0 t120 0 t120 0 t120 0 t120 0"),
                Colour.Cream,
                9,
                .55f
            );
        // The head. Its back edge at x 250 meets the base of the body triangle turned by 270,
        // which lies at 92 + 88 + 72 = 252.
        c.Cut(
            Poly(6, 250, -150, 430, 0, 250, 150),
            Colour.Coral,
            6,
            Stripes(Tone(Colour.Coral, -.12f), 8, 30, 30, .5f)
        );
        foreach (var (x, y, r) in new[] { (420f, -280f, 34f), (360f, -370f, 22f), (440f, -410f, 15f) })
            c.Cut(Oval(x, y, r), Colour.Egg, 3);
        c.Cut(Sketches.Hill(-560, 430, -200, 400, 200, 450, 560, 410), Colour.Sand, 6, Flecks(Colour.Kraft, 50, 5));
    }

    static void Butterfly(SKCanvas c)
    {
        // Draws a wing on the right, either finished or as pale dashes. The circles of 78 at (262,
        // -140) and (196, 196) have the size and places of the gaps in activity 3, so the child's
        // circles answer the finished ones across the body.
        void Wing(bool isBuilt)
        {
            var big = D("M24 -30 C120 -330 420 -330 400 -110 C390 20 160 40 24 0Z");
            var small = D("M24 30 C150 40 360 120 300 270 C240 380 60 260 24 60Z");
            if (!isBuilt)
            {
                Wanted(c, big, small);
                return;
            }
            c.Cut(big, Colour.Lilac, 6, Stripes(Tone(Colour.Lilac, .3f), 8, 30, 40, .5f));
            c.Cut(small, Colour.Coral, 6);
            c.Cut(Oval(262, -140, 78), Colour.Marigold, 4);
            c.Cut(Oval(262, -140, 36), Colour.Teal, 3);
            c.Cut(Oval(196, 196, 78), Colour.Egg, 4);
            c.Cut(Poly(4, 120, -60, 180, -20, 110, -6), Colour.Teal, 3);
        }

        Wing(false);
        // Mirrors the finished wing alone; without Restore the dashes that Draw adds afterwards
        // would land on the left.
        c.Save();
        c.Scale(-1, 1);
        Wing(true);
        c.Restore();
    }

    /// <summary>
    /// The child's two houses come from Gaps: a Square at y 372 has its top at 298, just where the
    /// base of the Triangle at 226 lies (226 + 72).
    /// </summary>
    static void Houses(SKCanvas c)
    {
        c.Cut(Oval(340, -360, 84), Colour.Marigold, 5);
        c.Cut(Sketches.Hill(-560, 130, -160, -180, 260, -60, 560, 170), Colour.Leaf, 8, Leaves(Colour.Moss, 70, .4f));
        (float X, float Y, float W, float H, string Wall, string Roof)[] houses =
        [
            (-160, -180, 150, 130, Colour.Rose, Colour.Teal),
            (40, -90, 170, 150, Colour.Marigold, Colour.Coral),
            (-330, -20, 170, 150, Colour.Egg, Colour.Lapis),
            (-130, 40, 180, 160, Colour.Lilac, Colour.Coral),
            (250, 60, 170, 160, Colour.Coral, Colour.Plum),
            (-420, 210, 190, 190, Colour.Marigold, Colour.Teal),
            (210, 270, 200, 190, Colour.Egg, Colour.Coral),
        ];
        foreach (var (x, y, w, h, wall, roof) in houses)
        {
            c.Cut(Box(x, y, w, h, 3), wall, 6);
            // The roof juts out 16 on both sides and starts 4 below the top of the wall, which
            // leaves no slit. For the first house it runs from x -176 to 6, with its peak at (-85,
            // -245).
            c.Cut(Poly(4, x - 16, y + 4, x + w / 2, y - h * .5f, x + w + 16, y + 4), roof, 5);
            c.Cut(Box(x + w * .14f, y + h * .3f, w * .28f, h * .28f, 3), Colour.Cream, 2);
            c.Cut(Box(x + w * .58f, y + h * .42f, w * .26f, h * .58f, 3), Tone(roof, -.2f), 2);
        }
    }

    static void Mask(SKCanvas c)
    {
        var mask = D(
            "M0 -120 C120 -190 390 -190 420 -40 C430 130 250 200 130 150 C70 120 40 70 0 70 C-40 70 -70 120 -130 150 C-250 200 -430 130 -420 -40 C-390 -190 -120 -190 0 -120Z"
        );
        c.Cut(mask, Colour.Coral, 9, Dots(Tone(Colour.Coral, .2f), 6, 44, .7f));
        c.BothSides(() => Wanted(c, Oval(364, -30, 34), Star(210, 118, 40), Oval(92, 90, 24)));
        // In C# -3 % 2 is -1, so without Abs the odd beads on the left would rise by 44 instead of
        // hanging lower.
        for (var i = -4; i <= 4; i++)
            c.Cut(Oval(i * 104, 360 + Math.Abs(i % 2) * 44, 24), i % 2 == 0 ? Colour.Marigold : Colour.Egg, 4);
        c.Ink(
            D("M-420 350 q52 70 104 40 t104 -30 t104 30 t104 -30 t104 30 t104 -30 t104 30 t104 -36"),
            Colour.Cream,
            5,
            .7f
        );
    }
}
