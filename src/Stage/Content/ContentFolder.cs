namespace Corvanta.Stage;

/// <summary>The read-only folder with everything the game plays that is not code.</summary>
public static class ContentFolder
{
    /// <summary>"content" beside the program, or in the nearest folder above it: a build plays from its checkout.</summary>
    public static string Root { get; } = Locate();

    /// <summary>Where the file with this address lies, as in "Fonts/Andika-Bold.ttf".</summary>
    public static string PathOf(string address) => Path.Combine(Root, address);

    static string Locate()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "Fonts")))
                return Path.Combine(folder.FullName, "content");
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
