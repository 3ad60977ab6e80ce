namespace Mirolune.GlobalConfig;

/// <summary>Configuration records by their exact class and an id; the default has the empty id.</summary>
public interface IGlobalConfigProvider
{
    /// <summary>None if no record of this class was ever registered.</summary>
    /// <exception cref="KeyNotFoundException">There are some, but none with this id.</exception>
    T? GetConfig<T>(string id = "")
        where T : GlobalConfig;

    /// <summary>Without an id it is filed under its own. It replaces what was there.</summary>
    void RegisterConfig(GlobalConfig config, string? id = null);
}
