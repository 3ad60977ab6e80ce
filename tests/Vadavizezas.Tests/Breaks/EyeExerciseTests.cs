/*
 * Checks when an eye exercise interrupts the game, which one comes next and what happens to the
 * room behind it. The constructor seats a user and asks once, which sets the time from which the
 * next one is counted. Tests then move Clock or the stored time, call Ask again and look at
 * callbacks. That count rises at once if no exercise is due, and only after the exercise if one
 * is.
 */
using Corvanta.Services.GameData;
using Corvanta.Vadavizeza.EyeExercise;
using Zadarid.GameData.EyeRobot;

namespace Corvanta.Vadavizezas.Tests;

public sealed class EyeExerciseTests : IDisposable
{
    readonly Rehearsal show = new(Repertoire.Of(typeof(EyeExercises).Assembly));
    /// <summary>
    /// Already 1 when a test begins, because the constructor's own Ask is answered at once.
    /// </summary>
    int callbacks;

    public EyeExerciseTests()
    {
        DataSystem.SeatDummyUser();
        Ask();
    }

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData(20 * 60 + 59, false)]
    [InlineData(21 * 60, true)]
    [InlineData(125 * 60, true)]
    [InlineData(-3600, false)]
    public void One_is_due_after_more_than_twenty_whole_minutes(int seconds, bool isDue)
    {
        // Whole minutes count: 20:59 is still 20 and not enough, 21:00 is. 125 minutes make sure
        // that the total is used, not the 5 left over after two hours. A clock set back gives a
        // negative span and nothing is due.
        Clock.Skip(TimeSpan.FromSeconds(seconds));

        Ask();

        Assert.Equal(isDue ? 1 : 2, callbacks);
    }

    [Fact]
    public void One_is_due_also_if_the_game_was_closed_meanwhile()
    {
        Settings.SetText(EyeExercises.LAST_LAUNCHED_TIME, $"{Clock.UtcNow.AddDays(-1).Ticks}");

        Ask();

        Assert.Equal(1, callbacks);
    }

    [Fact]
    public void A_clock_that_was_set_back_does_not_put_the_next_one_off()
    {
        Settings.SetText(EyeExercises.LAST_LAUNCHED_TIME, $"{Clock.UtcNow.AddDays(1).Ticks}");
        // The stored time lies a day ahead. This call has to replace it with the present one, or
        // the 21 minutes below would still end before it.
        Ask();
        Clock.Skip(TimeSpan.FromMinutes(21));

        Ask();

        show.PlayUntil(() => EyeExercises.eyeExerciseObj != null, atMost: 1);
    }

    [Fact]
    public void A_grown_up_can_switch_them_off()
    {
        ModuleRegistry.Instance.RegisterModule<IGameDataService>(new SwitchedOff());
        Clock.Skip(TimeSpan.FromHours(1));

        Ask();

        Assert.Equal(2, callbacks);
    }

    [Fact]
    public void Each_child_meets_them_in_turn()
    {
        var key = EEObjectHandler.excercisesAlreadyDone + DataSystem.ChildId;
        // 9 lies beyond the four exercises and is taken as the first, so the number stored after
        // that visit is 1. After 3 it goes back to 0.
        Settings.SetInt(key, 9);
        List<int> next = [];

        for (var visit = 0; visit < 5; visit++)
        {
            Clock.Skip(TimeSpan.FromMinutes(22));
            Ask();
            // One callback from the constructor and one for each finished visit, hence visit + 2.
            show.PlayUntil(() => callbacks == visit + 2, atMost: 70);
            next.Add(Settings.GetInt(key));
        }

        Assert.Equal([1, 2, 3, 0, 1], next);
        // Asked right after an exercise, so none is due and the callback comes at once: 1 + 5 + 1
        // is 7.
        Ask();
        Assert.Equal(7, callbacks);
    }

    /// <summary>The child's eyes follow him.</summary>
    [Fact]
    public void Pellix_flies_where_he_says()
    {
        const int Following = 2;
        Settings.SetInt(EEObjectHandler.excercisesAlreadyDone + DataSystem.ChildId, Following);
        Clock.Skip(TimeSpan.FromHours(1));
        Ask();

        foreach (var (words, way) in new[] { ("fly up", Vector2.UnitY), ("down again", -Vector2.UnitY) })
        {
            show.PlayUntil(() => show.Lines.Any(line => line.Text.Contains(words)));
            var pellix = Find.Named("Pellix")!;
            var before = pellix.Position.AsVector2();
            show.Play(3);
            // Above 0.9 means within about 26 degrees of the way he named. If he had not moved,
            // normalizing a zero vector would give NaN, which fails the comparison too.
            Assert.True(Vector2.Dot(Vector2.Normalize(pellix.Position.AsVector2() - before), way) > 0.9f, words);
        }
    }

    /// <summary>A child that opens its eyes to see what its tap has done would miss the exercise.</summary>
    [Fact]
    public void A_tap_behind_shut_lids_is_only_heard_and_a_visitor_that_can_be_seen_moves()
    {
        const int Blinking = 1;
        Settings.SetInt(EEObjectHandler.excercisesAlreadyDone + DataSystem.ChildId, Blinking);
        Clock.Skip(TimeSpan.FromHours(1));
        Ask();
        var finger = new Finger(show);

        // Both calls follow the same running exercise, so the shut eyes have to come first. An
        // angle of 0 means that the visitor has not turned.
        Assert.Equal(0, TurnOfTappedVisitor(after: "your eyes", seconds: 4.5f));
        Assert.NotEqual(0, TurnOfTappedVisitor(after: "Open them wide", seconds: 1));

        float TurnOfTappedVisitor(string after, float seconds)
        {
            show.PlayUntil(() => show.Lines.Any(line => line.Text.Contains(after)));
            show.Play(seconds);
            var visitor = Find.Named("Visitor")!;
            finger.Tap(Sight.Extent(visitor).Centre);
            show.Play(0.1f);
            return visitor.LocalAngle;
        }
    }

    [Fact]
    public void The_room_steps_back_meanwhile_and_a_second_call_leaves_the_exercise_alone()
    {
        var room = new StageObject("Room");
        var picture = room.Put("Tree", new SpriteRenderer { Order = 5 });
        var (shown, hidden) = (
            room.Put("A", new TextRenderer("a", 1)),
            room.Put("B", new TextRenderer("b", 1) { Enabled = false })
        );
        Clock.Skip(TimeSpan.FromHours(1));

        // The first call starts the exercise and holds its callback back; the second is answered
        // at once, which makes 2. It must not push the room back again, or the order would be -195
        // and the hidden text would be taken for the state to restore.
        Ask(room);
        Ask(room);
        show.Play(1);
        Assert.Equal((2, -95, false), (callbacks, picture.Order, shown.Enabled));

        show.PlayUntil(() => callbacks == 3);
        // Each part returns to its own former state, so the text that was off before stays off.
        Assert.Equal((5, true, false), (picture.Order, shown.Enabled, hidden.Enabled));
        Assert.Null(EyeExercises.eyeExerciseObj);
    }

    [Fact]
    public void Without_its_template_the_room_goes_on()
    {
        // This stage is made without the repertoire, so the exercise has no template. The one that
        // is due then calls back at once and leaves a single error.
        using var bare = new Rehearsal();
        Ask();
        Clock.Skip(TimeSpan.FromHours(1));

        Ask();

        Assert.Equal(3, callbacks);
        Assert.Single(bare.Take(Severity.Error));
    }

    /// <summary>
    /// Counts the callbacks, which tell the game that it may go on. The objects passed are those
    /// that step back behind the exercise.
    /// </summary>
    void Ask(params StageObject[] behind) => EyeExercises.InitExercise(-40, [.. behind], null, () => callbacks++);

    sealed class SwitchedOff : IGameDataService
    {
        /// <summary>
        /// The cast holds only when EyeRobotData is asked for; another type would throw.
        /// </summary>
        public TGameData GetGameData<TGameData>()
            where TGameData : class, new() => (TGameData)(object)new EyeRobotData { Status = false };

        public void Save<TGameData>(TGameData gameData)
            where TGameData : class, new() { }
    }
}
