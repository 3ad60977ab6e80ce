/*
 * Plays the scene that fetches content packages, up to the scene that follows it, over a
 * connection that can be made to break. The constructor points the game at a local content host
 * and puts empty scenes in place of the two that may come next. A test first sets up its trouble,
 * then calls Open and perhaps Press, which also let three seconds pass, and at the end compares
 * the list of loaded scenes.
 */
using Corvanta.Bundles;
using Corvanta.Dovodizudud.Addressables;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.ServerSystem;

namespace Corvanta.Core.Tests;

public sealed class DownloadScreenTests : IDisposable
{
    const string ProfileSelection = ChildProfileSelectionStateController.SceneName;
    const string NewerHalf = "Vadavizezas0Scene";
    const string Cogs = VadavizezasCogsScreen.SceneName;

    readonly ContentHost host = new("voices-of-a-newer-game");
    readonly GameRehearsal game = new();
    readonly FrayedLine line = new();
    readonly List<string> opened = [];

    /// <summary>
    /// The two possible successors become empty scenes, so a test can end in them without their
    /// content. The child's flag is set to 0, the value with which the way leads on into the newer
    /// half.
    /// </summary>
    public DownloadScreenTests()
    {
        Web.Carrier = line;
        Show.Finish(Scenes.Prepare(Cogs));
        GameSettings.Current = GameSettings.Current with { ContentHost = host.Address };
        Child.launchKidOnlyScreen = 0;
        Show.Write(ProfileSelection, () => { });
        Show.Write(NewerHalf, () => { });
        Scenes.Loaded += scene => opened.Add(scene.Name);
    }

    Rehearsal Show => game.Show;

    static ChildProfileData Child => ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!;

    static int Percent => Find.First<DownloadingBar>()!.Percent;

    static string Words => string.Join('\n', Find.All<TextRenderer>().Select(text => text.Text));

    public void Dispose()
    {
        using (host)
            game.Dispose();
    }

    [Fact]
    public void Trying_again_goes_on_where_the_line_broke_and_then_enters_the_half_once()
    {
        // BreaksAt counts all bytes carried so far, not those of one attempt. At 150,000 about
        // half of some 300,000 bytes are in. The retry stops at 225,000, after 75,000 of the
        // 150,000 that were left, so the bar shows about 50 again: it measures against what was
        // missing when that attempt began.
        line.BreaksAt = 150_000;
        Open();
        Assert.InRange(Percent, 49, 50);

        line.BreaksAt = 225_000;
        Press("Try again");
        Assert.InRange(Percent, 49, 50);
        line.BreaksAt = long.MaxValue;
        Press("Try again");

        Assert.Equal([Cogs, Cogs, Cogs, NewerHalf], opened);
        // The sum comes out only if no attempt fetched a byte a second time.
        Assert.Equal(Packages.Catalogue.Packages.Take(2).Sum(package => package.Size), line.Carried);
        Assert.Equal(host.NoiseBytes, File.ReadAllBytes(ContentFolder.PathOf(ContentHost.Noise)));
        var record = GeneralJson.Read<Dictionary<string, string[]>>(
            Files.ReadText(VadavizezasAddressablesDownloader.VadavizezasCacheFilePath)!
        )!;
        Assert.Equal(Directory.GetDirectories(Packages.CacheFolder).Order(), record["_vadavizezasAddressablePaths"]);
        Assert.Equal(1, Settings.GetInt(DownloadMetricsManager.BUNNYCDN_DOWNLOADTRACKED_KEY));
    }

    [Theory]
    [InlineData("broken line", "No internet", "Close")]
    [InlineData("offline from the start", "No internet", "Close")]
    [InlineData("full disk", "Please free at least 1 MB", "Back")]
    [InlineData("damaged package", "damaged or incomplete", "Back")]
    public void Back_in_a_notice_leads_to_the_profile_selection_and_not_into_the_half(
        string trouble,
        string notice,
        string back
    )
    {
        if (trouble == "broken line")
            line.BreaksAt = 0;
        else if (trouble == "full disk")
            Show.RoomOnDisk = 400_000;
        else if (trouble == "damaged package")
            host.Forge("one thing", "another!!");
        else
        {
            // The game has to notice the lost connection before the screen opens, hence the wait.
            Constants.INTERNET_CHECKING_URL = GameSettings.Nowhere;
            Show.PlayUntil(() => !GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE);
        }
        Open();
        Assert.Contains(notice, Words);
        // At most the nine bytes of "another!!" get through. "one thing" is just as long, so the
        // size cannot give the damage away.
        Assert.InRange(line.Carried, 0, 9);

        Press(back);

        Assert.Equal([Cogs, ProfileSelection], opened);
    }

    [Theory]
    [InlineData("broken line")]
    [InlineData("full disk")]
    [InlineData("damaged package")]
    public void What_has_shipped_is_played_when_its_newer_edition_cannot_be_had(string trouble)
    {
        using var newer = new ContentHost();
        GameSettings.Current = GameSettings.Current with { ContentHost = newer.Address };
        if (trouble == "broken line")
            line.BreaksAt = 0;
        else if (trouble == "full disk")
            Show.RoomOnDisk = 400_000;
        else
            newer.Forge("one thing", "another!!");

        Open();

        Assert.Equal([Cogs, NewerHalf], opened);
        // Even after the failed attempt no download counts as required.
        Assert.False(Show.Finish(Catalog.BundleDownloadRequired()));
    }

    [Fact]
    public void After_a_refusal_trying_again_asks_for_the_mended_catalogue_and_deletes_nothing_outside_the_cache()
    {
        var progress = Path.Combine(Folders.Data, "GameData", "progress.json");
        Files.Save(progress, "{}");
        var tracker = new VadavizezasAddressablesCacheTracker();
        // Both entries lead outside the cache, the second by climbing two folders up. If the retry
        // deleted what this record lists, progress.json would go too.
        tracker.AddRange([Folders.Data, Path.Combine(Packages.CacheFolder, "..", "..", "Data")]);
        Files.Save(VadavizezasAddressablesDownloader.VadavizezasCacheFilePath, RecordJson.Write(tracker));
        host.Forge("no package");
        Open();

        // Packing puts a sound catalogue in place of the forged one, which helps only if the retry
        // asks the host again.
        host.Pack();
        Press("Try again");

        Assert.Equal(NewerHalf, Scenes.Active.Name);
        Assert.True(Files.Exists(progress));
    }

    [Fact]
    public void A_child_who_has_yet_to_see_the_kids_only_screen_goes_back_to_the_profiles()
    {
        Child.launchKidOnlyScreen = 1;

        Open();

        Assert.Equal([Cogs, ProfileSelection], opened);
    }

    void Open()
    {
        Show.Open(Cogs);
        Show.Play(3);
    }

    void Press(string button)
    {
        new Finger(Show).Tap(Find.All<Button>().Single(each => each.Object.Name == button));
        Show.Play(3);
    }
}
