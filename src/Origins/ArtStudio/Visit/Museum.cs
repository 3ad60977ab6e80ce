using Corvanta.Look.Classic;
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>The wall on which the family's finished pictures hang.</summary>
static class Museum
{
    /// <summary>Of a picture in its frame, in pixels.</summary>
    public const float Side = 324;

    static readonly (float X, float Y)[] places =
    [
        (490, 310),
        (960, 310),
        (1430, 310),
        (490, 805),
        (960, 805),
        (1430, 805),
    ];

    public static readonly Sheet Sheet = new("art museum") { Zoom = 1.3f };
    public static readonly Sprite Wall = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);

    public static readonly IReadOnlyList<Sprite> Frames =
    [
        .. new[] { Colour.Marigold, Colour.Coral, Colour.Kraft, Colour.Lilac, Colour.Teal, Colour.Rose }.Select(
            colour =>
                Sheet.Add(
                    $"frame {colour}",
                    c =>
                        StudioTools.Frame(
                            c,
                            0,
                            0,
                            Side,
                            Side,
                            colour,
                            Colour.Cream,
                            () => c.Ink(Box(-126, -126, 252, 252, 12), Colour.Sand, 4)
                        ),
                    lift: 12
                )
        ),
    ];

    public static IReadOnlyList<Vector2> Places { get; } = [.. places.Select(place => Screen.Spot(place.X, place.Y))];

    static void DrawWall(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#3E6B52", 0, Leaves("#4F7D62", 90, .7f), 0, .5f);
        c.Cut(Box(-20, 1036, 1960, 30, 3), Colour.Cream, 7);
        c.Cut(Box(-20, 1060, 1960, 180, 0), "#8A4F45", 8, Wood(Colour.Ink, 24, .25f));
        foreach (var (x, y) in places)
            Backdrop.SoftGlow(c, x, y - 40, 330, "#FFE9B0", .3f);
        c.LampLight(Screen.Width, Screen.Height, .4f, .1f, .8f);
    }
}
