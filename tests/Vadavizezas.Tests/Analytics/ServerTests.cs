/*
 * Checks the certificates and learning plans sent to a parent, and the login a developer uses to
 * play without the usual start. The first two tests call Certificates and look at what went over
 * Wire. The other two call Authenticate and then SetProfileData on a Server, in that order,
 * because the second picks a child of the family the first has logged in.
 */
using Corvanta.Vadavizeza.Analytics;
using Corvanta.Vadavizeza.Certificate;
using AnalyticsManager = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsManager;

namespace Corvanta.Vadavizezas.Tests.Analytics;

public sealed class ServerTests : PlayingFamily
{
    [Fact]
    public void The_parent_gets_a_certificate_and_a_plan_and_the_caller_learns_of_a_failure()
    {
        Assert.True(Game.Show.Finish(Certificates.SendOpeningExperienceCompleteCertificate()));
        Assert.True(Game.Show.Finish(Certificates.SendLearningPlanPdf()));
        Wire.Spoil("", Wire.NoAnswer);
        Assert.False(Game.Show.Finish(Certificates.SendGradeUpCertificate()));

        // Only one of the calls goes through generatepdf, and it names the chosen child. The two
        // that succeeded left a PDF each, the failed one none.
        Assert.Equal($"childId={IdOf(0)}", Assert.Single(Wire.To("generatepdf")).Body);
        Assert.Equal(2, Files.List(Path.Combine(Folders.BackEnd, "Outbox"), "*.pdf").Length);
    }

    [Fact]
    public void Each_further_stage_brings_the_parent_one_more_plan()
    {
        foreach (var stage in (string[])["A", "A", "B", "B"])
        {
            // The first A only sets the stage to compare with, the repeated ones change nothing,
            // and the step to B brings the one plan.
            DataUtility.CurriculumState.CurrentStage = stage;
            Game.Show.Finish(Certificates.RenewLearningPlan());
        }

        Assert.Single(Wire.To("generatepdf"));
    }

    [Fact]
    public void A_developer_logs_in_and_plays_as_the_first_child()
    {
        // The second child and the accent "US" are set beforehand, so ending with the first child
        // and "UK" shows that SetProfileData has changed both.
        Choose(1);
        var server = new StageObject("Server").Add(new Server());
        List<bool> logins = [];

        foreach (var password in new[] { "wrong", Family.Password })
            Game.Show.Finish(server.Authenticate(Family.Username, password, "UK", (success, _) => logins.Add(success)));
        Game.Show.Finish(server.SetProfileData(SessionWeb.Query, "UK", callback: null));

        Assert.Equal([false, true], logins);
        Assert.Equal((IdOf(0), "UK"), (DataSystem.ChildId, DataSystem.Accent));
    }

    [Fact]
    public void What_a_developer_plays_after_a_login_of_its_own_is_reported()
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        // Read before the logout, while the family's data is still there.
        var (email, password, child) = (Family.Username, Family.Password, IdOf(0));
        family.OnLogout();
        var server = new StageObject("Server").Add(new Server());

        Game.Show.Finish(server.Authenticate(email, password, "UK", (success, _) => Assert.True(success)));
        Game.Show.Finish(server.SetProfileData(SessionWeb.Query, "UK", callback: null));
        AnalyticsManager.Instance.OnHomeRoomEnter();

        Assert.Contains(Reported.By(Game), each => each.Name == "homeroom_started" && each.Child == child);
    }
}
