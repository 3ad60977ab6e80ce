/*
 * Plays timelines on one figure and checks what their tracks do to curriculum items, animators and
 * voices. Item notes how it was presented, and Hum makes a voice of sounding and silent half
 * seconds, so that the expected state at a given moment can be counted out. Playback runs on the
 * rehearsal's clock, and each test adds its own players and components to the shared figure.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Vadavizezas.Tests;

public sealed class TimelineTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly StageObject figure;

    public TimelineTests()
    {
        show.Write("Game", () => { }, Pellix.Front);
        show.Open("Game");
        figure = new StageObject("Figure");
    }

    public void Dispose() => show.Dispose();

    [Fact]
    public void Each_item_gives_the_clip_its_length_and_is_presented_in_every_playing_of_its_own_player()
    {
        // Both players share this sheet, so an item given to one of them must not be presented by
        // the other.
        var sheet = new Timeline("Hint") { new TrackGroup("All") { new CurriculumTrack("Words") { { 1, "Word" } } } };
        var (player, other) = (figure.Add(new TimelinePlayer(sheet)), figure.Add(new TimelinePlayer(sheet)));
        var (cat, ox) = (new Item(2.4f), new Item(0.5f));

        player.UpdateCurriculumTrack("Words", "Word", cat, scale: false);
        // The clip starts at 1 and takes the item's length: 1 + 2.4 = 3.4.
        Assert.Equal(3.4f, player.Duration, 3);
        show.Finish(player.PlayAndWait().AsTask());
        show.Finish(other.PlayAndWait().AsTask());
        player.UpdateCurriculumTrack("Words", "Word", ox);
        show.Finish(player.PlayAndWait().AsTask());
        // Without its audio the item does not set the length. The clip keeps the 0.5 that the ox
        // gave it, which is why the cat's second entry ends in 0.5 and not in 2.4.
        player.UpdateCurriculumTrack("Words", "Word", cat, playAudio: false);
        show.Finish(player.PlayAndWait().AsTask());

        Assert.Equal([(true, false, true, 2.4f), (true, false, false, 0.5f)], cat.Played);
        Assert.Equal([(true, false, true, 0.5f)], ox.Played);
    }

    [Fact]
    public void An_animator_on_two_tracks_gets_its_controller_back_only_when_it_is_handed_back()
    {
        // Both tracks drive the same animator. The second must not note the controller as already
        // gone, or there would be nothing to hand back.
        var nod = new KeyedClip("Nod").Y((0, 0), (0.2f, 1));
        var chart = StateChart.Of(nod);
        var animator = figure.Add(new Animator(chart));
        var player = figure.Add(
            new TimelinePlayer(
                new("Both")
                {
                    new AnimationTrack("A", figure) { { 0, nod } },
                    new AnimationTrack("B", figure) { { 0, nod, 0.5f } },
                }
            )
        );
        var controllers = player.PlayAfterDisablingAnimators();
        show.Play(1);
        // Playing on past both clips does not restore the controller. The caller has to pass back
        // what it received.
        Assert.Null(animator.Controller);
        player.StopAfterEnablingAnimators(controllers);
        Assert.Same(chart, animator.Controller);
    }

    [Fact]
    public void A_mouth_stands_still_in_a_pause_of_the_voice_and_is_free_again_at_its_end()
    {
        var mouth = figure.Add(new Animator(StateChart.Of(new KeyedClip("Talk"))));
        var sync = figure.Add(new SimpleDialogueSync { mouthAnimator = mouth, talkingParameter = "Talking" });
        var ends = 0;
        sync.DialogueSyncCompleted += () => ends++;
        // Two seconds of voice: sound, silence, sound, silence. A look is taken in the middle of
        // each half second, and a fifth one after the end.
        sync.StartTimelineDialogueSync(Hum(true, false, true, false));
        List<(float, bool)> seen = [];
        for (var part = 0; part < 5; part++)
        {
            show.Play(0.25f);
            seen.Add((mouth.Speed, mouth.Bool("Talking")));
            show.Play(0.25f);
        }
        // In a silent part the mouth is stopped by its speed while "Talking" stays true. At the
        // end "Talking" goes false and the speed returns to 1, so that other animations can run.
        Assert.Equal([(1, true), (0, true), (1, true), (0, true), (1, false)], seen);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_puppet_speaks_lines_back_to_back_waits_in_a_pause_and_falls_silent_with_its_timeline()
    {
        var puppet = figure.Add(new Actor(Pellix.Front));
        var sync = figure.Add(new SimpleDialogueSync());
        var (first, second) = (Hum(true), Hum(true, true, true));
        var player = figure.Add(
            new TimelinePlayer(
                new("Talk")
                {
                    new DialogueSyncTrack("Lines", sync) { { 0, first }, { 0.5f, second } },
                }
            )
        );
        player.Play();
        show.Play(0.8f);
        // At 0.8 the second line has been speaking for 0.3 seconds.
        Assert.Same(second, sync.CurrentSource!.Clip);
        Assert.Equal("talk", puppet.LookOf("mouth"));

        Clock.Scale = 0;
        show.Play(5);
        Clock.Scale = 1;
        show.Play(0.3f);
        // The five seconds at scale 0 do not count: 0.3 before the pause and 0.3 after it make
        // 0.6.
        Assert.Equal(0.6f, sync.CurrentSource.Time, 0.06f);

        player.Stop();
        show.Play(0.3f);
        // The second line would last until 2.0, so the silence here comes from the stop.
        Assert.False(sync.IsSpeaking || sync.CurrentSource.IsPlaying);
        Assert.NotEqual("talk", puppet.LookOf("mouth"));
    }

    // Half a second of a voice's pitch, or of silence, for each.
    static SoundClip Hum(params bool[] parts) =>
        new(
            "hum",
            [
                .. parts.SelectMany(sounds =>
                    Enumerable.Range(0, 24000).Select(i => sounds ? 0.3f * MathF.Sin(i * 0.05f) : 0)
                ),
            ],
            48000
        );

    sealed class Item(float length) : IPlayableCurriculum
    {
        public List<(bool, bool, bool, float)> Played { get; } = [];

        public float GetCurriculumDuration() => length;

        /// <summary>
        /// The body is an iterator, so an entry is made when the story is run, not when this method
        /// is called.
        /// </summary>
        public Story PlayCurriculum(bool highlight, bool scale, bool playAudio, float scaleDuration)
        {
            Played.Add((highlight, scale, playAudio, scaleDuration));
            yield break;
        }
    }
}
