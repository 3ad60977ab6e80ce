namespace Corvanta.PetFoodInventory;

/// <summary>Every food there is for bunnies, and how many of each type the shed can hold.</summary>
public static class FoodDB
{
    const string Normal = nameof(Normal);
    const string Treat = nameof(Treat);
    const string Magical = nameof(Magical);

    // So many normal foods and treats beside each other. The first also goes for magical food.
    static readonly (int Normal, int Treat)[] variations = [(5, 2), (6, 1), (3, 4)];

    public static IReadOnlyList<Food> All { get; } =
    [
        new("Carrot", Normal, 3, 1, 6),
        new("Apple", Treat, 3, 1, 6),
        new("Banana", Treat, 4, 1, 6),
        new("Lettuce", Normal, 2, 1, 6),
        new("Radish", Normal, 2, 1, 6),
        new("Peas", Normal, 2, 1, 6),
        new("Strawberry", Magical, 3, 1, 6),
        new("Corn", Normal, 3, 1, 6),
    ];

    public static Food? GetFoodByName(string name) => All.FirstOrDefault(food => food.Name == name);

    /// <summary>Whoever eats it has to dance.</summary>
    public static bool IsMagical(string name) => GetFoodByName(name)?.Type == Magical;

    /// <summary>Whether there is room for one more food of its type beside those that are there.</summary>
    public static bool CanGiveThisType(Food food, IEnumerable<PetFoodInventory.Food> entries)
    {
        var types = entries.Select(entry => GetFoodByName(entry.name)?.Type).ToList();
        var (normal, treats) = (types.Count(type => type == Normal), types.Count(type => type == Treat));
        var first = variations[0];
        if (types.Count(type => type == Magical) == 1)
            return food.Type == Normal && normal < first.Normal || food.Type == Treat && treats < first.Treat;
        return food.Type switch
        {
            Magical => normal <= first.Normal && treats <= first.Treat,
            Normal => Array.Exists(variations, room => normal < room.Normal && treats <= room.Treat),
            _ => Array.Exists(variations, room => treats < room.Treat && normal <= room.Normal),
        };
    }

    /// <param name="Nutrition">How much a piece satisfies.</param>
    /// <param name="Pieces">Those of one unit: what is given at a time.</param>
    /// <param name="StackLimit">The most units that lie in one crate.</param>
    public sealed record Food(string Name, string Type, int Nutrition, int Pieces, int StackLimit);
}
