namespace Corvanta.Stage;

/// <summary>Arcs above the straight way to a place.</summary>
sealed class Jump(StageObject thing, Func<Vector3, Vector3> goal, float height, int hops, bool local, float seconds)
    : Tween(thing, seconds, Ease.Linear)
{
    Vector3 from;
    Vector3 to;

    /// <summary>How high it is above that.</summary>
    public static Vector3 Lift(float share, float height, int hops)
    {
        var hop = share * hops - MathF.Floor(share * hops);
        return new Vector3(0, 4 * height * hop * (1 - hop), 0);
    }

    private protected override float Distance => Vector3.Distance(from, to);

    private protected override void Begin() => to = goal(from = thing.Place(local));

    private protected override void Show(float share, bool quietly) =>
        thing.SetPlace(share == 1 ? to : from + (to - from) * share + Lift(share, height, hops), local);
}
