using Corvanta.Dovodizudud.GameUI;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Kit;

/// <summary>
/// The only way out of a game, for the child's tap and for a game that has come to its end. Each half of the game says
/// where its own leads.
/// </summary>
public abstract class WayOut(Button button, Cover cover) : Component
{
    const string MasterVolume = "Master_Volume";
    const float SecondsToSilence = 1;

    bool hasFadedMaster;

    /// <summary>The child has begun to leave, or the game has: for what a game must record in either case.</summary>
    public event Action? Leaving;

    /// <summary>Set by the testers' automator, whose time scale must outlast a game.</summary>
    public static ref bool IsAutomating => ref Theatre.Keep<State>().Of(false);

    /// <summary>The next leaving is the child's: it is heard, and then all sound fades.</summary>
    public bool PlayTapSFX { get; set; }

    public float FadeTime { get; set; } = 1.2f;

    public bool IsLeaving { get; private set; }

    public PauseMenuController? PauseMenuController { get; private set; }

    /// <summary>While the pause menu is open it closes that instead. A second call changes nothing.</summary>
    public void Leave()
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
        if (isTapped)
            GameUIAudioDB.Clips.BackButtonTap.Play(FadeMasterVolume);
        StartRoutine(Cover(GetReady()));
    }

    public void SetCurrentPauseMenuController(PauseMenuController controller) => PauseMenuController = controller;

    [Operation]
    public void DisableButton() => button.Object.IsOn = false;

    internal void OnTapped()
    {
        PlayTapSFX = true;
        Leave();
    }

    /// <summary>In the upper left corner of a canvas.</summary>
    protected static T PutOn<T>(Canvas canvas, Func<Button, T> way)
        where T : WayOut
    {
        var button = canvas.PutRoundButton(Sign.Back, Canvas.Spot(104, 108), Colour.Marigold, radius: 62);
        var back = canvas.Object.Add(way(button));
        button.Pressed.Clear();
        button.Clicked.Add(back.OnTapped);
        return back;
    }

    /// <summary>The cover begins to close. Answers what opens the next scene behind it.</summary>
    protected abstract Action GetReady();

    protected override void OnEnabled() => PauseMenuController.SetPauseMenuController += SetCurrentPauseMenuController;

    protected override void OnDisabled() => PauseMenuController.SetPauseMenuController -= SetCurrentPauseMenuController;

    protected override void OnDestroyed()
    {
        if (hasFadedMaster)
            Mixer.Set(MasterVolume, 0);
    }

    Story Cover(Action covered)
    {
        yield return cover.Close(FadeTime);
        Object.Add(Cue.End());
        yield return Wait.Frame;
        cover.OpenOnNextScene();
        covered();
    }

    // The tween is this component's, so it cannot outlive the scene and silence the next.
    void FadeMasterVolume()
    {
        hasFadedMaster = true;
        Tween.Of(this, () => 0, now => Mixer.Set(MasterVolume, now), Mixer.Silence, SecondsToSilence);
    }

    sealed class State : Pigeonholes;
}
