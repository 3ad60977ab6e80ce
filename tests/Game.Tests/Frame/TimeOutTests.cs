using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Homeroom.Rurizu;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Accounts.Tests.AtTheTrain;

namespace Corvanta.Game.Tests;

public sealed class TimeOutTests : IDisposable
{
    const string Bedroom = HomeRoomTimeOutHandler.SceneName;
    const string Locked = TImeOutLockedScreen.SceneName;

    readonly GameRehearsal game = GameRehearsal.WithFamily(4, 6);

    public TimeOutTests()
    {
        for (var child = 0; child < Family.UserData.AllChildProfiles.Count; child++)
        {
            Family.UserData.AllChildProfiles[child].launchKidOnlyScreen = 0;
            Allow(child, minutes: 1);
            Family.OnSelectChildProfile(child);
            Show.Finish(new NeedsHandOverAttribute().Prepare(""));
            DataSystem.InitUser();
            OriginsTransitions.EnsureOpeningExperienceIsComplete();
        }
        Family.OnChildDataUpdated();
    }

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    Rehearsal Show => game.Show;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Play_ends_at_the_parents_minute_once_a_day_and_for_that_child_only()
    {
        var start = Clock.Time;
        Assert.Equal("FrontDoor", Choose(0));
        Show.PlayUntil(() => TimeOut.timeOutObj != null, atMost: 70);
        Assert.InRange(Clock.Time - start, 60, 60.5);
        Assert.Equal("FrontDoor", Settings.GetText(TimeOut.CURRENT_SCENE_FLOW));
        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom));
        Show.PlayUntil(() => Scenes.IsLoaded(Selection));

        Assert.Equal(Locked, Choose(0));
        Show.LetPlay(Temper.Quiet);
        Show.PlayUntil(() => Scenes.IsLoaded(Selection));
        Assert.Equal("FrontDoor", Choose(1));
        Show.Play(30);
        Input.Feed(new FocusChange(false));
        Show.Play(90);
        Assert.Null(TimeOut.timeOutObj);

        game.Restart(later: TimeSpan.FromHours(3)).Start();
        Assert.Equal(Locked, Choose(0));
        Assert.Equal("FrontDoor", Choose(1));
        Assert.InRange(Countdown.instance!.timeLeft, 30, 40);

        // It is late enough for a new day, or the computer has forgotten what time it is.
        foreach (var hours in (int[])[14, -14])
        {
            game.Restart(later: TimeSpan.FromHours(hours)).Start();
            Assert.Equal("FrontDoor", Choose(0));
            Show.PlayUntil(() => Scenes.IsLoaded(Selection), atMost: 200);
            Assert.Equal(Locked, Choose(0));
        }
    }

    [Fact]
    public void Neither_a_game_nor_a_busy_room_is_interrupted_and_the_time_is_saved_meanwhile()
    {
        Choose(0);
        Show.Write("Endless game", () => { });
        Show.Open("Endless game");
        Show.Play(70);
        Assert.InRange(Settings.GetNumber($"TimeLeft{Family.CurrentChild!.profID}"), 60, 61);

        Show.Write("Guide", () => new StageObject("Guide").Add(new BusyHost()));
        Scenes.Load("FrontDoor");
        Show.Open("Guide", LoadMode.Additive);
        Show.Play(5);
        Assert.Null(TimeOut.timeOutObj);

        Find.First<BusyHost>()!.TimeOutCanBeShown = true;
        Show.PlayUntil(() => TimeOut.timeOutObj != null, atMost: 1);
    }

    [Fact]
    public void Time_at_the_selection_does_not_count_and_more_minutes_end_with_another_evening()
    {
        Choose(0);
        Show.PlayUntil(() => Scenes.IsLoaded(Selection), atMost: 130);
        Show.Play(130);

        Allow(0, minutes: 3);

        Assert.Equal("FrontDoor", Choose(0));
        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom), atMost: 130);
    }

    /// <summary>Its parents may read its learning plan as soon as it sleeps.</summary>
    [Fact]
    public void On_the_same_evening_the_server_hears_how_far_the_child_has_come()
    {
        var wire = Wire.Lay();
        Choose(0);
        Show.Play(30);
        DataSystem.SetCurriculumIndex(600);

        Show.PlayUntil(() => TimeOut.timeOutObj != null, atMost: 40);
        Show.Play(1);

        Assert.Contains("\"CurrentIndex\":600", wire.To("vadavizezas/progress")[^1].Body);
    }

    /// <summary>The parent has closed the window in the middle of a game, say.</summary>
    [Theory]
    [InlineData(40)]
    [InlineData(70)]
    public void Who_comes_in_with_its_time_as_good_as_used_up_has_its_evening_before_anybody_invites_it(float played)
    {
        Choose(0);
        Show.Write("Endless game", () => { });
        Show.Open("Endless game");
        Show.Play(played);

        Assert.Equal(Bedroom, Choose(0));
        Assert.True(Countdown.IsInBed(Family.UserData.AllChildProfiles[0]));
        Assert.Equal(Locked, Choose(0));
    }

    [Fact]
    public void Who_comes_home_late_is_called_to_no_other_trip()
    {
        Choose(0);
        Show.Write("Endless game", () => { });
        Show.Open("Endless game");
        Show.Play(70);
        var before = Show.Lines.Count;

        game.Open("HomeRoom Return");
        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom), atMost: 90);

        Assert.Contains(Show.Lines.Skip(before), line => line.Text.Contains("Play time is over"));
        Assert.DoesNotContain(
            Show.Lines.Skip(before),
            line => line.Text.Contains("Robin:") && line.Text.Contains("door")
        );
    }

    [Fact]
    public void The_first_day_goes_on_beyond_the_limit_and_ends_with_an_evening_in_place_of_another_trip()
    {
        VadavizezasProgressionDataUtility.Save(new OpeningExperienceSaveData());
        // The evening before, its father had a look.
        Assert.StartsWith("OE_", Choose(1));
        game.Restart(later: TimeSpan.FromDays(1)).Start();
        Assert.StartsWith("OE_", Choose(1));
        Show.Play(70);

        Assert.StartsWith("OE_", Choose(1));
        Show.Open(Selection);
        Assert.False(Countdown.IsInBed(Family.UserData.AllChildProfiles[1]));

        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.HRWrapUpSequence);
        Assert.Equal(OEDataUtility.OE_HOMEROOMWRAPUP, Choose(1));
        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom), atMost: 90);
        Show.PlayUntil(() => Scenes.IsLoaded(Selection), atMost: 120);
        Assert.True(Countdown.IsInBed(Family.UserData.AllChildProfiles[1]));
    }

    [Fact]
    public void On_its_second_day_a_new_child_plays_no_longer_than_its_parent_wants_and_then_goes_on_where_it_was()
    {
        VadavizezasProgressionDataUtility.Save(new OpeningExperienceSaveData());
        Assert.StartsWith("OE_", Choose(1));
        OEDataUtility.SetCheckpoint(OEDataUtility.CollectionOf(0) + 1);
        game.Restart(later: TimeSpan.FromDays(1)).Start();

        Assert.Equal(OEDataUtility.OE_MISSIONAREA_2, Choose(1));
        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom), atMost: 60);
        Show.Play(40);
        Assert.Equal(Locked, Choose(1));

        game.Restart(later: TimeSpan.FromDays(1)).Start();
        Assert.Equal(OEDataUtility.OE_MISSIONAREA_2, Choose(1));
    }

    [Fact]
    public void Once_good_night_is_certain_the_turn_of_the_day_changes_nothing()
    {
        VadavizezasProgressionDataUtility.Save(new OpeningExperienceSaveData());
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.HRWrapUpSequence);
        Choose(1);
        Show.PlayUntil(() => Find.Named("Level up") != null);
        Countdown.instance!.ResetCountDown();

        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom), atMost: 30);
    }

    [Fact]
    public void Nobody_invites_a_child_to_what_there_is_no_time_for()
    {
        Allow(0, minutes: 3);
        Choose(0);
        game.Open("HomeRoom");
        var (said, spokeAt) = (0, 0d);
        Show.PlayUntil(
            () =>
            {
                if (Show.Lines.Count(line => line.Text.Contains("Robin:")) is var now && now > said)
                    (said, spokeAt) = (now, Clock.Time);
                return TimeOut.timeOutObj != null;
            },
            atMost: 200
        );

        Assert.NotEqual(0, said);
        Assert.InRange(Clock.Time - spokeAt, 55, 200);
    }

    [Fact]
    public void A_bot_that_waits_for_the_child_to_choose_a_game_calls_nobody_at_bedtime()
    {
        Choose(0);
        game.Open("MissionArea");
        Show.LetPlay(Temper.Clever, until: () => STBState.Instance.OptionCount > 0 && InputController.InputAvailable);
        Show.Play(6);
        var before = Show.Lines.Count;

        TimeOut.EndTheDay();
        Show.PlayUntil(() => Scenes.IsLoaded(Bedroom));

        Assert.DoesNotContain(Show.Lines.Skip(before), line => line.Text.Contains("Bots:"));
    }

    [Fact]
    public void Rurizu_hides_from_no_child_whose_time_is_over()
    {
        Choose(0);
        AtHome.Tune(settings => settings with { PercentChanceOfRurizuEvent = 100 });
        game.Open("HomeRoom");

        Show.PlayUntil(() => TimeOut.timeOutObj != null, atMost: 90);

        Assert.Equal(RurizuEventType.None, Find.First<RurizuEventHandler>()!.Hiding);
    }

    [Fact]
    public void Who_taps_the_door_of_its_first_homecoming_late_has_its_evening_there()
    {
        VadavizezasProgressionDataUtility.Save(new OpeningExperienceSaveData());
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.HRWrapUpSequence);
        // Before that, the server would have heard that its first day is over.
        Allow(1, minutes: 2.2f);
        Choose(1);
        Show.Play(108);

        new Finger(Show).Tap(Find.First<Doorway>()!.Object);
        Show.PlayUntil(() => TimeOut.timeOutObj != null, atMost: 10);

        Assert.Equal(OEDataUtility.OE_HOMEROOMWRAPUP, Settings.GetText(TimeOut.CURRENT_SCENE_FLOW));
    }

    [Fact]
    public void Who_closes_the_lid_at_bedtime_has_a_new_day_when_it_opens()
    {
        game.Open(Bedroom);
        Show.Play(5);

        Clock.Skip(TimeSpan.FromHours(24));

        Show.PlayUntil(() => Scenes.IsLoaded(Selection), atMost: 10);
    }

    [Theory]
    [InlineData(13, 0)]
    [InlineData(3, 30)]
    public void Each_bot_is_tucked_in_once_and_Pellix_does_the_rest_after_half_a_quiet_minute(int bots, float patience)
    {
        game.Open(Bedroom);
        Show.PlayUntil(() => InputController.InputAvailable);
        var (all, finger) = (Find.All<BotTucking>(), new Finger(Show));

        foreach (var bot in all.Take(bots))
        {
            Show.Play(3);
            Show.PlayUntil(() => Picking.Front(FaceOf(bot))?.Object.IsWithin(bot.Object) == true);
            finger.Tap(FaceOf(bot));
            finger.Tap(FaceOf(bot));
        }

        Assert.Equal((bots, bots), (HomeRoomTimeOutHandler.NO_OF_BOT_TAPPED, all.Count(bot => bot.IsAsleep)));
        Assert.Equal(patience, Show.PlayUntil(() => !InputController.InputAvailable) / 60f, 0.1f);
        Show.PlayUntil(() => Scenes.IsLoaded(Selection));
        Assert.All(all, bot => Assert.True(bot.IsAsleep));
    }

    [Fact]
    public void Music_that_a_child_has_switched_off_is_off_for_its_own_visit_only()
    {
        Choose(0);
        Settings.SetInt(PauseMenuController.GetChildSpecificPref(PauseMenuController.BGMPref), 0);
        Choose(0);
        Assert.Equal(Mixer.Silence, Mixer.Get("BGM_Volume"));

        Show.PlayUntil(() => Scenes.IsLoaded(Selection), atMost: 130);

        Assert.Equal(0, Mixer.Get("BGM_Volume"));
    }

    // As a parent does, or the server would bring the old minutes back.
    void Allow(int child, float minutes) =>
        Show.Finish(
            ModuleRegistry
                .Instance.GetModule<IProfileManager>()
                .EditChildProfile(child, $"Child {child}", age: 4, minutes, selectedAvatarId: 0)
        );

    static Vector2 FaceOf(BotTucking bot) => Camera.Main.ToScreen(bot.Actor.PlaceOf("face"));

    /// <summary>Answers the first room that the child comes to.</summary>
    string Choose(int child)
    {
        Show.Open(Selection);
        Family.OnSelectChildProfile(child);
        EventMessagingBus.SendMessage(new LabeledEvent("ChildProfileSelected"), SimpleMessage.Instance);
        Show.PlayUntil(() => Scenes.Active.Name is "FrontDoor" or Locked or Bedroom or ['O', 'E', '_', ..]);
        Show.Play(1);
        // Without its director the door never knocks by itself, and the child stays before it.
        Find.First<Dovodizudud.HomeRoom.FrontDoorEventHandler>()?.Enabled = false;
        return Scenes.Active.Name;
    }

    sealed class BusyHost : Component, ITimeOutHost
    {
        public bool TimeOutCanBeShown { get; set; }
    }
}
