/*
 * Gives the game its icon: the first messenger in the grass, a foreleg lifted, with a letter.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.SplitMessengerGame;

static class Icon
{
    [BuiltIn("Game Icons/Split Messenger.png")]
    public static GameIcon SplitMessenger { get; } = new("Split Messenger", Colour.Rose, "#C9E2D8", DrawHorse);

    static void DrawHorse(SKCanvas c)
    {
        c.Torn(Box(-220, 104, 440, 200, 0), Colour.Leaf, 4, 4);
        // Its ground line, 142, lies below the grass edge at 104.
        HorsePuppet.All[0].Draw(c, -26, 142, .62f, Faces.Mood("happy", "open").Turn("leg4", -40));
        c.Sticker("envelope", -32, -20, 92, -8);
    }
}
