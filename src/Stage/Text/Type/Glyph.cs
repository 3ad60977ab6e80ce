using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>The shape of a character at size 1, y up from where it stands on the baseline.</summary>
/// <param name="contours">Closed chains of curves: a point on the contour, one that pulls it, a point on it…</param>
sealed class Glyph(float advance, Vector2[][] contours)
{
    const int StepsInCurve = 6;

    public static Glyph None { get; } = new(0, []);

    /// <summary>A slab, for when the font cannot be read.</summary>
    public static Glyph StandIn { get; } =
        new(0.55f, [Straight(new(0.1f, 0), new(0.1f, 0.5f), new(0.45f, 0.5f), new(0.45f, 0))]);

    public float Advance => advance;

    public bool HasInk => contours.Length > 0;

    public Box Ink { get; } = Around(contours);

    /// <summary>In pixels, y down, as a canvas wants it.</summary>
    public SKPath ToPath(float size)
    {
        using var path = new SKPathBuilder();
        foreach (var contour in contours)
        {
            path.MoveTo(Pixel(contour[0]));
            for (var i = 1; i < contour.Length; i += 2)
                path.QuadTo(Pixel(contour[i]), Pixel(contour[(i + 1) % contour.Length]));
            path.Close();
        }
        return path.Detach();

        SKPoint Pixel(Vector2 point) => new(point.X * size, -point.Y * size);
    }

    public Vector2[][] ToPolygons(Vector2 origin, float size) =>
        Array.ConvertAll(
            contours,
            contour =>
                Enumerable
                    .Range(0, contour.Length / 2 * StepsInCurve)
                    .Select(step => origin + size * PointOn(contour, step))
                    .ToArray()
        );

    static Vector2 PointOn(Vector2[] contour, int step)
    {
        var (i, share) = (step / StepsInCurve * 2, (float)(step % StepsInCurve) / StepsInCurve);
        var (from, pull, to) = (contour[i], contour[i + 1], contour[(i + 2) % contour.Length]);
        return Vector2.Lerp(Vector2.Lerp(from, pull, share), Vector2.Lerp(pull, to, share), share);
    }

    static Vector2[] Straight(params Vector2[] corners) => [.. corners.SelectMany(corner => new[] { corner, corner })];

    static Box Around(Vector2[][] contours)
    {
        Box? all = null;
        foreach (var contour in contours)
        foreach (var point in contour)
            all = all?.Including(new Box(point, point)) ?? new Box(point, point);
        return all ?? default;
    }
}
