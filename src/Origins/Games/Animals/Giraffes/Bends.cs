/*
 * Turns a path of straight pieces into one with rounded corners, and measures along such paths.
 * Round builds a new list of points; FromEnd and Shorter walk back from the last point, using up
 * the wanted length piece by piece.
 */
namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>A neck has no sharp corners.</summary>
static class Bends
{
    const float Radius = 0.55f;
    const int Pieces = 5;

    public static List<Vector2> Round(List<Vector2> corners)
    {
        // Needs at least one corner. The first and last are kept exactly, and only those between
        // are rounded.
        List<Vector2> line = [corners[0]];
        for (var i = 1; i < corners.Count - 1; i++)
        {
            var (from, bend, to) = (corners[i - 1], corners[i], corners[i + 1]);
            // At most half of the shorter piece, so that two neighbouring curves can't overlap:
            // pieces of 0.8 and 2 give 0.4.
            var radius = Math.Min(Radius, Math.Min(Vector2.Distance(from, bend), Vector2.Distance(bend, to)) / 2);
            // Corners that coincide have no direction, and normalizing a zero vector would give
            // NaN.
            if (radius < 0.01f)
                continue;
            var (start, end) = (bend + Towards(bend, from) * radius, bend + Towards(bend, to) * radius);
            for (var piece = 0; piece <= Pieces; piece++)
            {
                var share = piece / (float)Pieces;
                // A quadratic curve from start to end, which bend pulls towards itself without
                // being touched.
                line.Add(Vector2.Lerp(Vector2.Lerp(start, bend, share), Vector2.Lerp(bend, end, share), share));
            }
        }
        line.Add(corners[^1]);
        return line;
    }

    /// <summary>The place so far from the end of a line, and where the line leads there.</summary>
    public static (Vector2 Place, Vector2 Direction)? FromEnd(List<Vector2> line, float length)
    {
        for (var i = line.Count - 1; i > 0; i--)
        {
            var piece = Vector2.Distance(line[i], line[i - 1]);
            if (piece >= length && piece > 0)
                return (Vector2.Lerp(line[i], line[i - 1], length / piece), Towards(line[i - 1], line[i]));
            length -= piece;
        }
        // The line is shorter than the length asked for.
        return null;
    }

    public static float Length(List<Vector2> line) =>
        line.Zip(line.Skip(1)).Sum(piece => Vector2.Distance(piece.First, piece.Second));

    /// <summary>Without its last bit.</summary>
    public static List<Vector2> Shorter(List<Vector2> line, float rest)
    {
        List<Vector2> left = [.. line];
        while (left.Count > 1 && Vector2.Distance(left[^1], left[^2]) is var piece && rest > 0)
        {
            if (piece > rest)
                left[^1] += Towards(left[^1], left[^2]) * rest;
            else
                left.RemoveAt(left.Count - 1);
            // Below zero once a piece was only shortened, which ends the loop.
            rest -= piece;
        }
        return left;
    }

    static Vector2 Towards(Vector2 from, Vector2 to) => Vector2.Normalize(to - from);
}
