namespace Corvanta.Stage;

public enum Masking
{
    /// <summary>Shown regardless of masks.</summary>
    None,

    /// <summary>Shown only where a <see cref="Mask"/> covers it.</summary>
    Inside,
    Outside,
}

/// <summary>
/// Has a place in the order of drawing: by layer, then order, then smaller z in front, then later in the hierarchy in
/// front. Whoever overrides the enabled and disabled hooks calls these too.
/// </summary>
public abstract class Sortable : Component, ITinted
{
    private protected Sortable() { }

    public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    /// <summary>Within its layer and group; higher is in front.</summary>
    public int Order { get; set; }

    /// <summary>Multiplies the colours of all it shows.</summary>
    public virtual Rgba Colour { get; set; } = Rgba.White;

    public Masking Masking { get; set; }

    /// <summary>With one, it shows only where that has painted.</summary>
    public Brush? RevealedBy { get; set; }

    /// <summary>As of the last sorting.</summary>
    internal SortKey Key { get; set; }

    /// <summary>The group that it sorts in, as of the last sorting.</summary>
    internal SortingGroup? Group { get; set; }

    protected override void OnEnabled() => Theatre.Keep<Lineup>().Add(this);

    protected override void OnDisabled() => Theatre.Keep<Lineup>().Remove(this);
}
