using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Where the music is in its score, authoring/sound/music/game-choir.abc, so that the choir can join in.</summary>
static class Tune
{
    public const float SecondsPerBeat = 60f / 116;

    // Four voices, in semitones above the F of the key.
    static readonly int[] f = [0, 4, 7, 12];
    static readonly int[] dMinor = [0, 4, 9, 12];
    static readonly int[] gMinor7 = [2, 5, 9, 12];
    static readonly int[] c7 = [2, 5, 7, 11];
    static readonly int[] bFlat = [0, 5, 9, 12];

    static readonly (int[] First, int[] Second)[] bars =
    [
        (f, f),
        (dMinor, dMinor),
        (gMinor7, gMinor7),
        (c7, c7),
        (f, f),
        (dMinor, dMinor),
        (gMinor7, c7),
        (f, f),
        (bFlat, bFlat),
        (f, f),
        (gMinor7, gMinor7),
        (c7, c7),
        (f, f),
        (dMinor, dMinor),
        (gMinor7, c7),
        (f, c7),
    ];

    /// <summary>Since the tune began. Without music, the clock keeps time.</summary>
    public static float Beats =>
        (Sounds.BGM.GetAudioSource() is { IsPlaying: true } music ? music.Time : (float)Clock.Time) / SecondsPerBeat;

    /// <summary>In semitones above F.</summary>
    public static int NoteOf(int voice, float beats)
    {
        var (first, second) = bars[(int)(beats / 4) % bars.Length];
        return (beats % 4 < 2 ? first : second)[voice];
    }

    /// <summary>Until the beat that is nearest to so many seconds from now.</summary>
    public static Beat BeatAfter(float seconds)
    {
        var now = Beats;
        var beat = Math.Max(MathF.Ceiling(now), MathF.Round(now + seconds / SecondsPerBeat));
        return Wait.Seconds((beat - now) * SecondsPerBeat);
    }

    public static float PitchOf(float semitones) => MathF.Pow(2, semitones / 12);
}
