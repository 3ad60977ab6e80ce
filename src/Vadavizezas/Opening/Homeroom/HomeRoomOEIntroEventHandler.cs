using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.OpeningExperience.PellixRobin;
using Corvanta.Look;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>The first visit, and the way from it to the first trip, which loads meanwhile.</summary>
sealed class HomeRoomOEIntroEventHandler(RoomWithHooks set, ShyRurizu rurizu) : Component
{
    const string VideoName = "OEHomeRoomIntroV2";

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_FIRSTTIMEINHOMEROOM);
    static readonly SoundTable knocks = SoundTable.Named(nameof(OEHRRobinAudioDB));
    static readonly SoundClip rattle = SoundClip.At("Effects/shutter-rattle.ogg");
    static readonly SoundClip creak = SoundClip.At("Effects/door-open.ogg");

    readonly RoomAhead missionArea = new(OEDataUtility.OE_MISSIONAREA_1);
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    FUEHand hand = null!;

    public static Asset[] Needs => [lines, knocks, rattle, creak, FUEHand.Template];

    HomeRoomBindings Room => set.Bindings;

    Companions Company => set.Company;

    public void BeginFirstTimeInHR()
    {
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.FirsttimeInHR);
        StartRoutine(FirstTimeInHRRoutine());
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        hand = FUEHand.Create(set.Room);
        hand.Speaks = false;
    }

    /// <summary>Unless the front door is there, and announces the child.</summary>
    protected override void OnFirstFrame()
    {
        if (!Scenes.IsLoaded(OEDataUtility.OE_FRONTDOOR))
            BeginFirstTimeInHR();
    }

    Story FirstTimeInHRRoutine()
    {
        yield return Wait.For(set.Open(byDay: true));
        missionArea.GetReady();
        AnalyticsManager.Instance.AnalyticsEventVideos(VideoName);
        yield return Wait.For(OEHomeroomIntro1());
        yield return Wait.For(OEHomeroomIntro2());
        RoomWithHooks.FadeOutSounds();
        yield return Room.sceneTransitionHandler.Cover();
        AnalyticsManager.Instance.AnalyticsEventVideos(VideoName, ended: true);
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.MissionAreaIntro);
        yield return Wait.For(GoOut());
    }

    Story OEHomeroomIntro1()
    {
        set.Glide(Screen.Spot(800, 740), 3.8f, 0);
        Room.robinHandler.robinAnimator.Play(RobinMoves.Waves);
        yield return Wait.Seconds(0.6f);
        yield return Company.Say(lines["OEHomeroomIntro1.1"]);

        var said = Company.Say(lines["OEHomeroomIntro1.2"]);
        set.Pellix.Play("hop");
        yield return Wait.Seconds(1);
        set.Robin.Play("hop");
        yield return Wait.Seconds(0.9f);
        set.Pellix.Gaze = default;
        set.Pellix.Play("wave");
        yield return said;

        set.HangUpTheBoard();
        Company.LookAt(HomeRoomScenery.ChalkboardCentre);
        set.Glide(Screen.Spot(1130, 660), 4.1f, 0.8f);
        yield return Wait.Seconds(0.6f);
        said = Company.Say(lines["OEHomeroomIntro1.3"]);
        set.Pellix.Play("point");
        yield return Wait.Seconds(0.8f);
        Particles.Burst(ParticleKind.Stars, HomeRoomScenery.ChalkboardCentre);
        yield return Wait.All(said, set.Glide(HomeRoomScenery.ChalkboardCentre, 2.5f, 1));
        yield return Wait.For(WaitForTapOnBlackBoard());
    }

    /// <summary>Something to do between all that there is to hear. It goes on without, too.</summary>
    Story WaitForTapOnBlackBoard()
    {
        var isTapped = false;
        var board = Room.featureHandler.blackBoardFeature!.featureInteractable!;
        var sparkles = board.Object.Put(
            "Sparkles",
            new Particles(ParticleKind.Sparkles with { Area = new(3.4f, 2.4f) }) { Order = Depth.Features + 3 }
        );
        sparkles.Play();
        board.Role = CueRole.Wanted;
        board.OnTap += Tapped;
        Company.Say(lines["OEBlackBoardTapOnMe.1"]);
        yield return Wait.For(new Waiting(() => Company.IsTalking).Awhile(() => isTapped, Remind, ShowHow));
        hand.Hide();
        board.OnTap -= Tapped;
        board.Role = CueRole.Toy;
        sparkles.Stop();
        Log.Info($"black board zoom - auto : {!isTapped}");
        if (AnalyticsUtils.IsFirstTime("", AnalyticsEventCodes.NameSelected))
            AnalyticsManager.Instance.AnalyticsOnboardingEvent(
                AnalyticsEventCodes.NameSelected,
                wantsAuto: true,
                auto: !isTapped
            );
        if (!isTapped)
            yield break;
        Particles.Burst(ParticleKind.Confetti, HomeRoomScenery.ChalkboardCentre);
        yield return Company.Say(lines["OEBlackBoardTapped.1"]);

        void Tapped() => isTapped = true;

        void Remind(bool speaks)
        {
            board.PunchScale(0.07f, 0.7f, vibrato: 4);
            if (speaks)
                Company.Say(lines["OEBlackBoardTapOnMe.2"]);
        }

        void ShowHow(bool _) => hand.Tap(board);
    }

    Story OEHomeroomIntro2()
    {
        set.Glide(Screen.Spot(1090, 660), 4.3f, 0.8f);
        var said = Company.Say(lines["OEHomeroomIntro2.1"]);
        foreach (var (hook, note) in set.Hooks.Zip(RoomWithHooks.Counting))
        {
            yield return Wait.Seconds(0.28f);
            hook.Nudge(260);
            effects.Overlay(note);
        }
        yield return said;
        yield return Company.Say(lines["OEHomeroomIntro2.2"]);

        effects.Play(rattle);
        rurizu.Rattle();
        Company.LookAt(HomeRoomScenery.CupboardFoot);
        set.Pellix.FacesLeft = true;
        yield return set.Glide(Screen.Spot(420, 760), 3.4f, 0.8f);
        rurizu.Rattle();
        yield return Company.Say(knocks["OE_HR3_Robin_002_0"]);

        effects.Play(creak);
        set.Glide(Screen.Spot(480, 670), 2.5f, 0.8f);
        yield return rurizu.PeekOut();
        yield return Company.Say(lines["OEHomeroomIntro2.3"]);
        rurizu.PointOutside();
        set.Glide(Screen.Spot(650, 700), 3.2f, 1.6f);
        yield return Company.Say(lines["OEHomeroomIntro2.4"]);
        rurizu.Hide();

        set.Pellix.FacesLeft = false;
        set.Glide(default, Camera.UsualSize, 0.9f);
        set.Pellix.Play("cheer");
        yield return Company.Say(lines["OEHomeroomIntro2.5"]);
    }

    /// <summary>The area takes over the closed cover.</summary>
    Story GoOut()
    {
        yield return Wait.For(missionArea.Open());
        if (missionArea.Scene is not { } area)
        {
            Room.sceneTransitionHandler.UncoverWhenGone().Forget();
            OriginsTransitions.ShowOpeningExperience();
            yield break;
        }
        Room.Room.IsOn = false;
        Scenes.Active = area;
        SceneActivator.Events.Raise(nameof(SceneActivator.ActivateScene), this);
        Bundles.SceneManager.UnloadScene(CommonScene.SceneName);
        Bundles.SceneManager.UnloadScene(OEDataUtility.OE_FIRSTTIMEINHOMEROOM);
    }
}
