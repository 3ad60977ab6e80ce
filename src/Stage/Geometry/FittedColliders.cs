namespace Corvanta.Stage;

/// <summary>Colliders that nobody has to measure.</summary>
public static class FittedColliders
{
    // Small fingers miss by a little.
    const float Generosity = 1.1f;

    /// <summary>The collider on or below it; without one, a new box around its pictures, if it has any.</summary>
    public static Collider? EnsureCollider(this StageObject thing) =>
        thing.GetInChildren<Collider>(includeInactive: true)
        ?? (
            Pictures(thing) is { } box
                ? thing.Add(new BoxCollider { Size = box.Size * Generosity, Offset = box.Centre })
                : null
        );

    // In its own units and from local places alone, since it may be about to pop up from a scale of nothing.
    static Box? Pictures(StageObject thing)
    {
        Box? all = null;
        foreach (var picture in thing.AllInChildren<Renderer>())
        {
            var box = picture.LocalBounds;
            for (var part = picture.Object; part != thing; part = part.Parent!)
                box = box.Transformed(
                    Matrix3x2.CreateScale(part.LocalScale.AsVector2())
                        * Matrix3x2.CreateRotation(float.DegreesToRadians(part.LocalAngle))
                        * Matrix3x2.CreateTranslation(part.LocalPosition.AsVector2())
                );
            all = all?.Including(box) ?? box;
        }
        return all;
    }
}
