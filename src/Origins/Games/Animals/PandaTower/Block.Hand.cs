using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

// In the child's hand.
sealed partial class Block
{
    // So much of a finger's speed it takes over in each frame.
    const float Grip = 0.5f;

    bool isFromShelf;

    /// <summary>Its compartment of the shelf.</summary>
    public Vector2 Home => slot.Place;

    /// <summary>The child has it in its hand, and it was part of the tower.</summary>
    public bool IsTakenOut => State == BlockState.Held && !isFromShelf;

    /// <summary>It was let go where it cannot stay. The finger was over this place, or beside the grid.</summary>
    public Action<Block, Placed?> Refused { get; set; } = (_, _) => { };

    public Action<Placed> Dropped { get; set; } = _ => { };

    /// <summary>The child has taken it from the shelf.</summary>
    public Action Taken { get; set; } = () => { };

    /// <summary>Touched and let go: the child may tap its place next.</summary>
    public Action<Block> Chosen { get; set; } = _ => { };

    /// <summary>Nothing is built with it any more: a touch sends it flying.</summary>
    public bool IsLoose
    {
        get;
        set
        {
            field = value;
            body.Bounce = value ? Bounce : 0;
        }
    }

    Collider ISwept.Solid => solid;

    void ISwept.Sweep(Vector2 velocity, bool isFirst)
    {
        if (IsLoose)
            Push((velocity - body.Velocity) * Grip, isFirst ? Chance.Range(-200f, 200f) : 0);
        else if (isFirst)
        {
            // What is being built stands, whoever waves at it.
            Sounds.Take.Play();
            Wobble();
        }
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Take.Play();
        if (IsLoose)
            Push(new Vector2(Chance.Range(-3f, 3f), Chance.Range(4f, 7f)), Chance.Range(-250f, 250f));
        if (State == BlockState.Standing && !Draggable)
            Wobble();
    }

    protected override void OnPickedUp()
    {
        // The child may have taken it out of the paper hand.
        if (State == BlockState.Held)
            return;
        isFromShelf = IsWaiting;
        if (isFromShelf)
        {
            slot.Take(this);
            Taken();
        }
        else
            Leave();
        State = BlockState.Held;
        Object.Angle = 0;
        SetOrder(Grove.HandOrder);
        look.ScaleTo(site.Cell, 0.15f);
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        if (!IsPickedUp)
            return position;
        var finger = position.AsVector2();
        var to = site.IsNear(finger) ? site.MiddleOf(pile.Aim(Kind, finger)) : finger;
        if (site.IsNear(finger))
            look.LocalPosition += new Vector3(Object.Position.AsVector2() - to, 0);
        return new Vector3(to, position.Z);
    }

    protected override void OnDragComplete()
    {
        var here = Object.Position.AsVector2();
        var place = site.IsNear(here) ? site.Nearest(Kind, here) : null;
        if (place != null && pile.IsFree(place))
        {
            Drop(place);
            Dropped(place);
            return;
        }
        GoBack();
        // Whoever takes a block off the tower means it.
        if (isFromShelf || place != null)
            Refused(this, place);
    }

    // A tap does not move it.
    protected override void OnDragPointerUpComplete()
    {
        Wobble();
        Chosen(this);
    }

    // Who taps a cell means that one, and not half of the next.
    protected override Vector2 MiddleIn(StageObject place)
    {
        var cell = place.Position.AsVector2();
        var there = site.Nearest(Kind, cell);
        if (place == DropTarget || pile.HalfFor(there) != null)
            return base.MiddleIn(place);
        // A wide one also fits when another already lies on its other side.
        var inLine = there.InLine();
        var free = ((int[])[0, -1, 1])
            .Select(way => site.Nearest(Kind, site.MiddleOf(inLine) + new Vector2(way * site.Cell, 0)))
            .FirstOrDefault(near =>
                pile.IsFree(near) && Math.Abs(site.MiddleOf(near).X - cell.X) < Kind.Width * site.Cell / 2
            );
        return Camera.Main.ToScreen(site.MiddleOf(free ?? inLine));
    }

    protected override void OnHoldInterrupted()
    {
        if (State == BlockState.Held)
            GoBack();
        else if (IsWaiting && InputAvailable)
            OnDragPointerUpComplete();
    }

    /// <summary>Into the shelf, out of the hand or the tower.</summary>
    public void GoBack()
    {
        Tweens.In(Object.Scene).Named(this).Kill();
        StartRoutine(FlyHome());
    }
}
