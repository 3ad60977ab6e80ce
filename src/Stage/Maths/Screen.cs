namespace Corvanta.Stage;

/// <summary>
/// The virtual screen. Whatever the window's size, the game sees these pixels, counted from the lower left.
/// </summary>
public static class Screen
{
    public const int Width = 1920;
    public const int Height = 1200;

    /// <summary>Through a camera of the usual size, which shows ten units from top to bottom.</summary>
    public const float PixelsPerUnit = Height / 10f;

    public static Vector2 Size => new(Width, Height);

    public static Box Bounds => new(Vector2.Zero, Size);

    /// <summary>The place in the world of a point of a drawing, which counts pixels from the upper left.</summary>
    public static Vector2 Spot(float x, float y) => new Vector2(x - Width / 2f, Height / 2f - y) / PixelsPerUnit;
}
