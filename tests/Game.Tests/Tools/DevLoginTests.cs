/*
 * Plays the developer login against a family that is already stored. A child written as a word
 * stores nothing, a number logs that child in, and after a restart the three fields come back
 * filled.
 */
using Corvanta.DevTools;

namespace Corvanta.Game.Tests;

public sealed class DevLoginTests
{
    [Fact]
    public void A_developer_is_logged_in_as_a_chosen_child_and_remembered_without_the_password_in_the_clear()
    {
        using var game = GameRehearsal.WithFamily(4, 6);
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        var (email, password) = (family.UserData.Username, family.UserData.Password);
        game.Open("DevLogin");
        // The spaces have to be trimmed on the way, because the restored field is compared with
        // the bare address.
        Write("E-mail", $" {email} ");
        Write("Password", password);
        Write("Child", "two");
        Tap();
        Assert.False(Settings.Has(DevLoginWidget.KeyUsername));

        Write("Child", "2");
        Tap();
        game.Show.PlayUntil(() => Scenes.IsLoaded("HQ-3in1"));
        // Children are counted from 1 on the screen, so "2" means index 1.
        Assert.Equal(family.UserData.AllChildProfiles[1], family.CurrentChild);
        Assert.False(Settings.Has(DevLoginWidget.KeyPassword));

        game.Restart();
        game.Open("DevLogin");
        Assert.Equal((email, password, "2"), (Read("E-mail"), Read("Password"), Read("Child")));

        void Tap()
        {
            game.Show.Play(1);
            new Finger(game.Show).Tap(Find.Named("Log in")!);
        }
    }

    static void Write(string field, string text) => Find.Named(field)!.Need<TextField>().Text = text;

    static string Read(string field) => Find.Named(field)!.Need<TextField>().Text;
}
