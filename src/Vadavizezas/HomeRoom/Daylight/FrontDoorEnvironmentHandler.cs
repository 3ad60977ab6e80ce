using Corvanta.Dovodizudud.FrontDoor;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The hour at the front door: its colours, its lamp, its sounds, and the intro that goes with it.</summary>
public sealed class FrontDoorEnvironmentHandler() : EnvironmentHandler(new FrontDoorColorDataSet())
{
    TimelinePlayer? intro;
    bool hasHomeRoomLoaded;

    public enum Environments
    {
        BACKGROUND,
        FOREGROUND,
        HOUSE,
        BUSHES,
    }

    public static event Action? OnIntroComplete
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public required Animator lampAnimator { get; init; }
    public required Animator lightAnimator { get; init; }
    public required TimelinePlayer introDay { get; init; }
    public required TimelinePlayer introNight { get; init; }
    public required StageObject normalTimelineParent { get; init; }

    public override void StartEnvironment() => normalTimelineParent.IsOn = true;

    /// <summary>Only the first call for day or night counts, forced or not.</summary>
    public override void SetDayEnvironment(bool force) => Set(DayNightCycle.DAY, "TurnOff", "Day", introDay);

    /// <inheritdoc cref="SetDayEnvironment"/>
    public override void SetNightEnvironment(bool force) => Set(DayNightCycle.NIGHT, "TurnOn", "Night", introNight);

    public void OnFrontDoorReady()
    {
        hasHomeRoomLoaded = true;
        if (intro != null)
            StartIntro();
        (intro == introDay ? Ambient_Day : Ambient_Night).Play();
    }

    public void StartIntro()
    {
        InputController.DisableInput();
        intro!.Stopped += IntroComplete;
        intro.Play();
    }

    public void IntroComplete()
    {
        intro!.Stopped -= IntroComplete;
        InputController.EnableInput();
        Events.Raise(nameof(OnIntroComplete), this);
    }

    protected override void OnEnabled()
    {
        FrontDoorEventHandler.OnFrontDoorStart += StartEnvironment;
        FrontDoorSceneLoader.OnFrontDoorReady += OnFrontDoorReady;
    }

    protected override void OnDisabled()
    {
        FrontDoorEventHandler.OnFrontDoorStart -= StartEnvironment;
        FrontDoorSceneLoader.OnFrontDoorReady -= OnFrontDoorReady;
        intro?.Stopped -= IntroComplete;
        Ambient_Day.Stop();
        Ambient_Night.Stop();
    }

    void Set(DayNightCycle time, string lamp, string light, TimelinePlayer itsIntro)
    {
        if (intro != null)
            return;
        intro = itsIntro;
        Paint(time);
        lampAnimator.Fire(lamp);
        lightAnimator.Fire(light);
        if (hasHomeRoomLoaded)
            StartIntro();
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
