using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.ServerSystem;
using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;

namespace Corvanta.ArtApp;

/// <summary>Tells the makers which pictures are begun and finished, and how long a child stays with them.</summary>
public static class ArtReports
{
    public static void Visited() => Send(ArtAppScreenVisited);

    public static void Started(Course course, int activity) =>
        Send(ArtActivityStarted, ("artactivity", ArtCounters.NameOf(course, activity)));

    public static void Ended(Course course, int activity, double seconds, bool isFinished)
    {
        var counted = ArtCounters.Count(course, activity, (int)seconds, isFinished);
        var points = isFinished
            ? AnalyticsSystemManager.GetPsPointsCollected(
                course.Name + Constants.USER_CHILD_PROFILE_ID,
                Activity_ArtApp
            )
            : 0;
        Send(
            ArtActivityEnded,
            ("completed", isFinished ? 1 : 0),
            ("duration", counted.timeSpent),
            ("ps_points", points),
            ("artactivity", ArtCounters.NameOf(course, activity))
        );
    }

    /// <summary>The newest finished picture of a child is kept with its family's account.</summary>
    public static async Task Upload(string file)
    {
        if (
            !GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE
            || await Workers.Run(() => Portfolio.Read(file)) is not { } picture
        )
            return;
        await Server.UploadDatatoServerWithForm(
            WebBody.Multipart(
                new("folder", "ArtApp"),
                new("profID", Constants.USER_CHILD_PROFILE_ID),
                new("file", "Artwork.png"),
                new("uploadType", "art-app"),
                new("sendEmail", "true"),
                new("Directory", picture, "Artwork.png")
            ),
            ServerAPI.SERVER + ServerAPI.ARTWORK + Constants.SESSION_ID,
            static _ => { }
        );
    }

    static void Send(string name, params (string Name, object? Value)[] more)
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        var report = new Dictionary<string, object?> { ["name"] = name };
        foreach (var (key, value) in more)
            report[key] = value;
        report["world"] = GameConstantsTrainer.CURRENT_WORLD_NAME;
        report["current_platform"] = ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform;
        report["grade"] = AnalyticsSystemManager.GetGradeAccordingToOriginsBucket();
        report["age"] = family.CurrentChild?.age;
        AnalyticsSystemManager.LogAnalyticsProperties?.Invoke(report);
    }
}
