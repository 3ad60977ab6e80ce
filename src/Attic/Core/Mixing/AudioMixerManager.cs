using Corvanta.Platform.TransitionBetOriginAndVadavizeza;

namespace Corvanta.AudioMixerService;

/// <summary>
/// Gives each classic scene the mixer's snapshot of its own name, or else "General". The mixer is the whole game's, so
/// this belongs on an object of the classic half, and hands all back when that goes.
/// </summary>
public sealed class AudioMixerManager : Component
{
    const string Loading = "Loading";
    const string General = "General";
    const string MusicVolume = "BackgroundVolume";
    const string EffectsVolume = "SFXVolume";
    const float LoadingDecibels = -30;
    const float EffectsDecibels = -10;
    const float FadeSeconds = 1;
    const float SettlingSeconds = 0.1f;

    public static AudioMixerManager? am_Manager => Theatre.Keep<State>().Manager.OrNone();

    /// <summary>Silence, in decibels.</summary>
    public float minVolume { get; init; } = Mixer.Silence;

    public bool generalSnapshotOnly { get; init; }

    /// <summary>The name of the one that the last scene was given.</summary>
    public string snapshot { get; private set; } = General;

    /// <summary>Those that the last scene had when it was routed.</summary>
    public IReadOnlyList<SoundSource> audioSources { get; private set; } = [];

    public void UpdateSoundsForGame()
    {
        Mixer.Set(MusicVolume, Constants.MUSIC_VOLUME > 0 ? 0 : minVolume);
        Mixer.Set(EffectsVolume, Constants.SFX_VOLUME > 0 ? EffectsDecibels : minVolume);
    }

    /// <summary>Before a change of scene.</summary>
    public void FadeAudio() => MoveTo(Loading, FadeSeconds);

    /// <param name="volume">From 0 to 1.</param>
    public void SetMasterVolume(float volume) => Mixer.Set(Mixer.Master, Math.Max(minVolume, Mixer.ToDecibels(volume)));

    public void CheckSceneForLoadingAudioMixer(Scene scene) => StartRoutine(OnSceneLoadedWithDelay(scene));

    protected override void OnCreated()
    {
        if (am_Manager != null)
        {
            Log.Error("Two instances of AudioMixerManager detected!", this);
            return;
        }
        Theatre.Keep<State>().Manager = this;
        Mixer.Expose(Mixer.Master, Mixer.Master);
        Mixer.Expose(MusicVolume, Mixer.Music);
        Mixer.Expose(EffectsVolume, Mixer.Effects);
        Mixer.AddSnapshot(General);
        Mixer.AddSnapshot(Loading, (Mixer.Master, LoadingDecibels));
        Scenes.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroyed()
    {
        Scenes.Loaded -= OnSceneLoaded;
        if (Theatre.Keep<State>().Manager != this)
            return;
        Mixer.Release(Mixer.Master);
        Mixer.FadeTo(General, FadeSeconds);
    }

    void MoveTo(string name, float seconds)
    {
        if (am_Manager == this)
            Mixer.FadeTo(name, seconds);
    }

    void OnSceneLoaded(Scene scene)
    {
        if (
            VadavizezaToOriginTransition.CURRENT_SCENE_BELONGS_TO_VADAVIZEZA
            || AudioMixerData.DONT_LOAD_AUDIOMIXER_FOR_THESE_SCENES.Contains(scene.Name)
        )
            return;
        MoveTo(Loading, 0);
        CheckSceneForLoadingAudioMixer(scene);
    }

    Story OnSceneLoadedWithDelay(Scene scene)
    {
        yield return Wait.Seconds(SettlingSeconds);
        if (!scene.IsLoaded)
            yield break;
        snapshot = !generalSnapshotOnly && Mixer.HasSnapshot(scene.Name) ? scene.Name : General;
        MoveTo(snapshot, FadeSeconds);
        yield return Wait.Seconds(SettlingSeconds);
        audioSources = Find.All<SoundSource>();
        foreach (var source in audioSources.Where(source => !Mixer.HasGroup(source.Group)))
            source.Group = Mixer.Master;
    }

    sealed class State
    {
        public AudioMixerManager? Manager { get; set; }
    }
}
