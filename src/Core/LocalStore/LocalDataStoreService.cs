using System.Text.Json;
using Mirolune.FileIO;

namespace Mirolune.LocalDataStore.Impl;

/// <summary>Keeps each record as one line of JSON.</summary>
public sealed class LocalDataStoreService(IFileIOService fileIOService, string fileBasePath) : ILocalDataStoreService
{
    const string BadKey = "The key is no name for a file";

    public IFileIOService FileIOService => fileIOService;

    public string BasePath { get; private set; } = fileBasePath;

    public Task<LocalDataStoreResponse> Save<T>(string key, T obj) => SaveText(key, GeneralJson.Write(obj));

    public async Task<LocalDataStoreResponse> SaveText(string key, string json)
    {
        if (FileOf(key) is not { } file)
            return new() { ErrorMessage = BadKey };
        var written = await FileIOService.Write(json, file);
        return new() { Status = written.Status, ErrorMessage = written.ErrorMessage };
    }

    public async Task<LocalDataStoreReadResponse<T>> GetAsync<T>(string key) =>
        FileOf(key) is { } file
            ? Understand<T>(await FileIOService.ReadAsync(file), file)
            : new() { ErrorMessage = BadKey };

    public LocalDataStoreReadResponse<T> Get<T>(string key) =>
        FileOf(key) is { } file ? Understand<T>(FileIOService.Read(file), file) : new() { ErrorMessage = BadKey };

    public string? Text(string key)
    {
        try
        {
            return
                FileOf(key) is { } file
                && FileIOService.Read(file) is { Status: true, Value: var text }
                && GeneralJson.Read<object>(text) != null
                ? text
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public void SetBasePath(string path) => BasePath = path;

    string? FileOf(string key) => Folders.IsPlainName(key) ? Path.Combine(BasePath, key + ".json") : null;

    static LocalDataStoreReadResponse<T> Understand<T>(FileReadResponse read, string file)
    {
        if (!read.Status)
            return new() { ErrorMessage = read.ErrorMessage };
        try
        {
            return new() { Obj = GeneralJson.Read<T>(read.Value), Status = true };
        }
        catch (JsonException error)
        {
            Files.SetAside(file, error.Message);
            return new() { ErrorMessage = error.Message };
        }
    }
}
