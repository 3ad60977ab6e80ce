using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Robin on his table: he wakes, welcomes, snaps his fingers, is tickled and says goodbye.</summary>
public sealed class PellixRobinHandler(HomeRoomSettings settings) : Component, ITimeOutHost
{
    bool disabled;
    bool isTickled;

    public static event Action? OnRobinTap
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public static event Action? OnTableTap
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>The end of the day's play time does not break into his welcome.</summary>
    public static ref bool TimeOutCanBeShown => ref Theatre.Keep<State>().Of(false);

    public required StageObject robinParent { get; init; }
    public required Animator robinAnimator { get; init; }
    public required RoomInteractable interactable { get; init; }
    public required RoomInteractable tableInteractable { get; init; }
    public required PellixRobinDialogueSync PellixRobinDialogueSync { get; init; }

    /// <summary>Of the front door's table, which must be playing.</summary>
    public FrontDoorAudioDB.AudioClips[] Greetings { get; set; } =
        Array.FindAll(Enum.GetValues<FrontDoorAudioDB.AudioClips>(), clip => $"{clip}".StartsWith("RobinGreet"));

    // Not while the child goes out by the door: nightfall would end with the room, and bedtime would never come.
    bool ITimeOutHost.TimeOutCanBeShown => TimeOutCanBeShown && InputController.InputAvailable;

    // Back into his table.
    void ITimeOutHost.MakeWay()
    {
        PellixRobinDialogueSync.Hush();
        // He would still speak of what lies open.
        Find.First<CloseUp>()?.StopAllRoutines();
        robinAnimator.MoveBy(new Vector2(0, -6), 0.6f).Eased(Ease.InBack);
    }

    static PellixRobinAudio Lines => AudioHandler.PellixRobinAudio;

    public static void CheckTimeOutInHomeRoom() => TimeOutCanBeShown = true;

    public Story HandleRobinIntro(bool fromMissionArea)
    {
        if (fromMissionArea)
            RobinReturn();
        else
            yield return Wait.For(RobinIntro());
    }

    public Story RobinIntro()
    {
        robinParent.IsOn = true;
        robinAnimator.Play("Robin_HR_WaitForPopUp");
        yield return Wait.Frame;
        SFX_RobinWelcomePopUp.Play();
        robinAnimator.Play("RobinPopUp");
        yield return Wait.For(WaitForIdle(0));
        yield return SayDialogue(Lines.GetWelcome(PellixRobinAudio.PartOfDay(Clock.Now.Hour)));
        yield return Wait.Seconds(settings.RobinSnapDelay);
        TimeOutCanBeShown = true;
    }

    public void RobinReturn()
    {
        PlayIdle();
        InputController.DisableInput();
        TimeOutCanBeShown = true;
    }

    public void PlayIdle()
    {
        robinParent.IsOn = true;
        robinAnimator.Play(RobinMoves.Idle);
    }

    public Story SnapFingersRoutine()
    {
        SFX_RobinSnapMovement.Play();
        robinAnimator.Fire("Snap");
        yield return Wait.Seconds(0.5f);
        FingerSnap.Play();
        Particles.Burst(ParticleKind.Stars, robinAnimator.Object.Need<Look.Actor>().PlaceOf("handR"));
        yield return Wait.Seconds(1);
        robinAnimator.Play("RobinWarmUp");
    }

    public void StopLookingAtFeatures() => robinAnimator.Fire("RobinWarmUpEnd");

    public Story WaitForFeaturesToReveal(Action? callback = null)
    {
        yield return Wait.Seconds(settings.RoomOpenDelay);
        callback?.Invoke();
    }

    public Story Tickle()
    {
        if (isTickled)
            yield break;
        isTickled = true;
        yield return robinAnimator.Play("RobinShake");
        // The child may have gone through the door meanwhile, and his goodbye comes first.
        if (robinAnimator.StateName == "RobinShake")
        {
            PellixRobinDialogueSync.HappyTalkingEnumSync(Lines.GetRobinTap(0));
            yield return robinAnimator.Play("Robin_Tickle");
        }
        isTickled = false;
    }

    public Beat SayDialogue(PellixRobinAudioDB.NAME line) => PellixRobinDialogueSync.NormalTalkingEnumSync(line);

    public Beat SayGoodBye() => Wave(Lines.GetGoodBye());

    public Beat SayGoodNight() => Wave(PellixRobinAudioDB.NAME.RobinGoodNight);

    /// <summary>Calls back shortly before the greeting's end.</summary>
    public Story GreetPlayerRoutine(Action? callback = null)
    {
        yield return Wait.Seconds(AudioTool.AudioHandler.Play(GetGreeting()) - 0.75f);
        callback?.Invoke();
    }

    public FrontDoorAudioDB.AudioClips GetGreeting() => Greetings.Random();

    public Story WaitForIdle(float delay)
    {
        yield return Wait.Frame;
        yield return Wait.Until(() => robinAnimator.Bool(RobinMoves.Idle));
        if (delay != 0)
            yield return Wait.Seconds(delay);
    }

    public void HandleRobinTap()
    {
        if (!disabled)
            Events.Raise(nameof(OnRobinTap), this);
    }

    public void HandleTableTap()
    {
        if (!disabled)
            Events.Raise(nameof(OnTableTap), this);
    }

    public void DisableInteractionWithRobin(bool disable) => disabled = disable;

    protected override void OnCreated() => TimeOutCanBeShown = false;

    protected override void OnEnabled()
    {
        interactable.OnTap += HandleRobinTap;
        tableInteractable.OnTap += HandleTableTap;
    }

    protected override void OnDisabled()
    {
        interactable.OnTap -= HandleRobinTap;
        tableInteractable.OnTap -= HandleTableTap;
    }

    Beat Wave(PellixRobinAudioDB.NAME line)
    {
        SFX_RobinWave.Play();
        robinAnimator.Play(RobinMoves.Waves);
        return SayDialogue(line);
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
