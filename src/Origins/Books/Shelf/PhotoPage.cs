/*
 * Turns a picture file and its lines of text into a double page with two sprites, one printed
 * plain and one printed lit. The lines are cut into placed words when the page is constructed.
 * Load then draws the photo at page size for each sprite, prints the words over it and hangs the
 * result in the sprite; Unload takes both out again. Words is worked out from the same placed
 * words, so print and areas agree.
 */
namespace Corvanta.PictureBooks;

/// <summary>A line of text on a picture from outside, which is taken to be 2048 × 1024 pixels large.</summary>
public sealed record PhotoLine(string Text, float X, float Y, float Size, string Colour, string Highlight);

/// <summary>A double page whose picture comes from a file. Its text is printed on it when it is loaded.</summary>
public sealed class PhotoPage(string picture, IReadOnlyList<PhotoLine> lines) : BookPage
{
    const float ToPage = 2 * PictureBook.PageWidth / 2048;

    static readonly (int Width, int Height) size = (
        (int)(2 * PictureBook.PageWidth * Scale),
        (int)(PictureBook.PageHeight * Scale)
    );

    readonly PageText text = new([.. lines.SelectMany(Split)], Book: null, Card: null);
    readonly List<Texture> textures = [];

    public override string Name => Path.GetFileNameWithoutExtension(picture);

    public override Sprite Picture { get; } = New("page");

    public override Sprite LitText { get; } = New("lit");

    /// <summary>
    /// Worked out at the first request and then kept, for the words do not change after
    /// construction.
    /// </summary>
    public override IReadOnlyList<(string Text, Box Area)> Words => field ??= [.. text.Words.Select(Place)];

    protected override void Load()
    {
        using var photo = Texture.Load(picture);
        using var image = photo.ToImage();
        Print(Picture, image, isLit: false);
        Print(LitText, image, isLit: true);
    }

    protected override void Unload()
    {
        // The sprites let go first, so that neither holds a cutout whose texture is disposed.
        Picture.Cutout = LitText.Cutout = null;
        textures.ForEach(texture => texture.Dispose());
        textures.Clear();
    }

    static Sprite New(string name) => new(name) { PixelsPerUnit = Screen.PixelsPerUnit };

    static IEnumerable<PrintedWord> Split(PhotoLine line)
    {
        // Across, 2048 pixels become 1920, a factor of 0.9375; down, 1024 become 1200. X 1024 and
        // Y 512 thus land at 960 and 600, while Size follows the width alone.
        var (x, size) = (line.X * ToPage, line.Size * ToPage);
        using var font = Font(size);
        foreach (var word in line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            yield return new(word, x, line.Y * PictureBook.PageHeight / 1024, size, line.Colour, line.Highlight);
            x += font.MeasureText(word + " ");
        }
    }

    void Print(Sprite sprite, SKImage photo, bool isLit)
    {
        var texture = Texture.Drawn(
            size.Width,
            size.Height,
            c =>
            {
                c.Scale(Scale);
                c.DrawImage(
                    photo,
                    new SKRect(0, 0, 2 * PictureBook.PageWidth, PictureBook.PageHeight),
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                );
                text.Print(c, isLit);
            }
        );
        textures.Add(texture);
        sprite.Cutout = new Cutout(
            texture,
            new SKRect(0, 0, size.Width, size.Height),
            Corvanta.Stage.Box.Around(default, Size)
        );
    }
}
