using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A row of the game table: one game at one place in the curriculum.</summary>
public class GameData
{
    /// <summary>Also the name of its scene.</summary>
    [JsonPropertyName("Game Name")]
    public string Game = "";

    /// <summary>Shared by the looks of one game.</summary>
    [JsonPropertyName("Group name")]
    public string GroupName = "";

    public string Pillar = "";

    public string Subject = "";

    public string Stage = "";

    public string Competency = "";

    public string Skill = "";

    [JsonPropertyName("Colour code")]
    public GameCellData ColorCode = new();

    [JsonPropertyName("Colour Code Requirement")]
    public GameCellData ColourCodeRequirement = new();

    /// <summary>Which of "P", "T" and "R" the row serves.</summary>
    [JsonPropertyName("Game Function")]
    public GameCellData GameFunction = new();

    [JsonPropertyName("Number of Questions")]
    public GameCellData NumberOfQuestions = new();

    /// <summary>Names the builder of its data.</summary>
    public string Template = "";

    [JsonPropertyName("Curriculum units per question")]
    public GameCellData CurriculumUnits = new();

    [JsonPropertyName("Letter Case")]
    public GameCellData LetterCase = new();

    public string Vocabulary = "";

    [JsonPropertyName("Vocabulary Difficulty")]
    public GameCellData VocabularyDifficulty = new();

    [JsonPropertyName("Vocabulary  max number of letters")]
    public GameCellData NumberOfLetters = new();

    [JsonPropertyName("Vocabulary No. of Sounds")]
    public GameCellData VocabularyNumberOfSounds = new();

    [JsonPropertyName("Syllables No. of Sounds")]
    public GameCellData SyllableNumberOfSounds = new();

    [JsonPropertyName("Number limit (maths)")]
    public GameCellData NumberLimitMaths = new();

    [JsonPropertyName("Distractors")]
    public string Distractor = "";

    [JsonPropertyName("Distractor Number per question")]
    public GameCellData DistractorNumber = new();

    [JsonPropertyName("Distractor Difficulty")]
    public GameCellData DistractorDifficulty = new();

    [JsonPropertyName("Curriculum Difficulty")]
    public GameCellData CurriculumDifficulty = new();

    [JsonPropertyName("GamePlay Difficulty")]
    public GameCellData GamePlayDifficulty = new();

    [JsonPropertyName("Natural Pause Time")]
    public string NaturalPauseTime = "";

    public string Themes = "";

    /// <summary>How it asks, such as "audio to text".</summary>
    public string Content = "";

    [JsonPropertyName("Distractors per question")]
    public string DistractorsPerQuestion = "";

    /// <summary>In an offer: how often the child has completed the game since its last trip home.</summary>
    [JsonIgnore]
    public int PlayedCount;

    /// <summary>In an offer: the letters, words or numbers of the flow row that this game was taken from.</summary>
    [JsonIgnore]
    public List<string>? WordSet;

    /// <summary>Asks also for words that few children of the row's stage would say.</summary>
    [JsonIgnore]
    public bool TakesRareWords;

    /// <summary>In an offer: how far the child has come in it.</summary>
    [JsonIgnore]
    public LessonMark Mark
    {
        get => field ??= new();
        set;
    }

    /// <summary>Which game, and what it teaches, whatever else is drawn for it.</summary>
    internal string Lesson => string.Join('|', Game, Pillar, Stage, Competency, Skill, GameFunction, LetterCase);

    /// <summary>What is chosen in its cells.</summary>
    internal List<string> Choices
    {
        get
        {
            List<string> choices = [];
            ForEachCell(cell => choices.Add(cell.Choice));
            return choices;
        }
        set
        {
            var next = new Queue<string>(value);
            ForEachCell(cell => cell.Choice = next.TryDequeue(out var choice) ? choice : cell.Choice);
        }
    }

    internal (string Name, string Value)[] Description =>
        [
            (nameof(Pillar), Pillar),
            (nameof(Subject), Subject),
            (nameof(Stage), Stage),
            (nameof(Competency), Competency),
            (nameof(GameFunction), GameFunction),
            (nameof(NumberOfQuestions), NumberOfQuestions),
            (nameof(Template), Template),
            (nameof(CurriculumUnits), CurriculumUnits),
            (nameof(LetterCase), LetterCase),
            (nameof(Vocabulary), Vocabulary),
            (nameof(VocabularyDifficulty), VocabularyDifficulty),
            (nameof(NumberOfLetters), NumberOfLetters),
            (nameof(VocabularyNumberOfSounds), VocabularyNumberOfSounds),
            (nameof(Distractor), Distractor),
            (nameof(DistractorNumber), DistractorNumber),
            (nameof(DistractorDifficulty), DistractorDifficulty),
            (nameof(GamePlayDifficulty), GamePlayDifficulty),
            (nameof(NaturalPauseTime), NaturalPauseTime),
            (nameof(Themes), Themes),
            (nameof(Skill), Skill),
        ];

    public bool IsValid() =>
        !string.IsNullOrEmpty(Pillar) && !string.IsNullOrEmpty(Subject) && !string.IsNullOrEmpty(Stage);

    /// <summary>Ignores letter case, because loading puts skills into title case.</summary>
    public bool HasSkill(string skill) => Skill.Equals(skill, StringComparison.OrdinalIgnoreCase);

    /// <inheritdoc cref="HasSkill"/>
    public bool SkillContains(string piece) => Skill.Contains(piece, StringComparison.OrdinalIgnoreCase);

    /// <summary>With cells of its own, but without its group, its count and its one-to-one marks.</summary>
    public GameData Clone()
    {
        var clone = WithCells(cell => cell.Clone());
        clone.GroupName = "";
        clone.PlayedCount = 0;
        return clone;
    }

    /// <summary>The same in everything, with cells of its own.</summary>
    public GameData Copy() =>
        WithCells(cell =>
        {
            var copy = cell.Clone();
            copy.IsOneToOne = cell.IsOneToOne;
            return copy;
        });

    public void PrintGame()
    {
        if (Log.Enabled)
            Log.Info($"Game - {Game}\n{string.Concat(Description.Select(line => $"{line.Name} - {line.Value}\n"))}");
    }

    /// <summary>Its name and current values on one line.</summary>
    public override string ToString() => string.Join(" : ", Description.Select(line => line.Value).Prepend(Game));

    /// <summary>Takes over the cells that building has settled in a copy.</summary>
    internal void SettleAs(GameData copy) => TakeCells(copy, cell => cell);

    void ForEachCell(Action<GameCellData> act) =>
        TakeCells(
            this,
            cell =>
            {
                act(cell);
                return cell;
            }
        );

    GameData WithCells(Func<GameCellData, GameCellData> copyOf)
    {
        var row = (GameData)MemberwiseClone();
        row.TakeCells(this, copyOf);
        return row;
    }

    void TakeCells(GameData row, Func<GameCellData, GameCellData> copyOf)
    {
        ColorCode = copyOf(row.ColorCode);
        ColourCodeRequirement = copyOf(row.ColourCodeRequirement);
        GameFunction = copyOf(row.GameFunction);
        NumberOfQuestions = copyOf(row.NumberOfQuestions);
        CurriculumUnits = copyOf(row.CurriculumUnits);
        LetterCase = copyOf(row.LetterCase);
        VocabularyDifficulty = copyOf(row.VocabularyDifficulty);
        NumberOfLetters = copyOf(row.NumberOfLetters);
        VocabularyNumberOfSounds = copyOf(row.VocabularyNumberOfSounds);
        SyllableNumberOfSounds = copyOf(row.SyllableNumberOfSounds);
        NumberLimitMaths = copyOf(row.NumberLimitMaths);
        DistractorNumber = copyOf(row.DistractorNumber);
        DistractorDifficulty = copyOf(row.DistractorDifficulty);
        CurriculumDifficulty = copyOf(row.CurriculumDifficulty);
        GamePlayDifficulty = copyOf(row.GamePlayDifficulty);
    }
}
