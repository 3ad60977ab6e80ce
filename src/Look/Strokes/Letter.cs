namespace Corvanta.Look.Strokes;

/// <summary>How a letter or digit is written: its strokes in order, lying in the middle of its bold glyph.</summary>
public sealed record Letter(char Character, IReadOnlyList<Stroke> Strokes)
{
    static readonly Lazy<IReadOnlyDictionary<char, Letter>> table = new(() =>
        Read(File.ReadAllText(ContentFolder.PathOf("Strokes/letters.txt")))
    );

    static readonly Lazy<IReadOnlyList<Letter>> variants = new(() =>
        [
            .. StrokeTable
                .Read(File.ReadAllText(ContentFolder.PathOf("Strokes/variants.txt")))
                .Select(entry => new Letter(entry.Key[0], entry.Value)),
        ]
    );

    /// <summary>a to z, A to Z and 0 to 9.</summary>
    public static IReadOnlyDictionary<char, Letter> All => table.Value;

    /// <summary>Other ways in which children write some of them. They are read, but never taught.</summary>
    public static IReadOnlyList<Letter> Variants => variants.Value;

    /// <summary>The strokes as a recogniser wants them: as large as fits the square from 0 to 1, in its middle.</summary>
    public Vector2[][] Pattern() => Strokes.ToPattern();

    /// <summary>Reads a stroke table.</summary>
    public static IReadOnlyDictionary<char, Letter> Read(string text) =>
        StrokeTable.Read(text).ToDictionary(entry => entry.Key[0], entry => new Letter(entry.Key[0], entry.Value));
}
