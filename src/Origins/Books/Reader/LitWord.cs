using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>The one word of a page that is being read: it is cut from the same text all lit up.</summary>
sealed class LitWord : Renderer
{
    public BookPage? Page { get; set; }

    /// <summary>-1 for none.</summary>
    public int Word { get; set; } = -1;

    public override Box LocalBounds => Area ?? default;

    Box? Area => Page?.Words.ElementAtOrDefault(Word) is { Text: not null } word ? word.Area : null;

    protected override void Draw(Batch batch)
    {
        if (Area is not { } area || Page?.LitText.Cutout is not { } lit)
            return;
        var (low, high) = (lit.TexelAt(area.Min), lit.TexelAt(area.Max));
        batch.Quad(lit.Texture, new(low.X, high.Y, high.X, low.Y), area, Object.LocalToPlane, Colour);
    }
}
