using Corvanta.Look.Widgets;

namespace Corvanta.ArtApp;

/// <summary>A half-done picture on the left and clean paper on the right: which one shall it be?</summary>
public sealed class OldOrNew(Course course, MsRidav davev, FUEHand hand) : Component
{
    const string Question = "Audio_ActivitySelection_OldOrNew";
    const int Order = 25;
    const float Size = 1.5f;
    const float Seconds = 0.35f;

    StageObject shade = null!;
    StageObject old = null!;

    public bool IsOpen { get; private set; }

    /// <summary>The old one; none if the child wants neither.</summary>
    public bool? Answer { get; private set; }

    /// <param name="paint">On the picture that was begun.</param>
    public Story Ask(int activity, Texture? paint)
    {
        (IsOpen, Answer) = (true, null);
        shade.IsOn = true;
        davev.Say(Question);
        old = Put("Old", activity, paint, Screen.Spot(560, 640), true);
        // A hand that taps on and on, or is on its way to a colour, does not mean what comes up under it.
        var pause = Wait.All(Wait.Seconds(2), Wait.Until(() => Theatre.Keep<Burst>().IsOver));
        yield return Wait.Any(pause, Wait.While(() => IsOpen));
        var clean = IsOpen ? Put("New", activity, null, Screen.Spot(1360, 640), false) : null;
        yield return Wait.While(() => IsOpen);
        hand.Hide();
        clean?.Destroy();
        old.Destroy();
        shade.IsOn = false;
    }

    /// <summary>The child has not answered yet.</summary>
    public Story AskAgain(bool speaks)
    {
        old.PunchScale(0.06f, 0.8f, vibrato: 3);
        if (!speaks)
            yield break;
        yield return davev.Say(Question);
        if (IsOpen)
            yield return hand.Tap(old, at: old.Position.AsVector2());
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
        made.Add(new Tappable { Role = isOld ? CueRole.Wanted : CueRole.Toy })
            .Tapped.Add(() => (Answer, IsOpen) = (isOld, false));
        made.LocalScale = Vector3.Zero;
        made.ScaleTo(Size, Seconds).Eased(Ease.OutBack);
        return made;
    }
}
