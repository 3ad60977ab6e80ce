using Microsoft.Data.Sqlite;

namespace Corvanta.Backend.Storage;

/// <summary>What the back end must know about files and folders on every system.</summary>
static class Disk
{
    public const int SqliteCorrupt = 11;

    const int SqliteReadOnly = 8;
    const int SqliteFull = 13;
    const int SqliteNotADatabase = 26;
    const int UnixNoSpace = 28;
    const int UnixReadOnly = 30;
    const int LinuxOverQuota = 122;
    const int WindowsWriteProtected = unchecked((int)0x80070013);
    const int WindowsHandleDiskFull = unchecked((int)0x80070027);
    const int WindowsDiskFull = unchecked((int)0x80070070);

    /// <summary>Whether a disk is full, or may only be read.</summary>
    public static bool TakesNothing(Exception fault) =>
        fault
            is SqliteException { SqliteErrorCode: SqliteFull or SqliteReadOnly }
                or UnauthorizedAccessException
                or IOException
                {
                    HResult: UnixNoSpace
                        or UnixReadOnly
                        or LinuxOverQuota
                        or WindowsWriteProtected
                        or WindowsHandleDiskFull
                        or WindowsDiskFull,
                };

    /// <summary>Whether a folder, which may still be missing, has so much room. Not every disk tells its size.</summary>
    public static bool HasRoom(string folder, long bytes) =>
        bytes == 0
        || !Directory.Exists(folder)
        || new DriveInfo(Path.GetFullPath(folder)) is var disk
            && (disk.TotalSize == 0 || disk.AvailableFreeSpace >= bytes);

    public static bool IsDamage(SqliteException fault) => fault.SqliteErrorCode is SqliteCorrupt or SqliteNotADatabase;

    /// <summary>Whether a name, joined to a folder, can only mean something directly in that folder.</summary>
    public static bool IsPlainName(string name) =>
        name is { Length: > 0 and <= 200 } and not ['.', ..]
        && !name.Contains("..")
        && !name.Any(letter => char.IsControl(letter) || letter is '/' or '\\' or ':');

    /// <summary>Makes a folder, if it is missing, that other users of the machine cannot look into.</summary>
    public static void CreatePrivateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>The same for a file, whose folder may have been there before.</summary>
    public static void CreatePrivateFile(string path)
    {
        if (OperatingSystem.IsWindows() || File.Exists(path))
            return;
        var options = new FileStreamOptions
        {
            Mode = FileMode.OpenOrCreate,
            Access = FileAccess.Write,
            UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite,
        };
        new FileStream(path, options).Dispose();
    }
}
