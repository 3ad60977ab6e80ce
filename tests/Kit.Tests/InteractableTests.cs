namespace Corvanta.Kit.Tests;

public sealed class InteractableTests : IDisposable
{
    static readonly Vector3 home = new(-4, 1, 0);
    static readonly PictureFile picture = new("CurriculumImages/Flashcards/cat.webp", pixelsPerUnit: 400);

    readonly Rehearsal show = new();
    readonly Finger finger;

    public InteractableTests()
    {
        finger = new Finger(show);
        show.Write("Game", () => new StageObject("Gate").Add(new InputController()), picture);
        show.Open("Game");
    }

    public void Dispose() => show.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_is_lifted_follows_the_finger_inside_its_area_and_glides_home(bool legacy)
    {
        new StageObject("Area").Add<Component>(legacy ? new DragArea() : new InputArea());
        var thing = Thing(legacy);

        finger.Press(Aim.World(-3.8f, 1));
        finger.MoveTo(Aim.World(2.2f, 4.9f), frames: 15);
        AssertAt(new(2, 4, -0.001f), thing, scale: 1.5f);
        finger.MoveTo(Aim.World(7.9f, 0));
        AssertAt(new(12 * 1920f / 1880 / 2, 0, -0.001f), thing, scale: 1.5f);

        finger.Release();
        show.Play(0.2f);
        AssertAt(home, thing);
    }

    [Theory]
    [InlineData(false, "gate")]
    [InlineData(true, "gate")]
    [InlineData(false, "focus")]
    [InlineData(true, "focus")]
    [InlineData(false, "switched off")]
    [InlineData(true, "switched off")]
    public void A_hold_that_is_cut_short_sends_it_home_and_frees_the_hand(bool legacy, string cause)
    {
        var (thing, other) = (Thing(legacy), Thing(legacy, x: 4));
        finger.Press(thing);
        finger.MoveTo(Aim.World(0, -2), frames: 5);

        if (cause == "gate")
            InputController.DisableInput(0.3f);
        else if (cause == "focus")
            Input.Feed(new FocusChange(false));
        else
            thing.Enabled = false;
        finger.Release();
        Input.Feed(new FocusChange(true));
        show.Play(0.4f);

        AssertAt(home, thing);
        finger.Press(other);
        finger.MoveTo(Aim.World(0, 0), frames: 5);
        Assert.True(other.Dragged);
    }

    [Fact]
    public void The_hand_also_brings_what_lies_right_before_its_place()
    {
        var (thing, hand) = ((InteractableObject)Thing(legacy: false), FUEHand.Create());
        (thing.AutoReturn, hand.Acts) = (false, true);
        var place = home + new Vector3(0.1f, 0, 0);

        var shown = hand.Drag(thing, place.AsVector2());
        show.PlayUntil(() => shown.IsOver);

        AssertAt(place, thing);
    }

    [Fact]
    public void What_swings_on_its_thread_wobbles_too_when_it_is_touched()
    {
        var thing = new StageObject("Toy") { Position = home };
        thing.Add(new BoxCollider(2, 2));
        var toy = thing.Add(new Toy(static () => { }) { Swings = true });
        show.Step();

        finger.Tap(toy);
        var widest = 0f;
        for (var frame = 0; frame < 30; frame++)
        {
            show.Step();
            widest = Math.Max(widest, Math.Abs(MathF.IEEERemainder(thing.LocalAngle, 360)));
        }

        Assert.InRange(widest, 4.5f, 9);
    }

    [Fact]
    public void However_it_wobbles_when_it_is_touched_it_comes_to_rest_as_it_stood()
    {
        var thing = new StageObject("Toy") { Position = home, LocalAngle = 20 };
        thing.Add(new BoxCollider(2, 2));
        var toy = thing.Add(new Toy(Answer));
        show.Step();

        for (var touch = 0; touch < 8; touch++)
        {
            finger.Tap(toy);
            show.Step(7);
        }
        show.Play(4);

        AssertAt(home, toy);
        Assert.Equal(20, thing.LocalAngle, 0.01);

        void Answer()
        {
            thing.PunchTurn(30, 0.7f);
            thing.ShakeTurn(15, 0.5f);
            thing.Shake(0.2f, 0.6f);
            thing.PunchScale(0.2f, 0.4f);
            // As whoever brings it back to where it was found.
            thing.MoveTo(thing.Position.AsVector2(), 0.1f);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_finger_that_waits_for_the_paper_hand_to_let_go_sees_sparks_and_carries_it_then(bool legacy)
    {
        var thing = Thing(legacy);
        Finger paper = new(show, Input.HelpingFinger);
        paper.Press(thing);
        Assert.Null(Find.Named("Sparks"));
        finger.Press(thing);
        Assert.NotNull(Find.Named("Sparks"));
        paper.Release();
        show.Play(0.4f);

        finger.MoveTo(Aim.World(0, 0), frames: 5);

        Assert.True(thing.Dragged);
    }

    [Fact]
    public void What_does_not_return_by_itself_goes_back_to_where_it_was_picked_up_when_the_gate_closes()
    {
        var thing = Put(new InteractableObject { AutoReturn = false });
        finger.Drag(thing, Aim.World(1, 1));
        show.Play(0.3f);
        finger.Press(thing);
        finger.MoveTo(Aim.World(5, -2), frames: 5);

        InputController.DisableInput();
        finger.MoveTo(Aim.World(6, -3), frames: 20);

        AssertAt(new(1, 1, 0), thing);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_game_that_takes_it_over_and_closes_the_gate_keeps_it(bool duringTheDrag)
    {
        var thing = Put(new Keeper(duringTheDrag));

        finger.Drag(thing, Aim.World(3, 0));
        show.Play(0.5f);

        Assert.InRange(thing.Object.Position.X, 1, 3.01f);
        Assert.False(InputController.InputAvailable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_second_finger_neither_takes_another_thing_nor_drops_the_first(bool legacy)
    {
        var (thing, other, second) = (Thing(legacy), Thing(legacy, x: 4), new Finger(show, 1));
        finger.Press(thing);

        second.Drag(other, Aim.World(0, 0));
        second.Drag(thing, Aim.World(0, 0));
        finger.MoveTo(Aim.World(-2, -2), frames: 5);
        show.Play(0.2f);

        AssertAt(new(4, 1, 0), other);
        AssertAt(new(-2, -2, -0.001f), thing, scale: 1.5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hand_that_has_come_to_rest_on_a_thing_keeps_nobody_from_another(bool legacy)
    {
        var (thing, other, resting) = (Thing(legacy), Thing(legacy, x: 4), new Finger(show, 1));
        resting.Press(thing);
        resting.MoveTo(Aim.World(-3.9f, 0.9f), frames: 5);
        show.Play(2);

        finger.Press(other);
        finger.MoveTo(Aim.World(0, -2), frames: 5);
        show.Play(0.4f);

        AssertAt(new(0, -2, -0.001f), other, scale: 1.5f);
        AssertAt(home, thing);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_held_by_a_handle_that_is_gone_before_its_finger_keeps_nobody_from_another(bool legacy)
    {
        var (thing, other) = (Thing(legacy), Thing(legacy, x: 4));
        var handle = Put(new Handle(thing), x: 0);
        handle.Object.EnsureCollider();

        finger.Press(handle);
        handle.Object.DestroyNow();
        finger.Release();
        finger.Press(other);
        finger.MoveTo(Aim.World(0, -2), frames: 5);
        show.Play(0.4f);

        AssertAt(new(0, -2, -0.001f), other, scale: 1.5f);
        AssertAt(home, thing);
    }

    [Theory]
    [InlineData(2.4f, 0, true, 2)]
    [InlineData(2.6f, 0, true, 3)]
    [InlineData(2.4f, 1, true, 3)]
    [InlineData(2.4f, 0, false, 3)]
    [InlineData(1, 1, true, -4)]
    public void Even_flung_in_one_frame_it_snaps_into_the_nearest_slot_that_takes_it(
        float x,
        int layer,
        bool active,
        float end
    )
    {
        Put(new DraggableSlot { SlotLayer = layer, SlotActive = active }, x: 2);
        Put(new DraggableSlot(), x: 3);
        var thing = Put(new InteractableObject { Slottable = true });

        finger.Press(thing);
        finger.MoveTo(Aim.World(x, 1));
        finger.Release();
        show.Play(0.25f);

        Assert.Equal(end, thing.Object.Position.X, 0.001);
        Assert.Equal(end != home.X, thing.Slotted);
        finger.Drag(thing, Aim.World(-6, -3));
        show.Play(0.25f);
        Assert.Equal(end, thing.Object.Position.X, 0.001);
    }

    [Theory]
    [InlineData(-3.5f, -4)]
    [InlineData(-3, -2.8f)]
    public void Where_it_lives_beside_a_slot_it_takes_more_than_a_tug_to_bring_it_there(float to, float end)
    {
        Put(new DraggableSlot(), x: -2.8f);
        var thing = Put(new InteractableObject { Slottable = true });

        finger.Drag(thing, Aim.World(to, 1));
        show.Play(0.25f);

        Assert.Equal(end, thing.Object.Position.X, 0.001);
        Assert.Equal(end != home.X, thing.Slotted);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_only_taps_taps_the_thing_and_then_its_place_or_the_thing_twice_if_there_is_but_one(int places)
    {
        var wanted = Put(new DraggableSlot(), x: 2);
        if (places > 1)
            Put(new DraggableSlot(), x: 6);
        var thing = Put(new InteractableObject { Slottable = true });

        finger.Tap(thing);
        show.Play(1);
        AssertAt(home, thing);
        finger.Press(places > 1 ? wanted : thing);
        show.Play(0.5f);
        finger.Release();
        show.Play(2);

        Assert.Equal(2, thing.Object.Position.X, 0.001);
    }

    [Fact]
    public void Who_has_carried_another_thing_since_no_longer_means_the_one_that_it_tapped()
    {
        var place = Put(new DraggableSlot(), x: 2);
        var tapped = Put(new InteractableObject { Slottable = true });
        var carried = Put(new InteractableObject { Slottable = true }, x: 6);

        finger.Tap(tapped);
        show.Play(1);
        finger.Drag(carried, Aim.World(6, -3));
        show.Play(1);
        finger.Tap(place);
        show.Play(2);

        AssertAt(home, tapped);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_pulled_a_little_at_another_thing_since_means_that_one(bool returns)
    {
        var place = Put(new DraggableSlot(), x: 2);
        var tapped = Put(new InteractableObject { Slottable = true });
        var pulled = Put(new InteractableObject { Slottable = true, AutoReturn = returns }, x: 6);

        finger.Tap(tapped);
        show.Play(1);
        finger.Drag(pulled, Aim.World(5.6f, 1));
        show.Play(1);
        finger.Tap(place);
        show.Play(2);

        AssertAt(home, tapped);
        Assert.Equal(2, pulled.Object.Position.X, 0.001);
    }

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Tapping)]
    public void The_pretend_child_finds_its_way_without_a_cue_being_written(Temper temper)
    {
        var (bell, hat) = (
            Put(new LegacyInteractableObject { Draggable = false }, x: -6),
            Put(new InteractableObject())
        );
        Put(new DraggableSlot(), x: -1);
        var head = Put(new DraggableSlot(), x: 2);
        Play().Start();

        show.LetPlay(temper);

        Assert.Equal(2, hat.Object.Position.X, 0.001);

        Story Play()
        {
            yield return bell.Tap();
            InputController.DisableInput(1);
            yield return hat.DropOn(head);
            var shoe = Stand(new InteractableObject { Slottable = true, SlotLayer = 1 }, x: -4);
            Stand(new DraggableSlot { SlotLayer = 1 }, x: 6);
            yield return Wait.Until(() => shoe.Slotted);
            head.Object.Add(Cue.End());
        }
    }

    static void AssertAt(Vector3 place, Interactable thing, float scale = 1)
    {
        Assert.True(Vector3.Distance(place, thing.Object.Position) < 0.0005f, $"It is at {thing.Object.Position}.");
        Assert.Equal(scale, thing.Object.LocalScale.X, 0.001);
    }

    Interactable Thing(bool legacy, float x = -4)
    {
        var thing = Put<Interactable>(legacy ? new LegacyInteractableObject() : new InteractableObject(), x);
        thing.InteractionScale = 1.5f;
        return thing;
    }

    static T Stand<T>(T component, float x)
        where T : Component
    {
        var thing = new StageObject(typeof(T).Name) { Position = home.WithX(x) };
        thing.Add(new SpriteRenderer(picture));
        return thing.Add(component);
    }

    T Put<T>(T component, float x = -4)
        where T : Component
    {
        Stand(component, x);
        show.Step();
        return component;
    }

    sealed class Handle(IPressed thing) : Component, IPressed
    {
        public void OnPressed(Pointer pointer) => thing.OnPressed(pointer);
    }

    sealed class Keeper(bool duringTheDrag) : InteractableObject
    {
        protected override Vector3 OnPostDrag(Vector3 position)
        {
            if (duringTheDrag && position.X > 1)
            {
                ResetCurrentObject();
                InputController.DisableInput();
            }
            return position;
        }

        protected override void OnDragComplete() => InputController.DisableInput();
    }
}
