using System.IO.Compression;
using Corvanta.ServerSystem;
using Zadarid.GameData.EyeRobot;
using static Corvanta.Accounts.Tests.AtTheTrain;

namespace Corvanta.Accounts.Tests;

public sealed class GrownUpsAreaTests : IDisposable
{
    const string FirstScreen = "SignupLoginScn";

    readonly Visit visit = Of("Mila", "Tom");

    public void Dispose() => visit.Dispose();

    [Fact]
    public void Logging_out_forgets_the_account_only_and_logging_in_brings_everybody_back()
    {
        string[] own = ["profileSelectionScreen", "UsePlayerPrefsLoginData", "platformAppVersion"];
        Array.ForEach([.. own, $"PouchColor{Children[1].profID}"], key => Settings.SetInt(key, 1));
        ProtectedStore.SetText("password", "saved across an update");
        visit.GoBackstage("Account");
        var (others, session) = (Settings.Keys.Except(own).Order().ToList(), Visit.Family.UserData.SessionId);
        var password = Visit.Family.UserData.Password;
        Assert.Contains("SERVER", others);

        visit.Click("Log out");
        visit.Click("Log out");
        visit.PassCheck();
        visit.Show.PlayUntil(() => Scenes.IsLoaded(FirstScreen));

        Assert.Equal(others, Settings.Keys.Order());
        Assert.False(
            Visit.Family.IsLoggedIn || ProtectedStore.Has("password") || ProtectedStore.Has("RememberedLogin")
        );
        Assert.DoesNotContain(session, SessionWeb.Query + Constants.SESSION_ID);
        Assert.Contains(session, visit.Wire.To("users/logout").Single().Headers);

        visit.Show.Play(3);
        visit.Click("Log in");
        visit.LogIn(password);
        visit.Show.PlayUntil(() => Scenes.IsLoaded(Selection));

        Assert.Equal(["Mila", "Tom"], Riders);
        Assert.Equal(4, ModuleRegistry.Instance.GetModule<IAvatarService>().GetSpriteIdForChildIndex(1));
    }

    [Fact]
    public void Each_child_has_an_eye_break_of_its_own_which_begins_switched_on()
    {
        visit.GoBackstage("Children");

        visit.Click("Tom");
        visit.Click("Eye breaks");
        visit.Click("Mila");

        Assert.True(Find.First<Toggle>()!.IsOn);
        Assert.Equal(
            [null, false],
            Children.Select(child =>
                ProfileSystem.GetGameDataForKey<EyeRobotData>(child.profID, nameof(EyeRobotData))?.Obj?.Status
            )
        );
    }

    [Fact]
    public void A_grown_up_sees_and_changes_whether_games_may_listen()
    {
        const string Switch = "Games may listen to your child";
        MicPermission.MicPermissionHandler.HasUserAuthorization = true;
        visit.GoBackstage("Help");
        Assert.True(((Toggle)Visit.Named(Switch)).IsOn);

        foreach (var mayListen in (bool[])[false, true])
        {
            visit.Click(Switch);
            Assert.Equal(mayListen, MicPermission.MicPermissionHandler.HasUserAuthorization);
        }
    }

    [Fact]
    public void There_is_a_learning_plan_from_the_first_day_on()
    {
        visit.GoBackstage("Children");

        visit.Click("Tom");
        Assert.True(Visit.Reads("Tom has used 0 of 45 minutes today."));
        visit.Click("Learning plan");

        Assert.True(Visit.Reads("A learning plan for Tom"));
    }

    [Fact]
    public void Of_the_certificates_only_the_latest_stands_before_the_learning_plan()
    {
        string[] calls =
        [
            ServerAPI.GeneratePdf,
            ServerAPI.CreateAndSendCertificate,
            ServerAPI.CreateAndSendCertificate,
        ];
        foreach (var (index, call) in calls.Index())
        {
            visit.Show.Finish(
                ProfileHandlingBackendMethods.PostInSession(
                    call,
                    ("childId", Children[0].profID),
                    ("profID", Children[0].profID),
                    ("CertificateType", "GradeComplete"),
                    ("level", $"{index}")
                )
            );
            visit.Show.Play(1);
        }
        visit.GoBackstage("Account");

        visit.Click("Read letters");
        Assert.True(Visit.Reads("A certificate for Mila"));
        visit.Click("Older");
        Assert.True(Visit.Reads("A learning plan for Mila"));
        visit.Click("Older");
        visit.Click("Older");
        Assert.True(Visit.Reads("A certificate for Mila"));
    }

    [Fact]
    public void A_family_that_has_deleted_every_child_can_add_one_or_leave()
    {
        for (var left = 2; left > 0; left--)
        {
            visit.Tap(Wagon(0, "Tools/Delete"));
            visit.PassCheck();
        }
        Visit.Family.UserData.User!.RatingPopupAutoDisplayed = "4";
        visit.GoBackstage("Children");
        Assert.Null(Find.First<RateUs>());
        visit.Click("Add a child");
        visit.Strike(Key.Escape);
        visit.Click("Account");
        var password = Visit.Family.UserData.Password;

        visit.Click("Delete account");
        visit.Strike(Key.Enter);
        Assert.Empty(visit.Wire.To("deleteAccount"));
        visit.Click("Delete account");
        visit.Click("Delete everything");
        visit.PassCheck();

        visit.Show.PlayUntil(() => Scenes.IsLoaded(FirstScreen));
        Assert.Equal(401, visit.Show.Finish(Profiles.Login(Visit.Address, password)).ErrorCode);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_deletes_the_account_is_told_whether_it_goes_from_other_devices_too(bool hasServer)
    {
        if (hasServer)
            GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        visit.GoBackstage("Account");

        visit.Click("Delete account");

        Assert.Equal(hasServer, Visit.Reads("other devices"));
    }

    [Fact]
    public void Whoever_closes_the_window_while_the_account_is_deleted_does_not_find_it_again()
    {
        var (parent, password) = (Visit.Family.UserData.UserId, Visit.Family.UserData.Password);
        visit.Wire.Spoil("deleteAccount", Wire.NoAnswer);
        Farewell.ToFamily().Forget();

        // The server is still out of reach.
        visit.Game.Restart();
        Wire.Lay().Spoil("users/", Wire.NoAnswer);
        Assert.Equal(FirstScreen, visit.Game.PlayToFirstScreen());
        Assert.DoesNotContain(
            Directory.GetFileSystemEntries(Folders.Data, "*", SearchOption.AllDirectories),
            path => path.Contains(parent)
        );

        Assert.Equal(FirstScreen, visit.Game.Restart().PlayToFirstScreen());
        visit.Show.Play(1);
        Assert.Equal(401, visit.Show.Finish(Profiles.Login(Visit.Address, password)).ErrorCode);
    }

    [Theory]
    [InlineData("401", "did not work", "was not sent")]
    [InlineData("403", "turned us away", null)]
    [InlineData("404", "did not work", "was not sent")]
    [InlineData("406", "did not work", "was not sent")]
    [InlineData("500", "has a problem", null)]
    [InlineData(Wire.NoAnswer, "cannot reach", null)]
    public void A_refusal_is_told_in_plain_words_and_the_area_stays_usable(string fault, string words, string? ofReport)
    {
        visit.GoBackstage("Account");
        visit.Wire.Spoil("users/", fault);

        visit.Click("Delete account");
        visit.Click("Delete everything");
        visit.PassCheck();
        Assert.True(Visit.Reads(words) && Visit.Family.IsLoggedIn);
        visit.Click("Account");
        visit.Click("Change password");
        Assert.True(Visit.Reads(words));
        visit.Click("Help");
        visit.Fill("A friend's e-mail. You send the letter yourself.", "ole@example.org");
        visit.Click("Write letter");
        Assert.True(Visit.Reads(words));
        visit.Click("Help");
        visit.Click("Report a problem");
        visit.Hand.Type("The frog is silent.");
        visit.Click("Save");
        Assert.True(Visit.Reads(ofReport ?? words));

        visit.Wire.Mend();
        visit.Click("Save");
        Assert.True(Visit.Reads("BugReport.zip"));
        Assert.Equal("The frog is silent.", visit.Wire.To("report_bug")[^1]["comment"]);
        using (var packed = ZipFile.OpenRead(Path.Combine(Folders.Data, "BugReport.zip")))
            Assert.DoesNotContain(packed.Entries, entry => entry.Name == "UserData.json");
        visit.Click("Later");
        visit.Click("Write letter");
        Assert.True(Visit.Reads("send it to ole@example.org"));
        visit.Click("Copy");
        Assert.StartsWith("Hello,", Input.Clipboard.Text);
        visit.Click("Close");
        visit.Click("Account");
        visit.Click("Change password");
        Assert.True(Visit.Reads(Visit.PasswordInLetter()));
        visit.Click("Older");
        Assert.True(Visit.Reads("invites you"));
    }

    [Fact]
    public void A_password_that_was_changed_elsewhere_is_asked_for_behind_the_grown_ups_door()
    {
        visit.Show.Finish(AtTheTrain.Profiles.OnForgotPassword(Visit.Address));
        var changed = Visit.PasswordInLetter();
        visit.Show.Finish(ProfileSystem.Authenticate(new CorvantaLoginApiRequest(Visit.Address, changed)));
        Visit.Family.LoadSessionInfo();
        visit.Show.Finish((Task)ProfileSystem.GetChildProfiles());
        Assert.True(SessionWeb.NeedsPassword);

        visit.GoBackstage("Later");
        visit.Click("Help");
        visit.Fill("A friend's e-mail. You send the letter yourself.", "ole@example.org");
        visit.Click("Write letter");
        Assert.True(Visit.Reads("we have a question"));
        visit.Click("Back");
        visit.Click("Grown-ups");
        visit.PassCheck();
        visit.Fill("Password", "wrong");
        visit.Click("Log in");
        Assert.True(Visit.Reads("not the new password"));
        visit.Fill("Password", changed);
        visit.Click("Log in");

        Assert.False(SessionWeb.NeedsPassword);
        Assert.Equal(AtTheTrain.Children.Count, visit.OnServer.Count);
        Assert.Equal(changed, Visit.Family.UserData.Password);
    }

    [Fact]
    public void A_family_that_its_server_has_lost_is_told_so_and_makes_the_account_anew()
    {
        var child = AtTheTrain.Children[0].profID;
        visit.Show.Finish(ProfileSystem.GameDataServices[child].Save("Stars", 7));
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        StartUp.ForgetInside!([Visit.Family.UserData.UserId]);
        visit.Show.Finish((Task)ProfileSystem.GetChildProfiles());
        Assert.Equal([Trouble.UnknownFamily], ParentNotices.Told);
        visit.Click("OK");

        visit.Click("Grown-ups");
        visit.PassCheck();
        visit.Click("Make it anew");

        Assert.False(SessionWeb.NeedsPassword);
        Assert.Equal(2, visit.Wire.To("saveGameData").Count(call => call.Body.Contains("Stars")));
        Assert.Equal(AtTheTrain.Children.Count, visit.OnServer.Count);
    }

    [Fact]
    public void Few_stars_ask_for_words_which_outlast_a_failure_and_go_on_one_line()
    {
        Rate(2);
        visit.Hand.Type("Too");
        visit.Hand.Strike(Key.Enter);
        visit.Hand.Type("loud");
        visit.Wire.Spoil("UpdatePlayerFeedback", "500");
        visit.Click("Save");
        Assert.True(Visit.Reads("Something went wrong."));
        Assert.Equal(0, GameConstantsTrainer.PLAYER_RATING);

        visit.Wire.Mend();
        visit.Click("Save");

        Assert.Equal(
            ("Too loud", 2),
            (visit.Wire.To("UpdatePlayerFeedback")[^1]["feedback"], GameConstantsTrainer.PLAYER_RATING)
        );
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Five_stars_ask_for_a_recommendation_or_close_the_card_when_the_store_cannot_ask(
        int ratingSys,
        bool asks
    )
    {
        Settings.SetInt("RatingSys", ratingSys);

        Rate(5);

        Assert.Equal((asks, asks), (Visit.Reads("tell a friend"), Find.First<RateUs>() != null));
    }

    [Fact]
    public void The_second_visit_asks_for_stars_and_the_first_tells_of_a_new_version()
    {
        visit.Wire.Spoil("mr_config_live.txt", """{ "latest_android_version": "99.0,1" }""");
        visit.GoBackstage("Children");
        Assert.True(Visit.Reads("A new version is ready"));
        Assert.Null(Find.First<RateUs>());
        visit.Wire.Mend();
        Find.First<Bundles.VersionUpdateChecker>()!.Object.Destroy();
        visit.Show.Play(1);
        visit.Click("Back");
        visit.Show.Finish(Profiles.Login(Visit.Address, Visit.Family.UserData.Password));

        visit.Click("Grown-ups");
        visit.PassCheck();

        Assert.NotNull(Find.First<RateUs>());
    }

    [Theory]
    [InlineData("4", 0, true)]
    [InlineData("5", 0, false)]
    [InlineData("4", 3, false)]
    public void The_area_asks_for_stars_at_certain_counts_unless_the_server_has_some(string count, int stars, bool asks)
    {
        Visit.Family.UserData.User!.RatingPopupAutoDisplayed = count;
        visit.Show.Finish(ProfileHandlingBackendMethods.PostPlayerFeedback(stars, "", stars > 0, "Not Likely"));

        visit.Click("Grown-ups");
        visit.PassCheck();

        Assert.Equal(asks, Find.First<RateUs>() != null);
    }

    [Fact]
    public void A_corrected_address_is_the_one_that_logs_in_from_then_on_and_takes_the_letters_along()
    {
        visit.GoBackstage("Children");
        visit.Click("Learning plan");
        visit.Click("Close");
        visit.Click("Account");
        visit.Click("Name or e-mail");
        visit.Fill("Your name", "Hanna Berg");
        foreach (var wrong in (string[])[".a@bc.de", "a@-b.de", "a@b..de", "a@b", "a@b c.de", " "])
        {
            visit.Fill("E-mail", wrong);
            visit.Click("Save");
            Assert.Equal("Please enter valid email.", Visit.MessageAt("E-mail"));
        }

        visit.Fill("E-mail", "berg@ab.cd");
        visit.Strike(Key.Enter, Key.Enter);

        Assert.Null(Find.First<NameAndEmailVerification>());
        Assert.Equal("berg@ab.cd", Visit.Family.UserData.Username);
        visit.Click("Read letters");
        Assert.True(Visit.Reads($"from {Visit.Address} to berg@ab.cd"));
        visit.Click("Older");
        Assert.True(Visit.Reads("A learning plan for Mila"));
        Assert.True(visit.Show.Finish(Profiles.Login("berg@ab.cd", Visit.Family.UserData.Password)).Status);
    }

    void Rate(int stars)
    {
        visit.Click("Rate");
        visit.PassCheck();
        visit.Click($"Star {stars}");
        visit.Show.Play(1);
    }
}
