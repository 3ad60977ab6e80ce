using Corvanta.ServerSystem;

namespace Corvanta.OriginDataSystem;

// Which scenes the child has visited, and for how long. The server hears of them later.
public static partial class DataSystem
{
    const float SecondsOfABreak = 30;

    static string LogFile => DataSystemUtility.PathOf("AnalyticsData", VisitsOf);

    static Data.AnalyticsDataWrapper? Visits =>
        VisitsOf == "" ? null : Shelf.Current.Take<Data.AnalyticsDataWrapper>(LogFile);

    /// <summary>The child whose log is open.</summary>
    static ref string VisitsOf => ref Kept.Of("");

    static ref Task LastPost => ref Kept.Of(Task.CompletedTask);

    static float Now => (float)Clock.RealTime;

    /// <summary>Notes that the child has left what it did before for this scene.</summary>
    public static void LogActivity(string sceneName)
    {
        if (Visits is not { } log)
            return;
        var category = GetCategoryBySceneName(sceneName);
        log.data.Add(
            new()
            {
                profId = log.childId,
                session = log.currentSession,
                time = $"{Clock.Now:dd-MM-yyyy HH:mm:ss}",
                activity = category switch
                {
                    "Reading" => $"{sceneName}_{Settings.GetText("SelectedStory")}",
                    "Art" => Proper(sceneName, Data.ArtScenes, Data.ArtScenes_Proper),
                    "WorldScreen" => Proper(sceneName, Data.WorldScenes, Data.WorldScenes_Proper),
                    _ => sceneName,
                },
                category = category,
                world = CurrentWorld,
                grade = $"{CurrentGrade}",
                duration = Now - log.duration,
                overall_duration = Now - log.totalDuration,
                game_version = Device.AppVersion,
            }
        );
        log.duration = Now;
        Shelf.Current.Put(LogFile, log);
    }

    /// <summary>What is not taken stays, and is sent with the next post. While one is under way, there is no other.</summary>
    public static Task PostAnalyticsToServer() => LastPost.IsCompleted ? LastPost = Post() : LastPost;

    /// <summary>A break is no part of the activity.</summary>
    public static void UpdateAnalyticsDuration() => Visits?.duration += SecondsOfABreak;

    /// <summary>Seconds since the child has begun what it is doing.</summary>
    public static float GetActivityDuration() => Visits is { } log ? Now - log.duration : 0;

    public static string GetCategoryBySceneName(string sceneName) =>
        Data.GameScenes.Contains(sceneName) ? "Game"
        : Data.WorldScenes.Contains(sceneName) ? "WorldScreen"
        : Data.ArtScenes.Contains(sceneName) ? "Art"
        : Data.ReadingScenes.Contains(sceneName) ? "Reading"
        : Data.VideoScenes.Contains(sceneName) ? "Video"
        : "Platform";

    static async Task Post()
    {
        if (Visits is not { data: [_, ..] } log)
            return;
        var (file, sent) = (LogFile, log.data.ConvertAll(visit => RecordJson.Write(visit)));
        var address = $"{ServerAPI.SERVER}{ServerAPI.PostAnaytics}{SessionWeb.Query}";
        var isTaken = false;
        await Server.PostDatatoServerWithJson(
            $$"""{"data":[{{string.Join(',', sent)}}]}""",
            address,
            answer => isTaken = answer.Succeeded
        );
        if (!isTaken)
            return;
        // The child may have been chosen anew meanwhile, and has gone on visiting.
        log = Shelf.Current.Take<Data.AnalyticsDataWrapper>(file);
        log.data.RemoveAll(visit => sent.Contains(RecordJson.Write(visit)));
        Shelf.Current.Put(file, log);
    }

    static string Proper(string sceneName, IReadOnlyList<string> names, IReadOnlyList<string> properNames) =>
        properNames[names.Index().First(entry => entry.Item == sceneName).Index];

    static void OpenLog(string childId, int session)
    {
        VisitsOf = childId;
        var log = Visits!;
        (log.childId, log.currentSession) = (childId, session);
        log.duration = log.totalDuration = Now;
    }
}
