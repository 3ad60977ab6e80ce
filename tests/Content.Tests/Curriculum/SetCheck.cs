namespace Corvanta.Content.Tests.Curriculum;

/// <summary>A set may hold only what the tables of every accent know, and no two pictures that look alike.</summary>
static class SetCheck
{
    static readonly string[] Columns = ["Set 1", "Set 2", "Set 3", "Set 4"];

    public static IEnumerable<string> Faults(Stock stock) =>
        [
            .. stock["sets"].SelectMany(row => Faults(stock, row, Columns)),
            .. stock["openingexperiencegames"].SelectMany(row => Faults(stock, row, ["Set", "Distractor Set"])),
        ];

    /// <summary>All that the four sets of a row hold, with 4-6 spelt out as 4, 5 and 6.</summary>
    public static IEnumerable<string> Everything(Row row) => Columns.SelectMany(row.Items).SelectMany(SpeltOut);

    static IEnumerable<string> Faults(Stock stock, Row row, string[] columns)
    {
        var (table, column) = HomeOf(row);
        var known = table != null ? ItemsOf(stock[table], column) : InEveryAccent(stock, column);
        foreach (var set in columns.Select(row.Items))
        {
            foreach (var item in set.SelectMany(SpeltOut).Where(item => !known.Contains(item)))
                yield return $"a set of {row["Competency"]} holds what not every accent has: {item}";
            if (set.Distinct().Count() < set.Length)
                yield return $"a set holds something twice: {string.Join(',', set)}";
            foreach (var twins in stock.Twins.Where(twins => column == "Word" && twins.Intersect(set).Count() > 1))
                yield return $"a set holds look-alikes: {string.Join(',', twins.Intersect(set))}";
        }
    }

    // No table means the word table of each accent.
    static (string? Table, string Column) HomeOf(Row row) =>
        row["Competency"].Split(' ') switch
        {
            ["Number" or "Counting", ..] => ("numbers", "Number"),
            ["Shape", ..] => ("shapes", "Shape"),
            ["Sight", ..] => ("sightwords", "Sight Word"),
            ["Letter", "Blends", ..] => (null, "2 letter blends"),
            ["Letter", ..] => (null, "Letter Sounds"),
            _ when row["Skill"] == "Consonant Digraphs" => (null, "Phoneme segmentation - Consonant Digraphs"),
            _ => (null, "Word"),
        };

    static HashSet<string> InEveryAccent(Stock stock, string column) =>
        Stock
            .Accents.Select(accent => ItemsOf(stock.Words(accent), column))
            .Aggregate((one, other) => [.. one.Intersect(other)]);

    static HashSet<string> ItemsOf(List<Row> rows, string column) => [.. rows.SelectMany(row => row.Items(column))];

    static IEnumerable<string> SpeltOut(string item) =>
        item.Split('-') is [var low, var high] && int.TryParse(low, out var first) && int.TryParse(high, out var last)
            ? Enumerable.Range(first, last - first + 1).Select(number => $"{number}")
            : [item];
}
