using Corvanta.Onboarding.Muc;
using Corvanta.ServerSystem;

namespace Corvanta.Core.Tests.Profiles;

public sealed class ProfileManagerTests : FamilyTest
{
    [Theory]
    [InlineData(2, "a")]
    [InlineData(4, "c")]
    [InlineData(7, "e")]
    public void A_sign_up_ends_at_the_childs_own_profile_with_the_age_that_was_chosen(int age, string stage)
    {
        Assert.True(Register(age).Status);

        var child = Family.CurrentChild!;
        Assert.Equal(("Zoë & co", age, 20, stage), (child.name, child.age, child.timeOut, child.InitialStageAssigned));
        Assert.Equal((3, 1), (Avatars.GetSpriteIdForChildIndex(0), child.launchKidOnlyScreen));
        Assert.Equal("Dovodizudud", ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform);
        Assert.Equal(("Sam Ødegård", "gb"), (Family.UserData.User!.name, Family.UserData.User.accent));
        Assert.Equal("android", Wire.To("createParental").Single()["signup_os"]);
    }

    [Fact]
    public void A_program_that_dies_before_the_first_login_goes_on_with_the_sign_up_when_it_is_asked_again()
    {
        Wire.Spoil("authenticate", Wire.NoAnswer);
        Assert.False(Register().Status);

        Restart();

        Assert.True(Register().Status);
        Assert.Single(Children);
        Assert.Equal(406, Register().ErrorCode);
    }

    [Fact]
    public void Another_server_is_given_no_old_login_and_the_parent_is_told()
    {
        SignUp(4);
        Finish(ProfileHandlingBackendMethods.SaveNewProfilePic(Children[0].profID, [1, 2, 3]));
        var home = Path.Combine(Folders.Data, Family.UserData.UserId);
        Game.Restart();
        GameSettings.Current = new() { Server = "http://127.0.0.1:9/" };

        Start();

        Assert.False(Family.IsLoggedIn);
        Assert.Equal([Trouble.AnotherServer], ParentNotices.Told);
        // As if the child had come along to an account there.
        Directory.Move(home, Path.Combine(Folders.Data, "0123456789abcdef01234567"));
        Restart();
        Assert.NotNull(ProfileHandlingBackendMethods.FindProfilePic(Children[0].profID));
        Finish(Manager.RefreshChildren(() => false));
        Assert.Equal(4, Assert.Single(Children).age);
    }

    [Fact]
    public void A_server_on_this_machine_is_the_same_by_any_name()
    {
        SignUp(4);
        var server = new Uri(GameSettings.Current.Server);
        GameSettings.Current = new() { Server = $"http://127.0.0.1:{server.Port}" };
        Family.OnChildDataUpdated();
        Game.Show.Finish(Family.Saved);

        GameSettings.Current = new() { Server = $"http://localhost:{server.Port}/" };

        Assert.True(LoginSecrets.Read()!.IsForThisServer);
    }

    [Fact]
    public void The_password_opens_the_account_and_no_secret_is_logged()
    {
        Register();
        var (password, session) = (Family.UserData.Password, Family.UserData.SessionId);
        Assert.Matches("^[a-z]{8}$", password);
        Family.OnLogout();

        Assert.Equal(401, Finish(Manager.Login(Email, "a guess")).ErrorCode);
        Assert.False(Family.IsLoggedIn);
        Assert.True(Finish(Manager.Login(Email, password)).Status);

        Assert.Equal("Zoë & co", Children.Single().name);
        var log = string.Join('\n', Game.Show.Lines);
        Assert.Contains("[ProfileManager] Login Error", log);
        Assert.All([password, session, "a guess", "example.org"], secret => Assert.DoesNotContain(secret, log));
    }

    [Fact]
    public void After_a_restart_the_family_is_still_logged_in()
    {
        SignUp(4, 6);

        Restart();

        Assert.Equal([4, 6], Children.Select(child => child.age));
        Assert.Equal(2, Avatars.GetSpriteIdForChildIndex(1));
        Assert.True(Finish(Manager.CreateChild("Noor", 3, 30, 4)).Status);
        Assert.Empty(Wire.To("authenticate"));
    }

    [Fact]
    public void Children_are_added_changed_and_deleted_and_each_keeps_its_own_picture()
    {
        Game.BackEnd = Game.BackEnd with { ChildrenAllowed = 4 };
        Restart();
        SignUp(3, 4, 5);
        var last = Finish(Manager.CreateChild("Noor", 6, 30, selectedAvatarId: 7));
        Assert.Equal(last.ProfileId, Children[3].profID);
        Assert.Equal(406, Finish(Manager.CreateChild("Fifth", 6, 30, 1)).ErrorCode);

        Assert.True(Finish(Manager.EditChildProfile(1, "Addie", 2, 15.9f, selectedAvatarId: 5)).Status);
        Assert.Equal(("Addie", 2, 15), (Children[1].name, Children[1].age, Children[1].timeOut));
        Assert.Equal("15.9", Wire.To("editChildProfile").Single()["timeOut"]);
        Assert.True(Finish(Manager.DeleteProfile(0)).Status);

        Assert.Equal(["Addie 2 c", "Theo 5 c", "Noor 6 e"], Children.Select(c => $"{c.name} {c.age} {c.CurrentGrade}"));
        Assert.Equal([5, 3, 7], Enumerable.Range(0, 3).Select(Avatars.GetSpriteIdForChildIndex));
    }

    [Fact]
    public void An_edit_sends_only_what_was_set_even_if_that_is_zero()
    {
        Register();
        var id = Children[0].profID;

        Finish(
            ProfileSystem.EditChildProfile(new CorvantaEditChildProfileRequest { profID = id, launchKidOnlyScreen = 0 })
        );

        Assert.Equal($"profID={id}&launchKidOnlyScreen=0", Wire.To("editChildProfile").Single().Body);
        LogInAgain();
        Assert.Equal((4, 20, 0), (Children[0].age, Children[0].timeOut, Children[0].launchKidOnlyScreen));
    }

    [Fact]
    public void A_password_reset_tells_an_unknown_address_from_other_trouble()
    {
        Register();

        Assert.True(Finish(Manager.OnForgotPassword(Email)).Status);
        Assert.Equal(LoginStatusTextType.NoUserWithEmail, Finish(Manager.OnForgotPassword("who@example.org")).State);
        Wire.Spoil("resetpassword", "500");
        Assert.Equal(LoginStatusTextType.ErrorForgotPassword, Finish(Manager.OnForgotPassword(Email)).State);
    }

    [Fact]
    public void The_named_child_moves_to_the_other_half_only_when_the_server_agrees()
    {
        SignUp(5, 6);
        Wire.Spoil("editChildProfile", Wire.NoAnswer);
        Assert.False(Finish(UpdateCurrentPlatform.UpdateCurrentPlatformToServer(Children[0].profID, "Zadarid")));
        Wire.Mend();
        Assert.True(Finish(UpdateCurrentPlatform.UpdateCurrentPlatformToServer(Children[1].profID, "Zadarid")));

        Restart();
        Assert.Equal(["Dovodizudud c c", "Zadarid 1 e"], Places());

        Finish(UpdateCurrentPlatform.UpdateChildDataAccordingToABTestInServer(Children[0].profID, "Zadarid", 5));
        Finish(UpdateCurrentPlatform.UpdateChildDataAccordingToABTestInServer(Children[1].profID, "Zadarid", 6));
        LogInAgain();
        Assert.Equal(["Zadarid 1 1", "Zadarid 30 30"], Places());

        static IEnumerable<string> Places() =>
            Children.Select(child => $"{child.CurrentPlatform} {child.CurrentGrade} {child.InitialStageAssigned}");
    }

    [Fact]
    public void A_scene_that_needs_a_child_gets_a_trial_family_only_while_nobody_is_logged_in()
    {
        Game.Show.Finish(new NeedsChildAttribute().Prepare("Any"));
        var child = Family.CurrentChild!;
        Assert.Equal(4, child.age);

        Restart();
        Game.Show.Finish(new NeedsChildAttribute().Prepare("Any"));

        Assert.Equal(child.profID, Children.Single().profID);
        Assert.NotNull(ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform);
    }
}
