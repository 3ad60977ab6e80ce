namespace Corvanta.Stage;

/// <summary>It stays round when its object is squashed, and grows with the longer axis.</summary>
public sealed class CircleCollider(float radius = 0.5f) : Collider
{
    public float Radius
    {
        get;
        set => Reshape(ref field, value);
    } = radius;

    private protected override void Trace(Contour contour, Matrix3x2 place) =>
        contour.Begin(Radius * Math.Max(place.X.Length(), place.Y.Length())).AddPoint(place.Translation);
}
