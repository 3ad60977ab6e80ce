namespace Corvanta;

/// <summary>A sound among the effects, from its start at each play.</summary>
public sealed class AudioPlayable(SoundClip audio) : PlayableReference
{
    public SoundClip Audio { get; set; } = audio;

    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    SoundSource Source => field ??= Object.Add(new SoundSource { Group = Mixer.Effects });

    public override void Play()
    {
        (Source.Loops, Source.Volume) = (Loop, Volume);
        Source.Play(Audio);
    }

    public override void Stop() => Source.Stop();
}
