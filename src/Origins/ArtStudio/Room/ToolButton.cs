namespace Corvanta.ArtApp;

/// <summary>A tool on the tray. The one in hand is lifted out of its place.</summary>
public sealed class ToolButton(Tool tool) : Touchable, IPressed
{
    const float Raised = 0.16f;
    const float Seconds = 0.22f;

    static readonly Vector2 reach = new(1.4f, 1.5f);

    StageObject picture = null!;
    StageObject halo = null!;

    public event Action<Tool>? Chosen;

    public Tool Tool => tool;

    public bool IsInHand
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            picture.MoveYTo(value ? Raised : 0, Seconds, local: true).Eased(Ease.OutBack);
            picture.ScaleTo(value ? 1.14f : 1, Seconds).Eased(Ease.OutBack);
            halo.ScaleTo(value ? 1 : 0, Seconds).Eased(Ease.OutBack);
        }
    }

    /// <summary>Shows itself to a child that looks for something to do.</summary>
    public Tween Pop() => picture.PunchScale(0.22f, 0.5f, vibrato: 3);

    public void OnPressed(Pointer pointer) => Guard.Raise(Chosen, tool, this);

    protected override void OnCreated()
    {
        halo = Object.Put("Halo", new SpriteRenderer(ArtSigns.Halo), new Vector2(0, Raised / 2)).Object;
        halo.LocalScale = Vector3.Zero;
        picture = Object.Put(tool.Name, new SpriteRenderer(tool.Picture) { Order = 1 }).Object;
        Object.Add(new BoxCollider(reach.X, reach.Y));
    }
}
