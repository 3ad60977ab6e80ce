using System.Numerics;

namespace Corvanta.PictureBooks;

/// <summary>A double page, ready to be opened: its picture with the text on it, and the same text all lit up.</summary>
public abstract class BookPage : Asset
{
    /// <summary>Of the open book on the stage, to the pixels of a drawing.</summary>
    public const float Scale = 0.854f;

    /// <summary>In units.</summary>
    public static readonly Vector2 Size =
        new Vector2(2 * PictureBook.PageWidth, PictureBook.PageHeight) * Scale / Screen.PixelsPerUnit;

    /// <summary>Its pivot is in the middle.</summary>
    public abstract Sprite Picture { get; }

    /// <summary>The same place as <see cref="Picture"/>, but only what is around the text.</summary>
    public abstract Sprite LitText { get; }

    /// <summary>In units around the middle, in the order of reading.</summary>
    public abstract IReadOnlyList<(string Text, Box Area)> Words { get; }

    private protected static (string, Box) Place(PrintedWord word)
    {
        var area = word.Area;
        return (word.Text, new Box(Place(area.Left, area.Bottom), Place(area.Right, area.Top)));
    }

    static Vector2 Place(float x, float y) =>
        new Vector2(x - PictureBook.PageWidth, PictureBook.PageHeight / 2 - y) * Scale / Screen.PixelsPerUnit;
}

/// <summary>One of the house's own books.</summary>
public sealed class DrawnPage : BookPage
{
    internal static readonly SKRect Whole = Scaled(new(0, 0, 2 * PictureBook.PageWidth, PictureBook.PageHeight));

    readonly Sheet sheet;

    public DrawnPage(PictureBook book, int number)
    {
        var page = book.Pages[number];
        var text = PageText.Of(page, book);
        sheet = new Sheet($"book-{book.Folder}-{number + 1}");
        Picture = sheet.Add("page", c => InPlace(c, () => page.Print(c, book)), area: Whole);
        LitText = sheet.Add("lit", c => InPlace(c, () => page.PrintLit(c, book)), area: Scaled(text.Area));
        Words = [.. text.Words.Select(Place)];
    }

    public override string Name => sheet.Name;

    public override Sprite Picture { get; }

    public override Sprite LitText { get; }

    public override IReadOnlyList<(string Text, Box Area)> Words { get; }

    protected override IEnumerable<Asset> Contents => [sheet];

    static void InPlace(SKCanvas c, Action draw)
    {
        c.Scale(Scale);
        c.Translate(-PictureBook.PageWidth, -PictureBook.PageHeight / 2);
        draw();
    }

    static SKRect Scaled(SKRect area) =>
        new(
            (area.Left - PictureBook.PageWidth) * Scale,
            (area.Top - PictureBook.PageHeight / 2) * Scale,
            (area.Right - PictureBook.PageWidth) * Scale,
            (area.Bottom - PictureBook.PageHeight / 2) * Scale
        );
}
