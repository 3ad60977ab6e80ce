using Mirolune.LocalDataStore;

namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>Every record that the server has replaces the device's.</summary>
public sealed class OverrideLocalWithBackendDataStrategy(ILocalDataStoreService localDataStore)
    : IGameDataManagingStrategy
{
    // All are asked for at once, so that none of them lands on top of a later save.
    public Task HandleBackendData(GetGameDataResponse response) =>
        Task.WhenAll((response.Data?.Data ?? []).Select(Write));

    public void HandleLocalSave<T>(string key, T value) { }

    Task Write(DataEntry? entry)
    {
        if (entry is { Value: not null } && GameDataService.IsKey(entry.Key))
            return localDataStore.SaveText(entry.Key, entry.Value);
        Log.Warning("The server has sent a record without a usable key or value. It is left out.");
        return Task.CompletedTask;
    }
}
