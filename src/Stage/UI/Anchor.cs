namespace Corvanta.Stage;

/// <summary>
/// What of its parent a <see cref="Panel"/> holds on to, in shares from (0, 0) at the lower left to (1, 1) at the upper
/// right. Along an axis on which the two differ, it stretches with the parent.
/// </summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max)
{
    public Anchor(float x, float y)
        : this(new Vector2(x, y), new Vector2(x, y)) { }

    public static Anchor Centre => new(0.5f, 0.5f);
    public static Anchor Left => new(0, 0.5f);
    public static Anchor Right => new(1, 0.5f);
    public static Anchor Top => new(0.5f, 1);
    public static Anchor Bottom => new(0.5f, 0);
    public static Anchor TopLeft => new(0, 1);
    public static Anchor TopRight => new(1, 1);
    public static Anchor BottomLeft => new(0, 0);
    public static Anchor BottomRight => new(1, 0);
    public static Anchor Whole => new(Vector2.Zero, Vector2.One);
    public static Anchor AlongTop => new(Vector2.UnitY, Vector2.One);
    public static Anchor AlongBottom => new(Vector2.Zero, Vector2.UnitX);
    public static Anchor AlongLeft => new(Vector2.Zero, Vector2.UnitY);
    public static Anchor AlongRight => new(Vector2.UnitX, Vector2.One);
}
