namespace Corvanta.Look.Strokes;

/// <summary>How a letter or digit is written: its strokes in order, lying in the middle of its bold glyph.</summary>
public sealed record Letter(char Character, IReadOnlyList<Stroke> Strokes)
{
    const int PointsOfAPatternLine = 33;

    static readonly Lazy<IReadOnlyDictionary<char, Letter>> table = new(() =>
        Read(File.ReadAllText(ContentFolder.PathOf("Strokes/letters.txt")))
    );

    /// <summary>a to z, A to Z and 0 to 9.</summary>
    public static IReadOnlyDictionary<char, Letter> All => table.Value;

    /// <summary>The strokes as a recogniser wants them: as large as fits the square from 0 to 1, in its middle.</summary>
    public Vector2[][] Pattern()
    {
        var lines = Strokes.Select(stroke => stroke.Points(PointsOfAPatternLine)).ToArray();
        var low = lines.SelectMany(line => line).Aggregate(Vector2.Min);
        var high = lines.SelectMany(line => line).Aggregate(Vector2.Max);
        var side = MathF.Max(high.X - low.X, high.Y - low.Y);
        var corner = (low + high - new Vector2(side)) / 2;
        return [.. lines.Select(line => line.Select(point => (point - corner) / side).ToArray())];
    }

    /// <summary>Reads a stroke table: a character begins a line, and its further strokes are indented below.</summary>
    public static IReadOnlyDictionary<char, Letter> Read(string text)
    {
        var letters = new Dictionary<char, Letter>();
        List<Stroke>? strokes = null;
        foreach (var line in text.Split('\n').Where(line => line.Trim() != "" && line[0] != '#'))
        {
            if (line[0] != ' ' && !letters.TryAdd(line[0], new Letter(line[0], strokes = [])))
                throw new FormatException($"Written twice: {line}");
            if (strokes == null)
                throw new FormatException($"A stroke without its character: {line}");
            strokes.Add(new Stroke(line[1..].Trim()));
        }
        return letters;
    }
}
