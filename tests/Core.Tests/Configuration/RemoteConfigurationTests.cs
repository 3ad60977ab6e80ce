using Corvanta.Bootstrap.AppFlow.Controller;

namespace Corvanta.Core.Tests;

public sealed class RemoteConfigurationTests : IDisposable
{
    readonly ScratchFolder host = new();
    readonly GameRehearsal game = new();

    public RemoteConfigurationTests() => game.BackEnd = game.BackEnd with { ContentFolder = host.Path };

    public void Dispose()
    {
        using (host)
            game.Dispose();
    }

    [Theory]
    [InlineData("99.0.0", true)]
    [InlineData(" 99.1 ,1", true)]
    [InlineData("99.0.0, 2", false)]
    [InlineData("99.0.0,3", false)]
    [InlineData("APP.0", true)]
    [InlineData("APP,99.0.0", false)]
    [InlineData("1.99.99", false)]
    [InlineData("", false)]
    public void Only_a_newer_version_that_is_more_than_recommended_forces_an_update(string version, bool forces)
    {
        Serve(
            $$"""{ "latest_android_version": "{{version.Replace("APP", Device.AppVersion)}}", "latest_ios_version": "99.0" }"""
        );

        Assert.Equal(forces, AppEntryController.ShouldShowForceUpdatePopup(Fetch().GetVersionUpdateConfig()));
        Assert.Empty(ParentNotices.Told);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("<html>Welcome to the hotel's network</html>")]
    [InlineData("""{ "latest_game_tables_version": "8", "latest_android_version": "soon" }""")]
    public void A_damaged_text_never_replaces_the_stored_one(string damaged)
    {
        Serve("""{ "latest_game_tables_version": "7" }""");
        Fetch();
        Serve(damaged);

        for (var start = 0; start < 2; start++)
        {
            game.Restart();
            Assert.Equal("7", Fetch().GetGameTablesVersion());
            Assert.Equal([Trouble.DamagedConfiguration], ParentNotices.Told);
        }
    }

    [Fact]
    public void A_file_that_is_not_there_has_no_text()
    {
        game.Start();
        var downloads = ModuleRegistry.Instance.GetModule<ITextFileDownloadService>();

        Assert.Null(game.Show.Finish(downloads.FetchText(GameSettings.Current.ContentHost + "GameTables/none.txt")));
    }

    [Theory]
    [InlineData(false, 5, 10)]
    [InlineData(true, 0, 1)]
    public void A_silent_host_is_waited_for_only_a_while_and_hardly_by_a_family_that_can_play(
        bool isLoggedIn,
        float least,
        float most
    )
    {
        game.Start();
        if (isLoggedIn)
            game.Show.Finish(TrialFamily.SignUp(4));
        var service = new Services.AwsConfigFetch.AwsCorvantaConfigService(
            new Silence(),
            ModuleRegistry.Instance.GetModule<IDataService>()
        );

        var before = Clock.RealTime;
        game.Show.Finish(service.FetchConfig());

        Assert.InRange(Clock.RealTime - before, least, most);
        Assert.Equal(isLoggedIn ? [] : [Trouble.NoServer], ParentNotices.Told);
    }

    void Serve(string text) => File.WriteAllText(host["mr_config_Staging.txt"], text);

    IAwsConfigService Fetch()
    {
        game.Start();
        var service = ModuleRegistry.Instance.GetModule<IAwsConfigService>();
        game.Show.Finish(service.FetchConfig());
        return service;
    }

    sealed class Silence : ITextFileDownloadService
    {
        public Task<IServerApiResponse> Fetch<T>(string url)
            where T : class, IServerApiResponse => new TaskCompletionSource<IServerApiResponse>().Task;

        public Task<string?> FetchText(string url) => new TaskCompletionSource<string?>().Task;
    }
}
