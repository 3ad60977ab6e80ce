using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The music, the sound of the brush, and the table's clips by their names.</summary>
static class AudioController
{
    public static void PlayBGM() => Sounds.BGM.Play();

    /// <summary>The loop goes on if it is playing, and does not begin in a pause.</summary>
    public static void PlayTrace()
    {
        if (Clock.Scale > 0 && Sounds.LetterTapTracing.GetAudioSource() is not { IsPlaying: true })
            Sounds.LetterTapTracing.Play();
    }

    public static void StopTrace() => Sounds.LetterTapTracing.Stop();

    public static void PlaySFX(string label) => Named(label)?.Play();

    internal static Sounds? Named(string label) => Enum.TryParse<Sounds>(label, out var clip) ? clip : null;
}
