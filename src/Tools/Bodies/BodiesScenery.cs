/*
 * Draws all pictures of the two body shows onto one sheet, which BodiesShow and JelliesShow name
 * among their needs. The shows pick toys and jellies from the arrays by chance, and AddWalls gives
 * the painted room its solid edges. Sizes here and colliders there describe the same things, so
 * they must change together.
 */
using Corvanta.Look.Games.JellyBath;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Tools;

/// <summary>Toys to throw, jellies, and the rooms they tumble in.</summary>
static class BodiesScenery
{
    public const int FloorAt = 1080;

    /// <summary>Half the side of a toy block, in pixels.</summary>
    public const int Half = 33;

    /// <summary>
    /// Static fields are set in the order written: this must stand above the arrays made from it,
    /// and the sheet above its sprites.
    /// </summary>
    static readonly string[] colours = [Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Teal, Colour.Lilac];

    public static readonly Sheet Sheet = new("bodies-show");
    public static readonly Sprite Playroom = Sheet.Add("playroom", DrawPlayroom, area: Sheet.WholeScreen);
    public static readonly Sprite Bathroom = Sheet.Add("bathroom", DrawBathroom, area: Sheet.WholeScreen);
    public static readonly Sprite Paddle = Sheet.Add("paddle", DrawPaddle, lift: 9);
    /// <summary>
    /// The index pairs colour and letter, so the third block is Leaf with a "c". A sixth colour
    /// would need a sixth letter, or drawing its block would throw.
    /// </summary>
    public static readonly Sprite[] Blocks =
    [
        .. colours.Select((colour, i) => Sheet.Add($"block {colour}", c => DrawBlock(c, colour, "abcde"[i]), lift: 4)),
    ];
    public static readonly Sprite[] Balls =
    [
        .. colours.Select(colour => Sheet.Add($"ball {colour}", c => DrawBall(c, colour), lift: 4)),
    ];
    public static readonly Sprite[] Jellies =
    [
        .. colours.Select(colour =>
            Sheet.Add(
                $"jelly {colour}",
                c => JellyParts.Jelly(c, "home", 0, 0, .52f, colour, "", new Pose { Eyes = "happy" }),
                lift: 4
            )
        ),
    ];

    /// <summary>Makes the floor and the sides of a room solid, up to far above the screen.</summary>
    public static void AddWalls(this StageObject room)
    {
        // The offsets count from the room's own place, which both shows set to Screen.Spot(0, 0).
        // At 120 pixels to a unit, half of a box's 10 units is 600 pixels: the floor's top then
        // lies at FloorAt, and the sides' inner faces at 0 and Screen.Width.
        room.Add(new Body(BodyKind.Fixed));
        room.Add(new BoxCollider(40, 10) { Offset = Screen.Spot(960, FloorAt + 600) - Screen.Spot(0, 0) });
        foreach (var side in new[] { -600, Screen.Width + 600 })
            room.Add(new BoxCollider(10, 100) { Offset = Screen.Spot(side, 0) - Screen.Spot(0, 0) });
    }

    static void DrawPlayroom(SKCanvas c)
    {
        Backdrop.Wall(c, "#4F7FA3", Both(Stripes("#5D8DB0", 60, 150, 0, .5f), Leaves("#8FB8D0", 96, .3f)));
        Backdrop.Floor(c, FloorAt, "#8A5348", Wood(Colour.Ink, 24, .2f), Colour.Cream);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    static void DrawBathroom(SKCanvas c)
    {
        Backdrop.Wall(c, "#8CCFCB", Check("#A3DAD4", 110, .8f));
        Backdrop.Floor(c, FloorAt, "#F3D3C2", Check(Colour.Rose, 130, .3f), Colour.Cream);
        c.LampGlow(Screen.Width, Screen.Height);
    }

    /// <summary>
    /// Both arms cross at the origin, about which the mill turns. BodiesShow gives them colliders
    /// of 4.1 by 0.36 units, to be changed along with these boxes.
    /// </summary>
    static void DrawPaddle(SKCanvas c)
    {
        c.Cut(Box(-250, -22, 500, 44, 20), Colour.Kraft, 0, Wood(Colour.Bark, 9));
        c.Cut(Box(-22, -250, 44, 500, 20), Colour.Kraft, 4, Wood(Colour.Bark, 9, up: true));
        c.Brad(0, 0, 12);
    }

    static void DrawBlock(SKCanvas c, string colour, char letter)
    {
        c.Cut(Box(-Half, -Half, 2 * Half, 2 * Half, 8), colour, 0);
        c.Cut(Box(-Half + 9, -Half + 9, 2 * Half - 18, 2 * Half - 18, 5), Colour.Cream, 2);
        c.Word($"{letter}", 0, 14, 44, Colour.Ink);
    }

    /// <summary>
    /// The radius is that of the ball's collider in BodiesShow; the stripe's line ends 5 pixels
    /// inside it.
    /// </summary>
    static void DrawBall(SKCanvas c, string colour)
    {
        c.Cut(Oval(0, 0, Half), colour, 0);
        c.Cut(Strip(Line(-Half + 5, 4, 0, -5, Half - 5, 4), 13), Colour.Cream, 1);
    }
}
