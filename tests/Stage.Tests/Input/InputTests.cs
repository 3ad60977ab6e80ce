namespace Corvanta.Stage.Tests;

public sealed class InputTests : IDisposable
{
    static readonly Vector2 here = new(100, 100);
    static readonly Vector2 there = new(500, 300);

    readonly Rehearsal show = new();
    readonly InputQueue window = new();

    public InputTests() => Input.Source = window;

    public void Dispose() => show.Dispose();

    [Fact]
    public void Two_clicks_within_one_frame_arrive_one_phase_at_a_time()
    {
        Send(new PointerDown(here), new PointerUp(here), new PointerDown(there), new PointerUp(there));

        (TouchPhase, Vector2)[] expected =
        [
            (TouchPhase.Began, here),
            (TouchPhase.Ended, here),
            (TouchPhase.Began, there),
            (TouchPhase.Ended, there),
        ];
        foreach (var (phase, at) in expected)
        {
            show.Step();
            var touch = Assert.Single(Input.Touches);
            var began = phase == TouchPhase.Began;
            Assert.Equal((0, phase, at), (touch.Finger, touch.Phase, touch.Position));
            Assert.Equal((began, began, !began), (Input.PressBegan, Input.IsPressed, Input.PressEnded));
        }
        show.Step();
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void A_quick_finger_leaves_no_gap_in_its_path()
    {
        Vector2 corner = new(100, 300);
        Send(new PointerDown(here), new PointerMove(corner), new PointerMove(there));

        show.Step(2);
        Assert.Equal([here, corner, there], Input.Touches[0].Path);
        Assert.Equal((TouchPhase.Moved, there - here), (Input.Touches[0].Phase, Input.Touches[0].Delta));

        show.Step();
        Assert.Equal((TouchPhase.Stationary, Vector2.Zero), (Input.Touches[0].Phase, Input.Touches[0].Delta));
    }

    [Fact]
    public void The_first_touch_is_the_mouse_whatever_its_number()
    {
        Send(new PointerDown(here, Finger: 3), new PointerDown(there, Finger: 1));
        show.Step();

        Assert.Equal([3, 1], Input.Touches.Select(touch => touch.Finger));
        Assert.Equal((true, here), (Input.PressBegan, Input.Position));
    }

    [Fact]
    public void A_press_whose_release_was_lost_ends_before_the_next_begins()
    {
        Send(new PointerDown(here), new PointerDown(there));
        show.Step(2);
        Assert.True(Input.PressEnded && Input.Touches[0].WasInterrupted);

        show.Step();
        Assert.Equal((true, there), (Input.PressBegan, Input.Position));
    }

    [Fact]
    public void Losing_the_focus_lets_go_of_everything_once()
    {
        Send(new PointerDown(here), new KeyDown(Key.Space), new FocusChange(false));
        show.Step();
        Assert.True(Input.PressBegan && Input.IsHeld(Key.Space));

        show.Step();
        Assert.True(Input.PressEnded && Input.WasReleased(Key.Space) && !Input.HasFocus);

        Send(new FocusChange(true), new PointerUp(here), new KeyUp(Key.Space));
        show.Step();
        Assert.False(Input.PressEnded || Input.WasReleased(Key.Space));
    }

    [Fact]
    public void A_key_struck_within_one_frame_is_pressed_once_and_its_repeats_only_type()
    {
        Send(new KeyDown(Key.Escape), new KeyUp(Key.Escape));
        show.Step();
        Assert.True(Input.BackPressed && Input.WasReleased(Key.Escape) && !Input.IsHeld(Key.Escape));

        Send(new KeyDown(Key.Escape, IsRepeat: true));
        show.Step();
        Assert.False(Input.BackPressed);
        Assert.Single(Input.Typing);
    }

    [Fact]
    public void A_click_never_overtakes_what_was_typed_before_it()
    {
        InputEvent[] typed = [new TextTyped("ab"), new KeyDown(Key.Backspace), new TextTyped("c")];
        Send([.. typed, new PointerDown(here)]);

        show.Step();
        Assert.Equal(typed, Input.Typing);
        Assert.Empty(Input.Touches);

        show.Step();
        Assert.True(Input.PressBegan);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Letter_keys_are_dead_unless_developers_switch_them_on(bool switchedOn)
    {
        var letters = Enum.GetValues<Key>().Where(key => key.ToString().Length == 1).ToList();
        if (switchedOn)
            DevKeys.Enabled = true;
        Send([.. letters.Select(key => new KeyDown(key))]);
        show.Step();

        Assert.Equal(switchedOn ? 26 : 0, letters.Count(key => DevKeys.WasPressed(key) || DevKeys.IsHeld(key)));
        Assert.All(letters, key => Assert.Throws<ArgumentException>(() => Input.WasPressed(key)));
    }

    [Fact]
    public void A_finger_beside_the_main_press_never_takes_its_place()
    {
        Send(new PointerDown(here), new PointerDown(there, Finger: 1));
        show.Step();
        Send(new PointerUp(here), new PointerDown(here));
        show.Step();
        Assert.True(Input.PressEnded);

        show.Step();
        Assert.Equal((true, here, 2), (Input.PressBegan, Input.Position, Input.Touches.Count));
        Send(new PointerUp(here));
        show.Step(2);
        Assert.False(Input.IsPressed || Input.PressEnded);
        Assert.Equal(1, Assert.Single(Input.Touches).Finger);
    }

    [Fact]
    public void A_hand_that_rests_on_the_screen_leaves_the_play_to_the_other()
    {
        Send(new PointerDown(here));
        show.Play(2);
        Assert.False(Input.IsPressed);

        Send(new PointerDown(there, Finger: 1));
        show.Step();
        Assert.Equal((true, there), (Input.PressBegan, Input.Position));

        Send(new PointerMove(here + Vector2.One), new PointerUp(there, Finger: 1));
        show.Step(2);
        Assert.Equal((false, there), (Input.IsPressed, Input.Position));
    }

    [Fact]
    public void Of_two_hands_that_come_down_at_once_the_one_that_moves_on_plays()
    {
        Send(new PointerDown(here), new PointerDown(there, Finger: 1));
        for (var x = 0; x < 200; x++)
        {
            show.Step();
            Send(new PointerMove(there + new Vector2(5 * x, 0), Finger: 1));
        }
        Assert.Equal((true, 1, 1), (Input.IsPressed, Input.Main?.Finger, Input.Presses));
    }

    [Fact]
    public void A_single_finger_is_always_the_mouse_and_each_keeps_its_number()
    {
        var numbers = new FingerNumbers();
        Assert.Equal([0, 1, 0], [numbers.Press(70), numbers.Press(71), numbers.Press(70)]);
        Assert.Equal(0, numbers.Lift(70));
        Assert.Equal([1, 0, 2], [numbers.Of(71)!.Value, numbers.Press(90), numbers.Press(91)]);
        Assert.Null(numbers.Lift(70));
    }

    void Send(params InputEvent[] events) => Array.ForEach(events, window.Add);
}
