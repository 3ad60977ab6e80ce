using System.Net;
using System.Net.Http.Headers;

namespace Corvanta.Backend.Tests;

public sealed class ContentHostTests
{
    const string Packages = "Live/build/3.0.0_final/Android";

    [Theory]
    [InlineData("mr_config_live.txt", "mr_config_live.txt")]
    [InlineData("mr_config_live.txt", "mr_config_Staging.txt")]
    [InlineData("mr_config_Staging.txt", "mr_config_Staging.txt")]
    [InlineData("catalog_0.3.json", $"/{Packages}/catalog_0.3.json")]
    [InlineData("GameTables/Version12/Words_AU.txt", "/GameTables/Version12/Words_AU.txt")]
    [InlineData("Versions/Version1/Tables/Rhymes.txt", "game/GetWordListTable?table=Rhymes")]
    public async Task A_file_is_served_where_the_game_asks_for_it(string file, string path)
    {
        await using var backend = await TestBackend.Start();
        backend.Publish(file, "päckchen");

        Assert.Equal(new Reply(200, "päckchen"), await backend.Get(backend.Server.Address + path));
    }

    [Fact]
    public async Task Without_content_there_are_still_a_probe_and_a_configuration_on_loopback()
    {
        await using var backend = await TestBackend.Start(options => options with { ContentFolder = null });

        Assert.True(backend.Server.Address.IsLoopback);
        Assert.Equal(new Reply(200, ""), await backend.Send("HEAD", "probe", null));
        Assert.Equal("1", (string?)(await backend.Get("mr_config_Staging.txt")).Json["latest_game_tables_version"]);
        Assert.Equal(404, (await backend.Get($"{Packages}/catalog_0.3.json")).Status);
    }

    [Fact]
    public async Task A_download_resumes_unless_the_package_has_changed()
    {
        await using var backend = await TestBackend.Start();
        backend.Publish("StageA.zip", "0123456789");
        var tag = (await backend.Http.GetAsync($"{Packages}/StageA.zip")).Headers.ETag!;

        Assert.Equal((HttpStatusCode.PartialContent, "6789"), await Resume(backend, 6, tag));
        Assert.Equal(HttpStatusCode.RequestedRangeNotSatisfiable, (await Resume(backend, 10, tag)).Status);
        backend.Publish("StageA.zip", "a newer package");
        Assert.Equal((HttpStatusCode.OK, "a newer package"), await Resume(backend, 6, tag));
    }

    [Theory]
    [InlineData($"{Packages}/../../../../../secret.txt")]
    [InlineData($"{Packages}/%2e%2e/secret.txt")]
    [InlineData($"{Packages}/..%2fsecret.txt")]
    [InlineData($"{Packages}/..%5csecret.txt")]
    [InlineData($"{Packages}/link/secret.txt")]
    [InlineData($"{Packages}/Versions")]
    [InlineData(Packages)]
    [InlineData("game/GetWordListTable?table=../../../../secret")]
    public async Task There_is_no_way_out_of_the_folder(string path)
    {
        await using var backend = await TestBackend.Start();
        backend.Publish("Versions/Version1/Tables/Rhymes.txt", "");
        backend.Publish("../secret.txt", "secret");
        // Windows lets only administrators make links.
        if (!OperatingSystem.IsWindows())
            Directory.CreateSymbolicLink(Path.Combine(backend.Options.ContentFolder!, "link"), "..");
        var asWritten = new UriCreationOptions { DangerousDisablePathAndQueryCanonicalization = true };

        using var response = await backend.Http.GetAsync(new Uri(backend.Server.Address + path, asWritten));

        Assert.InRange((int)response.StatusCode, 400, 404);
    }

    static async Task<(HttpStatusCode Status, string Text)> Resume(Caller caller, int from, EntityTagHeaderValue tag)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{Packages}/StageA.zip")
        {
            Headers = { Range = new(from, null), IfRange = new(tag) },
        };
        using var response = await caller.Http.SendAsync(request);
        return (response.StatusCode, await response.Content.ReadAsStringAsync());
    }
}
