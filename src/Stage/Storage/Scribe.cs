namespace Corvanta.Stage;

/// <summary>Writes the theatre's files, one after the other.</summary>
sealed class Scribe(string stateFolder)
{
    const string DraftEnding = ".draft";

    readonly Lock turn = new();
    readonly List<(string Path, Task Writing)> queue = [];

    public event Action<Exception>? Failed;

    public Action? RoomWanted { get; set; }

    public Action<string>? FoundDamaged { get; set; }

    /// <summary>For rehearsals: the disk acts as if only so many bytes were left.</summary>
    public long? PretendedRoom { get; set; }

    public long FreeBytes
    {
        get
        {
            var folder = new DirectoryInfo(stateFolder);
            while (folder is { Exists: false, Parent: { } above })
                folder = above;
            return PretendedRoom ?? new DriveInfo(folder.FullName).AvailableFreeSpace;
        }
    }

    /// <summary>Ends, well or not, with the last of what has been saved until now.</summary>
    public Task Last
    {
        get
        {
            lock (turn)
                return Task.WhenAny(queue.Count == 0 ? Task.CompletedTask : queue[^1].Writing);
        }
    }

    public static bool IsDraft(string path) => path.EndsWith(DraftEnding);

    public async Task<bool> Save(string path, byte[] bytes)
    {
        try
        {
            await Theatre.Current.Tasks.Track(Enqueue(Path.GetFullPath(path), bytes));
            return true;
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Warning($"The file {Path.GetFileName(path)} cannot be saved. {error.Message}");
            Guard.Raise(Failed, error);
            return false;
        }
    }

    /// <summary>Waits for what is being saved at or below a path, and answers the path.</summary>
    public string Settled(string path)
    {
        var start = Path.GetFullPath(path);
        WaitForLast(file => file.StartsWith(start));
        return path;
    }

    public void Close() => WaitForLast(_ => true);

    void WaitForLast(Predicate<string> concerned)
    {
        Task? writing;
        lock (turn)
            writing = queue.FindLast(job => concerned(job.Path)).Writing;
        if (writing != null)
            Task.WaitAny(writing);
    }

    Task<bool> Enqueue(string path, byte[] bytes)
    {
        lock (turn)
        {
            queue.RemoveAll(job => job.Writing.IsCompleted);
            var before = queue.Count == 0 ? Task.CompletedTask : queue[^1].Writing;
            var writing = before.ContinueWith(_ => Write(path, bytes), TaskScheduler.Default);
            queue.Add((path, writing));
            return writing;
        }
    }

    bool Write(string path, byte[] bytes)
    {
        try
        {
            return WriteOnce(path, bytes);
        }
        catch (IOException error) when (RoomWanted != null && !Files.IsForbidden(error))
        {
            RoomWanted();
            return WriteOnce(path, bytes);
        }
    }

    bool WriteOnce(string path, byte[] bytes)
    {
        if (Says(path, bytes))
            return true;
        var draft = path + DraftEnding;
        var options = new FileStreamOptions
        {
            Mode = FileMode.Create,
            Access = FileAccess.Write,
            Share = FileShare.None,
        };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            using (var file = new FileStream(draft, options))
            {
                file.Write(bytes.Length > PretendedRoom ? throw new IOException("No space left on device.") : bytes);
                file.Flush(flushToDisk: true);
            }
            File.Move(draft, path, overwrite: true);
            return true;
        }
        finally
        {
            File.Delete(draft);
        }
    }

    // To look is much cheaper than to flush the same once more.
    static bool Says(string path, byte[] bytes) =>
        new FileInfo(path) is { Exists: true } file
        && file.Length == bytes.Length
        && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes);
}
