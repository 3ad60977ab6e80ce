namespace Corvanta.Stage;

/// <summary>A move from where an object stands, along a route through waypoints.</summary>
sealed class Journey(StageObject thing, Func<Vector3, Vector3[]> plan, Action<int>? reached, bool local, float seconds)
    : Tween(thing, seconds, Ease.Default)
{
    Route route = null!;
    int waypoints;
    int firstOnRoute;
    int next;

    private protected override float Distance => route.Length;

    private protected override void Begin()
    {
        var start = thing.Place(local);
        var points = plan(start);
        // Standing on the first waypoint, it would otherwise tie a little knot there.
        firstOnRoute = points is [var first, ..] && Vector3.Distance(first, start) < 0.001f ? 0 : 1;
        route = new Route([start, .. points.Skip(1 - firstOnRoute)]);
        (waypoints, next) = (points.Length, 0);
    }

    private protected override void StartOver(bool addingUp) => next = 0;

    private protected override void Show(float share, bool quietly)
    {
        thing.SetPlace(route.At(share), local);
        if (share <= 0)
            next = 0;
        while (!quietly && !IsOver && next < waypoints && route.ShareAt(firstOnRoute + next) <= share)
            Guard.Raise(reached, next++, thing);
    }
}
