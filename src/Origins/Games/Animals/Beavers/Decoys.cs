using System.Text.Json.Nodes;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>
/// Letters that a word does not need. The further a child has come, the more of them float by, and the more they are
/// like what it is looking for.
/// </summary>
sealed class Decoys(WordLevel level, int grade) : Asset
{
    const string Table = "Common/Json/DistractorForBlendingApp.json";

    // To its youngest readers, an "a" fits everywhere.
    const int LastGradeWithoutA = 5;

    readonly Lazy<Dictionary<string, (List<Item> Decoys, string[] Alike)>> known = new(() => Read(level, grade));

    public override string Name => $"Decoys {grade}";

    /// <summary>For each log that fits.</summary>
    public int Count => Math.Clamp(2 + (grade <= 10 ? 0 : (grade + 4) / 15), 2, 5);

    protected override IEnumerable<Asset> Contents =>
        known.Value.Values.SelectMany(each => each.Decoys).Select(each => each.Audio).OfType<Asset>();

    /// <summary>None sounds like a piece of the word.</summary>
    public IEnumerable<Item> For(Item piece, IReadOnlyList<Item> word) =>
        known
            .Value.GetValueOrDefault(piece.Text, ([], []))
            .Decoys.Where(decoy =>
                !word.Any(other =>
                    other.Text == decoy.Text
                    || (other.Audio != null && other.Audio.Name == decoy.Audio?.Name)
                    || known.Value.GetValueOrDefault(other.Text, ([], [])).Alike.Contains(decoy.Text)
                )
            )
            .OrderBy(_ => Chance.Value);

    // From far away to nearly the same.
    static int Nearness(int grade) =>
        grade <= 10 ? Math.Max(1, (grade + 4) / 5)
        : grade > 50 ? 3
        : (grade - 11) % 15 / 5 + 1;

    static Dictionary<string, (List<Item>, string[])> Read(WordLevel level, int grade)
    {
        var pieces = level.Questions.SelectMany(question => question.Parts).Select(piece => piece.Text).ToHashSet();
        var rows = GeneralJson.Read<List<JsonObject>>(File.ReadAllText(ContentFolder.PathOf(Table))) ?? [];
        return rows.Where(row => pieces.Contains(row.Text("WordChunk")))
            .ToDictionary(row => row.Text("WordChunk"), row => (DecoysOf(row), row.Text("SoundAlike").Split('/')));

        List<Item> DecoysOf(JsonObject row) =>
            [
                .. Column(row, "Grapheme")
                    .Zip(Column(row, "Phoneme"))
                    .Where(each => grade > LastGradeWithoutA || each.First != "a")
                    .Select(each => new Item(each.First, WordMedia.PhonemeOf(each.Second), null, null)),
            ];

        string[] Column(JsonObject row, string name) => row.Text($"Distractor{name}{Nearness(grade)}").Split('/');
    }
}
