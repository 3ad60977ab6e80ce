using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A note on a thread. Touched, it sounds and swings.</summary>
sealed class HangingNote : Component
{
    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Bandstand.Note));
        var spring = Object.Add(new Springy());
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => spring.Nudge());
        touch.Tapped.Add(() => Sounds.Note.Play());
    }
}
