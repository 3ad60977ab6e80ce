namespace Corvanta.Kit.Tests;

public sealed class InputControllerTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Finger finger;
    Tappable bell = null!;
    string heard = "";

    public InputControllerTests()
    {
        finger = new Finger(show);
        show.Write("Menu", () => { });
        show.Write("Overlay", () => new StageObject("Gate").Add(new InputController()));
        show.Write(
            "Game",
            () =>
            {
                new StageObject("Gate").Add(new InputController());
                bell = new StageObject("bell").Add(new Tappable { Tapped = { () => heard += "bell " } });
                bell.Object.Add(new CircleCollider());
            }
        );
        show.Open("Game");
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_closed_gate_lets_no_touch_through_and_tells_of_none()
    {
        Listen();
        InputController.DisableInput(0.5f);
        finger.Tap(bell);
        Assert.Equal("", heard);

        show.Play(0.5f);
        finger.Tap(bell);
        finger.Tap(Aim.World(4, 0));
        Assert.Equal("bell screen object screen ", heard);
    }

    [Fact]
    public void Only_a_first_finger_is_a_tap_and_two_controllers_tell_of_it_once()
    {
        show.Open("Overlay", LoadMode.Additive);
        Listen();

        finger.Press(Aim.World(4, 0));
        new Finger(show, 1).Tap(Aim.World(3, 0));
        finger.Release();
        finger.Tap(Aim.World(4, 0));

        Assert.Equal("screen screen ", heard);
    }

    [Fact]
    public void Only_its_own_scene_opens_the_gate_and_that_before_anybody_outside_hears_of_it()
    {
        InputController.DisableInput();
        show.Open("Menu", LoadMode.Additive);
        Assert.False(InputController.InputAvailable);

        Scenes.Loaded += _ => heard += InputController.InputAvailable;
        show.Open("Game");
        finger.Tap(bell);
        Assert.Equal("Truebell ", heard);
    }

    [Theory]
    [InlineData("Game")]
    [InlineData("Menu")]
    public void A_scope_opens_the_gate_again_when_its_story_is_stopped_with_or_without_a_controller(string scene)
    {
        show.Open(scene);
        var intro = Intro().Start();
        Assert.False(InputController.InputAvailable);

        intro.Stop();
        Assert.True(InputController.InputAvailable);

        static Story Intro()
        {
            using (InputController.Disabled)
                yield return 9.AsDelay();
        }
    }

    [Fact]
    public void Subscribers_outlive_an_overridden_controller_but_not_the_newest()
    {
        show.Open("Overlay", LoadMode.Additive);
        Listen();
        Scenes.Unload("Game");
        finger.Tap(Aim.World(4, 0));
        Assert.Equal("screen ", heard);

        show.Open("Game");
        finger.Tap(Aim.World(4, 0));
        Assert.Equal("screen ", heard);
    }

    [Fact]
    public void A_subscriber_that_fails_is_reported_after_the_gate_has_closed()
    {
        InputController.InputDisabled += () => throw new FormatException();

        Assert.Throws<FormatException>(InputController.DisableInput);

        Assert.Contains("within the InputDisabled action", Assert.Single(show.Take(Severity.Error)));
        finger.Tap(bell);
        Assert.Equal("", heard);
    }

    void Listen()
    {
        InputController.OnScreenTapped += () => heard += "screen ";
        InputController.OnObjectTapped += () => heard += "object ";
    }
}
