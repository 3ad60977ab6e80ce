using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>A lamp clicks when it is switched on.</summary>
sealed class LightSwitchAudioHandler : Component
{
    protected override void OnEnabled() => Sounds.Switch.Play();
}
