namespace Corvanta.Games.Words.MyReved;

/// <summary>Miss Reved can be woken by a tap, and grabbed to be swung from side to side.</summary>
sealed class Shaken : InteractableObject
{
    const float Reach = 2.3f;
    const float Enough = 1;
    const float Lean = 7;

    readonly StageObject side = new("Side");
    int way = 1;

    /// <summary>She has come over to the other side, or was at least given a push.</summary>
    public Action? Swung { get; set; }

    /// <summary>Where she is to be swung next.</summary>
    public Vector2 Next => side.Position.AsVector2();

    public void MayBeShaken()
    {
        Draggable = true;
        Point();
        DropTarget = side;
    }

    public void ComeToRest()
    {
        ResetCurrentObject();
        (Swung, Draggable, DropTarget) = (null, false, null);
        this.MoveTo(OriginalPosition, 0.4f).Eased(Ease.OutBack);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new BoxCollider { Size = new(4.4f, 6), Offset = new(0, 3) });
    }

    protected override void OnDestroyed() => side.Destroy();

    protected override void Update() => Object.LocalAngle = (OriginalPosition.X - Object.Position.X) * Lean;

    protected override void OnStartPointerDown()
    {
        if (Draggable)
            Swung?.Invoke();
        else
            RevedSounds.jiggle.Play();
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        var x = Math.Clamp(position.X - OriginalPosition.X, -Reach, Reach);
        if (x * way > Enough)
        {
            way = -way;
            Point();
            Swung?.Invoke();
        }
        return OriginalPosition with { X = OriginalPosition.X + x, Z = position.Z };
    }

    void Point() => side.Position = OriginalPosition + new Vector3(way * Reach * 0.8f, 0, 0);
}
