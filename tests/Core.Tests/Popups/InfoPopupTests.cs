using Corvanta.Look.Widgets;

namespace Corvanta.Core.Tests;

public sealed class InfoPopupTests
{
    [Fact]
    public void Its_button_calls_back_and_only_its_caller_closes_it()
    {
        using var show = Household.Start();
        var presses = 0;
        var popup = Find.First<GenericInfoPopupFactory>()!.CreateNewPopup("Oh", "It broke.", "Mend", () => presses++);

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
