namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>Three who perform when all hands are open.</summary>
/// <param name="Size">At which they fill the stage alike.</param>
/// <param name="Height">Of each as it is drawn, in units.</param>
/// <param name="Hands">What those wear who walk on two fingers.</param>
sealed record Troupe(Puppet[] Folk, float Size, float Height, Puppet Hands)
{
    public static Troupe Monsters { get; } =
        new([Shaggy.Violet, Shaggy.Coral, Shaggy.Minty], 1.25f, 3.3f, Toddler.Furry);

    public static Troupe Aliens { get; } = new([Zib.Sunny, Zib.Rosy, Zib.Watery], 1.75f, 2.4f, Toddler.Stalky);

    public IEnumerable<Asset> Needs => [.. Folk, Hands];
}
