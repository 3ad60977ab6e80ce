namespace Corvanta.MissionArea;

/// <summary>When a child has long had no bot in view, a hand shows that the area can be dragged, and drags it a little.</summary>
public sealed class ScaffoldingHandler(BackgroundScroller scroller, FUEHand hand) : Component
{
    const float HandWay = 5;
    const float RestAfterHint = 2.5f;

    static readonly Vector2 handStart = new(0.5f, -3.4f);

    float remaining;

    /// <summary>While it holds, no hint draws nearer: a bot is in view, say, or offers its games.</summary>
    public Func<bool>? IsChildBusy { get; set; }

    public bool Pause { get; set; }
    public bool ScaffoldingActive { get; private set; }
    public int TimesScrolledByUser { get; private set; }

    VariableSettings Settings => scroller.VariableSettings;

    float Distance => scroller.Manager.ScreenSegmenter.Width / 4;

    bool MayHint =>
        InputController.InputAvailable
        && !Input.IsPressed
        && !Pause
        && !scroller.Pause
        && IsChildBusy?.Invoke() != true;

    /// <summary>To be started when the intro is over; it never ends.</summary>
    public Story HandleScaffolding()
    {
        remaining = Settings.DelayBeforeScrollHint;
        while (true)
        {
            yield return Wait.Frame;
            remaining = MayHint ? remaining - Clock.Delta : Settings.DelayBeforeScrollHint;
            if (remaining > 0)
                continue;
            ScaffoldingActive = true;
            yield return Wait.For(HandleScrollHint());
            (ScaffoldingActive, remaining) = (false, Settings.DelayBeforeScrollHint);
        }
    }

    /// <summary>The child's own finger ends it at once.</summary>
    public Story HandleScrollHint()
    {
        var direction = GetScrollHintDirection();
        var from = Camera.Main.Object.Position.AsVector2() + handStart;
        Object.Position = new Vector3(from, 0);
        hand.callActionStartDragEvent += DragAlong;
        try
        {
            // The area is dragged along by itself: what lies under the finger must not take it for a tap.
            var shown = hand.Drag(
                this,
                from + new Vector2(HandWay * direction, 0),
                Settings.ScrollHintDuration,
                moved: static _ => { }
            );
            hand.Means(scroller.Manager.aoGradientBottom);
            yield return Wait.Until(() => shown.IsOver || !MayHint);
        }
        finally
        {
            hand.callActionStartDragEvent -= DragAlong;
        }
        if (hand.IsShowing)
            hand.Hide();
        yield return Wait.Seconds(RestAfterHint);

        void DragAlong() =>
            StartRoutine(
                scroller.ScrollToPositionInDuration(
                    scroller.Manager.BasePostion.X + Distance * direction,
                    Settings.ScrollHintDuration,
                    cancelled: () => Input.IsPressed || !InputController.InputAvailable
                )
            );
    }

    /// <summary>Towards what is sought, or else the middle of the area: 1 drags it to the right.</summary>
    public int GetScrollHintDirection()
    {
        var here = Camera.Main.Object.Position.X;
        if (scroller.Sought?.Invoke().OrNone() is { } sought)
            return sought.Object.Position.X > here ? -1 : 1;
        return scroller.Manager.ScreenSegmenter.GetScreenForPosition(here) < 0 ? -1 : 1;
    }

    public float GetScrollHintSpeed(float distance) =>
        MathF.Abs(distance / Settings.ScrollHintDuration) / Settings.MidgroundScrollAmount;

    protected override void OnEnabled() => BackgroundScroller.OnUserScrollCompleted += OnScrollFinished;

    protected override void OnDisabled() => BackgroundScroller.OnUserScrollCompleted -= OnScrollFinished;

    void OnScrollFinished() => TimesScrolledByUser++;
}
