using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea.FIMA;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>Eleven screens of scenery in which bots hide.</summary>
[Scene(MissionAreaManager.SceneName), Dovodizudud.HomeRoom.NeedsResident]
public sealed partial class MissionAreaScene : Storyboard
{
    const float CameraDepth = -10;

    // Behind all else that can be touched.
    const float ScrollerDepth = 9;

    static readonly AudioDB<SpotTheBotAudioDB.NAME> sounds = new();
    static readonly AudioDB<HammockAudioHandler.Clips> scenerySounds = new();

    readonly StoredArea area = new AreaListing().Current;
    readonly ScreenBoundsEventDispatcher ends = new();
    MissionAreaManager manager = null!;
    BackgroundScroller scroller = null!;
    IntroManager intro = null!;
    ScaffoldingHandler scrollHint = null!;
    ButtonPanel buttons = null!;
    PaperCover cover = null!;
    WayHome wayHome = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            area,
            sounds,
            scenerySounds,
            MADoorController.Template,
            FUEHand.Template,
            Widget.Kit,
            .. PaperCover.Needs,
            .. BotManager.Needs,
            .. RobinButtonInMissionAreaHandler.Needs,
            .. FIMATimelines.Needs,
        ];

    protected override void Cast()
    {
        var camera = Put("Main Camera", new Camera());
        camera.Object.Tag = Camera.MainTag;
        camera.Object.WorldZ(CameraDepth);
        Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false });
        Put("Sounds", new AudioHandler(sounds));
        Put("Scenery Sounds", new AudioHandler(scenerySounds));
        // The home room's paper, as that room takes over from it.
        cover = Put("Cover", new PaperCover(Colour.Teal));
        cover.TakeOver();
        wayHome = new WayHome(cover);
        buttons = new ButtonPanel(Put("Canvas", new Canvas()));
        CastScenery();
        CastSearch();
        var robin = RobinButtonInMissionAreaHandler.Put(Object, buttons.Content, scroller);
        if (!VadavizezasProgressionDataUtility.Load<FIMASaveData>().FIMAShown)
            Introduce(robin);
    }

    void CastScenery()
    {
        manager = Put("Director", new MissionAreaManager(Put("Mission Area"), VariableSettings.ForSmallHands()));
        manager.AreaLoader = manager.Object.Add(
            new AreaLoader(manager, area, wayHome) { backButton = buttons.BackSign }
        );
        manager.Object.Add(new MissionAreaPostProcessor(manager));
        scroller = Put("Scroller", new BackgroundScroller(manager));
        scroller.Object.WorldZ(ScrollerDepth);
        Put("Left End", new EndMarker(scroller, ends, isLeft: true));
        Put("Right End", new EndMarker(scroller, ends, isLeft: false));
        intro = Put("Intro", new IntroManager(scroller));
        scrollHint = Put("Scroll Hint", new ScaffoldingHandler(scroller, FUEHand.Create()));
    }
}
