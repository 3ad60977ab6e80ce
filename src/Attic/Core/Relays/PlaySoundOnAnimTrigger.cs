namespace Corvanta.Utilities;

/// <summary>Lets an event of a clip play a sound.</summary>
public sealed class PlaySoundOnAnimTrigger(SoundSource source) : Component
{
    [Operation]
    public void PlaySound() => source.Play();
}
