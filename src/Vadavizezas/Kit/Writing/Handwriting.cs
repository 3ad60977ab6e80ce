namespace Corvanta.Vadavizeza;

/// <summary>Reads what a finger has written, however clumsily.</summary>
public static class Handwriting
{
    const float LikeNothing = 0.15f;

    // Of the doubt: so much nearer to something else may it be.
    const float Benefit = 1.15f;

    // Upright, and pushed back from leaning to the right.
    static readonly float[] slants = [0, -0.25f];

    /// <summary>Whether it can be read at all.</summary>
    public static bool Knows(string text) => Copybook.Find(text) != null;

    /// <param name="strokes">In any unit, with y upwards.</param>
    /// <param name="wanted">A letter, a number, or the name of a shape.</param>
    public static Reading Read(IReadOnlyCollection<IReadOnlyList<Vector2>> strokes, string wanted)
    {
        if (Copybook.Find(wanted) is not { } pattern || strokes.All(stroke => stroke.Count == 0))
            return default;
        var drawn = Array.ConvertAll(slants, slant => new Ink(strokes, slant));
        var (own, nearest, text) = (pattern.DistanceTo(drawn), LikeNothing, "");
        foreach (var other in Copybook.Near(wanted))
            if (other.DistanceTo(drawn) is var distance && Copybook.AreTwins(other.Text, wanted))
                own = Math.Min(own, distance);
            else if (distance < nearest)
                (nearest, text) = (distance, other.Text);
        return own < LikeNothing && own < nearest * Benefit ? new Reading(wanted, true) : new Reading(text, false);
    }
}
