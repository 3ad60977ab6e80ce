using System.Text.Json;

namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>Remembers which steps of which games have been reported.</summary>
public interface IGameStepTracker
{
    bool IsNotCompleted(string stepId);

    void MarkStepCompleted(string stepId);
}

/// <summary>Keeps the steps between runs.</summary>
public interface IStepTrackerSaver
{
    void Save(AnalyticsGameStepTracker tracker);

    AnalyticsGameStepTracker? Load();
}

/// <inheritdoc cref="IGameStepTracker"/>
public sealed class AnalyticsGameStepTracker : IGameStepTracker
{
    public List<string> _completedStepIds = [];

    IStepTrackerSaver? saver;

    public static AnalyticsGameStepTracker From(IStepTrackerSaver saver)
    {
        var tracker = saver.Load() ?? new();
        tracker.SetStepSaver(saver);
        return tracker;
    }

    public void SetStepSaver(IStepTrackerSaver saver) => this.saver = saver;

    public bool IsNotCompleted(string stepId) => !_completedStepIds.Contains(stepId);

    public void MarkStepCompleted(string stepId)
    {
        _completedStepIds.Add(stepId);
        saver?.Save(this);
    }

    /// <summary>The child was deleted, whose id is part of its steps' ids.</summary>
    public void Forget(string childId)
    {
        if (_completedStepIds.RemoveAll(stepId => stepId.Contains(childId)) > 0)
            saver?.Save(this);
    }
}

/// <summary>Keeps the steps in a stored setting.</summary>
public sealed class StepTrackerSaver : IStepTrackerSaver
{
    const string Key = "GAMESTEPCOMPLETED_DATA";

    public void Save(AnalyticsGameStepTracker tracker) => Settings.SetText(Key, RecordJson.Write(tracker));

    public AnalyticsGameStepTracker? Load()
    {
        try
        {
            return Settings.Has(Key) ? RecordJson.Read<AnalyticsGameStepTracker>(Settings.GetText(Key)) : null;
        }
        catch (JsonException)
        {
            Log.Warning($"The setting {Key} cannot be read: steps will be reported again.");
            return null;
        }
    }
}
