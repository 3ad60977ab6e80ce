namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// What a finger means that swipes somewhere, pulls at the worm's head, or draws the way: the way from where it came down to
/// where it is now, seen from where the worm was then. How fast it goes, and when it is lifted, says nothing. It knows neither
/// stage nor clock: <c>StrokeTests</c> say what holds for all.
/// </summary>
/// <param name="isHasty">Whoever begins it can't have seen yet that the worm has eaten: it can only be right.</param>
sealed class Stroke(Vector2 worm, Vector2 from, bool isHasty)
{
    // So far a finger has to go.
    const float Shortest = 0.8f;

    // In radians. Of two that lie so nearly in one line, nobody can tell which is meant, and it is the one that is due.
    const float OneLine = MathF.PI / 16;
    const float Widest = MathF.PI / 3;

    /// <summary>Beyond the edge of the path.</summary>
    public const float Away = 1000;

    Vector2? goal;

    /// <summary>Where the worm is to go: to a letter, or until it bumps into something. None if that is no news.</summary>
    public Vector2? Lead(Vector2 to, IEnumerable<(Vector2 Place, bool IsDue)> letters)
    {
        var way = to - from;
        if (way.Length() < Shortest)
            return null;
        var isLed = Vector2.Distance(from, worm) < Worm.Reach;
        var (place, isDue) = letters
            .Where(letter => Beside(letter) < Widest)
            .DefaultIfEmpty((worm + Away * Worm.Along(way), false))
            .MinBy(Beside);
        if (place == goal || isHasty && !isDue)
            return null;
        goal = place;
        return goal;

        float Beside((Vector2 Place, bool IsDue) letter) =>
            isLed && Vector2.Distance(letter.Place, to) < Stone.Radius
                ? -Widest
                : Angle(letter.Place - worm, way) - (letter.IsDue ? OneLine : 0);
    }

    static float Angle(Vector2 a, Vector2 b) => MathF.Abs(MathF.Atan2(a.X * b.Y - a.Y * b.X, Vector2.Dot(a, b)));
}
