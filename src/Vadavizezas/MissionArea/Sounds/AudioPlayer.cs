namespace Corvanta.MissionArea;

public enum AudioClips
{
    Music_MapRoom_BGM,
}

/// <summary>Plays clips that are in no table, at the pace of game time; those of <see cref="AudioClips"/> go through the kit.</summary>
public static class AudioPlayer
{
    /// <summary>A callback is waiting for the end of a clip.</summary>
    public static bool AudioPlaying => Kept.Waiting > 0;

    static State Kept => Theatre.Keep<State>();

    /// <summary>Answers its object, which takes the place of an earlier one.</summary>
    public static StageObject Initialize()
    {
        Destroy();
        var player = new StageObject("Audio Player");
        (Kept.Free, Kept.Looped) = (player.Add(new SoundSource()), player.Add(new SoundSource { Loops = true }));
        return player;
    }

    public static void Destroy()
    {
        Kept.Free?.Object.Destroy();
        Kept.Free = Kept.Looped = Kept.Last = null;
    }

    public static SoundSource? GetFreeAudioSource() => Kept.Free.OrNone();

    public static Beat Play(string name) => Play(Enum.Parse<AudioClips>(name));

    public static Beat Play(AudioClips clip, Action? callback = null) => InTable(clip).Play(callback);

    public static void Stop(AudioClips clip) => InTable(clip).Stop();

    public static Beat FadeOut(AudioClips clip, float seconds, Action? callback = null) =>
        InTable(clip).FadeOut(seconds, callback);

    public static Beat FadeVolume(AudioClips clip, float volume, float seconds, Action? callback = null) =>
        InTable(clip).FadeVolume(volume, seconds, callback);

    public static float ClipLength(AudioClips clip) => InTable(clip).GetClipLength();

    public static SoundSource? GetAudioSource(AudioClips clip) => InTable(clip).GetAudioSource();

    public static float GetVolume(AudioClips clip) => InTable(clip).GetSourceVolume();

    public static float GetDataVolume(AudioClips clip) => InTable(clip).GetVolume();

    /// <summary>The callback comes even if there is no clip.</summary>
    public static void Play(SoundClip? clip, Action? callback = null, bool oneShot = false) =>
        PlayAndWait(clip, callback, oneShot).Start(Kept.Free);

    public static Story PlayAndWait(SoundClip? clip, Action? callback = null, bool oneShot = false)
    {
        if (clip != null && Take(Kept.Free) is { } source)
            yield return Wait.For(CallbackAfterAudioPlayed(source, oneShot ? source.Overlay(clip) : source.Play(clip)));
        callback?.Invoke();
    }

    public static void PlayLooped(SoundClip clip) => Take(Kept.Looped)?.Play(clip);

    public static void StopLast() => Kept.Last.OrNone()?.Stop();

    public static void StopLooped() => Kept.Looped.OrNone()?.Stop();

    static MissionAreaAudioDB.Clips InTable(AudioClips clip) => Enum.Parse<MissionAreaAudioDB.Clips>(clip.ToString());

    static SoundSource? Take(SoundSource? source)
    {
        source?.Pitch = Clock.Scale;
        return Kept.Last = source.OrNone();
    }

    static Story CallbackAfterAudioPlayed(SoundSource source, Playback playback)
    {
        var kept = Kept;
        kept.Waiting++;
        try
        {
            while (!playback.IsOver)
            {
                source.Pitch = Clock.Scale;
                yield return Wait.Frame;
            }
        }
        finally
        {
            kept.Waiting--;
        }
    }

    sealed class State
    {
        public SoundSource? Free { get; set; }
        public SoundSource? Looped { get; set; }
        public SoundSource? Last { get; set; }
        public int Waiting { get; set; }
    }
}
