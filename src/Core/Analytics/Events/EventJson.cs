using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Mirolune.AnalyticsSystem.Entities;

/// <summary>Events as JSON, for the server and for files. Any thread may use it.</summary>
static class EventJson
{
    static readonly JsonSerializerOptions pointed = GeneralJson.Manner(new DefaultJsonTypeInfoResolver(), false);

    /// <summary>A list of events, or only the first by itself, as the server wants them.</summary>
    public static byte[] Body(IReadOnlyList<AnalyticsEvent> events, bool asList, string session)
    {
        var bodies = events.Select(each => new
        {
            gameId = each.GameId,
            eventName = each.Name,
            eventType = each.Type,
            childId = each.ChildId,
            deviceId = each.DeviceId,
            email = each.Email,
            eventProperties = PropertiesOf(each, session),
        });
        return Encoding.UTF8.GetBytes(Write(asList ? bodies : bodies.First()));
    }

    /// <summary>What a file keeps of an event: all but the session.</summary>
    public static object Stored(AnalyticsEvent each) =>
        new
        {
            each.Name,
            each.Type,
            each.ChildId,
            each.DeviceId,
            each.GameId,
            each.Email,
            Properties = PropertiesOf(each, session: ""),
        };

    /// <summary>With a point in every number that is not whole by its kind, so that it is read back as that kind.</summary>
    public static string Write(object value) => GeneralJson.Write(value, pointed);

    public static object? ValueOf(JsonElement value) =>
        value.ValueKind switch
        {
            JsonValueKind.String => value.GetString(),
            JsonValueKind.True or JsonValueKind.False => value.GetBoolean(),
            JsonValueKind.Number when value.TryGetInt32(out var whole) => whole,
            JsonValueKind.Number => value.GetSingle(),
            JsonValueKind.Null => null,
            _ => (object)value,
        };

    static OrderedDictionary<string, object?> PropertiesOf(AnalyticsEvent each, string session) =>
        new(
            each.Properties.Select(pair =>
                KeyValuePair.Create(pair.Key, pair.Key == EventTable.SessionKey ? session : Writable(pair.Value))
            )
        );

    // One value that has no JSON form must not hold up the queue, or spoil its file.
    static object? Writable(object? value)
    {
        try
        {
            return value is null or string or int or bool ? value : JsonElement.Parse(Write(value));
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            return null;
        }
    }
}

/// <summary>An event as it is read from a file.</summary>
sealed record StoredEvent(
    string? Name,
    string? Type,
    string? ChildId,
    string? DeviceId,
    int GameId,
    string? Email,
    OrderedDictionary<string, JsonElement>? Properties
)
{
    public AnalyticsEvent ToEvent(string? deviceId = null)
    {
        var name = Name ?? throw new JsonException("An event has no name.");
        var made = new AnalyticsEvent(name, Type ?? "", ChildId, GameId, Email ?? "", deviceId ?? DeviceId ?? "");
        foreach (var (key, value) in Properties ?? [])
            made.Properties[key] = EventJson.ValueOf(value);
        return made;
    }
}
