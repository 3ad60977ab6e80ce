/*
 * Paints two game icons, each with the first puppet of its flock and a piece of food, which is
 * drawn second so that it lies over the parrot; each icon is handed its Draw method, not a
 * finished picture.
 */
using SkiaSharp;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>The badges of both looks: a hungry parrot, and what it likes.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Polly.png")]
    public static GameIcon Polly { get; } = new("Polly", Colour.Leaf, "#F7E0A0", DrawIslander);

    [BuiltIn("Game Icons/Polly Arctic.png")]
    public static GameIcon PollyArctic { get; } = new("Polly Arctic", Colour.Lilac, "#C4E2EA", DrawSkater);

    static void DrawIslander(SKCanvas c)
    {
        ParrotPuppet.Islanders[0].Draw(c, -14, 206, .8f, Faces.Mood("happy", "open"));
        ParrotParts.Fruit(c, 0, 92, 82, .7f, "");
    }

    static void DrawSkater(SKCanvas c)
    {
        ParrotPuppet.Skaters[0].Draw(c, -14, 214, .8f, Faces.Mood("happy", "open"));
        ParrotParts.Fish(c, 88, 90, .7f, Colour.Coral, -20);
    }
}
