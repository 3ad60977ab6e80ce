namespace Corvanta.Origins.Tests.Children;

public sealed class OtherDeviceTests : ClassicTest
{
    static IProfileManager Manager => ModuleRegistry.Instance.GetModule<IProfileManager>();

    [Fact]
    public void Trips_from_another_device_stay_when_a_sibling_was_added_here()
    {
        LoadChild();
        DataSystem.AddChildTravel("Canada", "Brazil");
        Game.Show.Step(10);
        Post(
            "users/saveGameData",
            WebBody.Json(
                GeneralJson.Write(
                    new
                    {
                        ProfileId = Child.profID,
                        Data = new
                        {
                            Key = nameof(Data.ChildTravels),
                            Value = GeneralJson.Write(
                                new Data.ChildTravels
                                {
                                    Travel = [new("Brazil", "Mexico", "Brazil"), new("Canada", "Brazil", "")],
                                }
                            ),
                        },
                    }
                )
            )
        );

        Game.Show.Finish(Manager.CreateChild("Noor", 3, 30, 4));
        DataSystem.AddChildTravel("Mexico", "India");

        Assert.Equal(["India", "Mexico", "Brazil"], DataSystem.Travels.Select(trip => trip.to));
    }

    [Fact]
    public void A_device_that_was_left_running_takes_back_no_level_of_another_one()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Step(10);
        Edit(("progression_level", "7"), ("level", "8"), ("world_level", "3"));

        // All this is older than what the other device has reached.
        Progression.RecordActivity("minigames", "GameWormy");
        DataSystem.OriginsGradeUp();
        Rewards.Locations.TrySetLocationRewardLevel(1);
        Game.Show.Finish(Manager.EditChildProfile(0, "Milo", 5, 30, 1));
        Game.Show.Step(10);
        MoveToDevice("another");

        Assert.Equal("Milo", Child.name);
        Assert.Equal((7, 8, 3), (Progression.CurrentLevel, Child.level, Rewards.Locations.LocationRewardLevel));
    }

    [Fact]
    public void A_story_that_has_begun_anew_does_so_on_every_device()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Step(10);
        Edit(("progression_level", "24"));
        LoadAnew();
        Assert.True(Progression.HasFinishedAllLevels);

        Wire.Spoil("", Wire.NoAnswer);
        Progression.FreshStart();
        Progression.SetStarted();
        Game.Show.Step(10);
        Wire.Mend();
        LoadAnew();
        Assert.Equal((true, 0), (Progression.IsStarted, Progression.CurrentLevel));
        MoveToDevice("another");

        Assert.Equal((true, 0), (Progression.IsStarted, Progression.CurrentLevel));
        // What the levels have opened stays open.
        Assert.Equal(int.MaxValue, Rewards.LevelReached);
    }

    [Fact]
    public void A_level_of_a_day_without_a_server_is_told_even_if_the_child_has_come_back_meanwhile()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Show.Step(10);
        Wire.Spoil("", Wire.NoAnswer);
        for (var game = 0; Progression.CurrentLevel == 0; game++)
        {
            Progression.RecordActivity("minigames", $"Game{game}");
            Progression.EventCheck();
        }
        Game.Show.Step(10);
        LoadChild();
        Game.Show.Step(10);
        Wire.Mend();
        LoadAnew();

        Assert.Equal(1, Progression.CurrentLevel);
    }

    [Fact]
    public void A_game_is_as_hard_on_another_device_even_if_the_server_was_silent_when_it_became_so()
    {
        LoadChild();
        DataSystem.SetCurrentGameData("GameDivAdo");
        DataSystem.SaveGameSession();
        Wire.Spoil("", Wire.NoAnswer);
        DataSystem.OriginsGradeUp();
        Game.Show.Step(10);
        Wire.Mend();
        LoadAnew();
        MoveToDevice("another");

        Assert.Equal(2, DataSystem.LoadCurrentGameData("GameDivAdo").CurrentGrade);
        Assert.Equal(1, DataSystem.LoadCurrentGameData("GameDuzOzo").CurrentGrade);
    }

    void LoadAnew()
    {
        Game.Show.Finish(Manager.Login(Family.UserData.Username, Family.UserData.Password));
        LoadChild();
        Game.Show.Step(10);
    }

    void Edit(params (string, string)[] fields) =>
        Post("users/editChildProfile", WebBody.Form([("profID", Child.profID), .. fields]));

    void Post(string path, WebBody body)
    {
        Clock.Skip(TimeSpan.FromMinutes(1));
        var address = $"{GameSettings.Current.Server}{path}{SessionWeb.Query}";
        Assert.True(Game.Show.Finish(Web.Post(address, body)).Succeeded);
    }
}
