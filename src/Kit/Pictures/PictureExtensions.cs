using Corvanta.Look.Paper;

namespace Corvanta.Kit;

/// <summary>Pictures of words, as a lesson brings them.</summary>
public static class PictureExtensions
{
    const float TallestText = 0.45f;

    // Less bright than a sticker's own, so that its border becomes part of the card.
    static readonly Rgba cardPaper = new(0.975f, 0.965f, 0.95f);

    /// <summary>Of what is taught: its picture, or where it has none, its text. Either fits a square of this size.</summary>
    public static Renderer PutItem(this StageObject parent, Item item, float size, int order = 0)
    {
        if (item.Image != null)
            return parent.PutPicture(item.Image, size, order);
        var fit = Math.Min(TallestText * size, size / new TextRenderer(item.Text, 1).Width);
        return parent.Put("Text", new TextRenderer(item.Text, fit) { Order = order, Colour = Colour.Ink });
    }

    /// <summary>It fits a square of this size, and never hangs quite still. Its parent is free to be moved.</summary>
    public static SpriteRenderer PutPicture(this StageObject parent, Sprite? picture, float size, int order = 0)
    {
        var holder = new StageObject("Picture", parent) { LocalAngle = -3 };
        holder.TurnTo(3, Chance.Range(1.2f, 1.8f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        return holder.PutFitting(picture, size, order);
    }

    /// <summary>The same as if it were printed on a cream card: it lies straight and still.</summary>
    public static SpriteRenderer PutPrint(this StageObject card, Sprite? picture, float size, int order = 0)
    {
        var print = card.PutFitting(picture, size, order);
        print.Colour = cardPaper;
        return print;
    }

    static SpriteRenderer PutFitting(this StageObject parent, Sprite? picture, float size, int order)
    {
        var shown = parent.Put("Paper", new SpriteRenderer(picture) { Order = order });
        if (picture is { IsLoaded: true, Bounds: var bounds })
        {
            var fit = size / Math.Max(bounds.Width, bounds.Height);
            shown.Sized(fit).Object.LocalPosition = new Vector3(-bounds.Centre * fit, 0);
        }
        return shown;
    }
}
