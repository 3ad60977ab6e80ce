using WordData = Corvanta.Vadavizeza.Curriculum.Data.WordData;

namespace Corvanta.Vadavizeza.Curriculum;

// Which words come first: the front of the row is known to the child, and holds no two pictures of the same thing.
public abstract partial class DataUtility
{
    static readonly string[][] heardAsOne =
    [
        ["c", "k"],
        ["to", "too", "two"],
        ["by", "buy"],
        ["no", "know"],
        ["for", "four"],
    ];

    /// <summary>Letters or words that nobody can tell apart by ear.</summary>
    public static bool SoundAlike(string text, string other) =>
        heardAsOne.Any(texts => texts.Contains(text.ToLowerInvariant()) && texts.Contains(other.ToLowerInvariant()));

    /// <summary>By chance, but those that children of the game's stage say come first, and near doubles last.</summary>
    internal static IEnumerable<WordData> FamiliarFirst(
        GameData game,
        IEnumerable<WordData> rows,
        IEnumerable<WordData>? beside = null
    )
    {
        var age = game.TakesRareWords ? int.MaxValue : CurriculumRules.GetAgeOfWords(game.Stage);
        return DoublesLast(
            rows.InRandomOrder().OrderBy(row => Math.Max(age, row.Age)),
            beside ?? [],
            (row, other) => other.LookAlikes.OptionExists(row.Word)
        );
    }

    /// <summary>In their order, but those that are like one before them, or beside them, come last.</summary>
    static IEnumerable<TItem> DoublesLast<TItem>(
        IEnumerable<TItem> items,
        IEnumerable<TItem> beside,
        Func<TItem, TItem, bool> areAlike
    )
    {
        List<TItem> taken = [.. beside];
        List<TItem> doubles = [];
        foreach (var item in items)
        {
            if (taken.Exists(other => areAlike(item, other)))
            {
                doubles.Add(item);
                continue;
            }
            taken.Add(item);
            yield return item;
        }
        foreach (var item in doubles)
            yield return item;
    }

    internal static bool LookAlike(string word, string other) =>
        words.WordData.Find(row => row.Word == word)?.LookAlikes.OptionExists(other) ?? false;
}
