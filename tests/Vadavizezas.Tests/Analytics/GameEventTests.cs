/*
 * Checks which analytics events reach the server, in what order and under which child. The base
 * class signs up a family and chooses the four-year-old; OpenGame then opens a scene with an
 * AnalyticsHandler in it. Tests act through that handler or through Manager, let time pass with
 * Game.Show, and read the outcome with Reported.By(Game). Opening the scene starts a game's record
 * and leaving it for "Mission" ends it, so the order of these calls decides what is told.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;

namespace Corvanta.Vadavizezas.Tests.Analytics;

public sealed class GameEventTests : PlayingFamily
{
    /// <summary>
    /// Game serves both as the name of the scene and as the value reported under "game"; Pillar
    /// comes back as "pillars". The test runner makes a new instance for each test, so a tutorial
    /// marked as shown does not carry over.
    /// </summary>
    readonly GameData doors = new()
    {
        Game = "Doors",
        Template = "GameOnly",
        Pillar = "Literacy",
    };

    static AnalyticsManager Manager => AnalyticsManager.Instance;

    [Fact]
    public void A_played_game_tells_of_its_start_its_questions_and_its_end()
    {
        var completions = 0;
        AnalyticsData.OnGameCompletion += (_, completed) => completions += completed ? 1 : 0;
        var handler = OpenGame();
        handler.CreateQuestion("cat", "dog,hen", 2, "tap");
        handler.CreateQuestion("sun", "", 0, "drag");
        handler.StartQuestion();
        // Two rounds of 2 seconds give the duration of 4, the first tap at about 2, two attempts
        // and two taps on the screen.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Game.Show.Play(2);
            new Finger(Game.Show).Tap(Screen.Size / 2);
            InputController.RaiseObjectTapped();
            handler.QuestionInteracted();
        }
        // The time given by hand wins over the clock: 9 is reported, although 4 seconds were
        // played.
        handler.CompleteQuestion(0, "0.5", manuallyTrackedTime: 9);
        handler.RecordTapsForScreen1();
        handler.CompleteGame();
        // Both questions are told, also the second, which was never completed, and they travel
        // together in one request.
        handler.TriggerGameQuestionEvents();
        Game.Show.Open("Mission");

        var events = Reported.By(Game);
        Assert.Equal(1, completions);
        Assert.Equal(
            ["game_started", "game_question", "game_question", "game_ended", "openingexperience_game_ended"],
            events.Select(each => each.Name)
        );
        Assert.Single(Wire.To("create-analytics-list"));
        // Compared as text, so the order of the properties counts as well as their values.
        Assert.Equal(
            $$"""{"profile_id":"{{IdOf(0)}}","session_id":"?session_id=***","age":"4","current_platform":"Dovodizudud","grade":"3","game":"Doors","pillars":"Literacy","subjects":"","question_text":"cat","mechanic":"tap","no_of_distractors":2,"question_completed":1,"attempts":2,"duration_per_question":9,"accuracy":"0.5","signup_device_type":"BigScreen"}""",
            events[1].Properties.ToJsonString()
        );
        // [45] and [23] each match one digit, which leaves room for a few frames more than the
        // seconds played.
        Assert.Matches(
            "\"game_completions\":1,\"bot_collected\":0,\"duration\":4,\"duration_game_completion\":[45],\"duration_first_legitimate_tap\":[23],\"taps_screen1\":2,\"grade\":3}$",
            events[3].Properties.ToJsonString()
        );
    }

    [Fact]
    public void Whatever_a_child_has_begun_stays_its_own_when_the_next_is_chosen_while_events_wait()
    {
        // Without an answer the events have to wait, so the child changes while they are still
        // unsent.
        Wire.Spoil("create-analytics", Wire.NoAnswer);
        OpenGame().CreateQuestion("cat", "", 0, "tap");
        Manager.OnHomeRoomEnter();
        Manager.AnalyticsSystemSongEvent("Abc");
        doors.ApplyTutorialShown();
        doors.ApplyTutorialShown();

        // From here the second child is chosen, yet the questions and the end of the running game
        // still belong to the first. The song and the home room add nothing more under either
        // child. The tutorial is told once for each child, although the first called it twice.
        Choose(1);
        Game.Show.Play(6);
        Find.First<AnalyticsHandler>()!.TriggerGameQuestionEvents();
        Game.Show.Open("Mission");
        Manager.OnHomeRoomEnded();
        doors.ApplyTutorialShown();
        Game.Restart().Start();

        var events = Reported.By(Game);
        string[] first =
        [
            "game_started",
            "homeroom_started",
            "song_started",
            "tutorial_shown",
            "game_question",
            "game_ended",
        ];
        Assert.Equal(
            [.. first.Select(name => (name, IdOf(0), "4")), ("tutorial_shown", IdOf(1), "6")],
            events.Select(each => (each.Name, each.Child!, each["age"]))
        );
        Assert.All(events, each => Assert.Equal(each.Child, each["profile_id"]));
    }

    [Fact]
    public void A_game_that_is_running_when_the_window_closes_has_its_end_told_at_the_next_start()
    {
        OpenGame();

        // Restarted without leaving the scene, so the end can only come from what was kept of the
        // running game. It counts 0 completions.
        Game.Restart().Start();

        Assert.Equal("0", Assert.Single(Reported.By(Game), each => each.Name == "game_ended")["game_completions"]);
    }

    [Fact]
    public void Videos_and_songs_report_until_they_end_or_are_skipped()
    {
        Manager.AnalyticsEventVideos("theme_song");
        Game.Show.Play(6);
        Manager.AnalyticsEventVideos("theme_song", skipButtonShown: true);
        // The button was already reported as shown by the call before, so this one tells only of
        // the press.
        Manager.AnalyticsEventVideos("theme_song", skipButtonShown: true, skipButtonPressed: true);
        Manager.AnalyticsSystemSongEvent("abc song");
        Game.Show.Play(7);
        Manager.AnalyticsSystemSongEvent("abc song", ended: true);
        // This video was never started, so its end is told with a duration of 0. The 6 seconds
        // that follow must bring no further progress from what has ended or been skipped.
        Manager.AnalyticsEventVideos("FrontDoorIntroV2", ended: true);
        Game.Show.Play(6);

        // The skip button events carry the video's name under "song", not "video". Durations are
        // rounded to whole seconds, since a report falls on a frame and not on the exact second.
        Assert.Equal(
            [
                "video_started ThemeSong/ 0",
                "video_progress ThemeSong/ 5",
                "skipbutton_shown /ThemeSong 6",
                "skipbutton_pressed /ThemeSong 6",
                "song_started /abc song 0",
                "song_notcompleted /abc song 5",
                "song_ended /abc song 7",
                "video_ended FrontDoorIntroV2/ 0",
            ],
            Reported
                .By(Game)
                .Select(each => $"{each.Name} {each["video"]}/{each["song"]} {float.Parse(each["duration"]):0}")
        );
    }

    [Fact]
    public void Only_a_stage_other_than_the_first_is_a_rise()
    {
        // C is the first stage and tells nothing; D is reported as grade 4 and Extra as 6.
        Array.ForEach(["C", "D", "Extra"], Manager.OnStageUpgrade);

        Assert.Equal(["4", "6"], Reported.By(Game).Select(each => each["grade"]));
    }

    [Fact]
    public void Accuracy_is_rounded_to_two_decimals_with_ties_to_even()
    {
        var handler = new AnalyticsHandler();
        // One question is enough, since each RecordAccuracy replaces the value before. 0.125 lies
        // midway and goes to the even 0.12, 0.335 to the even 0.34. Text that is no usable number
        // is kept as empty.
        handler.CreateQuestion("cat", "", 0, "tap");
        (string Given, string Kept)[] cases =
        [
            ("0.125", "0.12"),
            ("0.335", "0.34"),
            ("100", "100"),
            ("", ""),
            ("NaN", ""),
        ];
        foreach (var (given, kept) in cases)
        {
            handler.RecordAccuracy(0, given);
            Assert.Equal(kept, handler.Questions[0].Accuracy);
        }
    }

    AnalyticsHandler OpenGame()
    {
        Game.Show.Finish(DataSystem.InitializePlatformFlowData());
        Game.Show.Write("Mission", () => { });
        Game.Show.Write(
            doors.Game,
            () =>
            {
                new StageObject("Input").Add(new InputController());
                new StageObject("Analytics").Add(new AnalyticsHandler());
            }
        );
        // Set before the scene opens, so that the game's data is in place when its handler starts.
        DataHandler.Instance.SetData(null, null, null, doors);
        Game.Show.Open(doors.Game);
        return Find.First<AnalyticsHandler>()!;
    }
}
