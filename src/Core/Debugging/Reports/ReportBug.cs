using Corvanta.ServerSystem;

namespace Corvanta.Zadarid.Platform.BugReporter;

/// <summary>A grown-up's report of a problem. Only the words are sent; the game's files are packed and stay on the device.</summary>
public static class ReportBug
{
    static readonly string[] endings = [".txt", ".json", ".xml"];

    /// <summary>All records of the data folder. That of the login is nothing to hand around.</summary>
    public static IEnumerable<string> Records =>
        Directory.Exists(Folders.Data)
            ? Directory
                .EnumerateFiles(Folders.Data, "*", new EnumerationOptions { RecurseSubdirectories = true })
                .Where(file => endings.Contains(Path.GetExtension(file)) && Path.GetFileName(file) != "UserData.json")
            : [];

    public static async Task<WebAnswer> CreateAppDataZipFile(string message)
    {
        await Files.Save(Path.Combine(Folders.Data, "BugReport.txt"), message);
        await Zipper.Zip(Records, Path.Combine(Folders.Data, "BugReport.zip"));
        return await SendReportToServer(message);
    }

    public static Task<WebAnswer> SendReportToServer(string message) =>
        ProfileHandlingBackendMethods.PostInSession(ServerAPI.SendBugReport, ("comment", message));
}
