using System.IO.Compression;

namespace Corvanta;

/// <summary>Packs the game's own files for somebody else's eyes: the <see cref="Blotter"/> has been over them.</summary>
public static class Zipper
{
    /// <summary>Of those that exist and can be read, by their places in the data folder; none if there are none.</summary>
    public static Task<byte[]?> Zip(IEnumerable<string> files)
    {
        var (blotter, folder) = (new Blotter(), Folders.Data);
        return Workers.Run(() => Pack(files.Where(File.Exists), folder, blotter));
    }

    /// <summary>Writes the archive, if there is one, and answers whether it is there.</summary>
    public static async Task<bool> Zip(IEnumerable<string> files, string archive) =>
        await Zip(files) is { } bytes && await Files.Save(archive, bytes);

    static byte[]? Pack(IEnumerable<string> files, string folder, Blotter blotter)
    {
        using var bytes = new MemoryStream();
        var count = 0;
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
            foreach (var file in files)
                try
                {
                    var clean = blotter.Clean(File.ReadAllBytes(file));
                    var name = Path.GetRelativePath(folder, file).Replace('\\', '/');
                    using var entry = archive.CreateEntry(name, CompressionLevel.Fastest).Open();
                    entry.Write(clean);
                    count++;
                }
                catch (Exception error) when (Files.IsDiskTrouble(error))
                {
                    // A file that is being saved must not cost the others.
                }
        return count == 0 ? null : bytes.ToArray();
    }
}
