using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>What a competency teaches, in four helpings.</summary>
public sealed class SetData
{
    public string Competency = "";

    public string Skill = "";

    [JsonPropertyName("Set 1")]
    public GameCellData Set1 = new();

    [JsonPropertyName("Set 2")]
    public GameCellData Set2 = new();

    [JsonPropertyName("Set 3")]
    public GameCellData Set3 = new();

    [JsonPropertyName("Set 4")]
    public GameCellData Set4 = new();

    /// <summary>The items of set "1" to "4"; none for any other.</summary>
    public List<string> Items(string? set)
    {
        var cell = set switch
        {
            "1" => Set1,
            "2" => Set2,
            "3" => Set3,
            "4" => Set4,
            _ => null,
        };
        return [.. cell?.GetOptions("") ?? []];
    }
}
