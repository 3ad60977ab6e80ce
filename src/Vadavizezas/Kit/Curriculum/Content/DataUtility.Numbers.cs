namespace Corvanta.Vadavizeza.Curriculum;

// Numbers and runs of numbers. Here a set holds ranges, such as "1-5".
public abstract partial class DataUtility
{
    public static List<string> GetNumbers(GameData game, List<string>? set)
    {
        var (range, ofSet) = (game.NumberLimitMaths.GetCurrentDataRange(), DetermineSetRange(set));
        return Select(
            game,
            numbers.NumberData,
            row => row.Number,
            row => Admits(ofSet, row.Number) && range.Contains(row.Number)
        );
    }

    /// <summary>A run such as "4,5,6" for each question.</summary>
    public static List<string> GetNumberOrder(GameData game, bool ascending, List<string>? set) =>
        Runs(game, ascending, set).ConvertAll(run => string.Join(',', run));

    /// <summary>A run to be put in order, such as "6,4,5", for each question.</summary>
    public static List<string> GetNumberSequence(GameData game, bool ascending, List<string>? set) =>
        Runs(game, ascending, set).ConvertAll(run => string.Join(',', run.Shuffled()));

    /// <summary>Every number of every range, ascending within each.</summary>
    public static List<string> DetermineSetRange(List<string>? set)
    {
        List<string> all = [];
        foreach (var (low, high) in (set ?? []).Select(GameCellData.EndsOf))
        {
            Log.Info($"low {low} : upperbound {high}");
            all.AddRange(GameCellData.NumbersBetween(Math.Min(low, high), Math.Max(low, high)));
        }
        return all;
    }

    /// <summary>None for a number that the table lacks.</summary>
    public static string? GetNumberWord(string number) => numbers.NumberData.Find(row => row.Number == number)?.Word;

    static List<IEnumerable<int>> Runs(GameData game, bool ascending, List<string>? set)
    {
        var range = game.NumberLimitMaths.GetCurrentDataRange();
        var lengths = CurriculumRules.EvaluateTotalUnitsPerQuestion(game.NumberOfQuestions, game.CurriculumUnits);
        var room = lengths.DefaultIfEmpty().Max() - 1;
        var ofSet = DetermineSetRange(set);
        var starts = (ascending ? range.SkipLast(room) : range.Skip(room)).Where(number => Admits(ofSet, number));
        return [.. starts.Select(int.Parse).InRandomOrder().Zip(lengths, Run)];

        IEnumerable<int> Run(int start, int length) =>
            Enumerable.Range(0, Math.Max(0, length)).Select(step => ascending ? start + step : start - step);
    }
}
