namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A code that somebody shows, and the blocks of which the child builds it.</summary>
/// <param name="Text">As the child's record calls it.</param>
/// <param name="Code">The block that belongs in each place, by its number.</param>
/// <param name="Blocks">What lies ready, from left to right.</param>
sealed record CodeQuestion(int Number, string Text, IReadOnlyList<int> Code, IReadOnlyList<int> Blocks)
    : LevelQuestion(Text, Number, new Item(Text, null, null, null), [], [])
{
    /// <summary>Under which it is kept what was laid. Two codes of a level may have the same text.</summary>
    public string Mark => $"Code {Number}";
}
