using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Onboarding.AppFlow.State;
using Corvanta.Zadarid.EmailValidaion;
using static Corvanta.Accounts.Tests.Visit;

namespace Corvanta.Accounts.Tests;

public sealed class LoginTests
{
    const string Forgot = "Forgot your password?";

    [Fact]
    public void At_a_server_for_several_machines_nobody_is_sent_to_a_mailbox()
    {
        using var visit = OfKnownParent();
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        visit.Click("Log in");
        visit.Fill("E-mail", Address);

        visit.Click(Forgot);

        Assert.True(Reads("Whoever looks after it has the letter."));
    }

    [Theory]
    [InlineData("401", "Password", "do not match")]
    [InlineData("404", "E-mail", "no account")]
    [InlineData("403", null, "turned us away")]
    [InlineData("406", null, "That did not work")]
    [InlineData("500", null, "has a problem")]
    [InlineData("507", null, "make some room")]
    [InlineData(Wire.NoAnswer, null, "cannot reach")]
    [InlineData(Wire.HalfAnAnswer, null, "cannot reach")]
    public void A_refused_login_is_told_where_it_belongs_and_the_next_click_logs_in(
        string fault,
        string? field,
        string words
    )
    {
        using var visit = OfKnownParent();
        visit.Click("Log in");
        visit.Wire.Spoil("authenticate", fault);
        visit.LogIn(visit.Password);
        Assert.True(field == null ? Reads(words) : MessageAt(field).Contains(words));

        visit.Wire.Mend();
        visit.Click("Log in");
        AwaitChildren(visit);
    }

    [Fact]
    public void Who_types_a_name_in_place_of_the_address_is_told_there()
    {
        using var visit = OfKnownParent();
        visit.Click("Log in");
        visit.Fill("E-mail", "Olga");
        visit.Fill("Password", "1234");
        visit.Click("Log in");

        Assert.Contains("no @", MessageAt("E-mail"));
        Assert.Equal("", MessageAt("Password"));
    }

    [Fact]
    public void A_keyboard_alone_resets_the_password_and_logs_in_with_the_new_one()
    {
        using var visit = OfKnownParent();
        visit.TabTo("Log in");
        visit.Strike(Key.Enter);
        visit.Hand.Type($" {Address} ");
        visit.TabTo(Forgot);
        visit.Strike(Key.Enter);
        Assert.True(Reads("Your new password is ready"));
        Assert.Equal(Address, visit.Wire.To("resetpassword").Single()["email"]);

        visit.Strike(Key.Enter);
        visit.PassCheckByKeys();
        Assert.True(Reads(PasswordInLetter()));
        visit.Strike(Key.Escape);
        visit.TabTo("Password");
        visit.Hand.Type(PasswordInLetter());
        visit.Strike(Key.Enter);
        AwaitChildren(visit);
    }

    [Fact]
    public void Who_has_caps_lock_on_is_told_and_let_in()
    {
        using var visit = OfKnownParent();
        visit.Click("Log in");
        visit.Fill("E-mail", Address);
        visit.Fill("Password", visit.Password.ToUpperInvariant());
        Assert.Contains("Caps Lock", MessageAt("Password"));
        visit.Strike(Key.Enter);
        AwaitChildren(visit);
    }

    [Fact]
    public void The_new_password_need_not_be_copied_from_its_letter_which_is_the_only_one_that_a_stranger_can_read()
    {
        using var visit = OfKnownParent();
        visit.Click("Log in");
        visit.LogIn("forgotten");
        visit.Click(Forgot);
        visit.Click("Read it");
        visit.PassCheck();
        Assert.DoesNotContain(Find.All<Control>(), each => each.Object.Name == "Older" && each.IsUsable);
        visit.Click("Use it now");
        AwaitChildren(visit);
    }

    [Theory]
    [InlineData("", "type your e-mail address first", 0)]
    [InlineData("hanna@", "cannot write", 0)]
    [InlineData("hanna@nowhere.test", "cannot write", 0)]
    [InlineData("stranger@example.org", "no account", 1)]
    public void A_reset_that_can_reach_nobody_says_why_at_the_address(string typed, string words, int requests)
    {
        using var visit = new Visit();
        ModuleRegistry.Instance.RegisterModule<IHostLookUp>(new KnownHosts("example.org"));
        visit.Click("Log in");
        visit.Fill("E-mail", typed);
        visit.Click(Forgot);

        Assert.Contains(words, MessageAt("E-mail"));
        Assert.Equal(requests, visit.Wire.To("resetpassword").Count);
        Assert.False(Reads("Your new password is ready"));
    }

    [Theory]
    [InlineData("hanna@gmial.com")]
    [InlineData("hanna@googlemail.com")]
    public void Who_types_the_address_as_at_the_sign_up_is_sought_where_that_has_put_the_account(string typed)
    {
        using var visit = new Visit();
        visit.Click("Log in");
        visit.Fill("E-mail", typed);
        visit.Click(Forgot);

        Assert.Equal("hanna@gmail.com", visit.Wire.To("resetpassword").Single()["email"]);
    }

    [Fact]
    public void A_second_press_sends_nothing_while_the_first_is_on_its_way()
    {
        using var visit = OfKnownParent();
        var hosts = new KnownHosts("example.org") { Delay = 3 };
        ModuleRegistry.Instance.RegisterModule<IHostLookUp>(hosts);
        visit.Click("Log in");
        visit.Fill("E-mail", Address);
        visit.Click(Forgot);
        visit.Click(Forgot);
        Assert.True(Reads("One moment"));

        visit.Show.Play(4);
        Assert.Single(visit.Wire.To("resetpassword"));
    }

    [Fact]
    public void A_login_without_a_connection_goes_on_when_it_is_back()
    {
        using var visit = OfKnownParent();
        visit.Click("Log in");
        visit.Wire.Spoil("", Wire.NoAnswer);
        var network = ModuleRegistry.Instance.GetModule<INetworkCheckManager>();
        visit.Show.PlayUntil(() => !network.IsConnected);
        visit.LogIn(visit.Password);
        Assert.True(Reads("No internet"));

        visit.Wire.Mend();
        visit.Show.PlayUntil(() => network.IsConnected);
        network.HideInternetConnectionPopup();
        AwaitChildren(visit);
    }

    [Fact]
    public void The_views_of_an_earlier_visit_stay_silent_when_the_scene_comes_again()
    {
        using var visit = OfKnownParent();
        visit.Show.Write("Elsewhere", () => { });
        visit.Show.Open("Elsewhere");
        MainFlow.SwitchTo(new SignupLoginState(), new SignupLoginStateController());
        visit.Click("Log in");
        visit.Click("Back");
        visit.Click("Log in");
        visit.LogIn(visit.Password);
        AwaitChildren(visit);
    }

    static void AwaitChildren(Visit visit)
    {
        visit.Show.PlayUntil(() => Scenes.Active.Name == ChildProfileSelectionStateController.SceneName);
        Assert.Equal("Tom", Family.UserData.AllChildProfiles.Single().name);
    }
}
