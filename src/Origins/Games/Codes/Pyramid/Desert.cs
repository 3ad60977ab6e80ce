/*
 * Draws the background and holds what the rest of the game shares about the scene: drawing orders,
 * pictures and fixed places. Each picture is a sprite that the sheet gets together with its
 * drawing method; Carving, HangingStone, Iris and PyramidGame add small offsets to the orders to
 * stack their own parts. Within a drawing method the order of calls is the order of depth, as
 * later paper covers earlier.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>Sand, sun, palms, and the crane that lowers the stones.</summary>
static class Desert
{
    public const int Wall = 20;
    public const int People = 70;
    public const int Crane = 100;

    /// <summary>
    /// Must stand above the sprites: static fields are set from top to bottom, and each sprite
    /// below calls Add on this one.
    /// </summary>
    public static readonly Sheet Sheet = new("pyramid desert");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Sun = Sheet.Add("sun", c => Props.Sun(c, 0, 0, 78), lift: 8);
    public static readonly Sprite Dunes = Sheet.Add("dunes", DrawDunes, area: Sheet.WholeScreen);
    public static readonly Sprite Ledge = Sheet.Add("ledge", DrawLedge, area: Sheet.WholeScreen);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 SunHook = Screen.Spot(1650, 250);
    public static readonly Vector2 Cat = Screen.Spot(1690, 1080);

    /// <summary>Where the row lies that is being built, and the stone above it.</summary>
    public static readonly Vector2 Row = Screen.Spot(780, 830);
    /// <summary>
    /// The hanging stone is lowered to here for each gap, and the confetti of the ending bursts
    /// here too.
    /// </summary>
    public static readonly Vector2 Stone = Screen.Spot(780, 400);

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#4FB5B8", "#BFE6D6", 760);
        Props.Cloud(c, 1310, 200, .7f);
        Props.Cloud(c, 190, 150, .5f);
    }

    static void DrawDunes(SKCanvas c)
    {
        Backdrop.Hills(c, "#F0D49A", 8, 7, Dots("#E2BE7C", 5, 60, .5f), 760, 740, 760, 740, 700, 720, 690);
        // Between the two lines of hills, so that they stand on the far dunes and behind the near
        // ones.
        DrawFarPyramid(c, 1560, 770, 250, 130, "#E5B878");
        DrawFarPyramid(c, 1760, 800, 330, 190, "#DDA868");
        Backdrop.Hills(c, "#E8C081", 9, 8, Flecks("#D3A461", 120, 5), 900, 880, 890, 870, 850, 840, 860);
        DrawPalm(c, 1440, 905, .8f);
        DrawPalm(c, 70, 960, 1);
    }

    static void DrawLedge(SKCanvas c)
    {
        c.TornWide(
            Blob(1420, 1320, 1440, 1150, 1560, 1080, 1740, 1060, 2040, 1090, 2040, 1320),
            "#D39B58",
            12,
            8,
            Flecks("#B87F41", 90, 5)
        );
        Props.BigLeaf(c, 1890, 1260, .8f, -40, "#215250");
    }

    /// <summary>
    /// The middle of the base is at x, y. The second cut shades the right side: with x 1560 and
    /// width 250 the base runs from 1435 to 1685, and the shade begins at 1605.
    /// </summary>
    static void DrawFarPyramid(SKCanvas c, float x, float y, float width, float height, string sand)
    {
        c.Cut(
            Poly(4, x - width / 2, y, x, y - height, x + width / 2, y),
            sand,
            6,
            Prints.Bricks(Tone(sand, .2f), 44, 22, .4f)
        );
        c.Cut(Poly(3, x + 4, y - height + 6, x + width / 2 - 4, y, x + width * .18f, y), Tone(sand, -.12f), 0);
    }

    static void DrawPalm(SKCanvas c, float x, float y, float size)
    {
        // From here on all measures start at the foot of the trunk, so one size scales the whole
        // palm.
        using var _ = c.At(x, y, size);
        c.Ground(0, 0, 110);
        c.Cut(D("M-17 4 Q-2 -160 -26 -320 H6 Q24 -160 22 4Z"), "#A9714A", 6, Stripes(Colour.Bark, 6, 26, 82, .5f));
        // Seven leaves fan out from the top of the trunk, 38 degrees apart, from 66 to 294. Even
        // ones are darker, so that neighbours stand out from each other.
        for (var leaf = -3; leaf <= 3; leaf++)
            c.Cut(
                Move(Faces.Feather(190 - Math.Abs(leaf) * 6, 28), -10, -320, 1, 180 + leaf * 38),
                leaf % 2 == 0 ? Colour.Moss : Tone(Colour.Moss, .2f),
                6,
                Stripes(Tone(Colour.Moss, -.25f), 3, 18, 90, .4f)
            );
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(-10 + side * 16, -296, 15, 18), Colour.Coral, 4);
    }
}
