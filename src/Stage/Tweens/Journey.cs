namespace Corvanta.Stage;

/// <summary>A move along a route.</summary>
/// <param name="plan">Makes the route, given where the thing stands at the start.</param>
/// <param name="waypoints">How many joints of the route are told of, counted from its end.</param>
/// <param name="front">Where its picture points, in degrees; it turns to point the way.</param>
sealed class Journey(
    StageObject thing,
    Func<Vector3, Route> plan,
    int waypoints,
    Action<int>? reached,
    float? front,
    bool local,
    float seconds
) : Tween(thing, seconds, Ease.Default)
{
    Route route = null!;
    Quaternion turnBefore;
    float shown;
    int next;

    private protected override float Distance => route.Length;

    private protected override void Begin()
    {
        route = plan(thing.Place(local));
        (turnBefore, shown, next) = (thing.LocalRotation, 0, 0);
    }

    private protected override void StartOver(bool addingUp) => (shown, next) = (0, 0);

    private protected override void Show(float share, bool quietly)
    {
        thing.SetPlace(route.At(share), local);
        Face(share, quietly);
        shown = share;
        if (share <= 0)
            next = 0;
        while (!quietly && !IsOver && next < waypoints && route.ShareAt(route.Joints - waypoints + next) <= share)
            Guard.Raise(reached, next++, thing);
    }

    // On the way back it faces the other way; taken back to its start, it is as it was.
    void Face(float share, bool quietly)
    {
        if (front is not { } nose)
            return;
        var way = route.DirectionAt(share).AsVector2() * (share < shown ? -1 : 1);
        if (quietly && share <= 0)
            thing.LocalRotation = turnBefore;
        else if (way != default)
            thing.LocalAngle = Angles.Of(way) - nose;
    }
}
