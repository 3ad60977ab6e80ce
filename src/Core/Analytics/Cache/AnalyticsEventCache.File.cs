namespace Mirolune.AnalyticsSystem;

// The file has a line for each parcel, so that damage costs only the lines it touches. Workers read and write it.
public sealed partial class AnalyticsEventCache
{
    const float SecondsBetweenSaves = 1;
    const float SecondsAfterAFailedSave = 60;

    readonly string cacheFilePath;
    readonly Task loading;
    Task saving = Task.CompletedTask;
    double? saveAt;

    public AnalyticsEventCache(string cacheFilePath)
    {
        this.cacheFilePath = cacheFilePath;
        (loading = LoadCacheFromFile()).Forget();
    }

    internal bool IsLoaded => loading.IsCompleted;

    public async Task LoadCacheFromFile() => TakeIn(await Workers.Run(Read));

    public Task SaveCacheToFile() => saving = SaveAfter(Task.WhenAll(loading, saving));

    /// <summary>For every frame. Changes that come close together share one save.</summary>
    internal void SaveIfDue()
    {
        if (Clock.RealTime >= saveAt && saving.IsCompleted)
            SaveCacheToFile().Forget();
    }

    /// <summary>No frame follows in which a worker could answer.</summary>
    internal void SaveAtClosing()
    {
        if (saveAt == null && saving.IsCompleted)
            return;
        if (!IsLoaded)
            TakeIn(Read());
        Files.Save(cacheFilePath, Encode([.. Parcels])).Forget();
    }

    static byte[] Encode(Parcel[] parcels)
    {
        var pieces = parcels.SelectMany(parcel => parcel.ToLine()).ToList();
        var bytes = new byte[pieces.Sum(piece => piece.Length)];
        using var file = new MemoryStream(bytes);
        pieces.ForEach(piece => file.Write(piece));
        return bytes;
    }

    void NoteChange() => saveAt ??= Clock.RealTime + SecondsBetweenSaves;

    async Task SaveAfter(Task before)
    {
        await Task.WhenAny(before);
        saveAt = null;
        Parcel[] parcels = [.. Parcels];
        if (!await Files.Save(cacheFilePath, await Workers.Run(() => Encode(parcels))))
            saveAt = Clock.RealTime + SecondsAfterAFailedSave;
    }

    List<Parcel?> Read()
    {
        try
        {
            var lines = (Files.ReadText(cacheFilePath) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries);
            return [.. lines.Select(Parcel.FromLine)];
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            return [];
        }
    }

    // What the file holds is older than what was logged while it was being read.
    void TakeIn(List<Parcel?> stored)
    {
        if (stored.RemoveAll(parcel => parcel == null) is > 0 and var damaged)
        {
            Log.Warning($"{damaged} damaged lines of the analytics cache are passed over.");
            NoteChange();
        }
        var known = Parcels.Select(parcel => parcel.First.Id).ToHashSet();
        Parcels.InsertRange(0, stored.OfType<Parcel>().Where(parcel => known.Add(parcel.First.Id)));
        eventCount = Parcels.Sum(parcel => parcel.Events.Count);
        MakeRoom();
    }
}
