namespace Corvanta.Core;

/// <summary>The tables from which the classic games take their questions.</summary>
public static class GameTables
{
    /// <summary>As the content host has sent it last, or else as it came with the game.</summary>
    /// <param name="name">As in <see cref="Constants.TABLE_NAME"/> and <see cref="Constants.WORD_TABLE_NAME"/>.</param>
    public static string Read(string name) =>
        Files.ReadText(Folders.Inside(Folders.Data, $"{name}.txt"))
        ?? File.ReadAllText(
            ContentFolder.PathOf($"GameTables/{(name == Constants.WORD_TABLE_NAME ? $"{name}_{Accent}" : name)}.json")
        );

    /// <summary>"US", "GB" or "AU": each has a word table of its own.</summary>
    internal static string Accent =>
        ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.User?.accent is { Length: 2 } accent
            ? accent.ToUpperInvariant()
            : "US";
}
