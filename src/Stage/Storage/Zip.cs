using System.IO.Compression;

namespace Corvanta.Stage;

/// <summary>Unpacks archives that came from outside. It takes time: call it on a worker.</summary>
public static class Zip
{
    /// <summary>Unpacks into a folder, over what is there. Names and sizes are checked before anything is written.</summary>
    /// <exception cref="InvalidDataException">It is damaged, too large, or names a place outside the folder.</exception>
    public static void Unpack(string archivePath, string folder, long mostBytes)
    {
        using var archive = ZipFile.OpenRead(archivePath);
        var files = archive.Entries.Where(entry => entry.FullName is not [.., '/' or '\\']).ToList();
        if (files.Find(entry => !Names(entry).All(Folders.IsPlainName)) is { } stray)
            throw new InvalidDataException($"The archive's entry \"{stray.FullName}\" leads outside its folder.");
        // An entry's stream ends at the length it declares, so a lie about it gains nothing.
        if (files.Sum(entry => (double)(ulong)entry.Length) > mostBytes)
            throw new InvalidDataException($"The archive holds more than the {mostBytes} bytes allowed.");
        foreach (var entry in files)
        {
            var path = Folders.Inside(folder, Names(entry));
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            entry.ExtractToFile(path, overwrite: true);
        }
    }

    static string[] Names(ZipArchiveEntry entry) => entry.FullName.Split('/', '\\');
}
