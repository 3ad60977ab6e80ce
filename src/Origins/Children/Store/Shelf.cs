namespace Corvanta.OriginDataSystem;

/// <summary>
/// The record files of the children. Each is read once, and whoever asks for it gets the same object, so that no old
/// copy is ever saved over a newer one.
/// </summary>
sealed class Shelf
{
    readonly Dictionary<string, (object Record, string Text)> records = [];

    public static Shelf Current => Theatre.Keep<Shelf>();

    /// <summary>A missing or damaged file is begun anew.</summary>
    public T Take<T>(string path)
        where T : class, new()
    {
        if (records.TryGetValue(path, out var known))
            return (T)known.Record;
        if (Files.Read(path, RecordJson.Read<T>) is { } found)
            records[path] = (found, RecordJson.Write(found));
        else
            Put(path, found = new T());
        return found;
    }

    /// <summary>Writes only what has changed.</summary>
    public void Put(string path, object record)
    {
        var text = RecordJson.Write(record);
        if (records.TryGetValue(path, out var known) && known.Text == text && known.Record == record)
            return;
        records[path] = (record, text);
        Files.Save(path, text).Forget();
    }

    /// <summary>Has every file read anew: a grown-up may have changed or wiped them.</summary>
    public void Clear() => records.Clear();
}
