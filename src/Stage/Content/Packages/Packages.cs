namespace Corvanta.Stage;

/// <summary>
/// Content by label. All that came with the game is in place from the start; a server's catalogue may ask for more,
/// or for newer. A key is a label, a scene's name or an address.
/// </summary>
public static class Packages
{
    const int DiskBlock = 4096;

    /// <summary>The shipped one, until another is loaded.</summary>
    public static Catalogue Catalogue => Theatre.Keep<State>().Catalogue ?? Catalogue.Shipped;

    /// <summary>Each package is there, if only in an older edition. Then nobody need wait for a newer one.</summary>
    public static bool ArePlayable =>
        Catalogue.Packages.All(package =>
            Catalogue.Shipped.Named(package.Name) != null
            || Array.Exists(Depot.Installed, each => each.Package.Name == package.Name)
        );

    /// <summary>Holds one folder for each downloaded package.</summary>
    public static string CacheFolder => Depot.Folder;

    static Depot Depot => Theatre.Current.Depot;

    /// <summary>Has a worker read what is shipped and what is downloaded, so that the first question costs no frame.</summary>
    public static Task Prepare() => Workers.Run(() => (Catalogue.Shipped, Depot.Installed));

    /// <summary>Deletes what was downloaded and has been damaged since. The shipped edition plays in its place.</summary>
    public static Task Check() => Workers.Run(() => Depot.Remove(each => !each.IsAsDownloaded()));

    /// <summary>Puts a server's catalogue in force. If it is refused, a warning says why and all stays as it was.</summary>
    /// <param name="link">Where the file was fetched from: its packages lie beside it.</param>
    public static async Task<bool> LoadCatalogue(string file, string link)
    {
        try
        {
            var catalogue = await Workers.Run(() => Catalogue.Read(Files.ReadText(file) ?? ""));
            await Workers.Run(() => Depot.Tidy(catalogue));
            var state = Theatre.Keep<State>();
            (state.Catalogue, state.Host) = (catalogue, link[..(link.LastIndexOf('/') + 1)]);
            return true;
        }
        catch (Exception error) when (error is InvalidDataException || Files.IsDiskTrouble(error))
        {
            Log.Warning($"The content catalogue is refused. {error.Message}");
            return false;
        }
    }

    /// <summary>The addresses of a label that are on this machine, in order. None if no package has that label.</summary>
    public static Task<List<string>?> AddressesOf(string label)
    {
        var catalogue = Catalogue;
        var packages = catalogue.Packages.Where(package => package.Labels.Contains(label)).ToList();
        return Workers.Run(() => packages.Count == 0 ? null : Gather(packages, catalogue));
    }

    /// <summary>What is still to be downloaded. Above 0 for as long as one of its packages is not in place.</summary>
    public static long MissingBytes(string key) => Missing([key]).Sum(BytesToCome);

    /// <summary>How many bytes must be freed on the disk before all these can be downloaded and unpacked.</summary>
    public static long RoomLacking(params IEnumerable<string> keys) => RoomLacking(Missing(keys));

    /// <summary>Fetches what is missing of it, and goes on where an earlier download broke off.</summary>
    public static PackageDownload Download(string key)
    {
        var state = Theatre.Keep<State>();
        var download = new PackageDownload(Catalogue.For(key), Catalogue, state.Host, state.Latest);
        state.Latest = download.Work;
        download.Work.Forget();
        return download;
    }

    /// <summary>Deletes what was downloaded of it. What is shipped stays, and plays again.</summary>
    public static Task Clear(string key)
    {
        var names = Catalogue.For(key).ConvertAll(package => package.Name);
        return Workers.Run(() => Depot.Remove(each => names.Contains(each.Package.Name)));
    }

    /// <summary>Deletes those of these package folders that are damaged. Any other path is left alone.</summary>
    public static Task ClearDamaged(IReadOnlyCollection<string> folders) =>
        Workers.Run(() => Depot.Remove(each => folders.Contains(each.Folder) && !each.IsWhole));

    /// <summary>Deletes all of <see cref="Folders.Downloads"/>: nothing else, and nothing that cannot come again.</summary>
    public static Task ClearAll() =>
        Workers.Run(() =>
        {
            Depot.Remove(_ => true);
            Files.Delete(Folders.Downloads);
        });

    internal static long BytesToCome(Package package) => Math.Max(1, package.Size - Depot.Arrived(package));

    // While a package is unpacked it is there twice, and every file is rounded up to a block.
    internal static long RoomLacking(List<Package> missing)
    {
        if (missing.Count == 0)
            return 0;
        var wanted = missing.Sum(package => BytesToCome(package) + (long)DiskBlock * package.FileCount);
        return Math.Max(0, wanted + missing.Max(package => package.Size) - Files.FreeBytes);
    }

    static List<Package> Missing(IEnumerable<string> keys) =>
        [.. keys.SelectMany(Catalogue.For).Distinct().Where(package => !Depot.Has(package))];

    static List<string> Gather(List<Package> packages, Catalogue catalogue) =>
        [
            .. packages
                .SelectMany(package =>
                    Array.Find(Depot.Installed, each => each.Package.Name == package.Name)?.Addresses
                    ?? package
                        .Holds.SelectMany(ContentFolder.Shipped)
                        .Where(address => catalogue.HolderOf(address) == package)
                )
                .Distinct()
                .Order(StringComparer.Ordinal),
        ];

    sealed class State
    {
        public Catalogue? Catalogue { get; set; }

        public string Host { get; set; } = "";

        public Task Latest { get; set; } = Task.CompletedTask;
    }
}
