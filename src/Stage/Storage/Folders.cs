namespace Corvanta.Stage;

/// <summary>Where things are kept between runs. Folders come into being when something is saved in them.</summary>
public static class Folders
{
    /// <summary>The game's own files. A grown-up can have it wiped.</summary>
    public static string Data => Below("Data");

    /// <summary>What can be downloaded again.</summary>
    public static string Downloads => Below("Downloads");

    /// <summary><see cref="Stage.Settings"/> and the <see cref="ProtectedStore"/>: they outlast a wipe.</summary>
    public static string Settings => Below("Settings");

    /// <summary>The database and the outbox of the back end inside the game: they outlast a wipe too.</summary>
    public static string BackEnd => Below("BackEnd");

    /// <summary>Whether a name or id from outside may be used as the name of a file, on any system.</summary>
    public static bool IsPlainName(string? name) =>
        !string.IsNullOrWhiteSpace(name)
        && name != "."
        && !name.Contains("..")
        && !name.Any(letter => char.IsControl(letter) || letter is '/' or '\\' or ':');

    /// <summary>The path of something below a folder, from names that may come from outside.</summary>
    /// <exception cref="ArgumentException">A name would lead somewhere else.</exception>
    public static string Inside(string folder, params string[] names) =>
        names.All(IsPlainName)
            ? Path.Combine([folder, .. names])
            : throw new ArgumentException($"\"{string.Join('/', names)}\" is no name for a file.");

    static string Below(string name) => Path.Combine(Theatre.Current.Options.StateFolder, name);
}
