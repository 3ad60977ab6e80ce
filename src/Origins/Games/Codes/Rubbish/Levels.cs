using System.Text.Json.Nodes;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>The levels of the island, made by hand: a table for each kind of question.</summary>
static class Levels
{
    public const int Count = 30;

    static readonly (string Table, Func<JsonObject, IslandQuestion> Read)[] tables =
    [
        ("SortingZeridodoz", ReadSorting),
        ("NumberOfObjectsZeridodoz", ReadCounting),
        ("NumberOfComparisonZeridodoz", ReadPiles),
    ];

    /// <summary>After the last level the first comes again.</summary>
    public static int Of(int grade) => (Math.Max(1, grade) - 1) % Count + 1;

    public static IReadOnlyList<IslandQuestion> Read(int level)
    {
        List<IslandQuestion> all =
        [
            .. tables.SelectMany(table =>
                LevelTable.Read(table.Table, row => table.Read(row) with { Blocks = Text(row, "Blocks") })
            ),
        ];
        if (
            Enumerable.Range(1, Count).Except(all.Select(question => question.Level)).FirstOrDefault()
            is > 0
                and var first
        )
            Log.Warning($"Levels are inconsistent from level:{first}");
        return
        [
            .. all.Where(question => question.Level == level)
                .OrderBy(question => question.Letter, StringComparer.Ordinal),
        ];
    }

    static SortingQuestion ReadSorting(JsonObject row) =>
        new(
            Number(row, "Level"),
            Text(row, "Question"),
            [
                .. Enumerable
                    .Range(1, 4)
                    .Where(slot => Text(row, $"SortValue{slot}").Length > 1)
                    .Select(slot => new Wish(
                        BinOf(Text(row, $"CorrectAnswer{slot}")),
                        Known(Text(row, $"SortValue{slot}")),
                        Number(row, $"NumberOfObjects{slot}")
                    )),
            ]
        )
        {
            IsLabelled = Text(row, "PreLabelled") == "yes",
        };

    static CountingQuestion ReadCounting(JsonObject row) =>
        new(
            Number(row, "Level"),
            Text(row, "Question"),
            Known(Text(row, "ObjectName")),
            Number(row, "CorrectAnswer"),
            Number(row, "NumberOfObjects"),
            Text(row, "DifficultyLevel") == "Expert"
        );

    static PilesQuestion ReadPiles(JsonObject row)
    {
        var decoy = Number(row, "DistractorPileItemNumber");
        return new(
            Number(row, "Level"),
            Text(row, "Question"),
            [
                .. Enumerable
                    .Range(1, 3)
                    .Where(slot => Number(row, $"CorrectAnswer{slot}") > 0)
                    .Select(slot => new Heap(
                        Known(Text(row, $"PileItemsName{slot}")),
                        Number(row, $"CorrectAnswer{slot}")
                    )),
            ],
            decoy > 0 ? new Heap(Known(Text(row, "DistractorPileItemName")), decoy) : null
        );
    }

    static string Text(JsonObject row, string column) => (string?)row[column] ?? "";

    static int Number(JsonObject row, string column) => (int?)row[column] ?? -1;

    static string Known(string trash) =>
        Flotsam.Has(trash) ? trash : throw new FormatException($"Nobody knows \"{trash}\".");

    static BinType BinOf(string colour) =>
        colour switch
        {
            "Green" => BinType.HippieGreen,
            "Purple" => BinType.MadamPurple,
            "Blue" => BinType.ReliableBlue,
            "Red" => BinType.SnobbyRed,
            _ => throw new FormatException($"There is no bin of the colour \"{colour}\"."),
        };
}
