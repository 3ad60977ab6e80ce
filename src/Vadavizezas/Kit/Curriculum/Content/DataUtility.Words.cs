using WordData = Corvanta.Vadavizeza.Curriculum.Data.WordData;

namespace Corvanta.Vadavizeza.Curriculum;

// Letters, blends and words from the word table.
public abstract partial class DataUtility
{
    public static List<WordData> GetWords(GameData game, Func<WordData, bool> conditions) =>
        DrawItems<WordData>(game, drawn => FamiliarFirst(game, words.WordData.Where(conditions), drawn)).Shuffled();

    public static List<string> GetWords(GameData game, List<string>? set) => WordsWhere(game, set, _ => true);

    /// <summary>With units such as "1 (4)", only letters that at least four words carry.</summary>
    public static List<string> GetLetters(GameData game, List<string>? set) =>
        PickFromWords(game, set, row => row.LetterSounds, counts: _ => true);

    public static List<string> GetLetterBlends(GameData game, List<string>? set) =>
        PickFromWords(game, set, row => row._2LetterBlends, counts: FitsLettersAndSounds(game));

    public static List<string> GetWordsByDifficulty(GameData game, List<string>? set)
    {
        var fits = FitsLettersAndSounds(game);
        return WordsWhere(game, set, row => FitsDifficulty(game, row) && fits(row));
    }

    /// <summary>Words that carry one letter or blend.</summary>
    public static List<string> GetWordsByText(GameData game, string letter, bool isBlend, List<string>? set)
    {
        var fits = FitsLettersAndSounds(game);
        return WordsWhere(game, set, row => Carries(row, letter, isBlend) && fits(row));
    }

    /// <summary>One word for each letter or blend, in their order; an empty text where there is none.</summary>
    public static List<string> GetWordsByText(GameData game, List<string> text, bool isBlend, List<string>? set)
    {
        var fits = FitsLettersAndSounds(game);
        var fitting = words.WordData.FindAll(row => FitsDifficulty(game, row) && fits(row) && Admits(set, row.Word));
        List<WordData> chosen = [];
        return text.ConvertAll(letter =>
        {
            var carriers = fitting.Where(row => Carries(row, letter, isBlend));
            if (FamiliarFirst(game, carriers, chosen).FirstOrDefault() is not { } word)
                return "";
            chosen.Add(word);
            return word.Word;
        });
    }

    /// <summary>Here the set holds numbers of syllables, or of sounds.</summary>
    public static List<WordData> GetSyllables(GameData game, bool compareSyllables, List<string>? set)
    {
        var syllables = CurriculumRules.GetNumberOfSounds(game.SyllableNumberOfSounds);
        return GetWords(
            game,
            row =>
                compareSyllables
                    ? Admits(set, row.SyllablesNoOfSounds) && syllables.Contains(row.SyllablesNoOfSounds)
                    : Admits(set, row.VocabularyNoOfSounds)
                        && game.VocabularyNumberOfSounds.OptionExists(row.VocabularyNoOfSounds)
        );
    }

    /// <summary>Some word that contains the text; none if no word does.</summary>
    public static string? GetSimilarWord(string text) =>
        words.WordData.Select(row => row.Word).Where(word => word.Contains(text)).InRandomOrder().FirstOrDefault();

    static List<string> WordsWhere(GameData game, List<string>? set, Func<WordData, bool> passes) =>
        GetWords(game, row => Admits(set, row.Word) && passes(row)).ConvertAll(row => row.Word);

    static List<string> PickFromWords(
        GameData game,
        List<string>? set,
        Func<WordData, GameCellData> cell,
        Func<WordData, bool> counts
    )
    {
        var rows = words.WordData.FindAll(row => cell(row).HasOptions());
        var fewest = game.CurriculumUnits.GetSubData();
        Dictionary<string, int> carriers = [];
        List<string> all = [.. rows.SelectMany(row => cell(row).GetOptions("")!).Distinct()];
        return UnluckyWords.Avoid(GetCurriculumData(game, all, text => text, Passes).Shuffled(), text => text);

        bool Passes(string text)
        {
            if (!Admits(set, text))
                return false;
            if (!carriers.TryGetValue(text, out var count))
                carriers[text] = count = rows.Count(row => cell(row).OptionExists(text) && counts(row));
            return count >= fewest;
        }
    }

    static Func<WordData, bool> FitsLettersAndSounds(GameData game)
    {
        var (letters, sounds) = CurriculumRules.GetVocabularyLettersAndSounds(game);
        return row => Admits(sounds, row.VocabularyNoOfSounds) && Admits(letters, row.VocabularyNoOfLetters);
    }

    static bool FitsDifficulty(GameData game, WordData row) =>
        row.VocabularyDifficulty.OptionExists(game.VocabularyDifficulty);

    static bool Carries(WordData row, string text, bool isBlend) =>
        (isBlend ? row._2LetterBlends : row.LetterSounds).OptionExists(text);
}
