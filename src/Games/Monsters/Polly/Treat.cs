using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>Something that a parrot may like. It is fed as soon as it comes to the beak, and otherwise goes back.</summary>
class Treat(Sprite picture) : InteractableObject
{
    protected const int Order = 30;

    const float FedWithin = 1.1f;
    const float LiftedSize = 1.1f;
    const float LeapTime = 0.5f;

    static readonly Rgba grey = "#C2B9CC";

    readonly SpriteRenderer paper = new(picture) { Order = Order };
    Parrot? eater;

    // Beside the beak, so that its face can still be seen.
    static readonly Vector2 beside = new(0.75f, -0.55f);

    /// <summary>It has come to the beak.</summary>
    public event Action<Treat>? Offered;

    /// <summary>In the child's hand.</summary>
    public event Action<Treat>? Carried;

    public event Action? LetGo;

    public bool IsOffered { get; private set; }

    /// <summary>It was offered from afar, and arrives only now.</summary>
    public Beat? Flight { get; private set; }

    public bool IsDropped { get; private set; }

    public Vector2 Home { get; private set; }

    public float Size { get; init; } = 1;

    /// <summary>It was last touched by the paper hand.</summary>
    protected bool IsOnlyShown { get; private set; }

    // At the beak it is the parrot's.
    protected override bool InputAvailable => base.InputAvailable && !IsOffered;

    public void BelongsTo(Parrot parrot, params StageObject[] bowls)
    {
        eater = parrot;
        (DropTarget, OtherPlaces) = (parrot.Object, bowls);
    }

    public Beat Grow()
    {
        Object.LocalScale = default;
        return this.ScaleTo(Size, 0.4f).Eased(Ease.OutBack);
    }

    public void Swing() => this.PunchTurn(12, 1.2f, vibrato: 4);

    /// <summary>While another is in the child's hand, or once it has been refused.</summary>
    public void Dim(bool isDim) => paper.TintTo(isDim ? grey : Rgba.White, 0.3f);

    /// <summary>Somebody else carries it: the hand, or its own wings.</summary>
    public void CarryTo(Vector2 place) => Object.Position = new Vector3(place, 0);

    public Beat GoHome(float seconds = 0.25f)
    {
        IsOffered = false;
        this.ScaleTo(Size, seconds).Named(this);
        return this.MoveTo(Home, seconds).Named(this);
    }

    /// <summary>Back to its place in one leap.</summary>
    public Beat BounceHome()
    {
        IsOffered = false;
        this.TurnBy(-360, 0.6f);
        this.ScaleTo(Size, 0.6f).Named(this);
        return this.JumpTo(Home, 1.5f, 0.6f).Eased(Ease.Linear);
    }

    /// <summary>Off its line and to the beak, at a single tap.</summary>
    protected void Leap()
    {
        if (eater == null)
            return;
        ResetCurrentObject();
        Tweens.In(Object.Scene).Named(this).Kill();
        IsOffered = true;
        eater.Welcome();
        Flight = this.JumpTo(eater.Mouth + beside, 1, LeapTime).Named(this);
        Offered?.Invoke(this);
    }

    /// <summary>It goes straight into the beak by itself.</summary>
    public Beat FlyTo(Parrot parrot) =>
        this.MoveTo(parrot.Mouth + beside, 1).Named(this).Eased(Ease.InOutSine).Then(Offer);

    public Tween Drop()
    {
        (IsDropped, IsOffered, Draggable) = (true, false, false);
        return this.MoveYTo(-8, 0.6f).Eased(Ease.InQuad);
    }

    /// <summary>Where it dropped from.</summary>
    public void GrowAgain()
    {
        (IsDropped, Draggable) = (false, true);
        CarryTo(Home);
        Grow();
    }

    public Beat VanishInto(Parrot parrot)
    {
        this.ScaleTo(0, 0.25f).Eased(Ease.InQuad);
        return this.MoveTo(parrot.Mouth, 0.2f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AutoReturn = false;
        InteractionScale = LiftedSize;
        Home = Object.Position.AsVector2();
        Object.Add(paper);
        Object.LocalScale = new Vector3(Size, Size, 1);
        OriginalSize = Object.LocalScale;
    }

    protected override void OnStartPointerDown()
    {
        IsOnlyShown = IsShown;
        Sounds.Tap.Play();
        Say();
    }

    /// <summary>What it tells about itself.</summary>
    protected virtual void Say() { }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        IsOnlyShown = IsShown;
        Carried?.Invoke(this);
        if (eater != null && !IsOffered && Vector2.Distance(position.AsVector2(), eater.Mouth) < FedWithin)
            Offer();
        return IsOffered && eater != null ? new Vector3(eater.Mouth + beside, position.Z) : position;
    }

    protected override void OnDragComplete()
    {
        // The paper hand stops there on purpose.
        if (!IsOffered && !IsDropped && !IsOnlyShown && IsServed)
        {
            Tweens.In(Object.Scene).Named(this).Kill();
            this.MoveTo(eater!.Mouth + beside, 0.3f).Named(this);
            Offer();
            return;
        }
        LetGo?.Invoke();
        if (IsOffered || IsDropped)
            return;
        Sounds.SFX_FlyBack.Play();
        GoHome();
    }

    protected override void OnHoldInterrupted()
    {
        if (!IsOffered)
            LetGo?.Invoke();
    }

    // Laid on its tummy or into its bowl, it is meant for the beak.
    bool IsServed =>
        eater?.IsAt(Object.Position.AsVector2()) == true
        || OtherPlaces.Any(bowl => Object.Position.FastDistance(bowl.Position) < FedWithin * FedWithin);

    void Offer()
    {
        IsOffered = true;
        ResetCurrentObject();
        LetGo?.Invoke();
        Offered?.Invoke(this);
    }
}
