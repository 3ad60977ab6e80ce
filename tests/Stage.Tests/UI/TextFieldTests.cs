/*
 * Checks how a text field takes keys, mouse, clipboard and focus. Most tests write a script for
 * form.Keys, in which quoted text is typed, ^ holds Ctrl and + holds Shift, and then compare the
 * field's text, selection or events. Several of them hang on how focus arrived: Tab selects the
 * whole text, while Focus() leaves a plain text as it is and has a secret one replaced.
 */
using static Corvanta.Stage.Tests.Form;

namespace Corvanta.Stage.Tests;

public sealed class TextFieldTests
{
    [Theory]
    [InlineData("'x'", "x")]
    [InlineData("Right '!' Home Delete", "anna Berg!")]
    [InlineData("End ^Left Backspace '-'", "Hanna-Berg")]
    [InlineData("End ^Backspace", "Hanna ")]
    [InlineData("Home ^+Right ^X End ^V", " BergHanna")]
    [InlineData("End +Left +Left ^C Left ^V ^V", "Hanna Bergrgrg")]
    [InlineData("End '123456789' Home 'x'", "Hanna Berg12345")]
    [InlineData("End 'e\u0301😀' Backspace Left 'x' Delete", "Hanna Bergx")]
    [InlineData("End ^A 'a\tb\r\n' End Delete Home Backspace", "ab")]
    public void Keys_edit_it(string keys, string expected)
    {
        // Tab selects all, so a bare 'x' replaces the name. With the limit of 15, only 12345 of
        // the nine digits fit behind the ten letters, and the later x is refused. The accented e
        // is two chars but one step for Left and Delete, so the x typed before it is what remains.
        using var form = new Form();
        var field = form.Put(new TextField(40) { Text = "Hanna Berg", Limit = 15 });

        form.Keys($"Tab {keys}");

        Assert.Equal(expected, field.Text);
    }

    [Fact]
    public void The_mouse_selects_by_drag_double_click_and_shift()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40) { Text = "one two three" });
        // Gives the point at the left edge of a character, so a drag from 1 to 6 takes characters
        // 1 to 5, "ne tw".
        Vector2 Before(int index) => At(field.Lettering.Characters[index].Origin.X);

        form.Finger.Drag(Before(1), Before(6));
        Assert.Equal("ne tw", field.Selection);

        form.Finger.Tap(Before(5));
        form.Finger.Tap(Before(5));
        Assert.Equal("two", field.Selection);

        // Shift is fed as held down and never released, and the step lets it take effect before
        // the tap. The selection then grows from the start of "two" to the end of the text.
        Input.Feed(new KeyDown(Key.Shift));
        form.Show.Step();
        form.Finger.Tap(At(190));
        Assert.Equal("two three", field.Selection);
    }

    [Fact]
    public void Focused_by_code_it_keeps_what_is_written()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40) { Text = "hanna@post" });

        field.Focus();
        form.Keys("'.org'");

        Assert.Equal("hanna@post.org", field.Text);
    }

    [Fact]
    public void A_secret_is_neither_shown_nor_copied()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40) { IsSecret = true });

        // Cutting must leave the text in place, and the tag must count as four plain characters,
        // hence four dots.
        form.Keys("Tab '<b>s' ^A ^C ^X");

        Assert.Equal(("<b>s", "•••• ", ""), (field.Text, field.Lettering.Plain, Input.Clipboard.Text));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_caret_stays_in_sight_in_a_long_text(bool multiline)
    {
        using var form = new Form();
        var field = form.Put(new TextField(36) { IsMultiline = multiline });
        Input.Clipboard.Text = string.Join(' ', Enumerable.Repeat("word", 40));

        foreach (var keys in (string[])["Tab ^V", "^Home", "Down Down End", "^End ^A Delete"])
        {
            form.Keys(keys);
            Assert.True(field.Panel().OnScreen.Contains(field.Caret.Panel().OnScreen.Centre), keys);
        }
        // With the text deleted, the lettering has to scroll back to its start, or the next words
        // would begin out of sight.
        Assert.Equal(Vector2.Zero, field.Lettering.Panel().Offset);
    }

    [Fact]
    public void Enter_submits_and_goes_on_to_what_that_has_opened_and_a_press_elsewhere_ends_the_edit()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40), 0, 200);
        var next = form.Button("next");
        next.Interactable = false;
        field.Submitted += text => form.Heard.Add($"submitted {text}");
        field.EditEnded += text => form.Heard.Add($"ended {text}");
        // The button can take focus only once the edit has ended, so Enter has to look for the
        // next stop after raising EditEnded, not before.
        field.EditEnded += _ => next.Interactable = true;

        form.Keys("Tab 'a' Enter");
        Assert.True(next.HasFocus);
        // Going back by Tab selects the old "a", so "b" replaces it. The tap elsewhere then ends
        // the edit without submitting.
        form.Keys("+Tab 'b'");
        form.Finger.Tap(At(800));

        Assert.Equal(["submitted a", "ended a", "ended b"], form.Heard);
    }

    [Fact]
    public void A_secret_that_is_asked_for_again_is_typed_anew()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40) { IsSecret = true, Text = "wrong" }, 0, 200);

        field.Focus();
        form.Keys("'right'");

        Assert.Equal("right", field.Text);
    }

    [Fact]
    public void Who_is_asked_once_more_by_the_same_field_can_type_on()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40), 0, 200);
        form.Button("next");
        // The handler takes the focus back while Enter is still being dealt with. Moving on to the
        // button afterwards would lose the 'b'.
        field.Submitted += _ =>
        {
            field.Text = "";
            field.Focus();
        };

        form.Keys("Tab 'a' Enter 'b'");

        Assert.Equal("b", field.Text);
    }
}
