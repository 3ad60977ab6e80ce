namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The curriculum's ways with the shared generator.</summary>
static class Draws
{
    public static List<T> Shuffled<T>(this IEnumerable<T> items)
    {
        var list = items.ToList();
        list.Shuffle();
        return list;
    }

    /// <summary>Sorted by one number drawn for each.</summary>
    public static IEnumerable<T> InRandomOrder<T>(this IEnumerable<T> items)
    {
        var generator = RandomGenerator.GetRandomObject();
        return items.ToList().OrderBy(_ => generator.Next());
    }
}
