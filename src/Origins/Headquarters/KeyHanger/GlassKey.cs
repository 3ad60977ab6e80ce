using Corvanta.ProgressionSystem.LostCompass;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;

namespace Corvannta.HQ;

/// <summary>The child's key to play with. Each of its bits rings at a tap, and a golden section all together.</summary>
public sealed class GlassKey(Key key) : Component
{
    const float Highest = 1.6f;
    const float Lowest = 0.7f;

    static readonly SoundTable sounds = SoundTable.Named("MapRoom.AudioDB.listSFX");

    readonly SoundSource ringing = new() { Group = Mixer.Effects };

    public static Asset[] Needs => [.. Key.Needs, sounds];

    /// <summary>A level of 0 leaves its bits as they are.</summary>
    /// <param name="next">How full the next bit is, from 0 to 1.</param>
    public void SetProgressionLevel(int level, float next = 0)
    {
        if (level > 0)
            key.Show(level);
        key.ShowGrowing(level, next);
    }

    /// <summary>All that hangs there rings, bit by bit, up a scale.</summary>
    public Story Ring()
    {
        var bits = key.KeySections.SelectMany(section => section.KeyBits).Where(bit => bit.Object.IsActive).ToList();
        foreach (var (index, bit) in bits.Index())
        {
            bit.PunchScale(0.16f, 0.4f);
            RingAt(float.Lerp(Lowest, Highest, (float)index / bits.Count));
            yield return Wait.Seconds(0.13f);
        }
    }

    public static bool IsSectionFilled(KeySection section) => section.Object.Children.All(child => child.IsOn);

    public void TappedBit(KeySection section, KeyBit bit)
    {
        var target = IsSectionFilled(section) ? section.Object : bit.Object;
        Tweens.Of(target).Complete();
        target.PunchScale(0.2f, 0.6f, vibrato: 6);
        PlayTapVfx(target);
    }

    protected override void OnCreated()
    {
        Object.Add(ringing);
        foreach (var section in key.KeySections)
        foreach (var bit in section.KeyBits)
        {
            bit.Object.Add(new BoxCollider(KeyBit.Width, KeyBit.Height));
            bit.Object.Add(new Tappable()).Tapped.Add(() => TappedBit(section, bit));
        }
    }

    void PlayTapVfx(StageObject target)
    {
        Particles.Burst(ParticleKind.Stars with { Burst = 10 }, target.Position.AsVector2());
        RingAt(Chance.Range(Lowest, Highest));
    }

    void RingAt(float pitch)
    {
        ringing.Pitch = pitch;
        ringing.Play(sounds["KeyBit2"]);
        ringing.Overlay(sounds["KeyBit1"].Next().Clip);
    }
}
