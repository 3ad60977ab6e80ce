using System.Text;

namespace Corvanta.Stage;

/// <summary>
/// Files that survive a pulled plug: each is written beside its place and then renamed, off the game thread and in
/// the order asked. Reading and deleting see what has been saved before, even if it is still on its way.
/// </summary>
public static class Files
{
    const int ReadOnly = 30;
    const int WindowsWriteProtected = unchecked((int)0x80070013);

    /// <summary>A save has failed, most likely on a full disk. Raised on the game thread, for a notice to the parent.</summary>
    public static event Action<Exception> SaveFailed
    {
        add => Scribe.Failed += value;
        remove => Scribe.Failed -= value;
    }

    /// <summary>
    /// A save finds no room, and is tried once more after this. Raised on the thread that writes, for whoever keeps what can
    /// be made anew.
    /// </summary>
    public static event Action RoomWanted
    {
        add => Scribe.RoomWanted += value;
        remove => Scribe.RoomWanted -= value;
    }

    /// <summary>The file at this path could not be understood. Raised on the game thread, for a notice to the parent.</summary>
    public static event Action<string> FoundDamaged
    {
        add => Scribe.FoundDamaged += value;
        remove => Scribe.FoundDamaged -= value;
    }

    /// <summary>What is left on the disk that holds the state folder.</summary>
    public static long FreeBytes => Scribe.FreeBytes;

    static Scribe Scribe => Theatre.Current.Scribe;

    /// <summary>Answers whether it is on the disk. If not, the old file is as it was, and a warning is logged.</summary>
    public static Task<bool> Save(string path, string text) => Save(path, Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Save(string, string)"/>
    public static Task<bool> Save(string path, byte[] bytes) => Scribe.Save(path, bytes);

    public static bool Exists(string path) => File.Exists(Scribe.Settled(path));

    /// <summary>None if there is no such file.</summary>
    public static byte[]? ReadBytes(string path) => Exists(path) ? File.ReadAllBytes(path) : null;

    /// <inheritdoc cref="ReadBytes"/>
    public static string? ReadText(string path) => Exists(path) ? File.ReadAllText(path) : null;

    /// <summary>
    /// Reads a record. None if there is no file; none too if it cannot be understood, and then the file is set aside
    /// with one warning, so that the next start is clean and nothing is thrown away.
    /// </summary>
    public static T? Read<T>(string path, Func<string, T?> understand)
        where T : class
    {
        try
        {
            return ReadText(path) is { } text ? understand(text) ?? throw new FormatException("It is empty.") : null;
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            SetAside(path, error.Message);
            return null;
        }
    }

    /// <summary>Renames a damaged file to NAME.damaged, with one warning.</summary>
    public static void SetAside(string path, string reason)
    {
        var outcome = "has been set aside";
        try
        {
            File.Move(Scribe.Settled(path), path + ".damaged", overwrite: true);
        }
        catch (Exception error) when (IsDiskTrouble(error))
        {
            outcome = "is passed over";
        }
        Log.Warning($"The file {Path.GetFileName(path)} cannot be read and {outcome}. {reason}");
        Theatre.Current.Tasks.Post(_ => Guard.Raise(Scribe.FoundDamaged, path), null);
    }

    /// <summary>The files directly in a folder, in the order of their names.</summary>
    public static string[] List(string folder, string pattern = "*") =>
        Directory.Exists(Scribe.Settled(folder))
            ?
            [
                .. Directory
                    .GetFiles(folder, pattern)
                    .Where(file => !Scribe.IsDraft(file))
                    .Order(StringComparer.Ordinal),
            ]
            : [];

    /// <summary>Deletes a file, or a folder with all in it. Links are removed, never followed.</summary>
    public static void Delete(string path)
    {
        if (Directory.Exists(Scribe.Settled(path)))
            Directory.Delete(path, recursive: true);
        else if (File.Exists(path))
            File.Delete(path);
    }

    /// <summary>Whether a failure is the disk's and not ours.</summary>
    public static bool IsDiskTrouble(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>Whether it has failed for want of a right, or of a disk that can be written on.</summary>
    public static bool IsForbidden(Exception error) =>
        error is UnauthorizedAccessException or IOException { HResult: ReadOnly or WindowsWriteProtected };
}
