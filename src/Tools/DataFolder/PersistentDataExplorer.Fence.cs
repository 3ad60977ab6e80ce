namespace Corvanta;

// What keeps it inside the data folder.
public sealed partial class PersistentDataExplorer
{
    static readonly EnumerationOptions everythingBelow = new()
    {
        RecurseSubdirectories = true,
        AttributesToSkip = FileAttributes.ReparsePoint,
    };

    static void Demand(string path)
    {
        if (!IsInside(path))
            throw new UnauthorizedAccessException("This lies outside the game's data folder.");
    }

    /// <summary>It is there, and neither dots nor a link on the way lead out.</summary>
    static bool IsInside(string path)
    {
        var root = Path.GetFullPath(Folders.Data);
        var place = Path.GetFullPath(path);
        while (place.Length > root.Length && !new FileInfo(place).Attributes.HasFlag(FileAttributes.ReparsePoint))
            place = Path.GetDirectoryName(place)!;
        return place == root;
    }
}
