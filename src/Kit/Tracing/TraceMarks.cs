/*
 * Lays marks over the traced part of a segment. Nothing is stored: each Draw goes by segment.Done,
 * so marks come and go with it, and as each has a fixed distance along the stroke, those already
 * there stay put. Threads and bristles differ only in where they run; both end in Lay, which
 * stretches one dash between two points.
 */
namespace Corvanta.PerfectTracingTool;

/// <summary>The fine light and dark marks on a traced line, as far as it has come.</summary>
sealed class TraceMarks(SegmentTrace segment, float width, TraceGrain grain) : Renderer
{
    const int Bristles = 5;
    const float Apart = 0.17f;

    static readonly Box dash = new(new(0, -0.5f), new(1, 0.5f));
    static readonly Rgba light = new(1, 0.95f, 0.8f, 0.26f);
    static readonly Rgba dark = new(0.3f, 0.1f, 0.27f, 0.15f);

    /// <summary>
    /// Covers the whole stroke from the start, so it still holds as Done grows.
    /// </summary>
    public override Box LocalBounds { get; } =
        segment.Line.Select(point => Box.Around(point, new Vector2(width))).Aggregate((all, box) => all.Including(box));

    protected override void Draw(Batch batch)
    {
        if (grain == TraceGrain.Thread)
            DrawThreads(batch);
        else
            DrawBristles(batch);
    }

    void DrawThreads(Batch batch)
    {
        var step = Apart * width;
        // With a step of 0.17 and 0.5 done, threads lie at 0.17 and 0.34; the next waits until
        // 0.51 is passed.
        for (var i = 1; i * step < segment.Done; i++)
        {
            var (at, along) = (segment.PointAt(i * step), segment.DirectionAt(i * step));
            var across = new Vector2(-along.Y, along.X) * 0.45f * width + along * 0.09f * width;
            Lay(batch, at - across, at + across, step * 0.42f, i % 3 == 0 ? dark : light);
        }
    }

    void DrawBristles(Batch batch)
    {
        var step = 0.5f * width;
        // Odd bristles begin one step later, so their ends are not in line. A dash is drawn only
        // when its far end is passed.
        for (var bristle = 0; bristle < Bristles; bristle++)
        for (var i = 1 + bristle % 2; (i + 1) * step < segment.Done; i++)
        {
            var (from, to) = (Beside(i * step, bristle), Beside((i + 1) * step, bristle));
            Lay(batch, from, to, 0.035f * width, bristle % 2 == 0 ? light : dark);
        }
    }

    Vector2 Beside(float distance, int bristle)
    {
        var along = segment.DirectionAt(distance);
        // The integer half of 5 is 2, so the bristles run from -2 to 2 and lie up to 0.34 of the
        // width beside the middle.
        return segment.PointAt(distance) + new Vector2(-along.Y, along.X) * (bristle - Bristles / 2) * Apart * width;
    }

    void Lay(Batch batch, Vector2 from, Vector2 to, float thickness, Rgba colour)
    {
        var way = to - from;
        var side = Vector2.Normalize(new Vector2(-way.Y, way.X)) * thickness;
        // Maps the dash's x from 0 to 1 onto the way between the points, and its y onto the
        // thickness across.
        var place = new Matrix3x2(way.X, way.Y, side.X, side.Y, from.X, from.Y);
        batch.Fill(dash, place * Object.LocalToPlane, colour with { A = colour.A * Colour.A });
    }
}
