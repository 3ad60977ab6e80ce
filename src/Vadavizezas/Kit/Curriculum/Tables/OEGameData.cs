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

    /// <summary>
    /// The table names several games for one place, the best first. Each place gets the first that is built, and no
    /// child plays a game twice.
    /// </summary>
    internal static List<OEGameData> Playable(List<OEGameData> rows)
    {
        HashSet<(string Bucket, string Game)> taken = [];
        return
        [
            .. rows.GroupBy(row => (Bucket: (string)row.Bucket, Order: (string)row.GameOrder))
                .Select(place =>
                    place.FirstOrDefault(row => FlowLesson.IsBuilt(row) && taken.Add((row.Bucket, row.Game)))
                )
                .OfType<OEGameData>(),
        ];
    }
}
