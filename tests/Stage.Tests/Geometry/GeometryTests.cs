/*
 * Checks the geometry of colliders and the queries that find them on the stage. Put builds a named
 * shape at a place, and a test then asks the collider itself or Geometry about points, overlaps,
 * areas and casts. No test here steps the show, so changes to transforms, sizes, switches and
 * sprites must count at once.
 */
using SkiaSharp;

namespace Corvanta.Stage.Tests;

public sealed class GeometryTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData("box", 1, 0.5f, 1, 0.5f)]
    [InlineData("box", 3, 3, 1, 1)]
    [InlineData("circle", 3, 4, 0.6f, 0.8f)]
    [InlineData("circle", 0, 0, 0, 0)]
    [InlineData("cup", 0.5f, 1, 1, 1)]
    [InlineData("cup", -1.5f, -1, -1.5f, -1)]
    [InlineData("ring", 0, 0.5f, 0, 1)]
    [InlineData("ring", 1.5f, 0, 1.5f, 0)]
    [InlineData("edge", 0, 1, -0.5f, 0.5f)]
    public void A_point_inside_is_its_own_closest(string shape, float x, float y, float closestX, float closestY)
    {
        var collider = Put(shape);

        // Points outside move to the nearest outline: (3, 4) is 5 from the centre, so the unit
        // circle gives (0.6, 0.8). The hollow of the cup and the hole of the ring count as
        // outside. For the edge, (0, 1) is equally far from both arms, and the first one wins.
        Near(new Vector2(closestX, closestY), collider.Closest(new Vector2(x, y)));
        Assert.Equal((x, y) == (closestX, closestY), collider.Contains(new Vector2(x, y)));
    }

    [Theory]
    [InlineData("box", "box", 2, 0, true)]
    [InlineData("box", "box", 2.01f, 0, false)]
    [InlineData("box", "circle", 1.7f, 1.7f, true)]
    [InlineData("box", "circle", 1.8f, 1.8f, false)]
    [InlineData("circle", "circle", 1.5f, 1.5f, false)]
    [InlineData("box", "pea", 0, 0, true)]
    [InlineData("cup", "pea", 0, 0, false)]
    [InlineData("ring", "pea", 0, 0, false)]
    [InlineData("ring", "pea", 1.5f, 0, true)]
    [InlineData("plank", "post", 0, 0, true)]
    [InlineData("edge", "pea", 0, 1, false)]
    [InlineData("edge", "post", 0, 0, true)]
    public void Shapes_overlap_by_their_true_outlines(string one, string other, float x, float y, bool overlaps)
    {
        var (a, b) = (Put(one), Put(other, x, y));

        // Touching counts, so boxes 2 apart overlap. A circle at (1.7, 1.7) is 0.99 from the box's
        // corner and overlaps; at (1.8, 1.8) it is 1.13 away and does not, though their bounds
        // still cross. Plank and post cross without a corner of either inside the other.
        Assert.Equal((overlaps, overlaps), (a.Overlaps(b), b.Overlaps(a)));
        // The shape that asks is not among its own results.
        Assert.Equal(overlaps ? [b] : [], Geometry.Overlapping(a));
    }

    [Fact]
    public void A_shape_follows_a_mirrored_and_turned_parent_without_a_frame_passing()
    {
        var parent = new StageObject("parent");
        var box = parent.Put("box", new BoxCollider(2, 1) { Offset = new Vector2(1, 0) }, at: new Vector2(2, 0));
        // With its offset the box spans x from 2 to 4 and y from -0.5 to 0.5.
        Assert.Equal(box, Geometry.At(new Vector2(3.9f, 0)));

        (parent.LocalScale, parent.LocalAngle) = (new Vector3(-2, 1, 1), 90);
        // The parent takes (x, y) to (-2x, y) and then a quarter turn to (-y, -2x). The box now
        // spans y from -8 to -4 and x from -0.5 to 0.5, so 0.4 hits and 0.6 misses until its
        // height grows to 2.
        Assert.Equal(box, Geometry.At(new Vector2(0.4f, -7.9f)));
        Assert.Null(Geometry.At(new Vector2(0.6f, -7.9f)));

        box.Size = new Vector2(2, 2);
        Assert.Equal(box, Geometry.At(new Vector2(0.6f, -7.9f)));
    }

    [Fact]
    public void Switched_off_it_is_not_found_but_still_serves_as_a_shape()
    {
        var (box, pea) = (Put("box"), Put("pea"));
        box.Enabled = false;

        Assert.Equal([pea], Geometry.AllAt(Vector2.Zero));
        Assert.Equal([pea], Geometry.Overlapping(box));
        Near(new Vector2(1, 0), box.Closest(new Vector2(5, 0)));
    }

    [Fact]
    public void Filters_choose_by_layer_and_trigger()
    {
        var (trigger, layered) = (Put("box"), Put("box"));
        (trigger.IsTrigger, layered.Object.Layer) = (true, 31);

        // The circle reaches back to x = 0.9 and so just into both boxes, whose sides are at 1.
        Assert.Equal([trigger, layered], Geometry.InCircle(new Vector2(1.2f, 0), 0.3f));
        Assert.Equal([layered], Geometry.InBox(Screen.Bounds, ColliderFilter.Solid));
        Assert.Equal([trigger], Geometry.AllAt(Vector2.Zero, ColliderFilter.OnLayers(0, 5)));
    }

    [Theory]
    [InlineData("box", -5, 0, 1, 0, 0, 4)]
    [InlineData("box", -5, 0, 2, 0, 0.5f, 3.5f)]
    [InlineData("box", -5, 1.3f, 1, 0, 0.5f, 3.6f)]
    [InlineData("box", -5, 0, -1, 0, 0.5f, -1)]
    [InlineData("box", -5, 2, 1, 0, 0.5f, -1)]
    [InlineData("box", -50, 0, 1, 0, 0, -1)]
    [InlineData("box", 1.2f, 0, 0, 0, 0.3f, 0)]
    [InlineData("circle", 0, 5, 0, -1, 1, 3)]
    [InlineData("cup", 0, 5, 0, -1, 0.5f, 5.5f)]
    [InlineData("edge", 1, -3, 0, 1, 0, 4)]
    [InlineData("edge", 0, -3, 0, 1, 0, 3)]
    public void A_cast_goes_until_it_touches(
        string shape,
        float x,
        float y,
        float dx,
        float dy,
        float radius,
        float way
    )
    {
        Put(shape);

        var found = Geometry.Cast(new Vector2(x, y), new Vector2(dx, dy), radius, distance: 10);

        // The direction's length does not scale the distance: (2, 0) still gives 3.5. Passing at
        // height 1.3 with radius 0.5, the circle meets the corner at (-1, 1) when its centre is
        // 0.4 before it, hence 3.6. A start that already touches gives 0, even without a
        // direction. Here -1 means anything but exactly one hit, such as a box 49 away with a
        // reach of 10.
        Assert.Equal(way, found is [var only] ? only.Distance : -1, 0.001f);
    }

    [Fact]
    public void An_outline_follows_its_sprite()
    {
        using var leftHalf = Texture.Drawn(200, 200, canvas => canvas.Clear(SKColors.Empty));
        using var whole = Texture.Drawn(200, 200, canvas => canvas.Clear(SKColors.Red));
        leftHalf.Draw(canvas =>
        {
            canvas.ClipRect(SKRect.Create(100, 200));
            canvas.Clear(SKColors.Red);
        });
        var picture = new StageObject("picture").Add(new SpriteRenderer(Sprite.Of(leftHalf)));
        var outline = picture.Object.Add(new OutlineCollider());
        // Each pair tells whether there is paper left and right of the middle. The collider is
        // asked straight after each change of the renderer and must not keep an old outline.
        Assert.Equal((true, false), Sides());

        picture.FlipX = true;
        Assert.Equal((false, true), Sides());

        picture.Sprite = Sprite.Of(whole);
        Assert.Equal((true, true), Sides());

        picture.Sprite = null;
        Assert.Equal((false, false), Sides());
        Assert.Null(Geometry.At(Vector2.Zero));

        (bool, bool) Sides() => (outline.Contains(new Vector2(-0.5f, 0)), outline.Contains(new Vector2(0.5f, 0)));
    }

    /// <summary>
    /// Sets the shape up by name at a world position. The cup is a single concave outline, open at
    /// the top, the ring has a second loop inside the first, and a name not listed gives the
    /// V-shaped edge.
    /// </summary>
    static Collider Put(string shape, float x = 0, float y = 0) =>
        new StageObject(shape) { Position = new Vector3(x, y, 0) }.Add<Collider>(
            shape switch
            {
                "box" => new BoxCollider(2, 2),
                "plank" => new BoxCollider(6, 0.2f),
                "post" => new BoxCollider(0.2f, 6),
                "circle" => new CircleCollider(1),
                "pea" => new CircleCollider(0.1f),
                "cup" => new PolygonCollider([
                    new(-2, 2),
                    new(-2, -2),
                    new(2, -2),
                    new(2, 2),
                    new(1, 2),
                    new(1, -1),
                    new(-1, -1),
                    new(-1, 2),
                ]),
                "ring" => new PolygonCollider { Loops = [Square(2), Square(1)] },
                _ => new EdgeCollider(new(-2, 2), new(0, 0), new(2, 2)),
            }
        );

    /// <summary>
    /// Corners run counterclockwise from the lower left. Both loops of the ring run the same way,
    /// so its hole comes from the nesting, not from the direction.
    /// </summary>
    static Vector2[] Square(float half) => [new(-half, -half), new(half, -half), new(half, half), new(-half, half)];

    static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"{actual}");
}
