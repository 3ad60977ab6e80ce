using Mirolune.AnalyticsSystem.Utilities;
using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;

namespace Corvanta.AnalyticsSystem.Zadarid;

// The events of all that is no game.
public sealed partial class AnalyticsSystemManager
{
    readonly AnalyticsDownloadTimeTracker downloadTime = new();
    readonly AnalyticsComicTimeTracker comicTime = new();
    readonly AnalyticsPsLevelTimeTracker levelTime = new();

    Property[] Usual => [Platform, Grade, Age];

    static Property Duration(TimeTracker tracker)
    {
        tracker.Stop();
        return ("duration", tracker.Time);
    }

    void AnalyticsEventVideos(string video, bool hasEnded, float _, string? world)
    {
        Property[] about = [("video", video), .. Usual, DeviceType];
        var inWorld = EventTable.If(!string.IsNullOrEmpty(world), ("world", world));
        if (!hasEnded)
        {
            var viewer = family.CurrentChild?.profID;
            videos.TrackEvent(video, Now, seconds => ReportProgress(video, viewer, seconds));
            Send(VideoStarted, [.. about, ("duration", 0), inWorld]);
        }
        else if (videos.IsTracking(video))
        {
            Send(VideoEnded, [.. about, ("duration", videos.GetElapsedTime(video, Now)), ("completed", 1), inWorld]);
            videos.StopTrackingEvent(video);
        }
        else
            Log.Warning($"No event with name {video} being tracked!");
    }

    // A video that was left without an end must not go on in the next child's name.
    void ReportProgress(string video, string? viewer, float seconds)
    {
        if (viewer != null && viewer == family.CurrentChild?.profID)
            Send(VideoProgress, [("video", video), .. Usual, DeviceType, ("duration", (int)MathF.Round(seconds))]);
        else
            videos.StopTrackingEvent(video);
    }

    void AnalyticsEventPlatform(string name) => Send(name, [.. Usual, DeviceType]);

    void AnalyticsEventPlatformIncreaseGrade(int _) => CallAfter(nameof(SendGradeIncreased), .5f);

    [Operation]
    void SendGradeIncreased() => AnalyticsEventPlatform(GradeIncreased);

    void AnalyticsEventCogScreen(bool visited) => Send(CogScreen, [.. Usual, ("visited", visited ? 1 : 0), DeviceType]);

    void AnalyticsEventDownloadScreen(string screen, bool isOver, int status) =>
        SendTimed(
            isOver ? DownloadEnded : DownloadStarted,
            [.. Usual, ("screen", screen), DeviceType, EventTable.If(isOver, ("completed", status))],
            downloadTime,
            isOver
        );

    void AnalyticsEventComics(bool isOver) =>
        SendTimed(
            isOver ? ComicEnded : ComicStarted,
            [
                .. Usual,
                ("comic", Scenes.Active.Name),
                Points,
                Level,
                DeviceType,
                EventTable.If(isOver, ("completed", 1)),
            ],
            comicTime,
            isOver
        );

    void AnalyticsEventPsLevel(string reward, bool isOver)
    {
        if (!isOver)
            CurrentRewardName = reward;
        Property[] about = [.. Usual, ("ps_reward", reward), Points, Level, DeviceType];
        SendTimed(isOver ? PsLevelEnded : PsLevelStarted, about, levelTime, isOver);
    }

    void AnalyticsEventPointsCollection(int points) =>
        Send(PsPointsCollection, [.. Usual, ("ps_points", points), Level, DeviceType]);

    void AnalyticsAffordanceTriggeredEvent() => Send(AffordanceTriggered, ProfileId, Age, OwnPlatform, Grade, World);

    void AnalyticsFactoidInteractedEvent(string factoid) =>
        Send(FactoidInteracted, ProfileId, Age, OwnPlatform, Grade, Points, Level, World, ("factoid", factoid));

    void AnalyticsHQVisitedEvent() => Send(HQVisited, ProfileId, OwnPlatform, Age);

    void AnalyticsArtAppMenuScreenVisitedEvent() => Send(ArtAppMenuScreenVisited, ProfileId, OwnPlatform, Age);

    void AnalyticsEventObjectInteracted(string location, string thing) =>
        Send(ObjectInteracted, World, ("location", location), ("object", thing), ("action", "Tap"));

    void AnalyticsEventPlayObjectInteracted(string thing) => Send(PlayObjectInteracted, World, ("playobject", thing));

    void AnalyticsEventOXCompleted() => Send(OpeningExperienceCompleted, [.. Usual, ProfileId]);

    void SendTimed(string name, Property[] about, TimeTracker tracker, bool isOver)
    {
        if (!isOver)
            tracker.Start();
        Send(name, isOver ? [.. about, Duration(tracker)] : about);
    }
}
