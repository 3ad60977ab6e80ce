/*
 * Takes a tester through the login screen to the screen after it. Write fills the fields by name
 * and Press taps a button after a short pause. The right password must lead to the family's own
 * child, a wrong one to some other child, and both to a filled list of games.
 */
namespace Corvanta.Game.Tests;

public sealed class LoginScreenTests : IDisposable
{
    const string NextScreen = "AddressablesScreen";

    readonly GameRehearsal game = GameRehearsal.WithFamily(4);

    static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tester_goes_on_as_the_familys_child_or_after_a_refusal_as_a_trial_child(bool knowsPassword)
    {
        // Kept from before the login, so that the comparison does not depend on what the login
        // stores.
        var child = Family.AllChildProfiles[0].profID;
        game.Open(LoginScreen.SceneName);
        Write("E-mail", Family.Username);
        Write("Password", knowsPassword ? Family.Password : "a guess");

        Press("Log in");
        game.Show.PlayUntil(() => Scenes.IsLoaded(NextScreen));

        Assert.Equal(knowsPassword, DataSystem.ChildId == child);
        Assert.NotEqual("", DataSystem.ChildId);
        Assert.NotEmpty(DataSystem.AllGames.GameData);
        if (knowsPassword)
            Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains(DataSystem.SessionID.Split('=')[^1]));
    }

    [Fact]
    public void What_is_no_address_is_not_sent_and_the_next_press_counts()
    {
        game.Open(LoginScreen.SceneName);
        Write("E-mail", "nobody");
        Press("Log in");
        Assert.Equal("Invalid email/password", Find.First<LoginController>()!.notification.Text);

        Write("E-mail", Family.Username);
        Write("Password", Family.Password);
        Press("Log in");
        // The refused first press must not block this one, which is seen from the changed notice.
        Assert.Equal("Logging in", Find.First<LoginController>()!.notification.Text);
    }

    static void Write(string field, string text) => Find.Named(field)!.Need<TextField>().Text = text;

    void Press(string name)
    {
        // Nobody presses it again sooner.
        game.Show.Play(0.5f);
        new Finger(game.Show).Tap(Find.Named(name)!);
    }
}
