/*
 * Checks what masks, groups and brushes let through, by sampling colours inside and outside their
 * shapes. A renderer's Masking says on which side of a mask it shows, while a group or a range of
 * orders limits which renderers a mask reaches. Brushes work by paint instead: strokes uncover the
 * renderer that has the brush as its mask.
 */
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class MaskTests
{
    [Theory]
    [InlineData(Masking.None, true, true)]
    [InlineData(Masking.Inside, true, false)]
    [InlineData(Masking.Outside, false, true)]
    public void Sprites_and_text_show_inside_outside_or_regardless(Masking masking, bool inside, bool outside)
    {
        using var show = new Rehearsal();
        // The mask is narrow but tall: it takes in both the card at y = 3 and the bar at y = 0,
        // and leaves x = 3 outside.
        Put(new Mask(Square)).Object.LocalScale = new Vector3(1, 5, 1);
        var card = Card(Blue, 0, 3);
        (card.Size, card.Masking) = (new Vector2(8, 2), masking);
        Put(Scribble.Bar()).Masking = masking;

        Sees(
            (0, 3, inside ? Blue : Bare),
            (3, 3, outside ? Blue : Bare),
            (0, 0, inside ? Red : Bare),
            (3, 0, outside ? Red : Bare)
        );
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_masks_in_one_scene_each_keep_to_their_group_or_range(bool byGroup)
    {
        using var show = new Rehearsal();
        var window = Masked(Red, -3, order: 1);
        Masked(Blue, 3, order: 2);
        Sees((-3, 0, Red), (3, 0, Blue), (0, 0, Bare));

        window.Enabled = false;
        // Without its mask, a card that shows only inside one shows nowhere.
        Sees((-3, 0, Bare), (3, 0, Blue));

        Mask Masked(Rgba colour, float x, int order)
        {
            var group = byGroup ? Put(new SortingGroup()).Object : null;
            // Both cards reach from -6 to 6 across both masks. If a mask reached the other card
            // too, blue, with the higher order, would cover red at -3.
            var card = Card(colour, parent: group);
            (card.Size, card.Masking, card.Order) = (new Vector2(12, 2), Masking.Inside, order);
            return Put(byGroup ? new Mask(Square) : new Mask(Square).Covering(order, order), x, 0, group);
        }
    }

    [Fact]
    public void A_group_is_masked_clipped_and_tinted_as_one_with_masks_of_its_own_inside()
    {
        using var show = new Rehearsal();
        var hole = Card(Green, -2);
        // Switched off, the green card cannot be seen itself, yet the mask on its object still
        // cuts the hole at (-2, 0).
        hole.Enabled = false;
        hole.Object.Add(new Mask());
        var group = Put(
            new SortingGroup
            {
                Masking = Masking.Outside,
                Colour = Red,
                Clip = new Box(new(-5, -1), new(5, 1)),
            }
        );
        var card = Card(Rgba.White, parent: group.Object);
        card.Size = new Vector2(16, 10);
        // With these two values and no Masking set, the card must be missing at the mask in its
        // group, at (2, 0), and present beside it.
        card.Set("_Stencil", 1).Set("_StencilComp", 5);
        Put(new Mask(Square), 2, 0, group.Object);

        // The white card shows red by the group's tint. The points (6, 0) and (0, 2) are on the
        // card but outside the clip, which ends at 5 and at 1.
        Sees((-4, 0, Red), (-2, 0, Bare), (0, 0, Red), (2, 0, Bare), (6, 0, Bare), (0, 2, Bare));
        Assert.True(DrawOrder.IsClipped(card.Object, new Vector2(6, 0)));
    }

    [Fact]
    public void A_brush_reveals_at_once_and_keeps_its_strokes_until_erased()
    {
        using var show = new Rehearsal();
        // The box moves with its object, so it reaches from -3 to 5 and from 1 to 3 in the world.
        // PaintTo takes places in the world.
        var brush = Put(new Brush(Box.Around(Vector2.Zero, new Vector2(8, 2))), 1, 2);
        Put(Scribble.Bar(), 1, 2).Set("_CustomMask", brush);
        using var painter = new Painter();
        Check(Bare, Bare, Bare);

        brush.PaintTo(new Vector2(-2, 2.5f));
        brush.PaintTo(new Vector2(0, 2.5f));
        // Lifting ends the stroke. Otherwise the next PaintTo would draw on from x = 0 to 4 and
        // fill the gap at 2.
        brush.Lift();
        show.Step(5);
        brush.PaintTo(new Vector2(4, 2.5f));
        Check(Red, Bare, Red);

        brush.Fill();
        Check(Red, Red, Red);
        brush.Erase();
        Check(Bare, Bare, Bare);

        // One painter throughout, so that a stale copy of the paint would show.
        void Check(Rgba stroke, Rgba gap, Rgba dot)
        {
            painter.Compose(new ScreenFit(160, 100));
            using var seen = Texture.Drawn(160, 100, canvas => painter.Paint(canvas, null));
            Near(stroke, seen.At(-1, 2.5f));
            Near(gap, seen.At(2, 2.5f));
            Near(dot, seen.At(4, 2.5f));
        }
    }
}
