/*
 * Turns finished activities into points and levels, by the rules of a schema and the counts in a
 * storage provider. RecordActivity only queues an activity; EventCheck moves the queue into the
 * counts of the current level, compares the points before and after, and levels up if the bar is
 * full. Points are never stored for the current level but worked out from its counts each time.
 * Recording and checking demand a started child.
 */
using Corvanta.ProgressionSystem.Schema;
using Level = Corvanta.ProgressionSystem.Schema.Level;

namespace Corvanta.ProgressionSystem;

/// <summary>The engine of one child. It knows nothing of files.</summary>
sealed class ProgressionSystemImpl
{
    readonly IProgressionDataStorageProvider storage;
    readonly Dictionary<string, PointDistribution> rules;
    readonly Dictionary<int, Level> levels;

    /// <exception cref="ArgumentException">Two rules are for one kind of activity, or two levels have one number.</exception>
    public ProgressionSystemImpl(IProgressionDataStorageProvider provider, ProgressionSchema schema)
    {
        ArgumentNullException.ThrowIfNull(provider);
        ArgumentNullException.ThrowIfNull(schema);
        storage = provider;
        rules = schema.PointDistributionRules.ToDictionary(rule => rule.ActivityClassificationName);
        levels = schema.Levels.ToDictionary(level => level.Number);
    }

    public bool IsStarted => storage.IsStarted;

    public int CurrentLevel => storage.Level;

    public int? Grade
    {
        get => storage.Grade;
        set => storage.Grade = value;
    }

    public int CurrentPoints => rules.Values.Sum(rule => rule.Evaluate(storage.CurrentLevelActivities));

    public float Completion =>
        levels.TryGetValue(CurrentLevel + 1, out var next)
            ? new PointCollectionInfo(RequirementOf(next), 0, CurrentPoints).CompletionRateAfter
            : 0;

    /// <summary>
    /// The added 0 keeps Max from throwing on a schema without levels, which then counts as
    /// finished from the start.
    /// </summary>
    public bool HasFinishedAllLevels => CurrentLevel >= levels.Keys.Append(0).Max();

    /// <summary>What the child would get for doing this once more.</summary>
    public int PointsFor(string classification, string key)
    {
        // The difference between the rule's worth with one more and its worth now, tried on a copy
        // so that nothing is recorded. With a distribution of 3, 2, 1 and two done, it is 6 - 5 =
        // 1; after three, 0.
        var done = storage.CurrentLevelActivities;
        var activity = (classification, key);
        return rules[classification]
                .Evaluate(
                    new Dictionary<(string, string), int>(done) { [activity] = done.GetValueOrDefault(activity) + 1 }
                ) - rules[classification].Evaluate(done);
    }

    /// <exception cref="KeyNotFoundException">The schema does not say what this kind of activity is worth.</exception>
    public void RecordActivity(string classification, string key)
    {
        DemandStart();
        if (!rules.ContainsKey(classification))
            throw new KeyNotFoundException($"Nothing tells what \"{classification}\" are worth.");
        // The child may go before anybody checks.
        storage.AddPendingActivity(classification, key);
        storage.SaveChanges();
    }

    public EventResponse EventCheck()
    {
        DemandStart();
        // With the queue emptied, the next test returns before a level beyond the last is looked
        // up.
        if (HasFinishedAllLevels)
            storage.ClearPendingActivities();
        if (storage.PendingActivities is not [_, ..] pending)
            return EventResponse.EmptyResponse;
        // Level numbers must run without gaps: with only 1 and 3, a child at level 1 would fail
        // here.
        var (level, next) = (CurrentLevel, levels[CurrentLevel + 1]);
        // Must be read before the loop, which changes the counts it comes from.
        var before = CurrentPoints;
        foreach (var (classification, key) in pending)
            storage.RecordActivity(classification, key);
        storage.ClearPendingActivities();
        var info = new PointCollectionInfo(RequirementOf(next), before, CurrentPoints);
        // Needing 10, a step from 8 to 11 levels up. A check that adds nothing does not, even with
        // a full bar. One check gives one level at most.
        if (info is { HasCollectedPoints: true, HasCompletedPointRequirement: true })
        {
            LevelUp();
            return new PointCollectionWithLevelUpResponse(level, info, next);
        }
        storage.SaveChanges();
        return info.HasCollectedPoints
            ? new PointCollectionResponse(level, info)
            : EventResponse.TryOtherActivitiesResponse;
    }

    public void FreshStart()
    {
        DemandStart();
        storage.FreshStart();
        storage.SaveChanges();
    }

    public void SetStarted()
    {
        if (IsStarted)
            throw new ProgressionSystemAlreadyStartedException();
        storage.SetStarted();
        storage.SaveChanges();
    }

    public void Debug() => storage.DebugLog();

    static int RequirementOf(Level level) => ((PointLevelUpCondition)level.LevelUpCondition).PointRequirement;

    // Saved as one, so that a pulled plug never leaves a full bar without its level. Surplus points are not carried over.
    void LevelUp()
    {
        // Comes before the counts are cleared, as CurrentPoints is worked out from them. In the
        // example above, all 11 points join the total and the next bar starts at 0.
        storage.AddToTotalConvertedPoints(CurrentPoints);
        storage.LevelUp();
        storage.ClearCurrentLevelActivities();
        storage.SaveChanges();
    }

    void DemandStart()
    {
        if (!IsStarted)
            throw new ProgressionSystemNotStartedException();
    }
}
