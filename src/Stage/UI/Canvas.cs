namespace Corvanta.Stage;

/// <summary>
/// What panels, images and controls stand on. Wherever it hangs, all on it is measured in virtual pixels from its
/// centre, y up, and sorts as one: later children in front. It brings its own <see cref="Panel"/>.
/// </summary>
public sealed class Canvas : SortingGroup, ISettling
{
    readonly Vector2 size = Screen.Size;
    readonly bool isInWorld;
    bool isOnScreen = true;

    /// <summary>Covers the screen, over all cameras; among its kind, the higher <see cref="Sortable.Order"/> is in front.</summary>
    public Canvas() { }

    Canvas(Vector2 size) => (this.size, isInWorld, isOnScreen) = (size, true, false);

    /// <summary>
    /// With one, it covers that camera's view and sorts among the scene's pictures. When the camera is gone, it goes on
    /// covering the screen.
    /// </summary>
    public Camera? Camera
    {
        get;
        set
        {
            field = value;
            if (IsAttached)
                Hang();
        }
    }

    /// <summary>Switched off, presses and keys pass it by.</summary>
    public bool TakesInput { get; set; } = true;

    public override bool IsOnScreen => isOnScreen;

    /// <summary>Stands in the scene like any picture, so many pixels large. Its object is scaled down to units.</summary>
    public static Canvas InWorld(float width, float height) => new(new Vector2(width, height));

    /// <summary>The place on a whole-screen canvas of a point of a drawing, which counts pixels from the upper left.</summary>
    public static Vector2 Spot(float x, float y) => new(x - Screen.Width / 2f, Screen.Height / 2f - y);

    void ISettling.Settle() => Hang();

    internal override void OnAttached()
    {
        Object.Add(new Panel(size.X, size.Y));
        Object.Add(new CanvasCaster(this));
        if (isInWorld)
            Object.LocalScale /= new Vector3(Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        Hang();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Settling.Add(this);
        Hang();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Settling.Remove(this);
    }

    void Hang()
    {
        if (isInWorld)
            return;
        // The cameras of a scene that is being built do not run yet.
        if (Camera is { IsDestroyed: false, Enabled: true, Object: { IsOn: true } eye } camera)
            Pin(eye.Position.AsVector2(), eye.Rotation, 2 * camera.Size / Screen.Height, onScreen: false);
        else
            Pin(Screen.Size / 2, Quaternion.Identity, 1, onScreen: true);
    }

    void Pin(Vector2 centre, Quaternion turn, float scale, bool onScreen)
    {
        isOnScreen = onScreen;
        var (position, stretch) = (new Vector3(centre, Object.Position.Z), new Vector3(scale, scale, 1));
        if ((Object.Position, Object.Rotation, Object.Scale) != (position, turn, stretch))
            (Object.Position, Object.Rotation, Object.Scale) = (position, turn, stretch);
    }
}
