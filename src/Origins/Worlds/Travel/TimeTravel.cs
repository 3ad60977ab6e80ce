using Corvanta.Look.Widgets;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;
using Zadarid.GameData.DaderIravi;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.Worlds;

/// <summary>The flight from one world to the next, in Pellix's box. Zore fly along with a child who has just risen a grade.</summary>
[Scene(VadavizezaToOriginTransition.ClassicJourney)]
[NeedsClassicChild]
public class TimeTravel : Storyboard
{
    const float Seconds = 8;
    const float PicturesASecond = 16;
    const float Swing = .9f;
    const float WayLength = 8;
    const int ZoreOfAGrade = 9;

    protected const string Home = "BunnyIsland";

    static readonly SoundClip music = SoundClip.At("Music/game-flying.ogg");
    static readonly SoundClip wings = SoundClip.At("Effects/wings-slow-loop.ogg");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly CloudTransitionHandlerInUICanvas clouds = new();
    readonly List<SpriteRenderer> company = [];
    StageObject far = null!;
    StageObject near = null!;
    SpriteRenderer flying = null!;
    StageObject slider = null!;

    protected override IEnumerable<Asset> Needs =>
        [TravelScenery.Sheet, Widget.Kit, music, wings, chirp, .. CloudTransitionHandlerInUICanvas.Needs];

    static int Grade => ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.level;

    protected StageObject Box { get; private set; } = null!;

    protected virtual string Goal => GameConstantsTrainer.COUNTRY_ORDER[Constants.CURRENT_SELECTED_WORLD];

    /// <summary>The child has risen a grade, and has not been in its garden since.</summary>
    protected virtual bool IsLevelUp =>
        Constants.NEXT_WORLD_ENABLE == 1
        && ModuleRegistry.Instance.GetModule<IGameDataService>().GetGameData<DaderIraviData>().IsDaderIraviCompleted
            != Grade;

    protected virtual string Start => DataSystem.Travels is [var last, ..] && last.to != Goal ? last.to : Home;

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(TravelScenery.Sky), Screen.Spot(0, 0));
        far = Put("Far clouds", new SpriteRenderer(TravelScenery.FarClouds), Screen.Spot(0, 0)).Object;
        foreach (var (index, bird) in TravelScenery.Birds.Index())
            PutPlayful($"Bird {index}", bird, Screen.Spot(260 + index * 130, 420 + index % 2 * 170), .8f);
        if (IsLevelUp)
            for (var zore = 0; zore < ZoreOfAGrade; zore++)
                PutPlayful($"Zore {zore}", TravelScenery.Zore, Screen.Spot(480 + zore * 90, 640 + zore % 3 * 60), .3f);
        Box = PutPlayful("Box", TravelScenery.FlyingBox[0], Screen.Spot(-400, 780), 1.6f);
        flying = company[^1];
        near = Put("Near clouds", new SpriteRenderer(TravelScenery.NearClouds), Screen.Spot(0, 0)).Object;

        Put("Way", new SpriteRenderer(TravelScenery.Way), Screen.Spot(960, 1060));
        Put("Start", new SpriteRenderer(TravelScenery.Pin(Start)), Screen.Spot(450, 1050));
        Put("Goal", new SpriteRenderer(TravelScenery.Pin(Goal)), Screen.Spot(1470, 1050));
        slider = Put("Slider", new SpriteRenderer(TravelScenery.FlyingBox[0]), Screen.Spot(480, 1030)).Object;
        slider.LocalScale = new Vector3(.22f, .22f, 1);

        Put("Clouds", clouds);
        var home = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder })
            .PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62);
        home.TakesEscape = true;
        home.Clicked.Add(TurnBack);
        Object.Add(effects);
        Object.Add(
            new SoundSource(music)
            {
                Group = Mixer.Music,
                PlaysByItself = true,
                Volume = .6f,
            }
        );
        Object.Add(
            new SoundSource(wings)
            {
                Group = Mixer.Effects,
                Loops = true,
                PlaysByItself = true,
                Volume = .5f,
            }
        );
    }

    /// <summary>Before the flight: nothing, or the child's own part in it.</summary>
    protected virtual Story TakeOff()
    {
        yield break;
    }

    protected override Story Play()
    {
        if (IsLevelUp)
            ReportLevelUp();
        yield return Wait.For(TakeOff());
        far.MoveBy(new Vector2(-TravelScenery.Spare / 2 / Screen.PixelsPerUnit, 0), Seconds).Eased(Ease.Linear);
        near.MoveBy(new Vector2(-TravelScenery.Spare / Screen.PixelsPerUnit, 0), Seconds).Eased(Ease.Linear);
        slider.MoveBy(new Vector2(WayLength, 0), Seconds).Eased(Ease.InOutSine);
        yield return Box.MoveTo(Screen.Spot(980, 640), Seconds * .45f).Eased(Ease.OutCubic);
        yield return Wait.Seconds(Seconds * .2f);
        foreach (var friend in company)
            friend.Object.Parent!.MoveBy(new Vector2(14, 3), Seconds * .35f).Eased(Ease.InCubic);
        yield return Wait.Seconds(Seconds * .35f - CloudTransitionHandlerInUICanvas.Seconds);
        yield return clouds.Close(CloudTransitionHandlerInUICanvas.Seconds);
        clouds.OpenOnNextScene();
        Constants.IN_BETWEEN_WORLD_SYNCING = false;
        Arrive();
    }

    /// <summary>The child would rather not fly.</summary>
    protected virtual void TurnBack()
    {
        Constants.GROWN_UP_VERIFICATION_STATE = 0;
        Constants.IN_BETWEEN_WORLD_SYNCING = Constants.LAUNCH_WORLD_SCREEN = false;
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        Constants.CURRENT_GAME_SCENE = ChildProfileSelectionStateController.SceneName;
        LoadNextSceneWithCanvasFade(ChildProfileSelectionStateController.SceneName, BLUE);
    }

    /// <summary>To where the child left off in its half.</summary>
    protected virtual void Arrive() =>
        ProfileHandlingBackendMethods.LaunchCurrentWorld(Constants.CURRENT_SELECTED_WORLD);

    protected override void Update()
    {
        var time = (float)Clock.Time;
        flying.Sprite = TravelScenery.FlyingBox[(int)(time * PicturesASecond) % TravelScenery.FlyingBox.Length];
        foreach (var (index, friend) in company.Index())
        {
            friend.Object.LocalPosition = new Vector3(0, Swing * (Noise.At(time * .9f, index + .4f) - .5f), 0);
            friend.Object.LocalAngle = 16 * (Noise.At(time * .7f, index + .7f) - .5f);
        }
    }

    // The grade that the child has left behind, and the last world's game in it.
    static void ReportLevelUp() =>
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("LoggedIn", "1"),
                ("ProfileCreated", "1"),
                ("CurrentGrade", $"{Grade - 1}"),
                ("CurrentGame", "GameAirDrop"),
                ("CurrentGameStarted", "1"),
                ("CurrentGameCompleted", "1")
            )
            .Forget();

    StageObject PutPlayful(string name, Sprite picture, Vector2 at, float size)
    {
        var figure = Put(name, new CircleCollider(size), at).Object;
        company.Add(figure.Put("Picture", new SpriteRenderer(picture)));
        figure.Add(new Tappable()).Tapped.Add(Greet);
        figure.Add(Cue.Tap(CueRole.Toy));
        return figure;

        void Greet()
        {
            figure.PunchScale(.2f, .5f);
            effects.Play(chirp);
        }
    }
}

/// <summary>The same flight, straight to the world's own screen.</summary>
[Scene("EarthAnimation")]
public sealed class EarthAnimation : TimeTravel
{
    protected override bool IsLevelUp => false;

    protected override void Arrive()
    {
        Constants.LAUNCH_WORLD_SCREEN = true;
        ProfileHandlingBackendMethods.LaunchLoadingScene();
    }
}
