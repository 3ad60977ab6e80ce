using nkast.Aether.Physics2D.Dynamics;

namespace Corvanta.Stage;

/// <summary>Stands for a collider in the physics library: a part of its body's double, made anew when its shape changes.</summary>
sealed class Solid(Collider collider)
{
    const float Rounding = 0.001f;

    readonly List<Fixture> fixtures = [];
    readonly Contour contour = new();
    BodyDouble? owner;
    Matrix3x2 seenAt;
    Matrix3x2 fit;
    Vector3 scale;
    int edition;

    public void Fit(Body body, LayerPairs ignored)
    {
        if (owner != body.Double || edition != collider.Edition || HasShifted(body))
            Make(body.Double!);
        var layer = collider.Object.Layer;
        foreach (var fixture in fixtures)
        {
            (fixture.Friction, fixture.Restitution) = (body.Friction, body.Bounce);
            fixture.CollisionCategories = (Category)(1 << layer);
            fixture.CollidesWith = (Category)~ignored.PartnersOf(layer);
        }
    }

    public void Leave()
    {
        foreach (var fixture in fixtures)
            owner!.Remove(fixture);
        fixtures.Clear();
        owner = null;
    }

    // Nearly always it has only moved along with its body.
    bool HasShifted(Body body)
    {
        var place = collider.Object.LocalToPlane;
        if (place == seenAt)
            return false;
        seenAt = place;
        if (collider.Object == body.Object && collider.Object.Scale == scale)
            return false;
        var change = place * owner!.FromWorld - fit;
        var most = Vector2.Abs(change.X) + Vector2.Abs(change.Y) + Vector2.Abs(change.Translation);
        return most.X + most.Y > Rounding;
    }

    void Make(BodyDouble body)
    {
        Leave();
        (owner, edition) = (body, collider.Edition);
        (seenAt, scale) = (collider.Object.LocalToPlane, collider.Object.Scale);
        fit = seenAt * body.FromWorld;
        collider.TraceAt(Matrix3x2.CreateTranslation(collider.Offset) * fit, contour);
        foreach (var shape in SolidShapes.Of(contour))
        {
            var fixture = body.Add(shape);
            fixture.Tag = collider;
            fixtures.Add(fixture);
        }
    }
}
