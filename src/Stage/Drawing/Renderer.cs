namespace Corvanta.Stage;

/// <summary>Shows something where its object stands.</summary>
public abstract partial class Renderer : Sortable
{
    /// <summary>Switched off, the camera's lamp leaves its colours as they are.</summary>
    public bool IsLit { get; set; } = true;

    /// <summary>Around what it shows, in its object's own space.</summary>
    public abstract Box LocalBounds { get; }

    /// <summary>The upright box around what it shows, in the world.</summary>
    public Box Bounds => LocalBounds.Transformed(Object.LocalToPlane);

    /// <summary>Whether its bounds reach onto the screen.</summary>
    public bool IsInView =>
        IsRunning && DrawOrder.ViewOf(Object) is { } view && Bounds.Transformed(view).Overlaps(Screen.Bounds);

    /// <summary>
    /// Hands over what it shows, placed in the world and tinted with its colour. It changes nothing: a frame may be
    /// painted several times, or never.
    /// </summary>
    protected internal abstract void Draw(Batch batch);
}
