using System.Text.Json;
using System.Text.RegularExpressions;

namespace Corvanta.Stage;

/// <summary>Which packages there are, and which content has which label.</summary>
public sealed partial record Catalogue(IReadOnlyList<Package> Packages)
{
    public const string FileName = "catalog_0.3.json";

    const long LargestPackage = 1L << 30;
    const int MostFiles = 100_000;

    static readonly Lazy<Catalogue> shipped = new(ReadShipped);

    /// <summary>What lies in the content folder. Where the build has not packed it, it has no sizes and hashes.</summary>
    public static Catalogue Shipped => shipped.Value;

    /// <summary>Reads one that came from outside.</summary>
    /// <exception cref="InvalidDataException">It is damaged, or says what no catalogue may say.</exception>
    public static Catalogue Read(string json)
    {
        var catalogue = Parse(json);
        if (catalogue.Packages.Select(FaultOf).FirstOrDefault(fault => fault != null) is { } found)
            throw new InvalidDataException(found);
        return catalogue.Packages.DistinctBy(package => package.Name).Count() == catalogue.Packages.Count
            ? catalogue
            : throw new InvalidDataException("It names a package twice.");
    }

    public Package? Named(string name) => Packages.FirstOrDefault(package => package.Name == name);

    public Package? HolderOf(string address)
    {
        (Package? Package, int Fit) best = (null, -1);
        foreach (var package in Packages)
        foreach (var beginning in package.Holds)
            if (beginning.Length > best.Fit && address.StartsWith(beginning, StringComparison.Ordinal))
                best = (package, beginning.Length);
        return best.Package;
    }

    /// <summary>The packages of a label, of a scene or of a file's address; for any other key, none.</summary>
    public List<Package> For(string key)
    {
        var named = Packages.Where(package => package.Labels.Contains(key) || package.Scenes.Contains(key)).ToList();
        return named.Count == 0 && Path.HasExtension(key) && HolderOf(key) is { } holder ? [holder] : named;
    }

    static Catalogue ReadShipped()
    {
        var built = Path.Combine(ContentFolder.Packed, FileName);
        return Parse(File.ReadAllText(File.Exists(built) ? built : Path.Combine(ContentFolder.Root, "Packages.json")));
    }

    static Catalogue Parse(string json)
    {
        try
        {
            return GeneralJson.Read<Catalogue>(json) is { Packages.Count: > 0 } catalogue
                ? catalogue
                : throw new InvalidDataException("It lists no packages.");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException("It is damaged or cut short.", error);
        }
    }

    static string? FaultOf(Package? package) =>
        package is not { Name: not null, Hash: not null, Labels: not null, Holds: not null, Scenes: not null }
        || package.Holds.Contains(null)
            ? "One of its packages is incomplete."
        : !PlainName().IsMatch(package.Name) ? "One of its packages has a name that is unfit for a folder."
        : !Sha256().IsMatch(package.Hash) ? $"Its package \"{package}\" has no hash."
        : package is not { Size: > 0 and <= LargestPackage, FileCount: >= 0 and <= MostFiles }
            ? $"Its package \"{package}\" has a size that cannot be right."
        : null;

    [GeneratedRegex(@"\A[a-z0-9-]{1,40}\z")]
    private static partial Regex PlainName();

    [GeneratedRegex(@"\A[0-9a-f]{64}\z")]
    private static partial Regex Sha256();
}
