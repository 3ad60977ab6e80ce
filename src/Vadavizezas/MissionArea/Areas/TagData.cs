using static Corvanta.MissionArea.MATagDefinitions;

namespace Corvanta.MissionArea;

/// <summary>Says of the sprite on its object what it is, and how a bot comes out of it.</summary>
public sealed class TagData : Component
{
    int originalOrder;

    public ObjectTypes ObjectTag { get; set; }
    public RevealTypes RevealTag { get; set; }
    public SpriteRenderer SpriteRenderer => field ??= Object.Need<SpriteRenderer>();

    public bool IsNone => ObjectTag == ObjectTypes.None || RevealTag == RevealTypes.None;
    public bool IsOrganic => ObjectTag.HasFlag(ObjectTypes.Organic);
    public bool IsSolid => ObjectTag.HasFlag(ObjectTypes.Solid);
    public bool IsHideable => ObjectTag.HasFlag(ObjectTypes.Hideable);
    public bool IsNonHideable => ObjectTag.HasFlag(ObjectTypes.NotHideable);
    public bool IsRevealSide => RevealTag == RevealTypes.Sides;
    public bool IsRevealTop => (RevealTag & (RevealTypes.Top | RevealTypes.Arc)) != 0;

    public void Initialize(SavedElementData element) => (ObjectTag, RevealTag) = (element.ObjectTag, element.RevealTag);

    public Vector2 GetCenter() => SpriteRenderer.Bounds.Centre;

    /// <summary>Only the last change can be taken back.</summary>
    public void UpdateOrderBy(int change)
    {
        originalOrder = SpriteRenderer.Order;
        SpriteRenderer.Order += change;
    }

    public void RevertOrderToOriginal() => SpriteRenderer.Order = originalOrder;
}
