using System.IO.Compression;
using Corvanta.ServerSystem;

namespace Corvanta.Core.Tests;

public sealed class WebClientTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily();
    readonly Wire wire = Wire.Lay();

    public WebClientTests() => ProfileToGameFlow.ProfileToGameFlow.TakeInChild();

    static bool IsOnline => GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE;

    static string Edit => ServerAPI.SERVER + ServerAPI.editChildProfile + Constants.SESSION_ID;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Plain_members_go_as_a_form_with_whole_numbers_exact_and_no_session_in_the_log()
    {
        var answer = Post(
            $$"""{"profID":"{{Constants.USER_CHILD_PROFILE_ID}}","big":123456789012,"half":2.50,"yes":true,"list":[1],"none":null}"""
        );

        Assert.True(answer.Succeeded);
        Assert.EndsWith("&big=123456789012&half=2.5&yes=True", Assert.Single(wire.To("editChild")).Body);
        game.Show.Finish(Server.UploadDatatoServerWithForm(WebBody.Form(), Edit, (WebAnswer _) => { }));
        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains("session_id"));
    }

    [Theory]
    [InlineData("403", true, 0)]
    [InlineData("404", true, 0)]
    [InlineData("507", true, 0)]
    [InlineData("500", false, 0)]
    [InlineData(Wire.NoAnswer, false, 1)]
    public void A_refusal_is_not_offline_and_silence_is_followed_by_one_ping(string fault, bool online, int pings)
    {
        wire.Spoil("", fault);

        Assert.False(Post("{}").Succeeded);
        Post("no JSON");
        game.Show.Step(5);

        Assert.Equal((online, pings), (IsOnline, wire.To("/ping").Count));
        wire.Mend();
        game.Show.Finish(Server.PostDatatoServer(ServerAPI.SERVER + ServerAPI.Ping, (_, _) => { }));
        Assert.Equal((true, 0), (IsOnline, Server.serverPingCounter));
    }

    [Theory]
    [InlineData("Images/cat.txt", false, 1)]
    [InlineData("Images/cat.txt", true, 0)]
    [InlineData("../cat.txt", false, 0)]
    public void Only_a_sound_archive_counts_as_done_and_none_is_left_behind(
        string entry,
        bool isCutShort,
        float expected
    )
    {
        using var host = new ScratchFolder();
        using (var zip = ZipFile.Open(host["a.zip"], ZipArchiveMode.Create))
            zip.CreateEntry(entry);
        if (isCutShort)
            File.WriteAllBytes(host["a.zip"], File.ReadAllBytes(host["a.zip"])[..40]);
        var (folder, progress) = (Path.Combine(Folders.Data, "Out"), -1f);

        game.Show.Finish(
            Server.DownloadAndExtractZipFile(new Uri(host.Path) + "/", "a.zip", folder, now => progress = now)
        );

        Assert.Equal((expected, expected == 1), (progress, File.Exists(Path.Combine(folder, entry))));
        Assert.False(Files.Exists(Path.Combine(Folders.Data, "a.zip")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_alert_goes_out_only_if_the_probe_answers(bool answers)
    {
        GameSettings.Current = GameSettings.Current with { MessagingHost = ServerAPI.SERVER };
        wire.Spoil("api/v1/events", "{}");
        if (!answers)
            wire.Spoil("probe", Wire.NoAnswer);

        game.Show.Finish(Server.SendDataToCustomerIO("server_alert", []));

        Assert.Equal(
            (answers, answers),
            (IsOnline, wire.To("api/v1/events").Any(call => call["data"]!.Contains(Constants.USER_NAME)))
        );
    }

    WebAnswer Post(string json)
    {
        WebAnswer? answer = null;
        game.Show.Finish(Server.PostDatatoServer(json, Edit, (WebAnswer came) => answer = came));
        return answer!;
    }
}
