namespace Corvanta.Stage;

// How it is printed: all shadows, then all outlines, then the letters.
public sealed partial class TextRenderer
{
    const float BlurOfLift = 0.6f;

    public Rgba OutlineColour { get; set; } = Rgba.White;

    /// <summary>How far the outline reaches beyond the letters, as a share of its size: 0.06 is a sticker's rim.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>How far the outline's edge is smeared, as a share of its size.</summary>
    public float OutlineSoftness { get; set; }

    /// <summary>How high its letters float and so cast a shadow, as a share of its size: 0.03 is cut from paper.</summary>
    public float Lift { get; set; }

    enum Pass
    {
        Shadow,
        Outline,
        Letters,
    }

    public Tween TintOutlineTo(Rgba colour, float seconds) =>
        Tween.Of(this, () => OutlineColour, now => OutlineColour = now, colour, seconds);

    protected internal override void Draw(Batch batch)
    {
        var (laid, place) = (Layout, Object.LocalToPlane);
        var pixels = laid.Size * batch.PixelsPerUnit(place);
        if (!(pixels > 0) || Colour.A <= 0 || !batch.Shows(laid.Ink.Grown(laid.Size), place))
            return;
        if (Lift > 0 && !batch.IsMask)
        {
            var cut = StampCut.For(pixels, OutlineWidth, Lift * BlurOfLift);
            Print(batch, laid, batch.Fallen(place, Lift * laid.Size), cut, Pass.Shadow);
        }
        if (OutlineWidth > 0 || OutlineSoftness > 0)
        {
            // It must not shine through letters that fade.
            var cut = StampCut.For(pixels, OutlineWidth, OutlineSoftness / 2, isHollow: Colour.A * batch.Tint.A < 1);
            Print(batch, laid, place, cut, Pass.Outline);
        }
        Print(batch, laid, place, StampCut.For(pixels), Pass.Letters);
    }

    void Print(Batch batch, TextLayout laid, in Matrix3x2 place, StampCut cut, Pass pass)
    {
        var typeCase = Theatre.Keep<TypeCase>();
        for (var i = 0; i < laid.Characters.Length; i++)
        {
            var (character, colour) = (laid.Characters[i], ColourOf(i));
            if (pass != Pass.Letters)
                colour = (pass == Pass.Shadow ? Batch.Shade : OutlineColour) * (Rgba.White with { A = colour.A });
            if (!character.IsVisible || colour.A <= 0)
                continue;
            var (page, source, area) = typeCase.StampOf(character.Glyph, cut);
            var at = new Box(character.Origin + area.Min * laid.Size, character.Origin + area.Max * laid.Size);
            batch.Quad(page.Texture, source, at, place, colour);
        }
    }
}
