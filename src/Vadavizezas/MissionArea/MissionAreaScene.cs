using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>Eleven screens of scenery in which bots hide.</summary>
[Scene(MissionAreaManager.SceneName), NeedsChild]
public sealed class MissionAreaScene : Storyboard
{
    const float CameraDepth = -10;

    // Behind all else that can be touched.
    const float ScrollerDepth = 9;

    static readonly AudioDB<SpotTheBotAudioDB.NAME> sounds = new();

    readonly StoredArea area = new AreaListing().Current;
    MissionAreaManager manager = null!;
    BackgroundScroller scroller = null!;

    protected override IEnumerable<Asset> Needs => [area, sounds];

    protected override void Cast()
    {
        var camera = Put("Main Camera", new Camera());
        camera.Object.Tag = Camera.MainTag;
        camera.Object.WorldZ(CameraDepth);
        Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false });
        Put("Sounds", new AudioHandler(sounds));
        CastScenery();
    }

    protected override Story Play()
    {
        manager.Initialize();
        InputController.EnableInput();
        yield return Wait.Seconds(5);
        Object.Add(Cue.End());
    }

    void CastScenery()
    {
        manager = Put("Director", new MissionAreaManager(Put("Mission Area"), VariableSettings.ForSmallHands()));
        manager.AreaLoader = manager.Object.Add(new AreaLoader(manager, area));
        manager.Object.Add(new MissionAreaPostProcessor(manager));
        scroller = Put("Scroller", new BackgroundScroller(manager));
        scroller.Object.WorldZ(ScrollerDepth);
    }
}
