namespace Corvanta;

/// <summary>Shuffling that leaves the list alone.</summary>
public static class GameUtils
{
    /// <summary>A new list in a random order, with one throw of the <see cref="RandomGenerator"/> for each element.</summary>
    public static List<T> ShuffleList<T>(IEnumerable<T> list)
    {
        var shuffled = list.ToList();
        for (var i = 0; i < shuffled.Count; i++)
            shuffled.Swap(i, RandomGenerator.Range(i, shuffled.Count));
        return shuffled;
    }
}
