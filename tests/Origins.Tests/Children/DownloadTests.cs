using System.IO.Compression;

namespace Corvanta.Origins.Tests.Children;

public sealed class DownloadTests : IDisposable
{
    readonly ScratchFolder host = new();
    readonly GameRehearsal game = new();

    static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    public void Dispose()
    {
        using (host)
            game.Dispose();
    }

    [Fact]
    public void Classic_content_is_fetched_up_to_the_furthest_child_and_once_only()
    {
        game.BackEnd = game.BackEnd with { ContentFolder = host.Path };
        var wire = Wire.Lay();
        game.Start();
        game.Show.Finish(TrialFamily.SignUp(5, 6));
        (Family.AllChildProfiles[0].InitialStageAssigned, Family.AllChildProfiles[0].level) = ("a", 7);
        (Family.AllChildProfiles[1].InitialStageAssigned, Family.AllChildProfiles[1].level) = ("16", 2);
        // The first grade asks for the moon.
        Write("Made/US/Images/moon.png").Dispose();
        ZipMakerForCurriculum.CreateZips(Path.Combine(host.Path, "Made"), host.Path);
        foreach (var factoids in (string[])["1-10", "11-20"])
            for (var chunk = 1; chunk <= 5; chunk++)
                Put($"ResourceDirectory/Factoids/Factoids_v0.3_{factoids}/Chunk{chunk}/Factoids.zip", $"{chunk}.txt");

        wire.Spoil("Level11-15", Wire.NoAnswer);
        Sync();
        game.Show.PlayUntil(() => InternetManager.instance!.INETRNET_POPUP_VISIBLE);
        Assert.Equal(10, Family.ResourceDownloadLevel);
        wire.Mend();
        game.Show.Finish(Sync());

        Assert.Equal(20, Family.ResourceDownloadLevel);
        Assert.Equal([1, 1, 2, 1], new[] { "1-5", "6-10", "11-15", "16-20" }.Select(g => wire.To($"/Level{g}/").Count));
        Assert.True(File.Exists(Path.Combine(Folders.Data, "ResourceDirectory/Images/moon.png")));
        Assert.Equal(10, wire.To("Factoids.zip").Count);
    }

    [Fact]
    public void Single_facts_are_fetched_once_however_often_the_line_breaks()
    {
        game.BackEnd = game.BackEnd with { ContentFolder = host.Path };
        var wire = Wire.Lay();
        game.Start();
        game.Show.Finish(TrialFamily.SignUp(5));
        foreach (var world in GameConstantsTrainer.COUNTRY_ORDER)
        foreach (var file in (string[])["CSVs/{0}.csv", "Audio/{0}_Factoid_1.ogg", "Images/{0}_Factoid_1.png"])
        {
            using var fact = Write($"ResourceDirectory/Factoids/{string.Format(file, world)}");
            fact.WriteByte(1);
        }

        wire.Spoil("Audio/Canada", Wire.NoAnswer);
        var fetching = Machine().DownloadFactoid();
        game.Show.PlayUntil(() => InternetManager.instance!.INETRNET_POPUP_VISIBLE);
        wire.Mend();
        game.Show.Finish(Machine().DownloadFactoid());

        var facts = Path.Combine(Folders.Data, "ResourceDirectory/Factoids");
        Assert.Equal(24, Directory.GetFiles(facts, "*", SearchOption.AllDirectories).Length);
        Assert.False(fetching.IsCompleted);
        Assert.Single(wire.To("CSVs/Canada"));
    }

    static Task Sync() => Machine().Sync();

    static SyncingZipLevelResources Machine()
    {
        var machine = new CogMachine();
        return new StageObject("Machine").Add(machine).Object.Add(new SyncingZipLevelResources(machine));
    }

    void Put(string address, string file)
    {
        using var archive = new ZipArchive(Write(address), ZipArchiveMode.Create);
        archive.CreateEntry(file);
    }

    FileStream Write(string address)
    {
        var path = Path.Combine(host.Path, address);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return File.Create(path);
    }
}
