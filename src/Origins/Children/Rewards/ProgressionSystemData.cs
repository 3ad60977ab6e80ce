using Corvanta.ProgressionSystem;

namespace Corvanta.OriginDataSystem;

/// <summary>One child's progression, as it lies in the child's folder. The server keeps the level, too.</summary>
public sealed class ProgressionSystemData : IProgressionDataStorageProvider
{
    const int NotStarted = -1;

    public int _totalConvertedPoints;

    /// <summary>-1 until the story has begun.</summary>
    public int _level = NotStarted;

    public int? _grade;

    public List<ActivityLog> _activityLogs = [];

    /// <summary>They count from the next check on.</summary>
    public List<ActivityLog> _pendingLogs = [];

    /// <summary>The server has not heard of the level.</summary>
    public bool _isServerDataDirty;

    /// <summary>Nor has it heard that the story has begun anew. It takes a lower level only after that.</summary>
    public bool _isBegunAnew;

    public event Action onSaveChanges = () => { };

    public event Action onUpdateServerData = () => { };

    public IReadOnlyDictionary<(string Classification, string Key), int> CurrentLevelActivities =>
        _activityLogs.ToDictionary(log => log.DictionaryKey, log => log.Count);

    public IReadOnlyList<(string Classification, string Key)> PendingActivities =>
        [.. _pendingLogs.Select(log => log.DictionaryKey)];

    public int TotalConvertedPoints => _totalConvertedPoints;

    public int Level => Math.Max(0, _level);

    public int? Grade
    {
        get => _grade;
        set => _grade = value;
    }

    public bool IsStarted => _level > NotStarted;

    /// <summary>
    /// Takes over what another device of the family has reached. Activities stay: they have counted nowhere else.
    /// </summary>
    public void MeetServer(int level)
    {
        if (level == _level)
            (_isServerDataDirty, _isBegunAnew) = (false, false);
        else if (!_isServerDataDirty || (level > _level && !_isBegunAnew))
        {
            if (level < _level)
                ForgetActivities();
            (_level, _grade, _isServerDataDirty) = (level, null, false);
        }
        else
            return;
        onSaveChanges();
    }

    public void OnSaveServerDataCompletedSuccessfully()
    {
        (_isServerDataDirty, _isBegunAnew) = (false, false);
        onSaveChanges();
    }

    public void LevelUp() => SetLevel(_level + 1);

    public void SetStarted() => SetLevel(0);

    public void FreshStart()
    {
        SetLevel(NotStarted);
        _isBegunAnew = true;
        ForgetActivities();
    }

    public void RecordActivity(string classification, string key)
    {
        if (_activityLogs.Find(log => log.DictionaryKey == (classification, key)) is { } log)
            log.IncrementCount();
        else
            _activityLogs.Add(new(classification, key));
    }

    public void AddPendingActivity(string classification, string key) => _pendingLogs.Add(new(classification, key));

    public void ClearPendingActivities() => _pendingLogs.Clear();

    public void ClearCurrentLevelActivities() => _activityLogs.Clear();

    public void AddToTotalConvertedPoints(int points) => _totalConvertedPoints += points;

    public void SaveChanges()
    {
        onSaveChanges();
        if (_isServerDataDirty)
            onUpdateServerData();
    }

    public void DebugLog()
    {
        Log.Info("*** Begin Log: ProgressionSystemData");
        Log.Info($"Raw Level: {_level}");
        Log.Info($"Is Started: {IsStarted}");
        Log.Info("*** End Log: ProgressionSystemData");
    }

    void ForgetActivities()
    {
        _activityLogs.Clear();
        _pendingLogs.Clear();
    }

    void SetLevel(int level)
    {
        _isServerDataDirty |= level != _level;
        _level = level;
    }
}

/// <summary>How often an activity was finished at the current level.</summary>
public sealed class ActivityLog
{
    public string _classification = "";
    public string _key = "";
    public int _count;

    public ActivityLog() { }

    public ActivityLog(string classification, string key, int count = 1)
    {
        ArgumentException.ThrowIfNullOrWhiteSpace(classification);
        ArgumentException.ThrowIfNullOrWhiteSpace(key);
        (_classification, _key, _count) = (classification, key, count);
    }

    public int Count => _count;

    public (string Classification, string Key) DictionaryKey => (_classification, _key);

    public void IncrementCount() => _count++;
}
