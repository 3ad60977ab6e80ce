/*
 * Goes through an e-mail confirmation, a spoken greeting and a form for accent and age as a user
 * would, by typing, tapping and letting time pass. Afterwards the tests read callbacks, logged
 * lines or the records on the server. The static using brings in helpers of Visit, such as Family.
 */
using static Corvanta.Accounts.Tests.Visit;

namespace Corvanta.Attic.Tests;

public sealed class OlderFormTests
{
    [Fact]
    public void An_address_is_confirmed_by_typing_the_same_again()
    {
        using var visit = new Visit();
        var confirmed = 0;
        EmailConfirmPopup.Ask(Address, () => confirmed++);
        visit.Show.Play(1);
        visit.Hand.Type("hana@example.org");
        visit.Click("OK");
        Assert.Equal((0, "The two addresses are different."), (confirmed, MessageAt("")));

        // The trailing space must not count as a difference, and the popup must have stayed open
        // after the first refusal.
        visit.Fill("", $"{Address} ");
        visit.Click("OK");
        Assert.Equal(1, confirmed);
    }

    [Fact]
    public void A_greeting_is_said_before_it_is_the_childs_turn()
    {
        using var game = GameRehearsal.WithFamily(6);
        game.Show.Write("Room", () => { }, CameraAttacher.Needs);
        game.Show.Open("Room");
        var hasGreeted = false;
        var greeting = new StageObject("Greeting").Add(new CameraAttacher());
        greeting.Greeted += () => hasGreeted = true;
        // The lower bound matters too: a greeting reported at once would fail.
        Assert.InRange(game.Show.PlayUntil(() => hasGreeted), 240, 600);
        Assert.Contains(game.Show.Lines, line => line.Text.Contains("Pellix:") || line.Text.Contains("Robin:"));
    }

    [Fact]
    public void An_accent_and_an_age_are_enough_for_a_child()
    {
        using var visit = AtTheTrain.Of("Mila");
        AccentAndAgeSelectionScreen.Template.Copy();
        visit.Click("Age");
        visit.Hand.Tap(Find.All<TextRenderer>().Last(text => text.Text == "3 years"));
        visit.Show.Play(1);
        // An age alone leaves the button locked until an accent is chosen.
        Assert.False(Named("Next").Interactable);
        visit.Click("British");
        visit.Click("Next");

        visit.Show.PlayUntil(() => AtTheTrain.Riders.Length == 2);
        var child = visit.OnServer[1];
        // Nobody typed a name or a time limit, so "Explorer" and 120 are what the form fills in.
        Assert.Equal(("Explorer", 3, 120), (child.name, child.age, child.timeOut));
        Assert.Equal("gb", Family.UserData.User!.accent);
    }
}
