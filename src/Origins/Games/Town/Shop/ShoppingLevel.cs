using System.Text.Json.Nodes;

namespace Corvanta.Games.Town.Shop;

/// <summary>What is on the list in a grade, what stands on the shelves, and what is in the wallet.</summary>
sealed class ShoppingLevel
{
    /// <summary>The table holds the first lists of all grades, and then the second ones.</summary>
    public const int ListsOfGrade = 2;

    static readonly string[] categories =
    [
        "Fruits",
        "Vegetables",
        "Stationery",
        "Groceries",
        "Health and Beauty",
        "Breakfast",
        "Frozen Foods",
        "Dairy",
        "Bakery",
    ];

    ShoppingLevel(JsonObject row)
    {
        List = [.. Pairs("ItemsOnList-Items-Number").Select(pair => (pair[0], int.Parse(pair[1])))];
        var sizes = Entries("Items per cabinet");
        Cabinets =
        [
            .. categories
                .Select(category => (Name: category, Goods: Entries($"{category}-ItemPrice")))
                .Where(category => category.Goods.Length > 0)
                .Select(
                    (category, i) =>
                        new Cabinet(
                            category.Name,
                            [.. category.Goods.Select(Ware.Read)],
                            Columns: sizes.ElementAtOrDefault(i) == "6" ? 3 : 2
                        )
                ),
        ];
        Money = [.. Pairs("Money").SelectMany(pair => Enumerable.Repeat(Amount.Read(pair[1]), int.Parse(pair[0])))];
        Budget = Amount.Read(row.Text(nameof(Budget)));
        GivesChange = row.Text("Money Description").EndsWith('2');
        Competency = row.Text(nameof(Competency));
        CanSave = row.Text("Save Money") == "yes";

        string[] Entries(string column) => row.Text(column).Split('|', StringSplitOptions.RemoveEmptyEntries);
        IEnumerable<string[]> Pairs(string column) => Entries(column).Select(entry => entry.Split('-'));
    }

    public IReadOnlyList<(string Kind, int Count)> List { get; }

    public IReadOnlyList<Cabinet> Cabinets { get; }

    public IEnumerable<Ware> Wares => Cabinets.SelectMany(cabinet => cabinet.Wares);

    /// <summary>Each note and coin of the wallet, the largest first.</summary>
    public IReadOnlyList<int> Money { get; }

    public int Budget { get; }

    /// <summary>The child may lay down more than the bill.</summary>
    public bool GivesChange { get; }

    /// <summary>What is to be learnt about prices.</summary>
    public string Competency { get; }

    /// <summary>What is left of the money is praised.</summary>
    public bool CanSave { get; }

    /// <summary>After the last grade the table begins anew.</summary>
    /// <param name="visits">So often the child has brought the shopping of this grade home. The next list is another one.</param>
    public static ShoppingLevel Of(string table, int grade, int visits = 0)
    {
        var rows = GameTables.Read(table).OfType<JsonObject>().ToList();
        var grades = rows.Count / ListsOfGrade;
        return new(rows[(Math.Max(1, grade) - 1) % grades + visits % ListsOfGrade * grades]);
    }

    /// <summary>No other of its kind on the shelves is a better buy.</summary>
    public bool IsBestBuy(Ware ware) => !Wares.Any(other => other.Kind == ware.Kind && other.Rank < ware.Rank);

    public Ware BestOf(string kind) => Wares.First(ware => ware.Kind == kind && IsBestBuy(ware));

    public int Wanted(string kind) => List.FirstOrDefault(row => row.Kind == kind).Count;
}
