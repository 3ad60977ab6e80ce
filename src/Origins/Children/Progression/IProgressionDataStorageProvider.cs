namespace Corvanta.ProgressionSystem;

/// <summary>Keeps one child's progression.</summary>
public interface IProgressionDataStorageProvider
{
    /// <summary>How often each activity was finished since the level before.</summary>
    IReadOnlyDictionary<(string Classification, string Key), int> CurrentLevelActivities { get; }

    /// <summary>What was finished since the last check, and has earned nothing yet.</summary>
    IReadOnlyList<(string Classification, string Key)> PendingActivities { get; }

    /// <summary>The points of all finished levels.</summary>
    int TotalConvertedPoints { get; }

    /// <summary>0 until the first level is reached.</summary>
    int Level { get; }

    /// <summary>The child's grade at its level. None is known if another device has reached the level.</summary>
    int? Grade { get; set; }

    bool IsStarted { get; }

    void LevelUp();

    void RecordActivity(string classification, string key);

    /// <summary>It counts at the next check.</summary>
    void AddPendingActivity(string classification, string key);

    void ClearPendingActivities();

    void ClearCurrentLevelActivities();

    void AddToTotalConvertedPoints(int points);

    void SaveChanges();

    /// <summary>Back to a child that has not started.</summary>
    void FreshStart();

    void SetStarted();

    void DebugLog();
}
