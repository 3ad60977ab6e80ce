/*
 * Follows analytics events from the moment they are logged, through the cache file and the posts,
 * to what the server has recorded. Wire spoils or mends the connection and counts the calls, while
 * Reported.By shows what arrived. A restart brings a fresh wire, without the faults set before and
 * without the calls counted so far. Tests that need an outage to outlast a restart must therefore
 * spoil the wire again. Time passes either in played frames or in jumps of the clock through Pass.
 */
using Corvanta.Core.Tests.Profiles;
using Mirolune.AnalyticsSystem;

namespace Corvanta.Core.Tests.Analytics;

public sealed class DeliveryTests : FamilyTest
{
    const string Events = "create-analytics";

    /// <summary>
    /// Looked up at each use, so that after a restart it is the service of the new game.
    /// </summary>
    static IAnalyticsService Service => ModuleRegistry.Instance.GetModule<IAnalyticsService>();

    static string CacheFile => Path.Combine(Folders.Data, "analyticsEventCache.dat");

    static AnalyticsEventCache Cache => Theatre.Keep<Courier>().Cache;

    /// <summary>
    /// Gives a new logger at each use. A test that attaches a handler has to keep the logger in a
    /// variable, or it would log through another one.
    /// </summary>
    static AnalyticsEventLogger NewPipeline => new(new(), AnalyticsEventLoggerMode.Production);

    /// <summary>
    /// The name moves out of the properties into eventName and becomes text. The other properties
    /// keep their order; 5f is written as 5.0 and 5 as 5, while NaN and a type, which JSON cannot
    /// hold, become null. Without a family the child and the email stay empty.
    /// </summary>
    [Fact]
    public void An_event_arrives_in_the_shape_the_server_knows_and_needs_no_login()
    {
        GameSettings.Current = GameSettings.Current with { AnalyticsKey = "key" };
        Service.LogEvent(
            new()
            {
                ["b"] = 5f,
                ["name"] = 7,
                ["a"] = 5,
                ["on"] = true,
                ["odd"] = float.NaN,
                ["odder"] = typeof(int),
            }
        );

        Assert.Null(Assert.Single(Reported.By(Game)).Parent);
        var call = Assert.Single(Wire.To(Events));
        // Three dollar signs are needed because the JSON ends in two closing braces, which fewer
        // would take for the end of an inserted value.
        Assert.Equal(
            $$$"""{"gameId":1,"eventName":"7","eventType":"event_type","childId":"","deviceId":"{{{Device.Id}}}","email":"","eventProperties":{"b":5.0,"a":5,"on":true,"odd":null,"odder":null}}""",
            call.Body
        );
        Assert.Contains("x-api-key: key", call.Headers);
        Assert.Equal("", call.Address.Query);
    }

    /// <summary>
    /// The first post reaches the server but its answer breaks off, so the game must send it again
    /// without it being counted twice. From minute 1 on nothing is answered. The active child
    /// changes every seven minutes, and each event must keep the child it was logged for.
    /// </summary>
    [Fact]
    public void An_hour_without_connection_and_a_restart_in_it_lose_nothing_and_double_nothing()
    {
        SignUp(4, 6);
        List<(string?, string)> logged = [];
        Wire.Spoil(Events, Wire.HalfAnAnswer);
        for (var minute = 0; minute < 60; minute++)
        {
            Family.OnSelectChildProfile(minute / 7 % 2);
            Report(minute);
            logged.Add((Family.CurrentChild!.profID, $"{minute}"));
            if (minute == 30)
                Restart();
            // Repeated on each pass, since the restart at minute 30 brings a sound wire. It must
            // come before Pass, or the waiting events would get through.
            if (minute > 0)
                Wire.Spoil("", Wire.NoAnswer);
            Pass(60);
        }
        Assert.Single(Reported.By(Game));
        // The upper bound makes sure that the game slows its attempts during an outage and does
        // not post in every frame.
        Assert.InRange(Wire.To(Events).Count, 1, 200);

        Wire.Mend();
        Pass(30);
        Game.Show.PlayUntil(() => Cache.Parcels.Count == 0);

        Assert.Equal(logged, Reported.By(Game).Select(each => (each.Child, each["number"])));
        Restart();
        Assert.Equal(60, Reported.By(Game).Count);
        // The new wire has seen no post, so nothing delivered was left in the cache to be sent
        // again.
        Assert.Empty(Wire.To(Events));
    }

    /// <summary>
    /// The file is copied while all three events still wait, and put back after they have been
    /// delivered. The next start thus posts them once more, in two posts (the batch and the single
    /// event), and the server must still hold three.
    /// </summary>
    [Fact]
    public void A_killed_game_has_saved_what_waits_and_does_not_double_what_the_server_had_taken()
    {
        SignUp(4);
        Wire.Spoil(Events, Wire.NoAnswer);
        NewPipeline.LogBatchEvents([Of(0, "a"), Of(0, "b")]);
        Report(1);
        Game.Show.Play(1.5f);
        var atTheKill = File.ReadAllBytes(CacheFile);
        Wire.Mend();
        Assert.Equal(3, Reported.By(Game).Count);

        RestartWith(atTheKill);

        Assert.Equal(["a", "b", "tick"], Reported.By(Game).Select(each => each.Name));
        Assert.Equal(2, Wire.To(Events).Count);
    }

    /// <summary>
    /// No file appears while there is no room. The event lives in memory until space returns, and
    /// the restart must carry it over.
    /// </summary>
    [Fact]
    public void What_a_full_disk_could_not_take_is_saved_once_there_is_room()
    {
        Wire.Spoil(Events, Wire.NoAnswer);
        Game.Show.RoomOnDisk = 0;
        Report(1);
        Game.Show.Play(2);
        Assert.False(File.Exists(CacheFile));
        Game.Show.RoomOnDisk = null;

        Restart();

        Assert.Single(Reported.By(Game));
    }

    /// <summary>
    /// Event 1 belongs to the first family and stays behind at its logout. Event 2 has no family
    /// and event 3 belongs to the second, and both pass it. Event 1 arrives when its own family
    /// logs in again, still with its own parent and child.
    /// </summary>
    [Fact]
    public void What_one_family_has_left_waits_for_that_family_and_holds_up_no_other()
    {
        SignUp(4);
        // Read before the logout, because UserData speaks for the second family later on.
        var (first, password, firstId) = (Family.UserData.Username, Family.UserData.Password, Family.UserData.UserId);
        Wire.Spoil(Events, Wire.NoAnswer);
        Report(1);
        Pass(10);
        Family.OnLogout();
        Wire.Mend();
        Report(2);
        SignUp(5);
        var secondId = Family.UserData.UserId;
        Report(3);
        Pass(600);
        Assert.Equal([(null, "2"), (secondId, "3")], Reported.By(Game).Select(each => (each.Parent, each["number"])));

        Restart();
        Family.OnLogout();
        Finish(Manager.Login(first, password));

        var last = Assert.Single(Reported.By(Game).Skip(2));
        Assert.Equal((firstId, Children[0].profID, "1"), (last.Parent, last.Child, last["number"]));
    }

    /// <summary>
    /// The same event goes into both stores, the cache and the older repository file. Both files
    /// must contain it, but no file in the data folder may contain the session. The property
    /// arrives masked, and 40 days later the game holds another session.
    /// </summary>
    [Fact]
    public void An_expired_session_is_renewed_and_lies_in_no_file_of_the_queue()
    {
        SignUp(4);
        var session = Family.UserData.SessionId;
        Wire.Spoil(Events, Wire.NoAnswer);
        var telling = Of(0, "telling");
        telling.AddProperty("session_id", SessionWeb.Query);
        NewPipeline.LogEvent(telling);
        new LocalStorageEventsRepository().Queue(telling);

        Restart(later: TimeSpan.FromDays(40));

        Assert.All(
            [CacheFile, Path.Combine(Folders.Data, "storedEvents.dta")],
            file => Assert.Contains("telling", File.ReadAllText(file))
        );
        Assert.All(Files.List(Folders.Data), file => Assert.DoesNotContain(session, File.ReadAllText(file)));
        Assert.Equal("?session_id=***", Assert.Single(Reported.By(Game))["session_id"]);
        Assert.NotEqual(session, Family.UserData.SessionId);
    }

    /// <summary>
    /// The events are made before the deletion, as Of needs the child's profile. The tick gets
    /// through at once, which leaves the batch as the one parcel. Its retries take 2 + 4 + 8 = 14
    /// seconds, so "gone" is in four posts before it is dropped. "kept" still arrives, and just
    /// once.
    /// </summary>
    [Fact]
    public void The_batch_of_a_deleted_child_is_given_up_and_takes_no_other_with_it()
    {
        SignUp(4, 6);
        List<AnalyticsEvent> mixed = [Of(1, "gone"), Of(0, "kept"), Of(1, "gone")];
        Finish(Manager.DeleteProfile(1));
        NewPipeline.LogBatchEvents(mixed);
        Report(1);

        Game.Show.Play(.5f);
        Assert.Single(Cache.Parcels);
        Game.Show.Play(14);

        Assert.Empty(Cache.Parcels);
        Assert.Equal(4, Wire.To(Events).Count(call => call.Body.Contains("gone")));
        Assert.Equal(["kept", "tick"], Reported.By(Game).Select(each => each.Name));
    }

    /// <summary>
    /// Answers come at about 0, 2, 6 and 14 seconds, so 16 seconds show three doubling gaps.
    /// Statuses 201 and 400 end there with four posts, whereas 500 is tried on over the following
    /// hours, up to 24.
    /// </summary>
    [Theory]
    [InlineData("201", 4)]
    [InlineData("400", 4)]
    [InlineData("500", 24)]
    public void What_the_server_turns_down_is_not_posted_without_end(string status, int posts)
    {
        Wire.Spoil(Events, status);
        var pipeline = NewPipeline;
        List<double> answers = [];
        pipeline.OnServerResponse += (_, _) => answers.Add(Clock.RealTime);
        pipeline.LogEvent(new("tick", "event_type", 1));

        Game.Show.Play(16);
        Assert.Equal([2, 4, 8], answers.Zip(answers.Skip(1), (before, after) => (int)(after - before)));
        for (var turn = 0; turn < 30; turn++)
            Pass(3600);

        Assert.Equal(posts, answers.Count);
        Assert.Empty(Cache.Parcels);
    }

    /// <summary>
    /// These statuses do not count against the event: it survives 30 hours of refusals and leaves
    /// once the wire is mended.
    /// </summary>
    [Theory]
    [InlineData("401")]
    [InlineData("403")]
    [InlineData("503")]
    [InlineData("507")]
    public void What_fails_through_no_fault_of_its_own_is_kept_however_long_it_takes(string status)
    {
        Wire.Spoil(Events, status);
        Report(1);
        for (var turn = 0; turn < 30; turn++)
            Pass(3600);

        Wire.Mend();
        Pass(30);

        Assert.Single(Reported.By(Game));
    }

    /// <summary>
    /// Each saved parcel can be read without the others. Twenty missing bytes at the end cost the
    /// last event, noise at the midpoint costs the middle one, and foreign lines cost none. The
    /// other store gets broken JSON as well, which must not stop the start.
    /// </summary>
    [Theory]
    [InlineData("cut off", "0 1")]
    [InlineData("noise in the middle", "0 2")]
    [InlineData("foreign lines", "0 1 2")]
    [InlineData("zeroes", "")]
    public void Damage_to_the_files_costs_only_the_events_it_touches(string damage, string saved)
    {
        Wire.Spoil(Events, Wire.NoAnswer);
        for (var number = 0; number < 3; number++)
            Report(number);
        Game.Show.Play(2);
        var bytes = File.ReadAllBytes(CacheFile);
        File.WriteAllText(Path.Combine(Folders.Data, "storedEvents.dta"), "{\"EventsOnStorage\":[null,");

        RestartWith(
            damage switch
            {
                "cut off" => bytes[..^20],
                "noise in the middle" => [.. bytes[..(bytes.Length / 2)], 0, 255, 1, .. bytes[(bytes.Length / 2)..]],
                "foreign lines" => [.. "null\n7\n{}\n{\"Events\":[null]}\n{\"Events\":[{}]}\n"u8, .. bytes],
                _ => new byte[bytes.Length],
            }
        );
        Report(9);

        // With nothing saved the text would begin with a space, hence the Trim: " 9" becomes "9".
        Assert.Equal($"{saved} 9".Trim(), string.Join(' ', Reported.By(Game).Select(each => each["number"])));
        Assert.Equal("", File.ReadAllText(CacheFile));
    }

    /// <summary>
    /// Logs more than the cache may hold, so the oldest events have to go. The values read back
    /// must still be an int, a float and a text, not three texts or three numbers.
    /// </summary>
    [Fact]
    public void A_full_cache_lets_go_of_the_oldest_keeps_the_kinds_of_values_and_is_written_off_the_game_thread()
    {
        Wire.Spoil(Events, Wire.NoAnswer);
        var witness = new Witness();
        for (var number = 0; number < AnalyticsEventCache.MostEvents + 50; number++)
            Service.LogEvent(
                EventTable.Of("tick", ("number", number), ("share", 2f), ("text", "3"), ("nested", witness))
            );
        Game.Show.Play(2);

        // A save takes only the list of parcels from the game thread, and none of their text.
        var garbage = Garbage.Of(() =>
        {
            Service.LogEvent(EventTable.Of("last"));
            Game.Show.Play(1.2f);
        });
        // Measured against the size of the file: had the game thread built the text, its garbage
        // would far exceed a tenth of it.
        Assert.InRange(garbage, 0, new FileInfo(CacheFile).Length / 10);
        Assert.Equal((true, false), (witness.WasRead, witness.WasReadOnGameThread));

        // Restarted without Start, so that the loaded events can be looked at in the cache.
        Game.Restart();
        Game.Show.PlayUntil(() => Cache.IsLoaded);
        var kept = Cache.GetEvents();
        Assert.Equal(AnalyticsEventCache.MostEvents, kept.Count);
        Assert.Equal([55, 2f, "3"], kept[0].Properties.Values.Take(3));
    }

    /// <summary>
    /// The two seconds beforehand let the first-time work finish, so that the 60 measured frames
    /// contain nothing but waiting.
    /// </summary>
    [Fact]
    public void Events_that_wait_for_their_family_cost_a_frame_nothing()
    {
        using var show = new Rehearsal();
        NewPipeline.LogEvent(new("tick", "event_type", "child", 1, "elsewhere@example.org"));
        show.Play(2);

        Assert.Equal(0, Garbage.Of(() => show.Step(60)));
    }

    static void Report(int number) => Service.LogEvent(EventTable.Of("tick", ("number", number)));

    /// <summary>
    /// Reads the child and the user name at the time of the call, so it needs a signed-up family
    /// and a child that still exists.
    /// </summary>
    static AnalyticsEvent Of(int child, string name) =>
        new(name, "event_type", Children[child].profID, 2, Family.UserData.Username);

    /// <summary>
    /// The frames before the jump let running work settle at the old time, and those after it let
    /// due retries begin.
    /// </summary>
    void Pass(int seconds)
    {
        Game.Show.Step(10);
        Clock.Skip(TimeSpan.FromSeconds(seconds));
        Game.Show.Step(10);
    }

    /// <summary>
    /// The bytes go in between the two steps: the old game can no longer write over them, and the
    /// new one has yet to read them.
    /// </summary>
    void RestartWith(byte[] cache)
    {
        Game.Restart();
        File.WriteAllBytes(CacheFile, cache);
        Start();
    }

    /// <summary>
    /// Serves as a property value that notices when it is turned into text. It must be created on
    /// the game thread, whose id it keeps for comparison.
    /// </summary>
    sealed class Witness
    {
        readonly int gameThread = Environment.CurrentManagedThreadId;

        internal bool WasRead { get; private set; }

        internal bool WasReadOnGameThread { get; private set; }

        public bool Seen
        {
            get
            {
                // Collected with an or, so that a later read on another thread cannot hide one on
                // the game thread.
                WasReadOnGameThread |= Environment.CurrentManagedThreadId == gameThread;
                return WasRead = true;
            }
        }
    }
}
