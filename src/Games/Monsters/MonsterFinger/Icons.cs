namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Monster Finger.png")]
    public static GameIcon MonsterFinger { get; } =
        new(
            "Monster Finger",
            Colour.Plum,
            "#BFE3CF",
            c => Shaggy.Violet.Draw(c, 0, 156, .74f, Faces.Mood("open", "open").Turn("armR", 110))
        );

    [BuiltIn("Game Icons/Alien Finger.png")]
    public static GameIcon AlienFinger { get; } =
        new(
            "Alien Finger",
            Colour.Leaf,
            "#3A2D5C",
            c => Zib.Sunny.Draw(c, 0, 158, .92f, Faces.Mood("open", "open").Turn("armR", 110))
        );
}
