namespace Corvanta.Look;

/// <summary>
/// Remembers the keys of a build's sheets beside the sheets themselves, so that only the first start after a build has to
/// look for them in its code.
/// </summary>
sealed class KeyBook(string folder)
{
    readonly string path = Path.Combine(folder, $"{Build}.keys");

    /// <summary>Another one after each change of the program.</summary>
    public static string Build { get; } = NameOfBuild();

    public string KeyOf(Sheet sheet)
    {
        var face = SheetKey.FaceOf(sheet);
        if (Find(face) is { } known)
            return known;
        var key = SheetKey.Of(sheet);
        Write($"{face} {key}\n");
        return key;
    }

    string? Find(string face)
    {
        string? found = null;
        if (File.Exists(path))
            SheetCache.Try(() =>
                found = File.ReadLines(path).FirstOrDefault(line => line.Length == 33 && line.StartsWith(face))?[17..]
            );
        return found;
    }

    // Whoever finds the book in another's hands leaves his line out; it is written at the next start.
    void Write(string line) =>
        SheetCache.Try(() =>
        {
            Directory.CreateDirectory(folder);
            File.AppendAllText(path, line);
        });

    static string NameOfBuild()
    {
        var name = new Fingerprint();
        foreach (var file in new DirectoryInfo(AppContext.BaseDirectory).GetFiles("*.dll").OrderBy(file => file.Name))
        {
            name.Add(file.Name);
            name.Add((ulong)file.Length);
            name.Add((ulong)file.LastWriteTimeUtc.Ticks);
        }
        return name.ToString();
    }
}
