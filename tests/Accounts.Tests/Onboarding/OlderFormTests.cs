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

    [Theory]
    [InlineData("gmial.com", "gmail.com")]
    [InlineData("example.org", "example.org")]
    public void A_slip_in_a_well_known_domain_is_mended(string typed, string meant) =>
        Assert.Equal(meant, LoginSignupHandler.DomainCorrectionInEmailEntered(typed));
}
