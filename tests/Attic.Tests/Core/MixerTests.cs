/*
 * Follows the mixer through two scenes and a volume set by hand. The manager survives the scene
 * changes, and destroying it brings the master back to 0.
 */
using Corvanta.AudioMixerService;

namespace Corvanta.Attic.Tests;

public sealed class MixerTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_classic_scene_gets_its_own_mix_and_silence_is_eighty_decibels_down()
    {
        var manager = new StageObject("Mixer").Add(new AudioMixerManager());
        manager.Object.Survive();
        Mixer.AddSnapshot("B", ("BGM_Volume", -12));
        show.Write("B", () => { });
        show.Write("Vedud", () => { });

        show.Open("B");
        // The master starts below 0 and fades in after the scene opens.
        Assert.True(Mixer.Get("Master") < 0);
        show.Play(1.2f);
        Assert.Equal((0, -12), (Mixer.Get("Master"), Mixer.Get("BackgroundVolume")));
        show.Open("Vedud");
        show.Play(1.2f);
        // No snapshot was added for this scene, so the mix of B stays.
        Assert.Equal(-12, Mixer.Get("BackgroundVolume"));

        manager.SetMasterVolume(0);
        // Zero has no finite value in decibels, hence the floor of -80.
        Assert.Equal(-80, Mixer.Get("Master"));
        manager.Object.DestroyNow();
        Assert.Equal(0, Mixer.Get("Master"));
    }
}
