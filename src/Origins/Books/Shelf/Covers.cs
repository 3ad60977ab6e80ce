namespace Corvanta.PictureBooks;

/// <summary>The books as they stand on the shelf: bound, 250 × 320, with their place at the middle of the lower edge.</summary>
public static class Covers
{
    const float Width = 250;
    const float Height = Width * PictureBook.PageHeight / PictureBook.PageWidth;

    /// <summary>Of the front, in units.</summary>
    public static readonly Vector2 Size = new Vector2(Width, Height) / Screen.PixelsPerUnit;

    public static readonly Sheet Sheet = new("book-covers");

    static readonly Dictionary<string, Sprite> covers = Bookshelf.Books.ToDictionary(
        book => book.Folder,
        book => Sheet.Add(book.Folder, c => DrawBound(c, book), lift: 9)
    );

    /// <summary>For a book that has not come yet: its name is written on it.</summary>
    public static readonly Sprite Blank = Sheet.Add("blank", c => DrawBinding(c, Colour.Kraft), lift: 9);

    /// <summary>Out of the books, for places on a shelf on which none stands.</summary>
    public static IReadOnlyList<Sprite> Keepsakes { get; } =
    [
        Sheet.Add("pot", c => MoonSoup.Pot(c, 0, 0, .42f, moon: true), lift: 9),
        Sheet.Add("snail", c => HangOn.Snail(c, 0, 0, 1.1f, flag: true), lift: 9),
        Sheet.Add("drum", c => DripDropDrum.Drum(c, 0, 0, .7f), lift: 9),
        Sheet.Add("hat", c => BigHat.Hat(c, 0, 0, .26f), lift: 9),
    ];

    public static Sprite? Of(string folder) => covers.GetValueOrDefault(folder);

    static void DrawBound(SKCanvas c, PictureBook book)
    {
        DrawBinding(c, book.Cloth);
        c.Save();
        c.ClipPath(Front, SKClipOperation.Intersect, true);
        c.Translate(-Width / 2, -Height);
        c.Scale(Width / PictureBook.PageWidth);
        book.Cover(c);
        c.Restore();
        Spine(c);
    }

    static SKPath Front => Box(-Width / 2, -Height, Width, Height, 10);

    // Pages look out on the right and below.
    static void DrawBinding(SKCanvas c, string cloth)
    {
        c.Cut(Box(-Width / 2 + 2, -Height + 4, Width + 10, Height, 8), Tone(cloth, -.34f), 4);
        for (var sheet = 3; sheet > 0; sheet--)
            c.Cut(
                Box(-Width / 2 + 6, -Height + 6, Width + 2 * sheet - 6, Height - 8 + sheet, 4),
                sheet % 2 == 0 ? Colour.Cream : Colour.Sand,
                1,
                null,
                .4f
            );
        c.Cut(Front, cloth, 3, null, .8f);
    }

    static void Spine(SKCanvas c)
    {
        const float left = -Width / 2;
        using var light = SKShader.CreateLinearGradient(
            new(left, 0),
            new(left + 36, 0),
            [Faint("#23163A", .34f), Faint("#23163A", .05f), Faint("#23163A", .3f), Faint("#23163A", 0)],
            [0, .3f, .72f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        c.Save();
        c.ClipPath(Front, SKClipOperation.Intersect, true);
        c.DrawRect(left, -Height, 40, Height, paint);
        c.Restore();
    }
}
