namespace Corvanta.Look.Books;

/// <summary>The pages of the picture book, one reference picture each.</summary>
public static class BookSeries
{
    /// <summary>Pages 1 to 10 as "books/book-01" to "books/book-10".</summary>
    [PictureSeries]
    public static IEnumerable<Picture> Pages() =>
        BeetleBakeryTale.Pages.Select((page, i) => new Picture($"books/book-{i + 1:00}", page));
}
