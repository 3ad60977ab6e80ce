/*
 * Checks the Painter as a whole: fitting the window, exact pixels, the cost of a frame, the life
 * of textures, light, failures and captures. A frame has two halves: Compose takes in the scene
 * for a window size, then Paint puts it on a canvas, while Photograph returns a finished picture.
 * Several tests change the scene or release something between those halves or between frames, and
 * look at what the painter still holds.
 */
using SkiaSharp;
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class PainterTests
{
    /// <summary>
    /// The picture keeps the shape of 160 by 100. Of 200 columns 40 are spare, 20 on each side; of
    /// 161 just one is, and it goes to the right, so left stays 0.
    /// </summary>
    [Theory]
    [InlineData(200, 100, 20, 0)]
    [InlineData(160, 140, 0, 20)]
    [InlineData(161, 100, 0, 0)]
    public void The_screen_is_fitted_whole_and_a_curtain_hangs_around_it(int width, int height, int left, int top)
    {
        using var show = new Rehearsal();
        Card(Red).Size = new Vector2(40);
        Card(Blue, -7, 4);
        var bakes = 0;
        using var painter = new Painter(
            (canvas, _) =>
            {
                bakes++;
                canvas.Clear(SKColors.Lime);
            }
        );
        var fit = new ScreenFit(width, height);

        using var seen = painter.Photograph(width, height);

        // Pictures are read from the bottom row up, so this is the upper left corner of the stage,
        // and the next point is its lower right one.
        Near(Blue, seen[left, height - 1 - top]);
        Near(Red, seen[left + 159, top]);
        Near(Green, seen[width - 1, 0]);
        // The window counts down from the top and the screen up from the bottom, so the upper left
        // corner has the screen's full height.
        Assert.Equal(new Vector2(0, Screen.Height), fit.ToScreen(new Vector2(left, top)));
        Assert.True(Vector2.Distance(new(300, 700), fit.ToScreen(fit.ToWindow(new Vector2(300, 700)))) < 0.01f);
        // The first call settles the painter on this size; only then does the count show that an
        // unchanged size bakes nothing anew.
        painter.Compose(fit);
        bakes = 0;
        painter.Compose(fit);
        Assert.Equal(0, bakes);
    }

    [Fact]
    public void Painting_in_tiles_gives_the_picture_that_Skia_gives()
    {
        using var show = new Rehearsal();
        var flag = Sprite.Of(Flag(), pixelsPerUnit: 7);
        // At 25 pixels to the unit, 0.013 is about a third of a pixel, so the scenery does not lie
        // exactly on the window's pixels.
        Put(new SpriteRenderer(Sprite.Of(Scenery(), pixelsPerUnit: 25)), 0.013f, -0.021f);
        for (var i = 0; i < 40; i++)
        {
            var card = Put(new SpriteRenderer(flag), Chance.Range(-9f, 9), Chance.Range(-6f, 6));
            (card.Colour, card.FlipX) = (new Rgba(Chance.Value, 1, Chance.Value, Chance.Range(0.3f, 1.2f)), i % 2 == 0);
            (card.Object.LocalAngle, card.Object.LocalScale) = (i * 37, new Vector3(Chance.Range(0.3f, 1.5f), 1, 1));
        }
        using var painter = new Painter();
        painter.Compose(new ScreenFit(403, 250));

        using var bySkia = Texture.Drawn(403, 250, canvas => painter.Paint(canvas, null));
        using var inTiles = painter.Photograph(403, 250);

        // The two may disagree about a pixel whose centre lies on an edge.
        var differing = bySkia
            .ReadPixels()
            .Zip(inTiles.ReadPixels())
            .Chunk(4)
            .Count(pixel => pixel.Any(pair => Math.Abs(pair.First - pair.Second) > 6));
        Assert.InRange(differing, 0, 100);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(17, 0.5f)]
    public void Scenery_shows_no_seams_between_its_cells(float angle, float alpha)
    {
        using var show = new Rehearsal();
        // The wall is 25 units wide, more than the view's diagonal of about 19, so it fills the
        // window at any angle.
        var wall = Sprite.Of(Texture.Drawn(500, 500, canvas => canvas.Clear(SKColors.Blue)), pixelsPerUnit: 20);
        Put(new SpriteRenderer(wall) { IsLit = false, Colour = new Rgba(1, 1, 1, alpha) }).Object.LocalAngle = angle;
        using var painter = new Painter();

        using var seen = painter.Photograph(320, 200);

        Near(Rgba.Lerp(Bare, Blue, alpha), seen[0, 0]);
        // Each pixel is read as one number and there must be only one value. At half alpha, cells
        // that overlapped would be blended twice and show as a second one.
        Assert.Single(seen.ReadPixels().Chunk(4).Select(pixel => BitConverter.ToInt32(pixel)).Distinct());
    }

    [Fact]
    public void Sprites_of_one_texture_are_one_call_and_a_frame_allocates_nothing()
    {
        using var show = new Rehearsal();
        var group = Put(new SortingGroup());
        var cards = Enumerable.Range(0, 300).Select(i => Card(Red, i % 10, 0, group.Object)).ToList();
        // It stands far outside the view, which ends at 8.
        Put(new SpriteRenderer(Sprite.Of(Flag())), 30);
        using var painter = new Painter();
        using var surface = SKSurface.Create(new SKImageInfo(16, 10));
        var canvas = surface.Canvas;
        // Two frames run first, so that what is set up only once, and both orders of the seventh
        // card, are not counted as garbage.
        Frame();
        Frame();

        Assert.Equal(0, Garbage.Of(Frame));
        Assert.Equal(2, painter.DrawCalls);

        void Frame()
        {
            // The order flips between two values, so the frames measured include sorting anew.
            cards[7].Order = 1 - cards[7].Order;
            painter.Compose(new ScreenFit(16, 10));
            painter.Paint(canvas, null);
        }
    }

    [Fact]
    public void A_texture_released_in_mid_frame_lasts_until_the_frame_is_painted()
    {
        using var show = new Rehearsal();
        using var memory = new SKBitmap(4, 4, SKColorType.Rgba8888, SKAlphaType.Premul);
        memory.Erase(SKColors.Red);
        var texture = new Texture("sheet", 4, 4, memory.GetPixels(), memory);
        Put(new SpriteRenderer(Sprite.Of(texture, pixelsPerUnit: 1)));
        using var painter = new Painter();
        painter.Compose(new ScreenFit(160, 100));

        // The composed frame still needs these pixels, so the memory must outlive this call and be
        // freed by the painting that follows. Its handle turns to zero when that happens.
        texture.Dispose();
        Assert.NotEqual(0, memory.Handle);
        using var seen = Texture.Drawn(160, 100, canvas => painter.Paint(canvas, null));

        Near(Red, seen.At(0, 0));
        Assert.Equal(0, memory.Handle);
        Assert.Equal(0, painter.TexturesKept);
        // A frame composed afterwards leaves the released texture out.
        Sees((0, 0, Bare));
    }

    [Fact]
    public void A_texture_rests_once_each_time_it_has_left_the_screen()
    {
        using var show = new Rehearsal();
        using var memory = new SKBitmap(4, 4, SKColorType.Rgba8888, SKAlphaType.Premul);
        var rests = 0;
        using var texture = new Texture("sheet", 4, 4, memory.GetPixels(), memory, () => rests++);
        var card = Put(new SpriteRenderer(Sprite.Of(texture, pixelsPerUnit: 1)));
        using var painter = new Painter();
        using var window = new Texture(16, 10);

        // The count goes up only in the rounds where the card is hidden, by one over 30 frames,
        // and not when it comes back.
        foreach (var (isShown, restsSoFar) in new[] { (true, 0), (false, 1), (true, 1), (false, 2) })
        {
            card.Enabled = isShown;
            for (var frame = 0; frame < 30; frame++)
            {
                painter.Compose(new ScreenFit(16, 10));
                window.Draw(canvas => painter.Paint(canvas, null));
            }
            Assert.Equal(restsSoFar, rests);
        }
    }

    [Fact]
    public void The_lamp_dims_the_far_corner_unless_it_is_switched_off()
    {
        using var show = new Rehearsal();
        Put(new SpriteRenderer(Square) { Size = new Vector2(16, 10) });
        using var lit = Photograph();
        Near(Rgba.White, lit.At(-1, 1));
        // The middle stays fully white while the corner keeps 70 to 90 percent.
        Assert.InRange(lit.At(7.8f, -4.8f).G, 0.7f, 0.9f);

        Camera.Main.HasLamp = false;

        Sees((7.8f, -4.8f, Rgba.White));
    }

    [Fact]
    public void A_renderer_that_fails_is_logged_and_the_others_are_drawn()
    {
        using var show = new Rehearsal();
        // It is added first, so the red card shows that drawing goes on after the failure.
        Put(new Scribble(_ => throw new InvalidOperationException("Out of ink")));
        Card(Red);

        Sees((0, 0, Red));

        Assert.Contains("Out of ink", Assert.Single(show.Take(Severity.Error)));
    }

    [Fact]
    public void A_capture_is_a_part_of_the_screen_or_what_one_camera_sees()
    {
        using var show = new Rehearsal();
        // The two cards meet at the centre of the screen, red above and blue below, both to the
        // right of x = 0. In a part 40 pixels wide and 20 high, their shared corner lies between
        // columns 19 and 20 and rows 9 and 10.
        Card(Red, 1, 1);
        Card(Blue, 1, -1).Object.Layer = 3;
        var camera = Put(new Camera { Layers = 1 << 3, Enabled = false });
        var part = Box.Around(Screen.Size / 2, new Vector2(40, 20));

        using var screen = Capture.OfScreen(part);
        using var alone = Capture.Through(camera, part);

        Assert.Equal((40, 20), (screen.Width, screen.Height));
        Assert.Equal([Red, Blue, Bare], [screen[20, 10], screen[20, 9], screen[19, 9]]);
        // The camera is switched off and can still be captured through. It sees only layer 3, so
        // the place of the red card is left clear.
        Assert.Equal([Rgba.Clear, Blue], [alone[20, 10], alone[20, 9]]);
    }
}
