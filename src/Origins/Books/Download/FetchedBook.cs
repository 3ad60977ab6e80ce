using Corvanta.PictureBooks;
using SkiaSharp;
using Row = System.Collections.Generic.Dictionary<string, object>;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>A book from a server. Its first page is its cover.</summary>
sealed class FetchedBook : StoryBook
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    // Some tables count pixels from the corner of a picture of 2048 × 1024, others hundreds of them from its middle.
    static readonly Vector2 middle = new(10.24f, 5.12f);

    // Of the sheet to draw on, in units.
    const float SheetHeight = 9;

    readonly string front;
    readonly string[] sheets;
    Texture? cover;
    Texture? paper;

    public FetchedBook(ListedBook listed)
        : base(listed)
    {
        var path = BookFolder.PathOf(listed.Folder);
        var rows = CSVReader.Read(Files.ReadText(BookFolder.Table(path)!) ?? "");
        var pictures = BookFolder.Pictures(path);
        front = pictures[0];
        sheets = BookFolder.Sheets(listed.Folder);
        Sheet = sheets.Length == 0 ? null : new("sheet") { PixelsPerUnit = Screen.PixelsPerUnit };
        var isFromMiddle = rows.TrueForAll(row =>
            Math.Abs(Number(row, "X")) <= middle.X && Math.Abs(Number(row, "Y")) <= middle.Y
        );
        Narrations = [.. BookFolder.Narrations(path).Select((file, page) => Read(file, RowsOf(page)))];
        Pages =
        [
            .. Enumerable
                .Range(1, Narrations.Count - 1)
                .Select(page => new PhotoPage(
                    pictures[page],
                    [.. RowsOf(page).Select(row => LineOf(row, isFromMiddle))]
                )),
        ];

        IEnumerable<Row> RowsOf(int page) => rows.Where(row => Text(row, "PAGE") == $"{page + 1}");
    }

    public override Sprite Cover { get; } = new("cover") { PixelsPerUnit = Screen.PixelsPerUnit };

    public override IReadOnlyList<BookPage> Pages { get; }

    public override IReadOnlyList<Narration> Narrations { get; }

    public override Sprite? Sheet { get; }

    protected override IEnumerable<Asset> Contents => [Pages[0]];

    protected override void Load()
    {
        base.Load();
        using var photo = Texture.Load(front);
        using var image = photo.ToImage();
        var size = BookPage.Size * new Vector2(0.5f, 1);
        var pixels = size * Screen.PixelsPerUnit;
        var area = new SKRect(0, 0, (int)pixels.X, (int)pixels.Y);
        cover = Texture.Drawn(
            (int)pixels.X,
            (int)pixels.Y,
            c => c.DrawImage(image, MiddleOf(photo, pixels), area, smooth)
        );
        Cover.Cutout = new Cutout(cover, area, Box.Around(new(size.X / 2, 0), size));
        if (sheets.Length == 0)
            return;
        paper = SideBySide(sheets);
        var whole = new Vector2(paper.Width, paper.Height);
        Sheet!.Cutout = new Cutout(
            paper,
            new SKRect(0, 0, whole.X, whole.Y),
            Box.Around(default, whole * (SheetHeight / whole.Y))
        );
    }

    protected override void Unload()
    {
        Cover.Cutout = null;
        Sheet?.Cutout = null;
        cover?.Dispose();
        paper?.Dispose();
        base.Unload();
    }

    static Texture SideBySide(string[] files)
    {
        Texture[] pages = [.. files.Select(file => Texture.Load(file))];
        if (pages is [var only])
            return only;
        var whole = Texture.Drawn(pages.Sum(page => page.Width), pages.Max(page => page.Height), Lay, "sheet");
        Array.ForEach(pages, page => page.Dispose());
        return whole;

        void Lay(SKCanvas canvas)
        {
            foreach (var page in pages)
            {
                using var image = page.ToImage();
                canvas.DrawImage(image, 0, 0, smooth);
                canvas.Translate(page.Width, 0);
            }
        }
    }

    static SKRect MiddleOf(Texture photo, Vector2 shape)
    {
        var width = Math.Min(photo.Width, photo.Height * shape.X / shape.Y);
        return SKRect.Create((photo.Width - width) / 2, 0, width, photo.Height);
    }

    static Narration Read(string file, IEnumerable<Row> rows)
    {
        var times = rows.SelectMany(row => Text(row, "TIMELINE").Split(',', StringSplitOptions.RemoveEmptyEntries));
        var words = rows.SelectMany(row => Text(row, "TEXT").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .ToList();
        // The last time is the end of the last word.
        var starts = times.Select(time => float.TryParse(time, out var start) ? start : 0).Take(words.Count);
        return Narration.Of(SoundClip.At(file), [.. starts], words);
    }

    static PhotoLine LineOf(Row row, bool isFromMiddle) =>
        new(
            Text(row, "TEXT"),
            isFromMiddle ? 100 * (middle.X + Number(row, "X")) : Number(row, "X"),
            isFromMiddle ? 100 * (middle.Y - Number(row, "Y")) : Number(row, "Y"),
            Math.Clamp(Number(row, "FONTSIZE"), 20, 300),
            ColourIn(row, "FONTCOLOUR", Colour.Ink),
            ColourIn(row, "HIGHLIGHT", Colour.Marigold)
        );

    static string Text(Row row, string column) => $"{row.GetValueOrDefault(column)}".Trim();

    static float Number(Row row, string column) => float.TryParse(Text(row, column), out var number) ? number : 0;

    static string ColourIn(Row row, string column, string usual) =>
        Rgba.TryParse(Text(row, column), out _) && SKColor.TryParse(Text(row, column), out _)
            ? Text(row, column)
            : usual;
}
