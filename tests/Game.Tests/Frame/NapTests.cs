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
}
