namespace Corvanta.Stage;

/// <summary>A theatre's downloaded packages, at most one of each name. Any thread may ask it.</summary>
sealed class Depot(string downloads)
{
    readonly Lock turn = new();
    volatile InstalledPackage[]? installed;

    /// <summary>Each package has one folder in it.</summary>
    public string Folder { get; } = Path.Combine(downloads, "Packages");

    /// <summary>Downloads that have been begun.</summary>
    public string Arrivals { get; } = Path.Combine(downloads, "Arriving");

    public InstalledPackage[] Installed => installed ?? Change(all => all);

    /// <summary>None if no downloaded package has that address.</summary>
    public string? Find(string address)
    {
        foreach (var each in Installed)
            if (each.Addresses.Contains(address))
                return each.PathOf(address);
        return null;
    }

    public bool Has(Package package) =>
        IsShipped(package) || Array.Exists(Installed, each => each.Package.Edition == package.Edition);

    public string ArrivalOf(Package package) => Path.Combine(Arrivals, package.Edition);

    /// <summary>How much of it an earlier download has left.</summary>
    public long Arrived(Package package) =>
        new FileInfo(ArrivalOf(package)) is { Exists: true } file ? Math.Min(file.Length, package.Size) : 0;

    /// <summary>Puts a finished download in the place of its earlier edition.</summary>
    /// <exception cref="InvalidDataException">It is refused, and thrown away.</exception>
    public void Install(Package package, Catalogue catalogue)
    {
        var arrival = ArrivalOf(package);
        try
        {
            var fresh = InstalledPackage.Unpack(arrival, package, catalogue, Path.Combine(Folder, package.Edition));
            Change(all => [fresh, .. all.Where(each => each.Package.Name != package.Name)]);
            File.Delete(arrival);
        }
        catch (InvalidDataException)
        {
            File.Delete(arrival);
            throw;
        }
    }

    /// <summary>Clears away what is damaged, and what this catalogue has no more use for.</summary>
    public void Tidy(Catalogue catalogue)
    {
        Remove(each => catalogue.Named(each.Package.Name) is not { } wanted || IsShipped(wanted) || !each.IsWhole);
        var awaited = catalogue.Packages.Where(package => !Has(package)).Select(ArrivalOf).ToList();
        if (Directory.Exists(Arrivals))
            foreach (var path in Directory.GetFileSystemEntries(Arrivals))
                if (!awaited.Exists(path.StartsWith))
                    Files.Delete(path);
    }

    public void Remove(Predicate<InstalledPackage> goes)
    {
        var going = Array.FindAll(Installed, goes);
        Change(all => [.. all.Except(going)]);
    }

    static bool IsShipped(Package package) => Catalogue.Shipped.Named(package.Name)?.Hash == package.Hash;

    // The new list is in force before the first file goes, so nobody is sent to a folder that is being deleted.
    InstalledPackage[] Change(Func<InstalledPackage[], InstalledPackage[]> change)
    {
        lock (turn)
        {
            var before = installed ?? Survey();
            var after = installed = change(before);
            foreach (var gone in before.Select(each => each.Folder).Except(after.Select(each => each.Folder)))
                Erase(gone);
            return after;
        }
    }

    InstalledPackage[] Survey()
    {
        List<InstalledPackage> found = [];
        var folders = Directory.Exists(Folder) ? Directory.GetDirectories(Folder) : [];
        foreach (var folder in folders.OrderByDescending(Directory.GetLastWriteTimeUtc))
            if (
                InstalledPackage.Open(folder) is { } each
                && !found.Exists(newer => newer.Package.Name == each.Package.Name)
            )
                found.Add(each);
            else
                Erase(folder);
        return [.. found];
    }

    static void Erase(string folder)
    {
        try
        {
            InstalledPackage.Erase(folder);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Warning($"The package {Path.GetFileName(folder)} cannot be cleared away. {error.Message}");
        }
    }
}
