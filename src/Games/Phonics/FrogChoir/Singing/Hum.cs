/*
 * Loops one synthesised clip for every singer and bends it to the voice's note in the current
 * chord. Whoever sets IsHeld only asks for sound or silence; Update fades towards it frame by
 * frame.
 */
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The note that a singer holds beneath its part. It follows the chords of the <see cref="Tune"/>.</summary>
sealed class Hum(Voice voice) : Component
{
    const int Rate = 11025;
    const int Hertz = 349;
    const float Volume = 0.5f;
    const float Swiftness = 14;

    readonly SoundSource source = new(Ooh) { Loops = true, Volume = 0 };

    /// <summary>One second of an F, which loops without a seam.</summary>
    public static SoundClip Ooh { get; } = new("ooh", [.. Enumerable.Range(0, Rate).Select(Sample)], Rate);

    public bool IsHeld { get; set; }

    protected override void OnCreated()
    {
        source.Group = Sounds.Tap.GetAudioSource()?.Group ?? source.Group;
        Object.Add(source);
    }

    protected override void Update()
    {
        var sounds = IsHeld && Clock.Scale > 0;
        // Once released, it runs on until the fade has stopped the source.
        if (!sounds && !source.IsPlaying)
            return;
        source.Pitch = Tune.PitchOf(Tune.NoteOf(voice.Index, Tune.Beats));
        // Unscaled, so that it still fades out while the clock's scale is 0.
        source.Volume = float.Lerp(source.Volume, sounds ? Volume : 0, Swiftness * Clock.UnscaledDelta);
        if (!source.IsPlaying)
            source.Play();
        else if (source.Volume < 0.002f)
            source.Stop();
    }

    static float Sample(int index)
    {
        var time = (float)index / Rate;
        // In half turns, as SinPi takes them. In one second the terms make 349 and 5 whole cycles,
        // so the end meets the start; Hertz must stay whole.
        var turns = 2 * Hertz * time + 0.15f * float.SinPi(10 * time);
        return 0.2f * float.SinPi(turns) + 0.06f * float.SinPi(2 * turns) + 0.02f * float.SinPi(3 * turns);
    }
}
