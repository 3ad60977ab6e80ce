using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The music, the sound of the brush, and the table's clips by their names.</summary>
static class AudioController
{
    public static SoundSource? GetBGMSource() => Sounds.BGM.GetAudioSource();

    public static void PlayBGM() => Sounds.BGM.Play();

    public static void StopBGM() => Sounds.BGM.Stop();

    /// <summary>The loop goes on if it is playing, and does not begin in a pause.</summary>
    public static void PlayTrace()
    {
        if (Clock.Scale > 0 && !Sounds.LetterTapTracing.IsPlaying())
            Sounds.LetterTapTracing.Play();
    }

    public static void StopTrace() => Sounds.LetterTapTracing.Stop();

    public static void PlaySFX(string label) => Named(label)?.Play();

    public static void StopSFX(string label) => Named(label)?.Stop();

    public static void FadeSFX(string label, float time) => Named(label)?.FadeOut(time);

    public static float GetClipTime(string label) => Named(label)?.GetClipLength() ?? 0;

    static Sounds? Named(string label) => Enum.TryParse<Sounds>(label, out var clip) ? clip : null;
}
