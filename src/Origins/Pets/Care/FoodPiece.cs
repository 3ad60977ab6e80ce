using Corvanta.PetFoodInventory;

namespace Corvanta.PetRoom;

/// <summary>A piece of food out of the shed, until a bunny has eaten it up. A child can carry it about.</summary>
public sealed class FoodPiece(string name, PetManager room) : Component, IPressed, IDragBegun, IDragged, IDragEnded
{
    const float Size = 0.8f;
    const float FlyingSeconds = 0.8f;
    const int InFront = 471;

    // A finger holds it by its middle.
    static readonly Vector2 middle = new(0, 0.3f);

    readonly SortingGroup group = new() { Order = InFront };
    readonly SpriteRenderer paper = new(Foods.Picture(name));
    Routine? falling;
    bool isBitten;

    public string Name => name;

    public float Value => FoodDB.GetFoodByName(name)?.Nutrition ?? 1;

    public Meadow Meadow { get; private set; } = Meadow.Nearest;

    public Vector2 Here { get; private set; }

    /// <summary>It has landed.</summary>
    public bool IsReady { get; private set; }

    /// <summary>The child has it in its hand. At night it is taken away even from there.</summary>
    public bool IsHeld
    {
        get => field && !IsDestroyed;
        private set;
    }

    public Bunny? TakenBy { get; set; }

    /// <summary>In an arc, and then it bounces.</summary>
    public void FallTo(Vector2 place)
    {
        (Meadow, IsHeld) = (Meadow.Below(place), false);
        Here = Meadow.Keep(place);
        falling = StartRoutine(Fall());
    }

    public void PickUp()
    {
        if (isBitten)
            return;
        falling?.Stop();
        Tweens.Of(Object).Kill();
        (IsHeld, IsReady, group.Order) = (true, false, InFront);
        Object.LocalAngle = 0;
        this.ScaleTo(1.15f, 0.15f);
    }

    /// <summary>Whoever is hungry runs after it.</summary>
    public void Follow(Vector2 finger)
    {
        if (!IsHeld)
            return;
        Here = finger - middle;
        Object.Position = new Vector3(Here, 0);
        Meadow = Meadow.Below(Here);
        room.Food.Tempt(this);
    }

    public void LetGo()
    {
        if (!IsHeld)
            return;
        IsHeld = false;
        room.Food.LetGo(this);
    }

    /// <summary>Held out to somebody, it need not fall.</summary>
    public void OfferTo(Bunny bunny)
    {
        Here = bunny.Here;
        Meadow = bunny.Meadow;
        TakenBy = bunny;
        IsReady = true;
        IsHeld = false;
    }

    /// <summary>Into somebody's paws.</summary>
    public void GoInto(StageObject paws, Vector2 place)
    {
        isBitten = true;
        Tweens.Of(Object).Kill();
        Object.SetParent(paws);
        group.Order = 10;
        this.MoveTo(place, 0.15f, local: true);
        this.ScaleTo(1, 0.15f);
    }

    public void Bite(int bites)
    {
        paper.Sprite = Foods.Picture(name, bites);
        Particles.Burst(ParticleKind.Leaves with { Burst = 3, Size = (0.12f, 0.22f) }, Object.Position.AsVector2());
        if (bites == Foods.Bites)
            paper.Enabled = false;
    }

    void IPressed.OnPressed(Pointer pointer) => paper.PunchTurn(12, 0.5f, vibrato: 6);

    void IDragBegun.OnDragBegun(Pointer pointer) => PickUp();

    void IDragged.OnDragged(Pointer pointer) => Follow(pointer.InWorld);

    void IDragEnded.OnDragEnded(Pointer pointer) => LetGo();

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Put("Paper", paper, middle).Sized(Size);
        Object.Add(new BoxCollider(0.9f, 0.9f) { Offset = middle });
    }

    Story Fall()
    {
        this.TurnBy(Chance.Pick([-360f, 360f]), FlyingSeconds);
        this.ScaleTo(Meadow.Size, FlyingSeconds);
        yield return this.JumpTo(Here, 1, FlyingSeconds);
        yield return this.JumpTo(Here, 0.3f, 0.25f);
        group.Order = Meadow.OrderAt(Here.Y);
        IsReady = true;
    }
}
