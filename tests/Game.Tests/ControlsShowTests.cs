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

    [Fact]
    public void Every_control_can_be_copied_and_then_has_a_life_of_its_own()
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(ControlsShow).Assembly));
        show.Open("Controls");
        var form = Find.First<Canvas>()!.Object;

        var copy = form.Copy();
        form.IsOn = false;
        show.Step(2);
        new Finger(show).Tap(copy.GetInChildren<TextField>()!);
        new Finger(show).Type("Ada");
        new Finger(show).Tap(copy.GetInChildren<Toggle>()!);
        Capture.OfScreen().Dispose();

        StageObject[] forms = [copy, form];
        Assert.Equal(["Ada", ""], forms.Select(each => each.GetInChildren<TextField>(true)!.Text));
        Assert.Equal([false, true], forms.Select(each => each.GetInChildren<Toggle>(true)!.IsOn));
        Assert.Empty(show.Take(Severity.Warning));
    }
}
