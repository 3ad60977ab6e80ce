using System.Diagnostics;
using Corvanta.Backend.Storage;
using Microsoft.Data.Sqlite;

namespace Corvanta.Backend.Tests;

public sealed class StorageTests
{
    const int Writers = 3;

    [Fact]
    public async Task A_full_disk_is_told_plainly_can_still_be_read_and_takes_records_again_once_there_is_room()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        await backend.Save(family, "Drawing", "small");
        backend.Sql("PRAGMA max_page_count = 1");

        var reply = await backend.Save(family, "Drawing", new string('x', 100_000));

        Assert.Equal(new Reply(507, "The disk is full or read-only. Nothing was saved."), reply);
        Assert.Equal("small", (await backend.Records(family))["Drawing"]);
        backend.Sql("PRAGMA max_page_count = 100000");
        (await backend.Save(family, "Drawing", new string('x', 100_000))).Good();
    }

    [Fact]
    public async Task The_last_of_a_disk_is_left_to_accounts_and_progress()
    {
        await using var backend = await TestBackend.Start(options => options with { Reserve = long.MaxValue });
        var family = await backend.SignUp();

        (await backend.Save(family, "Stars", "3")).Good();
        foreach (var path in new[] { "users/uploadFile", "users/analytics", "api/v1/analytics/create-analytics" })
            Assert.Equal(507, (await Samples.Of($"POST {path}", family).Send(backend, family.Session)).Status);
    }

    [Fact]
    public void A_disk_that_does_not_tell_its_size_is_not_taken_for_a_full_one()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has one at hand.");
        Assert.True(Disk.HasRoom("/proc", 1));
    }

    [Fact]
    public async Task Of_many_who_write_at_once_each_gets_all_or_nothing()
    {
        await using var backend = await TestBackend.Start();
        var database = backend.Server.Database;
        backend.Sql("CREATE TABLE kept (number INTEGER PRIMARY KEY)");
        // What is done outside the database.
        SortedSet<long> letters = [];

        var callers = Enumerable
            .Range(0, 16)
            .Select(caller => Task.Factory.StartNew(() => Write(caller * 60), TaskCreationOptions.LongRunning));
        var confirmed = (await Task.WhenAll(callers)).SelectMany(numbers => numbers).ToList();

        Assert.Equal(confirmed, backend.Sql("SELECT number FROM kept").Select(row => (long)row["number"]!));
        Assert.Equal(confirmed, letters);
        Assert.Equal(
            Enumerable.Range(0, 16 * 60).Count(number => number % 5 != 0 && number % 41 != 0),
            confirmed.Count
        );

        List<long> Write(int first)
        {
            List<long> written = [];
            for (var number = first; number < first + 60; number++)
                try
                {
                    written.Add(database.Transact(() => Keep(number)));
                }
                catch (Exception fault) when (fault is InvalidOperationException or SqliteException) { }
            return written;
        }

        long Keep(long number)
        {
            letters.Add(number);
            database.OnFailure(() => letters.Remove(number));
            database.Run($"INSERT INTO kept VALUES ({number})");
            if (number % 5 == 0)
                throw new InvalidOperationException();
            return number % 41 == 0 ? database.Run($"INSERT INTO kept VALUES ({number})") : number;
        }
    }

    [Theory]
    [InlineData(false, "0 1 2 3 4 6 7 8 9")]
    [InlineData(true, "0 1 2 3 4")]
    public async Task A_damaged_file_is_set_aside_and_costs_no_more_than_the_rows_that_it_hit(bool isCut, string kept)
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        await backend.Save(family, "Stars", "3");
        for (var report = 0; report < 10; report++)
            (
                await backend.Post("users/analytics", family, new { Text = new string((char)('0' + report), 50_000) })
            ).Good();
        using (var file = File.Open(backend.Options.DatabaseFile, FileMode.Open, FileAccess.ReadWrite))
        {
            var bytes = new byte[file.Length];
            file.ReadExactly(bytes);
            // A page that holds nothing but the fifth.
            file.Position = bytes.AsSpan().IndexOf(Enumerable.Repeat((byte)'5', 4000).ToArray()) / 4096 * 4096;
            if (isCut)
                file.SetLength(file.Position);
            else
                file.Write(Enumerable.Repeat((byte)255, 4096).ToArray());
        }
        File.SetLastWriteTimeUtc(backend.Options.DatabaseFile, DateTime.UtcNow.AddDays(-40));

        await using var next = await LocalServer.StartAsync(backend.Options);
        using var caller = new Caller(next.Address);
        (await caller.Post("users/analytics", family, new { Text = "x" })).Good();

        Assert.Equal("3", (await caller.Records(family))["Stars"]);
        var texts = next.Database.Transact(() =>
            next.Database.Rows($"SELECT substr(body, 10, 1) AS text FROM reports WHERE kind = 'usage' ORDER BY id")
        );
        Assert.Equal($"{kept} x", string.Join(' ', texts.Select(row => row["text"])));
        next.Database.DeleteDamaged(DateTimeOffset.UtcNow);
        Assert.True(File.Exists(backend.Options.DatabaseFile + ".damaged"));
    }

    [Theory]
    [InlineData(29, true)]
    [InlineData(31, false)]
    public async Task What_was_set_aside_is_not_kept_for_ever(int days, bool isKept)
    {
        await using var backend = await TestBackend.Start();
        var damaged = backend.Options.DatabaseFile + ".damaged";
        File.WriteAllText(damaged, "");

        backend.Server.Database.DeleteDamaged(DateTimeOffset.UtcNow.AddDays(days));

        Assert.Equal(isKept, File.Exists(damaged));
    }

    [Fact]
    public async Task A_damaged_file_goes_with_the_next_deletion_unless_it_may_be_all_that_is_left_of_others()
    {
        await using var backend = await TestBackend.Start();
        var (family, neighbour) = (await backend.SignUp("Ada"), await backend.SignUp("Cy"));
        var damaged = $"{backend.Options.DatabaseFile}.damaged";
        File.WriteAllText(damaged, "What can be read no more");

        (await backend.Post("users/deleteAccount", neighbour, new { email = neighbour.Email })).Good();
        Assert.True(File.Exists(damaged));

        (await backend.Post("users/deleteChildProfile", family, new { profID = family.Child })).Good();
        Assert.False(File.Exists(damaged));
    }

    [Fact]
    public async Task After_a_lost_file_a_family_that_nobody_remembers_can_still_log_in()
    {
        await using var backend = await TestBackend.Start();
        var (family, leaving) = (await backend.SignUp(), await backend.SignUp("Eve"));
        (await backend.Post("users/deleteAccount", leaving, new { email = leaving.Email })).Good();
        await backend.Server.DisposeAsync();
        File.Delete(backend.Options.DatabaseFile);

        await using var next = await LocalServer.StartAsync(backend.Options);
        using var caller = new Caller(next.Address);

        var session = (string)(await caller.LogIn(family.Email, family.Password)).Json["session_id"]!;
        Assert.Equal(family.Child, (string?)(await caller.FirstChild(family with { Session = session }))["profID"]);
        Assert.Equal(404, (await caller.LogIn(leaving.Id, leaving.Password)).Status);
    }

    [Fact]
    public async Task After_a_deletion_a_server_that_runs_for_months_writes_its_spare_file_again()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        (await backend.Post("users/deleteChildProfile", family, new { profID = family.Child })).Good();

        backend.Server.Tidy(backend.Options);

        Assert.True(File.Exists($"{backend.Options.DatabaseFile}.accounts"));
    }

    [Fact]
    public async Task A_childs_name_that_an_earlier_game_has_told_outside_its_account_is_forgotten()
    {
        await using var backend = await TestBackend.Start();
        const string Event = """{{"eventName":"childname_entered","eventProperties":{{"child_name":"Mila"}}}}""";
        backend.Sql($"INSERT INTO reports (received_at, kind, body) VALUES ('', 'event', '{Event}')");
        backend.Sql("PRAGMA user_version = 3");
        await backend.Server.DisposeAsync();

        await using var next = await LocalServer.StartAsync(backend.Options);

        var told = next.Database.Transact(() => next.Database.Row($"SELECT body FROM reports"))!.Text("body");
        Assert.Equal("""{"eventName":"childname_entered","eventProperties":{}}""", told);
    }

    [Fact]
    public async Task A_rescue_that_is_cut_short_is_begun_again_and_still_finds_every_child()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        await backend.Save(family, "Stars", "3");
        var page = (long)backend.Sql("SELECT rootpage FROM sqlite_schema WHERE name = 'children'")[0]["rootpage"]!;
        var size = (long)backend.Sql("PRAGMA page_size")[0]["page_size"]!;
        await backend.Server.DisposeAsync();
        using (var file = File.OpenHandle(backend.Options.DatabaseFile, access: FileAccess.Write))
            RandomAccess.Write(file, new byte[size], (page - 1) * size);

        await using var cutShort = await LocalServer.StartAsync(backend.Options with { Log = PullThePlug });
        using (var first = new Caller(cutShort.Address))
            Assert.Equal(500, (await first.Children(family)).Status);
        await using var next = await LocalServer.StartAsync(backend.Options);
        using var caller = new Caller(next.Address);

        await caller.Children(family);
        var session = (string)(await caller.LogIn(family.Email, family.Password)).Json["session_id"]!;
        Assert.Equal(family.Child, (string?)(await caller.FirstChild(family with { Session = session }))["profID"]);
        Assert.Equal("3", (await caller.Records(family with { Session = session }))["Stars"]);

        static void PullThePlug(string line)
        {
            if (line.Contains("children is lost"))
                throw new InvalidOperationException("The plug was pulled.");
        }
    }

    [Fact]
    public async Task An_older_program_goes_on_with_the_database_of_a_newer_one()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        backend.Sql("PRAGMA user_version = 1000");
        await using var older = await LocalServer.StartAsync(backend.Options);
        using var caller = new Caller(older.Address);

        (await caller.Save(family, "Drawing", "{}")).Good();
    }

    /// <summary>A file that was copied while somebody wrote is a mixture of two moments.</summary>
    [Fact]
    public async Task A_copy_is_whole_while_everybody_writes_and_a_damaged_one_does_not_start_without_a_word()
    {
        await using var backend = await TestBackend.Start();
        var family = await backend.SignUp();
        var (confirmed, saving) = (new int[Writers], new TaskCompletionSource());
        using var writing = new Caller(backend.Server.Address);
        var writers = Enumerable
            .Range(0, Writers)
            .Select(writer => KeepSaving(writing, family, writer, confirmed, saving))
            .ToList();
        await saving.Task;
        var folder = Directory.CreateDirectory(Path.Combine(backend.Options.DataFolder, "Copies")).FullName;
        var options = backend.Options with { DataFolder = folder };
        var atLeast = confirmed.ToArray();

        for (var copy = 0; copy < 5; copy++)
            Assert.Null(Database.Copy(backend.Options.DatabaseFile, options.DatabaseFile));

        await using (var restored = await LocalServer.StartAsync(options))
        {
            restored.Database.Check();
            using var caller = new Caller(restored.Address);
            Assert.Equal(403, (await caller.Children(family)).Status);
            var session = (string)(await caller.LogIn(family.Email, family.Password)).Json["session_id"]!;
            var records = await caller.Records(family with { Session = session });
            Assert.All(
                atLeast.Index().Where(each => each.Item > 0),
                each => Assert.True(string.CompareOrdinal(records[$"Writer{each.Index}"], Record(each.Item)) >= 0)
            );
        }
        Assert.DoesNotContain("damaged", backend.Log);
        var bytes = File.ReadAllBytes(options.DatabaseFile);
        bytes.AsSpan(bytes.Length / 2 / 4096 * 4096, 4096).Clear();
        File.WriteAllBytes(options.DatabaseFile, bytes);
        Assert.NotNull(Database.Copy(options.DatabaseFile, $"{options.DatabaseFile}.copy"));
        await using var damaged = await LocalServer.StartAsync(options);
        damaged.Database.Check();
        Assert.Contains("The database is damaged and is begun anew", backend.Log);
    }

    [Fact]
    public Task A_killed_server_has_lost_no_confirmed_record() => KillWhileSaving(3);

    [Fact(Explicit = true)]
    public Task A_server_killed_200_times_has_lost_no_confirmed_record() => KillWhileSaving(200);

    static async Task KillWhileSaving(int kills)
    {
        await using var backend = await TestBackend.Start(options => options with { Time = TimeProvider.System });
        var family = await backend.SignUp();
        var confirmed = new int[Writers];
        var chance = new Random(kills);
        for (var round = 0; round <= kills; round++)
        {
            using var server = StartAlone(backend.Options.DataFolder);
            try
            {
                using var caller = new Caller(new((await server.StandardOutput.ReadLineAsync())!.Split(' ')[^1]));
                await CheckRecords(caller, family, confirmed);
                var saving = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
                var writers = Task.WhenAll(
                    Enumerable.Range(0, Writers).Select(writer => KeepSaving(caller, family, writer, confirmed, saving))
                );
                await Task.WhenAny(saving.Task, writers);
                await Task.Delay(chance.Next(60));
                server.Kill();
                await writers;
            }
            finally
            {
                server.Kill();
                await server.WaitForExitAsync();
            }
        }
        Assert.True(confirmed.Sum() >= kills);
        Assert.Equal("ok", (string?)backend.Sql("PRAGMA integrity_check").Single()["integrity_check"]);
    }

    static Process StartAlone(string folder) =>
        Process.Start(
            new ProcessStartInfo(
                Path.Combine(
                    AppContext.BaseDirectory,
                    OperatingSystem.IsWindows() ? "Corvanta.Backend.exe" : "Corvanta.Backend"
                ),
                ["--urls", "http://127.0.0.1:0", "--data", folder]
            )
            {
                RedirectStandardOutput = true,
            }
        )!;

    /// <summary>Each record is the last confirmed one or the one that was on its way, and is whole.</summary>
    static async Task CheckRecords(Caller caller, Family family, int[] confirmed)
    {
        var records = await caller.Records(family);
        foreach (var (writer, number) in confirmed.Index())
            Assert.Contains(
                records.GetValueOrDefault($"Writer{writer}", Record(0)),
                new[] { Record(number), Record(number + 1) }
            );
    }

    static async Task KeepSaving(Caller caller, Family family, int writer, int[] confirmed, TaskCompletionSource saving)
    {
        try
        {
            for (; ; confirmed[writer]++)
            {
                (await caller.Save(family, $"Writer{writer}", Record(confirmed[writer] + 1))).Good();
                saving.TrySetResult();
            }
        }
        catch (Exception fault) when (fault is HttpRequestException or System.Net.Sockets.SocketException)
        {
            // The server is dead, which is what ends this writer.
        }
    }

    // Long enough to lie across many pages of the file.
    static string Record(int number) => string.Concat(Enumerable.Repeat($"{number:D9} ", 5000));
}
