using System.Text.RegularExpressions;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>
/// Where a fetched book lies: "Icon" with its cover, "Images" and "Audio" with a numbered file for each page, "Csv" with
/// its texts. A folder of that name is always a whole book.
/// </summary>
static class BookFolder
{
    const long LargestBook = 200L << 20;

    static string Shelf => Path.Combine(Folders.Data, "ResourceDirectory", "StoryBook");

    public static string PathOf(string book) => Folders.Inside(Shelf, book);

    /// <summary>At a glance: whatever stands on the shelf has been found whole.</summary>
    public static bool IsHere(string book) => Directory.Exists(PathOf(book));

    public static bool IsWhole(string book) => WhatIsMissingIn(PathOf(book)) == null;

    /// <summary>As it stands on the shelf; none if the book isn't here.</summary>
    public static string? Cover(string book) => Files.List(Path.Combine(PathOf(book), "Icon")).FirstOrDefault();

    /// <summary>For a drawing of the child's own: one page or two, or none.</summary>
    public static string[] Sheets(string book) =>
        [
            .. Files
                .List(Path.Combine(PathOf(book), "OfflineActivity"))
                .Where(file => file.EndsWith(".jpg", StringComparison.OrdinalIgnoreCase))
                .OrderBy(NumberOf),
        ];

    /// <summary>In the order of the pages.</summary>
    public static IReadOnlyList<string> Pictures(string path) => Numbered(path, "Images", [".jpg"]);

    /// <inheritdoc cref="Pictures"/>
    public static IReadOnlyList<string> Narrations(string path) => Numbered(path, "Audio", [".mp3", ".ogg"]);

    public static string? Table(string path) => Files.List(Path.Combine(path, "Csv")).LastOrDefault();

    /// <summary>
    /// Unpacks an archive beside the shelf, and puts it there only if it is a whole book. It takes time: call it on a worker.
    /// </summary>
    /// <exception cref="InvalidDataException">It is damaged, or something is missing.</exception>
    public static void Unpack(string archive, string book)
    {
        var (path, unfinished) = (PathOf(book), PathOf($"{book}.new"));
        Files.Delete(unfinished);
        try
        {
            Zip.Unpack(archive, unfinished, LargestBook);
            if (WhatIsMissingIn(unfinished) is { } missing)
                throw new InvalidDataException($"It has no {missing}.");
            Files.Delete(path);
            Directory.Move(unfinished, path);
        }
        finally
        {
            Files.Delete(unfinished);
        }
    }

    static string? WhatIsMissingIn(string path) =>
        Files.List(Path.Combine(path, "Icon")).Length == 0 ? "cover"
        : Narrations(path).Count < 2 ? "narration"
        : Pictures(path).Count < Narrations(path).Count ? "picture for each page"
        : Table(path) == null ? "text"
        : null;

    // Up to the first number that is missing.
    static List<string> Numbered(string path, string folder, string[] endings)
    {
        var files = Files
            .List(Path.Combine(path, folder))
            .Where(file => endings.Contains(Path.GetExtension(file), StringComparer.OrdinalIgnoreCase))
            .ToLookup(NumberOf);
        return [.. Enumerable.Range(1, files.Count).TakeWhile(files.Contains).Select(number => files[number].First())];
    }

    // The last one in its name, as in "L1_P7".
    static int NumberOf(string file) =>
        int.TryParse(
            Regex.Match(Path.GetFileNameWithoutExtension(file), @"\d+", RegexOptions.RightToLeft).Value,
            out var number
        )
            ? number
            : 0;
}
