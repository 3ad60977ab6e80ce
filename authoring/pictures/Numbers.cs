namespace Corvanta.Pictures;

/// <summary>Cards with apples to count, and with a number's name. Always apples, so that only the count differs.</summary>
static class Numbers
{
    const float Room = 430;

    // Up to nine lie in patterns that are known at a glance, as on dice.
    static readonly int[][] Patterns =
    [
        [],
        [1],
        [2],
        [1, 2],
        [2, 2],
        [2, 1, 2],
        [3, 3],
        [2, 3, 2],
        [3, 2, 3],
        [3, 3, 3],
    ];

    static readonly string[] ColourOfTen = [Colour.Coral, Colour.Leaf, Colour.Marigold];

    public static void Count(SKCanvas canvas, int count)
    {
        Card(canvas, 488, 488);
        if (count < Patterns.Length)
            InPattern(canvas, Patterns[count]);
        else
            InTens(canvas, count);
    }

    public static void Spell(SKCanvas canvas, string word)
    {
        using var font = Font(100);
        var size = MathF.Min(170, 100 * Room / font.MeasureText(word));
        Card(canvas, 488, 260);
        canvas.Word(word, 0, size * .3f, size);
    }

    static void InPattern(SKCanvas canvas, int[] rows)
    {
        var step = Room / MathF.Max(1.5f, Math.Max(rows.Length, rows.DefaultIfEmpty().Max()));
        var across = rows is [2, 1, 2] ? step * 2 : step;
        for (var row = 0; row < rows.Length; row++)
        for (var column = 0; column < rows[row]; column++)
            Apple(canvas, Spread(column, rows[row]) * across, Spread(row, rows.Length) * step, step, Colour.Coral);
    }

    /// <summary>Rows of five; each ten has its own colour and stands a little apart.</summary>
    static void InTens(SKCanvas canvas, int count)
    {
        const float Gap = .2f;
        var (rows, tens) = ((count + 4) / 5, (count + 9) / 10);
        var step = Room / MathF.Max(5, rows + (tens - 1) * Gap);
        for (var i = 0; i < count; i++)
        {
            var y = Spread(i / 5, rows) + Spread(i / 10, tens) * Gap;
            Apple(canvas, Spread(i % 5, 5) * step, y * step, step, ColourOfTen[i / 10 % ColourOfTen.Length]);
        }
    }

    /// <summary>How many steps from the middle one of so many lies.</summary>
    static float Spread(int index, int count) => index - (count - 1) / 2f;

    static void Card(SKCanvas canvas, float width, float height) =>
        canvas.Cut(Box(-width / 2, -height / 2, width, height, 48), Colour.Cream, 0, null, .9f, .4f);

    static void Apple(SKCanvas canvas, float x, float y, float size, string colour)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 110);
        canvas.Cut(Strip(Line(0, -24, -1, -35, -5, -44), 6), Colour.Bark, 1);
        canvas.Cut(
            Blob(0, -27, 22, -34, 42, -12, 38, 22, 18, 44, 0, 41, -18, 44, -38, 22, -42, -12, -22, -34),
            colour,
            3
        );
        canvas.Cut(Blob(-29, -8, -21, -20, -15, -15, -24, 4), Tone(colour, .5f), 0);
        canvas.Cut(D("M1 -32 Q8 -52 28 -46 Q22 -28 1 -32Z"), Colour.Moss, 1.5f);
        canvas.Restore();
    }
}
