using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A mushroom, or a light in the trees. Touched, it wobbles and chimes.</summary>
sealed class WoodToy(Sprite paper) : Component
{
    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(paper));
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => this.PunchScale(new Vector2(0.12f, -0.12f), 0.5f, vibrato: 5));
        touch.Tapped.Add(() => Sounds.Drum.Play());
    }
}
