namespace Corvanta.AudioTool;

// The one voice that says letters, words and numbers. It is the oldest handler's, and a pause does not hold it.
public sealed partial class AudioHandler
{
    /// <summary>For <see cref="Speakers.SpeaksAs"/>: a puppet whose mouth says the curriculum.</summary>
    public const string CurriculumSpeaker = "Curriculum";

    const float ShortestDucking = 0.2f;
    const float DuckedDecibels = 10;

    static SoundSource? Voice
    {
        get
        {
            foreach (var handler in Desk.Handlers)
                if (handler.CurriculumAudioSource is { IsRunning: true } source)
                    return source;
            return null;
        }
    }

    /// <summary>Cuts off the clip before it, lowers music and effects meanwhile, and answers its length.</summary>
    public static float PlayCurriculum(SoundClip? clip, float volume = 1, float pitch = 1)
    {
        if (clip == null || Voice is not { } voice)
            return 0;
        (voice.Volume, voice.Pitch) = (volume, pitch);
        var playback = voice.Play(clip);
        Log.Info($"{Clock.Time:0.0} s {CurriculumSpeaker}: {clip.Name}");
        Speakers.GiveVoice(CurriculumSpeaker, voice);
        if (clip.Length >= ShortestDucking)
            Ducking.Under(voice, playback, DuckedDecibels, DuckedDecibels);
        return clip.Length / pitch;
    }

    /// <summary>
    /// For a touch beside the task: while somebody else is speaking, nothing is said and the answer is 0.
    /// </summary>
    public static float PlayAside(SoundClip? clip) => Ducking.IsAnyoneHeard(except: Voice) ? 0 : PlayCurriculum(clip);

    /// <summary>Only if it is saying this clip.</summary>
    public static void StopCurriculum(SoundClip? clip) =>
        Desk.Handlers.Find(handler => handler.CurriculumAudioSource?.Clip == clip)?.CurriculumAudioSource?.Stop();

    /// <summary>Whatever it is saying.</summary>
    public static void StopCurriculum() => Voice?.Stop();

    public static bool IsCurriculumPlaying() => Voice is { IsPlaying: true };
}
