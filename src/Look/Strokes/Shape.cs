namespace Corvanta.Look.Strokes;

/// <summary>How a shape is drawn.</summary>
public sealed record Shape(string Name, IReadOnlyList<Stroke> Strokes)
{
    static readonly Lazy<IReadOnlyDictionary<string, Shape>> table = new(() =>
        StrokeTable
            .Read(File.ReadAllText(ContentFolder.PathOf("Strokes/shapes.txt")))
            .ToDictionary(entry => entry.Key, entry => new Shape(entry.Key, entry.Value))
    );

    /// <summary>Those that children are asked to draw.</summary>
    public static IReadOnlyDictionary<string, Shape> All => table.Value;

    /// <summary>As <see cref="Letter.Pattern"/>.</summary>
    public Vector2[][] Pattern() => Strokes.ToPattern();
}
