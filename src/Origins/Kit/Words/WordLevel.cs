using System.Text.Json.Nodes;

namespace Corvanta.Zadarid;

/// <summary>
/// What a game asks in one grade: up to six questions. As one of the game's needs it is read by a worker, and has all
/// pictures and sounds ready when the curtain rises.
/// </summary>
public sealed class WordLevel(string table, int grade) : Asset
{
    /// <summary>The table of a game that has none of its own.</summary>
    public const string Shared = "WrittenToSemantics_V3";

    const int Length = 6;

    readonly Lazy<(List<WordPair> Questions, List<Word> Words)> read = new(() => Read(table, grade));

    public override string Name => $"{table} {grade}";

    /// <summary>Fewer than six where rows of the table are damaged.</summary>
    public IReadOnlyList<WordPair> Questions => read.Value.Questions;

    protected override IEnumerable<Asset> Contents => read.Value.Words;

    static (List<WordPair>, List<Word>) Read(string table, int grade)
    {
        var rows = GameTables.Read(table) is { Count: > 0 } own ? own : GameTables.Read(Shared);
        Dictionary<string, JsonObject> words = [];
        foreach (var word in GameTables.Read(Constants.WORD_TABLE_NAME).OfType<JsonObject>())
            words.TryAdd(word.Text("WordID"), word);
        // After the last grade the table begins anew.
        var grades = Math.Max(1, rows.Count / Length);
        var first = Length * ((Math.Max(1, grade) - 1) % grades);
        Dictionary<string, Word> made = [];
        List<WordPair> questions = [];
        foreach (var row in rows.Skip(first).Take(Length))
        {
            if (row == null)
                continue;
            var found = new[] { Constants.WORD_ID_1, Constants.WORD_ID_2, Constants.WORD_ID_3 }.Select(Take).ToList();
            if (found[0] is { } word)
                questions.Add(
                    new(row.Text("WPID"), word.Item, [.. found.Skip(1).OfType<Word>().Select(other => other.Item)])
                    {
                        Row = row as JsonObject,
                        WordRow = words[row.Text(Constants.WORD_ID_1)],
                    }
                );
            else
                Log.Warning($"The question {row["WPID"]} asks for a word that no table has, and is left out.");

            Word? Take(string column)
            {
                var id = row.Text(column);
                return made.TryGetValue(id, out var known) ? known
                    : words.TryGetValue(id, out var entry) ? made[id] = new(entry)
                    : null;
            }
        }
        return (questions, [.. made.Values]);
    }
}
