/*
 * Stops the clock to check which delayed calls of a CoroutineRunner wait for scaled time and which
 * come in spite of a pause.
 */
using Corvanta.Base;

namespace Corvanta.Attic.Tests;

public sealed class CoroutineRunnerTests
{
    [Fact]
    public void During_a_pause_only_unscaled_calls_come()
    {
        using var show = new Rehearsal();
        List<string> calls = [];
        var runner = new StageObject("Runner").Add(new CoroutineRunner());
        runner.DelayedCall(1, () => calls.Add("scaled"));
        runner.DelayedCallUnscaled(1, () => calls.Add("unscaled"));
        // Unscaled as well, so only the stop can keep it from coming during the pause.
        runner.StopCoroutine(runner.DelayedCallUnscaled(1, () => calls.Add("cancelled")));

        Clock.Scale = 0;
        show.Play(2);
        Assert.Equal(["unscaled"], calls);

        Clock.Scale = 1;
        show.Play(1);
        Assert.Equal(["unscaled", "scaled"], calls);
    }
}
