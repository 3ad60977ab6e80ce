namespace Corvanta.Games.Animals.PandaTowerGame;

public enum BlockShape
{
    Rectangle,
    Square,
    Triangle,
    Trapezium,
    Pyramid,
}

/// <summary>
/// A kind of building block, so many cells wide and high. A triangle has its square corner on one side, and the other
/// half of it has it on the opposite one; a trapezium stands on its long side, or on its short one.
/// </summary>
/// <param name="IsRight">The square corner is on the right.</param>
/// <param name="IsUpturned">The square corner is on top, or the long side.</param>
public sealed record BlockKind(BlockShape Shape, int Width, int Height, bool IsRight = false, bool IsUpturned = false)
{
    // A trapezium's short side lacks so much at each end.
    const float Slant = 0.5f;

    public bool IsTriangle => Shape == BlockShape.Triangle;

    /// <summary>It has a flat side below, but none above: only its other half fits there.</summary>
    public bool IsLowerHalf => IsTriangle && !IsUpturned;

    public bool IsUpperHalf => IsTriangle && IsUpturned;

    /// <summary>For a triangle, the one that makes it whole.</summary>
    public BlockKind? Partner => IsTriangle ? this with { IsRight = !IsRight, IsUpturned = !IsUpturned } : null;

    /// <summary>What the two make together.</summary>
    public BlockKind Whole => new(Width == Height ? BlockShape.Square : BlockShape.Rectangle, Width, Height);

    /// <summary>In cells, from its lower left.</summary>
    public Vector2[] Corners =>
        Shape switch
        {
            BlockShape.Pyramid => [new(0, 0), new(Width, 0), new(Width / 2f, Height)],
            BlockShape.Trapezium when IsUpturned =>
            [
                new(Slant, 0),
                new(Width - Slant, 0),
                new(Width, Height),
                new(0, Height),
            ],
            BlockShape.Trapezium => [new(0, 0), new(Width, 0), new(Width - Slant, Height), new(Slant, Height)],
            BlockShape.Triangle =>
            [
                .. Box.Where(corner => corner != new Vector2(IsRight ? 0 : Width, IsUpturned ? 0 : Height)),
            ],
            _ => Box,
        };

    public float Area
    {
        get
        {
            var corners = Corners;
            return corners.Index().Sum(each => Cross(each.Item, corners[(each.Index + 1) % corners.Length])) / 2;
        }
    }

    /// <summary>The middle of its weight.</summary>
    public Vector2 Centre
    {
        get
        {
            var (corners, sum) = (Corners, Vector2.Zero);
            foreach (var (i, corner) in corners.Index())
                sum += (corner + corners[(i + 1) % corners.Length]) * Cross(corner, corners[(i + 1) % corners.Length]);
            return sum / (6 * Area);
        }
    }

    Vector2[] Box => [new(0, 0), new(Width, 0), new(Width, Height), new(0, Height)];

    /// <summary>From where to where it is flat at this height, in cells.</summary>
    public (float From, float To)? FlatAt(float height)
    {
        var flat = Corners.Where(corner => corner.Y == height).Select(corner => corner.X).Order().ToList();
        return flat.Count > 1 ? (flat[0], flat[^1]) : null;
    }

    public override string ToString() =>
        $"{Shape} {Width}x{Height}{(IsRight ? " right" : "")}{(IsUpturned ? " upturned" : "")}";

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
