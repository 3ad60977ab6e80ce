using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Empty;

/// <summary>What is drawn for this game, and where things stand. Drawings count pixels from the upper left.</summary>
static class Garden
{
    public static readonly Sheet Sheet = new("empty-garden");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Sun = Sheet.Add("sun", c => Props.Sun(c, 0, 290, 96, top: 0), lift: 9);
    public static readonly Sprite Mushroom = Sheet.Add("mushroom", c => Props.Mushroom(c, 0, 0, 1.25f));
    public static readonly Sprite Leaves = Sheet.Add(
        "leaves",
        c => Backdrop.LeafCorners(c, c4: "bl br"),
        area: new SKRect(0, 800, 1920, 1200)
    );
    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 9);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 SunHook = Screen.Spot(330, -20);

    /// <summary>Where the cards come down, from left to right, and how far.</summary>
    public static readonly Vector2[] CardColumns = [Screen.Spot(760, 0), Screen.Spot(1090, 0), Screen.Spot(1420, 0)];
    public static readonly Vector2 CardMiddle = new(0, -2.6f);
    public static readonly Vector2 Wings = Screen.Spot(-200, 1040);
    public static readonly Vector2 Left = Screen.Spot(470, 1040);
    public static readonly Vector2 Middle = Screen.Spot(980, 1030);
    public static readonly Vector2 Right = Screen.Spot(1480, 1030);

    /// <summary>A card hangs from the upper edge of the screen, and waits above it.</summary>
    public static Vector2 CardPlace(float column, bool isDown) => new(column, CardColumns[0].Y + (isDown ? 0 : 4.5f));

    // From the hook on its thread, 310 down to its middle.
    static void DrawCard(SKCanvas c)
    {
        c.Thread(0, -60, 190);
        GameParts.PictureCard(c, "", 0, 312, 270);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#BFE0D2", "#F9E4BC");
        Backdrop.Hills(c, "#C9BBD8", 6, 6, null, 560, 440, 520, 580, 430, 540);
        Backdrop.Hills(c, "#A9CDBD", 9, 7, null, 600, 660, 590, 620, 670, 570);
        Props.Tree(c, 170, 740, 1.05f);
        Props.Tree(c, 1770, 730, 1.2f);
        Backdrop.Hills(c, Colour.Leaf, 12, 8, Craft.Leaves(Colour.Moss, 56, .22f), 720, 700, 750, 730, 690, 720);
        Props.Bush(c, 1230, 780, .7f, Colour.Moss);
        Backdrop.Hills(c, Tone(Colour.Leaf, .22f), 12, 8, null, 900, 870, 890, 860, 900, 880);
        foreach (
            var (x, y, petals) in new[]
            {
                (250, 990, Colour.Rose),
                (730, 1110, Colour.Cream),
                (1230, 1090, Colour.Lilac),
                (1700, 980, Colour.Marigold),
            }
        )
        {
            Props.Grass(c, x - 46, y, .8f);
            Props.Flower(c, x, y, 1.3f, petals);
        }
    }
}
