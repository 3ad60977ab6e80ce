using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Somebody is hiding below it. It pops when it is tapped, or after a while by itself.</summary>
sealed class WaterBubble : Component
{
    readonly Tappable skin = new();
    readonly Cue hint = Cue.Hint();

    public Story Show(Guide guide)
    {
        Object.IsOn = true;
        Object.LocalScale = new Vector3(0, 0, 1);
        Sounds.Bubble.Play();
        Particles.Burst(ParticleKind.Bubbles, Object.Position.AsVector2());
        var growing = this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        var tap = skin.Tap();
        yield return Wait.Any(tap, Wait.Until(() => guide.Idle >= Patience.BeforeOpening));
        growing.Kill();
        if (!tap.IsOver)
        {
            hint.Enabled = true;
            Sounds.TapOnMe.Play();
            this.PunchScale(0.3f, 1, vibrato: 5);
            yield return Wait.Any(tap, Wait.Until(() => guide.Idle >= 2 * Patience.BeforeOpening));
            hint.Enabled = false;
        }
        Sounds.Bubble.Stop();
        Sounds.BubbleTap.Play();
        Particles.Burst(ParticleKind.Bubbles, Object.Position.AsVector2());
        Object.IsOn = false;
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Depth.Waiting });
        Object.Add(new CircleCollider(1.4f));
        Object.Add(skin);
        Object.Add(hint).Enabled = false;
        Object.Put("Paper", new BubblePaper());
    }
}
