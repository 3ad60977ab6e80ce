namespace Corvanta.Kit;

/// <summary>A box that carried things cannot leave. Without one of its own, it is 12 by 8 units about its object.</summary>
public abstract class DragBounds : Component
{
    private protected DragBounds() { }

    /// <summary>The screen that the box was laid out for: it is widened by as much as ours is wider.</summary>
    public Vector2 DesignedScreenResolution { get; init; } = new(1880, 1200);

    private protected BoxCollider Fit(BoxCollider? box, bool isSolid)
    {
        if (box == null)
            (box = Object.Get<BoxCollider>() ?? Object.Add(new BoxCollider())).Size = new Vector2(12, 8);
        var widening = DesignedScreenResolution.Y / DesignedScreenResolution.X * Screen.Width / Screen.Height;
        (box.Size, box.Enabled) = (box.Size with { X = box.Size.X * widening }, isSolid);
        return box;
    }
}
