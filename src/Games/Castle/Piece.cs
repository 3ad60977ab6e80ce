namespace Corvanta.Games.Castle;

/// <summary>
/// Says its word when it is touched, and can be carried into a <see cref="Castle.Place"/>. What becomes of it there is
/// for the game to decide.
/// </summary>
abstract class Piece(Item item, Vector2 home) : InteractableObject
{
    const int AtRest = 30;
    const int InHand = 60;

    // In units. A finger that is so much nearer to another place than the piece is to its own means that one.
    const float Clearly = 0.4f;
    static readonly Rgba shade = new(0.66f, 0.6f, 0.72f);

    readonly SortingGroup group = new() { Order = AtRest };

    // While it is at home, it goes wherever this goes.
    StageObject? carrier;
    bool isAsleep;
    Vector2 finger;

    /// <summary>A finger has come down on it.</summary>
    public Action<Piece>? Touched { get; set; }

    /// <summary>It has been let go, wherever that was.</summary>
    public Action<Piece>? LetGo { get; set; }

    /// <summary>It has been let go over a place that does not take it.</summary>
    public Action? Strayed { get; set; }

    /// <summary>It is carried over a place that would take it.</summary>
    public event Action? PassedPlace;

    /// <summary>It lies in a place.</summary>
    public Action<Piece>? Landed { get; set; }

    /// <summary>It is about to leave its place.</summary>
    public Action<Piece>? Left { get; set; }

    public Item Item => item;

    /// <summary>None while it is free.</summary>
    public Place? Place { get; private set; }

    /// <summary>In a hand, moved or not.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>The child has taken one, and needs to hear nothing about those before it.</summary>
    public static bool IsAnyHeld => Find.All<Piece>().Exists(static piece => piece.IsHeld);

    // Once it lies somewhere or sleeps, a child has no more to do with it.
    protected override CueRole OwnRole => Place == null && !isAsleep ? base.OwnRole : CueRole.Toy;

    public Vector2 Home
    {
        get => home;
        set => OriginalPosition = new Vector3(home = value, 0);
    }

    /// <summary>Let go beside all places, it stays where it is, as long as that is in here.</summary>
    public Box? Floor { get; set; }

    /// <summary>Which place was meant, where it is let go beside all of them.</summary>
    public Func<Vector2, Place?>? Meant { get; set; }

    /// <summary>It need not be let go: it jumps into the first place that it touches.</summary>
    public bool IsEager { get; set; }

    /// <summary>While it is free. In a place, it is as large as that.</summary>
    protected virtual float Size => 1;

    /// <summary>Where the child would take it; a wrong one only looks as if it belonged there.</summary>
    public void Suits(Place? place, bool isRight)
    {
        DropTarget = place?.Object;
        Role = isRight ? CueRole.Wanted : CueRole.Wrong;
    }

    /// <summary>Two pieces can be twins, as in "dad".</summary>
    public bool Says(Item other) => item.Text.Equals(other.Text, StringComparison.OrdinalIgnoreCase);

    public abstract Beat Speak();

    /// <summary>It has been there from the beginning.</summary>
    public void PutInto(Place place)
    {
        Object.Position = place.Object.Position;
        Lie(place);
    }

    public Tween Pulse() => this.PunchScale(0.16f, 0.6f, vibrato: 4);

    public void Dim(bool isDim) => group.TintTo(isDim || isAsleep ? shade : Rgba.White, 0.3f);

    public Tween FlyHome()
    {
        StandStill();
        Leave();
        group.Order = InHand;
        return Object.JumpTo(home, 0.8f, 0.6f).Named(this).Then(Rest);
    }

    /// <summary>Only the others can be taken, until it wakes up. It still says its word.</summary>
    public void FallAsleep()
    {
        (isAsleep, Draggable) = (true, false);
        Dim(true);
    }

    /// <summary>False if it was awake all the time.</summary>
    public bool WakeUp()
    {
        if (!isAsleep)
            return false;
        (isAsleep, Draggable) = (false, true);
        Dim(false);
        return true;
    }

    /// <summary>
    /// It lies in the wrong place: it says its word, shakes its head and flies home. The child may be quicker, with it or
    /// with whatever belongs there.
    /// </summary>
    public Story Refuse<T>(T sound)
        where T : struct, Enum
    {
        var wrong = Place!;
        wrong.LetSwap();
        yield return Wait.Seconds(0.4f);
        if (Place == wrong && !IsAnyHeld)
            yield return Speak();
        if (Place == wrong)
            yield return this.PunchTurn(9, 0.6f);
        if (Place != wrong)
            yield break;
        sound.Play();
        yield return FlyHome();
    }

    /// <summary>From now on its home is with somebody who carries it, where it lies now.</summary>
    public void StayWith(StageObject newCarrier)
    {
        Leave();
        (carrier, Home) = (newCarrier, newCarrier.Position.AsVector2());
        Rest();
    }

    /// <summary>The hand carries it over. What it only shows is not done, however eager the piece is.</summary>
    public Story ShownBy(FUEHand hand, Place place)
    {
        if (!place.IsFree)
            yield break;
        var wasEager = IsEager;
        IsEager = false;
        try
        {
            yield return hand.Drag(this, place.Middle);
        }
        finally
        {
            IsEager = wasEager;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (Slottable, InteractionScale, MoveSpeed) = (true, 1.12f, 0.25f);
        (Home, OriginalSize) = (home, new Vector3(Size, Size, 1));
        this.Sized(Size);
        Object.Add(group);
    }

    protected override void OnStartPointerDown()
    {
        IsHeld = true;
        if (Place == null)
            group.Order = InHand;
        Touched?.Invoke(this);
        // Where it lies it is a toy, and while somebody else speaks, the child goes on listening.
        if (Place != null && Ducking.IsAnyoneHeard())
            Pulse();
        else
            Speak();
    }

    protected override void OnDragStarted()
    {
        Leave();
        group.Order = InHand;
    }

    public override void OnDrag(Pointer pointer)
    {
        finger = pointer.InWorld;
        var wasOver = InteractionResults.Count > 0;
        base.OnDrag(pointer);
        if (InteractionResults.Count == 0)
            return;
        if (!wasOver)
            PassedPlace?.Invoke();
        if (IsEager && !IsOnlyTugged)
            OnPointerUp(pointer);
    }

    protected override void OnDragComplete()
    {
        var here = Object.Position.AsVector2();
        if (InteractionResults.Count == 0 && Meant?.Invoke(Input.InWorld) is { } place)
        {
            ObjectSlotted(place);
            this.MoveTo(place.Middle, 0.25f).Named(this);
            return;
        }
        if (InteractionResults.Count == 0 && Find.All<Place>().Exists(IsOver))
            Strayed?.Invoke();
        if (InteractionResults.Count == 0 && Floor?.Contains(here) == true)
            Home = here;
        base.OnDragComplete();
    }

    protected override void OnPointerUpComplete() => EndHolding();

    protected override void OnHoldInterrupted() => EndHolding();

    protected override void OnReturnedToOriginalPosition() => Rest();

    protected override void ObjectSlotted(DraggableSlot slot)
    {
        if (slot is not Place place || !(place.IsFree || place.IsToSwap))
        {
            FlyHome();
            return;
        }
        place.Piece?.FlyHome();
        Lie(place);
    }

    // What is let go over its neighbour was not meant for a place that it only touches.
    protected override bool FilterSlotInteractions(Collider other) =>
        base.FilterSlotInteractions(other)
        || Find.All<Place>().Exists(place => place.SlotActive && DistanceTo(place.Object) < DistanceTo(other.Object));

    // Gripped at its edge, it lies beside the finger: the place to which that is clearly nearer is meant.
    float DistanceTo(StageObject place) =>
        Math.Min(
            Vector2.Distance(place.Position.AsVector2(), Object.Position.AsVector2()),
            Vector2.Distance(place.Position.AsVector2(), finger) + Clearly
        );

    bool IsOver(Place place) => Sight.Extent(place.Object).Contains(Sight.Centre(Object));

    // It may be on another way already.
    void StandStill() => Tweens.In(Object.Scene).Named(this).Kill();

    void EndHolding()
    {
        IsHeld = false;
        LetGo?.Invoke(this);
    }

    void Rest()
    {
        group.Order = AtRest;
        if (carrier != null)
            Object.SetParent(carrier);
    }

    // It travels with whatever the place belongs to.
    void Lie(Place place)
    {
        (Place, Slotted) = (place, true);
        place.Fill(this);
        group.Order = place.Depth;
        Object.SetParent(place.Object);
        this.ScaleTo(1, 0.2f).Named(this);
        Landed?.Invoke(this);
    }

    void Leave()
    {
        Object.SetParent(null);
        if (Place == null)
            return;
        Left?.Invoke(this);
        Place.Fill(null);
        (Place, Slotted) = (null, false);
        this.ScaleTo(Size, 0.2f).Named(this);
    }
}
