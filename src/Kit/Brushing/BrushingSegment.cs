using Corvanta.Look.Strokes;

namespace Corvanta.Dovodizudud;

/// <summary>One dot of a letter. It shrinks away when it is brushed. A game may pulse its object and fade its sprite.</summary>
public sealed class BrushingSegment : Component
{
    const float Reach = 0.05f;
    const float Across = 0.056f;

    readonly float size;
    int sortingOrder = 12;
    Tween? shrinking;

    BrushingSegment(StageObject dot, float fontSize, bool starts)
    {
        (size, StartingSegment) = (Across * fontSize, starts);
        Collider = dot.Add(new CircleCollider(Reach * fontSize));
        Sprite = dot.Put("Guide", new SpriteRenderer(TracingDots.Dot) { Order = sortingOrder });
        Open();
    }

    /// <summary>A stroke begins with it.</summary>
    public bool StartingSegment { get; }

    public SpriteRenderer Sprite { get; }

    public Collider Collider { get; }

    public bool Completed
    {
        get;
        set
        {
            if (value && !field)
                shrinking = Sprite.ScaleTo(0, 0.18f).Eased(Ease.InBack);
            if (!value)
                Open();
            field = value;
        }
    }

    /// <summary>True if that is its own collider, and it is completed only now.</summary>
    public bool ValidateCompleted(Collider collider) => !Completed && collider == Collider && (Completed = true);

    /// <summary>Behind the groove.</summary>
    public void HideGuide()
    {
        if (Sprite.Order != 0)
            (sortingOrder, Sprite.Order) = (Sprite.Order, 0);
    }

    public void ShowGuide(bool overrideSortingOrder = true)
    {
        if (overrideSortingOrder)
            Sprite.Order = sortingOrder;
    }

    internal static BrushingSegment Put(StageObject set, Vector2 at, float fontSize, bool starts)
    {
        var dot = new StageObject("Dot", set) { LocalPosition = new Vector3(at, 0) };
        return dot.Add(new BrushingSegment(dot, fontSize, starts));
    }

    internal bool IsWithin(float distance, Vector2 point) =>
        Collider.IsRunning && Vector2.Distance(Collider.Closest(point), point) <= distance;

    void Open()
    {
        shrinking?.Kill();
        Sprite.Object.LocalScale = new Vector3(size, size, 1);
        Sprite.SetAlpha(1);
    }
}
