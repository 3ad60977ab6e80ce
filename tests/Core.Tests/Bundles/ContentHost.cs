/*
 * Runs a local back end on a scratch folder. Source files are written with Put, turned into
 * packages and a catalogue by Pack, and served from the Packed folder. Forge then alters the
 * packed result directly, to offer content that is damaged or does not match its announcement.
 * Announce takes the game's side and loads the catalogue over the network.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Corvanta.Backend;
using Corvanta.Backend.ContentHost;

namespace Corvanta.Core.Tests;

/// <summary>A real back end with small packages of its own, all of them newer than the shipped ones.</summary>
sealed class ContentHost : IDisposable
{
    public const string Colours = "CurriculumData/colors.json";
    public const string Noise = "CurriculumUS/noise.bin";

    readonly ScratchFolder folder = new();
    readonly LocalServer server;

    /// <param name="voices">The name of one of the packages. One that nobody ships cannot be played in an older edition.</param>
    public ContentHost(string voices = "voice-us")
    {
        Put(
            "Packages.json",
            $$"""
            {"packages": [
              {"name": "tables", "labels": ["CurriculumJson"], "holds": ["CurriculumData/"]},
              {"name": "{{voices}}", "labels": ["CurriculumUS", "preload"], "holds": ["CurriculumUS/"]},
              {"name": "voice-aus", "labels": ["CurriculumAUS"], "holds": ["CurriculumAUS/"]}
            ]}
            """
        );
        Put(Colours, "new colours");
        Put("CurriculumAUS/hello.txt", "G'day");
        Put("CurriculumUS/empty.txt", "");
        Put("CurriculumUS/Whole Words/café.txt", "café");
        // The fixed seed gives the same bytes in each run. Random bytes hardly compress, so the
        // package stays about as large as its content.
        new Random(1).NextBytes(NoiseBytes);
        Put(Noise, NoiseBytes);
        Pack();
        var options = new ServerOptions(folder["Server"])
        {
            ContentFolder = Packed,
            PackageSources = folder["Sources"],
        };
        // Started on the thread pool, since blocking here could otherwise hold up the very thread
        // on which the start wants to continue.
        server = Task.Run(() => LocalServer.StartAsync(options)).Result;
    }

    /// <summary>
    /// Initialised before the constructor body runs, which fills it.
    /// </summary>
    public byte[] NoiseBytes { get; } = new byte[300_000];

    public string Address => server.Address.ToString();

    public string Packed => folder["Packed"];

    public string CatalogueFile => Path.Combine(Packed, Catalogue.FileName);

    public void Put(string address, string text) => Put(address, Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Changes the sources alone. The server offers the new content after the next Pack.
    /// </summary>
    public void Put(string address, byte[] bytes)
    {
        var path = Path.Combine(folder["Sources"], address);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }

    public void Put(string address, string text, DateTime written)
    {
        Put(address, text);
        // Set after writing, because writing the file gives it the current time.
        File.SetLastWriteTimeUtc(Path.Combine(folder["Sources"], address), written);
    }

    public void Pack() => Packer.Pack(folder["Sources"], Packed);

    /// <summary>Announces these bytes as the package "tables", and serves them or others.</summary>
    public void Forge(string announced, string? served = null)
    {
        // Hash, size and file name come from the announced text. If other text is served, the
        // download no longer matches its hash.
        var bytes = Encoding.UTF8.GetBytes(announced);
        var hash = Convert.ToHexStringLower(SHA256.HashData(bytes));
        var catalogue = JsonNode.Parse(File.ReadAllText(CatalogueFile))!;
        // The tables are the first package listed in Packages.json. This node is part of the
        // catalogue, so changes to it are written out with the whole.
        var tables = catalogue["packages"]![0]!;
        (tables["hash"], tables["size"]) = (hash, bytes.Length);
        // Counts one file for each tab and at least one: two tabs give 2, text without a tab gives
        // 1.
        tables["fileCount"] = Math.Max(1, announced.Count('\t'));
        File.WriteAllText(CatalogueFile, catalogue.ToJsonString());
        File.WriteAllText(Path.Combine(Packed, $"tables-{hash}.package"), served ?? announced);
    }

    /// <summary>Fetches the catalogue as the game does, and answers whether it was accepted.</summary>
    public bool Announce(Rehearsal show)
    {
        var (link, file) = (
            $"{Address}Live/any/any/any/{Catalogue.FileName}",
            Path.Combine(Folders.Data, "catalog.json")
        );
        // The file must be complete before the next step, as LoadCatalogue reads the catalogue
        // from it.
        show.Finish(Files.Save(file, show.Finish(Web.Get(link)).Bytes));
        return show.Finish(Packages.LoadCatalogue(file, link));
    }

    /// <summary>
    /// The server stops before its folder is removed, so no file is deleted while it may still be
    /// in use.
    /// </summary>
    public void Dispose()
    {
        using (folder)
            Task.Run(() => server.DisposeAsync().AsTask()).Wait();
    }
}
