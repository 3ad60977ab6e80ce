using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvanta.Stage;

/// <summary>Writes 1.0 for 1, so that a reader without the record sees which numbers are not whole ones.</summary>
sealed class PointedNumbers<T> : JsonConverter<T>
    where T : IFloatingPoint<T>
{
    public override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        T.CreateChecked(reader.GetDouble());

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        if (long.TryParse($"{value}", out var whole))
            writer.WriteNumberValue(whole + 0.0m);
        else
            JsonSerializer.Serialize(writer, value);
    }
}
