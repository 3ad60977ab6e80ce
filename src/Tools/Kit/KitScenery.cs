/*
 * Draws the room, the hanging card and the brush for KitShow, all on one sheet. Shapes are cut
 * from back to front, so a later cut covers an earlier one, and KitShow's positions have to agree
 * with the places painted here.
 */
using Corvanta.Look.Games.LetterDoor;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Tools;

/// <summary>The painter's corner in which the <see cref="KitShow"/> plays.</summary>
static class KitScenery
{
    /// <summary>
    /// Static fields are set in the order they are written, so the sheet must stand above the
    /// sprites that are added to it.
    /// </summary>
    public static readonly Sheet Sheet = new("kit-show");
    public static readonly Sprite Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 10);
    public static readonly Sprite Brush = Sheet.Add("brush", c => LetterDoorParts.Brush(c, 0, 0, .8f, 125), lift: 14);

    static void DrawRoom(SKCanvas c)
    {
        Backdrop.Wall(c, "#2E7C7E", Both(Stripes("#3B8E8E", 60, 150, 0, .5f), Leaves("#6DB5AC", 96, .3f)));
        Backdrop.Floor(c, 1010, "#8A5348", Wood(Colour.Ink, 24, .2f), Colour.Cream);
        // The easel's two legs mirror each other about x = 1400: they are 260 apart at the top and
        // 500 at the bottom.
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                Strip(Line(1400 + side * 130, 120, 1400 + side * 250, 1110), 40),
                Colour.Kraft,
                9,
                Wood(Colour.Bark, 9, up: true)
            );
        c.Cut(Box(1030, 150, 740, 800, 34), Colour.Marigold, 12, Wood(Colour.Bark, 22, .15f));
        // Its centre is (1400, 550), exactly where KitShow puts the letter to be painted.
        c.Cut(Box(1066, 186, 668, 728, 20), Colour.Cream, 4);
        c.Cut(Box(1000, 930, 800, 38, 10), Colour.Kraft, 9, Wood(Colour.Bark, 9));
        c.Brad(1400, 168, 10);
        LetterDoorParts.Pot(c, 1330, 1150, 1.1f, Colour.Coral);
        LetterDoorParts.Pot(c, 1490, 1165, .9f, Colour.Marigold);
        Props.Valance(c, Screen.Width);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    /// <summary>
    /// Drawn about its own origin, with the thread running up from the card's top edge, so that
    /// KitShow can place and scale it as one piece.
    /// </summary>
    static void DrawCard(SKCanvas c)
    {
        c.Thread(0, -600, -230);
        c.Cut(Box(-200, -250, 400, 520, 30), Colour.Coral, 10, Dots(Colour.Rose, 4, 26, .6f));
        c.Cut(Box(-178, -216, 356, 464, 20), Colour.Cream, 3);
        c.Brad(0, -232, 9);
    }
}
