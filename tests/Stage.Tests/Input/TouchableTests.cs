namespace Corvanta.Stage.Tests;

public sealed class TouchableTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Finger finger;

    public TouchableTests() => finger = new Finger(show);

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_figure_that_pops_up_from_nothing_is_tapped_by_its_pictures()
    {
        var bell = new StageObject("bell") { LocalScale = Vector3.Zero }.Add(new Tappable());
        bell.Object.Put("picture", new Card(), at: new Vector2(3, 0));
        show.Step();
        bell.Object.LocalScale = Vector3.One;
        finger.Tap(Aim.World(3, 0));
        var tap = bell.Tap();

        finger.Tap(Aim.World(0, 0));
        Assert.False(tap.IsOver);

        finger.Press(Aim.World(3, 0));
        Assert.True(tap.IsOver);
    }

    [Theory]
    [InlineData(4.8f, CueRole.Wanted, true, 4)]
    [InlineData(2, CueRole.Wanted, false, -4)]
    [InlineData(4, CueRole.Wrong, true, -4)]
    public void What_is_let_go_settles_in_its_place_or_glides_back(float x, CueRole role, bool isOver, float endsAt)
    {
        var apple = Card.At("apple", x: -4).Add(new Draggable());
        var basket = Card.At("basket", x: 4);
        var drop = apple.DropOn(basket, role);

        finger.Press(apple);
        finger.MoveTo(Aim.World(x, 0));
        Assert.True(DrawOrder.Compare(apple.Object, basket) > 0);
        finger.Release();
        show.Play(1);

        Assert.Equal((isOver, endsAt, 0), (drop.IsOver, apple.Object.Position.X, apple.Object.Need<Card>().Order));
    }

    [Fact]
    public void Caught_on_its_way_back_and_fought_over_it_still_finds_home()
    {
        var apple = Card.At("apple", x: -4).Add(new Draggable());
        finger.Drag(apple, Aim.World(4, 0));
        show.Step(3);

        finger.Press(apple);
        var held = apple.Object.Position;
        new Finger(show, id: 1).Drag(apple, Aim.World(0, 3));
        Assert.Equal(held, apple.Object.Position);
        finger.Release();
        show.Play(1);

        Assert.Equal((new Vector3(-4, 0, 0), 0), (apple.Object.Position, apple.Object.Need<Card>().Order));
    }
}
