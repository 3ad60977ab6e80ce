namespace Corvanta.Look.Screens;

/// <summary>A bot's place in the big bed: where its feet are when it sleeps, in a drawing's pixels.</summary>
public sealed record Berth(float X, float Y, float Size, string Shell, string Cap);

/// <summary>The bedroom in layers, with its thirteen places. Layers have their pivots at <c>Screen.Spot(0, 0)</c>.</summary>
public static class BedtimeScenery
{
    public static Sheet Sheet { get; } = new("bedtime");

    public static Sprite Room { get; } = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
    public static Sprite Blanket { get; } = Sheet.Add("blanket", BedroomParts.Blanket, area: new(130, 690, 1490, 1020));
    public static Sprite Quilt { get; } = Sheet.Add("quilt", BedroomParts.Quilt, area: new(50, 900, 1580, 1200));

    public static Sprite Valance { get; } =
        Sheet.Add(
            "valance",
            c => Props.Valance(c, Screen.Width, 46, "#241F47", 17),
            area: new(0, 0, Screen.Width, 110)
        );

    /// <summary>By which a button of the usual large size hangs from the valance. Its pivot is that button's middle.</summary>
    public static Sprite Threads { get; } =
        Sheet.Add("threads", c => c.BothSides(() => c.Thread(44, -152, -70)), area: new(-60, -160, 60, -60));

    public static Sprite Window { get; } = Sheet.Add("window", c => BedroomParts.Window(c, 0, 0));
    public static Sprite Book { get; } = Sheet.Add("book", BedroomParts.Book);

    /// <summary>Its pivot is its hook, like that of its light.</summary>
    public static Sprite Lamp { get; } =
        Sheet.Add(
            "lamp",
            c =>
            {
                using var _ = c.At(-300, 0);
                BedroomParts.Lamp(c);
            }
        );

    public static Sprite Light { get; } =
        Sheet.Add("light", c => c.Fill(Oval(0, 262, 130, 70), "#FFE9B0", .75f, 40), area: new(-260, 70, 260, 460));

    public static IReadOnlyList<Berth> BackRow { get; } =
    [
        new(256, 762, .96f, "coral", Colour.Teal),
        new(437, 754, .96f, "teal", Colour.Coral),
        new(618, 766, .96f, "marigold", Colour.Plum),
        new(799, 760, .96f, "lilac", Colour.Teal),
        new(980, 756, .96f, "leaf", Colour.Coral),
        new(1161, 760, .96f, "rose", Colour.Plum),
        new(1342, 758, .96f, "teal", Colour.Marigold),
    ];

    public static IReadOnlyList<Berth> FrontRow { get; } =
    [
        new(286, 972, 1.04f, "leaf", Colour.Plum),
        new(484, 970, 1.04f, "rose", Colour.Teal),
        new(698, 982, 1.14f, "marigold", Colour.Coral),
        new(912, 982, 1.04f, "teal", Colour.Marigold),
        new(1112, 976, 1.04f, "lilac", Colour.Coral),
        new(1316, 964, 1.04f, "coral", Colour.Teal),
    ];

    /// <summary>For a bot's "hat", by colour.</summary>
    public static IReadOnlyDictionary<string, Sprite> Caps { get; } =
        ((string[])[Colour.Teal, Colour.Coral, Colour.Plum, Colour.Marigold]).ToDictionary(
            colour => colour,
            colour => Sheet.Add($"cap {colour}", c => GrownupsScreen.Cap(c, 0, 0, 1, colour))
        );

    /// <summary>What comes down over a room when play is over. Each hangs from its pivot.</summary>
    public static Sheet DuskSheet { get; } = new("dusk");

    public static Sprite Moon { get; } = DuskSheet.Add("moon", DrawMoon, lift: 12);
    public static Sprite Star { get; } = DuskSheet.Add("star", DrawStar, lift: 9);

    static void DrawRoom(SKCanvas c)
    {
        BedroomParts.Room(c);
        BedroomParts.Headboard(c);
        BedtimeScreen.Night(c, 720, 800, 1420, "#5A52A0", .92f);
    }

    static void DrawMoon(SKCanvas c)
    {
        c.Thread(-10, -60, 290);
        c.Cut(Minus(Oval(0, 440, 170), Oval(84, 392, 140)), "#FFE9B4", 4, Dots(Colour.Marigold, 5, 38, .35f));
        c.Ink(D("M-132 440 q20 22 42 2"), Colour.Ink, 6);
        c.Ink(D("M-74 526 q22 20 46 12"), Colour.Ink, 5);
        c.Cut(Oval(-108, 492, 19, 14), Colour.Rose, 1);
    }

    static void DrawStar(SKCanvas c)
    {
        c.Thread(0, -60, 380);
        c.Cut(Craft.Star(0, 420, 54, 5, .52f, -90, 7), Colour.Marigold, 4);
        c.Cut(Craft.Star(-2, 419, 26, 5, .52f, -90, 4), Tone(Colour.Marigold, .45f), 2);
    }
}
