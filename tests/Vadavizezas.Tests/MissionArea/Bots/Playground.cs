/*
 * Builds a small stage with an area, its bots and the pouch, and takes the place of the search so
 * that tests can read what the bots report. The constructor writes and opens the scene, and Cast
 * fills the properties that the tests use. The manager and the first batch are then made ready,
 * and input is opened last. Bots call the IBotSearch methods, which note taps, hints and
 * departures in lists and counters.
 */
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Look.Paper;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Vadavizezas.Tests.MissionArea;

/// <summary>An area with its bots and the pouch, and a search that only notes what it is told.</summary>
sealed class Playground : IBotSearch, IDisposable
{
    static readonly AudioDB<SpotTheBotAudioDB.NAME> sounds = new();

    public Playground(BotConfig? config = null, int area = 0, int seed = 1)
    {
        Show = new Rehearsal(seed: seed);
        Finger = new Finger(Show);
        Show.Finish(DataSystem.InitializeDummyUser());
        var scenery = new StoredArea(area, isNight: false);
        Show.Write(
            "Playground",
            () => Cast(config ?? new BotConfig(), scenery),
            [
                scenery,
                sounds,
                MADoorController.Template,
                .. PaperCover.Needs,
                .. BotGenerator.Needs,
                .. MAPouchTimelineController.Needs,
            ]
        );
        Show.Open("Playground");
        // Manager and Generator are filled by Cast, so these calls cannot come before the scene is
        // open.
        Manager.Initialize();
        Generator.InitializeBots(fromGame: false);
        InputController.EnableInput();
        Show.Step(2);
    }

    public Rehearsal Show { get; }
    public Finger Finger { get; }
    public MissionAreaManager Manager { get; private set; } = null!;
    public BackgroundScroller Scroller { get; private set; } = null!;
    public BotGenerator Generator { get; private set; } = null!;
    public MAPouchTimelineController Pouch { get; private set; } = null!;
    public List<Bot> Found { get; } = [];
    public List<(int Option, int Second)> Hints { get; } = [];
    public int WaysHome { get; private set; }
    public int PuzzleBotsLeft { get; private set; }
    public int OptionCount => 2;

    /// <summary>
    /// The place is taken from the piece that the bot belongs to, not from the bot. It is wrong for
    /// one that is out in the open, and TagData must not be null.
    /// </summary>
    public static Vector2 FaceOf(Bot bot) => Camera.Main.ToScreen(bot.TagData!.Object.Need<SceneryPiece>().Head);

    /// <summary>Scrolls, no further than a child can, until a bot is so far to the right of the middle.</summary>
    public Bot Visit(Bot bot, float offset = 0)
    {
        var ends = Manager.ScreenSegmenter.GetExtremeEdges();
        // The area moves against the view. With the base at 2 and a bot at 5, x becomes -3, which
        // shifts the bot by -5 to the middle; an offset of 2 gives -1 and leaves it at 2. Near an
        // end the clamp wins, and the bot stays off the middle.
        var x = Math.Clamp(Manager.BasePostion.X - bot.Object.Position.X + offset, ends.X, ends.Y);
        // The scroll is shorter than a frame, so the two steps below complete it.
        Scroller.StartRoutine(Scroller.ScrollToPositionInDuration(x, .001f));
        Show.Step(2);
        return bot;
    }

    public Story OnBotTap(Bot bot)
    {
        Found.Add(bot);
        // The tapped bot is handed over as the one that the offer belongs to, while the others
        // hide.
        Generator.HideBots(bot);
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// The time is cut to whole seconds, so 11.9 is noted as 11.
    /// </summary>
    public void HintOption(int index) => Hints.Add((index, (int)Clock.Time));

    public void SetScaf(bool on) { }

    public void OnCallEyeExercises() { }

    public void OnPuzzleBotIntro() { }

    public void OnPuzzleBotLeft() => PuzzleBotsLeft++;

    public void Dispose() => Show.Dispose();

    void Cast(BotConfig config, StoredArea scenery)
    {
        new StageObject("Camera") { Tag = Camera.MainTag, Position = new(0, 0, -10) }.Add(new Camera());
        new StageObject("Gate").Add(new InputController());
        new StageObject("Sounds").Add(new AudioHandler(sounds));
        var wayHome = new WayHome(new StageObject("Cover").Add(new PaperCover(Colour.Cream)));
        // The loader, the scroller and the generator take the manager in their constructors, so it
        // is made before them.
        Manager = new MissionAreaManager(new StageObject("Area"), VariableSettings.ForSmallHands());
        Manager.AreaLoader = new StageObject("Loader").Add(new AreaLoader(Manager, scenery, wayHome));
        new StageObject("Director").Add(Manager).Object.Add(new MissionAreaPostProcessor(Manager));
        Scroller = new StageObject("Scroller") { Position = new(0, 0, 9) }.Add(new BackgroundScroller(Manager));
        // Passing this playground as the search is what brings the bots' calls to the methods
        // above.
        Generator = new StageObject("Bots").Add(new BotGenerator(config, Manager, Scroller, this));
        Pouch = new StageObject("Pouch").Add(new MAPouchTimelineController(GoHome));
    }

    Story GoHome()
    {
        // The count rises when the story is run, not when GoHome is handed to the pouch.
        WaysHome++;
        yield return Wait.Frame;
    }
}
