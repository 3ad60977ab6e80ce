using Mirolune.FileIO;
using Mirolune.FileIO.Impl;
using Mirolune.LocalDataStore.Impl;
using Mirolune.ProfileSystem.GameDataService;
using Mirolune.ProfileSystem.SessionHandler;
using Mirolune.ProfileSystem.SessionHandler.Impl;

namespace Mirolune.ProfileSystem;

/// <summary>The parent's session and each child's game data.</summary>
public static class ProfileSystem
{
    /// <summary>None until a login has succeeded or a remembered one is handed back.</summary>
    public static ISessionHandler? SessionHandler => Kept.SessionHandler;

    public static IFileIOService FileIOService => Kept.FileIOService;

    static State Kept => Theatre.Keep<State>();

    public static void SetSessionHandler(string? sessionId, string userId, User? user) =>
        Kept.SessionHandler = new UrlSessionHandler(sessionId, userId, user);

    public static void InitGameDataService(string childId) =>
        Kept.Stores.TryAdd(childId, new(FileIOService, Folders.Inside(Folders.Data, "GameData", childId)));

    /// <summary>None for a child that is not known.</summary>
    public static GameDataServiceReadResponse<T>? GetGameDataForKey<T>(string childProfileId, string key) =>
        Kept.Stores.GetValueOrDefault(childProfileId)?.Get<T>(key) is { } read
            ? new()
            {
                Status = read.Status,
                ErrorMessage = read.ErrorMessage,
                Obj = read.Obj,
            }
            : null;

    public static Task SaveGameDataForKey<T>(string childProfileId, string key, T data) =>
        Kept.Stores.GetValueOrDefault(childProfileId)?.Save(key, data) ?? Task.CompletedTask;

    sealed class State
    {
        public ISessionHandler? SessionHandler { get; set; }

        public IFileIOService FileIOService { get; } = new FileIOService();

        public Dictionary<string, LocalDataStoreService> Stores { get; } = [];
    }
}
