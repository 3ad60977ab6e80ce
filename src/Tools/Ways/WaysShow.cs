namespace Corvanta.Tools;

/// <summary>
/// Two bugs that look where they go, and a bead that follows the finger along its wire. The first tap halts a bug, the
/// second sends it back, the third on again.
/// </summary>
[Scene("Ways")]
public sealed class WaysShow : Storyboard
{
    protected override IEnumerable<Asset> Needs => [WaysScenery.Sheet];

    protected override void Cast()
    {
        Put("Meadow", new SpriteRenderer(WaysScenery.Meadow), Screen.Spot(0, 0));
        PutBug(WaysScenery.Ladybird, WaysScenery.Loops).ThereAndBack().Forever();
        PutBug(WaysScenery.Beetle, WaysScenery.Corners).Forever();
        Put("Bead", new SpriteRenderer(WaysScenery.Bead), WaysScenery.Hills.At(0.3f).AsVector2())
            .Object.Add(new Threaded(WaysScenery.Hills));
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(20);
        Object.Add(Cue.End());
    }

    Tween PutBug(Sprite picture, Route way)
    {
        var bug = Put("Bug", new SpriteRenderer(picture)).Object;
        var walk = bug.MoveAlong(way, front: 0).AtSpeed(2.5f).Eased(Ease.Linear);
        bug.Add(new Tappable { Tapped = { () => walk.Pace = NextPace(walk.Pace) } });
        return walk;
    }

    static float NextPace(float pace) =>
        pace switch
        {
            > 0 => 0,
            0 => -1,
            _ => 1,
        };

    sealed class Threaded(Route wire) : Touchable, IPressed, IDragged
    {
        void IPressed.OnPressed(Pointer pointer) => pointer.Sparkle();

        void IDragged.OnDragged(Pointer pointer) =>
            Object.Position = wire.At(wire.ShareNear(new Vector3(pointer.InWorld, 0)));
    }
}
