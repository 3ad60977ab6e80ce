using Mirolune.LocalDataStore;

namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>The server's copy wins if it has changed since the child's last save on this device.</summary>
public sealed class PreferLastUpdatedDataStrategy(ILocalDataStoreService localDataStore) : IGameDataManagingStrategy
{
    public Task HandleBackendData(GetGameDataResponse response) =>
        IsBackendDataMostRecent(response)
            ? new OverrideLocalWithBackendDataStrategy(localDataStore).HandleBackendData(response)
            : Task.CompletedTask;

    public void HandleLocalSave<T>(string key, T value) =>
        localDataStore.Save(nameof(LastUpdatedData), new LastUpdatedData(Clock.UtcNow)).Forget(this);

    bool IsBackendDataMostRecent(GetGameDataResponse response) =>
        localDataStore.Get<LastUpdatedData>(nameof(LastUpdatedData)).Obj is not { } local
        || (response.Data is { } entry && InUtc(entry.UpdatedAtUtc) > InUtc(local.UpdatedAtUtc) - response.ClockAhead);

    // A time that was written with an offset is read as local time.
    static DateTime InUtc(DateTime time) => time.Kind == DateTimeKind.Local ? time.ToUniversalTime() : time;
}

/// <summary>When a record of this child was last saved on this device.</summary>
public sealed record LastUpdatedData(DateTime UpdatedAtUtc);
