namespace Corvanta.Stage;

/// <summary>One cubic curve: from its first point to its last, drawn aside by the two handles between them.</summary>
public static class Bezier
{
    public static Vector3 At(Vector3 from, Vector3 leaving, Vector3 arriving, Vector3 to, float share)
    {
        var rest = 1 - share;
        return rest * rest * rest * from
            + 3 * rest * rest * share * leaving
            + 3 * rest * share * share * arriving
            + share * share * share * to;
    }

    /// <summary>How fast the place changes with the share.</summary>
    public static Vector3 Slope(Vector3 from, Vector3 leaving, Vector3 arriving, Vector3 to, float share)
    {
        var rest = 1 - share;
        return 3 * rest * rest * (leaving - from)
            + 6 * rest * share * (arriving - leaving)
            + 3 * share * share * (to - arriving);
    }
}
