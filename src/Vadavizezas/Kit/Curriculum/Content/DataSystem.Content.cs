namespace Corvanta.Vadavizeza.Curriculum;

// Content as the builders of questions ask for it.
public sealed partial class DataSystem
{
    /// <summary>The items that the game's competency is about; none for a competency that has no list of its own.</summary>
    public static List<string>? GetData(GameData game, List<string>? set) =>
        game.Competency switch
        {
            "Letter Sounds" or "Letter Writing" => GetLetters(game, set),
            "Letter Blends 1" or "Letter Blends 2" => GetLetterBlends(game, set),
            "Sight Words 1" or "Sight Words 2" or "Sight Words 3" => GetSightWords(game, set),
            "Number Recognition 1" or "Number Recognition 2" or "Number Recognition 3" => GetNumbers(game, set),
            "Counting Out" or "Object Counting" or "Cardinality" or "Number Writing" => GetNumbers(game, set),
            "Coin Identification" => GetCoins(game, set),
            "Number Order 1" or "Number Order 2" or "Number Order 3" or "Counting Up" => GetNumberOrder(
                WithUnitsSettled(game),
                ascending: true,
                set
            ),
            "Counting Backwards" => GetNumberOrder(WithUnitsSettled(game), ascending: false, set),
            "Rhyming1" or "Rhyming2" => GetRhymes(
                game.NumberOfQuestions.GetCurrentDataNumeric() * game.CurriculumUnits.GetCurrentDataNumeric(),
                set
            ),
            "Shape Drawing" => GetShapes(game, set, shape => shape.ShapeDrawing == "yes"),
            "Shape Recognition" or "Shape Matching And Orientation" or "Colour Recognition" => game.HasSkill("Colours")
                ? GetColors(game, set)
                : GetShapes(game, set),
            "Sequencing" or "Number Sequencing" or "Shape Sequencing" or "Picture Sequencing" => Sequence(game, set),
            _ => null,
        };

    /// <summary>Letters, blends or pieces, and the words that go with them. The subset narrows the words.</summary>
    public static (List<string>? texts, List<string>? words) GetDataWithVocabulary(
        GameData game,
        List<string>? set,
        List<string>? subset
    )
    {
        switch (game.Competency)
        {
            case "Letter Sounds" or "Letter Writing":
                var letters = GetLetters(game, set);
                return (letters, GetWordsByText(game, letters, isBlend: false, subset));
            case "Letter Blends 1" or "Letter Blends 2":
                var blends = GetLetterBlends(game, set);
                return (blends, GetWordsByText(game, blends, isBlend: true, subset));
            case "Phoneme Segmentation":
                var rows = GetPhonemesData(game, set);
                return (
                    [.. rows.SelectMany(row => row.PhonemeBreakdown.GetOptions("") ?? [])],
                    rows.ConvertAll(row => row.Word)
                );
            case "Whole Word Learning":
                var whole = GetWordsByDifficulty(game, set);
                return ([.. whole.SelectMany(word => word.Split())], whole);
            case "Simple Word Match":
                return (null, GetWordsByDifficulty(game, set));
            default:
                return (null, null);
        }
    }

    public static List<Data.WordData> GetPhonemesData(GameData game, List<string>? set)
    {
        var (letters, sounds) = CurriculumRules.GetVocabularyLettersAndSounds(game);
        return GetPhonemes(game, letters, sounds, set);
    }

    /// <summary>"c", "a", "t" give "ca" and "cat".</summary>
    public static List<string> GetPhonemeSegments(List<string> phonemes) =>
        [.. phonemes.Select((_, last) => string.Concat(phonemes.Take(last + 1)).ToLower()).Skip(1)];

    public static ColorCode? GetColorCode(string gameName) =>
        colorCodes.ColorCodeData.Find(row => row.Game == gameName);

    public static string? GetColorOutline(string color) =>
        colorOutlines.ColorOutlineData.Find(row => row.Color == color)?.Outline;

    public static Data.ColorData? GetColorData(string colorName) => GetColor(colorName);

    public static string? GetNumberText(string number) => GetNumberWord(number);

    public static List<string> GetWords(GameData game, string text, bool isBlend, List<string>? set) =>
        GetWordsByText(game, text, isBlend, set);

    public static List<SentenceData> GetSentencesData(GameData game) => GetSentences(game);

    public static List<Data.WordData> GetSyllablesData(GameData game, bool compareSyllables, List<string>? set) =>
        GetSyllables(game, compareSyllables, set);

    public static List<string> GetShapeData(GameData game, bool excludeEven, List<string>? set) =>
        GetShapes(game, excludeEven, set);

    public static string? GetPuzzleData(string difficulty) => GetPuzzle(difficulty);

    public static string? GetSimilarText(string text) => GetSimilarWord(text);

    public static List<string> GetSetRange(List<string>? set) => DetermineSetRange(set);

    static List<string>? Sequence(GameData game, List<string>? set) =>
        game.HasSkill("Picture Sequence") ? GetWords(game, set)
        : game.HasSkill("Number And Colour Sequence") ? GetNumberSequence(game, ascending: true, set)
        : game.HasSkill("Shape And Colour Sequence") ? GetShapes(game, set)
        : null;

    static GameData WithUnitsSettled(GameData game)
    {
        if (game.CurriculumUnits.ApplyRandomOption())
            game.CurriculumUnits.SelectRandomOption();
        return game;
    }
}
