namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// What a child is asked in one play of a game, whatever the template of its row:
/// <c>foreach (var question in Lesson.Questions)</c>. A game finds it in <c>MiniGame.Lesson</c>.
/// </summary>
public sealed record Lesson(GameData Game, IReadOnlyList<Question> Questions)
{
    /// <summary>Of a game that asks nothing of the curriculum.</summary>
    public static Lesson None => new(new GameData(), []);

    /// <summary>The colours of this game's texts; none if the tables have no row for it.</summary>
    public ColorCode? Colours { get; init; }

    /// <summary>Where things are counted: each number that can be said, also beyond those that are asked for.</summary>
    public IReadOnlyList<Item> Numbers { get; init; } = [];

    /// <summary>Each letter, word or number that is asked for.</summary>
    public IEnumerable<Item> Wanted => Questions.Select(question => question.Wanted);

    /// <summary>The letters that carry a skill are to be seen in their colours.</summary>
    public bool IsColourCoded => Game.ColorCode.Equals("on");
}
