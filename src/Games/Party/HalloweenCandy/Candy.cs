using Corvanta.Games.Party;
using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>A treat that rides along. It can be listened to, carried to a mouth, or left to roll off the belt.</summary>
sealed class Candy(Wish wish, Sprite look, Guise guise, LetterColours colours, Belt belt, bool floats)
    : InteractableObject
{
    const float RestAfterDrag = 1;

    // Who asks what this is, or what somebody wishes for, has time to think.
    const float RestAfterTouch = 4;
    const float BesideMouth = 1.3f;

    readonly SpriteRenderer? raft = floats ? new(Treats.Leaf) : null;
    readonly SortingGroup layer = new() { Order = Places.Riding };
    readonly Emblem? emblem = wish.IsWritten ? new Emblem(colours, 1.5f, order: 3) : null;
    double restsUntil;
    double staysUntil;

    public event Action<Candy>? Touched;

    /// <summary>The child has begun to carry it.</summary>
    public event Action? Lifted;

    /// <summary>In every frame from then on.</summary>
    public event Action<Candy>? Carried;

    public event Action<Candy>? LetGo;

    /// <summary>It was only shown, or slipped out of the hand.</summary>
    public event Action? Slipped;

    public Wish Wish => wish;

    public Sprite Look => look;

    /// <summary>The belt takes it along.</summary>
    public bool IsRiding { get; private set; } = true;

    // Wherever it rides, somebody's mouth may be.
    protected override bool IsFromHome => true;

    public bool IsAtTheEnd =>
        IsRiding && Object.Position.X > Places.Exit.X && Clock.Time >= Math.Max(restsUntil, staysUntil);

    public Beat Read()
    {
        Object.PunchScale(0.15f, 0.5f, vibrato: 4);
        if (emblem != null)
            return emblem.Read();
        Sounds.Halloween_Candy_ScaleUp.Play();
        return Wait.Seconds(0.5f);
    }

    public Tween Wiggle()
    {
        Sounds.Halloween_Candy_CandyWiggle.Play();
        return this.Punch(new Vector2(0.4f, 0), 0.8f);
    }

    /// <summary>However fast the belt, it stays for as long as a child thinks.</summary>
    public void LeaveTime() => staysUntil = Clock.Time + Patience.LongestThinking;

    /// <summary>Nobody but the story moves it now.</summary>
    public void Take() => (IsRiding, Draggable, DropTarget, layer.Order) = (false, false, null, Places.Carried);

    /// <summary>Back onto the belt.</summary>
    public Beat Land()
    {
        var x = Object.Position.X;
        // Right before the mouth that wants it, it could only be pulled a little, and that is a tap.
        if (DropTarget is { } mouth && Math.Abs(x - mouth.Position.X) < BesideMouth)
            x = mouth.Position.X - BesideMouth;
        var place = new Vector2(Math.Clamp(x, Places.Entrance.X, Places.Exit.X - 2), Places.Entrance.Y);
        return Object
            .JumpTo(place, 0.6f, 0.45f)
            .Named(this)
            .Then(() =>
            {
                Sounds.Halloween_Candy_CandyFall.Play();
                (IsRiding, Draggable, layer.Order) = (true, true, Places.Riding);
                // What nobody wants goes on, however often it is pulled.
                if (DropTarget != null)
                    restsUntil = Clock.Time + RestAfterDrag;
            });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (AutoReturn, InteractionScale, OriginalSize) = (false, 1.15f, new Vector3(wish.Size, wish.Size, 1));
        Object.LocalScale = OriginalSize;
        Object.Add(layer);
        if (raft != null)
            Object.Put("Raft", raft).Object.LocalPosition = new Vector3(0, -0.75f, 0);
        Object.Put("Treat", new SpriteRenderer(look) { Order = 1 });
        if (emblem != null)
        {
            Object.Put("Tag", new SpriteRenderer(Treats.Tag) { Order = 2 }).Object.Put("Emblem", emblem);
            emblem.Show(wish.Item, guise, isColoured: false);
        }
        Object.Add(new CircleCollider { Radius = Math.Max(1.05f, 0.9f / wish.Size) });
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        if (!IsExplained)
            Touched?.Invoke(this);
    }

    protected override void OnDragStarted()
    {
        (IsRiding, layer.Order) = (false, Places.Carried);
        Lifted?.Invoke();
    }

    protected override void OnDragComplete() => LetGo?.Invoke(this);

    // It may have been caught in the air.
    protected override void OnDragPointerUpComplete()
    {
        if (!IsRiding)
            Land();
    }

    protected override void OnHoldInterrupted()
    {
        if (IsRiding)
            return;
        Slipped?.Invoke();
        Land();
    }

    protected override void Update()
    {
        if (Dragged)
            Carried?.Invoke(this);
        if (Input.PressBegan && DropTarget != null && Object.Position.X > Places.Between)
            restsUntil = Clock.Time + RestAfterTouch;
        if (raft != null)
            raft.Enabled = IsRiding;
        if (IsRiding && Clock.Time >= restsUntil && Object.Position.X <= Places.Exit.X)
            Object.Position += new Vector3(belt.Speed * Clock.Delta, 0, 0);
    }
}
