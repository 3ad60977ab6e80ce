using System.Runtime.CompilerServices;

namespace Corvanta.AudioTool;

// By the value of an enum. Without a handler, or without an entry, nothing happens and the answer is 0, false or none.
public sealed partial class AudioHandler
{
    public static bool AudioDBAvailable<T>()
        where T : struct, Enum => Of(typeof(T)) != null;

    /// <summary>Answers its length. The callback comes at its end, and at the end of each round of a loop.</summary>
    public static float Play<T>(T audio, Action? callback = null)
        where T : struct, Enum => IsSpared(audio) ? 0 : PlayerOf(audio)?.Play(callback).Length ?? 0;

    /// <summary>Over when it has ended or was stopped; an end is not noticed while the game is paused.</summary>
    public static Beat PlayAndWait<T>(T audio, Action? callback = null)
        where T : struct, Enum => IsSpared(audio) ? Wait.Frame : PlayerOf(audio)?.Play(callback) ?? Wait.Frame;

    /// <summary>All its plays and fades, without their callbacks.</summary>
    public static void Stop<T>(T audio)
        where T : struct, Enum => PlayerOf(audio)?.Stop();

    /// <summary>While the game is paused, everything counts as playing.</summary>
    public static bool IsPlaying<T>(T audio)
        where T : struct, Enum => PlayerOf(audio) is { } player && (player.Source.IsPlaying || Clock.Scale <= 0);

    /// <summary>Fades its newest play to silence, and stops that.</summary>
    public static Beat FadeOut<T>(T audio, float time, Action? callback = null)
        where T : struct, Enum => PlayerOf(audio)?.FadeOut(time, callback).Named(audio) ?? Wait.Frame;

    public static Beat FadeOutAndWait<T>(T audio, float time)
        where T : struct, Enum => FadeOut(audio, time);

    public static Beat FadeVolume<T>(T audio, float volume, float time, Action? callback = null)
        where T : struct, Enum => PlayerOf(audio)?.FadeVolume(volume, time, callback).Named(audio) ?? Wait.Frame;

    public static Beat FadeVolumeAndWait<T>(T audio, float volume, float time)
        where T : struct, Enum => FadeVolume(audio, volume, time);

    /// <summary>Of the take that sounds, or else of the one that comes next.</summary>
    public static float GetClipLength<T>(T audio)
        where T : struct, Enum => GetConfig(audio)?.GetLength() ?? 0;

    /// <summary>What is changed in it counts from the next play on; a loop that is switched off ends with its round.</summary>
    public static MRConfigurableAudioClip? GetConfig<T>(T audio)
        where T : struct, Enum => PlayerOf(audio)?.Config;

    /// <summary>That of its newest play. It is there before the first, and a pitch that is set on it stays.</summary>
    public static SoundSource? GetAudioSource<T>(T audio)
        where T : struct, Enum => PlayerOf(audio)?.Source;

    /// <summary>As it is configured, whatever a fade has made of it.</summary>
    public static float GetVolume<T>(T audio)
        where T : struct, Enum => GetConfig(audio)?.volume ?? 0;

    /// <summary>For a name that the enum lacks, -1.</summary>
    public static T GetEnumValueForLabel<T>(string audioLabel)
        where T : struct, Enum => Enum.IsDefined(typeof(T), audioLabel) ? Enum.Parse<T>(audioLabel) : ValueOf<T>(-1);

    /// <summary>The value at a place in the table; beyond it, -1.</summary>
    public static T GetEnumValueForLabel<T>(int audioIndex)
        where T : struct, Enum => ValueOf<T>(Of(typeof(T))?.players.ElementAtOrDefault(audioIndex)?.Key ?? -1);

    internal static ClipPlayer? PlayerOf<T>(T audio)
        where T : struct, Enum
    {
        if (Of(typeof(T)) is not { } handler)
            return null;
        foreach (var player in handler.players)
            if (player.Key == Unsafe.BitCast<T, int>(audio))
                return player;
        return null;
    }

    static bool IsSpared<T>(T audio)
        where T : struct, Enum => Earshot.IsSpared && GetConfig(audio) is { audioType: MRConfigType.DIALOGUE };

    static T ValueOf<T>(int key)
        where T : struct, Enum => Unsafe.BitCast<int, T>(key);
}
