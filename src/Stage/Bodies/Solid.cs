using nkast.Aether.Physics2D.Dynamics;

namespace Corvanta.Stage;

/// <summary>Stands for a collider in the physics library: a part of its body's double, made anew when its shape changes.</summary>
sealed class Solid(Collider collider)
{
    readonly List<Fixture> fixtures = [];
    readonly Contour contour = new();
    BodyDouble? owner;
    Matrix3x2 seenAt;
    Matrix3x2 fit;
    int edition;

    public void Fit(BodyDouble body, LayerPairs ignored)
    {
        if (owner != body || edition != collider.Edition || HasShifted(body))
            Make(body);
        var (layer, material) = (collider.Object.Layer, collider.Body!);
        foreach (var fixture in fixtures)
        {
            (fixture.Friction, fixture.Restitution) = (material.Friction, material.Bounce);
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

    // Most of the time it has only moved along with its body, but for rounding.
    bool HasShifted(BodyDouble body)
    {
        var place = collider.Object.LocalToPlane;
        if (place == seenAt)
            return false;
        seenAt = place;
        var change = place * body.FromWorld - fit;
        return Vector2.Abs(change.X) + Vector2.Abs(change.Y) + Vector2.Abs(change.Translation)
            is not { X: < 0.001f, Y: < 0.001f };
    }

    void Make(BodyDouble body)
    {
        Leave();
        (owner, edition, seenAt) = (body, collider.Edition, collider.Object.LocalToPlane);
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
