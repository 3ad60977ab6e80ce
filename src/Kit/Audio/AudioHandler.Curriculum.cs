namespace Corvanta.AudioTool;

// The one voice that says letters, words and numbers. It is the oldest handler's, and a pause does not hold it.
public sealed partial class AudioHandler
{
    /// <summary>For <see cref="Speakers.SpeaksAs"/>: a puppet whose mouth says the curriculum.</summary>
    public const string CurriculumSpeaker = "Curriculum";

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

    /// <summary>
    /// Cuts off the word before it, but no sentence: that is heard first, and so is the word itself if it is being said already.
    /// Lowers music and effects meanwhile. Answers in how many seconds it has been said.
    /// </summary>
    public static float PlayCurriculum(SoundClip? clip, float volume = 1, float pitch = 1) =>
        clip != null && Voice is { } voice ? Desk.Words.Say(new(clip, voice, volume, pitch)) : 0;

    /// <summary>
    /// For a touch beside the task: also a word that is taught is heard first. If all that takes long, nothing is said and the
    /// answer is 0.
    /// </summary>
    public static float PlayAside(SoundClip? clip) =>
        clip != null && Voice is { } voice ? Desk.Words.Say(new(clip, voice, IsAside: true)) : 0;

    /// <summary>A word is read part by part: until this is over, no touch talks into its rests, either.</summary>
    public static Beat Reading(Beat reading)
    {
        Desk.Words.Read(reading);
        return reading;
    }

    /// <summary>Only if it is saying this clip, or about to.</summary>
    public static void StopCurriculum(SoundClip? clip) => Desk.Words.FallSilent(word => word.Clip == clip);

    /// <summary>Whatever it is saying.</summary>
    public static void StopCurriculum() => Desk.Words.FallSilent(static _ => true);

    /// <summary>Also while a word waits for the end of a sentence.</summary>
    public static bool IsCurriculumPlaying() =>
        Voice is { IsPlaying: true } || (Desk.Words.IsAwaited && Clock.Scale > 0);

    /// <summary>This very word is heard now, and goes on if it is asked for once more.</summary>
    internal static bool IsSaying(SoundClip? clip) =>
        clip != null && Voice is { } voice && Desk.Words.IsSaying(new(clip, voice));

    /// <summary>Somebody is speaking, and neither this voice nor the guide.</summary>
    internal static bool IsSentenceHeard => Ducking.SecondsLeft(Voice, Desk.Words.Guide) > 0;

    internal static int WordsAsked => Desk.Words.Asked;

    internal static bool HasSaid(SoundClip clip, double since) => Desk.Words.HasSaid(clip, since);

    internal static void ForgetAside() => Desk.Words.Forget(static word => word.IsAside);
}
