using Corvanta.Dovodizudud.PellixRobin;
using Corvanta.Look.Screens;
using Corvanta.MissionArea;
using Corvanta.MissionArea.FIMA;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

public sealed class HologramTests : IDisposable
{
    readonly AtHome home = new();

    static RobinButtonInMissionAreaHandler Call => Find.First<RobinButtonInMissionAreaHandler>()!;

    public void Dispose() => home.Dispose();

    internal static void CallHome(AtHome home)
    {
        home.Show.PlayUntil(() => InputController.InputAvailable);
        home.Show.Play(0.5f);
        home.Tap(Find.Named("Buttons/face")!);
    }

    [Fact]
    public void On_the_first_visit_his_picture_is_there_to_be_tapped_and_he_introduces_his_button_once()
    {
        Store.Save(new FIMASaveData());
        home.Show.Open(MissionAreaManager.SceneName);
        Assert.False(Call.Button.IsOn);
        home.Show.PlayUntil(() => Find.First<FIMAController>()!.IsAsking);
        Assert.Equal(Call.Hologram.Reach, Assert.Single(Sighting.All(static cue => cue.IsAsked)).Cue.Object);

        home.Show.PlayUntil(() => Store.Load<FIMASaveData>().FIMAShown, atMost: 150);
        Assert.True(Call.Button.IsOn && InputController.InputAvailable);

        home.Show.Open(MissionAreaManager.SceneName);
        Assert.True(Call.Button.IsOn);
    }

    [Fact]
    public void Its_mouth_follows_the_sound_while_the_search_stands_still()
    {
        home.Show.Open(MissionAreaManager.SceneName);
        CallHome(home);
        home.Show.Step();
        var (robin, stoppedAt) = (Call.Hologram.Figure, Clock.Time);
        List<(float Loudness, bool IsOpen)> frames = [];

        home.Show.PlayUntil(() =>
        {
            frames.Add((robin.Voice?.Loudness ?? 0, robin.LookOf("mouth") == "talk"));
            return Clock.Scale > 0;
        });

        // A mouth needs a moment to open, and a longer one to close.
        var loud = Moments(2, loudness => loudness > 0.06f);
        var silent = Moments(9, loudness => loudness < 0.004f);
        Assert.True(loud.Count > 30 && silent.Count > 30, $"{loud.Count} loud and {silent.Count} silent frames");
        Assert.All(loud, Assert.True);
        Assert.All(silent, Assert.False);
        Assert.Equal(stoppedAt, Clock.Time);
        Assert.False(robin.Object.IsActive || Find.First<BackgroundScroller>()!.Pause);

        List<bool> Moments(int lasting, Func<float, bool> holds) =>
            [
                .. Enumerable
                    .Range(0, frames.Count - lasting)
                    .Where(i => frames.Skip(i).Take(lasting + 1).All(frame => holds(frame.Loudness)))
                    .Select(i => frames[i + lasting].IsOpen),
            ];
    }

    [Fact]
    public void It_does_not_come_through_a_closed_gate_and_never_leaves_time_standing()
    {
        home.Show.Open(MissionAreaManager.SceneName);
        InputController.DisableInput();
        Call.OnRobinButtonClick();
        Assert.Equal(1, Clock.Scale);

        CallHome(home);
        Call.OnRobinButtonClick();
        Assert.Equal(0, Clock.Scale);
        home.Show.Open("FDHRCommon");

        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void The_face_on_the_button_speaks_a_line_and_comes_to_rest()
    {
        home.Show.Open(MissionAreaManager.SceneName);
        home.Show.Open("FDHRCommon", LoadMode.Additive);
        var speaker = Find.First<PellixRobinSpeaker>()!;
        var (face, ring) = (speaker.Object.Child("Face/Sign")!.Need<Image>(), speaker.Object.Child("Ring")!);

        var line = speaker.StartRoutine(speaker.PlayDialogue(PellixRobinAudioDB.NAME.RobinHint));
        home.Show.PlayUntil(() => face.Sprite == HologramParts.SpeakingFace && ring.LocalScale.X > 1.5f, atMost: 2);
        home.Show.Finish(line.AsTask());
        home.Show.Play(0.3f);

        Assert.Equal((HologramParts.Face, 1), (face.Sprite, ring.LocalScale.X));
    }

    [Theory]
    [InlineData(0, 1.5f)]
    [InlineData(0.0067f, 2)]
    [InlineData(9, 2.5f)]
    public void The_ring_of_the_talking_button_swells_within_bounds(float amplitude, float size) =>
        Assert.Equal(size, PellixRobinSpeaker.PulseFor(amplitude), 0.01f);
}
