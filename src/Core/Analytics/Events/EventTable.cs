namespace Mirolune.AnalyticsSystem.Entities;

/// <summary>What every builder of events makes: properties in their order, with the event's name among them.</summary>
public static class EventTable
{
    public const string NameKey = "name";

    /// <summary>Leave its value empty: the session is filled in as the event is posted, and is never stored.</summary>
    public const string SessionKey = "session_id";

    /// <summary>A key that comes again keeps its place and takes the later value.</summary>
    public static Dictionary<string, object?> Of(string name, params ReadOnlySpan<Property> properties)
    {
        Dictionary<string, object?> table = new() { [NameKey] = name };
        foreach (var (key, value) in properties)
            if (key != null)
                table[key] = value;
        return table;
    }

    /// <summary>A property that is left out unless the condition holds.</summary>
    public static Property If(bool condition, Property property) => condition ? property : default;

    /// <exception cref="KeyNotFoundException">The table has no name.</exception>
    public static AnalyticsEvent ToEvent(Dictionary<string, object?> table, string? childId, int gameId, string email)
    {
        var made = new AnalyticsEvent($"{table[NameKey]}", "event_type", childId, gameId, email);
        Log.Info($"%%  event name :: {made.Name}");
        foreach (var (key, value) in table)
            if (key != NameKey)
                made.AddProperty(key, value);
        return made;
    }
}

/// <summary>One entry of an <see cref="EventTable"/>, written as a pair: <c>("game", name)</c>.</summary>
public readonly record struct Property(string? Key, object? Value)
{
    public static implicit operator Property((string Key, object? Value) pair) => new(pair.Key, pair.Value);
}
