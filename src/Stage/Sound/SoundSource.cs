namespace Corvanta.Stage;

/// <summary>
/// Plays clips: <c>yield return voice.Play(hello);</c>. Sound ignores the time scale, and stops when its source is
/// switched off or destroyed.
/// </summary>
public sealed class SoundSource(SoundClip? clip = null) : Component
{
    readonly List<Playback> playing = [];
    Playback? main;
    float startAt;

    /// <summary>What <see cref="Play()"/> plays.</summary>
    public SoundClip? Clip { get; set; } = clip;

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>2 is twice as fast and an octave higher; below 0 it plays backwards, from the end.</summary>
    public float Pitch { get; set; } = 1;

    public bool Loops { get; set; }

    public bool IsMuted { get; set; }

    /// <summary>Plays its clip whenever it is switched on.</summary>
    public bool PlaysByItself { get; init; }

    /// <summary>The name of its group in the <see cref="Mixer"/>; it can change in the middle of a clip.</summary>
    public string Group { get; set; } = Mixer.Master;

    public bool IsPaused { get; private set; }

    /// <summary>A paused source is not playing.</summary>
    public bool IsPlaying => !IsPaused && playing.Count > 0;

    /// <summary>How loud its newest sound is at this moment, before the mixer. 0 for a clip that is streamed.</summary>
    public float Loudness
    {
        get
        {
            if (!IsPlaying || playing[^1].Clip is { IsStreamed: true })
                return 0;
            Span<float> samples = stackalloc float[Loudspeaker.Rate / Clock.FramesPerSecond];
            playing[^1].ReadRecent(samples);
            var energy = 0f;
            foreach (var sample in samples)
                energy += sample * sample;
            return MathF.Sqrt(energy / samples.Length);
        }
    }

    /// <summary>The place in its clip, in seconds. Set while nothing plays, it is where the next play starts.</summary>
    public float Time
    {
        get => main?.Time ?? startAt;
        set
        {
            if (main == null)
                startAt = value;
            else
                main.Time = value;
        }
    }

    /// <summary>Plays <see cref="Clip"/>, in place of what it was playing.</summary>
    public Playback Play()
    {
        main?.Stop();
        var playback = Begin(Clip, startAt, overlayVolume: null);
        (main, startAt) = (playback.IsOver ? null : playback, 0);
        return playback;
    }

    /// <summary>Makes this its clip and plays it.</summary>
    public Playback Play(SoundClip? clip)
    {
        Clip = clip;
        return Play();
    }

    /// <summary>Plays a clip once, on top of whatever else it plays.</summary>
    public Playback Overlay(SoundClip? clip, float volume = 1) => Begin(clip, 0, volume);

    public void Pause() => IsPaused = playing.Count > 0;

    public void Resume() => IsPaused = false;

    public void Stop()
    {
        while (playing.Count > 0)
            playing[^1].Stop();
        IsPaused = false;
    }

    public Tween FadeTo(float volume, float seconds) =>
        Tween.Of(this, () => Volume, now => Volume = now, volume, seconds);

    /// <summary>The <see cref="Spectrum"/> of its newest sound at this moment, before the mixer; zeros in silence.</summary>
    public void ReadSpectrum(Span<float> bins)
    {
        bins.Clear();
        if (!IsPlaying)
            return;
        if (playing[^1].Clip is { IsStreamed: true } streamed)
            throw new InvalidOperationException(
                $"{streamed} is too long to have a spectrum, unless it is loaded whole."
            );
        Span<float> samples = stackalloc float[Spectrum.Samples];
        playing[^1].ReadRecent(samples);
        Spectrum.Of(samples, bins);
    }

    internal void Forget(Playback playback)
    {
        playing.Remove(playback);
        if (main == playback)
            main = null;
    }

    protected override void OnEnabled()
    {
        if (PlaysByItself)
            Play();
    }

    protected override void OnDisabled() => Stop();

    Playback Begin(SoundClip? clip, float from, float? overlayVolume)
    {
        var playback = new Playback(this, clip, from, overlayVolume);
        playing.Add(playback);
        IsPaused = false;
        if (!IsRunning)
            playback.Stop();
        return playback;
    }
}
