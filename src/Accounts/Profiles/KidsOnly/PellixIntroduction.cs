using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.ProfileToGameFlow;

namespace Corvanta.Accounts;

/// <summary>Pellix flies in on Vodo and lands with a bump. Then the classic half's first game opens.</summary>
[Scene(SceneName)]
[NeedsNarrative]
public sealed class PellixIntroduction : Storyboard
{
    public const string SceneName = "PellixIntroduction";
    public const string Narrative = "InitialPellixNarrativeVideo";

    const string _analyticsVideoName = "VodoCrashingCinematic";
    const string FirstGame = "GameDaderIravi";
    const float SecondsOfFlight = 10.5f;

    static readonly SoundTable lines = SoundTable.Named(SceneName);
    static readonly SoundClip thump = SoundClip.At("Effects/box-thump.ogg");

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    StageObject land = null!;
    SpriteRenderer vodo = null!;
    Actor pellix = null!;

    protected override IEnumerable<Asset> Needs => [FlightScenery.Sheet, Pellix.Front, thump];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(FlightScenery.Sky), Screen.Spot(0, 0));
        land = Put("Land");
        for (var i = 0; i < 8; i++)
            land.Put("Cloud", new SpriteRenderer(FlightScenery.Cloud), Screen.Spot(300 + 720 * i, 180 + i % 3 * 130));
        land.Put("Island", new SpriteRenderer(FlightScenery.Island), Screen.Spot(0, 0));
        land.Put("Boat", new SpriteRenderer(FlightScenery.Boat), Screen.Spot(2880, 1040));
        land.Put("Island", new SpriteRenderer(FlightScenery.Island), Screen.Spot(2 * Screen.Width, 0));
        vodo = Put("Vodo", new SpriteRenderer(FlightScenery.FlyingVodo), Screen.Spot(-300, 900));
        vodo.Object.Put("Threads", new SpriteRenderer(FlightScenery.Threads));
        pellix = vodo.Object.Put("Pellix", new Actor(Pellix.Front) { Voice = voice, HasShadow = false }, new(0, 2.15f));
        land.Put("Heap", new SpriteRenderer(FlightScenery.Heap) { Order = 1 }, Screen.Spot(2.5f * Screen.Width, 1130));
        Object.Add(voice);
        Object.Add(effects);
    }

    protected override Story Play()
    {
        Constants.LAUNCH_PELLIX_INTRODUCTION = false;
        Report(_analyticsVideoName, hasEnded: false);
        Put("Music", new SoundSource { Volume = .5f }).Play(lines["film music"]);
        land.MoveXTo((Screen.Width - FlightScenery.Length) / Screen.PixelsPerUnit, SecondsOfFlight)
            .Eased(Ease.InOutSine);
        yield return Wait.All(Say(1, "wave"), Fly(760, 720, 2.6f));
        yield return Wait.All(Say(2, "point"), Fly(900, 860, 2.8f));
        yield return Wait.All(Say(3, "cheer"), Fly(840, 720, 2.6f));
        vodo.Sprite = FlightScenery.StartledVodo;
        vodo.ShakeTurn(16, 2.5f, vibrato: 6);
        yield return Wait.All(Say(4, "surprise"), Fly(960, 1060, 2.6f).Eased(Ease.InBack));
        effects.Play(thump);
        Particles.Burst(ParticleKind.Leaves, Screen.Spot(960, 1020));
        yield return vodo.PunchScale(new Vector2(.15f, -.2f), .6f, vibrato: 4);
        vodo.Sprite = FlightScenery.GladVodo;
        Camera.Main.GlideTo(Screen.Spot(960, 800), 3.3f, 0.9f);
        yield return Say(5, "hop");
        yield return Say(6, "point");
        LaunchWorld();
    }

    static void Report(string video, bool hasEnded, float seconds = 0) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(video, hasEnded, seconds, null);

    static void LaunchWorld()
    {
        Report(_analyticsVideoName, hasEnded: true);
        Report(Narrative, hasEnded: true, seconds: 90);
        ProfileHandlingBackendMethods.UpdateLaunchKidsOnlyScreenVariableForChildProfile("0").Forget();
        (Constants.PREVIOUS_GAME_SCENE, Constants.CURRENT_GAME_SCENE) = (SceneName, FirstGame);
        (Constants.CURRENT_LEVEL, Constants.LAUNCH_WORLD_SCREEN) = (Household.Service.CurrentChild!.level, false);
        ModuleRegistry.Instance.GetModuleOrNull<IClassicHalf>()?.SetCurrentGameData(FirstGame);
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("CurrentGrade", $"{Constants.CURRENT_LEVEL}"),
                ("CurrentGame", FirstGame),
                ("CurrentGameStarted", "1"),
                ("CurrentGameCompleted", "0")
            )
            .Forget();
        // On its first day, the child first finds out on foot where they have landed.
        if (ModuleRegistry.Instance.GetModuleOrNull<IClassicHalf>() is { } half && !half.GetOXCompleted())
            half.LaunchOXScene();
        else
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(FirstGame, Colour.Teal);
    }

    Beat Say(int line, string motion) =>
        Wait.All(voice.Play(lines[$"{_analyticsVideoName}.{line}"]), pellix.Play(motion));

    Tween Fly(float x, float y, float seconds) => vodo.MoveTo(Screen.Spot(x, y), seconds).Eased(Ease.InOutSine);
}

/// <summary>The narrative, of which the flight is the end, begins as the child takes over.</summary>
sealed class NeedsNarrativeAttribute : NeedsHandOverAttribute
{
    public override async Task Prepare(string sceneName)
    {
        await base.Prepare(sceneName);
        KidsOnlyScreen.ReportNarrative();
    }
}
