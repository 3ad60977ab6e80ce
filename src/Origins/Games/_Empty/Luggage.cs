using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Trainer;

/// <summary>What is drawn for this game, and where things stand. Drawings count pixels from the upper left.</summary>
static class Luggage
{
    /// <summary>The order of the suitcase's front. What is packed lies behind it.</summary>
    public const int InFront = 20;

    public static readonly Sheet Sheet = new("trainer-luggage");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Lid = Sheet.Add("lid", DrawLid, lift: 6);
    public static readonly Sprite Front = Sheet.Add("front", DrawFront, lift: 8);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Beside = Screen.Spot(420, 1080);

    /// <summary>The middle of the suitcase's foot.</summary>
    public static readonly Vector2 Floor = Screen.Spot(1080, 1090);
    public static readonly Vector2 Label = Screen.Spot(1080, 985);
    public static readonly Vector2[] Shelf = [Screen.Spot(750, 330), Screen.Spot(1080, 330), Screen.Spot(1410, 330)];

    /// <summary>So much of the open lid's height can be seen when it lies on the suitcase.</summary>
    public const float Closed = 0.53f;

    /// <summary>From there to beside the stage.</summary>
    public static readonly Vector2 Away = new(17, 0);

    // Open, it leans against the wall.
    static void DrawLid(SKCanvas c)
    {
        c.Cut(Box(-330, -420, 660, 300, 54), Colour.Teal, 8);
        c.Cut(Box(-300, -394, 600, 250, 40), Colour.Rose, 3, Check(Colour.Cream, 44, .4f));
        c.Cut(Box(-320, -230, 640, 170, 20), Tone(Colour.Rose, -.35f), 2);
    }

    static void DrawFront(SKCanvas c)
    {
        c.Ground(0, 4, 640);
        c.Cut(Box(-340, -210, 680, 210, 44), Colour.Teal, 10, Stripes(Tone(Colour.Teal, .1f), 8, 34));
        foreach (var x in (int[])[-250, 250])
        {
            c.Cut(Box(x - 24, -216, 48, 214, 8), Colour.Bark, 4);
            c.Cut(Box(x - 30, -160, 60, 44, 8), Colour.Marigold, 3);
        }
        c.Cut(Box(-180, -165, 360, 122, 24), Colour.Cream, 4);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Wall(c, "#EBC596", Stripes("#F3D9AC", 46, 110, 90, .6f));
        Backdrop.Floor(c, 930, Colour.Kraft, Wood(Colour.Bark, 26, .3f), Colour.Cream);
        c.Cut(Oval(1000, 1085, 760, 92), Colour.Lilac, 4, Dots(Colour.Cream, 8, 44, .6f));
        // The window shows where the journey goes.
        using (c.InHole(Box(150, 170, 380, 420, 190), "#BFE0D2", 10))
            Backdrop.Hills(c, Colour.Leaf, 6, 5, null, 470, 430, 480);
        c.Cut(Box(120, 580, 440, 40, 10), Colour.Cream, 8);
        c.Cut(Box(560, 450, 1040, 44, 12), Colour.Bark, 12, Wood(Colour.Ink, 9, .3f));
        foreach (var x in (int[])[640, 1500])
            c.Cut(Poly(8, x, 490, x + 36, 490, x + 18, 570), Colour.Bark, 8);
    }
}
