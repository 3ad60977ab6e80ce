/*
 * Draws the icons of the three door games from the puppets and parts that the games themselves
 * use. Both puppets are built once and share one sheet, which has to be declared before them,
 * because static fields are set in the order of the text.
 */
using SkiaSharp;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>The badges of the three looks: whoever stands before the door.</summary>
static class Icons
{
    static readonly Sheet sheet = new("door badges");
    static readonly Puppet fairy = Posy.On(sheet);
    static readonly Puppet knight = SirButton.On(sheet, "Sir Button's portrait", Colour.Coral);

    [BuiltIn("Game Icons/Open The Door.png")]
    public static GameIcon OpenTheDoor { get; } = new("Open The Door", Colour.Rose, "#CFE3BE", DrawFairy);

    [BuiltIn("Game Icons/Knight Door.png")]
    public static GameIcon KnightDoor { get; } =
        new("Knight Door", Colour.Coral, "#EBD3A6", c => knight.Draw(c, 0, 262, .82f, Faces.Mood("happy", "open")));

    [BuiltIn("Game Icons/Hero Door.png")]
    public static GameIcon HeroDoor { get; } = new("Hero Door", Colour.Teal, "#4A3C78", DrawHero);

    static void DrawFairy(SKCanvas c)
    {
        fairy.Draw(c, -26, 176, .94f, Faces.Mood("happy", "open"));
        DoorParts.Tablet(c, 84, 88, .46f, "", DoorParts.TabletState.Waiting, 8);
    }

    static void DrawHero(SKCanvas c)
    {
        // Cape, figure and mask share place and size, so they fit; the order puts the cape behind
        // and the mask in front.
        DoorParts.Cape(c, 0, 132, 1.26f);
        Bots.Front.Draw(c, 0, 132, 1.26f, Faces.Mood("open", "open").Turn("armR", 120));
        DoorParts.Mask(c, 0, 132, 1.26f, Colour.Teal);
    }
}
