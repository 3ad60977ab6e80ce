namespace Corvanta.Stage;

/// <summary>
/// Pictures of the stage as it stands, one pixel to the virtual pixel, with or without a window. After
/// <see cref="Wait.EndOfFrame"/> they are what this frame shows. The caller disposes of them.
/// </summary>
public static class Capture
{
    /// <summary>A part of the virtual screen, or all of it.</summary>
    public static Texture OfScreen(Box? part = null) => Painter.Photograph(part ?? Screen.Bounds, null);

    /// <summary>What one camera shows, even a switched-off one. Where that is nothing, the picture is clear.</summary>
    public static Texture Through(Camera camera, Box? part = null) => Painter.Photograph(part ?? Screen.Bounds, camera);

    /// <summary>The foremost sprite that shows paper at a point of the virtual screen.</summary>
    public static Sprite? SpriteAt(Vector2 spot) => Painter.Search(spot).Sprite;
}
