using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>A list by which a tester narrows the tables down. While it has nothing to offer, it is not shown.</summary>
/// <param name="write">Puts what is chosen into the filter.</param>
/// <param name="steps">What follows from another choice, in this order.</param>
sealed class QAChoice(
    string name,
    Func<List<string>> options,
    Action<GameFilter, string> write,
    params Action<GameFilter>[] steps
)
{
    public const float Width = 300;

    public DropDown List { get; private set; } = null!;

    public Action<GameFilter>[] Steps => steps;

    /// <summary>From the table's rows down to the options of one game.</summary>
    public static List<QAChoice> All() =>
        [
            new("Pillar", () => DataSystem.Pillars, (it, text) => it.Pillar = text, FromThePillar),
            new("Subject", () => DataSystem.Subjects, (it, text) => it.Subject = text, FromThePillar[1..]),
            new("Stage", () => DataSystem.Stages, (it, text) => it.Stage = text, FromThePillar[2..]),
            new("Competency", () => DataSystem.Competencies, (it, text) => it.Competency = text, FromThePillar[3..]),
            new("Skill", () => DataSystem.Skills, (it, text) => it.Skill = text),
            new("Game function", () => DataSystem.GameFunctions, (it, text) => it.GameFunction = text),
            new("Questions", () => DataSystem.Questions, (it, text) => it.NumberOfQuestions = text),
            new("Units", () => DataSystem.Units, (it, text) => it.CurriculumUnits = text),
            new("Letter case", () => DataSystem.LetterCase, (it, text) => it.LetterCase = text),
            new("Vocabulary", () => DataSystem.VocabularyDifficulty, (it, text) => it.VocabularyDifficulty = text),
            new("Letters", Letters, (it, text) => it.NumberOfLetters = text),
            new("Sounds", Sounds, (it, text) => it.NumberOfSounds = text),
            new("Distractors", () => DataSystem.NumberOfDistractor, (it, text) => it.DistractorNumber = text),
            new(
                "Their difficulty",
                () => DataSystem.DistractorDifficulty,
                (it, text) => it.DistractorDifficulty = text
            ),
            new("Game difficulty", () => DataSystem.GameDifficulty, (it, text) => it.GamePlayDifficulty = text),
            new("Difficulty", () => DataSystem.CurriculumDifficulty, (it, text) => it.CurriculumDifficulty = text),
            new("Colour code", () => DataSystem.ColorCode, (it, text) => it.ColorCode = text),
        ];

    public void PutOn(Canvas canvas, Vector2 at) => List = canvas.PutDropDown(name, [], at, Width);

    public void Refresh()
    {
        var texts = options();
        List.Object.IsOn = texts.Count > 0;
        if (texts.Count > 0)
            Offer(List, texts);
    }

    /// <summary>What was chosen stays so by its place, or else the last is chosen.</summary>
    public static void Offer(DropDown list, IReadOnlyList<string> texts)
    {
        list.Options = texts;
        list.SetQuietly(Math.Max(0, list.Index));
    }

    public void Read(GameFilter filter) => write(filter, List.Caption!.Text);

    static Action<GameFilter>[] FromThePillar { get; } =
    [DataSystem.FilterByPillar, DataSystem.FilterBySubject, DataSystem.FilterByStage, DataSystem.FilterByCompetency];

    // A vocabulary says how long its words are.
    static List<string> Letters() => DataSystem.VocabularyDifficulty is [] ? DataSystem.NumberOfLetters : [];

    static List<string> Sounds() =>
        DataSystem.VocabularyDifficulty is not [] ? []
        : DataSystem.NumberOfSounds is [] ? DataSystem.SyllableNumberOfSounds
        : DataSystem.NumberOfSounds;
}
