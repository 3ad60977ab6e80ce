namespace Zadarid.Managers.GameTable;

/// <summary>A table's file on the device, without ".txt", and its path below the host's version folder.</summary>
public sealed record GameTableData(string Name, string UrlSuffix);

/// <inheritdoc cref="IGameTableManager"/>
public sealed class GameTableManager : IGameTableManager
{
    const string VersionKey = "GameTableVersion";
    const string AccentKey = "GameTableAccent";

    Task latest = Task.CompletedTask;

    /// <summary>"US", "GB" or "AU": each has a word table of its own.</summary>
    public static string Accent =>
        Accents.Current switch
        {
            Corvanta.Kit.Accent.British => "GB",
            Corvanta.Kit.Accent.Australian => "AU",
            _ => "US",
        };

    // In turn, so that the tables of two accents never end up mixed.
    public Task FetchTables() => latest = FetchAfter(latest);

    static async Task FetchAfter(Task earlier)
    {
        await Task.WhenAny(earlier);
        var modules = ModuleRegistry.Instance;
        var version = modules.GetModule<IAwsConfigService>().GetGameTablesVersion();
        var accent = Accent;
        if (string.IsNullOrEmpty(version) || AreTablesCorrectVersion(version, accent))
            return;
        foreach (var table in Tables(accent))
            if (!await Download(table, version))
                return;
        Settings.SetText(VersionKey, version);
        Settings.SetText(AccentKey, accent);
    }

    static bool AreTablesCorrectVersion(string version, string accent) =>
        Settings.GetText(VersionKey) == version && Settings.GetText(AccentKey) == accent;

    static GameTableData[] Tables(string accent) =>
        [
            new("Asset", "/Asset.txt"),
            new("WrittenToSemantics_V3", "/WrittenToSemantics_V3.txt"),
            new("Words", $"/Words_{accent}.txt"),
            new("WorldStoryBooks", "/WorldStoryBooks.txt"),
            new("ScienceCategoryWordPairs", "/ScienceCategoryWordPairs.txt"),
        ];

    static async Task<bool> Download(GameTableData table, string version)
    {
        var text = await ModuleRegistry
            .Instance.GetModule<ITextFileDownloadService>()
            .FetchText($"{GameSettings.Current.ContentHost}GameTables/Version{version}{table.UrlSuffix}");
        if (string.IsNullOrEmpty(text))
        {
            Log.Info($"The table {table.Name} of version {version} is not to be had.");
            return false;
        }
        // From here on the files are of no one version, until all have come.
        Settings.Delete(VersionKey);
        return await Files.Save(Path.Combine(Folders.Data, $"{table.Name}.txt"), text);
    }
}
