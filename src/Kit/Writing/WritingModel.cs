using Corvanta.Look.Strokes;

namespace Corvanta.Kit;

/// <summary>How a text is written on a <see cref="WritingSheet"/>, as it is taught.</summary>
public static class WritingModel
{
    const int PointsOfALine = 33;

    /// <summary>In units.</summary>
    public const float FontSize = 5;

    const float ShapeSize = 3.7f;
    const float Gap = 0.5f;
    const float WidestNumber = 5;

    /// <summary>Where the letters stand, below the sheet's middle.</summary>
    public const float BaseLine = -1.3f;

    /// <summary>Stroke by stroke. Empty if nobody knows how it goes.</summary>
    public static List<Vector2[]> Of(string text) =>
        Shape.All.TryGetValue(text, out var shape) ? [.. shape.Pattern().Select(Centred)]
        : text.All(Letter.All.ContainsKey) ? Line(text)
        : [];

    static Vector2[] Centred(Vector2[] line) =>
        Array.ConvertAll(line, place => (place - new Vector2(0.5f)) * ShapeSize);

    static List<Vector2[]> Line(string text)
    {
        List<Vector2[]> lines = [];
        var right = 0f;
        foreach (var letter in text)
        {
            var strokes = Letter.All[letter].Strokes.Select(stroke => stroke.Points(PointsOfALine)).ToList();
            var shift = right - FontSize * strokes.Min(line => line.Min(place => place.X));
            lines.AddRange(
                strokes.Select(line => Array.ConvertAll(line, place => place * FontSize + new Vector2(shift, 0)))
            );
            right = Gap + lines.Max(line => line.Max(place => place.X));
        }
        var (width, fit) = (right - Gap, Math.Min(1, WidestNumber / (right - Gap)));
        return lines.ConvertAll(line =>
            Array.ConvertAll(line, place => (place - new Vector2(width / 2, 0)) * fit + new Vector2(0, BaseLine))
        );
    }
}
