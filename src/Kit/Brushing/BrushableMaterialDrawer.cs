namespace Corvanta.Dovodizudud;

/// <summary>The paint on its object: a <see cref="Brush"/> as large as the text, through which something shows.</summary>
public sealed class BrushableMaterialDrawer : Component
{
    // Few will do: along the stroke it is the letter's own edge that is seen.
    const float PixelsAcrossTheBrush = 64;

    Brush? brush;
    Vector2? last;

    /// <summary>Of the brush, in the world.</summary>
    public float Radius => (brush?.Radius ?? 0) * Math.Abs(Object.Scale.Y);

    /// <summary>From now on the target shows only where there is paint, and there is none.</summary>
    public void Initialize(Sortable target, Box area, float radius)
    {
        brush?.Destroy();
        brush = Object.Add(
            new Brush(area.Grown(radius), PixelsAcrossTheBrush / 2 / radius) { Radius = radius, Softness = 0.025f }
        );
        (target.RevealedBy, last) = (brush, null);
    }

    /// <summary>Paints at a point of the world, joined to the one before if that is near.</summary>
    public void AddPoint(Vector2 point)
    {
        if (point == last)
            return;
        if (last is { } before && Vector2.Distance(before, point) > Radius)
            brush?.Lift();
        brush?.PaintTo((last = point).Value);
    }

    public bool HasPaintAt(Vector2 point) => brush?.HasPaintAt(point) ?? false;

    /// <summary>Clears the view: all is painted.</summary>
    public void ClearDrawingArea() => brush?.Fill();

    public void ResetDrawingArea()
    {
        brush?.Erase();
        last = null;
    }
}
