/*
 * Tests the input module that stands in for a real mouse or touch screen. A board on stage counts
 * the presses and releases that reach it, so the tests see the effect and not just the module's
 * own state. Install makes the module the source of input; after that, positions and buttons are
 * set by hand and take effect as the show steps. The last test lets the simulator do this on its
 * own and give the device back.
 */
namespace Corvanta.Game.Tests;

public sealed class SimulatedInputTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly Board board = new();
    /// <summary>
    /// Fields are set up in this order, so the show exists before the first object is put on stage.
    /// </summary>
    readonly SimulatedInputModule module = new StageObject("Input").Add(new SimulatedInputModule());

    public SimulatedInputTests()
    {
        GameSettings.Current = new() { Debug = true };
        new StageObject("Camera").Add(new Camera()).Object.Tag = Camera.MainTag;
        board.PutOnStage();
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_press_a_move_and_a_release_are_felt_by_what_is_touched()
    {
        module.Install();
        module.SetMousePos(960, 600);
        module.Down = true;
        // The press can be asked for at once, before a frame has carried it to the board.
        Assert.True(module.GetMouseButtonDown(0));
        show.Step(2);
        Assert.Equal((1, 0), (board.Presses, board.Releases));
        // Two frames without movement leave the touch resting; the move below changes the phase
        // for the next frame.
        Assert.Equal(SimulatedInputPhase.Stationary, module.GetTouchPhase());

        module.SetMousePos(1000, 600);
        show.Step();
        Assert.Equal(SimulatedInputPhase.Moved, module.GetTouchPhase());
        Assert.True(module.GetMouseButton(0));
        module.Up = true;
        Assert.True(module.GetMouseButtonUp(0));
        show.Step(2);

        Assert.Equal((1, 1), (board.Presses, board.Releases));
        Assert.False(module.GetMouseButton(0) || module.GetMouseButtonUp(0));
    }

    [Fact]
    public void Of_two_fingers_in_one_place_only_the_first_is_lifted()
    {
        module.Install();
        for (var finger = 0; finger < 2; finger++)
            module.AddTouch(900, 500);
        show.Step();
        // Both fingers match this position, but a single release may follow and one touch must
        // stay.
        module.RemoveTouch(900, 500);
        show.Step();

        Assert.Equal((2, 1, 1), (board.Presses, board.Releases, module.touchCount));
        Assert.Equal(new Vector2(900, 500), module.GetTouch(0).Position);
        // With one touch left, index 1 is past the end and gives the default value.
        Assert.Equal(default, module.GetTouch(1));
    }

    [Fact]
    public void One_press_of_a_tester_becomes_five_fingers_and_then_the_device_is_heard_again()
    {
        // Kept so that the end of the test can prove that this same source was put back.
        var window = Input.Source = new InputQueue();
        var simulator = new StageObject("Simulator").Add(
            new MultiInputSimulator(module, new("Mark", made => made.Add(new SpriteRenderer())))
        );

        new Finger(show).Tap(new Vector2(960, 600));
        show.Play(.1f);
        Assert.True(module.IsInstalled);
        new Finger(show, 9).Tap(new Vector2(960, 600));
        show.Play(5);

        // Two taps of the tester and five simulated fingers make seven; the second tap, made while
        // the module is installed, must not start another round.
        Assert.Equal((7, 7), (board.Presses, board.Releases));
        Assert.Same(window, Input.Source);
        Assert.Null(Find.Named("Mark(Clone)"));
        Assert.True(simulator.IsActivated);
    }

    sealed class Board : Component, IPressed, IReleased
    {
        public int Presses { get; private set; }
        public int Releases { get; private set; }

        public void PutOnStage()
        {
            // Collider and counter share one object, so what hits the collider is told to this
            // component.
            var seat = new StageObject("Board");
            seat.Add(new BoxCollider(30, 30));
            seat.Add(this);
        }

        void IPressed.OnPressed(Pointer pointer) => Presses++;

        void IReleased.OnReleased(Pointer pointer) => Releases++;
    }
}
