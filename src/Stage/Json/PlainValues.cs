using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvanta.Stage;

/// <summary>Reads texts, numbers, flags and enums from whichever of these the other side has written.</summary>
sealed class PlainValues : JsonConverterFactory
{
    static readonly Type[] types =
    [
        typeof(string),
        typeof(bool),
        typeof(int),
        typeof(long),
        typeof(float),
        typeof(double),
    ];

    public override bool CanConvert(Type typeToConvert) =>
        types.Contains(typeToConvert)
        || (typeToConvert.IsEnum && !typeToConvert.IsDefined(typeof(JsonConverterAttribute), false));

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Lenient<>).MakeGenericType(typeToConvert))!;

    static object? Parse(string text, Type type) =>
        type == typeof(string) ? text
        : text == "" ? Activator.CreateInstance(type)
        : type.IsEnum ? Enum.Parse(type, text, ignoreCase: true)
        : type == typeof(bool)
            ? bool.TryParse(text, out var flag) ? flag
                : double.Parse(text) != 0
        : type == typeof(int) || type == typeof(long) ? Convert.ChangeType(decimal.Parse(text), type)
        : Convert.ChangeType(text, type);

    sealed class Lenient<T> : JsonConverter<T>
    {
        readonly JsonConverter<T> strict = (JsonConverter<T>)JsonSerializerOptions.Default.GetConverter(typeof(T));

        public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            var text = reader.TokenType switch
            {
                JsonTokenType.Null => "",
                JsonTokenType.String => reader.GetString()!,
                JsonTokenType.StartObject or JsonTokenType.StartArray => throw new JsonException(),
                _ => JsonElement.ParseValue(ref reader).GetRawText(),
            };
            try
            {
                return (T?)Parse(text, typeof(T));
            }
            catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
            {
                // Without a message, the reader names the type and the place.
                throw new JsonException(null, error);
            }
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            strict.Write(writer, value, options);

        public override T ReadAsPropertyName(
            ref Utf8JsonReader reader,
            Type typeToConvert,
            JsonSerializerOptions options
        ) => strict.ReadAsPropertyName(ref reader, typeToConvert, options);

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            strict.WriteAsPropertyName(writer, value!, options);
    }
}
