namespace Corvanta.Look.Strokes;

/// <summary>The files of content/Strokes: a name begins a line, and its further strokes are indented below.</summary>
static class StrokeTable
{
    const int PointsOfAPatternLine = 33;

    public static Dictionary<string, List<Stroke>> Read(string text)
    {
        var table = new Dictionary<string, List<Stroke>>();
        List<Stroke>? strokes = null;
        foreach (var line in text.Split('\n').Where(line => line.Trim() != "" && line[0] != '#'))
        {
            var name = line.Split(' ')[0];
            if (name != "" && !table.TryAdd(name, strokes = []))
                throw new FormatException($"Written twice: {line}");
            if (strokes == null)
                throw new FormatException($"A stroke without its name: {line}");
            strokes.Add(new Stroke(line[name.Length..].Trim()));
        }
        return table;
    }

    public static Vector2[][] ToPattern(this IReadOnlyList<Stroke> strokes)
    {
        var lines = strokes.Select(stroke => stroke.Points(PointsOfAPatternLine)).ToArray();
        var low = lines.SelectMany(line => line).Aggregate(Vector2.Min);
        var high = lines.SelectMany(line => line).Aggregate(Vector2.Max);
        var side = MathF.Max(high.X - low.X, high.Y - low.Y);
        var corner = (low + high - new Vector2(side)) / 2;
        return [.. lines.Select(line => line.Select(point => (point - corner) / side).ToArray())];
    }
}
