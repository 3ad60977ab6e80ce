namespace Corvanta.Stage;

/// <summary>Content that is downloaded, checked and replaced as one.</summary>
public sealed record Package
{
    public string Name { get; init; } = "";

    public IReadOnlyList<string> Labels { get; init; } = [];

    /// <summary>Beginnings of addresses. An address belongs to the package with the longest one that fits.</summary>
    public IReadOnlyList<string> Holds { get; init; } = [];

    /// <summary>The scenes that play its content.</summary>
    public IReadOnlyList<string> Scenes { get; init; } = [];

    /// <summary>Of the download, in bytes.</summary>
    public long Size { get; init; }

    public int FileCount { get; init; }

    /// <summary>SHA-256 of the download, in lower-case hexadecimal digits.</summary>
    public string Hash { get; init; } = "";

    /// <summary>Tells this state of its content from all others: the name of its download and of its folder.</summary>
    internal string Edition => $"{Name}-{Hash}";

    public override string ToString() => Name;
}
