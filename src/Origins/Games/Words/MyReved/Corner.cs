using static Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

/// <summary>The folded corner of a page: whoever takes it across turns the leaf, and the world with it.</summary>
sealed class Corner : InteractableObject
{
    // So far it must have come to go on by itself.
    const float Enough = 0.28f;
    const float TurningSeconds = 0.9f;
    const float HighestArc = 0.5f;

    static readonly float across = 2 * BookParts.PageWidth / Screen.PixelsPerUnit;

    readonly StageObject otherSide = new("Other side");
    bool isGoing;

    /// <summary>It is somewhere between the sides: 0 to 1.</summary>
    public Action<float>? Moved { get; set; }

    public bool IsTurned { get; private set; }

    /// <summary>Where it lies once the leaf is turned.</summary>
    public Vector2 Goal => otherSide.Position.AsVector2();

    public void GoOver()
    {
        if (isGoing)
            return;
        isGoing = true;
        // Nobody is asked to turn it any more.
        DropTarget = null;
        page_flip.Play();
        var left = 1 - Share;
        this.MoveXTo(OriginalPosition.X - across, TurningSeconds * MathF.Sqrt(left))
            .Eased(Ease.InOutSine)
            .Then(() => IsTurned = true);
    }

    /// <summary>Somebody tugs at it.</summary>
    public void Tug()
    {
        page_pulling.Play();
        if (!isGoing && !Dragged)
            this.MoveBy(new Vector2(-0.35f, 0.1f), 0.28f).ThereAndBack().Times(4);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new SpriteRenderer(BookParts.Corner) { Order = GameMyReved.CardOrder });
        Object.Add(new BoxCollider { Size = new(2, 2), Offset = new(-0.4f, 0.4f) });
    }

    protected override void Start()
    {
        base.Start();
        otherSide.Position = OriginalPosition - new Vector3(across, 0, 0);
        DropTarget = otherSide;
    }

    protected override void Update() => Moved?.Invoke(Share);

    protected override void OnDestroyed() => otherSide.Destroy();

    protected override void OnStartPointerDown() => popup_open.Play();

    // A tap will do.
    protected override void OnDragPointerUpComplete() => GoOver();

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        var x = Math.Clamp(position.X, OriginalPosition.X - across, OriginalPosition.X);
        var share = (OriginalPosition.X - x) / across;
        return position with { X = x, Y = OriginalPosition.Y + HighestArc * MathF.Sin(MathF.PI * share) };
    }

    protected override void OnDragComplete()
    {
        if (Share > Enough)
            GoOver();
        else
            base.OnDragComplete();
    }

    float Share => Math.Clamp((OriginalPosition.X - Object.Position.X) / across, 0, 1);
}
