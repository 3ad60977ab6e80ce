namespace Corvanta.Kit;

/// <summary>Reads what a finger has written, however clumsily.</summary>
public static class Handwriting
{
    const float LikeNothing = 0.15f;

    // So much more like something were the first strokes alone, if all others are a new beginning.
    const float Spoilt = 0.75f;

    // Of the doubt: so much nearer to something else may it be.
    const float Benefit = 1.15f;

    // So much less like the beginning of what was asked for is a digit that is another one for sure.
    const float Certain = 2;

    // Who writes over a letter once more still writes; who goes round and round scribbles.
    const float LongestDetour = 2.15f;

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
        return drawn[0].Length > LongestDetour * (like ?? pattern).Length ? new Reading("", false)
            : isRight ? new Reading(wanted, true, pattern.LacksStroke(drawn))
            : new Reading(like?.Text ?? "", false, pattern.IsBegunBy(drawn), IsOtherDigit());

        // Most letters are the beginning of another one.
        bool IsOtherDigit() =>
            wanted is [>= '0' and <= '9']
            && nearest < Pattern.Alike
            && !pattern.IsBegunBy(drawn, Math.Max(Pattern.Alike, Certain * nearest));

        float DistanceTo(Pattern some) => inPlace == null ? some.DistanceTo(drawn) : some.DistanceInPlace(inPlace);
    }

    /// <summary>
    /// The same for strokes in their order, where somebody may have begun anew: after a scribble, or beside or over what was
    /// wrong. But a whole 4 does not end in a 1.
    /// </summary>
    /// <param name="shortest">What has no stroke as long as this is no writing: somebody has only tapped.</param>
    public static Reading ReadLatest(IReadOnlyList<IReadOnlyList<Vector2>> strokes, string wanted, float shortest = 0)
    {
        var last = strokes.ToList().FindLastIndex(stroke => IsStroke(stroke, shortest));
        if (last < 0)
            return default;
        var reading = Read([.. strokes], wanted);
        if (reading.IsRight || last == 0 || Copybook.Find(wanted) == null)
            return reading;
        // Where both parts look most like something, the new attempt begins.
        var begun = Enumerable
            .Range(1, last)
            .MinBy(i =>
                Math.Min(LikeNothing, Strangeness(strokes.Take(i), wanted)) + Strangeness(strokes.Skip(i), wanted)
            );
        var isAnew =
            string.IsNullOrEmpty(reading.Text)
            || Strangeness(strokes.Take(begun), wanted) < Spoilt * Strangeness(strokes, wanted);
        // The last ray of a sun is no 1.
        return isAnew ? Read([.. strokes.Skip(begun)], wanted) with { IsOther = false } : reading;
    }

    /// <summary>It leads so far away from where it began.</summary>
    internal static bool IsStroke(IReadOnlyList<Vector2> stroke, float shortest) =>
        stroke.Any(place => Vector2.Distance(place, stroke[0]) >= shortest);

    // How unlike it is to all that could be asked for.
    static float Strangeness(IEnumerable<IReadOnlyList<Vector2>> strokes, string wanted)
    {
        var drawn = Array.ConvertAll(slants, slant => new Ink(strokes, slant));
        return Copybook.Near(wanted).Append(Copybook.Find(wanted)!).Min(pattern => pattern.DistanceTo(drawn));
    }
}
