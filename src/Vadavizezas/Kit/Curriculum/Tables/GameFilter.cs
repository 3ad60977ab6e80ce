namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Which rows of the game table are wanted, and which of their options.</summary>
public sealed class GameFilter
{
    public string? Pillar;
    public string? Subject;
    public string? Stage;
    public string? Competency;
    public string? Skill;
    public string? ColorCode;
    public string? GameFunction;
    public string? NumberOfQuestions;
    public string? CurriculumUnits;
    public string? LetterCase;
    public string? VocabularyDifficulty;
    public string? NumberOfLetters;
    public string? NumberOfSounds;
    public string? DistractorNumber;
    public string? DistractorDifficulty;
    public string? GamePlayDifficulty;
    public string? CurriculumDifficulty;
}

/// <summary>What a row of the flow asks of the game table.</summary>
public sealed class CurriculumFlowFilter
{
    public string? Pillar;
    public string? Stage;
    public string? Competency;
    public string? Skill;
    public string? GameFunction;
    public string? Set;
    public string? LetterCase;
}
