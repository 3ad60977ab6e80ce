using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.ServerSystem;
using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;

namespace Corvanta.ArtApp;

/// <summary>Tells the makers which pictures are begun and finished, and how long a child stays with them.</summary>
public static class ArtReports
{
    const float SecondsToTheNextTry = 60;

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
    public static Task Upload(string file)
    {
        // Whoever plays by then, it is sent in the name of who has painted it.
        var child = Constants.USER_CHILD_PROFILE_ID;
        return Post(child, ServerAPI.ARTWORK, Write);

        async Task<WebBody?> Write() =>
            await Workers.Run(() => Portfolio.Read(file)) is { } picture
                ? WebBody.Multipart(
                    new("folder", "ArtApp"),
                    new("profID", child),
                    new("file", "Artwork.png"),
                    new("uploadType", "art-app"),
                    new("sendEmail", "true"),
                    new("Directory", picture, "Artwork.png")
                )
                : null;
    }

    /// <summary>
    /// While the server is silent or in trouble, it waits, and is sent again, unless something newer of the same has come.
    /// </summary>
    /// <param name="name">Of what it is.</param>
    public static async Task Post(string name, string path, Func<Task<WebBody?>> write)
    {
        var (newest, mine) = (Theatre.Keep<Newest>().Of, new object());
        newest[name] = mine;
        var address = ServerAPI.SERVER + path + Constants.SESSION_ID;
        if (await write() is not { } form)
            return;
        for (var isSent = false; !isSent && newest[name] == mine; )
        {
            await Server.UploadDatatoServerWithForm(
                form,
                address,
                answer => isSent = answer.Status is not (0 or >= 500)
            );
            if (!isSent)
                await Wait.RealSeconds(SecondsToTheNextTry);
        }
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

    sealed class Newest
    {
        public Dictionary<string, object> Of { get; } = [];
    }
}
