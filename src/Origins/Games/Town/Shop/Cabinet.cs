namespace Corvanta.Games.Town.Shop;

/// <summary>What is sold together.</summary>
/// <param name="Category">As its column in the table of levels, such as "Frozen Foods".</param>
/// <param name="Columns">So many things stand beside each other on a board.</param>
sealed record Cabinet(string Category, IReadOnlyList<Ware> Wares, int Columns);
