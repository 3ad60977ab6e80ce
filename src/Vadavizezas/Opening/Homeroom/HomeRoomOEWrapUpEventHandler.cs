using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Homeroom;
using Corvanta.Dovodizudud.OpeningExperience.HRWrapUp;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.Look.Screens;
using Corvanta.Vadavizeza.Certificate;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>The end of the opening experience: six bots on their hooks, thanks, and the door to all further trips.</summary>
sealed class HomeRoomOEWrapUpEventHandler(RoomWithHooks set, HRWrapupPouchController pouch) : Component
{
    const string EndingVideo = "OEHomeroomEnding";
    const string DoorVideo = "OEHomeRoomEndingWithout2Player";
    const float SecondsBetweenBots = 0.36f;
    const float SecondsOfBanner = 3.5f;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_HOMEROOMWRAPUP);
    static readonly SoundTable robinsLines = SoundTable.Named(nameof(HRWrapUpAudioDB));

    static readonly Vector2 onTheRug = Screen.Spot(1270, 1150);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Actor rurizu = new(Look.Cast.Rurizu.Front) { Order = Depth.Floor + 20 };
    FUEHand hand = null!;
    bool wasDoorTapped;

    public static IEnumerable<Asset> Needs => [lines, robinsLines, .. HRWrapupPouchController.Needs, FUEHand.Template];

    HomeRoomBindings Room => set.Bindings;

    Companions Company => set.Company;

    HRMissionAreaDoorHandler Door => Room.missionAreaDoorHandler;

    static AnalyticsManager Analytics => AnalyticsManager.Instance;

    protected override void OnCreated()
    {
        Object.Add(effects);
        hand = FUEHand.Create(set.Room);
        hand.Speaks = false;
        set.Room.Put("Rurizu", rurizu, Screen.Spot(440, 1160)).Sized(0.85f);
        Company.Add("Rurizu", rurizu);
        // Where the door will stand. The rug is the pouch's.
        set.Pellix.Object.LocalPosition = new Vector3(Screen.Spot(1720, 1176), 0);
        set.Pellix.FacesLeft = true;
    }

    protected override void OnFirstFrame()
    {
        Door.Doorway.Interactable.OnTap += ShowLevelUp;
        Door.Doorway.Interactable.OnTap += OnDoorTapped;
        StartRoutine(HandleWrapUpEvent());
    }

    Story HandleWrapUpEvent()
    {
        Analytics.OnMissionAreaEnded();
        Analytics.OnHomeRoomEnter();
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.HRWrapUpSequence);
        Trip.BringBotsHome();
        Bundles.SceneManager.UnloadScene(OEMissionAreaManager.SceneName);
        Room.HrMissionAreaPreview.SelectAndLoadArea().Forget(this);
        yield return Wait.For(set.Open(byDay: false));
        set.HangUpTheBoard();
        Analytics.AnalyticsEventVideos(EndingVideo);
        yield return Wait.For(OE_HomeroomEndingTimeline());
        Analytics.AnalyticsEventVideos(EndingVideo, ended: true);
        if (Countdown.IsTooLateToInvite)
        {
            Certificates.SendOpeningLetters().Forget();
            ShowLevelUp();
            yield return Wait.For(EndTheDay());
            yield break;
        }
        Analytics.AnalyticsEventVideos(DoorVideo);
        Door.PreloadMissionArea();
        // A door is for tapping, whatever they still have to say.
        var call = StartRoutine(OE_HomeRoomWithout2Player());
        yield return Wait.Any(call, Wait.Until(() => wasDoorTapped));
        call.Stop();
        Analytics.AnalyticsEventVideos(DoorVideo, ended: true);
        Certificates.SendOpeningLetters().Forget();

        // If the way out is barred, the child comes back into the room and can try again.
        while (!Door.HasLedOut)
        {
            yield return Wait.For(WaitForDoorTap());
            if (Countdown.instance is { IsTooLate: true })
            {
                yield return Wait.For(EndTheDay());
                yield break;
            }
            Complete();
            yield return Wait.For(GotoMissionArea());
        }
        yield return Door.UnloadHomeroom(OEDataUtility.OE_HOMEROOMWRAPUP);
    }

    Story OE_HomeroomEndingTimeline()
    {
        set.Glide(Screen.Spot(1130, 684), 4.3f, 1.6f);
        yield return Company.Say(robinsLines["OE_HR_WrapUp_1"]);
        Company.Say(lines["OE_HomeroomEndingTimeline.1"]);
        foreach (var (number, note) in RoomWithHooks.Counting.Index())
        {
            StartRoutine(pouch.JumpHome(number));
            yield return Wait.Seconds(SecondsBetweenBots);
            effects.Overlay(note);
        }
        yield return Wait.Seconds(0.5f);
        pouch.Leave();
        set.Pellix.Play("cheer");
        Particles.Burst(ParticleKind.Confetti, HookScenery.Places[2]);
        yield return rurizu.JumpTo(onTheRug, 0.5f, 1.2f, hops: 3);
        rurizu.Play("wave");
        set.Glide(Screen.Spot(1350, 835), 2.9f, 1);
        yield return Company.Say(lines["OE_HomeroomEndingTimeline.2"]);

        set.Glide(Screen.Spot(1130, 684), 4.3f, 0.8f);
        var said = Company.Say(robinsLines["OE_HR_WrapUp_2"]);
        foreach (var bot in pouch.Bots)
        {
            bot.BotAnimator.Play("Bot_ExcitedCelebrated");
            yield return Wait.Seconds(SecondsBetweenBots);
        }
        yield return said;
    }

    /// <summary>Ends where the door waits for the child.</summary>
    Story OE_HomeRoomWithout2Player()
    {
        set.Glide(default, Camera.UsualSize, 0.9f);
        set.Pellix.Play("hop");
        set.Pellix.FacesLeft = false;
        set.Pellix.JumpTo(RoomWithHooks.BesideTheTable, 0.8f, 0.7f);
        PopDown.Play();
        Door.Doorway.FoldUp();
        Company.LookAt(Door.Doorway.Object.Position.AsVector2() + Doorway.Middle);
        yield return Wait.Seconds(0.8f);
        Door.EnableDoor();
        SFX_TwoBotsBehindDoor.Play();
        set.Pellix.Play("surprise");
        yield return Company.Say(lines["OE_HomeRoomWithout2Player.1"]);
        Door.Doorway.Glow.Play();
        Door.Doorway.Pulse();
        set.Pellix.Play("point");
        yield return Company.Say(robinsLines["OE_HR_WrapUp_3"]);
    }

    /// <summary>Nobody calls a child to the next trip who has played for as long as it may.</summary>
    static Story EndTheDay()
    {
        Complete();
        yield return Wait.Seconds(SecondsOfBanner);
        TimeOut.EndTheDay();
    }

    Story WaitForDoorTap()
    {
        Door.EnableDoor();
        Room.pellixIdleController.InitializePellixIdleRoutine(PellixIdleType.PostDoorIdle);
        PellixRobinHandler.OnRobinTap += OnDoorTapped;
        yield return Wait.For(
            new Waiting(() => Company.IsTalking).For(
                () => wasDoorTapped,
                Patience.Untouched,
                OnDoorTapped,
                FirstHint,
                ShowTheHand
            )
        );
        Room.pellixIdleController.StopPellixIdleRoutine();
        hand.Hide();
        Door.DisableDoor();
        PellixRobinHandler.OnRobinTap -= OnDoorTapped;
    }

    static void Complete()
    {
        if (!OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
            return;
        Analytics.AnalyticsSystemEvent(AnalyticsEventCodes.OpeningExperienceCompleted);
        AnalyticsScript.instance?.LogOpeningExperienceComplete();
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.OpeningExperienceComplete);
    }

    Story GotoMissionArea()
    {
        InputController.DisableInput();
        Room.BackButton.IsOn = false;
        PipeOut.Play();
        Door.Doorway.Leaf.Play(Doorway.SlideDown);
        set.Pellix.Play("cheer");
        yield return Company.Say(lines["OE_HomeRoomWithout2Player.4"]);
        Analytics.OnHomeRoomEnded();
        Analytics.OnMissionAreaEnter();
        RoomWithHooks.FadeOutSounds();
        Room.robinHandler.SayGoodBye();
        yield return Wait.For(Door.OnDoorTapped());
        (Room.BackButton.IsOn, wasDoorTapped) = (true, false);
    }

    void FirstHint(bool speaks)
    {
        Door.Doorway.Pulse();
        set.Pellix.Play("point");
        if (speaks)
            Company.Say(lines["OE_HomeRoomWithout2Player.2"]);
    }

    void ShowTheHand(bool speaks)
    {
        hand.Tap(Door.Doorway.Glow);
        if (speaks)
            Company.Say(lines["OE_HomeRoomWithout2Player.3"]);
    }

    void OnDoorTapped() => wasDoorTapped = true;

    void ShowLevelUp()
    {
        var banner = set
            .Room.Put("Level up", new Canvas { Order = Depth.CloseUp })
            .PutPaper("Banner", HookScenery.Banner, Canvas.Spot(960, -140));
        banner.Object.Put("Words", new TextRenderer(lines["_levelUpScreen"].Text, 78), default);
        banner.MoveTo(Canvas.Spot(960, 145), 0.6f, local: true).Eased(Ease.OutBack).Then(banner.PunchTurn(2, 0.9f, 4));
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 300));
    }
}
