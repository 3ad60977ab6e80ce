namespace Corvanta.Dovodizudud.LetterTap;

enum LevelChoices
{
    Letter,
    Blend,
    Number,
}

sealed partial record Configuration
{
    public LevelChoices LevelChoice { get; set; }

    /// <summary>Each letter, blend or number; its parts are what lies behind the doors.</summary>
    public IReadOnlyList<Question> Levels { get; set; } = [];

    public static LevelChoices ChoiceFor(string competency) =>
        competency.Contains("blend", StringComparison.OrdinalIgnoreCase) ? LevelChoices.Blend
        : competency.Contains("letter", StringComparison.OrdinalIgnoreCase) ? LevelChoices.Letter
        : LevelChoices.Number;
}
