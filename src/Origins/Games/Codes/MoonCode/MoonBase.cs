using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>The launching site: its ground, its sky by day and by night, and where everything stands.</summary>
static class MoonBase
{
    public const int Site = 20;
    public const int People = 60;
    public const int Board = 100;

    public static readonly Sheet Sheet = new("moon base");

    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly Sprite Night = Sheet.Add("night", DrawNight, area: new(-60, -60, 2040, 1060));
    public static readonly Sprite Ground = Sheet.Add("ground", DrawGround, area: Sheet.WholeScreen);
    public static readonly Sprite Planet = Sheet.Add("planet", DrawPlanet, lift: 9);
    public static readonly Sprite Star = Sheet.Add(
        "star",
        c => c.Cut(Craft.Star(0, 0, 26, 5, .5f), Colour.Egg, 0),
        lift: 6
    );

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 PlanetHook = Screen.Spot(1330, 232);
    public static readonly Vector2 Astronaut = Screen.Spot(1136, 1126);
    public static readonly Vector2 Speaker = Screen.Spot(190, 1100);
    public static readonly Vector2 Display = Screen.Spot(680, 214);
    public static readonly Vector2 Slate = Screen.Spot(680, 724);

    /// <summary>In the order of their codes.</summary>
    public static readonly (Vector2 Place, float Size)[] Pads =
    [
        (Screen.Spot(1404, 850), .8f),
        (Screen.Spot(1588, 905), 1),
        (Screen.Spot(1792, 985), 1.16f),
    ];

    static void DrawSky(SKCanvas c) =>
        Backdrop.Sky(
            c,
            "#14475A",
            "#3E8C90",
            1000,
            Both(Flecks(Colour.Cream, 110, 5, 12), Flecks(Colour.Marigold, 26, 7, 4))
        );

    static void DrawNight(SKCanvas c) =>
        c.TornWide(
            Blob("-80 -80, 2000 -80, 2000 860, 1500 905, 960 880, 420 910, -80 870"),
            "#241B48",
            12,
            8,
            Both(Flecks(Colour.Cream, 120, 4, 12), Flecks(Colour.Lilac, 40, 6, 5))
        );

    static void DrawGround(SKCanvas c)
    {
        Backdrop.Hills(c, "#B9C3CC", 9, 8, Dots("#A4B0BC", 8, 90, .5f), 700, 640, 690, 650, 720, 670, 700);
        Backdrop.Hills(c, "#E6E0D6", 12, 9, Flecks("#BDB6BC", 150, 7), 900, 880, 880, 860, 850, 860, 880);
        foreach (var (x, y, width) in new[] { (1520f, 1090f, 200f), (860f, 1150f, 170f), (70f, 980f, 150f) })
            DrawCrater(c, x, y, width);
    }

    static void DrawCrater(SKCanvas c, float x, float y, float width)
    {
        c.Cut(Oval(x, y, width * .56f, width * .2f), "#F2EDE4", 5);
        c.Hole(Oval(x, y + 3, width * .46f, width * .15f), "#9A93A6", 7);
    }

    static void DrawPlanet(SKCanvas c)
    {
        c.Cut(
            Oval(0, 0, 100),
            "#5FA9B0",
            0,
            (k, b) =>
            {
                k.Fill(Blob(-80, -32, -20, -72, 40, -32, 0, 28, -60, 18), Colour.Leaf, .9f);
                k.Fill(Blob(40, 28, 90, 8, 90, 68, 50, 78), Colour.Leaf, .9f);
                k.Fill(Blob(-60, 58, 0, 48, -10, 98, -60, 94), Colour.Leaf, .9f);
            }
        );
        Faces.Eye(c, -26, 0, 10, "happy");
        Faces.Eye(c, 26, 0, 10, "happy");
        Faces.Lips(c, 0, 22, 9, "smile");
    }
}
