namespace Corvanta.Stage.Tests;

public sealed class PointerTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> diary = [];
    readonly Finger finger;

    public PointerTests() => finger = new Finger(show);

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_press_arrives_once_and_before_the_update_of_its_frame()
    {
        var a = Listening(Card.At("a"));
        a.Add(new Probe("a", diary));
        show.Step();
        diary.Clear();

        finger.Tap(a);

        Assert.Equal(["a pressed", "a update", "a released", "a clicked", "a update"], diary);
    }

    [Theory]
    [InlineData("collider off")]
    [InlineData("object off")]
    [InlineData("caster off")]
    [InlineData("outside the window")]
    [InlineData("focus lost")]
    public void The_release_always_reaches_what_was_pressed_and_is_no_click(string mishap)
    {
        var a = Listening(Card.At("a"));
        var caster = Camera.Main.Object.Add(new ColliderCaster());
        a.Add(new Carrier(diary));
        finger.Press(a);
        finger.MoveTo(Aim.World(0.5f, 0));

        a.Need<Collider>().Enabled = mishap != "collider off";
        a.IsOn = mishap != "object off";
        caster.Enabled = mishap != "caster off";
        if (mishap == "outside the window")
            finger.MoveTo(new Vector2(-300, 5000));
        if (mishap == "focus lost")
            Input.Feed(new FocusChange(false));
        finger.Release();

        Assert.Equal(["a pressed", "a drag begun", "a released", "a drag ended"], diary);
    }

    [Fact]
    public void What_is_dragged_comes_after_the_finger_without_a_jump()
    {
        var a = Card.At("a");
        a.Add(new Draggable());
        show.Step();
        finger.Press(a);
        List<float> places = [0];

        for (var pixels = 1; pixels <= 60; pixels++)
        {
            finger.MoveTo(Screen.Size / 2 + new Vector2(pixels, 0));
            places.Add(a.Position.X * Screen.PixelsPerUnit);
        }

        Assert.Equal(60, places[^1], 0.1);
        Assert.All(places.Zip(places.Skip(1)), step => Assert.InRange(step.Second - step.First, 0, 12));
    }

    [Fact]
    public void What_is_dragged_is_not_in_the_way_of_its_own_drop()
    {
        var (b, a) = (Listening(Card.At("b", x: 4)), Listening(Card.At("a")));
        a.Add(new Carrier(diary) { Follows = true });

        finger.Drag(a, b);

        Assert.Equal(["a pressed", "a drag begun", "a released", "a clicked", "b got a", "a drag ended"], diary);
        Assert.Equal(4, a.Position.X, 0.001f);
    }

    [Theory]
    [InlineData(29, "button clicked")]
    [InlineData(30, "list drag ended")]
    public void A_button_in_a_list_is_clicked_unless_the_list_is_dragged(float pixels, string outcome)
    {
        var list = new StageObject("list").Add(new Carrier(diary)).Object;
        var label = Card.At("label", parent: Listening(new StageObject("button", list)));

        finger.Press(label);
        finger.MoveTo(Screen.Bounds.Centre + new Vector2(pixels, 0));
        finger.Release();

        Assert.Equal(["button released", outcome], diary.TakeLast(2));
    }

    [Fact]
    public void A_listener_that_is_switched_off_lets_the_press_through_to_its_parent()
    {
        var child = Listening(Card.At("child", parent: Listening(new StageObject("parent"))));
        child.Need<Listener>().Enabled = false;

        finger.Press(child);

        Assert.Equal(["parent pressed"], diary);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("something that only slides", true)]
    [InlineData("a button out of use", true)]
    [InlineData("a button", false)]
    public void A_press_that_has_no_other_answer_gets_sparks(string landsOn, bool sparkles)
    {
        var a = Card.At("a", x: landsOn == "nothing" ? 4 : 0);
        a.Add<Component>(landsOn.Contains("button") ? new Button { Interactable = !sparkles } : new Carrier(diary));

        finger.Press(Screen.Bounds.Centre);

        Assert.Equal(sparkles, Find.All<Particles>().Exists(particles => particles.Count > 0));
    }

    [Fact]
    public void Parents_are_entered_once_and_left_when_the_mouse_or_their_picture_goes()
    {
        var shelf = new StageObject("shelf").Add(new Doorway(diary)).Object;
        var (a, b) = (Card.At("a", parent: shelf), Card.At("b", x: 4, parent: shelf));
        a.Add(new Doorway(diary));

        finger.MoveTo(a);
        finger.MoveTo(b);
        finger.TurnWheel(-2);
        b.Destroy();
        show.Step();

        Assert.Equal(["a entered", "shelf entered", "a exited", "shelf scrolled -2", "shelf exited"], diary);
    }

    [Fact]
    public void Each_finger_keeps_its_own_object()
    {
        var (a, b) = (Listening(Card.At("a")), Listening(Card.At("b", x: 4)));
        var second = new Finger(show, id: 1);

        finger.Press(a);
        second.Tap(b);
        finger.Release();

        Assert.Equal(["a pressed", "b pressed", "b released", "b clicked", "a released", "a clicked"], diary);
    }

    [Fact]
    public void What_is_drawn_in_front_is_hit()
    {
        var (near, far) = (Card.At("near"), Card.At("far"));
        near.LocalPosition = new Vector3(0, 0, -0.0001f);
        Assert.Equal(near, Front());
        Assert.Equal(near, Geometry.At(Vector2.Zero)?.Object);

        far.Need<Card>().Order = 1;
        Assert.Equal(far, Front());

        var handle = near.Put("handle", new CircleCollider()).Object;
        near.Need<Card>().SortingLayer = SortingLayer.Foreground;
        Assert.Equal(handle, Front());
    }

    [Fact]
    public void A_hit_is_seen_through_the_camera_and_knows_its_distance()
    {
        var card = Card.At("card", x: 30);
        card.Position += new Vector3(0, 0, 2);
        var camera = new StageObject("camera") { Position = new Vector3(28, 0, -5) }.Add(new Camera { Size = 2.5f });
        var at = Screen.Bounds.Centre + new Vector2(480, 0);
        Assert.Equal(new Hit(card, 7), Picking.Front(at));

        camera.Layers = 1 << 3;
        Assert.Null(Picking.Front(at));
    }

    [Fact]
    public void Casters_and_controls_keep_pointers_from_colliders_but_not_queries()
    {
        var card = Card.At("card");
        var caster = new StageObject("caster").Add(new ColliderCaster { Enabled = false });
        Assert.Null(Front());
        caster.Enabled = true;
        Assert.Equal(card, Front());
        caster.Layers = 1 << 3;
        Assert.Null(Front());
        caster.Object.Destroy();
        Assert.Equal(card, Front());

        var blind = new StageObject("blind") { Position = new Vector3(0, 0, 9) }.Add(new Blind());
        Assert.Equal(blind.Object, Front());
        Assert.Equal(card, Geometry.At(Vector2.Zero)?.Object);
        blind.Enabled = false;
        Assert.Equal(card, Front());
    }

    [Fact]
    public void A_resting_hand_and_watching_triggers_cost_no_memory()
    {
        var a = Listening(Card.At("a"));
        a.Add(new Tappable());
        Card.At("b", x: -1).Need<Collider>().IsTrigger = true;
        a.Add(new Sensor([]) { NotesStays = false });
        finger.Press(Aim.World(0.5f, 0));
        show.Step(10);

        Assert.Equal(0, Garbage.Of(() => show.Step(100)));
    }

    static StageObject? Front() => Picking.Front(Screen.Bounds.Centre)?.Object;

    StageObject Listening(StageObject target) => target.Add(new Listener(diary)).Object;

    sealed class Listener(List<string> diary) : Component, IPressed, IReleased, IClicked, IDroppedOn
    {
        public void OnPressed(Pointer pointer) => diary.Add($"{Object.Name} pressed");

        public void OnReleased(Pointer pointer) => diary.Add($"{Object.Name} released");

        public void OnClicked(Pointer pointer) => diary.Add($"{Object.Name} clicked");

        public void OnDroppedOn(Pointer pointer) => diary.Add($"{Object.Name} got {pointer.Dragged?.Name}");
    }

    sealed class Carrier(List<string> diary) : Component, IDragBegun, IDragged, IDragEnded
    {
        public bool Follows { get; init; }

        public void OnDragBegun(Pointer pointer) => diary.Add($"{Object.Name} drag begun");

        public void OnDragged(Pointer pointer) => Object.Position = Follows ? new(pointer.InWorld, 0) : Object.Position;

        public void OnDragEnded(Pointer pointer) => diary.Add($"{Object.Name} drag ended");
    }

    sealed class Doorway(List<string> diary) : Component, IEntered, IExited, IScrolled
    {
        public void OnEntered(Pointer pointer) => diary.Add($"{Object.Name} entered");

        public void OnExited(Pointer pointer) => diary.Add($"{Object.Name} exited");

        public void OnScrolled(Pointer pointer) => diary.Add($"{Object.Name} scrolled {Input.Wheel.Y}");
    }

    sealed class Blind : RayCaster
    {
        protected internal override void Cast(Vector2 at, List<Hit> hits) => hits.Add(new Hit(Object));
    }
}
