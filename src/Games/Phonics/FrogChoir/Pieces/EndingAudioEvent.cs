using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The sound of a singer's somersault in the ending.</summary>
static class EndingAudioEvent
{
    public static void PlayEndingSFX() => Sounds.Flip.Play();
}
