namespace Corvanta.Look.Screens;

/// <summary>Six hooks on the home room's wall, one for each bot that lives there. Lanterns hang on hooks.</summary>
public static class HookScenery
{
    const float FirstX = 1052;
    const float Apart = 90;
    const float UpperRow = 556;
    const float LowerRow = 702;

    static readonly string[] plates =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Leaf,
        Colour.Lilac,
        Colour.Rose,
        Colour.Egg,
    ];

    public static Sheet Sheet { get; } = new("home-hooks") { Zoom = 1.5f };

    /// <summary>The cord that runs from hook to hook. Like the room's wall, it hangs from the upper left corner.</summary>
    public static Sprite Cord { get; } =
        Sheet.Add("cord", DrawCord, area: new(FirstX - 40, UpperRow - 40, FirstX + 5 * Apart + 50, LowerRow + 70));

    /// <summary>The pivot is the brad by which each is pinned to the wall.</summary>
    public static IReadOnlyList<Sprite> Hooks { get; } =
    [.. plates.Select(plate => Sheet.Add("hook" + plate, c => DrawHook(c, plate), lift: 4))];

    /// <summary>In two rows, from left to right.</summary>
    public static IReadOnlyList<Vector2> Places { get; } =
    [.. Enumerable.Range(0, plates.Length).Select(i => Screen.Spot(Pin(i).X, Pin(i).Y))];

    /// <summary>It is let down on two threads, for the words that end the child's first adventure.</summary>
    public static Sprite Banner { get; } = Sheet.Add("banner", DrawBanner, area: new(-620, -700, 640, 130));

    /// <summary>All of them in their places on the wall.</summary>
    internal static void DrawHooks(SKCanvas c)
    {
        foreach (var (i, plate) in plates.Index())
        {
            c.Save();
            c.Translate(Pin(i));
            DrawHook(c, plate);
            c.Restore();
        }
    }

    static SKPoint Pin(int i) => new(FirstX + i * Apart, i % 2 == 0 ? UpperRow : LowerRow);

    static void DrawCord(SKCanvas c)
    {
        for (var i = 0; i < plates.Length - 1; i++)
        {
            var (from, to) = (Pin(i), Pin(i + 1));
            var sag = MathF.Max(from.Y, to.Y) + 14;
            c.Cut(
                Strip(D($"M{from.X} {from.Y} Q{(from.X + to.X) / 2} {sag} {to.X} {to.Y}"), 7),
                Colour.Cream,
                3,
                Stripes(Colour.Kraft, 4, 12, 40, .7f)
            );
        }
    }

    static void DrawHook(SKCanvas c, string plate)
    {
        c.Cut(Scallop(0, 0, 36, 10, .1f), Tone(plate, -.18f), 3);
        c.Cut(Oval(0, 0, 27), plate, 2, Dots(Colour.Cream, 3, 14, .6f));
        c.Cut(Strip(D("M0 2 L0 38 Q2 62 22 58 Q36 54 32 38"), 12), Colour.Bark, 4);
        c.Cut(Oval(32, 36, 9), Colour.Marigold, 2);
        c.Brad(0, 0, 9);
    }

    static void DrawBanner(SKCanvas c)
    {
        c.BothSides(() => c.Thread(420, -700, -90));
        c.BothSides(() => c.Cut(Poly(6, 500, -52, 608, -40, 566, 24, 604, 92, 490, 84), Tone(Colour.Coral, -.2f), 6));
        c.Cut(Poly(8, -540, -96, 540, -96, 532, 86, -532, 86), Colour.Coral, 12, Dots(Colour.Rose, 6, 40, .5f));
        c.Cut(Poly(6, -496, -66, 496, -66, 490, 58, -490, 58), Colour.Cream, 4);
        c.BothSides(() => c.Cut(Star(536, -94, 34), Colour.Marigold, 5));
    }
}
