/*
 * Plays the path from the question whether content is missing to its download, with a real content
 * server and a signed-up family. Connect points the game at that server and lays the wire that
 * spoils and counts requests. IsDownloadRequired asks the catalogue, and Sync downloads until all
 * bundles are reported as there.
 */
using Corvanta.ServerSystem;

namespace Corvanta.Core.Tests;

public sealed class CatalogTests : IDisposable
{
    readonly ContentHost host = new();
    readonly GameRehearsal game = GameRehearsal.WithFamily();
    Wire wire = null!;

    public CatalogTests() => Connect();

    static User Parent => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.User!;

    /// <summary>
    /// The using disposes the host after the game, even if the game's own disposal throws.
    /// </summary>
    public void Dispose()
    {
        using (host)
            game.Dispose();
    }

    /// <summary>
    /// Three package requests in all: the tables and the US voice in the first round, the
    /// Australian voice in the second.
    /// </summary>
    [Fact]
    public void What_the_family_lacks_is_fetched_once_and_another_accent_is_missed_again()
    {
        Assert.True(IsDownloadRequired());
        Sync();
        Assert.False(IsDownloadRequired());
        Assert.True(Packages.MissingBytes("CurriculumAUS") > 0);

        Parent.accent = "au";
        Assert.True(IsDownloadRequired());
        Sync();

        Assert.Equal((0, 3), (Packages.MissingBytes("CurriculumAUS"), wire.To(".package").Count));
    }

    /// <summary>
    /// A failed fetch answers that nothing is required, so play can go on. That answer must not be
    /// remembered, as the next question has to find the repaired catalogue.
    /// </summary>
    [Theory]
    [InlineData(Wire.NoAnswer)]
    [InlineData("<html>Please log in to our network</html>")]
    public void Without_a_sound_catalogue_the_shipped_content_plays_and_the_next_child_tries_again(string fault)
    {
        wire.Spoil("catalog", fault);
        Assert.False(IsDownloadRequired());

        wire.Mend();
        Assert.True(IsDownloadRequired());
    }

    /// <summary>
    /// After one hour the kept file answers without a request. After 30 hours one request is made
    /// and fails, and the kept file still answers.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(30, 1)]
    public void The_kept_catalogue_is_renewed_on_another_day_and_counts_if_that_fails(int hoursLater, int requests)
    {
        IsDownloadRequired();
        game.Restart(TimeSpan.FromHours(hoursLater)).Start();
        // The restart discards the wire and the host setting. The fault has to be set after this,
        // on the new wire.
        Connect();
        wire.Spoil("catalog", Wire.NoAnswer);

        Assert.Equal((true, requests), (IsDownloadRequired(), wire.To("catalog").Count));
    }

    /// <summary>
    /// No package may be requested while offline. The tap on the popup's button resumes the
    /// download, with no second call to Sync.
    /// </summary>
    [Fact]
    public void Offline_the_download_waits_behind_the_popup()
    {
        IsDownloadRequired();
        GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE = false;

        new SyncBundles().Sync();
        game.Show.Play(1);
        Assert.Empty(wire.To(".package"));
        GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE = true;
        new Finger(game.Show).Tap(Find.Named("Try again")!);

        game.Show.PlayUntil(() => ServerConfig.AllBundleDownloaded);
    }

    [Fact]
    public void A_chosen_child_whose_content_is_missing_meets_the_download_screen()
    {
        EventMessagingBus.SendMessage(new LabeledEvent("ChildProfileSelected"), SimpleMessage.Instance);

        game.Show.PlayUntil(() => Scenes.IsLoaded("VadavizezasCogsScreen"), atMost: 2);
    }

    void Connect()
    {
        GameSettings.Current = GameSettings.Current with { ContentHost = host.Address };
        wire = Wire.Lay();
    }

    bool IsDownloadRequired() => game.Show.Finish(Catalog.BundleDownloadRequired());

    void Sync()
    {
        new SyncBundles().Sync();
        game.Show.PlayUntil(() => ServerConfig.AllBundleDownloaded);
    }
}
