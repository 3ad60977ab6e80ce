namespace Corvanta.PictureBooks;

/// <summary>A word as it stands on a page: where it begins, on which line, and in which colours.</summary>
readonly record struct PrintedWord(string Text, float X, float Baseline, float Size, string Colour, string Marker)
{
    const float Margin = 12;

    /// <summary>What lights up when it is read.</summary>
    public SKRect Area
    {
        get
        {
            using var font = Font(Size);
            return SKRect.Create(
                X - Margin,
                Baseline - 0.92f * Size,
                font.MeasureText(Text) + 2 * Margin,
                1.26f * Size
            );
        }
    }
}

/// <summary>The words of a double page. They are printed twice: plain, and all lit, to be shown one at a time.</summary>
/// <param name="Words">In the order of reading.</param>
/// <param name="Book">Knows which letters stand out; without it, none do.</param>
/// <param name="Card">The paper under them; none if they stand on the picture itself.</param>
sealed record PageText(IReadOnlyList<PrintedWord> Words, PictureBook? Book, SKRect? Card)
{
    const float LineHeight = 1.26f;
    const float Indent = 0.55f;

    static readonly string light = Tone(Colour.Marigold, 0.35f);

    /// <summary>Around all that lights up.</summary>
    public SKRect Area =>
        Words
            .Select(word => word.Area)
            .Aggregate(SKRect.Empty, (all, word) => all.IsEmpty ? word : SKRect.Union(all, word));

    public static PageText Of(PicturePage page, PictureBook book)
    {
        var (size, lines) = (page.Size, page.Text.Split('|'));
        using var font = Font(size);
        List<PrintedWord> words = [];
        foreach (var (row, line) in lines.Index())
        {
            var (x, y) = (page.X + Indent * size, page.Y + 1.2f * size + row * LineHeight * size);
            foreach (var word in line.Split(' '))
            {
                words.Add(new(word, x, y, size, Colour.Ink, light));
                x += font.MeasureText(word + " ");
            }
        }
        var width = lines.Max(line => font.MeasureText(line)) + 2 * Indent * size;
        return new(words, book, SKRect.Create(page.X, page.Y, width, (lines.Length * LineHeight + 0.56f) * size));
    }

    public void Print(SKCanvas c, bool isLit = false)
    {
        if (Card is { } card)
            c.Cut(
                Poly(
                    26,
                    $"{card.Left} {card.Top}, {card.Right} {card.Top - 5}, {card.Right - 6} {card.Bottom}, "
                        + $"{card.Left + 5} {card.Bottom - 4}"
                ),
                Colour.Cream,
                8
            );
        foreach (var word in Words)
        {
            if (isLit)
                c.Cut(Marker(word.Area), word.Marker, 2);
            Print(c, word);
        }
    }

    static SKPath Marker(SKRect area) => Box(area.Left, area.Top, area.Width, area.Height, 18);

    void Print(SKCanvas c, PrintedWord word)
    {
        using var font = Font(word.Size);
        var x = word.X;
        for (var from = 0; from < word.Text.Length; )
        {
            var found = Book?.FindHunted(word.Text, from) ?? -1;
            var to =
                found < 0 ? word.Text.Length
                : found > from ? found
                : from + Book!.Hunted.Length;
            var part = word.Text[from..to];
            c.Word(part, x, word.Baseline, word.Size, found == from ? Colour.Coral : word.Colour, center: false);
            x += font.MeasureText(part);
            from = to;
        }
    }
}
