using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>The shape of a character at size 1, y up from where it stands on the baseline.</summary>
/// <param name="contours">Closed chains of curves: a point on the contour, one that pulls it, a point on it…</param>
sealed class Glyph(float advance, Vector2[][] contours)
{
    const int PartsOfCubic = 3;

    public static Glyph None { get; } = new(0, []);

    /// <summary>A slab, for when the font cannot be read.</summary>
    public static Glyph StandIn { get; } =
        new(0.55f, [Straight(new(0.1f, 0), new(0.1f, 0.5f), new(0.45f, 0.5f), new(0.45f, 0))]);

    public float Advance => advance;

    public bool HasInk => contours.Length > 0;

    public Box Ink { get; } = Around(contours);

    /// <summary>From an outline in pixels, y down.</summary>
    public static Glyph Traced(SKPath path, float size, float advance)
    {
        var contours = new List<Vector2[]>();
        var contour = new List<Vector2>();
        using var segments = path.CreateIterator(forceClose: true);
        var points = new SKPoint[4];
        for (SKPathVerb verb; (verb = segments.Next(points)) != SKPathVerb.Done; )
        {
            var ends = Array.ConvertAll(points, point => new Vector2(point.X, -point.Y) / size);
            if (verb == SKPathVerb.Line)
                contour.AddRange(ends[0], (ends[0] + ends[1]) / 2);
            else if (verb == SKPathVerb.Quad)
                contour.AddRange(ends[0], ends[1]);
            else if (verb == SKPathVerb.Cubic)
                for (var part = 0; part < PartsOfCubic; part++)
                {
                    var (from, middle, to) = (On(part), On(part + 0.5f), On(part + 1));
                    contour.AddRange(from, 2 * middle - (from + to) / 2);
                }
            else if (verb == SKPathVerb.Close)
            {
                contours.Add([.. contour]);
                contour.Clear();
            }

            Vector2 On(float part)
            {
                var (share, rest) = (part / PartsOfCubic, 1 - part / PartsOfCubic);
                return rest * rest * (rest * ends[0] + 3 * share * ends[1])
                    + share * share * (3 * rest * ends[2] + share * ends[3]);
            }
        }
        return new Glyph(advance / size, [.. contours]);
    }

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
