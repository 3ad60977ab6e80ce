/*
 * Checks how a tappable and a button pass a signal on to the ObserverSignalEvents of the same
 * stage object. Observers are served in the order in which they were added, and each one's delay
 * starts after the one before it. The second test adds a fade and a select handler to the button,
 * to show that all of them work side by side.
 */
using Corvanta.Base;
using Mirolune.Utilities.Ui;

namespace Corvanta.Attic.Tests;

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
        // Off before the tap, so its delay of 1 is left out of the sum.
        Observe(1).IsEnabled = false;
        var waiting = Observe(0.5f);
        Observe(0.25f);
        show.Step();

        new Finger(show).Tap(bell);
        // Too late to matter: the signal is already on its way, and this observer still fires.
        waiting.IsEnabled = false;
        show.Play(3);

        // Measured from the first call: 0, then 0 + 0.5, then 0.5 + 0.25 = 0.75.
        Assert.Equal([0, 0.5, 0.75], moments.Select(moment => Math.Round(moment - moments[0], 2)));
    }

    [Fact]
    public void A_button_announces_its_click_and_its_selection_while_it_comes_up_to_its_own_alpha()
    {
        var button = new StageObject("Form").Add(new Canvas()).Put("Go", new Panel(300, 200), new Button());
        var image = button.Object.Add(new Image { Colour = Rgba.White with { A = 0.5f } });
        button.Object.Add(new UiFadeIn(2));
        button.Object.Add(new ObservableButton());
        button.Object.Add(new ObserverSignalEvent { OnSignal = { () => calls.Add("clicked") } });
        button.Object.Add(new UiSelectHandler()).AddListener(new Receiver(calls));

        show.Play(1);
        // Halfway through a fade of two seconds the alpha is half of the image's own 0.5, not half
        // of 1.
        Assert.Equal(0.25, image.Colour.A, 0.01);
        new Finger(show).Tap(button);
        show.Play(2);

        Assert.Equal(["Go selected", "clicked"], calls);
        Assert.Equal(0.5f, image.Colour.A);
    }

    sealed class Receiver(List<string> calls) : IUiSelectReceiver
    {
        public void OnUiSelected(StageObject selected) => calls.Add($"{selected.Name} selected");
    }
}
