using System.Text;
using static Corvanta.Core.Tests.Household;

namespace Corvanta.Core.Tests;

public sealed class UserDataTests : IDisposable
{
    readonly ScratchFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_login_outlasts_a_restart_with_no_secret_in_the_clear()
    {
        using (Start(folder.Path))
        {
            Assert.Equal((false, null, false), (Login.IsLoggedIn, Login.CurrentChild, Files.Exists(UserFile)));
            LogIn("ada", "bo");
            Login.OnCreateNewChildProfile("bo");
            Login.OnSelectChildProfile(1);
        }
        AssertNoSecretInAnyFile();

        using var show = Start(folder.Path);
        var family = Login.UserData;
        Assert.Equal((Password, Session, "Maya"), (family.Password, family.SessionId, family.User?.name));
        Assert.Equal([0, 1], family.AllChildProfiles.Select(child => child.launchKidOnlyScreen));
        Assert.Equal(
            ("ada", $"?session_id={Session}"),
            (Login.CurrentChild?.name, ProfileSystem.SessionHandler?.SessionId)
        );
    }

    [Fact]
    public void Secrets_in_the_file_of_an_earlier_version_move_to_the_protected_store()
    {
        using (new Rehearsal(stateFolder: folder.Path))
            Files.Save(
                UserFile,
                $$$"""{"IsLoggedIn":true,"UserId":"u1","SessionId":"{{{Session}}}","Password":"{{{Password}}}","User":{"password":"{{{Password}}}"}}"""
            );

        Start(folder.Path).Dispose();
        AssertNoSecretInAnyFile();

        using var show = Start(folder.Path);
        Assert.Equal((true, Password, Session), (Login.IsLoggedIn, Login.UserData.Password, Login.UserData.SessionId));
    }

    [Theory]
    [InlineData("Data/LocalStorage/UserData.json", "{ \"IsLoggedIn\": true, \"AllChil")]
    [InlineData("Data/LocalStorage/UserData.json", "{ \"IsLoggedIn\": true, \"AllChildProfiles\": 3 }")]
    [InlineData("Data/LocalStorage/UserData.json", "null")]
    [InlineData("Data/LocalStorage/UserData.json", "")]
    [InlineData("Settings/protected.txt", "AAAA")]
    public void Of_a_damaged_login_the_other_half_keeps_the_family_in(string file, string damage)
    {
        using (Start(folder.Path))
        {
            LogIn("ada");
            Module<IGameDataService>().Save(new Toys());
        }
        File.WriteAllText(folder[file], damage);

        using var show = Start(folder.Path);

        var isRecordWhole = file.EndsWith(".txt");
        Assert.Equal(
            (true, isRecordWhole ? "ada" : null, isRecordWhole ? "" : Password),
            (Login.IsLoggedIn, Login.CurrentChild?.name, Login.UserData.Password)
        );
        Assert.Equal("maya@example.org", Login.UserData.Username);
        Assert.Contains(show.Take(Severity.Warning), line => line.Contains("set aside"));
        Assert.Equal(damage, File.ReadAllText(folder[file + ".damaged"]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Neither_a_logout_nor_a_wipe_leaves_the_secrets_behind(bool wipe)
    {
        using (Start(folder.Path))
        {
            LogIn("ada");
            if (wipe)
                Files.Delete(Folders.Data);
            else
                Login.OnLogout();
        }

        using var show = Start(folder.Path);
        Assert.Equal((false, null), (Login.IsLoggedIn, LoginSecrets.Read()));
        Assert.Empty(Login.UserData.AllChildProfiles);
    }

    [Fact]
    public void Only_a_listed_child_can_be_playing()
    {
        using var show = Start();
        LogIn("ada", "bo");

        Login.OnSelectChildProfile(1);
        var refusal = Assert.Throws<ArgumentException>(() => Login.OnSelectChildProfile(2));

        Assert.Equal(("Incorrect child profile selected", "bo"), (refusal.Message, Login.CurrentChild?.name));
        Assert.Equal("half of bo", Module<IPlatformDataService>().CurrentPlatform);
        List("ada");
        Assert.Null(Login.CurrentChild);
    }

    [Fact]
    public void On_a_full_disk_a_save_is_not_confirmed_and_the_one_before_it_stays()
    {
        using (var show = Start(folder.Path))
        {
            LogIn("ada");
            Assert.True(show.Finish(Login.Saved));
            show.RoomOnDisk = 0;
            List("ada", "bo");
            Assert.False(show.Finish(Login.Saved));
        }

        using var next = Start(folder.Path);
        Assert.Equal("ada", Assert.Single(Login.UserData.AllChildProfiles).name);
    }

    sealed class Toys;

    void AssertNoSecretInAnyFile()
    {
        var files = Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories);
        Assert.Contains(files, file => File.ReadAllText(file).Contains("\"u1\""));
        foreach (var secret in (string[])[Password, Session])
            Assert.DoesNotContain(
                files,
                file => File.ReadAllBytes(file).AsSpan().IndexOf(Encoding.UTF8.GetBytes(secret)) >= 0
            );
    }
}
