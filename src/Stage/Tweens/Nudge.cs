namespace Corvanta.Stage;

/// <summary>A move that adds its steps to whatever else moves the object.</summary>
/// <param name="offsetAt">How far it has brought it, at a share of its time.</param>
sealed class Nudge(StageObject thing, Func<float, Vector3> offsetAt, bool local, float seconds)
    : Tween(thing, seconds, Ease.Default)
{
    Vector3 origin;
    Vector3 left;

    private protected override float Distance => offsetAt(1).Length();

    private protected override void Begin() => origin = left = thing.Place(local);

    private protected override void Show(float share, bool quietly)
    {
        origin += thing.Place(local) - left;
        thing.SetPlace(origin + offsetAt(share), local);
        left = thing.Place(local);
    }
}
