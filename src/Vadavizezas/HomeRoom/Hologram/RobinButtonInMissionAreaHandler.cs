using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.PellixRobin.Button;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Dovodizudud.PellixRobin.Button.PellixRobinButtonAudioDB;
using static Corvanta.Dovodizudud.PellixRobin.Button.PellixRobinButtonAudioDB.AudioEvent;

namespace Corvanta.Dovodizudud;

/// <summary>The button that calls home: the search stands still, and Robin's hologram says one thing that helps.</summary>
public sealed class RobinButtonInMissionAreaHandler(Hologram hologram, BackgroundScroller scroller)
    : Component,
        ITimeOutHost
{
    const float SecondsToHello = 1.5f;

    static readonly AudioDB<AudioEvent> sounds = new();

    bool isPlaying;
    bool isCutShort;

    public static Asset[] Needs => [sounds, Widget.Kit, .. Hologram.Needs];

    public static AudioEvent[] BotNotCollectedDialogues { get; } =
    [
        ARButton_2_0,
        ARButton_03_0,
        ARButton_04_0,
        ARButton_05_0,
        ARButton_06_0,
        ARButton_07_0,
        ARButton_08_0,
        ARButton_09_0,
        ARButton_10_0,
        ARButton_11_0,
        ARButton_12_0,
    ];

    public static AudioEvent[] BotCollectedDialogues { get; } =
    [
        ARButton_13_0,
        ARButton_14_0,
        ARButton_15_0,
        ARButton_18_0,
        ARButton_19_0,
        ARButton_20_0,
        ARButton_21_0,
        ARButton_22_0,
        ARButton_23_0,
    ];

    /// <summary>The button works even while the gate is closed.</summary>
    public bool IsForced { get; set; }

    public Hologram Hologram => hologram;

    public StageObject Button { get; private set; } = null!;

    public bool TimeOutCanBeShown => !isPlaying;

    /// <param name="buttons">The place on a canvas where the button goes.</param>
    public static RobinButtonInMissionAreaHandler Put(StageObject stage, IPlaced buttons, BackgroundScroller scroller)
    {
        var handler = stage.Put("Call home", new RobinButtonInMissionAreaHandler(Hologram.Put(stage), scroller));
        handler.Object.Put("Sounds", new AudioTool.AudioHandler(sounds));
        var button = buttons.PutRoundButton(
            HologramParts.Face,
            Canvas.Spot(1816, 108),
            Colour.Teal,
            CueRole.Toy,
            radius: 62
        );
        handler.Button = button.Object;
        button.Clicked.Add(handler.OnRobinButtonClick);
        var ring = button.Object.Put("Ring", new Image(HologramParts.Ring) { Catches = false });
        ring.Object.SiblingIndex = 0;
        var face = button.Object.Child("Face/Sign")!.Need<Image>();
        button.Clicked.Add(button.Object.Add(new PellixRobinSpeaker(face, ring)).ButtonTapped);
        return handler;
    }

    public static int GetBotsCollected() => Trip.Pouch.Count;

    public void OnRobinButtonClick()
    {
        if (isPlaying || !(InputController.InputAvailable || IsForced))
            return;
        InitPauseState();
        SpotTheBotAudioDB.NAME.Tap.Play();
        StartRoutine(StartRobinButtonSequence());
    }

    public void InitPauseState()
    {
        (isPlaying, isCutShort) = (true, false);
        Clock.Hold(this);
        scroller.Pause = true;
        AudioTool.AudioHandler.PauseAllAudio();
    }

    public void EndPauseState()
    {
        isPlaying = false;
        Clock.LetGo(this);
        scroller.Pause = false;
        AudioTool.AudioHandler.UnpauseAllAudio();
    }

    public Story StartRobinButtonSequence()
    {
        var robin = hologram.Figure;
        ButtonTransition.Play();
        hologram.Unfold();
        robin.Play("admire");
        yield return Unscaled(SecondsToHello);
        robin.Play("talk");
        robin.Play("wave");
        yield return PlayTimeScaleIndependentDialogue(ARButton_01_0);

        var line = (GetBotsCollected() > 0 ? BotCollectedDialogues : BotNotCollectedDialogues).Random();
        robin.Play("happytalk");
        SFX_RobinArmMovement.Play();
        yield return Wait.Any(PlayTimeScaleIndependentDialogue(line), Wait.Until(() => isCutShort));
        line.Stop();

        robin.Play("wave");
        ButtonRevert.Play();
        yield return hologram.FoldUp();
        EndPauseState();
    }

    public void StopRobinButtonSequence() => isCutShort = true;

    /// <summary>Over a breath after its last word.</summary>
    public Beat PlayTimeScaleIndependentDialogue(AudioEvent line) => Unscaled(AudioTool.AudioHandler.Play(line) + 0.2f);

    public void OnRobinTapped()
    {
        ButtonTap.Play();
        hologram.Glitch();
    }

    protected override void OnEnabled() => PellixRobinHologramInputHandler.OnPellixRobinHologramTapped += OnRobinTapped;

    protected override void OnDisabled() =>
        PellixRobinHologramInputHandler.OnPellixRobinHologramTapped -= OnRobinTapped;

    protected override void OnDestroyed()
    {
        if (isPlaying)
            EndPauseState();
    }

    Tween Unscaled(float seconds) => Tween.Rest(this, seconds).Unscaled();
}
