namespace Corvanta.Look.Tests;

public sealed class LeadTests : OnePuppet
{
    static readonly StateChart chart = new StateChart()
        .State(Bots.Front.Clip("sleep"))
        .Triggered(Bots.Front.Clip("walk"))
        .Triggered(Bots.Front.Clip("hop"))
        .Then("sleep");

    [Fact]
    public void An_animator_leads_it_through_its_states_at_its_own_speed()
    {
        var animator = Bot.Object.Add(new Animator(chart) { Speed = .5f });
        Show.Step();
        Assert.Equal("shut", Bot.LookOf("eyes"));

        animator.Fire("hop");
        var heights = Watch(2.4f, () => Height);

        Assert.Equal(.48f * 2 * 60, heights.IndexOf(heights.Max()), 2f);
        Assert.Equal("sleep", Bot.Doing);
    }

    [Fact]
    public void What_a_story_asks_for_is_played_out_and_then_the_animators_state_comes_back()
    {
        Bot.Object.Add(new Animator(chart)).Fire("walk");
        Show.Play(1);

        var wave = Bot.Play("wave");
        Assert.True(Show.PlayUntil(() => wave.IsOver) > 120);
        Show.Play(.5f);

        Assert.Equal("walk", Bot.Doing);
    }

    [Fact]
    public void A_timeline_has_the_word_over_an_animator_until_it_stops()
    {
        Bot.Object.Add(new Animator(chart));
        var player = Player(new AnimationTrack("Bot", Bot) { { .5f, Bots.Front.Clip("hop") } });
        player.Play();
        Show.Play(1);
        Assert.True(Height > 1);

        player.Stop();
        Show.Play(.5f);
        Assert.Equal(("sleep", 0), (Bot.Doing, Height));
    }

    [Fact]
    public void A_paused_timeline_holds_it_in_the_air()
    {
        var player = Player(new AnimationTrack("Bot", Bot) { { 0, Bots.Front.Clip("hop") } });
        player.Play();
        Show.Play(.5f);

        player.Pause();

        Assert.All(Watch(2, () => Height), height => Assert.True(height > 1));
    }

    [Theory]
    [InlineData("walk", "idle")]
    [InlineData("wave", "idle")]
    [InlineData("sleep", "sleep")]
    [InlineData("drop", "drop")]
    public void After_its_timeline_it_lives_on(string motion, string afterwards)
    {
        var played = Player(new AnimationTrack("Bot", Bot) { { 0, Bots.Front.Clip(motion) } }).Play();

        Show.PlayUntil(() => played.IsOver);
        Show.Play(1);

        Assert.Equal(afterwards, Bot.Doing);
    }

    [Fact]
    public void A_motion_on_an_object_without_an_actor_is_a_fault_of_wiring() =>
        Assert.NotEmpty(chart.Faults(new StageObject("Stone")));

    static TimelinePlayer Player(Track track) =>
        new StageObject("Timeline").Add(new TimelinePlayer(new Timeline("Act") { track }));
}
