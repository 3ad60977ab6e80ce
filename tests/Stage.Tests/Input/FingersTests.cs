namespace Corvanta.Stage.Tests;

public sealed class FingersTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Two_fingers_carry_two_things_and_a_third_breaks_neither_drag()
    {
        var (apple, pear) = (Card.At("apple", -4), Card.At("pear", 4));
        apple.Add(new Draggable());
        pear.Add(new Draggable());
        show.Step();
        Finger left = new(show),
            right = new(show, 1),
            third = new(show, 2);

        left.Press(apple);
        right.Press(pear);
        left.MoveTo(Aim.World(-3, 3), 4);
        third.Drag(apple, Aim.World(0, -4));
        right.MoveTo(Aim.World(3, -3), 4);
        show.Play(0.2f);

        Assert.Equal(0, Vector2.Distance(new(-3, 3), apple.Position.AsVector2()), 3);
        Assert.Equal(0, Vector2.Distance(new(3, -3), pear.Position.AsVector2()), 3);
        Assert.True(apple.Need<Draggable>().IsHeld && pear.Need<Draggable>().IsHeld);
    }

    [Fact]
    public void Who_holds_a_thing_and_thinks_still_plays()
    {
        var apple = Card.At("apple", -4);
        apple.Add(new Draggable());
        show.Step();
        var finger = new Finger(show);

        finger.Press(apple);
        finger.MoveTo(Aim.World(0, 0), 4);
        show.Play(5);
        new Finger(show, 1).Press(Aim.World(4, -4));

        Assert.Equal((true, 0), (Input.IsPressed, Input.Main?.Finger));
    }

    [Fact]
    public void A_slider_stays_with_the_finger_that_has_it()
    {
        var slider = new StageObject("screen").Add(new Canvas()).Put("volume", new Panel(1000, 100), new Slider());
        show.Step();
        Finger first = new(show),
            second = new(show, 1);

        first.Press(new Vector2(960, 600));
        second.Drag(new Vector2(1360, 600), new Vector2(1400, 600));
        Assert.Equal(0.5f, slider.Value, 2);

        first.MoveTo(new Vector2(860, 600));
        show.Play(0.2f);
        Assert.Equal(0.4f, slider.Value, 2);
    }
}
