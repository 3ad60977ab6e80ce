using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvanta.Zadarid;

/// <summary>
/// The tables from which the classic games take their words, with one row a line. A newer edition on the device comes
/// before the game's own. Of a damaged one, all that can be read is played.
/// </summary>
static class WordTables
{
    /// <summary>The questions of a game that has no table of its own.</summary>
    const string Shared = "WrittenToSemantics_V3";

    /// <summary>So that other rows keep their places, one that cannot be read is none.</summary>
    public static List<JsonObject?> Read(string name) => OnDevice(name) ?? InGame(name) ?? InGame(Shared) ?? [];

    /// <summary>By their ids.</summary>
    public static Dictionary<string, JsonObject> Words()
    {
        var accent = Accents.Current switch
        {
            Accent.British => "GB",
            Accent.Australian => "AU",
            _ => "US",
        };
        Dictionary<string, JsonObject> words = [];
        // What a damaged edition lacks, the game's own has.
        foreach (var row in (OnDevice(Constants.WORD_TABLE_NAME) ?? []).Concat(InGame($"Words_{accent}") ?? []))
            if (row != null && Text(row, "WordID") is { Length: > 0 } id)
                words.TryAdd(id, row);
        return words;
    }

    /// <summary>Empty if the column is missing.</summary>
    public static string Text(JsonObject row, string column) => $"{row[column]}";

    static List<JsonObject?>? OnDevice(string name) =>
        Rows(name, Files.ReadText(Folders.Inside(Folders.Data, name + Constants.FILE_EXTENSION)));

    static List<JsonObject?>? InGame(string name)
    {
        var path = ContentFolder.PathOf($"GameTables/{name}.json");
        return Rows(name, File.Exists(path) ? File.ReadAllText(path) : null);
    }

    static List<JsonObject?>? Rows(string name, string? text)
    {
        if (text == null)
            return null;
        var rows = text.Split('\n').Select(line => line.Trim('[', ']', ',', ' ', '\r')).Where(line => line != "");
        var read = TryToParse(text) is JsonArray whole
            ? [.. whole.Select(row => row as JsonObject)]
            : rows.Select(row => TryToParse(row) as JsonObject).ToList();
        var damaged = read.Count(row => row == null);
        if (damaged > 0)
            Log.Warning($"The word table \"{name}\" has {damaged} damaged rows, which are left out.");
        return damaged < read.Count ? read : null;
    }

    static JsonNode? TryToParse(string text)
    {
        try
        {
            return JsonNode.Parse(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
