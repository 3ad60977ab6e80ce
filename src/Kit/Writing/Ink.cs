using System.Numerics;

namespace Corvanta.Kit;

/// <summary>
/// A drawing as so many dots, around 0 and about as large as any other. The order and direction of its strokes, and how
/// often the finger was lifted, leave no trace in it.
/// </summary>
sealed partial class Ink
{
    const int Dots = 48;

    // Even the shortest stroke gets this share of the dots, beside one that is as long as all of them.
    const float LeastShare = 0.08f;

    // The direction of a line is that of the piece around each dot, as a share of the whole length.
    const float Piece = 0.06f;

    const float WeightOfDirections = 0.1f;
    const float MissingPoint = 0.05f;

    // So far off may the farthest fifth of all dots be. What is further lacks a piece, or is a scribble.
    const int Fifth = Dots / 5;
    const float LargestHole = 0.38f;

    // In so many steps, a trembling line is no longer than a straight one.
    const int Steps = 16;

    readonly Vector2[] places = new Vector2[Dots];

    // The same for the comparison, which takes several at a time.
    readonly float[] x = new float[Dots];
    readonly float[] y = new float[Dots];

    // Twice the angle of the line: there and back are the same.
    readonly float[] cos = new float[Dots];
    readonly float[] sin = new float[Dots];
    readonly float[] weights = new float[Dots];
    bool hasPoint;

    /// <param name="strokes">With y upwards; one point at least.</param>
    /// <param name="slant">So far each place is pushed to the right for every step up.</param>
    /// <param name="isInPlace">Where it lies in the square from 0 to 1, and how large it is there, count too.</param>
    public Ink(IEnumerable<IReadOnlyList<Vector2>> strokes, float slant = 0, bool isInPlace = false)
    {
        List<MeasuredLine> lines =
        [
            .. strokes
                .Where(stroke => stroke.Count > 0)
                .Select(stroke => new MeasuredLine(stroke.Select(place => place + new Vector2(slant * place.Y, 0)))),
        ];
        Lay(lines);
        var size = places.Aggregate(Vector2.Max) - places.Aggregate(Vector2.Min);
        var step = lines.Sum(line => line.Length) / Steps;
        Length = lines.Sum(line => line.LengthInSteps(step)) / MathF.Max(size.Length(), 1e-6f);
        Weigh();
        if (isInPlace)
            Stay();
        else
            Fit();
    }

    /// <summary>Of all strokes together, beside the size of the drawing: a scribble is much longer than what it looks like.</summary>
    public float Length { get; }

    /// <summary>How unlike they are: below 0.05 for the same letter, above 0.15 for what has nothing in common.</summary>
    public float DistanceTo(Ink other)
    {
        Span<float> nearest = stackalloc float[Dots];
        nearest.Fill(float.MaxValue);
        Span<float> own = stackalloc float[Dots];
        var sum = 0f;
        for (var dot = 0; dot < Dots; dot++)
        {
            own[dot] = Compare(dot, other, nearest);
            sum += weights[dot] * own[dot];
        }
        for (var dot = 0; dot < Dots; dot++)
            sum += other.weights[dot] * nearest[dot];
        var hole = Math.Max(MeasureHole(own), other.MeasureHole(nearest));
        return sum / 2 + (hasPoint == other.hasPoint ? 0 : MissingPoint) + Math.Max(0, hole - LargestHole);
    }

    // How far off the farthest fifth of the dots is; it sorts the distances. The point of an i may be anywhere above it.
    float MeasureHole(Span<float> distances)
    {
        for (var dot = 0; dot < Dots; dot++)
            if ((cos[dot], sin[dot]) == (0, 0))
                distances[dot] = 0;
        distances.Sort();
        var sum = 0f;
        foreach (var distance in distances[^Fifth..])
            sum += distance;
        return sum / Fifth;
    }

    // How far the nearest dot of the other is from this one, while each of the others remembers its own nearest.
    float Compare(int dot, Ink other, Span<float> nearest)
    {
        var least = new Vector<float>(float.MaxValue);
        for (var i = 0; i < Dots; i += Vector<float>.Count)
        {
            var away = Square(other.x, x[dot], i) + Square(other.y, y[dot], i);
            var turned = Square(other.cos, cos[dot], i) + Square(other.sin, sin[dot], i);
            var distance = away + turned * WeightOfDirections;
            least = Vector.Min(least, distance);
            Vector.Min(distance, new Vector<float>(nearest[i..])).CopyTo(nearest[i..]);
        }
        var nearestOfAll = least[0];
        for (var i = 1; i < Vector<float>.Count; i++)
            nearestOfAll = Math.Min(nearestOfAll, least[i]);
        return nearestOfAll;
    }

    static Vector<float> Square(float[] values, float value, int from)
    {
        var difference = new Vector<float>(values, from) - new Vector<float>(value);
        return difference * difference;
    }
}
