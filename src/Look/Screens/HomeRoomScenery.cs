namespace Corvanta.Look.Screens;

/// <summary>The home room in loose parts, and where each of them belongs.</summary>
public static partial class HomeRoomScenery
{
    static readonly SKPoint window = new(690, 440);
    static readonly SKPoint table = new(690, 838);
    static readonly SKPoint lamp = new(250, 0);
    static readonly SKPoint board = new(1290, 350);
    static readonly SKPoint hammock = new(1247, 612);
    static readonly SKPoint cupboard = new(200, 986);
    static readonly SKPoint rug = new(1290, 1090);

    /// <summary>The camera comes close to all of it.</summary>
    public static Sheet Sheet { get; } = new("home-room") { Zoom = 1.3f };

    /// <summary>Wall, floor and window frame. Like the leaves and the valance, it hangs from the upper left corner.</summary>
    public static Sprite Wall { get; } = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    public static Sprite Leaves { get; } = Sheet.Add("leaves", DrawLeaves, area: new(1520, 940, 1920, 1200));
    public static Sprite Valance { get; } =
        Sheet.Add("valance", c => Props.Valance(c, 1920), area: new(0, 0, 1920, 124));

    /// <summary>What is seen through the window by day.</summary>
    public static Sprite View { get; } = Sheet.Add("view", DrawView, area: new(-220, -220, 220, 220));
    public static Sprite Curtains { get; } = Sheet.Add("curtains", DrawCurtains, area: new(-360, -304, 370, 290));
    public static Sprite Lamp { get; } = Sheet.Add("lamp", DrawLamp, area: new(-190, -20, 190, 420));

    /// <summary>It hangs on two of the six hooks, which are there since the child's first day.</summary>
    public static Sprite Hammock { get; } = Sheet.Add("hammock", DrawHammock, area: new(-214, -30, 224, 230));
    public static Sprite Hooks { get; } = Sheet.Add("hooks", DrawHooks, area: new(-240, -100, 310, 166));

    public static Sprite Rug { get; } = Sheet.Add("rug", DrawRug, area: new(-370, -90, 380, 100));
    public static Sprite RugBump { get; } = Sheet.Add("rug-bump", DrawRugBump, area: new(-170, -160, 180, 44));
    public static Sprite Blocks { get; } = Sheet.Add("blocks", c => Props.Blocks(c, 0, 0, .8f));
    public static Sprite Table { get; } = Sheet.Add("table", DrawTable, area: new(-295, -110, 315, 280));

    /// <summary>The round keys on the front of the table, from left to right.</summary>
    public static IReadOnlyList<Sprite> Keys { get; } =
    [.. ((string[])[Colour.Coral, Colour.Marigold, Colour.Leaf, Colour.Egg, Colour.Lilac]).Select(AddKey)];

    /// <summary>The light behind a key.</summary>
    public static Sprite KeyGlow { get; } = Sheet.Add("key-glow", c => c.Cut(Scallop(0, 0, 41, 10, .1f), "#FFE9B0", 1));

    public static Vector2 Corner => Screen.Spot(0, 0);
    public static Vector2 WindowCentre => Spot(window);
    public static Vector2 TableTop => Spot(table);
    public static Vector2 LampHook => Spot(lamp);
    public static Vector2 ChalkboardCentre => Spot(board);
    public static Vector2 HammockHook => Spot(hammock);
    public static Vector2 CupboardFoot => Spot(cupboard);
    public static Vector2 RugCentre => Spot(rug);
    public static Vector2 BlocksFoot => Screen.Spot(230, 1140);

    static Vector2 Spot(SKPoint point) => Screen.Spot(point.X, point.Y);

    static void At(SKCanvas c, SKPoint pivot, Action<SKCanvas> draw)
    {
        c.Save();
        c.Translate(pivot);
        draw(c);
        c.Restore();
    }

    static Sprite AddKey(string colour) =>
        Sheet.Add(
            "key" + colour,
            c =>
            {
                c.Cut(Oval(0, 0, 29), Colour.Cream, 3);
                c.Cut(Oval(0, 0, 23), colour, 2);
                c.Cut(Star(0, 1, 13), Colour.Cream, 1);
            },
            lift: 3
        );
}
