using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.GameUI;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;

namespace Corvanta.Vadavizeza;

/// <summary>The only way out of a game: for the child's tap, and for a game that has come to its end.</summary>
public sealed partial class BackButton(Button button, Cover fadeInTransition) : Component, IWayBack
{
    const string MasterVolume = "Master_Volume";
    const float SecondsToSilence = 1;

    bool hasFadedMaster;

    /// <summary>The child has begun to leave, or the game has: for what a game must record in either case.</summary>
    public event Action? Leaving;

    /// <summary>The next leaving is the child's: it is heard, and then all sound fades.</summary>
    public bool PlayTapSFX { get; set; }

    public float FadeTime { get; set; } = 1.2f;

    /// <summary>The button is shown in the opening experience too.</summary>
    public bool ForceEnable { get; set; }

    /// <summary>The opening experience goes on as if the game had been completed.</summary>
    public bool IsGameSkipped { get; set; }

    public bool IsLeaving { get; private set; }

    /// <summary>The child may leave by a tap.</summary>
    public bool IsOffered => button.IsRunning;

    public PauseMenuController? PauseMenuController { get; private set; }

    static bool IsInOpeningExperience => OpeningExperienceSaveData.GetInstance().IsInOpeningExperience();

    /// <summary>In the upper left corner of a canvas.</summary>
    public static BackButton PutOn(Canvas canvas, Cover cover)
    {
        var button = canvas.PutRoundButton(Sign.Back, Canvas.Spot(104, 108), Colour.Marigold, radius: 62);
        var back = canvas.Object.Add(new BackButton(button, cover));
        button.Pressed.Clear();
        button.Clicked.Add(back.OnTapped);
        return back;
    }

    /// <summary>While the pause menu is open it closes that instead. A second call changes nothing.</summary>
    [Operation]
    public void OnBackToMissionArea()
    {
        if (IsLeaving)
            return;
        var isTapped = PlayTapSFX;
        PlayTapSFX = false;
        if (
            PauseMenuController.Pause && (PauseMenuController.OrNone() ?? Find.First<PauseMenuController>()) is { } menu
        )
        {
            menu.ToggleMainPauseTimeline(true);
            return;
        }
        IsLeaving = true;
        Guard.Raise(Leaving, this);
        Find.First<AnalyticsHandler>()?.TriggerGameQuestionEvents();
        if (isTapped)
            GameUIAudioDB.Clips.BackButtonTap.Play(FadeMasterVolume);
        if (IsGameSkipped)
            PreloadNextSceneForSkippedGame();
        else
            PreloadNextScene();
        StartFadeIn(IsGameSkipped ? LoadOEMissionArea : ReturnFromGame);
    }

    // Were the child sent out of the opening experience, it would meet the same empty game at every return.
    void IWayBack.OnBackToMissionArea()
    {
        IsGameSkipped = IsInOpeningExperience;
        OnBackToMissionArea();
    }

    public void SetCurrentPauseMenuController(PauseMenuController controller) => PauseMenuController = controller;

    [Operation]
    public void DisableButton() => button.Object.IsOn = false;

    internal void OnTapped()
    {
        PlayTapSFX = true;
        OnBackToMissionArea();
    }

    protected override void OnCreated()
    {
        if (!DataSystem.IsUserInitialized())
            DataSystem.InitializeDummyUser().Forget();
        if (IsInOpeningExperience && !ForceEnable)
            DisableButton();
    }

    protected override void OnEnabled() => PauseMenuController.SetPauseMenuController += SetCurrentPauseMenuController;

    protected override void OnFirstFrame() => StartRoutine(Preload());

    protected override void OnDisabled() => PauseMenuController.SetPauseMenuController -= SetCurrentPauseMenuController;

    protected override void OnDestroyed()
    {
        if (hasFadedMaster)
            Mixer.Set(MasterVolume, 0);
    }

    Story Preload()
    {
        yield return Wait.Frame;
        MissionAreaLoader.PreloadMissionArea?.Invoke();
        IsGameSkipped = false;
    }

    void StartFadeIn(Action covered)
    {
        StartRoutine(Cover());

        Story Cover()
        {
            yield return fadeInTransition.Close(FadeTime);
            Object.Add(Cue.End());
            yield return Wait.Frame;
            fadeInTransition.OpenOnNextScene();
            covered();
        }
    }

    // The tween is this component's, so it cannot outlive the scene and silence the next.
    void FadeMasterVolume()
    {
        hasFadedMaster = true;
        Tween.Of(this, () => 0, now => Mixer.Set(MasterVolume, now), Mixer.Silence, SecondsToSilence);
    }
}
