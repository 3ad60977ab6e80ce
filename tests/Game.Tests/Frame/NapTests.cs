using Corvanta.PerfectTracingTool;

namespace Corvanta.Game.Tests;

/// <summary>Who has gone finds its game as it left it.</summary>
public sealed class NapTests
{
    [Theory]
    [InlineData("Jungle Candy")]
    [InlineData("GameDamBeavers")]
    public void One_step_is_done_for_nobody_and_then_the_stage_sleeps_until_any_touch(string scene)
    {
        using var bench = new GameRehearsal();
        bench.Open(scene);
        var game = Find.First<PlayedGame>()!;

        bench.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);
        var (sleptAt, asked) = (Clock.Time, game.AskedNow);
        bench.Show.Play(600);
        Assert.Equal((sleptAt, asked), (Clock.Time, game.AskedNow));

        new Finger(bench.Show).Tap(Aim.World(0, 0));
        bench.Show.Play(5);
        Assert.True(Clock.Time > sleptAt, "Nobody is awake.");
        Assert.Equal(asked, game.AskedNow);
    }

    [Fact]
    public void Who_wakes_a_stage_that_is_falling_asleep_has_its_music_again_and_touches_nothing_else()
    {
        using var bench = new GameRehearsal();
        bench.Open("_Empty");
        bench.Show.Play(3);
        var bot = Find.Named("Bot")!;
        var touched = 0;
        bot.Add(new Listener(() => touched++));
        Find.First<PlayedGame>()!.StartRoutine(Nap.Take());
        bench.Show.PlayUntil(() => Clock.Scale == 0);
        bench.Show.Play(0.5f);

        var finger = new Finger(bench.Show);
        finger.Press(Aim.World(0, 4));
        bench.Show.Play(0.7f);
        finger.MoveTo(bot, frames: 5);
        finger.Release();

        Assert.Equal(0, touched);
        Assert.Contains(
            Find.All<SoundSource>(),
            source => source is { Group: Mixer.Music, IsPlaying: true, Volume: > 0 }
        );
        finger.Press(Aim.World(0, 4));
        finger.MoveTo(bot, frames: 5);
        Assert.Equal(1, touched);
    }

    [Fact]
    public void Who_wakes_the_stage_with_the_answer_in_hand_is_not_asked_once_more()
    {
        using var bench = new GameRehearsal();
        bench.Open("Alien Finger");
        bench.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);
        var before = bench.Show.Lines.Count;

        bench.Show.LetPlay(Temper.Prompt, until: () => Said().Any(line => line.Text.Contains("Curriculum:")));

        Assert.DoesNotContain(Said(), line => line.Text.Contains("Narrator:"));

        IEnumerable<LogLine> Said() => bench.Show.Lines.Skip(before);
    }

    [Theory]
    [InlineData("Carpet Trace")]
    [InlineData("GameDaderIravi")]
    public void Who_has_gone_after_the_first_letter_finds_the_others_still_to_be_written(string scene)
    {
        using var bench = new GameRehearsal();
        bench.Open(scene);
        bench.Show.LetPlay(Temper.Clever, until: () => Find.First<PerfectTracingMain>()!.Written.Any());
        var word = Find.First<PerfectTracingMain>()!;
        var strokes = 0;
        word.OnSegmentComplete += () => strokes++;

        bench.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Equal(1, strokes);
        Assert.NotNull(word.Segment);
    }

    sealed class Listener(Action entered) : Component, IEntered
    {
        void IEntered.OnEntered(Pointer pointer) => entered();
    }
}
