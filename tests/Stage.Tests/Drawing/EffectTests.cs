/*
 * Checks the effects of sprites by the colours they leave at chosen points: in the middle, at the
 * edge and beside the sprite. Effects take their settings through Set on the renderer, by name.
 * Most tests paint one frame and sample it; those about changing values or baking keep one Painter
 * across frames, so that anything it has stored would show.
 */
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class EffectTests
{
    [Theory]
    [InlineData("grey", "#4D4D4D", "#1C1C1C", "#FFF4DF")]
    [InlineData("silhouette", "#FFFFFF", "#FFFFFF", "#FFF4DF")]
    [InlineData("outline", "#FF0000", "#0000FF", "#00FF00")]
    [InlineData("inner outline", "#FF0000", "#00FF00", "#FFF4DF")]
    public void An_effect_changes_only_the_renderer_that_has_it(string name, string middle, string edge, string beside)
    {
        using var show = new Rehearsal();
        var flag = Sprite.Of(Flag(), pixelsPerUnit: 10);
        Put(new SpriteRenderer(flag) { Effect = Effect.Named(name) })
            .Set("_OutlineSize", 4)
            .Set("_OutlineColor", Green);
        Put(new SpriteRenderer(flag), 0, 3);

        // The outline leaves the blue edge alone and puts green beside it, while the inner outline
        // does the reverse. The second flag, at y = 3, shares the sprite but has no effect, so its
        // edge must stay blue.
        Sees((-0.25f, 0, middle), (0.85f, 0, edge), (1.25f, 0, beside), (1.65f, 0, Bare), (0.85f, 3, Blue));
    }

    [Theory]
    [InlineData(SpriteFill.Stretched)]
    [InlineData(SpriteFill.Sliced)]
    public void An_outline_follows_its_values_and_ignores_the_neighbours_on_the_sheet(SpriteFill fill)
    {
        using var show = new Rehearsal();
        // Only the left 10 pixels of the sheet belong to this sprite. An outline that read past
        // them would take the neighbour for a part of the sprite.
        var left = Sprite.Of(Flag(), pixelsPerUnit: 10, part: new Box(new(0, 0), new(10, 20)), borders: new Borders(2));
        var card = Put(
            new SpriteRenderer(left)
            {
                Effect = Effect.Outline,
                Size = new Vector2(1, 2),
                Fill = fill,
            }
        );
        card.Set("_OutlineColor", Green);
        using var painter = new Painter();

        foreach (var (size, seen) in new[] { (5, Green), (0, Bare) })
        {
            card.Set("_OutlineSize", size);
            painter.Compose(new ScreenFit(160, 100));
            using var photograph = Texture.Drawn(160, 100, canvas => painter.Paint(canvas, null));
            // The sprite is 1 unit wide and ends at 0.5, so this point lies 0.25 outside it, where
            // only the outline can reach.
            Near(seen, photograph.At(0.75f, 0));
        }
    }

    [Fact]
    public void A_glow_fades_with_the_distance()
    {
        using var show = new Rehearsal();
        var card = Card(Rgba.White);
        card.Set("_OutlineSize", 10).Set("_OutlineColor", Blue).Effect = Effect.Glow;

        using var seen = Photograph();

        // The glow is blue, so the red that is seen grows as the glow thins out, until the bare
        // ground is left.
        Assert.InRange(seen.At(1.05f, 0).R, 0, 0.3f);
        Assert.InRange(seen.At(1.45f, 0).R, 0.4f, 0.9f);
        Near(Bare, seen.At(2.2f, 0));
    }

    [Fact]
    public void Without_a_graphics_card_a_steady_effect_is_baked_and_looks_the_same()
    {
        using var show = new Rehearsal();
        var right = Sprite.Of(Flag(), pixelsPerUnit: 10, part: new Box(new(8, 0), new(20, 16)));
        Put(new SpriteRenderer(right) { Effect = Effect.Glow }).Set("_OutlineSize", 8);
        using var painter = new Painter();
        // This has to be taken before the effect is baked, as it is the picture to compare with.
        var live = Frame();

        // Frame() is not null in any round; it stands here so that each try paints another frame
        // before the count is read. A second kept texture is taken as the sign that the baking is
        // done.
        Assert.True(SpinWait.SpinUntil(() => Frame() != null && painter.TexturesKept == 2, TimeSpan.FromMinutes(2)));

        Assert.InRange(live.Zip(Frame(), (before, now) => Math.Abs(before - now)).Max(), 0, 3);

        byte[] Frame()
        {
            painter.Compose(new ScreenFit(160, 100));
            using var photograph = Texture.Drawn(160, 100, canvas => painter.Paint(canvas, null));
            return photograph.ReadPixels();
        }
    }

    [Fact]
    public void An_unknown_or_broken_effect_is_logged_and_draws_plainly()
    {
        using var show = new Rehearsal();
        Card(Red).Effect = Effect.Named("sepia");
        Card(Blue, 3).Effect = new Effect("smudge", "half4 main(");

        // A failed effect must not hide its card: both show their own colour, and each failure is
        // logged just once.
        Sees((0, 0, Red), (3, 0, Blue));

        Assert.Contains("sepia", Assert.Single(show.Take(Severity.Warning)));
        Assert.Contains("smudge", Assert.Single(show.Take(Severity.Error)));
    }
}
