/*
 * Tries small kit classes one by one: a readout of the dice, movements, touchable objects, the
 * sounds of a timeline, a speed controller and a one-time listener. Each test gets a fresh
 * Rehearsal, since xUnit creates the class anew for every test and disposes of it afterwards. Many
 * assertions depend on how much time Step and Play have let pass before them.
 */
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;
using Mirolune.EventHandling;

namespace Corvanta.Attic.Tests;

public sealed class KitTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void The_readout_follows_the_dice_at_the_right_edge()
    {
        var tracker = RandomnessTracker.InitializeTracker();
        // Seeded after the tracker exists, so the readout cannot just keep what it found at its
        // start.
        RandomGenerator.SetSeed(42);
        RandomGenerator.Range(0, 9);
        show.Step(2);

        Assert.Equal("42 | 1", tracker.Text.Text);
        Assert.Equal(Screen.Width, tracker.Text.Object.Need<Panel>().OnScreen.Max.X, 0.1);
    }

    [Fact]
    public void A_shake_adds_to_a_move_and_leaves_nothing_behind()
    {
        var thing = new StageObject("thing");
        thing.NudgeBy(new Vector2(0, 2), 1);
        thing.Add(new TweenPlayable(thing, 1)).Play();

        show.Play(0.8f);
        // The nudge goes along y alone, so this x comes from the shake.
        Assert.Equal(-0.1, thing.Position.X, 0.001);
        // After 1.1 seconds both are over: the shake has given x back and the nudge of 2 in y
        // remains.
        show.Play(0.3f);
        Assert.Equal(0, Vector3.Distance(new(0, 2, 0), thing.Position), 0.001);
    }

    [Fact]
    public void Taps_play_their_playables_until_the_release_and_the_cooldown_waits_for_a_pause()
    {
        new StageObject("Gate").Add(new InputController());
        var (thing, taps) = (new InteractableObject { Draggable = false, InputCooldown = 1 }, 0);
        var bell = new StageObject("Bell");
        bell.Add(new BoxCollider(2, 2));
        bell.Add(thing);
        // The loop would hum on by itself, so silence later on proves that something stopped it.
        var hum = bell.Add(new AudioPlayable(SoundClip.At("Effects/drag-loop.ogg")) { Loop = true });
        thing.Playables.AddRange(hum, bell.Add(new EventPlayable { Event = { () => taps++ } }));
        thing.Playables.Add(bell.Add(new EventPlayable { Event = { () => taps += 100 } }));
        // Types and playables are paired by index. The third pair waits for a drag, which
        // Draggable rules out, and would spoil the count by 100.
        thing.PlayableInteractionTypes.AddRange(InteractionTypes.Tap, InteractionTypes.Tap, InteractionTypes.Drag);
        show.Step();
        var finger = new Finger(show);

        finger.Press(thing);
        Assert.True(bell.Need<SoundSource>().IsPlaying);
        finger.Release();
        Assert.False(bell.Need<SoundSource>().IsPlaying);

        // With the clock stopped, two played seconds do not use up the cooldown of 1, so this tap
        // is ignored. After one second at normal speed the next press counts, which makes 2.
        Clock.Scale = 0;
        show.Play(2);
        finger.Tap(thing);
        Clock.Scale = 1;
        show.Play(1);
        finger.Press(thing);
        // The finger is still down: disabling the input has to silence the hum just as a release
        // does.
        InputController.DisableInput();

        Assert.Equal(2, taps);
        Assert.False(bell.Need<SoundSource>().IsPlaying);
    }

    [Fact]
    public void A_timelines_sounds_obey_the_switch_of_the_effects()
    {
        var timeline = new Timeline("Intro")
        {
            new TrackGroup("All") { new SoundTrack("Hum") { { 0, SoundClip.At("Effects/drag-loop.ogg") } } },
        };
        var player = new StageObject("Intro").Add(new TimelinePlayer(timeline));
        // The track is given no mixer group, so the enforcer must route its source within the next
        // step.
        player.Object.Add(new MixerCompatibilityEnforcer());

        show.Step();

        Assert.Same(Mixer.Effects, player.Timeline.OfType<SoundTrack>().Single().Source.Group);
    }

    [Fact]
    public void The_classic_speed_controller_lasts_until_a_scene_of_the_newer_half_opens()
    {
        show.Write("Room", () => { });
        var controller = new StageObject("Speed").Add(new GameSpeedControllerOrigin());
        show.Open("Room");
        Assert.False(controller.IsDestroyed);

        // The flag is static and is looked at when a scene opens, so it has to be set before Open.
        VadavizezaToOriginTransition.CURRENT_SCENE_BELONGS_TO_VADAVIZEZA = true;
        show.Open("Room");

        Assert.True(controller.IsDestroyed);
    }

    [Fact]
    public void Who_listens_once_hears_the_first_of_two_rings()
    {
        var (bell, ear) = (new LabeledEvent("Bell"), new Ear());
        // The constructor subscribes by itself, so the instance need not be kept. The handler is
        // found by its name.
        _ = new OneTimeEventDelegate(bell, ear, nameof(Ear.Hear));

        EventMessagingBus.SendMessage(bell, new SimpleMessage());
        EventMessagingBus.SendMessage(bell, new SimpleMessage());

        Assert.Equal(1, ear.Rings);
    }

    sealed class Ear
    {
        public int Rings { get; private set; }

        [Operation]
        public void Hear() => Rings++;
    }
}
