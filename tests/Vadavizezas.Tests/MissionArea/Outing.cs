/*
 * Opens one area at its door, without bots, for tests of scrolling, the door and the cover. The
 * constructor writes the scene, prepares a user, opens the scene and then lets input through; Cast
 * fills the properties, so they are of use only once it has run. Tests move the view with Pull and
 * read the result from X.
 */
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Vadavizezas.Tests;

/// <summary>An area without bots, opened at its door with the gate open.</summary>
sealed class Outing : IDisposable
{
    readonly StoredArea area;

    public Outing(int index = 0)
    {
        area = new StoredArea(index, isNight: false);
        Show.Write(
            MissionAreaManager.SceneName,
            Cast,
            [area, MADoorController.Template, FUEHand.Template, Widget.Kit, .. PaperCover.Needs]
        );
        Show.Finish(DataSystem.InitializeDummyUser());
        Show.Open(MissionAreaManager.SceneName);
        InputController.EnableInput();
        Show.Step();
    }

    public Rehearsal Show { get; } = new();
    /// <summary>
    /// The finger is made on first use and then kept, so a press left by Pull can be lifted through
    /// the same one.
    /// </summary>
    public Finger Finger => field ??= new Finger(Show);
    public MissionAreaManager Manager { get; private set; } = null!;
    public BackgroundScroller Scroller { get; private set; } = null!;
    public PaperCover Cover { get; private set; } = null!;
    public MADoorController Door => Manager.AreaLoader!.ActiveDoor!;
    public float X => Manager.BasePostion.X;

    /// <summary>Across the sky, and the finger stays down.</summary>
    public void Pull(float pixels, int frames = 20)
    {
        // The path is centred on the screen. At a width of 1800, a pull of 400 runs from 700 to
        // 1100, and one of -400 runs back from 1100 to 700.
        var from = new Vector2(Screen.Width / 2f - pixels / 2, 1000);
        Finger.Press(from);
        Finger.MoveTo(from + new Vector2(pixels, 0), frames);
    }

    public void Dispose() => Show.Dispose();

    void Cast()
    {
        new StageObject("Gate").Add(new InputController());
        new StageObject("Sounds").Add(new AudioHandler(new AudioDB<SpotTheBotAudioDB.NAME>()));
        new StageObject("Scenery Sounds").Add(new AudioHandler(new AudioDB<HammockAudioHandler.Clips>()));
        Cover = new StageObject("Cover").Add(new PaperCover(Rgba.White));
        Manager = new StageObject("Director").Add(
            new MissionAreaManager(new StageObject("Area"), Corvanta.MissionArea.VariableSettings.ForSmallHands())
        );
        // The way home needs the cover, and the loader needs the manager, so both are made before
        // this.
        Manager.AreaLoader = Manager.Object.Add(new AreaLoader(Manager, area, new WayHome(Cover)));
        Manager.Object.Add(new MissionAreaPostProcessor(Manager));
        Scroller = new StageObject("Scroller") { Position = 9 * Vector3.UnitZ }.Add(new BackgroundScroller(Manager));
    }
}
