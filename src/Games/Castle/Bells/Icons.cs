/*
 * Defines the icons of the two games, each a name, two colours and a method that paints a setting
 * first and then a puppet in front of it.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>The badges of both looks: whoever rings in them.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Castle Bells.png")]
    public static GameIcon CastleBells { get; } = new("Castle Bells", Colour.Rose, "#BFDDE4", DrawBell);

    [BuiltIn("Game Icons/Martian Bells.png")]
    public static GameIcon MartianBells { get; } = new("Martian Bells", Colour.Coral, "#5A3A63", DrawMartian);

    static void DrawBell(SKCanvas c)
    {
        // The arch is cut out of the bricks, which leaves an opening behind the bell.
        c.Cut(
            Minus(Box(-220, -220, 440, 440, 0), Arch(0, 200, 270, 340)),
            "#D8BBA8",
            5,
            Prints.Bricks(Colour.Bark, 56, 26)
        );
        BellPuppet.Front.Draw(c, 0, -112, 1.08f, Faces.Mood("happy", "open"), tilt: 8);
    }

    static void DrawMartian(SKCanvas c)
    {
        // Laid first, since the Martian's place at y = 142 lies within this strip.
        c.Torn(Box(-220, 92, 440, 200, 0), Colour.Coral, 4, 4);
        MartianPuppet.All[0].Draw(c, 0, 142, 1.04f, Faces.Mood("happy", "open"), tilt: -6);
    }
}
