using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// Thin colour. In one stroke it covers each place once, however often the finger comes by; the next stroke darkens it.
/// </summary>
/// <param name="opacity">Of the pot in hand, from 0 to 1.</param>
/// <param name="lay">Paints within a part of the picture.</param>
public sealed class WaterColour(string colour, float opacity, float width, BrushStroke.Layer lay) : Stroke
{
    readonly SKPaint paint = new() { Color = Craft.Faint(colour, opacity) };
    readonly SKRegion wet = new();
    Vector2? last;

    public override void MoveTo(Vector2 place)
    {
        var from = last ?? place - new Vector2(0.5f, 0);
        last = place;
        using var strip = Craft.Strip(Craft.Line(from.X, from.Y, place.X, place.Y), width);
        using var sheet = new SKRegion(SKRectI.Inflate(SKRectI.Ceiling(strip.Bounds, true), 1, 1));
        var fresh = new SKRegion();
        fresh.SetPath(strip, sheet);
        fresh.Op(wet, SKRegionOperation.Difference);
        wet.Op(fresh, SKRegionOperation.Union);
        if (!fresh.IsEmpty)
            lay(fresh.Bounds, canvas => canvas.DrawRegion(fresh, paint));
    }
}
