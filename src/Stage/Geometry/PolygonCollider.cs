namespace Corvanta.Stage;

/// <summary>One or more closed loops, concave or not. A loop within a loop is a hole.</summary>
public sealed class PolygonCollider(params Vector2[] corners) : Collider
{
    public IReadOnlyList<Vector2[]> Loops
    {
        get;
        set => Reshape(ref field, value);
    } = [corners];

    private protected override void Trace(Contour contour, Matrix3x2 place) => contour.Begin().AddLoops(Loops, place);
}
