namespace Corvanta.Games.Town.WordPop;

public sealed class HoldButtonTests
{
    [Fact]
    public void What_a_lone_finger_has_pressed_stays_down_and_among_several_each_holds_its_own()
    {
        using var show = new Rehearsal();
        HoldButton one = new(Boards.Round, Key.Digit1);
        HoldButton other = new(Boards.Square, Key.Digit2);
        show.Write(
            "Buttons",
            () =>
            {
                new StageObject("One") { LocalPosition = new Vector3(-3, 0, 0) }.Add(one);
                new StageObject("Other") { LocalPosition = new Vector3(3, 0, 0) }.Add(other);
            },
            Boards.Sheet
        );
        show.Open("Buttons");
        show.Step(2);
        Finger mouse = new(show);
        Finger second = new(show, 1);
        Finger resting = new(show, 2);

        resting.Press(Aim.World(0, -4));
        mouse.Tap(one);
        mouse.Tap(other);
        Assert.Equal((true, true), (one.IsDown, other.IsDown));

        mouse.Press(one);
        second.Press(other);
        second.Release();
        Assert.Equal((true, false), (one.IsDown, other.IsDown));

        other.Lift();
        Input.Feed(new KeyDown(Key.Digit2, KeyModifiers.None));
        show.Step();
        Assert.True(other.IsDown);
        Input.Feed(new KeyUp(Key.Digit2, KeyModifiers.None));
        show.Step();
        Assert.False(other.IsDown);
    }
}
