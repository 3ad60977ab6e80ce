namespace Corvanta.ArtApp;

/// <summary>
/// Keeps unfinished pictures on the disk, one file each, written by a worker. Of those that come while it is busy only
/// the newest is written; one for which the disk had no room stays in memory, and is found there.
/// </summary>
public sealed class Portfolio
{
    // In place of a picture: there is to be none.
    static readonly Func<byte[]> none = static () => [];

    readonly Dictionary<string, Sheaf> sheaves = [];

    public static Portfolio Current => Theatre.Keep<Portfolio>();

    /// <param name="pack">Runs on a worker: what it reads must not change any more.</param>
    public void Keep(string file, Func<byte[]> pack)
    {
        var sheaf = SheafOf(file);
        sheaf.Next = pack;
        if (sheaf.Writing.IsCompleted)
            (sheaf.Writing = Write(file, sheaf)).Forget();
    }

    /// <summary>The newest of it, even if that is still on its way. None if there is no such picture.</summary>
    public async Task<byte[]?> Find(string file)
    {
        var sheaf = SheafOf(file);
        await sheaf.Writing;
        return sheaf.Homeless ?? await Workers.Run(() => Read(file));
    }

    /// <summary>Nothing that was kept before comes back, and what is kept from now on stays.</summary>
    public Task Drop(string file)
    {
        Keep(file, none);
        return SheafOf(file).Writing;
    }

    public bool Has(string file) =>
        sheaves.GetValueOrDefault(file) is { } sheaf && (sheaf.Homeless != null || !sheaf.Writing.IsCompleted)
        || Files.Exists(file);

    Sheaf SheafOf(string file) => sheaves.TryGetValue(file, out var sheaf) ? sheaf : sheaves[file] = new Sheaf();

    static async Task Write(string file, Sheaf sheaf)
    {
        while (sheaf.Next is { } pack)
        {
            sheaf.Next = null;
            var bytes = pack == none ? null : await Workers.Run(pack);
            sheaf.Homeless = bytes == null || await Files.Save(file, bytes) ? null : bytes;
            if (bytes == null)
                Files.Delete(file);
        }
    }

    /// <summary>None if there is no such file, or no reading it.</summary>
    public static byte[]? Read(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Warning($"A picture cannot be read. {error.Message}");
            return null;
        }
    }

    sealed class Sheaf
    {
        public Func<byte[]>? Next { get; set; }
        public byte[]? Homeless { get; set; }
        public Task Writing { get; set; } = Task.CompletedTask;
    }
}
