using Corvanta.AnalyticsSystem.Zadarid;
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
