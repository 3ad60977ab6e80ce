namespace Corvanta.Look.Areas;

/// <summary>A world: its pieces and its paper layers.</summary>
/// <param name="Frame">Hangs over the upper edge and fills the lower corners, so many pixels apart.</param>
/// <param name="Bit">What lies about, by its number; from 100 on, what stands tall at the far edge.</param>
/// <param name="Stand">The height at which the piece of this name stands.</param>
public sealed record AreaTheme(
    string Name,
    Piece[] Pieces,
    Backcloth Sky,
    Backcloth Hills,
    Backcloth Mid,
    Backcloth Land,
    Action<SKCanvas, float> Frame,
    Action<SKCanvas, int> Bit,
    Func<string, float> Stand
);
