using Corvanta.Look.Games.TapTheHat;
using SkiaSharp;

namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>The badges of the three looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Tap The Hat.png")]
    public static GameIcon TapTheHat { get; } =
        new(
            "Tap The Hat",
            Colour.Marigold,
            "#BFDCC8",
            c => HatPuppets.All[0].Draw(c, 0, 126, 1.04f, Faces.Mood("open", "open"))
        );

    [BuiltIn("Game Icons/Tap The Hat Magic.png")]
    public static GameIcon TapTheHatMagic { get; } = new("Tap The Hat Magic", Colour.Plum, "#EBC3CE", DrawRabbit);

    [BuiltIn("Game Icons/Ocean Bubbles.png")]
    public static GameIcon OceanBubbles { get; } =
        new(
            "Ocean Bubbles",
            Colour.Teal,
            "#9ED6D0",
            c => ShellPuppets.All[0].Draw(c, 0, 104, .46f, Faces.Mood("open", "open"))
        );

    static void DrawRabbit(SKCanvas c)
    {
        HatParts.Rabbit(c, 0, 6, .8f, Faces.Mood("happy", "open"));
        HatParts.Hat(c, 0, 46, .86f, 0, Colour.Plum, Colour.Marigold, rot: 180);
    }
}
