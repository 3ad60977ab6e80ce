/*
 * Checks who is drawn in front of whom: by layer, order, depth and hierarchy, within groups, and
 * between cameras. Most tests put coloured cards on one spot and ask through Sees which colour is
 * on top. Where DrawOrder.Compare is asked as well, it must agree with the picture, since a
 * positive result means that the first object is in front.
 */
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class DrawOrderTests
{
    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(0, 0, -0.0001f, true)]
    [InlineData(0, 1, 5, true)]
    [InlineData(0, -1, -5, false)]
    [InlineData(1, -9, 5, true)]
    public void Layer_then_order_then_nearness_then_hierarchy_say_who_is_in_front(
        int layer,
        int order,
        float nearer,
        bool wins
    )
    {
        using var show = new Rehearsal();
        var (first, second) = (Card(Red), Card(Blue));
        first.Object.Position = second.Object.Position = new Vector3(0, 0, 30);
        // With all else equal, the card added later lies on top.
        Sees((0, 0, Blue));

        (first.SortingLayer, first.Order) = (new SortingLayer("Own", layer), order);
        // Less z is nearer to the eye, so a negative value brings the card forward. The rows with
        // 5 and -5 show that order outweighs depth, and the one with -9 that layer outweighs
        // order.
        first.Object.Position += new Vector3(0, 0, nearer);

        Sees((0, 0, wins ? Red : Blue));
        Assert.Equal(wins, DrawOrder.Compare(first.Object, second.Object) > 0);
    }

    [Fact]
    public void A_group_sorts_as_one_for_the_eye_and_for_the_finger()
    {
        using var show = new Rehearsal();
        var figure = Put(new SortingGroup());
        var hat = Card(Red, parent: figure.Object);
        var bare = new StageObject("collider", hat.Object);
        var wall = Card(Blue);
        (hat.Order, wall.Order) = (10, 5);
        // The hat's 10 counts only within its group, which stands at 0 against the wall's 5.
        Check(inFront: false);

        // Now the group stands at 6, above 5.
        DrawOrder.Shift(figure.Object, 6);
        Check(inFront: true);

        (figure.Order, figure.Enabled) = (0, false);
        // With the group switched off, the hat is compared with the wall by its own order.
        Check(inFront: true);

        figure.Enabled = true;
        wall.Object.SetParent(figure.Object);
        // Both are in the group now, so their own orders decide: 10 against 5.
        Check(inFront: true);

        void Check(bool inFront)
        {
            Sees((0, 0, inFront ? Red : Blue));
            // The bare object has no renderer, so its place has to come from the hat and the group
            // above it.
            Assert.Equal(inFront, DrawOrder.Compare(bare, wall.Object) > 0);
        }
    }

    [Fact]
    public void Cameras_show_their_layers_in_order_and_the_screen_lies_over_all()
    {
        using var show = new Rehearsal();
        var close = Put(
            new Camera
            {
                Order = 1,
                Layers = 1 << 4,
                Size = 2.5f,
            },
            20
        );
        var wide = Put(new Camera { Layers = 1, Background = Rgba.Black });
        var room = Card(Red);
        (room.Size, room.Order) = (new Vector2(8), 100);
        var toy = Card(Blue, 20).Object;
        toy.Layer = 4;
        var button = Card(Green, 960, 600, Put(new OnScreen { Order = -5 }).Object);
        button.Size = new Vector2(120);

        // The close camera shows half as much as usual, so the toy reaches to 2 and is seen at
        // 1.5. It covers the room despite the room's order of 100, because the order of the
        // cameras goes first. The button's group has order -5 and still lies over both.
        Sees((0, 0, Green), (1.5f, 0, Blue), (3, 0, Red), (6, 0, Rgba.Black));
        Assert.Same(wide, Camera.Main);
        Assert.True(DrawOrder.Compare(toy, room.Object) > 0 && DrawOrder.Compare(button.Object, toy) > 0);
        // The screen's centre is (960, 600). The camera sees 5 units over 1200 pixels, so 240
        // pixels to the right are 1 unit, and 20 + 1 = 21.
        Assert.Equal(new Vector2(21, 0), Vector2.Round(close.ToWorld(new Vector2(1200, 600)) * 100) / 100);

        close.Destroy();
        wide.Destroy();
        // What lies on the screen needs no camera.
        Sees((0, 0, Green));
    }

    [Fact]
    public void The_house_camera_moves_the_view_and_goes_with_its_scene()
    {
        using var show = new Rehearsal();
        // The card is 2 units wide, so the size becomes 10, twice the usual. The card at 12 is
        // then seen at 6 and ends at 6.5, which leaves 6.8 bare.
        show.Write("Far", () => Camera.Main.Size = Card(Red, 12).Bounds.Width * 5);
        show.Write("Near", () => Card(Red, 6));

        show.Open("Far");
        Sees((6, 0, Red), (6.8f, 0, Bare));

        show.Open("Near");
        Sees((6.8f, 0, Red));
        // The camera changed by the first scene must not carry over into the next one.
        Assert.Equal(Camera.UsualSize, Camera.Main.Size);
    }

    [Fact]
    public void In_perspective_what_is_twice_as_far_is_half_as_large()
    {
        using var show = new Rehearsal();
        (Camera.Main.Projection, Camera.Main.FieldOfView) = (Projection.Perspective, 90);
        Card(Red, 8);
        Card(Blue).Object.Position = new Vector3(8, 0, 10);
        Card(Green).Object.Position = new Vector3(0, 0, -11);

        // At 90 degrees half the view's height equals the distance. From 10 units away the red
        // card at 8 is seen at 4; from 20 away the blue one is seen at 2 and ends at 2.25. The
        // green card, at -11, is behind the eye.
        Sees((4, 0, Red), (2, 0, Blue), (2.4f, 0, Bare), (0, 0, Bare));
    }

    sealed class OnScreen : SortingGroup
    {
        public override bool IsOnScreen => true;
    }
}
