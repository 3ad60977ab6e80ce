using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Corvanta.Backend.Progress;

/// <summary>
/// What two copies of a child's record come to, wherever they meet: the server and every device go by this. It asks how far
/// the child has come, then how much was done, and never who speaks last or what a clock says. So copies may meet in any
/// order and as often as they like: in the end all are the same, and nothing is lost that was reached.
/// </summary>
static partial class Joined
{
    /// <summary>In these every number only grows, each by itself.</summary>
    static readonly string[] winnings = [Bots.Home, "ChildProgress"];

    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    /// <summary>The further of the two; of two equally far the one with more deeds, or else with the greater text.</summary>
    public static string Of(string key, string one, string other) =>
        one == other ? one
        : Bots.AreIn(key) ? Bots.Of(one, other)
        : winnings.Contains(key) ? Highest(one, other)
        : Further(one, other);

    public static string Further(string one, string other) =>
        Standing(one).CompareTo(Standing(other)) > 0 ? one : other;

    /// <summary>Of each number the higher one, and all that stands in only one of them.</summary>
    public static string Highest(string one, string other) => $"{Highest(Read(one), Read(other))?.ToJsonString()}";

    /// <summary>A record that is saved where the one before was known: it counts one deed more, if it is another one.</summary>
    public static string After(string key, string? before, string record)
    {
        if (winnings.Contains(key))
            return Highest(record, record);
        if (!record.EndsWith('}'))
            return record;
        var members = record[..^1].TrimEnd();
        var counted = $"""{members}{(members == "{" ? "" : ",")}"Deeds":""";
        return before?.StartsWith(counted, StringComparison.Ordinal) == true
            ? before
            : $$"""{{counted}}{{Standing(before ?? "").Deeds + 1}}}""";
    }

    /// <summary>
    /// What is kept when a copy comes in. Older games do not count: theirs is the last word in all but what was reached.
    /// </summary>
    public static string With(string key, string? kept, string heard)
    {
        if (kept == null || kept == heard)
            return heard;
        if (!Counts(key, heard))
            heard = After(key, kept, heard);
        return Bots.AreIn(key) ? Bots.With(key, kept, heard) : Of(key, kept, heard);
    }

    /// <summary>Older games save without a count, and the next that saves begins one. Winnings need none.</summary>
    public static bool Counts(string key, string record) => winnings.Contains(key) || Deeds().IsMatch(record);

    public static (long Reached, long Deeds, string Record) Standing(string record) =>
        (Number(Reached().Match(record)), Number(Deeds().Match(record)), record);

    static long Number(Match found) =>
        found.Groups[1].Value switch
        {
            "" => 0,
            "true" => 1,
            var digits => long.Parse(digits),
        };

    public static JsonNode? Highest(JsonNode? one, JsonNode? other) =>
        (one ?? other, other ?? one) switch
        {
            (JsonObject a, JsonObject b) => new JsonObject(
                a.Concat(b)
                    .Select(member => member.Key)
                    .Distinct()
                    .Order(StringComparer.Ordinal)
                    .Select(name => KeyValuePair.Create(name, Highest(a[name], b[name])))
            ),
            // Of each kind of bot there is one entry.
            (JsonArray a, JsonArray b) => new JsonArray([
                .. a.Concat(b)
                    .GroupBy(entry => $"{(entry as JsonObject)?["Type"]}")
                    .OrderBy(kind => kind.Key, StringComparer.Ordinal)
                    .Select(kind => kind.Aggregate(kind.First(), Highest)),
            ]),
            (null, _) => null,
            var (a, b) => (Height(a).CompareTo(Height(b!)) > 0 ? a : b!).DeepClone(),
        };

    static (double Number, string Text) Height(JsonNode node) =>
        (node.GetValueKind() == JsonValueKind.Number ? node.GetValue<double>() : -1, node.ToJsonString());

    public static JsonNode? Read(string? record)
    {
        try
        {
            return JsonNode.Parse(record ?? "", documentOptions: strict);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    // A record that is nothing but a number is reached, too.
    [GeneratedRegex(
        """(?:^|"(?:checkPoint|TotalGamesCompleted|IsOXCompleted|IsZeridodozCompleted)"\s*:\s*)(\d{1,18}|true)"""
    )]
    private static partial Regex Reached();

    [GeneratedRegex(""""Deeds":(\d{1,18})}$"""")]
    private static partial Regex Deeds();
}
