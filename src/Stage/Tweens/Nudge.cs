namespace Corvanta.Stage;

/// <summary>A move that adds its steps to whatever else moves the object.</summary>
sealed class Nudge(StageObject thing, Vector3 offset, bool local, float seconds) : Tween(thing, seconds, Ease.Default)
{
    Vector3 origin;
    Vector3 left;

    private protected override float Distance => offset.Length();

    private protected override void Begin() => origin = left = thing.Place(local);

    private protected override void Show(float share, bool quietly)
    {
        origin += thing.Place(local) - left;
        thing.SetPlace(origin + offset * share, local);
        left = thing.Place(local);
    }
}
