namespace Corvanta.Stage;

/// <summary>A straight piece between two points, which may be the same.</summary>
readonly record struct Segment(Vector2 From, Vector2 To)
{
    Vector2 Span => To - From;

    public Vector2 Closest(Vector2 point) =>
        Span == default ? From : From + Span * Math.Clamp(Vector2.Dot(point - From, Span) / Span.LengthSquared(), 0, 1);

    public float DistanceTo(Vector2 point) => Vector2.Distance(point, Closest(point));

    public float DistanceTo(Segment other) =>
        Parts(other) && other.Parts(this)
            ? 0
            : Math.Min(
                Math.Min(DistanceTo(other.From), DistanceTo(other.To)),
                Math.Min(other.DistanceTo(From), other.DistanceTo(To))
            );

    /// <summary>Whether a ray from the point to the right crosses it. A corner counts for one of its two segments.</summary>
    public bool PassesRightOf(Vector2 point) =>
        From.Y > point.Y != To.Y > point.Y && point.X < From.X + Span.X * (point.Y - From.Y) / Span.Y;

    /// <summary>How far a point goes along a unit direction until it is within reach; infinite if it never is.</summary>
    public float Approach(Vector2 start, Vector2 direction, float reach)
    {
        var atEnds = Math.Min(Approach(From, start, direction, reach), Approach(To, start, direction, reach));
        if (Span == default)
            return atEnds;
        var along = Vector2.Normalize(Span);
        var height = Vector2.Cross(along, start - From);
        var sinking = -MathF.CopySign(1, height) * Vector2.Cross(along, direction);
        var way = (Math.Abs(height) - reach) / sinking;
        var landing = Vector2.Dot(start + direction * way - From, along);
        return sinking > 0 && way >= 0 && landing >= 0 && landing <= Span.Length() ? Math.Min(way, atEnds) : atEnds;
    }

    static float Approach(Vector2 end, Vector2 start, Vector2 direction, float reach)
    {
        var ahead = Vector2.Dot(end - start, direction);
        var aside = Vector2.Cross(direction, end - start);
        return ahead < 0 || Math.Abs(aside) > reach
            ? float.PositiveInfinity
            : ahead - MathF.Sqrt(reach * reach - aside * aside);
    }

    /// <summary>The other's ends lie on different sides of its line.</summary>
    bool Parts(Segment other) => Vector2.Cross(Span, other.From - From) * Vector2.Cross(Span, other.To - From) < 0;
}
