/*
 * Checks what leaves the device when something goes wrong: the developer's bug reporter, the
 * grown-up's report archive and the explorer of the data folder. The constructor collects the
 * family's secrets and points the webhooks at a local chat room, whose posts the tests then read.
 * The same secrets are planted in logs and files and must be missing from whatever is sent or
 * packed. Load puts the reporter on stage, Fail logs a real exception, and Tap presses a button by
 * its path.
 */
using System.IO.Compression;
using System.Text;
using System.Text.RegularExpressions;
using Corvanta.Accounts.Tests;
using Corvanta.App;
using Corvanta.Zadarid.Platform.BugReporter;
using Mirolune.DebugToolkit.Runtime.Data;

namespace Corvanta.Game.Tests;

public sealed class ReportingTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily(4);
    readonly ChatRoom chat = new();
    readonly string[] secrets;

    public ReportingTests()
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;
        secrets = [family.Username, family.Password, family.SessionId];
        // Has to happen before a test loads a tool, so that posts reach the local room.
        GameSettings.Current = GameSettings.Current with
        {
            ChatWebhook = chat.Webhook("files"),
            ChatUsers = new() { ["Ada"] = "17", ["Bo"] = "18" },
            Developers = new() { ["Ada"] = chat.Webhook("ada"), ["Bo"] = chat.Webhook("bo") },
        };
    }

    public void Dispose()
    {
        game.Dispose();
        chat.Dispose();
    }

    [Fact]
    public void An_error_is_sent_in_pieces_with_the_records_and_without_the_familys_secrets()
    {
        // Puts the secrets into a saved file as well, so that the packed records are tested and
        // not just the report's text.
        game.Show.Finish(Files.Save(Path.Combine(Folders.Data, "notes.txt"), string.Join(' ', secrets)));
        Load();
        // Longer than two pieces of 1500 characters, so the report has to be split.
        Log.Error(string.Join(' ', secrets) + new string('x', 4000));
        game.Show.Step(2);
        Tap("Send");
        game.Show.Play(1);
        // The first press comes before permission is given and must send nothing.
        Assert.Empty(chat.Posts);

        Tap("May be sent");
        Tap("With records");
        // Index 1 is the second developer, so the posts are expected at Bo's webhook.
        Find.Named("Developer")!.Need<DropDown>().Index = 1;
        Tap("Send");
        // The archive follows the text, so once a post has a file name the pieces are complete.
        game.Show.PlayUntil(() => chat.Posts.Any(post => post.FileName != null));

        var pieces = chat.Posts.Where(post => post.FileName == null).ToList();
        Assert.All(chat.Posts, post => Assert.Equal("bo", post.Webhook));
        Assert.All(pieces, piece => Assert.InRange(piece.Content.Length, 1, 1500 + "```\n\n```".Length));
        // Each piece sits between a fence and a line break, four characters at either end. Cutting
        // these off and joining the rest must give back the unbroken run of 4000.
        var report = string.Concat(pieces.Select(piece => piece.Content[4..^4]));
        Assert.StartsWith("[Error in scene ", report);
        Assert.Contains(new string('x', 4000), report);
        using var records = new ZipArchive(new MemoryStream(chat.Posts.Last().File));
        Assert.Contains(records.Entries, entry => entry.FullName == "notes.txt");
        // The predicate asks whether the text contains a secret, and none of the three may satisfy
        // it.
        Assert.All(records.Entries.Select(Read).Append(report), text => Assert.DoesNotContain(secrets, text.Contains));
        Assert.Single(game.Show.Take(Severity.Error));
    }

    [Fact]
    public void Each_fault_is_shown_once_and_a_quiet_reporter_forgets_what_it_heard()
    {
        Load();
        var reporter = Find.First<BugReporter>()!;
        // The reporter is quiet only until this statement ends; the fault raised meanwhile must
        // not turn up later.
        using (reporter.Disabled)
            Fail();
        game.Show.Step(2);
        Assert.Null(Find.Named("Send"));

        Log.Warning("It is nothing.");
        Fail();
        game.Show.Step(2);
        Tap("Copy");
        // The copied report starts with the exception, so the warning logged before it did not
        // open a report.
        Assert.StartsWith("[Exception in scene ", Input.Clipboard.Text);
        Tap("Close");
        Fail();
        game.Show.Step(2);

        // The same fault has come again after its report was closed, and no second one may open.
        // The log still counts all three.
        Assert.Null(Find.Named("Send"));
        Assert.Equal(3, game.Show.Take(Severity.Error).Count);
    }

    [Fact]
    public void A_grown_ups_report_holds_what_went_wrong_also_in_the_last_run_and_names_nobody()
    {
        var child = AtTheTrain.Children[0];
        string[] telling = [.. secrets, child.name];
        // The book hears only what is logged after this, and the restarted game below needs a new
        // one.
        Log.Written += new TroubleBook().Note;
        Log.Info("All is well.");
        Log.Warning($"{string.Join(' ', telling)} has lost a sock.");
        Fail();
        Assert.Equal(2, game.Show.Take(Severity.Warning).Count + game.Show.Take(Severity.Error).Count);

        game.Restart().Start();
        Log.Written += new TroubleBook().Note;
        // The same warning comes from a worker in two separate frames. It is taken twice from the
        // show, yet the log file may hold it once. The upper-case name checks that masking ignores
        // case.
        for (var frame = 0; frame < 2; frame++)
            game.Show.Finish(Workers.Run(() => Log.Warning($"\"{child.name.ToUpperInvariant()}\" is sometimes late.")));
        game.Show.Step();
        Assert.Equal(2, game.Show.Take(Severity.Warning).Count);
        game.Show.Finish(ReportBug.CreateAppDataZipFile("The frog is silent."));

        using (var packed = ZipFile.OpenRead(Path.Combine(Folders.Data, "BugReport.zip")))
        {
            var log = Read(packed.GetEntry("Log.txt")!);
            Assert.Contains("has lost a sock.", log);
            // The name of the failing method can only come from the stack trace, so that must
            // reach the file too.
            Assert.Contains($"{nameof(ReportingTests)}.{nameof(Fail)}", log);
            Assert.Single(Regex.Matches(log, "\"\\*\\*\\*\" is sometimes late."));
            Assert.DoesNotContain("All is well.", log);
            Assert.All(packed.Entries.Select(Read), text => Assert.DoesNotContain(telling, text.Contains));
        }
        game.Show.Finish(Traces.Delete([child.profID]));
        // The file may be gone altogether after the deletion, which counts as empty.
        Assert.DoesNotContain("sock", Files.ReadText(Path.Combine(Folders.Data, "Log.txt")) ?? "");
    }

    [Fact]
    public void The_data_folder_is_shown_and_sent_and_never_left()
    {
        var outside = Path.Combine(Theatre.Current.Options.StateFolder, "outside.txt");
        var inside = Path.Combine(Folders.Data, "Diary", "monday.txt");
        game.Show.Finish(Files.Save(outside, "Nobody's business."));
        game.Show.Finish(Files.Save(inside, $"Rain. {secrets[0]}"));
        // Both links lie inside the data folder but lead out of it, so they may be neither listed
        // nor packed.
        File.CreateSymbolicLink(Path.Combine(Folders.Data, "Diary", "link.txt"), outside);
        Directory.CreateSymbolicLink(Path.Combine(Folders.Data, "out"), Folders.Settings);
        Directory.CreateDirectory(Path.Combine(Folders.Data, "Empty"));
        game.Open("PersistentData");
        var explorer = Find.First<PersistentDataExplorer>()!;
        Assert.Null(Find.Named("link.txt") ?? Find.Named("out"));
        // Five ways out: a plain outside path, a climb with two dots, a linked file, a linked
        // folder, and a neighbour whose name merely begins like the data folder. The last would
        // pass a simple comparison of beginnings.
        foreach (
            var path in (string[])
                [
                    outside,
                    $"{Folders.Data}/../outside.txt",
                    $"{Folders.Data}/Diary/link.txt",
                    $"{Folders.Data}/out/settings.json",
                    $"{Folders.Data}2",
                ]
        )
        {
            Assert.Throws<UnauthorizedAccessException>(() => explorer.ViewFileContent(path));
            Assert.Throws<UnauthorizedAccessException>(() => game.Show.Finish(explorer.UploadZipAsync(path)));
        }

        Tap("monday.txt/Line/monday.txt");
        Assert.Contains(Find.All<TextRenderer>(), text => text.Text.StartsWith("Rain."));
        Tap("Diary/Line/Upload");
        game.Show.Play(1);
        // The upload waits for the sender's name, so nothing has been posted yet. Later uploads
        // are tapped without filling it in again.
        Assert.Empty(chat.Posts);
        Find.Named("Who is sending this?")!.Need<TextField>().Text = "Kim";
        Tap("OK");
        game.Show.PlayUntil(() => chat.Posts.Count == 1);
        Tap("Empty/Line/Upload");
        game.Show.PlayUntil(() => game.Show.Take(Severity.Warning).Count == 1);
        // An empty folder brings a warning instead of an empty archive, so the count stays at one.
        Assert.Single(chat.Posts);
        chat.Status = 500;
        Tap("monday.txt/Line/Upload");
        game.Show.PlayUntil(() => game.Show.Take(Severity.Warning).Count == 1);

        var (folder, file) = (chat.Posts.First(), chat.Posts.Last());
        // The number is Ada's from the settings, written as a mention before the sender's name.
        Assert.Equal(("files", "<@17> Sent from Kim.", "Diary.zip"), (folder.Webhook, folder.Content, folder.FileName));
        using var packed = new ZipArchive(new MemoryStream(folder.File));
        Assert.Equal("Diary/monday.txt", Assert.Single(packed.Entries).FullName);
        Assert.Equal(("monday.txt", "Rain. ***"), (file.FileName, Encoding.UTF8.GetString(file.File)));
        // The room did receive the file but answered 500, and the button must report the answer.
        Assert.Equal("Not sent", Find.Named("monday.txt/Line/Upload")!.GetInChildren<TextRenderer>()!.Text);
    }

    static string Read(ZipArchiveEntry entry)
    {
        using var reader = new StreamReader(entry.Open());
        return reader.ReadToEnd();
    }

    void Load()
    {
        game.Show.Write("Hall", () => { });
        game.Show.Open("Hall");
        BuiltIn.Need<DebugToolSettings>("Bug reporter").Tools[0].Load();
        game.Show.Step();
    }

    static void Fail()
    {
        try
        {
            // Thrown and caught, not just created, because an exception gets its stack trace only
            // when thrown.
            throw new InvalidOperationException("The frog is silent.");
        }
        catch (InvalidOperationException error)
        {
            Log.Error(error);
        }
    }

    void Tap(string path)
    {
        new Finger(game.Show).Tap(Find.Named(path)!);
        // Nobody presses again sooner.
        game.Show.Play(0.4f);
    }
}
