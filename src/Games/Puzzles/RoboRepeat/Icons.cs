using SkiaSharp;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Robo Repeat.png")]
    public static GameIcon RoboRepeat { get; } = new("Robo Repeat", Colour.Coral, "#F3C69B", DrawRobots);

    [BuiltIn("Game Icons/Nest Repeat.png")]
    public static GameIcon NestRepeat { get; } = new("Nest Repeat", Colour.Moss, "#F7D98E", DrawDuckling);

    static void DrawRobots(SKCanvas c)
    {
        foreach (var x in new[] { -62, 62 })
            RepeatParts.Tin(c, x, 130, .62f, "boiler", Colour.Teal, "", Faces.Mood("happy", "open"), 40, shadow: false);
    }

    static void DrawDuckling(SKCanvas c)
    {
        RepeatParts.Duck(c, 0, 110, .72f, "", Faces.Mood("open", "open"), wing: 50);
        RepeatParts.Nest(c, 0, 160, .36f, front: true);
    }
}
