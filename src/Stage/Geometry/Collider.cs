namespace Corvanta.Stage;

/// <summary>
/// The shape by which an object is touched and found, in its own units: it moves, turns and mirrors with it at once.
/// Switched off it is neither hit nor found, but still answers questions about its shape.
/// </summary>
public abstract class Collider : Component
{
    readonly Contour contour = new();
    Matrix3x2? tracedAt;
    int edition;

    public Vector2 Offset
    {
        get;
        set => Reshape(ref field, value);
    }

    /// <summary>What it overlaps is reported: see <see cref="ITriggerEntered"/>.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The upright box around it, in the world.</summary>
    public Box Bounds => Contour.Bounds;

    /// <summary>The nearest one on its object or above.</summary>
    public Body? Body => Object.GetInParents<Body>();

    /// <summary>Another number whenever its shape has changed, other than by a move.</summary>
    internal int Edition => IsOutdated ? edition + 1 : edition;

    internal Solid? Solid { get; set; }

    internal Contour Contour
    {
        get
        {
            var place = Matrix3x2.CreateTranslation(Offset) * Object.LocalToPlane;
            if (IsOutdated || place != tracedAt)
                TraceAt(place, contour);
            tracedAt = place;
            return contour;
        }
    }

    /// <summary>What it takes its shape from has changed.</summary>
    private protected virtual bool IsOutdated => false;

    public bool Contains(Vector2 point) => Contour.Contains(point);

    /// <summary>A point inside is its own closest.</summary>
    public Vector2 Closest(Vector2 point) => Contour.Closest(point);

    public bool Overlaps(Collider other) => Contour.Overlaps(other.Contour);

    /// <summary>Draws its shape as it is seen from some other place than the world's.</summary>
    internal void TraceAt(Matrix3x2 place, Contour into)
    {
        (edition, tracedAt) = (Edition, null);
        Trace(into, place);
    }

    protected sealed override void OnEnabled() => Geometry.Space.Add(this);

    protected sealed override void OnDisabled() => Geometry.Space.Remove(this);

    private protected abstract void Trace(Contour contour, Matrix3x2 place);

    private protected void Reshape<T>(ref T measure, T value)
    {
        measure = value;
        tracedAt = null;
        edition++;
    }
}
