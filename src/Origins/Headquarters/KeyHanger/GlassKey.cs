using Corvanta.ProgressionSystem.LostCompass;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;

namespace Corvannta.HQ;

/// <summary>
/// The child's key to play with. Each of its places has a note of its own, so that songs can be tapped on it: a bit rings,
/// and pale paper only knocks. A golden section swings all together.
/// </summary>
public sealed class GlassKey(Key key) : Component
{
    const float Highest = 1.6f;
    const float Lowest = 0.7f;

    // Whatever is tapped one after the other, these go together.
    static readonly int[] semitones = [-9, -7, -5, -2, 0, 3, 5, 7, 10, 12];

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

    public void TappedBit(KeySection section, KeyBit bit, float pitch)
    {
        var target = IsSectionFilled(section) ? section.Object : bit.Object;
        target.PunchScale(0.2f, 0.6f, vibrato: 6);
        Particles.Burst(ParticleKind.Stars with { Burst = 10 }, bit.Object.Position.AsVector2());
        RingAt(pitch);
    }

    protected override void OnCreated()
    {
        Object.Add(ringing);
        var bits = key.KeySections.SelectMany(section => section.KeyBits.Select(bit => (section, bit)));
        foreach (var (place, (section, bit)) in bits.Index())
        {
            var pitch = MathF.Pow(2, semitones[place % semitones.Length] / 12f);
            LetRing(bit.Object, () => TappedBit(section, bit, pitch));
            LetRing(key.Blanks[place], () => TappedBlank(key.Blanks[place], pitch));
        }
    }

    static void LetRing(StageObject place, Action ring)
    {
        place.Add(new BoxCollider(KeyBit.Width, KeyBit.Height));
        place.Add(new Tappable { Role = CueRole.Toy }).Tapped.Add(ring);
    }

    void TappedBlank(StageObject blank, float pitch)
    {
        blank.PunchScale(-0.1f, 0.4f, vibrato: 6);
        ringing.Pitch = pitch;
        ringing.Play(sounds["KeyBit1"]);
    }

    void RingAt(float pitch)
    {
        ringing.Pitch = pitch;
        ringing.Play(sounds["KeyBit2"]);
        ringing.Overlay(sounds["KeyBit1"].Next().Clip);
    }
}
