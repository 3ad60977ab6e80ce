namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Where the way forks, one points to each leaf. Tapped, it sends the bug there.</summary>
sealed class TurnArrow(Cell cell) : InteractableObject
{
    const int InFrontOfBugs = 25;
    const float TouchRadius = 0.5f;

    public event Action<Cell>? Touched;

    /// <summary>To which it points.</summary>
    public Cell Cell => cell;

    public void Show()
    {
        Object.LocalScale = default;
        this.ScaleTo(1, 0.35f).Eased(Ease.OutBack).Then(this.ScaleTo(1.14f, 0.6f).ThereAndBack().Times(6));
    }

    /// <summary>The bug has gone another way.</summary>
    public void Hide() => this.ScaleTo(0, 0.2f).Eased(Ease.InBack).Then(Object.Destroy);

    /// <summary>The bug has gone this way.</summary>
    public void Select() => this.PunchScale(0.5f, 0.3f, vibrato: 3).Then(Hide);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(BugProps.Arrow) { Order = InFrontOfBugs });
        Object.Add(new CircleCollider { Radius = TouchRadius });
    }

    protected override void OnStartPointerDown() => Touched?.Invoke(cell);
}
