namespace Corvanta.Games.Animals.Beavers;

/// <summary>
/// Letters that a word does not need. The further a child has come, the more of them float by, and the more they are
/// like what it is looking for.
/// </summary>
sealed class Decoys(int grade) : Asset
{
    const string Vowels = "aeiou";

    // Each is often taken for the next, by its look or by its sound.
    const string Alike = "bd bp dt pt mn nr fh fs sz shch sch lt gd ae ei ou au ioo eee wm rl hn pb td gb";

    static readonly string[] letters = [.. "b d f g h l m n p r s t w a e i o u sh ch ee oo".Split(' ')];

    readonly List<Item> all = [.. letters.Select(each => new Item(each, WordMedia.PhonemeOf(each), null, null))];

    public override string Name => "Decoys";

    /// <summary>For each log that fits.</summary>
    public int Count => Math.Clamp(2 + (grade <= 10 ? 0 : (grade + 4) / 15), 2, 5);

    protected override IEnumerable<Asset> Contents => all.Select(each => each.Audio).OfType<Asset>();

    /// <summary>From far away to nearly the same: 1 to 3.</summary>
    int Nearness =>
        grade <= 10 ? (grade + 4) / 5
        : grade > 50 ? 3
        : (grade - 11) % 15 / 5 + 1;

    /// <summary>None sounds like a piece of the word.</summary>
    public IEnumerable<Item> For(Item piece, IReadOnlyList<Item> word) =>
        all.Where(decoy =>
                !word.Any(known =>
                    known.Text == decoy.Text || (known.Audio != null && known.Audio.Name == decoy.Audio?.Name)
                )
            )
            .OrderBy(_ => Chance.Value)
            .OrderBy(decoy => Math.Abs(NearnessOf(decoy.Text, piece.Text) - Nearness));

    static int NearnessOf(string one, string other) =>
        Alike.Split(' ').Any(pair => pair == one + other || pair == other + one) ? 3
        : Vowels.Contains(one[0]) == Vowels.Contains(other[0]) ? 2
        : 1;
}
