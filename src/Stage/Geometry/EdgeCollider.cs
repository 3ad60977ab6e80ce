namespace Corvanta.Stage;

/// <summary>An open line through its points, without an inside.</summary>
public sealed class EdgeCollider(params Vector2[] points) : Collider
{
    public Vector2[] Points
    {
        get;
        set => Reshape(ref field, value);
    } = points;

    private protected override void Trace(Contour contour, Matrix3x2 place) => contour.Begin().AddLine(Points, place);
}
