using Corvanta.ProgressionSystem.Schema;
using Corvanta.ServerSystem;
using Mirolune.RemoteConfig;

namespace Corvanta.OriginDataSystem;

/// <summary>Loads a child's progression from its folder, and tells the server of each level.</summary>
public static class ProgressionSystemAdapter
{
    const string File = "ProgressionSystemData.json";

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <summary>Once, before a child is loaded.</summary>
    public static void InitializeProgressionSystem()
    {
        var schema = ProgressionSchema.ParseJsonString(
            System.IO.File.ReadAllText(ContentFolder.PathOf("OriginsDataSystem/Progression.json"))
        );
        // Testers switch it on here or from afar.
        var isFast = GameSettings.Current.FastTrack || new BoolRemoteVariable("FastTrackLevels").Value;
        if (isFast)
            Log.Warning("Warning! FAST TRACK SCHEMA should be used for testing purposes only!");
        Progression.Initialize(isFast ? schema.OnFastTrack() : schema);
        Log.Info("Progression System: Initialized!");
    }

    /// <param name="childFolder">Of the child who is the current one.</param>
    public static void LoadProfileData(string childFolder)
    {
        if (!Progression.IsInitialized)
            throw new InvalidOperationException("The progression system is not initialised.");
        var path = Path.Combine(childFolder, File);
        var child = Family.CurrentChild ?? throw new InvalidOperationException("No child is playing.");
        var data = Files.Read(path, Understand) ?? new();
        data.onSaveChanges += () => Shelf.Current.PutLast(path, data);
        data.onUpdateServerData += () => UpdateServerData(child.profID, path, data).Forget();
        data.MeetServer(child.progression_level);
        data.SaveChanges();
        Progression.LoadData(data);
        Log.Info($"Progression System: Data loaded for user with path: {path}");
    }

    // A file that names an activity twice is damaged.
    static ProgressionSystemData? Understand(string text) =>
        RecordJson.Read<ProgressionSystemData>(text) is { CurrentLevelActivities: { } } data ? data : null;

    static async Task UpdateServerData(string childId, string path, ProgressionSystemData data)
    {
        var (level, isBegunAnew) = (data._level, data._isBegunAnew);
        if ((isBegunAnew && !await Send(-1)) || !await Send(level))
            return;
        // The child may have risen meanwhile, or been chosen anew. Then its newer level is on the way, too.
        if (level != data._level || !Shelf.Current.Holds(path, data))
            return;
        data.OnSaveServerDataCompletedSuccessfully();
        ChildProgress.Note(childId, nameof(ChildProfileData.progression_level), level, isBegunAnew);

        async Task<bool> Send(int raw) =>
            (
                await ProfileHandlingBackendMethods.PostInSession(
                    ServerAPI.editChildProfile,
                    ("profID", childId),
                    ("progression_level", $"{raw}")
                )
            ).Succeeded;
    }
}
