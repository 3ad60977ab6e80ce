/*
 * Plays sounds in two ways through static calls. An id goes to the sound table by its name and
 * needs no player here; a loose clip goes to one of two sources on the newest player, which is
 * found through Theatre's state. Without a player, loose clips are not played and the queries give
 * false, zero, null or an empty list. The AudioData list serves the queries by id, not the
 * playing.
 */
namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>A source of the scene, and the id that it is found by.</summary>
public sealed record AudioData(SoundSource? Audio, AudioClips Clip);

/// <summary>Plays the table's sound of the same name as an id, and loose clips on two sources of its own.</summary>
public sealed class AudioPlayer : Component
{
    readonly SoundSource freeAudioSource = new();
    readonly SoundSource loopedAudioSource = new() { Loops = true };
    /// <summary>
    /// Whichever of the two sources was started last, so StopLast can stop the looping one too.
    /// </summary>
    SoundSource? lastAudioSource;
    /// <summary>
    /// The routine of the latest loose clip, which is over only once its callback has run.
    /// </summary>
    Beat? awaited;

    public static List<AudioData> StaticAudioData => Instance?.AudioData ?? [];

    /// <summary>A loose clip is being waited for.</summary>
    public static bool AudioPlaying => Instance?.awaited is { IsOver: false };

    public List<AudioData> AudioData { get; } = [];

    static AudioPlayer? Instance => Theatre.Keep<State>().Newest.OrNone();

    public static Beat Play(AudioClips id, Action? callback = null) => InTable(id).Play(callback);

    public static Beat PlayAndWait(AudioClips id) => Play(id);

    public static void Stop(AudioClips id) => InTable(id).Stop();

    public static void Fade(AudioClips id) => InTable(id).FadeOut(1);

    /// <summary>
    /// With no player the callback is not called, and the caller gets a wait of one frame instead.
    /// </summary>
    public static Beat Play(SoundClip clip, Action? callback = null) =>
        Instance is { } player ? player.awaited = player.StartRoutine(player.PlayOut(clip, callback)) : Wait.Frame;

    public static Beat PlayAndWait(SoundClip clip) => Play(clip);

    public static void PlayLooped(SoundClip clip) => Instance?.Start(Instance.loopedAudioSource, clip);

    public static void StopLooped() => Instance?.loopedAudioSource.Stop();

    public static void StopLast() => Instance?.lastAudioSource?.Stop();

    public static bool IsPlaying() => Instance?.freeAudioSource.IsPlaying ?? false;

    public static bool IsPlayingLooped() => Instance?.loopedAudioSource.IsPlaying ?? false;

    public static bool IsPlaying(AudioClips id) => GetAudioSource(id)?.IsPlaying ?? false;

    public static float ClipLength(AudioClips id) => GetAudioSource(id)?.Clip?.Length ?? 0;

    public static SoundSource? GetAudioSource(AudioClips id) => StaticAudioData.Find(data => data.Clip == id)?.Audio;

#pragma warning disable CA1822 // Calls by name need somebody to call.
    /// <summary>
    /// The name must match an id in upper and lower case; one that can't be parsed plays the enum's
    /// default value.
    /// </summary>
    [Operation]
    public void Play(string name) => Play(Enum.TryParse<AudioClips>(name, out var id) ? id : default);
#pragma warning restore CA1822

    protected override void OnCreated()
    {
        Theatre.Keep<State>().Newest = this;
        Object.Add(freeAudioSource);
        Object.Add(loopedAudioSource);
    }

    /// <summary>
    /// The two enums are joined by name, not by number, so renaming an id here means renaming its
    /// label in the table.
    /// </summary>
    static EnergyGirlAudioDB.Clips InTable(AudioClips id) =>
        AudioHandler.GetEnumValueForLabel<EnergyGirlAudioDB.Clips>(id.ToString());

    void Start(SoundSource source, SoundClip clip) => (lastAudioSource = source).Play(clip);

    Story PlayOut(SoundClip clip, Action? callback)
    {
        Start(freeAudioSource, clip);
        // The source is watched, not the clip's length, so a clip that is stopped early still
        // leads to the callback.
        yield return Wait.While(() => freeAudioSource.IsPlaying);
        callback?.Invoke();
    }

    sealed class State
    {
        public AudioPlayer? Newest { get; set; }
    }
}
