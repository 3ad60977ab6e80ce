/*
 * Runs the song from its start to a single end. OnStartThemeSongVideo notes whether the child
 * knows the song and calls PlayThemeSong, which starts the timeline and, beside it, the routine
 * that loads the picture scenes and binds each to the track of its name. A skip only covers the
 * stage and fades the sound; the stopping timeline then calls EndThemeSong, as it does when the
 * song runs out. HasEnded, isSkipped and isLoading keep these paths from ending the song twice or
 * unloading while a scene is still on its way.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Look.Paper;
using Corvanta.Utilities.ProgressBar;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>Plays the theme song, loads its pictures one by one meanwhile, and ends it once, however that comes about.</summary>
public sealed class ThemeSongHandler(TimelinePlayer timeline, PaperCover cover) : Component
{
    public const string ThemeSongSceneName = "ThemeSongOptimized";

    /// <summary>Only the song's camera shows it.</summary>
    public const int Layer = 8;

    /// <summary>Of the sheets that cover the song's beginning and its end.</summary>
    public const string Paper = Colour.Marigold;

    const string VideoName = "theme_song";

    // With the child's id after it, a setting.
    const string HeardKey = "ThemeSongHeard_";

    readonly List<string> loadedScenes = [];
    /// <summary>
    /// True from the request for a scene until its name is in loadedScenes. The ending waits for
    /// it, or that scene would be left loaded.
    /// </summary>
    bool isLoading;
    bool isSkipped;

    /// <summary>With whether a skip button is wanted.</summary>
    public static event Action<bool>? StartThemeSong
    {
        add => Events.Of<Action<bool>?>(null) += value;
        remove => Events.Of<Action<bool>?>(null) -= value;
    }
    public static event Action? OnThemeSongEnded
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnThemeSongBegan
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnThemeSongLastScene
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }
    public static event Action? OnBeforeThemeSongScenesUnload
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public TimelinePlayer ThemeSongTimeline => timeline;

    public PaperCover FadeBackground => cover;

    public SkipButtonHandler? SkipButton { get; set; }

    public bool PlayOnAwake { get; init; }

    /// <summary>Each is also the name of a track.</summary>
    public string[] SceneNames { get; init; } = [nameof(ThemeSongSea), nameof(ThemeSongTree), nameof(ThemeSongHome)];

    public bool HasEnded { get; private set; }

    /// <summary>The child has heard it before. Then a tap anywhere is enough to skip it.</summary>
    public bool IsKnown { get; private set; }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    public void OnStartThemeSongVideo(bool showSkip)
    {
        SkipButton?.IsOffered = showSkip;
        // Read before the next line writes 1, or the first hearing would already count as known.
        IsKnown = Settings.GetInt(HeardKey + DataSystem.ChildId) == 1;
        Settings.SetInt(HeardKey + DataSystem.ChildId, 1);
        Report();
        PlayThemeSong();
    }

    public void PlayThemeSong()
    {
        Events.Raise(nameof(OnThemeSongBegan), this);
        PlayTimeline();
        StartRoutine(LoadAndBindOtherScenes());
    }

    public void PlayTimeline()
    {
        timeline.Stopped += EndThemeSong;
        timeline.Play();
    }

    public Story LoadAndBindOtherScenes()
    {
        yield return Wait.Seconds(1);
        // TakeWhile asks before each name, so once the song has ended no further scene is
        // requested. One already under way is finished, and then unloaded by the ending.
        foreach (var name in SceneNames.TakeWhile(_ => !HasEnded))
        {
            isLoading = true;
            yield return Wait.For(LoadScenesAsync(name));
            yield return Wait.Frame;
            PrepareAndBindSceneTimeline(name);
            loadedScenes.Add(name);
            isLoading = false;
            yield return Wait.Seconds(1.5f);
        }
    }

    public static Story LoadScenesAsync(string sceneName)
    {
        var first = Clock.Frame;
        yield return Bundles.SceneManager.LoadScene(sceneName, LoadMode.Additive) ?? Wait.Frame;
        Log.Info($"Frames used for {sceneName} = {Clock.Frame - first}");
    }

    /// <summary>The song goes on without a picture that could not be loaded.</summary>
    public void PrepareAndBindSceneTimeline(string sceneName)
    {
        // No scene of that name, or one without a root, leaves its track unbound. Of several roots
        // only the first is taken.
        if (Scenes.Named(sceneName)?.Roots is not [var root, ..])
            return;
        // The song's camera draws this layer alone, and ThemeSongScene finds its singers by it.
        // Inactive members need it too, for when they are switched on.
        root.Family(includeInactive: true).ForEach(member => member.Layer = Layer);
        timeline.Track(sceneName).Bind(root);
    }

    public void OnTouched()
    {
        if (IsKnown)
            ProgressbarSkipButtonPressed();
        else
            SkipButton?.EnableSkipButton();
    }

    public void OnSkipButtonPressed()
    {
        if (isSkipped || HasEnded)
            return;
        isSkipped = true;
        ThemeSongAudioDB.Clips.SFX_SkipButton.Play();
        // The sheet closes and the sound fades over the same second. Only then is the timeline
        // stopped, and its Stopped event leads to EndThemeSong.
        cover.Close(1);
        ((SoundTrack)timeline.Track("Song")).Source.FadeTo(0, 1).Then(timeline.Stop);
    }

    public void ProgressbarSkipButtonPressed()
    {
        // Reported before the skip, because OnSkipButtonPressed sets isSkipped and this test would
        // then fail. The S key calls that method directly and reports nothing.
        if (!isSkipped && !HasEnded)
            Report(shown: true, pressed: true);
        OnSkipButtonPressed();
    }

    public void ProgressBarSKipButtonShown()
    {
        if (!isSkipped && !HasEnded)
            Report(shown: true);
    }

    public static void VideoEndAnalyticsEvent() => Report(ended: true);

    public void ThemeSongLastSceneSignalReaction() => Events.Raise(nameof(OnThemeSongLastScene), this);

    public void EndThemeSong()
    {
        if (!HasEnded)
            StartRoutine(EndThemeSongRoutine());
    }

    public Story EndThemeSongRoutine()
    {
        // Set before Stop, so that a Stopped event raised by it finds the song ended and starts no
        // second routine.
        HasEnded = true;
        // Only a song that was heard out is reported as ended; the time is compared before Stop is
        // called.
        if (!isSkipped && timeline.Time >= timeline.Duration)
            VideoEndAnalyticsEvent();
        timeline.Stop();
        yield return Wait.While(() => isLoading);
        Events.Raise(nameof(OnBeforeThemeSongScenesUnload), this);
        yield return Wait.For(UnloadScenes());
        Events.Raise(nameof(OnThemeSongEnded), this);
    }

    public Story UnloadScenes()
    {
        // When the ending comes here the list can no longer grow under this loop: HasEnded bars
        // new loads, and isLoading has been waited for.
        foreach (var name in loadedScenes)
            yield return Bundles.SceneManager.UnloadScene(name) ?? Wait.Frame;
        loadedScenes.Clear();
    }

    protected override void OnEnabled() => StartThemeSong += OnStartThemeSongVideo;

    protected override void OnFirstFrame()
    {
        if (PlayOnAwake)
            PlayThemeSong();
    }

    protected override void Update()
    {
        if (DevKeys.WasPressed(Key.S))
            OnSkipButtonPressed();
    }

    protected override void OnDisabled()
    {
        StartThemeSong -= OnStartThemeSongVideo;
        timeline.Stopped -= EndThemeSong;
    }

    static void Report(bool ended = false, bool shown = false, bool pressed = false) =>
        AnalyticsManager.Instance.AnalyticsEventVideos(VideoName, ended, shown, pressed);

    sealed class State : Pigeonholes;
}
