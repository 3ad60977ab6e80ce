using Corvanta.Base;

namespace Corvanta.Core.Tests;

public sealed class ObserverTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> calls = [];

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_tap_calls_the_observers_in_turn_and_their_delays_add_up()
    {
        var bell = new StageObject("Bell");
        bell.Add(new BoxCollider { Size = new(2, 2) });
        bell.Add(new ObservableTappable());
        var moments = new List<double>();
        ObserverSignalEvent Observe(float delay) =>
            bell.Add(new ObserverSignalEvent { Delay = delay, OnSignal = { () => moments.Add(Clock.Time) } });
        Observe(0);
        Observe(1).IsEnabled = false;
        var waiting = Observe(0.5f);
        Observe(0.25f);
        show.Step();

        new Finger(show).Tap(bell);
        waiting.IsEnabled = false;
        show.Play(3);

        Assert.Equal([0, 0.5, 0.75], moments.Select(moment => Math.Round(moment - moments[0], 2)));
    }

    [Fact]
    public void During_a_pause_only_unscaled_calls_come()
    {
        var runner = new StageObject("Runner").Add(new CoroutineRunner());
        runner.DelayedCall(1, () => calls.Add("scaled"));
        runner.DelayedCallUnscaled(1, () => calls.Add("unscaled"));
        runner.StopCoroutine(runner.DelayedCallUnscaled(1, () => calls.Add("cancelled")));

        Clock.Scale = 0;
        show.Play(2);
        Assert.Equal(["unscaled"], calls);

        Clock.Scale = 1;
        show.Play(1);
        Assert.Equal(["unscaled", "scaled"], calls);
    }
}
