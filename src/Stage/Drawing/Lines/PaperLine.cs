using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>
/// A line of paper with round ends, for writing and drawing: <c>yield return line.Follow(pointer.Touch);</c>. It is
/// smoothed, and however long it grows only its end is cut anew.
/// </summary>
/// <param name="width">In the units of its object, as its points are.</param>
public sealed partial class PaperLine(float width = 0.3f) : Renderer
{
    const float ClosestPoints = 0.2f;
    const float RoundestCorner = 1.5f;

    readonly List<Vector2> points = [];

    public float Width
    {
        get;
        set
        {
            field = value;
            Recut(0);
        }
    } = width;

    /// <summary>How high it floats and so casts a shadow.</summary>
    public float Lift { get; set; } = 0.08f;

    /// <summary>From its start to the finger. Those that lay closer than its width can show are left out.</summary>
    public IReadOnlyList<Vector2> Points => points;

    public override Box LocalBounds
    {
        get
        {
            Box? all = null;
            foreach (var ribbon in Ribbons)
                all = all?.Including(ribbon.Bounds) ?? ribbon.Bounds;
            return all ?? default;
        }
    }

    /// <summary>Goes on to a point of its object's own space.</summary>
    public void Add(Vector2 point)
    {
        if (points.Count > 1 && Vector2.Distance(points[^2], points[^1]) < ClosestPoints * Width)
            points.RemoveAt(points.Count - 1);
        if (points.Count == 0 || points[^1] != point)
            points.Add(point);
        Recut(points.Count - 1);
    }

    /// <summary>Takes so much of its end away, as when a letter is begun anew.</summary>
    public void TakeBack(float length)
    {
        while (length > 0 && points.Count > 0)
        {
            var last = points[^1];
            points.RemoveAt(points.Count - 1);
            if (points.Count == 0)
                break;
            var piece = Vector2.Distance(points[^1], last);
            if (piece > length)
                Add(Vector2.Lerp(last, points[^1], length / piece));
            length -= piece;
        }
        Recut(points.Count - 1);
    }

    public void Clear()
    {
        points.Clear();
        Recut(0);
    }

    protected internal override void Draw(Batch batch) =>
        batch.Ribbons(CollectionsMarshal.AsSpan(Ribbons), Width, Object.LocalToPlane, Colour, Lift);
}
