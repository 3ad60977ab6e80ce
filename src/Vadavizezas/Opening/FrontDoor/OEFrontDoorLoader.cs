using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.FrontDoor;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.OpeningExperience.Homeroom;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.ThemeSong;
using static Corvanta.Dovodizudud.FrontDoor.FrontDoorAudioDB.AudioClips;
using static Corvanta.Dovodizudud.OpeningExperience.OpeningExperienceCommonAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>A new child's arrival, from the song's first note to the way into Robin's room, which loads meanwhile.</summary>
public sealed class OEFrontDoorLoader(FrontGarden garden, PaperCover introFade, Button backButton) : Component
{
    const string VideoName = "FrontDoorIntroV2";

    readonly RoomAhead homeroom = new(OEDataUtility.OE_FIRSTTIMEINHOMEROOM);
    FrontDoorEnvironmentHandler environment = null!;
    ClumsyLanding pellix = null!;
    FUEHand hand = null!;
    TimelinePlayer cameraTransition = null!;

    /// <summary>Some greet only old friends.</summary>
    public FrontDoorAudioDB.AudioClips[] Greetings { get; init; } =
    [RobinGreet2, RobinGreet5, RobinGreet7, RobinGreet9, RobinGreet10];

    DoorInteractable Door => garden.Door;

    public Story Run()
    {
        yield return Wait.For(PlayThemeSong());
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.Frontdoor);
        yield return Wait.For(WaitForHomeroomToFinishLoading());
        SFX_AmbientSummerDay.Play();
        yield return environment.introDay.Play();

        AnalyticsManager.Instance.AnalyticsEventVideos(VideoName);
        yield return Wait.For(pellix.IntroTimeline());
        AnalyticsManager.Instance.AnalyticsEventVideos(VideoName, ended: true);

        yield return Wait.For(WaitForTapOnDoor());
        yield return Wait.For(Door.DoorOpen());
        yield return Wait.For(GreetPlayerRoutine());
        OpenDoorFully();
    }

    public FrontDoorAudioDB.AudioClips GetGreeting() => Greetings.Random();

    protected override void OnCreated()
    {
        pellix = garden.Root.Add(new ClumsyLanding(garden));
        environment = garden.PutEnvironment(garden.Root, entry: pellix.Call);
        cameraTransition = garden.Root.Put(
            "Flight",
            new TimelinePlayer(
                new Timeline("CameraTransition")
                {
                    new AnimationTrack("Camera", garden.Camera) { { 0, DoorMoves.FlyIn } },
                }
            )
        );
        hand = FUEHand.Create(garden.Root);
        hand.Speaks = false;
        Door.doorAffordance!.IsOn = Door.buttonAnimator.Enabled = false;
    }

    protected override void OnFirstFrame() => StartRoutine(Run());

    /// <summary>Without a skip button. The cover behind which the child came stays until the song begins.</summary>
    Story PlayThemeSong()
    {
        var hasEnded = false;
        var intermission = new StageObject("Intermission", Object).Add(new Intermission());
        yield return Bundles.SceneManager.LoadScene(ThemeSongHandler.ThemeSongSceneName, LoadMode.Additive)
            ?? Wait.Frame;
        ThemeSongHandler.OnThemeSongLastScene += homeroom.GetReady;
        ThemeSongHandler.OnThemeSongEnded += End;
        if (!ThemeSongHandler.Events.Tell<bool>(nameof(ThemeSongHandler.StartThemeSong), false, this))
            introFade.Shut();
        intermission.Object.Destroy();
        yield return Wait.Until(() => hasEnded || introFade.IsClosed);
        ThemeSongHandler.OnThemeSongLastScene -= homeroom.GetReady;
        ThemeSongHandler.OnThemeSongEnded -= End;

        void End() => hasEnded = true;
    }

    Story WaitForHomeroomToFinishLoading()
    {
        introFade.Shut();
        yield return Wait.For(homeroom.Open());
        yield return Bundles.SceneManager.UnloadScene(ThemeSongHandler.ThemeSongSceneName) ?? Wait.Frame;
        garden.Root.IsOn = true;
        environment.StartEnvironment();
        environment.SetDayEnvironment(force: false);
        InputController.DisableInput();
        yield return Wait.Seconds(0.25f);
        introFade.Open(0.5f);
    }

    Story WaitForTapOnDoor()
    {
        Door.doorAffordance!.IsOn = Door.buttonAnimator.Enabled = true;
        InputController.EnableInput();
        // A door is for knocking, whatever he still has to say.
        yield return Wait.Any(pellix.ShowTheHouse(), Wait.Until(() => Door.IsKnocked));
        if (!Door.IsKnocked)
            pellix.FrontDoorTapOnMe();
        yield return Wait.For(
            new Waiting(() => pellix.IsTalking).Awhile(() => Door.IsKnocked, Remind, _ => hand.Tap(Door.buttonAnimator))
        );
        // Once is enough, whatever happens on the way in.
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.FirsttimeInHR);

        AnalyticsManager.Instance.AnalyticsOnboardingEvent(
            AnalyticsEventCodes.DoorOpens,
            wantsAuto: true,
            auto: !Door.IsKnocked
        );
        hand.Hide();
        backButton.Interactable = false;
        backButton.ScaleTo(0, 0.2f);
        yield return Door.IsKnocked ? Wait.Seconds(0.5f) : Wait.For(Door.DoorButtonPressed());

        void Remind(bool speaks)
        {
            if (speaks)
                pellix.FrontDoorTapOnMe(isAgain: true);
        }
    }

    Story GreetPlayerRoutine()
    {
        yield return Wait.While(() => pellix.IsTalking);
        garden.Robin.Play("wave");
        garden.Pellix.Play("cheer");
        yield return Wait.Seconds(AudioTool.AudioHandler.Play(GetGreeting()) - 0.75f);
    }

    void OpenDoorFully()
    {
        SFX_DoorOpen.Play();
        Door.Animator.Fire(DoorMoves.Open);
        cameraTransition.Play();
        var transition = new StageObject("Transition").Add(new FrontDoorSceneTransition(garden.Root));
        transition.StartRoutine(transition.DOOpeningExperienceTransition(() => GoToHomeRoomFirstTime(transition)));
    }

    /// <summary>Without that room, the trip begins at once.</summary>
    void GoToHomeRoomFirstTime(FrontDoorSceneTransition transition)
    {
        if (homeroom.Scene is not { } room)
        {
            introFade.Shut();
            introFade.OpenOnNextScene();
            OEDataUtility.SetCheckpoint(OpeningExperienceEventType.MissionAreaIntro);
            OriginsTransitions.ShowOpeningExperience();
            return;
        }
        transition.Object.MoveToScene(room);
        garden.Root.IsOn = false;
        Scenes.Active = room;
        AnalyticsManager.Instance.OnHomeRoomEnter();
        Find.First<HomeRoomOEIntroEventHandler>()!.BeginFirstTimeInHR();
        Bundles.SceneManager.UnloadScene(OEDataUtility.OE_FRONTDOOR);
    }
}
