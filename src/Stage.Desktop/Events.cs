using static SDL.SDL_EventType;

namespace Corvanta.Stage.Desktop;

/// <summary>Puts SDL's events into the stage's words. Fingers on a touch screen have <see cref="Fingers"/>.</summary>
static class Events
{
    /// <summary>None for what the stage has no word for.</summary>
    /// <param name="density">Real pixels to one of the window's points.</param>
    public static InputEvent? Translate(SDL_Event news, ScreenFit fit, float density)
    {
        return news.Type switch
        {
            SDL_EVENT_MOUSE_MOTION => new PointerMove(At(news.motion.x, news.motion.y)),
            SDL_EVENT_MOUSE_BUTTON_DOWN when IsMain(news.button) => new PointerDown(At(news.button.x, news.button.y)),
            SDL_EVENT_MOUSE_BUTTON_UP when IsMain(news.button) => new PointerUp(At(news.button.x, news.button.y)),
            SDL_EVENT_MOUSE_WHEEL => new WheelTurn(new Vector2(news.wheel.x, news.wheel.y)),
            SDL_EVENT_KEY_DOWN when KeyOf((uint)news.key.key) is { } key => new KeyDown(
                key,
                Modifiers(news.key.mod),
                news.key.repeat
            ),
            SDL_EVENT_KEY_UP when KeyOf((uint)news.key.key) is { } key => new KeyUp(key, Modifiers(news.key.mod)),
            SDL_EVENT_TEXT_INPUT => new TextTyped(news.text.GetText() ?? ""),
            SDL_EVENT_WINDOW_FOCUS_GAINED => new FocusChange(true),
            SDL_EVENT_WINDOW_FOCUS_LOST => new FocusChange(false),
            _ => null,
        };

        Vector2 At(float x, float y) => fit.ToScreen(new Vector2(x, y) * density);
    }

    /// <summary>Of a pointer's event. A press tells it at the same place as a move.</summary>
    public static bool IsPen(SDL_Event news) => news.motion.which == SDL_PEN_MOUSEID;

    static bool IsMain(SDL_MouseButtonEvent press) => press.Button == SDLButton.SDL_BUTTON_LEFT;

    static KeyModifiers Modifiers(SDL_Keymod held) =>
        ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? KeyModifiers.Shift : 0)
        | ((held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 ? KeyModifiers.Control : 0)
        | ((held & SDL_Keymod.SDL_KMOD_ALT) != 0 ? KeyModifiers.Alt : 0);

    static Key? KeyOf(uint code) =>
        code switch
        {
            >= SDLK_A and <= SDLK_Z => Key.A + (int)(code - SDLK_A),
            >= SDLK_0 and <= SDLK_9 => Key.Digit0 + (int)(code - SDLK_0),
            >= SDLK_F1 and <= SDLK_F12 => Key.F1 + (int)(code - SDLK_F1),
            SDLK_ESCAPE or SDLK_AC_BACK => Key.Escape,
            SDLK_RETURN or SDLK_KP_ENTER => Key.Enter,
            SDLK_TAB => Key.Tab,
            SDLK_SPACE => Key.Space,
            SDLK_BACKSPACE => Key.Backspace,
            SDLK_DELETE => Key.Delete,
            SDLK_INSERT => Key.Insert,
            SDLK_LEFT => Key.Left,
            SDLK_RIGHT => Key.Right,
            SDLK_UP => Key.Up,
            SDLK_DOWN => Key.Down,
            SDLK_HOME => Key.Home,
            SDLK_END => Key.End,
            SDLK_PAGEUP => Key.PageUp,
            SDLK_PAGEDOWN => Key.PageDown,
            SDLK_LSHIFT or SDLK_RSHIFT => Key.Shift,
            SDLK_LCTRL or SDLK_RCTRL => Key.Control,
            SDLK_LALT or SDLK_RALT => Key.Alt,
            _ => null,
        };
}
