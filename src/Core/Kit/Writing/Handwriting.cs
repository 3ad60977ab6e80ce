namespace Corvanta.Core;

/// <summary>Reads what a finger has written, however clumsily.</summary>
public static class Handwriting
{
    const float LikeNothing = 0.15f;

    // What is written over something else covers at least so much of it, both in width and in height.
    const float Covering = 0.6f;

    // Of the doubt: so much nearer to something else may it be.
    const float Benefit = 1.15f;

    // Who writes over a letter once more still writes; who goes round and round scribbles.
    const float LongestDetour = 2.3f;

    // Upright, and pushed back from leaning to the right.
    static readonly float[] slants = [0, -0.25f];

    /// <summary>Whether it can be read at all.</summary>
    public static bool Knows(string text) => Copybook.Find(text) != null;

    /// <param name="strokes">In any unit, with y upwards.</param>
    /// <param name="wanted">A letter, a number, or the name of a shape.</param>
    /// <param name="fixedArea">
    /// It has to fill the area that it is written in: the strokes lie in a square from 0 to 1, and what is too small or at
    /// the edge is not read.
    /// </param>
    public static Reading Read(
        IReadOnlyCollection<IReadOnlyList<Vector2>> strokes,
        string wanted,
        bool fixedArea = false
    )
    {
        if (Copybook.Find(wanted) is not { } pattern || strokes.All(stroke => stroke.Count == 0))
            return default;
        var drawn = Array.ConvertAll(slants, slant => new Ink(strokes, slant));
        var inPlace = fixedArea ? new Ink(strokes, isInPlace: true) : null;
        var (own, nearest, like) = (DistanceTo(pattern), LikeNothing, (Pattern?)null);
        foreach (var other in Copybook.Near(wanted))
            if (DistanceTo(other) is var distance && Copybook.AreTwins(other.Text, wanted))
                own = Math.Min(own, distance);
            else if (distance < nearest)
                (nearest, like) = (distance, other);
        var isRight = own < LikeNothing && own < nearest * Benefit;
        like = isRight ? pattern : like;
        return like == null || drawn[0].Length > LongestDetour * like.Length
            ? new Reading("", false)
            : new Reading(isRight ? wanted : like.Text, isRight);

        float DistanceTo(Pattern some) => inPlace == null ? some.DistanceTo(drawn) : some.DistanceInPlace(inPlace);
    }

    /// <summary>
    /// The same for strokes in their order, where somebody may have begun anew: after a scribble, or over what was wrong. But
    /// a whole 4 does not end in a 1.
    /// </summary>
    public static Reading ReadLatest(IReadOnlyList<IReadOnlyList<Vector2>> strokes, string wanted)
    {
        var reading = Read([.. strokes], wanted);
        var isScribble = string.IsNullOrEmpty(reading.Text);
        for (var i = 1; i < strokes.Count && !reading.IsRight; i++)
            if (isScribble || AreOnTop(strokes.Skip(i), strokes.Take(i)))
            {
                var latest = Read([.. strokes.Skip(i)], wanted);
                if (latest.IsRight || string.IsNullOrEmpty(reading.Text))
                    reading = latest;
            }
        return reading;
    }

    static bool AreOnTop(IEnumerable<IReadOnlyList<Vector2>> later, IEnumerable<IReadOnlyList<Vector2>> earlier)
    {
        var (low, high) = BoundsOf(later);
        var (lowBefore, highBefore) = BoundsOf(earlier);
        var shared = Vector2.Min(high, highBefore) - Vector2.Max(low, lowBefore);
        var all = Vector2.Max(high, highBefore) - Vector2.Min(low, lowBefore);
        return shared.X > Covering * all.X && shared.Y > Covering * all.Y;
    }

    static (Vector2 Low, Vector2 High) BoundsOf(IEnumerable<IReadOnlyList<Vector2>> strokes)
    {
        var points = strokes.SelectMany(stroke => stroke).ToList();
        return (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
    }
}
