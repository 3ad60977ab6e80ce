namespace Corvanta.Vadavizeza.Curriculum;

// Drawing the items of a game's questions. A set that is missing or empty restricts nothing.
public abstract partial class DataUtility
{
    /// <summary>The items of all questions together, each as likely as the next. None comes twice, unless the units ask for one group to be repeated.</summary>
    public static List<TItem> GetCurriculumData<TRow, TItem>(
        GameData game,
        IEnumerable<TRow> data,
        Func<TRow, TItem> selector,
        Func<TRow, bool> conditions
    ) => DrawItems<TItem>(game, _ => data.Where(conditions).Select(selector).Distinct().InRandomOrder());

    /// <param name="inSomeOrder">Is told what has been drawn for the questions before.</param>
    static List<TItem> DrawItems<TItem>(GameData game, Func<List<TItem>, IEnumerable<TItem>> inSomeOrder)
    {
        var questions = game.NumberOfQuestions.GetCurrentDataNumeric();
        var units = UnitsOf(game.CurriculumUnits);
        List<TItem> items = [];
        if (game.CurriculumUnits.IsRepeatOption())
        {
            var group = Draw();
            for (var sum = 0; sum < questions; sum += Math.Max(1, units.Random()))
                items.AddRange(group);
        }
        else
        {
            for (var question = 0; question < questions; question++)
                items.AddRange(Draw());
        }
        return items;

        List<TItem> Draw()
        {
            var count = units.Random();
            return [.. DistinctByEar(inSomeOrder(items).Except(items), items).Take(count)];
        }
    }

    // Heard, nobody could say which of two is meant that sound the same.
    static IEnumerable<TItem> DistinctByEar<TItem>(IEnumerable<TItem> items, IEnumerable<TItem> beside) =>
        DoublesLast(
            items,
            beside,
            (item, other) => item is string text && other is string heard && SoundAlike(text, heard)
        );

    public static List<string> GetSightWords(GameData game, List<string>? set)
    {
        var lengths = CurriculumRules.GetCompetencySightWords(game.Competency) ?? [];
        return Select(
            game,
            sightWords.SightWordData,
            row => row.Word,
            row => Admits(set, row.Word) && lengths.Contains(row.NumberOfLetters)
        );
    }

    public static List<string> GetColors(GameData game, List<string>? set) =>
        Select(
            game,
            colors.colors,
            row => row.ColorName,
            row => set is not [_, ..] || set.Exists(name => Alike(name, row.ColorName))
        );

    public static List<string> GetShapes(
        GameData game,
        List<string>? set,
        Func<ShapesData, bool>? shapeConditions = null
    )
    {
        var difficulty = game.CurriculumDifficulty.GetCurrentData();
        return Select(
            game,
            shapes.shapes,
            row => row.Shape,
            row =>
                Admits(set, row.Shape)
                && !string.IsNullOrEmpty(row.Audio)
                && (difficulty == "" || row.Difficulty.OptionExists(difficulty))
                && (shapeConditions?.Invoke(row) ?? true)
        );
    }

    public static List<string> GetShapes(GameData game, bool excludeEven, List<string>? set)
    {
        var onlyEven = game.CurriculumDifficulty.OptionExists("EvenShapes");
        return Select(game, shapes.shapes, row => row.Shape, row => Admits(set, row.Shape) && Fits(row));

        bool Fits(ShapesData row) =>
            onlyEven
                ? row.Even == "yes"
                : row.Difficulty.OptionExists(game.CurriculumDifficulty) && (!excludeEven || row.Even == "");
    }

    public static List<string> GetCoins(GameData game, List<string>? set) =>
        Select(game, coins.coins, row => row.Coin, row => Admits(set, row.Coin));

    public static List<SentenceData> GetSentences(GameData game) =>
        Select(game, sentences.SentencesData, row => row, _ => true);

    /// <summary>Whole groups of rhyming words, one after another.</summary>
    public static List<string> GetRhymes(int howMany, List<string>? set)
    {
        var groups = rhymes.RhymeData.Select(row => row.RhymingWords).Where(group => Admits(set, group));
        return
        [
            .. DoublesLast(groups.InRandomOrder().Distinct().Select(group => group.Split('/')), [], LookAlike)
                .Take(howMany)
                .SelectMany(group => group),
        ];

        static bool LookAlike(string[] group, string[] other) =>
            group.Any(word => other.Any(text => DataUtility.LookAlike(word, text)));
    }

    public static Data.ColorData? GetColor(string colorName) =>
        colors.colors.Find(row => Alike(row.ColorName, colorName));

    /// <summary>None if no picture has that difficulty.</summary>
    public static string? GetPuzzle(string difficulty) =>
        puzzleBackgrounds
            .puzzleBackgrounds.Where(row => row.Difficulty == difficulty)
            .InRandomOrder()
            .FirstOrDefault()
            ?.Name;

    static List<TItem> Select<TRow, TItem>(
        GameData game,
        List<TRow> rows,
        Func<TRow, TItem> item,
        Func<TRow, bool> passes
    ) => GetCurriculumData(game, rows, item, passes).Shuffled();

    static List<int> UnitsOf(GameCellData units) =>
        units.IsShuffleOption()
            ?
            [
                .. (units.GetOptions(units.GetCurrentBucket()) ?? [])
                    .Where(option => int.TryParse(option, out _))
                    .Select(int.Parse),
            ]
            : [units.GetCurrentDataNumeric()];

    static bool Admits(List<string>? set, string item) => set is not [_, ..] || set.Contains(item);
}
