using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Draws straight on Skia's canvas, as text does. Each one interrupts the batch.</summary>
public interface ICanvasDrawing
{
    /// <summary>
    /// Called while the game thread waits, perhaps several times a frame and from other threads, though never from two
    /// at once. The canvas is placed as was asked.
    /// </summary>
    /// <param name="tint">The colour it was handed over with, times those of its groups and the lamp.</param>
    void Draw(SKCanvas canvas, Rgba tint);
}
