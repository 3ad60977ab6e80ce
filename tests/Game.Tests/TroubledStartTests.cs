/*
 * Starts the game with something broken or out of date and checks that the player still reaches a
 * usable screen and is told why. The constructor gives the back end an empty scratch folder for
 * its content, so a test can plant its own configuration there. Break damages one thing by name
 * before the start, and Write makes the folder if needed. The other tests cover a card nobody
 * touches and a version that must be updated.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Game.Tests;

public sealed class TroubledStartTests : IDisposable
{
    readonly ScratchFolder host = new();
    readonly GameRehearsal game = new();

    public TroubledStartTests() => game.BackEnd = game.BackEnd with { ContentFolder = host.Path };

    public void Dispose()
    {
        // The folder is removed after the game has let go of it, and also if the game's disposal
        // throws.
        using (host)
            game.Dispose();
    }

    [Theory]
    [InlineData("configuration text", "We could not check for updates")]
    [InlineData("stored settings", "The settings could not be read")]
    [InlineData("addresses", "The settings could not be read")]
    [InlineData("login", "A saved file could not be read")]
    [InlineData("server", "The server does not answer")]
    [InlineData("back end", "The account service did not start")]
    [InlineData("disk", "The game cannot save")]
    public void Whatever_is_broken_the_first_screen_comes_with_one_card_that_says_so(string broken, string title)
    {
        // Must come before the start, which is when these files and the back end are read.
        Break(broken);

        Assert.Equal("SignupLoginScn", game.PlayToFirstScreen());

        // Gives any further card time to appear before exactly one is demanded.
        game.Show.Play(30);
        var card = Assert.Single(Find.All<NoticeCard>());
        Assert.Contains(card.Object.AllInChildren<TextRenderer>(), text => text.Text == title && text.IsInView);
        new Finger(game.Show).Tap(card.Object.GetInChildren<Button>()!);
        game.Show.Play(2);
        Assert.Empty(Find.All<NoticeCard>());
    }

    [Fact]
    public void A_card_does_not_keep_a_child_from_playing()
    {
        game.Start().Open("_Empty");
        // The disk fills up only after a normal start, and the stored number below makes the game
        // notice it.
        game.Show.RoomOnDisk = 0;
        Settings.SetInt("Stars", 1);
        game.Show.PlayUntil(() => Find.First<NoticeCard>() != null);

        // Nobody taps the card here, so it has to leave by itself within the limit.
        game.Show.PlayUntil(() => Find.First<NoticeCard>() == null, atMost: 20);
    }

    [Fact]
    public void A_newer_version_leads_only_to_the_store_even_after_the_server_has_gone()
    {
        File.WriteAllText(host["mr_config_Staging.txt"], """{ "latest_android_version": "99.0.0" }""");
        Assert.Equal("ForceUpdate", game.PlayToFirstScreen());
        // The need to update has to outlast the run: the address written next has no server to
        // repeat it, yet the same screen is expected.
        game.Restart();
        Write(
            GameSettings.File,
            """{ "Server": "http://127.0.0.1:1", "StorePage": "https://store.example/corvanta" }"""
        );
        var links = new List<string>();
        Device.LinkOpened += link => links.Add(link.AbsoluteUri);

        Assert.Equal("ForceUpdate", game.PlayToFirstScreen());
        game.Show.Play(2);
        // The unreachable server brings a card of its own, which is closed so that the update
        // button is the only one left.
        Find.First<NoticeCard>()!.Close();
        game.Show.Play(1);
        var (finger, update) = (new Finger(game.Show), Assert.Single(Find.All<Button>()));
        finger.Tap(update);
        game.Show.Play(0.5f);
        finger.Tap(update);
        game.Open("Crowd");
        // The update screen has been left by now, so this message must open nothing; the two links
        // come from the two taps.
        EventMessagingBus.SendMessage(new LabeledEvent("OnUpdateBtnEvt"), SimpleMessage.Instance);

        Assert.Equal(["https://store.example/corvanta", "https://store.example/corvanta"], links);
    }

    void Break(string what)
    {
        if (what == "configuration text")
            File.WriteAllText(host["mr_config_Staging.txt"], """{ "latest_android_vers""");
        else if (what == "stored settings")
            Write(Path.Combine(Folders.Settings, "settings.json"), "\0\0\0\0");
        else if (what == "addresses")
            Write(GameSettings.File, "Server = mine");
        else if (what == "login")
            Write(Path.Combine(Folders.Data, "LocalStorage", "UserData.json"), """{ "IsLoggedIn": tr""");
        else if (what == "server")
            Write(GameSettings.File, """{ "Server": "http://127.0.0.1:1" }""");
        else if (what == "back end")
            StartUp.BackEndInside = () => throw new IOException("No port is free.");
        else
            game.Show.RoomOnDisk = 0;
    }

    static void Write(string path, string text)
    {
        // The folder may not exist yet, since the game has not started when a file is damaged.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
