using Table = System.Collections.Generic.Dictionary<string, object?>;

namespace Corvanta.AnalyticsSystem.Zadarid;

// The channels: AnalyticsSystemManager.LogAnalyticsPropertiesGameStarted?.Invoke(). Each is none while no manager runs.
public sealed partial class AnalyticsSystemManager
{
    public static Action<Table>? LogAnalyticsProperties => Running is { } it ? it.LogEvent : null;

    public static Action<Table>? LogAnalyticsPropertiesOnboardings => Running is { } it ? it.LogEvent : null;

    public static Action<Table>? LogAnalyticsPropertiesSpecialGame => Running is { } it ? it.LogEvent : null;

    /// <summary>The event's name, and whether the game has ended.</summary>
    public static Action<string, bool>? LogAnalyticsPropertiesGameEvents =>
        Running is { } it ? it.AnalyticsEventGames : null;

    /// <summary>The video, whether it has ended, a number that nobody reads, and perhaps a world.</summary>
    public static Action<string, bool, float, string?>? LogAnalyticsPropertiesVideoEvents =>
        Running is { } it ? it.AnalyticsEventVideos : null;

    public static Action<string>? LogAnalyticsPropertiesGameStartedCustomName =>
        Running is { } it ? it.AnalyticsEventGamesStartedCustomName : null;

    public static Action? LogAnalyticsPropertiesGameStarted => Running is { } it ? it.AnalyticsEventGamesStarted : null;

    public static Action? LogAnalyticsPropertiesGameEnded => Running is { } it ? it.AnalyticsEventGamesEnded : null;

    public static Action? LogAnalyticsPropertiesGameMechanicsUnderstood =>
        Running is { } it ? it.AnalyticEventGamesMechanicsUnderstood : null;

    public static Action<string>? LogAnalyticsPropertiesGameStepCompleted =>
        Running is { } it ? it.AnalyticEventGamesStepCompleted : null;

    /// <summary>An event of that name, with what all events tell of the child.</summary>
    public static Action<string>? LogAnalyticsPropertiesPlatform =>
        Running is { } it ? it.AnalyticsEventPlatform : null;

    public static Action<int>? LogAnalyticsPropertiesPlatformGradeIncreased =>
        Running is { } it ? it.AnalyticsEventPlatformIncreaseGrade : null;

    /// <summary>The screen, whether the downloads are over, and how they ended.</summary>
    public static Action<string, bool, int>? LogAnalyticsPropertiesDownloads =>
        Running is { } it ? it.AnalyticsEventDownloadScreen : null;

    /// <summary>Whether it is completed.</summary>
    public static Action<bool>? LogAnalyticsPropertiesComic => Running is { } it ? it.AnalyticsEventComics : null;

    /// <summary>The reward, and whether the level-up is over.</summary>
    public static Action<string, bool>? LogAnalyticsPropertiesProgressionLevel =>
        Running is { } it ? it.AnalyticsEventPsLevel : null;

    public static Action<int>? LogAnalyticsPropertiesPsPointsCollection =>
        Running is { } it ? it.AnalyticsEventPointsCollection : null;

    /// <summary>Whether it was visited.</summary>
    public static Action<bool>? LogAnalyticsPropertiesCogScreen =>
        Running is { } it ? it.AnalyticsEventCogScreen : null;

    public static Action<string>? SetEmail => Running is { } it ? it.SetEmailId : null;

    public static Action<string>? SetChildProfId => Running is { } it ? it.SetProfileId : null;

    public static Action? LogAnalyticsPropertiesAffordanceTriggered =>
        Running is { } it ? it.AnalyticsAffordanceTriggeredEvent : null;

    public static Action<string>? LogAnalyticsPropertiesFactoidInteracted =>
        Running is { } it ? it.AnalyticsFactoidInteractedEvent : null;

    public static Action? LogAnalyticsPropertiesHQVisited => Running is { } it ? it.AnalyticsHQVisitedEvent : null;

    public static Action? LogAnalyticsPropertiesArtAppMenuScreenVisited =>
        Running is { } it ? it.AnalyticsArtAppMenuScreenVisitedEvent : null;

    /// <summary>The location and the object.</summary>
    public static Action<string, string>? LogAnalyticsObjectInteracted =>
        Running is { } it ? it.AnalyticsEventObjectInteracted : null;

    public static Action<string>? LogAnalyticsPlayObjectInteracted =>
        Running is { } it ? it.AnalyticsEventPlayObjectInteracted : null;

    public static Action? LogAnalyticsOXCompleted => Running is { } it ? it.AnalyticsEventOXCompleted : null;
}
