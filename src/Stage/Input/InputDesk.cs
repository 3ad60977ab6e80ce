namespace Corvanta.Stage;

/// <summary>Turns the queue of events into the state of one frame. What does not fit into it waits for the next.</summary>
sealed class InputDesk
{
    InputEvent? waiting;

    public InputDesk()
    {
        Usher = new Usher(this);
        Theatre.Current.On(FrameStage.Input, Read);
        Theatre.Current.On(FrameStage.Pointer, Usher.Deliver);
    }

    public event Action<bool>? FocusChanged;

    public IInputSource? Source { get; set; }
    public InputQueue Fed { get; } = new();
    public IClipboard Clipboard { get; set; } = new OwnClipboard();
    public List<Touch> Touches { get; } = [];

    /// <summary>Of <see cref="Input.HelpingFinger"/>.</summary>
    public Touch? Help { get; private set; }

    public Usher Usher { get; }
    public Keyboard Keyboard { get; } = new();
    public Vector2 Wheel { get; private set; }
    public bool HasFocus { get; private set; } = true;

    /// <summary>Where finger 0 is or last was; none before it has shown itself.</summary>
    public Vector2? Mouse { get; private set; }

    public Vector2 Position { get; private set; }

    public int Presses { get; private set; }

    /// <summary>It goes on until it is lifted or rests. Then whoever comes down next takes its place, or moves on.</summary>
    public Touch? Main { get; private set; }

    public bool IsPressed => IsPlayed && Main!.Phase != TouchPhase.Ended;

    // A hand that only rests on the screen leaves the play to the other one. Who carries something may stop and think.
    bool IsPlayed => Main is { IsResting: false } || Main is { HasOnlyRested: false } && Usher.Drags(Main);

    void Read()
    {
        Touches.RemoveAll(static touch => touch.Phase == TouchPhase.Ended);
        if (Main is { Phase: TouchPhase.Ended })
            Main = null;
        if (Help is { Phase: TouchPhase.Ended })
            Help = null;
        Touches.ForEach(static touch => touch.Rest());
        Help?.Rest();
        Keyboard.BeginFrame();
        Wheel = default;
        while ((waiting ??= Fed.Next() ?? Source?.Next()) is { } news && !MustWait(news))
        {
            waiting = null;
            Take(news);
        }
        Position = Main?.Position ?? Position;
        Theatre.Keep<Burst>().Watch();
    }

    // A touch has one phase a frame. And pointer events come before updates: they must not overtake what was typed.
    bool MustWait(InputEvent news) =>
        news switch
        {
            PointerEvent pointer when TouchOf(pointer.Finger) is { Phase: TouchPhase.Began or TouchPhase.Ended } =>
                true,
            PointerDown { Finger: >= 0 } when Main is { Phase: TouchPhase.Ended } => true,
            PointerDown or PointerUp => Keyboard.Typing.Count > 0,
            FocusChange => Touches.Exists(static touch => touch.Phase == TouchPhase.Began),
            _ => false,
        };

    void Take(InputEvent news)
    {
        switch (news)
        {
            case PointerEvent pointer:
                Follow(pointer);
                break;
            case WheelTurn turn:
                Wheel += turn.Notches;
                break;
            case KeyDown down:
                Keyboard.Press(down);
                break;
            case KeyUp up:
                Keyboard.Release(up.Key);
                break;
            case TextTyped:
                Keyboard.Typing.Add(news);
                break;
            case FocusChange change when change.HasFocus != HasFocus:
                ChangeFocus(change.HasFocus);
                break;
        }
    }

    void Follow(PointerEvent news)
    {
        if (news.Finger == 0)
            Mouse = news.At;
        switch (news, TouchOf(news.Finger))
        {
            case (PointerDown { Finger: Input.HelpingFinger }, null):
                Help = new Touch(news.Finger, news.At);
                break;
            case (PointerDown, null):
                Touches.Add(new Touch(news.Finger, news.At));
                if (!IsPlayed)
                    (Main, Presses) = (Touches[^1], Presses + 1);
                break;
            case (PointerDown, { } stale):
                // Its release got lost: it ends now, and the new press comes in the next frame.
                stale.End(interrupted: true);
                waiting = news;
                break;
            case (PointerMove { Finger: 0 }, null):
                Position = news.At;
                break;
            case (PointerMove, { } touch):
                touch.MoveTo(news.At);
                // It had stopped in the middle of its way, or only now it shows which of two hands rests.
                if (!IsPlayed && touch is { Finger: >= 0, StillFor: 0 } && (Main != null || touch.HasLeft))
                    Main = touch;
                break;
            case (PointerUp up, { } touch):
                touch.MoveTo(news.At);
                touch.End(up.IsInterrupted);
                break;
        }
    }

    void ChangeFocus(bool hasFocus)
    {
        HasFocus = hasFocus;
        if (!hasFocus)
        {
            foreach (var touch in Touches)
                if (touch.Phase != TouchPhase.Ended)
                    touch.End(interrupted: true);
            if (Help is { Phase: not TouchPhase.Ended })
                Help.End(interrupted: true);
            Keyboard.ReleaseAll();
        }
        Guard.Raise(FocusChanged, hasFocus);
    }

    Touch? TouchOf(int finger)
    {
        if (finger == Input.HelpingFinger)
            return Help;
        foreach (var touch in Touches)
            if (touch.Finger == finger)
                return touch;
        return null;
    }
}
