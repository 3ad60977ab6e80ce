using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Corvanta.Backend.Calls;

/// <summary>Named values that read alike from JSON, a form or a query. A value of the wrong shape is refused.</summary>
sealed class Fields
{
    public const int LongestLine = 256;

    readonly Dictionary<string, string> values = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<string> nested = new(StringComparer.OrdinalIgnoreCase);
    readonly string? json;

    public Fields(IEnumerable<(string Name, string Value)> pairs)
    {
        foreach (var (name, value) in pairs)
            values[name] = value;
    }

    Fields(JsonElement element)
    {
        if (element.ValueKind != JsonValueKind.Object)
            throw Refusal.Malformed("A JSON object is expected.");
        json = element.GetRawText();
        foreach (var member in element.EnumerateObject())
        {
            if (member.Value.ValueKind != JsonValueKind.Null)
                values[member.Name] = member.Value.ToString();
            if (member.Value.ValueKind is JsonValueKind.Object or JsonValueKind.Array)
                nested.Add(member.Name);
        }
    }

    public static Fields FromJson(string json)
    {
        using var document = Parse(json);
        return new(document.RootElement);
    }

    public static List<Fields> FromJsonList(string json)
    {
        using var document = Parse(json);
        return document.RootElement.ValueKind == JsonValueKind.Array
            ? [.. document.RootElement.EnumerateArray().Select(element => new Fields(element))]
            : throw Refusal.Malformed("A JSON array is expected.");
    }

    /// <summary>Text of any length, the empty text included; null when it was not sent.</summary>
    public string? Text(string name) => nested.Contains(name) ? throw Bad(name) : values.GetValueOrDefault(name);

    /// <summary>One short line, trimmed; null when it is missing or empty, which a form cannot tell apart.</summary>
    public string? Line(string name) =>
        Text(name)?.Trim() switch
        {
            null or "" => null,
            var line when line.Length > LongestLine || line.Any(char.IsControl) => throw Bad(name),
            var line => line,
        };

    public string RequiredLine(string name) => Line(name) ?? throw Bad(name);

    public string RequiredText(string name) => Text(name) ?? throw Bad(name);

    /// <summary>A line that is safe as the name of a file.</summary>
    public string RequiredName(string name) =>
        Line(name) is { } line && Disk.IsPlainName(line) ? line : throw Bad(name);

    /// <summary>An e-mail address in lower case.</summary>
    public string RequiredEmail(string name) =>
        RequiredLine(name) is var line && line.Split('@') is [not "", not ""] && !line.Any(char.IsWhiteSpace)
            ? line.ToLowerInvariant()
            : throw Bad(name);

    /// <summary>A number without its fraction; null when it is missing or empty.</summary>
    public int? Number(string name, int least = 0, int most = int.MaxValue)
    {
        if (Line(name) is not { } line)
            return null;
        var isNumber = double.TryParse(line, NumberStyles.Float, CultureInfo.InvariantCulture, out var number);
        return isNumber && number >= least && number <= most ? (int)number : throw Bad(name);
    }

    public int RequiredNumber(string name, int least = 0, int most = int.MaxValue) =>
        Number(name, least, most) ?? throw Bad(name);

    /// <summary>A nested object, which a form sends as JSON text.</summary>
    public Fields? Object(string name) => values.TryGetValue(name, out var text) ? FromJson(text) : null;

    public Fields RequiredObject(string name) => Object(name) ?? throw Bad(name);

    public List<Fields> RequiredList(string name) => FromJsonList(values.GetValueOrDefault(name) ?? throw Bad(name));

    /// <summary>All that was sent, as a JSON object.</summary>
    public string ToJson() =>
        json
        ?? new JsonObject(values.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value))).ToJsonString();

    public static Refusal Bad(string name) => Refusal.Malformed($"\"{name}\" is missing or not valid.");

    static JsonDocument Parse(string json)
    {
        var bytes = Encoding.UTF8.GetBytes(json);
        try
        {
            // Half of an escaped surrogate pair passes the parser and fails only when the text is read.
            for (var reader = new Utf8JsonReader(bytes); reader.Read(); )
                if (reader.ValueIsEscaped)
                    reader.GetString();
            return JsonDocument.Parse(bytes);
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            throw Refusal.Malformed("The JSON is broken.");
        }
    }
}
