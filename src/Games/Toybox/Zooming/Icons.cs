using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Rocket Zoom.png")]
    public static GameIcon RocketZoom { get; } = new("Rocket Zoom", Colour.Coral, "#2E2A58", DrawRocket);

    [BuiltIn("Game Icons/Penguin Slide.png")]
    public static GameIcon PenguinSlide { get; } = new("Penguin Slide", Colour.Teal, "#B4D9EA", DrawPenguin);

    static void DrawRocket(SKCanvas c)
    {
        RocketParts.Planet(c, -92, -84, 26, Colour.Lilac, Colour.Marigold, -200);
        foreach (var (x, y, r) in new[] { (110, 74, 15), (20, -126, 10), (-20, 120, 11) })
            c.Cut(Star(x, y, r), Colour.Marigold, 3);
        RocketPuppet.Side.Draw(c, 22, 0, .74f, Faces.Mood("happy", "open"), tilt: -24);
    }

    static void DrawPenguin(SKCanvas c)
    {
        c.Torn(Move(Box(-260, 62, 560, 300, 0), 0, 0, 1, 14), Colour.Cream, 4, 4);
        PenguinPuppet.Side.Draw(c, -22, 64, .78f, Faces.Mood("happy", "open"), tilt: 14);
    }
}
