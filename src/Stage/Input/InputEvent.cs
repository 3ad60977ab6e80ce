namespace Corvanta.Stage;

/// <summary>One thing that a hand did. Places are virtual pixels; the mouse is finger 0.</summary>
public abstract record InputEvent;

public abstract record PointerEvent(Vector2 At, int Finger) : InputEvent;

public sealed record PointerDown(Vector2 At, int Finger = 0) : PointerEvent(At, Finger);

/// <summary>Also of a mouse that is not pressed, and beyond the edges of the screen.</summary>
public sealed record PointerMove(Vector2 At, int Finger = 0) : PointerEvent(At, Finger);

public sealed record PointerUp(Vector2 At, int Finger = 0) : PointerEvent(At, Finger)
{
    /// <summary>The machine took the touch away, as for a gesture of its own.</summary>
    public bool IsInterrupted { get; init; }
}

/// <summary>In notches: y away from the hand, x to the right.</summary>
public sealed record WheelTurn(Vector2 Notches) : InputEvent;

public sealed record KeyDown(Key Key, KeyModifiers Modifiers = KeyModifiers.None, bool IsRepeat = false) : InputEvent;

public sealed record KeyUp(Key Key, KeyModifiers Modifiers = KeyModifiers.None) : InputEvent;

/// <summary>What the keyboard's layout made of one or more keys.</summary>
public sealed record TextTyped(string Text) : InputEvent;

public sealed record FocusChange(bool HasFocus) : InputEvent;
