namespace Corvanta.Stage;

/// <summary>
/// A rectangle that holds on to its parent's. Its pivot is its object's position, so it is always where it is said to
/// be, and every tween moves it. The place at which its object was put counts from its anchor.
/// </summary>
public sealed class Panel(float width = 0, float height = 0) : Component
{
    Vector2 ownSize = new(width, height);
    Anchor anchor = Anchor.Centre;
    Vector2? pivot;
    Vector2 offsetAtFirst;

    /// <summary>Changed, it keeps its <see cref="Offset"/> and <see cref="OwnSize"/>.</summary>
    public Anchor Anchor
    {
        get => anchor;
        set => Reshape(value, pivot, ownSize);
    }

    /// <summary>From (0, 0) at its lower left to (1, 1). Unless set, it is the anchor's: put in a corner, it lies inside.</summary>
    public Vector2 Pivot
    {
        get => pivot ?? (anchor.Min + anchor.Max) / 2;
        set => Reshape(anchor, value, ownSize);
    }

    /// <summary>What it has beyond the stretch between its anchors: negative for a margin.</summary>
    public Vector2 OwnSize
    {
        get => ownSize;
        set => Reshape(anchor, pivot, value);
    }

    public Vector2 Size
    {
        get => SizeIn(Around);
        set => OwnSize = value - (anchor.Max - anchor.Min) * Around.Size;
    }

    /// <summary>From its anchor to its pivot.</summary>
    public Vector2 Offset
    {
        get => IsAttached ? Object.LocalPosition.AsVector2() - AnchorIn(Around) : offsetAtFirst;
        set
        {
            if (IsAttached)
                Object.LocalPosition = new Vector3(AnchorIn(Around) + value, Object.LocalPosition.Z);
            else
                offsetAtFirst = value;
        }
    }

    /// <summary>In its object's own space.</summary>
    public Box Box => BoxIn(Around);

    /// <summary>The upright box around it on the virtual screen.</summary>
    public Box OnScreen => Box.Transformed(Object.LocalToPlane * (DrawOrder.ViewOf(Object) ?? default));

    Box Around => IsAttached && Object.Parent?.Get<Panel>() is { } parent ? parent.Box : default;

    /// <summary>All of its parent but a margin.</summary>
    public static Panel Whole(float margin = 0) => new(-2 * margin, -2 * margin) { Anchor = Anchor.Whole };

    /// <summary>All of its parent but these margins.</summary>
    public static Panel Whole(Borders margins) =>
        new(-margins.Left - margins.Right, -margins.Bottom - margins.Top)
        {
            Anchor = Anchor.Whole,
            Offset = new Vector2(margins.Left - margins.Right, margins.Bottom - margins.Top) / 2,
        };

    /// <summary>A point of the virtual screen in its object's own space; none if it cannot be seen.</summary>
    public Vector2? ToLocal(Vector2 screen) =>
        DrawOrder.ViewOf(Object) is { } view && Matrix3x2.Invert(Object.LocalToPlane * view, out var back)
            ? Vector2.Transform(screen, back)
            : null;

    /// <summary>To an <see cref="Offset"/>.</summary>
    public Tween SlideTo(Vector2 offset, float seconds) =>
        Tween.Of(this, () => Offset, now => Offset = now, offset, seconds);

    internal override void OnAttached()
    {
        Offset = Object.LocalPosition.AsVector2() + offsetAtFirst;
        PassOn(before: default);
    }

    protected override void OnEnabled() => Layout.Refresh(Object.Parent);

    protected override void OnDisabled() => Layout.Refresh(Object.Parent);

    void Reshape(Anchor newAnchor, Vector2? newPivot, Vector2 newSize)
    {
        if ((anchor, pivot, ownSize) == (newAnchor, newPivot, newSize))
            return;
        var (before, offset) = (Box, Offset);
        (anchor, pivot, ownSize) = (newAnchor, newPivot, newSize);
        Offset = offset;
        if (IsAttached)
            PassOn(before);
    }

    void PassOn(Box before)
    {
        Carry(before, Box);
        Layout.Refresh(Object.Parent);
    }

    // Children are moved by as much as their anchors, so that what a tween has done to them stays.
    void Carry(Box before, Box now)
    {
        if (before == now)
            return;
        for (var i = 0; i < Object.ChildCount; i++)
            if (Object.Child(i).Get<Panel>() is { } child)
            {
                child.Object.LocalPosition += new Vector3(child.AnchorIn(now) - child.AnchorIn(before), 0);
                child.Carry(child.BoxIn(before), child.BoxIn(now));
            }
        Layout.Refresh(Object);
    }

    Vector2 AnchorIn(Box around) => around.Min + Vector2.Lerp(anchor.Min, anchor.Max, Pivot) * around.Size;

    Vector2 SizeIn(Box around) => ownSize + (anchor.Max - anchor.Min) * around.Size;

    Box BoxIn(Box around) => new(-Pivot * SizeIn(around), (Vector2.One - Pivot) * SizeIn(around));
}
