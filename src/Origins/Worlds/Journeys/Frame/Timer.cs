using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.LoadingScreens;

/// <summary>
/// Ends a journey when its time is up, whatever the child does, and opens the place to which it leads. That is loaded
/// meanwhile, so nobody has to wait for it.
/// </summary>
/// <param name="asMusic">It fades as the journey ends.</param>
public sealed class Timer(SoundSource asMusic) : Component
{
    const float SecondsBeforeReport = 2;

    // The journey itself has to begin smoothly.
    const float SecondsBeforeLoading = 1;

    SceneLoad? coming;

    /// <summary>The end is near: nothing more comes along, and the hero takes his leave.</summary>
    public static event Action? OnStopGenerating
    {
        add => Theatre.Keep<State>().Listeners += value;
        remove => Theatre.Keep<State>().Listeners -= value;
    }

    /// <summary>In units of volume a second.</summary>
    public float musicFadeSpeed { get; set; } = 0.5f;

    /// <summary>So many seconds are left.</summary>
    public float gameOverTimer { get; private set; } = 16;

    /// <summary>With so many seconds left, the end is near.</summary>
    public float stopGeneratingTriggerDelay { get; private set; } = 5.5f;

    /// <summary>The end is near, or here.</summary>
    public bool triggered { get; private set; }

    public bool fadeAndSwitchScene { get; private set; }

    public Destination Destination { get; private set; } = null!;

    public void SetTimer(float gameOverTime, float stopGeneratingTriggerDelayTime) =>
        (gameOverTimer, stopGeneratingTriggerDelay) = (gameOverTime, stopGeneratingTriggerDelayTime);

    protected override void OnCreated()
    {
        Destination = new Destination();
        HeroPop.CountJourney();
        CallAfter(nameof(ReportStart), SecondsBeforeReport);
        CallAfter(nameof(LoadAhead), SecondsBeforeLoading);
    }

    protected override void LateUpdate()
    {
        gameOverTimer -= Clock.Delta;
        if (!triggered && gameOverTimer <= stopGeneratingTriggerDelay)
        {
            triggered = true;
            Guard.Raise(Theatre.Keep<State>().Listeners);
        }
        if (gameOverTimer >= 0)
            return;
        asMusic.Volume -= Clock.Delta * musicFadeSpeed;
        if (!fadeAndSwitchScene)
            Arrive();
    }

    protected override void OnDestroyed()
    {
        coming?.Drop();
        Report(
            AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins.LoadingGameEnded,
            ("duration", DataSystem.GetActivityDuration())
        );
    }

    void Arrive()
    {
        fadeAndSwitchScene = true;
        LoadNextSceneWithCanvasFade(
            HeroPop.IsDue ? HeroPop.Launch() : Destination.SceneName,
            isFadeContinueUntilNextScene: true,
            fadeColor: BLUE
        );
    }

    // Held back, it never opens: it only keeps everything ready for the load that does.
    [Operation]
    void LoadAhead() =>
        coming = Scenes.LoadInBackground(HeroPop.IsDue ? HeroPop.SceneName : Destination.SceneName, hold: true);

    [Operation]
    void ReportStart() =>
        Report(AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins.LoadingGameStarted, default);

    void Report(string name, Property first)
    {
        var modules = ModuleRegistry.Instance;
        AnalyticsSystem.Zadarid.AnalyticsSystemManager.LogAnalyticsProperties?.Invoke(
            EventTable.Of(
                name,
                first,
                ("world", Destination.World),
                ("current_platform", modules.GetModule<IPlatformDataService>().CurrentPlatform),
                ("grade", AnalyticsSystem.Zadarid.AnalyticsSystemManager.GetGradeAccordingToOriginsBucket()),
                ("age", modules.GetModule<IUserDataService>().CurrentChild?.age),
                ("loadinggame", Object.Scene.Name)
            )
        );
    }

    sealed class State
    {
        public Action? Listeners { get; set; }
    }
}
