namespace Corvanta.Dovodizudud;

/// <summary>The bounds of every <see cref="InteractableObject"/>.</summary>
public sealed class InputArea : DragBounds
{
    /// <summary>The box, and whether it catches touches itself.</summary>
    public ToggleField<BoxCollider> InteractionCollider { get; init; } = new();

    internal static BoxCollider? Box => Theatre.Keep<State>().Box is { IsDestroyed: false } box ? box : null;

    /// <summary>Without bounds, every point is.</summary>
    public static bool ValidDragArea(Vector3 point) => Box?.Contains(point.AsVector2()) ?? true;

    /// <summary>Without bounds, the origin.</summary>
    public static Vector3 ClosestPoint(Vector3 point) => new(Box?.Closest(point.AsVector2()) ?? default, 0);

    protected override void OnCreated() =>
        Theatre.Keep<State>().Box = InteractionCollider.Value = Fit(
            InteractionCollider.Value,
            InteractionCollider.Toggle
        );

    protected override void OnDestroyed()
    {
        if (Box == InteractionCollider.Value)
            Theatre.Keep<State>().Box = null;
    }

    sealed class State
    {
        public BoxCollider? Box { get; set; }
    }
}
