using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Something to carry to a bin: a single piece, or a pile on a tray.</summary>
sealed class Load(Trash trash, int? pile = null) : InteractableObject
{
    // Up to so many lie wide apart.
    const int SmallPile = 6;
    const float SizeOfTray = 1.05f;
    const float MiddleOfTray = 1.16f;

    // A spoon is thinner than a small finger.
    const float Grasp = 0.9f;

    // What touches its neighbour is hard to count.
    const float Gap = 0.05f;

    readonly SortingGroup paper = new() { Order = Beach.Lying };

    readonly List<StageObject> pieces = [];

    public Trash Trash => trash;

    /// <summary>Its place among all that the level has brought.</summary>
    public int Number { get; init; }

    /// <summary>Of a pile.</summary>
    public IReadOnlyList<StageObject> Pieces => pieces;

    public bool IsPile => pile != null;

    public int Count => pile ?? 1;

    /// <summary>Of a single piece, its size; it gets smaller from level to level.</summary>
    public float Size { get; init; } = SizeOfTray;

    public Vector2 Place => Object.Position.AsVector2();

    public int Order
    {
        set => paper.Order = value;
    }

    public bool IsCarried { get; private set; }

    /// <summary>True if it stays with whoever it was brought to. Without this, nobody can carry it.</summary>
    public Func<Load, bool>? Dropped { get; set; }

    public Action? Touched { get; set; }

    /// <summary>From now on this is its home.</summary>
    public void Lie(Vector2 spot)
    {
        (OriginalPosition, Draggable) = (new Vector3(spot, 0), Dropped != null);
        Order = Beach.Lying;
    }

    /// <summary>On its way down it catches no finger: that means what lies behind it.</summary>
    public void GoDown() => (Draggable, Object.Need<Collider>().Enabled) = (false, false);

    /// <summary>A child may also take it here.</summary>
    public void MayStrayTo(TalkingBin bin) =>
        Object.Add(
            Cue.Drag(bin.Object, CueRole.Wrong)
                .While(() => IsReady && Draggable && bin is { IsDestroyed: false, IsFull: false })
        );

    protected override void OnCreated()
    {
        base.OnCreated();
        (Draggable, MoveSpeed, OriginalSize) = (false, 0.3f, new Vector3(Size, Size, 1));
        Object.LocalScale = OriginalSize;
        Object.Add(paper);
        if (pile is not { } count)
        {
            var seen = trash.Picture.Bounds;
            Object.Add(
                new BoxCollider(Math.Max(seen.Width, Grasp), Math.Max(seen.Height, Grasp)) { Offset = seen.Centre }
            );
            Object.Put("Picture", new SpriteRenderer(trash.Picture));
            return;
        }
        Object.Put("Tray", new SpriteRenderer(Beach.Tray));
        Object.Add(new BoxCollider(3.2f, 2.6f) { Offset = new Vector2(0, 1.2f) });
        var (inRow, apart, largest) = count <= SmallPile ? (3, 0.98f, 0.84f) : (4, 0.74f, 0.6f);
        var size = Math.Min(largest, (apart - Gap) / trash.Picture.Bounds.Size.X);
        for (var i = 0; i < count; i++)
        {
            var row = (i / inRow).CenterAlign((count + inRow - 1) / inRow);
            var column = (i % inRow).CenterAlign(Math.Min(count, inRow));
            var spot = new Vector2(column * apart, MiddleOfTray - row * apart - size * 0.4f);
            var piece = Object.Put("Picture", new SpriteRenderer(trash.Picture) { Order = 1 + i / inRow }, spot);
            pieces.Add(piece.Sized(size).Object);
        }
    }

    protected override void OnStartPointerDown()
    {
        Sounds.PickUp.Play();
        Touched?.Invoke();
        if (!Draggable)
            this.PunchScale(0.15f, 0.4f, vibrato: 3);
    }

    protected override void OnDragStarted()
    {
        IsCarried = true;
        Order = Beach.InHand;
    }

    protected override void OnDragComplete()
    {
        IsCarried = false;
        if (Dropped?.Invoke(this) == true)
            return;
        // A child may lay things together before it counts them.
        if (!IsPile && Beach.IsOpen(Place))
            OriginalPosition = Object.Position;
        Order = Beach.Lying;
        base.OnDragComplete();
    }

    protected override void OnHoldInterrupted()
    {
        IsCarried = false;
        Order = Beach.Lying;
    }
}
