namespace Corvanta.PictureBooks;

/// <summary>One of the house's books, ready to be opened. Each page is got ready by itself.</summary>
public sealed class PrintedBook : Asset
{
    /// <summary>Of the sheet to draw on, in the pixels of a drawing.</summary>
    const float SheetWidth = 900;
    const float SheetHeight = 1160;

    const float Board = 16;

    readonly PictureBook book;
    readonly Sheet sheet;

    public PrintedBook(PictureBook book)
    {
        this.book = book;
        sheet = new Sheet($"book-{book.Folder}");
        Cover = sheet.Add("cover", DrawCover, lift: 14);
        Sheet = sheet.Add("sheet", DrawSheet, lift: 8);
        End = sheet.Add("end", DrawEnd, area: DrawnPage.Whole);
        Pages = [.. Enumerable.Range(0, book.Pages.Count).Select(number => new DrawnPage(book, number))];
    }

    public override string Name => book.Folder;

    /// <summary>It lies to the right of its place, the middle of the spine.</summary>
    public Sprite Cover { get; }

    /// <summary>For the child's own drawing. Its place is its middle.</summary>
    public Sprite Sheet { get; }

    /// <summary>A double page behind the last one: its end papers, with room for the sheet on the right.</summary>
    public Sprite End { get; }

    public IReadOnlyList<BookPage> Pages { get; }

    protected override IEnumerable<Asset> Contents => [sheet, Pages[0]];

    void DrawCover(SKCanvas c)
    {
        c.Scale(BookPage.Scale);
        c.Translate(0, -PictureBook.PageHeight / 2);
        using var board = Box(-6, -Board, PictureBook.PageWidth + Board, PictureBook.PageHeight + 2 * Board, 18);
        c.Cut(board, book.Cloth, 3, null, .8f);
        if (Flat)
            return;
        c.Save();
        c.ClipPath(board, SKClipOperation.Intersect, true);
        book.Cover(c);
        c.Fill(Box(26, -40, 10, 1300, 0), "#23163A", .3f, 6);
        c.Fill(Box(40, -40, 5, 1300, 0), Colour.Cream, .25f, 3);
        c.Restore();
    }

    void DrawSheet(SKCanvas c)
    {
        c.Scale(BookPage.Scale);
        c.Cut(Box(-SheetWidth / 2, -SheetHeight / 2, SheetWidth, SheetHeight, 10), "#FFF8EA", 2);
        c.Translate(0, SheetHeight / 2 - 40);
        book.Sheet(c);
    }

    void DrawEnd(SKCanvas c)
    {
        c.Scale(BookPage.Scale);
        c.Translate(-PictureBook.PageWidth, -PictureBook.PageHeight / 2);
        Backdrop.Wall(
            c,
            Tone(book.Cloth, .1f),
            Both(Dots(Tone(book.Cloth, .4f), 9, 84, .6f), Flecks(Tone(book.Cloth, -.15f), 90, 7))
        );
        c.Cut(Scallop(480, 470, 330, 30, .03f), Colour.Cream, 9);
        using (c.InHole(Oval(480, 470, 280), Tone(book.Cloth, -.1f), 6))
        using (c.At(144, -118, .7f))
            book.Cover(c);
        c.Cut(Box(170, 840, 620, 240, 40), Colour.Cream, 9);
        c.Word("The end", 480, 1008, 140);
        c.LampLight(2 * PictureBook.PageWidth, PictureBook.PageHeight);
    }
}
