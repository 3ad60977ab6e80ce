using Mirolune.FileIO;

namespace Mirolune.LocalDataStore;

/// <summary>Records in one folder, each in the file KEY.json.</summary>
public interface ILocalDataStoreService
{
    IFileIOService FileIOService { get; }

    string BasePath { get; }

    /// <summary>A key that would lead out of the folder is refused.</summary>
    Task<LocalDataStoreResponse> Save<T>(string key, T obj);

    /// <summary>The same for a record that is JSON already.</summary>
    Task<LocalDataStoreResponse> SaveText(string key, string json);

    /// <inheritdoc cref="Get"/>
    Task<LocalDataStoreReadResponse<T>> GetAsync<T>(string key);

    /// <summary>A damaged record is set aside and counts as missing.</summary>
    LocalDataStoreReadResponse<T> Get<T>(string key);

    /// <summary>The record's JSON; none if its file is missing or damaged.</summary>
    string? Text(string key);

    void SetBasePath(string path);
}

public class LocalDataStoreResponse
{
    public bool Status;
    public string ErrorMessage = "";
}

public sealed class LocalDataStoreReadResponse<T> : LocalDataStoreResponse
{
    public T? Obj;
}
