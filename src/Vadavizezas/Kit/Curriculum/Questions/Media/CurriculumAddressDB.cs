namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The index of all sounds and pictures of the curriculum, which the build writes.</summary>
public sealed class CurriculumAddressDB
{
    /// <summary>With their endings.</summary>
    public List<string> Addresses = [];

    Dictionary<string, string>? addressCache;

    /// <param name="path">An address without its ending, in any letter case.</param>
    public (bool found, string? address) CurriculumExists(string path) =>
        (ByPath().TryGetValue(path, out var address), address);

    internal IEnumerable<string> Below(string folder)
    {
        var beginning = folder + "/";
        return Addresses.Where(address => address.StartsWith(beginning, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Made when it is first asked for, which belongs on a worker.</summary>
    internal Dictionary<string, string> ByPath()
    {
        if (addressCache != null)
            return addressCache;
        addressCache = new(Addresses.Count, StringComparer.OrdinalIgnoreCase);
        foreach (var address in Addresses)
            addressCache[Path.ChangeExtension(address, null)] = address;
        return addressCache;
    }
}
