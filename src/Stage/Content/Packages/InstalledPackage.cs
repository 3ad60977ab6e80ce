using System.Security.Cryptography;
using System.Text.Json;

namespace Corvanta.Stage;

/// <summary>A downloaded package, unpacked into a folder of its own. All of this takes time: it is for workers.</summary>
sealed class InstalledPackage(string folder, Package package, List<PackageIndex.Entry> entries)
{
    // No address begins with a dot, so no package can bring these itself.
    const string IndexName = ".index";
    const string ReceiptName = ".receipt";

    public string Folder => folder;

    public Package Package => package;

    public HashSet<string> Addresses { get; } = [.. entries.Select(entry => entry.Address)];

    /// <summary>False after a pulled plug, or when somebody has tidied the folder.</summary>
    public bool IsWhole =>
        entries.TrueForAll(entry =>
            new FileInfo(PathOf(entry.Address)) is { Exists: true } file && file.Length == entry.Size
        );

    /// <summary>Reads every byte, since a pulled plug can leave files of the right size with nothing in them.</summary>
    public bool IsAsDownloaded()
    {
        if (!IsWhole)
            return false;
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var name in entries.Select(entry => entry.Address).Prepend(IndexName))
            hash.AppendData(File.ReadAllBytes(PathOf(name)));
        return Convert.ToHexStringLower(hash.GetHashAndReset()) == package.Hash;
    }

    /// <summary>None if the folder holds no package, or one from before the game itself brought other content.</summary>
    public static InstalledPackage? Open(string folder)
    {
        try
        {
            var receipt = GeneralJson.Read<Receipt>(File.ReadAllText(Path.Combine(folder, ReceiptName)));
            if (receipt?.Package is not { } package || receipt != Receipt.For(package))
                return null;
            using var index = File.OpenRead(Path.Combine(folder, IndexName));
            return new InstalledPackage(folder, package, PackageIndex.Read(index, package.FileCount));
        }
        catch (Exception error) when (error is JsonException or InvalidDataException || Files.IsDiskTrouble(error))
        {
            return null;
        }
    }

    /// <summary>Checks a download, unpacks it into a draft folder and renames that: it is all there or not at all.</summary>
    /// <exception cref="InvalidDataException">It is not what the catalogue says.</exception>
    public static InstalledPackage Unpack(string download, Package package, Catalogue catalogue, string folder)
    {
        using var stream = File.OpenRead(download);
        if (Convert.ToHexStringLower(SHA256.HashData(stream)) != package.Hash)
            throw new InvalidDataException("It does not match its hash.");
        stream.Position = 0;
        var entries = PackageIndex.Read(stream, package.FileCount);
        Check(entries, stream.Length - stream.Position, package, catalogue);

        var draft = download + ".unpacked";
        try
        {
            Erase(draft);
            Spread(stream, entries, draft);
            File.WriteAllText(Path.Combine(draft, ReceiptName), GeneralJson.Write(Receipt.For(package)));
            Erase(folder);
            Directory.CreateDirectory(Path.GetDirectoryName(folder)!);
            Directory.Move(draft, folder);
        }
        finally
        {
            Erase(draft);
        }
        return new InstalledPackage(folder, package, entries);
    }

    public static void Erase(string folder)
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    public string PathOf(string address) => Path.Combine(folder, address);

    static void Check(List<PackageIndex.Entry> entries, long bytes, Package package, Catalogue catalogue)
    {
        if (entries.Sum(entry => (decimal)entry.Size) != bytes)
            throw new InvalidDataException("Its files are not as large as it says.");
        if (entries.Exists(entry => catalogue.HolderOf(entry.Address) != package))
            throw new InvalidDataException("It holds a file that is not its own.");
        var places = entries.Select(entry => entry.Address).ToHashSet(StringComparer.OrdinalIgnoreCase);
        if (places.Count < entries.Count || places.SelectMany(FoldersAbove).Any(places.Contains))
            throw new InvalidDataException("It puts two things in one place.");
    }

    static IEnumerable<string> FoldersAbove(string address) =>
        address.Index().Where(each => each.Item == '/').Select(slash => address[..slash.Index]);

    static void Spread(FileStream stream, List<PackageIndex.Entry> entries, string folder)
    {
        var buffer = new byte[1 << 16];
        var indexLength = stream.Position;
        stream.Position = 0;
        foreach (var (address, size) in entries.Prepend(new(IndexName, indexLength)))
        {
            var path = Path.Combine(folder, address);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using var file = File.Create(path);
            for (var left = size; left > 0; left -= buffer.Length)
            {
                var part = buffer.AsSpan(0, (int)Math.Min(left, buffer.Length));
                stream.ReadExactly(part);
                file.Write(part);
            }
        }
    }

    /// <param name="Replaces">The hash of the shipped package that it was downloaded in place of.</param>
    sealed record Receipt(Package Package, string Replaces)
    {
        public static Receipt For(Package package) => new(package, Catalogue.Shipped.Named(package.Name)?.Hash ?? "");
    }
}
