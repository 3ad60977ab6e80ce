using System.Text.Json;
using System.Text.Json.Nodes;
using Zadarid.Managers.GameTable;

namespace Corvanta.Zadarid;

/// <summary>
/// The tables from which the classic games take their questions, with one row a line. What the content host has sent
/// comes before what came with the game. Of a damaged table, all that can be read is played.
/// </summary>
public static class GameTables
{
    const int WordsAtLeast = 364;

    /// <summary>So that the others keep their places, a row that cannot be read is none. Empty if there is no such table.</summary>
    /// <param name="name">As in <see cref="Constants.TABLE_NAME"/> and <see cref="Constants.WORD_TABLE_NAME"/>.</param>
    public static IReadOnlyList<JsonObject?> Read(string name)
    {
        var shipped = ContentFolder.PathOf(
            $"GameTables/{(name == Constants.WORD_TABLE_NAME ? $"{name}_{GameTableManager.Accent}" : name)}.json"
        );
        var sent = Rows(name, Files.ReadText(Folders.Inside(Folders.Data, name + Constants.FILE_EXTENSION)));
        // Questions ask for words from everywhere in the table: with half of it, most of them would be lost.
        if (name == Constants.WORD_TABLE_NAME && sent?.Count < WordsAtLeast)
            sent = null;
        return sent ?? Rows(name, File.Exists(shipped) ? File.ReadAllText(shipped) : null) ?? [];
    }

    /// <summary>Empty if the row has no such column.</summary>
    public static string Text(this JsonObject row, string column) => $"{row[column]}";

    static List<JsonObject?>? Rows(string name, string? text)
    {
        if (text == null)
            return null;
        var rows = TryToParse(text) is JsonArray table
            ? table.Select(row => row as JsonObject).ToList()
            : [.. Lines(text).Select(line => TryToParse(line) as JsonObject)];
        var damaged = rows.Count(row => row == null);
        if (damaged > 0)
            Log.Warning(
                $"Of the {rows.Count} rows of the table \"{name}\", {damaged} cannot be read and are left out."
            );
        return damaged < rows.Count ? rows : null;
    }

    static IEnumerable<string> Lines(string text) =>
        text.Split('\n').Select(line => line.Trim('[', ']', ',', ' ', '\r')).Where(line => line != "");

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
