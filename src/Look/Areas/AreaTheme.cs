namespace Corvanta.Look.Areas;

/// <summary>
/// A world: its pieces and its paper layers. x = how far the layer has scrolled, w = width to draw; Stand =
/// ground line of a piece in a generated area.
/// </summary>
public sealed record AreaTheme(
    string Name,
    string Card,
    Piece[] Pieces,
    Action<SKCanvas, float, float> Sky,
    Action<SKCanvas, float, float> Hills,
    Action<SKCanvas, float, float> Mid,
    Action<SKCanvas, float, float> Land,
    Action<SKCanvas, float> Frame,
    Action<SKCanvas, float, float, int> Bit,
    Func<string, float> Stand
);
