/*
 * Turns a shape's name into a path centred on the origin, with y growing downwards. The names that
 * callers can list and the arms of the switch are kept by hand, so a new shape needs an entry in
 * both: a name that has no arm throws, and matching is case-sensitive.
 */
namespace Corvanta.Look.Paper;

/// <summary>The shapes that a child learns by name.</summary>
public static class ShapeOutlines
{
    /// <summary>All that <see cref="Of"/> knows.</summary>
    public static IReadOnlyList<string> Names { get; } =
    [
        .. "circle oval square rectangle diamond star heart cross crescent semicircle".Split(' '),
        .. "triangle pentagon hexagon octagon".Split(' '),
    ];

    /// <summary>About (0, 0), up to 100 from it.</summary>
    public static SKPath Of(string name) =>
        name switch
        {
            "circle" => Oval(0, 0, 100),
            "oval" => Oval(0, 0, 100, 62),
            "square" => Poly(2, -90, -90, 90, -90, 90, 90, -90, 90),
            "rectangle" => Poly(2, -100, -52, 100, -52, 100, 52, -100, 52),
            "diamond" => Poly(2, 0, -100, 64, 0, 0, 100, -64, 0),
            "star" => Star(0, 0, 100, 5, .46f, -90, 2),
            "heart" => GameParts.SymbolShape("heart", 0, 0, 100),
            "cross" => Join(Box(-100, -30, 200, 60, 2), Box(-30, -100, 60, 200, 2)),
            "crescent" => Minus(Oval(0, 0, 100), Oval(52, -14, 88)),
            "semicircle" => D("M-100 0 A100 100 0 0 1 100 0Z"),
            "triangle" => Regular(3),
            "pentagon" => Regular(5),
            "hexagon" => Regular(6),
            "octagon" => Regular(8),
            _ => throw new InvalidDataException($"No shape is called \"{name}\": add it to {nameof(ShapeOutlines)}."),
        };

    /// <summary>A regular polygon that stands on a side.</summary>
    static SKPath Regular(int corners)
    {
        // The half step puts the first and last corners equally far either side of straight down,
        // which makes the bottom side level. Three corners give 60, 180 and 300 degrees, so about
        // (87, 50), (0, -100) and (-87, 50).
        var angles = Enumerable.Range(0, corners).Select(corner => (corner + .5f) * MathF.Tau / corners);
        // Sine gives x and cosine y, since the angles start from straight down; swapped, the level
        // side would stand upright at the right.
        return Poly(2, [.. angles.SelectMany(angle => new[] { 100 * MathF.Sin(angle), 100 * MathF.Cos(angle) })]);
    }
}
