namespace Corvanta.ArtApp;

/// <summary>
/// A tool on the tray. The one in hand is lifted out of its place. A finger may also pull it along to the picture, and a tap
/// on a shape that is in hand already turns it.
/// </summary>
public sealed class ToolButton(Tool tool) : Touchable, IPressed, IClicked, IDragged, IDragEnded
{
    const float Raised = 0.16f;
    const float Large = 1.14f;
    const float Seconds = 0.22f;
    const int OverThePicture = 5;

    static readonly Vector2 reach = new(1.4f, 1.5f);

    StageObject picture = null!;
    StageObject halo = null!;
    Tween? turning;
    bool isLifted;
    bool wasInHand;
    bool isPulled;
    bool hasArrived;

    public event Action<Tool>? Chosen;

    /// <summary>It was in hand already.</summary>
    public event Action? ChosenAgain;

    /// <summary>Answers whether the picture has taken over the finger that pulls the tool there.</summary>
    public Func<Touch, bool> Join { get; init; } = static _ => false;

    public Tool Tool => tool;

    public bool IsInHand
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            picture.MoveYTo(value ? Raised : 0, Seconds, local: true).Eased(Ease.OutBack);
            picture.ScaleTo(value ? Large : 1, Seconds).Eased(Ease.OutBack);
            halo.ScaleTo(value ? 1 : 0, Seconds).Eased(Ease.OutBack);
        }
    }

    public Sprite Picture
    {
        set => picture.Need<SpriteRenderer>().Sprite = value;
    }

    /// <summary>Shows itself to a child that looks for something to do.</summary>
    public Tween Pop() => picture.PunchScale(0.22f, 0.5f, vibrato: 3);

    public Tween TurnTo(float degrees)
    {
        turning?.Kill();
        return turning = picture.TurnTo(degrees, Seconds).Eased(Ease.OutBack);
    }

    /// <summary>Once all the way round: it can be turned.</summary>
    public Tween ShowTurning() => turning = picture.TurnBy(-360, 1.2f).Eased(Ease.InOutSine);

    public void OnPressed(Pointer pointer)
    {
        (wasInHand, isPulled, hasArrived) = (IsInHand, false, false);
        Guard.Raise(Chosen, tool, this);
    }

    public void OnClicked(Pointer pointer)
    {
        if (wasInHand && !isPulled)
            Guard.Raise(ChosenAgain, this);
    }

    public void OnDragged(Pointer pointer)
    {
        if (hasArrived || pointer.Touch is not { } finger)
            return;
        if (!isPulled)
            Lift(isPulled = true);
        hasArrived = Join(finger);
        if (hasArrived)
            Return();
        else
            picture.Position = new Vector3(pointer.InWorld, picture.Position.Z);
    }

    public void OnDragEnded(Pointer pointer)
    {
        if (hasArrived)
            return;
        picture.MoveTo(new Vector2(0, Raised), Seconds, local: true).Eased(Ease.OutBack).Then(() => Lift(isUp: false));
    }

    protected override void OnCreated()
    {
        halo = Object.Put("Halo", new SpriteRenderer(ArtSigns.Halo), new Vector2(0, Raised / 2)).Object;
        halo.LocalScale = Vector3.Zero;
        picture = Object.Put(tool.Name, new SpriteRenderer(tool.Picture) { Order = 1 }).Object;
        Object.Add(new BoxCollider(reach.X, reach.Y));
    }

    void Lift(bool isUp)
    {
        if (isUp)
        {
            turning?.Complete();
            Tweens.Of(picture).Kill();
        }
        if (isUp != isLifted)
            Object.Need<SortingGroup>().Order += isUp ? OverThePicture : -OverThePicture;
        isLifted = isUp;
    }

    // The finger has it now, and another lies on the tray.
    void Return()
    {
        Lift(isUp: false);
        picture.LocalPosition = new Vector3(0, Raised, 0);
        picture.LocalScale = Vector3.Zero;
        picture.ScaleTo(Large, Seconds).Eased(Ease.OutBack);
    }
}
