namespace Corvanta.OriginDataSystem;

/// <summary>The rewards that the child has earned and not seen yet. To be used only while <see cref="HasDataLoaded"/>.</summary>
public static partial class Rewards
{
    const string File = "RewardsData.json";

    public static bool HasDataLoaded => Kept.Data != null;

    /// <summary>The word-popping game is due.</summary>
    public static bool ShouldTriggerRevoVer
    {
        get => Data._shouldTriggerRevoVer;
        set
        {
            if (value != ShouldTriggerRevoVer)
                Change(data => data._shouldTriggerRevoVer = value);
        }
    }

    /// <summary>The child has been through all levels once, and begun anew.</summary>
    public static bool IsProgressionReplayed => Data._isProgressionReplayed;

    /// <summary>For what stays open once a level has opened it, also when the story begins anew.</summary>
    public static int LevelReached => IsProgressionReplayed ? int.MaxValue : Progression.CurrentLevel;

    static State Kept => Theatre.Keep<State>();

    static RewardsData Data => Kept.Data ?? throw new InvalidOperationException("No child's rewards are loaded.");

    public static void LoadProfileData(string childFolder)
    {
        Kept.Path = Path.Combine(childFolder, File);
        Kept.Data = Files.Read(Kept.Path, RecordJson.Read<RewardsData>) ?? new();
        // Perhaps on another device.
        Data._isProgressionReplayed |= ChildProgress.HasBegunAnew(
            Locations.Child.profID,
            nameof(ChildProfileData.progression_level)
        );
    }

    public static void UnloadProfileData() => Kept.Data = null;

    public static void MarkProgressionReplayed() => Change(data => data._isProgressionReplayed = true);

    static void Change(Action<RewardsData> change)
    {
        change(Data);
        Files.Save(Kept.Path, RecordJson.Write(Data)).Forget();
    }

    sealed class State
    {
        public string Path { get; set; } = "";

        public RewardsData? Data { get; set; }
    }

    sealed class RewardsData
    {
        public bool _shouldTriggerRevoVer;
        public int _nextStoryLevel;
        public bool _isStoryAvailable;
        public bool _isFirstZoreStoryAvailable;
        public bool _isFirstZoreStoryComingFromMapRoom;
        public bool _isProgressionReplayed;
    }
}
