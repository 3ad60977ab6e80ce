using Corvanta.Look.Strokes;

namespace Corvanta.Vadavizeza;

/// <summary>Shows how a letter or a shape is written: its lines, each with a cross where it ends.</summary>
/// <param name="size">In units: it fills a square of that side around its object.</param>
public sealed class GesturePatternDraw(string pattern, float size) : Component
{
    const float LineWidth = 0.05f;

    /// <summary>Half the side of a cross, as a share of the whole; without it there are none.</summary>
    public float EndingSize { get; init; } = 0.04f;

    protected override void OnCreated()
    {
        foreach (var line in LinesOf(pattern))
        {
            Draw(line);
            if (EndingSize <= 0)
                continue;
            foreach (var slope in new[] { new Vector2(EndingSize), new Vector2(EndingSize, -EndingSize) })
                Draw([line[^1] - slope, line[^1] + slope]);
        }
    }

    static Vector2[][] LinesOf(string pattern) =>
        Shape.All.TryGetValue(pattern, out var shape) ? shape.Pattern()
        : pattern is [var only] && Letter.All.TryGetValue(only, out var letter) ? letter.Pattern()
        : [];

    void Draw(Vector2[] line)
    {
        var paper = Object.Put("Line", new PaperLine(LineWidth * size));
        foreach (var place in line)
            paper.Add((place - new Vector2(0.5f)) * size);
    }
}
