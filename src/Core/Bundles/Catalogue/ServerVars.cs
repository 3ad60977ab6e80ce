/*
 * Glues the address together without separators, so ContentHost must bring its own trailing slash.
 */
namespace Corvanta.ServerSystem;

/// <summary>Where content is published.</summary>
public static class ServerVars
{
    public static string GetCatalogLink() =>
        $"{GameSettings.Current.ContentHost}Live/{GameSettings.Current.ContentBuild}/3.0.0_final/Android{Literals.CatalogFileNameLocal}";
}
