using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The music, the sound of the brush, and the table's clips by their names.</summary>
sealed class AudioController : Component
{
    readonly SoundSource sfxSpeaker = new();

    /// <summary>That of the scene. It is made when it is first asked for.</summary>
    public static AudioController AC =>
        Find.First<AudioController>() ?? new StageObject("AudioController").Add(new AudioController());

    static SoundSource? bgmSpeaker => Sounds.BGM.GetAudioSource();

    static SoundSource? traceSpeaker => Sounds.LetterTapTracing.GetAudioSource();

    public static SoundSource? GetBGMSource() => bgmSpeaker;

    public static void PlayBGM() => Sounds.BGM.Play();

    public static void StopBGM() => Sounds.BGM.Stop();

    /// <summary>The loop goes on if it is playing, and does not begin in a pause.</summary>
    public static void PlayTrace()
    {
        if (Clock.Scale > 0 && traceSpeaker is not { IsPlaying: true })
            Sounds.LetterTapTracing.Play();
    }

    public static void StopTrace() => Sounds.LetterTapTracing.Stop();

    public static void PlaySFX(string label) => Named(label)?.Play();

    /// <summary>Plays a clip that is not in the table, as one of the effects.</summary>
    public static void PlaySFX(SoundClip clip, float volume)
    {
        var speaker = AC.sfxSpeaker;
        (speaker.Volume, speaker.Group) = (volume, Sounds.Tap.GetAudioSource()?.Group ?? Mixer.Master);
        speaker.Overlay(clip);
    }

    public static void PlaySFX2(string label) => PlaySFX(label);

    public static void StopSFX(string label) => Named(label)?.Stop();

    public static void FadeSFX(string label, float time) => Named(label)?.FadeOut(time);

    public static float GetClipTime(string label) => Named(label)?.GetClipLength() ?? 0;

    protected override void OnCreated() => Object.Add(sfxSpeaker);

    static Sounds? Named(string label) => Enum.TryParse<Sounds>(label, out var clip) ? clip : null;
}
