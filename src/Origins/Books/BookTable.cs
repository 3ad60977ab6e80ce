using System.Text.Json.Nodes;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>A book as the table of books names it.</summary>
/// <param name="Id">Its world, a "_" and its folder.</param>
/// <param name="Name">"|" begins a new line.</param>
public sealed record ListedBook(string World, string Id, string Name)
{
    public string Folder { get; } = Id.Split('_').ElementAtOrDefault(1) ?? "";

    /// <summary>The child has come to its end, on this device.</summary>
    public bool IsRead
    {
        get => Settings.GetInt(Folder) == 1;
        set => Settings.SetInt(Folder, value ? 1 : 0);
    }

    /// <summary>The page at which this child left it. 0 is the cover.</summary>
    public int Bookmark
    {
        get => Settings.GetInt(KeyOf("Bookmark"));
        set => Settings.SetInt(KeyOf("Bookmark"), value);
    }

    /// <summary>Up to the bookmark, this child has read by itself.</summary>
    public bool IsReadAlone
    {
        get => Settings.GetInt(KeyOf("ReadAlone")) == 1;
        set => Settings.SetInt(KeyOf("ReadAlone"), value ? 1 : 0);
    }

    string KeyOf(string what) => $"{Folder}{what}{DataSystem.ChildID}";
}

/// <summary>Which books there are.</summary>
public static class BookTable
{
    const string Name = "WorldStoryBooks";

    /// <summary>
    /// Those of the child's own world first. What lies nowhere is left out, and so is a world or book that cannot be made
    /// out.
    /// </summary>
    public static IReadOnlyList<ListedBook> Read(string world) =>
        [
            .. GameTables
                .Read(Name)
                .OfType<JsonObject>()
                .OrderByDescending(row => row.Text("worldName") == world)
                .SelectMany(BooksOf)
                // The folder becomes a path and part of an address.
                .Where(book => Folders.IsPlainName(book.Folder))
                .DistinctBy(book => book.Folder)
                .Where(book => StoryBook.IsHere(book) || GameSettings.Current.NamedServer != ""),
        ];

    static IEnumerable<ListedBook> BooksOf(JsonObject row)
    {
        var names = Texts(row, "storybookname").ToList();
        return Texts(row, "storybook")
            .Select((id, place) => new ListedBook(row.Text("worldName"), id, names.ElementAtOrDefault(place) ?? ""));
    }

    static IEnumerable<string> Texts(JsonObject row, string column) =>
        (row[column] as JsonArray)?.Select(text => $"{text}") ?? [];
}
