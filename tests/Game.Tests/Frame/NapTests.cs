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
}
