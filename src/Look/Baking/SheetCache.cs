using System.IO.Compression;

namespace Corvanta.Look;

/// <summary>
/// The folder of baked sheets, NAME.KEY.SCALE.sheet, and NAME.KEY.SCALE.sheet.gz for those that have not been needed for
/// some time. Several programs may share it: a file appears whole or not at all, is never changed, and may be deleted while
/// it is in use.
/// </summary>
sealed class SheetCache(string folder, long? mostBytes = null, long leftFree = SheetCache.FamilysRoom)
{
    // A family keeps to a few rooms for weeks. A checkout's tests open them all, one after the other.
    const long FamilysBytes = 1L << 30;
    const long CheckoutsBytes = 8L << 30;

    // Of the disk, for what cannot be made anew: the children's progress, their pictures, the account.
    const long FamilysRoom = 200L << 20;

    const string Packed = ".gz";

    // Small pieces. Linux keeps what it gets in one go in blocks of up to 2 MB, and maps a whole block for every pixel read.
    const int Piece = 64 << 10;

    // The window's and the full screen's.
    const int ScalesKept = 2;

    // A checkout has a build for each test project.
    const int KeyBooksKept = 20;

    static readonly TimeSpan unusedFor = TimeSpan.FromDays(60);
    static readonly TimeSpan abandonedAfter = TimeSpan.FromMinutes(10);

    readonly long mostBytes = mostBytes ?? (folder == CheckoutsFolder() ? CheckoutsBytes : FamilysBytes);

    /// <summary>There is a place for more, if need be that of others.</summary>
    public bool HasRoom => Room > 0;

    // For all sheets together. What is thrown out while it is shown takes up the disk until it is not.
    long Room
    {
        get
        {
            var room = mostBytes;
            Try(() =>
            {
                var free = new DriveInfo(Directory.CreateDirectory(folder).FullName).AvailableFreeSpace;
                room = Math.Min(mostBytes, Sheets("*.sheet*").Sum(file => file.Length) + free - leftFree);
            });
            return room;
        }
    }

    public static string UsersFolder()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        var caches =
            OperatingSystem.IsWindows() ? Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData)
            : OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches")
            : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } chosen ? chosen
            : Path.Combine(home, ".cache");
        return Path.Combine(caches, "Corvanta", "sheets");
    }

    /// <summary>None if the program does not run from a checkout's build folder.</summary>
    public static string? CheckoutsFolder()
    {
        for (var above = new DirectoryInfo(AppContext.BaseDirectory); above != null; above = above.Parent)
            if (above.Name == "artifacts")
                return Path.Combine(above.FullName, "sheets");
        return null;
    }

    /// <summary>None if the file is missing or damaged.</summary>
    public static BakedSheet? Open(string file, int sprites)
    {
        if (!IsReady(file))
            return null;
        BakedSheet? found = null;
        var isIntact = false;
        Try(() => isIntact = (found = new BakedSheet(Slab.Map(file))).IsIntact(sprites));
        if (!isIntact)
        {
            found?.Dispose();
            return null;
        }
        // Its date tells when it was last used.
        Try(() => File.SetLastWriteTimeUtc(file, DateTime.UtcNow));
        return found;
    }

    /// <summary>The file is there, or has been unpacked.</summary>
    public static bool IsReady(string file)
    {
        if (File.Exists(file))
            return true;
        var packed = file + Packed;
        if (!File.Exists(packed))
            return false;
        Replace(
            packed,
            with: file,
            static (from, to) =>
            {
                using var contents = new GZipStream(from, CompressionMode.Decompress);
                contents.CopyTo(to, Piece);
            }
        );
        // Only a damaged one is still there.
        Try(() => File.Delete(packed));
        return File.Exists(file);
    }

    public string FileOf(Sheet sheet, float scale)
    {
        var name = string.Concat(sheet.Name.Select(letter => char.IsAsciiLetterOrDigit(letter) ? letter : '-'));
        return Path.Combine(folder, $"{name}.{new KeyBook(folder).KeyOf(sheet)}.{MathF.Round(scale * 100)}.sheet");
    }

    /// <summary>False if the disk is nearly full or not ours to write to.</summary>
    public bool TryStore(string file, BakedSheet baked)
    {
        var unfinished = Unfinished(file);
        baked.Seal();
        var stored =
            baked.Bytes.Length <= Room
            && Try(() =>
            {
                Write(baked.Bytes, unfinished);
                File.Move(unfinished, file, overwrite: true);
            });
        Try(() => File.Delete(unfinished));
        Try(() => Tidy(newest: Path.GetFileName(file)));
        return stored;
    }

    /// <summary>
    /// What is not among the lately used, which get a third of the room, shrinks to a quarter: so the whole house finds a
    /// place. It takes a while, and is for a thread that has time.
    /// </summary>
    public void PackUnused()
    {
        var (ready, readysRoom, unused) = (0L, Room / 3, new List<FileInfo>());
        Try(() => unused = [.. Sheets("*.sheet").SkipWhile(file => (ready += file.Length) <= readysRoom)]);
        foreach (var file in unused)
            Replace(
                file.FullName,
                with: file.FullName + Packed,
                static (from, to) =>
                {
                    using var contents = new GZipStream(to, CompressionLevel.Optimal);
                    from.CopyTo(contents);
                }
            );
    }

    /// <summary>
    /// Throws out what was left half written, is outdated by the newest file, or has been unused longest and finds no room.
    /// </summary>
    public void Tidy(string? newest = null)
    {
        var (files, now) = (new DirectoryInfo(folder), DateTime.UtcNow);
        foreach (var stray in files.GetFiles("*.tmp").Where(file => now - file.LastWriteTimeUtc > abandonedAfter))
            Try(stray.Delete);
        foreach (
            var old in files.GetFiles("*.keys").OrderByDescending(file => file.LastWriteTimeUtc).Skip(KeyBooksKept)
        )
            Try(old.Delete);
        var (name, key) = newest == null ? default : NameAndKey(newest);
        var (scales, bytes, room) = (0, 0L, Room);
        foreach (var file in Sheets("*.sheet*").OrderByDescending(file => file.Name == newest))
        {
            var other = NameAndKey(file.Name);
            var isOutdated = other.Name == name && (other.Key != key || ++scales > ScalesKept);
            var isSpare = now - file.LastWriteTimeUtc > unusedFor || bytes + file.Length > room;
            if (file.Name != newest && (isOutdated || isSpare))
                Try(file.Delete);
            else
                bytes += file.Length;
        }
    }

    // The lately used first.
    IEnumerable<FileInfo> Sheets(string pattern) =>
        new DirectoryInfo(folder)
            .GetFiles(pattern)
            .Where(file => file.Extension is ".sheet" or Packed)
            .OrderByDescending(file => file.LastWriteTimeUtc);

    // The new file is as old as the other.
    static void Replace(string file, string with, Action<Stream, Stream> turn)
    {
        var unfinished = Unfinished(with);
        Try(() =>
        {
            using (var from = File.OpenRead(file))
            using (var to = Create(unfinished))
                turn(from, to);
            File.SetLastWriteTimeUtc(unfinished, File.GetLastWriteTimeUtc(file));
            File.Move(unfinished, with, overwrite: true);
            File.Delete(file);
        });
        Try(() => File.Delete(unfinished));
    }

    static string Unfinished(string file) => $"{file}.{Guid.NewGuid():N}.tmp";

    static FileStream Create(string path) =>
        new(path, FileMode.CreateNew, FileAccess.Write, FileShare.None, bufferSize: 0);

    static void Write(ReadOnlySpan<byte> bytes, string path)
    {
        using var file = Create(path);
        for (var at = 0; at < bytes.Length; at += Piece)
            file.Write(bytes.Slice(at, Math.Min(Piece, bytes.Length - at)));
    }

    static (string Name, string Key) NameAndKey(string file)
    {
        var parts = file.Split('.');
        return (parts[0], parts[1]);
    }

    internal static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            return false;
        }
    }
}
