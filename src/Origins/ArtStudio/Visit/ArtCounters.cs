/*
 * Keeps a count and a sum of seconds for each picture in a file on the device, and shares them
 * with the server. Count adds a visit and, if the picture was finished, sends the new totals;
 * Fetch asks for the server's totals, and TakeOver merges them into the files. Without a
 * connection only the files are kept up.
 */
using System.Text.Json.Nodes;
using Corvanta.ServerSystem;

namespace Corvanta.ArtApp;

/// <summary>How often a picture was finished, and the seconds of all visits to it.</summary>
public sealed class AnalyticsData
{
    public int count { get; set; }
    public int timeSpent { get; set; }
}

/// <summary>The counters of all pictures, which only grow. Another device of the family takes them over.</summary>
public static class ArtCounters
{
    /// <summary>
    /// Gives for example UND_Mud_4. The server's answer is searched by the same name, so a change
    /// here would lose touch with what it has stored.
    /// </summary>
    public static string NameOf(Course course, int activity) => $"{course.Name}_{activity}";

    /// <summary>Answers how it stands with this visit.</summary>
    public static AnalyticsData Count(Course course, int activity, int seconds, bool isFinished)
    {
        var counted = Read(course, activity);
        counted.timeSpent += seconds;
        counted.count += isFinished ? 1 : 0;
        Write(course, activity, counted);
        // Sends totals and not what was added, so a newer message makes an older one of the same
        // picture needless, and Post may drop it. Seconds of an unfinished visit go along with the
        // next finished one.
        if (isFinished && GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
        {
            var form = WebBody.Form(
                ("activity_name", NameOf(course, activity)),
                ("count", $"{counted.count}"),
                ("time_spent", $"{counted.timeSpent}")
            );
            ArtReports.Post(NameOf(course, activity), "artApp/new", () => Task.FromResult<WebBody?>(form)).Forget();
        }
        return counted;
    }

    /// <summary>Takes over what other devices have counted.</summary>
    public static void Fetch()
    {
        if (GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
            Server.GetDataFromServer($"{ServerAPI.SERVER}artApp{Constants.SESSION_ID}", TakeOver).Forget();
    }

    static void TakeOver(WebAnswer answer)
    {
        // A failed or unreadable answer leaves the files as they are.
        if (!answer.Succeeded || GeneralJson.Read<JsonObject>(answer.Text) is not { } known)
            return;
        foreach (var course in Course.All)
            for (var activity = 1; activity <= Sketches.Count; activity++)
                if (known[NameOf(course, activity)] is JsonObject theirs)
                {
                    var mine = Read(course, activity);
                    var (count, seconds) = (NumberIn(theirs, "count"), NumberIn(theirs, "time_spent"));
                    if (count <= mine.count && seconds <= mine.timeSpent)
                        continue;
                    // Each number takes the larger of the two by itself. With 3 and 200 seconds
                    // here, and 5 and 150 there, it becomes 5 and 200. Nothing is added up, so
                    // fetching twice changes nothing.
                    mine.count = Math.Max(mine.count, count);
                    mine.timeSpent = Math.Max(mine.timeSpent, seconds);
                    Write(course, activity, mine);
                }
    }

    /// <summary>
    /// Goes by way of text, so 5 and "5" both count. What is missing, broken or too large for an
    /// int becomes 0, which never wins over the device's own number.
    /// </summary>
    static int NumberIn(JsonObject entry, string name) => int.TryParse($"{entry[name]}", out var number) ? number : 0;

    /// <summary>
    /// A picture without a record starts from zero.
    /// </summary>
    static AnalyticsData Read(Course course, int activity) =>
        Files.Read(ArtFiles.Counted(course, activity), RecordXml.Read<AnalyticsData>) ?? new();

    static void Write(Course course, int activity, AnalyticsData counted) =>
        Files.Save(ArtFiles.Counted(course, activity), RecordXml.Write(counted)).Forget();
}
