using System.Text.Json.Nodes;
using Corvanta.Backend;
using Corvanta.Backend.ContentHost;

namespace Corvanta.Game.Tests;

/// <summary>The real program, killed again and again while it fetches a newer package from a server.</summary>
public sealed class KilledDownloadTests(ITestOutputHelper output)
{
    const string Edition = "CurriculumData/edition.txt";

    // So much takes a few tenths of a second to arrive and to be unpacked.
    const int Ballast = 40 << 20;

    readonly Random dice = new(1);

    [Fact]
    public void A_killed_download_costs_a_family_nothing() => Kill(times: 1);

    [Fact(Explicit = true)]
    public void A_hundred_killed_downloads_cost_a_family_nothing() => Kill(times: 100);

    void Kill(int times)
    {
        using var host = new ScratchFolder();
        CopyTables(host["Sources"]);
        var options = new ServerOptions(host["Server"])
        {
            ContentFolder = host["Packed"],
            PackageSources = host["Sources"],
        };
        var server = Task.Run(() => LocalServer.StartAsync(options)).Result;
        try
        {
            Publish(0, host);
            using var home = SignUpAt(server.Address);
            var cutShort = 0;
            for (var edition = 1; edition <= times; edition++)
            {
                Publish(edition, host);
                var morning = new DateTime(2027, 1, 4, 10, 0, 0).AddDays(edition);
                var arriving = Path.Combine(home.Path, "Downloads", "Arriving");
                var words = $"--headless --child clever --seconds 100000 --clock {morning:s} --data {home.Path}";
                using (var game = Launched.Game(words.Split(' ')))
                {
                    game.Await(() => Directory.Exists(arriving) && Directory.GetFileSystemEntries(arriving).Length > 0);
                    Thread.Sleep(dice.Next(400));
                }
                cutShort += Directory.GetFileSystemEntries(arriving).Length > 0 ? 1 : 0;
                ComeBack(morning.AddHours(5), home.Path, $"{edition}");
            }
            output.WriteLine($"{cutShort} of {times} downloads were cut short.");
        }
        finally
        {
            Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        }
    }

    static void CopyTables(string sources)
    {
        var tables = JsonNode.Parse(File.ReadAllText(Path.Combine(ContentFolder.Root, "Packages.json")))!["packages"]![
            0
        ]!;
        foreach (var beginning in tables["holds"]!.AsArray())
        foreach (var file in Directory.GetFiles(ContentFolder.Root, $"{beginning}*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(sources, Path.GetRelativePath(ContentFolder.Root, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        File.WriteAllText(
            Path.Combine(sources, "Packages.json"),
            new JsonObject { ["packages"] = new JsonArray(tables.DeepClone()) }.ToJsonString()
        );
        var noise = new byte[Ballast];
        new Random(1).NextBytes(noise);
        File.WriteAllBytes(Path.Combine(sources, "CurriculumData", "ballast.bin"), noise);
    }

    /// <summary>All other packages are as the game has them.</summary>
    static void Publish(int edition, ScratchFolder host)
    {
        File.WriteAllText(Path.Combine(host["Sources"], Edition), $"{edition}");
        Packer.Pack(host["Sources"], host["Packed"]);
        var catalogue = JsonNode.Parse(File.ReadAllText(Path.Combine(ContentFolder.Packed, Catalogue.FileName)))!;
        var file = Path.Combine(host["Packed"], Catalogue.FileName);
        catalogue["packages"]![0] = JsonNode.Parse(File.ReadAllText(file))!["packages"]![0]!.DeepClone();
        File.WriteAllText(file, catalogue.ToJsonString());
    }

    static ScratchFolder SignUpAt(Uri server)
    {
        using var game = new GameRehearsal();
        Directory.CreateDirectory(Folders.Settings);
        File.WriteAllText(GameSettings.File, $$"""{ "Server": "{{server}}" }""");
        game.Start();
        game.Show.Finish(TrialFamily.SignUp(5));
        game.Show.Play(1);
        return PulledPlug.Pull();
    }

    static void ComeBack(DateTime time, string folder, string edition)
    {
        using var home = new FamilyHome(new(time, PulledPlug.Copy(folder)));
        home.LetPlay(Temper.Clever, until: () => FamilyHome.IsInARoom);
        home.Show.PlayUntil(() => File.Exists(ContentFolder.PathOf(Edition)));
        Assert.Equal(edition, File.ReadAllText(ContentFolder.PathOf(Edition)));
        Assert.Empty(home.Show.Take(Severity.Warning));
    }
}
