using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>A bubble in which somebody may be hiding. It pops at a tap.</summary>
sealed class Hideout : Component
{
    readonly Tappable skin = new();

    public Beat Tap(CueRole role) => skin.Tap(role);

    public void Giggle()
    {
        Sounds.TapOnMe.Play();
        this.PunchScale(0.2f, 0.7f, vibrato: 5);
    }

    public void Pop()
    {
        Sounds.BubbleTap.Play();
        Particles.Burst(ParticleKind.Bubbles, Object.Position.AsVector2());
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Depth.Waiting });
        Object.Add(new CircleCollider(1.3f));
        Object.Add(skin);
        skin.Tapped.Add(Pop);
        Object.Put("Paper", new SpriteRenderer(ChoirProps.Bubble)).Sized(0.9f);
        Object.LocalScale = new Vector3(0, 0, 1);
        Sounds.Bubble.Play();
        this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }
}
