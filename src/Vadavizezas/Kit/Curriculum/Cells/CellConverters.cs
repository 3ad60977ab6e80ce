using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Reads the cells of a column in one notation. Tables are never written.</summary>
public abstract class BaseDataJsonConverter(IGameFilter filter) : JsonConverter<GameCellData>
{
    public override bool HandleNull => true;

    /// <summary>None for null.</summary>
    public GameCellData? ReadJson(ref Utf8JsonReader reader) =>
        reader.TokenType switch
        {
            JsonTokenType.Null => null,
            JsonTokenType.String => filter.ProcessCell(reader.GetString()!),
            _ => filter.ProcessCell(JsonElement.ParseValue(ref reader).GetRawText()),
        };

    // A row holds a blank cell where its table has none, so that nobody needs to ask.
    public override GameCellData Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        ReadJson(ref reader) ?? new();

    public override void Write(Utf8JsonWriter writer, GameCellData value, JsonSerializerOptions options) =>
        writer.WriteNullValue();
}

/// <summary>For every column that names no other.</summary>
public sealed class GameCellDataJsonConverter() : BaseDataJsonConverter(new StandardNotationFilter());

public sealed class CurriculumCellDataJsonConverter() : BaseDataJsonConverter(new CurriculumNotationFilter());

public sealed class PhonemeSegmentationDataJsonConverter()
    : BaseDataJsonConverter(new PhonemeSegmentationNotationFilter());
