/*
 * Checks that painting only what has changed leaves the same pixels as painting the whole window,
 * and that no more is painted than needed. An Easel joins a Painter to a pixel buffer that
 * outlives the frame, so whatever is not repainted stays as it was. Each call of PaintChanges
 * composes the current scene, paints it and returns the rectangles that were touched. The long
 * test drives two easels over one scene of random changes; the shorter ones look at the rectangles
 * themselves.
 */
using System.Runtime.InteropServices;
using SkiaSharp;
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class ChangesTests
{
    [Theory]
    [InlineData(false, 0)]
    // Skia's last digit can depend on where it is clipped.
    [InlineData(true, 2)]
    public void A_thousand_frames_painted_only_where_they_changed_are_those_painted_whole(
        bool isOnCanvas,
        int tolerance
    )
    {
        using var show = new Rehearsal();
        // The view is 16 units wide, so a unit is about 12.56 pixels here and edges seldom fall on
        // whole pixels.
        var window = new ScreenFit(201, 126);
        var troupe = Troupe();
        var rimmed = Put(new SpriteRenderer(Sprite.Of(Flag(), pixelsPerUnit: 10)) { Effect = Effect.Outline }, 5, 2);
        rimmed.Object.LocalScale = new Vector3(0.3f);
        var brush = Put(new Brush(Box.Around(Vector2.Zero, new Vector2(6, 4))));
        Put(Scribble.Bar()).RevealedBy = brush;
        var hill = Put(new SpriteRenderer(Sprite.Of(Scenery(), pixelsPerUnit: 25)), 3, 1);
        using var thrifty = new Easel { HasCanvas = isOnCanvas };
        using var lavish = new Easel { HasCanvas = isOnCanvas };

        for (var frame = 0; frame < 1000; frame++)
        {
            for (var changes = Chance.Range(0, 4); changes > 0; changes--)
                Change(Chance.Pick(troupe));
            if (frame % 20 == 0)
                brush.PaintTo(Somewhere());
            // It hides the others, or does not.
            if (frame % 40 == 30)
                hill.Order = Chance.Range(-8, 5);
            if (frame % 100 == 50)
                Particles.Burst(ParticleKind.Sparkles, Somewhere());
            // Never steady for long, or the two would bake it at different times.
            rimmed.Set("_OutlineSize", 2 + frame % 5);
            show.Step();

            thrifty.PaintChanges(window);
            // Forgetting first makes this easel paint the whole window, which gives the picture to
            // compare with.
            lavish.Forget();
            lavish.PaintChanges(window);

            // The largest difference in any one byte counts. The buffers are longer than this
            // window needs, but their unused ends are zero in both.
            var difference = thrifty.Pixels.Zip(lavish.Pixels, (one, other) => Math.Abs(one - other)).Max();
            Assert.True(difference <= tolerance, $"Frame {frame} differs by {difference}.");
        }
    }

    /// <summary>
    /// The rectangles are compared exactly: the whole window at first, nothing while the scene
    /// rests, and one part after one card has changed.
    /// </summary>
    [Fact]
    public void What_stands_still_is_not_painted_again_until_the_window_has_lost_its_picture()
    {
        using var show = new Rehearsal();
        using var easel = new Easel();
        var window = new ScreenFit(320, 200);
        var whole = new SKRectI(0, 0, 320, 200);
        Card(Red, -7, 4);
        var card = Card(Blue, 7, -4);
        Assert.Equal([whole], easel.PaintChanges(window));
        Assert.Empty(easel.PaintChanges(window));

        card.Colour = Green;
        // The card's centre is at pixel (300, 180), as a unit is 20 pixels here. The rectangle
        // starts at multiples of 64, ends at the window's edge and leaves out the red card in the
        // opposite corner.
        Assert.Equal([new SKRectI(256, 128, 320, 200)], easel.PaintChanges(window));

        easel.Forget();
        Assert.Equal([whole], easel.PaintChanges(window));
        // Another window size calls for a whole picture even without Forget.
        Assert.Equal([new SKRectI(0, 0, 160, 100)], easel.PaintChanges(new ScreenFit(160, 100)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_moves_behind_opaque_paper_is_painted_only_when_that_has_gone(bool isOnCanvas)
    {
        using var show = new Rehearsal();
        using var easel = new Easel { HasCanvas = isOnCanvas };
        var window = new ScreenFit(320, 200);
        var card = Card(Red, 4, 2);
        // Two that cover the screen only together.
        var paper = Texture.Drawn(290, 400, canvas => canvas.Clear(SKColors.White));
        // A sheet is 290 / 29 = 10 units wide. This one covers -9.9 to 0.1 and the next -0.1 to
        // 9.9, so they overlap by 0.2 and hide the whole view from -8 to 8.
        Put(new SpriteRenderer(Sprite.Of(paper, pixelsPerUnit: 29)) { IsLit = false, Order = 1 }, -4.9f);
        var right = Put(new SpriteRenderer(Sprite.Of(paper, pixelsPerUnit: 29)) { IsLit = false, Order = 2 }, 4.9f);
        easel.PaintChanges(window);

        card.Colour = Blue;
        Assert.Empty(easel.PaintChanges(window));

        // The right sheet now begins at x = 2, which opens a gap from 0.1 to 2. The card seen
        // there at 1.5 must have the colour it was given while hidden; at 4 the paper still covers
        // it.
        right.Object.LocalPosition = new Vector3(7, 0, 0);
        card.Object.LocalPosition = new Vector3(1, 2, 0);
        easel.PaintChanges(window);
        Near(Blue, easel.At(1.5f, 2));
        Near(Rgba.White, easel.At(4, 2));
    }

    /// <summary>
    /// Puts a mixed scene on stage and returns only the renderers that Change may alter: one text,
    /// 24 flags and two filled flags. The mask, the scenery and the group stay as they are. Every
    /// third flag, eight in all, goes into the clipped and translucent group, so changes are tried
    /// inside and outside it. A Rehearsal must be open.
    /// </summary>
    static List<Renderer> Troupe()
    {
        var flag = Sprite.Of(Flag(), pixelsPerUnit: 10, borders: new Borders(4));
        var group = Put(new SortingGroup { Clip = Box.Around(Vector2.Zero, new Vector2(9, 5)), Colour = "#FFFFFFAA" });
        Put(new Mask(Square), 2, 1).Object.LocalScale = new Vector3(3, 2, 1);
        Put(new SpriteRenderer(Sprite.Of(Scenery(), pixelsPerUnit: 25)) { Order = -9 });
        List<Renderer> troupe = [Put(new TextRenderer("cat", 1.5f) { Lift = 0.05f, OutlineWidth = 0.06f })];
        for (var i = 0; i < 24; i++)
            troupe.Add(Put(new SpriteRenderer(flag) { FlipX = i % 2 == 0 }, parent: i % 3 == 0 ? group.Object : null));
        foreach (var fill in (SpriteFill[])[SpriteFill.Sliced, SpriteFill.Tiled])
            troupe.Add(Put(new SpriteRenderer(flag) { Size = new Vector2(5, 3), Fill = fill }));
        return troupe;
    }

    /// <summary>
    /// Makes one random change of a kind that the painter has to notice: place, turn, size, colour,
    /// order, masking or visibility. A text gets a random word on top of that, whichever case was
    /// chosen.
    /// </summary>
    static void Change(Renderer one)
    {
        switch (Chance.Range(0, 8))
        {
            case 0:
                one.Object.LocalPosition = new Vector3(Somewhere(), 0);
                break;
            case 1:
                // At about 12.56 pixels to the unit this is an eighth of a pixel, a move too small
                // to shift the picture by a whole one.
                one.Object.LocalPosition += new Vector3(0.01f, 0, 0);
                break;
            case 2:
                one.Object.LocalAngle = Chance.Range(0f, 360);
                break;
            case 3:
                one.Object.LocalScale = new Vector3(Chance.Range(0.2f, 1.5f), 1, 1);
                break;
            case 4:
                // Alpha may go up to 1.5, so values beyond opaque are tried too.
                one.Colour = new Rgba(Chance.Value, 1, Chance.Value, Chance.Range(0f, 1.5f));
                break;
            case 5:
                one.Order = Chance.Range(-3, 4);
                break;
            case 6:
                one.Masking = Chance.Pick<Masking>([Masking.None, Masking.Inside, Masking.Outside]);
                break;
            default:
                one.Enabled = !one.Enabled;
                break;
        }
        if (one is TextRenderer text)
            text.Text = Chance.Pick<string>(["cat", "a <color=red>fish</color>", "dog"]);
    }

    static Vector2 Somewhere() => new(Chance.Range(-8f, 8), Chance.Range(-5f, 5));

    /// <summary>A painter and the pixels that it paints on.</summary>
    sealed class Easel : IDisposable
    {
        readonly Painter painter = new();

        /// <summary>
        /// It is pinned because the painter gets its bare address, which the garbage collector must
        /// not change. It has room for 320 by 200 pixels of four bytes, so no window may need more.
        /// </summary>
        public byte[] Pixels { get; } = GC.AllocateArray<byte>(320 * 200 * 4, pinned: true);

        /// <summary>It paints through Skia, as it does with OpenGL.</summary>
        public bool HasCanvas { get; init; }

        /// <summary>
        /// Compose must come first, as it takes in the scene that is then painted. Both ways write
        /// to the same pinned bytes, with rows packed to the window's width: either the painter
        /// does it itself, or a Skia surface is laid over them.
        /// </summary>
        public IReadOnlyList<SKRectI> PaintChanges(ScreenFit window)
        {
            painter.Compose(window);
            var (pixels, rowBytes) = (Marshal.UnsafeAddrOfPinnedArrayElement(Pixels, 0), window.Width * 4);
            if (!HasCanvas)
                return painter.PaintChanges(pixels, rowBytes);
            var info = new SKImageInfo(window.Width, window.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, pixels, rowBytes);
            return painter.PaintChanges(surface.Canvas, null);
        }

        /// <summary>
        /// Takes a place in world units and holds only for a window of 320 by 200, with 20 pixels
        /// to the unit and the top row first. For (1.5, 2) the column is 190 and the row 60, so the
        /// pixel starts at byte 4 * (60 * 320 + 190) = 77560. Alpha is left out.
        /// </summary>
        public Rgba At(float x, float y)
        {
            var at = 4 * ((int)((5 - y) * 20) * 320 + (int)((x + 8) * 20));
            return new Rgba(Pixels[at] / 255f, Pixels[at + 1] / 255f, Pixels[at + 2] / 255f);
        }

        public void Forget() => painter.Forget();

        public void Dispose() => painter.Dispose();
    }
}
