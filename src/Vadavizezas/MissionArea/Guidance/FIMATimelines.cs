/*
 * Builds the three timelines that introduce Robin's button and hands them to a FIMAController,
 * which plays them in turn. Put wires up the stage once; after that the controller decides when
 * each timeline runs. Every timeline is timed by its spoken line, so a longer recording moves the
 * later cues with it. All of them share one voice and the hologram of the same robin.
 */
using Corvanta.Dovodizudud;

namespace Corvanta.MissionArea.FIMA;

/// <summary>What Robin does while his button is introduced: he arrives as a picture of light, offers a trick, and shows it.</summary>
sealed class FIMATimelines(RobinButtonInMissionAreaHandler robin)
{
    const float Unfolded = 1.2f;
    const float Breath = 0.4f;

    // The fastest words first; then he goes.
    const float ShrinksBeforeTheEnd = 0.2f;

    static readonly SoundTable lines = SoundTable.Named(nameof(FIMAController));
    static readonly AudioDB<FIMAAudioDB.Clips> sounds = new();

    readonly SoundSource voice = new();

    public static IEnumerable<Asset> Needs => [lines, sounds];

    Hologram Hologram => robin.Hologram;

    /// <summary>The button waits out of sight until its sequence has been played, or is cancelled.</summary>
    public static FIMAController Put(StageObject stage, ButtonPanel buttons, RobinButtonInMissionAreaHandler robin)
    {
        var parts = new FIMATimelines(robin);
        var place = stage.Put("First Visit", new AudioHandler(sounds)).Object;
        place.Add(parts.voice);
        var sparkles = new Particles(ParticleKind.Stars with { Rate = 0, Burst = 16 });
        var introduction = place.Add(
            new FIMAController(buttons, Player(parts.Start()), Player(parts.Idle()), Player(parts.Complete()))
            {
                RobinButtonParticles = buttons.Content.Object.Put(
                    "Sparkles",
                    sparkles,
                    robin.Button.LocalPosition.AsVector2()
                ),
            }
        );
        // Taps count only between the end of Start and the beginning of Complete, while the
        // controller is asking.
        robin.Hologram.Reach.Add(Cue.Tap().While(() => introduction.IsAsking));
        // The button is switched off here and listed with the controller, which switches it on
        // once Complete has played.
        introduction.TemporarilyDisabledObjects.Add(robin.Button);
        robin.Button.IsOn = false;
        return introduction;

        TimelinePlayer Player(Timeline timeline) =>
            new StageObject(timeline.Name, place).Add(new TimelinePlayer(timeline));
    }

    Timeline Start() =>
        new(nameof(Start), atLeast: Unfolded + Length("FIMAStartTimeline"))
        {
            new SignalTrack("Robin") { { 0, Hologram.Unfold }, { Unfolded, () => Say("FIMAStartTimeline", "wave") } },
        };

    /// <summary>
    /// The controller compares this timeline's time with its duration to tell whether he is still
    /// speaking, and replays it to ask again.
    /// </summary>
    Timeline Idle() =>
        new(nameof(Idle), TimelineEnd.Hold, atLeast: Length("FIMAIdleTimeline"))
        {
            new SignalTrack("Robin") { { 0, () => Say("FIMAIdleTimeline", "talk") } },
        };

    Timeline Complete()
    {
        var said = Length("FIMACompleteTimeline");
        return new(nameof(Complete), atLeast: said + Hologram.ShrinkingSeconds)
        {
            new SignalTrack("Robin")
            {
                { 0, () => Say("FIMACompleteTimeline", "happytalk") },
                { said - ShrinksBeforeTheEnd, () => Hologram.ShrinkInto(robin.Button) },
            },
        };
    }

    /// <summary>
    /// Measures the first take only, plus a short pause.
    /// </summary>
    static float Length(string line) => lines[line].Takes[0].Clip.Length + Breath;

    void Say(string line, string motion)
    {
        Hologram.Figure.Play(motion);
        voice.Play(lines[line]);
    }
}
