using System.Text.Json.Serialization;

namespace Corvanta.Dovodizudud.Addressables;

/// <summary>The package folders that the download screen has added, as full paths.</summary>
public sealed class VadavizezasAddressablesCacheTracker
{
    [JsonInclude]
    List<string> _vadavizezasAddressablePaths = [];

    public void AddRange(IEnumerable<string> paths) => _vadavizezasAddressablePaths = [.. Paths.Union(paths)];

    [JsonIgnore]
    public IReadOnlyList<string> Paths => _vadavizezasAddressablePaths ?? [];

    public IEnumerator<string> GetEnumerator() => Paths.GetEnumerator();
}
