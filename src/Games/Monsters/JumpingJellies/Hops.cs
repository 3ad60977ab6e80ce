namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>How lively jellies are.</summary>
/// <param name="Aside">Their fastest to either side, in units a second.</param>
/// <param name="Up">The range of their take-off.</param>
/// <param name="Rest">The range of the seconds between two hops.</param>
/// <param name="Weight">How much of gravity they feel.</param>
sealed record Hops(float Aside, (float Least, float Most) Up, (float Least, float Most) Rest, float Weight)
{
    public static readonly Hops Boss = new(15, (10, 15), (0.02f, 0.05f), 2.5f);

    /// <summary>Nobody plays with these: they only hop about for joy.</summary>
    public static readonly Hops Party = new(4, (4, 8), (0.1f, 1.2f), 1);

    static readonly Hops easy = new(8, (5, 8), (0.5f, 1), 1);
    static readonly Hops medium = new(12, (7, 10), (0.2f, 0.8f), 1.3f);
    static readonly Hops usual = new(9, (6, 9), (0.4f, 0.9f), 1.1f);

    public static Hops For(GameData game) =>
        game.GamePlayDifficulty.Equals("Easy") ? easy
        : game.GamePlayDifficulty.Equals("Medium") ? medium
        : usual;
}
