namespace Corvanta.Dovodizudud.LetterTap;

enum LevelChoices
{
    Letter,
    Blend,
    Number,
}

sealed partial class Configuration
{
    readonly Level[][] levels =
    [
        [],
        [],
        [],
    ];

    public LevelChoices LevelChoice { get; set; }

    /// <summary>Those of the present <see cref="LevelChoice"/>.</summary>
    public Level[] Levels
    {
        get => levels[(int)LevelChoice];
        set => levels[(int)LevelChoice] = value;
    }

    public static LevelChoices ChoiceFor(string competency) =>
        competency.Contains("blend", StringComparison.OrdinalIgnoreCase) ? LevelChoices.Blend
        : competency.Contains("letter", StringComparison.OrdinalIgnoreCase) ? LevelChoices.Letter
        : LevelChoices.Number;

    /// <summary>A letter, blend or number, with what lies behind each of its doors.</summary>
    public sealed record Level(string letter, Sprite? sprite, SoundClip? audio, Curriculum[] curriculums);

    /// <summary>What lies behind one door. Its word may carry colour tags.</summary>
    public sealed record Curriculum(string word, string noColorWord, Sprite? sprite, SoundClip? audio, Rgba SkillColor);
}
