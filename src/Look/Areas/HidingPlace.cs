namespace Corvanta.Look.Areas;

/// <summary>
/// Where a bot hides: its feet when hidden and when peeking, its size and lean. In holes Window masks it,
/// elsewhere it ends at Floor. A clock on it has its middle and its radius in Dial. All in the caller's coordinates.
/// </summary>
public sealed record HidingPlace(
    SKPoint Hide,
    SKPoint Peek,
    float Size,
    float Lean,
    SKPath? Window,
    float Floor = 99999,
    (SKPoint Middle, float Radius)? Dial = null
);
