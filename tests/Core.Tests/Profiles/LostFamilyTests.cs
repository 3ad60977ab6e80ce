namespace Corvanta.Core.Tests.Profiles;

public sealed class LostFamilyTests : FamilyTest
{
    static string Database => Path.Combine(Folders.BackEnd, "corvanta.db");

    [Theory]
    [InlineData("deleted")]
    [InlineData("emptied")]
    [InlineData("junk")]
    [InlineData("cut short")]
    public void A_server_that_has_lost_its_file_gets_the_family_again_from_this_device(string harm)
    {
        SignUp(4, 6);
        var (ids, parent) = (Children.ConvertAll(child => child.profID), Family.UserData.UserId);
        Finish(ProfileSystem.GameDataServices[ids[1]].Save("Stars", 7));
        Game.Restart();
        Harm(harm);
        File.Delete(Database + ".accounts");
        Start();

        Finish(Manager.RefreshChildren(() => false));

        Assert.Equal(parent, Family.UserData.UserId);
        Assert.Equal(ids, Children.Select(child => child.profID));
        Assert.Equal([Trouble.LostAccount], ParentNotices.Told);
        Assert.Equal(harm is "junk" or "cut short", File.Exists(Database + ".damaged"));
        // Another device would find everything there.
        Files.Delete(Path.Combine(Folders.Data, "GameData"));
        Restart();
        Assert.True(LogInAgain().Status);
        Assert.Equal(7, ProfileSystem.GetGameDataForKey<int>(ids[1], "Stars")!.Obj);
        Assert.Equal((6, "Ada"), (Children[1].age, Children[1].name));
    }

    [Theory]
    [InlineData("deleted")]
    [InlineData("junk")]
    public void A_family_that_has_logged_out_finds_its_children_again_though_the_server_has_lost_its_file(string harm)
    {
        SignUp(4, 6);
        var (ids, address, password) = (
            Children.ConvertAll(child => child.profID),
            Family.UserData.Username,
            Family.UserData.Password
        );
        Finish(ProfileSystem.GameDataServices[ids[1]].Save("Stars", 7));
        ProfileHandlingBackendMethods.ForgetLogin();
        Game.Restart();
        Harm(harm);
        Start();

        Assert.True(Finish(Manager.Login(address, password)).Status);

        Assert.Equal(ids, Children.Select(child => child.profID));
        Assert.Equal(7, ProfileSystem.GetGameDataForKey<int>(ids[1], "Stars")!.Obj);
        Assert.Empty(ParentNotices.Told);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_child_who_is_newer_than_the_spare_file_comes_back_beside_its_sister(bool isShared)
    {
        SignUp(4);
        Restart();
        Assert.True(Finish(Manager.CreateChild("Bo", 5, 20, 1)).Status);
        // As a pulled plug leaves them.
        var (bytes, spare) = (File.ReadAllBytes(Database), File.ReadAllBytes(Database + ".accounts"));
        Game.Restart();
        var page = bytes.AsSpan().IndexOf("Dovodizudud"u8) / 4096 * 4096;
        bytes.AsSpan(page, 4096).Clear();
        File.WriteAllBytes(Database, bytes);
        File.WriteAllBytes(Database + ".accounts", spare);
        Start();
        if (isShared)
            GameSettings.Current = GameSettings.Current with { LetterFolder = "" };

        Finish(Manager.RefreshChildren(() => false));

        Assert.Equal([4, 5], Children.Select(child => child.age));
    }

    [Fact]
    public void A_child_whose_deletion_did_not_reach_the_server_comes_back_with_its_brother()
    {
        SignUp(4, 6);
        var ids = Children.ConvertAll(child => child.profID);
        Wire.Spoil("deleteChildProfile", Wire.NoAnswer);
        Assert.False(Finish(Manager.DeleteProfile(0)).Status);
        Finish(Manager.RefreshChildren(() => false));
        Game.Restart();
        Harm("deleted");
        File.Delete(Database + ".accounts");
        Start();

        Finish(Manager.RefreshChildren(() => false));

        Assert.Equal(ids, Children.Select(child => child.profID));
    }

    [Fact]
    public void Another_server_gets_an_account_again_only_if_the_parent_says_so()
    {
        SignUp(4);
        var password = Family.UserData.Password;
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        StartUp.ForgetInside!([Family.UserData.UserId]);

        Finish((Task<IServerApiResponse>)ProfileSystem.GetChildProfiles());
        Assert.True(SessionWeb.IsFamilyLost);
        Assert.Equal([Trouble.UnknownFamily], ParentNotices.Told);

        Assert.Null(Finish(SessionWeb.LogInAgain(password, isLost: true)));
        Finish(Manager.RefreshChildren(() => false));
        Assert.Single(Children);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_family_that_signs_up_again_where_it_was_lost_finds_its_children_there_if_none_was_deleted(
        bool isDeleted
    )
    {
        SignUp(4);
        var (id, address) = (Children[0].profID, Family.UserData.Username);
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        if (isDeleted)
            Finish(ProfileHandlingBackendMethods.PostInSession("users/deleteAccount", ("email", address)));
        else
            StartUp.ForgetInside!([Family.UserData.UserId]);
        Finish((Task<IServerApiResponse>)ProfileSystem.GetChildProfiles());
        ProfileHandlingBackendMethods.ForgetLogin();
        Wire.Spoil("createChildProfile", Wire.NoAnswer);
        // As a tablet writes the first letter.
        address = char.ToUpperInvariant(address[0]) + address[1..];
        Assert.False(Register(email: address).Status);
        Wire.Mend();
        Wire.Spoil("farewells", Wire.NoAnswer);

        Assert.True(Register(email: address).Status);
        Wire.Mend();
        Finish(Manager.RefreshChildren(() => false));

        Assert.Equal(!isDeleted, Children.Exists(child => child.profID == id));
        Assert.Equal(isDeleted ? 1 : 2, Children.Count);
    }

    /// <summary>They lie in a folder of the parent's id, which is another one then.</summary>
    [Fact]
    public void Children_who_come_along_to_a_new_account_bring_their_photos_and_paintings_and_nobody_elses()
    {
        SignUp(5);
        var neighbours = Paint();
        ProfileHandlingBackendMethods.ForgetLogin();
        SignUp(4, 6);
        var id = Children[1].profID;
        Paint();
        var photo = Avatars.GetPhotoForChildIndex(1)!.ToPng();

        SignUpAnew();

        Assert.Equal(photo, Avatars.GetPhotoForChildIndex(Children.FindIndex(child => child.profID == id))!.ToPng());
        Assert.Equal("Painted", Files.ReadText(Painting));
        Assert.True(Finish(Farewell.ToFamily()).Succeeded);
        ProfileHandlingBackendMethods.ForgetLogin();
        Finish(Farewell.Finish());
        Assert.Equal([neighbours], Directory.GetFiles(Folders.Data, "3.png", SearchOption.AllDirectories));
    }

    [Fact]
    public void Whoever_takes_the_former_address_of_a_family_that_has_come_back_gets_nobody_and_nothing_of_it()
    {
        SignUp(4);
        var (child, address) = (Children[0], Family.UserData.Username);
        Paint();
        SignUpAnew();
        Assert.True(Finish(ProfileHandlingBackendMethods.ReplaceNameAndEmailInServer("Sam", Email)).Succeeded);
        ProfileHandlingBackendMethods.ForgetLogin();
        Assert.Empty(Family.ChildrenOf(address));
        // Another device has not seen them come back.
        ProtectedStore.SetText($"ChildAway {address} {child.profID}", GeneralJson.Write(child));

        Assert.True(Register(email: address).Status);

        Assert.NotEqual(child.profID, Assert.Single(Children).profID);
        Assert.False(Files.Exists(Painting));
    }

    [Fact]
    public void A_family_whose_address_another_device_has_corrected_is_the_same_as_before()
    {
        SignUp(4);
        var (id, old) = (Children[0].profID, Family.UserData.Username);
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        Assert.True(Finish(ProfileHandlingBackendMethods.ReplaceNameAndEmailInServer("Sam", Email)).Succeeded);
        Family.UserData.Username = old;

        Assert.True(Finish(Manager.CreateChild("Bo", 5, 20, 1)).Status);
        Clock.Skip(TimeSpan.FromDays(31));
        Finish(Manager.RefreshChildren(() => false));

        Assert.Empty(ParentNotices.Told);
        Assert.Equal((id, 2, Email), (Children[0].profID, Children.Count, Family.UserData.Username));
        Family.UserData.Username = old;
        Assert.True(Finish(ProfileHandlingBackendMethods.ChangePassword()).Succeeded);
        Assert.True(Finish(Farewell.ToFamily()).Succeeded);
    }

    [Fact]
    public void A_server_that_was_put_back_to_an_older_copy_hears_what_the_child_has_reached_since()
    {
        SignUp(4);
        var id = Children[0].profID;
        Reach(level: 3, stars: 7);
        Game.Restart();
        var copy = File.ReadAllBytes(Database);
        Start();
        Reach(level: 5, stars: 9);
        // No session of the copy's is good any more.
        Game.Restart(TimeSpan.FromDays(31));
        File.WriteAllBytes(Database, copy);
        Start();

        // It was out of reach for a while.
        Finish(ProfileSystem.GameDataServices[id].Save("Moons", 1));
        Finish(Manager.RefreshChildren(() => false));
        Files.Delete(Path.Combine(Folders.Data, "GameData"));
        Restart();
        LogInAgain();

        Assert.Equal((5, 5), (Children[0].level, Children[0].progression_level));
        Assert.Equal(9, ProfileSystem.GetGameDataForKey<int>(id, "Stars")!.Obj);

        void Reach(int level, int stars)
        {
            Game.Show.Finish(ChildProgress.Raise(id, "level", level));
            Finish(
                ProfileHandlingBackendMethods.PostInSession(
                    "users/editChildProfile",
                    ("profID", id),
                    ("progression_level", $"{level}")
                )
            );
            Finish(ProfileSystem.GameDataServices[id].Save("Stars", stars));
            Finish(Manager.RefreshChildren(() => false));
        }
    }

    /// <summary>Its sessions are still good: no device has to log in again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_server_that_was_put_back_has_again_who_has_come_since_and_nobody_who_has_left(bool hasLoggedOut)
    {
        SignUp(4, 5, 6, 4, 5, 6, 4, 5);
        var (leaving, login) = (Children[0].profID, (Family.UserData.Username, Family.UserData.Password));
        Game.Restart();
        var copy = File.ReadAllBytes(Database);
        Start();
        Assert.True(Finish(Manager.DeleteProfile(0)).Status);
        Assert.True(Finish(Manager.CreateChild("Bo", 5, 20, 1)).Status);
        var ids = Children.ConvertAll(child => child.profID);
        Finish(ProfileSystem.GameDataServices[ids[^1]].Save("Stars", 7));
        if (hasLoggedOut)
            ProfileHandlingBackendMethods.ForgetLogin();
        Game.Restart();
        File.WriteAllBytes(Database, copy);
        Start();

        if (hasLoggedOut)
            Assert.True(Finish(Manager.Login(login.Username, login.Password)).Status);
        else
            Finish(Manager.RefreshChildren(() => false));

        Assert.Equal(ids, Children.Select(child => child.profID));
        // Another device would find the same.
        Files.Delete(Folders.Data);
        Restart();
        Finish(Manager.Login(login.Username, login.Password));
        Assert.Equal(ids, Children.Select(child => child.profID));
        Assert.DoesNotContain(leaving, Children.Select(child => child.profID));
        Assert.Equal(7, ProfileSystem.GetGameDataForKey<int>(ids[^1], "Stars")!.Obj);
    }

    [Fact]
    public void A_family_that_was_deleted_by_mistake_and_is_there_again_is_not_deleted_by_a_device_that_had_heard_of_it()
    {
        SignUp(4);
        Game.Restart();
        var copy = File.ReadAllBytes(Database);
        Start();
        Finish(ProfileHandlingBackendMethods.PostInSession("users/deleteAccount", ("email", Family.UserData.Username)));
        Finish(Farewell.Finish());
        Assert.True(Farewell.IsUnderWay);
        Game.Restart();
        File.WriteAllBytes(Database, copy);
        Start();

        Finish(Farewell.Finish());

        Assert.True(LogInAgain().Status);
        Assert.Single(Children);
    }

    /// <summary>At the server, which has lost the family.</summary>
    void SignUpAnew()
    {
        var address = Family.UserData.Username;
        GameSettings.Current = GameSettings.Current with { LetterFolder = "" };
        StartUp.ForgetInside!([Family.UserData.UserId]);
        Finish((Task<IServerApiResponse>)ProfileSystem.GetChildProfiles());
        ProfileHandlingBackendMethods.ForgetLogin();
        Assert.True(Register(email: address).Status);
    }

    static string Painting => Path.Combine(Folders.Data, Constants.USER_FOLDER_NAME, "ArtApp", "Animals", "3.png");

    /// <summary>The last child has a photo, too. Answers where the painting lies.</summary>
    string Paint()
    {
        using var face = new Texture(1, 1);
        Finish(ProfileHandlingBackendMethods.SaveNewProfilePic(Children[^1].profID, face.ToPng()));
        Finish(Files.Save(Painting, "Painted"));
        return Painting;
    }

    static void Harm(string harm)
    {
        var bytes = File.ReadAllBytes(Database);
        File.Delete(Database);
        if (harm == "emptied")
            File.WriteAllBytes(Database, []);
        else if (harm == "junk")
            File.WriteAllBytes(Database, [.. Enumerable.Repeat((byte)'#', bytes.Length)]);
        else if (harm == "cut short")
            File.WriteAllBytes(Database, bytes[..(bytes.Length * 2 / 3)]);
    }
}
