using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.Backend;
using Corvanta.Backend.Children;
using Corvanta.MicPermission;

namespace Corvanta.Core.Tests.Profiles;

public sealed class FarewellTests : FamilyTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_deleted_child_takes_all_that_bears_its_id_and_costs_its_brother_nothing(bool isAnswerLost)
    {
        SignUp(4, 6);
        var (leaving, staying) = (Children[0].profID, Children[1].profID);
        Play(leaving, staying);
        Restart();
        var before = Traces(of: staying);
        Assert.NotEmpty(Traces(of: leaving));
        if (isAnswerLost)
            Wire.Spoil("deleteChildProfile", Wire.HalfAnAnswer);

        Assert.Equal(!isAnswerLost, Finish(Manager.DeleteProfile(0)).Status);

        Restart();
        Finish(Manager.RefreshChildren(() => false));
        Restart();
        Assert.Empty(Traces(of: leaving));
        Assert.Equal(before, Traces(of: staying));
        Assert.Equal([$"Wormy1{staying}"], new StepTrackerSaver().Load()!._completedStepIds);
        Assert.Equal(.5f, ModuleRegistry.Instance.GetModule<IAudioDataService>().GetMusicVolume());
    }

    [Fact]
    public void A_child_whom_another_device_has_deleted_leaves_nothing_here_either()
    {
        SignUp(4, 6);
        var (leaving, staying) = (Children[0].profID, Children[1].profID);
        Play(leaving, staying);
        Finish(ProfileHandlingBackendMethods.PostInSession("users/deleteChildProfile", ("profID", leaving)));

        Finish(Manager.RefreshChildren(() => false));

        Restart();
        Assert.Equal(staying, Assert.Single(Children).profID);
        Assert.Empty(Traces(of: leaving));
        Assert.NotEmpty(Traces(of: staying));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_being_deleted_stays_deleted_though_the_plug_is_pulled_as_the_server_hears_of_it(bool isChild)
    {
        SignUp(4, 6);
        var leaving = Children[0].profID;
        Finish(ProfileSystem.GameDataServices[leaving].Save("Stars", 7));
        var home = Theatre.Current.Options.StateFolder;
        ScratchFolder? disk = null;
        Wire.Passing = path => disk ??= path.Contains("delete") ? PulledPlug.Copy(home) : null;
        if (isChild)
            Assert.True(Finish(Manager.DeleteProfile(0)).Status);
        else
            Assert.True(Finish(Farewell.ToFamily()).Succeeded);
        Assert.NotNull(disk);
        using (var later = PulledPlug.Pull())
        {
            Directory.Delete(disk["BackEnd"], recursive: true);
            Directory.Move(later["BackEnd"], disk["BackEnd"]);
        }
        var then = Clock.Now.AddMinutes(1);
        Game.Dispose();

        using var next = new GameRehearsal(then, disk);

        next.Start();
        next.Show.Finish(Farewell.Finish());
        next.Show.Finish(Manager.RefreshChildren(() => false));
        next.Show.Play(1);
        Assert.Equal(isChild, Family.IsLoggedIn);
        Assert.Equal(isChild ? 1 : 0, Children.Count);
        Assert.Empty(Traces(of: leaving));
        Assert.Empty(ParentNotices.Told);
    }

    /// <summary>
    /// It began alone. Then its data were copied to a server of the school's, or it signed up there under the same address.
    /// </summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void Who_leaves_another_server_takes_along_what_it_had_left_at_home_and_nothing_of_any_other_account(
        bool hasMoved,
        bool isHere
    )
    {
        SignUp(5);
        var neighbour = (Family.UserData.Username, Family.UserData.Password);
        ProfileHandlingBackendMethods.ForgetLogin();
        SignUp(4);
        var (email, password, child) = (Family.UserData.Username, Family.UserData.Password, Children[0].profID);
        Game.Restart();
        using var school = new ScratchFolder();
        var server = Serve(school, isCopy: hasMoved);
        Name(server);
        Start();
        Assert.True(hasMoved ? Finish(Manager.Login(email, password)).Status : Register(email: email).Status);

        // Or on another device.
        var leaving = isHere
            ? Farewell.ToFamily()
            : ProfileHandlingBackendMethods.PostInSession("users/deleteAccount", ("email", email));
        Assert.True(Finish(leaving).Succeeded);
        ProfileHandlingBackendMethods.ForgetLogin();
        Game.Show.Finish(Farewell.Finish());
        Game.Show.Play(1);

        Files.Delete(GameSettings.File);
        Stop(server);
        Restart();
        Assert.Equal(!hasMoved, Family.IsLoggedIn);
        Assert.Equal(hasMoved, Traces(of: child).Count == 0);
        Assert.Equal(hasMoved, Traces(of: email).Count == 0);
        Assert.Equal(!hasMoved, Finish(Manager.Login(email, password)).Status);
        Assert.True(Finish(Manager.Login(neighbour.Username, neighbour.Password)).Status);
        Assert.Single(Children);
    }

    /// <summary>It began as a copy of this family's folder, and its keeper has deleted there what is not theirs.</summary>
    [Theory]
    [InlineData("users/deleteAccount", "email", false, false)]
    [InlineData("users/deleteAccount", "email", false, true)]
    [InlineData("users/deleteChildProfile", "profID", false, false)]
    [InlineData("users/deleteChildProfile", "profID", true, false)]
    public void A_server_that_is_new_to_a_family_deletes_nothing_of_what_it_has_at_home(
        string call,
        string field,
        bool isUpdated,
        bool hasLostSecrets
    )
    {
        SignUp(4);
        var (email, password, child) = (Family.UserData.Username, Family.UserData.Password, Children[0].profID);
        Play(child);
        // Earlier versions did not note who has listed whom.
        foreach (var key in Settings.Keys.Where(key => isUpdated && key.StartsWith("ListedAt")).ToList())
            Settings.Delete(key);
        Game.Restart();
        var before = Traces(of: child);
        using var copy = new ScratchFolder();
        var server = Serve(copy);
        var entry = WebBody.Form(("userID", email), ("password", password));
        var login = Finish(Web.Post($"{server.Address}users/authenticate", entry)).Text;
        var address = $"{server.Address}{call}?session_id={GeneralJson.Read<LoginApiResponse>(login)!.session_id}";
        var body = WebBody.Form((field, field == "email" ? email : child));
        Assert.True(Finish(SessionWeb.SendOnce(new(HttpMethod.Post, address) { Body = body })).Succeeded);

        Name(server);
        if (hasLostSecrets)
            File.WriteAllText(Path.Combine(Folders.Settings, "protected.txt"), "Junk");
        for (var start = 0; start < 2; start++)
        {
            Restart();
            Finish(Farewell.Finish());
            Finish(Manager.Login(email, password));
            // Without them, the children play on as they are.
            Assert.Equal(hasLostSecrets ? 1 : 0, Children.Count);
        }
        // The family gives it up.
        Finish(ProfileHandlingBackendMethods.PostInSession("users/deleteAccount", ("email", email)));
        for (var start = 0; start < 2; start++)
        {
            Restart();
            Finish(Farewell.Finish());
        }

        Files.Delete(GameSettings.File);
        Stop(server);
        Restart();
        Assert.True(Finish(Manager.Login(email, password)).Status);
        Assert.Equal(child, Assert.Single(Children).profID);
        Assert.Empty(before.Except(Traces(of: child)));
    }

    /// <summary>The server got a copy of this device's data, and other devices go on there.</summary>
    [Fact]
    public void A_child_who_is_deleted_where_a_device_plays_alone_lives_on_at_the_server_that_it_joins_later()
    {
        SignUp(4, 6);
        var (email, password, ids) = (
            Family.UserData.Username,
            Family.UserData.Password,
            Children.ConvertAll(child => child.profID)
        );
        Game.Restart();
        using var copy = new ScratchFolder();
        var server = Serve(copy);
        Start();
        Assert.True(Finish(Manager.DeleteProfile(0)).Status);
        Name(server);
        Restart();

        Assert.True(Finish(Manager.Login(email, password)).Status);

        Assert.Equal(ids, Children.Select(child => child.profID));
        Play([.. ids]);
        var before = Traces(of: ids[0]);
        Files.Delete(GameSettings.File);
        Restart();
        Finish(Manager.RefreshChildren(() => false));
        Assert.Equal(ids[1], Assert.Single(Children).profID);
        Name(server);
        Restart();
        Finish(Manager.RefreshChildren(() => false));
        Assert.Empty(before.Except(Traces(of: ids[0])));

        // Whom it has had at the server, too, is deleted at both.
        Assert.True(Finish(Manager.DeleteProfile(1)).Status);
        Files.Delete(GameSettings.File);
        Stop(server);
        Restart();
        Finish(Manager.RefreshChildren(() => false));
        Assert.Empty(Children);
    }

    [Fact]
    public void Who_was_deleted_at_a_server_that_was_only_tried_lives_on_at_the_other_one()
    {
        SignUp(4, 6);
        var (email, password) = (Family.UserData.Username, Family.UserData.Password);
        var (child, sister) = (Children[0].profID, Children[1].profID);
        Game.Restart();
        using var copy = new ScratchFolder();
        using var trial = new ScratchFolder();
        var (server, tried) = (Serve(copy), Serve(trial));
        Name(tried);
        Restart();
        Assert.True(Finish(Manager.Login(email, password)).Status);
        Assert.True(Finish(Manager.DeleteProfile(0)).Status);

        Name(server);
        Restart();
        Assert.True(Finish(Manager.Login(email, password)).Status);

        Assert.Equal([child, sister], Children.Select(each => each.profID));
        Stop(tried);
        Stop(server);
    }

    [Fact]
    public void An_account_that_another_device_has_deleted_leaves_this_one_too()
    {
        SignUp(4);
        var child = Children[0].profID;
        Finish(ProfileSystem.GameDataServices[child].Save("Stars", 7));
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        Finish(ProfileHandlingBackendMethods.PostInSession("users/deleteAccount", ("email", Family.UserData.Username)));

        Assert.True(Finish(Farewell.ToFamily()).Succeeded);

        Game.Show.Finish(Farewell.Finish());
        Game.Show.Play(1);
        Assert.Empty(Traces(of: child));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_family_that_another_device_has_deleted_is_not_made_anew_and_leaves_nothing_here(bool hasLoggedOut)
    {
        SignUp(4);
        var (parent, child) = (Family.UserData.UserId, Children[0].profID);
        Play(child);
        Finish(ProfileHandlingBackendMethods.PostInSession("users/deleteAccount", ("email", Family.UserData.Username)));
        if (hasLoggedOut)
            ProfileHandlingBackendMethods.ForgetLogin();
        else
            Assert.NotNull(Finish(SessionWeb.LogInAgain(Family.UserData.Password, isLost: true)));

        for (var start = 0; start < 2; start++)
        {
            Restart();
            Game.Show.Finish(Farewell.Finish());
            Game.Show.Play(1);
        }

        Assert.False(Family.IsLoggedIn);
        Assert.Empty(Traces(of: child));
        Assert.Empty(Traces(of: parent));
    }

    [Fact]
    public void A_login_page_on_the_way_that_repeats_what_was_asked_deletes_nobody()
    {
        SignUp(4);
        var (parent, child) = (Family.UserData.UserId, Children[0].profID);
        Wire.Spoil(
            "users/farewells",
            $"<input value=\"{Roll.FarewellTo(parent)}\"><input value=\"{Roll.FarewellTo(child)}\">"
        );

        for (var time = 0; time < 2; time++)
            Finish(Farewell.Finish());

        Assert.True(Family.IsLoggedIn);
        Assert.NotEmpty(Traces(of: child));
    }

    [Fact]
    public void The_next_family_is_asked_for_microphone_and_camera_itself_and_one_that_comes_back_is_not()
    {
        Register();
        var (email, password) = (Family.UserData.Username, Family.UserData.Password);
        MicPermissionHandler.HasUserAuthorization = true;
        Webcam.Permission = Permission.Granted;

        ProfileHandlingBackendMethods.ForgetLogin();
        Register(email: "ole@example.org");
        Assert.False(MicPermissionHandler.HasUserAuthorization);
        Assert.Equal(Permission.NotAsked, Webcam.Permission);

        ProfileHandlingBackendMethods.ForgetLogin();
        Finish(Manager.Login(email, password));
        Assert.True(MicPermissionHandler.HasUserAuthorization);
        Assert.Equal(Permission.Granted, Webcam.Permission);
    }

    /// <summary>Starts another server, with what this device's own has, unless that runs.</summary>
    LocalServer Serve(ScratchFolder folder, bool isCopy = true)
    {
        foreach (var file in isCopy ? Directory.GetFiles(Folders.BackEnd) : [])
            File.Copy(file, folder[Path.GetFileName(file)]);
        return Finish(LocalServer.StartAsync(new(folder.Path) { PasswordIterations = 10 }));
    }

    static void Stop(LocalServer server) => Task.Run(() => server.DisposeAsync().AsTask()).Wait();

    /// <summary>From the next start on, the game goes there.</summary>
    void Name(LocalServer server) => Finish(Files.Save(GameSettings.File, $$"""{ "Server": "{{server.Address}}" }"""));

    /// <summary>Both children leave something in records of their own, and in those in which all stand.</summary>
    void Play(params string[] ids)
    {
        var steps = new AnalyticsGameStepTracker();
        foreach (var (index, id) in ids.Index())
        {
            Family.OnSelectChildProfile(index);
            ModuleRegistry.Instance.GetModule<IAudioDataService>().SetMusicVolume(.5f);
            Finish(ProfileSystem.GameDataServices[id].Save("Stars", 7));
            Settings.SetInt($"PouchColor{id}", 1);
            steps._completedStepIds.Add($"Wormy1{id}");
        }
        new StepTrackerSaver().Save(steps);
        Finish(Files.Save(Path.Combine(Folders.Data, "Notes of an earlier version.txt"), ids[0]));
        Finish(Files.Save(Path.Combine(Folders.Settings, "settings.json.damaged"), ids[0]));
    }

    static List<string> Traces(string of) =>
        [
            .. Directory
                .GetFiles(Theatre.Current.Options.StateFolder, "*", SearchOption.AllDirectories)
                .Where(file => file.Contains(of) || File.ReadAllText(file).Contains(of))
                .Select(file => Path.GetFileName(file))
                .Order(),
        ];
}
