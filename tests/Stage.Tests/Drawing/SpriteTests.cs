/*
 * Checks how sprites turn pictures into paper on the stage: mirroring, filling, shadows, outlines,
 * pixel order and loading. Most tests put a SpriteRenderer before the usual camera and compare
 * spots of a photograph with expected colours. The two-coloured flag makes left and right
 * distinguishable, and the bare background shows where no paper lies.
 */
using SkiaSharp;
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class SpriteTests
{
    [Fact]
    public void A_flip_mirrors_picture_bounds_and_paper_about_the_pivot()
    {
        using var show = new Rehearsal();
        // The pivot is the lower left corner, so the flag covers 1 to 3 both ways. Flipped about x
        // = 1 it covers -1 to 1, with red still next to the pivot.
        var flag = Put(new SpriteRenderer(Sprite.Of(Flag(), Vector2.Zero, pixelsPerUnit: 10)), 1, 1);
        Sees((1.5f, 2, Red), (2.5f, 2, Blue));

        flag.FlipX = true;

        Sees((0.5f, 2, Red), (-0.5f, 2, Blue), (1.5f, 2, Bare));
        Assert.Equal(new Box(new(-1, 1), new(1, 3)), flag.Bounds);
        Assert.True(flag.HasPaperAt(new Vector2(0, 2)) && !flag.HasPaperAt(new Vector2(2, 2)));
    }

    [Theory]
    [InlineData(SpriteFill.Stretched, "rrrbbb")]
    [InlineData(SpriteFill.Sliced, "rbbbbb")]
    [InlineData(SpriteFill.Tiled, "rbrbrb")]
    public void A_sprite_fills_a_larger_size(SpriteFill fill, string stripes)
    {
        using var show = new Rehearsal();
        // The left border of 12 pixels holds all 10 red ones and keeps its 1.2 units when sliced;
        // the stretched middle is wholly blue. Hence one red stripe, against three when stretched
        // and one in each two-unit tile.
        var flag = Sprite.Of(Flag(), pixelsPerUnit: 10, borders: new Borders(12, 0, 2, 0));
        Put(
            new SpriteRenderer(flag)
            {
                Size = new Vector2(6, 3),
                Fill = fill,
                IsLit = false,
            }
        );

        // The spots are one unit apart from -2.5 to 2.5. Height 1.2 lies above the picture's own
        // top at 1 but within the new top at 1.5, which leaves 1.7 bare.
        Sees([.. stripes.Select((stripe, i) => (i - 2.5f, 1.2f, stripe == 'r' ? Red : Blue)), (0, 1.7f, Bare)]);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(180, 1)]
    [InlineData(90, -1)]
    public void A_shadow_falls_to_the_lower_right_however_the_part_is_turned(float angle, float mirror)
    {
        using var show = new Rehearsal();
        var square = Square.Cutout!;
        var cutout = new Cutout(square.Texture, square.Source, square.Bounds) { Shadow = square };
        // The card is square, so these turns and the mirroring leave its outline in place, and a
        // shadow that turned along would show on a wrong side.
        var part = Put(new SpriteRenderer(new Sprite("part") { Lift = 100, Cutout = cutout })).Object;
        (part.LocalAngle, part.LocalScale) = (angle, new Vector3(mirror, 1, 1));

        Sees((0, 0, Rgba.White), (1.3f, -1.6f, "#998D93"), (-1.2f, 0, Bare), (0, 1.2f, Bare));
    }

    [Fact]
    public void A_sprite_shows_whatever_is_loaded_for_it_and_warns_once_of_nothing()
    {
        using var show = new Rehearsal();
        var late = new Sprite("late");
        Put(new SpriteRenderer(late));
        Sees((0, 0, Bare));
        // A second photograph draws the empty sprite again, yet a single warning may be there.
        Sees((0, 0, Bare));
        Assert.Contains("late", Assert.Single(show.Take(Severity.Warning)));

        late.Cutout = Square.Cutout;
        Sees((0.5f, 0, Rgba.White));
        late.Cutout = new Cutout(Flag(), new SKRect(0, 0, 20, 20), Square.Bounds);
        Sees((0.5f, 0, Blue));
    }

    [Fact]
    public void Outlines_go_around_each_piece_of_paper_and_ignore_holes()
    {
        using var paint = new SKPaint();
        // An L shape, a hole wound the other way and a small separate square. The path counts y
        // downwards, so the foot of the L at 60 to 100 becomes 0 to 40 in the sprite.
        using var shapes = SKPath.ParseSvgPathData("M0 0H40V60H100V100H0ZM10 70V90H30V70ZM80 10H90V20H80Z");
        var sprite = Sprite.Of(Texture.Drawn(100, 100, canvas => canvas.DrawPath(shapes, paint)), Vector2.Zero, 1);

        Assert.Equal(2, sprite.Outlines.Count);
        Assert.Equal(
            [new(0, 0), new(100, 0), new(100, 40), new(40, 40), new(40, 100), new(0, 100)],
            sprite.Outlines[0]
        );
        Assert.False(sprite.HasPaperAt(new Vector2(20, 20)));
        Assert.True(sprite.HasPaperAt(new Vector2(85, 85)));
    }

    [Fact]
    public void Row_0_is_at_the_bottom_in_memory_on_the_screen_and_through_a_file()
    {
        using var show = new Rehearsal();
        // Three RGBA pixels from the bottom up: red, half-transparent blue and green. The PNG must
        // give back exactly these bytes, while the lossy JPEG need only come near.
        byte[] bytes = [255, 0, 0, 255, 0, 0, 255, 128, 0, 255, 0, 255];
        using var texture = new Texture(1, 3);
        texture.WritePixels(bytes);
        Put(new SpriteRenderer(Sprite.Of(texture, pixelsPerUnit: 1)));

        Sees((0, -1.3f, Red), (0, 1.3f, Green));
        Near(Blue with { A = 0.5f }, texture[0, 1]);
        Assert.Equal(bytes, Texture.Decode(texture.ToPng()).ReadPixels());
        Near(Red, Texture.Decode(Flag().ToJpg(100))[2, 2]);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    [InlineData(70)]
    public void A_missing_or_broken_picture_gives_one_warning_and_a_stand_in(int? bytesLeft)
    {
        using var show = new Rehearsal();
        var path = Path.Combine(show.Theatre.Options.StateFolder, "flag.png");
        // Null leaves the file missing, 0 writes an empty one and 70 cuts the PNG short.
        if (bytesLeft is { } length)
            File.WriteAllBytes(path, Flag().ToPng()[..length]);
        var file = new PictureFile(path);
        show.Write("Room", () => Put(new SpriteRenderer(file)), file);
        show.Write("Hall", () => { });

        show.Open("Room");

        Sees((0, 0, "#F3D9AC"));
        Assert.Contains("\"flag\"", Assert.Single(show.Take(Severity.Warning)));
        var texture = file.Sprite.Texture!;
        show.Open("Hall");
        Assert.True(texture.IsDisposed);
    }

    [Fact]
    public void A_fine_picture_shown_small_does_not_glitter()
    {
        using var show = new Rehearsal();
        using var stripes = new Texture(256, 256);
        // Every fourth byte is alpha and stays 255; i / 4 is the pixel, so white and black columns
        // alternate. At 73 pixels to the unit, about seven columns fall on each photographed pixel
        // and must average to grey, not pick one of the two.
        stripes.WritePixels([
            .. Enumerable.Range(0, 256 * 256 * 4).Select(i => (byte)(i % 4 == 3 || i / 4 % 2 == 0 ? 255 : 0)),
        ]);
        Put(new SpriteRenderer(Sprite.Of(Texture.Decode(stripes.ToPng()), pixelsPerUnit: 73)));

        Sees([.. Enumerable.Range(0, 6).Select(i => (i / 10f, 0f, new Rgba(0.5f, 0.5f, 0.5f)))]);
    }
}
