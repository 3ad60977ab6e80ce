namespace Corvanta.AudioTool.Data;

/// <summary>Says which group of the mixer a clip goes to.</summary>
public enum MRConfigType
{
    SFX,
    DIALOGUE,
    MUSIC,
    MASTER,
}

/// <summary>How a clip is played. Times are places in the clip, counted from its end if it plays backwards.</summary>
public sealed class MRConfigurableAudioClip
{
    public MRConfigType audioType;
    public SoundClip? audio;
    public float speed;
    public string name = "";
    public float start;
    public float stop;

    /// <summary>Where the fade-in, which begins at <see cref="start"/>, ends.</summary>
    public float fadeInTime;

    /// <summary>Where the fade-out, which ends at <see cref="stop"/>, begins.</summary>
    public float fadeOutTime;
    public bool reverse;
    public float volume = 1;
    public bool loop;
    public float delay;

    /// <summary>What is said in it.</summary>
    public string? Words { get; private set; }

    public string Id { get; } = Guid.NewGuid().ToString();

    /// <summary>It begins at the clip's start, so its source can loop it without a seam.</summary>
    public bool IsFullLoop => stop - start == stop;

    public float Pitch => reverse ? -speed : speed;

    internal string Group =>
        audioType switch
        {
            MRConfigType.MASTER => AudioHandler.AudioMixer,
            MRConfigType.MUSIC => Mixer.Music,
            _ => Mixer.Effects,
        };

    public float GetLength() => stop - start;

    /// <summary>By name alone.</summary>
    public override bool Equals(object? obj) => obj is MRConfigurableAudioClip other && name == other.name;

    public override int GetHashCode() => name.GetHashCode();

    /// <summary>In all but id, type and words.</summary>
    public bool ValuesEqual(MRConfigurableAudioClip other) => Values.Equals(other.Values);

    internal MRConfigurableAudioClip Copy() => (MRConfigurableAudioClip)MemberwiseClone();

    /// <summary>From now on it plays the whole of this take.</summary>
    internal MRConfigurableAudioClip Load(Take take)
    {
        (audio, start, fadeInTime, fadeOutTime, stop) = (take.Clip, 0, 0, take.Seconds, take.Seconds);
        Words = take.Text;
        audioType = take.Kind switch
        {
            TakeKind.Music => MRConfigType.MUSIC,
            TakeKind.Speech or TakeKind.Voice => MRConfigType.DIALOGUE,
            _ => MRConfigType.SFX,
        };
        return this;
    }

    object Values => (name, audio, speed, start, stop, fadeInTime, fadeOutTime, reverse, volume, loop, delay);
}
