/*
 * Paints the backdrop of a stepped temple as one sprite for the whole screen. DrawScenery works
 * from back to front, and since later cuts cover earlier ones, the order of its calls is the depth
 * of the picture; DrawSteps adds the terraces on which the temple house is then set.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The steps of the temple at dusk.</summary>
static class PartyParts
{
    public static readonly Sheet Sheet = new("temple party");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#6A3F72", "#F0A08C", 860, Prints.Rays(960, 560, "#F8C29A", 22, .17f));
        foreach (var (x, y, size) in new[] { (250f, 230f, 16f), (520, 120, 13), (1420, 130, 18), (1640, 260, 14) })
        {
            // The thread starts above the upper edge and ends at the star's top: the first one at
            // 230 - 16 = 214.
            c.Thread(x, -40, y - size);
            c.Cut(Star(x, y, size), Colour.Cream, 5);
        }
        c.Cut(Oval(960, 600, 330), "#FBCB92", 6);
        Backdrop.Hills(c, "#A85A7C", 9, 8, null, 800, 760, 820, 800, 820, 740, 790);
        Backdrop.Hills(c, "#7C3F6C", 10, 8, Leaves("#95537F", 60, .5f), 900, 880, 900, 920, 900, 870, 900);
        c.Ground(960, 1150, 1700, .3f);
        DrawSteps(c);
        // The wall reaches down to 612, a little below the top of the steps at 600, so no gap
        // shows.
        c.Cut(Box(730, 400, 460, 212, 10), "#D98E7C", 10, Prints.Bricks("#EDB09A", 80, 40, .5f));
        c.Cut(Poly(10, 680, 338, 1240, 338, 1200, 416, 720, 416), "#B5606A", 10);
        using (c.InHole(Box(850, 436, 220, 180, 6), "#FFE7AE", 12))
            Prints.Rays(960, 520, Colour.Marigold, 16, .4f)(c, default);
        Backdrop.LeafCorners(c, "#3B2350", "#2A2A4C", "bl br", .7f);
    }

    static void DrawSteps(SKCanvas c)
    {
        const string stone = "#C9786E";
        const int steps = 4;
        const float width = 1780;
        const float height = 560;
        for (var step = 0; step < steps; step++)
        {
            // Half the width shrinks from 890 at the lowest step to about 409 at the highest.
            var half = width * (1 - step * .72f / steps) / 2;
            // Feet lie at 1160, 1020, 880 and 740. Each block reaches 4 below its foot to overlap
            // the one beneath.
            var foot = 1160 - height * step / steps;
            var block = Poly(
                8,
                960 - half,
                foot + 4,
                982 - half,
                foot - height / steps,
                938 + half,
                foot - height / steps,
                960 + half,
                foot + 4
            );
            c.Cut(block, Tone(stone, step % 2 * .07f - .03f), 12, Prints.Bricks(Tone(stone, .2f), 80, 38, .4f));
        }
        var stair = Poly(
            4,
            960 - width * .15f,
            1164,
            960 - width * .09f,
            600,
            960 + width * .09f,
            600,
            960 + width * .15f,
            1164
        );
        // A third of a step's height between stripes, about 47, gives three treads to a step.
        c.Cut(stair, Tone(stone, .22f), 7, Stripes(Tone(stone, -.25f), 5, height / steps / 3, 90, .55f));
    }
}
