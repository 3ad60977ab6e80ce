namespace Corvanta.Stage;

/// <summary>Knows which control hears the keyboard. Keys reach only what a finger could: nothing under a modal sheet.</summary>
sealed class FocusDesk
{
    // Made first, so that pointers have had their turn before the keys.
    readonly InputDesk input = Input.Desk;
    long givenAt = -1;

    public FocusDesk() => Theatre.Current.On(FrameStage.Pointer, Deliver);

    public Roster<Control> Controls { get; } = new();

    public Control? Holder { get; private set; }

    /// <summary>How often the focus was given, also to the one that had it.</summary>
    public int Turns { get; private set; }

    public void Give(Control? control, bool marked = false)
    {
        var before = Holder;
        (Holder, givenAt, Turns) = (control, Clock.Frame, Turns + 1);
        if (before != control)
            before?.TakeFocus(false, false);
        // Whoever heard of that may have handed it on.
        if (Holder == control)
            control?.TakeFocus(true, marked);
    }

    /// <summary>To the next control as one reads, or the one before, and round at the ends.</summary>
    public void Move(bool backwards = false)
    {
        var from = Holder;
        // The end of an edit may show the next field, or switch a button on.
        Give(null);
        if (Holder != null)
            return;
        var open = new List<Control>();
        foreach (var control in Controls)
            if (control == from || (control.Interactable && CanReach(control)))
                open.Add(control);
        var order = ReadingOrder.Of(open);
        if (backwards)
            order.Reverse();
        if (order.Count == 0)
            return;
        var next = order[(order.IndexOf(from!) + 1) % order.Count];
        ScrollerOf(next.Object)?.Reveal(next.Object);
        next.Enter();
    }

    internal static ScrollView? ScrollerOf(StageObject member) => member.Parent?.GetInParents<ScrollView>();

    void Deliver()
    {
        if (Holder != null && ((Input.PressBegan && givenAt != Clock.Frame && !IsPressOnHolder()) || IsCovered(Holder)))
            Give(null);
        foreach (var news in input.Keyboard.Typing)
            if (news is KeyDown { Key: Key.Tab, Modifiers: KeyModifiers.None or KeyModifiers.Shift } tab)
                Move(backwards: tab.Modifiers == KeyModifiers.Shift);
            else if (Holder is { } holder && CanReach(holder))
                Guard.Run(holder.Hear, news, holder);
        if (Input.BackPressed)
            Escape();
    }

    void Escape()
    {
        foreach (var control in Controls)
            if (control is Button { TakesEscape: true, Interactable: true } button && CanReach(button))
            {
                input.Keyboard.Pressed.Remove(Key.Escape);
                button.Use();
                return;
            }
    }

    bool IsPressOnHolder() => Picking.Front(Input.Position)?.Object.IsWithin(Holder!.Object) == true;

    // One that is still on its way onto the screen keeps the focus.
    static bool IsCovered(Control control) =>
        Picking.Front(Sight.PointOf(control.Object, control.Reach?.Centre ?? default)) is { Object: var front }
        && !front.IsWithin(control.Object)
        && DrawOrder.Compare(front, control.Object) > 0
        && !CanReach(control);

    static bool CanReach(Control control) =>
        IsOpen(control.Object)
        || (ScrollerOf(control.Object) is { } scroller && scroller.Hides(control.Object) && IsOpen(scroller.Object));

    static bool IsOpen(StageObject target) =>
        Sight.Reach(target) != null
        || (target.Get<Panel>() is { } panel && Sight.Touches(panel.OnScreen.Centre, target));
}
