using SkiaSharp;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>A track across the screen: the same curve is drawn and travelled.</summary>
/// <param name="points">In pixels: joint, handle, handle, joint, and so on.</param>
sealed class Way(params (float X, float Y)[] points)
{
    public Route Route { get; } =
        Route.Bezier([.. points.Select(point => new Vector3(Screen.Spot(point.X, point.Y), 0))]);

    public SKPath Drawn()
    {
        var handles = points[1..].Select(point => FormattableString.Invariant($"{point.X} {point.Y}"));
        return Craft.D(FormattableString.Invariant($"M{points[0].X} {points[0].Y} C{string.Join(' ', handles)}"));
    }
}
