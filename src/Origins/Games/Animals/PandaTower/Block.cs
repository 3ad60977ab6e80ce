using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>
/// A building block. On the shelf it waits small; over the grid it snaps to the half cells; let go there it falls, and
/// from then on it has weight, and tips, slides and rests as blocks do.
/// </summary>
sealed partial class Block(BlockKind own, Rgba colour, Site site, Pile pile, Slot slot)
    : InteractableObject,
        IContactEntered,
        ISwept
{
    const float Fall = 4;
    const float Friction = 0.75f;

    // Neighbours do not rub at each other.
    const float Gap = 0.012f;

    const float StillSpeed = 0.06f;
    const float StillSpin = 4;
    const float UprightDegrees = 4;

    // What is thrown about bounces, and is heard when it bumps.
    const float Bounce = 0.35f;
    const float Loud = 2;
    const float BetweenKnocks = 0.15f;

    // So far from its place it has slid, and stays as it is.
    const float Askew = 0.05f;

    static readonly Sounds[] knocks = [Sounds.Land, Sounds.BackOnShelf, Sounds.Topple];

    readonly Body body = new() { Friction = Friction };
    readonly PolygonCollider solid = new();
    readonly BoxCollider grip = new() { IsTrigger = true };
    StageObject look = null!;
    Block? otherHalf;
    double lastKnock;

    /// <summary>Two halves that have met are one whole.</summary>
    public BlockKind Kind { get; private set; } = own;

    public BlockKind Own { get; } = own;

    public BlockState State { get; private set; }

    /// <summary>What it came down on; none for the board.</summary>
    public Block? LandedOn { get; private set; }

    public bool IsAtRest =>
        State != BlockState.Falling && body.Velocity.Length() < StillSpeed && Math.Abs(body.Spin) < StillSpin;

    /// <summary>Its place on the grid; none if it has tipped or slid away.</summary>
    public Placed? Place
    {
        get
        {
            var at = Object.Position.AsVector2();
            var place = site.Nearest(Kind, at);
            var isUpright = Math.Abs(Angles.Between(0, Object.Angle)) < UprightDegrees;
            return isUpright && Vector2.Distance(site.MiddleOf(place), at) < site.Half / 2 ? place : null;
        }
    }

    /// <summary>How it was built: two halves one after the other.</summary>
    public IEnumerable<Placed> Steps =>
        Place is not { } place ? []
        : otherHalf == null ? [place]
        : [place with { Kind = Own }, place with { Kind = otherHalf.Own }];

    /// <summary>It falls where it is, onto whatever is below.</summary>
    public void Drop(Placed place)
    {
        if (pile.HalfFor(place) is { } half)
        {
            half.Complete(this);
            return;
        }
        State = BlockState.Falling;
        Object.Position = new Vector3(site.MiddleOf(place), 0);
        (solid.Enabled, grip.Enabled) = (true, false);
        // Straight down, and so lightly that it upsets nobody.
        body.Kind = BodyKind.Free;
        body.Frozen = BodyAxes.X | BodyAxes.Turn;
        body.Mass = 0.2f;
        body.Velocity = new(0, -1);
        SetOrder(Grove.BlockOrder);
        pile.Add(this);
    }

    /// <summary>It has stood there since an earlier visit.</summary>
    public void Stand(Placed place)
    {
        slot.Take(this);
        look.LocalScale = new Vector3(site.Cell, site.Cell, 1);
        Drop(place);
        if (State != BlockState.Falling)
            return;
        (State, body.Mass) = (BlockState.Standing, Kind.Area);
        Settle();
    }

    /// <summary>It stands like a wall: nothing moves it by itself.</summary>
    public void Settle()
    {
        if (State != BlockState.Standing || body.Frozen == BodyAxes.All)
            return;
        (body.Frozen, body.Velocity, body.Spin) = (BodyAxes.All, default, 0);
        if (Place is not { } place || Vector2.Distance(site.MiddleOf(place), Object.Position.AsVector2()) > Askew)
            return;
        Object.Position = new Vector3(site.MiddleOf(place), 0);
        Object.Angle = 0;
    }

    /// <summary>Its weight decides where it goes.</summary>
    public void Loosen()
    {
        if (State == BlockState.Standing)
            body.Frozen = BodyAxes.None;
    }

    /// <summary>It falls no more by itself.</summary>
    public void Catch()
    {
        (body.Kind, body.Velocity, body.Spin) = (BodyKind.Moved, default, 0);
        Object.Angle = 0;
        SetOrder(Grove.HandOrder);
    }

    /// <summary>Somebody has pushed it.</summary>
    public void Push(Vector2 velocity, float spin = 0)
    {
        // What lay on it falls, too.
        if (IsLoose)
            pile.Loosen();
        (body.Kind, body.Frozen) = (BodyKind.Free, BodyAxes.None);
        body.Velocity += velocity;
        body.Spin += spin;
    }

    /// <summary>Back to its slot, from wherever it has come to lie.</summary>
    public Story FlyHome()
    {
        Leave();
        State = BlockState.Returning;
        SetOrder(Grove.HandOrder);
        Sounds.FlyBack.Play();
        this.TurnTo(0, 0.4f);
        look.ScaleTo(Slot.Fit(Own), 0.5f);
        yield return this.JumpTo(slot.Place, 1.2f, 0.5f);
        Sounds.BackOnShelf.Play();
        Shelve();
        slot.First?.Wobble();
    }

    /// <summary>Out of the shelf, to be looked at.</summary>
    public Beat ComeClose(Vector2 place)
    {
        SetOrder(Grove.HandOrder);
        return Wait.All(this.JumpTo(place, 1, 0.6f), look.ScaleTo(site.Cell * 1.4f, 0.6f));
    }

    /// <summary>Nobody has taken it yet.</summary>
    public bool IsWaiting => State == BlockState.OnShelf;

    public Beat GoHome()
    {
        if (IsWaiting && Object.IsOn)
            return StartRoutine(FlyHome());
        // Another one lies before it in their slot by now.
        if (IsWaiting)
            Shelve();
        return Wait.Frame;
    }

    public void Wobble() => look.PunchScale(0.12f, 0.4f, vibrato: 4);

    /// <summary>It is loose.</summary>
    public void Rock()
    {
        Wobble();
        look.PunchTurn(9, 0.6f, vibrato: 6);
    }

    void IContactEntered.OnContactEntered(Contact contact)
    {
        if (IsLoose)
            Knock(contact.Point);
        if (State != BlockState.Falling)
            return;
        State = BlockState.Standing;
        (body.Frozen, body.Mass) = (BodyAxes.None, Kind.Area);
        Sounds.Land.Play();
        LandedOn = contact.Other.Object.Get<Block>();
        Particles.Burst(ParticleKind.Dust, contact.Point);
        pile.Landed(this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(body);
        Object.Add(solid);
        Object.Add(grip);
        look = new StageObject("Look", Object);
        look.Add(new SpriteRenderer(Grove.Of(Own)) { Colour = colour });
        Shape();
        Shelve();
    }

    protected override void Update()
    {
        if (State == BlockState.Falling && body.Velocity.Y < -Fall)
            body.Velocity = new(0, -Fall);
        // Over the grid it jumps from place to place; what is seen glides.
        look.LocalPosition *= MathF.Exp(-18 * Clock.Delta);
    }

    void Knock(Vector2 at)
    {
        if (body.Velocity.Length() < Loud || Clock.Time - lastKnock < BetweenKnocks)
            return;
        lastKnock = Clock.Time;
        Chance.Pick(knocks).Play();
        Particles.Burst(ParticleKind.Dust, at);
    }

    void Shape()
    {
        var size = new Vector2(Kind.Width, Kind.Height);
        var fit = site.Cell * (Vector2.One - new Vector2(Gap) / size);
        solid.Loops =
        [
            [.. Kind.Corners.Select(corner => (corner - size / 2) * fit)],
        ];
    }

    // The other half of a square: from now on they are one, until they go home.
    void Complete(Block half)
    {
        (otherHalf, Kind) = (half, Own.Whole);
        half.State = BlockState.Merged;
        half.Object.IsOn = false;
        look.Put("Half", new SpriteRenderer(Grove.Of(half.Own)) { Colour = colour, Order = Grove.BlockOrder });
        Shape();
        Sounds.HalvesMeet.Play();
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2());
        Wobble();
        pile.Landed(this);
    }

    void Part()
    {
        if (otherHalf is not { } half)
            return;
        (otherHalf, Kind) = (null, Own);
        look.Child("Half")!.Destroy();
        Shape();
        half.Object.IsOn = true;
        half.Object.Position = Object.Position;
        half.StartRoutine(half.FlyHome());
    }

    // It is no body any more.
    void Leave()
    {
        pile.Remove(this);
        Part();
        body.Kind = BodyKind.Moved;
        body.Frozen = BodyAxes.None;
        body.Velocity = default;
        body.Spin = 0;
        (solid.Enabled, grip.Enabled) = (false, true);
    }

    void Shelve()
    {
        (State, Draggable) = (BlockState.OnShelf, true);
        (solid.Enabled, grip.Enabled) = (false, true);
        grip.Size = Slot.Size;
        OriginalPosition = new Vector3(slot.Place, 0);
        OriginalSize = Vector3.One;
        (Object.Position, Object.Angle) = (OriginalPosition, 0);
        look.LocalScale = new Vector3(Slot.Fit(Own), Slot.Fit(Own), 1);
        SetOrder(Grove.ShelfOrder + 2);
        slot.Put(this);
    }

    void SetOrder(int order) => look.AllInChildren<Renderer>().ForEach(part => part.Order = order);
}

enum BlockState
{
    OnShelf,
    Held,
    Falling,
    Standing,
    Returning,

    /// <summary>The upper half of another one.</summary>
    Merged,
}
