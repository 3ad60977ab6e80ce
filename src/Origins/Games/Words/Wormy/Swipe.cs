namespace Corvanta.Games.Words.Wormy;

/// <summary>Tells which letter a swipe means. It knows neither stage nor clock: <c>SwipeTests</c> say what holds for all.</summary>
static class Swipe
{
    // In radians. Of two that lie nearly as straight ahead, nobody can tell which is meant.
    const float OneLine = MathF.PI / 16;

    // So far beside its aim is a small finger, or one in a hurry.
    const float SameWay = MathF.PI / 9;

    // What lies one beside the swipe has to be so many units nearer.
    const float Widest = MathF.PI / 3;
    const float WorthOfAngle = 40;

    /// <summary>
    /// Answers its place, or none if nothing lies on that side. Of several in one line it is the one that is due, or else the
    /// one that was meant before.
    /// </summary>
    /// <param name="due">Those of the letters that may come next.</param>
    /// <param name="before">
    /// From where to where the child has just sent the worm. Who swipes again may not have seen yet how far it has come, or that
    /// it has eaten: what is meant then need not lie there any more.
    /// </param>
    /// <param name="from">Where the finger began. Who pulls at the worm's head leads that to where the finger ends.</param>
    public static Vector2? Means(
        Vector2 worm,
        IReadOnlyCollection<Vector2> letters,
        IEnumerable<Vector2> due,
        (Vector2 From, Vector2 To)? before,
        Vector2 from,
        Vector2 to
    )
    {
        var straightest = (before is { } sent ? letters.Append(sent.To) : letters).Select(Beside).Append(SameWay).Min();
        return (Vector2.Distance(from, worm) < Worm.Reach ? First(letters, IsUnderFinger) : null)
            ?? First(due, place => Beside(place) < Math.Min(SameWay, straightest + OneLine))
            ?? (before is { } last && Beside(last.To) < SameWay ? last.To : (Vector2?)null)
            ?? First(
                letters
                    .Where(place => Beside(place) < Widest)
                    .OrderBy(place => Vector2.Distance(place, worm) + WorthOfAngle * Beside(place)),
                static _ => true
            );

        bool IsUnderFinger(Vector2 place) => Vector2.Distance(place, to) < Stone.Radius;

        float Beside(Vector2 place) =>
            Math.Min(Angle(place - worm, to - from), before is { } last ? Angle(place - last.From, to - from) : Widest);
    }

    static Vector2? First(IEnumerable<Vector2> places, Func<Vector2, bool> fits) =>
        places.Where(fits).Select(static place => (Vector2?)place).FirstOrDefault();

    static float Angle(Vector2 a, Vector2 b) => MathF.Abs(MathF.Atan2(a.X * b.Y - a.Y * b.X, Vector2.Dot(a, b)));
}
