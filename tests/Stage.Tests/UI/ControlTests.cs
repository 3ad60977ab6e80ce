using static Corvanta.Stage.Tests.Form;

namespace Corvanta.Stage.Tests;

public sealed class ControlTests
{
    [Fact]
    public void A_button_gives_under_the_finger_and_clicks_even_at_its_edge_in_a_pause()
    {
        using var form = new Form();
        var button = form.Button("first");
        button.Clicked.Add(() => form.Heard.Add("second"));
        var click = button.Click();
        Clock.Scale = 0;

        form.Finger.Press(At(199));
        form.Show.Play(0.5f);
        Assert.True(button.IsPressed && button.Object.LocalScale.X < 0.97f && !click.IsOver);

        form.Finger.Release();
        form.Show.Play(1);
        Assert.Equal(["first", "second"], form.Heard);
        Assert.True(click.IsOver && !button.IsPressed);
        Assert.Equal(Vector3.One, button.Object.LocalScale);
    }

    [Fact]
    public void A_button_is_silent_when_left_switched_off_or_drummed_on_after_a_click()
    {
        using var form = new Form();
        var button = form.Button("click");

        form.Finger.Drag(button, At(600));
        form.Keys("Space Enter");
        form.Finger.Press(button);
        button.Interactable = false;
        Assert.False(button.IsPressed);
        form.Finger.Release();
        form.Keys("Tab Enter");

        Assert.Empty(form.Heard);
    }

    [Theory]
    [InlineData(2, 6, false, 1)]
    [InlineData(2, 20, false, 2)]
    [InlineData(20, 6, false, 3)]
    [InlineData(3, 6, true, 3)]
    public void A_second_tap_belongs_to_the_first_but_who_taps_on_gets_on(int taps, int rest, bool isTyped, int clicks)
    {
        using var form = new Form();
        form.Button("ok").IsTyped = isTyped;
        var list = form.Put(new DropDown(["2", "3", "4"], (row, _) => new StageObject("mark", row)), y: 200);
        form.Show.Step();

        Tap(At(0), taps);
        form.Show.Play(1);
        Tap(At(0, 200), 2);

        Assert.Equal((clicks, rest < 20), (form.Heard.Count, list.IsOpen));

        void Tap(Vector2 at, int times)
        {
            for (var tap = 0; tap < times; tap++)
            {
                form.Finger.Tap(at);
                form.Show.Step(rest);
            }
        }
    }

    [Fact]
    public void One_hand_that_taps_twice_and_holds_on_takes_no_tap_from_the_other()
    {
        using var form = new Form();
        form.Button("ok");
        form.Show.Step();
        form.Finger.Tap(At(600));
        form.Finger.Press(At(600));

        new Finger(form.Show, 1).Tap(At(0));

        Assert.Equal(["ok"], form.Heard);
    }

    // Each finger comes down and leaves by turns, the last one on the other key; a dot is a second and a half.
    [Theory]
    [InlineData("0101", "7")]
    [InlineData("0110", "7")]
    [InlineData("012210", "7")]
    [InlineData("011110", "7")]
    [InlineData("010010", "7")]
    [InlineData("0000", "77")]
    [InlineData("0303", "78")]
    [InlineData("0.0", "7")]
    [InlineData("0.11110", "77")]
    [InlineData("3.00003", "778")]
    public void Fingers_that_lie_on_a_button_together_are_one_click(string turns, string typed)
    {
        using var form = new Form();
        form.Button("7").IsTyped = true;
        form.Button("8", 600).IsTyped = true;
        form.Show.Step();
        HashSet<char> down = [];
        var fingers = "0123".ToDictionary(each => each, each => new Finger(form.Show, each - '0'));

        foreach (var turn in turns)
            if (turn == '.')
                form.Show.Play(1.5f);
            else if (down.Remove(turn))
                fingers[turn].Release();
            else if (down.Add(turn))
                fingers[turn].Press(At(turn == '3' ? 600 : 20 * (turn - '0')));

        Assert.Equal(typed, string.Concat(form.Heard));
    }

    [Fact]
    public void Tab_goes_as_one_reads_and_shows_where_it_is()
    {
        using var form = new Form();
        form.Button("c", -300, -200);
        form.Button("b", 300, 220);
        form.Button("off", 0, 0).Interactable = false;
        var first = form.Button("a", -300, 200);
        first.FocusMark = new StageObject("mark", first.Object);
        Assert.False(first.FocusMark.IsOn);

        form.Keys("Tab Enter Tab Space Tab Enter Tab Enter +Tab Enter Tab");

        Assert.Equal(["a", "b", "c", "a", "c"], form.Heard);
        Assert.True(first.FocusMark.IsOn);
    }

    [Fact]
    public void Rows_beside_something_tall_are_read_one_after_the_other()
    {
        using var form = new Form();
        form.Button("tall", 600, 210).Panel().Size = new Vector2(300, 700);
        foreach (
            var (name, x, y) in ((string, float, float)[])[("d", 0, 0), ("c", -500, 0), ("b", 0, 200), ("a", -500, 200)]
        )
            form.Button(name, x, y);

        form.Keys(string.Join(' ', Enumerable.Repeat("Tab Enter", 5)));

        Assert.Equal(["a", "b", "c", "d", "tall"], form.Heard);
    }

    [Fact]
    public void A_key_holds_a_button_down_and_a_lost_window_is_no_click()
    {
        using var form = new Form();
        var button = form.Button("click");
        button.Focus();

        Input.Feed(new KeyDown(Key.Space));
        form.Show.Play(1);
        Assert.True(button.IsPressed);
        Input.Feed(new FocusChange(false));
        form.Show.Step();

        Assert.False(button.IsPressed);
        Assert.Empty(form.Heard);
    }

    [Fact]
    public void Keys_do_not_reach_under_a_modal_sheet()
    {
        using var form = new Form();
        var field = form.Put(new TextField(40), 0, 300);
        form.Button("under", 0, -300);
        field.Focus();
        var sheet = Studio.Put(new Canvas { Order = 1 }).Put("sheet", Panel.Whole(), new Image());
        form.Button("over", parent: sheet);

        form.Keys("'x' Tab Enter Tab Enter");

        Assert.Equal(["over", "over"], form.Heard);
        Assert.Equal("", field.Text);
    }

    [Fact]
    public void Code_sets_every_control_with_and_without_notice()
    {
        using var form = new Form();
        var (toggle, slider, field) = (form.Put(new Toggle()), form.Put(new Slider(0, 9)), form.Put(new TextField(40)));
        var list = form.Put(new DropDown(["a", "b", "c"], (row, _) => new StageObject("mark", row)));
        toggle.Changed += on => form.Heard.Add($"{on}");
        slider.Changed += value => form.Heard.Add($"{value}");
        field.Changed += form.Heard.Add;
        list.Changed += index => form.Heard.Add($"#{index}");

        toggle.SetQuietly(true);
        slider.SetQuietly(3);
        field.SetQuietly("Mila");
        list.SetQuietly(1);
        (toggle.IsOn, slider.Value, field.Text, list.Index) = (true, 3, "Mila", 1);
        Assert.Empty(form.Heard);

        (toggle.IsOn, slider.Value, field.Text, list.Index) = (false, 99, "Bo", 99);
        Assert.Equal(["False", "9", "Bo", "#2"], form.Heard);
    }

    [Fact]
    public void A_slider_follows_finger_and_arrows_in_its_steps()
    {
        using var form = new Form();
        var slider = form.Put(new Slider(15, 60, 15) { Margin = 50 });
        slider.Knob = new StageObject("knob", slider.Object);
        slider.Changed += value => form.Heard.Add($"{value}");

        form.Finger.Drag(At(-40), At(500, 200));
        form.Keys("Right Left Home");

        Assert.Equal(["30", "45", "60", "45", "15"], form.Heard);
        Assert.Equal(-150, slider.Knob.LocalPosition.X);
    }

    [Theory]
    [InlineData(300, 130)]
    [InlineData(-500, -310)]
    public void A_drop_down_unfolds_where_there_is_room_and_covers_all_else(float y, float secondRow)
    {
        using var form = new Form();
        var list = form.Put(new DropDown(["2", "3", "4"], (row, _) => new StageObject("mark", row)), 0, y);
        list.Caption = new TextRenderer("", 40);
        var other = form.Button("other", 600);

        form.Finger.Tap(list);
        form.Finger.Tap(other);
        Assert.False(list.IsOpen);
        form.Finger.Tap(list);
        form.Show.Play(0.5f);
        form.Finger.Tap(At(0, secondRow));

        Assert.Equal((1, "3", false), (list.Index, list.Caption.Text, list.IsOpen));
        Assert.Empty(form.Heard);
    }

    [Fact]
    public void A_drop_down_is_worked_by_keys_and_keeps_escape_to_itself()
    {
        using var form = new Form();
        var list = form.Put(
            new DropDown([.. "abcdefghijklmnop".Select(each => $"{each}")], (row, _) => new("mark", row))
        );
        list.Changed += index => form.Heard.Add(list.Options[index]);

        form.Keys("Tab Down Enter End Up Enter Space Up");
        Input.Feed(new KeyDown(Key.Escape));
        form.Show.Step();

        Assert.Equal(["b", "o"], form.Heard);
        Assert.False(list.IsOpen || Input.BackPressed);
    }
}
