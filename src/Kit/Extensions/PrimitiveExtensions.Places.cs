namespace Corvanta.Dovodizudud;

// Points, and where things stand.
public static partial class PrimitiveExtensions
{
    /// <summary>The square of the distance. If one point has no depth, the other's does not count.</summary>
    public static float FastDistance(this Vector3 from, Vector3 to) => Vector3.DistanceSquared(from, to);

    /// <inheritdoc cref="FastDistance(Vector3, Vector3)"/>
    public static float FastDistance(this Vector2 from, Vector2 to) => Vector2.DistanceSquared(from, to);

    /// <inheritdoc cref="FastDistance(Vector3, Vector3)"/>
    public static float FastDistance(this Vector3 from, Vector2 to) => from.AsVector2().FastDistance(to);

    /// <inheritdoc cref="FastDistance(Vector3, Vector3)"/>
    public static float FastDistance(this Vector2 from, Vector3 to) => from.FastDistance(to.AsVector2());

    public static Vector3 WithX(this Vector3 point, float x) => point with { X = x };

    public static Vector3 WithY(this Vector3 point, float y) => point with { Y = y };

    public static Vector3 WithZ(this Vector3 point, float z) => point with { Z = z };

    /// <summary>Where up points after this turn.</summary>
    public static Vector3 Up(this Quaternion rotation) => Vector3.Transform(Vector3.UnitY, rotation);

    extension(IPlaced thing)
    {
        public void LocalX(float x) => thing.Object.LocalPosition = thing.Object.LocalPosition.WithX(x);

        public void LocalY(float y) => thing.Object.LocalPosition = thing.Object.LocalPosition.WithY(y);

        public void LocalZ(float z) => thing.Object.LocalPosition = thing.Object.LocalPosition.WithZ(z);

        public void LocalXAdd(float step) => thing.Object.LocalPosition += step * Vector3.UnitX;

        public void LocalYAdd(float step) => thing.Object.LocalPosition += step * Vector3.UnitY;

        public void LocalZAdd(float step) => thing.Object.LocalPosition += step * Vector3.UnitZ;

        public void WorldX(float x) => thing.Object.Position = thing.Object.Position.WithX(x);

        public void WorldY(float y) => thing.Object.Position = thing.Object.Position.WithY(y);

        public void WorldZ(float z) => thing.Object.Position = thing.Object.Position.WithZ(z);

        public void WorldXAdd(float step) => thing.Object.Position += step * Vector3.UnitX;

        public void WorldYAdd(float step) => thing.Object.Position += step * Vector3.UnitY;

        public void WorldZAdd(float step) => thing.Object.Position += step * Vector3.UnitZ;

        /// <summary>It and all below it, hidden or not, parents before children.</summary>
        public void ForAllTransforms(Action<StageObject> action) =>
            thing.Object.Family(includeInactive: true).ForEach(action);

        /// <summary>All below it, hidden or not, parents before children.</summary>
        public void ForAllChildren(Action<StageObject> action) =>
            thing.Object.Family(includeInactive: true)[1..].ForEach(action);
    }
}
