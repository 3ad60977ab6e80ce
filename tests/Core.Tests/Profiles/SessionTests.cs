/*
 * Lets sessions expire and checks how calls renew them. A test signs up a parent, skips the clock
 * past the session's life, sends calls and then counts the requests that reached the wire. Counts
 * of "authenticate" include the one from signing up, so 2 means a single renewal.
 */
namespace Corvanta.Core.Tests.Profiles;

public sealed class SessionTests : FamilyTest
{
    static readonly TimeSpan tooLong = TimeSpan.FromDays(31);

    /// <summary>
    /// Each read builds a new request with the query of that moment, so a test that wants an
    /// outdated one has to keep it in a variable.
    /// </summary>
    static WebRequest Listing =>
        new(
            HttpMethod.Get,
            $"{GameSettings.Current.Server}users/getNumberOfChildProfilesInParentalAccount{SessionWeb.Query}&more=1"
        );

    [Fact]
    public void Calls_that_meet_an_expired_session_share_one_renewal_which_outlasts_a_restart()
    {
        SignUp(4, 5);
        Family.OnSelectChildProfile(1);
        Clock.Skip(tooLong);

        // All three start before any is finished. Finished one by one, the first would renew the
        // session for the others, and nothing would be shared.
        var edit = Manager.EditChildProfile(0, "Robyn", 4, 10, 1);
        var save = ProfileSystem.GameDataServices[Children[1].profID].Save("Stars", 3);
        var plain = SessionWeb.Send(Listing);

        Assert.True(Finish(edit).Status && Finish(save).Status && Finish(plain).Succeeded);
        Assert.Equal((2, "Ada"), (Wire.To("authenticate").Count, Family.CurrentChild!.name));
        // Every proxy writes down addresses.
        Assert.DoesNotContain(Wire.To(""), call => call.Address.Query.Contains("session_id"));
        Restart();
        Assert.True(Finish(SessionWeb.Send(Listing)).Succeeded);
        // Nothing is asked for after the restart, so the renewed session must have been stored.
        Assert.Empty(Wire.To("authenticate"));
    }

    [Fact]
    public void A_kept_copy_of_an_expired_session_works_for_its_own_parent_only()
    {
        SignUp(4);
        var kept = Listing;
        Clock.Skip(tooLong);
        Assert.True(Finish(SessionWeb.Send(kept)).Succeeded);
        Assert.True(Finish(SessionWeb.Send(kept)).Succeeded);
        Assert.Equal(2, Wire.To("authenticate").Count);

        Family.OnLogout();
        SignUp(6);

        Assert.Equal(403, Finish(SessionWeb.Send(kept)).Status);
    }

    [Fact]
    public void A_server_that_refuses_every_session_is_asked_twice_and_no_more()
    {
        SignUp(4);
        Wire.Spoil("editChild", "403");

        Assert.Equal(403, Finish(Manager.EditChildProfile(0, "Robyn", 4, 10, 1)).ErrorCode);

        // One is the first try, the other the repeat after a renewal.
        Assert.Equal(2, Wire.To("editChild").Count);
    }

    /// <summary>
    /// Both faults give 403 at first. Once the wire is mended, only the unanswered renewal is
    /// attempted again; after a 401 the next call fails as well.
    /// </summary>
    [Theory]
    [InlineData(Wire.NoAnswer, true)]
    [InlineData("401", false)]
    public void A_failed_renewal_throws_nobody_out_and_is_tried_again_unless_the_password_was_wrong(
        string fault,
        bool isTriedAgain
    )
    {
        SignUp(4);
        Clock.Skip(tooLong);
        Wire.Spoil("authenticate", fault);

        Assert.Equal(403, Finish(SessionWeb.Send(Listing)).Status);
        Assert.NotNull(Family.CurrentChild);
        Wire.Mend();

        Assert.Equal(isTriedAgain, Finish(SessionWeb.Send(Listing)).Succeeded);
    }

    [Fact]
    public void A_parent_who_logs_out_during_a_renewal_stays_logged_out()
    {
        SignUp(4);
        Clock.Skip(tooLong);
        var call = SessionWeb.Send(Listing);

        // Logging out has to fall while the call is still under way, so the test plays only until
        // the second such line is logged.
        Game.Show.PlayUntil(() => Game.Show.Lines.Count(line => line.Text.StartsWith("endpoint:")) == 2);
        Family.OnLogout();

        Assert.Equal(403, Finish(call).Status);
        Assert.False(Family.IsLoggedIn);
    }
}
