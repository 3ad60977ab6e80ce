namespace Corvanta.Stage;

/// <summary>The read-only folder with everything the game plays that is not code.</summary>
public static class ContentFolder
{
    /// <summary>"content" beside the program, or in the nearest folder above it: a build plays from its checkout.</summary>
    public static string Root { get; } = Locate();

    /// <summary>Where the build leaves the catalogue of <see cref="Root"/> and the indexes of its packages.</summary>
    public static string Packed { get; } = Path.GetFullPath("../artifacts/packages", Root);

    /// <summary>
    /// Where the file with this address lies, as in "Fonts/Andika-Bold.ttf": in a package that this theatre has
    /// downloaded, or else here.
    /// </summary>
    public static string PathOf(string address) =>
        Theatre.CurrentOrNone?.Depot.Find(address) ?? Path.Combine(Root, address);

    /// <summary>The addresses in <see cref="Root"/> that begin so.</summary>
    internal static IEnumerable<string> Shipped(string beginning)
    {
        var above = beginning[..Math.Max(0, beginning.LastIndexOf('/'))];
        var folder = Path.Combine(Root, above);
        if ((above != "" && !PackageIndex.IsAddress(above)) || !Directory.Exists(folder))
            return [];
        return Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => file[(Root.Length + 1)..].Replace('\\', '/'))
            .Where(address => address.StartsWith(beginning, StringComparison.Ordinal));
    }

    static string Locate()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "Fonts")))
                return Path.Combine(folder.FullName, "content");
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
