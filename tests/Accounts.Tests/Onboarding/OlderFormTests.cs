using static Corvanta.Accounts.Tests.Visit;

namespace Corvanta.Accounts.Tests;

public sealed class OlderFormTests
{
    [Fact]
    public void A_parent_who_is_asked_how_well_the_child_reads_chooses_where_it_begins()
    {
        using var visit = new Visit();
        GameConstantsTrainer.SHOW_DIFFICULTY_LEVEL_SELECTION_SCREEN = true;
        visit.Click("Sign up");
        visit.Click("British");
        visit.Click("Knows many letters");
        visit.Click("Picture");

        var profiles = ModuleRegistry.Instance.GetModule<IProfileManager>();
        visit.Show.Finish(profiles.RegisterParent("Hanna", Address, 30, "gb", "Tom", 6, 1));

        var child = visit.Wire.To("createChildProfile").Single();
        Assert.Equal(("1", "21"), (child["difficulty"], child["level"]));
    }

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

        visit.Fill("", $"{Address} ");
        visit.Click("OK");
        Assert.Equal(1, confirmed);
    }

    [Theory]
    [InlineData("gmial.com", "gmail.com")]
    [InlineData("example.org", "example.org")]
    public void A_slip_in_a_well_known_domain_is_mended(string typed, string meant) =>
        Assert.Equal(meant, LoginSignupHandler.DomainCorrectionInEmailEntered(typed));

    [Fact]
    public void A_greeting_is_said_before_it_is_the_childs_turn()
    {
        using var game = GameRehearsal.WithFamily(6);
        game.Show.Write("Room", () => { }, CameraAttacher.Needs);
        game.Show.Open("Room");
        var hasGreeted = false;
        var greeting = new StageObject("Greeting").Add(new CameraAttacher());
        greeting.Greeted += () => hasGreeted = true;
        Assert.InRange(game.Show.PlayUntil(() => hasGreeted), 240, 600);
        Assert.Contains(game.Show.Lines, line => line.Text.Contains("Pellix:") || line.Text.Contains("Robin:"));
    }
}
