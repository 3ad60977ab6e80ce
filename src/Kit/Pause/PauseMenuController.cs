using Corvanta.Dovodizudud.GameUI;
using static Corvanta.Dovodizudud.PauseMenuAudioDB;

namespace Corvanta.Vadavizeza;

/// <summary>Stops the game and lets it go on. Whatever a pause changes is put back, however it ends.</summary>
public sealed partial class PauseMenuController : Component
{
    static readonly Clips[] greetings = [Clips.Dialogue_Pause, Clips.Dialogue_BreakTime, Clips.Dialogue_HoldUp];

    Scene? game;
    Tween? hush;

    // Many a figure speaks with a voice of its own.
    List<SoundSource> interrupted = [];
    bool isClosing;

    /// <summary>True when the menu opens, false when play goes on.</summary>
    public static event Action<bool>? OnPause
    {
        add => Kept.Paused += value;
        remove => Kept.Paused -= value;
    }

    /// <summary>The menu offers to skip only while a game listens here.</summary>
    public static event Action? OnSkip
    {
        add => Kept.Skipped += value;
        remove => Kept.Skipped -= value;
    }

    /// <summary>Raised by each controller in its first frame.</summary>
    public static event Action<PauseMenuController>? SetPauseMenuController
    {
        add => Kept.Announced += value;
        remove => Kept.Announced -= value;
    }

    /// <summary>The menu is open.</summary>
    public static bool Pause => Kept.IsOpen;

    /// <summary>Brings the menu in, is held, and takes it away again.</summary>
    public TimelinePlayer PauseTimeline { get; internal set; } = null!;

    public TimelinePlayer RobinPauseIdleTimeline { get; internal set; } = null!;

    /// <summary>All that is shown, on a sheet that keeps touches from the game.</summary>
    public StageObject SpritesRoot { get; internal set; } = null!;

    internal static bool CanSkip => Kept.Skipped != null;

    /// <summary>Hides the change of scene at a restart.</summary>
    internal Cover Cover { get; set; } = null!;

    static State Kept => Theatre.Keep<State>();

    /// <param name="button">The pause button's figure, which makes way for the menu.</param>
    public void OnPauseClick(Animator? button)
    {
        if (Pause || isRestarting)
            return;
        Log.Info("On Pause Click");
        (game, isClosing) = (button?.Object.Scene, false);
        (Kept.IsOpen, SpritesRoot.IsOn) = (true, true);
        Clock.Hold(this);
        Guard.Raise(Kept.Paused, true, this);
        interrupted = Ducking.Speaking;
        interrupted.ForEach(voice => voice.Pause());
        var tap = GameUIAudioDB.Clips.RobinButtonTap;
        tap.Play();
        hush = Tween.Rest(this, tap.GetClipLength()).Unscaled().Then(AudioHandler.PauseAllAudio);
        PauseTimeline.Stop();
        PauseTimeline.Track("RobinButtonAnimator").Bind(button);
        PauseTimeline.Speed = 1;
        PauseTimeline.Play();
        CheckAudioPrefs();
        QuietBGM(true);
    }

    /// <summary>True takes the menu away, and play goes on after that. False holds it where it is.</summary>
    [Operation]
    public void ToggleMainPauseTimeline(bool goesOn)
    {
        if (!Pause || isClosing)
            return;
        isClosing = goesOn;
        PauseTimeline.Speed = goesOn ? 1 : 0;
        ToggleRobinPauseTimeline(!goesOn);
        if (goesOn)
            QuietBGM(false);
    }

    [Operation]
    public void ToggleRobinPauseTimeline(bool plays)
    {
        if (plays)
            RobinPauseIdleTimeline.Play();
        else
            RobinPauseIdleTimeline.Stop();
    }

    /// <summary>Play goes on at once.</summary>
    [Operation]
    public void OnBackToGame()
    {
        if (!Pause)
            return;
        Kept.IsOpen = false;
        Clock.LetGo(this);
        hush?.Kill();
        Say(null);
        AudioHandler.UnpauseAllAudio();
        interrupted.ForEach(voice => voice.Resume());
        interrupted.Clear();
        if (!IsDestroyed)
            PutAway();
        Guard.Raise(Kept.Paused, false, this);
    }

    [Operation]
    public void OnSkipClick() => CloseThen(() => Guard.Raise(Kept.Skipped, this));

    /// <summary>Leaves the game, as its back button would.</summary>
    [Operation]
    public void OnLeaveClick() => CloseThen(() => Find.First<WayOut>()?.OnTapped());

    /// <summary>One of Robin's lines for a pause.</summary>
    internal void Greet() => Say(greetings.Random());

    protected override void OnFirstFrame()
    {
        CheckAudioPrefs();
        PauseMenuSceneCaller.OnPauseButtonSelected += OnPauseClick;
        Kept.Announced?.Invoke(this);
    }

    protected override void OnDestroyed()
    {
        PauseMenuSceneCaller.OnPauseButtonSelected -= OnPauseClick;
        OnBackToGame();
        Mixer.Set(Cutoff, Mixer.OpenCutoff);
    }

    void CloseThen(Action act)
    {
        if (!Pause || isClosing)
            return;
        ToggleMainPauseTimeline(true);
        StartRoutine(Later());

        Story Later()
        {
            yield return Wait.While(() => Pause);
            act();
        }
    }

    void PutAway()
    {
        if (!isClosing)
            QuietBGM(false);
        PauseTimeline.Track("RobinButtonAnimator").Object?.LocalPosition = default;
        PauseTimeline.Stop();
        SpritesRoot.IsOn = false;
    }

    sealed class State
    {
        public bool IsOpen { get; set; }
        public Action<bool>? Paused { get; set; }
        public Action? Skipped { get; set; }
        public Action? Lost { get; set; }
        public Action<PauseMenuController>? Announced { get; set; }
    }
}
