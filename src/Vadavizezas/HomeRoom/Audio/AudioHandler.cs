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
}
