namespace Corvanta.Locations.Rewards;

/// <summary>Which places each reward level opens. The levels are counted from 0.</summary>
public sealed class LocationRewardLookup(IDictionary<int, string[]> locations) : Dictionary<int, string[]>(locations)
{
    public static LocationRewardLookup ParseJsonString(string json) =>
        new(GeneralJson.Read<Dictionary<int, string[]>>(json) ?? []);

    public string ToJsonString(bool indented = true) =>
        GeneralJson.Write(new Dictionary<int, string[]>(this), indented);

    public LocationRewardLookup Clone() => ParseJsonString(ToJsonString());
}

/// <summary>The places that are open at a level.</summary>
public sealed class UnlockedLocations(LocationRewardLookup lookup)
{
    readonly HashSet<string> keys = [];

    public int Count => keys.Count;

    /// <summary>Opens the places of this level and of all below it; at a negative level, none.</summary>
    public void SetLevel(int level)
    {
        keys.Clear();
        for (var each = 0; each <= level && each < lookup.Count; each++)
            keys.UnionWith(lookup[each]);
    }

    public bool IsLocationUnlocked(string key) => keys.Contains(key);

    public IReadOnlyCollection<string> GetAllUnlockedLocations() => keys;
}
