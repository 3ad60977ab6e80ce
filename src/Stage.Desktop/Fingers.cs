using static SDL.SDL_EventType;

namespace Corvanta.Stage.Desktop;

/// <summary>The fingers on a touch screen. A single one is the mouse, as far as the stage knows.</summary>
sealed class Fingers
{
    const ulong Mouse = ulong.MaxValue;

    readonly FingerNumbers numbers = new();

    /// <summary>None for what no finger on a screen has done.</summary>
    public InputEvent? Translate(SDL_TouchFingerEvent news, ScreenFit fit)
    {
        if (SDL_GetTouchDeviceType(news.touchID) != SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT)
            return null;
        var name = (ulong)news.fingerID;
        var at = fit.ToScreen(new Vector2(news.x * fit.Width, news.y * fit.Height));
        return news.type switch
        {
            SDL_EVENT_FINGER_DOWN => new PointerDown(at, numbers.Press(name)),
            SDL_EVENT_FINGER_MOTION when numbers.Of(name) is { } moved => new PointerMove(at, moved),
            SDL_EVENT_FINGER_UP when numbers.Lift(name) is { } lifted => new PointerUp(at, lifted),
            SDL_EVENT_FINGER_CANCELED when numbers.Lift(name) is { } lost => new PointerUp(at, lost)
            {
                IsInterrupted = true,
            },
            _ => null,
        };
    }

    /// <summary>Holds the real mouse back while a finger stands for it.</summary>
    public InputEvent? Sift(InputEvent? news)
    {
        if (news is FocusChange)
            numbers.LiftAll();
        var mayPass = news switch
        {
            PointerDown => numbers.Press(Mouse) == 0,
            PointerUp => numbers.Lift(Mouse) == 0,
            PointerMove => numbers.IsFree(0) || numbers.Of(Mouse) == 0,
            _ => true,
        };
        return mayPass ? news : null;
    }

    /// <summary>A pen is the mouse, too, unless the hand that holds it lies on the screen: then it is one more finger.</summary>
    public InputEvent? Follow(PointerEvent pen)
    {
        var number = pen is PointerDown ? numbers.Press(Mouse) : numbers.Of(Mouse);
        if (pen is PointerUp)
            numbers.Lift(Mouse);
        return number != null || numbers.IsFree(0) ? pen with { Finger = number ?? 0 } : null;
    }
}
