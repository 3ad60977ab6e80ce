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

    /// <summary>
    /// Whoever has signed up anew has another id. What its children have painted lies in a folder of the old one, and comes
    /// along with them.
    /// </summary>
    internal static void BringAlong(string parentId, IEnumerable<string> children)
    {
        var (data, home) = (new DirectoryInfo(Folders.Data), Folders.Inside(Folders.Data, parentId));
        if (!data.Exists || Directory.Exists(home))
            return;
        var old = data.EnumerateDirectories()
            .FirstOrDefault(folder => IsId(folder.Name) && ChildrenOf(folder.Name).Intersect(children).Any());
        try
        {
            old?.MoveTo(home);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Warning($"The children's photos and paintings stay where they were. {error.Message}");
        }
    }

    /// <summary>Answers whether all of it has gone. On Windows, what another program shows can't.</summary>
    /// <param name="leavers">Their ids, and the parent's address.</param>
    internal static async Task<bool> Delete(string[] leavers)
    {
        foreach (var leaver in leavers)
            Guard.Raise(Theatre.Keep<State>().Deleted, leaver);
        var ids = Array.FindAll(leavers, IsId);
        if (ids.Length == 0)
            return true;
        LoginSecrets.Forget(ids);
        // The family may have begun alone, and have moved.
        var forget = GameSettings.Current.NamedServer == "" ? null : StartUp.ForgetInside;
        // The paintings of years take a while.
        if (!await Workers.Run(() => DeleteFiles(ids) & TryTo(() => forget?.Invoke(ids), "the back end inside")))
            return false;
        foreach (var key in Settings.Keys.Where(key => ids.Any((key + Settings.GetText(key)).Contains)))
            Settings.Delete(key);
        foreach (var key in ProtectedStore.Keys.Where(key => ids.Any(key.Contains)))
            ProtectedStore.Delete(key);
        return true;
    }

    // What lies in a folder has an id in its path, or is nobody's. Only what lies loose has to be read, and that is little.
    static bool DeleteFiles(string[] ids)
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
        return found
            .Union(loose)
            .Where(path => ids.Any(path.Contains) || loose.Contains(path) && SpeaksOf(ids, path))
            .Select(path => TryTo(() => Files.Delete(path), Path.GetFileName(path)))
            .ToList()
            .TrueForAll(hasGone => hasGone);
    }

    static bool TryTo(Action delete, string what)
    {
        try
        {
            delete();
            return true;
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Log.Warning($"{what} still holds something of somebody who was deleted. {error.Message}");
            return false;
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
