using SkiaSharp;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>The badges of both looks: whoever looks after the eggs, with one of them.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Monster Egg.png")]
    public static GameIcon MonsterEgg { get; } =
        new("Monster Egg", Colour.Leaf, "#D8CBEA", c => DrawWithEgg(c, Shaggy.Coral, 150, .7f, "monster", Colour.Egg));

    [BuiltIn("Game Icons/Monster's Egg F&F2.png")]
    public static GameIcon FairyEgg { get; } =
        new(
            "Monster's Egg F&F2",
            Colour.Rose,
            "#B9A6D8",
            c => DrawWithEgg(c, Flora.Front, 120, .86f, "fairy", Colour.Marigold)
        );

    static void DrawWithEgg(SKCanvas c, Puppet keeper, float y, float size, string look, string shell)
    {
        keeper.Draw(c, -18, y, size, Faces.Mood("happy", "open"));
        EggParts.Egg(c, 76, 138, .6f, look, "", shell, 10);
    }
}
