/*
 * Works out a row of letters once, in shares of the font's size, and scales it on demand. The
 * constructor measures the ink of each letter and derives lefts, Extent and middle; SizeIn then
 * finds the size for a room, and Place gives strokes centred on the row's middle. It needs at
 * least one letter, as Min and Max throw on none.
 */
using Corvanta.Look.Strokes;

namespace Corvanta.PerfectTracingTool;

/// <summary>Stands letters in a row by what is seen of their strokes. All measures are shares of the font's size.</summary>
sealed class TraceLayout
{
    const float PointSpacing = 0.01f;

    readonly IReadOnlyList<Letter> letters;
    readonly List<Box> inks;
    readonly List<float> lefts = [];
    readonly Vector2 middle;

    public TraceLayout(IReadOnlyList<Letter> letters, float width, float gap)
    {
        this.letters = letters;
        inks = [.. letters.Select(letter => InkOf(letter).Grown(width / 2))];
        var end = 0f;
        foreach (var ink in inks)
        {
            lefts.Add(end - ink.Min.X);
            // The gap counts between bare strokes, not grooves: 0.2 with a width of 0.128 leaves
            // 0.072 between two grown inks.
            end += ink.Width + gap - width;
        }
        var (low, high) = (inks.Min(ink => ink.Min.Y), inks.Max(ink => ink.Max.Y));
        // Takes off the space that the loop has added after the last letter.
        Extent = new Vector2(end - gap + width, high - low);
        middle = new Vector2(Extent.X / 2, (low + high) / 2);
    }

    public Vector2 Extent { get; }

    public float SizeIn(Vector2 room, float largest) =>
        Math.Min(largest, Math.Min(room.X / Extent.X, room.Y / Extent.Y));

    /// <summary>A letter's strokes, and its middle.</summary>
    public (List<SegmentTrace> Strokes, Vector2 Middle) Place(int index, float size)
    {
        var shift = new Vector2(lefts[index], 0) - middle;
        var strokes = letters[index].Strokes.Select(stroke => new SegmentTrace([.. PointsOf(stroke).Select(Placed)]));
        return ([.. strokes], Placed(inks[index].Centre));

        Vector2 Placed(Vector2 point) => (point + shift) * size;
    }

    /// <summary>
    /// Two points at least, as SegmentTrace needs them; a stroke of length 0.255 gets 27.
    /// </summary>
    static Vector2[] PointsOf(Stroke stroke) => stroke.Points(2 + (int)(stroke.Length / PointSpacing));

    static Box InkOf(Letter letter) =>
        letter
            .Strokes.SelectMany(PointsOf)
            .Select(point => new Box(point, point))
            .Aggregate((all, point) => all.Including(point));
}
