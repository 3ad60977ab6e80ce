namespace Corvanta.ServerSystem;

/// <summary>The names of the content catalogue.</summary>
public static class Literals
{
    /// <summary>On the device.</summary>
    public const string CatalogFileName = "/catalog.json";

    /// <summary>On the content host.</summary>
    public const string CatalogFileNameLocal = "/catalog_0.3.json";

    public const int BucketIndex = 6;
    public const int VersionIndex = 10;
}
