namespace Corvanta.Stage;

/// <summary>Arcs above the straight way to a place.</summary>
sealed class Jump(StageObject thing, Func<Vector3, Vector3> goal, float height, int hops, bool local, float seconds)
    : Tween(thing, seconds, Ease.Linear)
{
    Vector3 from;
    Vector3 to;

    private protected override float Distance => Vector3.Distance(from, to);

    private protected override void Begin() => to = goal(from = thing.Place(local));

    private protected override void Show(float share, bool quietly)
    {
        var hop = share * hops - MathF.Floor(share * hops);
        var lift = new Vector3(0, 4 * height * hop * (1 - hop), 0);
        thing.SetPlace(share == 1 ? to : from + (to - from) * share + lift, local);
    }
}
