namespace Mirolune.ProfileSystem.GameDataService.Impl;

/// <summary>Decides what the server's copy does to the device's.</summary>
public interface IGameDataManagingStrategy
{
    Task HandleBackendData(GetGameDataResponse response);

    /// <summary>Hears of each record that has reached the disk.</summary>
    void HandleLocalSave<T>(string key, T value);
}
