namespace Corvanta.PictureBooks;

/// <summary>A book as it is drawn: a cover, double pages with a sentence or two each, and a sheet to draw on.</summary>
/// <param name="Folder">Its name in the table of books, without its world.</param>
/// <param name="Hunted">What a child can hunt for: these letters stand in coral, but in words named as <see cref="Otherwise"/>.</param>
/// <param name="Cloth">The colour of its binding.</param>
/// <param name="Cover">960 × 1200, as all single pages.</param>
/// <param name="Sheet">What waits on the sheet for the child's own drawing, around the middle of its lower edge.</param>
public sealed record PictureBook(
    string Folder,
    string Hunted,
    string Cloth,
    Action<SKCanvas> Cover,
    Action<SKCanvas> Sheet,
    params IReadOnlyList<PicturePage> Pages
)
{
    public const float PageWidth = 960;
    public const float PageHeight = 1200;

    /// <summary>What the binding swallows: nothing of importance lies so close to the middle.</summary>
    public const float Gutter = 40;

    /// <summary>Words in which the hunted letters stand for another sound. There they are black, like all others.</summary>
    public string Otherwise { get; init; } = "";

    /// <summary>Where the next hunted letters stand in a word; -1 if none do.</summary>
    public int FindHunted(string word, int from)
    {
        while (
            (from = word.IndexOf(Hunted, from, StringComparison.OrdinalIgnoreCase)) >= 0 && SoundsOtherwise(word, from)
        )
            from += Hunted.Length;
        return from;
    }

    // Signs do not belong to it: "No." and "Sam’s".
    bool SoundsOtherwise(string word, int at)
    {
        var (from, to) = (at, at);
        while (from > 0 && char.IsLetter(word[from - 1]))
            from--;
        while (to < word.Length && char.IsLetter(word[to]))
            to++;
        return Otherwise.Split(' ').Contains(word[from..to], StringComparer.OrdinalIgnoreCase);
    }
}

/// <summary>A double page of 1920 × 1200.</summary>
/// <param name="Text">"|" begins a new line.</param>
/// <param name="X">Where the card with the text begins.</param>
/// <param name="Y">Of its upper edge.</param>
/// <param name="Draw">All but the text and the light.</param>
/// <param name="Size">Of the letters.</param>
public sealed record PicturePage(string Text, float X, float Y, Action<SKCanvas> Draw, float Size = 96)
{
    /// <summary>Where the lamp shines, in shares of the page, and how strongly.</summary>
    public (float X, float Y, float Strength) Lamp { get; init; } = (0.3f, 0.14f, 0.9f);

    internal void Print(SKCanvas c, PictureBook book)
    {
        Draw(c);
        PageText.Of(this, book).Print(c);
        Light(c);
    }

    internal void PrintLit(SKCanvas c, PictureBook book)
    {
        PageText.Of(this, book).Print(c, isLit: true);
        Light(c);
    }

    void Light(SKCanvas c) =>
        c.LampLight(2 * PictureBook.PageWidth, PictureBook.PageHeight, Lamp.X, Lamp.Y, Lamp.Strength);
}
