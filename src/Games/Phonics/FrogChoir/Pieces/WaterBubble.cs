/*
 * Shows, nudges and removes a bubble that can be tapped. Rise switches the object on and Pop
 * switches it off without destroying it, so one bubble can rise again.
 */
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Somebody is hiding below it. It pops when it is tapped, or after a while by itself.</summary>
sealed class WaterBubble : Component
{
    readonly Tappable skin = new();

    public void Rise()
    {
        Object.IsOn = true;
        // Starts from nothing, so that the tween below has something to grow; z stays at 1.
        Object.LocalScale = new Vector3(0, 0, 1);
        Sounds.Bubble.Play();
        Particles.Burst(ParticleKind.Bubbles, Object.Position.AsVector2());
        this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    public Beat Tap() => skin.Tap();

    public Tween Call()
    {
        Sounds.TapOnMe.Play();
        return this.PunchScale(0.3f, 1, vibrato: 5);
    }

    public void Pop()
    {
        // The rising sound may still be playing when it pops.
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
        Object.Put("Paper", new BubblePaper());
    }
}
