using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Corvanta.Rehearsing;

/// <summary>Something that the back end has kept, and the child and parent it has filed it under.</summary>
public sealed record Reported(string? Parent, string? Child, JsonNode Body)
{
    public string Name => $"{Body["eventName"]}";

    public JsonObject Properties => Body["eventProperties"]!.AsObject();

    public string this[string property] => $"{Properties[property]}";

    /// <summary>Plays a few seconds for what is on its way, and answers all of a kind in the order of arrival.</summary>
    public static List<Reported> By(GameRehearsal game, string kind = "event")
    {
        game.Show.Play(3);
        var file = Path.Combine(Folders.BackEnd, "corvanta.db");
        if (!File.Exists(file))
            return [];
        using var database = new SqliteConnection($"Data Source={file};Pooling=False;Mode=ReadOnly");
        database.Open();
        using var query = new SqliteCommand(
            "SELECT parent, child, body FROM reports WHERE kind = @kind ORDER BY id",
            database
        );
        query.Parameters.AddWithValue("@kind", kind);
        using var rows = query.ExecuteReader();
        List<Reported> all = [];
        while (rows.Read())
            all.Add(new(rows[0] as string, rows[1] as string, JsonNode.Parse(rows.GetString(2))!));
        return all;
    }
}
