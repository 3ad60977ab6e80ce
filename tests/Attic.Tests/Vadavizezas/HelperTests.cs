using System.Reflection;

namespace Corvanta.Attic.Tests;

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

    [Fact]
    public void A_helper_made_on_demand_moves_things_and_takes_over_from_a_hidden_script()
    {
        var hidden = new StageObject("hidden") { IsOn = false }.Add(new Idler());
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

    [Fact]
    public void The_content_check_names_what_cannot_be_loaded_until_it_is_cancelled()
    {
        List<bool> results = [];
        Task<ContentCheckerDataContainer> Check() =>
            ContentCheckerUtils.LoadAndCheckContentData(() => results.Count == 2, (_, isSound) => results.Add(isSound));
        Assert.ThrowsAny<IOException>(() => show.Finish(Check()));
        var list = """{"Data":[{"Address":"Effects/tap.ogg"},{"Address":"Effects/none.ogg"},{"Address":"later"}]}""";
        show.Finish(Files.Save(Path.Combine(Folders.Data, ContentCheckerUtils.ContentCheckerFilename), list));

        var failed = show.Finish(Check());

        Assert.Equal([true, false], results);
        Assert.Equal("Effects/none.ogg", Assert.Single(failed.Data).Address);
    }

    public sealed class Knot
    {
        public string Name = "";
        public List<Knot> Others = [];
    }

    sealed class Idler : Component;
}
