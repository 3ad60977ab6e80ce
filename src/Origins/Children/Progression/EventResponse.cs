using Corvanta.ProgressionSystem.Schema;
using Level = Corvanta.ProgressionSystem.Schema.Level;

namespace Corvanta.ProgressionSystem;

/// <summary>What has come of the activities since the last check.</summary>
public abstract class EventResponse
{
    public static EventResponse EmptyResponse => new EmptyResponse();

    public static EventResponse TryOtherActivitiesResponse => new TryOtherActivitiesResponse();
}

/// <summary>There were none, or there are no more levels.</summary>
public sealed class EmptyResponse : EventResponse
{
    public override string ToString() => "Event Response: Nothing happened since the last event check.";
}

/// <summary>They are worth nothing more at this level.</summary>
public sealed class TryOtherActivitiesResponse : EventResponse
{
    public override string ToString() => "Event Response: Try Other Activities";
}

/// <param name="level">The level before the check.</param>
public class PointCollectionResponse(int level, PointCollectionInfo info) : EventResponse
{
    public int CurrentLevelNumber => level;

    public PointCollectionInfo Info => info;

    public override string ToString() =>
        $"You've gained {info.PointsCollected} points! "
        + $"From {info.PointsBefore} you now have {info.PointsAfter} of the required {info.PointsRequired} points";
}

/// <param name="reached">The level that the child has now.</param>
public sealed class PointCollectionWithLevelUpResponse(int level, PointCollectionInfo info, Level reached)
    : PointCollectionResponse(level, info)
{
    public Level NextLevel => reached;

    public Reward[] LevelUpRewards => reached.Rewards;

    public override string ToString() =>
        $"You have reached progression level [{reached.Number}] and obtained the following rewards:"
        + string.Concat(LevelUpRewards.Select(reward => $" {reward},"));
}

/// <summary>How a check has moved the bar of the current level.</summary>
public readonly record struct PointCollectionInfo(int PointsRequired, int PointsBefore, int PointsAfter)
{
    public int PointsCollected => PointsAfter - PointsBefore;

    /// <summary>From 0 to 1, like the next.</summary>
    public float CompletionRateBefore => Rate(PointsBefore);

    public float CompletionRateAfter => Rate(PointsAfter);

    public bool HasCollectedPoints => PointsCollected > 0;

    public bool HasCompletedPointRequirement => PointsAfter >= PointsRequired;

    float Rate(int points) => points >= PointsRequired ? 1 : (float)points / PointsRequired;
}
