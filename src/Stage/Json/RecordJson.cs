using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Corvanta.Stage;

/// <summary>
/// JSON for stored records and tables: the public fields of a class (and others marked <c>[JsonInclude]</c>) under
/// their exact names, in the order declared. What is missing keeps its default, what is unknown is ignored; no text is
/// written as "" and no list as []. Text that is no such JSON raises <see cref="JsonException"/>.
/// </summary>
public static class RecordJson
{
    static readonly JsonSerializerOptions compact = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsOnly } },
    };

    static readonly JsonSerializerOptions indented = new(compact)
    {
        WriteIndented = true,
        IndentSize = 4,
        NewLine = "\n",
    };

    // Given a text, the reader would borrow three times the room, and keep it.
    public static T? Read<T>(string json) => JsonSerializer.Deserialize<T>(Encoding.UTF8.GetBytes(json), compact);

    public static object? Read(string json, Type type) => JsonSerializer.Deserialize(json, type, compact);

    public static string Write(object record, bool indent = false) =>
        JsonSerializer.Serialize(record, record.GetType(), indent ? indented : compact);

    static void KeepFieldsOnly(JsonTypeInfo record)
    {
        if (record.Kind != JsonTypeInfoKind.Object)
            return;
        var fields = record.Properties.Where(member => member.AttributeProvider is FieldInfo).OrderBy(Depth).ToList();
        record.Properties.Clear();
        foreach (var field in fields)
        {
            if (Nothing(field.PropertyType) is { } nothing && field.Get is { } get)
                field.Get = owner => get(owner) ?? nothing;
            record.Properties.Add(field);
        }
    }

    // The fields of a base class come first.
    static int Depth(JsonPropertyInfo field)
    {
        var depth = 0;
        for (var type = field.DeclaringType; type != null; type = type.BaseType)
            depth++;
        return depth;
    }

    static object? Nothing(Type type) =>
        type == typeof(string) ? ""
        : type.IsArray ? Array.CreateInstanceFromArrayType(type, 0)
        : type.IsAssignableTo(typeof(IList)) ? Activator.CreateInstance(type)
        : null;
}
