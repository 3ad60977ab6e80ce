/*
 * Fades the mixer to silence, switches the music off, opens a scene and checks that the master
 * volume returns while the music stays silent.
 */
namespace Corvanta.Core.Tests;

public sealed class ClassicMixTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void What_was_faded_out_is_back_once_a_scene_has_opened_and_the_switches_hold()
    {
        show.Write("Room", () => { });
        var mixer = AudioMixerHandler.Template.Copy().Need<AudioMixerHandler>();
        mixer.FadeAudio(FadeEffect.fadeOut, 1);
        show.Play(2);
        Assert.Equal(Mixer.Silence, Mixer.Get("Master_Volume"));
        Constants.MUSIC_VOLUME = 0;
        AudioMixerHandler.UpdateSoundsForGame();

        show.Open("Room");
        show.Play(1);

        Assert.Equal(0, Mixer.Get("Master_Volume"));
        AudioMixerHandler.ChangeAudioSnapshot(AudioSnapshot.normal, 0);
        // Even a change of snapshot must not bring the music back, while the effects get their
        // level.
        Assert.Equal((Mixer.Silence, -10), (Mixer.Get("ClassicMusic_Volume"), Mixer.Get("ClassicEffects_Volume")));
    }
}
