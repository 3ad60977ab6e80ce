using System.Reflection;

namespace Corvanta.Vadavizezas.Tests;

public sealed class HelperTests : IDisposable
{
    readonly Rehearsal show = new();

    public HelperTests()
    {
        show.Write("Game", () => { });
        show.Write("Menu", () => { });
        show.Open("Game");
    }

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData("<color=#f00>A</color>b>", "Ab>")]
    [InlineData("a<b<c>d<e\nf", "ad")]
    public void Tags_are_stripped(string text, string plain) => Assert.Equal(plain, text.StripRichTags());

    [Theory]
    [InlineData("abc", 2, 'c', 'c')]
    [InlineData("abc", 4, 'c', 'a')]
    [InlineData("", 1, '\0', '\0')]
    public void Past_its_end_a_list_stops_or_jumps_back(string letters, int index, char bounded, char looped) =>
        Assert.Equal((bounded, looped), (letters.ToList().IndexBounded(index), letters.ToArray().Looped(index)));

    [Fact]
    public void A_started_story_outlives_its_hidden_author_and_ends_with_that_ones_scene()
    {
        var ticker = new StageObject("ticker").Add(new Ticker());
        ticker.Object.MoveToScene(show.Open("Menu", LoadMode.Additive));
        var (story, other) = (ticker.Tick().Start(), ticker.Tick());
        var stopped = other.Start(new StageObject("in the game"));

        ticker.Object.IsOn = false;
        show.Step(3);
        Assert.True(story.IsRunning);
        Scenes.Unload("Menu");
        show.Step();
        Assert.True(story.IsStopped && stopped.IsRunning);
        other.Stop();
        Assert.True(stopped.IsStopped);
    }

    [Fact]
    public void An_animated_thing_swells_about_its_own_place_and_is_put_back_among_its_siblings()
    {
        var parent = new StageObject("parent") { Position = new(1, 0, 0) };
        var still = new KeyedClip("Idle").Move((0, new Vector2(2, 1)), (1, new Vector2(2, 1))).Looping();
        var animator = parent.Put("frog", new Animator(StateChart.Of(still)), new(2, 1));
        _ = new StageObject("in front", parent);
        var mayShrink = false;

        var swelling = animator.Scale(2, 0.5f, reverseScale: true, reverseScaleWaitCondition: () => mayShrink);
        show.Play(1);
        Assert.Equal((new Vector3(3, 1, 0), 2), (animator.Object.Position, animator.Object.Scale.X));

        mayShrink = true;
        show.PlayUntil(() => swelling.IsOver);
        Assert.Equal(["frog", "in front"], parent.Children.Select(child => child.Name));
        Assert.Equal((new Vector3(3, 1, 0), 1), (animator.Object.Position, animator.Object.Scale.X));
    }

    [Fact]
    public void A_helper_made_on_demand_moves_things_and_takes_over_from_a_hidden_script()
    {
        var hidden = new StageObject("hidden") { IsOn = false }.Add(new Ticker());
        var (shares, done) = (new List<float>(), false);

        AnimationHelper.lerpMe(hidden, 1, shares.Add, () => done = true);

        Assert.InRange(show.PlayUntil(() => done), 61, 62);
        Assert.Equal((0, 1), (shares[0], shares[^1]));
        Assert.InRange(shares[15], 0.1, 0.2);
    }

    [Fact]
    public void A_singleton_is_found_again_in_the_next_scene()
    {
        var first = AnimationHelper.Instance;
        show.Open("Menu");
        var second = new StageObject("helper").Add(new AnimationHelper());

        Assert.True(new StageObject("twin").Add(new AnimationHelper()).IsDestroyed && first.IsDestroyed);
        Assert.Same(second, AnimationHelper.Instance);
    }

    [Fact]
    public void A_timer_tells_its_seconds_stands_still_in_a_pause_and_ends_once()
    {
        var (timer, told) = (new StageObject("timer").Add(new TimerCounter()), "");
        timer.StartTimerUpdateSeconds(3.3f, () => told += "end", seconds => told += seconds);

        show.Play(1.5f);
        timer.PauseTimer();
        show.Play(5);
        Assert.Equal("32", told);
        timer.ContinueTimer();
        show.Play(5);
        Assert.Equal(("3210end", CounterState.STOP, 3.3f), (told, timer.CurrentState, timer.timer));
    }

    [Fact]
    public void A_wait_hears_what_its_own_callback_sets_off()
    {
        var (now, later) = (new CallList(), new CallList());

        Assert.True(now.Wait(() => now.Run()).IsOver);
        Assert.False(later.Wait().IsOver);
    }

    [Fact]
    public void References_are_found_through_lists_and_circles_and_copies_are_shallow_or_deep()
    {
        var knot = new Knot { Name = "a", Others = [new() { Name = "b" }] };
        TypeExtensions.DeepCopy(knot, out var deep);
        knot.Others[0].Others.Add(knot);

        Assert.Equal(["a", "b"], TypeExtensions.FindReferenceFields(typeof(Knot).GetFields(), knot, typeof(string)));
        Assert.Same(knot.Others, knot.Clone()!.Others);
        Assert.Empty(Assert.Single(deep!.Others).Others);
        Assert.Null(knot.ReflectCall<string>("Missing", BindingFlags.Public | BindingFlags.Instance));
    }

    public sealed class Knot
    {
        public string Name = "";
        public List<Knot> Others = [];
    }

    sealed class Ticker : Component
    {
        public Story Tick()
        {
            while (Enabled)
                yield return Wait.Frame;
        }
    }
}
