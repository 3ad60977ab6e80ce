/*
 * Adds order, set and bucket cells to a game row; where a heading differs from the field's name,
 * as in "Distractor Set", an attribute maps it.
 */
using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>One of the first games of a new child.</summary>
public sealed class OEGameData : GameData
{
    [JsonPropertyName("Game Order")]
    public GameCellData GameOrder = new();

    public GameCellData Set = new();

    [JsonPropertyName("Sub Set")]
    public GameCellData SubSet = new();

    [JsonPropertyName("Distractor Set")]
    public GameCellData DistractorsSet = new();

    public GameCellData Bucket = new();
}
