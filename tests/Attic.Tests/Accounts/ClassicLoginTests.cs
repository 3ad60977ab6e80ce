/*
 * Checks when ProfileCreationStateController logs in again by itself and which failed answers it
 * reports. Both tests start a game with a family, lay a Wire that records the requests, and add
 * the controller to a stage object. The show has to play before the counts are read, as the
 * requests go out while it runs.
 */
namespace Corvanta.Attic.Tests;

public sealed class ClassicLoginTests
{
    [Theory]
    [InlineData(null, false, 1)]
    [InlineData("999.0.0", false, 0)]
    [InlineData("no version", false, 0)]
    [InlineData("999.0.0", true, 1)]
    public void A_classic_scene_logs_in_again_only_after_an_update(string? version, bool isSaved, int logins)
    {
        using var game = GameRehearsal.WithFamily();
        var wire = Wire.Lay();
        // Deleted first, so that the null case has no stored version at all.
        Settings.Delete("platformAppVersion");
        if (version != null)
            Settings.SetText("platformAppVersion", version);
        Settings.SetInt("UsePlayerPrefsLoginData", isSaved ? 1 : 0);
        ProtectedStore.SetText("username", Visit.Family.UserData.Username);
        ProtectedStore.SetText("password", Visit.Family.UserData.Password);

        // The expected count covers both scenes, so a 1 means that only one of the two controllers
        // logs in.
        for (var scene = 0; scene < 2; scene++)
        {
            new StageObject("Camera").Add(new ProfileCreationStateController());
            game.Show.Play(1);
        }

        Assert.Equal(logins, wire.To("authenticate").Count);
        Assert.Empty(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void Only_unexpected_failures_raise_an_alert_which_never_holds_the_session()
    {
        using var game = GameRehearsal.WithFamily();
        GameSettings.Current = GameSettings.Current with { MessagingHost = GameSettings.Current.Server };
        var wire = Wire.Lay();
        var controller = new ProfileCreationStateController { Enabled = false };
        new StageObject("Camera").Add(controller);
        var request = new WebRequest(HttpMethod.Post, "http://server/users/update?session_id=secret");

        foreach (var error in (string[])["HTTP 404 NotFound", "HTTP 500 InternalServerError"])
            controller.AfterResponse(7, request, new WebAnswer(0, [], error));
        game.Show.Play(1);

        // Single proves both halves at once: the 404 raised no alert and the 500 raised exactly
        // one.
        var alert = Assert.Single(wire.To("v1/events"))["data"];
        Assert.Contains("HTTP 500", alert);
        Assert.DoesNotContain("secret", alert);
    }
}
