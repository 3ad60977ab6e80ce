using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.MapRoom;

/// <summary>The globe comes rolling in for the first time. A tap makes it sparkle, and all go on to its room.</summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class UnlockingMapRoom : Storyboard
{
    public const string SceneName = "UnlockingMapRoomEvent_Timeline";

    const int GlobeLayer = 8;
    const float RollingSeconds = 2.5f;
    const float SecondsToTap = 10;
    const float SparklingSeconds = 1.5f;
    const string HQ = ProfileSceneSelector.HQ;

    static readonly SoundTable lines = SoundTable.Named("MapRoom.AudioDB.listDialogue");
    static readonly SoundTable story = SoundTable.Named(SceneName);
    static readonly SoundClip roll = SoundClip.At("Effects/globe-spin.ogg");
    static readonly SoundClip glitter = SoundClip.At("Effects/sparkle.ogg");

    readonly Actor pellix = new(Pellix.Front);
    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Tappable touch = new();
    Sphere globe = null!;

    protected override IEnumerable<Asset> Needs => [MapRoomScenery.Sheet, Pellix.Front, lines, story, roll, glitter];

    protected override void Cast()
    {
        Put("Camera", new Camera { Layers = ~(1 << GlobeLayer) }).Object.Tag = Camera.MainTag;
        var window = new Camera
        {
            Layers = 1 << GlobeLayer,
            Order = 1,
            Projection = Projection.Perspective,
            FieldOfView = MapRoomHandler.FieldOfView,
            Middle = new Vector2(960, 610),
            HasLamp = false,
        };
        Put("Globe camera", window).Object.LocalPosition = new Vector3(0, 0, -MapRoomHandler.GlobeDistance);
        Put("Volumes", new ChildsVolumes());
        Put("Wall", new SpriteRenderer(MapRoomScenery.Wall), Screen.Spot(0, 0));
        Put("Pellix", pellix, Screen.Spot(262, 1060)).Object.LocalScale = new Vector3(1.8f, 1.8f, 1);
        pellix.Voice = voice;
        globe = Put("Globe", new Sphere(MapRoomScenery.Map, MapRoomScenery.GlobeRadius));
        globe.Object.Layer = GlobeLayer;
        Put("Shadow", new GlobeShadow(globe), GlobeShadow.Place);
        Object.Add(voice);
        Object.Add(effects);
    }

    protected override Story Play()
    {
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke("MapRoomIntro", false, 0, null);
        globe.Object.LocalScale = new Vector3(0, 0, 1);
        effects.Overlay(roll);
        globe.ScaleTo(1, RollingSeconds).Eased(Ease.OutBack);
        yield return Wait.All(Spin(RollingSeconds, turns: 2), pellix.Play("wave"));
        Spin(60, turns: 5);
        globe.Object.Add(touch).Tapped.Add(() => globe.PunchScale(0.06f, 0.6f, vibrato: 2));
        yield return voice.Play(lines["Pellix_FirstTimeMapRoom_02"]);

        yield return Wait.Any(touch.Tap(), StartRoutine(Invite()));
        effects.Overlay(glitter);
        var confetti = Put("Confetti", new Particles(ParticleKind.Confetti) { SortingLayer = SortingLayer.Foreground });
        confetti.Object.Layer = GlobeLayer;
        confetti.Play();
        pellix.Play("cheer");
        yield return Wait.Seconds(SparklingSeconds);
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke("MapRoomIntro", true, 60, null);
        Object.Add(Cue.End());
        LoadNextSceneWithCanvasFade(HQ, fadeColor: BLUE);
    }

    Story Invite()
    {
        pellix.Play("point");
        yield return voice.Play(story["04"]);
        yield return Wait.Seconds(SecondsToTap / 2);
        globe.PunchScale(0.06f, 1.2f, vibrato: 4);
        yield return Wait.Seconds(SecondsToTap / 2);
    }

    Tween Spin(float seconds, float turns)
    {
        var start = globe.Ball.LocalRotation;
        return Tween
            .Over(
                globe,
                seconds,
                share =>
                    globe.Ball.LocalRotation =
                        Quaternion.CreateFromAxisAngle(Vector3.UnitY, -share * turns * MathF.Tau) * start
            )
            .Eased(Ease.OutSine);
    }
}
