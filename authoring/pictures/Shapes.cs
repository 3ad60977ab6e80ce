namespace Corvanta.Pictures;

/// <summary>
/// The shapes to learn, all of the same papers, so that colour gives no answer away. The face is cream because
/// games tint it; the mount shows it on any ground.
/// </summary>
static class Shapes
{
    const float Extent = 420;
    const float Mount = 28;

    public static void Draw(SKCanvas canvas, string name)
    {
        var shape = Fit(ShapeOutlines.Of(name));
        canvas.Cut(Mounted(shape), Colour.Teal, 0);
        canvas.Cut(shape, Colour.Cream, 4, Dots(Colour.Sand, 7, 44, .7f), .9f, .6f);
    }

    static SKPath Fit(SKPath shape)
    {
        var bounds = shape.TightBounds;
        var scale = Extent / MathF.Max(bounds.Width, bounds.Height);
        return Move(shape, -bounds.MidX * scale, -bounds.MidY * scale, scale);
    }

    static SKPath Mounted(SKPath shape) => Join(shape, Strip(shape, 2 * Mount));
}
