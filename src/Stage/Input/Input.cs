namespace Corvanta.Stage;

/// <summary>
/// What hands are doing in this frame, for whoever asks. Objects that want to be told implement
/// <see cref="IPressed"/> and its kin. The mouse is a touch, and the first touch is the mouse.
/// </summary>
public static class Input
{
    /// <summary>
    /// The finger of somebody who shows a child how: it presses and drags like any other, and is never among the
    /// <see cref="Touches"/>, nor the <see cref="Main"/> one.
    /// </summary>
    public const int HelpingFinger = -1;

    /// <summary>The window lost the focus, which releases all touches and keys, or has it again.</summary>
    public static event Action<bool> FocusChanged
    {
        add => Desk.FocusChanged += value;
        remove => Desk.FocusChanged -= value;
    }

    /// <summary>The window, or whoever stands in for it.</summary>
    public static IInputSource? Source
    {
        get => Desk.Source;
        set => Desk.Source = value;
    }

    public static IClipboard Clipboard
    {
        get => Desk.Clipboard;
        set => Desk.Clipboard = value;
    }

    /// <summary>The oldest first, with those that ended in this frame.</summary>
    public static IReadOnlyList<Touch> Touches => Desk.Touches;

    /// <summary>A finger is carrying something, or drawing on it.</summary>
    public static bool IsDragging => Desk.Usher.IsDragging;

    /// <summary>
    /// The main press, for whoever asks about taps: the finger that plays, until it is lifted or rests while another one does.
    /// Others beside it are only among <see cref="Touches"/>, and told to what they touch. Who follows a stroke holds on to
    /// its finger: <see cref="Follow"/>.
    /// </summary>
    public static Touch? Main => Desk.Main;

    /// <summary>That of the <see cref="HelpingFinger"/>, while it is down.</summary>
    public static Touch? Help => Desk.Help;

    /// <summary>Where the mouse or the first touch is, or last was, in virtual pixels.</summary>
    public static Vector2 Position => Desk.Position;

    /// <summary><see cref="Position"/> through the main camera.</summary>
    public static Vector2 InWorld => Camera.Main.ToWorld(Position);

    /// <summary>The main press, that of the mouse or the first touch, began in this frame.</summary>
    public static bool PressBegan => Desk.Main is { Phase: TouchPhase.Began };

    /// <summary>The main press lasts: from the frame in which it began to the one before its end, or until it rests.</summary>
    public static bool IsPressed => Desk.IsPressed;

    /// <summary>So many main presses have begun by now. What two moments share belongs to one deed of the child.</summary>
    public static int Presses => Desk.Presses;

    /// <summary>The last main press has met nobody who had more to answer than a few sparks.</summary>
    public static bool IsUnanswered => Theatre.Keep<Sparks>().LastPress == Presses;

    /// <summary>The main press ended in this frame.</summary>
    public static bool PressEnded => Desk.Main is { Phase: TouchPhase.Ended };

    /// <summary>The back key, which is Escape, went down in this frame.</summary>
    public static bool BackPressed => WasPressed(Key.Escape);

    /// <inheritdoc cref="WheelTurn"/>
    public static Vector2 Wheel => Desk.Wheel;

    public static bool HasFocus => Desk.HasFocus;

    /// <summary>For text fields alone: each <see cref="KeyDown"/> and <see cref="TextTyped"/> of this frame, in order.</summary>
    internal static IReadOnlyList<InputEvent> Typing => Desk.Keyboard.Typing;

    internal static InputDesk Desk => Theatre.Keep<InputDesk>();

    /// <summary>
    /// For whoever follows a stroke: the finger that began it, unless another is nearer by so much. One that lies where it came
    /// down gives way to one that goes on; one that has only rested to any within reach, and to the helping one.
    /// </summary>
    public static Touch? Follow(Touch? leader, Func<Vector2, float> distance, float reach)
    {
        return Touches
                .Where(touch => !touch.HasOnlyRested || touch == leader && Help == null)
                .MinBy(touch => distance(touch.Path[0]) - reach * Lead(touch))
            ?? Help;

        int Lead(Touch touch) =>
            touch.HasLeft ? 2 + (touch == leader ? 1 : 0)
            : touch != leader ? 0
            : touch.HasOnlyRested ? -1
            : 1;
    }

    /// <summary>Adds an event as if it came from the source.</summary>
    public static void Feed(InputEvent news) => Desk.Fed.Add(news);

    /// <summary>In this frame; repeats do not count. Letters are asked of <see cref="DevKeys"/>.</summary>
    public static bool WasPressed(Key key) => Desk.Keyboard.Pressed.Contains(NoLetter(key));

    /// <inheritdoc cref="WasPressed"/>
    public static bool WasReleased(Key key) => Desk.Keyboard.Released.Contains(NoLetter(key));

    public static bool IsHeld(Key key) => Desk.Keyboard.Held.Contains(NoLetter(key));

    static Key NoLetter(Key key) =>
        key is >= Key.A and <= Key.Z ? throw new ArgumentException($"Ask DevKeys for the letter {key}.") : key;
}
