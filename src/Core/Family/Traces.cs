using Corvanta.Services.DataService;

namespace Corvanta.Core;

/// <summary>
/// All that is kept of children and parents on this device. Nobody has to tell here what it is: whatever bears somebody's
/// id is theirs, and goes with them. Only a record in which others stand too has to listen to <see cref="Deleted"/>.
/// </summary>
public static class Traces
{
    // A shorter word might stand in anybody's file.
    const int ShortestId = 24;

    // They do not say of whom they speak, and nothing reads them.
    static readonly string[] nameless = ["BugReport.txt", "BugReport.zip", "Audio.wav", "protected.txt.damaged"];

    /// <summary>Names a child or a parent who has left, by the id or e-mail address.</summary>
    public static event Action<string> Deleted
    {
        add => Theatre.Keep<State>().Deleted += value;
        remove => Theatre.Keep<State>().Deleted -= value;
    }

    /// <summary>The ids of those who have played here, also if they were deleted on another device.</summary>
    internal static IEnumerable<string> ChildrenOf(string parentId) =>
        new DirectoryInfo(Folders.Inside(Folders.Data, parentId)) is { Exists: true } folder
            ? folder.EnumerateDirectories().Select(child => child.Name).Where(IsId)
            : [];

    /// <param name="leavers">Their ids, and the parent's address.</param>
    internal static async Task Delete(string[] leavers)
    {
        foreach (var leaver in leavers)
            Guard.Raise(Theatre.Keep<State>().Deleted, leaver);
        var ids = Array.FindAll(leavers, IsId);
        if (ids.Length == 0)
            return;
        // The paintings of years take a while.
        await Workers.Run(() => DeleteFiles(ids));
        foreach (var key in Settings.Keys.Where(key => ids.Any((key + Settings.GetText(key)).Contains)))
            Settings.Delete(key);
    }

    // What lies in a folder has an id in its path, or is nobody's. Only what lies loose has to be read, and that is little.
    static void DeleteFiles(string[] ids)
    {
        var all = new EnumerationOptions
        {
            RecurseSubdirectories = true,
            AttributesToSkip = FileAttributes.ReparsePoint,
        };
        string[] loose =
        [
            .. Files.List(Folders.Data),
            .. Files.List(CorvantaStorageModule.Folder, "*.damaged"),
            .. Files.List(Folders.Settings, "*.damaged"),
        ];
        string[] found = Directory.Exists(Folders.Data) ? Directory.GetFileSystemEntries(Folders.Data, "*", all) : [];
        foreach (var path in found.Union(loose))
            try
            {
                if (ids.Any(path.Contains) || loose.Contains(path) && SpeaksOf(ids, path))
                    Files.Delete(path);
            }
            catch (Exception error) when (Files.IsDiskTrouble(error))
            {
                Log.Warning($"{Path.GetFileName(path)} is left of somebody who was deleted. {error.Message}");
            }
    }

    // The events that wait for the server are everybody's, and listen.
    static bool SpeaksOf(string[] ids, string file) =>
        nameless.Contains(Path.GetFileName(file))
        || Path.GetExtension(file) is not (".dat" or ".dta")
            && Files.ReadText(file) is { } text
            && ids.Any(text.Contains);

    static bool IsId(string word) => word.Length >= ShortestId && !word.Contains('@');

    sealed class State
    {
        public Action<string>? Deleted { get; set; }
    }
}
