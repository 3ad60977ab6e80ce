namespace Corvanta.Games.Codes.Rubbish;

/// <summary>One of the four questions of a level, "a" to "d".</summary>
/// <param name="Competency">As the child's report calls it.</param>
abstract record IslandQuestion(int Level, string Letter, string Competency)
    : LevelQuestion($"{Competency}{Level}{Letter}", Letter[0] - 'a' + 1, new Item("", null, null, null), [], [])
{
    /// <summary>For Zovo: a flag for each socket of his display, 1 where a block stands already.</summary>
    public string Blocks { get; init; } = "";

    public bool IsForZovo => Blocks != "";

    /// <summary>So many things are to be brought.</summary>
    public abstract int Deeds { get; }

    // Between two flags stands a comma.
    public bool IsGiven(int socket) => Blocks.ElementAtOrDefault(2 * socket) == '1';
}

/// <summary>Everything into its bin.</summary>
sealed record SortingQuestion(int Level, string Letter, IReadOnlyList<Wish> Wishes)
    : IslandQuestion(Level, Letter, "Sorting")
{
    /// <summary>If not, the child hangs the signs on the bins.</summary>
    public bool IsLabelled { get; init; } = true;

    public override int Deeds => Wishes.Sum(wish => wish.Amount) + (IsLabelled ? 0 : Wishes.Count);
}

/// <param name="Value">What the bin wants: a thing, a colour, or what things are made of.</param>
sealed record Wish(BinType Bin, string Value, int Amount);

/// <summary>So many into one bin; or all of a kind, and then their number.</summary>
/// <param name="Lying">The vacuum brings so many for this question.</param>
sealed record CountingQuestion(int Level, string Letter, string Trash, int Amount, int Lying, bool IsFussy)
    : IslandQuestion(Level, Letter, "Counting")
{
    public override int Deeds => Amount + 1;
}

/// <summary>To each number the pile with as many.</summary>
/// <param name="Decoy">A pile that nobody wants.</param>
sealed record PilesQuestion(int Level, string Letter, IReadOnlyList<Heap> Piles, Heap? Decoy)
    : IslandQuestion(Level, Letter, "Comparison")
{
    public override int Deeds => Piles.Count;
}

sealed record Heap(string Trash, int Size);
