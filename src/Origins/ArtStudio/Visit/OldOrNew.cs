using Corvanta.Look.Widgets;

namespace Corvanta.ArtApp;

/// <summary>A half-done picture on the left and clean paper on the right: which one shall it be?</summary>
public sealed class OldOrNew(Course course) : Component
{
    const int Order = 25;
    const float Size = 1.5f;
    const float Seconds = 0.35f;

    StageObject shade = null!;

    public bool IsOpen { get; private set; }

    /// <summary>The old one; none if the child wants neither.</summary>
    public bool? Answer { get; private set; }

    public StageObject Old { get; private set; } = null!;

    public Story Ask(EaselInPark easel)
    {
        (IsOpen, Answer) = (true, null);
        shade.IsOn = true;
        Old = Put("Old", easel.Activity, easel.Paint, Screen.Spot(560, 640), true);
        var clean = Put("New", easel.Activity, null, Screen.Spot(1360, 640), false);
        yield return Wait.While(() => IsOpen);
        clean.Destroy();
        Old.Destroy();
        shade.IsOn = false;
    }

    public void Close() => IsOpen = false;

    protected override void OnCreated()
    {
        shade = ArtSigns.PutDusk(Object, Order);
        shade.IsOn = false;
    }

    StageObject Put(string name, int activity, Texture? paint, Vector2 at, bool isOld)
    {
        var made = Object.Put(name, new SortingGroup { Order = Order + 1 }, at).Object;
        made.Put("Picture", new SmallPicture(course, activity) { Paint = paint });
        made.Add(new BoxCollider(Park.Side / Screen.PixelsPerUnit, Park.Side / Screen.PixelsPerUnit));
        made.Add(new Tappable { Role = isOld ? CueRole.Wanted : CueRole.Toy }).Tapped.Add(() => Choose(isOld));
        made.LocalScale = Vector3.Zero;
        made.ScaleTo(Size, Seconds).Eased(Ease.OutBack);
        return made;
    }

    void Choose(bool isOld) => (Answer, IsOpen) = (isOld, false);
}
