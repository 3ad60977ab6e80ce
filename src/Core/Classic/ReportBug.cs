using System.IO.Compression;
using Corvanta.ServerSystem;

namespace Corvanta.Zadarid.Platform.BugReporter;

/// <summary>A grown-up's report of a problem. Only the words are sent; the game's files are packed and stay on the device.</summary>
public static class ReportBug
{
    static readonly string[] endings = [".txt", ".json", ".xml"];

    public static async Task<WebAnswer> CreateAppDataZipFile(string message)
    {
        var folder = Folders.Data;
        await Files.Save(Path.Combine(folder, "BugReport.zip"), await Workers.Run(() => Pack(folder)));
        return await SendReportToServer(message);
    }

    public static Task<WebAnswer> SendReportToServer(string message) =>
        ProfileHandlingBackendMethods.PostInSession(ServerAPI.SendBugReport, ("comment", message));

    static byte[] Pack(string folder)
    {
        using var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
            foreach (var file in FilesIn(folder))
                try
                {
                    archive.CreateEntryFromFile(file, Path.GetRelativePath(folder, file).Replace('\\', '/'));
                }
                catch (Exception error) when (Files.IsDiskTrouble(error))
                {
                    // A file that is being saved or cannot be read must not cost the grown-up their words.
                }
        return bytes.ToArray();
    }

    // The record of the login is nothing to hand around.
    static IEnumerable<string> FilesIn(string folder) =>
        Directory.Exists(folder)
            ? Directory
                .EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true })
                .Where(file => endings.Contains(Path.GetExtension(file)) && Path.GetFileName(file) != "UserData.json")
            : [];
}
