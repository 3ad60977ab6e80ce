using System.Text.Json.Nodes;

namespace Corvanta.Backend.Progress;

/// <summary>
/// Whose the bots in a child's records are. Whoever counts, counts for itself: of each kind there stands how many have come by
/// which device, and how many of those are gone again. All of these only grow, so of two copies the higher ones are right, and
/// the game is shown what they come to together.
/// </summary>
static class Bots
{
    public const string Pouch = "PouchData";
    const string Home = "CollectedScatterbotsData";
    const string Kinds = "CollectedScatterBotsData";
    const string Came = nameof(Came);
    const string Gone = nameof(Gone);

    public static bool AreIn(string key) => key is Pouch or Home;

    /// <summary>The game itself only knows how many there are, and so did older ones.</summary>
    public static bool AreShared(string key, string record) => AreIn(key) && record.Contains($"\"{Came}\":");

    /// <summary>
    /// A record as it was saved, with the shares. What is more than was known has come by this device. Where there is less in
    /// the pouch, all that was known is gone.
    /// </summary>
    /// <param name="pouch">
    /// Out of which bots come home. They stay with who won them: who else brings the same ones home counts none twice.
    /// </param>
    public static string Shared(string key, string? known, string record, string device, string? pouch = null)
    {
        if (!AreIn(key) || AreShared(key, record) || Joined.Read(record) is not JsonObject all || all[Kinds] == null)
            return record;
        var (before, load) = (KindsIn(key, known), KindsIn(Pouch, key == Pouch ? null : pouch));
        foreach (var kind in Each(all[Kinds]))
        {
            var (type, count) = ($"{kind["Type"]}", Number(kind["Count"]));
            var old = before[type].FirstOrDefault([]);
            var (came, gone, more) = (Shares(old, Came), Shares(old, Gone), count - Number(old["Count"]));
            if (more < 0 && key == Pouch)
                (gone, more) = (new(came), count);
            foreach (var (winner, won, left) in more > 0 ? load[type].SelectMany(Inside) : [])
            {
                came[winner] = Math.Max(won, came.GetValueOrDefault(winner));
                more -= left;
            }
            var own = device + (came.Keys.Where(name => name.StartsWith($" {key}")).Max() ?? $" {key}");
            if (more > 0)
                came[own] = came.GetValueOrDefault(own) + more;
            (kind[Came], kind[Gone]) = (Written(came), Written(gone));
        }
        return Written(all, Joined.Highest(all[Kinds], all[Kinds]));
    }

    /// <summary>Older games raise only the count: what it has above the shares is nobody's.</summary>
    public static string Whole(string key, string record)
    {
        if (!AreShared(key, record) || Joined.Read(record) is not JsonObject all)
            return record;
        foreach (var kind in Each(all[Kinds]))
            if (Number(kind["Count"]) - Inside(kind).Sum(share => share.Left) is > 0 and var more)
                kind[Came] = Written(
                    new(Shares(kind, Came)) { [$" {key}"] = Shares(kind, Came).GetValueOrDefault($" {key}") + more }
                );
        return all.ToJsonString();
    }

    /// <summary>All of both. A copy without shares only says that there were so many.</summary>
    public static string Of(string key, string one, string other)
    {
        if (!AreShared(key, one))
            (one, other) = (other, one);
        if (!AreShared(key, other))
            other =
                key == Home ? Shared(key, one, other, "")
                : Joined.Further(one, other) == one ? one
                : Shared(key, other, other, "");
        var (a, b) = (Joined.Read(one) as JsonObject ?? [], Joined.Read(other) as JsonObject ?? []);
        var kinds = Joined.Highest(a[Kinds], b[Kinds]);
        foreach (var kind in Each(kinds))
            kind["Count"] = Inside(kind).Sum(share => share.Left);
        a.Remove(Kinds);
        b.Remove(Kinds);
        return Written(Joined.Read(Joined.Further(a.ToJsonString(), b.ToJsonString()))!.AsObject(), kinds);
    }

    // What is nobody's share is from before there were any. An older game drops all shares from the pouch, but not from the
    // home: those that come after it have another name.
    static ILookup<string, JsonObject> KindsIn(string key, string? record)
    {
        var kinds = Each((Joined.Read(record) as JsonObject)?[Kinds]).ToList();
        var nobody = key == Pouch ? $" {key} {Joined.Standing($"{record}").Deeds:D9}" : $" {key}";
        foreach (var kind in kinds.Where(kind => kind[Came] == null))
            kind[Came] = new JsonObject { [nobody] = Number(kind["Count"]) };
        return kinds.ToLookup(kind => $"{kind["Type"]}");
    }

    static IEnumerable<JsonObject> Each(JsonNode? kinds) => (kinds as JsonArray ?? []).OfType<JsonObject>();

    static IEnumerable<(string Winner, double Won, double Left)> Inside(JsonObject kind)
    {
        var gone = Shares(kind, Gone);
        return Shares(kind, Came)
            .Select(share => (share.Key, share.Value, share.Value - gone.GetValueOrDefault(share.Key)))
            .Where(share => share.Item3 > 0);
    }

    static Dictionary<string, double> Shares(JsonObject kind, string name) =>
        (kind[name] as JsonObject ?? []).ToDictionary(share => share.Key, share => Number(share.Value));

    static double Number(JsonNode? node) =>
        node is JsonValue value && value.TryGetValue(out double number) ? Math.Clamp(number, 0, int.MaxValue) : 0;

    static JsonObject Written(Dictionary<string, double> shares) =>
        new(shares.Select(share => KeyValuePair.Create(share.Key, (JsonNode?)share.Value)));

    // The deeds stay at the end.
    static string Written(JsonObject record, JsonNode? kinds)
    {
        record.Remove(Kinds);
        record.Insert(0, Kinds, kinds);
        return record.ToJsonString();
    }
}
