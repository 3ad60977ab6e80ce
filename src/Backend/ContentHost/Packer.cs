using System.IO.Enumeration;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Corvanta.Backend.ContentHost;

/// <summary>
/// Makes the catalogue of a content folder by its table "Packages.json", and the index of each package; and first, in the
/// content folder itself, the lists of files that the table asks for. No file is copied, and only packages in which
/// something has changed are read. The same content gives the same bytes.
/// </summary>
public static class Packer
{
    const string CatalogueName = "catalog_0.3.json";

    public static void Pack(string content, string output)
    {
        var catalogue = JsonNode.Parse(File.ReadAllText(Path.Join(content, "Packages.json")))!;
        WriteLists(catalogue.AsObject(), content);
        var packages = catalogue["packages"]!.AsArray().Select(package => package!).ToList();
        var holders = packages
            .SelectMany(package => package["holds"]!.AsArray().Select(each => (Beginning: (string)each!, package)))
            .OrderByDescending(holder => holder.Beginning.Length)
            .ToList();
        var filesOf = Survey(content)
            .ToLookup(file =>
                holders.Find(holder => file.Address.StartsWith(holder.Beginning, StringComparison.Ordinal)).package
            );

        Directory.CreateDirectory(output);
        var indexes = packages.ConvertAll(package => PackOne(package, [.. filesOf[package]], content, output));
        Write(Path.Join(output, CatalogueName), Encoding.UTF8.GetBytes(catalogue.ToJsonString()));
        foreach (var stale in Directory.GetFiles(output, "*.index").Except(indexes))
            File.Delete(stale);
    }

    static void WriteLists(JsonObject catalogue, string content)
    {
        catalogue.Remove("lists", out var lists);
        foreach (var (name, folders) in lists?.AsObject() ?? [])
        {
            var addresses = folders!
                .AsArray()
                .SelectMany(folder =>
                    Survey(Path.Join(content, $"{folder}")).Select(file => $"{folder}/{file.Address}")
                )
                .Order(StringComparer.Ordinal);
            Write(Path.Join(content, name), JsonSerializer.SerializeToUtf8Bytes(new { Addresses = addresses }));
        }
    }

    // Adds size and hash to the table's entry, and answers the path of the index.
    static string PackOne(JsonNode package, List<ContentFile> files, string content, string output)
    {
        files.Sort((one, other) => string.CompareOrdinal(one.Address, other.Address));
        var index = PackageStream.IndexOf(files.Select(file => (file.Address, file.Size)));
        var hash = Hash(index, files, content, memo: Path.Join(output, $".{package["name"]}.hash"));
        package["size"] = index.Length + files.Sum(file => file.Size);
        package["fileCount"] = files.Count;
        package["hash"] = hash;
        var path = Path.Join(output, $"{package["name"]}-{hash}.index");
        Write(path, index);
        return path;
    }

    static string Hash(byte[] index, List<ContentFile> files, string content, string memo)
    {
        var stamp = Convert.ToHexString(
            SHA256.HashData([.. index, .. files.SelectMany(file => BitConverter.GetBytes(file.Written))])
        );
        if (File.Exists(memo) && File.ReadAllText(memo).Split(' ') is [var then, var known] && then == stamp)
            return known;
        using var stream = new BufferedStream(new PackageStream(index, content), 1 << 16);
        var hash = Convert.ToHexStringLower(SHA256.HashData(stream));
        Write(memo, Encoding.UTF8.GetBytes($"{stamp} {hash}"));
        return hash;
    }

    // A link could lead anywhere, so it is passed over like a hidden file.
    static FileSystemEnumerable<ContentFile> Survey(string content) =>
        new(
            content,
            (ref entry) =>
                new ContentFile(
                    Path.Join(entry.Directory[entry.RootDirectory.Length..], entry.FileName)
                        .Replace('\\', '/')
                        .TrimStart('/'),
                    entry.Length,
                    entry.LastWriteTimeUtc.UtcTicks
                ),
            new() { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint }
        )
        {
            ShouldIncludePredicate = (ref entry) => !entry.IsDirectory && entry.FileName is not ['.', ..],
            ShouldRecursePredicate = (ref entry) => entry.FileName is not ['.', ..],
        };

    // A game may be running from this folder: what is the same stays untouched, and nothing is ever half there.
    static void Write(string path, byte[] bytes)
    {
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes))
            return;
        var draft = $"{path}.{Environment.ProcessId}";
        File.WriteAllBytes(draft, bytes);
        File.Move(draft, path, overwrite: true);
    }

    sealed record ContentFile(string Address, long Size, long Written);
}
