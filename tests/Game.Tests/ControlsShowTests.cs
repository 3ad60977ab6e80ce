using Corvanta.Tools;

namespace Corvanta.Game.Tests;

public sealed class ControlsShowTests
{
    [Fact]
    public void The_pretend_parent_fills_in_the_form_and_nothing_is_missing()
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(ControlsShow).Assembly));
        show.Open("Controls");

        show.LetPlay(Temper.Clumsy);
        Capture.OfScreen().Dispose();

        Assert.Equal("Zoë", Find.Named("Child's name")!.Need<TextField>().Text);
        Assert.Equal(3, Find.Named("Age")!.Need<DropDown>().Index);
        Assert.Empty(show.Take(Severity.Warning));
    }
}
