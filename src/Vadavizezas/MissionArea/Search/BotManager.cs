using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Corvanta.Vadavizeza.EyeExercise;
using Corvanta.Vadavizeza.TimeOut;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Runs the search: it has the bots hidden, answers the child's choice, and takes a bot back after its game.</summary>
public sealed partial class BotManager(
    BotConfig config,
    BackgroundScroller scroller,
    IntroManager intro,
    ButtonPanel buttons,
    Cover brightOverlay,
    WayHome wayHome
) : Component, IBotSearch, ITimeOutHost
{
    const float MusicSeconds = .5f;
    const float ExerciseDepth = -40;

    OptimizeLoadTimes optimizer = null!;

    /// <summary>The day's play may end now.</summary>
    public static ref bool TimeOutCanBeShown => ref Theatre.Keep<State>().Of(false);

    /// <summary>To be named among its scene's needs.</summary>
    public static IEnumerable<Asset> Needs =>
        [STBOptionManager.Needs, .. BotGenerator.Needs, .. MAPouchTimelineController.Needs];

    public BotConfig Config => config;
    public BotUtils Utils { get; private set; } = null!;
    public BotEventHandler EventHandler { get; private set; } = null!;
    public BotGenerator Generator { get; private set; } = null!;
    public BotScaf Scaf { get; private set; } = null!;
    public MAPouchTimelineController Pouch { get; private set; } = null!;
    public DarkOverlay DarkOverlay { get; private set; } = null!;
    public BrightOverlay BrightOverlay { get; private set; } = null!;
    public Animator ButtonUiAnimator => buttons.Animator;
    public StageObject Base => Utils.Base;
    public StageObject MidGround => Utils.MidGround;

    bool ITimeOutHost.TimeOutCanBeShown => TimeOutCanBeShown && InputController.InputAvailable;

    void ITimeOutHost.MakeWay()
    {
        Scaf.SetScaf(false);
        SelectedBot?.StopOptionScaf();
    }

    int IBotSearch.OptionCount => EventHandler.OptionCount;

    public bool IsGivingOptions() => Generator.IsBotShowingOptions();

    /// <summary>The bot that a child would reach with the least dragging.</summary>
    public Bot? NearestBot() => Generator.Bots.MinBy(FromTheMiddle);

    public bool IsBotInView() => NearestBot() is { } bot && FromTheMiddle(bot) < Camera.Main.View.Width / 2 - 1;

    public Story ShowOverlay()
    {
        yield return brightOverlay.Close(config.durationToFade);
    }

    public Story FadeOverlay()
    {
        yield return brightOverlay.Open(config.durationToFade);
    }

    public void InitiateEyeExercises()
    {
        InputController.DisableInput();
        Scaf.SetScaf(false);
        Sound.BGM.FadeVolume(0, MusicSeconds);
        EyeExercises.InitExercise(
            ExerciseDepth,
            [scroller.Manager.MissionAreaParent],
            ButtonUiAnimator,
            OnEyeExercisesDone
        );
    }

    public void OnEyeExercisesDone()
    {
        EventHandler.ShowButtons();
        InputController.EnableInput();
        Scaf.SetScaf(true);
        TimeOutCanBeShown = true;
        Sound.BGM.FadeVolume(Sound.BGM.GetVolume(), MusicSeconds);
    }

    Story IBotSearch.OnBotTap(Bot bot) =>
        bot.IsPuzzleBot ? EventHandler.OnPuzzleBotTap(bot.Object) : EventHandler.OnBotTap(bot.Object);

    void IBotSearch.HintOption(int index) => EventHandler.HintOption(index);

    void IBotSearch.SetScaf(bool on) => Scaf.SetScaf(on);

    void IBotSearch.OnCallEyeExercises()
    {
        InitiateEyeExercises();
        BotEventHandler.Events.Raise(nameof(BotEventHandler.OnCallEyeExercises));
    }

    void IBotSearch.OnPuzzleBotIntro()
    {
        LoadIconsPuzzleBot();
        BotEventHandler.Events.Raise(nameof(BotEventHandler.OnPuzzleBotIntro));
    }

    void IBotSearch.OnPuzzleBotLeft()
    {
        BotEventHandler.Events.Raise(nameof(BotEventHandler.OnRejectionComplete));
        LoadIcons(comingFromHomeRoom: false);
    }

    protected override void OnCreated()
    {
        TimeOutCanBeShown = false;
        STBState.Instance.ReleaseBot();
        if (!DataSystem.IsUserInitialized())
            DataSystem.InitializeDummyUser().Forget();
        Utils = new BotUtils(scroller, Object.Add(new STBOptionManager(new STBVariableSettings())));
        Generator = Object.Add(new BotGenerator(config, scroller.Manager, scroller, this));
        Scaf = Object.Add(
            new BotScaf(config, Generator)
            {
                IsChildBusy = () => scroller.Manager.AreaLoader?.ActiveDoor is { Interactable.isDoorOpen: true },
            }
        );
        optimizer = Object.Add(new OptimizeLoadTimes(Utils));
        Pouch = Object.Put("Pouch", new MAPouchTimelineController(() => wayHome.Go()));
        DarkOverlay = Object.Put("Dark Overlay", new DarkOverlay(config));
        BrightOverlay = brightOverlay.Object.Add(new BrightOverlay(brightOverlay));
        EventHandler = new BotEventHandler(this);
    }

    protected override void OnEnabled()
    {
        MissionAreaPostProcessor.MissionAreaPostProcessCompleted += OnInit;
        STBInputHandler.OnTappedOption += OnOptionTapped;
        STBInputHandler.OnTappedBackButton += OnOptionBackTapped;
        BotEventHandler.OnTappedBot += scroller.DisableScrolling;
        BotEventHandler.OnTapOnOptionComplete += OnTapOnOptionComplete;
        BotEventHandler.OnGameSuccessEventComplete += Generator.OnGameSuccessEventCompleted;
        BotEventHandler.OnBotLeaveComplete += Generator.OnGameSuccessEventCompleted;
        BotEventHandler.OnPuzzleBotRejectionComplete += Generator.OnPuzzleBotRejected;
    }

    protected override void OnDisabled()
    {
        MissionAreaPostProcessor.MissionAreaPostProcessCompleted -= OnInit;
        STBInputHandler.OnTappedOption -= OnOptionTapped;
        STBInputHandler.OnTappedBackButton -= OnOptionBackTapped;
        BotEventHandler.OnTappedBot -= scroller.DisableScrolling;
        BotEventHandler.OnTapOnOptionComplete -= OnTapOnOptionComplete;
        BotEventHandler.OnGameSuccessEventComplete -= Generator.OnGameSuccessEventCompleted;
        BotEventHandler.OnBotLeaveComplete -= Generator.OnGameSuccessEventCompleted;
        BotEventHandler.OnPuzzleBotRejectionComplete -= Generator.OnPuzzleBotRejected;
    }

    static float FromTheMiddle(Bot bot) => MathF.Abs(bot.Object.Position.X - Camera.Main.Object.Position.X);

    sealed class State : Pigeonholes;
}
