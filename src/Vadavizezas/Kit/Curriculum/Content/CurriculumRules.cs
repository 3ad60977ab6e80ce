/*
 * Works out question sizes, sound counts and word lengths from a game's cells. The lookups by
 * difficulty, stage or competency are plain tables, whereas the methods that take cells may also
 * move the selection in them. A second call can therefore start from what the first one settled,
 * as when a drawn difficulty has taken the place of "Mixed".
 */
namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Turns the cells of a game into limits for its content. What a rule settles stays selected in the cell.</summary>
public static class CurriculumRules
{
    public static string GetVocabularyDifficultyNumberOfLetters(string? difficulty) =>
        difficulty switch
        {
            "Easy" => "3",
            "Medium" => "4",
            "Hard" => "5",
            _ => "0",
        };

    public static List<string>? GetVocabularyDifficultyLetterSounds(string? difficulty) =>
        difficulty switch
        {
            "Easy" => ["2", "3"],
            "Medium" => ["2", "3", "4"],
            "Hard" => ["2", "3", "4", "5"],
            _ => null,
        };

    /// <summary>Words that are said up to this age come before all others.</summary>
    public static int GetAgeOfWords(string stage) =>
        stage switch
        {
            "A" => 3,
            "B" or "C" => 4,
            "D" or "E" => 5,
            _ => 6,
        };

    /// <summary>The lengths of the words that belong to a competency.</summary>
    public static List<string>? GetCompetencySightWords(string? competency) =>
        competency switch
        {
            "Sight Words 1" => ["1", "2"],
            "Sight Words 2" => ["3"],
            "Sight Words 3" => ["4"],
            _ => null,
        };

    /// <summary>One count for each question.</summary>
    public static List<int> EvaluateTotalUnitsPerQuestion(GameCellData questions, GameCellData units)
    {
        // "10(timed)" gives 10 questions; text that is no number, or a negative one, gives none.
        var count = Math.Max(0, GameCellData.NumberIn(questions.GetCurrentData().Replace("(timed)", "")));
        var (isRandom, isShuffled) = (units.Equals("Random"), units.IsShuffleOption());
        if (!isRandom && !isShuffled)
            return [.. Enumerable.Repeat(GameCellData.NumberIn(units.GetCurrentData().Replace("*", "")), count)];
        // Both flags are read before this, since selecting the "T" part can change the cell's
        // current value. A cell without such a part throws here.
        if (isRandom)
            units.SelectRandomBucket(bucket => bucket == "T");
        var options = units.FilteredData[units.FilterSelection].Options;
        // Shuffle leaves out the last option, which has to be the word itself: "2,3,Shuffle" draws
        // from 2 and 3. Each question draws anew, so counts can repeat.
        var choices = isRandom ? options.Count : options.Count - 1;
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(_ => int.Parse(options[RandomGenerator.Range(0, choices)].Replace("*", ""))),
        ];
    }

    public static List<string> GetNumberOfSounds(GameCellData numberOfSoundsCell)
    {
        var cell = numberOfSoundsCell;
        // Any other value comes back as one text, so "2,3" with no option selected stays a single
        // entry.
        if (!cell.ApplyRandomOption() && !cell.IsShuffleOption())
            return [cell.GetCurrentData()];
        var options = cell.GetOptions(cell.GetCurrentBucket()) ?? [];
        return [.. options.SkipLast(cell.IsShuffleOption() ? 1 : 0)];
    }

    /// <summary>How many letters and how many sounds a word may have. An empty list sets no limit.</summary>
    public static (List<string> letters, List<string> sounds) GetVocabularyLettersAndSounds(GameData game)
    {
        var (difficulty, letters, sounds) = (
            game.VocabularyDifficulty,
            game.NumberOfLetters,
            game.VocabularyNumberOfSounds
        );
        if (!difficulty.HasOptions())
            return ([], GetNumberOfSounds(sounds));
        if (difficulty.Equals("Xtra"))
            return (letters.GetCurrentDataRange(), []);
        // Has to come before the index is used below, so that letters and sounds follow the drawn
        // difficulty.
        if (difficulty.Equals("Mixed"))
            difficulty.SelectRandomOption(option => option != "Mixed");
        if (letters.IsOneToOne)
        {
            // With "Easy,Medium,Hard" at Medium, index 1 picks 4 from "^3,4,5". An index past the
            // end is clamped to the last option.
            letters.SelectOption(difficulty.GetCurrentOptionIndex());
            sounds.SelectOption(difficulty.GetCurrentOptionIndex());
            return ([letters], [sounds]);
        }
        var ofDifficulty = GetVocabularyDifficultyLetterSounds(difficulty) ?? [];
        var allowed = sounds.BucketExists("") ? sounds.GetOptions("")! : ofDifficulty;
        // Keeps the sounds that both sides allow, in the difficulty's order: Medium has 2, 3, 4,
        // so a cell of "3,4,5" leaves 3 and 4.
        return ([GetVocabularyDifficultyNumberOfLetters(difficulty)], ofDifficulty.FindAll(allowed.Contains));
    }
}
