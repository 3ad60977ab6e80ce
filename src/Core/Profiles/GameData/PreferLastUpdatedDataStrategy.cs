using Corvanta.Backend.Progress;
using Mirolune.LocalDataStore;

namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>Of each record the further copy stays, or else the one that was updated more often, as <see cref="Joined"/> says.</summary>
public sealed class PreferLastUpdatedDataStrategy(ILocalDataStoreService localDataStore) : IGameDataManagingStrategy
{
    public Task HandleBackendData(GetGameDataResponse response) =>
        new OverrideLocalWithBackendDataStrategy(localDataStore).HandleBackendData(
            new() { Data = new(null, [.. (response.Data?.Data ?? []).Select(NewsIn).OfType<DataEntry>()], default) }
        );

    public void HandleLocalSave<T>(string key, T value) =>
        localDataStore.Save(nameof(LastUpdatedData), new LastUpdatedData(Clock.UtcNow)).Forget(this);

    DataEntry? NewsIn(DataEntry? theirs)
    {
        if (theirs is not { Key: { } key, Value: { } value })
            return theirs;
        var ours = localDataStore.Text(key);
        // What the server has since heard from older games, it has counted: a copy without a count is from before that.
        var isCounted = ours != null && Joined.Counts(key, ours);
        var joined = isCounted ? Joined.With(key, value, ours!) : Joined.With(key, ours, value);
        return joined == ours ? null : new(key, joined);
    }
}

/// <summary>When a record of this child was last saved on this device. Older copies of the game go by it.</summary>
public sealed record LastUpdatedData(DateTime UpdatedAtUtc);
