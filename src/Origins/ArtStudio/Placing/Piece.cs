using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Something of which any number can be laid on a picture.</summary>
/// <param name="Tool">Where it comes from.</param>
/// <param name="Radius">It reaches no further from its middle, in pixels.</param>
/// <param name="Draw">In a colour, around its middle.</param>
public sealed record Piece(Tool Tool, float Radius, Action<SKCanvas, string> Draw)
{
    /// <summary>No two lie quite alike: so many degrees off, either way.</summary>
    public float Turns { get; init; }

    /// <summary>Of its own, in place of the colour in hand, each with how it looks on the tray.</summary>
    public IReadOnlyList<(string Colour, Sprite Picture)> Colours { get; init; } = [];

    /// <summary>Two on top of each other make a third colour.</summary>
    public bool IsSheer { get; init; }
}
