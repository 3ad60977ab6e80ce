/*
 * Tests what storage keeps across restarts, damaged files, a full disk and a killed process, and
 * what unpacking an archive may write. A Rehearsal opened on the scratch folder plays one run of
 * the program, and disposing it and opening another on the same folder plays a restart. xUnit
 * makes a new instance of the class for each test case, so each gets a scratch folder of its own.
 * The process test works as a pair: one test starts this same assembly again and kills it while
 * the other saves.
 */
using System.Diagnostics;
using System.IO.Compression;

namespace Corvanta.Stage.Tests;

public sealed class StorageTests : IDisposable
{
    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Settings_and_secrets_outlast_a_restart_and_a_wipe_and_keep_their_kinds()
    {
        using (new Rehearsal(stateFolder: folder.Path))
        {
            // Nothing here waits for a save, so disposing the rehearsal must leave these values on
            // the disk.
            Settings.SetInt("bots", 3);
            Settings.SetNumber("volume", 1);
            // This is far beyond the range of an int, so it comes back right only if numbers are
            // not squeezed through one.
            Settings.SetNumber("far", 1e12f);
            Settings.SetText("name", "Zoë \"Z\"\n");
            ProtectedStore.SetText("password", "marigold");
            Files.Delete(Folders.Data);
        }

        using var show = new Rehearsal(stateFolder: folder.Path);
        Assert.Equal(
            (3, 1f, 1e12f),
            (Settings.GetInt("bots"), Settings.GetNumber("volume"), Settings.GetNumber("far"))
        );
        // The volume was stored as the number 1, and asking for it as an int must give the
        // fallback -1 although 1 is whole.
        Assert.Equal(("Zoë \"Z\"\n", -1), (Settings.GetText("name"), Settings.GetInt("volume", -1)));
        Assert.Equal("marigold", ProtectedStore.GetText("password"));
        Assert.DoesNotContain(Files.List(Folders.Settings), file => File.ReadAllText(file).Contains("marigold"));
    }

    /// <summary>
    /// Each case spoils one file: the settings cut off in mid-value, holding an array instead of an
    /// object, or empty, and then the protected text or its key.
    /// </summary>
    [Theory]
    [InlineData("settings.json", "{ \"bots\": ")]
    [InlineData("settings.json", "[1]")]
    [InlineData("settings.json", "")]
    [InlineData("protected.txt", "AAAA")]
    [InlineData("protected.key", "short")]
    public void A_broken_settings_file_gives_one_line_and_a_fresh_start(string file, string damage)
    {
        // This first run creates the Settings folder and the secret, so that there is something to
        // damage.
        using (new Rehearsal(stateFolder: folder.Path))
            ProtectedStore.SetText("password", "marigold");
        File.WriteAllText(folder[$"Settings/{file}"], damage);

        using (var show = new Rehearsal(stateFolder: folder.Path))
        {
            Settings.SetInt("bots", 1);
            ProtectedStore.SetText("password", "lilac");
            // Assert.Single fails on none as well as on two, so one damaged file must give exactly
            // one warning.
            Assert.Contains("has been set aside", Assert.Single(show.Take(Severity.Warning)));
        }

        using var next = new Rehearsal(stateFolder: folder.Path);
        Assert.Equal((1, "lilac"), (Settings.GetInt("bots"), ProtectedStore.GetText("password")));
        // The damage must not be reported again, since the run before saved good values in its
        // place.
        Assert.Empty(next.Lines);
    }

    [Fact]
    public void Saves_keep_their_order_and_a_full_disk_leaves_the_old_file()
    {
        using var show = new Rehearsal();
        var path = Folders.Inside(Folders.Data, "child 7", "bots.json");
        var failures = 0;
        Files.SaveFailed += _ => failures++;
        // The thirty saves are started without waiting. The read that follows must still give
        // "30", so it may neither overtake a pending save nor see them out of order.
        for (var count = 1; count <= 30; count++)
            Files.Save(path, $"{count}").Forget();
        Assert.Equal("30", Files.ReadText(path));

        show.RoomOnDisk = 0;

        Assert.False(show.Finish(Files.Save(path, "31")));
        Assert.Equal(("30", 1), (Files.ReadText(path), failures));
        // The failed save must leave no half-written file beside the old one.
        Assert.Equal([path], Directory.GetFiles(Path.GetDirectoryName(path)!));
    }

    [Fact]
    public void A_save_that_finds_no_room_is_tried_again_once_somebody_has_made_some()
    {
        using var show = new Rehearsal { RoomOnDisk = 0 };
        // The handler lifts the limit while the save is still under way, so the same call must try
        // again and succeed.
        Files.RoomWanted += () => show.RoomOnDisk = null;

        Assert.True(show.Finish(Files.Save(Folders.Inside(Folders.Data, "bots.json"), "4")));
    }

    [Fact]
    public void A_setting_made_on_a_full_disk_is_kept_once_there_is_room_again()
    {
        using (var show = new Rehearsal(stateFolder: folder.Path))
        {
            show.RoomOnDisk = 0;
            Settings.SetInt("bots", 3);
            // Waiting for the warning makes sure that a save has failed before the room returns.
            // The value is not set again, so it must have been remembered.
            show.PlayUntil(() => show.Take(Severity.Warning).Count > 0);
            show.RoomOnDisk = null;
        }

        using var next = new Rehearsal(stateFolder: folder.Path);
        Assert.Equal(3, Settings.GetInt("bots"));
    }

    [Fact]
    public void A_process_killed_while_saving_leaves_a_whole_file()
    {
        // The fixed seed gives the same series of delays, each from 0 to 49 milliseconds, on every
        // run.
        var chance = new Random(1);
        for (var kill = 0; kill < 5; kill++)
        {
            using var saver = Process.Start(
                new ProcessStartInfo(
                    "dotnet",
                    [
                        typeof(StorageTests).Assembly.Location,
                        "-explicit",
                        "only",
                        "-method",
                        $"*.{nameof(Saves_until_killed)}",
                    ]
                )
                {
                    Environment = { ["SAVE_INTO"] = folder[$"{kill}"] },
                    RedirectStandardOutput = true,
                }
            )!;
            // The file's appearance shows that a first save is complete; the kill then falls
            // somewhere in the saves that follow. Two minutes allow for a slow start of the
            // process.
            var file = folder[$"{kill}/Data/long.txt"];
            Assert.True(SpinWait.SpinUntil(() => File.Exists(file), TimeSpan.FromMinutes(2)));
            Thread.Sleep(chance.Next(50));
            saver.Kill();
            saver.WaitForExit();

            var text = File.ReadAllText(file);
            // Each round writes one letter two million times, so a short file or a mixture of two
            // rounds differs from the text rebuilt from its first letter.
            Assert.Equal(new string(text[0], 2_000_000), text);
        }
    }

    /// <summary>The other half of the test above.</summary>
    [Fact(Explicit = true)]
    public void Saves_until_killed()
    {
        // The variable is set only by the test that starts this process; without it the test skips
        // itself.
        var into = Environment.GetEnvironmentVariable("SAVE_INTO");
        Assert.SkipWhen(into == null, "Only another test starts this one.");
        using var show = new Rehearsal(stateFolder: into);
        // The letters run from a to z and begin again at round 26, so two rounds in a row always
        // differ.
        for (var round = 0; round < 10_000; round++)
            Assert.True(
                show.Finish(
                    Files.Save(Path.Combine(Folders.Data, "long.txt"), new string((char)('a' + round % 26), 2_000_000))
                )
            );
    }

    [Theory]
    [InlineData("sounds/cat.ogg", 100, true)]
    [InlineData("../outside.txt", 100, false)]
    [InlineData("sounds\\..\\..\\outside.txt", 100, false)]
    [InlineData("/outside.txt", 100, false)]
    [InlineData("C:outside.txt", 100, false)]
    [InlineData("huge.bin", 1_000_000, false)]
    public void An_archive_stays_in_its_folder_and_within_its_size(string entry, int bytes, bool accepted)
    {
        using (var archive = ZipFile.Open(folder["a.zip"], ZipArchiveMode.Create))
        {
            // A harmless entry comes first, so a refusal that came only after some unpacking would
            // leave a file behind to be counted.
            archive.CreateEntry("first.txt");
            using var stream = archive.CreateEntry(entry).Open();
            stream.Write(new byte[bytes]);
        }

        var refusal = Record.Exception(() => Zip.Unpack(folder["a.zip"], folder["into"], mostBytes: 1000));

        Assert.Equal(accepted ? null : typeof(InvalidDataException), refusal?.GetType());
        // Accepted, there are the archive and its two entries; refused, the archive alone. The
        // count covers the parent of "into", so a file that climbed out by one level is found too.
        Assert.Equal(accepted ? 3 : 1, Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories).Length);
    }
}
