namespace Corvanta.OriginDataSystem;

/// <summary>
/// The record files of the children. Each is read once, and whoever asks for it gets the same object, so that no old
/// copy is ever saved over a newer one.
/// </summary>
public sealed class Shelf : IDisposable
{
    readonly Dictionary<string, object> records = [];
    readonly HashSet<string> unwritten = [];
    readonly HashSet<string> last = [];

    public Shelf() => Theatre.Current.On(FrameStage.Sweep, Write);

    public static Shelf Current => Theatre.Keep<Shelf>();

    /// <summary>A missing or damaged file is begun anew.</summary>
    public T Take<T>(string path)
        where T : class, new()
    {
        if (records.TryGetValue(path, out var known))
            return (T)known;
        if (Files.Read(path, RecordJson.Read<T>) is { } found)
            records[path] = found;
        else
            Put(path, found = new T());
        return found;
    }

    /// <summary>It is written at the end of the frame, once however often it was put there.</summary>
    public void Put(string path, object record)
    {
        records[path] = record;
        unwritten.Add(path);
    }

    /// <summary>
    /// The same, but after all else that the frame changes: whoever pulls the plug in between never finds a level without what
    /// it gives.
    /// </summary>
    public void PutLast(string path, object record)
    {
        Put(path, record);
        last.Add(path);
    }

    /// <summary>Nobody has put another one in its place.</summary>
    public bool Holds(string path, object record) => records.GetValueOrDefault(path) == record;

    /// <summary>Has every file read anew: a grown-up may have changed or wiped them.</summary>
    public void Clear()
    {
        Write();
        records.Clear();
    }

    public void Dispose() => Write();

    void Write()
    {
        foreach (var path in unwritten.OrderBy(last.Contains))
            Files.Save(path, RecordJson.Write(records[path])).Forget();
        unwritten.Clear();
    }
}
