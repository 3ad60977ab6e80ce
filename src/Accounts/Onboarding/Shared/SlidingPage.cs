namespace Corvanta.Accounts;

/// <summary>A page as large as the screen, which slides in like scenery and is switched off while it is away.</summary>
public sealed class SlidingPage(Vector2 wings) : Component
{
    public const float Seconds = .55f;

    Tween? slide;

    public static Vector2 Left => new(-Screen.Width, 0);
    public static Vector2 Right => new(Screen.Width, 0);
    public static Vector2 Above => new(0, Screen.Height);

    /// <summary>It stands on the screen, or is on its way there.</summary>
    public bool IsIn { get; private set; }

    /// <summary>Puts an empty one on a canvas or on another page, away in the wings.</summary>
    public static SlidingPage Put(IPlaced parent, string name, Vector2 wings)
    {
        var page = parent.Put(name, Panel.Whole(), new SlidingPage(wings), wings);
        page.Object.IsOn = false;
        return page;
    }

    public Tween TransitIn()
    {
        (IsIn, Object.IsOn) = (true, true);
        // Scenery that overshot sideways would bare the edge of the screen.
        return Slide(Vector2.Zero, wings == Above ? Ease.OutBack : Ease.OutCubic);
    }

    /// <summary>Back to where it came from, unless told.</summary>
    public Tween TransitOut(Vector2? to = null)
    {
        IsIn = false;
        if (Control.Focused?.Object.IsWithin(Object) == true)
            Control.Focused.Unfocus();
        return Slide(to ?? wings, Ease.InOutSine).Then(Hide);
    }

    /// <summary>On the screen at once.</summary>
    public void Show() => Place(isIn: true);

    /// <summary>Away at once.</summary>
    public void Hide() => Place(isIn: false);

    void Place(bool isIn)
    {
        slide?.Kill();
        (IsIn, Object.IsOn, this.Panel().Offset) = (isIn, isIn, isIn ? Vector2.Zero : wings);
    }

    Tween Slide(Vector2 to, Ease ease)
    {
        slide?.Kill();
        return slide = this.Panel().SlideTo(to, Seconds).Eased(ease);
    }
}
