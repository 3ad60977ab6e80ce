/*
 * Publishes a version on a local content host, lets the update checker read it and looks at the
 * buttons it offers. Check does all of this in one call and Press answers the notice, each letting
 * a second pass. The state folder carries over from check to check, and one test also restarts the
 * game on it.
 */
using Corvanta.Bundles;
using Corvanta.Look.Widgets;

namespace Corvanta.Core.Tests;

public sealed class VersionCheckTests : IDisposable
{
    readonly ContentHost host = new();
    readonly GameRehearsal game = GameRehearsal.WithFamily();

    public VersionCheckTests() =>
        GameSettings.Current = GameSettings.Current with
        {
            ContentHost = host.Address,
            StorePage = "https://store.example/game",
        };

    public void Dispose()
    {
        using (host)
            game.Dispose();
    }

    /// <summary>
    /// The text holds a version and a number: 1 insists on the update, and 3 asks for nothing. NOW
    /// becomes the device's own version, which is not newer. A missing number brings a warning with
    /// 99.0 but not with 1.0, which is older anyway. The lone quotation mark breaks the JSON around
    /// it.
    /// </summary>
    [Theory]
    [InlineData(" 99.0 , 1 ", "Update", 0)]
    [InlineData("NOW,1", "", 0)]
    [InlineData("1.0", "", 0)]
    [InlineData("99.0,3", "", 0)]
    [InlineData("", "", 0)]
    [InlineData("99.0", "", 1)]
    [InlineData("soon,1", "", 1)]
    [InlineData("\"", "", 1)]
    public void Only_a_sound_and_newer_version_is_insisted_on(string published, string buttons, int warnings)
    {
        Assert.Equal(buttons, Check(published.Replace("NOW", Device.AppVersion)));
        Assert.Equal(warnings, game.Show.Take(Severity.Warning).Count);
    }

    [Fact]
    public void A_recommended_update_is_offered_after_three_silent_checks_and_again_three_after_it_is_put_off()
    {
        for (var round = 0; round < 2; round++)
        {
            // Checks one to three stay silent and the fourth offers both buttons. The second round
            // passes only if "Later" starts the count again.
            Assert.Equal(["", "", "", "Update Later"], Enumerable.Range(0, 4).Select(_ => Check("99.0,2")).ToList());
            Press("Later");
            Assert.Null(Find.First<NoticeCard>());
        }
    }

    [Fact]
    public void The_update_button_opens_the_store_and_deletes_only_what_can_be_downloaded_again()
    {
        List<Uri> links = [];
        Device.LinkOpened += links.Add;
        host.Announce(game.Show);
        game.Show.Finish(new DownloadSystem().Download("CurriculumJson"));
        Check("99.0,1");
        // Taken after the download and the check, so that it lists what the update button must
        // spare. Drafts are left out of the comparison.
        var kept = AllFiles().Where(file => !file.StartsWith(Folders.Downloads) && !file.EndsWith(".draft")).ToList();

        Press("Update");

        Assert.Equal([new Uri(GameSettings.Current.StorePage)], links);
        Assert.False(Directory.Exists(Folders.Downloads));
        Assert.Empty(kept.Except(AllFiles()));
        Assert.StartsWith(ContentFolder.Root, ContentFolder.PathOf(ContentHost.Colours));
        // A new start shows that the family's data is not only still there but can be read.
        game.Restart().Start();
        Assert.NotNull(ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild);
    }

    static string[] AllFiles() =>
        Directory.GetFiles(Theatre.Current.Options.StateFolder, "*", SearchOption.AllDirectories);

    // Answers the buttons that are offered.
    string Check(string published)
    {
        File.WriteAllText(
            Path.Combine(host.Packed, "mr_config_live.txt"),
            $$"""{"latest_android_version": "{{published}}"}"""
        );
        VersionUpdateChecker.Template.Copy();
        game.Show.Play(1);
        // The names come joined by spaces, as in "Update Later"; without a notice the answer is
        // empty.
        return string.Join(' ', Find.All<Button>().Select(button => button.Object.Name));
    }

    void Press(string button)
    {
        new Finger(game.Show).Tap(Find.All<Button>().Single(each => each.Object.Name == button));
        game.Show.Play(1);
    }
}
