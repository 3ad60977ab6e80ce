namespace Corvanta;

/// <summary>Hands the <see cref="AudioHandler"/> its master group, and is gone with its object.</summary>
public sealed class AudioMixerInjector(string audioMixer = Mixer.Master) : Component
{
    protected override void OnCreated()
    {
        AudioHandler.UpdateMixer(audioMixer);
        Object.Destroy();
    }
}
