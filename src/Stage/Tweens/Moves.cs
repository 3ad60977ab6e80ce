namespace Corvanta.Stage;

/// <summary>
/// Tweens of where a thing stands, how it is turned and how big it is. Places are in the world, unless they are said
/// to be local; turns and sizes are its own. An axis that is not named is left to others.
/// </summary>
public static class Moves
{
    extension(IPlaced thing)
    {
        public Tween MoveTo(Vector3 place, float seconds = 0, bool local = false) =>
            Move(thing.Object, Vector3.One, _ => place, seconds, local);

        public Tween MoveTo(Vector2 place, float seconds = 0, bool local = false) =>
            Move(thing.Object, new Vector3(1, 1, 0), _ => new Vector3(place, 0), seconds, local);

        public Tween MoveXTo(float x, float seconds = 0, bool local = false) =>
            Move(thing.Object, Vector3.UnitX, _ => new Vector3(x), seconds, local);

        public Tween MoveYTo(float y, float seconds = 0, bool local = false) =>
            Move(thing.Object, Vector3.UnitY, _ => new Vector3(y), seconds, local);

        public Tween MoveZTo(float z, float seconds = 0, bool local = false) =>
            Move(thing.Object, Vector3.UnitZ, _ => new Vector3(z), seconds, local);

        /// <summary>From wherever it stands when the move begins.</summary>
        public Tween MoveBy(Vector2 offset, float seconds = 0, bool local = false) =>
            Move(thing.Object, new Vector3(offset, 0), from => from + new Vector3(offset, 0), seconds, local);

        /// <summary>Like <see cref="MoveBy"/>, but several at once add up.</summary>
        public Tween NudgeBy(Vector2 offset, float seconds = 0, bool local = false) =>
            new Nudge(thing.Object, share => new Vector3(offset * share, 0), local, seconds).Launch();

        /// <summary>On the spot. Whoever jumps again before it has landed still comes down where it stood.</summary>
        public Tween JumpUp(float height, float seconds, int hops = 1, bool local = false) =>
            new Nudge(thing.Object, share => Jump.Lift(share, height, hops), local, seconds)
                .Launch()
                .Eased(Ease.Linear);

        public Tween JumpTo(Vector3 place, float height, float seconds, int hops = 1, bool local = false) =>
            new Jump(thing.Object, _ => place, height, hops, local, seconds).Launch();

        public Tween JumpTo(Vector2 place, float height, float seconds, int hops = 1, bool local = false) =>
            new Jump(thing.Object, from => new Vector3(place, from.Z), height, hops, local, seconds).Launch();

        /// <summary>On a curve from where it stands; <paramref name="reached"/> hears the index of each waypoint.</summary>
        /// <param name="front">Where its picture points, in degrees. Given one, it turns to point the way.</param>
        public Tween MoveAlong(
            Vector3[] waypoints,
            float seconds = 0,
            Action<int>? reached = null,
            bool local = false,
            float? front = null
        ) =>
            new Journey(
                thing.Object,
                start => From(start, waypoints),
                waypoints.Length,
                reached,
                front,
                local,
                seconds
            ).Launch();

        /// <inheritdoc cref="MoveAlong(IPlaced, Vector3[], float, Action{int}, bool, float?)"/>
        public Tween MoveAlong(
            Vector2[] waypoints,
            float seconds = 0,
            Action<int>? reached = null,
            bool local = false,
            float? front = null
        ) =>
            new Journey(
                thing.Object,
                start => From(start, Array.ConvertAll(waypoints, point => new Vector3(point, start.Z))),
                waypoints.Length,
                reached,
                front,
                local,
                seconds
            ).Launch();

        /// <summary>From the start of a route, wherever it stood before.</summary>
        /// <inheritdoc cref="MoveAlong(IPlaced, Vector3[], float, Action{int}, bool, float?)"/>
        public Tween MoveAlong(
            Route route,
            float seconds = 0,
            Action<int>? reached = null,
            bool local = false,
            float? front = null
        ) => new Journey(thing.Object, _ => route, route.Joints, reached, front, local, seconds).Launch();

        /// <summary>The shortest way round.</summary>
        public Tween TurnTo(float degrees, float seconds = 0) =>
            Turn(thing.Object, from => from + Angles.Between(from, degrees), seconds);

        /// <summary>Anticlockwise, and past 360 if need be.</summary>
        public Tween TurnBy(float degrees, float seconds = 0) => Turn(thing.Object, from => from + degrees, seconds);

        public Tween ScaleTo(float scale, float seconds = 0) => thing.ScaleTo(new Vector2(scale), seconds);

        public Tween ScaleTo(Vector2 scale, float seconds = 0) =>
            Scale(thing.Object, new Vector3(1, 1, 0), _ => new Vector3(scale, 0), seconds);

        public Tween ScaleTo(Vector3 scale, float seconds = 0) => Scale(thing.Object, Vector3.One, _ => scale, seconds);

        public Tween ScaleXTo(float x, float seconds = 0) =>
            Scale(thing.Object, Vector3.UnitX, _ => new Vector3(x), seconds);

        public Tween ScaleYTo(float y, float seconds = 0) =>
            Scale(thing.Object, Vector3.UnitY, _ => new Vector3(y), seconds);

        /// <summary>To so many times its size; a mirrored thing stays mirrored.</summary>
        public Tween ScaleBy(float factor, float seconds = 0) =>
            Scale(thing.Object, new Vector3(1, 1, 0), from => from * factor, seconds);
    }

    internal static Vector3 Place(this StageObject thing, bool local) => local ? thing.LocalPosition : thing.Position;

    internal static void SetPlace(this StageObject thing, Vector3 place, bool local)
    {
        if (local)
            thing.LocalPosition = place;
        else
            thing.Position = place;
    }

    // Standing on the first waypoint, it would otherwise tie a little knot there.
    static Route From(Vector3 start, Vector3[] waypoints) =>
        waypoints is [var first, ..] && Vector3.Distance(first, start) < 0.001f
            ? Route.Through([start, .. waypoints.Skip(1)])
            : Route.Through([start, .. waypoints]);

    static Tween Move(StageObject thing, Vector3 axes, Func<Vector3, Vector3> goal, float seconds, bool local) =>
        OnAxes(thing, () => thing.Place(local), now => thing.SetPlace(now, local), axes, goal, seconds, "place");

    static Tween Scale(StageObject thing, Vector3 axes, Func<Vector3, Vector3> goal, float seconds) =>
        OnAxes(thing, () => thing.LocalScale, now => thing.LocalScale = now, axes, goal, seconds, "size");

    static Tween Turn(StageObject thing, Func<float, float> goal, float seconds)
    {
        float? seen = null;
        return Tween.Of(thing, Read, now => thing.LocalAngle = now, goal, seconds, "turn");

        // What swings through 0 goes no long way round.
        float Read()
        {
            var now = thing.LocalAngle;
            seen = seen is { } before ? before + Angles.Between(before, now) : now;
            return seen.Value;
        }
    }

    static Tween OnAxes(
        StageObject thing,
        Func<Vector3> read,
        Action<Vector3> write,
        Vector3 axes,
        Func<Vector3, Vector3> goal,
        float seconds,
        string what
    )
    {
        var untouched = Vector3.Equals(axes, Vector3.Zero);
        return Tween.Of(
            thing,
            read,
            now => write(Vector3.ConditionalSelect(untouched, read(), now)),
            from => Vector3.ConditionalSelect(untouched, from, goal(from)),
            seconds,
            what
        );
    }
}
