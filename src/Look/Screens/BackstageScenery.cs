namespace Corvanta.Look.Screens;

/// <summary>The grown-ups' area: an index card on the back of the scenery.</summary>
public static class BackstageScenery
{
    /// <summary>In a drawing's pixels.</summary>
    public static readonly SKRect Page = SKRect.Create(84, 200, 1260, 930);

    public const float EarWidth = 390;

    public static Sheet Sheet { get; } = new("backstage");

    /// <summary>Its pivot is the screen's upper left.</summary>
    public static Sprite Wall { get; } = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);

    /// <summary>The tabs of closed pages. Their pivots lie on the page's upper edge.</summary>
    public static IReadOnlyList<Sprite> Ears { get; } = [Ear(Colour.Rose), Ear(Colour.Marigold), Ear(Colour.Egg)];

    public static Sprite OpenEar { get; } =
        Sheet.Add("open ear", c => c.Cut(EarShape(122), Colour.Cream, 3), area: new(-220, -140, 220, 8));

    /// <summary>One for each tab, to the left of its pivot.</summary>
    public static IReadOnlyList<Sprite> Emblems { get; } =
    [
        Emblem("family", Colour.Coral, Signs.Family),
        Emblem("key", Colour.Plum, Signs.Key),
        Emblem("bulb", Colour.Teal, Signs.Bulb),
    ];

    /// <summary>Lies behind the picture of the child who is meant.</summary>
    public static Sprite Rosette { get; } =
        Sheet.Add("rosette", c => c.Cut(Scallop(0, 0, 134, 16, .06f), Colour.Coral, 5));

    public static Sprite PaleStar { get; } = Sheet.Add("pale star", c => c.Cut(Star(0, 4, 84), "#D9C7AC", 1));
    public static Sprite LitStar { get; } = Sheet.Add("lit star", c => c.Cut(Star(0, 4, 88), Colour.Marigold, 6));

    static SKPath EarShape(float height) =>
        Poly(
            26,
            -EarWidth / 2 - 10,
            60,
            -EarWidth / 2 + 18,
            -height,
            EarWidth / 2 - 18,
            -height,
            EarWidth / 2 + 10,
            60
        );

    static Sprite Emblem(string name, string colour, Action<SKCanvas> sign) =>
        Sheet.Add(
            name,
            c =>
            {
                using var _ = c.At(-104, 0, .6f);
                c.Cut(Oval(0, 0, 58), colour, 3);
                sign(c);
            }
        );

    static Sprite Ear(string colour) =>
        Sheet.Add(
            $"ear {colour}",
            c => c.Cut(EarShape(106), colour, 6, Stripes(Tone(colour, .3f), 8, 26, 45, .35f)),
            area: new(-220, -130, 220, 0)
        );

    static void DrawWall(SKCanvas c)
    {
        GrownupsScreen.Backstage(c);
        GrownupsScreen.Batten(c, -20, 36, 1940, 36, 50);
        foreach (var x in (float[])[36, 1396, 1886])
            GrownupsScreen.Batten(c, x, -20, x, 1220);
        GrownupsScreen.Sandbag(c, 1800, 270, .75f, "#9C6A4C");
        c.Cut(Box(1420, 900, 440, 30, 7), Colour.Bark, 9, Wood(Colour.Ink, 8, .3f));
        c.Thread(1500, 930, 1010);
        c.Thread(1780, 930, 1010);
        c.Thread(1510, -20, 110);
        c.Thread(1770, -20, 110);
        c.Cut(Controls.Plate(1640, 150, 420, 116, 38, 28, 3.4f), Colour.Cream, 9);
        c.Cut(Box(Page.Left, Page.Top, Page.Width, Page.Height, 26), Colour.Cream, 12);
    }
}
