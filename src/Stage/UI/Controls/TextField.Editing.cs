/*
 * Turns presses, drags and keys into edits of the shared draft, then has Show lay out the result.
 * Hear takes the keyboard's events: Write puts in text, Strike handles the other keys, and
 * listeners are told after Show. OnPressed and FollowDrag find the caret's place through
 * IndexUnder and IndexAt. These measure the characters of the lettering, as GoalOf does, so Show
 * must follow a change of the draft before the next event is read.
 */
namespace Corvanta.Stage;

// What pointer and keys do to it.
public sealed partial class TextField : IDragBegun, IDragEnded
{
    const float SecondsBetweenClicks = 0.45f;

    (double Time, Vector2 At, int Count) clicks;
    Pointer? dragging;

    void IDragBegun.OnDragBegun(Pointer pointer) => dragging = pointer;

    void IDragEnded.OnDragEnded(Pointer pointer)
    {
        // Takes in how far the pointer went since the last Update, while it is still known.
        FollowDrag();
        dragging = null;
    }

    internal override void Hear(InputEvent news)
    {
        var before = Text;
        if (news is TextTyped typed)
            Write(typed.Text);
        // With Alt, a key is on its way to becoming a letter.
        else if (news is KeyDown down && !down.Modifiers.HasFlag(KeyModifiers.Alt))
            Strike(down, down.Modifiers.HasFlag(KeyModifiers.Control), down.Modifiers.HasFlag(KeyModifiers.Shift));
        Show();
        if (Text != before)
        {
            Used.Run(this);
            Guard.Raise(Changed, Text, this);
        }
        // Comes after Changed, so that listeners hear of the text before it is submitted. A held
        // Enter submits only once.
        if (news is KeyDown { Key: Key.Enter, IsRepeat: false } && !IsMultiline)
            Submit();
    }

    private protected override void OnPressed(Pointer pointer)
    {
        var isRepeat =
            Clock.UnscaledTime - clicks.Time < SecondsBetweenClicks
            && Vector2.Distance(clicks.At, pointer.Position) < Pointer.DragThreshold;
        // Presses on one spot at 10.0, 10.3 and 10.6 seconds count 1, 2, 3: caret, word,
        // everything. In a secret the second already selects everything, so no word's bounds show.
        clicks = (Clock.UnscaledTime, pointer.Position, isRepeat ? clicks.Count + 1 : 1);
        draft.MoveTo(IndexUnder(pointer), selects: Input.IsHeld(Key.Shift));
        if (clicks.Count > (IsSecret ? 1 : 2))
            draft.SelectAll();
        else if (clicks.Count == 2)
            draft.SelectWord();
        Show();
    }

    void FollowDrag()
    {
        // Without a new place there is no Show, which would restart the caret's blinking.
        if (dragging == null || !HasFocus || IndexUnder(dragging) == draft.Caret)
            return;
        draft.MoveTo(IndexUnder(dragging), selects: true);
        Show();
    }

    void Strike(KeyDown down, bool control, bool shift)
    {
        switch (down.Key)
        {
            case Key.A when control:
                draft.SelectAll();
                break;
            case Key.C or Key.X when control && !IsSecret && Selection != "":
                Input.Clipboard.Text = Selection;
                if (down.Key == Key.X)
                    draft.Replace("", Limit);
                break;
            case Key.V when control:
            case Key.Insert when shift:
                Write(Input.Clipboard.Text);
                break;
            case Key.Enter when IsMultiline:
                Write("\n");
                break;
            case Key.Backspace or Key.Delete:
                // With nothing selected, the neighbouring character, or with Control the word, is
                // selected first, so one Replace serves both cases.
                if (Selection == "")
                    draft.MoveTo(Beside(backwards: down.Key == Key.Backspace, control), selects: true);
                draft.Replace("", Limit);
                break;
            // Must stand before the general case: a plain arrow drops the selection at its edge
            // instead of moving on from the caret.
            case Key.Left or Key.Right when Selection != "" && !shift && !control:
                draft.MoveTo(down.Key == Key.Left ? draft.Start : draft.End);
                break;
            case var key when GoalOf(key, control) is { } index:
                draft.MoveTo(index, shift);
                break;
        }
    }

    void Write(string text)
    {
        // If nothing is left after cleaning, the selection stays as it was.
        if (Cleaned(text) is not "" and var accepted)
            draft.Replace(accepted, Limit);
    }

    void Submit()
    {
        var desk = Theatre.Keep<FocusDesk>();
        // HasFocus alone would not reveal a listener that gave the focus to this same field again.
        var turns = desk.Turns;
        Guard.Raise(Submitted, Text, this);
        if (HasFocus && desk.Turns == turns)
            desk.Move();
    }

    int? GoalOf(Key key, bool control)
    {
        var here = Lettering.Characters[draft.Caret].Box;
        var (left, height, far) = (here.Min.X, here.Centre.Y, Lettering.Size * Limit);
        return key switch
        {
            Key.Left or Key.Right => Beside(backwards: key == Key.Left, control),
            Key.Home => control ? 0 : IndexAt(new Vector2(-far, height)),
            Key.End => control ? Text.Length : IndexAt(new Vector2(far, height)),
            Key.Up => IndexAt(new Vector2(left, height + here.Height)),
            Key.Down => IndexAt(new Vector2(left, height - here.Height)),
            _ => null,
        };
    }

    // Where the words of a secret end is part of the secret.
    int Beside(bool backwards, bool byWord) =>
        !byWord ? (backwards ? draft.Before(draft.Caret) : draft.After(draft.Caret))
        : IsSecret ? (backwards ? 0 : Text.Length)
        : backwards ? draft.WordBefore(draft.Caret)
        : draft.WordAfter(draft.Caret);

    int IndexUnder(Pointer pointer) =>
        Lettering.Panel().ToLocal(pointer.Position) is { } at ? IndexAt(at) : draft.Caret;

    // The nearest place for the caret in the nearest line.
    int IndexAt(Vector2 point)
    {
        var characters = Lettering.Characters;
        var above = (characters[0].Box.Max.Y - point.Y) / characters[0].Box.Height / Lettering.LineSpacing;
        var line = Math.Clamp((int)above, 0, Lettering.LineCount - 1);
        var nearest = 0;
        // Stops at the first character whose middle lies right of the point; failing that, the
        // line's last one remains.
        for (var i = 0; i < characters.Length && characters[i].Line <= line; i++)
            if (characters[i].Line == line && point.X < characters[nearest = i].Box.Centre.X)
                break;
        return nearest;
    }
}
