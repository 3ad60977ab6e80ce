using Mirolune.ProfileSystem.GameDataService;
using Zadarid.GameData.EyeRobot;

namespace Corvanta.Core.Tests.Profiles;

public sealed class GameDataTests : FamilyTest
{
    public GameDataTests() => SignUp(4, 6);

    static string Mila => Children[0].profID;

    static string Folder => Path.Combine(Folders.Data, "GameData", Mila);

    [Fact]
    public void A_new_device_gets_each_childs_own_records()
    {
        Save("Stars", 3);
        Finish(ProfileSystem.GameDataServices[Children[1].profID].Save("Stars", new Stars(9)));

        MoveToNewDevice();

        Assert.Equal(3, Read("Stars"));
        Assert.Equal(9, Finish(ProfileSystem.GetGameDataForKeyAsync<Stars>(Children[1].profID, "Stars"))!.Obj!.Count);
        Assert.Null(Read("Moons"));
        Assert.Null(ProfileSystem.GetGameDataForKey<Stars>("a stranger", "Stars"));
    }

    [Fact]
    public void A_record_in_memory_gives_way_to_what_another_device_has_saved_since()
    {
        var records = ModuleRegistry.Instance.GetModule<Services.GameData.IGameDataService>();
        Assert.True(records.GetGameData<EyeRobotData>().Status);
        SaveElsewhere(nameof(EyeRobotData), new EyeRobotData { Status = false });

        Finish(Manager.CreateChild("Noor", 3, 30, 4));

        Assert.False(records.GetGameData<EyeRobotData>().Status);
    }

    [Fact]
    public void A_record_saved_offline_is_never_rolled_back_and_is_sent_later()
    {
        Save("Stars", 1);
        Wire.Spoil("", Wire.NoAnswer);
        Assert.False(Save("Stars", 2).Status);
        Restart();
        SaveElsewhere("Moons", new Stars(7));

        Wire.Spoil("saveGameData", "507");
        LogInAgain();
        Assert.Equal((2, 7), (Read("Stars"), Read("Moons")));

        Wire.Mend();
        LogInAgain();
        MoveToNewDevice();
        Assert.Equal(2, Read("Stars"));
    }

    [Fact]
    public void The_next_save_takes_along_what_was_missed_once_and_a_refused_record_holds_up_no_other()
    {
        Wire.Spoil("", Wire.NoAnswer);
        Finish(ProfileSystem.GameDataServices[Mila].Save("TooLarge", new string('x', 1 << 20)));
        Save("Stars", 2);
        Wire.Mend();

        Assert.True(Save("Moons", 1).Status);
        var sent = Wire.To("saveGameData").Count(call => call.Body.Contains("Stars"));
        Save("Moons", 2);

        Assert.Equal(sent, Wire.To("saveGameData").Count(call => call.Body.Contains("Stars")));
        MoveToNewDevice();
        Assert.Equal((2, 2), (Read("Stars"), Read("Moons")));
    }

    /// <summary>Who has heard only that they have left the pouch would miss them.</summary>
    [Fact]
    public void The_server_hears_first_that_bots_have_come_home()
    {
        string[] keys = ["CollectedScatterbotsData", "PouchData"];
        foreach (var pair in new[] { ["Moons", "Stars"], keys })
        {
            Wire.Spoil("", Wire.NoAnswer);
            Array.ForEach(pair, key => Save(key, 1));
            Wire.Mend();
            LogInAgain();
        }

        var sent = Wire.To("saveGameData").TakeLast(2).Select(call => Array.FindIndex(keys, call.Body.Contains));
        Assert.Equal([0, 1], sent);
    }

    [Fact]
    public void Of_quick_saves_the_last_one_stays_on_both_sides_even_during_a_fetch()
    {
        SaveElsewhere("Stars", new Stars(-1));
        // With a device's clock far behind, the server's copy always looks the newer one.
        Clock.Skip(TimeSpan.FromDays(-1));
        for (var count = 1; count <= 30; count++)
        {
            if (count % 4 == 0)
                ProfileSystem.GameDataServices[Mila].Initialize().Forget();
            ProfileSystem.SaveGameDataForKey(Mila, "Stars", new Stars(count)).Forget();
            Game.Show.Step(count % 3);
            Assert.Equal(count, Read("Stars"));
        }
        Game.Show.Play(2);

        Assert.Equal(30, Read("Stars"));
        MoveToNewDevice();
        Assert.Equal(30, Read("Stars"));
    }

    /// <summary>Both sides' copies are from a game that did not count deeds yet. It notes what it still owes the server.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_done_since_the_server_last_heard_outlasts_its_copy_from_before_an_update(bool isOwed)
    {
        SaveElsewhere("Stars", new Stars(1));
        LogInAgain();
        Wire.Spoil("", Wire.NoAnswer);
        if (isOwed)
        {
            File.WriteAllText(Path.Combine(Folder, "Stars.json"), GeneralJson.Write(new Stars(5)));
            File.WriteAllText(Path.Combine(Folder, "UnsentRecords.json"), """["Stars"]""");
        }
        else
            Save("Stars", 5);
        Restart();

        LogInAgain();
        Assert.Equal(5, Read("Stars"));
        SaveElsewhere("Stars", new Stars(6));
        LogInAgain();

        Assert.Equal(6, Read("Stars"));
    }

    /// <summary>The note of a game that was left is deleted as soon as it has been read.</summary>
    [Fact]
    public void What_was_emptied_and_deleted_while_the_server_was_away_does_not_come_back()
    {
        Save("Stars", 5);
        Wire.Spoil("", Wire.NoAnswer);
        Save("Stars", 0);
        Files.Delete(Path.Combine(Folder, "Stars.json"));
        Wire.Mend();

        LogInAgain();

        Assert.Equal(0, Read("Stars"));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 5)]
    public void Of_two_copies_the_one_with_more_deeds_stays_whatever_the_clocks_say(int deeds, int stars)
    {
        Save("Moons", 8);
        Save("Stars", 2);
        Save("Stars", 1);

        Serve($$"""{"Count":5,"Deeds":{{deeds}}}""", "Stars");

        Assert.Equal((stars, 8), (Read("Stars"), Read("Moons")));
    }

    [Fact]
    public void Keys_from_the_server_neither_leave_the_folder_nor_touch_its_own_files()
    {
        var outside = Path.Combine(Folders.Settings, "Out");

        Serve(
            GeneralJson.Write(new Stars(5)),
            "../Out",
            "..\\Out",
            outside,
            "..",
            "",
            "lastupdateddata",
            "SentRecords",
            "Stars"
        );

        var written = Directory
            .GetFiles(Path.GetDirectoryName(Folders.Data)!, "*.json", SearchOption.AllDirectories)
            .Where(file => File.ReadAllText(file) == GeneralJson.Write(new Stars(5)));
        Assert.Equal([Path.Combine(Folder, "Stars.json")], written);
    }

    [Fact]
    public void A_record_that_does_not_reach_the_disk_is_not_sent()
    {
        Save("Stars", 1);
        Game.Show.RoomOnDisk = 0;
        Assert.False(Save("Stars", 2).Status);
        Game.Show.RoomOnDisk = null;

        LogInAgain();
        MoveToNewDevice();

        Assert.Equal(1, Read("Stars"));
    }

    static int? Read(string key) => ProfileSystem.GetGameDataForKey<Stars>(Mila, key)!.Obj?.Count;

    GameDataServiceResponse Save(string key, int count) =>
        Finish(ProfileSystem.GameDataServices[Mila].Save(key, new Stars(count)));

    void SaveElsewhere<T>(string key, T record)
    {
        Clock.Skip(TimeSpan.FromMinutes(1));
        var request = new SaveGameDataRequest(null, Mila, new(key, GeneralJson.Write(record)));
        var address = $"{GameSettings.Current.Server}users/saveGameData{SessionWeb.Query}";
        Assert.True(Finish(Web.Post(address, WebBody.Json(GeneralJson.Write(request)))).Succeeded);
    }

    void Serve(string record, params string[] keys)
    {
        var records = keys.Select(key => new DataEntry(key, record));
        Wire.Spoil("getGameData", GeneralJson.Write(new { Data = new { Data = records } }));
        Assert.True(Finish(ProfileSystem.GameDataServices[Mila].Initialize()).Status);
    }

    void MoveToNewDevice()
    {
        Files.Delete(Path.Combine(Folders.Data, "GameData"));
        Restart();
        LogInAgain();
    }

    sealed record Stars(int Count);
}
