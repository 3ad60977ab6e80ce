using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>The badges of the three looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Knight Keys.png")]
    public static GameIcon KnightKeys { get; } =
        new("Knight Keys", Colour.Teal, "#E3CFB0", c => DrawHero(c, HeroPuppet.Knight));

    [BuiltIn("Game Icons/Pirate Keys.png")]
    public static GameIcon PirateKeys { get; } =
        new("Pirate Keys", Colour.Bark, "#AEDCD8", c => DrawHero(c, HeroPuppet.Pirate));

    [BuiltIn("Game Icons/Alien Keys.png")]
    public static GameIcon AlienKeys { get; } = new("Alien Keys", Colour.Lilac, "#2E2A58", DrawCaptain);

    static void DrawHero(SKCanvas c, Puppet hero)
    {
        hero.Draw(
            c,
            -24,
            196,
            .96f,
            new Pose
            {
                Costume = "helmet",
                Eyes = "happy",
                Mouth = "open",
            }
        );
        using var _ = c.At(88, 78, .34f, 24);
        KeyParts.KeyHead(c, Colour.Marigold);
    }

    static void DrawCaptain(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-112, -62, 15), (-60, -124, 9), (118, -70, 12) })
            c.Cut(Star(x, y, r), Colour.Marigold, 3);
        MartianPuppet.Captain.Draw(c, 0, 118, .98f, Faces.Mood("happy", "open"));
        KeyParts.Lamps(c, 0, 118, .6f, 3, 2);
    }
}
