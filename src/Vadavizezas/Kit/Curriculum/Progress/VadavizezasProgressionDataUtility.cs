namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Keeps one record of each class for each child. Where no child is named, it is the one who is playing.</summary>
public static partial class VadavizezasProgressionDataUtility
{
    public const string DateTimeFormat = "yyyy-MM-ddTHH:mm:ss.FFFFFFFZ";
    public const string VadavizezasFolderName = "GameData";

    /// <summary>Loading sees it at once. It is written at the end of the frame, once however often it was saved.</summary>
    public static void Save<T>(T record, string childId = "")
        where T : VadavizezasProgressionBase => RecordsOf(childId).Save(record);

    /// <summary>Everybody gets the same one, but for a record that was never saved: that is a new one each time.</summary>
    public static T Load<T>(string childId = "")
        where T : VadavizezasProgressionBase, new() => RecordsOf(childId).Load<T>();

    /// <inheritdoc cref="Load"/>
    public static Task<T> LoadAsync<T>(string childId = "")
        where T : VadavizezasProgressionBase, new() => Task.FromResult(Load<T>(childId));

    public static bool SaveExists<T>(string customFileName = "")
        where T : VadavizezasProgressionBase
    {
        RecordsOf("").Write();
        return Folders.IsPlainName(DataSystem.ChildId)
            && Files.Exists(GetSavePath(PrepareSavePath(typeof(T), customFileName)));
    }

    /// <summary>
    /// Loading finds a new one at once. The record is emptied with all else that this frame changes, in one stroke, and
    /// then its file is deleted.
    /// </summary>
    public static void Discard<T>()
        where T : VadavizezasProgressionBase, new() => RecordsOf("").Discard(new T());

    /// <summary>Deletes the file. What is loaded stays until <see cref="ClearCache"/>.</summary>
    public static void Delete<T>(string customFileName = "")
        where T : VadavizezasProgressionBase
    {
        if (!SaveExists<T>(customFileName))
            return;
        Files.Delete(GetSavePath(PrepareSavePath(typeof(T), customFileName)));
        RecordsOf("").Forget(typeof(T));
    }

    /// <summary>Straight into the child's file: the profile service does not hear of it.</summary>
    public static void SaveToFileInternal<T>(T record, string customFileName = "", string childId = "")
        where T : VadavizezasProgressionBase =>
        Files.Save(GetSavePath(PrepareSavePath(record.GetType(), customFileName), childId), RecordJson.Write(record));

    public static void EnsureSaveDirectory() =>
        Directory.CreateDirectory(Folders.Inside(Folders.Data, VadavizezasFolderName, DataSystem.ChildId));

    public static string PrepareSavePath(Type type, string? customFileName = "") =>
        string.IsNullOrEmpty(customFileName) ? $"{type.Name}.json" : customFileName;

    public static string GetSavePath(string fileName, string childId = "") =>
        Folders.Inside(Folders.Data, VadavizezasFolderName, OrCurrent(childId), fileName);

    /// <summary>Whatever is loaded next comes from the files.</summary>
    public static void ClearCache()
    {
        var cache = Theatre.Keep<Cache>();
        cache.Write();
        cache.Children.Clear();
    }

    static ChildRecords RecordsOf(string? childId)
    {
        var (children, child) = (Theatre.Keep<Cache>().Children, OrCurrent(childId));
        if (children.TryGetValue(child, out var records))
            return records;
        children[child] = records = new(child);
        records.Finish();
        return records;
    }

    static string OrCurrent(string? childId) => string.IsNullOrEmpty(childId) ? DataSystem.ChildId : childId;

    sealed class Cache : IDisposable
    {
        public Cache() => Theatre.Current.On(FrameStage.Sweep, Write);

        public Dictionary<string, ChildRecords> Children { get; } = [];

        public void Write()
        {
            foreach (var records in Children.Values)
                records.Write();
        }

        public void Dispose() => Write();
    }
}
