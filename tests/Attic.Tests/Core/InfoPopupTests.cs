/*
 * Taps the button of a popup twice and then closes the popup, to show that a press runs the
 * callback but closes nothing.
 */
using Corvanta.Look.Widgets;

namespace Corvanta.Attic.Tests;

public sealed class InfoPopupTests
{
    [Fact]
    public void Its_button_calls_back_and_only_its_caller_closes_it()
    {
        using var game = GameRehearsal.Started();
        var show = game.Show;
        var presses = 0;
        var factory = new StageObject("Popups").Add(new GenericInfoPopupFactory(GenericInfoPopup.Template));
        var popup = factory.CreateNewPopup("Oh", "It broke.", "Mend", () => presses++);

        // The second press can only count if the first one left the popup open.
        for (var press = 0; press < 2; press++)
        {
            show.Play(2);
            new Finger(show).Tap(Find.Named("Buttons/Mend")!);
        }
        popup.Close();
        show.Play(1);

        Assert.Equal((2, null), (presses, Find.First<NoticeCard>()));
    }
}
