using Corvanta.Look.Games.JellyBath;
using SkiaSharp;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>The badges of the three looks: a jelly of each.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Jumping Jellies.png")]
    public static GameIcon JumpingJellies { get; } =
        new("Jumping Jellies", Colour.Rose, "#A3DAD4", c => DrawJelly(c, "home", "#C94F6E"));

    [BuiltIn("Game Icons/Jumping Jellies Ocean.png")]
    public static GameIcon JumpingJelliesOcean { get; } =
        new("Jumping Jellies Ocean", Colour.Teal, "#F3E3B4", c => DrawJelly(c, "ocean", Colour.Marigold));

    [BuiltIn("Game Icons/Jumping Jellies Fairytale.png")]
    public static GameIcon JumpingJelliesFairytale { get; } =
        new("Jumping Jellies Fairytale", Colour.Lilac, "#F5CFC9", c => DrawJelly(c, "fairy", Colour.Lilac));

    static void DrawJelly(SKCanvas c, string look, string colour) =>
        JellyParts.Jelly(c, look, 0, 112, 1, colour, "", Faces.Mood("happy", "open"));
}
