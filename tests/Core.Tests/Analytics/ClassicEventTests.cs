/*
 * Runs the analytics calls of a game and compares what reaches the server, read through
 * Reported.By. Most events pass through the static delegates of AnalyticsSystemManager, which need
 * a signed-up family and, for the game events, a registered IClassicProgress. Other cases drive
 * the tracker, the attribution script, and the repository with its reporter directly. The nested
 * Progress supplies fixed values, so that the expected figures stay the same from run to run.
 */
using Corvanta.Core.Tests.Profiles;
using Mirolune.AnalyticsSystem;
using Mirolune.AnalyticsSystem.Utilities;
using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemManager;

namespace Corvanta.Core.Tests.Analytics;

public sealed class ClassicEventTests : FamilyTest
{
    /// <summary>
    /// The first round is played without a progress module and reports nothing, yet it must not use
    /// up the events that are sent once. After the restart child 0 sends just "started" and
    /// "ended", while child 1 gets all four.
    /// </summary>
    [Fact]
    public void What_is_sent_once_is_sent_once_for_each_child_and_is_not_used_up_while_it_cannot_be_sent()
    {
        SignUp(4, 6);
        Play(child: 0);
        Assert.Empty(Reported.By(Game));

        ModuleRegistry.Instance.RegisterModule<IClassicProgress>(new Progress());
        Play(child: 0);
        Restart();
        // Registered a second time because the restart leaves no progress module behind.
        ModuleRegistry.Instance.RegisterModule<IClassicProgress>(new Progress());
        Play(child: 0);
        Play(child: 1);

        var events = Reported.By(Game);
        Assert.Equal(
            "started understood completed ended started ended started understood completed ended",
            string.Join(' ', events.Select(each => each.Name.Split('_')[1]))
        );
        // The last event belongs to child 1, aged 6. The 2.1 seconds played are reported as a
        // duration of 2, and the points are the 12 that Progress returns.
        Assert.StartsWith(
            """{"world":"","game":"Cars","current_platform":"Dovodizudud","grade":5,"age":6,"signup_device_type":"BigScreen","ps_points":12,"duration":2""",
            events[^1].Properties.ToJsonString()
        );

        // Step "1" is completed twice on purpose: the expected list has one "completed" for it.
        void Play(int child)
        {
            Family.OnSelectChildProfile(child);
            LogAnalyticsPropertiesGameStartedCustomName!("Cars");
            Game.Show.Play(2.1f);
            LogAnalyticsPropertiesGameMechanicsUnderstood!();
            LogAnalyticsPropertiesGameStepCompleted!("1");
            LogAnalyticsPropertiesGameStepCompleted!("1");
            LogAnalyticsPropertiesGameEnded!();
        }
    }

    /// <summary>
    /// Progress comes every five seconds, so 12.6 seconds give 5 and 10 before the end. The second
    /// end call adds no event. "Left" is cut short by the choice of another child, and the 11
    /// seconds after that report nothing.
    /// </summary>
    [Fact]
    public void A_video_reports_its_progress_until_it_ends_or_another_child_is_chosen()
    {
        SignUp(4, 6);
        LogAnalyticsPropertiesVideoEvents!("Intro", false, 0, "Moon");
        Game.Show.Play(12.6f);
        LogAnalyticsPropertiesVideoEvents("Intro", true, 0, null);
        LogAnalyticsPropertiesVideoEvents("Intro", true, 0, null);
        LogAnalyticsPropertiesVideoEvents("Left", false, 0, null);
        Family.OnSelectChildProfile(1);
        Game.Show.Play(11);

        Assert.Equal(
            ["video_started 0", "video_progress 5", "video_progress 10", "video_ended 12.6", "video_started 0"],
            Reported.By(Game).Select(each => $"{each.Name} {float.Parse(each["duration"]):0.#}")
        );
    }

    /// <summary>
    /// Feeds an hour of seconds to the tracker by hand. The last progress must fall between 300 and
    /// 900 seconds, after which the same name counts as new: the first TrackEvent returns true, the
    /// second false because the video is running again.
    /// </summary>
    [Fact]
    public void A_video_that_nobody_ends_falls_silent_after_a_while_and_can_begin_anew()
    {
        var (videos, last) = (new EventProgressTracker(5), 0f);
        videos.TrackEvent("Left", 0, seconds => last = seconds);
        for (var now = 0; now < 3600; now++)
            videos.Update(now);

        Assert.InRange(last, 300, 900);
        Assert.Equal((true, false), (Begins(), Begins()));

        bool Begins() => videos.TrackEvent("Left", 3600, _ => { });
    }

    /// <summary>
    /// Without a progress module nothing is earned, and that attempt does not count: the next one
    /// still yields 2. Asking for points sends no event, as the grade increase is the single one
    /// reported.
    /// </summary>
    [Fact]
    public void A_game_earns_less_each_time_until_the_grade_rises()
    {
        SignUp(4);
        Assert.Equal(0, Earn());
        ModuleRegistry.Instance.RegisterModule<IClassicProgress>(new Progress());
        Assert.Equal([2, 1, 1, 0], [Earn(), Earn(), Earn(), Earn()]);

        LogAnalyticsPropertiesPlatformGradeIncreased!(9);

        Assert.Equal("3", Assert.Single(Reported.By(Game))["grade"]);
        Assert.Equal(2, Earn());

        static int Earn() => GetPsPointsCollected("Cars", AnalyticsSystemEventsConstantOrigins.Activity_Games);
    }

    /// <summary>
    /// With level 3, stage "c" gives grade 3 and stage "2" gives 4. An empty or unknown stage gives
    /// 0.
    /// </summary>
    [Fact]
    public void A_numbered_stage_and_the_level_make_the_grade()
    {
        SignUp(4);
        (string Stage, int Grade)[] cases = [("c", 3), ("2", 4), ("", 0), ("z", 0)];
        Children[0].level = 3;
        foreach (var (stage, grade) in cases)
        {
            Children[0].InitialStageAssigned = stage;
            Assert.Equal(grade, GetGradeAccordingToOriginsBucket());
        }
    }

    /// <summary>
    /// The first call sets poster and winter. A named source replaces both values, an empty one
    /// leaves both as they were, and text that is no JSON clears both. The flag for conversion data
    /// stays true in all three cases.
    /// </summary>
    [Theory]
    [InlineData("""{"media_source":"radio","campaign":"spring"}""", "radio", "spring")]
    [InlineData("""{"media_source":"","campaign":"spring"}""", "poster", "winter")]
    [InlineData("no such thing", null, null)]
    public void Only_an_empty_media_source_keeps_the_campaign_before(string data, string? media, string? campaign)
    {
        Game.Show.Step(2);
        var script = AnalyticsScript.instance!;
        script.onConversionDataSuccess("""{"media_source":"poster","campaign":"winter","is_first_launch":true}""");

        script.onAppOpenAttribution(data);

        Assert.Equal(
            (true, media, campaign),
            (script.hasConversionUTMData, script.attributionMedia, script.attributionCampaign)
        );
    }

    /// <summary>
    /// One stored event is below the threshold of two, so the first Update sends nothing. The
    /// second event makes the batch due, and both leave in the order they were queued.
    /// </summary>
    [Fact]
    public void Stored_events_outlast_a_restart_and_go_when_the_reporter_is_due()
    {
        new LocalStorageEventsRepository().Queue(new("first", "event_type", 1));
        Restart();
        var (repository, reporter) = (new LocalStorageEventsRepository(), new EventsReporter());
        // Built for the links it makes between its arguments. The test goes on through repository
        // and reporter.
        _ = new Mirolune.AnalyticsSystem.AnalyticsSystem(
            repository,
            new WebEventsServer(new AnalyticsSystemSettingsSO().ProductionBaseUrl),
            reporter
        );
        reporter.ReportEvery(eventCount: 2);
        reporter.Update();
        Assert.Empty(Reported.By(Game));

        repository.Queue(new("second", "event_type", 1));
        reporter.Update();

        Assert.Equal(["first", "second"], Reported.By(Game).Select(each => each.Name));
        // A fresh repository reads the storage again, so this shows that the sent events are gone
        // from there too.
        Assert.Null(new LocalStorageEventsRepository().Peek());
    }

    sealed class Progress : IClassicProgress
    {
        public bool HasLoadedData => true;
        public bool IsStarted => true;
        public int CurrentPoints => 12;
        public int CurrentLevel => 2;
        public bool IsCurrentGradeCompleted => false;
    }
}
