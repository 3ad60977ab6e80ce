using System.Text.Json.Nodes;

namespace Corvanta.Backend.Progress;

/// <summary>
/// Who has won the bots in a child's records. Each bears the name of its device, in the pouch and then at home. Of each kind
/// there stands how many have come under each name, and how many of those are gone again. All of these only grow, so of two
/// copies the higher ones are right, and the game is shown how many are left.
/// </summary>
static class Bots
{
    public const string Home = "CollectedScatterbotsData";
    public const string Pouch = "PouchData";

    /// <summary>All games that only count are taken for one device.</summary>
    const string Older = nameof(Older);
    const string Kinds = "CollectedScatterBotsData";
    const string Count = nameof(Count);
    const string Came = nameof(Came);
    const string Gone = nameof(Gone);

    public static bool AreIn(string key) => key is Home or Pouch;

    /// <summary>All of both.</summary>
    public static string Of(string one, string other)
    {
        var (a, b) = (Read(one), Read(other));
        var kinds = Joined.Highest(a[Kinds], b[Kinds]);
        foreach (var kind in Each(kinds))
            kind[Count] = Left(kind).Sum(share => share.Bots);
        a.Remove(Kinds);
        b.Remove(Kinds);
        return Written(Read(Joined.Further(a.ToJsonString(), b.ToJsonString())), kinds);
    }

    /// <summary>
    /// What is kept when a copy comes in. One without names is from an older game, and is heard as if that had played here. Its
    /// pouch is heard only if it is the further one.
    /// </summary>
    public static string With(string key, string kept, string heard)
    {
        var (known, deeds) = (Named(key, kept), Joined.Standing(kept).Deeds);
        var isBehind = key == Pouch && Joined.Standing(heard).Deeds <= deeds;
        if (!heard.Contains($"\"{Came}\":"))
            return isBehind ? known : Of(known, Saved(key, known, heard, Older));
        var joined = Read(Of(known, Named(key, heard)));
        // Or it would be no news to an older game.
        if (isBehind && joined.ToJsonString() != known)
            joined["Deeds"] = deeds + 1;
        return joined.ToJsonString();
    }

    /// <summary>
    /// What a game has saved, with the names. It only counts: those that it did not know have come by its device, and if there
    /// are fewer, the pouch was emptied.
    /// </summary>
    /// <param name="known">As the game knew it, with the names.</param>
    /// <param name="pouch">
    /// The same. Out of it bots come home under their names, so who else brings the same ones counts none twice.
    /// </param>
    public static string Saved(string key, string known, string record, string device, string? pouch = null)
    {
        var (all, before, carried) = (Read(record), ByType(known), ByType(pouch));
        foreach (var kind in Each(all[Kinds]))
        {
            var (old, load, count) = (Find(kind, before), Find(kind, carried), Number(kind[Count]));
            var (came, gone, more) = (Shares(old, Came), Shares(old, Gone), count - Number(old[Count]));
            if (key == Pouch && more < 0)
                (gone, more) = (Shares(old, Came), count);
            if (key == Home && more > 0)
                foreach (var (name, bots) in Left(load))
                {
                    // At home are never more of them than have ever been in the pouch.
                    came[name] = Math.Min(Number(came[name]) + bots, Number(load[Came]![name]));
                    more -= bots;
                }
            if (more > 0)
                came[$"{device} {key}"] = Number(came[$"{device} {key}"]) + more;
            (kind[Came], kind[Gone]) = (came, gone);
        }
        return Written(all, Joined.Highest(all[Kinds], all[Kinds]));
    }

    /// <summary>A record that an older game may have saved, with the names: what it has counted above them is its own.</summary>
    public static string Named(string key, string? record)
    {
        var all = Read(record);
        foreach (var kind in Each(all[Kinds]))
        {
            var (came, more) = (Shares(kind, Came), Number(kind[Count]) - Left(kind).Sum(share => share.Bots));
            if (more > 0)
                came[$"{Older} {key}"] = Number(came[$"{Older} {key}"]) + more;
            kind[Came] = came;
        }
        return all.ToJsonString();
    }

    static JsonObject Read(string? record) => Joined.Read(record) as JsonObject ?? [];

    // The deeds stay at the end.
    static string Written(JsonObject record, JsonNode? kinds)
    {
        record.Remove(Kinds);
        if (kinds != null)
            record.Insert(0, Kinds, kinds);
        return record.ToJsonString();
    }

    static IEnumerable<JsonObject> Each(JsonNode? kinds) => (kinds as JsonArray ?? []).OfType<JsonObject>();

    static ILookup<string, JsonObject> ByType(string? record) =>
        Each(Read(record)[Kinds]).ToLookup(static kind => $"{kind["Type"]}");

    static JsonObject Find(JsonObject kind, ILookup<string, JsonObject> others) =>
        others[$"{kind["Type"]}"].FirstOrDefault() ?? [];

    static IEnumerable<(string Name, double Bots)> Left(JsonObject kind)
    {
        var gone = Shares(kind, Gone);
        return Shares(kind, Came)
            .Select(share => (share.Key, Number(share.Value) - Number(gone[share.Key])))
            .Where(share => share.Item2 > 0);
    }

    static JsonObject Shares(JsonObject kind, string name) => kind[name]?.DeepClone() as JsonObject ?? [];

    static double Number(JsonNode? node) =>
        node is JsonValue value && value.TryGetValue(out double number) ? Math.Clamp(number, 0, int.MaxValue) : 0;
}
