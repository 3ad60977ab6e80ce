namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>An activity earns less each time it is used, until the grade rises.</summary>
public interface IAnalyticsActivityPsPointTracker
{
    /// <summary>Counts one use, and answers what it is worth.</summary>
    int GetPsPoint(string activityName, int category);

    /// <summary>Only for the activities that were used in this run.</summary>
    void ClearActivityPsPointData();
}

/// <summary>Counts uses in the stored settings, under the activity's name.</summary>
public sealed class AnalyticsActivityPsPointTracker : IAnalyticsActivityPsPointTracker
{
    readonly HashSet<string> used = [];

    public int GetPsPoint(string activityName, int category)
    {
        var uses = Settings.GetInt(activityName);
        var points = PointsOf(category).ElementAtOrDefault(uses);
        used.Add(activityName);
        Settings.SetInt(activityName, uses + 1);
        return points;
    }

    public void ClearActivityPsPointData()
    {
        foreach (var activityName in used)
            Settings.SetInt(activityName, 0);
    }

    static int[] PointsOf(int category) =>
        category switch
        {
            AnalyticsSystemEventsConstantOrigins.Activity_ArtApp => [1, 1],
            AnalyticsSystemEventsConstantOrigins.Activity_StoryBook => [1, 1],
            AnalyticsSystemEventsConstantOrigins.Activity_Games => [2, 1, 1],
            AnalyticsSystemEventsConstantOrigins.Activity_Factoids => [2],
            _ => throw new ArgumentOutOfRangeException(nameof(category)),
        };
}
