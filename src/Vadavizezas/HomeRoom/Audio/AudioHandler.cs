namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The home room's sound, for as long as there is an <see cref="AudioObject"/>.</summary>
public static class AudioHandler
{
    /// <summary>For those words of Robin's that have no name in his table: months, days and numbers.</summary>
    public static SoundSource? DialogueSource => AudioObject.instance?.Dialogue;

    public static PellixRobinAudio PellixRobinAudio { get; } = new();

    /// <summary>Answers its length in seconds.</summary>
    public static float Play(HomeroomAudioDB.NAME clip)
    {
        clip.Play();
        return clip.GetClipLength();
    }

    public static bool IsPlaying(HomeroomAudioDB.NAME clip) => clip.IsPlaying();

    public static void Stop(HomeroomAudioDB.NAME clip) => clip.Stop();

    /// <summary>Speaks the clip as a step of a sequence, and falls silent when that is killed.</summary>
    public static Sequence? AddToSequence(SoundClip? clip) =>
        clip != null && DialogueSource is { } source
            ? Spoken(source, () => source.Play(clip), clip.Length, source.Stop)
            : null;

    /// <inheritdoc cref="AddToSequence(SoundClip)"/>
    public static Sequence? AddToSequence(PellixRobinAudioDB.NAME clip) =>
        AudioObject.instance is { } owner
            ? Spoken(owner, () => clip.Play(), clip.GetClipLength(), () => clip.Stop())
            : null;

    static Sequence Spoken(IMortal owner, Action play, float seconds, Action stop)
    {
        var sequence = new Sequence(owner).Call(play).Rest(seconds);
        sequence.Finally(stop);
        return sequence;
    }
}
