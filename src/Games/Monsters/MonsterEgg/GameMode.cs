namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>How much a child is helped from the beginning.</summary>
enum GameMode
{
    /// <summary>What was laid is only read once the word is complete.</summary>
    TESTING,

    /// <summary>The places show their letters, and only the right one stays bright.</summary>
    PRACTICE,
    REVIEW,
}
