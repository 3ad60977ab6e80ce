namespace Corvanta.Stage;

/// <summary>
/// Places the switched-on child panels of its object, at once whenever they come, go or change their size. In between
/// it leaves them to their tweens.
/// </summary>
public abstract class Layout : Component, ISettling
{
    readonly List<(Panel Panel, Box Box)> members = [];
    Box arrangedIn;
    bool isArranging;

    private protected Layout() { }

    /// <summary>Kept free inside its own panel.</summary>
    public Borders Padding { get; init; }

    /// <summary>Where its children go together if there is room to spare: from (0, 0), lower left, to (1, 1).</summary>
    public Vector2 Gravity { get; init; } = new(0.5f);

    /// <summary>Its own panel takes the size of what is in it, as the content of a scroll view should.</summary>
    public bool Hugs { get; init; }

    /// <summary>Puts everybody in their place now. Children that were only reordered get there by the frame's end.</summary>
    public void Arrange()
    {
        isArranging = true;
        var panels = Object.Children.Select(MemberOn).OfType<Panel>().ToList();
        var (own, low) = (this.Panel(), new Vector2(Padding.Left, Padding.Bottom));
        var rim = low + new Vector2(Padding.Right, Padding.Top);
        var (centres, extent) = Plan(panels, own.Size - rim);
        if (Hugs)
            own.Size = extent + rim;
        var topLeft = own.Box.Min + low + (own.Size - rim - extent) * Gravity + new Vector2(0, extent.Y);
        members.Clear();
        foreach (var (panel, centre) in panels.Zip(centres))
        {
            var place = topLeft + new Vector2(centre.X, -centre.Y) - panel.Box.Centre;
            panel.Object.LocalPosition = new Vector3(place, panel.Object.LocalPosition.Z);
            members.Add((panel, panel.Box));
        }
        (arrangedIn, isArranging) = (own.Box, false);
    }

    void ISettling.Settle() => Refresh(Object);

    /// <summary>Arranges the layout on an object, if there is one and anything has changed.</summary>
    internal static void Refresh(StageObject? holder)
    {
        if (
            holder?.Get<Layout>() is
            { Enabled: true, isArranging: false, Object.IsDestroyed: false, IsStale: true } layout
        )
            layout.Arrange();
    }

    internal override void OnAttached() => Refresh(Object);

    /// <summary>The centre of each, from the upper left of them all and y down, and the size of them all.</summary>
    private protected abstract (Vector2[] Centres, Vector2 Extent) Plan(List<Panel> panels, Vector2 room);

    protected internal override IEnumerable<string> CheckWiring() =>
        Object.Get<Panel>() == null ? ["A layout needs a panel on its object."] : [];

    protected override void OnEnabled() => Settling.Add(this);

    protected override void OnDisabled() => Settling.Remove(this);

    bool IsStale
    {
        get
        {
            var seen = 0;
            for (var i = 0; i < Object.ChildCount; i++)
                if (
                    MemberOn(Object.Child(i)) is { } panel
                    && (seen == members.Count || members[seen++] != (panel, panel.Box))
                )
                    return Object.Get<Panel>() != null;
            return Object.Get<Panel>() is { } own && (seen != members.Count || own.Box != arrangedIn);
        }
    }

    static Panel? MemberOn(StageObject child) => child.IsOn ? child.Get<Panel>() : null;
}
