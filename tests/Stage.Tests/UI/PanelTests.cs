using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class PanelTests
{
    [Fact]
    public void Children_follow_their_anchors_at_once_and_keep_what_a_tween_did()
    {
        using var show = new Rehearsal();
        var card = Put(new Canvas())
            .Object.Put("card", new Panel(400, 200) { Anchor = Anchor.BottomLeft }, new(10, 20));
        var inside = card.Object.Put("inside", Panel.Whole(new Borders(10, 0, 30, 0)));
        var corner = inside.Object.Put("corner", new Panel(50, 50) { Anchor = Anchor.TopRight });
        Assert.Equal(new Box(new(330, 170), new(380, 220)), corner.OnScreen);

        corner.MoveBy(new Vector2(-5, 0), 0.1f);
        show.Play(0.2f);
        card.Size = new Vector2(600, 300);

        Assert.Equal(new Box(new(20, 20), new(580, 320)), inside.OnScreen);
        Assert.Equal(new Vector3(575, 320, 0), corner.Object.Position);
        Assert.Equal(new Vector2(-5, 0), corner.Offset);
    }

    [Fact]
    public void A_canvas_follows_its_camera_and_covers_the_screen_when_that_is_gone()
    {
        using var show = new Rehearsal();
        var camera = Put(new Camera { HasLamp = false });
        Put(new Canvas { Camera = camera }).Put("cover", Panel.Whole(), new Image { Colour = Red });
        Card(Blue, 30, 0).Order = 1;

        (camera.Object.Position, camera.Size) = (new Vector3(30, 0, -10), 8);
        show.Step();
        Sees((-7.9f, 4.9f, Red), (0, 0, Blue));

        camera.Object.Destroy();
        show.Step();
        Sees((-7.9f, 4.9f, Red), (7.9f, -4.9f, Red));
    }

    [Fact]
    public void A_canvas_in_the_world_is_measured_in_pixels_and_hides_colliders()
    {
        using var show = new Rehearsal();
        var behind = Put(new BoxCollider { Size = new Vector2(9) });
        var image = Put(Canvas.InWorld(240, 120), 2, 0).Put("sign", Panel.Whole(), new Image());

        Assert.Equal(2, image.Bounds.Width, 0.001f);
        Assert.Equal(image.Object, Picking.Front(Aim.World(2.9f, 0).Pixels)?.Object);
        Assert.Equal(behind.Object, Picking.Front(Aim.World(3.1f, 0).Pixels)?.Object);
    }

    // The quarters: upper left, upper right, lower left, lower right. The picture is red on the left, blue on the right.
    [Theory]
    [InlineData(Filling.Rightwards, 0.5f, false, "r.r.")]
    [InlineData(Filling.Leftwards, 0.5f, false, ".b.b")]
    [InlineData(Filling.Upwards, 0.5f, false, "..rb")]
    [InlineData(Filling.Downwards, 0.5f, true, "br..")]
    [InlineData(Filling.Clockwise, 0.75f, false, ".brb")]
    [InlineData(Filling.Anticlockwise, 0.25f, false, "r...")]
    [InlineData(Filling.Clockwise, 0.99f, false, "rbrb")]
    [InlineData(Filling.Clockwise, 1, true, "brbr")]
    public void An_image_fills_and_mirrors(Filling filling, float amount, bool flips, string quarters)
    {
        using var show = new Rehearsal();
        var image = new Image(Sprite.Of(Flag()))
        {
            Filling = filling,
            Amount = amount,
            FlipX = flips,
        };
        Put(new Canvas()).Put("flag", new Panel(960, 960), image);

        Sees([
            .. quarters.Select(
                (seen, i) =>
                    (
                        i % 2 * 6f - 3,
                        3f - i / 2 * 6,
                        seen == 'r' ? Red
                        : seen == 'b' ? Blue
                        : Bare
                    )
            ),
        ]);
    }

    [Fact]
    public void Masks_and_clippings_cut_what_is_below_them()
    {
        using var show = new Rehearsal();
        var canvas = Put(new Canvas());
        var mask = canvas.Put("mask", new Panel(240, 240), new Image(Square), new(-480, 0)).AsMask();
        mask.Put("inside", new Panel(900, 900), new Image { Colour = Red, Masking = Masking.Inside });
        var clip = canvas.Put("clip", new Panel(240, 240), new Clipping(), new(480, 0));
        clip.Put("letter", new Panel(900, 900), new TextRenderer("I", 900) { Colour = Blue });

        Sees((-4, 0, Red), (-4, 2, Bare), (4, 0, Blue), (4, 2, Bare));
    }

    [Fact]
    public void Layouts_place_children_as_they_come_go_and_grow()
    {
        using var show = new Rehearsal();
        var row = Put(new Canvas()).Put("row", new Panel(), new Row(10) { Hugs = true });
        var panels = Enumerable.Range(0, 3).Select(_ => row.Object.Put("cell", new Panel(100, 50))).ToList();
        Assert.Equal([-110, 0, 110], panels.Select(panel => panel.Object.LocalPosition.X));

        panels[1].Object.IsOn = false;
        panels[2].Size = new Vector2(200, 80);
        Assert.Equal(new Vector2(310, 80), row.Panel().Size);
        Assert.Equal(new Vector3(55, 0, 0), panels[2].Object.LocalPosition);

        panels[2].Object.SiblingIndex = 0;
        show.Step();
        panels[0].MoveYTo(7, 0.1f, local: true);
        show.Play(0.2f);
        Assert.Equal(new Vector3(105, 7, 0), panels[0].Object.LocalPosition);
    }

    [Fact]
    public void A_grid_has_as_many_columns_as_fit()
    {
        using var show = new Rehearsal();
        var grid = Put(new Canvas())
            .Put("grid", new Panel(330, 400), new Grid(new(100), new(10)) { Gravity = new(0, 1) });
        var panels = Enumerable.Range(0, 5).Select(_ => grid.Object.Put("cell", new Panel(60, 60))).ToList();
        Assert.Equal(new Vector3(-5, 40, 0), panels[4].Object.LocalPosition);

        panels[0].Object.Destroy();
        Assert.Equal(new Vector3(-115, 40, 0), panels[4].Object.LocalPosition);
    }
}
