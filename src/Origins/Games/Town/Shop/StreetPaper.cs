/*
 * Draws the pieces of the street scene and says where they stand. The static fields register
 * drawing methods with one sheet and keep the sprites that come back. DrawStreet paints the whole
 * backdrop in screen coordinates, while the door, flowers, pillar box and hydrant are drawn around
 * an origin of their own, to be placed separately. The constants for door, pavement and window tie
 * the two together: the opening in the backdrop, the door that fills it and the places for figures
 * are measured from the same numbers.
 */
using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>The street, one screen to the right of the till: the shop's door, and the window from which one is greeted.</summary>
static class StreetPaper
{
    const int DoorLeft = 400;
    const int DoorWidth = 320;
    const int DoorHeight = 570;
    const int Pavement = 1010;
    const int WindowMiddle = 1360;
    const int Sill = 850;

    /// <summary>
    /// It has to stay above the sprites: static fields are filled from top to bottom, and the Add
    /// calls below need it.
    /// </summary>
    public static readonly Sheet Sheet = new("town shop street") { Zoom = 1.1f };

    public static readonly Sprite Street = Sheet.Add("street", DrawStreet, area: Sheet.WholeScreen);
    public static readonly Sprite Door = Sheet.Add("door", DrawDoor, lift: 8);
    public static readonly Sprite Flowers = Sheet.Add("flowers", DrawFlowers, lift: 8);
    public static readonly Sprite PillarBox = Sheet.Add("pillar box", DrawPillarBox);
    public static readonly Sprite Hydrant = Sheet.Add("hydrant", DrawHydrant);

    /// <summary>The hinge, at the foot.</summary>
    public static readonly Vector2 DoorPlace = At(DoorLeft, Pavement);
    /// <summary>
    /// The middle of the opening, 400 + 160 = 560, and 6 below the upper edge of the pavement.
    /// </summary>
    public static readonly Vector2 Doorway = At(DoorLeft + DoorWidth / 2, Pavement + 6);
    public static readonly Vector2 Keeper = At(WindowMiddle, Sill);
    public static readonly Vector2 DogWaits = At(920, 1120);
    public static readonly Vector2 Corner = At(190, 1090);
    public static readonly Vector2 View = At(Screen.Width / 2, Screen.Height / 2);

    /// <summary>
    /// Takes the coordinates in which DrawStreet paints and moves them two screens to the right, so
    /// a place can be read straight off the drawing.
    /// </summary>
    public static Vector2 At(float x, float y) => Screen.Spot(x + 2 * Screen.Width, y);

    static void DrawStreet(SKCanvas c)
    {
        Backdrop.Wall(c, "#9CC7BE", Prints.FloorTiles("#B7D9CF", 92, 5, .7f));
        c.Cut(Box(-20, 84, 1960, 44, 6), Colour.Cream, 9);
        c.Cut(Box(DoorLeft - 40, Pavement - DoorHeight - 40, DoorWidth + 80, DoorHeight + 60, 16), Colour.Cream, 8);
        // The hole ends 4 below the pavement's line at 1010. The pavement is cut later and covers
        // that lower edge.
        using (c.InHole(Box(DoorLeft, Pavement - DoorHeight, DoorWidth, DoorHeight + 4, 6), "#F0BE7A", 12))
            DrawInside(c);
        c.Cut(Box(WindowMiddle - 370, 370, 740, 500, 18), Colour.Cream, 8);
        using (c.InHole(Box(WindowMiddle - 335, 400, 670, 450, 8), "#F9E2AE", 12))
            DrawShelf(c);
        CabinetPaper.Awning(c, 290, 250, 1500, Colour.Coral);
        c.Cut(Box(-20, Pavement, 1960, 240, 0), "#CDBFC6", 9, Prints.FloorTiles("#B3A3B0", 170, 5, .6f));
        c.Cut(Box(-20, 1168, 1960, 60, 4), Tone("#CDBFC6", -.2f), 6);
        // The thread begins at the lower edge of the board, 84 + 44 = 128, and its end at 200 is
        // hidden by the sign, which is cut after it.
        c.Thread(940, 128, 200);
        c.Cut(Scallop(940, 290, 96, 16, .04f), Colour.Marigold, 12);
        c.Cut(Oval(940, 290, 76), Colour.Cream, 4);
        ShopParts.Bag(c, 940, 344, .46f);
    }

    static void DrawInside(SKCanvas c) =>
        c.Cut(Box(DoorLeft - 10, Pavement - 70, DoorWidth + 20, 90, 0), "#D99F62", 3, Wood(Colour.Bark, 14, .3f));

    static void DrawShelf(SKCanvas c)
    {
        c.Cut(Box(WindowMiddle - 345, 560, 690, 18, 4), "#DDB57C", 4);
        // Five goods, 135 apart, from 1090 to 1630, so that the third is at WindowMiddle. With
        // another number of them, the start must change too.
        foreach (var (i, kind) in ((string[])["jam", "tea", "honey", "pasta", "cocoa"]).Index())
            Goods.Draw(c, kind, WindowMiddle - 270 + i * 135, 562, .8f);
    }

    /// <summary>
    /// The origin is the foot of the left edge, where DoorPlace has the hinge, so that edge stays
    /// put when the sprite is turned or narrowed there.
    /// </summary>
    static void DrawDoor(SKCanvas c)
    {
        c.Cut(Box(0, -DoorHeight, DoorWidth, DoorHeight, 8), Colour.Teal, 8, Wood(Colour.Pine, 26, .25f, true));
        c.Hole(Box(48, -DoorHeight + 50, DoorWidth - 96, 250, 12), "#F9E2AE", 6);
        c.Cut(Box(48, -210, DoorWidth - 96, 160, 10), Tone(Colour.Teal, -.2f), 3);
        c.Cut(Oval(DoorWidth - 30, -260, 17), Colour.Marigold, 5);
        // A bell that nobody can miss.
        c.Thread(DoorWidth / 2f, -DoorHeight + 50, -DoorHeight + 92);
        // Written out for a door of 320 by 570: 160 is its middle, and the top at -480 just covers
        // the thread's end at -478. These numbers do not follow DoorWidth and DoorHeight.
        c.Cut(D("M138 -430 Q142 -478 160 -480 Q178 -478 182 -430 L190 -418 H130Z"), Colour.Marigold, 5);
        c.Cut(Oval(160, -410, 10), Colour.Coral, 2);
    }

    // In front of the shopkeeper, who ends below the sill.
    static void DrawFlowers(SKCanvas c)
    {
        for (var i = 0; i < 13; i++)
        {
            // The remainder is taken before the subtraction, so the heights begin with -14, -21,
            // -28, -35 and -20. x runs evenly from -318 to 318.
            var (x, y) = (-318 + i * 53, -14 - i * 29 % 22);
            c.Cut(Leafy(x, y + 8, 40, 26, 7, i), i % 2 == 0 ? Colour.Moss : Colour.Leaf, 3);
            if (i % 3 != 1)
                c.Cut(Scallop(x, y - 10, 17, 6, .2f), i % 2 == 0 ? Colour.Coral : Colour.Cream, 2);
        }
        // Cut last, so that the box lies in front of the leaves.
        c.Cut(Box(-372, -2, 744, 72, 10), "#B9744A", 10, Wood(Colour.Bark, 14, .3f));
    }

    static void DrawPillarBox(SKCanvas c)
    {
        c.Ground(0, 0, 190);
        c.Cut(Box(-74, -30, 148, 30, 6), Colour.Ink, 4);
        c.Cut(Box(-64, -270, 128, 246, 8), Colour.Coral, 9);
        c.Cut(D("M-80 -262 Q-76 -318 0 -322 Q76 -318 80 -262Z"), Tone(Colour.Coral, -.12f), 6);
        c.Hole(Box(-40, -232, 80, 16, 6), Colour.Ink, 4);
        c.Cut(Box(-32, -190, 64, 62, 5), Colour.Cream, 2);
        c.Cut(Poly(3, -24, -174, 0, -154, 24, -174, 24, -140, -24, -140), Colour.Egg, 1.5f);
    }

    static void DrawHydrant(SKCanvas c)
    {
        c.Ground(0, 0, 170);
        c.Cut(Box(-62, -26, 124, 26, 8), Tone(Colour.Marigold, -.25f), 5);
        c.Cut(Box(-44, -170, 88, 150, 10), Colour.Marigold, 9);
        c.Cut(D("M-54 -164 Q-50 -214 0 -216 Q50 -214 54 -164Z"), Tone(Colour.Marigold, -.12f), 6);
        // Each cap reaches from 39 to 73 beside the middle, 5 into the body's half width of 44, so
        // no gap shows.
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * 56 - 17, -136, 34, 42, 8), Colour.Coral, 5);
        c.Cut(Oval(0, -108, 26), Colour.Coral, 4);
        c.Cut(Poly(2, -9, -108, 0, -117, 9, -108, 0, -99), Colour.Cream, 1.5f);
    }
}
