namespace Corvanta.Kit;

/// <summary>
/// Lowers music and effects for as long as a voice sounds. It never turns their volumes, so a switch that is thrown
/// meanwhile stays thrown, and nothing stays lowered after a voice that was cut off.
/// </summary>
public sealed class Ducking
{
    const float MusicUnderSpeech = 5;

    // Who hammers still hears what it is told.
    const float EffectsUnderSpeech = 4;

    // Nearly at once: a "t" is over in a tenth of a second.
    const float DownDecibelsASecond = 600;

    // Music that came back at once would pump between two sentences, and between the sounds of a word.
    const float MusicBackDecibelsASecond = 12;
    const float EffectsBackDecibelsASecond = 100;

    readonly List<(SoundSource Source, Playback Playback, float Music, float Effects)> voices = [];
    float music;
    float effects;

    public Ducking() => Theatre.Current.On(FrameStage.Settle, Step);

    public static void UnderSpeech(SoundSource source, Playback playback) =>
        Under(source, playback, MusicUnderSpeech, EffectsUnderSpeech);

    /// <summary>By so many decibels. Of several voices, the one that asks for most counts.</summary>
    public static void Under(SoundSource source, Playback playback, float music, float effects) =>
        Theatre.Keep<Ducking>().voices.Add((source, playback, music, effects));

    /// <summary>All that speak now.</summary>
    public static List<SoundSource> Speaking =>
        [
            .. Theatre
                .Keep<Ducking>()
                .voices.Where(voice => !voice.Playback.IsOver && voice.Source.IsPlaying)
                .Select(voice => voice.Source),
        ];

    /// <summary>Somebody is saying something, on any source but this one.</summary>
    public static bool IsAnyoneHeard(SoundSource? except = null) => SecondsLeft(except) > 0;

    /// <summary>So long somebody will go on speaking, on any source but these.</summary>
    public static float SecondsLeft(params ReadOnlySpan<SoundSource?> except)
    {
        var longest = 0f;
        foreach (var (source, playback, _, _) in Theatre.Keep<Ducking>().voices)
            if (!playback.IsOver && source.IsPlaying && !except.Contains(source))
                longest = MathF.Max(longest, MathF.Max(Clock.UnscaledDelta, Left(source, playback)));
        return longest;

        static float Left(SoundSource source, Playback playback) =>
            (playback.Length - playback.Time) / MathF.Max(0.1f, source.Pitch);
    }

    void Step()
    {
        voices.RemoveAll(static voice => voice.Playback.IsOver);
        var (forMusic, forEffects) = (0f, 0f);
        foreach (var voice in voices)
            if (voice.Source.IsPlaying)
                (forMusic, forEffects) = (Math.Max(forMusic, voice.Music), Math.Max(forEffects, voice.Effects));
        music = Towards(music, forMusic, MusicBackDecibelsASecond);
        effects = Towards(effects, forEffects, EffectsBackDecibelsASecond);
        Mixer.Duck(Mixer.Music, music);
        Mixer.Duck(Mixer.Effects, effects);
    }

    static float Towards(float now, float goal, float backASecond) =>
        Math.Clamp(goal, now - backASecond * Clock.UnscaledDelta, now + DownDecibelsASecond * Clock.UnscaledDelta);
}
