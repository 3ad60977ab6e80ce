using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Corvanta.Stage;

/// <summary>
/// JSON as servers speak it, read with good will: fields and properties, names in any case, numbers into texts and
/// texts into numbers, enums by name or number, null for any value. <c>[JsonPropertyName]</c> and
/// <c>[JsonConverter]</c> work; for a tree, read a <c>JsonNode</c>. Text that is no such JSON raises
/// <see cref="JsonException"/>.
/// </summary>
public static class GeneralJson
{
    static readonly JsonSerializerOptions compact = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new PlainValues() },
    };

    static readonly JsonSerializerOptions indented = new(compact) { WriteIndented = true, NewLine = "\n" };

    // Given a text, the reader would borrow three times the room, and keep it.
    public static T? Read<T>(string json) => JsonSerializer.Deserialize<T>(Encoding.UTF8.GetBytes(json), compact);

    public static object? Read(string json, Type type) => JsonSerializer.Deserialize(json, type, compact);

    /// <summary>By the value's own class, whatever it is declared as.</summary>
    public static string Write(object? value, bool indent = false) =>
        JsonSerializer.Serialize(value, indent ? indented : compact);

    public static string Write(object? value, JsonSerializerOptions manner) => JsonSerializer.Serialize(value, manner);

    /// <summary>A manner of writing with one's own choice of members, and a point in every number that may have one.</summary>
    public static JsonSerializerOptions Manner(IJsonTypeInfoResolver members, bool indent)
    {
        var manner = new JsonSerializerOptions(indent ? indented : compact) { TypeInfoResolver = members };
        manner.Converters.Insert(0, new PointedNumbers<float>());
        manner.Converters.Insert(0, new PointedNumbers<double>());
        return manner;
    }
}
