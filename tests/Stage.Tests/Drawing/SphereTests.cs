/*
 * Checks a textured globe seen through a perspective camera: its map, the markers on it and the
 * search for a touched place. The constructor builds camera and globe and steps once, so each test
 * starts from a stage that has been through a frame. Tests then turn the globe or add a marker,
 * and compare photographs, picking or coordinates.
 */
using SkiaSharp;

namespace Corvanta.Stage.Tests;

public sealed class SphereTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Sphere globe;

    /// <summary>Seen from so near that the horizon lies well before the ball's centre.</summary>
    public SphereTests()
    {
        var camera = new Camera { Projection = Projection.Perspective, HasLamp = false };
        new StageObject("camera") { LocalPosition = new Vector3(0, 0, -8) }.Add(camera);
        globe = Studio.Put(new Sphere(Sprite.Of(East()), 3) { IsLit = false });
        show.Step();
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void The_map_lies_around_it_and_turns_with_it()
    {
        // Longitude 0 faces the camera at first, with the blue west on the left. Turning to 180
        // brings the map's edge to the front and swaps the sides.
        Sees(Studio.Blue, Studio.Red);
        globe.Show(new GlobePlace(180, 0), 0);
        show.Step(2);
        Sees(Studio.Red, Studio.Blue);

        static void Sees(Rgba left, Rgba right)
        {
            using var photograph = Studio.Photograph();
            Assert.Equal((left.R > left.B, right.R > right.B), (IsRed(photograph, -1), IsRed(photograph, 1)));
            Studio.Near(Studio.Bare, photograph.At(0, 4.5f));
        }

        // At reckons with the usual camera's scale, so -1 and 1 simply mean ten pixels left and
        // right of the middle here, not world units.
        static bool IsRed(Texture photograph, float x) => photograph.At(x, 0) is var seen && seen.R > seen.B;
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(60, 0, true)]
    [InlineData(80, 0, false)]
    [InlineData(0, -80, false)]
    [InlineData(180, 20, false)]
    public void A_marker_is_seen_and_touched_only_on_the_near_side(float longitude, float latitude, bool isNear)
    {
        var marker = globe.Mark("marker", new GlobePlace(longitude, latitude));
        marker.Add(new SpriteRenderer(Studio.Square) { Colour = Studio.Green, IsLit = false });
        marker.Add(new CircleCollider(0.3f));
        marker.LocalScale = new Vector3(0.3f);
        show.Step();

        // From 8 units away, a ball of radius 3 shows its surface up to the angle whose cosine is
        // 3/8, about 68 degrees from the front. So 60 is seen and 80 is hidden, although both are
        // on the front half.
        var at = Camera.Main.ToScreen(marker.Position);
        using var photograph = Studio.Photograph();
        // Screen positions are divided by 12 to land in the 160 by 100 photograph.
        var seen = photograph[(int)(at.X / 12), (int)(at.Y / 12)];
        Assert.Equal(isNear, seen.G > 0.6f);
        Assert.Same(isNear ? marker : globe.Object, Picking.Front(at)!.Value.Object);
    }

    [Fact]
    public void The_finger_finds_the_place_that_it_touches()
    {
        var place = new GlobePlace(-35, 25);
        // The place ends up 15 degrees off the middle in both directions, so mixing up the axes or
        // forgetting the rotation would give another answer. It goes from globe to world to
        // screen, and PlaceAt must undo all of it.
        globe.Ball.LocalRotation = new GlobePlace(-50, 10).InFront;
        var found = globe.PlaceAt(Camera.Main.ToScreen(globe.Ball.ToWorld(place.Direction * 3)))!.Value;

        Assert.Equal(place.Longitude, found.Longitude, 1);
        Assert.Equal(place.Latitude, found.Latitude, 1);
        Assert.Null(globe.PlaceAt(new Vector2(20, 20)));
    }

    /// <summary>Red in the east, blue in the west.</summary>
    static Texture East() =>
        Texture.Drawn(
            200,
            100,
            canvas =>
            {
                canvas.Clear(SKColors.Blue);
                // Clear fills just the clipped area, so the second one paints the right half and
                // leaves the left blue.
                canvas.ClipRect(new SKRect(100, 0, 200, 100));
                canvas.Clear(SKColors.Red);
            }
        );
}
